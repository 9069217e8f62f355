import type { RigBone, RigData } from 'jsx';
import type { SpriteFrame } from '../assets/assets';
import { type BoneState, Pose, wornAt } from './pose';
import { type Movement, type RigTable, tableOf } from './rig-table';

/** One figure as it stands: its bones and slots with what scripts have changed on them, and the moment it shows. */
export class Figure {
  readonly slots: readonly FigureSlot[];
  readonly bones: readonly FigureBone[];
  readonly table: RigTable;
  /** The moment shown; without a movement the figure stands in its own pose. */
  movement: Movement | undefined;
  time = 0;
  private readonly posed: Pose;

  constructor(readonly data: RigData) {
    this.table = tableOf(data);
    this.bones = data.bones.map((bone) => new Bone(bone));
    this.slots = data.slots.map(({ name, bone, attachment }, i) => new FigureSlot(this, i, name, bone, attachment ?? null));
    this.posed = new Pose(this.table);
  }

  /** Its attachments replace the present ones, cleared ones included; the slots it does not name wear their own again. */
  setSkin(name: string): boolean {
    const skin = this.data.skins?.[name];
    if (!skin) return false;
    this.slots.forEach((slot, i) => {
      if (Object.hasOwn(skin, slot.name)) slot.dress(skin[slot.name]);
      else slot.own = this.data.slots[i].attachment ?? null;
    });
    return true;
  }

  /** Where the bones are now; the same object each time. */
  pose(): Pose {
    this.posed.set(this.bones, this.movement, this.time);
    return this.posed;
  }
}

export interface FigureBone extends BoneState {
  readonly name: string;
}

/** All are made alike, whatever their data leaves out: the frames of all figures take half the time. */
class Bone implements FigureBone {
  active = true;
  readonly name: string;
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;

  constructor({ name, x, y, rotation, scaleX, scaleY }: RigBone) {
    this.name = name;
    this.x = x;
    this.y = y;
    this.rotation = rotation;
    this.scaleX = scaleX;
    this.scaleY = scaleY;
  }
}

/** What scripts set lies over the animation and holds until they, or a skin, change it. */
export class FigureSlot {
  alpha = 1;
  /** A picture from elsewhere in place of the attachment's. */
  frame: SpriteFrame | null = null;
  private chosen: string | null | undefined;
  private cleared: string | null = null;

  constructor(
    private readonly figure: Figure,
    private readonly index: number,
    readonly name: string,
    readonly boneName: string,
    /** By the skin, or by the figure itself. */
    public own: string | null,
  ) {}

  get attachment(): string | null {
    if (this.chosen !== undefined) return this.chosen;
    const worn = wornAt(this.figure.movement, this.index, this.figure.time);
    return worn === undefined ? this.own : worn;
  }

  set attachment(name: string | null) {
    if (name === null) {
      if (this.chosen !== null) this.cleared = this.attachment;
      this.chosen = null;
    } else {
      // Whoever puts back what was taken off wants it as it was: a mouth goes on talking.
      this.chosen = this.chosen === null && name === this.cleared ? undefined : name;
    }
  }

  dress(attachment: string | null) {
    this.own = attachment;
    this.chosen = undefined;
    this.frame = null;
  }
}
