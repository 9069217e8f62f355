/** Her ground-floor flat, and who waits before it. */
import { both, box, colours, effect, fill, inked, type Person, person, put, rigOf, shape, solid, star, stroke, thing, wash } from 'art';
import { halo, slab, vignette } from 'art/places/brush';
import { rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { pane, room } from 'art/places/rooms';

/**
 * The order is the depth: wall and floor first, then window, shelves and rug, and the light last
 * so that it falls on all of them. The floor begins at y 800.
 */
export const walls = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#F9B4BE', pattern: 'dots', horizon: 800, floorColour: '#C9A0D8', floor: 'carpet' })}
    {pane(256, 322, 262, 216, { bars: 0 })}
    {slab(218, 280, 338, 12, '#A8683C')}
    {slab(20, 580, 206, 18, '#C98A58')}
    {slab(634, 252, 12, 12, '#8A5630')}
    {rug(370, 1170, 720, '#FFE0A0')}
    {halo(360, 860, 330, '#FFF3D0', 0.35)}
    {vignette()}
  </>
));

// ---------------------------------------------------------------- the front door; its threshold is at y 0

export const doorway = (
  <>
    {shape(box(-96, -424, 192, 424, 6), '#FFF3DC', 5)}
    <rect x="-80" y="-408" width="160" height="408" fill={wash(['#8FD4FA', '#FFF6D8'])} />
    {fill('M-80 -150Q-50 -200 -10 -160Q40 -210 80 -160V-70H-80Z', '#7CC47A') + fill('M-80 -80H80V0H-80Z', '#EAD2A8')}
  </>
);
const red = '#D9534F';
/**
 * Straight up to y -326, then half a circle of radius 62, so the top is at -388. Used twice below,
 * as the hole and as its rim, which therefore fit each other.
 */
const glass = 'M-62 -216V-326A62 62 0 0 1 62 -326V-216Z';
/**
 * `evenodd` cuts the window out of the door, so whoever stands behind it can be seen. The door
 * fills exactly the opening of `doorway`, 160 by 408.
 */
export const shutDoor = (
  <>
    <path d={`M-80 -408H80V0H-80Z${glass}`} fill-rule="evenodd" {...inked(red)} />
    {stroke(glass, 8, '#FFF3DC') + stroke('M-48 -322L-26 -356', 6, '#FFFFFF')}
    {both(shape(box(8, -128, 54, 106, 6), '#C2413F', 4))}
    {shape(box(-22, -186, 76, 22, 5), colours.yellow, 4)}
    <circle cx="-56" cy="-174" r="11" {...inked(colours.yellow, 5)} />
  </>
);
/**
 * The edge at x 80 is the hinge and keeps its height of 408. The free edge at x 128 measures 474,
 * which makes the door seem to swing towards the viewer.
 */
export const openDoor = solid('M80 -408L128 -440V34L80 0Z', red);
/**
 * The arcs and the star share the middle at y -76, so the knocks spread from one point.
 */
export const knocks =
  both(stroke('M44 -96q14 20 0 40M62 -108q22 32 0 64', 7, '#FFF3B0')) + put(shape(star(8, 32, 0.55), '#FFF3B0', 4), { y: -76 });

// ---------------------------------------------------------------- the visitors

const him: Person = {
  who: 'ben',
  top: { kind: 'suit', colour: '#5B7FD0', second: colours.red },
  bottom: { kind: 'trousers', colour: '#3F5696' },
};
export const bouquet = put(thing('bouquet', { size: 130 }), { turn: 30 });
/**
 * Spread from `him`, so a change of suit reaches all his pictures.
 */
const holdingFlowers: Person = {
  ...him,
  holds: { left: put(bouquet, { x: 2, y: -40, turn: -20, flip: true }) },
  pose: { arms: [{ to: 'belly', x: -10, y: -10 }, [8, 0]], busy: true },
};

/** He has promised not to look. */
export const waitingMan = rigOf({ ...him, crop: 'bust', eyes: 'happy' }, { names: { animation: 'idle', talk: 'talk' }, scale: 0.6 });
export const smittenMan = rigOf(
  { ...holdingFlowers, face: 'love', turn: -0.6 },
  { names: { animation: { move: 'talk', face: 'love' } }, scale: 0.92 },
);
/**
 * Made with `person`, not `rigOf`: a still picture without movements, like the parents who come
 * in.
 */
export const sobbingMan = person({ ...him, face: 'sobbing', pose: 'shock', scale: 0.8 });

const mother: Person = { who: 'nora', crop: 'bust', hair: 'perm' };
const father: Person = { who: 'max', crop: 'bust' };
/**
 * Both waiting parents and the appalled pair use this size, so nobody grows when their faces
 * change.
 */
const scale = 0.62;
export const waitingMother = rigOf({ ...mother, face: 'suspicious', view: 'side' }, { names: { animation: 'idle' }, scale });
export const waitingFather = rigOf({ ...father, face: 'sleepy', view: 'side' }, { names: { animation: 'idle' }, scale });
/** Won over, they come in. */
export const charmedFather = person({
  who: 'max',
  face: 'laughing',
  pose: { arms: [{ to: 'belly' }, { to: 'aside' }], hands: ['mitten', 'thumb'] },
  scale: 0.8,
});
/**
 * `crop` is emptied after the spread to undo the bust: at the window only her upper half is
 * needed, but here she comes in at full length.
 */
export const charmedMother = person({
  ...mother,
  crop: undefined,
  face: 'love',
  pose: { arms: [{ to: 'chest' }, { to: 'chest' }] },
  turn: 0.5,
  scale: 0.92,
});
/**
 * One picture for both, each 62 from the middle. She is added second and lies in front where they
 * overlap.
 */
export const appalledParents = person({ ...father, face: 'sick', scale, x: -62 }) + person({ ...mother, face: 'furious', scale, x: 62 });
/**
 * Cut to the pane in `walls`, 262 wide and 216 high: x runs from -131 to 131 and y from -216 to 0,
 * so its origin is the middle of the lower edge.
 */
export const sheen = fill('M-110 -216H-60L-131 -90V-180ZM131 -110V-50L104 0H70Z', '#FFFFFF', 0.3);
export const sparkles = effect('sparkles', { scale: 0.8 });
