/*
 * Lays out the bedroom as one tree of named nodes, written from back to front, with the whole
 * classroom as a last, hidden layer above it. The tree holds the state at the start: what turns up
 * later is already in its place and marked hidden. Names tie everything together, for speakers
 * find their figures by them, the two photos show and hide by them, and the solution drags and
 * taps by them. Rename a node only together with all of these. Places made with spot count
 * downwards, while the offsets of children count upwards from their parent.
 */
import {
  appears,
  breathes,
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, put, shadow, thing } from 'art';
import * as bear from './bear';
import * as classroom from './classroom';
import * as people from './people';
import * as room from './room';

/**
 * The cupboard, its opened inside and its door share this place, since their pictures are drawn
 * around one origin. The zones for the dress and the folded door have places of their own and must
 * be moved along by hand. The dress is drawn at -12, -100, which gives 104, 806, just where its
 * zone is; the folded door has its middle at 73, -195, which gives 189, 711, against a zone at
 * 190, 711.
 */
const wardrobe = spot(116, 906);
/**
 * The doorway and the door both stand here, with the visitor written between them, so that the
 * door covers him when it is shown. It is hidden at the start, and the doorway is open. He has his
 * own spot, on the same floor line of 892.
 */
const threshold = spot(654, 892);
/**
 * The closed and the open drawer are drawn around the same origin, so one can replace the other
 * here. The zone that takes the slide is larger than the closed front, 150 by 120 against 104 by
 * 40, and lies 22 lower; move it along with this.
 */
const drawer = spot(652, 1172);
/**
 * The empty chair and the one she sits on are the same picture at the same place, so the chair
 * doesn't jump when she takes it. Its origin is at the feet, which is why touchAt lifts the touch
 * area by 110.
 */
const seat = spot(446, 986);

/** They are under the quilt. */
const feet = ['footLeft', 'footRight'];

// Pictures that several nodes show.
const bearTrunk = { art: bear.trunk + bear.soles, name: 'bearTrunk' };
/**
 * The name belongs to the picture, not to the node that shows it: the trunk, for example, hangs
 * under bearTrunk, wideAwakeTrunk and draggedTrunk.
 */
const crossBear = { art: bear.head('angry'), name: 'crossBear' };
/**
 * Wherever she is in the bedroom, the arm is written after her and after the trunk, so that it
 * lies over her. Put before her, it would no longer hold her.
 */
const bearArm = { art: bear.arm, name: 'bearArm' };
/**
 * Besides the one on the wall there are three hidden copies: in her bed, in her arms when she sits
 * up, and beside the clock face.
 */
const poster = { art: room.poster, name: 'poster' };
/**
 * Both nodes that show it start hidden, the pot to be picked up and the one in the warden's hands.
 */
const cooker = { art: room.cooker, name: 'cooker' };

/**
 * She is here four times: asleep in girlAll1, sitting up in girlAll2, at the desk in girlAll3 and
 * in class as latecomer. Only the first is visible at the start, and each has a bear of its own,
 * so a change to the bear's position has to be made in each. The sleeper begins without hat,
 * glasses and make-up, though her rig has them. Speakers name the figure that is to talk; girlSay
 * names none, because the movements of the sitting girl already include talking and her rig has no
 * talk animation. The classroom has zIndex 100 and blocks, to lie over the room.
 */
