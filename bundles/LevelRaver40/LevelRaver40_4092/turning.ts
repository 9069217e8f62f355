import { isSlip } from 'Script/Core/UI/Base/tap';
import type { LevelDramaBase } from 'Script/Game/Level';
import type { TouchEvent } from 'engine';

/** How far a piece must be turned, in degrees, and where it then comes to rest: for turns to the left and to the right. */
export interface Turn {
  left: readonly [from: number, to: number, rest: number];
  right: readonly [from: number, to: number, rest: number];
}

export const upsideDown: Turn = { left: [120, 240, 180], right: [120, 240, 180] };
export const onItsSide: Turn = { left: [30, 150, 90], right: [240, 330, 270] };

/** The angle that a piece snaps to, whole turns included; none when it is not far enough round, or too far. */
export function snapped(angle: number, turn: Turn): number | undefined {
  const [from, to, rest] = angle > 0 ? turn.left : turn.right;
  const remainder = Math.abs(angle) % 360;
  if (remainder < from || remainder > to) return undefined;
  return Math.sign(angle) * (Math.floor(Math.abs(angle) / 360) * 360 + rest);
}

/**
 * A finger that goes up turns the piece to the left. Let go at the right angle it stays so; at any other it springs back. A tap
 * turns it all the way.
 */
export function turnable(level: LevelDramaBase, name: string, turn: Turn, sound: string, settled: () => void) {
  const piece = level.nodeOf(name);

  function* settle(angle: number) {
    yield 0.2;
    yield level.turnTo(piece, angle + 2, 0.1);
    yield level.turnTo(piece, angle - 2, 0.2);
    yield level.turnTo(piece, angle, 0.1);
    level.playSoundAsync('~right');
    settled();
  }
  const grasped = () => {
    piece.angle = 0;
    level.calm(piece);
    level.stopAudioAsync(sound);
    level.playSoundAsync(sound, true);
  };
  const released = (event: TouchEvent) => {
    level.stopAudioAsync(sound);
    const angle = isSlip(event) ? turn.left[2] : snapped(piece.angle, turn);
    level.turnTo(piece, event.isInterrupted ? 0 : (angle ?? 0), 0.2);
    if (event.isInterrupted || angle === undefined) return;
    piece.offOwner(level);
    level.hide(`${name}Arrow`);
    level.play(settle(angle));
  };

  piece.on('touchstart', grasped, level);
  piece.on('touchmove', ({ delta }) => (piece.angle += delta.y), level);
  piece.on('touchend', released, level);
  piece.on('touchcancel', released, level);
  level.show(`${name}Arrow`);
}
