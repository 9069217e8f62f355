/*
 * Checks the stage's building blocks in two ways: most tests put nodes on a level through
 * `rehearse`, then drive it by script calls or the player's taps and waits, while others compare
 * the markup that `drawn` makes of the same nodes for a photo. The bare level classes exist to be
 * looked up by name, so what is measured is the behaviour of their bases and of the scene's parts.
 * Levels share one engine, which is reset after each test.
 */
import { rigOf } from 'art';
import { Edges, engine, Sprite, system } from 'engine';
import { rehearse } from 'tools/workbench/rehearsal';
import { afterEach, expect, onTestFinished, test } from 'vitest';
import { LevelDramaBase, level } from '..';
import { LevelHaggleBase } from '../finding/LevelHaggleBase';
import { Counter, DetailCard, drawn, Figure, Finds, Item, Mask, Node, Priced, Prices, Speaker, zoomed } from '.';

@level('LevelRaver12_1234')
class Trial extends LevelDramaBase {}

@level('Search_1234')
class Search extends LevelHaggleBase {}

/**
 * Centred on 0, 0. One test counts this fill in a drawing, so the colour there has to change along
 * with it.
 */
const square = (side: number) => <rect x={-side / 2} y={-side / 2} width={side} height={side} fill="#123456" />;
const rig = rigOf({ age: 'man' }, { names: { idle: 'idle', talk: 'talk', walk: 'walk' } });
const slot = 'mouth';

afterEach(() => engine.reset());

test('slots are shown and hidden like nodes, on a hidden figure too, and so they are in a photo', async () => {
  const man = <Figure name="man" rig={rig} without={[slot]} hidden />;
  const { level } = await rehearse<Trial>('LevelRaver12_1234', [man]);
  expect(level.isShown(`man.${slot}`)).toBe(false);
  // The slot is switched on while the figure is still hidden, and has to survive until the figure
  // is shown.
  level.showSlots('man', [slot]);
  level.show('man');
  expect(level.skeleton('man').findSlot(slot)?.alpha).toBe(1);
  expect(() => level.hide('man.tail')).toThrow('man.tail');

  const whole = drawn(<Figure name="man" rig={rig} />);
  // Showing the figure alone must not bring back the slot it was built without; the slot has to be
  // asked for too.
  expect(drawn(man, { show: ['man'] })).not.toBe(whole);
  expect(drawn(man, { show: ['man', `man.${slot}`] })).toBe(whole);
});

test('a figure talks while its bubble is up, and goes on with what it did or was told meanwhile', async () => {
  const nodes = [<Figure name="man" rig={rig} animation="idle" />, <Speaker name="manSay" figure="man" />];
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', nodes, { lines: { sound1: 1 } });
  const man = level.skeleton('man');
  // The second line starts after 0.8 of the first one's 1, so it cuts in while the figure is
  // talking. What it returns to must still be "idle", not the "talk" it was found in.
  for (const _ of [1, 2]) {
    level.speak('manSay', 'level1234.sound1');
    await player.wait(0.8);
    expect(man.animation).toBe('talk');
  }
  await player.wait(1);
  expect(man.animation).toBe('idle');
  level.speak('manSay', 'level1234.sound1');
  // An animation set during a line wins: the end of the line must not put "idle" back.
  man.setAnimation('walk');
  await player.wait(2);
  expect(man.animation).toBe('walk');
});

