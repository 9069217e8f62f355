/*
 * Lays out a level as a tree of named nodes: a quay that is in view from the start, and two houses
 * that start hidden. Things that change have several versions at or near one place, and the later
 * ones start hidden, so the story moves on by showing and hiding nodes. Draggable items and stacks
 * are meant for the zones whose names end in Connector, and the solution addresses both by name.
 * The finished tree is also photographed twice, once as it starts and once with lists of names
 * that put it into its last state.
 */
import {
  breathes,
  Figure,
  Head,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Stack,
  Subtitle,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { animalRig, bold, effect, shadow, thing } from 'art';
import * as elder from './elder';
import * as people from './people';
import * as places from './places';
import * as things from './things';

/**
 * A position in node coordinates, where y grows upwards: going down the page means subtracting.
 * The drawings count y the other way, downwards.
 */
type Place = readonly [x: number, y: number];
/**
 * One width and height for both snapshots. The photo corners, the middle of a snapshot and the
 * size of its drop zone are all worked out from this pair.
 */
const [wide, tall] = places.snapshot;
/** Upper left corners of the two snapshots. */
const upper = spot(20, 246);
/**
 * Each of the two corners serves twice, for the mounted picture and, through middleOf, for the
 * drop zone over it. Moving a snapshot therefore takes its zone along, but the furniture and
 * figures in front of it have spots of their own and stay where they are.
 */
const lower = spot(40, 790);
/**
 * Shared by the subtitle in front of the level and by the node of the same name, so that the two
 * cannot drift apart.
 */
const upperCaption = spot(375, 230);
/**
 * Zones are placed by their middle but snapshots by their upper left corner. Half the width is
 * added and half the height subtracted: for a snapshot of 400 by 300 the middle of [0, 0] would be
 * [200, -150].
 */
const middleOf = ([x, y]: Place): Place => [x + wide / 2, y - tall / 2];

/**
 * Gives the house pictures and the scullery one common density, so that it can be changed for all
 * six in one place.
 */
const soft = (art: string) => ({ art, density: 0.9 });
/**
 * One picture for both hearts of the farm, which differ just in their place and in the sign of
 * their turn, 14 and -14.
 */
const heart = { art: thing('heart', { size: 46 }), name: 'heart' };

/** What holds a snapshot on the page. */
const Mounted = ({ at, children }: { at: Place; children?: unknown }) => (
  <Node name="snapshot" at={at} picture={{ art: places.mount, name: 'mount', density: 0.8 }}>
    {children}
    {[
      [0, 0],
      [wide, 0],
      [wide, -tall],
      [0, -tall],
    ].map(([x, y], i) => (
      <Node name="corner" at={[x, y]} turn={-90 * i} picture={{ art: places.photoCorner, name: 'photoCorner' }} />
    ))}
  </Node>
);

/**
 * Whatever is passed besides the name and the rigs goes to the outer node, so a single hidden or
 * pops() acts on both children together. The inner names are built from the outer one: child1
 * holds child1Boy and child1Girl. The first rig is the boy's, the second the girl's.
 */
const Twins = ({ name, rigs, ...props }: { name: string; rigs: typeof elder.frogs } & Parameters<typeof Node>[0]) => (
  <Node name={name} {...props}>
    <Figure name={`${name}Boy`} at={[-52, 0]} rig={rigs[0]} animation="idle" />
    <Figure name={`${name}Girl`} at={[48, -10]} rig={rigs[1]} animation="idle" />
  </Node>
);

/**
 * The one scene without hidden, hence the one the level opens with. The favourite lies inside a
 * masked box that stands on the same spot as the balcony, and the balcony comes after her in the
 * list, so that it lies in front. The bride and the picture of her leaving also share a spot,
 * which lets one replace the other without a jump. The suitcase is the item to drag here, and its
 * target is the zone over her, woman1Connector.
 */
const quay = (
  <Node name="sceen1">
    <Node name="quay" at={spot(0, 0)} picture={scenery(places.quay, 0.75)} />
    <Node name="boat" at={spot(566, 496)} picture={things.weddingBoat} scale={0.8} components={[rocks(2, 1.3)]} />
    <Node name="upstairs" at={spot(176, 600)} size={[400, 420]} anchor={[0.5, 0]} components={[{ type: 'Mask' }]}>
      <Figure name="favourite" at={[0, -30]} rig={people.lounging} animation="idle" />
    </Node>
    <Node name="balcony" at={spot(176, 600)} picture={places.balcony} />
    <Figure name="s1Older" at={spot(178, 1164)} rig={people.bargaining} animation="idle" />
    <Zone name="envelopes" at={spot(140, 936)} size={[160, 140]} />
    <Item name="woman1Breath" at={spot(526, 1204)} size={[230, 580]} anchor={[0.5, 0]}>
      <Figure name="reluctantBride" rig={elder.dismayed} animation="idle" />
    </Item>
    <Node name="#r18" at={spot(526, 1204)} picture={elder.leaving} hidden />
    <Node name="washingUp" at={spot(668, 1296)} picture={things.washingUp} components={[rocks(1, 0.9)]} />
    <Item name="xiang" at={spot(346, 1204)} picture={shadow(96, 0, 64) + things.suitcase} />
    <Zone name="woman1Connector" at={spot(546, 930)} size={[290, 600]} />
  </Node>
);

/**
 * Goes through three states: old, loud and sealed. The old and loud furniture sits together under
 * belongings, so it can vanish with one node, while the sealed pieces stand outside that group and
 * can be shown without it. The five envelopes match the five zones they are spent on. Two of these
 * lie exactly on top of each other over the sister, the second one hidden, so that the same place
 * can take a second envelope. The policeman is both hidden and at opacity 0: showing him is not
 * enough, he has to be faded in too.
 */
const mothersHouse = (
  <Node name="sceen2" hidden>
    <Mounted at={upper}>
      <Node name="leftHouse1" picture={soft(places.parlour)} />
      <Node name="leftHouse2" picture={soft(places.loudParlour)} hidden />
      <Node name="leftHouse3" picture={soft(places.sealedDoor)} hidden>
        <Node name="seal" at={[170, -200]} picture={bold(things.seal, 2)} />
      </Node>
    </Mounted>
    <Node name="belongings">
      <Zone name="parlourWindow" at={spot(325, 414)} size={[180, 170]} />
      <Node name="leftSofa1" at={spot(318, 650)} picture={things.oldSofa} />
      <Node name="leftSofa2" at={spot(318, 650)} picture={things.loudSofa} components={[pops()]} hidden />
      <Node name="leftTable1" at={spot(300, 716)} picture={things.oldTable} />
      <Node name="leftTable2" at={spot(300, 716)} picture={things.loudTable} components={[pops()]} hidden />
    </Node>
    <Node name="leftTable3" at={spot(278, 720)} picture={things.sealedBox} hidden />
    <Node name="sealedSofa" at={spot(272, 634)} picture={things.sealedSofa} components={[pops()]} hidden />
    <Node name="sealedFur" at={spot(276, 470)} picture={things.sealedFur} components={[pops()]} hidden />
    <Node name="tins" at={spot(616, 724)} picture={things.tins} components={[pops()]} hidden />
    <Node name="prison" at={spot(522, 732)} turn={-2} picture={soft(places.scullery)} components={[pops()]} hidden>
      <Figure name="jailedSister" at={[-88, 10]} rig={people.convicts[0]} animation="idle" />
      <Figure name="jailedHusband" at={[88, 10]} rig={people.convicts[1]} animation="idle" />
      <Node name="bars" picture={things.behindBars} />
    </Node>
    <Figure name="sentry" at={spot(124, 724)} rig={people.sentry} animation="idle" components={[pops()]} hidden />
    <Node name="leftWoman2" at={spot(484, 722)}>
      <Node name="sister" components={[breathes()]}>
        <Node name="leftWomanCloth1" picture={people.sistersLooks.pyjamas} />
        <Node name="leftWomanCloth2" picture={people.sistersLooks.dress} hidden />
        <Node name="leftWomanHair1" picture={people.sistersLooks.bun}>
          <Head name="leftWomanHead1" of={people.sister} />
        </Node>
        <Node name="leftWomanHair2" picture={people.sistersLooks.beehive} hidden>
          <Head name="leftWomanHead2" of={people.sister} look={people.styled} />
        </Node>
      </Node>
    </Node>
    <Figure name="leftMan1" at={spot(630, 726)} rig={people.salesman} animation="idle" hidden />
    <Node name="policeMan" at={spot(456, 726)} opacity={0} hidden>
      <Figure name="policeBreath" rig={people.policeman} animation="idle" />
      <Node name="policeAnim" picture={people.sealing} hidden>
        <Node name="#r8-2" at={[people.shoulder[0], -people.shoulder[1]]} picture={people.sealingArm} />
      </Node>
    </Node>
    <Item name="leftOlder" at={spot(140, 722)} size={[180, 330]} anchor={[0.5, 0]} locked>
      <Node name="olderInFunds">
        <Figure name="older1" rig={people.greedy} animation="idle" />
        <Figure name="older2" rig={people.inFur} animation="idle" components={[pops()]} hidden />
      </Node>
      <Figure name="older3" rig={people.penniless} animation="idle" hidden />
    </Item>
    <Stack name="moneyOneTouchNode" at={spot(368, 730)} size={[140, 110]} piece={things.envelope} count={5} locked hidden />
    <Zone name="leftHouseConnector" at={middleOf(upper)} size={places.snapshot} />
    <Zone name="leftOlderConnector" at={spot(136, 550)} size={[190, 360]} />
    <Zone name="leftWoman21Connector" at={spot(490, 540)} size={[170, 380]} />
    <Zone name="leftWoman22Connector" at={spot(490, 540)} size={[170, 380]} hidden />
    <Zone name="leftMan1Connector" at={spot(560, 530)} size={[310, 400]} hidden />
  </Node>
);

/**
 * Used for the standing wife and for the figure of her at work, so that one can take over from the
 * other on the same spot.
 */
const her = spot(498, 1262);
/**
 * Where the twins stand in all three of their outfits, and where the figure of their volley takes
 * their place.
 */
const children = spot(336, 1256);
/**
 * Built like the house above, with poor and rich versions on the same or nearly the same spot. The
 * six notes match six targets: table, wall, bed, man, woman and children. The wall is a plain node
 * without a size, the others are zones. The wife wears one of three heads, which are children of
 * her hair, so changing her mood means hiding one and showing another. Her working figure is not
 * hidden but has opacity 0. The tools have touch areas of their own, because the broom and the
 * spatula are too thin to grab by their outline.
 */
const duckFarm = (
  <Node name="sceen3" hidden>
    <Mounted at={lower}>
      <Node name="rightHouse1" picture={soft(places.shack)} />
      <Node name="rightHouse2" picture={soft(places.farmhouse)} hidden />
    </Mounted>
    <Node name="rightBed0" at={spot(170, 1176)} picture={things.straw} />
    <Node name="rightBed" at={spot(176, 1176)} picture={things.bed} components={[pops()]} hidden />
    <Figure
      name="duck"
      at={spot(92, 1104)}
      rig={animalRig('duck', { face: 'smug', names: { idle: 'idle' }, scale: 0.55 })}
      animation="idle"
    />
    <Node name="rightTable1" at={spot(156, 1280)} picture={things.wonkyTable}>
      <Zone name="bricks" at={[66, 16]} size={[70, 60]} />
    </Node>
    <Node name="rightTable2" at={spot(156, 1282)} picture={things.table} components={[pops()]} hidden />
    <Node name="#cai" at={spot(156, 1198)} picture={things.meal} components={[pops()]} hidden />
    <Node name="duckling" at={spot(672, 1262)} picture={things.duckling} components={[pops()]} hidden />
    <Node name="laji" at={spot(640, 1252)} picture={things.rubbish} scale={0.75} />
    <Node name="childAll" at={children}>
      <Twins name="child1" rigs={elder.shivering} components={[rocks(1, 0.07)]} />
      <Twins name="child2" rigs={elder.snug} components={[pops()]} hidden />
      <Twins name="child3" rigs={elder.frogs} components={[pops()]} hidden />
    </Node>
    <Node name="rightMan" at={spot(638, 1256)} hidden>
      <Figure name="rightManCloth1" rig={elder.suitor} animation="idle" />
      <Figure name="rightManCloth2" rig={elder.gentleman} animation="idle" components={[pops()]} hidden />
    </Node>
    <Node name="rightWoman1" at={her} picture={elder.wifesLooks.hair} components={[breathes()]}>
      <Node name="rightWomanCloth1" picture={elder.wifesLooks.apron} />
      <Node name="rightWomanCloth2" picture={elder.wifesLooks.dress} hidden />
      <Head name="#r12-1" of={elder.wife} look={{ face: 'neutral', brows: 'sad' }} />
      <Head name="rightWomanFace" of={elder.wife} look={{ face: 'happy' }} hidden />
      <Head name="#r13-1" of={elder.wife} look={{ face: 'smug' }} hidden />
    </Node>
    <Node name="womanAllAnim" at={her} opacity={0}>
      <Figure name="rightWomanSp" rig={elder.atWork} />
    </Node>
    <Node name="rightXin1" at={spot(570, 890)} turn={14} picture={heart} hidden />
    <Node name="rightXin2" at={spot(606, 856)} turn={-14} picture={heart} hidden />
    <Item name="saoba" at={spot(684, 1100)} turn={-4} picture={things.broom} touch={[110, 250]} />
    <Item name="chan" at={spot(340, 920)} picture={things.spatula} touch={[110, 140]} />
    <Item name="maoxian" at={spot(180, 1070)} picture={things.yarn} touch={[110, 110]} />

    <Node name="oldWomanEnd" at={spot(136, 1284)} components={[{ type: 'ToolShake', rad1: 4, rad2: -4, duration: 0.08 }]} hidden>
      <Figure name="demanding" rig={people.demanding} animation="idle" />
      <Node name="beida" picture={people.pelted} hidden />
      <Node name="shengqiEnd" at={[96, 350]} picture={effect('anger', { scale: 0.7 })} hidden />
      <Node name="xingxing" at={[10, 366]} picture={elder.seeingStars} hidden />
      <Node name="jidan" at={[50, 200]} picture={effect('impact', { scale: 0.5 })} opacity={0} hidden />
    </Node>
    <Figure name="childSp" at={children} rig={elder.volley} animation="animation" hidden />
    <Node name="dan" at={spot(390, 1040)} turn={70} picture={thing('egg', { size: 46 })} hidden />

    <Stack name="moneyTwoTouchNode" at={spot(640, 1250)} size={[140, 110]} piece={things.note} count={6} rise={6} locked hidden />
    <Zone name="rightHouseConnector" at={middleOf(lower)} size={places.snapshot} />
    <Node name="rightWall" at={spot(300, 880)} />
    <Zone name="rightTableConnector" at={spot(150, 1232)} size={[200, 110]} />
    <Zone name="rightBedConnector" at={spot(150, 1110)} size={[220, 134]} />
    <Zone name="childConnector" at={spot(346, 1160)} size={[180, 220]} />
    <Zone name="rightWomanConnector" at={spot(506, 1090)} size={[150, 380]} />
    <Zone name="rightManConnector" at={spot(656, 1080)} size={[148, 360]} />
  </Node>
);

/**
 * The album comes first and so lies behind the scenes. Speakers find their figure by name. For a
 * head that is the name of the head with Face added and without the leading #, as in r12-1Face.
 * The wife's bubble lists two such faces, since either head may be the visible one while she
 * talks. moneyStart stands at 820, further right than everything else here.
 */
const level = (
  <Level name="LevelRaver31_3168" front={<Subtitle edges={{}} at={upperCaption} />}>
    <Node name="album" at={spot(0, 0)} picture={scenery(places.album, 0.5)} hidden />
    {quay}
    {mothersHouse}
    {duckFarm}
    <Node name="upperCaption" at={upperCaption} />
    <Node name="lowerCaption" at={spot(375, 778)} />
    <Node name="moneyStart" at={spot(820, 900)} />
    <Speaker name="s1Woman1Say" at={spot(520, 626)} figure="reluctantBride" leans="left" />
    <Speaker name="s1OlderSay" at={spot(220, 676)} figure="s1Older" leans="right" />
    <Speaker name="s1SisterSay" at={spot(190, 440)} figure="favourite" hangs />
    <Speaker name="rightWomanSay" at={spot(498, 904)} figure={['r12-1Face', 'rightWomanFaceFace']} leans="left" />
    <Speaker name="rightManSay" at={spot(632, 896)} figure="rightManCloth1" />
  </Level>
);
export default level;

/**
 * Takes the level as it is written, without lists, so it shows the quay. Changing what is hidden
 * at the start changes this picture too.
 */
export const cover = photo(level, { at: spot(375, 880), tall: 540 });
/**
 * Brings the tree into its last state by name. A node inside a hidden parent needs both names in
 * the list: rightManCloth2 would stay out of sight without rightMan, and beida without
 * oldWomanEnd. First versions that would show beside their successors are hidden, such as #r12-1
 * when #r13-1 appears. Renaming a node above means renaming it here as well. The egg is moved by
 * [-120, 20] from its resting place, so that it is seen in flight.
 */
export const end = photo(level, {
  at: spot(385, 1044),
  tall: 520,
  hide: [
    'sceen1',
    'rightBed0',
    'rightTable1',
    'laji',
    'childAll',
    'rightManCloth1',
    'rightWomanCloth1',
    '#r12-1',
    'saoba',
    'chan',
    'maoxian',
    'demanding',
  ],
  show: [
    'album',
    'sceen3',
    'rightHouse2',
    'rightBed',
    'rightTable2',
    '#cai',
    'rightMan',
    'rightManCloth2',
    'rightWomanCloth2',
    '#r13-1',
    'rightXin1',
    'rightXin2',
    'oldWomanEnd',
    'beida',
    'xingxing',
    'childSp',
    'dan',
  ],
  moved: { dan: [-120, 20] },
});
