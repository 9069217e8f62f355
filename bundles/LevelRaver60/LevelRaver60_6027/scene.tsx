/*
 * Builds the level as a tree of named nodes and takes two pictures of it. The clean room is the
 * place itself; the swamp, the dirt and the broken fittings lie over it as separate nodes, and
 * what the chores bring about waits hidden on the same spots. The names tie it to the steps table,
 * which shows and hides nodes by name and pairs an item with a connector zone, so a renamed node
 * has to be renamed there and in the lists for the end picture. Later siblings lie on top of
 * earlier ones, which makes their order matter.
 */
import { Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { bold, puppet, put, shadow, thing } from 'art';
import * as loo from './loo';
import * as people from './people';
import * as things from './things';

/**
 * The touch area for small things, such as the bottles and the key, whose drawings alone would be
 * hard to hit.
 */
const finger = [96, 100] as const;
/**
 * Clean toilet, dirty toilet and pond are stacked on this point in that order, so that hiding the
 * pond bares the dirty china and hiding that bares the white.
 */
const toilet = spot(108, 1064);
const tap = spot(436, 796);
/**
 * The dead bulb, the lit one and the shade share this point. The shade comes last and covers the
 * necks of both bulbs.
 */
const lamp = spot(268, 360);
/**
 * The opening runs from y 302 to 518 around this point with a board at 410. The curtain at 358
 * lies above the board and the two cloths at 468 below it, so they have to move along with the
 * cupboard.
 */
const cupboard = spot(626, 410);
const plant = spot(76, 1284);
/**
 * Two zones lie here, connector2 for the plunger and connector7 for the cloth. They overlap
 * completely, and just the name tells the two jobs apart.
 */
const atTheToilet = { at: spot(108, 930), size: [200, 300] } as const;
/**
 * Used for connector8, where the spanner goes, and for connector9-1, where the can is filled.
 */
const atTheTap = { at: spot(436, 830), size: [230, 170] } as const;
const glitter = { art: loo.glitter, name: 'glitter' };

/**
 * The two jets work against each other: the left shrinks from 1 to 0.7 while the right grows from
 * 0.6 to 0.9. Both end as they began, and the right one stays at 0.8 of its width.
 */
const leak = puppet({
  parts: { left: { art: loo.spout(-1) }, right: { art: loo.spout(1) } },
  animations: { animation: { duration: 0.4, parts: { left: { tall: [1, 0.7, 1] }, right: { tall: [0.6, 0.9, 0.6], wide: [0.8] } } } },
});
/**
 * Nothing moves, so parts is empty and the flicker comes from show: the spark is on from 0 to 0.5,
 * off until 0.6, on until 0.7 and then off to the end of the second.
 */
const shortCircuit = puppet({
  parts: { bulb: { art: loo.deadBulb }, spark: { art: { on: loo.spark } } },
  animations: { animation: { duration: 1, parts: {}, show: { spark: { 0: 'on', 0.5: '', 0.6: 'on', 0.7: '' } } } },
});

/**
 * spot counts y downwards, but a child's plain pair counts it upwards from the parent: in regalia,
 * at 0, 0, the towel at [566, -570] hangs by the hook at spot(566, 566). The bottles on the shelf
 * stand at 572, 636 and 700, which are the rings in gaps at 64 either side of 636, and their names
 * #x4 to #x6 are what the steps show for x1 to x3. Pieces hidden at the start keep their final
 * place here, so a step has just to reveal them.
 */
const level = (
  <Level name="LevelRaver60_6027" place={loo.clean} counter>
    <Node name="swamp" at={spot(0, 0)} picture={scenery(loo.swamp, 0.8)} />
    <Node name="redCarpet" at={spot(0, 0)} picture={{ art: loo.redCarpet, density: 1 }} hidden />

    <Node name="#cl-1" at={spot(30, 336)} picture={loo.rag} />
    <Node name="#cl-2" at={spot(208, 336)} picture={loo.rag} flip />
    <Node name="#c2" at={spot(26, 336)} picture={loo.drape} components={[pops()]} hidden />
    <Node name="#c3" at={spot(212, 336)} picture={put(loo.drape, { flip: true })} components={[pops()]} hidden />
    <Node name="rail" at={spot(119, 334)} picture={loo.rail} />
    <Node name="#deng1" at={lamp} picture={loo.litBulb} hidden />
    <Figure name="dianSP" at={lamp} rig={shortCircuit} animation="animation" />
    <Node name="lampShade" at={lamp} picture={loo.lampShade} />
    <Node name="socket" at={spot(462, 442)} picture={loo.socket} />
    <Node name="#xian1" at={spot(420, 376)} picture={loo.looseLead} components={[rocks(7, 0.8)]} />
    <Node name="#xian2" at={spot(420, 376)} picture={loo.pluggedLead} hidden />
    <Node name="fanCase" at={spot(420, 322)} picture={loo.fanCase} />
    <Node name="#paif2" at={spot(420, 322)} picture={loo.fanBlades} />
    <Zone name="xianClick" at={spot(426, 380)} size={[140, 230]} />

    <Node name="cupboard" at={cupboard} picture={loo.cupboard} />
    <Node name="#gmen2" at={cupboard} picture={loo.rolledShutter} hidden />
    <Node name="#guim" at={cupboard} picture={loo.shutter} />
    <Node name="shelf" at={spot(636, 764)} picture={loo.gaps + loo.shelf} />
    {[things.shampoo, things.toothMug, things.soap].map((bottle, i) => (
      <Node name={`#x${i + 4}`} at={spot(572 + i * 64, 716)} picture={bottle} components={[pops()]} hidden />
    ))}

    {[
      [262, 478],
      [566, 566],
      [690, 566],
    ].map(([x, y]) => (
      <Node name="hook" at={spot(x, y)} picture={{ art: loo.hook, name: 'hook' }} />
    ))}
    <Node name="mirror" at={spot(436, 660)} picture={loo.mirror} />
    <Node name="#zang" at={spot(436, 660)} picture={loo.film} />
    <Node name="#zna222" at={spot(436, 660)} picture={loo.doodle} />
    <Node name="evictedFrog" at={spot(436, 570)} components={[pops()]} hidden>
      <Figure name="frogOnMirror" rig={people.frog} animation="animation" />
      <Zone name="movedFrog" at={[0, 40]} size={[110, 100]} />
    </Node>
    <Node name="basin" at={spot(430, 1030)} picture={loo.basin} />
    <Node name="xiaomen" at={spot(430, 960)} picture={loo.smallDoorOpen} hidden />
    <Node name="#xmen" at={spot(430, 960)} picture={loo.smallDoor} />
    <Figure name="penshuiSP" at={tap} rig={leak} animation="animation" />

    <Node name="toilet" at={toilet} picture={shadow(76) + loo.toilet} />
    <Node name="#mat2" at={toilet} picture={loo.dirtyToilet} />
    <Node name="#shi" at={toilet} picture={loo.pond}>
      <Figure name="frogAtHome" at={[12, 122]} rig={people.frog} animation="animation" />
      <Zone name="frog" at={[12, 162]} size={[110, 100]} />
    </Node>
    <Node name="#qit" at={[-280, -142]} picture={loo.fumes} opacity={0} />
    <Node name="tizi2" at={spot(326, 1040)} picture={things.ladder} components={[pops()]} hidden />
    <Node name="#kezi" at={spot(236, 1160)} picture={things.shells} />

    <Node name="girl" at={spot(262, 1120)} picture={shadow(70)}>
      <Figure name="herself" rig={people.herself} animation="panic" />
      <Figure name="to" at={[0, 370]} rig={people.flies} animation="animation" />
      <Zone name="koudai" at={[0, 168]} size={[100, 110]} />
      <Reach name="xs" at={[0, 176]} touch={finger} picture={bold(things.perfume, 1.15)} components={[pops()]} hidden />
    </Node>
    <Figure name="dasaoSP" rig={people.dasao} hidden />
    <Figure name="chuanglianSP" at={spot(236, 1090)} rig={people.hangsCurtain} hidden />
    <Figure name="mabuSP" at={spot(316, 1080)} rig={people.wipesMirror} flip hidden />
    <Figure name="matongSP" at={spot(250, 1120)} rig={people.wipesToilet} hidden />
    <Figure name="dengpaoSP" at={spot(334, 636)} scale={0.82} rig={people.changesBulb} hidden />
    <Figure name="girlSP" at={spot(262, 1120)} rig={people.sprays} hidden />

    <Node name="#pzai2" at={plant} picture={things.wilted} />
    <Node name="#pzai" at={plant} picture={things.blooming} components={[pops(), rocks(2, 1)]} hidden />
    <Node name="ljtong" at={spot(462, 1290)} picture={things.bin}>
      <Node name="#lj2" picture={things.binned} hidden />
    </Node>
    <Node name="#xiangshui" at={spot(500, 814)} picture={things.perfume} components={[pops()]} hidden />

    <Node name="#qiang1" at={spot(0, 0)} picture={scenery(loo.landing, 1.2)} />
    <Node name="#qiang2" at={spot(0, 0)} picture={{ art: loo.spill, density: 0.5 }} hidden />
    <Node name="#men2" at={spot(0, 0)} picture={loo.doorway} hidden />
    <Figure name="nanSP" at={spot(668, 1290)} rig={people.visitor} animation="qiaomen" />
    <Node name="whiff" at={spot(572, 1060)} picture={loo.whiff} components={[pops(), rocks(5, 0.4)]} hidden />
    <Node name="regalia" at={spot(0, 0)} hidden>
      <Node name="towel" at={[566, -570]} picture={things.towel('#0F8A9A')} components={[pops()]} />
      <Node name="towel2" at={[690, -570]} picture={things.towel('#F2547F')} components={[pops()]} />
      <Node name="garland" at={[262, -520]} picture={thing('bouquet', { size: 100 })} components={[pops()]} />
      <Node name="crown" at={[108, -760]} picture={loo.crown} components={[pops()]} />
      <Figure name="doorman" at={[300, -1280]} rig={people.frog} animation="animation" />
      <Node name="bowTie" at={[300, -1262]} picture={loo.bowTie} />
      {[
        [90, -900],
        [440, -660],
        [620, -590],
        [130, -470],
        [440, -1070],
      ].map(([x, y], i) => (
        <Node name="glitter" at={[x, y]} picture={glitter} components={[pops(), rocks(10, 0.5 + i / 10)]} />
      ))}
    </Node>

    <Item name="chuanglian" at={spot(630, 358)} touch={[180, 100]} picture={things.newCurtain} hidden />
    <Item name="mabu" at={spot(584, 468)} touch={[92, 100]} picture={things.mirrorCloth} hidden />
    <Item name="mabu2" at={spot(676, 468)} touch={[92, 100]} picture={things.toiletCloth} hidden />
    <Item name="banshou" at={spot(386, 962)} touch={[90, 100]} picture={things.spanner} hidden />
    <Item name="dengpao" at={spot(476, 962)} touch={[90, 100]} picture={things.bulb} hidden />
    <Item name="tizi" at={spot(630, 596)} touch={[210, 96]} picture={things.foldedLadder} />
    <Item name="saizi" at={spot(262, 546)} touch={[96, 136]} picture={put(things.plunger, { y: -46 })} />
    <Item name="x1" at={spot(120, 538)} touch={finger} picture={things.shampoo} />
    <Item name="x2" at={spot(122, 758)} touch={finger} picture={things.toothMug} />
    <Item name="x3" at={spot(140, 1102)} touch={finger} picture={put(things.soap, { turn: -16 })} />
    <Item name="sh" at={spot(444, 1090)} touch={[130, 100]} picture={things.can}>
      <Node name="#jieshui_1" picture={things.brimming} hidden />
    </Item>
    <Item name="lj" at={spot(196, 1244)} touch={[110, 110]} picture={things.rubbish} />
    <Item name="xcq" at={spot(336, 1226)} touch={[140, 130]} picture={things.vacuum} />
    <Item name="yaoshi" at={spot(702, 1178)} touch={finger} picture={put(things.key, { x: 4, turn: -18 })} />

    <Zone name="connector1" at={spot(462, 1226)} size={[150, 190]} />
    <Zone name="connector2" {...atTheToilet} />
    <Zone name="connector3" at={spot(636, 730)} size={[230, 170]} />
    <Zone name="connector4" at={spot(226, 1150)} size={[260, 150]} />
    <Zone name="connector5" at={spot(119, 460)} size={[230, 300]} />
    <Zone name="connector6" at={spot(436, 660)} size={[190, 220]} />
    <Zone name="connector7" {...atTheToilet} />
    <Zone name="connector8" {...atTheTap} />
    <Zone name="connector9-1" {...atTheTap} />
    <Zone name="connector9-2" at={spot(80, 1210)} size={[160, 200]} />
    <Zone name="connector10-1" at={spot(276, 740)} size={[220, 900]} />
    <Zone name="connector10-2" at={spot(276, 540)} size={[190, 520]} />
    <Zone name="connector12" at={spot(588, 1050)} size={[110, 300]} />
    <Speaker name="girlSay" at={spot(262, 716)} figure="herself" />
    <Speaker name="nanSay" at={spot(660, 880)} figure="nanSP" widest={310} />
    <Speaker name="nanVerdict" at={spot(660, 880)} widest={310} />
  </Level>
);
export default level;

/**
 * No lists are given, so this shows the level as it is set up above, with the swamp in place and
 * her in 'panic'.
 */
export const cover = photo(level, { at: spot(375, 976), tall: 660 });

/**
 * Things visible at the start that the end picture must not show. Most lie over a clean version
 * that appears once they are gone; '#pzai2' has its successor in the show list instead. The dotted
 * name reaches a slot inside a figure.
 */
const dirt = ['swamp', '#cl-1', '#cl-2', '#zang', '#zna222', 'penshuiSP', '#mat2', '#shi', '#kezi', 'to', '#pzai2', 'herself.atomiser'];
/**
 * These are the items that start out visible. The others, such as the curtain and the bulb, are
 * hidden from the start and need no entry, but an item that loses its hidden flag has to be added.
 */
const used = ['tizi', 'saizi', 'x1', 'x2', 'x3', 'sh', 'lj', 'xcq', 'yaoshi'];
/**
 * Puts together the finished state without playing the steps, so it has to be kept in line with
 * them by hand. 'regalia' is a parent, and its one name brings in towels, garland, crown, doorman,
 * tie and glitter.
 */
export const end = photo(level, {
  at: spot(375, 966),
  tall: 680,
  hide: [...dirt, ...used],
  show: ['redCarpet', 'regalia', '#x4', '#x5', '#x6', '#pzai', '#lj2', '#xiangshui', '#men2', '#qiang2'],
  plays: { herself: 'proud', nanSP: 'aixin' },
});
