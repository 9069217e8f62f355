/** Recorded sounds lie in `public/recordings/` as MP3, each named like the clip whose place it takes. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ClipData } from 'jsx';

const folder = 'public/recordings';

export const recordingFiles = (): string[] =>
  existsSync(folder) ? readdirSync(folder).flatMap((name) => (name.endsWith('.mp3') ? join(folder, name) : [])) : [];

/** Where the phone finds the recording of a clip, and how long it lasts. */
export function recordingOf(clip: string): Pick<ClipData, 'file' | 'seconds'> | undefined {
  const file = join(folder, `${clip}.mp3`);
  if (!existsSync(file)) return undefined;
  return { file: `recordings/${encodeURIComponent(clip)}.mp3`, seconds: mp3Seconds(readFileSync(file)) };
}

const kilobits = [
  [32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320],
  [8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160],
];

/** Frame by frame, since the size of a file says little where the bit rate changes. */
export function mp3Seconds(data: Buffer): number {
  let seconds = 0;
  for (let at = afterTag(data); at + 4 <= data.length; ) {
    const frame = frameOf(data.readUInt32BE(at));
    if (frame) seconds += frame.seconds;
    at += frame?.bytes ?? 1;
  }
  return Math.ceil(seconds * 1000) / 1000;
}

/** Names and pictures may stand before the sound; their length comes in sevens of bits. */
const afterTag = (data: Buffer) =>
  data.toString('latin1', 0, 3) === 'ID3' ? 10 + [...data.subarray(6, 10)].reduce((sum, byte) => sum * 128 + byte, 0) : 0;

function frameOf(header: number): { seconds: number; bytes: number } | undefined {
  const bits = (from: number, count: number) => (header >>> from) & (2 ** count - 1);
  const [version, rate] = [bits(19, 2), [44100, 48000, 32000][bits(10, 2)]];
  const isFirst = version === 3;
  const speed = kilobits[isFirst ? 0 : 1][bits(12, 4) - 1];
  if (bits(21, 11) !== 2047 || version === 1 || bits(17, 2) !== 1 || !rate || !speed) return undefined;
  const perSecond = rate / (isFirst ? 1 : version === 2 ? 2 : 4);
  const samples = isFirst ? 1152 : 576;
  return { seconds: samples / perSecond, bytes: Math.floor((samples * speed * 125) / perSecond) + bits(9, 1) };
}
