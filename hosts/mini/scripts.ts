import { real } from './bare';
import type { Disk } from './disk';
import type { Profile } from './profiles';

type Script = (require: (path: string) => unknown, module: { exports: object }, exports: object, host: object) => void;

/** Loads a built package as a host does: only what has been loaded can be read or required. */
export class Scripts {
  private readonly ran = new Map<string, { exports: object }>();
  private readonly roots: Record<string, string> = {};

  constructor(
    /** Where the package is served. */
    private readonly address: string,
    private readonly files: string[],
    private readonly profile: Profile,
    private readonly disk: Disk,
    /** By its name, which is no member of the global object. */
    private readonly host: object,
  ) {}

  async bringMain() {
    const manifest = await (await real.fetch(this.address + this.profile.manifest)).json();
    for (const { name, root } of manifest[this.profile.subpackagesKey]) this.roots[name] = root;
    await this.bring((file) => !Object.values(this.roots).some((root) => file.startsWith(root)));
  }

  async loadSubpackage(name: string) {
    const root = this.roots[name];
    if (!root) throw { errMsg: `no subpackage "${name}"` };
    await this.bring((file) => file.startsWith(root));
    this.run(root + this.profile.script);
  }

  run(file: string): object {
    const known = this.ran.get(file);
    if (known) return known.exports;
    this.disk.read(file);
    // The server has wrapped it as a function.
    real.importScripts(this.address + file);
    const script = real.all.wrapped as Script;
    delete real.all.wrapped;
    const module = { exports: {} };
    this.ran.set(file, module);
    const require = (path: string) => {
      const exports = this.run(resolved(file, path));
      return this.profile.isQuickGame ? undefined : exports;
    };
    script(require, module, module.exports, this.host);
    return module.exports;
  }

  private async bring(belongs: (file: string) => boolean) {
    for (const file of this.files.filter(belongs))
      this.disk.files.set(file, new Uint8Array(file.endsWith('.js') ? [] : await (await real.fetch(this.address + file)).arrayBuffer()));
  }
}

function resolved(from: string, path: string): string {
  const steps = from.split('/').slice(0, -1);
  for (const step of path.split('/')) {
    if (step === '..') steps.pop();
    else if (step !== '.') steps.push(step);
  }
  return steps.join('/');
}
