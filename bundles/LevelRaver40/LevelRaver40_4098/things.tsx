/** What lies about in the flat, each around its own 0, 0. Nine of these things have a future as a tail. */
import { both, box, colours, dot, fill, inked, limb, puppet, put, shade, shadow, shape, solid, stroke } from 'art';

// ---------------------------------------------------------------- at the window and on the shelves

/** How far down from the branch each strand hangs, by its place. */
const strands = [
  [-54, 112],
  [-18, 158],
  [18, 128],
  [54, 168],
];
const willowLeaf = (x: number, y: number, side: number, colour: string) => (
  <path d="M0 0C16 4 22 20 18 38C6 32 -2 18 0 0Z" {...inked(colour, 4)} transform={`translate(${x.toFixed(1)} ${y}) scale(${side} 1)`} />
);

function willowStrand([x, long]: number[], strand: number) {
  const bend = (y: number) => x + 7 * Math.sin(y / 34 + strand);
  const stem = Array.from({ length: 9 }, (_, i) => `${bend((long * i) / 8).toFixed(1)} ${((long * i) / 8).toFixed(1)}`).join('L');
  const leaves = Array.from({ length: Math.round(long / 34) }, (_, i) => {
    const colour = (i + strand) % 2 ? '#7CCB5E' : '#A3DD74';
    return willowLeaf(bend(i * 34 + 10), i * 34, -1, colour) + willowLeaf(bend(i * 34 + 10), i * 34 + 14, 1, colour);
  });
  return stroke(`M${stem}`, 5, '#3F7F46') + leaves.join('') + willowLeaf(bend(long), long - 8, strand % 2 ? 1 : -1, '#A3DD74');
}

const branch = 'M-82 -22Q-40 -4 0 -6T76 8M-34 -6Q-20 -22 -2 -28M30 -4Q46 -10 58 -22';
export const willow = (
  <>
    {strands.map(willowStrand)}
    {stroke(branch, 17)}
    {stroke(branch, 7, '#B98054')}
  </>
);

const husk =
  'M0 -98L12 -90L28 -98L34 -84L52 -86L52 -72L68 -68L62 -54L76 -44L66 -32L72 -18L56 -14L52 -2L34 -6L20 2L6 -6L-8 2L-20 -6L-38 0L-46 -12' +
  'L-64 -12L-62 -28L-76 -36L-66 -50L-72 -64L-56 -70L-54 -86L-36 -84L-28 -98L-12 -90Z';
const thorns = 'M-42 -56l8 -14l8 14M-16 -60l8 -14l8 14M12 -58l8 -14l8 14M36 -46l8 -14l8 14M-56 -32l8 -14l8 14M-28 -34l8 -14l8 14'.concat(
  'M0 -36l8 -14l8 14M26 -26l8 -14l8 14M-42 -12l8 -14l8 14M-12 -12l8 -14l8 14M14 -8l8 -14l8 14',
);
export const durian = (
  <>
    {limb('M2 -92Q2 -112 14 -120', '#8A6238', 15)}
    {solid(husk, '#D2C640', stroke(thorns, 4.5, '#7E7A22'), 10)}
  </>
);

const blossom = (x: number, y: number, scale: number, colour: string) =>
  put(
    <>
      {[0, 72, 144, 216, 288].map((turn) => (
        <ellipse cy="-20" rx="16" ry="20" {...inked(colour)} transform={`rotate(${turn})`} />
      ))}
      <circle r="13" {...inked('#FFF0B8', 5)} />
    </>,
    { x, y, scale },
  );
export const flower = (
  <>
    {limb('M0 -60Q-4 -92 -2 -112M-2 -66Q-26 -84 -36 -92M2 -66Q26 -80 38 -88', '#57B25A', 11)}
    {blossom(-40, -100, 0.72, colours.pink)}
    {blossom(42, -96, 0.72, colours.yellow)}
    {blossom(0, -128, 1, colours.red)}
    {solid('M-42 -62H42L32 -2H-32Z', '#E98A5A')}
    {solid(box(-49, -72, 98, 24, 8), '#F2A06E')}
  </>
);

/** Yesterday's. */
export const eggplant = (
  <>
    {solid(
      'M-8 -58C34 -50 58 -4 44 34C32 66 -18 66 -32 34C-44 6 -40 -40 -8 -58Z',
      '#8A55C8',
      stroke('M-22 -10Q-24 14 -14 34', 8, '#C9A0F0'),
    )}
    {solid(
      'M-30 -44C-22 -66 0 -70 10 -62C28 -62 36 -50 34 -38C22 -44 16 -42 12 -30C4 -42 -6 -42 -14 -28C-16 -40 -22 -44 -30 -44Z',
      '#57B25A',
    )}
    {limb('M0 -66Q2 -80 12 -86', '#57B25A', 15)}
  </>
);

// ---------------------------------------------------------------- on the table

