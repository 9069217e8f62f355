import type { LevelDramaBase } from 'Script/Game/Level';
import type { Playing } from 'engine';

/** The man behind the door, who wanted a quiet day. */
export class Neighbour {
  private atTheDoor: Playing | undefined;

  constructor(private readonly level: LevelDramaBase) {}

  /** If he is out already, he stays out for the new line. */
  manSpeak(seconds: number, line: string) {
    this.atTheDoor?.stop();
    this.atTheDoor = this.level.play(this.stepOut(seconds, line));
    return seconds;
  }

  private *stepOut(seconds: number, line: string) {
    const { level } = this;
    this.openDoor();
    level.calm('manAll');
    yield level.moveTo('manAll', 0, 0, 0.2);
    level.hush('grandpaSay');
    level.speak('manSay', line);
    yield seconds;
    yield level.moveTo('manAll', -95, 0, 0.2);
    this.closeDoor();
  }

  openDoor() {
    if (!this.level.isShown('doorNode')) this.level.playSoundAsync('~doorOpen');
    this.level.swap(['fuNode_2', 'onTheLeaf'], 'doorNode');
  }

  private closeDoor() {
    this.level.playSoundAsync('~doorBang');
    this.level.swap('doorNode', ['fuNode_2', 'onTheLeaf']);
  }
}
