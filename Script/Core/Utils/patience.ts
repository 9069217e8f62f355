import { engine } from 'engine';

/** One call when somebody has waited so many seconds; while he is away from the game he does not wait. Answers with a way to call it off. */
export function afterWaiting(seconds: number, then: () => void): () => void {
  const end = engine.present + seconds * 1000;
  let timer = 0;
  const wait = (milliseconds: number) => {
    timer = engine.setTimer(look, milliseconds);
  };
  const look = () => {
    const left = end - engine.present;
    if (left > 0) wait(left);
    else then();
  };
  wait(seconds * 1000);
  return () => engine.clearTimer(timer);
}
