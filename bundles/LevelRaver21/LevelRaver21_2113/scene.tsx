/*
 * Builds the level's tree of nodes, and from the same tree the two photos, cover and end. The
 * patients' rigs become queue, and stage sets that queue into the room, between the things on the
 * wall and the chair, desk and touch zones in front. Node names are the link to the level class,
 * which finds the nodes by them, so a name changed here must change there. Order among siblings
 * matters too: it settles what covers what, and startGame reads the patients from it.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, Subtitle, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect, put, shadow, thing } from 'art';
import { drawnAt, patients, scrollersArms, soreArms } from './patients';
import { inLine, thanking } from './places';
import * as surgery from './surgery';
import * as things from './things';

const seat = spot(375, 1156);
/**
 * Shared by the cubicle and its door, which must coincide for the door to close it. The courier
 * and the tea are listed between the two.
 */
const threshold = spot(104, 622);
const [leftShelf, rightShelf] = [spot(558, 340), spot(666, 340)];

// Pictures that several nodes show.
const tea = { art: things.tea(96), name: 'tea' };
/**
 * One picture for both cupboard doors; the left one is flipped.
 */
const cupboardDoor = { art: surgery.cupboardDoor, name: 'cupboardDoor' };
const confetti = { art: surgery.confetti, name: 'confetti', density: 1 };
const banner = { art: surgery.banner, name: 'banner' };

/** What two of them have beside their figures. */
const extras: Record<number, unknown> = {
  3: [
    <Node name="#3s1" picture={soreArms.resting} />,
    <Node name="#3s2" picture={soreArms.lowered} />,
    <Node name="#3s4" picture={soreArms.raised} hidden />,
    <Node name="#3s5" picture={soreArms.pointing} hidden />,
    <Node name="#3_1" at={[-150, 300]} picture={things.ache} components={[rocks(14, 0.15)]} hidden />,
  ],
  12: [
    <Node name="idleArm" picture={scrollersArms.idle} />,
    <Node name="#12" picture={scrollersArms.low}>
      <Node name="#12_3" at={[-56, 296]} picture={things.ache} />
      <Node name="#12_4" at={[222, 300]} picture={thing('note', { size: 44 })} />
      <Node name="icon" at={[170, 334]} picture={thing('heart', { size: 40 })} />
    </Node>,
    <Node name="#12sj" picture={scrollersArms.high} hidden />,
    <Node name="angry" at={[-76, 456]} picture={effect('anger', { scale: 0.5 })} components={[pops()]} hidden />,
  ],
};

/** The ninth and the tenth are their own remedies. */
const isCarried = (number: number) => number === 9 || number === 10;
/**
 * 9 gives answer9 and 10 gives answer10, like the remedies that are dragged; 8 gives patient8.
 */
const nameOf = (number: number) => `${isCarried(number) ? 'answer' : 'patient'}${number}`;

/**
 * Two nodes for a patient: the outer one holds name, place and size, which the level moves, and
 * the body inside holds the breathing, so the two do not disturb each other. throwOut counts on
 * body being the first child. The figure is enlarged by 1 / 0.84, about 1.19, to make up for being
 * drawn smaller, and starts without its remedies.
 */
const queue = patients.map(({ rig, remedies }, i) => {
  const { x, y, scaleX } = inLine[i];
  const place = { name: nameOf(i + 1), at: [x, y], scale: scaleX } as const;
  const body = (
    <Node name="body" picture={{ art: shadow(100), name: 'shadow' }} components={[breathes(1.015, 1.5 + (i % 4) / 6)]}>
      <Figure name={`p${i + 1}Mouth`} rig={rig} animation="idle" without={remedies} scale={1 / drawnAt} />
      {extras[i + 1]}
    </Node>
  );
  // The two who are carried are items, so that they can be dragged. They stay locked until the
  // level unpins them on the chair, and their anchor is at the feet, where the patients' places
  // are measured.
  return isCarried(i + 1) ? (
    <Item {...place} size={[270, 510]} anchor={[0.5, 0]} locked>
      {body}
    </Item>
  ) : (
    <Node {...place}>{body}</Node>
  );
});

