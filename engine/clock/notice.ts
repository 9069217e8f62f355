/** A notice between modules of the engine. Subscriptions last for the life of the process; scripts never hear it. */
export class Notice<Values extends unknown[]> {
  private readonly readers: ((...values: Values) => void)[] = [];

  /** `first` goes before all that subscribed earlier. */
  read(reader: (...values: Values) => void, first = false) {
    if (first) this.readers.unshift(reader);
    else this.readers.push(reader);
  }

  send(...values: Values) {
    for (const reader of this.readers) reader(...values);
  }
}
