/*
 * Awaits each gesture before starting the next: taps, slides and drags come first, then the
 * targets 1 to 12, with man1Touch tapped between 9 and 10.
 */
import type { Player } from 'tools/workbench';

export default async ({ tap, drag, slide }: Player) => {
  const tapAll = async (...names: string[]) => {
    for (const name of names) await tap(name);
  };
  await tapAll('curtainTouch', 'airConditionerTouch', 'sofaTouch', 'catTouch');
  await slide('cabinetTouch', 'down', 90);
  await slide('catteryTouch', 'right', 90);
  await drag('hammerDrag', 'bathtubConnector');
  await drag('scissorDrag', 'bearConnector');
  await drag('scissorDrag', 'boxConnector');
  await tapAll('1', '2', '3', '4', '5', '6', '7', '8', '9', 'man1Touch', '10', '11', '12');
};
