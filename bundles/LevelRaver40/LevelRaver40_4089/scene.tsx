/*
 * Builds the level as a tree of named nodes in three stages: the quarrel, the swapped day and the
 * evening with its two endings. Just the first stage starts visible; later states are already in
 * place but hidden, so the story advances by showing and hiding nodes rather than by making them.
 * Names are therefore the contract: solution.ts drags and taps by them, and the end photo shows,
 * hides and moves by them. Siblings are painted in the order they are written, so moving a node
 * changes what covers what.
 */
import { breathes, Figure, Head, Item, Level, Node, named, photo, pops, rocks, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow, thing } from 'art';
import * as people from './people';
import * as places from './places';
import * as things from './things';

// Pictures that several nodes show.
const livingRoom = { ...scenery(places.livingRoom, 0.75), name: 'livingRoom' };
/**
 * Shown three times: by the rocking baby and its draggable double in the quarrel, and again in the
 * unhappy ending.
 */
const howlingBaby = named('howlingBaby', people.howlingBaby);
const sofa = named('sofa', things.sofa, 1.1);
/**
 * One frame for both sides of the day. The office door and the home door are separate pictures
 * laid over it at the same spots.
 */
const doorway = named('doorway', things.doorway, 1);
/**
 * Used for the closed and the open state. The door is 104 wide: closed at x 242 it covers 190 to
 * 294, where the folder lies at 236; open at 330 it covers 278 to 382, in front of the fixed door.
 */
const slidingDoor = named('slidingDoor', things.slidingDoor);
const broom = named('broom', things.broom);
const basin = named('basin', things.basin);
const bowls = named('bowls', things.bowls);
/**
 * Seen in his pocket and again as the loose item to be dragged; sharing the picture keeps the two
 * alike.
 */
const bill = named('bill', things.bill);
/**
 * Drawn twice at one spot on the husband, once behind the bill and once in front. The bill at
 * height 176 reaches up to about 219, above the pocket's edge at 162, so it looks tucked in.
 */
const pocket = named('pocket', things.pocket);
const weddingPhoto = named('weddingPhoto', people.weddingPhoto);
const hearts = named('hearts', people.hearts);
/**
 * The anchor at the bottom centre puts the origin between the feet, so the box spans -95 to 95
 * across and 0 to 520 upwards. The collider's points below are written against the same box;
 * change the two together.
 */
const standing = { size: [190, 520], anchor: [0.5, 0] } as const;

/** A tap on the boss behind her finds his door. */
const besideTheDoor = {
  type: 'PolygonCollider',
  points: [
    { x: -95, y: 0 },
    { x: -95, y: 286 },
    { x: -74, y: 286 },
    { x: -74, y: 520 },
    { x: 95, y: 520 },
    { x: 95, y: 0 },
  ],
  limitsTouches: true,
};

/**
 * Two babies share one spot: childStartAll_1 is the visible, rocking one, and childStartMove is
 * the item that gets dragged, hidden and at opacity 0 to begin with. Its goal, manStartAll, has a
 * size of its own and already holds the plotting baby, hidden. The wife's touch zone is a separate
 * node, 370 by 680, since the node she stands on carries just a shadow and her figure.
 */
const quarrel = (
  <Node name="sceneNode1">
    <Node name="room" at={spot(0, 0)} picture={livingRoom} />
    <Node name="wedding" at={spot(570, 420)} turn={-9} picture={weddingPhoto} />
    <Node name="sofa" at={spot(545, 1090)} picture={sofa} />
    <Node name="manStartAll" at={spot(545, 1110)} size={[320, 560]} anchor={[0.5, 0]}>
      <Figure name="lazyHusband" rig={people.lazyHusband} animation="idle" />
      <Node name="childStartAll_2" at={[-70, 110]} picture={people.plottingBaby} components={[pops()]} hidden />
    </Node>
    <Node name="wife" at={spot(170, 1160)} picture={shadow(120)}>
      <Figure name="crossWife" rig={people.crossWife} animation="idle" />
    </Node>
    <Zone name="wifeTouch" at={spot(195, 830)} size={[370, 680]} />
    <Node name="teddy" at={spot(100, 1234)} picture={thing('teddy', { size: 100, turn: -70 })} />
    <Node name="bottle" at={spot(470, 1230)} picture={thing('babyBottle', { size: 80, turn: 100 })} />
    <Node name="pizza" at={spot(670, 1170)} picture={thing('pizza', { size: 96 })} />
    <Node name="socks" at={spot(590, 1270)} picture={thing('socks', { size: 84, turn: 70 })} />
    <Node name="childStartAll_1" at={spot(320, 1230)} picture={howlingBaby} components={[rocks(3, 0.25)]} />
    <Item name="childStartMove" at={spot(320, 1230)} picture={howlingBaby} opacity={0} hidden />
  </Node>
);

