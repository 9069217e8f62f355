export type Plain = Record<string, unknown>;
type Class<T> = abstract new (...args: never[]) => T;

const isPlain = (v: unknown): v is Plain =>
  typeof v === 'object' && v !== null && [Object.prototype, null].includes(Object.getPrototypeOf(v));

/** What kind of thing a value is, and the forms in which maps are stored. */
export class TypeUtils {
  static isRealNull = (v: unknown): v is null | undefined => v === null || v === undefined;
  static isAllNull = (v: unknown): v is null | undefined | '' => v === null || v === undefined || v === '';
  static isNumber = (v: unknown): v is number => typeof v === 'number';
  static isString = (v: unknown): v is string => typeof v === 'string';
  static isBool = (v: unknown): v is boolean => typeof v === 'boolean';
  static isFunction = (v: unknown): v is (...args: never[]) => unknown => typeof v === 'function';
  /** A record of named values: no list, map or instance of a class. */
  static isObj = isPlain;
  static isMap = (v: unknown): v is Map<unknown, unknown> => v instanceof Map;
  static isArray = (v: unknown): v is unknown[] => Array.isArray(v);
  static isNotEmptyArray = (v: unknown): v is unknown[] => Array.isArray(v) && v.length > 0;
  static isEmptyArray = (v: unknown): v is unknown[] => Array.isArray(v) && v.length === 0;
  static isType = <T>(v: unknown, type: Class<T>): v is T => v instanceof type;

  /** Takes a map, a record or the JSON text of one; throws when the text is broken. */
  static obj2Map(v: unknown): Map<string, unknown> {
    if (v instanceof Map) return v;
    if (v === '') return new Map();
    const record = typeof v === 'string' ? JSON.parse(v) : v;
    return new Map(Object.entries(record ?? {}));
  }

  static map2Obj(v: unknown): Plain {
    return v instanceof Map ? Object.fromEntries(v) : isPlain(v) ? v : {};
  }

  static arr2Obj(v: unknown): Plain {
    return Array.isArray(v) ? { ...v } : isPlain(v) ? v : {};
  }
}