const catFace = (
  <>
    {both(stroke('M12 -104Q24 -118 36 -104', 5.5))}
    {stroke('M-10 -84Q-5 -77 0 -84Q5 -77 10 -84', 4.5)}
    <ellipse cy="-90" rx="6" ry="4.5" fill="#E8505B" />
    {both(stroke('M42 -92L58 -95M42 -84L57 -82', 3.5))}
  </>
);
const catBody = (
  <>
    {solid('M-46 -2C-64 -36 -52 -76 0 -76S64 -36 46 -2Z', '#FF9A3D', <ellipse cx="-2" cy="-20" rx="27" ry="32" fill="#FFF3DC" />)}
    {both(solid('M-56 -112L-54 -156L-18 -138Z', '#FF9A3D', fill('M-48 -120L-47 -142L-30 -133Z', '#FFC7C0')))}
    {solid(
      'M0 -144C42 -144 62 -124 62 -100C62 -74 36 -62 0 -62S-62 -74 -62 -100C-62 -124 -42 -144 0 -144Z',
      '#FF9A3D',
      fill('M-34 -60C-30 -98 30 -98 34 -60Z', '#FFF3DC'),
    )}
    {catFace}
    {stroke('M-38 -64Q0 -50 38 -64', 15)}
    {stroke('M-38 -64Q0 -50 38 -64', 6, colours.red)}
    <circle cy="-52" r="10" {...inked(colours.yellow, 5)} />
    <ellipse cx="-14" cy="-18" rx="17" ry="24" {...inked('#FFD34E', 5)} />
    {stroke('M-14 -30V-6', 4, '#B9812A')}
  </>
);
const catArm = (
  <>
    {limb('M-42 -52Q-68 -76 -56 -122', '#FF9A3D', 27)}
    {stroke('M-60 -122v9M-48 -122v9', 4)}
  </>
);
/** It waves for luck, day and night. */
export const luckyCat = puppet({
  parts: { arm: { art: catArm, joint: [-44, -50] }, body: { art: catBody } },
  animations: { animation: { duration: 1.6, parts: { arm: { turn: [6, -16, 6] } } } },
});

const palette = ['#FF5A5F', '#FFC04A', '#8C6BE0', '#4FB8E0'];
export const makeUp = (
  <>
    {solid('M-62 -24L-52 -104Q-50 -112 -40 -112H44Q54 -112 55 -104L62 -24Z', '#F2608C')}
    {shape('M-46 -34L-38 -98H42L48 -34Z', '#D9F3FF', 5)}
    {fill('M-22 -44L0 -92H18L-6 -44Z', '#FFFFFF', 0.8)}
    {solid('M-66 -26H66L74 0Q74 8 66 8H-66Q-74 8 -74 0Z', '#F2608C')}
    {palette.map((colour, i) => (
      <ellipse cx={i * 32 - 48} cy="-10" rx="13" ry="8" {...inked(colour, 4.5)} />
    ))}
    <g transform="translate(86 8)">
      {solid(box(-10, -44, 20, 46, 3), '#3D3560')}
      {solid('M-8 -42V-66L8 -76V-42Z', colours.red)}
    </g>
  </>
);

export const table = (
  <>
    {shadow(150, 0, 122)}
    {both(limb('M100 20L112 112', '#95603F', 22))}
    <ellipse rx="158" ry="38" cy="12" {...inked('#A86E48')} />
    <ellipse rx="158" ry="38" {...inked('#D79A66')} />
    {stroke('M-96 -6H-30M20 10H104M-40 16H-8', 4, '#A86E48')}
  </>
);

const cloth =
  'M-162 -2C-162 -26 -90 -42 0 -42S162 -26 162 -2C168 30 172 54 170 72Q148 96 124 80Q100 104 70 88Q40 112 6 92Q-30 112 -62 90' +
  'Q-94 104 -118 80Q-146 94 -170 70C-172 50 -168 30 -162 -2Z';
const spots = [-132, -92, -46, 4, 54, 98, 136].map((x, i) => dot(x, 58 + (i % 3) * 4 - Math.abs(x) * 0.08, 9, '#FFE3EE'));
const farSpots = [-104, -50, 6, 60, 112].map((x, i) => dot(x, (i % 2) * 20 - 14, 8, '#FFE3EE'));
export const tablecloth = solid(
  cloth,
  '#FF8FB8',
  stroke('M-162 0C-150 26 -80 38 0 38S150 26 162 0', 5, shade('#FF8FB8', 0.3)) + spots.join('') + farSpots.join(''),
);

// ---------------------------------------------------------------- scissors, and what they are good for

/** One half, from the ring to the point; the halves cross at 0, 46. */
const half = (
  <>
    {limb('M2 46Q14 66 20 74', '#E8403F', 13)}
    <circle cx="27" cy="92" r="20" {...inked('none', 21)} />
    <circle cx="27" cy="92" r="20" {...inked('none', 10)} stroke="#F2453D" />
    {solid('M-9 50L-7 -34Q-5 -52 6 -58L10 48Q2 58 -9 50Z', '#DCE3EE', '', 5)}
  </>
);
/** Their 0, 0 lies between the blades. */
export const scissors = puppet({
  scale: 0.78,
  parts: {
    right: { art: half, joint: [0, 46], at: [0, 0, -17] },
    left: { art: half, joint: [0, 46], at: [0, 0, 17], flip: true },
    screw: { art: <circle cy="46" r="6" {...inked('#9AA6BC', 4)} /> },
  },
  animations: { animation: { duration: 0.36, parts: { right: { turn: [0, 14, 0] }, left: { turn: [0, -14, 0] } } } },
});

/** Nobody ever told her. */
export const tuft = solid(
  'M-12 -42C-20 -8 -30 8 -42 18Q-32 22 -24 16Q-24 28 -32 36Q-18 36 -12 22Q-10 38 -16 48Q0 42 2 24Q8 36 6 46Q20 36 16 18Q22 24 24 32' +
    'Q32 18 24 4C20 -6 18 -20 14 -42Z',
  '#33212F',
  stroke('M-8 -20Q-10 2 -20 14M6 -20Q6 4 0 20', 4, '#7A5678'),
  5,
);
