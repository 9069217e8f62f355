import { inFrame } from '../clock/frame';
import { WalkList } from '../clock/walk-list';

/** Something whose size or place follows from others. */
export interface Arranged {
  /** Compares what it depends on with what it saw last; true when it changed something. */
  arrange(): boolean;
}

const texts = new WalkList<Arranged>();
const edges = new WalkList<Arranged>();
const layouts = new WalkList<Arranged>();
/** Texts know their size first, then what is stretched, then what is lined up. */
export const arranged = { texts, edges, layouts };

let changed = false;
const visit = (item: Arranged) => {
  if (item.arrange()) changed = true;
};

/** One may depend on another, so it is repeated until nothing moves any more. */
inFrame('layout', () => {
  for (let round = 0; round < 4; round++) {
    changed = false;
    texts.walk(visit, undefined);
    edges.walk(visit, undefined);
    layouts.walk(visit, undefined);
    if (!changed) return;
  }
});
