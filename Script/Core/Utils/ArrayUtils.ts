import { log } from 'engine';

interface Identified {
  id: unknown;
}
type Test<T> = (element: T, index: number) => boolean;

const placeOf = (list: Identified[], record: Identified) => list.findIndex(({ id }) => id === record.id);

/** Lists are changed in place. Records are found by their id. */
export class ArrayUtils {
  static delete<T extends Identified>(list: T[], records: Identified[]): void {
    for (const record of records) {
      const place = placeOf(list, record);
      if (place >= 0) list.splice(place, 1);
    }
  }

  /** One place towards the front; from the front to the end. */
  static moveUp<T extends Identified>(list: T[], records: Identified[]): void {
    for (const record of list.filter((element) => placeOf(records, element) >= 0)) {
      const place = list.indexOf(record);
      list.splice(place, 1);
      list.splice(place === 0 ? list.length : place - 1, 0, record);
    }
  }

  /** One place towards the end; from the end to the front. */
  static moveDown<T extends Identified>(list: T[], records: Identified[]): void {
    for (const record of list.filter((element) => placeOf(records, element) >= 0).reverse()) {
      const place = list.indexOf(record);
      list.splice(place, 1);
      list.splice(place === list.length ? 0 : place + 1, 0, record);
    }
  }

  /** To the front, in the order of the records. */
  static topping<T extends Identified>(list: T[], records: Identified[]): void {
    for (const record of [...records].reverse()) {
      const place = placeOf(list, record);
      if (place >= 0) list.unshift(...list.splice(place, 1));
    }
  }

  /** To the end, in the order of the records. */
  static setting<T extends Identified>(list: T[], records: Identified[]): void {
    for (const record of records) {
      const place = placeOf(list, record);
      if (place >= 0) list.push(...list.splice(place, 1));
    }
  }

  /** Pages of `size`, without the empty elements; a size of 1 answers with the list itself. */
  static splitArray<T>(list: T[], size?: 1): T[];
  static splitArray<T>(list: T[], size: number): NonNullable<T>[][];
  static splitArray<T>(list: T[], size = 1): T[] | NonNullable<T>[][] {
    if (size <= 1) return list;
    return Array.from({ length: Math.ceil(list.length / size) }, (_, page) =>
      list.slice(page * size, (page + 1) * size).filter((element) => element !== null && element !== undefined),
    );
  }

  static filter<T>(list: T[], test: Test<T>): T[] {
    return list.filter(test);
  }

  static filterFirst<T>(list: T[], test: Test<T>): T | undefined {
    return list.find(test);
  }

  static remove<T>(list: T[], index: number, count = 1): void {
    list.splice(index, count);
  }

  /** Tests every element before the first one goes. */
  static safeRemove<T>(list: T[] | null | undefined, test: Test<T>): void {
    if (!list) {
      log.log('[ArrayUtils] array == null');
      return;
    }
    const kept = list.filter((element, index) => !test(element, index));
    list.splice(0, list.length, ...kept);
  }

  static merge<T>(target: T[], source?: T[] | null): void {
    target.push(...(source ?? []));
  }
}
