/** One measured number and the limit it has to keep. */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  limit: number;
  /** The limit is the least that will do, not the most. */
  atLeast?: boolean;
}
