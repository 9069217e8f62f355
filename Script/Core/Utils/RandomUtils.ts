import { engine, random } from 'engine';

/** Without exponent: 1.5e-7 becomes "0.00000015". */
function plainNotation(value: number): string {
  const [digits, exponent] = String(value).split('e-');
  if (!exponent) return digits;
  const sign = value < 0 ? '-' : '';
  return `${sign}0.${'0'.repeat(Number(exponent) - 1)}${digits.replace(/[-.]/g, '')}`;
}

export class RandomUtils {
  /** From 0 up to, but without, 1: the far digits of a sine. */
  static rand(): number {
    const digits = plainNotation(Math.sin(engine.now() + 100 * random())).slice(6);
    return digits ? Number(`0.${digits}`) : 0;
  }

  /** A whole number; both ends can come up. */
  static randInt(min: number, max: number): number {
    return Math.floor(min + (max - min + 1) * RandomUtils.rand());
  }

  static randFloat(min: number, max: number): number {
    return min + (max - min) * RandomUtils.rand();
  }
}
