/** The two in the lift, in parts that stand on their feet. */
import { bold, effect, figure, type Person, type Pose, person, put, rigOf, stroke } from 'art';
import { inParts } from 'art/people/parts';
import * as things from './things';

const herLooks: Person = {
  age: 'woman',
  stature: 'middle',
  skin: 'brown',
  skull: 'round',
  nose: 'button',
  eyeShape: 'round',
  browShape: 'arched',
  hair: 'flick',
  hairColour: '#33283A',
  lips: '#D8385E',
  marks: ['pearls'],
  top: { kind: 'jacket', colour: '#FFD34E' },
  bottom: { kind: 'trousers', colour: '#FFF3DC' },
  shoes: '#F2545B',
  scale: 1.06,
};
const withLegs = (leg: [number, number], pose: Pose = {}) => inParts({ ...herLooks, pose: { legs: [leg, leg], ...pose } });
const her = withLegs([-9, 26]);
const crouching = withLegs([74, -112]);

export const [, herFace] = her.at('face');
export const [, herHips] = her.at('hips');
export const [, herShoulder] = her.at('armLeft1');
const holding: Person = { eyes: 'side', brows: 'sad', mouth: 'wobble', extra: 'sweat', marks: ['pearls', 'blush'] };
export const strained = her.head(holding);
export const relieved = her.head({ face: 'relieved', brows: 'sad', marks: ['pearls', 'blush'] });
export const perfumeAt = [-122, herShoulder + 16] as const;
export const perfumeArm = her.arm('Left', [-116, herShoulder + 74], { hand: 'fist', elbow: 'low', slack: 1.5 });

const trembling = stroke('M-62 -120q-12 20 0 40M-78 -112q-8 12 0 24M62 -120q12 20 0 40M78 -112q8 12 0 24', 5, '#FFFFFF');
export const holdingOn = her.body() + her.arm('Right', [22, herHips - 44], { slack: 1.6 }) + trembling;
export const squatting = crouching.body() + crouching.arm('Right', [76, crouching.at('hips')[1] - 10], { hand: 'fist' });
export const phoning =
  her.body() +
  her.arm('Right', [116, herShoulder + 20], { hand: 'fist', elbow: 'low', slack: 1.6 }) +
  put(things.phone, { x: 126, y: herShoulder - 40, turn: 12 }) +
  effect('notes', { x: 150, y: herShoulder - 130, scale: 0.6 });

const ballet: Pose = {
  arms: [{ to: 'high' }, { to: 'aside', y: -30 }],
  legs: [
    [2, 0],
    [74, -20],
  ],
  toes: [-50, -40],
  hands: ['open', 'open'],
  head: -8,
  body: -6,
  busy: true,
};
const blissful: Person = { ...herLooks, face: 'laughing', brows: 'sad', marks: ['pearls', 'blush'], pose: ballet };
export const free = rigOf(blissful, { names: { animation: 'idle' }, scale: 1 });

// ---------------------------------------------------------------- he

const hisLooks: Person = {
  age: 'man',
  build: 'strong',
  stature: 'middle',
  skin: 'fair',
  skull: 'chiselled',
  nose: 'straight',
  eyeShape: 'hooded',
  browShape: 'straight',
  hair: 'bald',
  hairColour: '#4A3A56',
  marks: ['cleft'],
  top: { kind: 'shirt', colour: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#3E4A8C' },
  shoes: '#B9703A',
  scale: 1.04,
};
const he = inParts(hisLooks);
const [, hisHips] = he.at('hips');
const [, hisShoulder] = he.at('armLeft1');
export const [, hisFace] = he.at('face');
export const [hisFoot] = he.at('footLeft');

export const hisBody = he.body({}, { without: /^footLeft/ }) + he.arm('Left', [-70, hisHips - 10], { hand: 'fist', slack: 1.2 });
export const shoe = he.only(/^footLeft/);
export const smiling = he.head({ face: 'smug' }, { blinksEvery: 4.1 });
export const retching = he.head({ face: 'sick', skin: '#BFD878', eyes: 'spirals' });
export const jacketAt = [156, hisShoulder + 56] as const;
export const holdingArm = he.arm('Right', [150, hisShoulder + 70], { hand: 'fist', elbow: 'low', slack: 1.4 });
export const gropingArm = he.arm('Right', [176, hisShoulder + 10], { hand: 'open', elbow: 'low', slack: 1.3 });
export const restingArm = he.arm('Right', [96, hisHips - 4], { slack: 1.1 });

// ---------------------------------------------------------------- on the monitor, with their faces at 0, 0

const small = 0.34;
export const onScreen = (art: string) => bold(art, small);
const filmed = (who: Person, face: number) => onScreen(put(figure(who, { only: (slot) => !/^(leg|foot)/.test(slot) }), { y: -face }));
export const filmedHim = filmed({ ...hisLooks, face: 'smug', turn: 0 }, hisFace);
export const filmedHer = filmed({ ...herLooks, ...holding, pose: 'secret' }, herFace);
export const filmedPhoning = filmed({ ...herLooks, face: 'cheeky', pose: 'eat', holds: things.phone }, herFace);
export const filmedFree = onScreen(things.cloud(120, 120, 170) + person({ ...blissful, y: -herFace }));
