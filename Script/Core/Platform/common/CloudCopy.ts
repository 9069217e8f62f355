import { GameConfig } from 'Script/Game/Config/GameConfig';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { log } from 'engine';
import { addLevels, adopt, type CloudUserRecord, cloudFields, recordOf } from './CloudUserRecord';
import { post } from './tell';

export const cloudCollection = 'GameUser';

/** The player's document in a host's database. */
export interface CloudDocument {
  /** Nothing when the host knows of none. */
  read(): Promise<Partial<CloudUserRecord> | undefined>;
  update(fields: Partial<CloudUserRecord>): Promise<unknown>;
  /** Fails when there is one already. */
  add(record: Partial<CloudUserRecord> & { _id: string }): Promise<unknown>;
}

/** What the host says of a failure may name the document, which is the player's id. */
const failed = (what: string) => () => log.warn(`The cloud record could not be ${what}.`);

/** Keeps the player's progress for the next installation. It never takes anything from him, and is never overwritten unread. */
export class CloudCopy {
  /** The first writes wait for each other: only one may add the document. */
  private underWay: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly openid: string,
    private readonly document: CloudDocument,
  ) {}

  restore(): void {
    if (GameConfig.canCreateCloud) this.underWay = this.fetch().catch(failed('read'));
  }

  write(fields: readonly string[]): void {
    if (!GameConfig.canCreateCloud) return;
    const { backedUpData, cloudStorage } = GameUser.getInstance();
    // At once where it can: a game that is being hidden may get no further turn.
    if (backedUpData && cloudStorage) this.update(fields).catch(failed('written'));
    else this.underWay = this.underWay.then(() => this.writeFirst(fields)).catch(failed('written'));
  }

  private async update(fields: readonly string[]) {
    await this.document.update(recordOf(fields));
  }

  private async writeFirst(fields: readonly string[]) {
    if (await this.fetch()) await this.update(fields);
    else await this.document.add({ ...recordOf(cloudFields), _id: this.openid });
    Object.assign(GameUser.getInstance(), { cloudStorage: true, backedUpData: true });
  }

  /** False when no document came. That proves nothing, so the next start asks again. */
  private async fetch(): Promise<boolean> {
    const copy = await this.document.read();
    if (!copy) return false;
    const user = GameUser.getInstance();
    addLevels(copy);
    if (!user.cloudStorage) adopt(copy);
    user.cloudStorage = true;
    post(GameEvent.EVENT_GAME_LEVEL_UNLOCK_UPDATE);
    return true;
  }
}
