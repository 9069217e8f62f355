/** Each top-level folder has one job, and knows only those that it needs. */
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { expect, it } from 'vitest';

/** The first that fits a file holds. What stands behind `types` may be imported as types only; a room always knows itself. */
const rooms: { files: RegExp; may: RegExp; types?: RegExp }[] = [
  { files: /\.(test\.tsx?|d\.ts)$|^tools\/|^hosts\//, may: /./ },
  { files: /^(jsx|sound|languages)\//, may: /^$/ },
  { files: /^art\//, may: /^(jsx|@iconify-json)(\/|$)/ },
  { files: /^engine\/pixi\//, may: /^pixi\.js(\/|$)/, types: /^jsx$/ },
  { files: /^engine\/drawing\//, may: /^earcut$/ },
  { files: /^engine\/physics\//, may: /^planck$/ },
  { files: /^engine\/web\//, may: /^sound(\/|$)/, types: /^jsx$/ },
  { files: /^engine\/mini\//, may: /^core-js\//, types: /^jsx$/ },
  { files: /^engine\//, may: /^$/, types: /^jsx$/ },
  // Elements that scenes are written with.
  { files: /^Script\/.*\/scene\//, may: /^(art|jsx|engine\/scene)(\/|$)/, types: /./ },
  // The page speaks before the game is there.
  { files: /^Script\/page\.ts$/, may: /^(engine|languages)(\/|$)/ },
  // Hosts keep the game's progress and ask its switches.
  { files: /^Script\/Core\/Platform\//, may: /^(engine|Script\/Game)(\/|$)/ },
  { files: /^Script\/Core\//, may: /^(engine|sound|virtual:.*)(\/|$)/, types: /^(jsx|languages)$/ },
  { files: /^Script\//, may: /^(engine|sound|virtual:.*|Script\/Core)(\/|$)/, types: /^(jsx|languages)$/ },
  // The script of a screen or level gets its pictures as data; what lies beside it is there to draw and describe.
  { files: /^bundles\/(.*\/)?([^/]+)\/\2\.ts$/, may: /^(engine|sound|Script|languages)(\/|$)/, types: /^jsx$/ },
  { files: /^bundles\//, may: /^(art|engine|jsx|languages|Script|sound|virtual:levels)(\/|$)/, types: /^tools\/workbench$/ },
];

const folders = ['art', 'bundles', 'engine', 'hosts', 'jsx', 'languages', 'Script', 'sound', 'tools'];
const files = folders.flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`));
const imports = /^(?:import|export)\s+(type\s)?(?:[^'"`;]*?\sfrom\s+)?'([^']+)'|import\('([^']+)'\)/gm;

/** The framework is a room of its own, which the game is built on. */
const roomOf = (path: string) => /^(Script\/(Core|Game)|[^/]+)\//.exec(path)![0];

/** The folder of the level that a path lies in. */
const levelOf = (path: string) => /^bundles\/LevelRaver\d*\/LevelRaver\d*_\d+/.exec(path)?.[0];

function* strangersIn(file: string) {
  const room = rooms.find(({ files }) => files.test(file))!;
  for (const [statement, type, named, later] of readFileSync(file, 'utf8').matchAll(imports)) {
    const path = named ?? later;
    const target = path.startsWith('.') ? relative('.', join(file, '..', path)) : path;
    // What two levels need belongs to the kit, or to their chapter.
    if (levelOf(file) && levelOf(target) && levelOf(file) !== levelOf(target)) yield `${file}: "${path}" is another level's`;
    if (`${target}/`.startsWith(roomOf(file))) continue;
    if (!room.may.test(target) && !(type && room.types?.test(target))) yield `${file}: ${statement.replace(/\s+/g, ' ')}`;
    else if (path.startsWith('.')) yield `${file}: "${path}" leaves its folder; call it "${target}"`;
  }
}

it('nobody reaches into a room that is none of its business', () => {
  const scripts = files.filter((file) => /\.tsx?$/.test(file) && !file.includes('node_modules'));
  expect(scripts.flatMap((file) => [...strangersIn(file)])).toEqual([]);
});
