/**
 * A list that may change while it is walked: entries added meanwhile wait for the next walk, removed ones are skipped.
 * Walking it makes no copy.
 */
export class WalkList<T> {
  private items: (T | null)[] = [];
  private walks = 0;
  private gaps = false;

  add(item: T) {
    this.items.push(item);
  }

  remove(item: T) {
    const index = this.items.indexOf(item);
    if (index < 0) return;
    if (this.walks > 0) {
      this.items[index] = null;
      this.gaps = true;
    } else this.items.splice(index, 1);
  }

  walk<Value>(visit: (item: T, value: Value) => void, value: Value) {
    this.walks++;
    try {
      const { length } = this.items;
      for (let i = 0; i < length; i++) {
        const item = this.items[i];
        if (item !== null) visit(item, value);
      }
    } finally {
      if (--this.walks === 0 && this.gaps) {
        this.items = this.items.filter((item) => item !== null);
        this.gaps = false;
      }
    }
  }

  clear() {
    if (this.walks > 0) {
      this.items.fill(null);
      this.gaps = true;
    } else this.items = [];
  }
}
