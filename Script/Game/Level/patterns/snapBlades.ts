import type { Story } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import type { LevelMoves } from '../base/LevelMoves';

/** "scissors" with the blades "up" and "down" leave the hand, and snap twice at this place. */
export function* snapBlades(level: LevelMoves, x: number, y: number): Story {
  level.pin('scissors');
  level.nodeOf('scissors').setPosition(x, y);
  for (let snip = 0; snip < 2; snip++) {
    level.turnTo('down', 17, 0.1);
    yield level.turnTo('up', -21, 0.1);
    level.playEffect(AudioName.scissorCut);
    level.turnTo('down', -33, 0.1);
    yield level.turnTo('up', 0, 0.1);
  }
}
