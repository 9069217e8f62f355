/**
 * Scenes and prefabs as plain data. `scene.tsx` is evaluated while the game is built; only this reaches the phone.
 * Positions count upwards from the parent's anchor, angles are in degrees and turn counter-clockwise.
 */
import type { RigData } from './rig-data';

export interface NodeData {
  name?: string;
  /** Hidden when false. */
  active?: boolean;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  opacity?: number;
  color?: string;
  zIndex?: number;
  components?: ComponentData[];
  children?: NodeData[];
}

/** A component by its registered class name, with its stored properties. */
export interface ComponentData {
  type: string;
  [property: string]: Value;
}

export type Value = undefined | null | boolean | number | string | Value[] | { [key: string]: Value } | Reference;

export type Reference =
  /** A node of the same scene: a path from the top ("content/btnBack"), or the first node of that name. With `component`, that component of it. */
  | { $node: string; component?: string }
  /** A picture of the scene, by name. */
  | { $frame: string }
  /** A drawing, while the scene is written; the build puts the picture's name in its place. */
  | { $drawing: string; name?: string }
  /** A movable figure of the scene, by name; while the scene is written, the figure itself. */
  | { $rig: string | RigData }
  /** A sound of the scene, by its exact clip name; '*' is a list of them all. */
  | { $clip: string };

/** A scene or prefab as it travels to the phone. */
export interface SceneData {
  name: string;
  /** A prefab has one top node, a scene any number; the canvas is among them. */
  nodes: NodeData[];
  pictures: Record<string, PictureData>;
  rigs: Record<string, RigData>;
  clips: Record<string, ClipData>;
  /** Words that come with the scene, by language code. */
  texts?: Record<string, Texts>;
  /** Where other code finds the same pictures by path: `folder` + "/" + name in that bundle. */
  shared?: { bundle: string; folder: string };
  /** Makes classes that are known only while the scene runs. */
  script?(): void;
}

/** Phrases, in groups. */
export interface Texts {
  [key: string]: string | Texts;
}

/** A region of a sheet. */
export interface PictureData {
  /** Address of the sheet; none for a card that stands in for a missing picture. */
  sheet?: string;
  /** The region, in pixels of the sheet. */
  region: [x: number, y: number, width: number, height: number];
  /** The drawing's bounding box in units, and where in it (0…1, also outside) its own 0, 0 lies, counted upwards. */
  width: number;
  height: number;
  anchorX: number;
  anchorY: number;
  /** Borders that do not stretch, in units: left, top, right, bottom. */
  insets?: [number, number, number, number];
}

/** What is known of a sound before it has loaded. */
export interface ClipData {
  seconds: number;
  /** A recipe of the sound kit, … */
  effect?: string;
  /** … or a line to speak, in the notation of the voice kit, … */
  line?: string;
  voice?: string;
  mood?: string;
  /** … or a recording, which goes before both. */
  file?: string;
  volume?: number;
  /** Music stands behind, and steps further back for what is in front: every line, and how a level ended. */
  stands?: 'behind' | 'in front';
}
