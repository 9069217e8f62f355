/*
 * Plays sounds while stepping the engine's clock by hand, and checks what the player says about
 * them after so much time. Most tests do without a device, as the length of a sound comes from its
 * clip; the others put in a fake one that notes calls or volumes. Player and engine are shared by
 * all tests, so both are put back before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AudioClip } from '../assets/assets';
import { engine } from '../clock/clock';
import { audio } from './audio';
import type { SoundDevice } from './device';

const clip = (name: string, seconds: number) => new AudioClip(name, { seconds });
const pass = (seconds: number) => {
  // Goes frame by frame, so 0.25 seconds are 15 steps. Without the rounding, a product a hair
  // above a whole number would add a frame.
  for (let i = 0; i < Math.round(seconds * 60); i++) engine.advance(1 / 60);
};
const names = () => audio.playing().map(({ name }) => name);

beforeEach(() => {
  // Otherwise a fake device of one test would be told of the sounds of the next.
  audio.device = undefined;
  engine.reset();
});

test('a sound lasts as long as its clip says, without any device', () => {
  const id = audio.playEffect(clip('line', 1));
  expect([id > 0, audio.state(id), audio.duration(id)]).toEqual([true, 'playing', 1]);
  pass(0.5);
  expect(audio.currentTime(id)).toBeCloseTo(0.5);
  pass(0.5);
  // An ended sound has no duration any more: 0, not the 1 of its clip.
  expect([audio.state(id), audio.duration(id), names()]).toEqual(['ended', 0, []]);
});

test('a paused sound keeps its place and can be told from an ended one', () => {
  const id = audio.playEffect(clip('line', 1));
  pass(0.25);
  audio.pause(id);
  // Far longer than the clip, to show that time doesn't count during a pause. Afterwards 0.25 +
  // 0.7 = 0.95 is still within the second, and another 0.1 is past it.
  pass(5);
  expect([audio.state(id), names()]).toEqual(['paused', []]);
  expect(audio.currentTime(id)).toBeCloseTo(0.25);
  audio.resume(id);
  pass(0.7);
  expect(audio.state(id)).toBe('playing');
  pass(0.1);
  expect(audio.state(id)).toBe('ended');
});

test('loops go on until they are stopped', () => {
  const id = audio.playEffect(clip('rain', 0.3), true, 4);
  pass(10.1);
  expect(audio.playing()).toMatchObject([{ name: 'rain', loop: true, volume: 4 }]);
  // 33 rounds of 0.3 seconds make 9.9, which leaves 0.2 of the 10.1.
  expect(audio.currentTime(id)).toBeCloseTo(0.2);
  audio.stop(id);
  expect(names()).toEqual([]);
});

test('one music channel beside any number of effects', () => {
  audio.playMusic(clip('calm', 60));
  audio.playMusic(clip('wild', 60));
  audio.playEffect(clip('yes', 1));
  audio.playEffect(clip('yes', 1));
  // The second music took the place of the first, while the same effect plays twice side by side.
  expect(names()).toEqual(['wild', 'yes', 'yes']);
  audio.pauseAll();
  expect([names(), audio.isMusicPlaying]).toEqual([[], false]);
  audio.resumeMusic();
  // Only the music comes back; the two effects stay paused.
  expect(names()).toEqual(['wild']);
  audio.stopAll();
  expect(audio.isMusicPlaying).toBe(false);
  // Stopped music, unlike paused music, can't be resumed.
  audio.resumeMusic();
  expect(names()).toEqual([]);
});

// -1 is what `playEffect` answers when there is no clip, so callers may hand it on without a
// check.
test.each([-1, 999])('number %s is ignored', (id) => {
  audio.stop(id);
  audio.pause(id);
  audio.resume(id);
  audio.setVolume(id, 2);
  expect([audio.state(id), audio.duration(id), audio.currentTime(id)]).toEqual(['ended', 0, 0]);
  expect(audio.playEffect(null)).toBe(-1);
});

test('the device is told everything, and falls silent while the player is away', () => {
  const handle = { setVolume: vi.fn(), pause: vi.fn(), resume: vi.fn(), stop: vi.fn() };
  const device = { prepare: vi.fn(), play: vi.fn(() => handle), suspend: vi.fn(), resume: vi.fn() } satisfies SoundDevice;
  audio.device = device;
  const id = audio.playEffect(clip('line', 1), false, 10);
  audio.setVolume(id, 0.1);
  audio.pause(id);
  audio.resume(id);
  engine.setShown(false);
  engine.setShown(true);
  audio.stop(id);
  expect(device.play).toHaveBeenCalledWith({ seconds: 1 }, { loop: false, volume: 10, music: false });
  expect(handle.setVolume).toHaveBeenCalledWith(0.1);
  // Once each is the point: were the sound itself paused while the game is hidden, `handle.pause`
  // would count two.
  for (const call of [handle.pause, handle.resume, handle.stop, device.suspend, device.resume]) expect(call).toHaveBeenCalledOnce();
});

test.each([
  ['somebody speaks', { line: 'ni3hao3' }],
  ['a result is told', { effect: 'win', stands: 'in front' as const }],
])('music steps back at once while %s, and comes back gently', (_, front) => {
  const volumes: Record<string, number> = {};
  // Keeps the latest volume under the effect's name, whether it was given at the start or changed
  // later.
  const play = ({ effect = '' }, { volume }: { volume: number }) => {
    volumes[effect] = volume;
    return { setVolume: (changed: number) => (volumes[effect] = changed), pause() {}, resume() {}, stop() {} };
  };
  audio.device = { prepare() {}, play, suspend() {}, resume() {} };
  audio.playMusic(new AudioClip('main', { seconds: 60, effect: 'main' }), true, 0.8);
  // Standing behind, this effect gives way like the music; the rain, which says nothing of where
  // it stands, keeps its volume.
  audio.playEffect(new AudioClip('disco', { seconds: 60, effect: 'party', stands: 'behind' }));
  audio.playEffect(new AudioClip('rain', { seconds: 60, effect: 'rain' }));
  pass(0.1);
  expect(volumes).toMatchObject({ main: 0.8, party: 1, rain: 1 });

  audio.playEffect(new AudioClip('hello', { seconds: 1, ...front }));
  pass(0.2);
  // A fifth is left of each: 0.8 becomes 0.16, and the party's 1 becomes 0.2.
  expect(volumes.main).toBeCloseTo(0.16);
  expect(volumes).toMatchObject({ party: 0.2, rain: 1 });
  // The front sound lasts 1 second and ended 0.3 seconds ago, so the volume is on its way up but
  // still below 0.4.
  pass(1.1);
  expect(volumes.party).toBeGreaterThan(0.2);
  expect(volumes.party).toBeLessThan(0.4);
  pass(2);
  expect(volumes).toMatchObject({ main: 0.8, party: 1, rain: 1 });
});

test('effects can go on unheard, while the music plays as before', () => {
  const volumes: Record<string, number> = {};
  const play = ({ effect = '' }, { volume }: { volume: number }) => {
    volumes[effect] = volume;
    const setVolume = (changed: number) => (volumes[effect] = changed);
    return { setVolume, pause() {}, resume() {}, stop() {} };
  };
  audio.device = { prepare() {}, play, suspend() {}, resume() {} };
  const named = (effect: string) => new AudioClip(effect, { seconds: 9, effect });
  audio.playMusic(named('music'), true, 0.8);
  audio.playEffect(named('rain'), true, 2);
  audio.effectsHeard = false;
  audio.playEffect(named('later'));
  // Unheard effects still count as playing, and one that starts meanwhile starts at 0.
  expect([volumes, names()]).toEqual([{ music: 0.8, rain: 0, later: 0 }, ['music', 'rain', 'later']]);
  audio.effectsHeard = true;
  // No frame has passed since the switch, so setting it must reach the running sounds at once.
  // Each gets its own volume back, the rain 2 and not 1.
  expect(volumes).toEqual({ music: 0.8, rain: 2, later: 1 });
});
