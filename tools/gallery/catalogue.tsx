/** All that the kit draws, with the words that make it. */
import {
  type AnimalName,
  type AnimalRigOptions,
  ages,
  animal,
  animalFaces,
  animalMovements,
  animalNames,
  animalPoses,
  animalRig,
  badge,
  beards,
  bottoms,
  bubble,
  builds,
  castNames,
  effect,
  effectNames,
  faces,
  hairs,
  hats,
  icon,
  iconNames,
  lights,
  logo,
  type Mood,
  type MovementName,
  mascot,
  moods,
  movementNames,
  type Person,
  person,
  piece,
  pieceNames,
  place,
  placeNames,
  poses,
  rigOf,
  ring,
  roundButton,
  type Slice,
  skins,
  slice,
  sliceNames,
  still,
  stillNames,
  stockings,
  thing,
  thingNames,
  tones,
  tops,
} from 'art';
import type { RigData } from 'jsx';
import { code } from './words';

/**
 * One card of the catalogue. An entry carries one of art, rig or slice, and these are functions,
 * so that listing the entries draws nothing yet. The words are only text beside them: whoever
 * changes a call must change its words as well, since nothing compares the two.
 */
export interface Entry {
  name: string;
  /** What one writes to get it. */
  words: string;
  /** Further words to find it by. */
  also?: string;
  art?: () => string;
  rig?: () => RigData;
  /**
   * Which animation of the rig to play, so it must be a name that the rig really has.
   */
  animation?: string;
  slice?: () => Slice;
  /** Shown from this box; without it the drawing is measured. */
  box?: [x: number, y: number, width: number, height: number];
}

/**
 * A titled group of entries, shown at one card size.
 */
export interface Section {
  title: string;
  /** How large its cards are. */
  size: number;
  entries: Entry[];
}

/**
 * Object.keys gives plain strings; the cast brings back the names of the table, so that they can
 * be passed on as ages, tones and so on. It holds as long as the table has no keys beyond its
 * type.
 */
const keys = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table & string)[];

/**
 * Uses the same options for the words and the drawing, so here the two cannot drift apart.
 */
const somebody = (name: string, options: Person): Entry => ({
  name,
  words: `person(${code(options)})`,
  art: () => person(options),
});

/** People who differ in one thing; who shows it changes, so that one sees it on many. */
const cast: Person[] = [
  { age: 'man' },
  { age: 'woman', hair: 'long' },
  { age: 'boy' },
  { age: 'grandma' },
  { age: 'girl' },
  { age: 'grandpa' },
  { age: 'teengirl' },
  { age: 'teenboy' },
];
/**
 * Goes round the actors: with eight of them, the tenth name falls to index 1, the woman with long
 * hair. The options come last and win, so a hair style under test replaces hers. The parameter is
 * typed never so that callers can put the name into any field; whether it fits there is not
 * checked.
 */
const each = (names: string[], options: (name: never) => Person, actors = cast) =>
  names.map((name, i) => somebody(name, { ...actors[i % actors.length], ...options(name as never) }));

/**
 * A movement from the front, with the actors taking turns. For 'beg' the pose of the same name is
 * set too; for others the spread of false adds nothing.
 */
const moving = (name: MovementName, i: number): Entry => {
  const who: Person = { ...cast[i % cast.length], ...(name === 'beg' && { pose: name }) };
  return {
    name,
    words: `rigOf(${code(who)}, { names: { animation: '${name}' } })`,
    also: 'movement animation rig',
    // Key and value are both the movement, so the rig holds it under its own name and the
    // animation field can ask for it. The words show a fixed key, "animation", instead.
    rig: () => rigOf(who, { names: { [name]: name } }),
    animation: name,
  };
};
/**
 * The same movement from the side, with one woman throughout. Only the title gets the addition;
 * the animation keeps its bare name.
 */
const aside = (name: MovementName): Entry => {
  const who: Person = { age: 'woman', view: 'side' };
  return {
    name: `${name}, side`,
    words: `rigOf(${code(who)}, { names: { animation: '${name}' } })`,
    also: 'movement animation rig',
    rig: () => rigOf(who, { names: { [name]: name } }),
    animation: name,
  };
};

/**
 * The counterpart for animals. The names come after the options and replace any given there, since
 * the animation field relies on them.
 */
const running = (name: AnimalName, move: (typeof animalMovements)[number], options: AnimalRigOptions = {}): Entry => ({
  name: `${name}, ${move}`,
  words: `animalRig('${name}', ${code({ ...options, names: { animation: move } })})`,
  also: 'movement animation rig',
  rig: () => animalRig(name, { ...options, names: { [move]: move } }),
  animation: move,
});

/**
 * Entries for kinds that are drawn from a name alone: with 'thing' and 'melon' the words become
 * thing('melon'). The names are not checked against the drawing function, so both must come from
 * the same kind.
 */
const named = (draws: string, names: readonly string[], art: (name: never) => string, also = ''): Entry[] =>
  names.map((name) => ({ name, words: `${draws}('${name}')`, also, art: () => art(name as never) }));

/**
 * The whole design screen, for places and little scenes, so that they are not measured.
 */
const screen: Entry['box'] = [0, 0, 750, 1334];

/**
 * The catalogue in the order in which it is listed. Most entries come from the name tables of the
 * kit, so a new hat or animal turns up by itself, and only the single ones are written by hand.
 * Ages and builds are crossed, each age with all builds in turn. Bottoms are shown with a plain
 * top and stockings with a dress, the latter by a woman and a girl alone.
 */
