/** How levels help their players. Their records tell it before any level has loaded. */
import { levelFiles, readableTexts } from '../texts/sources';
import type { Part } from './folders';

export interface LevelHelp {
  /** How many hints lead through it, step by step. */
  hints?: number;
  /** It has a tip, … */
  tip?: true;
  /** … an answer in words, … */
  answer?: true;
  /** … and an answer picture. */
  picture?: true;
}

export function helpOf(levels: Part[]): Record<number, LevelHelp> {
  const files = levelFiles();
  return Object.fromEntries(
    levels.map(({ level, stills }) => {
      const { hints, tip, answer } = readableTexts(files.get(String(level))) ?? {};
      const help: LevelHelp = {
        ...(hints && { hints: hints.length }),
        ...(tip && { tip: true }),
        ...(answer && { answer: true }),
        ...(stills.includes('answer') && { picture: true }),
      };
      return [level, help];
    }),
  );
}
