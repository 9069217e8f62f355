/** The valley, as it was and as it is after the bang. All counts from the stage's upper left corner. */
import { around, both, clear, dot, effect, fill, inside, puff, puppet, put, stroke, wash } from 'art';
import { band, halo, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, mountains, rock, sky, water } from 'art/places/nature';
import { grass, tree, woods } from 'art/places/plants';
import { reeds } from 'art/places/sights';

const heavens = (light: 'day' | 'storm') =>
  painted(light, 'outdoors', () => (
    <>
      {sky({ horizon: 720, seed: 5, clouds: 3 })}
      {mountains(720, 250, '#8C9BE0', { far: 0.5, seed: 7, snow: true })}
      {light === 'storm' && band(-200, 920, wash([clear('#5A2038', 0.7), clear('#FF7A3C', 0.6)]))}
    </>
  ));
export const blueSky = heavens('day');
export const smog = heavens('storm');

// The mountain stands on 0, 0.
const slopes = 'M-360 0Q-200 -150 -66 -400Q0 -490 66 -400Q200 -150 360 0Z';
export const sleepingMountain = painted('day', 'outdoors', () => (
  <>
    {inside(
      slopes,
      <path d={slopes} fill={wash(['#A9B4F2', '#7480D2'], 'slant')} />,
      fill('M-150 -300Q-110 -270 -84 -318Q-54 -280 -26 -330Q4 -290 34 -330Q62 -280 90 -320Q120 -276 160 -310V-480H-150Z', '#FFFFFF'),
      fill('M30 -460Q110 -250 130 0H380V-460Z', '#5A4FB0', 0.2),
    )}
    {halo(-84, -256, 34, '#FF9FC0', 0.9, 22) + halo(84, -256, 34, '#FF9FC0', 0.9, 22)}
  </>
));

const dusk = '#4B4A9C';
const shutEye = (x: number) => stroke(`M${x - 20} -286q20 20 40 0`, 7, dusk);
/** A light sleeper: loud work makes it look who that is. */
export const mountainFace = puppet({
  parts: {
    eyes: {
      art: {
        shut: shutEye(-46) + shutEye(46),
        one: shutEye(-46) + dot(46, -280, 23, '#FFFFFF') + dot(40, -272, 10, dusk) + stroke('M20 -290L72 -306', 10, dusk),
        glad: stroke('M-66 -274q20 -26 40 0M26 -274q20 -26 40 0', 7, dusk),
      },
    },
    mouth: {
      art: {
        snoring: dot(0, -254, 11, dusk),
        cross: stroke('M-16 -248q16 -14 32 0', 7, dusk),
        wide: fill('M-26 -264H26Q22 -234 0 -234T-26 -264Z', dusk),
      },
      joint: [0, -254],
    },
    snore: { art: { on: stroke('M118 -392h24l-24 26h24M156 -418h16l-16 18h16', 6, dusk) } },
  },
  animations: {
    snores: { duration: 2.4, parts: { mouth: { wide: [0.7, 1.2, 0.7], tall: [0.7, 1.3, 0.7] }, snore: { y: [6, -10, 6] } } },
    peeks: { duration: 1, parts: {}, show: { eyes: { 0: 'one' }, mouth: { 0: 'cross' }, snore: { 0: '' } } },
    beams: { duration: 0.5, parts: { eyes: { y: [0, -4, 0] } }, show: { eyes: { 0: 'glad' }, mouth: { 0: 'wide' }, snore: { 0: '' } } },
  },
});
/** After the drill it has had enough. They lie around 0, 0, between its ears. */
export const earmuffs =
  stroke('M-128 0C-120 -150 120 -150 128 0', 13, '#E8507E') +
  both(fill(puff(130, 12, 32, 40, 9), '#FF8FB1') + fill(puff(126, 4, 17, 23, 7), '#FFC9DA'));

const crater = 'M-360 0Q-200 -150 -84 -364Q0 -340 84 -364Q200 -150 360 0Z';
export const wokenMountain = (
  <>
    {put(effect('flame'), { y: -420, scale: 1 })}
    <path d={crater} fill={wash(['#7A4A6A', '#43304F'])} />
    {inside(crater, fill('M-130 -310Q-96 -270 -80 -320Q-50 -290 -26 -326Q4 -296 34 -326Q62 -270 90 -316L130 -290V-400H-130Z', '#FF7A3C'))}
    {fill('M-78 -284L-16 -262Q-30 -232 -56 -240T-78 -284ZM78 -284L16 -262Q30 -232 56 -240T78 -284Z', '#FFE27A')}
    {fill('M-50 -176Q-44 -222 0 -222T50 -176Q0 -190 -50 -176Z', '#FF7A3C')}
  </>
);

export const meadow = painted('day', 'outdoors', () => (
  <>
    <path d="M-175 470Q40 430 170 540T420 700H-175Z" fill={wash(['#B4E57A', '#5FB866'])} />
    {tree(-30, 500, 190, { seed: 3, far: 0.15 })}
    {woods(690, 90, '#3F9A6E', { far: 0.3, seed: 9 })}
    {ground(680, '#8ED45E')}
    {grass(720, '#56AC4A', { count: 110, flowers: ['#FFFFFF', '#FFD45C', '#FF9FC0'] })}
    {vignette(0.16)}
  </>
));

const bank = 'M930 930Q740 950 600 968T380 1010Q290 1050 296 1120T200 1300Q150 1420 160 1540';
const river = (colour: string, foam: string) =>
  painted('day', 'outdoors', () => (
    <>
      {stroke(bank, 34, '#E9D49A')}
      {inside(`${bank}H930Z`, water(920, 620, colour, { path: false }), fill(`${bank}H930Z`, colour, 0.45), stroke(bank, 14, foam))}
      {stroke('M350 1084q18 -12 36 0t36 0M640 1010q16 -10 32 0t32 0M470 1112q16 -10 32 0t32 0', 5, foam)}
      {rock(350, 1024, 64) + reeds(738, 968, 100)}
    </>
  ));
export const cleanRiver = river('#2FB4E6', '#D6F6FF');
export const foulRiver = river('#6F8A1E', '#C4DA52');

export const sun = (
  <>
    {halo(0, 0, 120, '#FFF6B0', 0.9) + around(12, fill('M-12 -56L0 -80L12 -56Z', '#FFC93C')) + dot(0, 0, 50, '#FFDF5E')}
    {stroke('M-26 -4q8 -12 16 0M10 -4q8 -12 16 0M-14 14q14 16 28 0', 5, '#D9772B')}
  </>
);
export const glory = halo(0, 0, 480, '#FFE27A', 0.95) + halo(0, 0, 340, '#FFFBE0', 0.9);
