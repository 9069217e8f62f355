/*
 * Lays out the level as a tree of named nodes, with the shabby things visible and the bought ones
 * hidden in the same places. The pictures come from house, people and things, and spot places them
 * by the stage measures the house is drawn in. The node names tie it together: solution.ts drags
 * and taps by them, and the two photos hide, show and move by them, so a new name has to be
 * carried through. Both photos are taken of this one tree, the cover near its opening state and
 * the end with the purchases swapped in.
 */
import { breathes, Figure, Level, Node, photo, pops, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as house from './house';
import * as people from './people';
import * as things from './things';

/** "sofa1" as it is, and "sofa2" as she buys it. */
const Bought = ({ name, at, old, fine }: { name: string; at: readonly [number, number]; old: string; fine: string }) => (
  <Node name={name} at={at}>
    <Node name={`${name}1`} picture={old} />
    <Node name={`${name}2`} picture={fine} components={[pops()]} hidden />
  </Node>
);

/**
 * Her zone, womanConnector, is centred on 970 and 480 high, so it reaches down to 1210, just past
 * this point. Move the two together.
 */
const feet = spot(496, 1206);
/**
 * A point on the foot of the side wall: from 215, 1075 the edge climbs to 355, 1000, which gives
 * about 1036 at x 288. Both views, both doors and the open leaf share it, so they line up when
 * swapped.
 */
const threshold = spot(288, 1036);
/**
 * Both cabinets and both sets of contents stand here. The carcass is 124 high, so its top is at
 * 582 - 124 = 458, which is where the television stands.
 */
const cabinet = spot(338, 582);
/**
 * Shared by the sniffing and the crying man, so he stays in place when one replaces the other.
 */
const inTheRoom = spot(304, 1092);
/**
 * The shadow is a node of its own beside the two figures, so it can stay while they are swapped.
 */
const inTheYard = spot(88, 664);
const sparkles = { art: things.sparkles, name: 'sparkles' };

/**
 * Nodes are listed from back to front: yard, floor, walls, furniture, people, then what stands
 * before them. The stack holds 12 notes, exactly what solution.ts spends: ten purchases, the
 * cabinet's contents and the door. The second woman has an inner node for breathing, which keeps
 * it apart from the pop on the outer one. Zones overlap; sofaConnector, for one, spans 911 to 1081
 * while the floor's zone starts at 1000.
 */
const level = (
  <Level name="LevelRaver31_3197" place={scenery(house.desert, 0.8)}>
    <Node name="out1" at={spot(0, 0)} picture={scenery(house.sand, 0.75)} />
    <Node name="out2" at={spot(0, 0)} picture={scenery(house.oasis, 0.9)} hidden />
    <Node name="herShadow" at={inTheYard} picture={shadow(50)} />
    <Figure name="outWomanSp" at={inTheYard} rig={people.gloating} animation="animation" />
    <Figure name="outWomanStop" at={inTheYard} rig={people.stunned} animation="animation" hidden />
    <Node name="manZhuang" at={spot(100, 1062)} picture={shadow(76, 10)}>
      <Figure name="manSp" rig={people.ramming} animation="animation2" />
    </Node>

    <Node name="land1" at={spot(0, 0)} picture={scenery(house.earth)} />
    <Node name="land2" at={spot(0, 0)} picture={scenery(house.marble)} hidden />
    <Node name="wall1" at={spot(0, 0)} picture={scenery(house.ruin, 1.2)} />
    <Node name="wall2" at={spot(0, 0)} picture={scenery(house.palace, 1.2)} hidden />

    <Node name="doorway" at={threshold} picture={house.doorway} />
    <Node name="gardenDoorway" at={threshold} picture={house.gardenDoorway} hidden />
    <Node name="door1" at={threshold}>
      <Figure name="doorSp1" rig={house.batteredDoor} animation="animation" />
    </Node>
    <Node name="door2" at={threshold} picture={house.goldDoor} components={[pops()]} hidden />
    <Node name="openDoor2" at={threshold} picture={house.openGoldDoor} hidden />

    <Node name="cabinet1" at={cabinet} picture={things.oldCabinet}>
      <Node name="cabinet1Close" picture={things.oldDoors} />
      <Node name="cabinet1Open" picture={things.oldDoorsOpen} hidden />
    </Node>
    <Node name="cabinet3" at={cabinet} picture={things.newCabinet} components={[pops()]} hidden>
      <Node name="cabinet3Close" picture={things.newDoors} />
      <Node name="cabinet3Open" picture={things.newDoorsOpen} hidden />
    </Node>
    <Node name="feiping1" at={cabinet} picture={things.scrap} hidden />
    <Node name="feiping2" at={cabinet} picture={things.treasure} components={[pops()]} hidden />
    <Bought name="tv" at={spot(338, 458)} old={things.oldSet} fine={things.wideSet} />
    <Bought name="window" at={spot(526, 386)} old={things.brokenWindow} fine={things.stainedWindow} />
    <Bought name="tong" at={spot(530, 584)} old={things.bucket} fine={things.bath} />
    <Bought name="wc" at={spot(672, 580)} old={things.squatToilet} fine={things.throne} />
    <Bought name="sofa" at={spot(650, 1066)} old={things.stool} fine={things.sofa} />

    <Node name="manSmell" at={inTheRoom} picture={shadow(76)} hidden>
      <Figure name="sniffer" rig={people.sniffing} animation="animation" />
      <Node name="scent" at={[64, 240]} picture={people.scent} />
    </Node>
    <Node name="manCry" at={inTheRoom} picture={shadow(84)} hidden>
      <Figure name="beggar" rig={people.begging} animation="animation" />
    </Node>

    <Node name="woman" at={feet} picture={shadow(84)}>
      <Node name="woman1" components={[breathes(1.012)]}>
        <Figure name="inRags" rig={people.poor} animation="animation" />
        <Node name="woman1Mouth" picture={people.poorMouth} hidden />
      </Node>
      <Node name="woman2" components={[pops()]} hidden>
        <Node name="breath" components={[breathes(1.012)]}>
          <Figure name="inSilk" rig={people.rich} animation="animation" />
          <Node name="woman2Mouth" picture={people.richMouth} hidden />
        </Node>
      </Node>
    </Node>

    <Bought name="car" at={spot(116, 1262)} old={things.bicycle} fine={things.roadster} />
    <Bought name="table" at={spot(336, 1300)} old={things.crate} fine={things.table} />
    <Bought name="food" at={spot(336, 1216)} old={things.dustpan} fine={things.roast} />

    <Node name="glory" hidden>
      <Node name="glitter" at={spot(0, 0)} picture={scenery(house.glitter, 0.35)} />
      <Node name="upstairs" at={spot(600, 300)} picture={sparkles} components={[pops(), rocks(9, 0.7)]} />
      <Node name="downstairs" at={spot(670, 1130)} picture={sparkles} components={[pops(), rocks(9, 0.9)]} />
    </Node>

    <Zone name="womanConnector" at={spot(500, 970)} size={[170, 480]} />
    <Zone name="sofaConnector" at={spot(660, 996)} size={[150, 170]} />
    <Zone name="foodConnector" at={spot(330, 1216)} size={[180, 180]} />
    <Zone name="windowConnector" at={spot(526, 386)} size={[150, 150]} />
    <Zone name="carConnector" at={spot(116, 1200)} size={[220, 170]} />
    <Zone name="wcConnector" at={spot(674, 464)} size={[136, 260]} />
    <Zone name="tongConnector" at={spot(526, 532)} size={[140, 130]} />
    <Zone name="feipingConnector" at={spot(338, 520)} size={[180, 110]} hidden />
    <Zone name="cabinetConnector" at={spot(338, 456)} size={[210, 270]} />
    <Zone name="doorConnector" at={spot(286, 870)} size={[116, 370]} />
    <Zone name="landConnector" at={spot(580, 1270)} size={[740, 540]} />
    <Zone name="wallConnector" at={spot(562, 620)} size={[724, 760]} />
    <Zone name="photoConnector" at={spot(676, 730)} size={[130, 150]} />
    <Zone name="cabinetTouchNode" at={spot(338, 520)} size={[196, 124]} />

    <Node name="biscuitTin" at={spot(640, 1296)} picture={things.biscuitTin} />
    <Stack name="moneyOneTouchNode" at={spot(642, 1168)} size={[176, 190]} piece={things.note} count={12} rise={9} />

    <Speaker name="womanSay" at={spot(496, 742)} mouth="woman1Mouth" />
    <Speaker name="manSay" at={spot(130, 690)} leans="right" />
    <Speaker name="man2Say" at={spot(300, 750)} leans="left" />
    <Speaker name="man3Say" at={spot(300, 716)} leans="left" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(345, 880), tall: 460, hide: ['moneyOneTouchNode'] });

