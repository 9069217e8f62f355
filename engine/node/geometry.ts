export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** x, y is the lower left corner. */
export interface Rect extends Point, Size {}
