/*
 * Pins down when SkeletonPart fills its surfaces again and when it leaves them alone, with calls
 * of Surface.show as the sign of a new drawing. A second test checks how the leeway that a Crowd
 * grants depends on how many figures ask for it in a frame.
 */
import { expect, test, vi } from 'vitest';
import { Node, RigAsset, Skeleton } from '..';
import { Crowd } from './crowd';

const bone = { name: 'arm', x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const line = (width: number) => ({
  x: 0,
  y: 0,
  tube: { bones: ['arm'], colour: '#f00', width, shift: 0, start: 0, end: 99, cap: 'butt' as const },
});
const rig = {
  bones: [bone],
  slots: [{ name: 'sleeve', bone: 'arm', attachment: 'thin' }],
  attachments: { thin: line(10), thick: line(20) },
  animations: {},
};

test('a figure is drawn anew for all that can be seen, and for nothing less', async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  const [{ Container }, { Palette }, { SkeletonPart }, { Surface }] = await Promise.all([
    import('pixi.js'),
    import('./palette'),
    import('./skeleton-part'),
    import('./surface'),
  ]);
  const skeleton = new Node('figure').addComponent(Skeleton, { rig: new RigAsset('figure', rig) });
  const palette = new Palette();
  // No pictures are needed, because the one slot wears nothing but tubes.
  const part = new SkeletonPart(new Container(), [], skeleton, undefined as never, palette, new Crowd());
  const shown = vi.spyOn(Surface.prototype, 'show');
  const isDrawnAfter = (change: () => unknown, density = 1) => {
    shown.mockClear();
    change();
    part.update(density);
    return shown.mock.calls.length > 0;
  };
  const [[arm], [sleeve]] = [skeleton.figure!.bones, skeleton.figure!.slots];
  expect(isDrawnAfter(() => {})).toBe(true);
  // Small steps add up.
  expect([1, 2, 3].map(() => isDrawnAfter(() => (arm.x += 0.4)))).toEqual([false, false, true]);
  // The bone's origin stays where it is; the change of its axes, multiplied by the reach, is what
  // exceeds the leeway.
  expect(isDrawnAfter(() => (arm.rotation = 1))).toBe(true);
  expect(isDrawnAfter(() => (sleeve.attachment = 'thick'))).toBe(true);
  expect(isDrawnAfter(() => (sleeve.alpha = 0.5))).toBe(true);
  expect(isDrawnAfter(() => palette.version++)).toBe(true);
  // A pixel shrinks from 1 unit to 0.5, far beyond the tenth that is let pass.
  expect(isDrawnAfter(() => {}, 2)).toBe(true);
});

test.each([
  [10, [1, 1]],
  [11, [1, 6]],
])('one of %i figures has, in two frames, a leeway of %j pixels', (count, wanted) => {
  const crowd = new Crowd();
  const frame = () => {
    crowd.nextFrame();
    return Array.from({ length: count }, () => crowd.leeway())[0];
  };
  frame();
  // Sorted, since it does not matter which of the two frames has the wide leeway.
  expect([frame(), frame()].sort()).toEqual(wanted);
});
