/** What stands in the yard, before and after. All stand on 0, 0. */
import { animal, animalRig, both, box, dot, fill, inked, limb, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { gold, jade, vermilion } from './buildings';

const marble = '#FBF6F2';
const milkTea = '#E8BC8C';

export const ingot =
  solid('M-30 -12Q-30 -46 0 -46T30 -12Z', '#FFE27A', stroke('M-16 -24q2 -12 12 -14', 4, '#FFFFFF'), 5) +
  solid('M-58 -32Q-30 -10 0 -12Q30 -10 58 -32Q54 24 26 26H-26Q-54 24 -58 -32Z', gold, stroke('M-42 -10q4 18 18 24', 5, '#FFF6DC'));
export const tray = shadow(120, 0, 6) + solid('M-112 -30H112L98 6H-98Z', vermilion, stroke('M-112 -14H112', 5, gold));

// ---------------------------------------------------------------- the tree

const branches = (colour: string) =>
  limb('M0 -200Q-60 -240 -84 -330M-58 -270L-118 -280M0 -230Q50 -280 70 -370M44 -300L104 -316M-4 -240L-12 -380', colour, 16) +
  solid('M-44 0Q-14 -60 -24 -150Q-26 -220 -10 -256H10Q26 -200 20 -140Q18 -50 46 0Z', colour, stroke('M-4 -30q8 -40 -2 -70', 4, '#54382C'));
export const deadTree =
  shadow(80) +
  branches('#8C7464') +
  <ellipse cy="-150" rx="9" ry="17" fill="#48343C" /> +
  animal('bird', { scale: 0.7, x: 84, y: -316, colour: '#54506C', face: 'sleepy' });

const cash = <circle r="19" {...inked(gold, 4)} /> + shape('M-6 -6H6V6H-6Z', '#A86420', 3);
export const moneyTree = (
  <>
    {shadow(90)}
    {branches('#A86C44')}
    {[
      [0, -396, 90],
      [-70, -320, 80],
      [64, -324, 80],
    ].map(([x, y, r]) => solid(puff(x, y, r, r * 0.66, 10), '#FF9CB8'))}
    {[
      [-30, -414],
      [36, -400],
      [-104, -326],
      [-44, -330],
      [30, -330],
      [98, -332],
    ].map(([x, y]) => put(cash, { x, y }))}
  </>
);
/** They hang from 0, 0. */
export const stringOfCash =
  stroke('M0 0V116', 5, vermilion) + put(cash, { y: 34 }) + put(cash, { y: 74 }) + shape('M0 100L9 128H-9Z', vermilion, 3);

// ---------------------------------------------------------------- the well

export const dryWell = (
  <>
    {shadow(96)}
    {limb('M-62 -80L-66 -196M62 -80L68 -186', '#8A6444', 15) + limb('M-72 -176L84 -168V-140H102', '#A8845C', 13)}
    {stroke('M0 -170V-146', 4) +
      put(solid('M-20 0H20L15 34H-15Z', '#9898A8', dot(4, 20, 6)) + stroke('M-20 0Q0 -22 20 0', 3), { y: -138, turn: 8 })}
    {stroke('M-62 -172L-30 -120M-62 -172L-22 -150M-62 -146q14 -2 14 -20M-62 -122q34 -6 34 -48', 2.5, '#FFFFFF')}
    {solid('M-80 -80V-6Q0 16 80 -6V-80Z', '#A8A0A0', stroke('M-80 -44Q0 -22 80 -44M-40 -36V-66M26 -34V-66M-8 -32V4M52 -38V0', 3))}
    <ellipse cy="-80" rx="80" ry="21" {...inked('#C4BCB4')} />
    <ellipse cy="-80" rx="58" ry="12" {...inked('#382830', 4)} />
  </>
);
export const fountain = (
  <>
    {shadow(100)}
    {solid('M-88 -76V-6Q0 18 88 -6V-76Z', marble, stroke('M-88 -22Q0 2 88 -22', 8, jade) + thing('gem', { size: 30, y: -34 }))}
    <ellipse cy="-76" rx="90" ry="25" {...inked(gold)} />
    <ellipse cy="-76" rx="70" ry="16" {...inked(milkTea, 4)} />
    {limb('M44 -76L62 -170L96 -184', '#FF8FB1', 15)}
    {[-48, -26, 24].map((x, i) => dot(x, -76 + (i % 2) * 5, 7, '#54382C'))}
  </>
);
export const spout =
  solid('M-10 0Q-6 -60 -16 -84Q-40 -92 -56 -50Q-74 -124 -16 -124Q0 -142 16 -124Q74 -124 56 -50Q40 -92 16 -84Q6 -60 10 0Z', milkTea, '', 5) +
  [
    [-36, -104],
    [0, -112],
    [34, -104],
    [-66, -32],
    [-20, -150],
    [34, -146],
  ]
    .map(([x, y]) => dot(x, y, 8, '#54382C') + dot(x - 2, y - 3, 2.5, '#FFFFFF'))
    .join('');

// ---------------------------------------------------------------- the table

const radish = (colour: string) =>
  shape('M0 -20L-18 -50L-4 -42L2 -58L8 -42L22 -48Z', colour, 4) +
  solid('M-15 -12Q-16 -26 0 -26T15 -12Q12 14 0 28Q-12 14 -15 -12Z', '#FFFAF0', '', 4);
export const woodenTable = (
  <>
    {shadow(110)}
    {limb('M-74 -70L-86 -6M70 -70L78 -40L66 -6', '#8A6444', 18) + limb('M64 -42l24 4', '#F1ECDD', 13)}
    {solid('M-88 -112H88L108 -76V-60H-108V-76Z', '#B08C60', stroke('M-108 -76H108M-98 -94H98', 3, '#74543C'))}
    <ellipse cy="-96" rx="52" ry="13" {...inked('#E4E0D4', 4)} />
    {put(radish('#A8A850'), { x: 6, y: -110, turn: -76 })}
  </>
);
export const banquet = (
  <>
    {shadow(124)}
    {solid(
      'M-104 -112H104L124 -74L118 -4Q0 12 -118 -4L-124 -74Z',
      vermilion,
      fill('M-130 -120H130V-62Q96 -36 64 -60Q32 -34 0 -58Q-32 -34 -64 -60Q-96 -36 -130 -62Z', '#FFE27A') +
        both(dot(64, -30, 7, gold)) +
        dot(0, -28, 7, gold),
    )}
    {thing('peach', { size: 58, x: -46, y: -140 }) +
      thing('grapes', { size: 60, x: 48, y: -142 }) +
      thing('lobster', { size: 96, y: -146 })}
    {[
      ['noodles', -80],
      ['dumpling', -28],
      ['stew', 28],
      ['teapot', 82],
    ].map(([name, x]) => thing(name as 'stew', { size: 58, x: +x, y: -96 }))}
  </>
);

// ---------------------------------------------------------------- the garden

export const plot = (
  <>
    {solid('M-120 -130H130L168 0H-156Z', '#8C6040', stroke('M-136 -84H150M-150 -38H164', 7, '#68442C'))}
    {times(8, (i) => {
      const where = { x: (i % 4) * 66 - 100 + (i > 3 ? 20 : 0), y: i > 3 ? -38 : -96, turn: ((i * 23) % 50) - 25 };
      return put(
        shape('M0 0Q-30 -40 -40 -6Q-20 -18 0 0Q-4 -52 18 -40Q6 -24 0 0Q30 -34 38 0Q20 -14 0 0Z', '#A8AC54', 4) +
          shape('M-12 8Q-12 -8 0 -8T12 8Z', '#FFFAF0', 4),
        where,
      );
    })}
  </>
);
const lilyPad = (x: number, y: number, rx: number) =>
  put(
    solid(
      `M0 0L${rx} -5A${rx} ${rx * 0.42} 0 1 0 ${rx * 0.9} 9Z`,
      '#5CC46B',
      stroke(`M0 0L${-rx * 0.7} -7M0 0L${-rx * 0.4} 11M0 0L6 -13`, 3, '#2C8C50'),
      4,
    ),
    { x, y },
  );
export const pond = (
  <>
    {solid('M-120 -130H130L168 0H-156Z', '#4CC8E0', stroke('M-40 -60q20 -8 40 0M70 -28q20 -8 40 0', 4, '#FFFFFF'))}
    {limb('M-66 -100V-150M96 -100V-160', '#3CA058', 9)}
    {lilyPad(-66, -154, 44) +
      lilyPad(96, -164, 48) +
      lilyPad(14, -104, 46) +
      lilyPad(-84, -70, 44) +
      lilyPad(90, -74, 44) +
      lilyPad(0, -54, 40)}
  </>
);
export const balustrade = (
  <>
    {limb('M-156 -26H168M-156 0H168', marble, 13)}
    {times(
      5,
      (i) => solid(box(i * 81 - 167, -40, 22, 52, 4), marble, '', 4) + <circle cx={i * 81 - 156} cy="-46" r="11" {...inked(gold, 4)} />,
    )}
  </>
);
const petal = 'M0 0Q-26 -26 0 -56Q26 -26 0 0Z';
export const lotus = [-70, 70, -36, 36, 0]
  .map((turn, i) => put(shape(petal, ['#FF7CA8', '#FFA4C4', '#FFD0E0'][i >> 1], 4), { turn }))
  .join('');
export const frogKing = animal('frog', { scale: 0.62, face: 'smug' }) + thing('crown', { size: 44, y: -86 });

// ---------------------------------------------------------------- the court

const wingedHat =
  both(shape('M24 -14Q50 -34 74 -24Q84 -8 66 -4Q44 -2 24 -14Z', '#3C3050', 4)) +
  solid('M-34 0V-24H-22Q-24 -52 0 -52T22 -24H34V0Z', '#4C4068', dot(0, -12, 6, gold), 4);
const inOffice = (y: number, scale: number) => ({ hat: { bone: 'head', svg: put(wingedHat, { scale }), y } });
export const duck = animalRig('duck', { names: { idle: 'idle' }, scale: 0.7 });
export const minister = animalRig('duck', { face: 'smug', names: { idle: 'idle' }, slots: inOffice(-22, 0.6), scale: 0.7 });
export const chancellor = animalRig('pig', { pose: 'upright', face: 'laugh', names: { dance: 'dance' }, slots: inOffice(-46, 1) });
