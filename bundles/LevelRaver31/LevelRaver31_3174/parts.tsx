/** Both boys come in parts, because presents change them: an arm, a face. All parts of one stand on the same 0, 0. */
import { figure, type Movement, type Person, rigOf, skins } from 'art';
import { mouths } from 'art/people/features';
import { trim } from 'art/rig/tailor';
import type { RigData } from 'jsx';

export const isLook = (slot: string) => /^(eyes|brows|mouth)$/.test(slot);
export const isLeftArm = (slot: string) => /^(arm|hand)Left/.test(slot);
export const isRightArm = (slot: string) => /^(arm|hand)Right|^held/.test(slot);
/** Who stands behind a sofa, or lies in bed. */
export const isTrunk = (slot: string) => !/^(leg|foot|pelvis|skirt|coat)/.test(slot);

/** What is left of a figure that is partly hidden. */
export function only(rig: RigData, isSeen: (slot: string) => boolean) {
  const animations = Object.entries(rig.animations).map(([name, animation]) => {
    const slots = Object.entries(animation.slots).filter(([slot]) => isSeen(slot));
    return [name, { ...animation, slots: Object.fromEntries(slots) }];
  });
  return trim({ ...rig, slots: rig.slots.filter(({ name }) => isSeen(name)), animations: Object.fromEntries(animations) });
}

const looking = (look: { face?: string; eyes?: string; mouth?: string }): Movement => ({
  duration: 3.4,
  steps: [{ at: 0, ...look }, { at: 2.9, ...look, eyes: 'closed' }, { at: 3.05, eyes: '', ...look }, { at: 3.4 }],
});
const looks = {
  sad: looking({}),
  glad: looking({ face: 'happy', eyes: 'open' }),
  overjoyed: looking({ face: 'happy', eyes: 'happy' }),
  caught: looking({ face: 'shocked', eyes: 'side', mouth: 'small' }),
  smug: looking({ face: 'smug', eyes: 'half' }),
};
export type Look = keyof typeof looks;
/** Eyes, brows and mouth alone; sad is how he is drawn. */
export const faceOf = (who: Person) => only(rigOf(who, { names: looks, scale: who.scale }), isLook);

/** An open mouth, with enough skin to cover the closed one. */
export function speaking(who: Person): string {
  const skin = skins[who.skin as keyof typeof skins] ?? skins.light;
  const cover = <path d="M-42 38Q0 28 42 38Q48 78 0 80Q-48 78 -42 38Z" fill={skin} stroke="none" />;
  return figure(who, { worn: [{ name: 'own', bone: 'face', svg: cover + mouths.talk() }], only: (slot) => slot === 'own' });
}
