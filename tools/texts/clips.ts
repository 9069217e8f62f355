import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ClipData } from 'jsx';
import type { Line } from 'languages';
import { effectClip, hasEffect, names, secondsOf } from 'sound';
import { spoken } from 'tools/sounds/pinyin';
import { recordingOf } from 'tools/sounds/recordings';
import { borrow } from './borrowed';
import { linesOf } from './phrases';
import { levelFiles, textsOf } from './sources';
import { levelTable } from './tables';

/** All that can be heard in a level, by the exact name that the scripts play: a line's is its Chinese sentence. */
export function levelClips(id: string): Record<string, ClipData> {
  const texts = textsOf(id);
  // Where a level repeats a line that it borrows, its own speaker says it.
  const lines = [...(texts.borrowed ?? []).flatMap((key) => borrow(key).line ?? []), ...Object.values(linesOf(texts))];
  const made: [name: string, clip: ClipData][] = [
    ...effectsOf(id).map((effect): [string, ClipData] => [effect, effectClip(effect)]),
    ...Object.entries(texts.sounds ?? {}).map(([name, effect]): [string, ClipData] => [name, ownSound(id, name, effect)]),
    ...lines.map((line): [string, ClipData] => [line.zh_cn, clipOf(line)]),
  ];
  return Object.fromEntries(made.map(([name, clip]) => [name, { ...clip, ...recordingOf(name) }]));
}

function ownSound(id: string, name: string, effect: string): ClipData {
  if (!hasEffect(effect)) throw new Error(`${levelFiles().get(id)}: "${name}" is to sound like "${effect}", which the sound kit lacks`);
  return effectClip(effect);
}

const clipOf = ({ zh_cn, voice, mood, said }: Line): ClipData => ({
  seconds: secondsOf(zh_cn, voice, mood),
  line: spoken(zh_cn, said),
  ...(voice && { voice }),
  ...(mood && { mood }),
});

/** The sound effects that the level's script plays, by name or by the key of a caption: no list of them has to be kept. */
function effectsOf(id: string): string[] {
  const folder = dirname(levelFiles().get(id)!);
  const scripts = readdirSync(folder).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const quoted = scripts.flatMap((file) => [...readFileSync(join(folder, file), 'utf8').matchAll(/'([^'\n]+)'/g)]);
  const read = Object.values(levelTable(id, 'zh_cn')).flatMap((group) => Object.values(group).map(String));
  return [...new Set([...quoted.map(([, text]) => text), ...read])].filter((text) => Object.hasOwn(names, text));
}
