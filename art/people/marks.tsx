/** What life and taste add to a face. 0, 0 is the middle of the head. */
import { colours, mix, shade } from '../base';
import { both, curve, dot, mirrored, shape } from './ink';

type Wearer = { skin: string; chin: number; gap: number };
export type Mark = {
  /** It goes with the features when the face turns. */
  face?: (on: Wearer) => string;
  /** It belongs to the skull, and follows the chin. */
  skull?: (on: Wearer) => string;
  /** It hangs on the right ear; the left one mirrors it. */
  ear?: string;
  /** Too fine for a figure that is drawn small. */
  fine?: boolean;
};

const crease = (d: string, skin: string) => curve(d, 4, mix(shade(skin, 0.35), '#4A1F1C', 0.18));

export const marks = {
  blush: { skull: ({ skin }) => both((side) => dot(side * 60, 36, 18, mix(skin, '#FF5A6E', 0.3), 12)) },
  freckles: {
    fine: true,
    face: ({ skin }) => mirrored([[42, 27], [54, 22], [64, 30], [53, 35]].map(([x, y]) => dot(x, y, 3, mix(skin, '#8A3E14', 0.55))).join('')), // biome-ignore format: points
  },
  mole: { face: () => dot(50, 30, 4.5, '#4A2524') },
  /** From the nose around the mouth. */
  folds: { fine: true, face: ({ skin }) => mirrored(crease('M29 24Q48 28 55 46', skin)) },
  bags: { fine: true, face: ({ skin, gap }) => mirrored(crease(`M${gap - 12} 22q16 8 32-5`, skin)) },
  crowsfeet: { fine: true, face: ({ skin, gap }) => mirrored(crease(`M${gap + 29}-4l11-3M${gap + 28} 4l10 6`, skin)) },
  forehead: { fine: true, face: ({ skin }) => crease('M-34-70q34-9 68 0M-22-81q22-6 44 0', skin) },
  cheekbones: { fine: true, skull: ({ skin }) => mirrored(crease('M80 32Q66 44 64 68', skin)) },
  cleft: { skull: ({ skin, chin }) => crease(`M6 ${chin - 17}v12`, skin) },
  chin: { fine: true, skull: ({ skin, chin }) => crease(`M-10 ${chin - 24}q16-8 32 0`, skin) },
  doublechin: { skull: ({ skin, chin }) => crease(`M-42 ${chin - 25}q46 26 92 0`, skin) },
  plaster: {
    face: () => <g transform="translate(58 28) rotate(-24)">{shape('M-17-8h34v16h-34Z', '#FFE9C0', 3) + dot(0, 0, 5, '#E9A98A')}</g>,
  },
  pearls: { ear: <circle cx="99" cy="34" r="10" fill="#FFFDF5" stroke-width="4" /> },
  hoops: { ear: curve('M99 28a17 19 0 1 0 1 0', 12) + curve('M99 28a17 19 0 1 0 1 0', 5, colours.yellow) },
  drops: { ear: shape('M100 28C120 56 112 68 100 68S80 56 100 28Z', '#2FB8B0', 4) },
} satisfies Record<string, Mark>;
