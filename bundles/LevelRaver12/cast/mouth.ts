import type { Person } from 'art';
import { sketch } from 'art/people/person';
import type { Extra } from 'art/rig/tailor';

/** A slot for `moveMouth`, to talk in the midst of any movement: `slots: { zui: openMouth(who) }`, and `<Figure without={['zui']}>`. */
export function openMouth(who: Person): Extra {
  const { picture = '', x, y } = sketch(who).rig.attachments['mouth.talk'];
  return { bone: 'face', svg: picture, x, y, under: 'mouth' };
}