/**
 * Pose and dress are separate choices. The groups girlArm_1 and girlArm_2 pick the pose, and
 * inside each the child ending in _1 or _2 picks the dress. Desperate in the suit, for instance,
 * needs girlClotheBody_2, girlArm_2 and girlClotheArm_2_2. A change of dress must reach both arm
 * groups, or the old sleeves return with the next pose. Tears, rings and laptop follow the heads
 * so as to lie on top, and the shadow stays outside the breathing node so that it keeps still.
 */
const wife = (
  <Item name="girlAll" at={[-189, -413]} {...standing} components={[besideTheDoor]}>
    <Node name="shadow" picture={shadow(90)} />
    <Node name="herself" components={[breathes(1.012)]}>
      <Node name="girlClotheBody_1" picture={people.atEase.body} />
      <Node name="girlClotheBody_2" picture={people.inSuit.body} hidden />
      <Node name="girlArm_1">
        <Node name="girlClotheArm_1_1" picture={people.atEase.akimbo} />
        <Node name="girlClotheArm_1_2" picture={people.inSuit.akimbo} hidden />
      </Node>
      <Node name="girlArm_2" hidden>
        <Node name="girlClotheArm_2_1" picture={people.atEase.desperate} />
        <Node name="girlClotheArm_2_2" picture={people.inSuit.desperate} hidden />
      </Node>
      <Node name="girlHead_1">
        <Head name="girlSure" of={people.wife} look={people.plainFace} />
        <Head name="girlTired" of={people.wife} look={{ ...people.tired, lips: 'none' }} hidden />
      </Node>
      <Head name="girlHead_2" of={people.wife} look={people.madeUp} hidden />
      <Node name="#r4-4" picture={people.rings} hidden />
      <Node name="girlTear_1" picture={people.tear(-1)} hidden />
      <Node name="girlTear_2" picture={people.tear(1)} hidden />
      <Node name="#r4-10" at={[8, 512]} picture={people.ringing} components={[pops(), rocks(7, 0.08)]} hidden />
      <Node name="#r4-14" picture={people.laptopTray} hidden />
    </Node>
    <Node name="fileTweenNode" at={[0, 260]} picture={{ art: things.whirl, density: 1 }} components={[pops(), rocks(40, 0.2)]} hidden />
  </Item>
);

/**
 * Each body carries its own arms as children, so hiding manNode1 or manNode2 takes the arms along,
 * while the single arms can still be hidden when billLeft and billRight replace them. Order does
 * the rest: the broom comes before the body and stands behind him, face marks come after all three
 * heads so that they show on whichever is visible, and the basin and bowls come last, in front of
 * him.
 */
const husband = (
  <Item name="manAll" at={[189, -413]} {...standing} locked>
    <Node name="shadow" picture={shadow(100)} />
    <Node name="#r6-5" picture={things.shards} hidden />
    <Node name="himself" components={[breathes(1.012, 1.9)]}>
      <Node name="manBroom_1" at={[108, 176]} picture={broom} hidden />
      <Node name="manNode1" picture={people.dry}>
        <Node name="manArm_1_1_1" picture={people.leftArm} />
        <Node name="manArm_2_1_1" picture={people.rightArm} />
      </Node>
      <Node name="manNode2" picture={people.washed} hidden>
        <Node name="manArm_1_1_2" picture={people.soapyLeft} />
        <Node name="manArm_2_1_2" picture={people.soapyRight} />
      </Node>
      <Node name="emptyPocket" at={[0, 140]} picture={pocket} />
      <Node name="fileManNode_1" at={[0, 176]} turn={-8} scale={0.8} picture={bill} />
      <Node name="fileManNode_2" at={[0, 140]} picture={pocket} />
      <Node name="childManAll_1" picture={people.rider} hidden />
      <Node name="manHead">
        <Head name="manSure" of={people.husband} look={{ face: 'smug' }} blinksEvery={4.1} />
        <Head name="manTired" of={people.husband} look={people.tired} blinksEvery={4.1} hidden />
      </Node>
      <Head name="#r6-1-1" of={people.husband} look={{ face: 'scared', tint: 'none' }} hidden />
      <Node name="#r6-16" picture={people.soot} hidden />
      <Node name="#r6-10" picture={people.scribbles} hidden />
      <Node name="#r6-9" picture={people.cobweb} hidden />
      <Node name="#r6-17" picture={people.bow} hidden />
      <Node name="childManAll_2" picture={people.tugging} hidden />
      <Node name="#r6-13" picture={things.longBill} hidden />
      <Node name="manArm_1_2" picture={people.billLeft} hidden />
      <Node name="manArm_2_2" picture={people.billRight} hidden />
      <Node name="#r6-18" picture={people.foamBeard} hidden />
      <Node name="manBroom_2" at={[100, 16]} picture={things.dustCloud} hidden />
      <Node name="manBasin_1" at={[0, 190]} scale={1.3} picture={basin} hidden />
      <Node name="bowlManNode" at={[-104, 300]} picture={bowls} hidden />
    </Node>
  </Item>
);

