import { random } from 'engine';

export class RandomUtils {
  /** From 0 up to, but without, 1. */
  static rand(): number {
    return random();
  }

  /** A whole number; both ends can come up. */
  static randInt(min: number, max: number): number {
    return Math.floor(min + (max - min + 1) * RandomUtils.rand());
  }

  static randFloat(min: number, max: number): number {
    return min + (max - min) * RandomUtils.rand();
  }
}
