/** Mini-games play files: some have no Web Audio, and most run scripts too slowly to make a sound when it is needed. */
import { readFileSync } from 'node:fs';
import { perform } from 'engine/web/audio/perform';
import type { ClipData } from 'jsx';
import { sampleRate } from 'sound';
import { createMp3Encoder } from 'wasm-media-encoders';

/** A clip, given as JSON, as an MP3 in base 64: a studio does this, and only text travels to and from there. */
export async function record(json: string): Promise<string> {
  const clip: ClipData = JSON.parse(json);
  if (clip.file) return readFileSync(`public/${decodeURIComponent(clip.file)}`, 'base64');
  const encoder = await createMp3Encoder();
  encoder.configure({ channels: 1, sampleRate, bitrate: clip.line === undefined ? 48 : 32 });
  // The encoder writes each answer over the one before.
  const body = Buffer.from(encoder.encode([perform(clip).samples]));
  return Buffer.concat([body, encoder.finalize()]).toString('base64');
}
