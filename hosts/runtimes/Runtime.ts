import type { Answers } from 'Script/Core/Platform/common/api';

/** How a call ends. A "late" one ends when it is released, which may be never. */
export type Outcome = { success: unknown } | { fail: unknown } | 'late';
/** What can be wrong with a call of a host that is too old, or ill. */
export type Fault = 'absent' | 'throwing';
type Listener = (value: never) => unknown;

/** Stands in for a host: notes every call of the game, and answers as it is told. Needs neither Node nor a page. */
export class Runtime {
  /** Calls of what the host handed out bear its name: "video.show". */
  readonly calls: { name: string; values: unknown[] }[] = [];
  /** The names of all that the game could have called so far. */
  readonly offered = new Set<string>();
  protected readonly faults = new Map<string, Fault>();
  private readonly plans = new Map<string, Outcome[]>();
  private readonly listeners = new Map<string, Listener[]>();
  private held: { name: string; answer(refusal?: Promise<never>): void }[] = [];

  /** What each call of that name was given first. */
  called<Value = Record<string, unknown>>(name: string): Value[] {
    return this.calls.filter((call) => call.name === name).map(({ values }) => values[0] as Value);
  }

  /** The next calls of that name end so, one after the other; later ones as usual. */
  steer(name: string, ...outcomes: Outcome[]): this {
    this.plans.set(name, outcomes);
    return this;
  }

  /** They succeed, or fail after all. */
  release(name: string, refusal?: { fail: unknown }): void {
    const due = this.held.filter((call) => call.name === name);
    this.held = this.held.filter((call) => call.name !== name);
    for (const { answer } of due) answer(refusal && Promise.reject(refusal.fail));
  }

  /** Tells those who have registered with the call of that name, and gives back what they return. */
  emit(name: string, value?: unknown): unknown[] {
    return (this.listeners.get(name) ?? []).map((listener) => listener(value as never));
  }

  // ---------------------------------------------------------------- what the stand-ins are built of

  /** The same object, with every call noted. */
  noted<Api extends object>(api: Api, owner = ''): Api {
    const members = Object.entries(api).flatMap(([member, value]) => {
      if (typeof value !== 'function') return [[member, value]];
      const name = owner ? `${owner}.${member}` : member;
      this.offered.add(name);
      if (this.faults.get(name) === 'absent') return [];
      const call = (...values: unknown[]) => {
        this.calls.push({ name, values });
        if (this.faults.has(name)) throw new Error(`${name} is broken`);
        return value(...values);
      };
      return [[member, call]];
    });
    return Object.fromEntries(members);
  }

  listening(name: string) {
    return (listener: Listener) => void this.listeners.set(name, [...(this.listeners.get(name) ?? []), listener]);
  }

  forgetting(name: string) {
    return (gone?: Listener) =>
      void this.listeners.set(name, this.listeners.get(name)?.filter((listener) => gone && listener !== gone) ?? []);
  }

  /** Never answers at once. `usual` gives the answer where nothing is steered, or throws the refusal. */
  promise<Answer>(name: string, usual: () => Answer = () => ({}) as Answer): Promise<Answer> {
    const outcome = this.plans.get(name)?.shift();
    if (outcome === 'late') return new Promise<void>((answer) => this.held.push({ name, answer })).then(usual);
    if (!outcome) return Promise.resolve().then(usual);
    return 'fail' in outcome ? Promise.reject(outcome.fail) : Promise.resolve(outcome.success as Answer);
  }

  /** The same for calls that answer at once. */
  atOnce<Answer>(name: string, usual: () => Answer): Answer {
    const outcome = this.plans.get(name)?.shift();
    if (!outcome || outcome === 'late') return usual();
    if ('fail' in outcome) throw outcome.fail;
    return outcome.success as Answer;
  }

  /** The same for calls that take `success` and `fail`. */
  answering<Answer, Options>(name: string, usual?: (options: Options) => Answer) {
    return (options: Options & Answers<Answer, never>) =>
      void this.promise(name, usual && (() => usual(options)))
        .then(options.success, (refusal) => options.fail?.(refusal as never))
        .then(options.complete);
  }
}
