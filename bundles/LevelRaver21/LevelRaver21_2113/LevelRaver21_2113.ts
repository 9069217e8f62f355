/*
 * Seats twelve patients one after another and cures them, with sayConfig holding a row per patient
 * and patients holding their nodes in the same order, so patient n is at index n - 1 in both.
 * startGame wires the room's doors, lamp and sign and, a second later, plays the inherited queue,
 * whose entrance and exit are comeIn and comeOut. Taps, slides and drops end in solve(n), and a
 * cure runs through doTreat, which changes the figure and then calls the row's own solved step.
 * The last cure brings the other eleven back on stage.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type Drag, LevelQueue, level, type Subject } from 'Script/Game/Level';
import { TalkingFigures } from 'Script/Game/Tool/TalkingFigures';
import { type Node, tween } from 'engine';
import { inLine, thanking } from './places';

const patient = (line: string) => ['patientSay', line] as const;
const doctor = (line: string) => ['subtitle', line] as const;

interface Patient extends Subject {
  /** Slots of the figure that go with the cure, and that come with it. */
  loses?: string[];
  gains?: string[];
  sound?: string;
}

/** How high a belt is worn. */
const belt = 200;

/** Twelve patients, twelve complaints, and a doctor who has never opened a box of pills. */
@level('LevelRaver21_2113')
export class LevelRaver21_2113 extends LevelQueue {
  // biome-ignore format: a table
  sayConfig: Patient[] = [
    { question: patient('level2113.sound1'), replies: [doctor('level2113.sound2')], loses: ['heat', 'flush', 'egg'], gains: ['#1_2'], sound: '~coldAir' },
    { question: patient('level2113.sound3'), replies: [doctor('level2113.sound4')], loses: ['water'], gains: ['#to'], sound: '~slurp' },
    { question: patient('level2113.sound5'), replies: [doctor('level2113.sound6')], comes: () => this.p3ComeIn(), solved: () => this.treatP3() },
    { question: patient('level2113.sound7'), replies: [doctor('level2113.sound8')], loses: ['#4_1'], gains: ['#4_2', '#4s'], sound: '~snore' },
    { question: patient('level2113.sound9'), replies: [doctor('level2113.sound10')], loses: ['wallet'], gains: ['hardHat', 'wages'], sound: '~jingle', comes: () => this.p5ComeIn(), solved: () => this.treatP5() },
    { question: patient('level2113.sound11'), replies: [doctor('level2113.sound12')], loses: ['darkness'], gains: ['torch'], sound: '~sparkle' },
    { question: patient('level2113.sound13'), replies: [patient('level2113.sound14')], loses: ['#7'], gains: ['#7_2'], sound: '~spring' },
    { question: patient('level2113.sound15'), replies: [doctor('level2113.sound16'), patient('level2113.sound17')], loses: ['#8'], gains: ['#8_2'], sound: '~tape' },
    { question: patient('level2113.sound18'), replies: [doctor('level2113.sound19')], loses: ['cobweb'], gains: ['leaves'], comes: () => this.unpin('answer9', { x: 0, y: 0 }) },
    { question: patient('level2113.sound20'), replies: [doctor('level2113.sound21')], gains: ['medal'], sound: '~boing', comes: () => this.unpin('answer10', { x: 0, y: 0 }) },
    { question: patient('level2113.sound22'), replies: [doctor('level2113.sound23')], loses: ['parcels', 'phone'], comes: () => this.p11ComeIn() },
    { question: patient('level2113.sound24'), replies: [patient('level2113.sound25')], sound: '~cheering', comes: () => this.p12ComeIn(), solved: () => this.treatP12() },
  ];
  /**
   * Replaces solved in a copy of the row, while doTreat gets the original row and so can still
   * call the original solved. Passing it the copy would make it call itself. Fields are
   * initialised from top to bottom, so this must stay below sayConfig.
   */
  subjects = this.sayConfig.map((row) => ({ ...row, solved: () => this.doTreat(row) }));
  connector = 'patientConnector';
  /** In the order in which they come. */
  private patients: Node[] = [];

  override startGame() {
    this.orderDrawing();
    // The scene lists the queue from its end to its head, so reversing puts patient 1 at index 0.
    // The spread makes a separate array, which keeps its order when patients are later moved to
    // another parent.
    this.patients = [...this.nodeOf('waitPeople').children].reverse();
    this.onceClick('doorClickNode', () => this.open({ hide: ['doorClickNode', 'door'] }));
    this.onceClick('rightDoorClickNode', () => this.open({ hide: 'rightDoor', show: ['#gzi_2', 'answer6'] }));
    this.onceClick('leftDoorClickNode', () => this.open({ hide: 'leftDoor', show: ['#gzi_1', 'answer7'] }));
    this.offerJob();
    this.onTapOrPull('lampClickNode', () => {
      this.notYet('lamp');
      if (this.isTurnOf(6)) this.utter(...doctor('level2113.sound27'));
    });
    for (const sign of ['#12_3', 'icon']) this.toAndFro(sign, { scale: 1.2 }, { scale: 0.8 }, 0.5);
    this.toAndFro('#12_4', { scale: 1 }, { scale: 0.8 }, 0.5);
    // One beat lasts 0.6 seconds: 255 down to 205, then quickly to 50, and the set at its start
    // jumps back to 255.
    const pulse = tween().set({ opacity: 255 }).to(0.4, { opacity: 205 }).to(0.2, { opacity: 50 });
    this.forever('icon', pulse);
    this.after(1, () => this.play(this.queue()));
  }