export const sections: Section[] = [
  { title: 'People: the cast', size: 170, entries: castNames.map((who) => somebody(who, { who })) },
  {
    title: 'People: ages and builds',
    size: 150,
    entries: keys(ages).flatMap((age) => keys(builds).map((build) => somebody(`${age}, ${build}`, { age, build }))),
  },
  { title: 'People: faces', size: 150, entries: each(keys(faces), (face) => ({ face })) },
  {
    title: 'People: poses',
    size: 170,
    entries: each(keys(poses), (pose) => ({ pose })),
  },
  { title: 'People in motion', size: 190, entries: movementNames.map(moving) },
  {
    title: 'People in motion, from the side',
    size: 190,
    entries: movementNames.map(aside),
  },
  {
    title: 'People: hair and beards',
    size: 130,
    entries: [...each(keys(hairs), (hair) => ({ hair })), ...each(keys(beards), (beard) => ({ beard }), [{ age: 'man' }])],
  },
  { title: 'People: hats', size: 130, entries: each(keys(hats), (hat) => ({ hat })) },
  {
    title: 'People: clothes',
    size: 150,
    entries: [
      ...each(keys(tops), (kind) => ({ top: { kind } })),
      ...each(keys(bottoms), (kind) => ({ top: { kind: 'plain' }, bottom: { kind } })),
      ...each(keys(stockings), (kind) => ({ top: { kind: 'dress' }, stockings: { kind } }), [{ age: 'woman' }, { age: 'girl' }]),
    ],
  },
  { title: 'People: skins', size: 130, entries: each(keys(skins), (skin) => ({ skin })) },

  { title: 'Animals', size: 150, entries: named('animal', animalNames, (name) => animal(name)) },
  {
    title: 'Animals: faces and poses',
    size: 130,
    entries: [
      ...animalFaces.map((face) => ({
        name: face,
        words: `animal('dog', { face: '${face}' })`,
        art: () => animal('dog', { face, pose: 'sit' }),
      })),
      ...animalPoses.map((pose) => ({ name: pose, words: `animal('cat', { pose: '${pose}' })`, art: () => animal('cat', { pose }) })),
    ],
  },
  {
    title: 'Animals in motion',
    size: 170,
    entries: (['dog', 'cat', 'chicken', 'frog'] as const).flatMap((name) => animalMovements.map((move) => running(name, move))),
  },
  { title: 'All animals on their way', size: 170, entries: animalNames.map((name) => running(name, 'walk')) },

  { title: 'Small things', size: 90, entries: named('thing', thingNames, (name) => thing(name)) },
  { title: 'Furniture, set, vehicles', size: 170, entries: named('piece', pieceNames, (name) => piece(name)) },
  { title: 'Effects', size: 130, entries: named('effect', effectNames, (name) => effect(name)) },
  {
    title: 'Speech and marks',
    size: 150,
    entries: [
      { name: 'bubble', words: 'bubble(260, 120, { tail: [-60, 90] })', art: () => bubble(260, 120, { tail: [-60, 90] }) },
      { name: 'ring', words: 'ring(120, 80)', art: () => ring(120, 80) },
    ],
  },

  {
    title: 'Places',
    size: 200,
    entries: placeNames.map((name) => ({
      name,
      words: `place('${name}')`,
      also: 'background',
      // Called with the name alone, so the place appears in its default light; the next section
      // goes through the others.
      art: () => place(name),
      box: screen,
    })),
  },
  {
    title: 'Places: light',
    size: 200,
    entries: (['living-room', 'park'] as const).flatMap((name) =>
      keys(lights).map((light) => ({
        name: `${name}, ${light}`,
        words: `place('${name}', { light: '${light}' })`,
        art: () => place(name, { light }),
        box: screen,
      })),
    ),
  },
  {
    title: 'Little scenes',
    size: 200,
    entries: stillNames.map((name) => ({ name, words: `still('${name}')`, art: () => still(name), box: screen })),
  },

  {
    title: 'Boards, buttons and cells to stretch',
    size: 210,
    entries: [
      ...sliceNames.map((name) => ({ name, words: `slice('${name}')`, also: 'panel button sliced', slice: () => slice(name) })),
      ...keys(tones).map((tone) => ({
        name: `button, ${tone}`,
        words: `slice('button', { tone: '${tone}' })`,
        slice: () => slice('button', { tone }),
      })),
      ...keys(tones).map((tone) => ({
        name: `panel, ${tone}`,
        words: `slice('panel', { tone: '${tone}' })`,
        slice: () => slice('panel', { tone }),
      })),
    ],
  },
  {
    title: 'Round buttons and marks',
    size: 110,
    entries: [
      ...keys(tones).map((tone) => ({
        name: tone,
        words: `roundButton({ tone: '${tone}', icon: 'home' })`,
        // The same icon for all tones, so that the colour is the only difference.
        art: () => roundButton({ tone, icon: 'home' }),
      })),
      { name: 'badge', words: 'badge()', art: () => badge() },
    ],
  },
  {
    title: 'Icons',
    size: 90,
    entries: named('icon', iconNames, (name) => icon(name)).map((entry) => ({ ...entry, box: [-58, -58, 116, 116] })),
  },
  {
    title: 'The host and the name',
    size: 190,
    entries: [
      ...(keys(moods) as Mood[]).map((mood) => ({
        name: mood,
        words: `mascot({ mood: '${mood}' })`,
        also: 'mascot tomato',
        art: () => mascot({ mood }),
      })),
      { name: 'logo', words: 'logo()', art: () => logo() },
    ],
  },
];
