/** All that the shell asks of a mini-game host's global object. What is optional, some hosts lack. */
import type { BareCanvas } from '../pixi/bare';
import type { Sides } from '../stage/points';

export interface Answers<Answer = unknown> {
  success(answer: Answer): void;
  fail(refusal: { errMsg?: string }): void;
}

export interface DeviceInfo {
  platform?: string;
  language?: string;
  windowWidth: number;
  windowHeight: number;
  pixelRatio?: number;
  safeArea?: Partial<Sides>;
}

export interface HostImage {
  src: string;
  readonly width: number;
  readonly height: number;
  onload: (() => void) | null;
  onerror: (() => void) | null;
}

export interface HostAudio {
  src: string;
  loop: boolean;
  volume: number;
  /** Seconds. */
  startTime: number;
  play(): void;
  pause(): void;
  stop(): void;
  onEnded(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
}

export interface FileSystem {
  mkdirSync(folder: string): void;
  readdirSync(folder: string): string[];
  statSync(file: string): { size: number };
  unlinkSync(file: string): void;
  readFileSync(file: string, encoding: 'utf8'): string;
  writeFileSync(file: string, text: string, encoding: 'utf8'): void;
  saveFile(options: { tempFilePath: string; filePath: string } & Answers): void;
}

export interface Task {
  abort?(): void;
  onProgressUpdate?(listener: () => void): void;
}

export interface HostRequest extends Answers<{ statusCode: number; data: unknown }> {
  url: string;
  method: string;
  header: Record<string, string>;
  data?: string;
  dataType: 'string';
}

/** Douyin describes only the place on the screen, which is the window's there. */
export type Fingertip = { identifier: number } & ({ clientX: number; clientY: number } | { screenX: number; screenY: number });

export type TouchListener = (event: {
  changedTouches: ArrayLike<Fingertip>;
  /** All that are down. */
  touches?: ArrayLike<unknown>;
}) => void;

export interface MiniHost extends Record<`onTouch${'Start' | 'Move' | 'End' | 'Cancel'}`, (listener: TouchListener) => void> {
  getSystemInfoSync(): DeviceInfo;
  getMenuButtonBoundingClientRect?(): Sides;
  /** Douyin's name for it. */
  getMenuButtonLayout?(): Sides;
  onWindowResize?(listener: () => void): void;
  onShow(listener: () => void): void;
  onHide(listener: () => void): void;

  /** The first is the screen. */
  createCanvas(): BareCanvas;
  createImage(): HostImage;
  /** Answers with the family's name. */
  loadFont?(file: string): string | null;
  createInnerAudioContext(): HostAudio;
  onAudioInterruptionEnd?(listener: () => void): void;

  showModal?(options: { title: string; content: string; confirmText: string; showCancel: false } & Answers): void;
  showKeyboard?(options: { defaultValue: string; maxLength: number; multiple: false; confirmHold: false; confirmType: 'done' }): void;
  onKeyboardComplete?(listener: (typed: { value: string }) => void): void;

  getStorageInfoSync(): { keys: string[] };
  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;

  request(options: HostRequest): Task | undefined;
  downloadFile(options: { url: string } & Answers<{ statusCode?: number; tempFilePath: string }>): Task | undefined;
  loadSubpackage(options: { name: string } & Answers): Task | undefined;
  getFileSystemManager(): FileSystem;
  env: { USER_DATA_PATH: string };
}
