/** The river at sunset, the bridge that has only its ropes, and the noodle shop on the far bank. */
import { both, box, clear, colours, fill, limb, put, shape, solid, stroke, thing, unlined, wash } from 'art';
import { band, brushwork, discs, halo, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hill, mountains, sky } from 'art/places/nature';
import { bush, foliage, grass, tree } from 'art/places/plants';
import { reeds } from 'art/places/sights';

const farShore = 'M-175 590Q40 606 230 590T560 596T925 586';
const nearShore = 'M-175 968Q60 990 280 972T620 996T925 980';

const paw = (x: number, y: number) => (
  <path
    d={discs([
      [x, y, 9],
      [x + 13, y - 9, 4],
      [x + 17, y, 4],
      [x + 13, y + 9, 4],
    ])}
    fill={clear('#A8603F', 0.45)}
  />
);

const frond = (x: number, y: number, turn: number, length: number) =>
  put(
    fill(`M0 0Q-52 ${-length / 2} 0 ${-length}Q52 ${-length / 2} 0 0Z`, wash(['#6FC060', '#2F7F5A'])) +
      stroke(`M0 0V${20 - length}`, 3, '#B8E890'),
    { x, y, turn },
  );

/** Each a step lower, and full of sky. */
const riceTerraces = () =>
  times(4, (i) => {
    const y = 418 + i * 15;
    const dyke = `M-175 ${y + 16}Q40 ${y - 22 + i * 3} 300 ${y + 8}T620 ${y - 4}T925 ${y + 10}`;
    return (
      <>
        <path d={`${dyke}V520H-175Z`} fill={i % 2 ? '#FFBE98' : '#F7E08A'} />
        {stroke(dyke, 5, '#6FA85A')}
      </>
    );
  });

const posies: [colour: string, x: number, y: number][] = [
  ['#FF8FB0', 300, 568],
  ['#FFFFFF', 322, 575],
  ['#FFD34E', 346, 568],
  ['#FF8FB0', 650, 566],
  ['#FFFFFF', 672, 573],
  ['#FFD34E', 732, 562],
  ['#FFFFFF', 22, 580],
  ['#FF8FB0', 292, 500],
  ['#FFFFFF', 648, 500],
];
const posy = ([colour, x, y]: (typeof posies)[number]) => (
  <>
    {stroke(`M${x} ${y}v12M${x} ${y + 9}l-9 -5M${x} ${y + 9}l9 -5`, 3, '#4F8A48')}
    <path
      d={discs([
        [x - 5, y, 4.5],
        [x + 5, y, 4.5],
        [x, y - 6, 4.5],
      ])}
      fill={colour}
    />
  </>
);

/** From the bridge a path leads to the shop, and away over the hills. */
const farBank = () => (
  <>
    <path d={`${farShore}V480Q560 462 300 478T-175 470Z`} fill={wash(['#D8D870', '#93C054', '#5F9A4A'])} />
    {brushwork(-175, 490, 1100, 90, ['#F2F0A0', '#4F8A48'], { count: 26, length: 60, thick: 5, strength: 0.4, seed: 7 })}
    <path
      d="M440 594C440 556 400 550 330 550H200V520H330C450 520 540 500 552 468Q556 446 606 436H618Q588 450 588 470C588 510 566 548 612 594Z"
      fill={wash(['#FFE9B8', '#F2CB8E'])}
    />
    {times(6, (i) => (
      <ellipse cx={462 + i * 8 + (i % 2) * 66} cy={582 - i * 12} rx={15 - i} ry={5} fill={clear('#C98A58', 0.45)} />
    ))}
    {foliage(
      [
        [-40, 484, 34],
        [10, 476, 26],
        [296, 484, 20],
        [324, 490, 14],
        [840, 480, 30],
      ],
      '#4FA05A',
    )}
    {posies.map(posy).join('')}
  </>
);

export const valley = painted('evening', 'outdoors', () => (
  <>
    {sky({ horizon: 440, clouds: 2 })}
    {halo(470, 330, 240, '#FFE9A6', 0.9) + <circle cx="470" cy="340" r="66" fill="#FFF3C0" />}
    {mountains(450, 190, '#9A78C8', { far: 0.4, seed: 3, count: 6 })}
    {hill(436, 60, '#7FB86A', { far: 0.3, seed: 6 })}
    {riceTerraces()}
    {band(560, 460, wash(['#58C4C0', '#2A93B0', '#1F6F9E']))}
    {halo(500, 660, 220, '#FFD98A', 0.55, 90)}
    {brushwork(-175, 610, 1100, 360, ['#FFE9C0', '#B6F5F0'], { count: 26, length: 110, thick: 5, strength: 0.4 })}
    {stroke(farShore, 30, clear('#E4FAFF', 0.5)) + stroke(farShore, 18, '#A8683F')}
    {farBank()}
    {tree(770, 500, 260, { kind: 'palm' })}
    {stroke(nearShore, 26, clear('#E4FAFF', 0.6))}
    <path d={`${nearShore}V1534H-175Z`} fill={wash(['#F7CE84', '#E0995C', '#B86F52'])} />
    {brushwork(-175, 1010, 1100, 400, ['#FFE9B0', '#A8603F'], { seed: 4 })}
    {grass(1030, '#8FA848', { count: 30, flowers: ['#FFF3DC'] })}
    <ellipse cx="84" cy="868" rx="150" ry="54" fill={clear('#E4FAFF', 0.5)} />
    <ellipse cx="84" cy="860" rx="136" ry="48" fill="#E0B070" />
    {times(5, (i) => paw(-60 + i * 58, 1290 - (i % 2) * 22 - i * 4))}
    {reeds(742, 1010, 110) + reeds(4, 846, 100) + bush(-60, 1300, 200) + bush(830, 1260, 200)}
    {times(5, (i) => frond(-30, 1370, -14 + i * 22, 190)) + times(5, (i) => frond(790, 1400, -80 + i * 20, 170))}
    {vignette(0.18)}
  </>
));

