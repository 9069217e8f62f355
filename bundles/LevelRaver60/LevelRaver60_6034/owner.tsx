/** She has wanted to go home since ten. She stands on 0, 0. */
import { both, box, colours, dot, inside, limb, type Person, person, put, shadow, shape, solid, stranger, stroke, unlined } from 'art';
import { discs } from 'art/places/brush';
import { foam, ripple, slippers } from './fittings';

const owner: Person = {
  ...stranger('bath owner', { age: 'woman' }),
  build: 'plump',
  stature: 'squat',
  skin: 'fair',
  hair: 'perm',
  hairColour: '#7A3A6A',
  glasses: undefined,
  top: { kind: 'apron', colour: '#F2545B', second: '#FFF3DC' },
  bottom: { kind: 'trousers', colour: '#3F5A8A' },
  shoes: colours.yellow,
  scale: 0.66,
};

const bell =
  limb('M0 24V-40', '#B9764A', 18) +
  shape(discs([[10, -112, 11]]), '#8A5238') +
  solid('M-46-106Q-26-92-24-62Q-22-38 0-38T24-62Q26-92 46-106Z', colours.yellow, stroke('M-34-92H34', 4)) +
  stroke('M-58-120l-14-12M58-120l14-12M-20-132l-4-16', 6);

const withBell = (face: Person) =>
  shadow(70) +
  person({
    ...owner,
    ...face,
    pose: { arms: [{ to: 'high' }, { to: 'hip' }], hands: ['fist', 'fist'] },
    holds: { left: unlined(put(bell, { turn: -24 })) },
  });
export const ringing = withBell({ face: 'suspicious', eyes: 'side', mouth: 'shout' });
export const fuming = withBell({ face: 'furious' });

const duckRing =
  limb('M-96-34Q0 16 96-34', colours.yellow, 52) +
  limb('M-100-40Q-122-70-112-104', colours.yellow, 36) +
  shape('M-134-126q-36-2-32 10q8 14 34 6Z', colours.orange, 5) +
  solid(discs([[-114, -120, 29]]), colours.yellow, '', 5) +
  dot(-124, -127, 5);

/** If you can't beat them. */
export const afloat =
  inside(box(-200, -420, 400, 400, 0), person({ ...owner, face: 'laughing', marks: ['blush'], hat: 'towel', pose: 'cheer', y: 60 })) +
  duckRing +
  both(foam(80, 8, 36, 12, 8)) +
  ripple(0, 22, 60);

export const leftBehind = slippers(0, -20, colours.yellow, -20) + put(bell, { x: 10, y: 44, scale: 0.66, turn: -80 });
