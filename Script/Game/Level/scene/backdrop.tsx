import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { placeSize } from './place';

/** How wide a strip is, unless it says otherwise. */
const scrollWidth = 1500;

interface BackdropProps {
  /** What a `ScrollingBackdrop` knows it by. */
  name: string;
  /** Counts from the stage's upper left corner, and ends at `width` as it begins: `painted(light, where, draw, { scroll: width })`. */
  art: string;
  width?: number;
  density?: number;
  /** Until the script shows it: the same hills by night. */
  hidden?: boolean;
}

/** The halves overlap a little, or a line would show between them. */
const seam = 2;

/** A strip of scenery that runs past: hills, a road. It is at least as wide as a place. */
export const Backdrop = ({ name, art, width = scrollWidth, density, hidden }: BackdropProps): NodeData => {
  const [across, tall] = placeSize;
  const picture = { art, density, name: `${name}Half`, seen: [-seam, (1334 - tall) / 2, width + 2 * seam, tall] as const };
  return (
    <Node name={`${name}Track`} at={[-across / 2, 667]}>
      <Node name={name} hidden={hidden}>
        {[0, width].map((x) => (
          <Node name="half" at={[x, 0]} size={[width, 0]}>
            <Node name="picture" picture={picture} />
          </Node>
        ))}
      </Node>
    </Node>
  );
};
