import type { LevelBase } from 'Script/Game/Level/base/LevelBase';

// biome-ignore lint/suspicious/noExplicitAny: the language asks for exactly this of a class that is extended by a function
export type Extendable<Level = LevelBase> = abstract new (...nothing: any[]) => Level;
