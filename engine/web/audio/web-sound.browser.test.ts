/*
 * Plays sounds in a real browser page and judges them by their loudest samples. `putEarOn` leaves
 * a global `ear` in the page, the stage's script adds the device and `play` to it, and the tests
 * drive both through `page.evaluate`. The device asks for its context only at the first touch, so
 * a test must enter, touch and then record. That context is a tape rendered offline, or the
 * loudspeaker if the address has a query.
 */
import type { SoundHandle } from 'engine';
import type { ClipData } from 'jsx';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { wavFile } from 'sound';
import { Sound } from 'sound/sound';
import { patience } from 'tools/browser/show';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, inject, it } from 'vitest';

/**
 * A promise it returns is awaited while the tape stands still, so making a sound takes no time on
 * the tape.
 */
type Act = () => unknown;

/**
 * `record` and `level` come from `putEarOn`, the rest from the stage's script.
 */
interface Ear {
  device: { suspend(): void; resume(): void };
  /** Where all sound goes, from the first touch on: to a tape, or to the loudspeaker. */
  context?: BaseAudioContext;
  /** Plays a clip once it is there, so that it comes in time on any machine. */
  play(clip: Partial<ClipData>, options?: { loop?: boolean; volume?: number; music?: boolean }): Promise<SoundHandle>;
  /** Does one thing each second of the tape; answers with the loudest sample of each second, but for its first third. */
  record(...acts: Act[]): Promise<number[]>;
  /** The loudest sample that the loudspeaker gets now. */
  level(): number;
}
/**
 * It exists only in the page, so it can be used only inside functions that are sent there.
 */
declare const ear: Ear;

let context: BrowserContext;
let page: Page;

/** The tape runs by its own time, which stands still during an act: a slow machine changes no sample. */
function putEarOn() {
  // The whole function is sent to the page as source: whatever it uses must stand inside it, as
  // names of this module are unknown there.
  const rate = 44100;
  let tape: OfflineAudioContext;
  let analyser: AnalyserNode;
  // One turn of the event loop, in which the callbacks of promises already settled get to run.
  const turn = () => new Promise((done) => setTimeout(done));
  const loudest = (samples: Float32Array) => samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const help = {
    toTape() {
      // One channel of twelve seconds, which leaves room for twelve acts, at seconds 0 to 11.
      tape = new OfflineAudioContext(1, 12 * rate, rate);
      // What the device does with the time of its context would stop the tape.
      return Object.assign(tape, { suspend: turn, resume: turn });
    },
    toLoudspeaker() {
      const context = new AudioContext();
      analyser = new AnalyserNode(context, { fftSize: 4096 });
      const target = new GainNode(context);
      target.connect(analyser).connect(context.destination);
      // Hides the context's own destination, so that what the device sends there passes the
      // analyser on its way out.
      return Object.defineProperty(context, 'destination', { value: target });
    },
    async record(...acts: Act[]) {
      // The tape's own two methods were replaced in `toTape`; the real ones have to come from the
      // prototype.
      const { suspend, resume } = OfflineAudioContext.prototype;
      // Each of these runs at once up to its first `await`, so all stops are booked before
      // rendering starts. A stop can't be booked for a moment the tape has already passed.
      const played = acts.map(async (act, second) => {
        await suspend.call(tape, second);
        // The extra turn lets what the act set off take hold before the tape moves on. It moves on
        // even if the act's promise fails, as otherwise the rendering would never end.
        await Promise.resolve(act())
          .finally(turn)
          .finally(() => resume.call(tape));
      });
      const [samples] = await Promise.all([tape.startRendering(), ...played]);
      // The first third is left out because fades and the rest of the sound before fall into it.
      // Second 0 is judged by samples 14700 to 44100.
      return acts.map((_, second) => loudest(samples.getChannelData(0).subarray((second + 1 / 3) * rate, (second + 1) * rate)));
    },
    level() {
      // The latest 4096 samples, less than a tenth of a second at 44100 a second.
      const samples = new Float32Array(analyser.fftSize);
      analyser.getFloatTimeDomainData(samples);
      return loudest(samples);
    },
  };
  Object.assign(globalThis, { ear: help });
}

/** Text, since the test runner would rewrite the import. */
const stage = `<!doctype html><body><script type="module">
  import { WebSound } from './engine/web/audio/web-sound.ts';
  const device = new WebSound(() => (ear.context = location.search ? ear.toLoudspeaker() : ear.toTape()));
  ear.play = async (clip, options) => {
    const whole = { seconds: 1, ...clip };
    await device.prepare(whole);
    return device.play(whole, { loop: false, volume: 1, ...options });
  };
  ear.device = device;
</script>`;

/**
 * A `wish` such as “?aloud” makes `location.search` non-empty, and the stage then takes the
 * loudspeaker.
 */
async function enter(wish = '') {
  await page.goto(`${inject('game')}quiet.html${wish}`);
  // The stage sets `device` last, so once it is there `play` is too.
  await page.waitForFunction(() => ear.device);
}

/**
 * A click by the browser's own mouse counts as a user's gesture, which an event made by a script
 * does not.
 */
const touch = () => page.mouse.click(5, 5);
/**
 * A level between these two passes for neither silent nor loud.
 */
const silence = 0.001;
const loud = 0.05;

beforeAll(async () => {
  context = await (await chromium.connect(inject('browser'))).newContext();
  context.setDefaultTimeout(patience);
  // Runs in each page of this context before the page's own scripts, and again each time one is
  // loaded.
  await context.addInitScript(putEarOn);
  // The page is made up here but lies at the game's address, so that its relative import finds the
  // engine. The last star lets a query through.
  await context.route('**/quiet.html*', (route) => route.fulfill({ contentType: 'text/html', body: stage }));
});
// The browser was only connected to: this ends its contexts and the connection, not the browser
// itself.
afterAll(() => context.browser()?.close());

