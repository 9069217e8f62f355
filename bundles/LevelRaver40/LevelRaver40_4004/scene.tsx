/*
 * Sets up the entangled graduates, the things lying about them and the areas that can be touched.
 * Wrong and right versions of a part are stacked in the same place, one of them hidden, and a fix
 * swaps which is seen. Touch zones and connectors lie over the pictures, and the level class, the
 * speakers and the photos find the nodes by name. The photo at the end builds its own finished
 * state from lists, so a new part has to be added both to the level's actions and to those lists.
 */
import {
  breathes,
  Figure,
  Flash,
  faceIn,
  Head,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as campus from './campus';
import * as people from './graduates';

/**
 * Where their feet stand, counted from the top. Inside the graduates node heights count upwards
 * from here: the heart at 640 is at 1084 - 640 = 444 on the screen, within the two hand zones
 * around 420.
 */
const floor = 1084;
const middle = 375;
/**
 * Gives 143 and 607. Both stand as far from the middle as their half of the heart reaches, so the
 * halves touch at 375; a different people.heart.far moves bodies, zones and bubbles together.
 */
const [left, right] = [middle - people.heart.far, middle + people.heart.far];

// Pictures that several nodes show.
const heels = { art: people.heels, name: 'heels' };
const boots = { art: people.boots, name: 'boots' };
const diploma = { art: people.diploma, name: 'diploma' };
/**
 * Shown by six caps, which rock out of step because the second number grows from 0.4 to about
 * 0.76.
 */
const flyingCap = { art: campus.flyingCap, name: 'flyingCap' };
/**
 * For the heads that do not yet look into the camera. The friend's is flipped as well, so that he
 * looks the other way.
 */
const aside = { turn: 1, eyes: 'side' } as const;
/**
 * 28 above the floor. The invisible shoes to be dragged lie at floor - 28, so they cover the worn
 * pairs exactly; change one and the grip misses the picture.
 */
const ankles = [0, 28] as const;

/**
 * Items with opacity 0 lie on pictures that belong to something else and are what the finger
 * really takes. The diploma in the bin is at 650 - 6 and 1290 - 126, and the item bgScroll
 * therefore at 644, 1164, with the same turn of -14. In the bin the front comes last and hides the
 * diploma's lower end. The two heart zones, 116 wide and 58 either side of the middle, meet at 375
 * without overlapping. The bush follows the cap because it has to cover it. A speaker lists every
 * head its figure may wear, as one shows at a time.
 */
const level = (
  <Level name="LevelRaver40_4004" place={campus.forecourt} counter>
    <Node name="finale" hidden>
      <Node name="caps" at={spot(375, 820)}>
        {[
          [-290, 50],
          [-160, 110],
          [-60, -50],
          [60, 70],
          [170, 10],
          [296, 90],
        ].map(([x, y], i) => (
          <Node name="cap" at={[x, y]} picture={flyingCap} components={[rocks(26, 0.4 + i / 14)]} />
        ))}
      </Node>
    </Node>
    <Node name="shadows" at={spot(middle, floor)} picture={[left, middle, right].map((x) => shadow(112, x - middle)).join('')} />

    {/* Their arms are entangled, so all three breathe together: bodies first, then heads, then the arms in front. */}
    <Node name="graduates" at={spot(middle, floor)} components={[breathes(1.01, 1.8)]}>
      <Node name="love" at={[0, people.heart.high]} picture={people.love} />
      <Node name="b" at={[left - middle, 0]}>
        <Node name="womanBody" picture={people.womanBody} />
        <Node name="#bHand1" picture={people.womanArms.heart} />
        <Node name="#bHand1_1" picture={people.womanArms.down} hidden />
        <Node name="bShoes" at={ankles}>
          <Node name="$bShoes2" picture={people.boots} />
          <Node name="#bShoes1" picture={people.heels} components={[pops()]} hidden />
        </Node>
        <Head name="#bHead2" of={people.woman} look={{ ...aside, mouth: 'small' }} />
        <Head name="#bHead1" of={people.woman} hidden />
        <Node name="bHat1" picture={people.capCrooked} />
        <Node name="bHat2" picture={people.capStraight} hidden />
      </Node>
      <Node name="o" at={[right - middle, 0]}>
        <Node name="friendBody" picture={people.friendBody} />
        <Node name="#oHand1" picture={people.friendArms.heart} />
        <Node name="oHandDown" picture={people.friendArms.down} hidden />
        <Node name="heat" picture={people.heat} components={[breathes(1.25, 0.3)]} />
        <Node name="#oShoes1" at={[-38, 28]} picture={people.trainer} hidden />
        <Node name="#oShoes2" at={[38, 28]} picture={people.trainer} flip hidden />
        <Node name="#oCollar" picture={people.openCollar} />
        <Head name="hotHead" of={people.friend} look={{ face: 'shocked', mouth: 'chatter', extra: 'sweat' }} />
        <Head name="oBody1" of={people.friend} look={{ eyes: 'closed', brows: 'sad' }} hidden />
        <Head name="$oHead2" of={people.friend} look={{ ...aside, mouth: 'smirk', flip: true }} hidden />
        <Head name="$oHead1" of={people.friend} blinksEvery={2.8} hidden />
        <Node name="friendCap" picture={people.friendCap} />
      </Node>
      <Node name="a">
        <Node name="manBody" picture={people.manBody} />
        <Node name="aShoes" at={ankles}>
          <Node name="$aShoes1" picture={people.heels} />
          <Node name="#aShoes2" picture={people.boots} components={[pops()]} hidden />
        </Node>
        <Node name="$aHand1" picture={people.manArms.hug} />
        <Head name="$aHead2" of={people.man} look={{ ...aside, mouth: 'flat' }} />
        <Head name="$aHead1" of={people.man} blinksEvery={4.2} hidden />
        <Node name="$aHat" picture={people.manCap} hidden />
      </Node>
      <Node name="bHands" at={[left - middle, 0]}>
        <Node name="#bHand2_1" picture={people.womanArms.grip} />
        <Node name="#bHand2" picture={people.womanArms.reaching} />
        <Node name="#bHand2_2" picture={people.womanArms.fist} hidden />
        <Node name="#bHand2_3" picture={people.womanArms.diploma} hidden />
      </Node>
      <Node name="aBody2">
        <Node name="$aHand2" picture={people.manArms.telescope} hidden />
      </Node>
      <Node name="aBody1" picture={people.manArms.diploma} hidden />
      <Node name="oBody2" at={[right - middle, 0]} picture={people.friendArms.wiping} />
      <Node name="oBody3" at={[right - middle, 0]} picture={people.friendArms.diploma} hidden />
    </Node>

    <Zone name="womanHandTouch2" at={spot(middle - 58, 420)} size={[116, 170]} />
    <Zone name="manRightHandTouch1" at={spot(middle + 58, 420)} size={[116, 170]} />
    <Zone name="womanHeadTouch" at={spot(left, 644)} size={[190, 110]} />
    <Zone name="womanHatTouch" at={spot(left - 10, 514)} size={[186, 150]} />
    <Zone name="manLeftHeadTouch" at={spot(middle - 6, 676)} size={[170, 180]} />
    <Zone name="manRightHeadTouch" at={spot(right + 6, 590)} size={[160, 170]} />
    <Zone name="manRightCollarTouch" at={spot(right, 734)} size={[160, 110]} />
    <Zone name="womanHandTouch1" at={spot(262, 836)} size={[130, 120]} />
    <Zone name="manLeftHandTouch1" at={spot(610, 890)} size={[180, 110]} />
    <Zone name="manLeftHandTouch2" at={spot(482, 690)} size={[126, 110]} />
    <Zone name="manRightHandTouch2" at={spot(436, 836)} size={[140, 110]} />

    <Item name="moveShoes1" at={spot(left, floor - 28)} picture={boots} touch={[200, 100]} opacity={0} />
    <Item name="moveShoes2" at={spot(middle, floor - 28)} picture={heels} touch={[200, 100]} opacity={0} />
    <Figure name="duck" at={spot(500, 1176)} rig={campus.duck} animation="animation" flip />
    <Node name="bin" at={spot(650, 1290)} picture={campus.binBack}>
      <Node name="#bgScroll" at={[-6, 126]} turn={-14} picture={people.diploma} />
      <Node name="#bgScroll1" at={[-8, 112]} picture={campus.litter} hidden />
      <Node name="binFront" picture={campus.binFront} />
    </Node>
    <Item name="bgScroll" at={spot(644, 1164)} size={[110, 150]} opacity={0}>
      <Node name="paper" turn={-14} picture={diploma} />
    </Item>
    <Item name="#bgShoes1" at={spot(388, 1196)} turn={16} picture={people.trainer} touch={[110, 90]} touchAt={[-14, 4]} />
    <Item name="#bgShoes2" at={spot(506, 1236)} turn={-12} picture={people.trainer} touch={[110, 90]} touchAt={[-14, 4]} />
    <Item name="#bgHat" at={spot(186, 1176)} picture={campus.lostCap} locked />
    <Node name="#bgBranch" at={spot(262, 1222)} picture={campus.branch} />
    {/* The bush is out of the way at -400, counted from here. */}
    <Node name="lawn" at={spot(480, 1220)}>
      <Item name="#bgGrass" at={[-320, 0]} picture={campus.bush} />
    </Node>

    <Node name="photobomb" at={spot(590, 1900)} picture={{ art: campus.photobomb, density: 1.2 }} hidden />
    <Node name="print" at={spot(0, 0)} picture={scenery(campus.print, 0.5)} hidden />

    <Zone name="manRightShoesConnector" at={spot(right, 1040)} size={[230, 170]} />
    <Zone name="manLeftShoesConnector" at={spot(middle, 1040)} size={[230, 190]} />
    <Zone name="womanShoesConnector" at={spot(left, 1040)} size={[230, 190]} />
    <Zone name="manLeftHeadConnector" at={spot(middle, 630)} size={[230, 250]} />
    <Zone name="womanHandConnector" at={spot(left, 850)} size={[280, 300]} />
    <Speaker name="womenSay" at={spot(left - 20, 430)} figure={['#bHead1', '#bHead2'].map(faceIn)} leans="left" />
    <Speaker name="manLeftSay" at={spot(middle, 520)} figure={['$aHead1', '$aHead2'].map(faceIn)} leans="right" />
    <Speaker name="manRightSay" at={spot(right, 370)} figure={['hotHead', 'oBody1', '$oHead1', '$oHead2'].map(faceIn)} />
    <Flash />
  </Level>
);
export default level;

/**
 * Taken before anything is mended. It spans 320 to 920, so it has the heart and the faces but not
 * the shoes.
 */
export const cover = photo(level, { at: spot(375, 620), tall: 600 });

/**
 * The parts of her that are wrong at the start. The photo begins from the untouched level, so
 * passing states that are hidden there, such as #bHand2_2, need no mention.
 */
const herFaults = ['#bHand1', '$bShoes2', '#bHead2', 'bHat1', '#bHand2', '#bHand2_1', 'love'];
const theirFaults = ['#oHand1', 'heat', '#oCollar', 'hotHead', 'oBody2', '$aShoes1', '$aHand1', '$aHead2'];
/**
 * The bin takes the diploma, the litter and its front half along, as they are its children. The
 * items with opacity 0 do not show and are left out.
 */
const pickedUp = ['#bgShoes1', '#bgShoes2', '#bgHat', '#bgBranch', '#bgGrass', 'bin', 'duck'];
/**
 * Used twice below: these heads are shown, and their faces are the ones that cheer.
 */
const smiling = ['#bHead1', '$aHead1', '$oHead1'];
/**
 * What the fixes leave in view, apart from the heads; it should agree with what the level's
 * actions show, plus the two trainers.
 */
const mended = [
  '#bHand1_1',
  '#bShoes1',
  'bHat2',
  '#bHand2_3',
  'oHandDown',
  '#oShoes1',
  '#oShoes2',
  'oBody3',
  '#aShoes2',
  '$aHat',
  'aBody1',
];
/**
 * finale is shown because the caps hang in it. The picture spans 344 to 1032, so the photobomber
 * rises 720, to 1180, instead of the 560 it rises in the game, which would leave it at 1340, too
 * far below the edge. The caps go up 380, from 820 to 440, a little less than in the game, and
 * stay inside the frame.
 */
export const end = photo(level, {
  at: spot(375, 688),
  tall: 688,
  hide: [...herFaults, ...theirFaults, ...pickedUp],
  show: [...smiling, ...mended, 'finale', 'photobomb'],
  moved: { caps: [0, 380], photobomb: [190, 720] },
  plays: Object.fromEntries(smiling.map((head) => [faceIn(head), 'cheer'])),
});