/** From the middle of the bridge to its ends. */
const [reach, rise, half] = [132, 204, 112];
export const outline = [
  { x: -reach - half - 20, y: -rise - 20 },
  { x: -reach + half + 20, y: -rise - 20 },
  { x: reach + half + 10, y: rise + 20 },
  { x: reach - half - 10, y: rise + 20 },
];
const post = (x: number, y: number) =>
  solid(box(x - 11, y - 52, 22, 62, 7), '#95603F', '', 4) + limb(`M${x - 10} ${y - 12}h20`, '#F2CB6A', 11);
const ropes = (way: number) => {
  const [x, y] = [reach * way, -rise * way];
  const stub = (side: number, share: number) =>
    put(shape('M-10 -9H34L26 -3L38 2L28 9H-10Z', '#C98A58', 4), { x: x * share + side * (half - 22), y: y * share, flip: side > 0 });
  return [-1, 1]
    .map((side) => {
      const rope = `M${side * (half - 22)} 0l${x} ${y}`;
      const twist = <path d={rope} stroke="#B9853F" stroke-width="6" stroke-dasharray="3 11" />;
      return stub(side, 0.5 + side * 0.24) + limb(rope, '#F2CB6A', 12) + twist + post(x + side * (half - 22), y + 10);
    })
    .join('');
};
export const [nearHalf, farHalf] = [ropes(-1), ropes(1)];
/** It swings about its end on the bank. */
export const brokenHalf = (way: number) => ({
  at: [reach * way, rise * way] as const,
  picture: { art: put(ropes(way), { x: -reach * way, y: rise * way }), density: 1 },
});

export const sunburst = times(12, (i) =>
  put(<path d="M0 0L-56 -420H56Z" fill={wash([clear('#FFF6C0', 0), clear('#FFF6C0', 0.9)])} />, { turn: i * 30 }),
);

export const whirlpool = (
  <g transform="scale(1 0.5)">
    <circle r="96" fill={wash(['#0F3468', '#1F6F9E', clear('#8CE4F0', 0.8)], 'out')} />
    {stroke(
      'M0 0a10 10 0 0 1 20 0a24 24 0 0 1 -48 0a38 38 0 0 1 76 0a54 54 0 0 1 -108 0a70 70 0 0 1 140 0a84 84 0 0 1 -84 84',
      8,
      '#E4FAFF',
    )}
  </g>
);
export const glints = (shift: number) =>
  stroke(
    times(5, (i) => `M${-320 + i * 150 + shift} ${((i * 97 + shift) % 280) - 120}q12 -10 24 0t24 0`),
    4,
    clear('#FFFFFF', 0.7),
  );

const paperLantern = (
  <>
    {unlined(halo(126, -142, 62, '#FFB25A', 0.7))}
    {stroke('M126 -184V-166', 4)}
    {solid(
      'M110 -166H142Q160 -142 142 -118H110Q92 -142 110 -166Z',
      '#FF6A4A',
      stroke('M118 -166Q108 -142 118 -118M134 -166Q144 -142 134 -118', 3, '#FFC04F'),
      4,
    )}
    {stroke('M126 -118V-102', 5, '#FFC04F')}
  </>
);
/** Stands on 0, 0; its window's middle lies 112 higher. */
export const shop = (
  <>
    {solid(box(-112, -196, 224, 196, 4), '#FFE3B8', fill('M-120 -36H120V0H-120Z', '#C98A58'))}
    {solid(
      'M-140 -184Q-108 -200 -92 -246H92Q108 -200 140 -184Z',
      '#C8484F',
      times(7, (i) => stroke(`M${-78 + i * 26} -246L${-108 + i * 36} -184`, 4, '#8E2F48')),
    )}
    {solid(box(-52, -300, 26, 70, 4), '#B9805E', '', 4) + shape(box(-58, -310, 38, 14, 4), '#95603F', 4)}
    {both(paperLantern)}
  </>
);
export const roofSign = thing('noodles', { size: 84 });
const frame = box(-88, -66, 176, 132, 6);
export const shutters = (
  <>
    {solid(
      frame,
      '#3FA890',
      times(6, (i) => stroke(`M-90 ${-46 + i * 19}H90`, 3, '#2A7A72')),
    )}
    {stroke('M0 -66V66', 5) + both(<circle cx="14" r="7" fill={colours.yellow} stroke="#3B1B20" stroke-width="4" />)}
  </>
);
export const hatch = shape(frame, '#7A3F4A') + both(solid('M88 -66L112 -76V76L88 66Z', '#3FA890', '', 3));
export const sill = solid(box(-98, 58, 196, 16, 5), '#C98A58', '', 3);
