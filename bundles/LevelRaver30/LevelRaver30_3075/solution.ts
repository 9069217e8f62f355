import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap, wait }: Player) => {
  await tap('answerBlanket');
  await tap('cabinetClickNode');
  await tap('answerCabinet');
  await tap('doorClickNode');
  await tap('answerWC');
  await tap('answerStand');
  for (let k = 2; k <= 10; k++) {
    await wait(0.5);
    await tap(`#r6-${k}`);
  }
  await tap('answerLieDown');
  await tap('answerComputer');
  await tap('computerDetail');
  await tap('answerPhone');
  await tap('phoneDetail');
  await tap('answerPhoto');
  await slide('curtainTouchNode', 'right');
  await tap('windowClickNode');
  await tap('answerWindow');
  await drag('airTouchNode', 'robotConnector');
  await wait(1.2);
  await tap('answerRobot');
  await drag('hammerTouchNode', 'tableConnector');
  await tap('answerTable');
  await drag('hammerTouchNode', 'landConnector');
  await tap('answerLand');
};
