/**
 * What `bundles/` holds, told by the names of its folders and files:
 *
 *     bundles/Hall/Hall.ts + scene.tsx                     bundle "Hall", scene "Hall"
 *     bundles/BackPopup/BackPopup.ts + prefab.tsx          bundle "BackPopup", prefab "Prefab/BackPopup"
 *     bundles/LevelTopBar/LevelTopBarDefault/prefab.tsx    bundle "LevelTopBar", prefab "Prefab/LevelTopBarDefault"
 *     bundles/LevelRaver40/LevelRaver40_4098/scene.tsx     bundle "LevelRaver40", scene "LevelRaver40_4098"
 *     bundles/LevelsData/LevelsData.ts                     runs when bundle "LevelsData" loads
 *     bundles/resources/Toast/prefab.tsx                   bundle "resources", prefab "Toast/Toast"
 *     bundles/resources/pictures.tsx, clips.ts             pictures and sounds by path
 *     bundles/resources/fonts/default.woff2                font "Font/default"
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import { type StillKind, stillKinds } from './stills';

/** A scene or prefab with the script of its component. All files count from the project's folder. */
export interface Part {
  name: string;
  file: string;
  script?: string;
  /** The level's number, when it is one. */
  level?: number;
  /** Whether its words are written. */
  texts: boolean;
  /** Pictures of it that others show. */
  stills: StillKind[];
}

export interface BundleFolder {
  name: string;
  script?: string;
  scenes: Part[];
  prefabs: Part[];
  pictures?: string;
  clips?: string;
  /** Files by path. */
  fonts?: Record<string, string>;
}

/** Whether it holds levels, which are all that such a one holds. */
export const isPack = ({ scenes }: BundleFolder) => scenes.some(({ level }) => level);

const foldersIn = (folder: string) =>
  existsSync(folder)
    ? readdirSync(folder, { withFileTypes: true })
        .filter((entry) => entry.isDirectory() && !entry.name.startsWith('.'))
        .map((entry) => entry.name)
        .sort()
    : [];

export function readBundles(root: string): BundleFolder[] {
  const there = (file: string) => (existsSync(join(root, file)) ? file : undefined);

  const fontsIn = (folder: string) =>
    existsSync(join(root, folder))
      ? readdirSync(join(root, folder)).flatMap((file) =>
          file.endsWith('.woff2') ? [[`Font/${parse(file).name}`, `${folder}/${file}`]] : [],
        )
      : [];

  const partIn = (folder: string, name: string, kind: 'scene' | 'prefab'): Part[] => {
    const file = there(`${folder}/${kind}.tsx`);
    if (!file) return [];
    const text = readFileSync(join(root, file), 'utf8');
    const number = /_(\d+)$/.exec(name)?.[1];
    return [
      {
        name: kind === 'scene' ? name : `${folder.startsWith('bundles/resources/') ? name : 'Prefab'}/${name}`,
        file,
        script: there(`${folder}/${name}.ts`),
        level: kind === 'scene' && number ? Number(number) : undefined,
        texts: !!there(`${folder}/texts.json`),
        stills: stillKinds.filter((still) => new RegExp(`^export const ${still}\\b`, 'm').test(text)),
      },
    ];
  };

  return foldersIn(join(root, 'bundles')).map((name) => {
    const folder = `bundles/${name}`;
    const places = [[folder, name], ...foldersIn(join(root, folder)).map((inner) => [`${folder}/${inner}`, inner])];
    const scenes = places.flatMap(([place, part]) => partIn(place, part, 'scene'));
    const prefabs = places.flatMap(([place, part]) => partIn(place, part, 'prefab'));
    const script = there(`${folder}/${name}.ts`);
    return {
      name,
      script: [...scenes, ...prefabs].some((part) => part.script === script) ? undefined : script,
      scenes,
      prefabs,
      pictures: there(`${folder}/pictures.tsx`),
      clips: there(`${folder}/clips.ts`),
      fonts: Object.fromEntries(fontsIn(`${folder}/fonts`)),
    };
  });
}

/** Where a level's pictures are found by path. */
export const levelFolder = (level: number) => `LevelRes/${Math.floor(level / 100)}/${level}`;
