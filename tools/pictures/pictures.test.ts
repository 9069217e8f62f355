import { shape, swatch } from 'art';
import sharp from 'sharp';
import { describe, expect, it, vi } from 'vitest';
import { arrange } from './arrange';
import * as draw from './draw';
import { drawingOf } from './drawing';
import { measure } from './measure';
import { sheetsOf } from './sheets';

vi.mock('./draw', { spy: true });

describe('measuring', () => {
  const clip = '<clipPath id="c"><rect x="10" y="20" width="30" height="40"/></clipPath>';
  const blur = '<filter id="b" x="-1" y="-1" width="3" height="3"><feGaussianBlur stdDeviation="10"/></filter>';

  it.each([
    ['a line with its thickness', '<circle r="50" stroke="red" stroke-width="6"/>', [-53, -53, 106, 106]],
    ['only what a clip leaves', `${clip}<g clip-path="url(#c)"><rect x="-500" y="-500" width="1000" height="1000"/></g>`, [10, 20, 30, 40]],
    ['nothing transparent', '<rect width="10" height="10"/><rect width="900" height="900" opacity="0"/>', [0, 0, 10, 10]],
  ])('counts %s', async (_name, svg, [x, y, width, height]) => {
    for (const safely of [false, true]) {
      const box = (await measure(svg, safely))!;
      for (const [found, wanted] of [
        [box.x, x],
        [box.y, y],
        [box.width, width],
        [box.height, height],
      ])
        expect(Math.abs(found - wanted)).toBeLessThan(safely ? 2 : 1.1);
    }
  });

  it('counts the glow around a light', async () => {
    const box = (await measure(`${blur}<g filter="url(#b)"><rect width="40" height="40"/></g>`))!;
    expect(box.width).toBeGreaterThan(70);
    expect(box.x).toBeLessThan(-15);
  });

  it('finds no box around nothing', async () => expect(await measure('<g/>')).toBeUndefined());
});

describe('sheets', () => {
  it('hold pictures side by side', () => {
    const sizes = Array.from({ length: 200 }, (_, i) => ({ width: 20 + ((i * 37) % 180), height: 20 + ((i * 53) % 240) }));
    const sheets = arrange(sizes, 1000);
    const area = sizes.reduce((sum, { width, height }) => sum + width * height, 0);
    expect(sheets.flat()).toHaveLength(sizes.length);
    expect(sheets.length).toBeLessThanOrEqual(Math.ceil((area / 1000 ** 2) * 1.25));
    for (const places of sheets)
      for (const [i, a] of places.entries()) {
        expect(a.x + a.item.width <= 1000 && a.y + a.item.height <= 1000).toBe(true);
        const beside = (b: typeof a) =>
          a.x + a.item.width <= b.x || b.x + b.item.width <= a.x || a.y + a.item.height <= b.y || b.y + b.item.height <= a.y;
        expect(places.slice(i + 1).every(beside)).toBe(true);
      }
  });

  it('are known to be packed like a photograph', async () => {
    const side = 128;
    const picture = (pixel: (x: number, y: number) => number[]) => {
      const pixels = Array.from({ length: side ** 2 }, (_, i) => pixel(i % side, Math.floor(i / side))).flat();
      return sharp(Buffer.from(pixels), { raw: { width: side, height: side, channels: 4 } });
    };
    const smooth = () => picture((x, y) => [x * 2, y * 2, x + y, 255 - x]);
    const chequered = picture((x, y) => ((x ^ y) & 8 ? [255, 0, 0, 255] : [0, 0, 0, 0]));
    const files = await Promise.all([draw.tight(smooth()), draw.tight(chequered), draw.painted(smooth())]);
    expect(files.map((file) => draw.isMispacked(file))).toEqual([true, false, false]);
  });

  it('keep patches that are stretched over the screen clear of their soft edges', async () => {
    const box = { x: -4, y: -4, width: 8, height: 8 };
    const [{ picture, regions }] = await sheetsOf([drawingOf(swatch('#ff0000'), box), drawingOf(shape('M0 0H8', '#00ff00'), box)]);
    const [left, top, width, height] = regions[0].region;
    const around = { left: left - 1, top: top - 1, width: width + 2, height: height + 2 };
    const { isOpaque } = await sharp(await sharp(picture).extract(around).png().toBuffer()).stats();
    expect([isOpaque, regions[1].region.slice(2)]).toEqual([true, [12, 12]]);
  });

  it('show each drawing in its region, and are drawn once only', async () => {
    const square = (colour: string, size: number) =>
      drawingOf(`<rect width="${size}" height="${size}" fill="${colour}"/>`, { x: 0, y: 0, width: size, height: size });
    const drawings = [square('#ff0000', 40), square('#0000ff', 60), square('#ff0000', 40), square('#00ff00', 1000)];
    const sheets = await sheetsOf(drawings);
    expect(sheets.map(({ regions }) => regions.length).sort()).toEqual([1, 2]);
    const { picture, regions } = sheets.find(({ regions }) => regions.length === 2)!;
    const [left, top, width, height] = regions.find(({ drawing }) => drawing === drawings[1].key)!.region;
    expect([width, height]).toEqual([90, 90]);
    const { dominant } = await sharp(await sharp(picture).extract({ left, top, width, height }).png().toBuffer()).stats();
    expect(dominant.b).toBeGreaterThan(200);
    vi.clearAllMocks();
    await sheetsOf(drawings);
    for (const pen of [draw.flat, draw.tight, draw.painted]) expect(pen).not.toHaveBeenCalled();
  });
});