/**
 * Layers matter most at the doors: the paper tower and the stacked tubs come after the doorway but
 * before the door, so a closed door hides them. The four tubs rise 80 apart, at 0, 80, 160 and
 * 240, leaning by -4 and 5 in turn. Boss and mother wait 200 outside their edge nodes. The bowls
 * are masked and then covered by the suds, which makes them seem to stand in the water. The loose
 * bill is placed from besideHim: 200 + 364 = 564, the x of manConnector. Both connector zones come
 * last, above the people they stand for.
 */
const swapped = (
  <Node name="sceneNode2" hidden>
    <Node name="twoWorlds" at={spot(0, 0)} picture={scenery(places.twoWorlds, 0.8)} />
    <Node name="pinkWashing" at={spot(486, 372)} picture={things.pinkWashing} components={[pops()]} hidden />
    <Node name="leftDoorway" at={spot(92, 794)} picture={doorway} />
    <Node name="moreWork" at={spot(80, 790)} picture={things.paperTower(13)} components={[pops()]} hidden />
    <Node name="doorLeftTouch" at={spot(92, 794)} picture={things.officeDoor} />
    <Node name="rightDoorway" at={spot(662, 794)} picture={doorway} />
    <Node name="moreWashing" at={spot(670, 750)} components={[pops()]} hidden>
      {[0, 1, 2, 3].map((i) => (
        <Node name="tub" at={[0, i * 80]} turn={i % 2 ? 5 : -4} scale={0.85} picture={basin} />
      ))}
    </Node>
    <Node name="doorRightNode" at={spot(662, 794)} picture={things.homeDoor} />
    <Node name="knocking" at={spot(668, 490)} picture={things.knocking} components={[pops(), rocks(14, 0.15)]} hidden />
    <Zone name="doorRightTouch" at={spot(662, 594)} size={[150, 400]} hidden />
    <Node name="cupboard" at={spot(284, 414)} picture={things.cupboard} />
    <Node name="fixedDoor" at={spot(326, 414)} picture={things.fixedDoor} />
    <Node name="cabinetOpen" at={spot(330, 414)} picture={slidingDoor} hidden />
    <Item name="fileGirl" at={spot(236, 418)} picture={things.folder} hidden />
    <Node name="cabinetNode" at={spot(242, 414)} picture={slidingDoor} />
    {/* The visitors' places are counted from the edges of the stage. */}
    <Node name="leftEdge" at={spot(0, 760)}>
      <Figure name="BoosAll" at={[-200, 0]} rig={people.boss} animation="idle" hidden />
    </Node>
    <Node name="rightEdge" at={spot(790, 790)}>
      <Figure name="mumAll" at={[200, 0]} rig={people.mum} animation="idle" hidden />
    </Node>
    <Item name="clothe" at={spot(330, 672)} picture={things.suit} />
    <Item name="broom" at={spot(684, 670)} turn={176} picture={broom} />
    <Node name="fileGirlNode" at={spot(62, 1100)} picture={things.paperTower(8)} components={[pops(), rocks(1.5, 0.8)]} hidden />
    {wife}
    {husband}
    <Zone name="fileManTouch" at={spot(564, 920)} size={[120, 140]} />
    <Item name="childMove" at={spot(372, 990)} picture={shadow(46) + people.artist} />
    <Node name="desk" at={spot(172, 1200)} picture={{ art: things.desk, density: 1.1 }} />
    <Item name="computer" at={spot(96, 1158)} picture={thing('laptop', { size: 130 })} />
    <Item name="lipstick" at={spot(198, 1172)} touch={[88, 100]} picture={thing('lipstick', { size: 88 })} />
    <Item name="clock" at={spot(284, 1156)} picture={thing('alarmClock', { size: 96 })} />
    <Node name="sink" at={spot(640, 1200)} picture={{ art: things.sink, density: 1.1 }} />
    <Item name="bowl" at={spot(636, 1130)} size={[130, 150]} components={[{ type: 'Mask' }]}>
      <Node name="bowls" picture={bowls} />
    </Item>
    <Node name="suds" at={spot(638, 1206)} picture={things.suds} />
    <Item name="basin" at={spot(434, 1214)} picture={basin} />
    {/* The bill's places are counted from here. */}
    <Node name="besideHim" at={spot(200, 850)}>
      <Item name="fileMan" at={[364, -50]} touch={[100, 120]} picture={bill} locked hidden />
    </Node>
    <Node name="swapBack" at={spot(368, 790)} picture={things.arrows} components={[pops(), rocks(10, 0.5)]} hidden />
    <Zone name="girlConnector" at={spot(186, 810)} size={[240, 560]} />
    <Zone name="manConnector" at={spot(564, 810)} size={[250, 560]} />
  </Node>
);

