/*
 * Lays the level out as one tree of named nodes: an opening that fills the stage, then home above
 * the slant and her life below it, and two closing scenes. Most changes of state are prepared as
 * hidden nodes on the same spot as the visible ones, so a change is a swap and nothing has to be
 * moved. Items are dragged onto zones, and the names of both are what the solution and the tables
 * refer to, so a renamed node must be renamed there too. Order in the tree matters, as later nodes
 * lie over earlier ones. Both photos are taken from this same tree.
 */
import { Choice, Figure, Item, Level, Node, photo, pops, rocks, Stack, Subtitle, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { dot, effect, piece, put, shadow, thing } from 'art';
import * as people from './people';
import * as places from './places';
import * as things from './things';

/**
 * Scenery is painted in stage coordinates already, so it goes in at the origin; any other spot
 * would shift the slant.
 */
const corner = spot(0, 0);
/**
 * Shared by the subtitle and the node of that name, so the two can't drift apart.
 */
const upperCaption = spot(375, 236);
/**
 * Two figures of Gran stand here, one hidden; with one spot for both she doesn't jump when her
 * mood changes.
 */
const granAtFirst = spot(150, 1000);
/**
 * Four figures share this spot, two in each of the two groups for Gran at home.
 */
const granAtHome = spot(362, 772);
/**
 * The stove stands at y 786 and its top plate begins 138 higher, at 648, so a wok at 650 rests on
 * it. Moving the stove means moving this as well.
 */
const wok = spot(206, 650);
const table = spot(540, 768);
const dog = spot(672, 750);
/**
 * Shared by the growing storeys and the finished tower that takes their place.
 */
const towerFoot = spot(130, 1150);
/**
 * The hut and both states of its door are drawn around the same origin, so all of them need this
 * one spot.
 */
const door = spot(640, 1130);
/** On the pile of bricks. */
const handedOver = spot(620, 1176);

// Pictures that several nodes show.
const wage = { art: things.wage, name: 'wage' };
/**
 * Shown four times, once for the ground floor and once for each floor above it.
 */
const storey = { art: things.storey, name: 'storey' };
/**
 * Three boats show it at scales from 0.48 to 0.94.
 */
const mouseBoat = { art: things.mouseBoat, name: 'mouseBoat', density: 1 };
/**
 * Used on the building site and in both closing scenes.
 */
const tower = { art: things.tower, name: 'r5-5-2' };

/** A thing that lies there, and the one that is lifted in its place. */
const Gear = ({ item, still, art, hidden = true }: { item: string; still: string; art: string; hidden?: boolean }) => [
  <Node name={still} at={handedOver} picture={{ art, name: still }} components={[pops()]} hidden={hidden} />,
  <Item name={item} at={handedOver} picture={{ art, name: still }} touch={[140, 140]} opacity={0} hidden={hidden} />,
];

/** Its tail hangs down, or is turned to what is wished for. */
const Wish = ({ mark, tail = 0, ...zone }: Parameters<typeof Zone>[0] & { mark: readonly [number, number]; tail?: number }) => (
  <Zone {...zone}>
    <Node name="mark" at={mark} picture={{ art: things.wishMark(tail), name: `wishMark${tail}` }} components={[rocks(6, 0.7)]} />
  </Zone>
);

/**
 * There are two ways on from here: the flyer dragged onto the woman, or one of the two buttons.
 * The flyer's touch area runs from x 578 to 718 and the woman's zone from 336 to 576, so it
 * doesn't lie on its target from the start. The item itself draws only a dot, and the flyer seen
 * is a child that goes along with it. The buttons span 40 to 360 and 390 to 710; making them wider
 * than 350 would let them overlap.
 */
const opening = (
  <Node name="opening">
    <Node name="closeKitchen" at={corner} picture={scenery(places.closeKitchen, 0.65)} />
    <Figure name="granny" at={granAtFirst} rig={people.stubborn} animation="idle" />
    <Figure name="nainaishengqiSp" at={granAtFirst} rig={people.raging} animation="idle" hidden />
    <Figure name="jingyaSp" at={spot(456, 1000)} rig={people.startled} animation="idle" without={['chuandan']} />
    <Node name="riceJar" at={spot(322, 1140)} picture={shadow(110) + things.spoiltJar} />
    <Node name="taster" at={spot(450, 1146)} picture={things.taster} components={[rocks(3, 0.5)]} />
    <Figure name="worriedDog" at={spot(110, 1146)} rig={people.dog(0.85, 'scared')} animation="idle" />
    <Node name="brotherAtFirst" at={spot(604, 1140)} picture={shadow(80)}>
      <Figure name="brother" rig={people.demanding(0.78)} animation="idle" />
    </Node>
    <Item name="firstcdDrag" at={spot(648, 468)} turn={-7} touch={[140, 180]} picture={dot(0, 0, 4)}>
      <Node name="flyer" picture={things.flyer} />
    </Item>
    <Zone name="jarClickNode" at={spot(322, 1000)} size={[220, 280]} />
    <Zone name="womanFirstConnector" at={spot(456, 740)} size={[240, 580]} />
    <Node name="allBtn">
      <Choice name="leftBtn" at={spot(200, 1216)} size={[320, 108]} say="level3182.txt1" />
      <Choice name="rightBtn" at={spot(550, 1216)} size={[320, 108]} say="level3182.txt2" tone="blue" />
    </Node>
  </Node>
);

/**
 * Backgrounds come first, then furniture, then Gran, and the items and zones last. Old and new
 * versions of wok and table are pairs on one spot, the new one hidden. Gran has two groups:
 * `oldWomanSp`, and the hidden `oldWomanLeftSp`, which also holds the wish zones, so these come
 * and go with her. `oldWomanConnector` starts hidden even within it: it spans x 275 to 505, and so
 * overlaps the zones of pot and table as well as the spot of `leftMoney1`. `damiDrag` has no
 * picture and moves the node `dami` instead.
 */
const home = (
  <Node name="leftSceen1" hidden>
    <Node name="kitchen" at={corner} picture={scenery(places.kitchen, 0.7)} />
    <Node name="land2" at={corner} picture={scenery(places.marbleFloor, 0.45)} hidden />
    <Node name="wall2" at={corner} picture={scenery(places.goldWalls, 0.6)} hidden />
    <Node name="neighbour" at={spot(560, 490)} picture={people.neighbour} components={[pops()]} hidden />
    <Node name="stove" at={spot(206, 786)} picture={things.stove} />
    <Node name="pot1" at={wok} picture={things.oldWok} />
    <Node name="pot2" at={wok} picture={things.goldWok} components={[pops()]} hidden />
    <Node
      name="frying"
      at={spot(206, 596)}
      picture={effect('flame', { scale: 0.8, y: -30 }) + things.rawRice}
      components={[rocks(9, 0.2)]}
      hidden
    />
    <Node name="kitchenJar" at={spot(88, 822)} picture={things.smallJar} />
    <Node name="leftWoman" at={spot(672, 748)} picture={people.nanny} components={[pops()]} hidden />
    <Node name="man" at={spot(540, 738)}>
      <Figure name="manBreath" rig={people.demanding(0.68)} animation="idle" />
      <Figure name="liukoushuiSp" rig={people.poorly} animation="idle" hidden />
    </Node>
    <Node name="brotherAtHome" at={spot(540, 608)} />
    <Node name="table1" at={table} picture={things.oldTable} />
    <Node name="table2" at={table} picture={things.grandTable} components={[pops()]} hidden />
    <Node name="#r31" at={spot(540, 672)} picture={things.emptyPlate} />
    <Node name="#r4" at={spot(530, 672)} picture={things.feast} components={[pops()]} hidden />
    <Figure name="dog" at={dog} rig={people.dog(0.7, 'happy')} animation="idle" flip />

    <Node name="oldWomanSp">
      <Figure name="chaocai" at={granAtHome} rig={people.cook} animation="gougou" without={['jingya', 'gou', 'didi']} />
      <Figure name="chaocaiEnd" at={granAtHome} rig={people.laden} animation="idle" hidden />
    </Node>
    <Node name="oldWomanLeftSp" hidden>
      <Figure name="qiangqian1" at={granAtHome} rig={people.grasping} animation="gougou" />
      <Figure name="qiangqian2" at={granAtHome} rig={people.pampered} animation="idle" components={[pops()]} hidden />
      <Wish name="tableConnector" at={spot(535, 660)} size={[170, 260]} mark={[10, -64]} tail={180} />
      <Wish name="bgConnector" at={spot(375, 310)} size={[750, 220]} mark={[-240, -56]} />
      <Wish name="potConnector" at={spot(190, 660)} size={[200, 260]} mark={[10, 104]} />
      <Wish name="leftWomanConnector" at={spot(685, 650)} size={[130, 260]} mark={[4, 84]} />
      <Wish name="oldWomanConnector" at={spot(390, 590)} size={[230, 380]} mark={[74, 160]} tail={60} hidden />
    </Node>

    <Node name="dami" at={spot(88, 706)} picture={{ art: things.rawRice, name: 'rawRice' }} />
    <Item name="damiDrag" at={spot(104, 740)} size={[128, 170]} movesNode="dami" hidden />
    <Item name="inPot" at={spot(206, 602)} picture={things.friedRice} touch={[150, 150]} components={[pops()]} hidden />
    <Item name="liukoushuiDrag" at={spot(540, 608)} picture={people.limp} opacity={0} hidden />
    <Item name="rice" at={spot(540, 649)} picture={put(things.bowl(true), { scale: 0.8 })} touch={[130, 120]} hidden />
    <Item name="dogDie" at={spot(646, 706)} picture={people.dogOut} hidden />
    <Item name="leftMoney1" at={spot(444, 640)} picture={wage} touch={[130, 110]} hidden />
    <Zone name="inPotConnector" at={spot(216, 640)} size={[190, 220]} />
    <Zone name="riceConnector" at={spot(540, 640)} size={[210, 300]} />
    <Zone name="dogConnector" at={spot(676, 690)} size={[148, 200]} />
    <Zone name="oldWomanBeiConnector" at={spot(366, 590)} size={[220, 380]} />
  </Node>
);

/**
 * The upper floors are children of the ground floor at 62, 124 and 186 above it, one storey being
 * 62 high, so hiding the ground floor takes them along. All versions of the woman stand in
 * `womanAll` over one shadow. Among what she carries, `waimaibei` comes before the figures and so
 * lies behind her, while the rest comes after and lies in front. The things handed over all share
 * one spot, so only one should show at a time. `rightFly` is last because it has to cover the
 * whole site.
 */
const away = (
  <Node name="rightSceen1" hidden>
    <Node name="site" at={corner} picture={scenery(places.site, 0.65)} />
    <Node name="overseas" at={corner} picture={scenery(places.palms, 0.8)} hidden />
    <Node name="crane" at={spot(264, 1150)} picture={{ art: places.crane, density: 1 }} />
    <Node name="groundFloor" at={towerFoot} picture={storey}>
      {[1, 2, 3].map((floor) => (
        <Node name={`floors${floor}`} at={[0, floor * 62]} picture={storey} components={[pops()]} hidden />
      ))}
    </Node>
    <Node name="#r5-5-2" at={towerFoot} picture={tower} components={[pops()]} hidden />
    <Node name="hut" at={door} picture={things.hut} />
    <Node name="doorClose" at={door} picture={things.doorShut} opacity={0} />
    <Node name="doorOpen" at={door} picture={things.doorAjar} />
    <Node name="outPos" at={door} />
    <Node name="cone" at={spot(70, 1250)} picture={piece('trafficCone', { scale: 0.8 })} />
    <Figure name="baogongtou" at={spot(176, 1280)} rig={people.foreman} animation="idle" hidden />
    <Node name="womanAll" at={spot(396, 1272)} picture={shadow(76)}>
      <Node name="waimaibei" picture={people.kit.bag} hidden />
      <Figure name="woman0" rig={people.newcomer} animation="idle" />
      <Figure name="woman1" rig={people.worker} animation="idle" hidden />
      <Figure name="woman3" rig={people.student} animation="idle" hidden />
      <Figure name="woman4" rig={people.graduate} animation="idle" hidden />
      <Figure name="woman5" rig={people.boss} animation="idle" components={[pops()]} hidden />
      <Node name="chuandan" picture={people.kit.flyers} hidden />
      <Node name="toukui" picture={people.kit.helmet} hidden />
      <Node name="chan" picture={people.kit.spatula} hidden />
      <Node name="waimaibei2" picture={people.kit.cap} hidden />
    </Node>
    <Node name="bricks" at={spot(620, 1280)} picture={things.bricks} />
    <Gear item="clothDrag" still="cloth0" art={things.workClothes} hidden={false} />
    <Gear item="cloth1Drag" still="cloth1" art={things.workClothes} />
    <Gear item="chuandanDrag" still="chuandan0" art={things.leaflets} />
    <Gear item="toukuiDrag" still="toukui0" art={things.hardHat} />
    <Gear item="guochanDrag" still="guochan0" art={things.spatula} />
    <Gear item="waimaiDrag" still="waimai0" art={things.deliveryBag} />
    <Item name="qianDrag" at={handedOver} picture={wage} touch={[150, 130]} hidden />
    <Item name="qian2Drag" at={handedOver} picture={wage} touch={[150, 130]} hidden />
    <Item name="acceptDrag" at={handedOver} picture={things.admission} hidden />
    <Item name="offerDrag" at={handedOver} picture={things.offer} hidden />
    <Zone name="womanConnector" at={spot(396, 1080)} size={[240, 420]} />
    <Node name="rightFly" hidden>
      <Node name="#bj7" at={corner} picture={scenery(places.flight, 0.4)} />
      <Node name="#feiji" at={spot(375, 1110)} turn={7} picture={{ art: people.airborne, density: 1.1 }} />
    </Node>
  </Node>
);

/**
 * Home follows away, and the strip goes over both with its zIndex. Its spot and turn restate the
 * slant from the places: at x 375 the cut lies at 858 - 48.75 = 809.25, and a slope of 0.13 is an
 * angle of about 7.4 degrees. The closing scenes come after all this because their scenery fills
 * the stage and must hide it. In `toSceenEnd` the boats are listed from far to near, growing in
 * scale and lying lower, so that a nearer one overlaps those behind.
 */
const level = (
  <Level name="LevelRaver31_3182" front={<Subtitle edges={{}} at={upperCaption} />}>
    <Node name="upperCaption" at={upperCaption} />
    <Node name="lowerCaption" at={spot(375, 780)} />
    {/* Below everything, for a thing that lies on them takes the finger first. */}
    <Zone name="womanClickNode" at={spot(456, 660)} size={[200, 420]} />
    <Zone name="manClickNode" at={spot(622, 990)} size={[170, 280]} />
    {opening}
    {away}
    {home}
    <Node name="xian" zIndex={100} at={spot(375, 809)} turn={7.4} picture={places.airmail} hidden />
    <Stack name="moneyOneTouchNode" piece={things.wage} count={0} hidden />

    <Node name="toSceenEnd" hidden>
      <Node name="strait" at={corner} picture={scenery(places.strait, 0.5)} />
      <Figure name="oldWomanEndSp" at={spot(160, 744)} rig={people.searching} animation="idle" />
      <Node name="herWork" at={spot(650, 712)} scale={1.1} picture={tower} />
      <Figure name="dogAbroad" at={spot(250, 1060)} rig={people.dogAbroad} animation="idle" />
      <Node name="hisBowl" at={spot(110, 1020)} picture={things.bowl(false) + thing('drumstick', { size: 76, y: -44 })} />
      <Figure name="freeWoman" at={spot(500, 1050)} rig={people.free} animation="idle" />
      <Node name="cooker" at={spot(664, 1070)} picture={things.cooker} />
      <Node name="lastBoat" at={spot(674, 1222)} scale={0.48} picture={mouseBoat} components={[rocks(6, 1)]} />
      <Node name="nextBoat" at={spot(544, 1250)} scale={0.64} picture={mouseBoat} components={[rocks(5, 1.2)]} />
      <Node name="firstBoat" at={spot(330, 1272)} scale={0.94} picture={mouseBoat} components={[rocks(4, 1.4)]} />
    </Node>
    <Node name="endSceenFail" hidden>
      <Node name="siteGate" at={corner} picture={scenery(places.siteGate, 0.45)} />
      <Node name="herTower" at={spot(590, 800)} scale={1.3} picture={tower} />
      <Node name="onlookers" at={spot(80, 846)} picture={{ art: people.onlookers, density: 1 }} />
      <Figure name="shamed" at={spot(600, 1250)} rig={people.shamed} animation="idle" />
      <Figure name="denouncing" at={spot(160, 1250)} rig={people.denouncing} animation="idle" />
    </Node>
  </Level>
);
export default level;

/**
 * Nothing is shown or hidden for this one, so it catches the level as it starts; a change to the
 * opening changes the cover too.
 */
export const cover = photo(level, { at: spot(375, 750), tall: 688 });
/** The win popup's little stage is wide and low: there all stand closer together. */
export const end = photo(level, {
  at: spot(375, 856),
  tall: 688,
  hide: ['opening', 'oldWomanEndSp.gou'],
  show: ['toSceenEnd'],
  scaled: { oldWomanEndSp: [0.62, 0.62], freeWoman: [0.8, 0.8], firstBoat: [0.64, 0.64], nextBoat: [0.54, 0.54] },
  moved: { oldWomanEndSp: [30, -54], firstBoat: [0, 126], nextBoat: [0, 100], lastBoat: [0, 76] },
});
