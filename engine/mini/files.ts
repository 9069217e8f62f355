/**
 * Where the game's files come from. An address begins with its place: "core/" is the main package, "server/" the
 * resource server, and any other a subpackage.
 */
import { Downloads } from './downloads';
import type { MiniHost } from './host';
import { Subpackage } from './subpackage';

const onServer = (address: string) => /^server\/(.*)/.exec(address)?.[1];

export class Files {
  private host!: MiniHost;
  private downloads!: Downloads;
  private readonly subpackages = new Map<string, Subpackage>();

  open(host: MiniHost, server: string) {
    this.host = host;
    this.downloads = new Downloads(host, server);
  }

  subpackage(name: string): Promise<unknown> {
    return this.partCalled(name).load();
  }

  private partCalled(name: string): Subpackage {
    const part = this.subpackages.get(name) ?? new Subpackage(this.host, name);
    this.subpackages.set(name, part);
    return part;
  }

  /** A path that the host can read. */
  async pathOf(address: string, isUrgent = true): Promise<string> {
    const file = onServer(address);
    if (file) return this.downloads.fetch(file, isUrgent);
    const [place] = address.split('/');
    if (place !== 'core') await this.partCalled(place).wait();
    return address;
  }

  /** Whoever needs it later hears of a failure. */
  fetchAhead(address: string) {
    this.pathOf(address, false).catch(() => {});
  }

  /** Makes something of a file. One of which nothing can be made is not kept. */
  async use<Made>(address: string, make: (path: string) => Made | Promise<Made>): Promise<Made> {
    const path = await this.pathOf(address);
    try {
      return await make(path);
    } catch (error) {
      this.forget(address);
      throw error;
    }
  }

  json<Data>(address: string): Promise<Data> {
    return this.use(address, (path) => JSON.parse(this.host.getFileSystemManager().readFileSync(path, 'utf8')));
  }

  forget(address: string) {
    const file = onServer(address);
    if (file) this.downloads.forget(file);
  }

  clearDownloads() {
    this.downloads.clear();
  }
}

export const files = new Files();
