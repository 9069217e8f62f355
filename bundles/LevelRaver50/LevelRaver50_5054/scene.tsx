/*
 * Lays out the washroom level as one tree of named nodes and takes two still pictures of it, one
 * as it starts and one as it looks when won. Fixed places come from spot, which counts y
 * downwards, while the pairs given to nodes inside another node count y upwards from that node's
 * origin. Much of what appears later is already in the tree, marked hidden, so it can be shown by
 * name. The lists for the winning picture and the solution refer to these names as plain strings,
 * so a node has to be renamed there as well.
 */
import {
  drawn,
  Figure,
  Item,
  Level,
  Mask,
  Node,
  named,
  photo,
  pops,
  Reach,
  rocks,
  Scissors,
  Speaker,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { animalRig, shadow } from 'art';
import { woodpeckerRig } from 'art/animals/woodpecker';
import { lighter, litLighter } from 'art/things/hardware';
import * as people from './people';
import * as tools from './tools';
import * as room from './washroom';

/**
 * The frame, the door and the baby room are all drawn with y 0 at the floor, so sharing this point
 * keeps them aligned. The porthole is centred 492 above it, which is why the mask with the couple
 * sits at 966 - 492 = 474.
 */
const threshold = spot(390, 966);
/**
 * The middles of the three cabinets. The axe, the scissors and the magnifier lie in them but have
 * coordinates of their own, so moving a cabinet means moving its item and the item's hidden copies
 * too.
 */
const [hydrant, upper, lower] = [spot(128, 590), spot(634, 366), spot(634, 896)];
/**
 * The toilet is drawn upwards from here. The jet, button and lids are its children and follow it,
 * but the two lid zones, 'shrimp1', 'fish1' and washedUp are placed separately and must be moved
 * by hand.
 */
const toiletFoot = spot(644, 1290);
/** Above the toilet, on the jet. */
const washedUp = spot(644, 1090);
/**
 * One index per turn of rope, used for the whole turns, their frayed ends and the bits on the
 * floor, so the three sets stay equally long. Twelve is also the number of props gathered in
 * 'propNode'. Turns are 30 apart: the first lies 356 above the threshold, the last at 356 - 11 *
 * 30 = 26.
 */
const turns = Array.from({ length: 12 }, (_, i) => i);

// Pictures that several nodes show.
const ropeTurn = named('ropeTurn', room.ropeTurn);
/**
 * Shown at the same heights as the whole turns, so a cut turn can be swapped for its ends in
 * place.
 */
const ropeEnds = named('frayed', room.ropeEnds);
/**
 * The heap spreads these by remainders instead of chance, so it looks the same each time. For i =
 * 3 the bit lies at x 201 % 190 - 95 = -84, in the lowest of three rows of four.
 */
const ropeBit = named('ropeBit', room.ropeBit);
const button = named('button', room.button);
/**
 * Shared by the item, the copy stuck by the door, the two copies at the window and the one
 * chopping at the rope.
 */
const axe = named('fireAxe', tools.axe);
const clipper = named('nailClipper', tools.clipper);
/**
 * The item, the copy beside her hand and the one in the rope share this picture, so the nail looks
 * the same wherever it turns up.
 */
const nail = named('nail', tools.nail);
const shard = named('shard', tools.shard);
/**
 * Serves four nodes: the small one at the toilet bowl, the item on the jet, the one pinching the
 * rope and the one on the plumber's hat.
 */
const lobster = named('lobster', tools.lobster);
const chips = named('chips', tools.chips);

/**
 * One rig for the bird on the item, at the rope and on the sign above the door; the nodes differ
 * in place and in the animation they play.
 */
const woodpecker = woodpeckerRig(0.8);
/**
 * 'animation' is the angry movement, played while it claws at the rope. The item uses 'idle' and
 * the tired cat at the end uses 'sleep', so all three names are needed.
 */
const kitten = animalRig('kitten', {
  pose: 'sit',
  colour: '#F7A54A',
  names: { idle: 'idle', animation: 'angry', sleep: 'sleep' },
  scale: 0.95,
});
/**
 * Flying splinters, placed before the tool in seven of the props so that the tool is drawn over
 * them.
 */
const fibres = <Node name="fibres" picture={chips} components={[rocks(40, 0.08)]} />;

/**
 * The art of a shutter runs from x -140 to 0, with its origin on the right edge. At x 70 it
 * therefore covers -70 to 70, exactly the inside of the cabinet, and narrowing it folds it up
 * against the right side.
 */
const Shutter = ({ name, colour, sign }: { name: string; colour: string; sign: string }) => (
  <Node name={name} at={[70, 0]} picture={room.shutter(colour, sign)} />
);

/**
 * Later nodes are drawn over earlier ones, and the layout leans on that: the couple come before
 * the door and show through its porthole, and the lighter's tip comes before the pocket.
 * 'nannvScope' spans y 390 to 990, and its two parts meet at 592, 'porthole' above and 'ropeScope'
 * below. 'propNode' starts at 966 - 356 = 610, the height of the first turn, and has to come down
 * by 30 for each turn that is gone. The front node covers the full 750 by 1334 and blocks touches
 * once it is shown.
 */
const level = (
  <Level
    name="LevelRaver50_5054"
    place={room.washroom}
    counter
    front={<Node name="maskNode" size={[750, 1334]} edges="fill" blocks hidden />}
  >
    <Node name="view" at={spot(138, 364)} picture={room.windowView} />
    <Node name="#m-sui" at={spot(138, 364)} picture={room.brokenPane} hidden />
    <Node name="openCurtain" at={spot(30, 250)} picture={room.openCurtain} hidden />
    <Reach name="window" at={spot(30, 250)} touch={[120, 220]} touchAt={[58, -110]}>
      <Node name="curtain" picture={room.curtain} />
    </Reach>
    <Zone name="window1" at={spot(138, 364)} size={[220, 240]} />

    <Node name="hydrantScope" at={hydrant} picture={room.cabinet('#E8403F', '#7A2A3A')}>
      <Node name="#m-guizi1" picture={room.hose} hidden />
      <Shutter name="hydrantDoor" colour="#F2545B" sign={room.fireSign} />
    </Node>
    <Node name="#m-guizi2" at={upper} picture={room.cabinet('#FFFFFF', '#56708F') + room.medicines}>
      <Shutter name="upperDoor" colour="#F4FBFF" sign={room.aidSign} />
    </Node>
    <Node name="#m-guizi3" at={lower} picture={room.cabinet('#C98A58', '#6B4430') + room.cobweb}>
      <Shutter name="lowerDoor" colour="#EDBB78" sign={room.lostSign} />
    </Node>

    <Node name="doorFrame" at={threshold} picture={room.doorFrame} />
    <Node name="#m-men2" at={threshold} picture={room.babyRoom} hidden />
    <Mask name="inside" at={spot(390, 474)} size={[212, 196]}>
      <Node name="nannv">
        <Figure name="him" at={[-46, -92]} rig={people.him} animation="idle" />
        <Figure name="her" at={[44, -104]} rig={people.her} animation="idle" />
      </Node>
    </Mask>
    <Node name="m-men1" at={threshold} picture={room.door}>
      <Node name="ropeEnds">
        {turns.map((i) => (
          <Node name="ends" at={[0, 356 - i * 30]} picture={ropeEnds} hidden />
        ))}
      </Node>
      <Node name="ropeNum">
        {turns.map((i) => (
          <Node name="turn" at={[0, 356 - i * 30]} turn={i % 2 ? 1.6 : -1.6} picture={ropeTurn} />
        ))}
      </Node>
      <Node name="hand" at={[170, 420]} components={[rocks(3, 0.6)]}>
        <Node name="#m-zhijia" picture={people.longNails} />
        <Node name="arm" picture={people.herArm} />
      </Node>
    </Node>
    <Node name="stuckAxe" at={spot(440, 650)} turn={20} picture={axe} hidden />
    <Figure name="birdAtSign" at={spot(282, 318)} rig={woodpecker} animation="idle" hidden />
    <Node name="sunbeam" at={spot(76, 330)} picture={{ art: room.sunbeam, density: 0.4 }} hidden />
    <Node name="endNode" at={spot(466, 985)} components={[pops()]} hidden>
      <Figure name="heGivesUp" at={[88, 0]} rig={people.heGivesUp} animation="animation" />
      <Figure name="sheGivesUp" at={[-36, -8]} rig={people.sheGivesUp} animation="animation" />
      <Node name="cloud" at={[-100, 160]} picture={people.cloud} components={[rocks(6, 0.5)]} />
    </Node>
    <Node name="ropeHeap" at={spot(410, 1000)}>
      {turns.map((i) => (
        <Node
          name="bit"
          at={[((i * 67) % 190) - 95, Math.floor(i / 4) * 13 - 14]}
          turn={((i * 37) % 50) - 25}
          picture={ropeBit}
          components={[pops()]}
          hidden
        />
      ))}
    </Node>
    <Figure name="tiredCat" at={spot(548, 1040)} rig={kitten} animation="sleep" flip hidden />

    <Node name="toilet" at={toiletFoot} picture={shadow(70) + room.toilet}>
      <Node name="plate" at={[0, 186]} picture={button} />
      <Node name="#m-gaizi2" picture={room.openLid} hidden />
      <Node name="feelers" at={[-62, 100]} picture={room.feelers} components={[rocks(10, 0.4)]} />
      <Node name="fin" at={[-66, 100]} picture={room.fin} components={[rocks(16, 0.12)]} hidden />
      <Node name="#m-gaizi" picture={room.shutLid} />
      <Node name="#m-shui" at={[0, 96]} scale={[1, 0]} picture={room.fountain} />
    </Node>
    {/* Whoever lifts the lid means the same. */}
    <Zone name="btn" at={spot(636, 1140)} size={[200, 200]} />
    <Zone name="btn1" at={spot(636, 1140)} size={[200, 200]} hidden />
    <Node name="shrimp1" at={spot(644, 1190)} scale={0.2} picture={lobster} hidden />
    <Figure name="fish1" at={spot(644, 1190)} scale={0.2} rig={tools.piranha} animation="animation" hidden />

    <Node name="sleeper" at={spot(450, 1296)} picture={shadow(110)}>
      <Figure name="plumber" rig={people.plumber} animation="animation" />
      <Node name="dahuoji3" at={[26, 62]} picture={people.lighterTip} />
      <Node name="pocket" at={[26, 62]} picture={people.pocket} />
      <Node name="pullHere" at={[26, 62]} picture={people.pullHere} />
      <Node name="lobsterOnHat" at={[-62, 262]} turn={24} scale={0.8} picture={lobster} components={[rocks(12, 0.5)]} hidden />
      <Figure name="fishOnBoot" at={[128, 34]} rig={tools.piranha} animation="animation" scale={0.8} flip hidden />
    </Node>
    <Zone name="lighterScope" at={spot(470, 1224)} size={[130, 120]} />
    <Reach name="lighter" at={spot(520, 1206)} turn={-16} picture={lighter} touch={[100, 110]} components={[pops()]} hidden />

    <Node name="mother" at={spot(128, 1270)} picture={shadow(80)}>
      <Figure name="sp_woman" rig={people.mother} animation="animation" without={['nappy']} />
      <Figure name="m-fengchegunzi" at={[138, 262]} rig={tools.pinwheel} animation="idle" />
      <Figure name="baby" at={[30, 104]} rig={people.baby} animation="animation" />
      <Node name="sling" at={[30, 128]} picture={people.sling} />
      <Node name="pong" at={[-56, 130]} picture={people.pong} components={[rocks(8, 0.5)]} />
    </Node>
    <Node name="#m-bao" at={spot(270, 1290)} picture={tools.openBag} hidden />
    <Node name="shutBag" at={spot(270, 1290)} picture={tools.shutBag} />
    <Zone name="kbScope" at={spot(270, 1226)} size={[130, 130]} />

    <Item name="winnower" at={spot(266, 1008)} size={[110, 120]} opacity={0}>
      <Figure name="winnower1" rig={tools.pinwheel} animation="idle" />
    </Item>
    <Item name="cat" at={spot(676, 828)} size={[100, 140]} anchor={[0.5, 0]}>
      <Figure name="kitten" rig={kitten} animation="idle" flip />
    </Item>
    <Item name="clipper" at={spot(286, 1184)} picture={clipper} touch={[110, 100]} hidden />
    <Item name="clipperDrag" at={spot(576, 796)} picture={nail} touch={[100, 90]} opacity={0} hidden />
    <Item name="axe" at={spot(120, 590)} picture={axe} hidden />
    <Item name="boli" at={spot(194, 428)} picture={shard} touch={[92, 110]} hidden />
    <Scissors name="scissor" at={spot(636, 366)} hidden />
    <Item name="bird" at={spot(88, 400)} size={[96, 150]} hidden>
      <Figure name="onTheTree" rig={woodpecker} animation="idle" />
    </Item>
    <Item name="glass" at={spot(626, 896)} picture={tools.magnifier} hidden />
    <Item name="shrimp" at={washedUp} picture={lobster} opacity={0} hidden />
    <Item name="fish" at={washedUp} size={[140, 110]} opacity={0} hidden>
      <Figure name="snapping" rig={tools.piranha} animation="animation" />
    </Item>

    <Node name="clipper2" at={spot(660, 520)} picture={clipper} hidden />
    <Node name="clipperBack" at={spot(700, 580)} picture={clipper} hidden />
    <Node name="zhijia" at={spot(576, 516)} picture={nail} hidden />
    <Node name="axe1" at={spot(220, 370)} picture={axe} hidden />
    <Node name="axe2" at={spot(220, 370)} picture={axe} hidden />

    {/* At the uppermost turn that still holds. */}
    <Node name="propNode" at={spot(390, 610)}>
      <Figure name="sp_winnower" at={[-50, 20]} rig={tools.pinwheel} animation="animation" hidden />
      <Node name="sp_lighter" at={[-50, -50]} picture={litLighter} hidden />
      <Node name="zhijia1" at={[0, 25]} picture={nail} hidden />
      <Node name="boli1" at={[0, 50]} picture={shard} hidden />
      <Node name="sp_glass" picture={tools.burningGlass} components={[rocks(3, 0.2)]} hidden />
      {Object.entries({
        sp_cat: <Figure name="clawing" at={[0, -40]} rig={kitten} animation="animation" />,
        sp_clipper: <Node name="clipping" at={[30, 6]} picture={clipper} components={[rocks(14, 0.12)]} />,
        sp_axe: <Node name="chopping" at={[30, 16]} picture={axe} components={[rocks(44, 0.25)]} />,
        sp_bird: <Figure name="pecking" at={[-44, -36]} rig={woodpecker} animation="animation" />,
        sp_lx: <Node name="pinching" at={[0, -44]} picture={lobster} components={[rocks(14, 0.14)]} />,
        sp_fish: <Figure name="biting" at={[-30, 6]} rig={tools.piranha} animation="animation" />,
      }).map(([name, tool]) => (
        <Node name={name} hidden>
          {fibres}
          {tool}
        </Node>
      ))}
      <Node name="sp_jd" at={[80, 30]} hidden>
        {fibres}
        <Node name="snipping" picture={drawn(<Scissors />)} components={[rocks(10, 0.1)]} />
      </Node>
    </Node>

    <Zone name="nannvScope" at={spot(390, 690)} size={[270, 600]} />
    {/* Clippers and axe have something to do at a hand and a window first: only the rope itself is the rope to them. */}
    <Zone name="porthole" at={spot(390, 490)} size={[270, 204]} />
    <Zone name="ropeScope" at={spot(390, 791)} size={[270, 398]} />
    <Zone name="clipperScope" at={spot(630, 560)} size={[200, 190]} />
    {/* On the rope, where nobody overlooks it. */}
    <TryAgain at={spot(396, 806)} />
    <Speaker name="womanSay" at={spot(130, 770)} figure="sp_woman" widest={340} />
    <Speaker name="girlSay" at={spot(404, 384)} figure="her" widest={330} />
    <Speaker name="girlEndSay" at={spot(404, 550)} />
  </Level>
);
export default level;

/**
 * Taken from the untouched level, so hidden nodes stay out of it.
 */
export const cover = photo(level, { at: spot(375, 700), tall: 688 });

/**
 * What has been used up or opened by the end. Hiding 'm-men1' also takes away the ropes and the
 * hand, which are its children, and 'nannv' takes both faces from the porthole.
 */
const used = ['hydrantDoor', 'upperDoor', 'lowerDoor', 'pullHere', 'm-men1', 'nannv', 'window', 'cat', 'pong', 'm-fengchegunzi', 'feelers'];
/**
 * The counterpart of the list above: nodes that start hidden and belong in the picture of the won
 * level. 'bit' names all twelve pieces in the heap at once, and 'sp_woman.nappy' reaches a slot
 * inside a figure, which the level leaves out at the start.
 */
const won = [
  '#m-guizi1',
  '#m-men2',
  'endNode',
  'bit',
  'tiredCat',
  'birdAtSign',
  'lobsterOnHat',
  'fishOnBoot',
  'sp_woman.nappy',
  'openCurtain',
  '#m-sui',
];
/**
 * As tall as the cover but aimed 118 lower, which brings in more of the floor with the mother and
 * the plumber. Mother and baby play 'animation2', so she waves and the baby laughs.
 */
export const end = photo(level, {
  at: spot(375, 818),
  tall: 688,
  hide: used,
  show: won,
  plays: { sp_woman: 'animation2', baby: 'animation2' },
});
