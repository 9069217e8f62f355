/*
 * Plays the demo bundles in a real browser and judges them by the pixels of screenshots. One
 * server is shared by all tests. The Looks scene is opened once and photographed before its
 * changes, after them and after a lost graphics context; the tables say which colour belongs
 * where. Places are given in scene units from a middle, with y upwards, and halved to get page
 * pixels, as the page is taken to be 375 by 667.
 */
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, inject, it } from 'vitest';
import { serveGame } from '../browser/server';
import { patience, Show } from '../browser/show';

let server: Awaited<ReturnType<typeof serveGame>>;
beforeAll(async () => {
  server = await serveGame('tools/demo');
});
afterAll(() => server.close());

/**
 * Without a size the default of Show applies, and the sums that turn units into pixels depend on
 * it.
 */
const open = (scene: string, size?: [number, number]) => Show.open(inject('browser'), { address: server.address, scene, size });

/**
 * Takes one screenshot and returns a function that reads colours from it, so that many places can
 * be checked against the same moment.
 */
async function pixelsOf(show: Show) {
  const { data, info } = await sharp(await show.screenshot())
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return (x: number, y: number) => {
    // Three bytes a pixel, which holds only because alpha was removed. In a picture 375 wide,
    // pixel 10, 2 begins at (2 * 375 + 10) * 3 = 2280.
    const at = (Math.round(y) * info.width + Math.round(x)) * 3;
    return [...data.subarray(at, at + 3)];
  };
}

const black = [0, 0, 0];
const white = [255, 255, 255];
const red = [255, 0, 0];
const green = [0, 255, 0];
const blue = [0, 0, 255];

/** On the page. */
const placeOf = (cell: number, x: number, y: number): [number, number] => [
  (75 + (cell % 6) * 120 + x) / 2,
  (167 + Math.floor(cell / 6) * 120 - y) / 2,
];

/** Cells by number, and what is seen at places in them: units from the middle, y upwards. */
const looks: [name: string, cell: number, ...seen: [x: number, y: number, colour: number[]][]][] = [
  ['a tint', 0, [0, 0, [255, 128, 0]]],
  ['a tint that its child does not take', 1, [0, 20, red], [0, -20, white]],
  ['opacity that multiplies', 2, [0, 0, [64, 64, 64]]],
  ['nothing of a clear node', 3, [0, 0, black]],
  ['nothing of a hidden node', 4, [0, 0, black]],
  ['a quarter turn to the left', 5, [0, -20, red], [0, 20, blue]],
  ['a mirrored picture', 6, [-20, 0, blue], [20, 0, red]],
  ['a picture over its anchor', 7, [20, 20, red], [-20, 20, black], [20, -20, black]],
  ['children by their z-order', 8, [0, 0, red]],
  ['a picture filled across', 9, [-30, 0, black], [-10, 0, red], [10, 0, red], [30, 0, black]],
  ['a picture filled upwards', 10, [0, -20, red], [0, 10, black]],
  ['a picture filled around', 11, [20, 20, red], [-20, 20, black], [20, -20, black]],
  ['a picture filled backwards', 12, [20, -20, red], [20, 20, black], [-20, -20, black]],
  ['a frame that keeps its width', 13, [-36, 0, red], [36, 36, red], [-24, 24, white], [0, 0, white]],
  ['a picture without colour', 14, [0, 0, [77, 77, 77]]],
  ['what a mask lets through', 15, [15, 15, red], [25, 0, black]],
  ['what an oval lets through', 16, [0, 35, red], [34, 34, black]],
  ['a bar half full', 17, [-20, 0, red], [20, 0, black]],
  ['a letter', 18, [0, 0, green]],
  ['an arm around its joint', 19, [-30, 15, green], [-18, -22, green], [0, -30, green], [10, -30, red], [20, -30, blue], [-35, -35, black]],
  ['things before they change', 20, [-35, 0, red]],
  ["the system's letter while its font is not there", 27, [-30, 0, black], [30, 0, black]],
];

/**
 * Seen after the change at one second; the cell numbers are those of the first table.
 */
