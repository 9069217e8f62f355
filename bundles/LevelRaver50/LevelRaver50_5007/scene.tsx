/*
 * Builds the photo as a tree of nodes and takes two pictures from it, the cover and the ending.
 * The order of the nodes is the order of depth, and a hidden node keeps its children out of sight
 * until it is shown. LevelRaver50_5007.ts finds nodes by name and shows, hides or moves them, so a
 * name changed here has to change there too. Places given by spot count downwards on the page,
 * while plain offsets inside a figure count upwards from its feet.
 */
import {
  breathes,
  Head,
  Item,
  Level,
  Node,
  Pill,
  ProgressBar,
  photo,
  pops,
  Reach,
  rocks,
  Sprite,
  Subtitle,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { box, effect, fill, shadow } from 'art';
import * as factory from './factory';
import * as staff from './staff';

/**
 * The back row shares one height, so the belt cuts both figures off at the same line. Their faults
 * are placed against these spots by hand: the eye, hair, scar and hand zones do not follow if the
 * spots move.
 */
const [clerk, girl] = [spot(218, 862), spot(486, 862)];
/** The two places in front: on the duck, and beside the bucket. */
const [seat, floor] = [spot(322, 1130), spot(598, 1250)];
/**
 * All three cameras use this one place, so that exchanging them never makes the camera jump. The
 * arm reaches 66 up from it, to 736, which lies inside the belt's lower edge of 724 to 746 and
 * makes it hang from there.
 */
const overHerShoulder = spot(466, 802);

// Pictures that several nodes show.
const shared = (pictures: Record<string, string>) =>
  Object.fromEntries(Object.entries(pictures).map(([name, art]) => [name, { art, name }]));
/**
 * These keep their names because the keys handed to shared become the names of the pictures.
 */
const { watch, watchMark, mopStick, mopHead } = staff;
/**
 * Each picture is made once and used by reference: the watch, for example, serves the loose item
 * and both wrists, so they cannot come to look different.
 */
const same = shared({ watch, watchMark, mopStick, mopHead, camera: factory.camera, duck: factory.duck(), confetti: effect('confetti') });

/**
 * The filled part is drawn from 0 rightwards and set at -56, where the track begins, so it grows
 * from the left. totalLength has to equal the track's width of 112; a progress of 0.5 then fills
 * 56. fillProgress in the level finds the bar by its name and keeps the value at 1 or below.
 */
const satisfaction = (
  <Node name="score" size={[170, 104]} edges={{ left: 262, top: 118 }}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={182} mark="star" />}>
      <ProgressBar
        name="#jindutiao2"
        picture={fill(box(-56, -13, 112, 26, 13), '#3A2A5C')}
        bar={fill(box(0, -13, 112, 26, 13), factory.yellow)}
        at={[22, 0]}
        barAt={[-56, 0]}
        totalLength={112}
        progress={0}
      />
      <Words name="caption" say="common.satisfaction" at={[24, 38]} size={[150, 28]} />
    </Node>
  </Node>
);

/** She has it in either place, under other names. */
const Nap = ({ area, y, pieces: [snore, mask, bubble, zzz] }: { area: string; y: number; pieces: string[] }) => (
  <Node name={area} at={[0, y]} size={[220, 220]} scale={0.88}>
    <Node name={snore} picture={staff.nap.snore} />
    <Node name={mask} picture={staff.nap.mask} />
    <Node name={bubble} at={[-8, -38]} picture={staff.nap.bubble} components={[breathes(1.25, 0.8)]} />
    <Node name={zzz} at={[area === 'face1Node' ? -140 : 92, 70]} picture={staff.nap.zzz} components={[rocks(8, 0.8)]} />
  </Node>
);

/**
 * Both standing figures hold it 150 above their feet. The stick reaches 150 below that point, so
 * its foot is on the floor. The head stays hidden until the wig is pulled off, and is named by the
 * caller because each figure needs its own.
 */
const Mop = ({ head }: { head: string }) => (
  <Node name="mop" at={[96, 150]} picture={same.mopStick}>
    <Node name={head} at={[0, -84]} scale={0.92} picture={same.mopHead} components={[pops()]} hidden />
  </Node>
);

/**
 * Spread into rolex3 and rolex4, which start hidden and are shown by the watch repair. Their touch
 * areas are far larger than the watch, so that letting it go anywhere about the boss's body counts
 * and the exact wrist need not be hit.
 */
const wrist = { components: [pops()], picture: same.watch, hidden: true };

/**
 * Read it from back to front. The clerk and the girl come before the ducks and the belt, which
 * cover what is below their waists; the throne comes before both seated figures. supremo1 and
 * cleaner2 are the opening pair and cleaner1 and supremo2 the pair after the swap, each with its
 * own copies of the faults. The zones stand near the end, over the figures, and have no picture.
 * The pen comes before the pocket so that its tip is tucked in, and the two fringes come after the
 * scar so that they cover it.
 */
