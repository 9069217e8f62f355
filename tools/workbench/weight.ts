/** What a level's pictures cost a phone: KB to fetch, MB of its memory. */
import { placeSize } from 'Script/Game/Level/scene/place';
import type { NodeData } from 'jsx';
import sharp from 'sharp';
import { pictureOf } from '../pictures/draw';
import { type Drawing, pixelsOf } from '../pictures/drawing';
import { sheetSizesOf, sheetsOf } from '../pictures/sheets';
import { kept } from '../pictures/store';
import type { Part } from '../scenes/folders';
import type { Gallery } from '../scenes/galleries';
import { Library } from '../scenes/library';

/** Cheap phones end a page that takes much more memory, and the curtain and popups come on top. */
export const limits = {
  usual: { kb: 600, mb: 45 },
  /** For a level that pans, zooms or changes its place. */
  roomy: { kb: 850, mb: 64 },
};

export interface Weight {
  kb: number;
  /** Whether the sheets were really packed. */
  isExact: boolean;
  mb: number;
  isRoomy: boolean;
  /** Those whose empty pixels take the most memory. */
  wasteful: { name: string; mb: number; painted: number }[];
}

/** Sheets weigh 7 to 12 % more than their pictures one by one, and packing them takes twenty seconds. */
const packing = 1.1;
/** So they are only packed when the guess comes this near to the limit. */
const doubt = 0.07;

/** Four bytes a pixel: phones show pictures without smaller copies. */
const megabytes = (width: number, height: number) => (width * height * 4) / 1e6;
const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);
const fileOf = (drawing: Drawing) => kept(`${drawing.key}.webp`, () => pictureOf(drawing));

export async function weighLevel(part: Part): Promise<Weight> {
  const drawings: Record<string, Drawing> = {};
  const collector: Gallery = {
    async hang(pictures) {
      for (const [name, { drawing }] of Object.entries(pictures)) drawings[name] = drawing;
      return {};
    },
  };
  const library = new Library('.', collector, false);
  const { nodes } = await library.scene(part).finally(() => library.studios.close());
  return weigh(drawings, nodes);
}

export async function weigh(named: Record<string, Drawing>, nodes: NodeData[]): Promise<Weight> {
  const different = new Map(Object.entries(named).map(([name, drawing]) => [drawing.key, { name, drawing }]));
  const pictures = await Promise.all(
    [...different.values()].map(async ({ name, drawing }) => {
      const file = await fileOf(drawing);
      return { name, drawing, bytes: file.length, mb: megabytes(...pixelsOf(drawing)), painted: await paintedShare(file) };
    }),
  );
  const drawings = pictures.map(({ drawing }) => drawing);
  const places = pictures.filter(({ drawing: { box }, painted }) => box.width >= 700 && box.height >= 1000 && painted > 0.9);
  const isRoomy = places.length > 1 || nodes.some(pansOrZooms);

  const guess = (packing * sum(pictures.map(({ bytes }) => bytes))) / 1e3;
  const isExact = Math.abs(guess / limitsOf({ isRoomy }).kb - 1) < doubt;
  const empty = ({ mb, painted }: { mb: number; painted: number }) => mb * (1 - painted);
  return {
    kb: isExact ? sum((await sheetsOf(drawings)).map(({ picture }) => picture.length)) / 1e3 : guess,
    isExact,
    mb: sum(sheetSizesOf(drawings).map(({ width, height }) => megabytes(width, height))),
    isRoomy,
    wasteful: pictures
      .sort((one, other) => empty(other) - empty(one))
      .slice(0, 3)
      .map(({ name, mb, painted }) => ({ name, mb, painted })),
  };
}

export const limitsOf = ({ isRoomy }: Pick<Weight, 'isRoomy'>) => (isRoomy ? limits.roomy : limits.usual);

function pansOrZooms({ name, width = 0, height = 0, scaleX = 1, children = [] }: NodeData): boolean {
  return name === 'bg' ? width > placeSize[0] || height > placeSize[1] || scaleX !== 1 : children.some(pansOrZooms);
}

async function paintedShare(file: Buffer): Promise<number> {
  const alpha = await sharp(file).ensureAlpha().extractChannel('alpha').raw().toBuffer();
  let painted = 0;
  for (let i = 0; i < alpha.length; i++) if (alpha[i] > 2) painted++;
  return painted / alpha.length;
}

export function weightInWords(weight: Weight): string {
  const { kb, isExact, mb, isRoomy, wasteful } = weight;
  const most = limitsOf(weight);
  const worst = wasteful.map(({ name, mb, painted }) => `${name} (${mb.toFixed(1)} MB, ${Math.round(painted * 100)} % painted)`);
  return (
    `${isExact ? '' : 'about '}${Math.round(kb)} of ${most.kb} KB, ${mb.toFixed(1)} of ${most.mb} MB` +
    `${isRoomy ? ' (it pans, zooms or changes its place)' : ''}\n  most wasteful: ${worst.join(', ')}`
  );
}

export function overweight(weight: Weight): string[] {
  const most = limitsOf(weight);
  return [
    ...(weight.kb > most.kb ? [`Its pictures take more than ${most.kb} KB: draw fewer, or give large ones a lower density.`] : []),
    ...(weight.mb > most.mb ? [`Its pictures take more than ${most.mb} MB: split the emptiest, or give them a lower density.`] : []),
  ];
}
