import { describe, expect, it } from 'vitest';
import { CloudDatabase, Douyin, WeChat } from '../runtimes';
import { type Game, launch } from './launch';

const config = { canCreateCloud: true };
const progress = { completeLevel: [4096, 4098], unlockLevel: [4096, 4098, 7004], prompt: 2, unlockKey: 1 };
const copyIn = (database: CloudDatabase) => database.get('GameUser', 'open-login-code');

function filled() {
  const database = new CloudDatabase();
  database.add('GameUser', { _id: 'open-login-code', uuid: 'first-phone', ...progress, unlockLevelAll: { 99: { time: -1, count: 2 } } });
  return database;
}

/** Douyin writes what it is asked to; WeChat when the player leaves. */
async function save(game: Game) {
  game.platform.setCloudStorageSync(['completeLevel', 'prompt']);
  await game.stayAway(0.1);
}

describe.each([
  ['Douyin', Douyin],
  ['WeChat', WeChat],
])('%s', (_name, Host) => {
  it('brings a win to the next installation', async () => {
    const database = new CloudDatabase();
    const first = await launch(new Host(database), { config, user: { prompt: 2 } });
    await first.enter(4098);
    await first.open('GameWinPopup');
    await first.stayAway(0.1);
    expect(Object.keys(copyIn(database)!)).toHaveLength(15);

    const { user } = await launch(new Host(database), { config });
    expect(user).toMatchObject({ uuid: first.user.uuid, completeLevel: [4098], unlockLevel: first.user.unlockLevel, prompt: 2 });
  });

  it('adds an older copy to what was won here, writes the very first change, and gives nothing back that was spent', async () => {
    const database = filled();
    const open = { time: Date.now(), count: 3 };
    const game = await launch(new Host(database), { config, user: { completeLevel: [3174], unlockKey: 4, unlockLevelAll: { 99: open } } });
    expect([[...game.user.completeLevel].sort(), game.user.unlockKey, game.user.unlockLevelAll[99]]).toEqual([[3174, 4096, 4098], 4, open]);
    await save(game);
    expect(copyIn(database)?.completeLevel).toHaveLength(3);

    game.user.prompt = 0;
    game.user.setCompleteLevel(7004);
    const { user } = await launch(new Host(database), { config, storage: game.storage });
    expect([user.completeLevel.length, user.prompt]).toEqual([4, 0]);
  });

  it('never writes over a copy that it could not read', async () => {
    const database = filled();
    const refused = { fail: { errMsg: 'open-login-code: no line' } };
    const host = new Host(database).steer('cloud.get', ...Array(9).fill(refused));
    const game = await launch(host, { config, user: { completeLevel: [3174] } });
    await save(game);
    expect(copyIn(database)).toMatchObject(progress);
    host.steer('cloud.get');
    await save(game);
    expect([copyIn(database)?.completeLevel, game.user.prompt]).toEqual([expect.arrayContaining([3174, 4096, 4098]), 2]);
  });

  it('takes nothing out of the copy while the phone can not read what was won on it', async () => {
    const database = filled();
    const first = await launch(new Host(database), { config });
    await save(first);
    const { storage } = first;
    const get = storage.get.bind(storage);
    storage.get = (key) => (key === '_completeLevel' || key === '_prompt' ? undefined : get(key));
    await save(await launch(new Host(database).steer('cloud.get', { fail: {} }), { config, storage }));
    expect(copyIn(database)).toMatchObject(progress);
  });

  it('opens levels in a list that already stands, and takes nothing from a damaged copy', async () => {
    const database = filled();
    database.update('GameUser', 'open-login-code', { completeLevel: null, prompt: 'x', uuid: {}, unlockLevelAll: { 99: 5 } });
    const host = new Host(database).steer('cloud.get', 'late');
    const { player, settle, user, LevelManager } = await launch(host, { config, user: { completeLevel: [3174], prompt: 1 } });
    const cell = player.node('page0').children[1];
    database.update('GameUser', 'open-login-code', { unlockLevel: [LevelManager.getInstance().getLevelsMapByType(0)[1].id] });
    expect(cell.child('lock')?.active).toBe(true);
    host.release('cloud.get');
    await settle();
    expect([cell.child('lock')?.active, user.completeLevel, user.prompt, user.uuid.length]).toEqual([false, [3174], 1, 32]);
  });

  it('leaves the cloud alone while it is switched off', async () => {
    const host = new Host(filled());
    await save(await launch(host));
    expect(host.calls.filter(({ name }) => /^cloud\.(get|add|update)/.test(name))).toEqual([]);
  });
});
