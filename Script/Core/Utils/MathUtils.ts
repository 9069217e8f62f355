export class MathUtils {
  /** The bounds may come in either order. */
  static clamp(a: number, b: number, value: number) {
    return Math.max(Math.min(a, b), Math.min(Math.max(a, b), value));
  }
}
