/*
 * Checks formatting, elapsed time and day borders against a clock set by hand. The helper at moves
 * engine.now to a number of milliseconds after start, so limits are met exactly and no test has to
 * wait.
 */
import { engine } from 'engine';
import { afterEach, describe, expect, it } from 'vitest';
import { OverTimeRecorder, TimeUtils } from './TimeUtils';

/**
 * Months count from 0, so this is 7 March. The single digits show where formatting adds a zero.
 */
const start = new Date(2026, 2, 7, 9, 5, 2, 45);
const at = (milliseconds: number) => (engine.now = () => start.getTime() + milliseconds);

describe('time', () => {
  afterEach(() => engine.reset());

  it.each([
    [undefined, '2026-03-07 09:05:02'],
    ['yyyyMMdd', '20260307'],
    ['yy M/d', '26 3/7'],
    ['q', '1'],
    ['s.S', '2.45'],
  ])('the format %s gives %s', (format, text) => expect(TimeUtils.formatDate(start, format)).toBe(text));

  it.each([
    [3725, '01:02:05'],
    [125.9, '02:05'],
    [59, '59S'],
    [0, '0S'],
    [3600, '01:00:00'],
  ])('%d seconds are shown as %s', (seconds, label) => expect(TimeUtils.GetTimeShowLab(seconds)).toBe(label));

  it('has passed only after the last millisecond', () => {
    at(3000);
    expect(TimeUtils.isPassTime(start.getTime(), 3)).toBe(false);
    at(3001);
    expect(TimeUtils.isPassTime(start.getTime(), 3)).toBe(true);
  });

  it('tells days apart by the calendar', () => {
    const [evening, midnight] = [new Date(2026, 2, 7, 23, 59).getTime(), new Date(2026, 2, 8).getTime()];
    expect(TimeUtils.isSameDay(start.getTime(), evening)).toBe(true);
    expect(TimeUtils.isSameDay(evening, midnight)).toBe(false);
    // 86399 is the last second of day 0 and 172800 the first of day 2, so the answer is 2 although
    // little more than one day lies between.
    expect(TimeUtils.getDiffStdDay(86399, 172800)).toBe(2);
  });

  it('measures from mark to mark', () => {
    const recorder = new OverTimeRecorder(0.2);
    // The limit is 200 ms: the first mark has nothing to compare with, the second comes after 100
    // and the third after 500.
    const marks = [0, 100, 600].map((time) => {
      at(time);
      return recorder.mark();
    });
    recorder.clear();
    expect([...marks, recorder.mark()]).toEqual([false, false, true, false]);
  });
});
