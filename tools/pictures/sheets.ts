import sharp from 'sharp';
import { arrange } from './arrange';
import { flat, isMispacked, isSoft, painted, rich, tight, tightest } from './draw';
import { type Drawing, hashOf, pixelsOf, largestSide as side } from './drawing';
import { kept } from './store';
import { inTurn } from './turns';

export interface Sheet {
  /** Its content's key, good as a file name. */
  key: string;
  picture: Buffer;
  regions: { drawing: string; region: [x: number, y: number, width: number, height: number] }[];
}

/** Clear pixels around each picture, so that none bleeds into its neighbour when it is drawn smaller. */
const gap = 4;

interface Place {
  drawing: Drawing;
  x: number;
  y: number;
}

export const sheetsOf = (drawings: Drawing[]): Promise<Sheet[]> => Promise.all(layOut(drawings).map(sheetOf));

/** In pixels, without drawing anything. */
export const sheetSizesOf = (drawings: Drawing[]) => layOut(drawings).map(sizeOf);

const sizeOf = (places: Place[]) => ({
  width: Math.max(...places.map(({ drawing, x }) => x + pixelsOf(drawing)[0])),
  height: Math.max(...places.map(({ drawing, y }) => y + pixelsOf(drawing)[1])),
});

/** Packs drawings onto as few sheets as they need; a painted place gets one of its own, smaller paintings share one. */
function layOut(drawings: Drawing[]): Place[][] {
  const different = [...new Map(drawings.map((drawing) => [drawing.key, drawing])).values()];
  const large = different.filter((drawing) => isLarge(pixelsOf(drawing)));
  const small = different.filter((drawing) => !large.includes(drawing));
  const alone = large.map((drawing) => [{ drawing, x: 0, y: 0 }]);
  const together = [small.filter(isPainting), small.filter((drawing) => !isPainting(drawing))].flatMap((group) =>
    arrange(
      group.map((drawing) => ({ drawing, width: pixelsOf(drawing)[0] + gap, height: pixelsOf(drawing)[1] + gap })),
      side,
    ).map((places) => places.map(({ item, x, y }) => ({ drawing: item.drawing, x, y }))),
  );
  return [...alone, ...together];
}

/** A window into a painted place, which would pack badly with few colours. */
const isPainting = (drawing: Drawing) => isSoft(drawing) && pixelsOf(drawing)[0] * pixelsOf(drawing)[1] >= 200 * 1000;

const isLarge = ([width, height]: [number, number]) => width * height >= 700 * 1000 || Math.max(width, height) > side - gap;

async function sheetOf(places: Place[]): Promise<Sheet> {
  const regions = places.map((place) => ({ drawing: place.drawing.key, region: regionOf(place) }));
  const key = hashOf(JSON.stringify(regions));
  const quick = await kept(`${key}.webp`, () => inTurn(() => drawSheet(places)));
  const picture = isMispacked(quick) ? await kept(`${key}-tightest.webp`, () => inTurn(() => tightest(sharp(quick)))) : quick;
  return { key, picture, regions };
}

/** A patch of colour may be stretched over the screen, where its outermost pixels would fade into the clear ones beside them. */
function regionOf({ drawing, x, y }: Place): Sheet['regions'][number]['region'] {
  const [width, height] = pixelsOf(drawing);
  return isPatch(drawing) && Math.min(width, height) > 2 ? [x + 1, y + 1, width - 2, height - 2] : [x, y, width, height];
}

const isPatch = ({ svg, box: { x, y, width, height } }: Drawing) =>
  svg.startsWith(`<rect x="${x}" y="${y}" width="${width}" height="${height}" fill=`) && svg.indexOf('<', 1) === -1;

async function drawSheet(places: Place[]): Promise<Buffer> {
  const areSoft = places.every(({ drawing }) => isPainting(drawing));
  const pieces = await Promise.all(
    places.map(async ({ drawing, x, y }) => ({ input: await (areSoft ? rich : flat)(drawing), left: x, top: y })),
  );
  const clear = sharp({ create: { ...sizeOf(places), channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } } });
  return (areSoft ? painted : tight)(clear.composite(pieces));
}
