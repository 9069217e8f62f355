import type { RigData } from 'jsx';
import { describe, expect, it } from 'vitest';
import {
  ages,
  animal,
  animalFaces,
  animalNames,
  animalPoses,
  animalRig,
  beards,
  bold,
  bottoms,
  builds,
  drawRig,
  effect,
  effectNames,
  faces,
  hairs,
  hats,
  icon,
  iconNames,
  lights,
  mascot,
  moods,
  type Person,
  person,
  piece,
  pieceNames,
  place,
  placeNames,
  placesOf,
  poses,
  puppet,
  rigOf,
  slice,
  sliceNames,
  still,
  stillNames,
  stockings,
  thing,
  thingNames,
  tops,
} from '.';
import { tubePath } from './rig/frame';

/** What is wrong with a drawing: tags that do not match, numbers that are none, one id for two things. */
function faultsOf(svg: string): string[] {
  const faults: string[] = svg.match(/(NaN|undefined|Infinity|null|\[object)[^<]{0,40}/g) ?? [];
  const open: string[] = [];
  for (const [tag, closing, name, alone] of svg.matchAll(/<(\/?)([\w:]+)(?:\s[\w:-]+="[^"<]*")*\s*(\/?)>/g)) {
    if (closing && open.pop() !== name) faults.push(`unexpected ${tag}`);
    if (!closing && !alone) open.push(name);
  }
  if (open.length) faults.push(`open: ${open}`);
  if (svg.replace(/<\/?[\w:]+(?:\s[\w:-]+="[^"<]*")*\s*\/?>/g, '').includes('<')) faults.push('a broken tag');
  const known = new Map<string, string>();
  for (const [content, , id] of svg.matchAll(/<(\w+) id="([^"]+)".*?<\/\1>/gs)) {
    if ((known.get(id) ?? content) !== content) faults.push(`two things called ${id}`);
    known.set(id, content);
  }
  for (const [, id] of svg.matchAll(/url\(#([^)]+)\)/g)) if (!svg.includes(`id="${id}"`)) faults.push(`nothing called ${id}`);
  return faults;
}

const each = (table: object) => Object.keys(table);
const views = ['front', 'side', 'back'] as const;
const as = (option: string, names: string[], more: object = {}) =>
  names.flatMap((name) => views.map((view) => person({ ...more, [option]: name, view } as Person)));
const wearing = (option: string, table: object) =>
  each(table).flatMap((kind) => as('pose', ['stand', 'sit', 'chair'], { age: 'woman', [option]: { kind } }));

describe('every name draws', () => {
  it.each<[string, () => string[]]>([
    ['ages', () => each(ages).flatMap((age) => as('build', each(builds), { age }))],
    ['faces', () => as('face', each(faces))],
    ['poses', () => as('pose', each(poses))],
    ['hair', () => as('hair', each(hairs))],
    ['beards', () => as('beard', each(beards))],
    ['hats', () => as('hat', each(hats))],
    ['tops', () => wearing('top', tops)],
    ['bottoms', () => wearing('bottom', bottoms)],
    ['stockings', () => wearing('stockings', stockings)],
    ['animals', () => animalNames.flatMap((name) => animalPoses.map((pose, i) => animal(name, { pose, face: animalFaces[i] })))],
    ['animal faces', () => animalNames.flatMap((name) => animalFaces.map((face) => animal(name, { face })))],
    ['things', () => thingNames.map((name) => thing(name, { size: 60 }))],
    ['pieces', () => pieceNames.map((name) => piece(name, { colour: '#4C9BE8', scale: 0.6 }))],
    ['effects', () => effectNames.map((name) => effect(name, { colour: '#4C9BE8' }))],
    ['places', () => placeNames.flatMap((name, i) => [place(name), place(name, { light: each(lights)[i % 3] as keyof typeof lights })])],
    ['little scenes', () => stillNames.map(still)],
    ['icons', () => iconNames.map((name) => icon(name))],
    ['the host', () => each(moods).map((mood) => mascot({ mood: mood as keyof typeof moods }))],
    ['boards', () => sliceNames.map((name) => slice(name).art)],
  ])('%s', (_, draw) => {
    const faults = draw().flatMap((svg) => (svg ? faultsOf(svg) : ['nothing drawn']));
    expect([...new Set(faults)]).toEqual([]);
  });

  it('and a bold copy beside the plain one, each with its own lines', () => {
    const plain = person({ top: { kind: 'suit' } });
    expect(faultsOf(bold(plain, 0.3) + plain + bold(plain, 0.6))).toEqual([]);
  });

  it('and all of it together without clashing names', () => {
    const crowd = each(faces).map((face, i) => person({ face, scale: 0.4 + i / 20 } as Person));
    expect(faultsOf([...crowd, ...placeNames.map((name) => place(name)), ...thingNames.map((name) => thing(name))].join(''))).toEqual([]);
  });
});

/** Moments of every animation, between its keys too. */
const moments = (rig: RigData) =>
  Object.entries(rig.animations).flatMap(([name, { duration }]) =>
    Array.from({ length: 14 }, (_, i) => [name, (i * duration) / 13] as const),
  );

describe('every movement runs', () => {
  const people = each(ages).flatMap((age, i) =>
    views.map((view): [string, Person] => [`${age}, ${view}`, { age, view, build: each(builds)[i % 3] } as Person]),
  );

  it.each(people)('%s: hands and feet stay on their limbs', (_, who) => {
    const rig = rigOf(who);
    const limbs = Object.values(rig.attachments).flatMap(({ tube }) =>
      typeof tube === 'object' && tube.bones.length === 4 && !tube.shift ? [tube] : [],
    );
    for (const [name, time] of moments(rig)) {
      expect(drawRig(rig, name, time)).not.toMatch(/NaN|undefined|Infinity/);
      const world = placesOf(rig, name, time);
      for (const tube of limbs) {
        const [x, y] = tubePath(tube, world).split('L')[1].split(' ').map(Number);
        const end = world[tube.bones[3].replace('arm', 'hand').replace('leg', 'foot').slice(0, -1)];
        expect(Math.hypot(x - end[4], y - end[5]), `${name} at ${time}, ${tube.bones[3]}`).toBeLessThan(12);
      }
    }
  });

  it.each(animalNames)('%s: no part leaves the body', (name) => {
    const rig = animalRig(name);
    const rest = placesOf(rig);
    for (const [move, time] of moments(rig)) {
      expect(drawRig(rig, move, time)).not.toMatch(/NaN|undefined|Infinity/);
      const world = placesOf(rig, move, time);
      // Seen from the body, the joints of what hangs on the ground stay where they were.
      const seen = (places: typeof rest, bone: string) => {
        const [a, b, c, d, e, f] = places.body;
        const [x, y] = [places[bone][4] - e, places[bone][5] - f];
        return [(d * x - c * y) / (a * d - b * c), (a * y - b * x) / (a * d - b * c)];
      };
      for (const bone of rig.bones.filter(({ parent, name: own }) => parent === 'whole' && own !== 'body')) {
        const [[x, y], [ownX, ownY]] = [seen(world, bone.name), seen(rest, bone.name)];
        expect(Math.hypot(x - ownX, y - ownY), `${move} at ${time}, ${bone.name}`).toBeLessThan(22);
      }
    }
  });
});

describe('figures for a level', () => {
  const ring = '<circle r="20"/>';

  it('have the names, slots and skins that it asks for, and nothing that is never seen', () => {
    const rig = rigOf(
      { age: 'woman', hat: 'cap' },
      {
        names: { animation: 'idle', animation2: { move: 'idle', face: 'crying' }, animation3: 'hips' },
        slots: { DJ5: 'hat', w2: { bone: 'head', svg: ring, under: 'nose', hidden: true } },
        skins: { gala: { top: { kind: 'wedding' }, hat: 'crown' } },
      },
    );
    const slot = (name: string) => rig.slots.findIndex((one) => one.name === name);
    expect(Object.keys(rig.animations)).toEqual(['animation', 'animation2', 'animation3']);
    expect(rig.animations.animation2.slots.eyes[0].attachment).toBe('eyes.sad');
    expect(rig.slots[slot('w2')].attachment).toBeUndefined();
    expect(slot('w2')).toBe(slot('nose') - 1);
    expect(slot('hat')).toBe(-1);
    expect(rig.skins?.gala).toMatchObject({ DJ5: 'gala/hat', torso: 'gala/torso' });
    expect(rig.skins?.gala).not.toHaveProperty('nose');
    expect(rig.attachments['gala/hat'].picture).not.toBe(rig.attachments.hat.picture);
    expect(Object.keys(rig.attachments)).not.toContain('eyes.spirals');
  });

  it('refuse what they do not have', () => {
    expect(() => rigOf({}, { slots: { hook: 'tail' } })).toThrow('no slot "tail"');
    expect(() => rigOf({}, { slots: { hook: { bone: 'tail', svg: ring } } })).toThrow('no bone');
    expect(() => rigOf({}, { names: { animation: 'chair' } })).toThrow('"idle"');
    expect(() => puppet({ parts: { hand: { art: ring, on: 'clock' } } })).toThrow('"clock"');
  });

  it('can be made of a few pieces', () => {
    const clock = puppet({
      parts: { bob: { art: ring, joint: [0, -100], on: 'case' }, case: { art: { whole: ring, broken: `${ring}${ring}` } } },
      animations: { animation: { duration: 2, parts: { bob: { turn: [0, 90, 0] } }, show: { case: { 1: 'broken' } } } },
      scale: 2,
    });
    expect(clock.slots.map(({ name }) => name)).toEqual(['bob', 'case']);
    expect(clock.bones.map(({ name }) => name)).toEqual(['case', 'bob']);
    // Half way the bob has swung a quarter round about its joint.
    const [a, b, , , x, y] = placesOf(clock, 'animation', 1).bob;
    expect([a, b, x, y].map(Math.round)).toEqual([0, 1, 0, -200]);
    expect(clock.animations.animation.slots.case).toEqual([{ time: 1, attachment: 'case.broken' }]);
  });
});
