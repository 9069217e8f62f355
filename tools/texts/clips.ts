import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ClipData } from 'jsx';
import type { LevelTexts, Line } from 'languages';
import { effectSeconds, names, secondsOf } from 'sound';
import { spoken } from 'tools/sounds/pinyin';
import { recordingOf } from 'tools/sounds/recordings';
import { linesOf } from './phrases';
import { borrowedTexts, levelFiles, textsOf } from './sources';
import { levelTable } from './tables';

/** All that can be heard in a level, by the exact name that the scripts play: a line's is its Chinese sentence. */
export function levelClips(id: string): Record<string, ClipData> {
  const texts = textsOf(id);
  const lines = [...Object.values(linesOf(texts)), ...borrowedLines(texts)];
  const made: [name: string, clip: ClipData][] = [
    ...effectsOf(id).map((effect): [string, ClipData] => [effect, { seconds: effectSeconds(effect), effect }]),
    ...lines.map((line): [string, ClipData] => [line.zh_cn, clipOf(line)]),
  ];
  return Object.fromEntries(made.map(([name, clip]) => [name, { ...clip, ...recordingOf(name) }]));
}

const clipOf = ({ zh_cn, voice, mood }: Line): ClipData => ({
  seconds: secondsOf(zh_cn, voice, mood),
  line: spoken(zh_cn),
  ...(voice && { voice }),
  ...(mood && { mood }),
});

/** What a level borrows is heard if another level speaks it, and only read otherwise. */
function borrowedLines({ borrowed = [] }: LevelTexts): Line[] {
  return borrowed.flatMap((key) => {
    const [group, name] = key.split('.');
    const waiting = borrowedTexts()[group]?.[name];
    if (waiting) return waiting.voice ? waiting : [];
    return linesOf(textsOf(group.replace('level', '')))[name] ?? [];
  });
}

/** The sound effects that the level's script plays, by name or by the key of a caption: no list of them has to be kept. */
function effectsOf(id: string): string[] {
  const folder = dirname(levelFiles().get(id)!);
  const scripts = readdirSync(folder).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const quoted = scripts.flatMap((file) => [...readFileSync(join(folder, file), 'utf8').matchAll(/'([^'\n]+)'/g)]);
  const read = Object.values(levelTable(id, 'zh_cn')).flatMap((group) => Object.values(group).map(String));
  return [...new Set([...quoted.map(([, text]) => text), ...read])].filter((text) => Object.hasOwn(names, text));
}
