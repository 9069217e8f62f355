/*
 * Lays out a room as a tree of named nodes, in which a shabby thing and whatever may replace it
 * stand on the same point and one of them is seen at the start. Pictures come from the
 * neighbouring modules, and the zones laid over them are where the notes and the pension are
 * dropped. Names tie it together: the solution drags by them, and the closing photo hides, shows,
 * moves and animates nodes by them. Renaming a node, or changing what is hidden at first,
 * therefore reaches beyond the tree.
 */
import {
  appears,
  breathes,
  Figure,
  Item,
  Level,
  Mask,
  Meter,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Stack,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { shadow } from 'art';
import * as family from './family';
import * as things from './things';
import * as tower from './tower';

/**
 * Spread into `#yx2` and `#yx3`, which start hidden, so neither picture is seen until something
 * shows it.
 */
const floats = { components: [pops(), rocks(5, 0.8)], hidden: true };
/**
 * The walls hang here because their art uses the same numbers as `spot`, with y growing downwards.
 * Offsets inside a node grow upwards instead: the doorway at 678, -764 lands on spot 678, 764,
 * just below the floor line at 760.
 */
const corner = spot(0, 0);
const clock = spot(378, 530);
/**
 * One area for three zones: `balconyClickNode`, `connector11` and `connector13` cover the dial
 * exactly alike. The two connectors start hidden, so at first only the click zone answers there.
 */
const wholeClock = { at: clock, size: [430, 430] } as const;
const casement = spot(82, 440);
/**
 * Three photos and `connector6` share this point, so moving it moves the target along with the
 * pictures.
 */
const photoNail = spot(674, 392);
/**
 * From here down each point is the foot of a thing, while its zone is placed by hand somewhat
 * higher, over the body. The bed stands at 984 and `connector12` lies at 892; the kettle stands at
 * 1076 and `connector5` lies at 986. Moving one of these points leaves its zone behind.
 */
const bed = spot(200, 984);
const grandpa = spot(142, 900);
const granny = spot(520, 990);
const kettle = spot(664, 1076);
const water = spot(112, 1150);
const table = spot(366, 1150);
const phone = spot(664, 1284);

// What several nodes show.
const mouse = things.mouse(0.62);
const bigMouse = things.mouse(1.5);
/**
 * Six hills of three clods each make eighteen nodes that show this one picture.
 */
const clod = { art: things.clod, name: 'clod' };
const dust = { art: things.dust, name: 'dust' };
const confetti = { art: family.confetti, name: 'confetti' };

/**
 * A mouse that can come up out of the ground at x, y. Its feet start 230 below the mask's point,
 * more than the mask's whole height of 170, so they begin outside the cutout and the figure has to
 * be raised to be seen. The middle clod is listed last, after the two beside it, and the dust
 * follows the soil.
 */
const mouseHill = (x: number, y: number) => (
  <Node name="smallMouseAnimation" at={spot(x, y)} hidden>
    <Mask name="smallMouse" at={[0, 80]} size={[170, 170]}>
      <Figure name="sprout" at={[0, -230]} rig={mouse} animation="dance" />
    </Mask>
    <Node name="soil">
      {[-34, 34, 0].map((aside) => (
        <Node name="clod" at={[aside, 0]} picture={clod} />
      ))}
    </Node>
    <Node name="soilEffect" picture={dust} />
  </Node>
);

/**
 * Siblings are listed from back to front: town, smog and courier come before the dial, and the
 * boards come last. A child goes wherever its parent goes, so the loose paper leaves with the
 * broken window and the rotten bed with its rust heap. The pension's offset shows how the numbers
 * work: from the post at 210, 950 it lies 191 to the right and 270 down, at 401, 1220, between the
 * two stacks of notes at height 1218. Moving the post moves the pension too.
 */
const level = (
  <Level name="LevelRaver21_2110" front={<Meter mark="heart" say="common.satisfaction" width={172} />}>
    <Node name="#qb1" at={corner} picture={scenery(tower.scaffolding, 0.5)} hidden />
    <Node name="#qb2" at={corner} picture={scenery(tower.oldWall, 0.85)}>
      <Node name="doorway" at={[678, -764]} picture={tower.oldDoorway}>
        <Node name="#men2-2" at={[56, 0]} picture={tower.oldDoor} />
      </Node>
    </Node>
    <Node name="#qb3" at={corner} picture={scenery(tower.newWall, 0.8)} hidden>
      <Node name="hatch" at={[678, -764]} picture={tower.newDoorway(family.postman)}>
        <Node name="#men3-1" picture={tower.newDoor} />
      </Node>
    </Node>

    <Node name="clock" at={clock}>
      <Node name="town" picture={{ art: tower.town, density: 1 }} />
      <Node name="meadow" picture={{ art: tower.meadow, density: 1 }} hidden>
        <Node name="#yhc1" picture={{ art: tower.fireflies(9, 2), density: 0.8 }} />
      </Node>
      <Node name="#yhc2" picture={{ art: tower.fireflies(16, 7), density: 0.8 }} hidden />
      <Node name="smog" picture={{ art: tower.smog, density: 0.6 }} {...appears} />
      <Node name="courier" at={[0, -62]} {...appears}>
        <Node name="helmet" at={[-50, 0]} picture={family.helmet}>
          <Node name="bill" at={[110, 176]} picture={family.bill} components={[rocks(6, 0.4)]} />
        </Node>
        <Figure name="daughter" at={[-50, 0]} rig={family.daughter} animation="idle" {...appears} />
        <Node name="saucer" picture={family.saucer} />
        <Node name="dinner" at={[92, 4]} picture={family.dinner} />
        <Node name="#zhaozi" at={[92, 4]} picture={family.dishCover} />
        <Node name="foodSmog" at={[92, 84]} picture={family.steam} components={[breathes(1.2, 0.6)]} hidden />
      </Node>
      <Node name="#menchuang" picture={tower.dial}>
        <Node name="hourHand" turn={56} picture={tower.hourHand} />
        <Node name="minuteHand" turn={-50} picture={tower.minuteHand} />
      </Node>
      <Node name="leaves" picture={{ art: tower.leaves, density: 1 }} hidden />
      <Node name="rim" picture={{ art: tower.rim, density: 1.2 }} />
      <Node name="boards" picture={{ art: tower.nailedUp, density: 1.2 }} />
    </Node>
    <Zone name="balconyClickNode" {...wholeClock} />

    <Node name="window" at={casement} picture={tower.brokenWindow}>
      <Node name="#chuangh2-1" at={[2, 40]} picture={tower.loosePaper} />
    </Node>
    <Node name="#chuangzhi" at={casement} picture={tower.paperWindow} {...appears} />
    <Node name="#chuangh3" at={casement} picture={tower.newWindow} {...appears} />
    <Node name="#yx1" at={photoNail} picture={family.fadedPhoto} />
    <Node name="#jhz" at={photoNail} picture={family.weddingPhoto} {...appears} />
    <Node name="#yx4" at={photoNail} picture={family.blankPhoto} {...appears} />

    <Node name="#chuang2" at={bed} picture={things.oldBed} />
    <Node name="#chuang1" at={bed} picture={things.weddingBed} {...appears} />
    <Node name="#chuangjia" at={bed} picture={things.rustHeap} hidden>
      <Node name="rottenBed" picture={things.rottenBed} components={[rocks(1.5, 0.1)]} />
    </Node>
    <Node name="bed2" at={bed} picture={things.brokenBed} hidden>
      <Node name="$beizi3" at={[40, 90]} opacity={105} picture={things.quilt} />
      <Node name="$zhento" at={[-20, 110]} opacity={105} picture={things.pillow} />
    </Node>
    <Node name="#yeye2" at={grandpa} picture={shadow(60)}>
      <Figure name="illGrandpa" rig={family.illGrandpa} animation="idle" />
    </Node>
    <Node name="#yeye" at={grandpa} picture={shadow(60)} {...appears}>
      <Figure name="fitGrandpa" rig={family.fitGrandpa} animation="idle" />
    </Node>
    <Node name="#yx2" at={spot(160, 760)} picture={family.lateGrandpa} {...floats} />
    <Node name="#nainai" at={granny} picture={shadow(70)}>
      <Figure name="oldGranny" rig={family.oldGranny} animation="idle" />
    </Node>
    <Node name="girl" at={granny} picture={shadow(66)} {...appears}>
      <Figure name="youngGranny" rig={family.youngGranny} animation="idle" />
    </Node>
    <Node name="#yx3" at={spot(530, 790)} picture={family.lateGranny} {...floats} />

    <Node name="#rshuih" at={kettle} picture={things.sootyKettle} />
    <Node name="#huodui" at={kettle} picture={things.campfire} {...appears} />
    <Node name="#lutai" at={kettle} picture={things.hob} {...appears}>
      <Node name="vapour" at={[-70, 166]} picture={things.vapour} components={[breathes(1.4, 0.4)]} />
    </Node>
    <Node name="#biand" at={water} picture={things.buckets} />
    <Node name="$dong" at={water} picture={things.hole} {...appears} />
    <Node name="#xshoc" at={water} picture={things.basin} {...appears} />
    <Node name="#zz2" at={table} picture={things.buns} />
    <Node name="#zz1" at={table} picture={things.wheat} {...appears} />
    <Node name="desk" at={table} picture={things.feast} {...appears} />
    <Node name="#sj2" at={phone} picture={things.brickPhone} />
    <Node name="#xin" at={phone} picture={things.pigeonPost} {...appears} />
    <Node name="#sj3" at={phone} picture={things.videoPhone} {...appears} />
    <Node name="mouseIdle" at={spot(104, 1280)} picture={shadow(80)}>
      <Figure name="one" at={[-46, 0]} rig={mouse} animation="idle" />
      <Figure name="other" at={[44, 0]} rig={mouse} animation="dance" flip />
      <Node name="cheese" at={[0, 16]} picture={things.cheese} />
    </Node>
    <Node name="#mao" at={spot(80, 1290)} picture={shadow(60)} {...appears}>
      <Figure name="cat" rig={things.cat} animation="idle" />
      <Node name="whiteFlag" at={[88, 0]} picture={things.whiteFlag} components={[rocks(5, 0.3)]} />
    </Node>
    <Node name="reunion" at={clock} {...appears}>
      <Node name="hearts" at={[-14, -300]} picture={family.hearts} components={[rocks(8, 0.5)]} />
      <Node name="left" at={[-230, 230]} picture={confetti} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[170, 240]} picture={confetti} flip components={[rocks(9, 0.8)]} />
    </Node>

    <Zone name="connector1" at={spot(104, 1232)} size={[200, 150]} />
    <Zone name="connector5" at={spot(664, 986)} size={[170, 200]} />
    <Zone name="connector3" at={spot(506, 810)} size={[190, 370]} />
    <Zone name="connector4" at={spot(142, 756)} size={[180, 310]} />
    <Zone name="connector6" at={photoNail} size={[160, 180]} />
    <Zone name="connector7" at={casement} size={[170, 210]} />
    <Zone name="connector8" at={spot(366, 1070)} size={[230, 170]} />
    <Zone name="connector9" at={spot(112, 1080)} size={[220, 160]} />
    <Zone name="connector10" at={spot(668, 1204)} size={[160, 190]} />
    <Zone name="connector11" {...wholeClock} hidden />
    <Zone name="connector12" at={spot(200, 892)} size={[370, 200]} />
    <Zone name="connector2" at={spot(375, 460)} size={[1100, 600]} />
    <Zone name="connector13" {...wholeClock} hidden />
    <Node name="footOfBed" at={spot(290, 910)} />

    <Words name="moneyOneTouchNodeName" say="level2110.addedPast" at={spot(304, 1294)} size={[160, 36]} fontSize={30} />
    <Words name="moneyTwoTouchNodeName" say="level2110.addedFuture" at={spot(480, 1294)} size={[160, 36]} fontSize={30} />
    <Stack name="moneyOneTouchNode" at={spot(304, 1218)} size={[164, 120]} piece={things.pastNote} count={6} rise={5} />
    <Stack name="moneyTwoTouchNode" at={spot(480, 1218)} size={[164, 120]} piece={things.futureNote} count={6} rise={5} />
    {/* The pension's way from the door is counted from here. */}
    <Node name="post" at={spot(210, 950)}>
      <Item name="moneyDrag" at={[191, -270]} picture={things.pension} locked hidden />
    </Node>

    <Node name="smallMouseContainer" hidden>
      <Node name="mirrorBall" at={spot(378, 400)} picture={things.mirrorBall} components={[rocks(6, 0.5)]} />
      <Figure name="leftDancer" at={spot(190, 1170)} rig={bigMouse} animation="dance" components={[pops()]} />
      <Figure name="rightDancer" at={spot(560, 1170)} rig={bigMouse} animation="dance" flip components={[pops()]} />
      {[mouseHill(380, 900), mouseHill(670, 880), mouseHill(380, 1080), mouseHill(70, 1270), mouseHill(200, 1290), mouseHill(600, 1290)]}
    </Node>
    {/* On the clock, where time is turned back. */}
    <TryAgain at={clock} />
    <Speaker name="girlAll" at={spot(510, 610)} figure={['oldGranny', 'youngGranny']} />
  </Level>
);
export default level;

