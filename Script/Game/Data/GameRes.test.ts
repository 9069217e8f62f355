import { openBareStage, picture } from 'Script/Core/bare-stage';
import { Node, Sprite } from 'engine';
import { expect, it } from 'vitest';
import { GameRes } from './GameRes';

it('puts common pictures on sprites once they are there; a missing one leaves nothing', async () => {
  const player = await openBareStage({ resources: { pictures: { 'Common/share': picture, 'Common/keyUp': picture } } });
  const [share, keyUp, video] = ['a', 'b', 'c'].map((name) => new Node(name).addComponent(Sprite));
  const res = GameRes.getInstance();
  res.initGameCommonRes();
  res.setShare(share);
  res.setKeyUp(keyUp);
  res.setShare(video);
  expect(share.frame).toBeNull();
  await player.wait(0.1);
  res.setVideo(video);
  await player.wait(0.1);
  expect([share, keyUp, video].map(({ frame }) => frame?.name)).toEqual(['share', 'keyUp', undefined]);
});
