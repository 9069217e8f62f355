import type { FileSystem } from 'engine/mini/host';
import type { MiniRuntime } from '../runtimes';
import { real } from './bare';

export type Bytes = Uint8Array<ArrayBuffer>;

export const userFolder = 'file://usr';

/** The phone's files: those of the packages that are loaded, downloads, and the game's own folder. */
export class Disk {
  readonly files: Map<string, Bytes>;
  /** Bytes that the game's folder may hold. */
  room = 50e6;

  constructor(
    private readonly runtime: MiniRuntime,
    kept: [string, Bytes][],
  ) {
    this.files = new Map(kept);
  }

  get kept() {
    return [...this.files].filter(([path]) => path.startsWith(userFolder));
  }

  read(path: string): Bytes {
    const bytes = this.files.get(path);
    if (!bytes) throw new Error(`no such file "${path}"`);
    return bytes;
  }

  private write(path: string, bytes: Bytes) {
    if (!path.startsWith(userFolder)) throw new Error(`permission denied, "${path}"`);
    this.read(path.slice(0, path.lastIndexOf('/') + 1));
    if (this.kept.reduce((sum, [, { length }]) => sum + length, bytes.length) > this.room) throw new Error('the storage is full');
    this.files.set(path, bytes);
  }

  get api(): FileSystem {
    return {
      mkdirSync: (folder) => {
        if (this.files.has(`${folder}/`)) throw new Error('file already exists');
        this.files.set(`${folder}/`, new Uint8Array());
      },
      readdirSync: (folder) =>
        this.runtime.atOnce('readdirSync', () =>
          [...this.files.keys()].flatMap((path) => (path.startsWith(`${folder}/`) && path.slice(folder.length + 1)) || []),
        ),
      statSync: (file) => ({ size: this.read(file).length }),
      unlinkSync: (file) => void (this.read(file) && this.files.delete(file)),
      readFileSync: (file) => real.decoder.decode(this.read(file)),
      writeFileSync: (file, text) => this.write(file, real.encoder.encode(text)),
      saveFile: this.runtime.answering('saveFile', ({ tempFilePath, filePath }: { tempFilePath: string; filePath: string }) => {
        this.write(filePath, this.read(tempFilePath));
        this.files.delete(tempFilePath);
      }),
    };
  }
}
