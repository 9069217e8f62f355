/*
 * Offers small text helpers: identifiers, version comparison, prefixes and slices. The methods
 * keep no state, so they can be called in any order.
 */
import { trueRandom } from 'engine';
import { Instance } from '../Data/Instance';

const hexDigits = '0123456789abcdef';

export class StringUtils {
  static getInstance() {
    return Instance.get(StringUtils);
  }

  /** 32 hexadecimal characters without dashes. */
  uuid(): string {
    // trueRandom does not follow the seed, so equal seeds still lead to different identifiers.
    const characters = Array.from({ length: 32 }, () => hexDigits[Math.floor(trueRandom() * 16)]);
    characters[14] = '4';
    // The mask keeps two bits and the 8 is added to them, so the digit becomes 8, 9, a or b: 7
    // gives 3, then 11, which is b.
    characters[19] = hexDigits[(Number(characters[19]) & 3) | 8];
    characters[8] = characters[13] = characters[18] = characters[23];
    return characters.join('');
  }

  /** -1 when a is the older version, 1 when it is the newer one; "2.74" and "2.74.0" are the same. */
  compareVersions(a: string, b: string): -1 | 0 | 1 {
    // A part that is no number counts as 0, so "2.x" equals "2".
    const [left, right] = [a, b].map((version) => version.split('.').map((part) => Number(part) || 0));
    for (let place = 0; place < Math.max(left.length, right.length); place++) {
      // The first unequal place decides: "1.10" beats "1.9" because 10 - 9 is positive, although
      // as text it would sort lower.
      const difference = (left[place] ?? 0) - (right[place] ?? 0);
      if (difference) return difference < 0 ? -1 : 1;
    }
    return 0;
  }

  isStrHead(text: string, prefix: string): boolean {
    return text.startsWith(prefix);
  }

  isStrHeadIgnoreCase(text: string, prefix: string): boolean {
    return text.toLowerCase().startsWith(prefix.toLowerCase());
  }

  /** A negative place counts from the end. */
  slice(text: string, start: number, end?: number): string {
    return text.slice(start, end);
  }

  sub(text: string, start: number, end?: number): string {
    return text.slice(start, end);
  }

  small(text: string): string {
    return `<small>${text}</small>`;
  }
}
