import { colours, ink } from 'art';
import { KeyCap } from 'art/interface/key-cap';
import { Label, Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';

interface KeyboardProps extends Pick<NodeProps, 'at' | 'children'> {
  /** From the top. A text is a key for each character, a list a key for each word; a blank leaves its place empty. */
  rows: readonly (string | readonly string[])[];
  /** From one key to the next. */
  pitch?: readonly [x: number, y: number];
  fontSize?: number;
}

/** How far a finger may stray from the keys before its swipe is lost. */
const margin = 40;

/**
 * The "scene1" of a `LevelMusicWord`. The second key of the first row is "key_0_1", and "swipe" takes the finger. Children
 * lie behind the keys.
 */
export function Keyboard({ rows, pitch: [across, down] = [76, 86], fontSize = 40, at, children }: KeyboardProps): NodeData {
  const words = rows.map((row) => [...row]);
  const columns = Math.max(...words.map(({ length }) => length));
  const size = [columns * across + 2 * margin, rows.length * down + 2 * margin] as const;
  const [width, height] = [across - 4, down - 10];
  const key = (word: string, row: number, column: number) => (
    <Node
      name={`key_${row}_${column}`}
      at={[(column - (columns - 1) / 2) * across, 0]}
      size={[width, height]}
      anchor={[0.5, 0.5]}
      picture={cap}
    >
      <Label name="word" text={word} at={[0, 4]} size={[width - 12, height - 16]} fontSize={fontSize} colour={ink} bold />
    </Node>
  );
  return (
    <Node name="scene1" at={at} size={size}>
      {children}
      <Node name="swipe" size={size} components={[{ type: 'ToolDrag', xScale: 0, yScale: 0 }]}>
        <Node name="keyContainer">
          {words.map((keys, row) => (
            <Node name={`row_${row}`} at={[0, ((rows.length - 1) / 2 - row) * down]}>
              {keys.flatMap((word, column) => (word.trim() ? key(word, row, column) : []))}
            </Node>
          ))}
        </Node>
      </Node>
    </Node>
  );
}

/** Keys that come up again are given this one too. */
const cap = <KeyCap face={colours.cream} />;
