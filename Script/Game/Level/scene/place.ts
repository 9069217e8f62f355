import type { DetailedPicture } from 'engine/scene';

/** How much of a painted place there is: more than any phone or tablet shows. The middle 750 × 1334 are always seen. */
export const placeSize = [1100, 1734] as const;

/** A place on the stage as it was drawn: from its upper left corner, 750 to the right and 1334 down. */
export const spot = (x: number, y: number): readonly [number, number] => [x - 375, 667 - y];

/** A drawing that counts from the stage's upper left corner, as places do, and reaches to its edges or beyond: only what can be seen is kept. */
export const scenery = (art: string, density?: number): DetailedPicture => ({
  art,
  density,
  seen: [(750 - placeSize[0]) / 2, (1334 - placeSize[1]) / 2, ...placeSize],
});

/**
 * A stage that starts at another scale than 1, drawn as the player sees it then: `const far = zoomed(0.54)` and
 * `<Level {...far.level} place={far.place(rooms)}>`. Places, sizes and drawings are enlarged here and no node is scaled, so
 * drags and drops fit. Densities are pixels for a unit as it is drawn.
 */
export function zoomed(scale: number) {
  const by = ([x, y]: readonly [number, number]) => [x / scale, y / scale] as const;
  const enlarged = (art: string, [x, y]: readonly [number, number] = [0, 0]) =>
    `<g transform="translate(${x} ${y}) scale(${1 / scale})">${art}</g>`;
  const size = by(placeSize);
  const painted = (art: string, density: number, [x, y]: readonly [number, number]): DetailedPicture => {
    const [middleX, middleY] = by([375, 667]);
    const seen = [x + middleX - size[0] / 2, y + middleY - size[1] / 2, ...size] as const;
    return { art: enlarged(art, [x, y]), density: density * scale, seen };
  };
  return {
    level: { scale, size },
    /** A size, or a place inside another node. */
    by,
    spot: (x: number, y: number) => by(spot(x, y)),
    /** Crisper than usual, for the player comes closer. */
    picture: (art: string, density = 2): DetailedPicture => ({ art: enlarged(art), density: density * scale }),
    /** For a node at its `spot(0, 0)`. */
    scenery: (art: string, density = 1) => painted(art, density, [0, 0]),
    place: (art: string, density = 1) => painted(art, density, [375 - 375 / scale, 667 - 667 / scale]),
  };
}
