import { t } from 'Script/Core/I18n/translate';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { Constant } from 'Script/Game/Data/Constant';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { Label, type Node, type Texture, tween } from 'engine';

/** A node that shows a level in the list. Until it is filled it has no id. */
export interface LevelCell extends Node {
  levelId?: number;
  isUnlock?: boolean;
}

const coverOf = (id: number) => `${GameConfig.resUrlBase}${Math.floor(id / 100)}/${id}${Constant.LEVEL_BIG_COVER_SUFFIX}`;

/** The name in the player's language. */
export const nameOf = ({ id }: LevelRecord) => t(`level${id}.name`);

/** `covered` is told of the cover when it is there. */
export function fillCell(cell: LevelCell, level: LevelRecord, isUnlock: boolean, covered: (cover: Texture) => void) {
  const { id, isNew, isHot } = level;
  cell.levelId = id;
  cell.child('label')!.getComponent(Label)!.text = nameOf(level);
  cell.child('new')!.active = !!isNew;
  cell.child('hot')!.active = !!isHot;
  // A level may be both; then the flags hang one below the other.
  if (isNew && isHot) cell.child('new')!.y -= 56;
  cell.child('complete')!.active = GameUser.getInstance().completeLevel.includes(id);
  setOpen(cell, isUnlock);
  const cover = cell.child('cover')!;
  ImageManager.getInstance().setNetWorkTexture2D(coverOf(id), cover, (_error, frame) => {
    if (!frame) return;
    covered(frame.texture);
    // It comes later than its card, and takes the curtain's place without a jolt.
    cover.opacity = 0;
    tween(cover).to(0.15, { opacity: 255 }).start();
  });
}

export function setOpen(cell: LevelCell, isUnlock: boolean) {
  cell.isUnlock = isUnlock;
  cell.child('lock')!.active = cell.child('shade')!.active = !isUnlock;
  cell.child('label')!.color = isUnlock ? '#3b1b20' : '#6b5c8c';
}
