/*
 * Plays a small level built on the bridge base, to check how drawing and judging fit together. Two
 * taps give the ends of a bridge, and judgeRep both refuses one that stands and finds the wanted
 * one. What is built is then cleared and drawn anew, as strokes at first and as planks once
 * judgePass holds for all three.
 */
import { bridges } from 'tools/samples/bridges';
import { begin } from 'tools/samples/sample';
import { expect, test } from 'vitest';
import LevelBridgeBase, { type BridgeLine } from './LevelBridgeBase';
import { penOf } from './penOf';

/** A tap on each of two islands joins them; all three bridges make it planks, and win. */
class Islands extends LevelBridgeBase {
  wanted: BridgeLine[] = [];
  built: BridgeLine[] = [];
  from: BridgeLine['A'] | undefined;
  island = (i: number) => this.nodeOf(`island${i % 3}`);

  override startGame() {
    const C = (i: number) => penOf(this.nodeOf(`nodegra${i + 1}`));
    this.wanted = [0, 1, 2].map((i) => ({ A: this.island(i).position, B: this.island(i + 1).position, C: C(i), D: false }));
  }

  override touchEndEvent(location: BridgeLine['A']) {
    const { from } = this;
    const to = [0, 1, 2].map(this.island).find((island) => this.judgeScope(island, 50, this.bg.toLocal(location)))?.position;
    this.from = from ? undefined : to;
    // judgeRep answers true for a new bridge, so its negation over a list of one means "this is
    // the bridge", whichever end was tapped first.
    const line = from && to && this.judgeRep(from, to, this.built) && this.wanted.find((one) => !this.judgeRep(from, to, [one]));
    if (!line) return;
    line.D = true;
    this.built.push(line);
    this.clearGraphics();
    this.updateGraphics(this.judgePass(this.wanted), this.built, this.nodeOf('plank'));
    if (this.judgePass(this.wanted)) this.gameVictory();
  }
}

test('bridges are strokes or planks, and none is built twice', async () => {
  const { level, player } = await begin(Islands, bridges);
  const strokes = () => level.wanted.map(({ C }) => C.marks.length);
  // Islands 1 and 0 build the first bridge, 0 and 1 are refused as the same one, 1 and 2 build the
  // second.
  for (const island of [1, 0, 0, 1, 1, 2]) await player.tap(`island${island}`);
  expect([strokes(), level.built.length, level.gameEnd]).toEqual([[1, 1, 0], 2, false]);
  for (const island of [2, 0]) await player.tap(`island${island}`);
  const [plank] = level.nodeOf('nodegra2').children;
  expect([strokes(), level.gameEnd, plank.active]).toEqual([[0, 0, 0], true, true]);
  // The far end of the bar, turned with the plank, must meet the second end of its bridge.
  expect(level.bg.toLocal(plank.toWorld({ x: plank.children[0].width, y: 0 }))).toEqual({ x: expect.closeTo(0), y: expect.closeTo(220) });
  level.initNode(level.bg);
  await player.wait(0.1);
  expect(level.nodeOf('nodegra2').children).toEqual([]);
});
