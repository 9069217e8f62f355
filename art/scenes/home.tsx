/**
 * The little home that the player repairs: home({ done: 5 }) shows it after five of its 17 stages.
 * `stages` says what comes when; how the parts look is in `home-parts`.
 */

import { animal } from '../animals';
import { colours, fill, put, shadow, shape, stroke } from '../base';
import { effect } from '../effects';
import { progress } from '../interface/gauges';
import { icon } from '../interface/icons';
import type { Person } from '../people';
import { halo, vignette } from '../places/brush';
import { rug } from '../places/furniture';
import { type LightName, painted, shine } from '../places/light';
import { room, sunfall } from '../places/rooms';
import { thing } from '../things';
import { parts } from './home-parts';
import { stand } from './stage';

/** Wall, floor and the woman's clothes are drawn with the room and with her. */
const others = { wall: [520, 400], floor: [548, 1036], clothes: [430, 700] } satisfies Record<string, [number, number]>;
type Part = keyof typeof parts | keyof typeof others;

/** What each of the 17 stages repairs; a part that comes again gets its next state. */
export const stages: Part[] = [
  'rubbish',
  'window',
  'heating',
  'roof',
  'rubbish',
  'door',
  'floor',
  'wall',
  'lamp',
  'window',
  'table',
  'bed',
  'heating',
  'toy',
  'floor',
  'picture',
  'clothes',
];
/** Where the building button of a stage hangs. */
export function buttonAt(stage: number): [number, number] {
  const places: Record<string, { at: [number, number] }> = parts;
  return places[stages[stage]]?.at ?? others[stages[stage] as keyof typeof others];
}

/** Old plaster with bricks behind it, cracks, and a pale place where a picture hung. */
export const flaws = () => {
  const bricks = (
    <>
      {fill('M-50 -38L-16 -56L20 -44L52 -52L60 -8L44 30L8 42L-20 30L-54 36L-62 -2Z', '#B0705E')}
      <path d="M-56 -14H58M-54 14H50M-18 -54V-14M30 -46V-14M4 -14V14M-34 -14V14M-12 14V34M26 14V36" stroke="#7E4A4E" stroke-width={5} />
      <path d="M-50 -38L-16 -56L20 -44L52 -52" stroke="#FFF3DC" stroke-opacity={0.6} stroke-width={6} fill="none" />
    </>
  );
  return (
    <>
      <rect x={352} y={236} width={112} height={126} fill="#FFF3DC" fill-opacity={0.22} />
      {put(bricks, { x: 470, y: 420 })}
      {put(bricks, { x: 36, y: 640, scale: 0.8 })}
      {put(bricks, { x: 300, y: 200, scale: 0.7 })}
      {stroke('M520 90l-20 60l26 30l-24 60l18 40M40 180l36 50l-14 40l30 46', 6, '#4A356080')}
    </>
  );
};

/** Where the boards have given way. */
export const holes = () => {
  const hole =
    shape('M-84 -6L-48 -24L-20 -16L10 -28L52 -18L86 2L50 12L30 26L-10 16L-46 24Z', '#2E2247') +
    shape('M-84 -6L-48 -24L-36 -4L-62 4ZM52 -18L86 2L58 6Z', '#B07C54', 5);
  return put(hole, { x: 548, y: 1036, scale: 0.86 }) + put(hole, { x: 402, y: 858, scale: 0.5 });
};

/** She shivers, hopes, smiles, and dances in the end. */
function woman(done: number): Person {
  const her: Person = { age: 'woman', hair: 'bun', hairColour: '#7A4630', scale: 0.72 };
  if (done > 16) return { ...her, face: 'laughing', pose: 'cheer', top: { kind: 'dress', colour: colours.red, second: colours.yellow } };
  const clothes: Person = { top: { kind: 'apron', colour: '#B79CC9', second: '#8E86A8' }, bottom: { kind: 'skirt', colour: '#7C6A8E' } };
  if (done < 3) return { ...her, ...clothes, face: 'scared', pose: 'shock' };
  return { ...her, ...clothes, ...(done < 9 ? { face: 'begging', pose: 'beg' } : { face: 'happy', pose: 'wave' }) };
}

export function home({ done = 5, people = true } = {}) {
  const state = (part: Part) => stages.slice(0, done).filter((one) => one === part).length;
  const light: LightName = done < 3 ? 'storm' : done < 10 ? 'evening' : 'day';
  const wall = state('wall') ? ({ wall: '#F6B98A', pattern: 'stripes' } as const) : { wall: '#A9A5D2', skirting: '#B09C92' };
  return (
    <>
      {painted(light, 'indoors', () => (
        <>
          {room({ horizon: 776, ...wall, floorColour: state('floor') ? '#D9965B' : '#A27A5E' })}
          {!state('wall') && flaws()}
          {state('heating') > 0 && shine(404, 740, 460, '#FFB25A', 0.7) + halo(404, 800, 330, '#FFC26B', 0.4, 150)}
          {state('floor') > 1 && rug(400, 1010, 560, '#5BA8D8')}
          {state('window') > 1 && sunfall(170, 400)}
          {vignette(done < 10 ? 0.5 : 0.3)}
        </>
      ))}
      {!state('floor') && holes()}
      {Object.entries(parts).map(([name, { states }]) => (
        <>
          {/* She stands between the table and the rubbish. */}
          {name === 'rubbish' && people && stand(woman(done), 432, 1076)}
          {states[state(name as Part)]()}
        </>
      ))}
      {people && (
        <>
          {shadow(54, 236, 1092)}
          {animal('mouse', { x: 232, y: 1092, scale: 0.74, pose: 'upright', face: done < 3 ? 'scared' : done < 9 ? 'smug' : 'laugh' })}
          {thing('cheese', { x: 178, y: 1070, size: 54 })}
        </>
      )}
    </>
  );
}

/** While a part is being repaired: dust, a hammer at work and a bar that fills in two seconds. */
export function buildSite(stage: number, share = 0.6) {
  const [x, y] = buttonAt(stage);
  return (
    <>
      {effect('dust', { x, y: y + 40, scale: 1.5 })}
      {effect('smoke', { x: x - 40, y, scale: 0.7 })}
      {effect('stars', { x, y: y - 60, scale: 0.8 })}
      {icon('hammer', { x: x + 20, y: y - 50, size: 150, turn: -20 })}
      {progress({ x: Math.min(540, x - 110), y: y + 70, width: 220, height: 42, share, tone: 'yellow' })}
    </>
  );
}