beforeEach(async () => {
  page = await context.newPage();
  await enter();
});
afterEach(() => page.close());

describe('Sound in a browser', () => {
  it.each([
    ['no effect of before', false],
    ['the loops', true],
  ])('is silent until the first touch, which wakes %s', async (_name, loop) => {
    // `loop` goes along as an argument because the function can't reach it from the page. `void`
    // keeps the handle there, as it could not be sent back.
    await page.evaluate(async (loop) => void (await ear.play({ effect: 'siren' }, { loop })), loop);
    expect(await page.evaluate(() => ear.context)).toBeUndefined();
    await touch();
    const [level] = await page.evaluate(() => ear.record(() => {}));
    if (loop) expect(level).toBeGreaterThan(loud);
    else expect(level).toBeLessThan(silence);
  });

  it('stops, pauses and goes on, one by one and as a whole', async () => {
    await touch();
    const levels = await page.evaluate(async () => {
      const siren = await ear.play({ effect: 'siren' }, { loop: true });
      return ear.record(
        () => {},
        () => siren.pause(),
        () => siren.resume(),
        () => siren.setVolume(0),
        () => siren.setVolume(1),
        () => ear.device.suspend(),
        () => ear.device.resume(),
        () => siren.stop(),
      );
    });
    // Acts alternate between sounding and silent, so one put in between would turn the
    // expectations round. The tape's own `suspend` does nothing, so second 5 is silent only if the
    // device sees to that itself.
    levels.forEach((level, second) => {
      if (second % 2) expect(level, `in second ${second}`).toBeLessThan(silence);
      else expect(level, `in second ${second}`).toBeGreaterThan(loud);
    });
  });

  it('speaks lines, and a tenfold volume does not tear', async () => {
    await touch();
    const [level] = await page.evaluate(() =>
      ear.record(() => ear.play({ line: 'ni3 hao3!', voice: 'granny', mood: 'shouting' }, { volume: 10 })),
    );
    expect(level).toBeGreaterThan(0.4);
    // An offline tape doesn't cut samples off at 1, so too loud a sound would show here as a
    // higher number.
    expect(level).toBeLessThanOrEqual(1);
  });

  it('prefers a recording, and takes the recipe when that is missing', async () => {
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    // Nothing but zeros: if the siren were taken instead of the recording, it would be heard.
    const nothing = Buffer.from(wavFile(new Sound(new Float32Array(9000))));
    await page.route('**/silence.wav', (route) => route.fulfill({ contentType: 'audio/wav', body: nothing }));
    await touch();
    const [recorded, made] = await page.evaluate(() =>
      ear.record(
        () => ear.play({ effect: 'siren', file: 'silence.wav' }),
        () => ear.play({ effect: 'siren', file: 'nowhere/missing.wav' }),
      ),
    );
    expect(recorded).toBeLessThan(silence);
    expect(made).toBeGreaterThan(loud);
    expect(errors.join()).toContain('missing.wav');
    // Silence could also mean that nothing was played, so the recording must not have been
    // complained about either.
    expect(errors.join()).not.toContain('silence.wav');
  });

  // `hire` tries three times. With 2 broken workers the third one works; with 99 none does, and
  // the page makes the sounds itself. There a clip of 60 seconds is over the limit of 12 and
  // fails, while the siren of 1 second is made.
  it.each([
    ['hangs at first', 2, true],
    ['never begins', 99, false],
  ])('makes its sounds though the worker %s; only a tune does not hold up the game for it', async (_what, broken, hasTunes) => {
    await page.addInitScript((broken) => {
      // Kept because the global is replaced below, and the replacement has to call the real one.
      const wait = setTimeout;
      let hired = 0;
      // A broken worker takes orders but never answers, so `begun` has to wait until its patience
      // runs out.
      const construct = (Hired: typeof Worker, order: ConstructorParameters<typeof Worker>) =>
        hired++ < broken ? { terminate() {}, postMessage() {} } : new Hired(...order);
      globalThis.Worker = new Proxy(Worker, { construct });
      // Nobody waits long for a broken one, and a sound one may take its time on a busy machine.
      const pace = () => (hired > broken ? 10 : 1 / 4);
      // The patience of 8000 becomes 2000 for a broken worker and 80000 for a sound one. `hired`
      // has already been counted up when the timer is set.
      globalThis.setTimeout = ((then: () => void, time: number, ...rest: []) => wait(then, time * pace(), ...rest)) as never;
    }, broken);
    // The page from `beforeEach` was loaded with the ordinary `Worker`; only loading again brings
    // in the replaced one.
    await enter();
    await touch();
    const [tune, effect] = await page.evaluate(() =>
      ear.record(
        () => ear.play({ effect: 'bgm', seconds: 60 }, { music: true }),
        () => ear.play({ effect: 'siren' }),
      ),
    );
    expect([tune > silence, effect > loud]).toEqual([hasTunes, true]);
  });

  it('reaches the loudspeaker, which stands still while the device does', async () => {
    await enter('?aloud');
    await touch();
    await page.evaluate(async () => void (await ear.play({ effect: 'siren' }, { loop: true })));
    // This context runs in real time, so the level is waited for instead of being read at a set
    // second. If it never comes, the wait fails after `patience`.
    await page.waitForFunction((loud) => ear.level() > loud, loud);
    await page.evaluate(() => ear.device.suspend());
    // The state is asked for, not the level: the analyser may still hold samples from before the
    // stop.
    await page.waitForFunction(() => ear.context?.state === 'suspended');
    await page.evaluate(() => ear.device.resume());
    await page.waitForFunction((loud) => ear.context?.state === 'running' && ear.level() > loud, loud);
  });
});