const level = (
  <Level name="LevelRaver40_4081" place={room.dim} score="level4081.addedAwake">
    <Node name="#light1" at={spot(0, 0)} picture={scenery(room.lit, 0.7)} hidden />

    <Zone name="curtain" at={spot(376, 596)} size={[292, 270]} />
    <Node name="rooster" at={spot(310, 630)} picture={room.rooster} components={[rocks(5, 0.12)]} />
    <Reach name="airNode" at={spot(170, 296)} picture={room.airConditioner} touch={[270, 130]} />
    <Node name="#kt-kai" at={spot(170, 296)} picture={room.coldAir} components={[breathes(1.1, 0.5)]} hidden />
    <Reach name="lightTouch" at={spot(516, 600)} picture={room.lightSwitch} touch={[96, 110]} />

    <Node name="wardrobe" at={wardrobe} picture={room.wardrobe} />
    <Node name="#men2" at={wardrobe} picture={room.openWardrobe} hidden />
    <Zone name="dress" at={spot(104, 806)} size={[120, 150]} hidden />
    <Zone name="foldedDoor" at={spot(190, 711)} size={[60, 354]} hidden />
    <Node name="#men" at={wardrobe} picture={room.wardrobeDoor} />

    <Node name="doorway" at={threshold} picture={room.doorway} />
    <Figure name="manAll" at={spot(640, 892)} rig={people.visitor} animation="idle" hidden />
    <Node name="#men3" at={threshold} picture={room.door} hidden />
    {/* The warden's places are counted from here. */}
    <Node name="corridor" at={spot(320, 990)}>
      <Node name="auntAll" at={[410, 0]} size={[200, 400]} anchor={[0.5, 0]} hidden>
        <Figure name="warden" rig={people.inspecting} animation="idle" />
        <Node name="confiscated" at={[-66, 110]} picture={cooker} components={[pops()]} hidden />
      </Node>
    </Node>

    <Node name="desk" at={spot(376, 912)} picture={room.desk} />
    <Node name="#a1-1" at={spot(290, 674)} picture={room.examMark} components={[pops()]} hidden />
    <Zone name="computer" at={spot(290, 720)} size={[160, 190]} />
    <Reach name="#yizi" at={seat} picture={room.chair} touch={[190, 260]} touchAt={[0, 110]} />
    <Node name="girlAll3" at={seat} picture={room.chair} hidden>
      <Figure name="examinee" rig={people.atComputer} animation="idle" />
      <Node name="draggedAlong" at={[106, -62]} scale={0.84}>
        <Node name="draggedTrunk" picture={bearTrunk} />
        <Node name="crossBear" at={[-70, 112]} turn={10} picture={crossBear} components={[rocks(3, 0.2)]} />
        <Node name="clutchingArm" picture={bearArm} />
      </Node>
    </Node>
    <Node name="classmateAll2" at={spot(640, 960)} picture={shadow(70)}>
      <Figure name="roommate" rig={people.leaving} animation="idle" flip />
    </Node>
    <Node name="classmateAll1" at={spot(560, 1060)} picture={shadow(70)} hidden>
      <Figure name="classmate" rig={people.back} animation="idle" flip />
    </Node>

    <Node name="nightstand" at={spot(652, 1258)} picture={room.nightstand} />
    <Node name="drawer" at={drawer} picture={room.closedDrawer} />
    <Zone name="drawerNode" at={spot(652, 1194)} size={[150, 120]} />
    <Node name="#chouti" at={drawer} picture={room.openDrawer} hidden />

    <Item name="socks" at={spot(318, 940)} picture={room.socks} touch={[110, 120]} />
    <Node name="bed" at={spot(290, 1270)} picture={room.bed} />
    <Item name="girlAll1" at={spot(290, 1130)} size={[500, 290]}>
      <Figure
        name="sleeper"
        at={[-138, 52]}
        turn={62}
        scale={0.94}
        rig={people.sleepingHead}
        animation="idle"
        without={['hat', 'glasses', 'makeUp']}
      />
      <Node name="bearTrunk" at={[96, -92]} picture={bearTrunk} components={[breathes(1.05, 1.5)]} />
      <Node name="socked" at={[96, -92]} picture={bear.socks} {...appears} />
      <Node name="bearHead" at={[2, 40]} turn={24} picture={bear.head('sleepy')} />
      <Node name="bookHat" at={[30, 106]} picture={thing('openBook', { size: 110, turn: 200 })} {...appears} />
      <Node name="bearArm" at={[96, -92]} picture={bearArm} />
      <Node name="hugged" at={[-186, -72]} picture={thing('alarmClock', { size: 92, turn: -14 })} {...appears} />
      <Node name="rose" at={[40, 0]} picture={thing('rose', { size: 96, turn: 70 })} {...appears} />
      <Node name="badMark" at={[176, -50]} turn={-8} picture={put(room.examMark, { scale: 0.8 })} {...appears} />
      <Node name="cuddledPoster" at={[-60, -30]} turn={-24} picture={poster} hidden />
      <Node name="knockedOut" at={[-150, 150]} picture={room.knock} hidden />
      <Node name="#z1" at={[-70, 170]} picture={room.letter(0.9)} />
      <Node name="#z2" at={[-26, 214]} picture={room.letter(1.3)} />
    </Item>
    <Node name="girlAll2" at={spot(200, 1170)} hidden>
      <Figure name="girlSpine" at={[14, 0]} rig={people.sittingUp} animation="animation9" without={feet} />
      <Node name="wideAwakeTrunk" at={[196, -50]} picture={bearTrunk} />
      <Node name="crossBear" at={[130, 80]} turn={14} picture={crossBear} components={[rocks(3, 0.2)]} />
      <Node name="holdingArm" at={[182, -42]} picture={bearArm} />
      <Node name="huggedPoster" at={[6, 84]} turn={14} picture={poster} hidden />
      <Zone name="sittingUp" at={[90, 90]} size={[500, 480]} />
      <Node name="stillDizzy" at={[14, 368]} picture={effect('stars')} components={[rocks(10, 0.3)]} hidden />
    </Node>
    <Node name="hammerGirl" at={spot(290, 960)} picture={put(room.hammer, { turn: 40, scale: 1.3 })} hidden />

    <Item name="phone" at={spot(456, 1104)} size={[96, 110]}>
      <Node name="#a4" picture={thing('phone', { size: 84, turn: 20 })} />
    </Item>
    <Item name="alarmClock" at={spot(92, 470)} picture={thing('alarmClock', { size: 96 })} touch={[100, 100]} />
    <Item name="pictorial" at={spot(404, 350)} picture={poster} />
    <Item name="book" at={spot(574, 386)} picture={thing('books', { size: 90 })} touch={[96, 96]} />
    <Item name="hammer" at={spot(684, 356)} picture={put(room.hammer, { turn: -24, x: 22, y: 46, scale: 0.96 })} touch={[110, 140]} />
    <Node name="emptyPlate" at={spot(652, 1096)} picture={room.emptyPlate} hidden />
    <Item name="food" at={spot(652, 1080)} picture={room.breakfast} touch={[130, 96]} />
    <Item name="control" at={spot(652, 1180)} picture={thing('remote', { size: 86, turn: 70 })} touch={[120, 96]} hidden />
    <Item name="pot" at={spot(100, 656)} picture={cooker} hidden />

    <Node name="#light2" at={spot(0, 0)} picture={scenery(room.glare, 0.2)} hidden />
    <Node name="phoneDetail" at={spot(440, 620)} picture={room.videoCall} components={[pops(), rocks(2, 0.15)]} blocks hidden />
    <Node name="timepieceDetail" at={spot(400, 420)} picture={room.dial} components={[pops()]} hidden>
      <Node name="#zb3" picture={room.hourHand} />
      <Node name="#zb2" picture={room.minuteHand} />
      <Node name="posterToBlame" at={[176, -130]} turn={10} picture={poster} hidden />
      <Node name="hammerToBlame" at={[176, -170]} turn={14} picture={room.hammer} hidden />
    </Node>

    <Speaker name="sleeperSay" at={spot(170, 1000)} figure="sleeper" />
    <Speaker name="girlSay" at={spot(214, 786)} />
    <Speaker name="roosterSay" at={spot(300, 476)} />
    <Speaker name="deskSay" at={spot(446, 620)} figure="examinee" />
    <Speaker name="roommateSay" at={spot(630, 570)} figure="roommate" />
    <Speaker name="classmateSay" at={spot(560, 650)} figure="classmate" />
    <Speaker name="auntSay" at={spot(650, 620)} figure="warden" />
    <Speaker name="manSay" at={spot(636, 500)} figure="manAll" />

    <Node name="classNode" size={[1100, 1734]} blocks hidden zIndex={100}>
      <Node name="classroom" at={spot(0, 0)} picture={scenery(classroom.hall)} />
      <Node name="lecturer" at={spot(456, 1026)} picture={classroom.lecturer} />
      <Node name="fedWarden" at={spot(658, 1044)} picture={classroom.warden} />
      <Node name="crush" at={spot(176, 1262)} picture={classroom.crush} />
      <Node name="schoolBed" at={spot(316, 1184)} picture={classroom.bed} />
      <Figure name="latecomer" at={spot(210, 1094)} rig={people.inClass} animation="idle" without={feet} />
      <Node name="asleepToo" at={spot(490, 908)} picture={classroom.roommate} components={[rocks(2, 0.9)]} />
      <Node name="sharedQuilt" at={spot(400, 1144)} picture={classroom.quilt} />
      <Node name="happyBear" at={spot(340, 1014)} turn={10} picture={classroom.bearHead} />
      <Node name="spentRooster" at={spot(74, 952)} picture={classroom.rooster} />
      <Speaker name="girlSay2" at={spot(220, 634)} figure="latecomer" />
    </Node>
  </Level>
);
export default level;

/**
 * The photo departs from the start in two points: the roommate, who is visible there, is left out,
 * and the hidden door is shown, so the doorway is closed.
 */
export const cover = photo(level, { at: spot(375, 1066), tall: 470, hide: ['classmateAll2'], show: ['#men3'] });
/**
 * The classroom is hidden in the tree, so it has to be shown by name here. It brings all its
 * children along, and the crush is taken out again.
 */
export const end = photo(level, { at: spot(375, 830), tall: 688, show: ['classNode'], hide: ['crush'] });