const changed: typeof looks = [
  ['a white block that went behind another', 0, [0, 0, [255, 128, 0]]],
  ['a node shown later', 4, [0, 0, red]],
  ['a moved picture', 20, [-35, 0, black], [35, 0, red]],
  ['nothing of a destroyed node', 21, [0, 0, black]],
  ['all, once the mask is off', 22, [30, 0, red]],
  ['another picture', 23, [0, 0, white]],
  ['nothing of an empty label', 24, [0, 0, black]],
];

describe('the screen shows', () => {
  let show: Show;
  let before: Awaited<ReturnType<typeof pixelsOf>>;
  let after: typeof before;
  let restored: typeof before;
  // The order matters: the first picture must be taken before the clock passes one second, and the
  // third shows the changed state again, this time drawn with a restored context.
  beforeAll(async () => {
    show = await open('Looks');
    before = await pixelsOf(show);
    await show.advance(1.1);
    after = await pixelsOf(show);
    await show.page.evaluate(async () => {
      const canvas = document.querySelector('canvas')!;
      const happens = (event: string) => new Promise((done) => canvas.addEventListener(event, done, { once: true }));
      // Asking again for the same kind of context returns the one the game already draws with.
      const card = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
      // The browser reports the loss in a later task, so the listener added on the next line is
      // still in time.
      card.loseContext();
      await happens('webglcontextlost');
      // Not before everybody has heard of it.
      await new Promise((done) => setTimeout(done));
      card.restoreContext();
      await happens('webglcontextrestored');
    });
    restored = await pixelsOf(show);
  });
  afterAll(() => show.close());

  // Passes if each channel is less than 12 off: for 64, a 75 will do and a 76 will not. A near
  // match is replaced by the expected colour, so that a failure prints the colour really found.
  const check = (pixels: typeof before, [, cell, ...seen]: (typeof looks)[number]) => {
    for (const [x, y, colour] of seen) {
      const found = pixels(...placeOf(cell, x, y));
      expect(found.every((value, i) => Math.abs(value - colour[i]) < 12) ? colour : found, `at ${x}, ${y}`).toEqual(colour);
    }
  };
  it.each(looks)('%s', (...look) => check(before, look));
  it.each(changed)('after a change %s', (...look) => check(after, look));
  it.each(changed)('after the graphics card was lost %s', (...look) => check(restored, look));
  it('a picture again whose memory was freed while it was seen', async () => {
    // The texture comes back at a time of its own, so new screenshots are taken until the cell is
    // green again.
    await expect.poll(async () => (await pixelsOf(show))(...placeOf(25, 0, 0))[1]).toBeGreaterThan(200);
  });
  it('a letter in its font as soon as that has come', async () => {
    // The lower right corner is empty under the thin letter of the system and green under the
    // square one of the font.
    await expect.poll(async () => (await pixelsOf(show))(...placeOf(27, 30, -30))).toEqual(green);
  });
  it('what a player has typed', async () => {
    // Opens a scene of its own, as typing would alter the one that the other tests share.
    const show = await open('Looks');
    await show.tap('greeting');
    // Four letters, of which the box keeps three. What is left is the greeting that Looks waits
    // for, and it answers with a white block in the same cell.
    await show.page.keyboard.type('你好吗？');
    await show.page.keyboard.press('Enter');
    await show.advance(0.1);
    check(await pixelsOf(show), ['a white block', 26, [0, 0, white]]);
    await show.close();
  });
  // Stands last, so that it also covers errors from the tests above that use the shared scene.
  it('all of it without an error', () => expect(show.errors).toEqual([]));
});

it.each([
  ['a phone', [375, 667]],
  ['a tablet', [768, 1024]],
] as [string, [number, number]][])('the demonstration plays on %s', async (_name, size) => {
  const show = await open('Demo', size);
  await show.drag('melon', 'grandma');
  await show.tap('dish1');
  // Longer than the 0.3 seconds in which the card grows, so the cross has reached its place.
  await show.advance(0.5);
  const pixels = await pixelsOf(show);
  const { x, y } = (await show.page.evaluate(() => window.theatre!.pointOf('cross')))!;
  // The red button on the popup, off the white cross.
  expect(pixels(x, y - size[0] * 0.035)[0]).toBeGreaterThan(200);
  expect(show.errors).toEqual([]);
  await show.close();
});

