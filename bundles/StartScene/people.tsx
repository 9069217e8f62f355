/** Who lives in the home, as figures that move. */
import { animal, animalRig, colours, inked, type Person, rigOf, shape, stroke } from 'art';
import type { RigData } from 'jsx';
import { moods } from './moods';

const her: Person = { age: 'woman', hair: 'bun', hairColour: '#7A4630' };
const scale = 0.72;

/** A bundle with a face; it lies in the crook of her arms. */
const baby = (
  <g transform="rotate(14) scale(1.1)">
    {shape('M-64 -6Q-60 -44 -18 -44Q44 -46 82 -14Q92 10 60 26Q0 46 -40 34Q-68 22 -64 -6Z', '#FFF3DC')}
    {stroke('M2 -40Q26 -6 8 36M36 -36Q56 -8 40 30', 5, '#E8C79E')}
    <ellipse cx={-34} cy={-8} rx={32} ry={30} {...inked('#FFDDBF')} />
    {stroke('M-40 -36q6 -14 16 -8', 6, '#5A3527')}
    {stroke('M-48 -10q6 6 12 0M-28 -10q6 6 12 0', 5)}
    <circle cx={-32} cy={6} r={9} {...inked(colours.pink, 5)} />
    {stroke('M-54 2h6M-20 2h6', 11, '#FFA99C')}
  </g>
);

const plaster = (
  <g transform="rotate(-24)">
    <rect x={-26} y={-10} width={52} height={20} rx={10} {...inked('#F2C79A', 5)} />
    <rect x={-9} y={-7} width={18} height={14} fill="#FFE9CC" />
  </g>
);

const cradling = {
  arms: [
    { to: 'belly', x: 16, y: -8, slack: 1.4 },
    { to: 'belly', x: 16, y: -10, slack: 1.4 },
  ],
} as const satisfies Person['pose'] & object;
const rocking = {
  duration: 2.6,
  steps: [
    { at: 0, ...cradling, body: -4, head: 6 },
    { at: 1.3, ...cradling, body: 4, head: 2, stretch: 1.015 },
    { at: 2.6, ...cradling, body: -4, head: 6 },
  ],
};

const worn = {
  baby: { bone: 'torso', svg: baby, x: -4, y: -86, under: 'forearms', hidden: true },
  plaster: { bone: 'head', svg: plaster, x: 54, y: -150 },
};

/** Shows a part from the beginning of an animation on, or takes it off. */
function wear(rig: RigData, animation: string, part: string, on = true) {
  rig.animations[animation].slots[part] = [{ time: 0, attachment: on ? part : undefined }];
}

/** She freezes, hopes, holds her child, and gets well. */
export function mother(): RigData {
  const rig = rigOf(
    { ...her, face: 'scared', top: { kind: 'apron', colour: '#B79CC9', second: '#8E86A8' }, bottom: { kind: 'skirt', colour: '#7C6A8E' } },
    {
      scale,
      keep: ['baby', ...moods.flatMap((mood) => Object.values(mood).flatMap((part) => part ?? []))],
      slots: worn,
      names: {
        animation: 'shiver',
        animation2: { move: 'idle', face: 'neutral' },
        animation3: { move: rocking, face: 'neutral' },
        animation4: { move: rocking, face: 'happy' },
      },
    },
  );
  wear(rig, 'animation3', 'baby');
  wear(rig, 'animation4', 'baby');
  wear(rig, 'animation4', 'plaster', false);
  return rig;
}

export function motherInRed(): RigData {
  return rigOf(
    { ...her, face: 'laughing', top: { kind: 'dress', colour: colours.red, second: colours.yellow } },
    { scale, slots: { baby: { ...worn.baby, hidden: false } }, names: { animation: rocking } },
  );
}

/** With the fish that it took from them. */
export const mouse = (): RigData =>
  animalRig('mouse', {
    pose: 'upright',
    face: 'smug',
    scale: 0.74,
    names: { animation: 'eat' },
    slots: { loot: { bone: 'whole', svg: animal('fish', { scale: 0.42, turn: -16, face: 'dead' }), x: -62, y: -6 } },
  });
