/** In life he had a fairground stall, with three cups and a pea. */
import { bold, both, box, colours, dot, effect, fill, limb, puppet, put, shape, solid, stroke } from 'art';

const pale = '#C4F7F0';
const fold = '#7FCFD0';
const hat = solid(box(-56, -112, 112, 104, 10), '#3A2A50', fill('M-60 -46H60V-20H-60Z', colours.red)) + limb('M-84 -8H84', '#3A2A50', 20);
const eyes = (pupil: number, brow: string) =>
  both(solid('M22 0C20 -52 92 -52 90 0C88 34 24 34 22 0Z', '#FFF3A8', dot(52, 2, pupil), 0) + stroke(brow, 12));
const sly = eyes(13, 'M14 -22L96 -52');
const whiskers = both(shape('M0 36Q40 22 70 42Q96 52 104 26Q118 72 66 62Q26 60 0 48Z', '#3A2A50', 4));
const grin = (low: number) => solid(`M-70 56H70Q52 ${low} 0 ${low}T-70 56Z`, '#4A1F44', fill('M-70 50H70V72H-70Z', '#fff'), 0);
const faces = {
  sly: sly + grin(92) + whiskers,
  loud: sly + grin(116) + whiskers,
  blinks: both(stroke('M24 0Q56 20 88 0', 8) + stroke('M14 -22L96 -52', 12)) + grin(92) + whiskers,
  beaten: eyes(6, 'M18 -58L94 -34') + shape('M-34 100C-36 54 36 54 34 100Z', '#4A1F44') + whiskers,
};

/** Around his eyes. His arms reach out of the room, and his hands come back in. */
export const conjuror = puppet({
  parts: {
    arms: { art: both(limb('M130 130Q330 150 560 40', '#9BE0DE', 70)), on: 'sheet' },
    sheet: {
      art: solid(
        'M-230 470C-170 300 -170 160 -156 20C-140 -150 140 -150 156 20C170 160 170 300 230 470L150 430L76 480L0 430L-76 480L-150 430Z',
        '#9BE0DE',
        fill('M-200 -140H200V60Q0 200 -200 60Z', pale),
        16,
      ),
    },
    face: { art: faces, on: 'sheet' },
    hat: { art: put(hat, { x: 20, y: -84, turn: 10, scale: 0.9 }), on: 'sheet' },
  },
  animations: {
    idle: { duration: 3, parts: { sheet: { y: [0, -12, 0] } }, show: { face: { 0: 'sly', 2.6: 'blinks', 2.75: 'sly' } } },
    talk: { duration: 0.36, parts: { hat: { y: [0, -8, 0] } }, show: { face: { 0: 'loud', 0.18: 'sly' } } },
    beaten: { duration: 0.2, parts: { sheet: { x: [-4, 4, -4] }, hat: { y: [-30, -40, -30] } }, show: { face: { 0: 'beaten' } } },
  },
});

/** A hand from the right that covers all three girls, from y 0 down to `tall`. */
export function bigHand(tall: number, ring: string) {
  const finger = tall / 4;
  const tips = [-338, -354, -346, -332];
  const fingers = tips.map((x, i) => `H${x + finger / 2}a${finger / 2} ${finger / 2} 0 0 0 0 ${finger}${i < 3 ? 'H-290' : ''}`).join('');
  const outline = `M430 ${tall * 0.16}Q330 0 250 0${fingers}H250Q330 ${tall} 430 ${tall * 0.84}Z`;
  return (
    <>
      {limb(`M440 ${tall / 2}H520`, '#9BE0DE', tall * 0.6)}
      {limb('M340 70Q336 -20 300 -56', pale, 62)}
      {put(shape(box(-15, -20, 30, 40, 14), '#9B7BE0', 4), { x: 304, y: -52, turn: -40 })}
      {solid(outline, pale, '', 12)}
      {stroke([1, 2, 3].map((i) => `M-300 ${finger * i}H${70 + i * 8}`).join(''), 6)}
      {tips.map(
        (x, i) =>
          shape(box(x + 14, finger * (i + 0.2), 62, finger * 0.6, finger * 0.28), '#9B7BE0', 4) +
          stroke(
            `M${x + 170} ${finger * (i + 0.3)}q-8 ${finger * 0.2} 0 ${finger * 0.4}m16 0q-8 ${-finger * 0.2} 0 ${-finger * 0.4}`,
            4,
            fold,
          ),
      )}
      {stroke(`M150 ${tall * 0.28}L260 ${tall * 0.36}M156 ${tall * 0.5}H270M150 ${tall * 0.72}L260 ${tall * 0.64}`, 6, fold)}
      {shape(box(-20, finger * 2 - 3, 34, finger + 6, 8), colours.yellow) + shape(`M-3 ${finger * 2.5 - 26}l28 26l-28 26l-28 -26Z`, ring)}
      {solid(box(372, tall * 0.06, 76, tall * 0.88, 20), '#fff', dot(410, tall / 2, 13, colours.yellow))}
    </>
  );
}

/** Close enough for a kiss. */
export const suitor = bold(
  <>
    {solid(
      'M-190 330C-170 200 -166 120 -156 20C-140 -150 140 -150 156 20C166 120 170 200 190 330L120 300L60 340L0 300L-60 340L-120 300Z',
      pale,
      both(dot(108, 56, 28, '#FFA8C0')),
      10,
    )}
    {solid(
      'M-170 110C-210 -60 -120 -140 0 -136S210 -60 170 110Q140 110 136 20Q130 -50 70 -62Q20 -66 0 -92Q-20 -66 -70 -62Q-130 -50 -136 20Q-140 110 -170 110Z',
      '#FF8FC0',
    )}
    {both(stroke('M26 4Q56 -34 88 4M76 -10l20 -16M58 -16l8 -22', 8))}
    {shape('M0 70C-20 48 -54 70 -40 94C-56 128 56 128 40 94C54 70 20 48 0 70Z', colours.red) + stroke('M-30 94H30', 6)}
    {whiskers}
    {effect('hearts', { x: 130, y: -130, scale: 0.6 })}
  </>,
  1.7,
);

const peg = (x: number, y: number) => shape(box(x - 8, y - 26, 16, 54, 5), '#E8B070', 4.5);
/** Washed, and hung out to dry. The line runs through 0, 0. */
export const laundry =
  solid('M-140 0H140Q130 130 160 260L104 236L54 270L0 238L-54 270L-104 236L-160 260Q-130 130 -140 0Z', pale, '', 14) +
  put(faces.beaten, { y: 104, scale: 0.9 }) +
  peg(-124, 0) +
  peg(124, 0);
const wig = (colour: string) =>
  solid('M-54 110C-76 40 -60 0 0 0S76 40 54 110Q30 112 34 56Q14 54 0 38Q-14 54 -34 56Q-30 112 -54 110Z', colour) + peg(0, 0);
export const wigs = put(wig('#4C8BF0'), { x: -70 }) + put(wig('#9A6240'), { x: 70 });
export const hisHat = put(hat, { turn: 180, scale: 0.7 }) + peg(0, 0);
