import type { ComponentData } from 'jsx';

/**
 * Small movements without end, written as "time value" pairs: `moving(2, { angle: '0 0, 1 8, 2 0' })`. A field of a node
 * below is called by its path: 'who.y'.
 */
export function movement(seconds: number, tracks: Record<string, string>) {
  return {
    name: 'move',
    duration: seconds,
    loop: true,
    tracks: Object.entries(tracks).map(([where, keys]) => {
      const [field, path = ''] = where.split('.').reverse();
      return { path, field, keys: keys.split(',').map((pair) => pair.trim().split(' ').map(Number)) };
    }),
  };
}

/** Moves from the moment it is first shown. */
export const moving = (...clip: Parameters<typeof movement>): ComponentData => ({
  type: 'ClipPlayer',
  clips: [movement(...clip)],
  playOnLoad: 'move',
});

/** Moves when a script says so. */
export const movable = (...clip: Parameters<typeof movement>): ComponentData => ({ type: 'ClipPlayer', clips: [movement(...clip)] });
