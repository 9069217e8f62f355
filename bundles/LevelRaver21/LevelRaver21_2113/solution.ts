/*
 * Plays the level from the first patient to the twelfth, waiting before each cure until the
 * patient sits in the chair at full opacity.
 */
import type { Meant, Player } from 'tools/workbench';

export const meant: Meant = {
  // The lamp hangs beside the clock, where nothing covers it.
  outOfReach: ['lampClickNode'],
};

export default async ({ drag, tap, slide, until, node }: Player) => {
  /** Until this patient begins to complain. */
  const turnOf = (name: string) => until(() => node(name).parent?.name === 'handlePeople' && node(name).opacity === 255);
  // Serves the patients cured by a dragged thing. Nine and ten are nodes called answer9 and
  // answer10, so they are handled separately below.
  const give = async (number: number) => {
    await turnOf(`patient${number}`);
    await drag(`answer${number}`, 'patientConnector');
  };

  await give(1);
  // The toilet door has to be open before the tea behind it can be dragged.
  await tap('doorClickNode');
  await give(2);
  await turnOf('patient3');
  await slide('p3HandTouchNode', 'down');
  await give(4);
  await turnOf('patient5');
  await tap('answer5ClickNode');
  await tap('rightDoorClickNode');
  await give(6);
  await tap('leftDoorClickNode');
  await give(7);
  await give(8);
  await turnOf('answer9');
  await drag('answer9', 'doorConnector');
  await turnOf('answer10');
  await drag('answer10', 'machineConnetor');
  await turnOf('patient11');
  await tap('phoneClickNode');
  await tap('appClickNode');
  await tap('confirmClickNode');
  await turnOf('patient12');
  await slide('p12PhoneTouchNode', 'up');
};
