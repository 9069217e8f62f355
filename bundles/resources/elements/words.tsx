import { Label } from 'engine/scene';
import type { NodeData } from 'jsx';

type LabelProps = Parameters<typeof Label>[0];

/** A label in the player's language; `say` is the phrase's key, `text` stands there until it is known. */
export const Words = ({ say, components = [], ...props }: LabelProps & { say?: string }): NodeData =>
  Label({
    bold: true,
    colour: '#ffffff',
    outline: '#3b1b20',
    outlineWidth: 5,
    ...props,
    components: say ? [...components, { type: 'LocalizedLabel', dataID: say }] : components,
  });

/** Text to read, in ink on a light panel. */
export const Ink = (props: Parameters<typeof Words>[0]): NodeData =>
  Words({ colour: '#632a08', outline: undefined, bold: false, ...props });