/**
 * A function, because play and the closing photo need the patients in different orders. The
 * listing runs from back to front: a cupboard's contents before its doors, the waiting people
 * before the chair, the desk after handlePeople. answer2 starts transparent, as the courier
 * already holds the cup that is seen.
 */
const stage = (waiting: typeof queue) => (
  <Level name="LevelRaver21_2113" place={surgery.surgery} front={<Subtitle edges={{ bottom: 44 }} />}>
    <Node name="lamp" at={spot(290, 0)} picture={{ art: surgery.lamp, density: 1.2 }} />
    <Zone name="lampClickNode" at={spot(290, 204)} size={[130, 100]} />
    <Node name="cubicle" at={threshold} picture={surgery.cubicle} />
    <Node name="waimaiMan" at={spot(100, 616)}>
      <Figure name="courier" rig={surgery.courier} animation="idle" />
      <Node name="naicha0" at={[22, 108]} picture={tea} />
    </Node>
    <Item name="answer2" at={spot(122, 508)} picture={tea} touch={[130, 160]} opacity={0} />
    <Node name="door" at={threshold} picture={surgery.toiletDoor} />
    <Zone name="doorClickNode" at={spot(112, 450)} size={[156, 344]} />

    <Node name="jobSign" at={spot(436, 262)} picture={surgery.jobSign} />
    <Zone name="answer5ClickNode" at={spot(436, 336)} size={[108, 150]} />

    <Node name="cupboard" at={spot(612, 340)} picture={surgery.cupboard} />
    <Node name="#gzi_1" at={leftShelf} picture={put(surgery.openCupboardDoor, { flip: true })} hidden />
    <Node name="#gzi_2" at={rightShelf} picture={surgery.openCupboardDoor} hidden />
    <Item name="answer7" at={leftShelf} picture={things.potOfGrass} hidden />
    <Item name="answer6" at={spot(664, 352)} picture={things.headTorch} touch={[100, 120]} hidden />
    <Node name="leftDoor" at={leftShelf}>
      <Node name="leaf" picture={cupboardDoor} flip />
      <Zone name="leftDoorClickNode" size={[108, 160]} />
    </Node>
    <Node name="rightDoor" at={rightShelf}>
      <Node name="leaf" picture={cupboardDoor} />
      <Zone name="rightDoorClickNode" size={[108, 160]} />
    </Node>

    <Node name="stillWaiting" at={spot(640, 640)} picture={{ art: surgery.stillWaiting, density: 1.2 }} />
    <Node name="#tzc" at={spot(110, 998)} picture={{ art: surgery.scales, density: 1.3 }}>
      <Node name="$10" at={[0, 384]} picture={surgery.reading} components={[pops()]} hidden />
    </Node>
    <Node name="thanks" hidden>
      <Node name="rope" at={spot(375, 236)} picture={{ art: surgery.rope, density: 1 }} />
      {[96, 290, 470, 656].map((x, i) => (
        <Node name="banner" at={spot(x, 236)} picture={banner} components={[pops(), rocks(4, 0.7 + i / 10)]} />
      ))}
    </Node>
    <Node name="waitPeople">{waiting}</Node>
    <Node name="chair" at={spot(375, 1120)} picture={surgery.chair} />
    <Node name="handlePeople" at={seat} />

    <Node name="desk" at={spot(0, 0)} picture={scenery(surgery.desk, 0.6)} />
    <Node name="list" at={spot(375, 1186)} picture={things.list}>
      {things.stamps.map((art, i) => (
        <Node name={`stamp${i + 1}`} at={[things.cell(i)[0], -things.cell(i)[1]]} picture={art} components={[pops()]} hidden />
      ))}
    </Node>
    <Node name="#sho1" at={spot(196, 1290)} picture={{ art: things.leftArm, density: 1.2 }} />
    <Node name="#sho3" at={spot(196, 1290)} picture={{ art: things.turningArm, density: 0.7 }} hidden />
    <Node name="penHand" at={spot(572, 1310)} picture={{ art: things.rightArm, density: 1.2 }} components={[rocks(2, 0.9)]} />
    <Node name="dish" at={spot(116, 1116)} picture={things.kidneyDish} />
    <Item name="answer1" at={spot(116, 1072)} picture={things.ice} />
    <Item name="answer4" at={spot(640, 1096)} picture={put(things.mathsBook, { turn: 12 })} />
    <Item name="answer8" at={spot(104, 1196)} picture={put(things.plaster, { turn: -16, scale: 0.85 })} touch={[140, 90]} />

    <Zone name="patientConnector" at={spot(375, 776)} size={[320, 470]} />
    <Zone name="doorConnector" at={spot(290, 440)} size={[210, 380]} />
    <Zone name="machineConnetor" at={spot(110, 820)} size={[220, 390]} />
    <Zone name="p3HandTouchNode" at={spot(226, 766)} size={[170, 330]} hidden />
    <Zone name="p5TouchNode" at={spot(375, 776)} size={[270, 470]} hidden />
    <Zone name="p12PhoneTouchNode" at={spot(500, 916)} size={[190, 200]} hidden />
    <Zone name="phoneClickNode" at={spot(400, 926)} size={[190, 200]} hidden />
    <Node name="#sj1_1" at={spot(375, 860)} picture={{ art: things.homeScreen, density: 1.1 }} components={[pops()]} hidden>
      <Zone name="appClickNode" at={[0, -8]} size={[200, 200]} />
      <Node name="#sj2_1" picture={{ art: things.deleteIt, density: 1.1 }} hidden>
        <Zone name="confirmClickNode" at={[0, -92]} size={[230, 120]} />
      </Node>
    </Node>
    <Node name="confetti" hidden>
      <Node name="left" at={spot(190, 270)} picture={confetti} components={[pops(), rocks(8, 0.6)]} />
      <Node name="right" at={spot(570, 270)} picture={confetti} flip components={[pops(), rocks(8, 0.7)]} />
    </Node>
    <Speaker name="patientSay" at={spot(375, 580)} figure="p1Mouth" />
  </Level>
);
/**
 * Reversed, the queue runs from patient 12 to patient 1, so the head of the line is listed last
 * and stands in front. The last patient is split off because the closing photo puts him at the
 * other end of the list.
 */
