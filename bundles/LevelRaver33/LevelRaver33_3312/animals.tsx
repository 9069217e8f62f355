/** The palace cat, the parrot, and the civet that lives in the cabinet. */
import { animalRig, both, dot, effect, fill, limb, puppet, put, shape, solid, stroke } from 'art';
import { ringedTail } from './hall';

export const cat = animalRig('persian', { pose: 'sit', face: 'sad', scale: 0.78, names: { idle: 'idle' } });
export const fedCat = animalRig('persian', { pose: 'sit', face: 'happy', scale: 0.82, names: { idle: { move: 'idle', face: 'laugh' } } });

/**
 * The belly is the x of the curve's control points, not the width itself. Halfway down the curve
 * the half-width is (28 + 6 * belly) / 8, so 40 gives 33.5 and 64 gives 51.5. The S command
 * reflects the control point through the origin, which keeps the left side a mirror of the right.
 */
const parrot = (eye: string, belly: number) => (
  <>
    {shape('M-14 -20L-34 40L-8 28L4 44L12 -20Z', '#4C9BE8', 5)}
    {shape('M-16 -104Q-34 -134 -14 -136Q-8 -120 0 -116Q2 -142 18 -134L12 -104Z', '#FFD34E', 5)}
    {solid(`M0 -112C36 -112 34 -80 28 -66C${belly} -50 ${belly} 0 0 0S${-belly} -50 -28 -66C-34 -80 -34 -112 0 -112Z`, '#F2404F', '', 5)}
    {shape('M-22 -62Q6 -56 -4 -24Q-20 -4 -36 -8Q-42 -40 -22 -62Z', '#5CC46B', 5) + stroke('M-30 -24Q-18 -22 -8 -32', 6, '#FFD34E')}
    {shape('M22 -96Q54 -96 46 -60Q38 -72 22 -70Z', '#FFE9A0', 5) + dot(6, -88, 13, '#FFFFFF') + eye}
    {both(limb('M10 -2V6', '#FF9F3F', 9))}
  </>
);
export const hungryParrot = parrot(dot(9, -88, 6), 40);
export const fedParrot = parrot(stroke('M-1 -85q7 -10 14 0', 4), 64);

const fur = '#B8A08A';
/**
 * The eyes come in as finished art and are painted after the dark patches, which would otherwise
 * cover them. The staring and the blissful civet share everything else in the face.
 */
const face = (eyes: string) => (
  <>
    {both(shape('M18 -30Q34 -60 48 -40Q52 -26 42 -14Z', '#4A3A48', 5))}
    {solid(
      'M0 -38C40 -38 54 -10 50 6Q30 38 0 38T-50 6C-54 -10 -40 -38 0 -38Z',
      fur,
      both(fill('M6 -20Q40 -26 56 4Q30 22 8 12Z', '#4A3A48')) + fill('M-7 -40H7L10 14Q26 24 0 40Q-26 24 -10 14Z', '#FFFFFF'),
      4,
    )}
    {eyes + dot(0, 15, 7, '#E8708A') + stroke('M-9 26q9 7 18 0', 3)}
  </>
);
const staring = both(dot(24, -3, 11, '#FFFFFF') + dot(23, -2, 6));
export const civet = (
  <>
    {ringedTail('M24 -12Q64 -8 58 -62')}
    {solid('M-34 0Q-44 -60 0 -66T34 0Z', fur, fill('M-16 0Q-20 -40 0 -42T16 0Z', '#F0E4D0'), 5)}
    {both(limb('M24 -40L10 -30', '#4A3A48', 13)) + put(face(staring), { y: -82 })}
  </>
);
/**
 * Paws, belly and head height differ from the seated civet, so this is a separate drawing; only
 * the face and the ringed tail are shared.
 */
const blissful = (
  <>
    {ringedTail('M26 -14Q80 0 84 -50') + both(limb('M20 -10L34 10', '#4A3A48', 15) + limb('M34 -56L62 -72', '#4A3A48', 14))}
    {solid('M0 0C-62 0 -58 -76 0 -76S62 0 0 0Z', fur, dot(0, -32, 28, '#F0E4D0'), 5)}
    {put(face(both(stroke('M15 0q9 -12 18 0', 5, '#FFFFFF'))), { y: -94 })}
    {effect('hearts', { scale: 0.3, x: 72, y: -120 })}
  </>
);
/**
 * The level plays both animations by these names. The first ends at y -30, turn -14 and normal
 * width and height, and piao starts and ends on the same y and turn. Change those numbers
 * together, or the civet jumps at the handover and at every loop.
 */
export const floatingCivet = puppet({
  parts: { civet: { art: blissful, joint: [0, -60] } },
  animations: {
    animation: {
      duration: 1,
      times: 1,
      parts: { civet: { y: [0, 4, -30], wide: [0.7, 1.15, 1], tall: [0.9, 0.9, 1], turn: [0, 0, -14] } },
    },
    piao: { duration: 2.4, parts: { civet: { y: [-30, -46, -30], turn: [-14, 10, -14] } } },
  },
});