// Hands the page its frames one by one with made-up times, and reads from the engine's clock how
// much of them was counted.
it('runs by itself, stands still out of sight and goes on without a jump', async () => {
  const browser = await chromium.connect(inject('browser'));
  const page = await browser.newPage();
  page.setDefaultTimeout(patience);
  // The screen asks for its next frame as ever, but gets it from here.
  await page.addInitScript(() => {
    window.requestAnimationFrame = (frame) => {
      Object.assign(window, { frame });
      return 1;
    };
  });
  await page.goto(`${server.address}?scene=none`);
  // Polls by interval, because Playwright otherwise waits for animation frames, and here none come
  // by themselves.
  await page.waitForFunction('window.frame', undefined, { polling: 50 });
  // As text: the tests' own imports are written anew, those of the page must not be.
  const clock = "performance.getEntriesByType('resource').find(({ name }) => name.includes('engine/clock/clock.ts')).name";
  // Runs the frame first and then reads the time. The address is taken from what the page has
  // loaded, so that the import yields the same module and not a second clock.
  const timeAt = (now: number) => page.evaluate<number>(`frame(${now}), import(${clock}).then(({ engine }) => engine.time)`);
  const turn = (hidden: boolean) =>
    page.evaluate((hidden) => {
      // Must be configurable, or the second call could not define it again.
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
  // The first frame only sets the start. The one at 5000 comes while hidden and adds nothing;
  // 60,000 is the first after the return and again only sets the start, so 60,050 adds 0.05. The
  // last step is almost 30 seconds long but counts as 0.1.
  expect(await timeAt(1000)).toBe(0);
  expect(await timeAt(1016)).toBeCloseTo(0.016);
  await turn(true);
  expect(await timeAt(5000)).toBeCloseTo(0.016);
  await turn(false);
  expect(await timeAt(60_000)).toBeCloseTo(0.016);
  expect(await timeAt(60_050)).toBeCloseTo(0.066);
  expect(await timeAt(90_000)).toBeCloseTo(0.166);
  await browser.close();
});

it('shows lines, holes in a mask and a piece of a picture as they are drawn', async () => {
  const show = await open('Drawn');
  async function seenAt(...places: [x: number, y: number][]) {
    const pixel = await pixelsOf(show);
    return places.map(([x, y]) => pixel((375 + x) / 2, (667 - y) / 2));
  }
  // The pen's line and its corner, nothing yet where the circle will be, and the red half of the
  // flag, whole as long as the mask has no holes.
  expect(await seenAt([0, 300], [100, 380], [0, 360], [-10, 50])).toEqual([green, green, black, red]);
  // The triangle keeps the lower left half of the flag: red above, blue below, and nothing beyond
  // its slanting edge.
  expect(await seenAt([-80, -250], [-50, -350], [50, -250])).toEqual([red, blue, black]);
  await show.advance(1);
  // The line is gone and the circle is there. The third place lies in both holes, the fourth in
  // neither.
  expect(await seenAt([0, 300], [0, 360], [-10, 50], [70, 50])).toEqual([black, white, black, red]);
  expect(show.errors).toEqual([]);
  await show.close();
});

it('leaves nothing of a limb where it was bent before', async () => {
  const show = await open('Bent');
  const halves = async () => {
    const shot = sharp(await show.screenshot()).removeAlpha();
    // The figures stand 400 units apart, which is 200 pixels, so both cuts hold their figure at
    // the same spot and can be compared byte by byte.
    const half = (left: number) => shot.clone().extract({ left, top: 230, width: 175, height: 200 }).raw().toBuffer();
    return Promise.all([half(0), half(200)]);
  };
  const [bent, stretched] = await halves();
  expect(bent.equals(stretched)).toBe(false);
  await show.advance(0.7);
  const [now, ever] = await halves();
  // Small differences at soft edges are let pass; a leftover of the bent sleeve would be far more
  // than 60 off.
  const differences = now.filter((value, i) => Math.abs(value - ever[i]) > 60).length;
  // Two black cuts would also be equal, so something bright must be there.
  expect(ever.some((value) => value > 200)).toBe(true);
  expect(differences).toBe(0);
  await show.close();
});
