import { LevelConnectBase, level } from 'Script/Game/Level/connecting/LevelConnectBase';

/** Karaoke night: twelve singers, and none has ever read the words. */
@level('LevelRaver31_3185')
export class LevelRaver31_3185 extends LevelConnectBase {
  colorTxt = [
    '#a6a9ea',
    '#9fd0b0',
    '#e6d9eb',
    '#b6cfd6',
    '#ead6a6',
    '#ee6666',
    '#d8ebe9',
    '#d3eaa6',
    '#e7e0ce',
    '#deb6f1',
    '#ffd9a0',
    '#ffa9a0',
  ];

  startGame() {
    super.startGame();
    this.time = 90;
  }
}