const level = (
  <Level name="LevelRaver50_5007" place={factory.hall} front={[satisfaction, <Subtitle anchor={[0.5, 0]} edges={{ bottom: 46 }} />]}>
    <Node name="shower" at={spot(375, 360)} components={[pops(0.5)]} hidden>
      {[-300, -20, 280].map((x, i) => (
        <Node name="confetti" at={[x, 0]} picture={same.confetti} flip={i === 1} components={[rocks(8, 0.5 + i / 10)]} />
      ))}
    </Node>
    <Node name="man1" at={clerk} components={[breathes(1.008, 1.5)]}>
      <Node name="clerkBody" picture={staff.clerkBody} />
      <Node name="bi2" at={[26, 240]} scale={0.42} turn={24} picture={factory.pen} />
      <Node name="pocket" at={[26, 266]} picture={staff.pocket} />
      <Node name="clerkArm" picture={staff.clerkArm} />
      <Head name="clerkHead" of={staff.clerk} />
      <Node name="runawayEyes" picture={staff.runawayEyes} />
    </Node>
    <Node name="girl" at={girl} components={[breathes(1.008, 1.9)]}>
      <Node name="girlBody" picture={staff.girlBody} />
      <Node name="girl1Hand" picture={staff.girlArms.left} />
      <Node name="#sho2" picture={staff.girlArms.sign} />
      <Node name="girl2Hand" hidden>
        <Node name="#sho1" picture={staff.girlArms.right} hidden />
      </Node>
      <Head name="girlHead" of={staff.girl} blinksEvery={2.7} without={/^hair$/} />
      <Node name="scar" picture={staff.scar} />
      <Node name="#tof1" picture={staff.fringe} />
      <Node name="#tof2" picture={staff.liftedFringe} hidden />
    </Node>
    <Node name="ducks" at={spot(0, 680)}>
      {Array.from({ length: 9 }, (_, i) => (
        <Node name="duck" at={[-150 + i * 150, 0]} scale={0.72} picture={same.duck} />
      ))}
    </Node>
    <Node name="belt" at={spot(0, 0)} picture={scenery(factory.belt)} />
    <Node name="firstAidShelf" at={spot(688, 578)} picture={factory.firstAidShelf} />

    <Node name="finale" at={spot(322, 900)} components={[pops(0.5)]} hidden>
      <Node name="rays" picture={{ art: factory.rays, density: 0.3 }} components={[rocks(6, 1.6)]} opacity={170} />
      <Node name="left" at={[-220, 110]} picture={same.confetti} components={[rocks(8, 0.6)]} />
      <Node name="right" at={[270, 130]} picture={same.confetti} flip components={[rocks(8, 0.7)]} />
    </Node>
    <Node name="throne" at={spot(266, 1290)} picture={factory.throne} />
    <Node name="blindCamera" at={overHerShoulder} picture={factory.blindCamera} components={[pops()]} hidden />

    <Node name="watchingTheFloor" at={overHerShoulder}>
      <Reach name="#506-g-jd" touch={[140, 150]} touchAt={[0, 6]} picture={factory.cameraArm}>
        <Node name="lens" picture={same.camera} components={[rocks(6, 1.1)]} />
      </Reach>
    </Node>
    <Node name="watchingTheSeat" at={overHerShoulder} hidden>
      <Reach name="#sxt1" touch={[140, 150]} touchAt={[0, 6]} picture={factory.cameraArm}>
        <Node name="lens" picture={same.camera} flip components={[rocks(6, 1.1)]} />
      </Reach>
    </Node>

    <Item name="supremo1" at={seat} touch={[240, 400]} touchAt={[0, 200]}>
      <Node name="upright" components={[breathes(1.012, 2)]}>
        <Node name="sittingBoss" picture={staff.bossBodies.sitting} />
        <Reach name="#duzi1" at={[0, 104]} scale={0.88} touch={[200, 150]} picture={staff.bulge} />
        <Node name="wavingArm" picture={staff.bossArms.sitting} />
        <Node name="mark" at={[124, 166]} picture={same.watchMark} />
        <Reach name="rolex3" at={[124, 166]} {...wrist} touch={[290, 480]} touchAt={[-120, 50]} />
        <Head name="sittingBossHead" of={staff.sittingBoss} look={{ face: 'smug' }} blinksEvery={4.1} />
        <Node name="#to-4" picture={staff.wig} />
        <Node name="#bz2" at={[0, 250]} picture={staff.drips} />
      </Node>
    </Item>
    <Node name="cleaner1" at={seat} components={[pops()]} hidden>
      <Node name="upright" components={[breathes(1.012, 1.6)]}>
        <Node name="sittingCleaner" picture={staff.cleanerBodies.sitting} />
        <Head name="sittingCleanerHead" of={staff.sittingCleaner} />
        <Node name="crown" at={[0, 372]} turn={8} picture={staff.crown} />
        <Nap area="face1Node" y={274} pieces={['#by1', '#sj1', '#pp1', '#sj2']} />
      </Node>
    </Node>
    <Item name="cleaner2" at={floor} touch={[220, 440]} touchAt={[0, 220]} picture={shadow(90)}>
      <Node name="upright" components={[breathes(1.012, 1.6)]}>
        <Mop head="herMopHead" />
        <Node name="standingCleaner" picture={staff.cleanerBodies.standing} />
        <Head name="standingCleanerHead" of={staff.standingCleaner} />
        <Nap area="face2Node" y={329} pieces={['#by-2', '#sj-2', '#bb-2', '#sj-3']} />
      </Node>
    </Item>
    <Node name="supremo2" at={floor} picture={shadow(100)} components={[pops()]} hidden>
      <Node name="upright" components={[breathes(1.012, 2)]}>
        <Node name="standingBoss" picture={staff.bossBodies.standing} />
        <Reach name="#duzi-2" at={[0, 160]} scale={0.88} touch={[200, 150]} picture={staff.bulge} />
        <Mop head="hisMopHead" />
        <Node name="hisArms" picture={staff.bossArms.standing + staff.bossArms.mopping} />
        <Node name="mark" at={[-116, 206]} picture={same.watchMark} />
        <Reach name="rolex4" at={[-116, 206]} {...wrist} touch={[290, 520]} touchAt={[110, 20]} />
        <Head name="standingBossHead" of={staff.standingBoss} look={{ brows: 'sad', mouth: 'wobble' }} blinksEvery={4.1} />
        <Node name="#tofa-1" at={[0, 54]} picture={staff.wig} />
        <Node name="#bz3" at={[0, 304]} picture={staff.drips} />
      </Node>
      <Zone name="manHair2ClickNode" at={[20, 400]} size={[180, 150]} />
    </Node>
    <Node name="bucket" at={spot(520, 1296)} scale={0.84} picture={factory.bucket} />
    <Node name="runaways" at={spot(296, 1296)} picture={factory.runaways} components={[pops()]} hidden />

    <Zone name="man1EyeClickNode" at={spot(272, 440)} size={[260, 210]} />
    <Zone name="girlHairClickNode" at={spot(494, 420)} size={[180, 200]} />
    <Zone name="ba" at={spot(486, 430)} size={[220, 240]} />
    <Zone name="handNode" at={spot(654, 364)} size={[150, 200]} />
    <Zone name="manHair1ClickNode" at={spot(310, 784)} size={[200, 150]} />
    <Item name="rolex1" at={spot(96, 526)} picture={same.watch} touch={[100, 110]} />
    <Item name="ru" at={spot(684, 524)} picture={factory.cream} touch={[96, 118]} />
    <Node name="ru2" at={spot(490, 404)} picture={factory.squeezed} hidden />

    <Sprite name="#wzi" at={spot(375, 250)} picture={factory.ribbon} fill="horizontal" fillRange={0} opacity={0}>
      <Words name="award" say="level5007.addedAward" size={[480, 60]} fontSize={48} />
    </Sprite>
    <Node name="#bi3" at={spot(200, 380)} picture={factory.pen} hidden />
  </Level>
);
export default level;

