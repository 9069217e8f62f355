/** A notice between modules of the engine. Subscriptions last for the life of the process; scripts never hear it. */
export class Notice<Values extends unknown[]> {
  private readonly readers: ((...values: Values) => void)[] = [];

  read(reader: (...values: Values) => void) {
    this.readers.push(reader);
  }

  send(...values: Values) {
    for (const reader of this.readers) reader(...values);
  }
}
