/** What a level's pictures cost a phone: KB to fetch, MB of its memory. */

import { placeSize } from 'Script/Game/Level/scene/place';
import { existsSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { NodeData } from 'jsx';
import sharp from 'sharp';
import type { Drawing } from '../pictures/drawing';
import { type Sheet, sheetSizesOf, sheetsOf } from '../pictures/sheets';
import type { Part } from '../scenes/folders';
import type { Gallery } from '../scenes/galleries';
import { Library } from '../scenes/library';
import { type Meant, unlessMeant } from './meant';

/** Cheap phones end a page that takes much more memory, and the curtain and popups come on top. */
export const limits = {
  usual: { kb: 600, mb: 45 },
  /** For a level that pans, zooms or changes its place. */
  roomy: { kb: 850, mb: 64 },
};

export interface Weight {
  kb: number;
  mb: number;
  isRoomy: boolean;
  /** Those whose empty pixels take the most memory. */
  wasteful: { name: string; mb: number; painted: number }[];
}

/** Four bytes a pixel: phones show pictures without smaller copies. */
const megabytes = (width: number, height: number) => (width * height * 4) / 1e6;
const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);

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
  return weigh(drawings, nodes, await meantOf(part));
}

export async function meantOf({ file }: Part): Promise<Meant> {
  const solution = resolve(dirname(file), 'solution.ts');
  return (existsSync(solution) && (await import(pathToFileURL(solution).href)).meant) || {};
}

/** By the very sheets that a release will have. */
export async function weigh(named: Record<string, Drawing>, nodes: NodeData[], meant: Meant = {}): Promise<Weight> {
  const names = new Map(Object.entries(named).map(([name, { key }]) => [key, name]));
  const sheets = await sheetsOf(Object.values(named));
  const pictures = (await Promise.all(sheets.map(picturesOn))).flat();
  const empty = ({ mb, painted }: { mb: number; painted: number }) => mb * (1 - painted);
  return {
    kb: sum(sheets.map(({ picture }) => picture.length)) / 1e3,
    mb: sum(sheetSizesOf(Object.values(named)).map(({ width, height }) => megabytes(width, height))),
    isRoomy: isRoomy(nodes, meant),
    wasteful: pictures
      .sort((one, other) => empty(other) - empty(one))
      .slice(0, 3)
      .map(({ key, mb, painted }) => ({ name: names.get(key)!, mb, painted })),
  };
}

export const limitsOf = ({ isRoomy }: Pick<Weight, 'isRoomy'>) => (isRoomy ? limits.roomy : limits.usual);

/** Pictures don't tell a second place from the first by night, nor what the script will do, so the level has to say it. */
export function isRoomy(nodes: NodeData[], { secondPlace, camera }: Meant): boolean {
  const has = (wanted: (node: NodeData) => boolean, among = nodes): boolean =>
    among.some((node) => wanted(node) || has(wanted, node.children ?? []));
  const told = Object.entries({ secondPlace, camera }).filter(([, node]) => node);
  for (const [entry, node] of told)
    if (!has(({ name }) => name === node)) throw new Error(`\`meant.${entry}\`: no node is called "${node}".`);
  return told.length > 0 || has(pansOrZooms);
}

/** Only then has the background a size or a scale of its own. */
const pansOrZooms = ({ name, width, height, scaleX = 1 }: NodeData) =>
  name === 'bg' && (width !== placeSize[0] || height !== placeSize[1] || scaleX !== 1);

async function picturesOn({ picture, regions }: Sheet) {
  const { data: alpha, info } = await sharp(picture).ensureAlpha().extractChannel('alpha').raw().toBuffer({ resolveWithObject: true });
  return regions.map(({ drawing, region: [left, top, width, height] }) => {
    let painted = 0;
    for (let y = top; y < top + height; y++) for (let x = left; x < left + width; x++) if (alpha[y * info.width + x] > 2) painted++;
    return { key: drawing, mb: megabytes(width, height), painted: painted / (width * height) };
  });
}

export function weightInWords(weight: Weight): string {
  const { kb, mb, isRoomy, wasteful } = weight;
  const most = limitsOf(weight);
  const worst = wasteful.map(({ name, mb, painted }) => `${name} (${mb.toFixed(1)} MB, ${Math.round(painted * 100)} % painted)`);
  return (
    `${Math.round(kb)} of ${most.kb} KB, ${mb.toFixed(1)} of ${most.mb} MB` +
    `${isRoomy ? ' (it pans, zooms or changes its place)' : ''}\n  most wasteful: ${worst.join(', ')}`
  );
}

export function overweight(weight: Weight): string[] {
  const most = limitsOf(weight);
  const unless = weight.isRoomy ? '' : ` A second place or a camera has more room. ${unlessMeant('secondPlace')}`;
  return [
    ...(weight.kb > most.kb ? [`Its pictures take more than ${most.kb} KB: draw fewer, or give large ones a lower density.${unless}`] : []),
    ...(weight.mb > most.mb
      ? [`Its pictures take more than ${most.mb} MB: split the emptiest, or give them a lower density.${unless}`]
      : []),
  ];
}
