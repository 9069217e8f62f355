import type { Answers } from 'Script/Core/Platform/common/api';
import type { MiniHost } from 'engine/mini/host';
import type { MiniRuntime } from '../runtimes';
import { missingBuiltIns, real, strip } from './bare';
import { browserNames } from './browser-names';
import { type Bytes, Disk, userFolder } from './disk';
import { Graphics } from './graphics';
import { network } from './network';
import type { Probe } from './probe';
import { type Device, type HostName, menuOn, type Profile, profiles } from './profiles';
import { Scripts } from './scripts';
import { Speakers } from './speakers';
import { Time } from './time';

/** What outlasts a restart. */
export interface Memory {
  storage: [string, unknown][];
  files: [string, Bytes][];
}

export interface Setup {
  host: HostName;
  device: Device;
  /** Where the package is served, and what it holds. */
  address: string;
  files: string[];
  /** The registered domains, and where they really are. */
  domains: Record<string, string>;
  memory?: Memory;
}

/** A host on a phone, inside a worker: the stand-in of `runtimes/`, and all that a built package needs around it. */
export class Handset {
  /** Exceptions, and errors in the console. */
  readonly errors: string[] = [];
  readonly runtime: MiniRuntime;
  private readonly profile: Profile;
  private readonly time = new Time((error) => this.blame(error));
  private readonly disk: Disk;
  private readonly graphics: Graphics;
  private readonly speakers: Speakers;
  private readonly scripts: Scripts;
  private readonly fingers = new Map<number, object>();
  private isLifting = false;
  /** Seconds that each subpackage takes, of which the game is told nothing. */
  private delay = 0;
  /** The last call for each. */
  private readonly orders = new Map<string, object>();

  constructor(private readonly setup: Setup) {
    this.profile = profiles[setup.host];
    this.runtime = new this.profile.Runtime();
    for (const [key, value] of setup.memory?.storage ?? []) this.runtime.storage.set(key, value);
    this.disk = new Disk(this.runtime, setup.memory?.files ?? []);
    this.graphics = new Graphics(this.profile.hasWebGL2 ? setup.device : { ...setup.device, webGL2: 'nothing' }, this.disk, this.time);
    this.speakers = new Speakers(this.disk, this.time);
    this.scripts = new Scripts(setup.address, setup.files, this.profile, this.disk, { [this.runtime.globalName]: this.runtime.api });
    real.listen('unhandledrejection', ({ reason }) => this.blame(reason));
    console.error = (...values) => void this.errors.push(values.join(' '));
  }

  async start() {
    const globals = this.furnish();
    await this.scripts.bringMain();
    strip(this.profile.lacks);
    Object.assign(real.all, this.time.globals, globals);
    this.scripts.run(this.profile.script);
    this.errors.push(...missingBuiltIns().map((name) => `Nothing fills in for "${name}".`));
  }

  // ---------------------------------------------------------------- what the test does

  /** In the longest frames that the game takes. */
  async wait(seconds: number) {
    for (let left = Math.round(seconds * 1000); left > 0; left -= 100) await this.time.frame(Math.min(left, 100));
    await this.time.rest();
  }

  touch(kind: 'Start' | 'Move' | 'End', { x, y }: { x: number; y: number }, identifier = 0) {
    const { place, isQuickGame } = this.profile;
    const finger = { identifier, [`${place}X`]: x, [`${place}Y`]: y };
    if (kind === 'End') this.fingers.delete(identifier);
    else this.fingers.set(identifier, finger);
    this.isLifting = kind === 'End';
    this.runtime.emit(isQuickGame ? `touch${kind.toLowerCase()}` : `onTouch${kind}`, {
      changedTouches: [finger],
      // A quick game hears only of those that changed, once more.
      touches: isQuickGame ? [finger] : [...this.fingers.values()],
    });
    this.isLifting = false;
  }

  async screenshot() {
    this.graphics.isWatched = true;
    await this.wait(0.01);
    this.graphics.isWatched = false;
    return this.graphics.png();
  }

  interruptSound() {
    this.speakers.interrupt();
    this.runtime.emit('onAudioInterruptionEnd');
  }

  limitDisk(bytes: number) {
    this.disk.room = bytes;
  }

