import { Label } from 'engine/scene';
import type { NodeData } from 'jsx';

/** White words that can be read on anything. `say` is their phrase; without it the script writes them. */
export const Words = ({ say, components = [], ...props }: Parameters<typeof Label>[0] & { say?: string }): NodeData =>
  Label({
    fontSize: 26,
    colour: '#ffffff',
    bold: true,
    outline: '#3b1b20',
    outlineWidth: 5,
    ...props,
    components: say ? [...components, { type: 'LocalizedLabel', dataID: say }] : components,
  });
