import { engine } from '../clock/clock';
import { frame } from '../clock/frame';
import { answerOf, patience, Silence } from './answer';
import type { Answers, MiniHost } from './host';

/** No silent host keeps a player waiting for more milliseconds. The first is the largest, and needs these for 3.7 MB at 256 kbit/s. */
const longest = 120_000;

/** What earlier ones have shown of the host and of the line. */
const known = {
  tellsProgress: false,
  /** Milliseconds that one gets where nothing is told on the way. */
  enough: longest,
};

/** A part of the package that the host brings when it is asked for; then it also runs its script. */
export class Subpackage {
  private coming: Promise<unknown> | undefined;
  /** Who has asked the host, and may have stopped waiting. */
  private readonly asked: Answers['success'][] = [];
  /** After a silence: the frame in which it was last wanted. */
  private missedIn: number | undefined;

  constructor(
    private readonly host: MiniHost,
    private readonly name: string,
  ) {}

  /** Loaders try several times, frame after frame. After a silence that is no new attempt: the player must hear of it first. */
  load(): Promise<unknown> {
    if (this.missedIn !== undefined) {
      const isNew = frame.number > this.missedIn + 1;
      if (isNew) this.coming = undefined;
      this.missedIn = isNew ? undefined : frame.number;
    }
    return this.wait();
  }

  /** For a picture or sound of it. These don't ask the host anew after a silence. */
  wait(): Promise<unknown> {
    this.coming ??= this.ask();
    return this.coming;
  }

  private ask() {
    const limit = () => (known.tellsProgress ? patience : Math.min(longest, known.enough));
    const coming = answerOf(`The subpackage "${this.name}"`, (answers) => this.order(answers), limit);
    coming.catch((error) => {
      if (!(error instanceof Silence)) this.coming = undefined;
      else {
        this.missedIn = frame.number;
        known.enough *= 2;
      }
    });
    return coming;
  }

  /** What comes late, or to an earlier call, counts as well; so none is broken off. */
  private order({ success, fail }: Answers) {
    const start = engine.present;
    this.asked.push(success);
    const arrive = (answer: unknown) => {
      this.coming = Promise.resolve();
      this.missedIn = undefined;
      known.enough = Math.max(patience, 2 * (engine.present - start));
      for (const hear of this.asked) hear(answer);
    };
    const task = this.host.loadSubpackage({ name: this.name, success: arrive, fail });
    const onProgressUpdate = (hear: () => void) =>
      task?.onProgressUpdate?.(() => {
        known.tellsProgress = true;
        hear();
      });
    return { onProgressUpdate };
  }
}
