/*
 * Builds the level's node tree, in which the wedding on the roof, the backstage opening, the two
 * blows and the finale are stacked in one level. Parts needed later are mounted from the start but
 * hidden, and the node names are the handles by which they can be found and shown. The drawings
 * and rigs come from the neighbouring files; here they get their place, scale and first animation.
 * Order in the tree matters, since later nodes lie over earlier ones. The same tree also yields
 * the two still pictures exported at the end.
 */
import { Figure, Finds, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { bold, fill, ink, shadow } from 'art';
import { aotian, jingyan, ruyan } from '../cast';
import { Cover, flourPuff, notebook, SpeedLines } from '../cast/props';
import * as near from './closeUps';
import * as couple from './couple';
import { scene1 } from './framings';
import * as people from './people';
import * as places from './places';
import * as things from './things';

/**
 * The corner of the picture, for scenery that is drawn in full picture coordinates.
 */
const whole = spot(0, 0);
const herFeet = spot(246, 940);
const hisFeet = spot(506, 940);
/**
 * Hung both over the arch and backstage, from one picture.
 */
const garland = { art: places.garland, name: 'garland', density: 1 };

/**
 * The first two numbers of a spot are its place in the picture and the next two its size; the rope
 * ladder's 682, 620 is also where its node stands. The list has twelve entries, and the count
 * given to Finds in "front" has to agree with it.
 */
const finds: Find[] = [
  { spot: [682, 620, 100, 150], likeness: bold(things.ropeLadder, 0.8) },
  { spot: [90, 680, 140, 160], likeness: things.portrait(0.66, true), hidden: true },
  { spot: [664, 990, 140, 300], likeness: things.head(ruyan.guest, 0, 26, 0.3) },
  { spot: [520, 630, 110, 110], likeness: bold(things.kissMark, 1.6) },
  { spot: [92, 940, 120, 110], likeness: things.frozen },
  { spot: [672, 750, 100, 100], likeness: bold(things.tickets, { y: 46 }), hidden: true },
  { spot: [232, 1090, 100, 100], likeness: bold(things.openEnvelope, { y: 20 }), hidden: true },
  { spot: [640, 320, 100, 100], likeness: bold(things.drone, 0.7), hidden: true },
  { spot: [506, 1076, 116, 96], likeness: things.deskSign, hidden: true },
  { spot: [368, 1080, 100, 100], likeness: bold(things.phone, 1.2), hidden: true },
  { spot: [530, 800, 100, 100], likeness: notebook, hidden: true },
  { spot: [376, 500, 100, 100], likeness: near.exLikeness, hidden: true },
];

/** The roof is drawn as it is first seen. "bgRoot" is large and lies off the middle, so that the shots of the end find the couple. */
const rootScale = 1.7;
/**
 * The point of the picture that the shot scene1 brings to the middle.
 */
const betweenThem = spot(345, 720);
/**
 * The offset is scene1 shrunk from scale 2.702 to 1.7, about -34.6 and -591.3. When "bgRoot" is
 * then set to scene1, that point, which lies at -scene1 / 2.702 inside the node, is moved by
 * scene1 and ends at 0, 0. A change to scene1 moves the root along with it and leaves the first
 * view as it was.
 */
const root = [betweenThem[0] + (scene1.x * rootScale) / scene1.scale, betweenThem[1] + (scene1.y * rootScale) / scene1.scale] as const;

/**
 * The inner node "roof" undoes the shift and scale of "bgRoot", since root + 1.7 * (-root / 1.7)
 * is 0; its children can therefore use plain picture places. Things that change are kept as two
 * nodes in one place, the second hidden: whole and torn photo, closed and open envelope, both
 * grooms, both guests. The table comes after the couple to stand in front of them, and the zones
 * come last, over the things they belong to.
 */
const roof = (
  <Node name="bgRoot" at={root} scale={rootScale}>
    <Node name="roof" at={[-root[0] / rootScale, -root[1] / rootScale]} scale={1 / rootScale}>
      <Node name="garden" at={whole} picture={scenery(places.garden, 0.7)} />
      <Node name="#xhuan55" at={spot(375, 236)} picture={garland} />
      <Node name="arch" at={spot(376, 800)} picture={{ art: places.arch, density: 1.1 }} />
      <Figure name="zhuchiSpine" at={spot(376, 704)} rig={people.officiant} animation="animation" without={['bq']} />
      <Node name="lectern" at={spot(376, 880)} picture={things.lectern} />
      <Node name="ropeLadder" at={spot(682, 620)} picture={things.ropeLadder} components={[rocks(2, 1.4)]} />
      <Node name="tickets" at={spot(672, 790)} picture={things.tickets} />
      <Node name="suitcase" at={spot(672, 800)} picture={things.suitcase} />
      <Node name="easel" at={spot(90, 680)} picture={things.easel}>
        <Node name="weddingPhoto" picture={things.portrait(1, false)} />
        <Node name="tornPhoto" picture={things.portrait(1, true)} hidden />
      </Node>
      <Node name="wurjNode" at={spot(640, 330)}>
        <Reach name="#wurj" picture={things.drone} touch={[180, 120]} />
        <Node name="#dian" at={[20, 6]} picture={things.redLight} />
        <Node name="blindfold" at={[0, -32]} picture={things.blindfold} components={[pops()]} hidden />
      </Node>

      <Node name="herPlace" at={herFeet} picture={shadow(90)}>
        <Figure name="bride" scale={0.75} rig={couple.brideAtTheAltar} animation="animation" />
      </Node>
      <Node name="hisPlace" at={hisFeet} picture={shadow(60)}>
        <Figure name="jiehunSpine" scale={0.75} flip rig={couple.groom} animation="animation" without={['zhi']} />
        <Figure name="animSpine11" scale={0.75} flip rig={couple.groomClose} animation="animation2" without={['flour', 'zui']} hidden />
      </Node>

      <Node name="table" at={whole} picture={scenery(places.table, 0.8)} />
      <Node name="cake" at={spot(92, 1100)} picture={things.cake} />
      <Node name="#jcd" at={spot(232, 1092)} picture={things.envelope} />
      <Node name="#jcd2" at={spot(232, 1092)} picture={things.openEnvelope} hidden />
      <Node name="deskSign" at={spot(506, 1076)} picture={things.deskSign} />
      <Node name="#huanp" at={spot(500, 1082)} picture={things.flowers} />
      <Reach name="#pzi1" at={spot(366, 1072)} picture={things.platter} touch={[140, 110]} />
      <Node name="#pzi2" at={spot(366, 1068)} picture={things.cloche} />
      <Node name="frontRow" at={spot(668, 1180)} picture={things.chair}>
        <Figure name="nrNode" rig={people.guest} animation="sniffs" />
        <Figure name="nrSpine" rig={people.guest} animation="animation" hidden />
      </Node>

      <Zone name="liefengArea" at={spot(90, 680)} size={[150, 172]} />
      <Zone name="jipArea" at={spot(672, 772)} size={[130, 140]} />
      <Zone name="xinfengArea" at={spot(232, 1074)} size={[116, 130]} />
      <Zone name="mingpaiArea" at={spot(504, 1066)} size={[126, 130]} />
      <Zone name="gaizi" at={spot(366, 1064)} size={[140, 120]} />
      <Zone name="koudaiArea" at={spot(520, 794)} size={[130, 140]} />
      <Zone name="yanjiangArea" at={spot(380, 500)} size={[130, 170]} />
    </Node>
  </Node>
);

/**
 * Follows the roof in the level and covers it with the backstage scenery. One node draws two
 * shadows: the second is offset by -264 and 40 from the bride at 380, 1250, which puts it under
 * the founder at 116, 1290. Moving either figure means changing that picture too. "maoci" is both
 * hidden and at scale 0, so showing it is not enough: it has to be scaled up as well.
 */
const opening = (
  <Node name="animNode1">
    <Node name="backstage" at={whole} picture={scenery(places.backstage, 0.5)} />
    <Node name="lanterns" at={spot(375, 290)} picture={garland} />
    <Node name="peeking" at={spot(630, 1090)} picture={{ art: couple.peeking, density: 1 }} components={[pops()]} hidden />
    <Node name="heap" at={spot(640, 1220)} picture={people.heap} />
    <Figure name="knitter" at={spot(640, 1170)} rig={people.knitter} animation="animation" />
    <Node name="shadows" at={spot(380, 1250)} picture={shadow(150) + shadow(90, -264, 40)} />
    <Figure name="animSpine1" at={spot(380, 1250)} scale={1.25} rig={couple.brideBackstage} />
    <Figure name="founder" at={spot(116, 1290)} rig={people.founder} animation="animation" />
    <Node name="maoci" at={spot(330, 330)} scale={0} picture={{ art: people.shout, density: 1 }} hidden>
      <Words name="call" say="level1208.sound41" size={[420, 130]} fontSize={40} colour={ink} outline="#FFF3A0" />
    </Node>
    <Speaker name="talkNode2" at={spot(120, 1140)} figure="founder" leans="right" hangs />
    <Speaker name="talkNode5" at={spot(380, 490)} />
    <Speaker name="talkNode3" at={spot(380, 490)} figure="animSpine1" />
  </Node>
);

/**
 * Each blow brings its own ground at full opacity, which hides what lies behind it. The second
 * shadow of the kick is 370 to the right of 226, at 596, under the cake. The bride's two figures
 * are set to play once; the groom's have no starting animation, so their reactions must be started
 * separately.
 */
const blows = (
  <>
    <Node name="animNode2" hidden>
      <Cover name="slapGround" tint="#F2506B" opacity={255} />
      <SpeedLines names={['slapLines1', 'slapLines2']} colour="#FFE2A0" />
      <Figure name="animSpine2" at={spot(470, 1330)} scale={1.55} flip rig={couple.slapped} />
      <Node name="slapPuff" at={spot(440, 730)} scale={0.8} picture={flourPuff} components={[pops(), rocks(8, 0.15)]} />
      <Figure name="slapping" at={spot(150, 1330)} scale={1.55} rig={couple.slapping} animation="animation" loop={false} />
    </Node>
    <Node name="animNode3" hidden>
      <Cover name="kickGround" tint="#FF9F4F" opacity={255} />
      <SpeedLines names={['kickLines1', 'kickLines2']} colour="#FFF0C2" />
      <Node name="kickShadows" at={spot(226, 1230)} picture={shadow(130) + shadow(160, 370)} />
      <Figure name="kicking" at={spot(236, 1230)} rig={couple.kicking} animation="animation" loop={false} />
      <Figure name="animSpine3" at={spot(596, 1230)} rig={couple.flight} />
      <Speaker name="talkNode31" at={spot(170, 640)} leans="left" widest={340} />
      <Speaker name="talkNode32" at={spot(560, 680)} />
    </Node>
  </>
);

/**
 * One picture for the fifteen confetti nodes below.
 */
const flakes = { art: places.confetti, name: 'flakes', density: 0.8 };
/**
 * The rig is made from the person passed in, so each cook has a puppet of his or her own with the
 * same folding movement.
 */
const Cook = ({ name, x, y, who }: { name: string; x: number; y: number; who: typeof aotian.broke }) => (
  <Figure name={name} at={[x, y]} rig={people.kitchenHand(who)} animation="animation" />
);

/**
 * The benches come after their cooks and hide where the legs were left out. The queen exists
 * twice: striding in "animSpine4", and seated in "chairwoman" inside the hidden "enthroned";
 * showing the throne calls for hiding "stride". The confetti has three columns 370 apart and five
 * rows 400 apart, from y 1260 to -340. As the picture repeats every 400, moving the group by that
 * amount and jumping back shows no seam.
 */
const finale = (
  <Node name="animNode4" hidden>
    <Node name="empire" at={whole} picture={scenery(places.empire, 0.55)} />
    <Node name="glory" at={spot(375, 640)} picture={{ art: places.glory, density: 0.25 }} components={[pops(), rocks(6, 2)]} hidden />
    <Node name="fireworks" hidden>
      <Node name="firework" at={spot(116, 480)} picture={{ art: places.firework('#FF8FB1'), density: 1 }} />
      <Node name="firework" at={spot(636, 470)} picture={{ art: places.firework('#6FD9C0'), density: 1 }} />
      <Node name="firework" at={spot(375, 400)} picture={{ art: places.firework(places.gold), density: 1 }} />
    </Node>
    <Node name="guestShadows" at={spot(110, 900)} picture={shadow(66) + shadow(66, 540)} />
    <Figure name="proudFather" at={spot(110, 900)} scale={0.8} rig={people.founder} animation="proud" />
    <Figure name="castingOff" at={spot(650, 900)} scale={0.8} rig={people.knitter} animation="moved" />
    <Node name="stride" at={spot(375, 900)} scale={0.8}>
      <Figure name="animSpine4" rig={people.queen} without={['recipe', 'zui33']} />
    </Node>
    <Node name="enthroned" at={spot(375, 1150)} picture={{ art: people.throne, density: 1.1 }} components={[pops()]} hidden>
      <Figure name="chairwoman" rig={people.chairwoman} animation="animation" />
    </Node>
    <Node name="leftBench" at={spot(120, 1250)}>
      <Cook name="cookRuyan" x={-58} y={-50} who={{ ...ruyan.friend, face: 'crying' }} />
      <Cook name="cookAotian" x={52} y={-44} who={{ ...aotian.broke, face: 'sleepy' }} />
      <Node name="bench" picture={{ art: people.workbench, name: 'bench' }} />
    </Node>
    <Node name="rightBench" at={spot(640, 1250)}>
      <Cook name="cookJingyan" x={24} y={-76} who={{ ...jingyan.groom, face: 'sobbing' }} />
      <Node name="bench" picture={{ art: people.workbench, name: 'bench' }} />
    </Node>
    <Node name="confetti" hidden>
      {Array.from({ length: 15 }, (_, i) => (
        <Node name="flakes" at={[(i % 3) * 370 - 550, 1260 - Math.floor(i / 3) * 400]} picture={flakes} />
      ))}
    </Node>
    <Speaker name="talkNode41" at={spot(340, 400)} widest={600} />
  </Node>
);

/**
 * The keys become node names in "front", so renaming one changes the name by which the close-up is
 * found. A new entry needs no further markup.
 */
const closeUps = {
  zhaopianNode: near.photograph,
  '#jip1': near.twoTickets,
  '#hunq': near.contract,
  '#shex': near.droneView,
  '#shij2': near.chat,
  '#hunq2': near.guessedFillings,
  '#yit': near.hiredEx,
};

/**
 * The dimming "bigMask" comes before the close-ups and so stays behind them, darkening the level
 * but not the evidence. "blackBg" is last and not hidden: it covers everything here until it is
 * taken away.
 */
const front = (
  <>
    <Finds count={12} mark={(colour) => fill('M-20 4Q-22-12-8-12Q0-22 8-12Q22-12 20 4Q0 18-20 4Z', colour)} counter={false} />
    <Cover name="bigMask" opacity={170} hidden />
    {Object.entries(closeUps).map(([name, art]) => (
      <Node name={name} at={[0, -20]} scale={1.15} picture={{ art, density: 1.1 }} components={[pops(0.2)]} hidden />
    ))}
    <Cover name="blackBg" />
  </>
);

/**
 * Opening, blows and finale follow the roof and its speakers, so whichever of them is shown lies
 * on top. Of the three only the opening is visible at first. The bubbles that belong to the roof
 * are placed before it and stay covered until it is gone. The searched area is the full picture,
 * 750 by 1334.
 */
const level = (
  <Level name="LevelRaver12_1208" clock={false} front={front}>
    {roof}
    {searchPicture(0, 0, 750, 1334).spots(finds)}
    <Speaker name="talkNode1" at={spot(240, 480)} figure="bride" leans="left" />
    <Speaker name="talkNode4" at={spot(376, 420)} figure="zhuchiSpine" />
    <Speaker name="talkNode21" at={spot(456, 816)} hangs />
    <Speaker name="talkNode22" at={spot(124, 812)} figure="bride" hangs />
    <Node name="handNode" at={spot(420, 720)} scale={0.4701} picture={{ art: people.openHand, density: 0.7 }} hidden />
    <Node name="feetNode" at={spot(310, 1040)} scale={0.4701} picture={{ art: people.redShoe, density: 0.7 }} hidden />
    {opening}
    {blows}
    {finale}
  </Level>
);
export default level;

/**
 * The opening has to be hidden, as it would otherwise cover the couple under the arch.
 */
export const cover = photo(level, { at: spot(375, 660), tall: 560, hide: ['animNode1'] });
/**
 * The finale is hidden in the tree, so it is named in "show" along with the parts inside it that
 * start hidden. "stride" is left out because the queen is on the throne here. The benches are
 * moved apart by 150 and 140, away from the throne in the middle.
 */
export const end = photo(level, {
  at: spot(375, 830),
  tall: 688,
  hide: ['bgRoot', 'animNode1', 'stride'],
  show: ['animNode4', 'glory', 'fireworks', 'enthroned'],
  moved: { leftBench: [-150, 130], rightBench: [140, 130], fireworks: [0, -130] },
});