const [complaining, ...others] = queue.toReversed();
const level = stage([complaining, ...others]);
export default level;

/** A patient of the queue, put elsewhere in a photo. */
const standing = (places: Record<number, (typeof inLine)[number]>) => {
  // Keys are indices from 0, so a list spread into the object fills 0 to 10. Moves are differences
  // from the place in the line, sizes are absolute: for patient 1 in thanking, x goes from 205 to
  // -271 and y from -383 to -443, a move of -476 and -60.
  const each = Object.entries(places).map(([i, to]) => ({ name: nameOf(+i + 1), from: inLine[+i], to }));
  return {
    moved: Object.fromEntries(each.map(({ name, from, to }) => [name, [to.x - from.x, to.y - from.y] as const])),
    scaled: Object.fromEntries(each.map(({ name, to }) => [name, [to.scaleX, to.scaleY] as const])),
  };
};
/**
 * In a photo the patient remains among the waiting ones, so the seat is given in stage coordinates
 * and not as 0, 0.
 */
const seated = { x: seat[0], y: seat[1] + 36, scaleX: 1, scaleY: 1 };
/**
 * Full names of slots, such as p1Mouth.heat, to be hidden or shown in the closing photo.
 */
const slots = (kind: 'symptoms' | 'remedies') => patients.flatMap((patient, i) => patient[kind].map((slot) => `p${i + 1}Mouth.${slot}`));

/**
 * The chair is listed after the waiting people and would cover the one moved onto it, so it is
 * hidden.
 */
export const cover = photo(level, { at: spot(420, 770), tall: 470, hide: ['chair'], ...standing({ 0: seated }) });
/** By then the last one sits in front of the others. */
export const end = photo(stage([...others, complaining]), {
  at: spot(375, 680),
  tall: 688,
  ...standing({ ...thanking, 11: { ...seated, scaleX: 0.9, scaleY: 0.9 } }),
  plays: Object.fromEntries(patients.map((_, i) => [`p${i + 1}Mouth`, 'cured'])),
  hide: ['chair', 'answer1', 'answer4', '#12', '#tzc', ...slots('symptoms')],
  show: ['#12sj', 'angry', ...slots('remedies')],
});