/**
 * Both endings start hidden inside a hidden parent, so showing one takes two steps: sceneNode3 and
 * then gameTureNode or gameFailNode. They share the room but nothing else; each has its own baby
 * node under the same name. In the happy one the husband starts at opacity 0, and the sunset lies
 * hidden at the very spot of the closed front door. In the other, the sofa halves stand 50 apart
 * and tilt away from each other by 6.
 */
const evening = (
  <Node name="sceneNode3" hidden>
    <Node name="room" at={spot(0, 0)} picture={livingRoom} />
    <Node name="gameTureNode" hidden>
      <Node name="frontDoor" at={spot(560, 984)} picture={{ art: things.frontDoor, density: 0.9 }} />
      <Node name="openDoorEnd" at={spot(560, 984)} picture={{ art: things.sunset, density: 0.8 }} hidden />
      <Node name="wedding" at={spot(636, 318)} picture={weddingPhoto} />
      <Node name="sofa" at={spot(60, 1060)} picture={sofa} />
      <Figure name="manEndAll_2" at={spot(565, 1120)} rig={people.gratefulHusband} animation="idle" opacity={0} />
      <Figure name="gratefulWife" at={spot(170, 1160)} rig={people.gratefulWife} animation="idle" />
      <Node name="baby" at={spot(372, 1250)} picture={people.sweetBaby} components={[rocks(4, 0.5)]} />
      <Node name="love" at={spot(375, 560)} components={[pops()]} hidden>
        <Node name="hearts" picture={hearts} components={[rocks(8, 0.8)]} />
        <Node name="sparkles" at={[-250, 130]} picture={{ art: effect('sparkles'), density: 1 }} components={[rocks(8, 0.6)]} />
      </Node>
    </Node>
    <Node name="gameFailNode" hidden>
      <Node name="brokenHeart" at={spot(440, 480)} picture={thing('brokenHeart', { size: 170 })} components={[rocks(5, 0.9)]} />
      <Node name="leftHalf" at={spot(350, 1040)} turn={-6} picture={{ art: things.half(-1), density: 1 }} />
      <Node name="rightHalf" at={spot(400, 1040)} turn={6} picture={{ art: things.half(1), density: 1 }} />
      <Figure name="leavingWife" at={spot(130, 1180)} rig={people.leavingWife} animation="idle" />
      <Node
        name="leftHusband"
        at={spot(620, 1180)}
        picture={{ art: people.leftHusband, density: 1.2 }}
        components={[breathes(1.03, 0.3)]}
      />
      <Node name="baby" at={spot(375, 1250)} picture={howlingBaby} components={[rocks(3, 0.25)]} />
    </Node>
  </Node>
);

/**
 * The order matches the story. The later stages are marked hidden, which leaves the quarrel as the
 * opening picture.
 */
const level = <Level name="LevelRaver40_4089">{[quarrel, swapped, evening]}</Level>;
export default level;

/**
 * Nothing is shown, hidden or moved here, so the cover has the level just as it starts.
 */
export const cover = photo(level, { at: spot(375, 835), tall: 690 });
/**
 * Puts together the happy ending without playing. Parents have to be listed along with their
 * children, as openDoorEnd would stay unseen inside a hidden gameTureNode. sceneNode2 needs no
 * mention, being hidden from the start.
 */
export const end = photo(level, {
  at: spot(375, 752),
  tall: 688,
  moved: { baby: [0, 80] },
  hide: ['sceneNode1'],
  show: ['sceneNode3', 'gameTureNode', 'openDoorEnd', 'manEndAll_2', 'love'],
});
