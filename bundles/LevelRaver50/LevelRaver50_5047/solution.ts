/*
 * Plays the level twice over, one way in the default export and another in lose, awaiting each
 * move before the next. Both runs bring the rice to birdScope before dragging the bird, and tap
 * the trunk before dragging the sword.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('pack', 'waitTeamScope');
  await drag('extinguisher', 'waitTeamScope');
  await drag('silk', 'waitTeamScope');
  await drag('man4', 'stewardessScope');
  await drag('man5', 'chairScope');
  await drag('rice', 'birdScope');
  await drag('bird', 'waitTeamScope');
  await drag('wing', 'waitTeamScope');
  await tap('trunk');
  await drag('sword', 'waitTeamScope');
};

/** The stewardess leaves in her tights, and the last passenger has nothing. */
export const lose = async ({ drag, tap }: Player) => {
  await drag('man1', 'stewardessScope');
  await drag('man2', 'chairScope');
  await drag('rice', 'birdScope');
  await tap('trunk');
  for (const thing of ['pack', 'extinguisher', 'bird', 'sword', 'wing']) await drag(thing, 'waitTeamScope');
};
