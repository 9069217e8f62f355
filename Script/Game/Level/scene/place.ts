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
