import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ClipData } from 'jsx';
import type { Line } from 'languages';
import { effectClip, hasEffect, secondsOf } from 'sound';
import { spoken } from 'tools/sounds/pinyin';
import { recordingOf } from 'tools/sounds/recordings';
import { borrow } from './borrowed';
import { linesOf } from './phrases';
import { levelFiles, textsOf } from './sources';

/** All that can be heard in a level, by the exact name that the scripts play: a line's is its Chinese sentence. */
export function levelClips(id: string): Record<string, ClipData> {
  const texts = textsOf(id);
  // Where a level repeats a line that it borrows, its own speaker says it.
  const lines = [...(texts.borrowed ?? []).flatMap((key) => borrow(key).line ?? []), ...Object.values(linesOf(texts))];
  const made: [name: string, clip: ClipData][] = [
    ...noisesOf(id).map((noise): [string, ClipData] => [`~${noise}`, effectClip(noise)]),
    ...lines.map((line): [string, ClipData] => [line.zh_cn, clipOf(line)]),
  ];
  return Object.fromEntries(made.map(([name, clip]) => [name, { ...clip, ...recordingOf(clip.effect ?? name) }]));
}

const clipOf = ({ zh_cn, voice, mood, said }: Line): ClipData => ({
  seconds: secondsOf(zh_cn, voice, mood),
  line: spoken(zh_cn, said),
  ...(voice && { voice }),
  ...(mood && { mood }),
});

/** What the level's scripts name by a word of the sound kit: '~snore'. */
function noisesOf(id: string): string[] {
  const folder = dirname(levelFiles().get(id)!);
  const scripts = readdirSync(folder).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const named = scripts.flatMap((file) => [...readFileSync(join(folder, file), 'utf8').matchAll(/'~(\w+)'/g)]);
  return [...new Set(named.map(([, noise]) => noise))].filter(hasEffect);
}
