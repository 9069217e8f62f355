import { describe, expect, it, vi } from 'vitest';
import { effect, effectSeconds, hasEffect, recipes } from './effects';
import { effectLoudness, musicLoudness, sceneMusicLoudness, softer } from './loudness';
import { tuneNames } from './music';
import { names } from './names';
import type { Sound } from './sound';

/** The largest step between two samples: a click is a step that the sound itself never makes. */
const steepest = (samples: Float32Array) =>
  samples.reduce((most, sample, n) => Math.max(most, Math.abs(sample - (samples[n - 1] ?? sample))), 0);

function expectClean(sound: Sound): void {
  const { samples, loops, peak } = sound;
  expect(samples.every(Number.isFinite)).toBe(true);
  expect(peak).toBeGreaterThan(0.02);
  expect(peak).toBeLessThanOrEqual(0.951);
  const average = samples.reduce((sum, sample) => sum + sample, 0) / samples.length;
  expect(Math.abs(average)).toBeLessThan(0.005);
  if (loops) expect(Math.abs(samples[0] - samples[samples.length - 1])).toBeLessThanOrEqual(steepest(samples) * 1.01);
  else expect([samples[0], samples[samples.length - 1]].map(Math.abs)).toEqual([0, 0]);
}

describe('Effects', () => {
  it.each(Object.keys(recipes))('%s is heard, clean at both ends and as loud as its rank', (name) => {
    const sound = effect(name);
    expectClean(sound);
    const band = effectLoudness - (softer[name] ?? 0);
    // Very short knocks meet the ceiling before they get there.
    expect(sound.loudness()).toBeGreaterThan(band - 1.5);
    expect(sound.loudness()).toBeLessThan(band + 0.5);
    expect(effectSeconds(name)).toBeCloseTo(sound.seconds, 2);
  });

  it.each(tuneNames)('the tune %s loops without a click, and lasts as long as it says', (name) => {
    const sound = effect(name);
    expectClean(sound);
    expect(sound.loops).toBe(true);
    expect([musicLoudness, sceneMusicLoudness]).toContain(Math.round(sound.loudness(sound.seconds)));
    expect(effectSeconds(name)).toBeCloseTo(sound.seconds, 2);
  });

  it('knows a recipe or tune behind every name, and has no softer one that does not exist', () => {
    expect(Object.keys(names).filter((name) => !hasEffect(name))).toEqual([]);
    expect(Object.keys(softer).filter((name) => !(name in recipes))).toEqual([]);
  });

  it('plays a neutral sound for a name that has none yet, and says so once', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    expect(hasEffect('toString')).toBe(false);
    expect(effectSeconds('toString')).toBeGreaterThan(0.1);
    expect(effect('toString').peak).toBeGreaterThan(0.02);
    expect(warn).toHaveBeenCalledOnce();
    warn.mockRestore();
  });

  it('gives the same sound every time', () => {
    expect(effect('scissorCut').samples).toEqual(effect('snip').samples);
  });
});