  slowDown(seconds: number) {
    this.delay = seconds;
  }

  // ---------------------------------------------------------------- what it may know

  get probe() {
    return real.all.probe as Probe;
  }

  faults = () => this.errors.splice(0);
  sounds = () => ({ playing: this.speakers.playing, played: this.speakers.played });
  memory = (): Memory => ({ storage: [...this.runtime.storage], files: this.disk.kept });
  /** One field of what each call of that name was given. */
  asked = (name: string, field: string) => this.runtime.called<Record<string, string>>(name).map((options) => options[field]);

  // ---------------------------------------------------------------- the host

  /** Whoever asks a second time makes it start anew, and the first call is never answered. */
  private async bring(subpackage: string) {
    const order = {};
    this.orders.set(subpackage, order);
    if (this.delay) await new Promise((done) => this.time.globals.setTimeout(done, this.delay * 1000));
    return this.orders.get(subpackage) === order ? this.time.errand(this.scripts.loadSubpackage(subpackage)) : new Promise(() => {});
  }

  private blame(error: unknown) {
    this.errors.push(error instanceof Error ? (error.stack ?? error.message) : JSON.stringify(error));
  }

  /** Completes the host's object, and answers with the other globals. */
  private furnish(): object {
    const { runtime, graphics, disk, time, profile } = this;
    const { device, domains } = this.setup;
    Object.assign(runtime.systemInfo, this.describe(device));
    const { request, downloadFile } = network(domains, profile.downloads, runtime, disk, time);
    const everywhere: Partial<MiniHost> = {
      ...this.listeners('onHide', 'onAudioInterruptionEnd', 'onKeyboardComplete'),
      ...(profile.tellsMenu && { [profile.tellsMenu]: () => menuOn(device) }),
      showKeyboard() {},
      showModal: runtime.answering('showModal', () => ({ confirm: true })),
      loadFont: graphics.loadFont,
      createInnerAudioContext: this.speakers.createInnerAudioContext,
      downloadFile,
      loadSubpackage: (options) => {
        runtime.answering('loadSubpackage', ({ name }: { name: string }) => this.bring(name))(options);
        return { onProgressUpdate: (hear) => this.delay || hear() };
      },
      getFileSystemManager: () => disk.api,
      env: { USER_DATA_PATH: userFolder },
    };
    const elsewhereInWindow: Partial<MiniHost> = {
      ...this.listeners('onTouchStart', 'onTouchMove', 'onTouchEnd', 'onTouchCancel'),
      createCanvas: graphics.createCanvas,
      createImage: graphics.createImage,
      request,
      getStorageInfoSync: () => ({ keys: [...runtime.storage.keys()] }),
      removeStorageSync: (key) => void runtime.storage.delete(key),
    };
    Object.assign(runtime.api, runtime.noted({ ...everywhere, ...(!profile.isQuickGame && elsewhereInWindow) }));
    this.refuseBesideTaps(profile.wantsTap);
    return {
      [profile.globalName]: real.all,
      ...(profile.hasNoTime && { performance: {} }),
      ...(profile.isQuickGame && browserNames(runtime, graphics, request, device)),
    };
  }

  /** A quick game's window counts in the screen's pixels, but not what it tells of the phone. */
  private describe({ width, height, notch, platform }: Device) {
    const pixelRatio = this.profile.isQuickGame ? 3 : 1;
    const [windowWidth, windowHeight, top] = [width, height, notch].map((length) => length / pixelRatio);
    const safeArea = { left: 0, top, right: windowWidth, bottom: windowHeight };
    return { platform, windowWidth, windowHeight, pixelRatio, language: 'zh_CN', safeArea };
  }

  private listeners(...names: string[]) {
    return Object.fromEntries(names.map((name) => [name, this.runtime.listening(name)]));
  }

  /** The game is to know better. */
  private refuseBesideTaps(calls: string[] = []) {
    const api = this.runtime.api as Record<string, (options?: Answers) => void>;
    for (const name of calls) {
      const call = api[name];
      api[name] = (options) => {
        if (this.isLifting) return call(options);
        this.blame(`"${name}" is called without a tap.`);
        options?.fail?.({ errMsg: `${name}:fail can only be invoked by user TAP gesture` });
      };
    }
  }
}
