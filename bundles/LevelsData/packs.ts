/** Levels are packed by the hundred; the first pack has no number. */
export function bundleOf(level: number): string {
  const pack = Math.floor(level / 100);
  return pack === 10 ? 'LevelRaver' : `LevelRaver${pack}`;
}
