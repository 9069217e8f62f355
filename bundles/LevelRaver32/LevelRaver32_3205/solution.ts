import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  await drag('dressDrag', 'leftDressConnector');
  await tap('leftManFaceClickNode');
  await drag('whiteClothDrag', 'rightWomanClothConnector');
  await tap('leftKissClickNode');
  await tap('earsClickNode');
  await tap('leftWomanFingerClickNode');
  await tap('rightWomanFaceClickNode');
  await tap('leftManFingerClickNode');
  await tap('rightWomanFingerClickNode');
  await drag('cup', 'leftWomanFaceConnector');
};
