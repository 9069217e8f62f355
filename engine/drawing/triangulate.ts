import earcut from 'earcut';
import type { Point } from '../node/geometry';

/** The triangles of a simple polygon: three numbers of its corners for each. */
export const triangulate = (polygon: readonly Point[]): number[] => earcut(polygon.flatMap(({ x, y }) => [x, y]));
