/**
 * A figure that moves, as plain data. It is written in the space of a drawing: y counts downwards, angles turn clockwise
 * and are in degrees. The drawing kit writes it, the engine plays it.
 */
export interface RigData {
  /** Parents stand before their children. */
  bones: RigBone[];
  /** From back to front. */
  slots: RigSlot[];
  attachments: Record<string, RigAttachment>;
  /** For each skin, which attachment its slots wear; a slot that it does not name keeps its own. */
  skins?: Record<string, Record<string, string | null>>;
  animations: Record<string, RigAnimation>;
}

export interface RigBone {
  name: string;
  parent?: string;
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
}

export interface RigSlot {
  name: string;
  bone: string;
  attachment?: string;
}

/**
 * What hangs on a slot: a picture whose own 0, 0 lies at x, y from the bone, or a tube, or both: then the tube is what
 * one sees, and the picture stands in where no lines can be drawn. Pictures marked `part` belong to such a limb and are
 * left out as long as its tube is drawn.
 */
export interface RigAttachment {
  /** While a scene is written: the drawing itself. In the data that ships: the name of a picture of the scene. */
  picture?: string;
  x: number;
  y: number;
  tube?: RigTube | 'part';
}

/** A limb as one smooth line through its bones, so that no joint can gape. */
export interface RigTube {
  bones: string[];
  colour: string;
  width: number;
  /** How far beside the bones the line runs. */
  shift: number;
  /** How far along the first and the last bone it starts and ends. */
  start: number;
  end: number;
  cap: 'butt' | 'round';
  dash?: string;
}

export interface RigAnimation {
  /** In seconds. */
  duration: number;
  /** How often it plays when nobody says otherwise; 0 is for ever. */
  playTimes: number;
  /** How far the ground passes under a walker in one loop, so that its feet do not slide. */
  travel?: number;
  bones: Record<string, RigKey[]>;
  slots: Record<string, { time: number; attachment?: string }[]>;
}

/** Keys add to the bone's own values; scales multiply. Between two keys the movement swings, or runs evenly to a `linear` one. */
export interface RigKey {
  time: number;
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
  linear?: boolean;
}
