import { answerOf } from './answer';
import { Cache } from './cache';
import type { MiniHost } from './host';

/** Douyin refuses the sixth download at a time. What is only fetched ahead leaves lines free for what is waited for. */
const lines = { all: 5, ahead: 3 };

/** Milliseconds after which the next of a level's files has been asked for. */
const rest = 400;

interface Order {
  isUrgent: boolean;
  begin(isUrgent: boolean): void;
}

/** Files of the resource server. Their names are made from their content, so a kept one is never out of date. */
export class Downloads {
  private readonly cache: Cache;
  /** Under way, or lying where the host keeps them only for this visit. */
  private readonly unkept = new Map<string, Promise<string>>();
  private readonly waiting = new Map<string, Order>();
  private running = 0;
  /** Of these, what somebody waits for. */
  private urgent = 0;

  constructor(
    private readonly host: MiniHost,
    private readonly server: string,
  ) {
    this.cache = new Cache(host.getFileSystemManager(), `${host.env.USER_DATA_PATH}/downloads`);
    host.onHide(() => this.cache.note());
  }

  /** Where the file lies on the phone. After a failure the next call tries anew. */
  fetch(file: string, isUrgent: boolean): Promise<string> {
    const kept = this.cache.find(nameOf(file));
    if (kept) return Promise.resolve(kept);
    const coming = this.unkept.get(file) ?? this.order(file);
    this.unkept.set(file, coming);
    const order = this.waiting.get(file);
    if (order && isUrgent) order.isUrgent = true;
    this.next();
    return coming;
  }

  /** For a file that turned out to be damaged or gone. */
  forget(file: string) {
    this.unkept.delete(file);
    this.cache.drop(nameOf(file));
  }

  clear() {
    this.cache.clear();
  }

  private async order(file: string): Promise<string> {
    const isUrgent = await new Promise<boolean>((begin) => this.waiting.set(file, { isUrgent: false, begin }));
    try {
      const passing = await this.download(`${this.server}/${file}`);
      if (!(await this.cache.keep(nameOf(file), passing))) return passing;
      this.unkept.delete(file);
      return this.cache.find(nameOf(file)) ?? passing;
    } catch (error) {
      this.unkept.delete(file);
      throw error;
    } finally {
      this.running--;
      if (isUrgent) setTimeout(() => this.rested(), rest);
      this.next();
    }
  }

  private rested() {
    this.urgent--;
    this.next();
  }

  private next() {
    const orders = [...this.waiting];
    for (const [file, { isUrgent, begin }] of [...orders.filter(([, one]) => one.isUrgent), ...orders.filter(([, one]) => !one.isUrgent)]) {
      if (isUrgent ? this.running >= lines.all : this.running >= lines.ahead || this.urgent > 0) return;
      this.waiting.delete(file);
      this.running++;
      if (isUrgent) this.urgent++;
      begin(isUrgent);
    }
  }

  private async download(url: string): Promise<string> {
    const { statusCode = 200, tempFilePath } = await answerOf<{ statusCode?: number; tempFilePath: string }>(url, (answers) =>
      this.host.downloadFile({ url, ...answers }),
    );
    // For a host, the server's page of regret is a file like any other.
    if (statusCode !== 200) throw new Error(`${url}: status ${statusCode}`);
    return tempFilePath;
  }
}

const nameOf = (file: string) => file.slice(file.lastIndexOf('/') + 1);
