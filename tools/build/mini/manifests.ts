/** What each host's own tool wants to find in a package. */
import { GameConfig } from 'Script/Game/Config/GameConfig';
import sharp from 'sharp';
import type { Settings } from '../settings';

export type MiniGameHost = 'wx' | 'tt' | 'ks' | 'oppo';

interface Form {
  /** The script that the host runs, in the package and in each subpackage. */
  script: string;
  /** All code in one file, for a host whose `require` may hand nothing back. */
  isOneFile?: boolean;
  /** By name; what is no Buffer is written as JSON. */
  files(subpackages: { name: string; root: string }[], settings: Settings): Promise<Record<string, object>>;
}

const game = { deviceOrientation: 'portrait', showStatusBar: false };

/** The scripts are lowered and made small already. */
const project = (appid?: string) => ({ appid, projectname: 'trick-theatre', setting: { es6: false, minified: false, urlCheck: true } });

export const forms: Record<MiniGameHost, Form> = {
  wx: {
    script: 'game.js',
    files: async (subpackages, settings) => ({
      'game.json': { ...game, subpackages },
      'project.config.json': { ...project(settings.VITE_WX_APP_ID), compileType: 'game' },
    }),
  },
  tt: {
    script: 'game.js',
    files: async (subPackages, settings) => ({
      'game.json': { ...game, subPackages },
      'project.config.json': project(settings.VITE_TT_APP_ID),
    }),
  },
  ks: {
    script: 'game.js',
    files: async (subpackages, settings) => ({
      'game.json': { ...game, subpackages },
      'project.config.json': project(settings.VITE_KS_APP_ID),
    }),
  },
  oppo: {
    script: 'main.js',
    isOneFile: true,
    files: async (subpackages, settings) => ({
      'logo.png': await sharp('icon.svg', { density: 300 }).resize(192, 192).png().toBuffer(),
      'manifest.json': {
        package: settings.VITE_OPPO_PACKAGE,
        name: '歪招小剧场',
        icon: '/logo.png',
        versionName: GameConfig.version,
        // Grows with every version.
        versionCode: GameConfig.version.split('.').reduce((code, part) => code * 1000 + Number(part), 0),
        minPlatformVersion: 1060,
        orientation: 'portrait',
        subpackages,
      },
    }),
  },
};
