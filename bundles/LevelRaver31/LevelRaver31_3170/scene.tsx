/*
 * Lays out the dormitory as one tree of named nodes in which the dirty and the clean state exist
 * side by side, the clean one out of sight at the start. Items are what the player drags, and
 * Zones mark the areas where things are dropped or tapped. Names tie it together: solution.ts
 * drags by them, and the lists at the end use them to turn the same tree into the end picture,
 * while the cover shows it as it starts. A node that gets a new name needs it in those places too.
 */
import {
  appears,
  breathes,
  Figure,
  Head,
  Item,
  Level,
  Meter,
  Node,
  photo,
  pops,
  rocks,
  Scissors,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { bold, effect, shadow } from 'art';
import * as chores from 'art/things/chores';
import * as dorm from './dormitory';
import * as lodgers from './lodgers';
import * as student from './student';

/**
 * Shared by the cabinet and both its doors, which are drawn around the same origin, so #men2 can
 * take the place of #men without a shift.
 */
const cabinet = spot(470, 440);
/**
 * Both toilets stand here, the clean one hidden, so one replaces the other on the spot.
 */
const toilet = spot(668, 900);
/**
 * Two zones cover this same area and take turns: matongConnector is there from the start and gets
 * the plunger in the solution, matong2Connector starts hidden and gets dabianDrag.
 */
const bowl = { at: spot(668, 800), size: [170, 220] } as const;
const lowerBunk = spot(214, 770);
/**
 * The washed colours. Each is used twice, for the quilt that comes out of the drum and for the
 * folded one on the bed, which must look like the same quilt.
 */
const [pink, blue] = ['#FF8FB1', '#6FB8F5'];

// Pictures that several nodes show.
const cockroach = { art: dorm.cockroach, name: 'cockroach' };
const mouse = { art: dorm.mouse('smug'), name: 'mouse' };
/**
 * Placed at the same three x as the smug mice, -54, 0 and 54, in a group at the same spot, so that
 * swapping shuAll for shuZhongdu leaves each mouse where it was.
 */
const dizzyMouse = { art: dorm.mouse('dizzy'), name: 'dizzyMouse' };
/**
 * Shown three times in the finale; i / 10 gives each its own rocking, 0.6, 0.7 and 0.8, so they
 * don't move in step.
 */
const gleam = { art: effect('sparkles', { scale: 0.7 }), name: 'gleam' };
/**
 * Mind the names: this quilt is beizi1 and beiziDrag on the bed, but beizi2Xi in the drum and
 * #beizi2-2 once it is folded.
 */
const lowerQuilt = dorm.dirtyQuilt('#B98F92');
/**
 * The other way round: beizi2 and beizi2Drag on the bed, beiziXi in the drum, #beizi1-2 when
 * folded.
 */
const upperQuilt = dorm.dirtyQuilt('#8199A8');

/** A thing at rest, and over it its twin, which is seen while it is dragged. */
const lying = (still: string, item: string, at: readonly [number, number], art: string, touch: readonly [number, number]) => [
  <Node name={still} at={at} picture={{ art, name: still }} />,
  <Item name={item} at={at} picture={{ art, name: still }} touch={touch} opacity={0} />,
];

/** In the drum: dirty as it goes in, clean as it comes out. */
const load = (name: string, dirty: string, clean: string) => (
  <Node name={name} opacity={0}>
    <Node name="dirty" picture={bold(dirty, 0.6)} />
    <Node name="clean" picture={bold(clean, 0.8)} hidden />
  </Node>
);

/**
 * Siblings are listed from back to front, so the things to drag come after the furniture and the
 * woman, and most zones last. A node that waits for its turn is hidden, has opacity 0 or spreads
 * appears. What lying returns is a pair: the still picture is what one sees, and the Item over it
 * starts with opacity 0. Numbers in the names start at 1 while the index starts at 0, so i 0 gives
 * laji01 with laji1Drag and takes dorm.rubbish[0].
 */
const level = (
  <Level name="LevelRaver31_3170" place={dorm.walls} front={<Meter label="weightLabel" say="level3170.weightText" width={200} />}>
    <Zone name="startConnector" size={[750, 1334]} />
    <Node name="#qiang" at={spot(0, 0)} picture={scenery(dorm.dirtyWall, 0.6)} />
    <Node name="#diban" at={spot(0, 0)} picture={scenery(dorm.muddyFloor, 0.6)} />
    <Node name="#zhuwang" at={spot(76, 300)} picture={dorm.spider} components={[rocks(3, 1.2)]} />

    <Node name="bed" at={spot(184, 916)} picture={dorm.bed} />
    <Node name="#mogu" at={spot(88, 510)} picture={dorm.mushrooms} />
    <Node name="#beizi1-2" at={spot(276, 512)} picture={dorm.foldedQuilt(blue)} components={[pops()]} hidden />
    <Node name="#waziGan1" at={spot(184, 678)} picture={dorm.cleanSocks} components={[pops(), rocks(4, 0.9)]} hidden />
    <Node name="#beizi2-1-1" at={spot(76, 790)} picture={dorm.dirtyPillow} />
    <Node name="#beizi2-2-1" at={spot(76, 790)} picture={dorm.cleanPillow} hidden />
    <Node name="#beizi2-2" at={spot(280, 778)} picture={dorm.foldedQuilt(pink)} components={[pops()]} hidden />
    <Node name="shuAll" at={spot(206, 818)} components={[breathes(1.05, 0.5)]}>
      {[-54, 0, 54].map((x) => (
        <Node name="mouse" at={[x, 0]} picture={mouse} />
      ))}
    </Node>
    <Node name="shuZhongdu" at={spot(206, 818)} hidden>
      {[-54, 0, 54].map((x, i) => (
        <Node name={`dizzyMouse${i}`} at={[x, 0]} picture={dizzyMouse} />
      ))}
    </Node>

    <Node name="toolBoard" at={spot(506, 596)} picture={dorm.toolBoard} />
    <Node name="peg" at={spot(652, 346)} picture={dorm.peg} />
    <Node name="cabinet" at={cabinet} picture={dorm.cabinet} />
    <Node name="#men" at={cabinet} picture={dorm.shutDoor} />
    <Node name="#men2" at={cabinet} picture={dorm.openDoor} hidden />
    <Zone name="doorClickNode" at={spot(448, 440)} size={[200, 190]} />

    <Node name="xiyiji" at={spot(492, 904)} picture={dorm.machine} components={[{ ...rocks(), playOnLoad: false }]}>
      <Node name="drum" at={[0, 71]}>
        <Node name="#x-2" picture={dorm.openDrum} />
        {load('beizi2Xi', lowerQuilt, dorm.foldedQuilt(pink))}
        {load('beiziXi', upperQuilt, dorm.foldedQuilt(blue))}
        {load('waziXi', dorm.dirtySocks, dorm.cleanSocks)}
      </Node>
    </Node>
    <Node name="#matong1" at={toilet} picture={dorm.dirtyToilet} />
    <Node name="#matong2" at={toilet} picture={dorm.cleanToilet} hidden />
    <Node name="matongAnim2" at={spot(668, 814)} picture={dorm.blockage} />

    {[spot(206, 980), spot(312, 996), spot(250, 1046), spot(196, 1104), spot(304, 1108)].map((at, i) => (
      <Node name={`z${i + 1}`} at={at} picture={cockroach} flip={i % 2 === 1} components={[rocks(5, 0.2 + i / 30)]} />
    ))}
    <Node name="bin" at={spot(96, 1262)} picture={chores.binMouth}>
      <Node name="#lajitong2" picture={chores.binned[2]} hidden />
      <Node name="#lajitong3" picture={chores.binned[0] + chores.binned[1]} hidden />
      <Node name="binFront" picture={chores.binFront + dorm.binEyes} />
      <Node name="hungry" picture={dorm.hungryMouth} components={[breathes(1.04, 0.6)]} />
      <Node name="sated" picture={dorm.satedMouth} {...appears} />
    </Node>

    <Node name="finale" hidden>
      <Node name="tidyMop" at={spot(376, 780)} turn={4} picture={chores.mop} />
      <Node name="tidyDuster" at={spot(584, 630)} picture={bold(chores.duster, 0.76)} />
      {[spot(330, 1010), spot(640, 640), spot(120, 1010)].map((at, i) => (
        <Node name="gleam" at={at} picture={gleam} components={[pops(), rocks(9, 0.6 + i / 10)]} />
      ))}
    </Node>
    <Node name="backInBed" at={spot(184, 812)} picture={lodgers.fullBed} {...appears}>
      <Node name="snoring" at={[110, 110]} picture={lodgers.snoring} components={[rocks(6, 0.9)]} />
    </Node>
    <Node name="backInTheBowl" at={spot(668, 786)} {...appears}>
      <Node name="bather" picture={lodgers.bather} components={[rocks(8, 0.5)]} />
    </Node>
    <Node name="backOnline" at={spot(90, 440)} {...appears}>
      <Node name="surfer" picture={lodgers.spider} components={[rocks(3, 0.8)]} />
    </Node>
    <Node name="growingAgain" at={spot(492, 724)} picture={lodgers.stew} {...appears} />
    <Node name="inTheCan" at={spot(474, 486)} picture={lodgers.vase} {...appears} />
    <Node name="fiveStars" at={spot(652, 410)} picture={bold(lodgers.fiveStars, 0.86)} {...appears} />
    <Node name="movingIn" at={spot(316, 1220)} {...appears}>
      <Node name="mice" picture={lodgers.mice} components={[breathes(1.03, 0.5)]} />
    </Node>

    <Node name="woman" at={spot(566, 1270)} picture={shadow(80)}>
      <Node name="breathing" components={[breathes(1.012)]}>
        <Node name="body" picture={student.body} />
        <Node name="chuanWeiqun" picture={student.wornApron} hidden />
        <Head name="#ren" of={student.parts} look={{ face: 'sick' }} />
        <Head name="woman2" of={student.parts} look={{ face: 'smug' }} hidden />
        <Node name="#zuoshou2" picture={student.fanningArm} />
        <Node name="#zuoshuo" picture={student.readyArm} hidden />
      </Node>
    </Node>

    {lying('beizi1', 'beiziDrag', lowerBunk, lowerQuilt, [220, 130])}
    {lying('beizi2', 'beizi2Drag', spot(240, 506), upperQuilt, [210, 130])}
    {lying('wazi1', 'waziDrag', spot(96, 1000), dorm.dirtySocks, [110, 120])}
    {[spot(246, 1216), spot(396, 1216), spot(432, 1010), spot(680, 1226)].map((at, i) =>
      lying(`laji0${i + 1}`, `laji${i + 1}Drag`, at, dorm.rubbish[i], [108, 100]),
    )}
    <Item name="paomian1" at={spot(492, 688)} picture={dorm.noodleTubs[0]} touch={[96, 100]} />
    <Item name="paomian2Drag" at={spot(420, 1120)} picture={dorm.noodleTubs[1]} touch={[96, 100]} />
    <Item name="dabianDrag" at={spot(682, 1110)} picture={dorm.poo} touch={[96, 96]} />
    <Item name="tuobaDrag" at={spot(376, 780)} turn={4} picture={chores.mop} touch={[90, 310]} />
    <Item name="weiqunDrag" at={spot(652, 440)} picture={bold(chores.hungApron, 0.8)} />
    <Item name="jimao" at={spot(584, 630)} picture={bold(chores.duster, 0.76)} touch={[100, 160]} />
    <Item name="saizi" at={spot(684, 644)} picture={dorm.plunger} touch={[90, 130]} />
    <Scissors name="jiandao" at={spot(456, 590)} size={[140, 92]} />

    {/* The places of her dance are counted from here. */}
    <Node name="danceFloor" at={spot(366, 1150)}>
      <Node name="womanSpAll" at={[200, -120]}>
        <Figure name="womanSp" rig={student.dancer} animation="animation2" without={['mop', 'duster']} hidden />
      </Node>
    </Node>
    <Item name="shachongji" at={spot(470, 448)} size={[96, 140]} hidden>
      <Node name="can" picture={chores.bugSpray} />
      <Node name="#penwu" at={[56, 56]} picture={dorm.mist} hidden />
    </Item>

    <Zone name="womanConnector" at={spot(576, 1060)} size={[230, 450]} />
    <Zone name="muddyFloor" at={spot(375, 1140)} size={[750, 380]} />
    <Zone name="cobwebs" at={spot(375, 310)} size={[750, 260]} />
    <Zone name="lajitongConnector" at={spot(96, 1180)} size={[170, 210]} />
    <Zone name="shachongjiConnector" at={spot(256, 1042)} size={[240, 210]} />
    <Zone name="mouseConnector" at={spot(190, 790)} size={[260, 170]} hidden />
    <Zone name="moguConnector" at={spot(96, 510)} size={[160, 150]} />
    <Zone name="xiyijiConnector" at={spot(492, 810)} size={[190, 210]} />
    <Zone name="matongConnector" {...bowl} />
    <Zone name="matong2Connector" {...bowl} hidden />
  </Level>
);
export default level;

/**
 * Nothing is hidden or shown for this one, so the cover is the level as it starts.
 */
export const cover = photo(level, { at: spot(375, 860), tall: 688 });

const dirt = ['#qiang', '#diban', '#zhuwang', '#mogu', '#beizi2-1-1', '#matong1', 'matongAnim2', 'beizi1', 'beizi2', 'wazi1'];
/**
 * For laji01 to laji04 the still picture is enough, as the Item over it has opacity 0 anyway; the
 * noodle tubs and dabianDrag are single Items and are listed themselves.
 */
const thrownOut = [
  'shuAll',
  'z1',
  'z2',
  'z3',
  'z4',
  'z5',
  'laji01',
  'laji02',
  'laji03',
  'laji04',
  'paomian1',
  'paomian2Drag',
  'dabianDrag',
];
/**
 * Several of these have a substitute in clean: womanSp dances for woman, sated replaces hungry,
 * #men2 replaces #men, and the finale has a mop and a duster at the same spots as tuobaDrag and
 * jimao.
 */
const used = ['woman', 'hungry', '#men', 'tuobaDrag', 'weiqunDrag', 'jimao', 'saizi'];
/**
 * Each of these spreads appears in the tree; a new lodger has to be added here too, or it is
 * missing from the end picture.
 */
const returned = ['backInBed', 'backInTheBowl', 'backOnline', 'growingAgain', 'inTheCan', 'fiveStars', 'movingIn'];
/**
 * The folded pink quilt and the clean pillow aren't in it: backInBed brings its own bedding to the
 * lower bunk.
 */
const clean = ['#beizi1-2', '#waziGan1', '#matong2', '#lajitong2', '#lajitong3', 'sated', 'womanSp', 'finale', '#men2', ...returned];
export const end = photo(level, { at: spot(375, 944), tall: 688, hide: [...dirt, ...thrownOut, ...used], show: clean });