/**
 * Stems of nodes that come as a pair, 1 for old and 2 for new; end hides the first and shows the
 * second. The cabinet is missing because its new version is cabinet3, and the door because the
 * photo shows it open.
 */
const bought = ['out', 'land', 'wall', 'tv', 'window', 'tong', 'wc', 'sofa', 'woman', 'car', 'table', 'food', 'feiping'];
/**
 * In moved, a negative second number goes down: the cabinet at 338, 582 lands at 828, 1032.
 * Cabinet, contents and television take the same shift, or they would come apart. Her shadow is
 * hidden because it would stay behind in the yard.
 */
export const end = photo(level, {
  at: spot(385, 962),
  tall: 676,
  hide: [
    ...bought.map((name) => `${name}1`),
    'cabinet1',
    'cabinet3Close',
    'door1',
    'manZhuang',
    'outWomanSp',
    'herShadow',
    'biscuitTin',
    'moneyOneTouchNode',
  ],
  show: [...bought.map((name) => `${name}2`), 'cabinet3', 'cabinet3Open', 'gardenDoorway', 'openDoor2', 'manCry', 'outWomanStop', 'glory'],
  // What is upstairs comes down for the photo.
  moved: { outWomanStop: [10, -370], cabinet3: [490, -450], feiping2: [490, -450], tv: [490, -450], wc: [170, -700], tong: [160, -690] },
  plays: { outWomanStop: 'smitten' },
});
