import { crc32, deflateSync } from 'node:zlib';
import { sampleRate } from 'sound/curve';
import type { Sound } from 'sound/sound';

const width = 1000;
const waveHeight = 120;
const height = 620;
const windowLength = 2048;
const [lowest, highest] = [50, 16000];

/**
 * A PNG: the wave form on top, below it what pitches it holds (50 Hz to 16 kHz, equal steps are equal intervals).
 * Lines mark 100 Hz, 1 kHz and 10 kHz, ticks at the foot mark tenths of a second.
 */
export function spectrogram(sound: Sound): Uint8Array {
  const pixels = new Uint8Array(width * height * 3);
  const paint = (x: number, y: number, red: number, green: number, blue: number) => pixels.set([red, green, blue], (y * width + x) * 3);
  const { samples, seconds } = sound;
  for (let x = 0; x < width; x++) {
    const start = Math.floor((x / width) * samples.length);
    const stretch = samples.subarray(start, Math.max(start + 1, Math.floor(((x + 1) / width) * samples.length)));
    const middle = waveHeight / 2;
    const top = Math.round(middle - Math.max(...stretch) * (middle - 1));
    const bottom = Math.round(middle - Math.min(...stretch) * (middle - 1));
    for (let y = top; y <= bottom; y++) paint(x, y, 120, 220, 255);

    const levels = spectrum(samples, start);
    for (let y = waveHeight; y < height; y++) {
      const pitch = highest * (lowest / highest) ** ((y - waveHeight) / (height - waveHeight));
      const heat = Math.min(1, Math.max(0, 1 + levels[Math.round((pitch / sampleRate) * windowLength)] / 80));
      paint(x, y, 255 * Math.min(1, heat * 1.6), 255 * Math.max(0, heat * 1.8 - 0.8), 255 * Math.abs(Math.sin(heat * 4)) * 0.6);
    }
    for (const pitch of [100, 1000, 10000]) {
      const y = waveHeight + Math.round((Math.log(highest / pitch) / Math.log(highest / lowest)) * (height - waveHeight));
      if (x % 8 < 2) paint(x, y, 255, 255, 255);
    }
  }
  for (let tenth = 1; tenth < seconds * 10; tenth++) {
    const x = Math.floor((tenth / 10 / seconds) * width);
    for (let y = height - (tenth % 10 ? 8 : 24); y < height; y++) paint(x, y, 255, 255, 255);
  }
  return png(pixels);
}

/** Decibels of each pitch around one moment; 0 is a full-scale tone. */
function spectrum(samples: Float32Array, middle: number): Float32Array {
  const real = new Float32Array(windowLength);
  const imaginary = new Float32Array(windowLength);
  for (let n = 0, reversed = 0; n < windowLength; n++) {
    const sample = samples[middle + n - windowLength / 2] ?? 0;
    real[reversed] = sample * (0.5 - 0.5 * Math.cos((2 * Math.PI * n) / windowLength));
    let bit = windowLength >> 1;
    while (reversed & bit) {
      reversed ^= bit;
      bit >>= 1;
    }
    reversed |= bit;
  }
  for (let half = 1; half < windowLength; half *= 2) {
    for (let k = 0; k < half; k++) {
      const cosine = Math.cos((Math.PI * k) / half);
      const sine = -Math.sin((Math.PI * k) / half);
      for (let a = k; a < windowLength; a += half * 2) {
        const b = a + half;
        const turnedReal = real[b] * cosine - imaginary[b] * sine;
        const turnedImaginary = real[b] * sine + imaginary[b] * cosine;
        real[b] = real[a] - turnedReal;
        imaginary[b] = imaginary[a] - turnedImaginary;
        real[a] += turnedReal;
        imaginary[a] += turnedImaginary;
      }
    }
  }
  return real.map((value, n) => 20 * Math.log10((Math.hypot(value, imaginary[n]) * 4) / windowLength + 1e-9));
}

function png(pixels: Uint8Array): Uint8Array {
  const rows = Buffer.alloc((width * 3 + 1) * height);
  for (let y = 0; y < height; y++) rows.set(pixels.subarray(y * width * 3, (y + 1) * width * 3), y * (width * 3 + 1) + 1);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 2, 0, 0, 0], 8);
  const chunk = (type: string, data: Uint8Array) => {
    const body = Buffer.concat([Buffer.from(type), data]);
    const frame = Buffer.alloc(8);
    frame.writeUInt32BE(data.length, 0);
    frame.writeUInt32BE(crc32(body), 4);
    return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
  };
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([signature, chunk('IHDR', header), chunk('IDAT', deflateSync(rows)), chunk('IEND', Buffer.alloc(0))]);
}
