/**
 * Gradients and clip paths need an id that is unique in the picture. Here it is made from their content, so nobody
 * has to think of one: `fill={keep(<linearGradient>…</linearGradient>)}` is all. Whatever refers to a kept definition
 * brings it along, so every drawing can be moved, cut out or stored on its own.
 */
const kept = new Map<string, string>();

export function keep(markup: string): string {
  let hash = 5381;
  for (let i = 0; i < markup.length; i++) hash = (Math.imul(hash, 33) ^ markup.charCodeAt(i)) >>> 0;
  const id = `kept-${hash.toString(36)}-${markup.length.toString(36)}`;
  kept.set(id, markup.replace(/^<(\w+)/, `<$1 id="${id}"`));
  return `url(#${id})`;
}

/** The kept definitions that the attributes of an element refer to. */
export const definitionsIn = (attributes: string): string =>
  attributes.includes('url(#kept-') ? [...attributes.matchAll(/url\(#(kept-[\w-]+)\)/g)].map(([, id]) => kept.get(id) ?? '').join('') : '';

/** Leaves out definitions that stood in the picture before; large pictures get much smaller. */
export function once(art: string): string {
  const seen = new Set<string>();
  return art.replace(/<(\w+) id="(kept-[\w-]+)".*?<\/\1>/gs, (all, _tag, id) => (seen.has(id) ? '' : seen.add(id) && all));
}
