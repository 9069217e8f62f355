import type { ClipData } from 'jsx';
import type { LevelTexts, Line } from 'languages';
import { effectSeconds, type Mood, type Speech, secondsOf } from 'sound';
import { spoken } from 'tools/sounds/pinyin';
import { linesOf } from './phrases';
import { borrowedTexts, textsOf } from './sources';

/** All that can be heard in a level, by the exact name that the scripts play: a line's is its Chinese sentence. */
export const levelClips = (id: string): Record<string, ClipData> => clipsOf(textsOf(id));

export function clipsOf(texts: LevelTexts): Record<string, ClipData> {
  const lines = [...Object.values(linesOf(texts)), ...borrowedLines(texts)];
  const effects = Object.entries(texts.effects ?? {});
  return {
    ...Object.fromEntries(lines.map((line) => [line.zh_cn, clipOf(line)])),
    ...Object.fromEntries(effects.map(([name, effect]) => [name, { seconds: effectSeconds(effect), effect }])),
  };
}

function clipOf({ zh_cn, spoken: sentence = zh_cn, voice, mood }: Line): ClipData {
  const seconds = secondsOf(sentence, voice as Speech['voice'], mood as Mood);
  return { seconds: Math.round(seconds * 100) / 100, line: spoken(sentence), ...(voice && { voice }), ...(mood && { mood }) };
}

/** What a level borrows is heard if another level speaks it, and only read otherwise. */
function borrowedLines({ borrowed = [] }: LevelTexts): Line[] {
  return borrowed.flatMap((key) => {
    const [group, name] = key.split('.');
    const waiting = borrowedTexts()[group]?.[name];
    if (waiting) return waiting.voice ? waiting : [];
    return linesOf(textsOf(group.replace('level', '')))[name] ?? [];
  });
}
