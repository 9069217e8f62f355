import type { LevelDramaBase } from 'Script/Game/Level';

const looks = {
  plain: ['lian5'],
  shy: ['lian3', 'lianhong'],
  brave: ['lian', 'lianhong'],
  smug: ['lian2'],
  agony: ['lian4'],
  eating: ['chidongxi'],
};
const heads = Object.values(looks).map(([head]) => head);

/** His face. What he says stands in the subtitle, and his mouth goes along. */
export class Captive {
  constructor(private readonly level: LevelDramaBase) {}

  /** With `seconds`, only for so long. */
  look(how: keyof typeof looks, seconds = 0) {
    this.keepFace();
    this.level.swap([...heads, 'lianhong'], looks[how]);
    if (seconds) this.level.scheduleOnce(this.initManEmote, seconds);
  }

  keepFace() {
    this.level.unschedule(this.initManEmote);
  }

  say(line: string): number {
    return this.zuiTween(this.level.subtitle(line));
  }

  zuiTween(seconds: number): number {
    if (seconds <= 0) return 0;
    this.mouth('talk');
    this.level.unschedule(this.stopZuiTween);
    this.level.scheduleOnce(this.stopZuiTween, seconds);
    return seconds;
  }

  private readonly initManEmote = () => this.look('plain');
  private readonly stopZuiTween = () => this.mouth('idle');

  private mouth(movement: string) {
    for (const head of heads) this.level.loop(`${head}Face`, movement);
  }
}
