/*
 * Keeps track of which cell each of three tiles and the gap occupies, while the scene only asks
 * where a cell lies. A move is meant to be checked with blankIsBorder first, as swapLocation
 * exchanges a tile and the gap without asking. Rows and columns count from 1, rows downwards.
 */
import type { Point } from 'engine';

export type Piece = '#pz1' | '#pz3' | '#pz4';
type Cell = readonly [row: number, column: number];
type Cells = Record<Piece | 'blank', Cell>;

export const pieces: readonly Piece[] = ['#pz1', '#pz3', '#pz4'];
export const tileSide = 150;
export const initPieceLocation: Cells = { '#pz3': [1, 1], blank: [1, 2], '#pz4': [2, 1], '#pz1': [2, 2] };
export const winPieceLocation: Cells = { '#pz1': [1, 1], blank: [1, 2], '#pz3': [2, 1], '#pz4': [2, 2] };

/** From the middle of the panel. */
export const placeOf = ([row, column]: Cell): Point => ({ x: (column - 1.5) * tileSide, y: (1.5 - row) * tileSide });

/** Three tiles and a gap, two by two. */
export class SlidingLock {
  pieceLocation = { ...initPieceLocation };

  blankIsBorder(piece: Piece) {
    // In a two by two field, sharing a row or a column with the gap means being next to it; only
    // the diagonal tile shares neither.
    return this.pieceLocation[piece].some((index, axis) => index === this.pieceLocation.blank[axis]);
  }

  swapLocation(piece: Piece) {
    const cells = this.pieceLocation;
    [cells[piece], cells.blank] = [cells.blank, cells[piece]];
  }

  resetPieceLocation() {
    this.pieceLocation = { ...initPieceLocation };
  }

  isKlotskiWin() {
    // Arrays are equal only to themselves, so the cells are compared as text, such as "1,1".
    return pieces.every((piece) => String(this.pieceLocation[piece]) === String(winPieceLocation[piece]));
  }
}
