import { expect, it } from 'vitest';
import { mp3Seconds } from './recordings';

/** Frames of silence, at 44100 Hz and 128 kbit/s, or at half of both. */
const frames = (count: number, header: number, bytes: number) => {
  const frame = Buffer.alloc(bytes);
  frame.writeUInt32BE(header);
  return Array<Buffer>(count).fill(frame);
};

it('knows how long a recording lasts, whatever stands before it and however its rate changes', () => {
  const title = Buffer.concat([Buffer.from('ID3\x04\0\0\0\0\x01\x02'), Buffer.alloc(130, 0xff)]);
  const sound = Buffer.concat([title, ...frames(100, 0xfffb90c4, 417), ...frames(50, 0xfff380c4, 208)]);
  expect(mp3Seconds(sound)).toBeCloseTo((100 * 1152) / 44100 + (50 * 576) / 22050, 2);
});
