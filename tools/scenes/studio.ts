/**
 * Runs scenes and other files that are written as code and travel as data. It is a process of its own: a renderer that
 * gives up ends only this, and what changed is read anew by starting another.
 */
import { pathToFileURL } from 'node:url';
import { hashOf } from '../pictures/drawing';
import { measure } from '../pictures/measure';
import { notebook } from '../pictures/store';
import { type CompiledScene, compile, type DrawnPicture, type Measure, type Written } from './compile';
import { stillPicture } from './still-picture';
import { type Still, type StillKind, stillKinds } from './stills';

/** What can be asked for, and what comes back. */
export interface Jobs {
  scene: CompiledScene & { stills: Partial<Record<StillKind, DrawnPicture>>; clips?: unknown };
  /** Drawings by path. */
  pictures: Record<string, DrawnPicture>;
  /** The default export as it is, or what a function among the exports answers. */
  data: unknown;
}

export interface Job {
  kind: keyof Jobs;
  file: string;
  call?: [name: string, ...values: unknown[]];
  /** Measure without the renderer that may end the process. */
  safely: boolean;
}

export type Answer = { result: Jobs[keyof Jobs] } | { error: { message: string; stack: string } };

interface SceneModule {
  default?: unknown;
  /** Pictures that no node shows yet. */
  pictures?: Record<string, Written>;
  clips?: unknown;
}

const boxes = notebook<Awaited<ReturnType<typeof measure>> | null>('boxes');

const work: { [Kind in keyof Jobs]: (module: SceneModule, size: Measure, call: Job['call']) => Promise<Jobs[Kind]> } = {
  async scene(module, size) {
    const stills: Jobs['scene']['stills'] = {};
    for (const kind of stillKinds) {
      const still = (module as Record<string, Still | undefined>)[kind];
      if (still) stills[kind] = stillPicture(kind, still);
    }
    return { ...(await compile(module.default, module.pictures ?? {}, size)), stills, clips: module.clips };
  },
  pictures: async (module, size) => (await compile([], (module.default ?? module.pictures) as Record<string, Written>, size)).pictures,
  data: async (module, _size, [name, ...values] = ['default']) => {
    const found = (module as Record<string, unknown>)[name];
    return typeof found === 'function' ? found(...values) : found;
  },
};

process.on('message', async ({ kind, file, call, safely }: Job) => {
  const size: Measure = async (svg) => (await boxes(hashOf(svg), async () => (await measure(svg, safely)) ?? null)) ?? undefined;
  let answer: Answer;
  try {
    const module: SceneModule = await import(pathToFileURL(file).href);
    answer = { result: await work[kind](module, size, call) };
  } catch (error) {
    const { message, stack = '' } = error as Error;
    answer = { error: { message, stack } };
  }
  process.send!(answer);
});
process.on('disconnect', () => process.exit());
