/** The shapes that most movements of a level's own have. */
import type { Movement, Step } from './movements';

/** A pose, and what the face does in it. */
type Moment = Omit<Step, 'at'>;

/** To and fro between two poses, for ever. */
export const between = (duration: number, one: Moment, other: Moment, face?: string): Movement => ({
  duration,
  steps: [
    { at: 0, ...(face && { face }), ...one },
    { at: duration / 2, ...other },
    { at: duration, ...one },
  ],
});

/** The same where the second pose says only what changes. */
export const varying = (duration: number, pose: Moment, change: Moment = {}, face?: string) =>
  between(duration, pose, { ...pose, ...change }, face);

/** Plays once, and stays as it ends. */
export const onceThrough = (duration: number, ...steps: Step[]): Movement => ({ duration, steps, once: true });
