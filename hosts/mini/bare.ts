/** Takes from a worker all that no host promises. */

/** What the stand-in itself goes on using. */
export const real = {
  Canvas: OffscreenCanvas,
  Blob,
  FontFace,
  fonts: (globalThis as unknown as { fonts: FontFaceSet }).fonts,
  decoder: new TextDecoder(),
  encoder: new TextEncoder(),
  fetch: fetch.bind(globalThis),
  createImageBitmap: createImageBitmap.bind(globalThis),
  importScripts: (globalThis as unknown as { importScripts(address: string): void }).importScripts.bind(globalThis),
  postMessage: postMessage.bind(globalThis) as (message: unknown) => void,
  listen: addEventListener.bind(globalThis),
  channel: new MessageChannel(),
  all: globalThis as Record<string, unknown>,
};

const es2015 = `Array ArrayBuffer Boolean DataView Date Error EvalError Float32Array Float64Array Function Infinity Int16Array Int32Array
  Int8Array JSON Map Math NaN Number Object Promise Proxy RangeError ReferenceError Reflect RegExp Set String Symbol SyntaxError TypeError
  URIError Uint16Array Uint32Array Uint8Array Uint8ClampedArray WeakMap WeakSet console decodeURI decodeURIComponent encodeURI
  encodeURIComponent escape isFinite isNaN parseFloat parseInt undefined unescape`.split(/\s+/);

/** What came after it, and the game's code may use. */
const newer: [owner: object, names: string][] = [
  [Object, 'entries values fromEntries getOwnPropertyDescriptors hasOwn'],
  [Array.prototype, 'includes flat flatMap at findLast findLastIndex toSorted toReversed toSpliced with'],
  [String.prototype, 'padStart padEnd trimStart trimEnd matchAll replaceAll at'],
  [Promise, 'allSettled'],
  [Promise.prototype, 'finally'],
];

export const missingBuiltIns = () => newer.flatMap(([owner, names]) => names.split(' ').filter((name) => !(name in owner)));

export function strip(lacks: string[] = []) {
  const kept = es2015.filter((name) => !lacks.includes(name));
  for (let owner = real.all; owner !== Object.prototype; owner = Object.getPrototypeOf(owner))
    for (const name of Object.getOwnPropertyNames(owner)) if (!kept.includes(name)) Reflect.deleteProperty(owner, name);
  for (const [owner, names] of newer) for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
}
