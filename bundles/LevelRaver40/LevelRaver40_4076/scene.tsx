/*
 * Builds the house where a heap of muddy children is handed out to be washed, as one tree of named
 * nodes, and takes two still pictures of that same tree. Points that several nodes share are
 * constants, so that the states of a place lie exactly over each other and a change means hiding
 * one node and showing the next. The art comes from the sibling modules. Names are the contract:
 * `cover`, `end` and the solution find nodes, zones and figure slots by name, so a rename here
 * must be carried through there.
 */
import { Figure, Item, Level, Node, photo, pops, rocks, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import { clean, grime, heap } from './children';
import * as family from './family';
import * as home from './home';
import * as machines from './machines';
import * as outside from './outside';
import * as pets from './pets';

/**
 * Shared by both channels, the dark screen, the case, the touch zone and the two drop zones. The
 * dark screen comes after the channels in the tree and so covers them until it is hidden; the case
 * comes after all three and frames whatever shows.
 */
const screen = spot(107, 386);
const dial = spot(201, 374);
/**
 * Inside this module the name hides the browser's global `window`. The closed and the open window
 * both stand here, after the view outside, so the weather and the child on the line are seen
 * through them.
 */
const window = spot(378, 362);
/**
 * The hall, the laundry figure, the door, its sliding twin and the rail share this point. The rail
 * is last of them, so it stays in front of the door in either state.
 */
const frontDoor = spot(104, 764);
const toiletDoor = spot(644, 756);
/**
 * `catNode1` waits here in view and `catNode2` works here hidden; the two take turns at one point.
 * In each of them the second picture starts at opacity 0, not hidden, so both pictures of a pair
 * are active together.
 */
const cat = spot(640, 826);
/**
 * `mamaSpine` and `proudMother` both stand here, and one must be hidden when the other shows. The
 * tub and the soap follow in the tree and so lie in front of either.
 */
const mother = spot(375, 1360);
/** Where the heap of children touches the floor. */
const floor = [398, 970] as const;

/** One of the clean children; whoever is washed in a place takes the place of the one that is drawn there. */
const child = (i: number) => ({ art: clean[i], name: `clean_${i}` });
/**
 * Laid as a child node over a clean child in five places: window, dispenser, washing machine, cat
 * and dog. Washing therefore needs no second picture of the child: hiding the mud is enough.
 */
const mud = { art: grime, name: 'wa3' };
const sparkles = { art: home.sparkles, name: 'sparkles' };

/**
 * Order in the tree is order in depth, so covers such as doors and glass must follow what they
 * cover. The drop zones are measured against `childAll`: 322 wide around x 398 it spans 237 to
 * 559, and 780 × 0.72 ≈ 562 high from the floor at 970 it reaches up to about 408. So
 * `manConnector` ends at 134 + 98 = 232, `windowConnector` at 342 + 62 = 404, and `womanConnector`
 * begins at 1120 - 150 = 970. Zones that start hidden belong to places where something must be
 * done first, such as opening a door.
 */
const level = (
  <Level name="LevelRaver40_4076" place={home.walls}>
    <Node name="light" at={spot(0, 0)} picture={{ art: home.light, density: 0.5 }} hidden />
    <Node name="mud" at={spot(0, 0)} picture={home.mud} />
    <Node name="lamp" at={spot(375, 216)} picture={home.lamp} />

    <Node name="outside" at={window}>
      <Node name="rainbow" picture={outside.rainbow} />
      <Node name="#wm2" picture={outside.storm} />
      <Node name="washingLine" picture={outside.washingLine} />
      <Node name="jiaNode" at={[46, 40]}>
        <Node name="hanger" picture={outside.hanger} />
        <Node name="#bb311" at={[0, -94]} scale={0.62} picture={child(7)} hidden>
          <Node name="#bb122" picture={mud} />
        </Node>
      </Node>
      <Node name="#yu1" picture={outside.rain[0]} />
      <Node name="#yu2" picture={outside.rain[1]} opacity={0} />
    </Node>
    <Node name="#chuangh2" at={window} picture={outside.closedWindow} />
    <Node name="#chuangh3" at={window} picture={outside.openWindow} hidden />
    <Zone name="windowTouch" at={window} size={[228, 140]} />

    <Figure name="TVSpine1" at={screen} rig={machines.pigChannel} animation="animation" hidden />
    <Figure name="TVSpine2" at={screen} rig={machines.oceanChannel} animation="animation" hidden />
    <Node name="#ds11" at={screen} picture={machines.darkScreen} />
    <Node name="television" at={screen} picture={machines.televisionCase} />
    <Node name="dial" at={dial} picture={machines.dial} />
    <Zone name="TVTouch" at={screen} size={[112, 116]} />
    <Zone name="TVBtmTouch" at={spot(206, 386)} size={[88, 124]} />

    <Figure name="fishSpine" at={spot(632, 470)} rig={machines.fishTank} animation="animation" />

    <Node name="xlmSpriteAll" at={frontDoor} picture={outside.hall}>
      <Figure name="courier" at={[0, 6]} rig={outside.courierRig} animation="animation" />
      <Node name="xlmWaWa1" at={[-24, 46]} scale={0.72} picture={child(11)} hidden />
      <Node name="xlmWaWa2" at={[25, 46]} scale={0.72} picture={child(13)} hidden />
      <Node name="box" picture={outside.laundryBox} />
    </Node>
    <Figure name="xlmSpine" at={frontDoor} rig={outside.laundry} animation="animation" hidden />
    <Node name="#men22" at={frontDoor} picture={outside.frontDoor} />
    <Node name="slidingDoor" at={frontDoor} picture={{ art: outside.frontDoor, name: 'men22' }} hidden />
    <Node name="rail" at={frontDoor} picture={outside.rail} />

    <Figure name="toiletSpine" at={toiletDoor} rig={machines.toilet} animation="animation" />
    <Node name="#csmen" at={toiletDoor} picture={machines.toiletDoor} />
    <Node name="doorFrame" at={toiletDoor} picture={machines.doorFrame} />

    <Node name="waterDispenser" at={spot(206, 786)} picture={shadow(48) + machines.dispenser}>
      <Node name="#ww1_2" at={[0, 134]} scale={0.56} picture={child(2)} hidden>
        <Node name="#ww2_2" picture={mud} />
      </Node>
      <Node name="#shui22" at={[0, 132]} picture={machines.bottledWater} />
      <Node name="glass" picture={machines.bottleGlass} />
    </Node>

    <Node name="childMoveAll" at={spot(...floor)}>
      {heap.flatMap(({ x, y, body, head }, i) => [
        <Node name={`child_${i}_1`} at={[x - floor[0], floor[1] - y]} picture={body} />,
        <Node
          name={`child_${i}_2`}
          at={[x - floor[0], floor[1] - y]}
          picture={head}
          components={[rocks(i % 2 ? 1.2 : -1.2, 0.5 + ((i * 5) % 7) / 10)]}
        />,
      ])}
    </Node>
    <Node name="flies" at={spot(392, 530)}>
      <Figure name="fly" at={[-134, 0]} rig={pets.fly} animation="animation" />
      <Figure name="fly" at={[104, 36]} rig={pets.fly} animation="animation" flip />
      <Figure name="fly" at={[140, -150]} rig={pets.fly} animation="animation" flip />
    </Node>
    {/* Its height, in which the script counts, is that of the heap on a scale of its own: each child takes 29 units off. */}
    <Item name="childAll" at={spot(...floor)} size={[322, 780]} anchor={[0.5, 0]} scale={[1, 0.72]} movesNode="childMove" />
    <Item name="washboard" at={spot(537, 560)} touch={[92, 150]} picture={family.washboard} />

    <Node name="washerNode" at={spot(640, 907)}>
      <Node name="shadow" at={[0, -52]} picture={shadow(72)} />
      <Node name="drum" picture={machines.inDrum} />
      <Node name="#ww1" picture={machines.swirl} hidden>
        <Node name="washerChild" at={[0, -62]} scale={0.68} picture={child(6)}>
          <Node name="#ww2" picture={mud} />
        </Node>
      </Node>
      <Node name="#xi" picture={machines.washing} hidden />
      <Node name="front" picture={machines.machineFront} />
      <Node name="#xyjgz" picture={machines.machineDoor} />
    </Node>
    <Node name="catNode1" at={cat}>
      <Node name="#m3" picture={pets.waiting[0]} />
      <Node name="#m4" picture={pets.waiting[1]} opacity={0} />
    </Node>
    <Node name="catNode2" at={cat} hidden>
      <Node name="#m1" at={[30, 0]} picture={pets.atWork[0]} />
      <Node name="#m2" at={[30, 0]} picture={pets.atWork[1]} opacity={0} />
      <Node name="catWaWa" at={[-28, -2]} scale={0.88} picture={child(1)}>
        <Node name="$wa3" picture={mud} />
      </Node>
      <Node name="#pao22" at={[-28, 122]} picture={pets.lather} />
    </Node>

    <Node name="father" at={spot(134, 1040)} picture={shadow(80)}>
      <Figure name="manSpine" rig={family.fatherRig} animation="idle" />
    </Node>
    <Figure name="yeyeSpine" at={spot(626, 1300)} rig={family.grandpaRig} animation="idle" />
    <Node name="grandpaTub" at={spot(622, 1186)} picture={family.grandpaTub} />
    <Node name="dog" at={spot(112, 1256)} picture={shadow(70)}>
      <Figure name="dogSpine" rig={pets.dog} animation="idle" />
    </Node>
    <Node name="dogWaWa" at={spot(192, 1262)} picture={child(8)} hidden>
      <Node name="$wa3" picture={mud} />
    </Node>

    <Figure name="mamaSpine" at={mother} rig={family.motherRig} animation="animation" />
    <Node name="proudMother" at={mother} components={[pops()]} hidden>
      <Node name="lifted" at={[0, 424]} scale={1.66} picture={child(0)} components={[rocks(5, 0.25)]} />
      <Node name="body" picture={family.proudMother} />
      <Node name="arms" at={[0, 220]} picture={family.liftingArms} />
    </Node>
    <Node name="tub" at={spot(375, 1178)} picture={shadow(130, 0, 94) + family.motherTub} />
    <Node name="soap" at={spot(266, 1172)} picture={family.soap} />
    <Node name="sparkles" at={spot(375, 640)} hidden>
      <Node name="left" at={[-74, 120]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[150, 60]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
      <Node name="hearts" at={[150, -130]} picture={home.hearts} components={[rocks(6, 0.6)]} />
    </Node>

    {/* None of them reaches into the heap, where a mere tap would be a drop. */}
    <Zone name="womanConnector" at={spot(375, 1120)} size={[280, 300]} />
    <Zone name="manConnector" at={spot(134, 890)} size={[196, 300]} hidden />
    <Zone name="washboardConnector" at={spot(134, 890)} size={[220, 320]} />
    <Zone name="yeyeConnector" at={spot(626, 1150)} size={[200, 270]} />
    <Zone name="xlmConnector1" at={spot(96, 620)} size={[122, 290]} hidden />
    <Zone name="xlmConnector2" at={spot(96, 620)} size={[122, 290]} hidden />
    <Zone name="xlmConnector3" at={spot(96, 620)} size={[122, 290]} hidden />
    <Zone name="catConnector" at={spot(640, 762)} size={[150, 130]} />
    <Zone name="dogConnector" at={spot(122, 1170)} size={[200, 190]} />
    <Zone name="fishTankConnector" at={spot(640, 414)} size={[154, 130]} />
    <Zone name="washerConnector" at={spot(640, 894)} size={[140, 134]} />
    <Zone name="toiletConnector" at={spot(644, 590)} size={[140, 210]} hidden />
    <Zone name="windowConnector" at={spot(378, 342)} size={[250, 124]} hidden />
    <Zone name="waterDispenserConnector" at={spot(196, 650)} size={[78, 200]} />
    <Zone name="TVConnector1" at={screen} size={[130, 120]} hidden />
    <Zone name="TVConnector2" at={screen} size={[130, 120]} hidden />

    {/* The child in the hand, as it was on the heap. */}
    <Node name="childMove" at={spot(378, 540)} opacity={0} components={[rocks(5, 0.12)]}>
      <Node name="heldBody" at={[0, -70]} picture={{ art: heap[0].body, name: 'child_0_1' }} />
      <Node name="heldHead" at={[0, -70]} picture={{ art: heap[0].head, name: 'child_0_2' }} />
      <Node name="heldClean" picture={child(0)} hidden />
    </Node>
    <Node name="washed" hidden>
      {clean.map((_, i) => (
        <Node name={`clean_${i}`} picture={child(i)} />
      ))}
    </Node>
  </Level>
);
export default level;

/** Parts of figures that nobody has seen yet at the start. */
const later = [
  ...['bathed', 'zangbaobao'].map((slot) => `mamaSpine.${slot}`),
  ...['bbx_0', 'bbx_4', 'bbx_5', 'bbx_8'].map((slot) => `manSpine.${slot}`),
  ...['w1', 'w2'].map((slot) => `yeyeSpine.${slot}`),
];
/**
 * The opening state needs no `show`, as the tree is written in it. The slots in `later` must be
 * hidden by hand because they belong to the rigs and have no `hidden` of their own in the tree.
 */
export const cover = photo(level, { at: spot(375, 930), tall: 500, hide: later });

/**
 * Things used up or opened by the end. Hiding `#ds11` uncovers the channel and hiding `#csmen` the
 * toilet, which was there all along. `#yu2` needs no entry, since its opacity is 0 from the start.
 */
const gone = ['mud', 'childMoveAll', 'flies', 'washboard', '#wm2', '#yu1', '#chuangh2', '#ds11', 'xlmSpriteAll', '#men22', '#csmen'];
/**
 * Each mud node hangs below the place that `places` brings into view, so it would appear along
 * with it unless it is hidden here. `$wa3` is the name of two nodes, one at the cat and one at the
 * dog. An entry with a dot means a slot inside a figure: `manSpine.bbx_0` is one slot of
 * `manSpine`, not a node.
 */
const washedOff = ['$wa3', '#bb122', '#ww2', '#ww2_2', '#shui22', 'manSpine.bbx_0', 'yeyeSpine.w2'];
/**
 * Nodes that start hidden and have to be shown for the end. `TVSpine2` is here without `TVSpine1`,
 * as the two channels share one screen and only the second one wins.
 */
const places = ['#chuangh3', '#bb311', 'TVSpine2', 'xlmSpine', '#ww1', '#ww1_2', 'catNode2', 'dogWaWa'];
/**
 * Every node that is swapped needs both halves: `catNode1` out and `catNode2` in, `mamaSpine` out
 * and `proudMother` in, `mud` out and `light` in. With one half missing, both states would lie
 * over each other or the spot would be empty. `plays` names the figures that end on another
 * animation than the one in the tree; `xlmSpine` and `TVSpine2` already have theirs and are merely
 * shown.
 */
export const end = photo(level, {
  at: spot(375, 865),
  tall: 640,
  hide: [...gone, ...washedOff, 'catNode1', 'mamaSpine', 'soap'],
  show: [...places, 'light', 'proudMother', 'sparkles'],
  plays: { manSpine: 'animation', yeyeSpine: 'animation', fishSpine: 'animation2', dogSpine: 'animation' },
});