  /** The sign is tapped, or pulled over to the patient. */
  private offerJob() {
    // A tap uses up the handler, so offerJob calls itself to arm the sign again. That lets it be
    // tried before patient 5 has his turn.
    this.onceClick('answer5ClickNode', () => {
      if (!this.solve(5)) this.notYet('jobSign');
      this.offerJob();
    });
  }

  // ---------------------------------------------------------------- the chair

  override *comeIn(number: number) {
    // Numbers count from 1 and the array from 0. The patient fades out in the line, is moved while
    // invisible, and fades in on the chair.
    const next = this.patients[number - 1];
    yield this.fade(next, 0);
    this.calm(next);
    // Position 0, 0 is the origin of handlePeople, which stands at the seat. Scale 1 replaces the
    // smaller size worn in the line.
    Object.assign(next, { parent: this.nodeOf('handlePeople'), x: 0, y: 0, scale: 1, opacity: 0 });
    // Points the speech bubble at the new patient's figure. Without this the previous one's mouth
    // would go on moving.
    Object.assign(this.mouth, { figures: [this.nodeOf(`p${number}Mouth`)], animation: 'talk' });
    // Those behind move up one place: when patient 3 sits down, index 3 (patient 4) goes to
    // inLine[0], patient 5 to inLine[1]. For patient 12 the slice is empty.
    for (const [i, waiting] of this.patients.slice(number).entries()) this.glide(waiting, 0.6, inLine[i]);
    yield 0.1;
    yield this.fade(next, 255);
    this.playSoundAsync('~page');
    this.swap('#sho1', '#sho3');
    this.after(0.3, () => this.swap('#sho3', '#sho1'));
  }

  /** Half faded, one sees the neck through the shirt: most of it is over in a moment. */
  private fade(patient: Node, opacity: number, seconds = 0.5): number {
    // Starts the tween and returns its length at once, so a caller can yield it or use it as a
    // delay. With cubicOut, 87.5% of the change is done at half time.
    tween(patient).to(seconds, { opacity }, 'cubicOut').start();
    return seconds;
  }

  /**
   * Here solved is the row's own extra step, run last, after the slots, animation and stamp are
   * changed. The mouth switches to 'answer', which has the cured face, so that a patient's reply
   * does not bring the ill one back.
   */
  doTreat({ loses = [], gains = [], sound, solved }: Patient) {
    const figure = `p${this.subjectNum}Mouth`;
    this.hideSlots(figure, loses);
    this.showSlots(figure, gains);
    this.loop(figure, 'cured');
    this.mouth.animation = 'answer';
    this.show(`stamp${this.subjectNum}`);
    if (sound) this.playSoundAsync(sound);
    solved?.();
  }

  /** The last one stays: he has not finished complaining. */
  override *comeOut(number: number) {
    const cured = this.patients[number - 1];
    if (number < this.patients.length) this.after(this.fade(cured, 0, 0.3), () => this.hide(cured));
    yield 1;
  }

  /** Whose mouth the bubble moves, and how. */
  private get mouth() {
    return this.speaker('patientSay').sayFrame?.getComponent(TalkingFigures) as TalkingFigures;
  }

  /** Somebody else's remedy is shaken off. */
  override dragEndEvent(drag: Drag) {
    super.dragEndEvent(drag);
    const seated = this.patients[this.subjectNum - 1];
    // Patients 9 and 10 are dragged themselves, so the one in the chair is left out; otherwise
    // setting him down there would count as a wrong remedy.
    if (this.isTurnOf(this.subjectNum) && drag.currentTarget !== seated && this.droppedOn(drag, this.connector)) this.notYet(seated);
  }

  // ---------------------------------------------------------------- the courier's tea

  answer2Start = () => this.liftOff('answer2', 'naicha0');

  answer2End(drag: Drag) {
    // A drop off the patient returns before solve is tried. Both kinds of failure go through
    // putBack, the counterpart of liftOff in answer2Start, with the same pair of names.
    if (!this.droppedOn(drag, this.connector) || !this.solve(2)) return this.putBack('answer2', 'naicha0');
    this.hide('answer2');
    this.fadeTo('waimaiMan', 0, 0.5);
  }

