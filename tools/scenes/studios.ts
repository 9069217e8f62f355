import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Answer, Job, Jobs } from './studio';

const tools = dirname(dirname(fileURLToPath(import.meta.url)));

type Waiting = { job: Job; done: (result: never) => void; failed: (error: Error) => void };

/** Several studios work side by side; each starts with its first job and takes one at a time. */
export class Studios {
  private idle: ChildProcess[] = [];
  private busy = new Map<ChildProcess, Waiting>();
  private queue: Waiting[] = [];

  constructor(
    private readonly root: string,
    private readonly most = Math.max(1, Math.min(6, availableParallelism() - 2)),
  ) {}

  make<Kind extends keyof Jobs>(kind: Kind, file: string, call?: Job['call']): Promise<Jobs[Kind]> {
    return new Promise((done, failed) => {
      this.queue.push({ job: { kind, file: resolve(this.root, file), call, safely: false }, done, failed });
      this.next();
    });
  }

  /** What was read so far is forgotten; jobs under way are done again. */
  renew() {
    for (const studio of this.idle) studio.kill();
    this.idle = [];
    for (const [studio, waiting] of this.busy) {
      this.busy.delete(studio);
      studio.kill();
      this.queue.push(waiting);
    }
    this.next();
  }

  close() {
    const unfinished = [...this.queue, ...this.busy.values()];
    for (const studio of [...this.idle, ...this.busy.keys()]) studio.kill();
    this.queue = [];
    this.idle = [];
    this.busy.clear();
    // Whoever waits for an answer would wait for ever.
    for (const { failed } of unfinished) failed(new Error('The workshop has closed.'));
  }

  private next() {
    // Opening a studio takes longer than a dozen jobs.
    const enough = () => this.busy.size >= Math.min(this.most, 1 + this.queue.length / 12);
    while (this.queue.length && (this.idle.length || !enough())) {
      const studio = this.idle.pop() ?? this.open();
      const waiting = this.queue.shift()!;
      this.busy.set(studio, waiting);
      hold(studio, true);
      studio.send(waiting.job);
    }
  }

  private open(): ChildProcess {
    const studio = fork(join(tools, 'scenes/studio.ts'), [], { cwd: dirname(tools), execArgv: ['--import', 'tsx'] });
    studio.on('message', (answer) => this.finish(studio, answer as Answer));
    studio.on('exit', () => this.lost(studio));
    return studio;
  }

  private finish(studio: ChildProcess, answer: Answer) {
    const waiting = this.busy.get(studio);
    if (!waiting) return;
    this.busy.delete(studio);
    this.idle.push(studio);
    hold(studio, false);
    if ('error' in answer) waiting.failed(Object.assign(new Error(answer.error.message), { stack: answer.error.stack }));
    else waiting.done(answer.result as never);
    this.next();
  }

  private lost(studio: ChildProcess) {
    this.idle = this.idle.filter((other) => other !== studio);
    const waiting = this.busy.get(studio);
    if (!waiting) return;
    this.busy.delete(studio);
    if (waiting.job.safely) waiting.failed(new Error('The process that draws ended while it worked on this file.'));
    else this.queue.unshift({ ...waiting, job: { ...waiting.job, safely: true } });
    this.next();
  }
}

/** A studio that waits for work keeps nobody from ending. */
function hold(studio: ChildProcess, held: boolean) {
  if (held) studio.ref();
  else studio.unref();
  const channel = studio.channel as { ref(): void; unref(): void } | null | undefined;
  if (held) channel?.ref();
  else channel?.unref();
}
