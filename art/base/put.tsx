/** Where drawings sit. */

/** Every drawing of this kit takes these options. `scale` 1 is its natural size, `turn` is in degrees, `flip` mirrors it. */
export interface Where {
  x?: number;
  y?: number;
  scale?: number;
  turn?: number;
  flip?: boolean;
}

const short = (value: number) => +value.toFixed(3);

export const put = (art: string, { x = 0, y = 0, scale = 1, turn = 0, flip = false }: Where) => {
  const moves = [
    (x || y) && `translate(${short(x)} ${short(y)})`,
    turn && `rotate(${short(turn)})`,
    (scale !== 1 || flip) && `scale(${short(flip ? -scale : scale)} ${short(scale)})`,
  ];
  return <g transform={moves.filter(Boolean).join(' ') || undefined}>{art}</g>;
};

/** The soft shadow that keeps a thing on the ground; `rx` is half its width. */
export const shadow = (rx: number, x = 0, y = 0, strength = 0.24) => (
  <ellipse cx={x} cy={y} rx={rx} ry={Math.max(7, rx * 0.14)} fill="#3A1B5A" fill-opacity={strength} />
);

/**
 * Makes every line thicker or thinner, but leaves those wider than `upTo` as they are: they are shapes.
 * The outline of a limb changes with the lines, the limb keeps its width.
 */
export const thicken = (art: string, by: number, upTo = Infinity) =>
  art.replace(/stroke-width="([\d.]+)"( data-limb="([\d.]+)")?/g, (all, width, mark = '', limb) => {
    if (limb) return `stroke-width="${+(+limb + (width - limb) * by).toFixed(1)}"${mark}`;
    return +width > upTo ? all : `stroke-width="${+(width * by).toFixed(1)}"`;
  });

/** A pattern has the lines of the drawing that defines it first, so a copy with other lines must not share its names. */
function withOwnPatterns(art: string, mark: string) {
  const ids = new Set(art.match(/(?<=<pattern id=")[\w-]+/g));
  return ids.size ? art.replace(/(?<=id="|url\(#)[\w-]+/g, (id) => (ids.has(id) ? `${id}-${mark}` : id)) : art;
}

/** Puts a drawing somewhere in its own size, with an ink line that stays almost as strong as that of the others. */
export const bold = (art: string, where: number | Where) => {
  const { scale = 1, ...rest } = typeof where === 'number' ? { scale: where } : where;
  const by = Math.min(3, scale ** -0.8);
  return put(scale === 1 ? art : withOwnPatterns(thicken(art, by, 8), `bold${Math.round(by * 100)}`), { ...rest, scale });
};