  // ---------------------------------------------------------------- the arm, the wallet

  p3ComeIn() {
    // Hides the lowered arms and shows the raised and pointing ones with the ache. treatP3
    // exchanges the same two lists, so a node added here belongs there too.
    this.swap(['#3s2', '#3s1'], ['#3s4', '#3s5', '#3_1', 'p3HandTouchNode']);
    this.onSlide('p3HandTouchNode', MovingDir.DOWN, () => this.solve(3));
  }

  treatP3() {
    this.swap(['p3HandTouchNode', '#3s4', '#3s5', '#3_1'], ['#3s2', '#3s1']);
  }

  /** A draught stirs the sign. Its arrow may also be followed: he is pushed to the door. */
  p5ComeIn() {
    this.swing('jobSign', 3, 0.6);
    this.show('p5TouchNode');
    // A second way to the same cure: the tap on the sign in offerJob also calls solve(5).
    this.onSlide('p5TouchNode', MovingDir.LEFT, () => this.solve(5));
  }

  treatP5() {
    this.calm('jobSign');
    this.hide('p5TouchNode');
  }

  // ---------------------------------------------------------------- the two who are carried

  answer9Start = () => this.lift(true);
  answer10Start = () => this.lift(true);

  /** Out from behind the desk, and back. */
  private lift(isInHand: boolean) {
    // The patient is a child of handlePeople, so the parent's zIndex is what lifts him over the
    // desk. The half step puts it just above the named node.
    this.nodeOf('handlePeople').zIndex = this.nodeOf(isInHand ? 'confetti' : 'chair').zIndex + 0.5;
  }

  answer9End(drag: Drag) {
    // Comes before the checks, so a missed drop also puts him back behind the desk.
    this.lift(false);
    if (!this.droppedOn(drag, 'doorConnector') || !this.solve(9)) return;
    this.pin('answer9');
    this.playSoundAsync('~whoosh');
    this.play(this.throwOut());
  }

  /** He spins about his belt: about his feet he would swing past the door. */
  private *throwOut() {
    const man = this.nodeOf('answer9');
    const [body] = man.children;
    // Parent up by 200 and body down by 200 leaves the picture where it was but moves the turning
    // point from feet to belt.
    man.y += belt;
    body.y -= belt;
    yield this.glide(man, 0.3, { x: -50, y: 600, scale: 0, angle: 1200 });
    // Undoes the shift of the body, or he would stand 200 too low when treatP12 places him by his
    // feet.
    body.y += belt;
  }

  answer10End(drag: Drag) {
    this.lift(false);
    if (!this.droppedOn(drag, 'machineConnetor') || !this.solve(10)) return;
    this.pin('answer10');
    // The target is relative to handlePeople, still his parent, and not to the stage.
    this.glide('answer10', 0.15, { x: -265, y: 194, scale: 0.54 });
    this.show('$10');
    this.after(2.5, () => this.fadeTo('$10', 0, 0.3));
  }

  // ---------------------------------------------------------------- the two with phones

  p11ComeIn() {
    this.show('phoneClickNode');
    this.onceClick('phoneClickNode', () => this.swap('phoneClickNode', '#sj1_1'));
    this.onceClick('appClickNode', () => {
      this.swap('appClickNode', '#sj2_1');
      // Armed only after the app is tapped, so the confirmation cannot come first. Its zone lies
      // inside '#sj1_1', and hiding that screen removes it as well.
      this.onceClick('confirmClickNode', () => {
        this.hide('#sj1_1');
        this.solve(11);
      });
    });
  }

  p12ComeIn() {
    this.show('p12PhoneTouchNode');
    this.onSlide('p12PhoneTouchNode', MovingDir.TOP, () => this.solve(12));
  }

  /** The other eleven are back, with banners. */
  treatP12() {
    this.swap(['p12PhoneTouchNode', '#12'], ['#12sj', 'angry', 'thanks', 'confetti']);
    // thanking has eleven places, so index 11, the patient still in the chair, is not touched.
    for (const [i, place] of thanking.entries()) {
      const cured = this.patients[i];
      this.calm(cured);
      // Undoes what the exits left behind: hidden, faded and, for patient 9, turned by 1200
      // degrees. A lower place gets a higher zIndex and so stands in front: y -443 gives 443, y -1
      // gives 1.
      Object.assign(cured, { parent: this.nodeOf('waitPeople'), zIndex: -place.y, active: true, opacity: 255, angle: 0 });
      // Position is set at once and the scale starts at 0, so the tween to place only makes them
      // grow. The bobbing waits for its end.
      Object.assign(cured, { x: place.x, y: place.y, scale: 0 });
      tween(cured)
        .delay(i * 0.05)
        .to(0.25, place, 'backOut')
        .call(() => this.bob(cured, 10, 0.25))
        .start();
    }
  }
}
