import { seedRandom } from 'engine/random/random';

/** What passes once passes always. `SEED=7 npx vitest` shuffles and rolls otherwise. */
seedRandom(Number(process.env.SEED ?? 1));
