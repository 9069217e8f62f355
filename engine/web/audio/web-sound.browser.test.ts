import type { SoundHandle } from 'engine';
import type { ClipData } from 'jsx';
import { type Browser, chromium, type Page } from 'playwright-core';
import { wavFile } from 'sound';
import { Sound } from 'sound/sound';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, inject, it } from 'vitest';

interface Ear {
  play(clip: Partial<ClipData>, options?: { loop?: boolean; volume?: number; music?: boolean }): SoundHandle;
  device: { suspend(): void; resume(): void };
  /** The loudest sample that leaves the page in so many seconds, or the first that is loud enough. */
  listen(seconds: number, enough?: number): Promise<number>;
  last: SoundHandle;
}
declare const ear: Ear;

let browser: Browser;
let page: Page;

/** Hears what goes to the loudspeaker, from before the page has one. */
function putEarOn() {
  let analyser: AnalyserNode | undefined;
  const connect = AudioNode.prototype.connect as (this: AudioNode, target: AudioNode | AudioParam, ...rest: number[]) => AudioNode;
  AudioNode.prototype.connect = function (this: AudioNode, target: AudioNode | AudioParam, ...rest: number[]) {
    if (target instanceof AudioDestinationNode) {
      analyser = new AnalyserNode(target.context, { fftSize: 4096 });
      connect.call(this, analyser);
    }
    return connect.call(this, target, ...rest);
  } as typeof AudioNode.prototype.connect;
  const samples = new Float32Array(4096);
  Object.assign(globalThis, {
    ear: {
      async listen(seconds: number, enough = Infinity) {
        let loudest = 0;
        for (const end = performance.now() + seconds * 1000; performance.now() < end && loudest < enough; ) {
          await new Promise((resolve) => setTimeout(resolve, 20));
          // One that stands still would go on showing its last moment.
          if (analyser?.context.state !== 'running') continue;
          analyser.getFloatTimeDomainData(samples);
          loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), loudest);
        }
        return loudest;
      },
    },
  });
}

/** Text, since the test runner would rewrite the import. */
const stage = `<!doctype html><body><script type="module">
  import { WebSound } from './engine/web/audio/web-sound.ts';
  ear.play = (clip, options) => (ear.last = ear.device.play({ seconds: 1, ...clip }, { loop: false, volume: 1, ...options }));
  ear.device = new WebSound();
</script>`;

async function enter() {
  await page.goto(`${inject('game')}quiet.html`);
  await page.waitForFunction(() => ear.device);
}

const touch = () => page.mouse.click(5, 5);
const listen = (seconds: number) => page.evaluate((seconds) => ear.listen(seconds), seconds);
const expectSound = async () => expect(await page.evaluate(() => ear.listen(8, 0.05))).toBeGreaterThan(0.05);
const expectSilence = async (seconds = 0.5) => expect(await listen(seconds)).toBeLessThan(0.001);

beforeAll(async () => {
  browser = await chromium.connect(inject('browser'));
});
afterAll(() => browser.close());

beforeEach(async () => {
  page = await browser.newPage();
  await page.addInitScript(putEarOn);
  await page.route('**/quiet.html', (route) => route.fulfill({ contentType: 'text/html', body: stage }));
  await enter();
});
afterEach(() => page.close());

describe('Sound in a browser', () => {
  it('is silent until the first touch, which wakes the loops but no effect of before', async () => {
    await page.evaluate(() => ear.play({ effect: 'siren' }));
    await expectSilence();
    await touch();
    await expectSilence(1);

    await enter();
    await page.evaluate(() => ear.play({ effect: 'siren' }, { loop: true }));
    await expectSilence();
    await touch();
    await expectSound();
  });

  it('stops, pauses and goes on, one by one and as a whole', async () => {
    await touch();
    await page.evaluate(() => ear.play({ effect: 'siren' }, { loop: true }));
    await expectSound();
    for (const [hush, wake] of [
      [() => ear.last.pause(), () => ear.last.resume()],
      [() => ear.last.setVolume(0), () => ear.last.setVolume(1)],
      [() => ear.device.suspend(), () => ear.device.resume()],
    ]) {
      await page.evaluate(hush);
      await page.waitForTimeout(400);
      await expectSilence();
      await page.evaluate(wake);
      await expectSound();
    }
    await page.evaluate(() => ear.last.stop());
    await page.waitForTimeout(400);
    await expectSilence();
  });

  it('speaks lines, and a tenfold volume does not tear', async () => {
    await touch();
    await page.evaluate(() => ear.play({ line: 'ni3 hao3!', voice: 'granny', mood: 'shouting' }, { volume: 10 }));
    await expectSound();
    const loudest = await listen(0.8);
    expect(loudest).toBeGreaterThan(0.4);
    expect(loudest).toBeLessThanOrEqual(1);
  });

  it('prefers a recording, and takes the recipe when that is missing', async () => {
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    const silence = Buffer.from(wavFile(new Sound(new Float32Array(9000))));
    await page.route('**/silence.wav', (route) => route.fulfill({ contentType: 'audio/wav', body: silence }));
    await touch();
    await page.evaluate(() => ear.play({ effect: 'siren', file: 'silence.wav' }));
    await expectSilence(1);
    expect(errors).toEqual([]);
    await page.evaluate(() => ear.play({ effect: 'siren', file: 'nowhere/missing.wav' }));
    await expectSound();
    expect(errors.join()).toContain('missing.wav');
  });

  it('lets the music step back for a result', async () => {
    await touch();
    await page.evaluate(() => ear.play({ effect: 'party', seconds: 7 }, { loop: true, music: true, volume: 2 }));
    await expectSound();
    const before = await listen(1);
    await page.evaluate(() => ear.play({ effect: 'gameOver', seconds: 30 }, { volume: 0 }));
    await page.waitForTimeout(1000);
    expect(await listen(1)).toBeLessThan(before * 0.5);
  });
});