/**
 * Nothing is hidden, shown or moved, so the cover shows the level as it opens, with the faults
 * still in place.
 */
export const cover = photo(level, { at: spot(375, 930), tall: 470 });

/**
 * What the ending takes away. supremo1 and cleaner2 carry their own faults off with them, so only
 * those of the second pair are listed one by one: face1Node, #duzi-2, #tofa-1 and #bz3. A new
 * fault belongs here as well, or it will still be there in the final photo.
 */
const faults = [
  'runawayEyes',
  '#sho2',
  'scar',
  'rolex1',
  'watchingTheFloor',
  'supremo1',
  'cleaner2',
  'face1Node',
  '#duzi-2',
  '#tofa-1',
  '#bz3',
];
/**
 * The ending is put together from the untouched level and not from what the player did, so it
 * repeats by name what the repairs show. girl2Hand and #sho1 are nested and both start hidden, so
 * both are needed. The throne moves by the same 24 as cleaner1, which keeps her in her seat.
 */
export const end = photo(level, {
  at: spot(375, 629),
  tall: 688,
  hide: faults,
  moved: { man1: [0, -44], girl: [0, -44], throne: [0, 24], cleaner1: [0, 24], supremo2: [0, 24] },
  show: ['girl2Hand', '#sho1', 'cleaner1', 'supremo2', 'rolex4', 'hisMopHead', 'blindCamera', 'finale', 'shower'],
  plays: { clerkHeadFace: 'cheer', girlHeadFace: 'cheer', sittingCleanerHeadFace: 'cheer' },
});
