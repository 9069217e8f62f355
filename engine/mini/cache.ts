import { log } from '../log/log';
import { answerOf } from './answer';
import type { FileSystem } from './host';

const ledger = 'ledger.json';

/** Downloaded files that outlast the visit. When room runs out, those go that were used longest ago. */
export class Cache {
  /** Bytes by name; the one used last stands last. */
  private sizes = new Map<string, number>();

  constructor(
    private readonly disk: FileSystem,
    private readonly folder: string,
    /** Bytes; the host that gives least gives 50 MB. */
    private readonly room = 40e6,
  ) {
    quietly(() => disk.mkdirSync(folder));
    // Some of OPPO's phones list nothing. Then what is noted counts.
    const listed = quietly(() => disk.readdirSync(folder));
    const there = new Set(listed);
    // The host may have thrown files away, and the game may have ended between saving one and noting it.
    quietly(() => {
      const noted: [string, number][] = JSON.parse(disk.readFileSync(this.pathOf(ledger), 'utf8'));
      this.sizes = new Map(noted.filter(([name]) => !listed || there.has(name)));
    });
    for (const name of there) if (name !== ledger && !this.sizes.has(name)) this.drop(name);
  }

  find(name: string): string | undefined {
    const size = this.sizes.get(name);
    if (size === undefined) return undefined;
    this.sizes.delete(name);
    this.sizes.set(name, size);
    return this.pathOf(name);
  }

  /** Whether it could be kept. */
  async keep(name: string, tempFilePath: string): Promise<boolean> {
    try {
      const { size } = this.disk.statSync(tempFilePath);
      await answerOf('saveFile', (answers) => {
        this.disk.saveFile({ tempFilePath, filePath: this.pathOf(name), ...answers });
      });
      this.shrinkTo(this.room - size);
      this.sizes.set(name, size);
      return true;
    } catch (error) {
      log.warn(`"${name}" can't be kept:`, error);
      // The phone has less room than it should; the next file may fit then.
      this.shrinkTo(this.bytes * 0.9);
      return false;
    } finally {
      this.note();
    }
  }

  drop(name: string) {
    this.sizes.delete(name);
    quietly(() => this.disk.unlinkSync(this.pathOf(name)));
  }

  clear() {
    for (const name of [...this.sizes.keys()]) this.drop(name);
  }

  /** Writes down the order of use. */
  note() {
    quietly(() => this.disk.writeFileSync(this.pathOf(ledger), JSON.stringify([...this.sizes]), 'utf8'));
  }

  private get bytes() {
    return [...this.sizes.values()].reduce((sum, size) => sum + size, 0);
  }

  private shrinkTo(most: number) {
    let { bytes } = this;
    for (const [name, size] of this.sizes) {
      if (bytes <= most) return;
      this.drop(name);
      bytes -= size;
    }
  }

  private pathOf = (name: string) => `${this.folder}/${name}`;
}

/** A folder that is there already, a file that is gone, a full disk: the game goes on with less kept. */
function quietly<Result>(work: () => Result): Result | undefined {
  try {
    return work();
  } catch {
    return undefined;
  }
}
