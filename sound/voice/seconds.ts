/** How long a written sentence takes to say: the one rule that speech, subtitles and the build share. */

import { beat, rests } from './line';
import { mannerOf, type Speech } from './voices';

export const secondsOf = (text: string, voice?: Speech['voice'], mood?: Speech['mood']): number => {
  const { pace } = mannerOf({ voice, mood });
  const signs = [...text].map((sign) => rests[sign] ?? 0);
  const characters = text.match(/[\p{Script=Han}\p{L}\p{N}]/gu)?.length ?? 0;
  return (characters * beat + signs.reduce((sum, rest) => sum + rest, 0)) / pace;
};
