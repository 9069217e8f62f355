import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { component, engine, log, type Node, type Point } from 'engine';
import type { NodeData } from 'jsx';
import { afterEach, expect } from 'vitest';
import { rehearse } from '../workbench/rehearsal';

export interface Sample {
  nodes: NodeData[];
  front?: NodeData[];
  /** The level's phrases, with the seconds that each takes to say. */
  lines?: Record<string, number>;
}

/** Starts a level of that class on the sample's scene. */
export function begin<Level extends LevelBase>(type: new () => Level, { nodes, ...more }: Sample) {
  component('LevelRaver12_1234')(type);
  return rehearse<Level>('LevelRaver12_1234', structuredClone(nodes), structuredClone(more));
}

/** A point of the background, in the world. */
export const onStage = (x: number, y: number): Point => ({ x: 375 + x, y: 667 + y });

export const namesOf = (nodes: readonly Node[]) => nodes.map(({ name }) => name);

/** What a script throws is only logged. The top bar and the common sounds are not on this stage, and may be missed. */
afterEach(() => {
  const thrown = log.lines.filter(({ text }) => text.includes('Error: ') && !/Error: (Bundle|There is no bundle) "/.test(text));
  engine.reset();
  expect(thrown).toEqual([]);
});
