/** The twelve finds, each around the 0, 0 of its hiding place, as they are caught and once they are counted; the cards; the party. */
import {
  both,
  box,
  colours,
  confetti,
  dot,
  fill,
  inked,
  inside,
  limb,
  type Person,
  person,
  put,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { times } from 'art/places/brush';
import { bust, ex, head, she } from './people';

export type Men = (counted: boolean) => string;

export const courier: Men = (counted) =>
  bust(ex(2, counted, { hat: 'helmet', hatColour: colours.orange, face: 'begging', top: { kind: 'courier' }, scale: 0.27 }), -8, 52) +
  thing('pizza', { size: 44, x: 28, y: 30 });

export const divers: Men = (counted) =>
  [
    [-30, -2, -8],
    [32, -2, 8],
    [-56, 44, -12],
    [0, 46, 0],
    [54, 44, 10],
  ]
    .map(([x, y, turn], i) => {
      const mask = counted
        ? ''
        : limb('M4 -38H22Q31 -38 31 -50V-88', colours.orange, 11) + shape(box(-23, -68, 46, 23, 10), '#8FE0FF44', 3);
      const diver = ex(i + 3, counted, { scale: 0.25, face: 'shocked', top: { kind: 'striped', colour: colours.red } });
      return put(bust(diver, 0, 0) + mask, { x, y, turn });
    })
    .join('');

/** On hangers, and in the heap below. */
export const lodgers: Men = (counted) =>
  [-42, 42, 0]
    .map((x, i) => {
      const coat = { kind: 'coat', colour: [colours.orange, colours.blue, colours.pink][i] } as const;
      return (
        stroke(`M${x} -80V-112q0 -12 9 -10`, 4, '#E8E2F4') + person(ex(i + 8, counted, { top: coat, build: 'slim', scale: 0.27, x, y: 36 }))
      );
    })
    .join('') + [-44, 44, 0].map((x, i) => bust(ex(i + 11, counted, { scale: 0.26 }), x, 116, x / 6)).join('');

export const blowers: Men = (counted) =>
  times(4, (i) => {
    const frozen: Person = { hat: 'beanie', hatColour: [colours.red, colours.green][i % 2], eyes: 'tight', mouth: 'kiss', tint: 'blue' };
    const [x, y] = [i * 50 - 75, i * 10 - 15];
    const breath = counted ? '' : stroke(`M${x - 6} ${y + 34}q-8 10 0 18M${x + 8} ${y + 36}q-8 8 0 16`, 4, '#FFFFFF');
    return bust(ex(i + 14, counted, { ...frozen, scale: 0.22 }), x, y + 42) + breath;
  });

/** Noses against the glass. */
export const onlookers: Men = (counted) =>
  inside(
    'M-58 -98L58 -74V98L-58 74Z',
    times(6, (i) =>
      bust(ex(i + 18, counted, { face: i % 3 ? 'love' : 'begging' }), (i % 2) * 56 - 28, Math.floor(i / 2) * 54 + (i % 2) * 12 - 6),
    ),
  );

/** A wall, three storeys high. */
export const team: Men = (counted) =>
  [
    [0, -8],
    [-24, 56],
    [26, 62],
    [-34, 122],
    [32, 130],
  ]
    .map(([x, y], i) => {
      const strip: Person = { top: { kind: 'striped', colour: colours.green }, bottom: { kind: 'shorts', colour: colours.white } };
      return person(ex(i + 24, counted, { ...strip, pose: i && !counted ? 'crossed' : 'cheer', scale: 0.27, x, y }));
    })
    .join('') + thing('football', { size: 36, y: 120 });

const shade = (
  <>
    {solid('M-32 -44H32L62 40Q0 28 -62 40Z', '#FFE27A', stroke('M-18 -44L-34 40M0 -44V40M18 -44L34 40', 3, '#F2B93B'))}
    {stroke('M-52 38V74', 3)}
    <circle cx={-52} cy={78} r={6} {...inked(colours.red, 3)} />
  </>
);
export const lampMan: Men = (counted) => {
  const brass = '#E0A53E';
  const still: Person = { top: { kind: 'plain', colour: brass }, bottom: { kind: 'trousers', colour: brass }, build: 'slim', scale: 0.5 };
  const man = person(ex(29, counted, { ...still, beard: 'moustache', pose: counted ? 'hips' : 'secret', face: 'neutral' }));
  return man + (counted ? '' : put(shade, { y: -252 }));
};

export const cellar: Men = (counted) =>
  inside(
    'M-150 -150H150V0L0 52L-150 0Z',
    times(4, (i) => bust(ex(i + 30, counted, { scale: 0.2 }), i * 44 - 66, -10)),
    times(6, (i) => bust(ex(i + 34, counted, { scale: 0.22 }), i * 44 - 110, 26, i * 5 - 12)),
    times(3, (i) => bust(ex(i + 40, counted, { scale: 0.26 }), i * 54 - 54, 66, i * 6 - 6)),
  );

export const clerks: Men = (counted) =>
  inside(
    box(-92, -60, 184, 108, 6),
    times(3, (i) =>
      bust(
        ex(i + 43, counted, { scale: 0.25, top: { kind: 'suit' }, face: (['asleep', 'shocked', 'eating'] as const)[i] }),
        i * 60 - 60,
        52,
        i * 8 - 8,
      ),
    ),
  );

const silk = '#FF8A3D';

/** They hang from the ceiling in their silks, each in a knot of his own. */
export const yogis: Men = (counted) => {
  const splits: Person['pose'] = {
    arms: [
      [80, 10],
      [80, 10],
    ],
    legs: [
      [70, 0],
      [70, 0],
    ],
  };
  const tree: Person['pose'] = {
    arms: [{ to: 'above' }, { to: 'above' }],
    legs: [
      [0, 0],
      [70, -130],
    ],
  };
  const yogi = (i: number, colour: string, pose: Person['pose'], x: number, y: number, turn: number) => {
    const leotard: Person = { top: { kind: 'undershirt', colour }, bottom: { kind: 'trousers', colour }, shoes: 'bare' };
    const man = person(ex(i + 46, counted, { ...leotard, pose, face: turn > 90 ? 'dizzy' : 'relieved', scale: 0.29, y: 46 }));
    return put(man + limb('M-22 0Q0 14 22 0', silk, 17), { x, y, turn });
  };
  return (
    yogi(0, colours.mint, tree, -122, 14, -62) + yogi(1, colours.yellow, splits, 0, -30, 180) + yogi(2, colours.pink, 'dance', 112, 0, 56)
  );
};
export const silks = [
  [-122, 14],
  [0, -30],
  [112, 0],
]
  .map(([x, y]) => put(both(shape(`M24 -560H32Q34 -150 44 -90Q40 -30 14 8L2 2Q22 -50 24 -96Z`, silk, 3)), { x, y }))
  .join('');

// ---------------------------------------------------------------- photo and phone

const snapshot = box(-244, -254, 488, 508, 8);
export const albumCard = (
  <>
    {solid(box(-280, -290, 560, 580, 20), '#1FD1BE')}
    {inside(
      snapshot,
      fill(snapshot, wash(['#7CC8F2', '#E6F6FF'])),
      times(4, (row) =>
        times(6 - (row % 2), (i) =>
          bust(
            ex(row * 6 + i + 46, false, { face: (i + row) % 3 ? 'love' : 'laughing', scale: 0.44 }),
            (i - 2.5 + (row % 2) / 2) * 88,
            row * 124 - 96,
          ),
        ),
      ),
      bust({ ...she, scale: 0.86, face: 'cheeky' }, 0, 270, -6),
    )}
    {shape(snapshot, 'none')}
  </>
);
export const album: Men = (counted) =>
  solid(box(-44, -42, 88, 84, 5), '#1FD1BE', '', 4) +
  inside(
    box(-34, -32, 68, 64, 2),
    fill(box(-34, -32, 68, 64, 2), '#CDEBFF'),
    times(4, (i) => head(ex(i + 50, counted, { face: 'happy', scale: 0.12 }), [-20, 20, -24, 24][i], i < 2 ? -14 : 16)),
    bust({ ...she, scale: 0.16, face: 'cheeky' }, 0, 38),
  ) +
  shape(box(-34, -32, 68, 64, 2), 'none', 3);

const display = box(-174, -340, 348, 684, 28);
export const phoneCard = (
  <>
    {solid(box(-200, -380, 400, 760, 54), '#F77FA6')}
    {inside(
      display,
      fill(display, '#F3F0FF'),
      times(7, (i) => {
        const y = i * 104 - 284;
        return (
          head(ex(i + 60, false, { face: i % 2 ? 'begging' : 'love', scale: 0.34 }), -118, y) +
          shape(box(-62, y - 30, 106 + (i % 3) * 46, 62, 24), '#D9CCFF', 4) +
          times(2 + (i % 3), (k) => thing('heart', { size: 40, x: k * 42 - 30, y }))
        );
      }),
    )}
    {shape(display, 'none')}
  </>
);
export const phone: Men = (counted) => (
  <>
    {!counted && both(stroke('M36 -22q8 14 0 28M45 -30q12 22 0 44', 4, '#FFFFFF'))}
    {solid(box(-26, -44, 52, 88, 11), '#F77FA6', '', 4)}
    {shape(box(-19, -35, 38, 68, 5), '#F3F0FF', 3)}
    {head(ex(60, counted, { scale: 0.14, face: 'love' }), 0, -8)}
    {dot(-9, 22, 6, colours.red) + dot(9, 22, 6, colours.green)}
  </>
);

// ---------------------------------------------------------------- the party

/** A row of them with their arms up, across the whole stage; their feet are at y 0. */
export const row = (from: number, scale: number, step: number) =>
  times(Math.ceil(960 / step), (i) =>
    person(ex(from + i, true, { pose: i % 3 ? 'cheer' : 'wave', scale, x: i * step - 440, y: (i % 3) * 8 })),
  );
export const streamers = confetti({ width: 750, height: 700, count: 44 });
