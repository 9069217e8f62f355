/** Values at moments, joined by straight lines: how one thing changes through a whole line. */
export class Track {
  private readonly points: [seconds: number, value: number][] = [];

  /** Moments are given in their order. */
  at(moment: number, value: number): void {
    this.points.push([moment, value]);
  }

  /** The curve of so many seconds, drawn in as many steps as wanted. */
  over =
    (seconds: number) =>
    (length: number): Float32Array => {
      const values = new Float32Array(length);
      const rate = length / seconds;
      let from = 0;
      let [start, value] = this.points[0];
      for (const [moment, next] of this.points) {
        const to = Math.min(length, Math.round(moment * rate));
        const first = start * rate;
        const slope = (next - value) / Math.max(1, moment * rate - first);
        for (let n = from; n < to; n++) values[n] = value + slope * (n - first);
        from = Math.max(from, to);
        start = moment;
        value = next;
      }
      return values.fill(value, from);
    };
}
