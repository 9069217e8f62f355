import { PolyglotManager } from './PolyglotManager';

/** The phrase in the player's language; the key itself when there is none. */
export const t = (key: string): string => PolyglotManager.getInstance().t(key) ?? key;
