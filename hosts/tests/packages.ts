import { rmSync } from 'node:fs';
import { buildPackage } from 'tools/build/package';
import type { Host, Settings } from 'tools/build/settings';
import { probing } from '../mini/shop';

export const pictureServer = 'https://pictures.test';
export const adminService = 'https://admin.test/api/';

/** One of each of three packs, and a second with a clock and a voice. The last stands in no list. */
export const levels = [3192, 4096, 4098, 7004, 4077];

const each = (hosts: string, name: string, value: string) => hosts.split(' ').map((host) => [`${host}_${name}`, `${value}-${host}`]);

export const settings: Settings = Object.fromEntries(
  [
    ['PICTURE_URL', `${pictureServer}/`],
    ['ADMIN_URL', adminService],
    ['RIGHTS_HOLDER', 'We'],
    ['REGISTRATION', '1'],
    ['OPPO_PACKAGE', 'com.example.theatre'],
    ...each('WEB WX TT KS OPPO IOS', 'APP_KEY', 'secret'),
    ...each('WX TT KS', 'APP_ID', 'id'),
    ...each('WX TT KS OPPO', 'VIDEO_UNIT', 'video'),
    ...['ACTIVITY', 'ADS', 'ATTRIBUTION'].map((role) => [`ANDROID_${role}_CLASS`, `app/${role}`]),
  ].map(([name, value]) => [`VITE_${name}`, value]),
);

/** As they are handed in, but for a few levels only, and with the probe. */
export async function buildAll(hosts: Host[], folder: string) {
  rmSync(folder, { recursive: true, force: true });
  for (const host of hosts) await buildPackage(host, { settings, folder, levels, isHurried: true, plugins: [probing] });
}
