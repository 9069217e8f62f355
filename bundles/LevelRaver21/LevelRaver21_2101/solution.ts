/*
 * Plays the level through: the sweeping comes before the first note, and `man2` is carried to the
 * stone before its note, because both refuse money until then.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  const spendOn = async (...zones: string[]) => {
    for (const zone of zones) await drag('moneyOneTouchNode', zone);
  };
  await drag('besom', 'connector1', { atOnce: true });
  await spendOn('connector1', 'connector2', 'connector3', 'connector4', 'bareGround');
  await spendOn('connector6', 'connector7', 'connector8', 'connector9');
  await drag('man2', 'connector10', { atOnce: true });
  await spendOn('connector10', 'connector11', 'connector12');
};
