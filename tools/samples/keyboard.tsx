import { Keyboard } from 'Script/Game/Level/scene/keyboard';

/** Hides "CAT", "DOGS" and "owl!". */
export const keyboard = { nodes: [<Keyboard rows={['CATXD', 'XX XO', ['owl!', 'X', 'X', 'S', 'G']]} />], lines: { owl: 1 } };
