/** Remembers a row of values and tells whether any differs from the last time. Name them always in the same order. */
export class Changes {
  private readonly values: unknown[] = [];
  private at = 0;
  private found = true;

  note(value: unknown): this {
    if (this.at >= this.values.length || this.values[this.at] !== value) {
      this.values[this.at] = value;
      this.found = true;
    }
    this.at++;
    return this;
  }

  /** Ends the row. */
  any(): boolean {
    const found = this.found || this.at !== this.values.length;
    this.values.length = this.at;
    this.at = 0;
    this.found = false;
    return found;
  }

  /** The next row counts as changed. */
  forget() {
    this.found = true;
  }
}
