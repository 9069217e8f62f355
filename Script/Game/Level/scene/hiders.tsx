import { type Person, person } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import type { Find, searchPicture } from './search';
import { breathes, pops } from './things';

/** The hider's head at this place, made up like this; nothing once they have come out. */
export type Peek = (x: number, y: number, disguise?: Person) => string;

/** Somebody whom a `LevelFindEveryone` looks for. All but `at` counts from the hiding place. */
export interface Hider {
  at: readonly [x: number, y: number];
  who: Person;
  spot: Find['spot'];
  /** Something has to be opened first. */
  covered?: boolean;
  /** The hiding place, or what is left of it. */
  art: (head: Peek, found: boolean) => string;
  /** Where and how they stand when they have come out. */
  out: Person;
  /** What is in front of them then. */
  before?: string;
}

/** A head of some 66 units that tries to look like nobody. */
export const headOf = (who: Person) =>
  person({ crop: 'head', scale: 0.36, line: 1.7, turn: 0, eyes: 'side', brows: 'raised', mouth: 'flat', ...who });

/** A picture full of people is heavy: what is searched gets the most pixels, what is left behind the fewest. */
const crisp = (art: string, density = 1.4) => ({ art, density });

interface Game {
  picture: ReturnType<typeof searchPicture>;
  /** In the order of their spots. */
  hiders: readonly Hider[];
  foundPrefix: string;
  /** Somebody who has come out, standing on 0, 0. */
  comeOut: (who: Person, index: number) => string;
}

export function hideAndSeek({ picture: { on, spots }, hiders, foundPrefix, comeOut }: Game) {
  const finds = hiders.map(
    ({ at, spot: [x, y, wide, tall], covered }): Find => ({ spot: [at[0] + x, at[1] + y, wide, tall], likeness: '', hidden: covered }),
  );

  /** The nodes of some of them: in hiding ("hiding3"), and found. */
  const place = (...some: Hider[]): NodeData[] =>
    some.flatMap((hider) => {
      const index = hiders.indexOf(hider);
      const { at, who, art, before } = hider;
      const { x = 0, y = 0, ...out } = hider.out;
      const peek: Peek = (x, y, disguise) => headOf({ ...who, x, y, ...disguise });
      return [
        <Node name={`hiding${index + 1}`} at={on(...at)} picture={crisp(art(peek, false))} />,
        <Node
          name={foundPrefix + (index + 1)}
          at={on(...at)}
          picture={crisp(
            art(() => '', true),
            1.1,
          )}
          hidden
        >
          <Node name="outOfHiding" at={[x, -y]} components={[pops()]}>
            <Node name="glad" picture={crisp(comeOut({ ...who, ...out }, index), 1.25)} components={[breathes(1.04, 0.36)]} />
          </Node>
          {before ? <Node name="before" picture={crisp(before, 1.25)} /> : []}
        </Node>,
      ];
    });

  const touchNode: NodeData = <Node name="touchNode">{spots(finds)}</Node>;
  const allOut = { hide: hiders.map((_, i) => `hiding${i + 1}`), show: hiders.map((_, i) => foundPrefix + (i + 1)) };
  return { finds, place, touchNode, allOut };
}
