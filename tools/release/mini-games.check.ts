/** The packages of the four mini-game hosts and their resource server, file for file as they are handed in. */

import { GameConfig } from 'Script/Game/Config/GameConfig';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { catalogue } from 'bundles/LevelsData/catalogue';
import { type Admin, start as startAdmin } from 'hosts/admin/server';
import { Phone } from 'hosts/mini/phone';
import { type Device, type HostName, iPhone, newPhone, oldPhone, profiles } from 'hosts/mini/profiles';
import { probing, Shop } from 'hosts/mini/shop';
import { adminService, pictureServer, settings } from 'hosts/tests/packages';
import { type Browser, chromium } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, it, onTestFinished } from 'vitest';
import { launching } from '../browser/setup';
import { filesIn, weigh } from '../build/mini/sizes';
import { buildPackage } from '../build/package';
import { winFirstLevel } from './first-level';
import { folder } from './folder';

/** Nobody can look into a release. This one is built like WeChat's, but with the probe, and uses the released server. */
const twinFolder = `${folder}/twin`;

let browser: Browser;
let admin: Admin;
let released: Shop;
let twin: Shop;

beforeAll(async () => {
  mkdirSync('out/release', { recursive: true });
  await buildPackage('wx', { settings, folder: twinFolder, plugins: [probing] });
  rmSync(join(twinFolder, 'server'), { recursive: true });
  [browser, admin, released, twin] = await Promise.all([
    chromium.launch(launching()),
    startAdmin(),
    Shop.open(folder),
    Shop.open(twinFolder),
  ]);
});
afterAll(() => Promise.all([browser, admin, released, twin].map((one) => one?.close())));

const installed = (shop: Shop, host: HostName, device: Device) =>
  Phone.open(browser, shop, { host, device, domains: { [pictureServer]: `${released.address}/server`, [adminService]: admin.url } });

let way: Promise<Phone['deeds']> | undefined;

/** Where and when to touch, from the start to the end of the first level. */
async function findWay() {
  const phone = await installed(twin, 'wx', oldPhone);
  await phone.start();
  await phone.handset.wait(3);
  await phone.tap('levelItem');
  await phone.begins(4096);
  await winFirstLevel(phone.find);
  await phone.sees('GameWinPopup');
  await phone.close();
  return phone.deeds;
}

const addresses = /(?:core|ui|home|offers|server)\/(?:pictures|sounds|scenes|fonts)\/\w+\.\w+/g;

describe.each(Object.keys(profiles) as HostName[])('%s', (host) => {
  it(`is small enough, with all ${catalogue.length} levels of the list and every file that they name`, () => {
    const files = filesIn(join(folder, host));
    const read = (...path: string[]) => readFileSync(join(folder, ...path), 'utf8');
    const subpackages: { name: string }[] = JSON.parse(read(host, profiles[host].manifest))[profiles[host].subpackagesKey];
    const names = subpackages.map(({ name }) => name);
    expect(() => weigh(files, names)).not.toThrow();

    const named = [...files.keys()].flatMap((file) => (file.endsWith('.js') && read(host, file).match(addresses)) || []);
    const scenes = named.filter((address) => address.startsWith('server/scenes/')).map((address) => read(address));
    const levels = scenes.map((scene) => Number(JSON.parse(scene).name.split('_').at(-1)));
    expect(levels.sort()).toEqual(catalogue.map(({ id }) => id).sort());

    const served = filesIn(join(folder, 'server'));
    const wanted = [...named, ...scenes.flatMap((scene) => scene.match(addresses) ?? [])];
    const asWebP = wanted.filter((address) => address.startsWith('server/pictures/')).map((address) => address.replace(/\w+$/, 'webp'));
    expect([...wanted, ...asWebP].filter((address) => !files.get(address) && !served.get(address.replace('server/', '')))).toEqual([]);
  });

  it('leads a new player to the first level, which is won by touch', async () => {
    const phone = await installed(released, host, oldPhone);
    onTestFinished(phone.close);
    await phone.repeat(await (way ??= findWay()));
    await sharp(await phone.screenshot()).toFile(`out/release/${host}-won.png`);
    await phone.host.hide();
    const { storage } = await phone.handset.memory();
    expect(String(storage.find(([key]) => key.endsWith('_completeLevel'))?.[1])).toContain('4096');
    expect(await phone.handset.faults()).toEqual([]);
  });
});

/** Nobody can enter one that is held back. */
const open = catalogue.filter(({ id }) => !GameConfig.defaultBanList.includes(String(id)));
const phones = [oldPhone, newPhone, oldPhone, iPhone];

it.concurrent.for(phones.map((_, i) => i))('every fourth level from place %i on begins, and is painted', async (share, { expect }) => {
  const phone = await installed(twin, 'wx', phones[share]);
  await phone.start();
  for (const { id } of open.filter((_, place) => place % phones.length === share)) {
    await phone.enter(id);
    const { entropy } = await sharp(await phone.screenshot()).stats();
    // Labels on a bare background would not pass.
    expect.soft(entropy, `level ${id}`).toBeGreaterThan(5);
    expect.soft(await phone.handset.faults(), `level ${id}`).toEqual([]);
  }
  await phone.close();
});
