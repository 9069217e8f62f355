/** effect('hearts', { colour: colours.red, scale: 1.5 }) lies around 0, 0, about 150 units wide. */
import { bold, type Where } from '../base';
import { feelings } from './feelings';
import { happenings } from './happenings';

const effects = { ...feelings, ...happenings };
export type EffectName = keyof typeof effects;
export const effectNames = Object.keys(effects) as EffectName[];

export const effect = (name: EffectName, { colour, ...where }: Where & { colour?: string } = {}) => bold(effects[name](colour), where);