/**
 * Centred on 660 and 688 tall, the picture reaches from 316 to 1004, which takes in the clock and
 * the feet of both grandparents.
 */
export const cover = photo(level, { at: spot(375, 660), tall: 688 });

/**
 * Each name here is in sight when the level starts, so each has to be hidden for the closing
 * photo. Children need no entry: the loose paper goes with `window`, the hands with `#menchuang`.
 */
const old = [
  '#qb2',
  'boards',
  'town',
  '#menchuang',
  'window',
  '#yx1',
  '#chuang2',
  '#yeye2',
  '#nainai',
  '#rshuih',
  '#biand',
  '#zz2',
  '#sj2',
  'mouseIdle',
];
/**
 * What takes the place of the old things. States in between, such as the campfire, the hole, the
 * wheat and the pigeon, are in neither list, so they keep the hidden start they have in the tree.
 */
const bought = ['#qb3', 'meadow', '#yhc2', '#chuangh3', '#jhz', '#chuang1', '#yeye', 'girl', '#lutai', '#xshoc', 'desk', '#sj3', '#mao'];
/**
 * Shows 660 plus or minus 345, that is 315 to 1005, and the five things standing lower are moved
 * up into it. The offsets count y upwards: the desk goes from 366, 1150 to 716, 1000 and the cat
 * from 80, 1290 to -80, 998. The courier is shown whole, so its helmet and dish cover are hidden
 * separately to uncover the daughter and the dinner. The names under `plays` are figures, not the
 * nodes that hold them.
 */
export const end = photo(level, {
  at: spot(375, 660),
  tall: 690,
  hide: [...old, 'helmet', '#zhaozi'],
  show: [...bought, 'leaves', 'courier', 'daughter', 'foodSmog', 'reunion'],
  moved: { '#lutai': [180, 230], desk: [350, 150], '#xshoc': [-190, 300], '#mao': [-160, 292], '#sj3': [190, 290] },
  plays: { fitGrandpa: 'party', youngGranny: 'party', cat: 'party' },
});
