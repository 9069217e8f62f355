/**
 * thing('hammer', { size: 90, turn: 30 })      a small thing around 0, 0: to hold, drag or throw
 * piece('sofa', { colour: colours.green })     furniture and set: stands on 0, 0
 * bubble(260, 120, { tail: [-60, 90] })        a speech bubble; ring(120, 80) a drawn circle around a find
 *
 * Levels import `digits`, `hardware`, `chores` and `materials` by themselves.
 */
import { bold, type Where } from '../base';
import { buildings } from './buildings';
import { fittings } from './fittings';
import { furniture } from './furniture';
import { household } from './household';
import { outdoors } from './outdoors';
import { props } from './props';
import { vehicles } from './vehicles';

export { bubble, ring } from './bubbles';
export { type ThingName, thing, thingNames } from './small';

const pieces = { ...furniture, ...household, ...buildings, ...outdoors, ...vehicles, ...props, ...fittings };
export type PieceName = keyof typeof pieces;
export const pieceNames = Object.keys(pieces) as PieceName[];

export const piece = (name: PieceName, { colour, ...where }: Where & { colour?: string } = {}) => bold(pieces[name](colour), where);
