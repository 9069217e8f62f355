import { engine } from 'engine';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Times are device time, in milliseconds since 1970, unless a name says otherwise. */
export class TimeUtils {
  static getTime = () => engine.now();
  static getTimeMill = () => engine.now();
  static getTimeSec = () => engine.now() / 1000;
  /** How long the game has been running. */
  static getTotalTimeMill = () => engine.time * 1000;
  static getTotalTimeSec = () => engine.time;

  static isPassTime(start: number, seconds: number): boolean {
    return engine.now() - start > seconds * 1000;
  }

  /** The same date on the player's calendar. */
  static isSameDay(a: number, b: number): boolean {
    return new Date(a).toDateString() === new Date(b).toDateString();
  }

  /** Whole days, turning at midnight UTC, between two times in seconds. */
  static getDiffStdDay(a: number, b: number): number {
    return Math.floor(b / 86400) - Math.floor(a / 86400);
  }

  /** Fills in the first run of each letter: y, M, d, h, m, s, q for the quarter, S for milliseconds. */
  static formatDate(date: Date, format = 'yyyy-MM-dd hh:mm:ss'): string {
    const fields: [RegExp, number][] = [
      [/M+/, date.getMonth() + 1],
      [/d+/, date.getDate()],
      [/h+/, date.getHours()],
      [/m+/, date.getMinutes()],
      [/s+/, date.getSeconds()],
      [/q+/, Math.floor((date.getMonth() + 3) / 3)],
    ];
    let text = format.replace(/y+/, (run) => String(date.getFullYear()).slice(-run.length));
    for (const [letters, value] of fields) text = text.replace(letters, (run) => (run.length > 1 ? twoDigits(value) : String(value)));
    return text.replace('S', String(date.getMilliseconds()));
  }

  /** What a countdown shows: "01:02:05", "02:05" or "7S". */
  static GetTimeShowLab(seconds: number): string {
    const whole = Math.trunc(seconds);
    const hours = Math.floor(whole / 3600);
    const minutes = Math.floor((whole % 3600) / 60);
    if (!hours && !minutes) return `${whole}S`;
    return [...(hours ? [hours] : []), minutes, whole % 60].map(twoDigits).join(':');
  }
}

/** Tells whether more than a threshold has passed since it was last asked. */
export class OverTimeRecorder {
  private last: number | undefined;

  constructor(private readonly seconds: number) {}

  mark(): boolean {
    const last = this.last;
    this.last = engine.now();
    return last !== undefined && TimeUtils.isPassTime(last, this.seconds);
  }

  clear(): void {
    this.last = undefined;
  }
}
