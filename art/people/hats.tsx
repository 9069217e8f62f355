/** Hats and what else is worn on a head. 0, 0 is the middle of the head; every hat has a colour of its own. */
import { colours, glow, ink, shade } from '../base';
import type { HeadWear } from './hair';
import { both, curve, dot, flat, lit, shape } from './ink';

const dome = 'M-98-46C-106-120-54-146 0-146S106-120 98-46Q0-78-98-46Z';
/** From behind a hat comes down over the back of the head. */
const lowDome = 'M-99-30C-106-120-54-146 0-146S106-120 99-30Q0 0-99-30Z';
const brim = (c: string) => shape('M-102-54Q0-90 102-54Q110-36 98-36Q0-68-98-36Q-110-36-102-54Z', c);
const crownPath = 'M-76-76L-92-150L-48-120L0-172L48-120L92-150L76-76Q0-98-76-76Z';

const button = (c: string) => <circle cx="0" cy="-146" r="7" fill={c} />;
const scarfDots = [
  [-84, -64],
  [-40, -94],
  [16, -98],
  [70, -78],
  [95, -20],
  [-96, -10],
  [-92, 44],
  [92, 42],
];
const backDots = [
  [-30, -50],
  [30, -44],
  [0, 0],
  [-56, 0],
  [56, 4],
  [-26, 48],
  [30, 50],
];

