import sharp from 'sharp';
import { expect, test } from 'vitest';
import { sheetsOfFrames } from './sheet';

test('46 frames are shared among three sheets: none is lost, no pair is parted', async () => {
  const picture = await sharp({ create: { width: 30, height: 50, channels: 3, background: '#f00' } })
    .png()
    .toBuffer();
  const frames = Array.from({ length: 46 }, () => ({ caption: '<a & b>', picture }));
  const counts = [];
  for (const sheet of await sheetsOfFrames(frames, { most: 20, together: 2 })) {
    const pixels = await sharp(sheet).raw().toBuffer();
    let red = 0;
    for (let i = 0; i < pixels.length; i += 3) if (pixels[i] > 200 && pixels[i + 1] < 60) red++;
    counts.push(Math.round(red / (300 * 500)));
  }
  expect(counts).toEqual([16, 16, 14]);
});
