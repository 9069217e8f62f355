/*
 * Compares a rig that carries a second outfit as a skin with rigs drawn directly in each outfit,
 * all passed through `lean`. `seen` reduces each to what its slots show, so differing slot lists
 * do not matter.
 */
import { type Person, rigOf } from 'art';
import type { RigData } from 'jsx';
import { expect, test } from 'vitest';
import { lean } from './lean-rig';

const suited: Person = { age: 'man', top: { kind: 'suit' }, bottom: { kind: 'trousers' } };
const names = { animation: 'idle' } as const;

/** All that is drawn; a name that leads nowhere is `undefined`. */
const seen = ({ slots, attachments }: RigData, skin: Record<string, string | null> = {}) =>
  Object.fromEntries(
    slots.flatMap(({ name, attachment }) => {
      // A `null` in the skin empties the slot; `??` would wrongly bring back its own attachment.
      const worn = name in skin ? skin[name] : attachment;
      return worn ? [[name, attachments[worn]]] : [];
    }),
  );

test.each<[string, Person]>([
  ['other sleeves', { top: { kind: 'shirt', colour: '#FFD9E2' } }],
  ['bare arms and legs', { top: { kind: 'undershirt' }, bottom: { kind: 'shorts' }, shoes: 'bare' }],
  ['stripes', { top: { kind: 'pyjamas' }, bottom: { kind: 'pyjamas' } }],
])('in a skin with %s a figure has the pieces of one that was drawn so', (_, other) => {
  const rig = lean(rigOf(suited, { names, skins: { other } }));
  const skin = rig.skins?.other ?? {};
  // `seen` walks only the rig's slots, so a skin entry whose slot was dropped would otherwise go
  // unnoticed.
  expect(rig.slots.map(({ name }) => name)).toEqual(expect.arrayContaining(Object.keys(skin)));
  expect(seen(rig, skin)).toEqual(seen(lean(rigOf({ ...suited, ...other }, { names }))));
  expect(seen(rig)).toEqual(seen(lean(rigOf(suited, { names }))));
});
