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

/** Makes every line thicker or thinner, but leaves those wider than `upTo` as they are. */
export const thicken = (art: string, by: number, upTo = Infinity) =>
  art.replace(/stroke-width="([\d.]+)"/g, (all, width) => (+width > upTo ? all : `stroke-width="${+(width * by).toFixed(1)}"`));

/** Draws something smaller, with an ink line that stays almost as strong as that of the figures. */
export const bold = (art: string, scale: number) => put(thicken(art, scale ** -0.8, 7), { scale });
