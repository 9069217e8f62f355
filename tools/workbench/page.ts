/** A level in a real browser, played by its solution up to a moment of which a picture is wanted. */
import { log } from 'engine';
import { openTheatre } from 'engine/web/start';
import { asked, enter, openGame } from './game';
import { outline } from './outline';
import { play } from './solve';

export interface Workbench {
  /** Plays anew; answers with the number of moves made. */
  playTo(level: number, moment: 'start' | 'end' | number): Promise<{ moves: number; faults: string[] }>;
  /** Draws names and touch areas over the picture, or takes them away. */
  outline(shown: boolean): void;
}

declare global {
  interface Window {
    workbench?: Workbench;
  }
}

// What only tells how things go would fill the memory that is measured here.
log.level = 'warn';
await openTheatre(document.querySelector('canvas') as HTMLCanvasElement);
const player = await openGame();

window.workbench = {
  async playTo(id, moment) {
    if (moment === 'start') {
      await enter(id);
      await player.wait(0.5);
      return { moves: 0, faults: [] };
    }
    if (moment === 'end') {
      const { moves, faults } = await play(id, 'default');
      await player.wait(0.1);
      return { moves, faults: asked.outcome ? faults : [...faults, 'It has no end.'] };
    }
    await new Promise<void>((reached) => {
      const hold = (_move: string, number: number) => {
        if (number < moment) return;
        reached();
        return new Promise<void>(() => {});
      };
      // A solution that fails earlier is seen where it stands.
      void play(id, 'default', hold).then(() => reached());
    });
    return { moves: moment, faults: [] };
  },
  outline,
};