test('a thing of the level’s pictures keeps its size inside a larger touch area, and is seen once', async () => {
  const hammer = <Item name="#hammer" picture={square(40)} touch={[200, 100]} touchAt={[0, 50]} />;
  const { level } = await rehearse<Trial>('LevelRaver12_1234', [hammer]);
  const seen = level.bg.getComponentsInChildren(Sprite).filter(({ enabled }) => enabled);
  // One enabled sprite is left, the 40 wide child. The touch area's own sprite is disabled because
  // the name starts with "#", or the picture would be stretched to 200.
  expect(seen.map(({ node, frame }) => [node.width < 50, !!frame])).toEqual([[true, true]]);
  // The anchor follows from `touchAt`: 0.5 - 50 / 100 = 0, so the area stands on the hammer's 0,
  // 0.
  expect([level.nodeOf('#hammer').width, level.nodeOf('#hammer').anchorY]).toEqual([200, 0]);
  expect(drawn(hammer).match(/#123456/g)).toHaveLength(1);
});

test('a stage that starts zoomed out is seen as it was drawn', async () => {
  const far = zoomed(0.5);
  const wall = <rect x={-900} y={-900} width={3000} height={3000} />;
  const nodes = [
    <Node name="place" at={[-375, 667]} picture={far.place(wall, 0.1)} />,
    <Node name="night" at={far.spot(0, 0)} picture={far.scenery(wall, 0.1)} />,
    <Node name="box" at={far.spot(100, 200)} picture={far.picture(square(100))} />,
  ];
  const { level } = await rehearse<Trial>('LevelRaver12_1234', nodes);
  const boxOf = (name: string) => {
    const { x, y, width, height, anchorX, anchorY } = level.nodeOf(name);
    // Takes the middle of the node whatever its anchor, and scales it to what the player sees. A
    // precision of -1 allows a difference of up to 5 units.
    return [x + (0.5 - anchorX) * width, y + (0.5 - anchorY) * height, width, height].map((length) => expect.closeTo(length * 0.5, -1));
  };
  expect([0, 0, 1100, 1734]).toEqual(boxOf('place'));
  expect([0, 0, 1100, 1734]).toEqual(boxOf('night'));
  // At scale 0.5 the box lies at (100 - 375) / 0.5 = -550 and is 200 wide, which is seen as -275
  // and 100.
  expect([-275, 467, 100, 100]).toEqual(boxOf('box'));
});

test('a priced thing opens its card, and then has its line said', async () => {
  const phone = (
    <Priced name="answerPhone" say="phone" price={7} picture={square(99)} line="level1234.sound1" speaker="girlSay" card hides="glow" />
  );
  const scene = <Node name="scene1">{[phone, <Node name="glow" />, <Speaker name="girlSay" />]}</Node>;
  const front = [<Prices count={1} mark={() => square(9)} />, <DetailCard of="answerPhone" picture={square(400)} />].flat();
  const { level, player } = await rehearse<Search>('Search_1234', [scene], { lines: { sound1: 2 }, front });
  await player.tap('answerPhone');
  // Longer than the 0.3 that the card takes to pop up.
  await player.wait(0.4);
  // Nothing is added to the sum while the card is open; the price, the hidden glow and the line
  // wait for the tap that closes it.
  expect([level.isShown('phoneDetail'), level.price]).toEqual([true, 0]);
  await player.tap('phoneDetail');
  expect([level.price, level.isShown('glow'), player.text('girlSay')]).toEqual([7, false, 'sound1!']);
});

test('a mask cuts off in a photo too', () => {
  const art = drawn(
    <Mask name="water" size={[40, 30]} anchor={[0.5, 1]}>
      <Figure name="man" rig={rig} />
    </Mask>,
  );
  // With the anchor at the top middle, the 40 × 30 box runs from -20 to 20 across and from 0 down
  // to 30.
  expect(art).toContain('M-20 0h40v30h-40Z');
});

test('a photo turns a node on from how it stood', () => {
  const sign = (turn: number) => <Node name="sign" at={[10, 20]} turn={turn} picture={square(50)} />;
  // The photo's turn is added to the node's own, 10 + 170 = 180, and doesn't replace it.
  expect(drawn(sign(10), { turned: { sign: 170 } })).toBe(drawn(sign(180)));
});

test('on a long phone a gauge goes down with the top bar, once, however it is wrapped', async () => {
  const { window } = system;
  system.window = { width: 375, height: 812 };
  // Puts the window back even if an expectation fails, so later tests don't run on the long phone.
  onTestFinished(() => {
    system.window = window;
  });
  const front = [
    <Counter name="bare" />,
    <Node name="layer" edges="fill">
      <Counter name="inLayer" />
    </Node>,
    <Node name="row" size={[450, 120]} edges={{ top: 118 }}>
      <Counter name="inRow" edges={{ top: 8 }} />
    </Node>,
  ];
  const { level } = await rehearse<Trial>('LevelRaver12_1234', [], { front });
  // The shift is 80, from 118 to 198. It goes to the outermost node that is set off from the top:
  // "row" takes it, so the counter inside keeps its 8.
  expect(['bare', 'inLayer', 'row', 'inRow'].map((name) => level.nodeOf(name).getComponent(Edges)?.top)).toEqual([198, 198, 198, 8]);
});

test.each([true, false])('a bubble of somebody far down is not covered by the strip (hangs: %s)', async (hangs) => {
  const front = [<Finds count={1} mark={() => square(20)} />].flat();
  // The stage's lower edge is at -667, so this speaker is just 27 above it, where the strip lies.
  const { level, player } = await rehearse<Trial>('LevelRaver12_1234', [<Speaker name="manSay" at={[0, -640]} hangs={hangs} />], {
    front,
    lines: { sound1: 2 },
  });
  level.speak('manSay', 'level1234.sound1');
  await player.wait(1);
  const gap = player.node('manSay/sayFrame').corners()[2].y - player.node('answers').corners()[0].y;
  expect(gap).toBeGreaterThan(0);
  // The upper limit matters as well: the bubble should rest just clear of the strip, not jump far
  // away.
  expect(gap).toBeLessThan(50);
});
