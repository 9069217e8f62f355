import { describe, expect, it } from 'vitest';
import { drawRig, placesOf } from '../rig';
import { cast, castNames, crowd, type Person, person, rigOf, stranger } from '.';

const traits = ['build', 'stature', 'skin', 'skull', 'nose', 'eyeShape', 'browShape', 'hair', 'hairColour'] as const;
/** In how many traits the two most similar people of one age differ. */
const leastDifference = (people: Person[]) =>
  Math.min(
    ...people.flatMap((a, i) =>
      people.slice(i + 1).flatMap((b) => (a.age === b.age ? traits.filter((trait) => a[trait] !== b[trait]).length : [])),
    ),
  );

describe('the cast', () => {
  it('has no two who look alike', () => expect(leastDifference(Object.values(cast))).toBeGreaterThanOrEqual(4));

  it('draws from every side, as do strangers', () => {
    const people: Person[] = [...castNames.map((who) => ({ who })), ...crowd(30, 'test')];
    for (const who of people)
      for (const view of ['front', 'side', 'back'] as const) expect(person({ ...who, view })).not.toMatch(/NaN|undefined|Infinity/);
  });

  it('leaves its trousers behind when it gets another top', () => {
    const gown: Person = { top: { kind: 'wedding' } };
    expect(person({ who: 'dora', ...gown })).toBe(person({ ...cast.dora, bottom: undefined, ...gown }));
  });

  it('refuses a name that it does not have', () => expect(() => person({ who: 'nobody' as 'bea' })).toThrow('"nobody"'));
});

describe('strangers', () => {
  it('are the same for one seed and others for another', () => {
    expect(stranger('baker')).toEqual(stranger('baker'));
    expect(new Set(Array.from({ length: 150 }, (_, i) => JSON.stringify(stranger(i)))).size).toBe(150);
  });

  it.each(['brides', 'guests', 7])('in the crowd %s share no hair style', (seed) => {
    const brides = crowd(12, seed, { age: 'woman' });
    expect(new Set(brides.map(({ hair }) => hair)).size).toBe(12);
    expect(leastDifference(brides)).toBeGreaterThanOrEqual(2);
  });
});

it('a head alone lies about 0, 0 and can talk', () => {
  const rig = rigOf({ who: 'carl', crop: 'head' }, { names: { talk: 'talk', wave: 'wave' } });
  expect(placesOf(rig).face[5]).toBeCloseTo(0);
  expect(new Set(rig.slots.map(({ bone }) => bone))).toEqual(new Set(['head', 'face']));
  expect(drawRig(rig, 'talk', 0.2)).not.toBe(drawRig(rig));
  expect(rig.slots.map(({ name }) => name)).toEqual(expect.arrayContaining(Object.keys(rig.animations.wave.slots)));
});

it('a child whose gaping mouth shuts as it talks keeps its head on its trunk', () => {
  const heightOf = (face: 'happy' | 'shocked') => placesOf(rigOf({ age: 'boy', face }), 'talk').head[5];
  expect(heightOf('shocked')).toBeCloseTo(heightOf('happy'));
});
