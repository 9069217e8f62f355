/** Land, water and sky. The ground begins near y 830; keep y 860…1130 calm: figures act there. */
import { clear, mix, wash } from '../base';
import { band, beams, brushwork, dabs, dice, halo, motes, times } from './brush';
import { frame, light, lit, shaded, tone } from './light';
import { air, cloud, ground, hill, mountains, rock, sky, water } from './nature';
import type { Look } from './place';
import { bush, foliage, grass, nearLeaves, tree, woods } from './plants';
import { cactus, cliffFace, mesa, mushrooms, parasol, reeds, shore, starfish } from './sights';

export const landscapes = {
  forest: ({ ground: moss = '#6DB45A' }: Look) => {
    const roll = dice(4);
    const trunk = (x: number, y: number, w: number, far: number) => (
      <path
        d={`M${x - w} ${y}Q${x - w * 0.5} ${y - 90} ${x - w * 0.45} ${frame.top}H${x + w * 0.45}Q${x + w * 0.5} ${y - 90} ${x + w} ${y}Z`}
        fill={wash([lit(tone('#8A6452', far), 0.4), tone('#8A6452', far), shaded(tone('#8A6452', far), 0.45 * (1 - far))], 'right')}
      />
    );
    const mist = mix(tone('#A8DDA0'), light().haze, 0.45);
    return (
      <>
        {band(frame.top, 1100, wash([tone('#3F8F6A'), mist, lit(mist, 0.7)]))}
        {halo(300, 560, 480, light().rim, 0.9)}
        {times(11, (i) => trunk(-150 + i * 104 + roll(-26, 26), 820, roll(12, 20), 0.62))}
        {woods(840, 110, '#5AA870', { far: 0.5, seed: 2 })}
        {times(6, (i) => trunk(-120 + i * 200 + roll(-40, 40), 850, roll(20, 28), 0.35))}
        {ground(845, moss)}
        {trunk(30, 930, 50, 0)}
        {trunk(735, 915, 44, 0)}
        {trunk(-120, 960, 56, 0)}
        {trunk(880, 960, 56, 0)}
        {foliage(
          Array.from({ length: 13 }, (_, i): [number, number, number] => [-150 + i * 88, -30 + Math.abs(6 - i) * 28 - 60, 105]),
          '#3F9A52',
          { seed: 3, leaf: 0.22, density: 60 },
        )}
        {bush(120, 940, 150, { seed: 2 })}
        {bush(640, 930, 150, { seed: 5 })}
        {mushrooms(560, 965)}
        {beams(90, -120, 1300, { count: 5, strength: 0.42, width: 52 })}
        {motes(16)}
        {grass(880, '#4C9A48', { flowers: ['#FFFFFF'] })}
        {nearLeaves('#256A48')}
      </>
    );
  },

  mountains: ({ ground: meadow = '#8CC474' }: Look) => (
    <>
      {sky({ horizon: 820, seed: 7 })}
      {mountains(800, 520, '#8C9BE0', { far: 0.6, seed: 5, count: 3, snow: true })}
      {mountains(830, 340, '#6F7FC6', { far: 0.32, seed: 9, snow: true })}
      {woods(840, 90, '#3F8F78', { far: 0.4 })}
      {hill(860, 40, '#6FB080', { far: 0.2 })}
      {ground(880, meadow)}
      {tree(60, 900, 380, { kind: 'pine', colour: '#2F8A6A' })}
      {tree(-40, 940, 440, { kind: 'pine', colour: '#2A7F62' })}
      {tree(700, 890, 320, { kind: 'pine', colour: '#2F8A6A' })}
      {rock(610, 930, 130)}
      {rock(560, 940, 60)}
      {grass(880, '#5FA556', { flowers: ['#FFFFFF', '#C9A2F0'] })}
      {air()}
    </>
  ),

  river: ({ ground: meadow = '#7CC860' }: Look) => (
    <>
      {sky({ horizon: 700, seed: 8 })}
      {mountains(700, 240, '#8C9BE0', { far: 0.6, seed: 3 })}
      {woods(730, 130, '#4E9F6A', { far: 0.42, seed: 6 })}
      {ground(730, meadow)}
      {water(800, 130, '#3BB0D4')}
      {ground(926, meadow, { seed: 8, wave: 10 })}
      {band(918, 30, wash([clear('#FFFFFF', 0), clear('#FFFFFF', 0.25), clear('#FFFFFF', 0)]))}
      {tree(50, 960, 480, { seed: 11 })}
      {tree(720, 790, 260, { seed: 3, far: 0.2 })}
      {rock(560, 860, 90)}
      {rock(300, 880, 60)}
      {reeds(680, 960, 170)}
      {reeds(190, 950, 110)}
      {grass(880, '#56AC4A', { flowers: ['#FFFFFF', '#FFD45C'] })}
      {nearLeaves()}
      {air()}
    </>
  ),

  cliff: ({ ground: meadow = '#84C860' }: Look) => (
    <>
      {sky({ horizon: 1500, seed: 2, clouds: 5 })}
      {mountains(1120, 420, '#8FA0DC', { far: 0.62, seed: 3 })}
      {mountains(1320, 440, '#7A86CC', { far: 0.4, seed: 8 })}
      {cloud(620, 1290, 560, { seed: 3 })}
      {cloud(800, 1390, 640, { seed: 5 })}
      {cliffFace(meadow)}
      {tree(40, 880, 400, { seed: 7 })}
      {air()}
    </>
  ),

  beach: ({ ground: sand = '#FBDDA0', accent = '#F2605F' }: Look) => (
    <>
      {sky({ horizon: 660, seed: 3 })}
      {hill(670, 50, '#6FB8B0', { far: 0.5, seed: 12, step: 240, foot: 10 })}
      {water(660, 260, '#27B3CF')}
      {shore(858, sand)}
      {tree(70, 1000, 640, { kind: 'palm', colour: '#4FB050' })}
      {tree(-60, 960, 460, { kind: 'palm', colour: '#46A558' })}
      {parasol(610, 940, 300, accent)}
      {rock(720, 950, 90, { colour: '#C9A08C' })}
      {starfish(190, 1270, 30)}
      {air(0.22)}
    </>
  ),

  island: ({ ground: sand = '#FBDDA0' }: Look) => (
    <>
      {sky({ horizon: 680, seed: 6 })}
      {water(680, 860, '#1FA9CC')}
      <ellipse cx={375} cy={1060} rx={520} ry={170} fill={clear(lit(tone('#7FE0DC'), 0.4), 0.6)} />
      <ellipse cx={375} cy={1040} rx={452} ry={142} fill={clear('#FFFFFF', 0.6)} />
      <path
        d="M-62 1040Q60 890 375 872Q690 890 812 1040Q700 1160 375 1164Q50 1160 -62 1040Z"
        fill={wash([lit(tone(sand), 0.6), tone(sand), shaded(tone(sand), 0.2)])}
      />
      {brushwork(60, 930, 600, 180, [lit(tone(sand), 0.8), shaded(tone(sand), 0.3)], { strength: 0.25 })}
      {tree(120, 960, 560, { kind: 'palm', colour: '#4FB050' })}
      {bush(70, 976, 120, { seed: 3 })}
      {rock(650, 970, 120, { colour: '#B9A0A8' })}
      {air(0.2)}
    </>
  ),

  desert: ({ ground: sand = '#F6C27A' }: Look) => (
    <>
      {sky({ horizon: 790, clouds: 2 })}
      {mesa(40, 790, 300, 240)}
      {mesa(590, 790, 380, 300)}
      {mesa(330, 790, 150, 110)}
      {hill(760, 70, '#F0B070', { far: 0.3, seed: 3, step: 260 })}
      {hill(820, 90, '#F2B468', { far: 0.12, seed: 6, step: 300 })}
      {ground(870, sand, { wave: 26 })}
      {cactus(90, 900, 250)}
      {cactus(670, 880, 170)}
      {cactus(250, 830, 80)}
      {rock(570, 900, 90, { colour: '#D08A70' })}
      {halo(375, 800, 620, light().rim, 0.5, 60)}
      {air(0.22)}
    </>
  ),

  'snow-field': () => (
    <>
      {sky({ horizon: 800, seed: 4 })}
      {mountains(800, 330, '#8FA4E0', { far: 0.5, seed: 7, snow: true })}
      {hill(790, 60, '#E6EEFF', { far: 0.25 })}
      {times(7, (i) =>
        tree(-130 + i * 165, 820 + (i % 3) * 8, 150 + (i % 2) * 50, { kind: 'pine', colour: '#7FA9B8', far: 0.35, snow: true }),
      )}
      {ground(830, '#EAF1FF')}
      {tree(50, 900, 430, { kind: 'pine', colour: '#4F929C', snow: true })}
      {tree(715, 890, 360, { kind: 'pine', colour: '#4F929C', snow: true })}
      {dabs(-100, 900, 950, 400, ['#FFFFFF', '#A9B8F0'], { strength: 0.45 })}
      {motes(46, { colour: '#FFFFFF', size: 6 })}
    </>
  ),

  sky: () => (
    <>
      {sky({ horizon: 1560, clouds: 4, seed: 3 })}
      {[
        [90, 1010, 460],
        [690, 1090, 480],
        [330, 1210, 620],
        [-10, 1330, 560],
        [720, 1370, 620],
      ].map(([x, y, w], i) => cloud(x, y, w, { seed: i + 2 }))}
      {air()}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;
