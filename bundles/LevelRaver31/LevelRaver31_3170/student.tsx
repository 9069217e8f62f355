/** The student in her new clothes. She stands on 0, 0. */
import { between, bold, type Movement, type Person, type Pose, put, rigOf } from 'art';
import { inParts } from 'art/people/parts';
import { apron, duster, mop } from 'art/things/chores';

/**
 * Goes into the still parts through she and into the dancer separately; with two different values
 * she would change size when the dance begins.
 */
const scale = 0.84;
const she: Person = { who: 'dora', top: { kind: 'cardigan', colour: '#FF7FA5' }, scale };
const tied = put(apron, { y: -34, scale: 0.86 });

export const parts = inParts(she);
export const body = parts.body() + parts.arm('Left', [-58, parts.at('hips')[1] - 30], { hand: 'fist', slack: 1.4 });
export const wornApron = parts.on('torso', tied);

/**
 * Just the height of the face is taken. Both right arms are placed from it, 56 and 30 further
 * down, so they follow when the face sits elsewhere.
 */
const [, nose] = parts.at('face');
export const fanningArm = parts.arm('Right', [84, nose + 56], { hand: 'open', elbow: 'low' });
export const readyArm = parts.arm('Right', [112, nose + 30], { hand: 'fist', elbow: 'low' });

/**
 * The poses are spread last, so a pose that names its own hands overrides the two fists.
 */
const scrubbing = (one: Pose, other: Pose): Movement =>
  between(0.3, { hands: ['fist', 'fist'], ...one }, { hands: ['fist', 'fist'], ...other });

/**
 * The scene leaves out the mop and the duster by these slot names and plays animation2; the apron
 * stays on.
 */
export const dancer = rigOf(
  { ...she, face: 'laughing' },
  {
    scale,
    names: {
      animation: scrubbing({ arms: [{ to: 'hip' }, [18, 0]], body: 6 }, { arms: [{ to: 'hip' }, [34, 0]], body: -4 }),
      animation2: 'dance',
      animation3: scrubbing({ arms: [{ to: 'hip' }, { to: 'high' }], body: -6 }, { arms: [{ to: 'hip' }, { to: 'aside' }], body: 4 }),
    },
    slots: {
      apron: { bone: 'torso', svg: tied, under: 'skull' },
      mop: { bone: 'handRight', svg: put(mop, { y: 60, turn: -14 }), under: 'handRight' },
      duster: { bone: 'handRight', svg: bold(duster, { turn: 180, y: 80 }), under: 'handRight' },
    },
  },
);
