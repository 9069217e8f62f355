/**
 * The 2D engine: a tree of nodes with components, on a clock that the caller advances. It runs without a screen; drawing
 * (`engine/pixi`), sound, input and storage of a browser (`engine/web`) or of a mini-game host (`engine/mini`) plug in from outside.
 */
import './system/fill-ins';

export * from './assets/assets';
export type { BundleIndex, BundleTable } from './assets/bundle-index';
export { checkScene, type SceneRules } from './assets/check';
export { type Audio, audio, type SoundState } from './audio/audio';
export type { SoundDevice, SoundHandle } from './audio/device';
export { type Engine, engine } from './clock/clock';
export { Component, type ComponentClass, type ComponentKind, type Playing, type Story } from './component/component';
export { classByName, component, registeredName, stored, storedFieldsOf } from './component/registry';
export { Log, type LogLevel, type LogLine, log } from './log/log';
export { type Point, pointInPolygon, type Rect, rectMeetsPolygon, rectsMeet, type Size } from './node/geometry';
export { Node } from './node/node';
export { PolygonCollider, physics } from './physics/physics';
export { random, seedRandom, shuffle, trueRandom } from './random/random';
export { isFigureAt } from './rig/figure-at';
export { type Bone, Skeleton, type SkeletonEvent, type Slot, type Track } from './rig/skeleton';
export { type Stage, stage } from './stage/stage';
export type { Http, HttpAnswer, HttpRequest } from './system/http';
export { MemoryStorage, type Storage } from './system/storage';
export { type System, system } from './system/system';
export { type Input, input } from './touch/input';
export type { Ground } from './touch/one-hand';
export type { Finger, NodeEvents, NodeListener, TouchEvent, WheelEvent } from './touch/touch-event';
export { type Easing, type Goals, pauseTweens, resumeTweens, stopTweens, stopTweensByTag, Tween, tween } from './tween/tween';
export * from './view';
