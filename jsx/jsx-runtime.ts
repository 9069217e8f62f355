/**
 * Pictures and scenes written as JSX, without React. A small-letter element becomes a string of SVG, complete in itself;
 * a component is a plain function, and its element is whatever it returns: a drawing or a node of a scene.
 */
import { definitionsIn } from './keep';
import type { NodeData } from './scene-data';

type Child = string | number | boolean | null | undefined | Child[];
type Props = { children?: Child; [attribute: string]: unknown };

const quote = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;');

function markup(child: Child): string {
  if (Array.isArray(child)) return child.map(markup).join('');
  if (child === null || child === undefined || typeof child === 'boolean') return '';
  if (typeof child === 'object') throw new Error('A node of a scene stands inside a drawing; give it the drawing as its picture.');
  return String(child);
}

export function jsx(tag: string | ((props: Props) => unknown), { children, ...attributes }: Props) {
  if (typeof tag === 'function') return tag({ ...attributes, children });
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined && value !== false)
    .map(([name, value]) => ` ${name}="${typeof value === 'number' ? +value.toFixed(2) : quote(String(value))}"`)
    .join('');
  const inner = markup(children);
  return definitionsIn(written) + (inner ? `<${tag}${written}>${inner}</${tag}>` : `<${tag}${written}/>`);
}

export const jsxs = jsx;

/** Joins drawings; nodes of a scene stay a list. */
export const Fragment = ({ children }: { children?: unknown }) => {
  const all = [children].flat(Infinity);
  return all.some((child) => typeof child === 'object' && child !== null) ? all : markup(all as Child);
};

export namespace JSX {
  /**
   * TypeScript knows one type for all elements, so an element counts as both: a drawing (text) and a node (data).
   * `jsx` refuses a node inside a drawing, `<Node>` a drawing among its nodes.
   */
  export type Element = string & NodeData;
  // biome-ignore lint/suspicious/noExplicitAny: a component may take any properties; they are checked where it is used
  export type ElementType = string | ((props: any) => string | NodeData | (string | NodeData)[]);
  export interface ElementChildrenAttribute {
    children: unknown;
  }
  export interface IntrinsicElements {
    [tag: string]: { [attribute: string]: unknown };
  }
}
