import { effect, say, voiceNames } from 'sound';
import { recipes } from 'sound/effects';
import { spoken } from '../sounds/pinyin';
import type { Figure } from './figure';

/** As long as lines get: what is heard of longer ones is cut by the next. */
const line = spoken('祝你们早生贵子，永结同心，这个红包你们可一定要收下！');

/** Milliseconds of the processor once the engine has compiled what it runs: what else the machine does is no fault of a sound. */
function milliseconds(make: () => unknown): number {
  const runs = Array.from({ length: 7 }, () => {
    const start = process.cpuUsage();
    make();
    const { user, system } = process.cpuUsage(start);
    return (user + system) / 1000;
  });
  return Math.min(...runs);
}

function slowest(names: string[], make: (name: string) => unknown): { name: string; value: number } {
  for (const name of names) make(name);
  return names
    .map((name) => ({ name, value: milliseconds(() => make(name)) }))
    .reduce((most, one) => (one.value > most.value ? one : most));
}

export default async (): Promise<Figure[]> => {
  const sound = slowest(Object.keys(recipes), effect);
  const voice = slowest(voiceNames, (name) => say(line, { voice: name }));
  return [
    { name: `slowest effect (${sound.name})`, value: sound.value, unit: 'ms', limit: 20 },
    { name: `slowest voice (${voice.name}), a long line`, value: voice.value, unit: 'ms', limit: 60 },
  ];
};
