import type { MiniHost } from 'engine/mini/host';
import type { MiniRuntime } from '../runtimes';
import { missingBuiltIns, real, strip } from './bare';
import { type Bytes, Disk, userFolder } from './disk';
import { Graphics } from './graphics';
import { network, requestClass } from './network';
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
  /** Seconds that each subpackage takes, of which the game is told nothing. */
  private delay = 0;
  /** The last call for each. */
  private readonly orders = new Map<string, object>();

  constructor(private readonly setup: Setup) {
    this.profile = profiles[setup.host];
    this.runtime = new this.profile.Runtime();
    for (const [key, value] of setup.memory?.storage ?? []) this.runtime.storage.set(key, value);
    this.disk = new Disk(this.runtime, setup.memory?.files ?? []);
    this.graphics = new Graphics(setup.device, this.disk, this.time);
    this.speakers = new Speakers(this.disk, this.time);
    this.scripts = new Scripts(setup.address, setup.files, this.profile, this.disk);
    real.listen('unhandledrejection', ({ reason }) => this.blame(reason));
    console.error = (...values) => void this.errors.push(values.join(' '));
  }

  async start() {
    const globals = this.furnish();
    await this.scripts.bringMain();
    strip();
    Object.assign(real.all, this.time.globals, globals);
    this.runtime.install(real.all);
    this.scripts.run(this.profile.script);
    this.errors.push(...missingBuiltIns().map((name) => `Nothing fills in for "${name}".`));
  }

  // ---------------------------------------------------------------- what the test does

  /** In the longest frames that the game takes. */
  async wait(seconds: number) {
    for (let left = Math.round(seconds * 1000); left > 0; left -= 100) await this.time.frame(Math.min(left, 100));
    await this.time.rest();
  }

  touch(kind: 'Start' | 'Move' | 'End', { x, y }: { x: number; y: number }) {
    this.runtime.emit(`onTouch${kind}`, { changedTouches: [{ identifier: 0, clientX: x, clientY: y }] });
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
    const { width, height, notch } = device;
    const safeArea = { left: 0, top: notch, right: width, bottom: height };
    Object.assign(runtime.systemInfo, { windowWidth: width, windowHeight: height, pixelRatio: 1, language: 'zh_CN', safeArea });
    const { request, downloadFile } = network(domains, runtime, disk, time);
    const { storage } = runtime;
    const heard = 'onTouchStart onTouchMove onTouchEnd onTouchCancel onHide onAudioInterruptionEnd onKeyboardComplete'.split(' ');
    const everywhere: Partial<MiniHost> = {
      ...Object.fromEntries(heard.map((name) => [name, runtime.listening(name)])),
      ...(profile.tellsMenu && { [profile.tellsMenu]: () => menuOn(device) }),
      showKeyboard() {},
      showModal: runtime.answering('showModal', () => ({ confirm: true })),
      loadFont: graphics.loadFont,
      createInnerAudioContext: this.speakers.createInnerAudioContext,
      downloadFile,
      loadSubpackage: runtime.answering('loadSubpackage', ({ name }: { name: string }) => this.bring(name)),
      getFileSystemManager: () => disk.api,
      env: { USER_DATA_PATH: userFolder },
    };
    Object.assign(runtime.api, runtime.noted(everywhere));
    if (!profile.isQuickGame) {
      const { createCanvas, createImage } = graphics;
      const getStorageInfoSync = () => ({ keys: [...storage.keys()] });
      const removeStorageSync = (key: string) => void storage.delete(key);
      Object.assign(runtime.api, { createCanvas, createImage, request, getStorageInfoSync, removeStorageSync });
      return { GameGlobal: real.all };
    }
    return {
      window: real.all,
      __canvas: graphics.createCanvas(),
      document: { createElement: graphics.createCanvas },
      Image: new Proxy(Object, { construct: graphics.createImage }),
      XMLHttpRequest: requestClass(request),
      localStorage: {
        get length() {
          return storage.size;
        },
        key: (place: number) => [...storage.keys()][place],
        getItem: (key: string) => runtime.atOnce('getStorageSync', () => storage.get(key) ?? null),
        setItem: (key: string, value: string) => void storage.set(key, value),
        removeItem: (key: string) => void storage.delete(key),
      },
    };
  }
}
