/** Pictures of levels as players see them: single frames, the sheet of all moves, and the contact sheet of several levels. */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { stillKinds, stills } from '../scenes/stills';
import { Camera, type Phone } from './camera';
import type { Film, Frame, Wish } from './page';
import { blankFrame, sheetsOfFrames, type Tile } from './sheet';

export interface Wanted extends Phone, Wish {
  /** Each level has a folder of its own in it. */
  folder: string;
}

export interface Taken {
  /** What to open. */
  files: string[];
  /** What went wrong in the browser, by level. */
  faults: Map<number, string[]>;
}

export async function takePictures(address: string, levels: number[], wanted: Wanted): Promise<Taken> {
  const only = wanted.only ?? (levels.length > 1 ? ['start', 'end'] : undefined);
  const films = new Map<number, Film>();
  const camera = await Camera.open(address, wanted);
  try {
    for (const level of levels) films.set(level, await camera.film(level, { only, after: wanted.after, outlined: wanted.outlined }));
  } finally {
    await camera.close();
  }

  const faults = new Map([...films].map(([level, film]) => [level, [...film.faults, ...lacking(film, only)]]));
  const [[level, film]] = films;
  if (levels.length === 1 && !only) return { files: await saveAll(level, film, address, wanted), faults };
  const frames = [...films].flatMap(([level, film]) => saveFrames(level, film, wanted));
  return { files: levels.length === 1 ? frames : await saveContactSheets(films, only!, wanted), faults };
}

const lacking = ({ frames, faults }: Film, only: string[] = []) =>
  faults.length ? [] : only.filter((name) => !frames.some((frame) => frame.name === name)).map((name) => `It has no frame "${name}".`);

/** Pictures of another language or size do not replace each other. */
function endingOf({ language, size, outlined }: Wanted) {
  const shape = size.join('x');
  return `-${language}${shape === '750x1334' ? '' : `-${shape}`}${outlined ? '-outline' : ''}.jpg`;
}

function save(folder: string, name: string, picture: Buffer) {
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, name), picture);
  return join(folder, name);
}

const saveSheets = (folder: string, name: string, sheets: Buffer[], wanted: Wanted) =>
  sheets.map((sheet, i) => save(folder, `${name}${i ? `_${i + 1}` : ''}${endingOf(wanted)}`, sheet));

const pictureOf = ({ picture }: Frame) => Buffer.from(picture, 'base64');

const saveFrames = (level: number, { frames }: Film, wanted: Wanted) =>
  frames.map((frame) => save(join(wanted.folder, String(level)), frame.name + endingOf(wanted), pictureOf(frame)));

async function saveAll(level: number, film: Film, address: string, wanted: Wanted): Promise<string[]> {
  if (!film.frames.length) return [];
  const folder = join(wanted.folder, String(level));
  const ending = endingOf(wanted);
  mkdirSync(folder, { recursive: true });
  // Frames of moves that the solution no longer makes.
  for (const file of readdirSync(folder)) if (file.endsWith(ending)) rmSync(join(folder, file));
  saveFrames(level, film, wanted);

  const tiles = film.frames.map((frame) => ({
    caption: `${frame.name} ${inShort(frame.move)}`,
    picture: pictureOf(frame),
    isMarked: /^(L|lost)/.test(frame.name),
  }));
  const foot: Tile[] = [];
  for (const kind of stillKinds) {
    const still = film.stills[stills[kind].file];
    if (!still) continue;
    const answer = await fetch(address + still);
    if (!answer.ok) throw new Error(`The picture "${kind}" can't be drawn.`);
    foot.push({ caption: `${kind} picture`, picture: Buffer.from(await answer.arrayBuffer()) });
  }
  const sheets = saveSheets(folder, 'sheet', await sheetsOfFrames(tiles, { most: 30, foot }), wanted);
  return [...sheets, `${join(folder, `start${ending}`)}, and so each frame of the sheet in full size, by its name`];
}

/** From `drag('cat', 'girlConnector')` to `drag cat girl`. */
const inShort = (move = '') => move.replace(/Connector|\{.*?\}|["']/g, '').replace(/[(), ]+/g, ' ');

async function saveContactSheets(films: Map<number, Film>, names: string[], wanted: Wanted): Promise<string[]> {
  const blank = await blankFrame(wanted.size);
  const tiles = [...films].flatMap(([level, { frames, faults }]) =>
    names.map((name): Tile => {
      const frame = frames.find((frame) => frame.name === name);
      const isMarked = faults.length > 0;
      return { caption: `${level} ${name}${isMarked ? ' (faults)' : ''}`, picture: frame ? pictureOf(frame) : blank, isMarked };
    }),
  );
  const levels = [...films.keys()];
  const sheets = await sheetsOfFrames(tiles, { most: 20, together: Math.min(names.length, 2) });
  return saveSheets(wanted.folder, `contact-${levels[0]}-${levels.at(-1)}`, sheets, wanted);
}
