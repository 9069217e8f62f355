/** Makes a figure of the words that somebody searches for: "grandma angry cardigan", "dog sit sad". */
import {
  type AnimalName,
  type AnimalOptions,
  ages,
  animal,
  animalFaces,
  animalMovements,
  animalNames,
  animalPoses,
  animalRig,
  beards,
  bottoms,
  builds,
  cast,
  colours,
  faces,
  hairs,
  hats,
  type MovementName,
  movementNames,
  type Person,
  person,
  poses,
  rigOf,
  skins,
  tops,
} from 'art';
import type { Entry } from './catalogue';
import { code } from './words';

/** What a word can mean for a person, in this order: each meaning is taken once. */
const meanings: [option: string, table: object, value?: (word: string) => unknown][] = [
  ['who', cast],
  ['age', ages],
  ['face', faces],
  ['pose', poses],
  ['hair', hairs],
  ['hat', hats],
  ['beard', beards],
  ['build', builds],
  ['top', tops, (kind) => ({ kind })],
  ['bottom', bottoms, (kind) => ({ kind })],
  ['skin', skins],
  ['view', { side: 1, back: 1 }],
  ['hairColour', colours, (name) => colours[name as keyof typeof colours]],
];

/**
 * The order of the names decides, not that of the words. Names are lowered for comparing but
 * returned in their own spelling, so the words must come in lower case, as search() gives them.
 */
const one = <Name extends string>(names: readonly Name[], words: string[]) => names.find((name) => words.includes(name.toLowerCase()));

/**
 * The animal's name alone makes no figure: it takes a face, a pose or a movement as well. Without
 * a movement the entry carries a still picture, with one a rig.
 */
function anAnimal(words: string[], name: AnimalName): Entry | undefined {
  const options: AnimalOptions = {};
  const [face, pose] = [one(animalFaces, words), one(animalPoses, words)];
  if (face) options.face = face;
  if (pose) options.pose = pose;
  const move = one(animalMovements, words);
  if (!move && !face && !pose) return undefined;
  if (!move) return { name: words.join(' '), words: `animal('${name}', ${code(options)})`, art: () => animal(name, options) };
  // Face and pose stay beside the movement. The key `animation` has to equal the entry's
  // `animation` below, by which the player looks the movement up in the rig.
  const moving = { ...options, names: { animation: move } };
  return {
    name: words.join(' '),
    words: `animalRig('${name}', ${code(moving)})`,
    rig: () => animalRig(name, moving),
    animation: 'animation',
  };
}

export function compose(words: string[]): Entry | undefined {
  const creature = one(animalNames, words);
  if (creature) return anAnimal(words, creature);

  // Angry and dizzy are faces first.
  const move = one(
    movementNames,
    words.filter((word) => !(word in faces)),
  ) as MovementName | undefined;
  const options: Record<string, unknown> = {};
  let understood = move ? 1 : 0;
  for (const word of words) {
    // Counted above already.
    if (word === move) continue;
    const meaning = meanings.find(([option, table]) => !(option in options) && word in table);
    if (!meaning) continue;
    // Without a converter the word itself is the value; a word from the tops becomes { kind: word
    // }.
    const [option, , value = (same: string) => same] = meaning;
    options[option] = value(word);
    understood++;
  }
  // A movement and each option count one. Movement and face make two, which is enough; a single
  // understood word gives nothing. Words without a meaning are passed over.
  if (understood < 2) return undefined;
  const who = options as Person;
  if (!move) return { name: words.join(' '), words: `person(${code(options)})`, art: () => person(who) };
  const names = { animation: move };
  return {
    name: words.join(' '),
    words: `rigOf(${code(options)}, ${code({ names })})`,
    rig: () => rigOf(who, { names }),
    animation: 'animation',
  };
}
