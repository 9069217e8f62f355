import type { GameType } from '../Config/GameConfig';

/**
 * A level of the catalogue. There is one object for each level: flags and hints that the running game adds are seen by
 * all. The words are Simplified Chinese, for analytics and search; screens show the phrases "level<id>.…" instead.
 */
export interface LevelRecord {
  id: number;
  name: string;
  /** The bundle of its pack. Its scene is named by this, an underscore and the id. */
  bundle: string;
  target: string;
  winText: string;
  type: GameType[];
  /** Help step by step; a level with it has no tip and answer to buy. */
  tipsTextList?: string[];
  /** One hint, given before the answer. */
  tipsText?: string;
  answerText?: string;
  /** The answer is a picture; the answer text is its caption. */
  isShowAnswerImg?: boolean;
  /** The player is warned before it starts. */
  isTerror?: boolean;
  isHot?: boolean;
  isNew?: boolean;
  /** Reveals no more hints than this. */
  stepTipsMax?: number;
}

/** The levels that can be played now: all but the banned. The level manager keeps it up to date. */
export const playableLevels = new Map<number, LevelRecord>();
