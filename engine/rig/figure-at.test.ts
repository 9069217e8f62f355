/*
 * Asks for several points whether a figure with one tube limb and one picture is drawn there, then
 * turns the arm and hides the sleeve. The points are in the node's space, where y counts upwards,
 * while the rig counts y downwards.
 */
import { expect, test } from 'vitest';
import { RigAsset, SpriteFrame, Texture } from '../assets/assets';
import { Node } from '../node/node';
import { isFigureAt } from './figure-at';
import { Skeleton } from './skeleton';

const bone = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const tube = { bones: ['arm'], colour: '#f00', width: 20, shift: 0, start: 0, end: 100, cap: 'butt' as const };
const rig = {
  bones: [
    { ...bone, name: 'arm' },
    { ...bone, name: 'hand', parent: 'arm', y: 100 },
  ],
  slots: [
    { name: 'sleeve', bone: 'arm', attachment: 'sleeve' },
    { name: 'glove', bone: 'hand', attachment: 'glove' },
  ],
  attachments: { sleeve: { x: 0, y: 0, tube }, glove: { x: 0, y: 0, picture: 'glove' } },
  animations: {},
};

test('a figure is where its limbs are drawn now, not all over its box', () => {
  const glove = new SpriteFrame('glove', new Texture('glove', { region: [0, 0, 1, 1], width: 60, height: 40, anchorX: 0.5, anchorY: 1 }));
  const figure = new Node('figure').addComponent(Skeleton, { rig: new RigAsset('figure', rig, new Map([['glove', glove]])) });
  // The sleeve is 20 wide, so 8 from its middle hits and 14 misses. The glove hangs from y 100 to
  // 140 in the rig and reaches 30 to each side.
  const places = { sleeve: { x: 8, y: -50 }, besideIt: { x: 14, y: -50 }, glove: { x: 25, y: -120 }, raisedSleeve: { x: -50, y: 8 } };
  const seen = () => Object.entries(places).flatMap(([name, at]) => (isFigureAt(figure, at) ? name : []));
  expect(seen()).toEqual(['sleeve', 'glove']);
  figure.findBone('arm')!.rotation = 90;
  // At 90 degrees the arm runs from x 0 to -100 and takes the glove along.
  expect(seen()).toEqual(['raisedSleeve']);
  figure.findSlot('sleeve')!.alpha = 0;
  expect(seen()).toEqual([]);
});