export const hats = {
  cap: (c = colours.red as string) => ({
    front: lit(dome, c, 0, -90) + shape('M-60-66C-20-92 70-88 100-58C136-48 140-30 122-28C70-50 0-58-60-66Z', shade(c, 0.2)) + button(c),
    behind:
      lit(lowDome, c, 0, -80) +
      curve('M0-144V-62', 4, shade(c, 0.35)) +
      shape('M-34-18Q-30-54 0-54T34-18Q0-10-34-18Z', shade(c, 0.5), 5) +
      button(c),
  }),
  beanie: (c = colours.green as string) => ({
    front:
      <circle cx="0" cy="-150" r="22" fill={glow(c)} /> +
      lit(dome, c, 0, -90) +
      shape('M-102-66Q0-96 102-66L100-34Q0-62-100-34Z', glow(c, 0.3)),
  }),
  straw: (c = '#F3CE74') => ({
    front:
      lit('M-74-66C-80-140-40-150 0-150S80-140 74-66Z', c, 0, -100) +
      shape('M-76-84Q0-104 76-84V-58H-76Z', colours.red) +
      shape('M-160-44C-150-72-70-82 0-82S150-72 160-44C120-40 60-60 0-60S-120-40-160-44Z', c),
  }),
  police: (c = '#3E5FA8') => {
    const top = shape('M-92-70C-140-124-60-156 0-156S140-124 92-70Z', c);
    return {
      front:
        top +
        shape('M-96-78Q0-104 96-78L98-50Q0-76-98-50Z', shade(c, 0.5)) +
        shape('M-92-52Q0-78 92-52Q70-30 0-38T-92-52Z', ink) +
        shape('M0-140l20 8v18q-4 14-20 20q-16-6-20-20v-18Z', colours.yellow, 5),
      behind: top + shape('M-98-78Q0-56 98-78L100-36Q0-10-100-36Z', shade(c, 0.5)),
    };
  },
  nurse: (c = '#FFFFFF') => {
    const cap = shape('M-64-78L-76-136Q0-164 76-136L64-78Q0-96-64-78Z', c);
    return { light: true, front: cap + curve('M0-138v32M-16-122h32', 11, colours.red), behind: cap };
  },
  cook: (c = '#FFFFFF') => ({
    front:
      lit('M-72-90C-150-120-116-200-60-184C-40-226 40-226 60-184C116-200 150-120 72-90Z', c, 0, -150, 0.12) +
      shape('M-80-104Q0-124 80-104L84-58Q0-80-84-58Z', c),
  }),
  builder: (c = colours.yellow as string) => ({
    front: lit(dome, c, 0, -90) + shape('M-18-150Q0-156 18-150V-70H-18Z', glow(c)) + brim(c),
    behind: lit(lowDome, c, 0, -80) + shape('M-18-150Q0-156 18-150V-18H-18Z', glow(c)),
  }),
  crown: (c = colours.yellow as string) => ({
    light: true,
    front:
      flat(crownPath, c) +
      flat('M76-76L92-150L62-131L50-84Z', shade(c, 0.25)) +
      curve(crownPath, 6) +
      both((s) => <circle cx={s * 44} cy="-98" r="8" fill={colours.blue} stroke-width="4" />) +
      <circle cx="0" cy="-106" r="11" fill={colours.red} stroke-width="4" />,
  }),
  helmet: (c = '#B9C3D9') => {
    const plume = shape('M0-140C20-196 110-190 120-130C90-150 50-140 20-128Z', colours.red);
    return {
      front:
        plume +
        (
          <path
            d={
              'M-106 60C-122-60-92-140 0-140S122-60 106 60Q84 84 66 70C84 40 82-10 74-46Q0-64-74-46' + 'C-82-10-84 40-66 70Q-84 84-106 60Z'
            }
            fill={c}
          />
        ) +
        curve('M-78-74Q-56-112-16-118', 8, '#fff') +
        both((s) => dot(s * 92, 20, 6, ink)),
      behind: plume + lit('M-106 60C-122-60-92-140 0-140S122-60 106 60Q0 106-106 60Z', c),
    };
  },
  veil: (c = '#FFFFFF') => {
    const cloth = flat('M-92-70C-160 20-176 190-190 300Q0 344 190 300C176 190 160 20 92-70Z', c, 0.72);
    const flowers = both((s) =>
      [0, 1, 2]
        .map((i) => <circle cx={s * (i * 30)} cy={-112 + i * i * 5} r="15" fill={i % 2 ? c : colours.pink} stroke-width="5" />)
        .join(''),
    );
    return { light: true, back: cloth, front: flowers, behind: cloth + flowers };
  },
  headscarf: (c = colours.violet as string) => {
    const spots = (places: number[][]) => places.map(([x, y]) => dot(x, y, 7, glow(c, 0.6))).join('');
    return {
      front:
        shape('M-20 106L-50 154L0 136L46 156L22 106Z', c) +
        (
          <path
            fill={c}
            fill-rule="evenodd"
            d={
              'M-108 20C-122-70-82-122 0-122S122-70 108 20C106 88 62 126 0 126S-106 88-108 20Z' +
              'M-82 14C-82 70-48 104 0 104S82 70 82 14C84-36 60-68 0-72S-84-36-82 14Z'
            }
          />
        ) +
        spots(scarfDots),
      behind:
        lit('M-108 20C-122-70-82-122 0-122S122-70 108 20C100 70 40 104 0 148C-40 104-100 70-108 20Z', c) +
        spots([...scarfDots, ...backDots]),
    };
  },
  tophat: (c = '#3A3357') => ({
    front:
      shape('M-70-74L-80-196Q0-216 80-196L70-74Z', c) +
      shape('M-74-108Q0-126 74-108L72-76H-72Z', colours.red) +
      shape('M-116-64Q0-104 116-64Q110-44 92-50Q0-78-92-50Q-110-44-116-64Z', c),
  }),
  party: (c = colours.pink as string) => ({
    light: true,
    front:
      shape('M-44-84L10-190L52-82Q0-98-44-84Z', c) +
      curve('M-26-116L34-100M-8-148L26-138', 9, colours.yellow) +
      <circle cx="10" cy="-192" r="14" fill={colours.yellow} />,
  }),
  /** The square cap of a graduate, its tassel at the side. */
  graduate: (c = '#3A3F6B') => {
    const board =
      shape('M-86-92Q0-116 86-92L90-50Q0-78-90-50Z', c) +
      shape('M0-176L136-128L0-88L-136-128Z', glow(c, 0.12)) +
      curve('M-96-130L0-162', 5, glow(c, 0.45));
    return {
      front:
        board +
        curve('M0-132Q70-126 104-112V-66', 6, colours.yellow) +
        shape('M94-68H114L118-30Q104-22 90-30Z', colours.yellow, 5) +
        dot(0, -133, 7, colours.yellow),
      behind: board,
    };
  },
  /** A towel wound about wet hair. */
  towel: (c = '#FFFFFF') => ({
    front:
      lit('M-102-44C-128-120-70-186 10-184C86-182 126-110 102-44Q0-84-102-44Z', c, 0, -110, 0.14) +
      curve('M-92-70C-50-120 20-140 62-118C92-100 80-76 40-74M-40-166C10-176 60-160 84-120', 5) +
      curve('M-74-112Q-56-150-16-164', 7, colours.pink),
  }),
  /** Bandages about the forehead, with a plaster. */
  bandage: (c = '#FFF9EE') => ({
    light: true,
    front:
      shape('M-99-62Q0-120 99-70L101-32Q0-84-102-24Z', c) +
      curve('M-99-44Q0-102 100-54', 4, shade(c, 0.35)) +
      dot(58, -76, 12, '#F07A80', 8),
    behind: shape('M-101-54Q0-24 101-54L101-12Q0 18-101-12Z', c) + curve('M-100-34Q0-4 100-34', 4, shade(c, 0.35)),
  }),
} satisfies Record<string, (colour?: string) => HeadWear>;
