/*
 * Runs a level in which seventeen things are thrown out of a crowded train. Each entry of
 * actionConfig names what is tapped, what disappears, what flies and who speaks, and some entries
 * uncover the next thing to tap. A finished action arrives in actionSpoken, which throws the copy
 * and sets the owner talking; after the deciding one the doors start to close, and allActionsDone
 * then plays the departure. The field talker is shared by all speech, so that one face gives way
 * to the next.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, LevelProgressCounter, level } from 'Script/Game/Level';

interface Ballast extends ActionEntry {
  tap: string;
  /** The copy that flies out, and the face of whose it was; a "Glad" one takes the place of the worried one. */
  thrown: string;
  /**
   * Has to be the name of a face node. The ending GladFace also has a meaning of its own in
   * actionSpoken.
   */
  owner: string;
}

/**
 * Tap zone and worn picture vanish together, so nothing can be taken twice. Extra names are shown
 * afterwards: the coat brings yellowClothClickNode, without which the jumper can't be tapped. The
 * loaves leave tipIndex at -1 because their common hint comes from addShoubiNum.
 */
const out = (tap: string, worn: string, thrown: string, owner: string, line: string, tipIndex = -1, ...showNodeArr: string[]): Ballast => ({
  tap,
  thrown,
  owner,
  tipIndex,
  showNodeArr,
  hideNodeArr: [tap, worn],
  soundName: `level3193.${line}`,
});

/** Rush hour. The doors can't close, and whatever is thrown out lands on the guard. */
@level('LevelRaver31_3193')
export class LevelRaver31_3193 extends LevelProgressCounter {
  // biome-ignore format: a table
  override actionConfig: Record<string, Ballast> = {
    parcel: out('kuaidiClickNode', 'kuaidi1', 'kuaidi2', 'courierGladFace', 'sound3', 0),
    glasses: out('yanjingClickNode', '#r3-yanjing', '#r3-yanjing1', 'clerkGladFace', 'sound4', 1),
    laptop: out('diannaoClickNode', '#r3-diannao', '#r3-diannao1', 'clerkGladFace', 'sound5', 2),
    coat: out('redClothClickNode', '#r4-waitao', '#r4-waitao1', 'womanFace', 'sound6', -1, 'yellowClothClickNode'),
    jumper: out('yellowClothClickNode', '#r4-dadiyi', '#r4-dadiyi1', 'womanFace', 'addedOnion', 3),
    trousers: out('kuziClickNode', '#r4-kuzi', '#r4-kuzi1', 'womanFace', 'sound8', 4, 'heisiClickNode'),
    tights: out('heisiClickNode', '#r4-heisi', '#r4-heisi1', 'womanFace', 'sound9', 5),
    doughnuts: out('xiongjiClickNode', '#xiongji', '#r8-tiantianquan1', 'musclemanFace', 'sound2', 6),
    basket: out('caiClickNode', '#r1-lanzi', '#r1-cailanzi1', 'grannyFace', 'addedVeg', 7),
    mug: out('cupClickNode', '#r5-beizi', '#r5-beizi1', 'oldManFace', 'sound11', 8),
    schoolbag: out('baoClickNode', '#r6-shubao1', '#r6-baobao', 'boyGladFace', 'sound12', 9),
    wig: out('hairClickNode', '#r7-jiafa', '#r7-jiafa1', 'touristFace', 'sound13', 10),
    camera: out('xiangjiClickNode', '#r7-xiangji', '#r7-xiangji1', 'touristFace', 'sound14', 11),
    chocolate: out('qiaokeliClickNode', '#r8-fujinan3-qkl', '#r8-qkli1', 'musclemanFace', 'addedChocolate', 12),
    rightLoaf: out('rightHandClickNode', '#r8-fujinan2-you-mb', '#r8--mbao-you', 'musclemanFace', 'addedRightLoaf'),
    leftLoaf: out('leftHandClickNode', '#r8-fujinan2-zuo-mb', '#r8--mbao-zuo', 'musclemanFace', 'addedLeftLoaf'),
    teeth: out('yachiClickNode', '#r1-ya', '#r1-jiaya1', 'grannyFace', 'sound10', 14, '#r1-wuya'),
  };
  /**
   * Has to equal the number of entries above.
   */
  override totalNum = 17;
  /** The doors take the usual second. */
  override endDelay = 0;
  shoubiNum = 0;
  /**
   * Stays set after the face falls silent; makeRoom relies on that to know who spoke last.
   */
  private talker: string | undefined;

