import { inked } from '../base';

/** A key of a keyboard, 100 units wide. */
export const KeyCap = ({ face, sunk = 0 }: { face: string; sunk?: number }) => (
  <g>
    <rect x={-50} y={-50} width={100} height={106} rx={20} {...inked('#B8763C')} />
    <rect x={-50} y={-54 + sunk} width={100} height={98} rx={20} {...inked(face)} />
  </g>
);
