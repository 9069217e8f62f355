/*
 * Plays the Demo scene without a browser, through a player that drags, taps and lets time pass.
 * The scene is read from its source once; before each test the engine is reset and the scene
 * loaded afresh, so no test sees what another has moved.
 */
import { fileURLToPath } from 'node:url';
import { assets, engine, Label, log, Skeleton, stage, system } from 'engine';
import { createPlayer, type Player } from 'engine/driver/player';
import type { SceneData } from 'jsx';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { OpenGallery } from '../scenes/galleries';
import { Library } from '../scenes/library';
import './bundles/Demo/Demo';

const library = new Library(fileURLToPath(new URL('.', import.meta.url)), new OpenGallery(), false);
let scene: SceneData;
let player: Player;

beforeAll(async () => {
  scene = await library.scene(library.bundles().find(({ name }) => name === 'Demo')!.scenes[0]);
});
afterAll(() => library.studios.close());

beforeEach(async () => {
  engine.reset();
  // Set before the scene loads, as Demo reads the window in onLoad.
  system.window = { width: 375, height: 667 };
  // The scene is already at hand, so the bundle just passes it on and lists no pictures or clips.
  assets.useBundles({ Demo: async () => ({ scenes: { Demo: async () => scene }, prefabs: {}, pictures: {}, clips: {} }) });
  assets.loadBundle('Demo', () => stage.loadScene('Demo'));
  player = createPlayer();
  // Counts towards the walk too: with the 5.5 seconds below she has gone 5.6 of 6 and stands near
  // 199; one more second and she has turned.
  await player.wait(0.1);
});

it('walks to and fro, and turns at the ends', async () => {
  const grandma = player.node('grandma');
  const skeleton = grandma.getComponent(Skeleton)!;
  let steps = 0;
  skeleton.setCompleteListener(() => steps++);
  await player.wait(5.5);
  expect([grandma.scaleX, grandma.x > 190]).toEqual([1, true]);
  await player.wait(1);
  expect(grandma.scaleX).toBe(-1);
  expect(steps).toBe(Math.floor(6.6 / skeleton.durationOf('walk')));
});

it('lets the melon be carried to her mouth, and nowhere else', async () => {
  const melon = player.node('melon');
  await player.drag('melon', { x: 600, y: 700 });
  // Longer than the 0.2 seconds of the way home.
  await player.wait(0.3);
  expect([melon.active, melon.x, melon.y]).toEqual([true, 220, -540]);
  await player.drag('melon', 'grandma');
  expect(melon.active).toBe(false);
  expect(player.text('words')).toBe('好吃！Ngon quá!');
});

it('scrolls the menu; a tap opens the popup, which covers all below until it is closed', async () => {
  await player.slide('dish1', 'up', 150);
  await player.wait(1);
  expect(player.node('popup').active).toBe(false);
  await player.tap('dish6');
  expect(player.text('title')).toBe('蛋炒饭');
  await player.wait(0.4);
  // The player refuses to tap what is covered, which proves that the popup blocks; the same tap
  // succeeds once it is closed.
  await expect(player.tap('melon')).rejects.toThrow();
  await player.tap('close');
  await player.tap('melon');
  expect(log.texts('error')).toEqual([]);
});

it('wraps Chinese between letters and Vietnamese between words', () => {
  const { lines } = player.node('words').getComponent(Label)!.layout;
  expect(lines.length).toBeGreaterThan(1);
  // Gives the text back only if each line broke where a space stood, so no Vietnamese word was
  // cut.
  expect(lines.map(({ text }) => text.trim()).join(' ')).toBe('奶奶饿了。Bà đói bụng quá, cháu ơi!');
});