  override startGame() {
    this.mouths('guardFace', this.subtitle('level3193.sound1'));
    this.toAndFro('leftDoor', { x: -496 }, { x: -516 }, 0.6);
    this.toAndFro('rightDoor', { x: 496 }, { x: 516 }, 0.6);
    this.bindActions();
    this.uncover('rightHandTouchNode', [-34, 0], 'rightHand', ['rightHand2', 'rightHandClickNode']);
    this.uncover('leftHandTouchNode', [34, 0], 'leftHand', ['leftHand2', 'leftHandClickNode']);
    this.uncover('fujiTouchNode', [0, 34], '#whiteFuji', ['qiaokeli', 'qiaokeliClickNode']);
    this.uncover('teethTouchNode', [0, 26], 'grin', ['#r1-ya', 'yachiClickNode']);
    // Once the parcel is gone the glad courier has replaced the worried one, so the face is chosen
    // at the moment of the click.
    this.onceClick('cap', () => this.keep(this.isDone('parcel') ? 'courierGladFace' : 'courierFace', 'addedCap'));
    this.onceClick('moustache', () => this.keep('touristFace', 'addedMoustache'));
    this.onceClick('bun', () => this.keep('grannyFace', 'addedBun'));
  }

  /** Whoever pulls at it wants it out of the car, whichever way. A tap shows how it gives way. */
  private uncover(zone: string, [right, up]: [number, number], cover: string, found: string[]) {
    this.onSlide(zone, MovingDir.ALL, () => {
      this.playSoundAsync('~cloth');
      // Hides the touch zone along with the cover, so a second pull finds nothing, and shows the
      // node that can be tapped.
      this.swap([zone, cover], found);
    });
    this.yieldsToTaps(zone, cover, right, up);
  }

  /** Not everything comes off. */
  private keep(face: string, line: string) {
    // After the deciding action everybody cheers, and a late remark would break into that.
    if (!this.isDecided) this.mouths(face, this.subtitle(`level3193.${line}`));
  }

  override actionSpoken({ tap, thrown, owner }: Ballast, seconds: number) {
    this.throwAnim(thrown, tap);
    // For clerkGladFace this hides clerk and shows clerkGlad. It comes before mouths, so the face
    // that talks is already the visible one.
    if (owner.endsWith('GladFace')) this.swap(owner.replace('GladFace', ''), owner.replace('Face', ''));
    this.mouths(owner, seconds);
    if (owner === 'musclemanFace') this.show('tears');
    if (['rightHandClickNode', 'leftHandClickNode'].includes(tap)) this.addShoubiNum();
    if (this.isDecided) this.makeRoom(seconds + 1);
  }

  throwAnim(copy: string, from: string) {
    // The copy is drawn where it should land. That place is read first, because adjustPos then
    // moves the copy to the tapped node, from where it flies back in half a second.
    const { x, y } = this.nodeOf(copy);
    this.show(copy);
    this.adjustPos(from, copy);
    this.moveTo(copy, x, y, 0.5);
    this.playSoundAsync('~whoosh');
  }

  /** One hint is for both arms. */
  addShoubiNum() {
    if (++this.shoubiNum === 2) GameData.pushStepTips(13);
  }

  private mouths(face: string, seconds: number) {
    // A pending silence belongs to the previous speaker and would cut the new one short. It is
    // cancelled and carried out at once, while talker still names the old face.
    this.unschedule(this.fallSilent);
    this.fallSilent();
    this.talker = face;
    this.loop(face, 'talk');
    this.after(seconds, this.fallSilent);
  }

  /**
   * A field and not a method, because unschedule has to be given the very function that after was
   * given, with this bound to the level.
   */
  private readonly fallSilent = () => {
    if (this.talker) this.loop(this.talker, this.isDecided ? 'cheer' : 'idle');
  };

  // ---------------------------------------------------------------- all aboard

  private makeRoom(seconds: number) {
    this.swap('guard', 'happyGuard');
    // The last speaker is still talking and is skipped; fallSilent lets that face cheer when the
    // line is over.
    for (const { owner } of Object.values(this.actionConfig)) if (owner !== this.talker) this.loop(owner, 'cheer');
    // The swaying has to end before the glide, since both move the same x.
    for (const door of ['leftDoor', 'rightDoor']) this.calm(door);
    this.glide('leftDoor', seconds, { x: -176 });
    this.glide('rightDoor', seconds, { x: 176 });
  }

  override allActionsDone() {
    this.play(this.depart());
  }

  /**
   * Waits one second after the sound, then swaps the two sliding doors for the closed ones and
   * their frame. Since endDelay is 0, this is where the pause before the victory comes from.
   */
  *depart() {
    this.playSoundAsync('~trainDoors');
    yield 1;
    this.swap(['leftDoor', 'rightDoor'], ['#ditie-guanmen-zuo', '#ditie-guanmen-you', '#ditie-kuang']);
    this.gameVictory(1.5);
  }
}
