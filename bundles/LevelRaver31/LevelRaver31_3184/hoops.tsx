/** Hula hoops, and the round belly that one of them spins away. */
import { bold, fill, ink, solid } from 'art';
import { animationOf, type Motion } from 'art/rig/motion';
import type { RigBone, RigData } from 'jsx';

const striped = (d: string) => (
  <g fill="none" stroke-linecap="round">
    <path d={d} stroke={ink} stroke-width={17} />
    <path d={d} stroke="#22C4F0" stroke-width={9} />
    <path d={d} stroke="#FFFFFF" stroke-width={9} stroke-dasharray="11 19" stroke-linecap="butt" />
  </g>
);
const arc = (radius: number, sweep: 0 | 1) => `M${-radius} 0A${radius} ${radius * 0.28} 0 0 ${sweep} ${radius} 0`;
export const hoop = (radius: number) =>
  striped(`M${-radius} 0a${radius} ${radius * 0.36} 0 0 0 ${radius * 2} 0a${radius} ${radius * 0.36} 0 0 0 ${-radius * 2} 0Z`);

/** One picture for a hoop that is worn: it is open at the back, where a body of this half width is. */
export function wornHoop(radius: number, body: number) {
  const y = -radius * 0.26 * Math.sqrt(1 - (body / radius) ** 2);
  return striped(`M${-body} ${y}A${radius} ${radius * 0.26} 0 1 0 ${body} ${y}`);
}

/** Seconds of three rounds. */
export const spinning = 1.2;
export const toAndFro = (by: number) => [by, -by, by, -by, by, -by, by];

export interface Belly {
  /** The bone that carries it, and how far above that its middle is. */
  on: string;
  up: number;
  radius: number;
  colour: string;
  /** Drawn on a ball of radius 100. */
  paint?: string;
}

export const ball = ({ radius, colour, paint = '' }: Omit<Belly, 'on' | 'up'>) =>
  bold(
    solid(
      'M-100 6A100 92 0 1 1 100 6A100 84 0 1 1 -100 6Z',
      colour,
      paint + fill('M-72 -26Q-64 -60 -34 -68Q-56 -50 -72 -26Z', '#FFFFFF', 0.6),
      12,
    ),
    radius / 100,
  );

type Stage = 'full' | 'spins' | 'slim' | 'empty';
const wobble = [1, 1.04, 1];
const stages = (radius: number): Record<Stage, Omit<Motion, 'duration'>> => {
  const circling = { x: toAndFro(-radius * 0.2), turn: toAndFro(5) };
  const shows = (belly: boolean, hoop: boolean) => ({
    belly: { 0: belly ? 'belly' : '' },
    hoopBack: { 0: hoop ? 'hoopBack' : '' },
    hoopFront: { 0: hoop ? 'hoopFront' : '' },
  });
  const less = [1, 0.9, 0.7, 0.5, 0.35, 0.3, 0.3];
  return {
    full: { parts: { belly: { wide: wobble }, cheeks: { wide: [1.16] } }, show: shows(true, false) },
    spins: {
      parts: { belly: { wide: less, tall: less }, cheeks: { wide: [1.16, 1] }, hoop: { ...circling, wide: [1.3, 1, 1] } },
      show: shows(true, true),
    },
    slim: { parts: { hoop: circling }, show: shows(false, true) },
    empty: { parts: {}, show: shows(false, false) },
  };
};

/** A slim figure that has eaten too much. `plays` says which stage of slimming each of its animations shows. */
export function stuffed(rig: RigData, belly: Belly, plays: Record<string, Stage>): RigData {
  const { on, up, radius } = belly;
  const bone = (name: string, y: number): RigBone => ({ name, parent: on, x: 0, y, rotation: 0, scaleX: 1, scaleY: 1 });
  const bones = rig.bones.flatMap((one) => (one.name === 'head' ? [bone('cheeks', 0), { ...one, parent: 'cheeks' }] : [one]));
  const trunk = rig.slots.findLastIndex(({ name }) => /^(torso|pelvis|skirt|coat|trunk|folds)/.test(name)) + 1;
  const moved = new Set(['belly', 'cheeks', 'hoop', 'hoopBack', 'hoopFront']);
  const animations = Object.entries(rig.animations).map(([name, own]) => {
    const more = animationOf({ duration: own.duration, ...stages(radius)[plays[name]] }, moved, (_, drawing) => drawing);
    return [name, { ...own, bones: { ...own.bones, ...more.bones }, slots: { ...own.slots, ...more.slots } }];
  });
  return {
    ...rig,
    bones: [...bones, bone('belly', -up), bone('hoop', -up * 0.6)],
    slots: [
      { name: 'hoopBack', bone: 'hoop' },
      ...rig.slots.slice(0, trunk),
      { name: 'belly', bone: 'belly', attachment: 'belly' },
      { name: 'hoopFront', bone: 'hoop' },
      ...rig.slots.slice(trunk),
    ],
    attachments: {
      ...rig.attachments,
      belly: { picture: ball(belly), x: 0, y: 0 },
      hoopBack: { picture: striped(arc(radius * 0.86, 1)), x: 0, y: 0 },
      hoopFront: { picture: striped(arc(radius * 0.86, 0)), x: 0, y: 0 },
    },
    animations: Object.fromEntries(animations),
  };
}
