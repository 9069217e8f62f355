import { assets, engine } from 'engine';

/**
 * One call when somebody has waited in vain for so many seconds: while he is away from the game he does not wait, and what still
 * comes, however slowly, is not in vain. Answers with a way to call it off.
 */
export function afterWaiting(seconds: number, then: () => void): () => void {
  const start = engine.present;
  let timer = 0;
  const wait = (milliseconds: number) => {
    timer = engine.setTimer(look, milliseconds);
  };
  const look = () => {
    const left = Math.max(start, assets.lastSign) + seconds * 1000 - engine.present;
    if (left > 0) wait(left);
    else then();
  };
  wait(seconds * 1000);
  return () => engine.clearTimer(timer);
}
