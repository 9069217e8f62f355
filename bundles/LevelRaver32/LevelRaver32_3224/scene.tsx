import { breathes, Figure, Item, Level, Meter, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as family from './family';
import * as money from './money';
import * as room from './room';

const cupboard = spot(104, 362);
const casement = spot(322, 372);
const lamp = spot(512, 250);
const crack = spot(508, 474);
const threshold = spot(668, 732);
const lintel = spot(638, 364);
const machine = spot(104, 748);
const bed = spot(346, 1004);
const seat = spot(346, 1028);
const chest = spot(346, 950);
const pile = { at: spot(372, 1196), size: [210, 110] } as const;
const wads = Array.from({ length: 10 }, (_, i) => `wad${i + 1}`);

// Pictures that several nodes show.
const plunger = { art: room.plunger, name: 'plunger' };
const wad = { art: money.wad, name: 'wad' };
const heap = { art: money.heap, name: 'heap' };
const stack = { art: money.bundles(1, 1, 1), name: 'stack' };

const takings = <Meter name="numProgress" label="oneNum" mark="coin" width={310} edges={{ left: 210, bottom: -14 }} />;

const level = (
  <Level name="LevelRaver32_3224" place={room.bedsit} front={takings}>
    <Node name="cabinet" at={cupboard} picture={room.cupboard} />
    <Node name="cabinetOpen" at={cupboard} picture={room.openCupboard} hidden>
      <Node name="cabinetMoney" picture={room.cupboardMoney} />
    </Node>
    <Node name="windowClose" at={casement} picture={room.shutWindow} />
    <Node name="windowOpen" at={casement} picture={room.openWindow} hidden />
    <Node name="cord" at={lamp} picture={room.cord} />
    <Node name="lightTop" at={lamp} picture={room.lamp} components={[rocks(3, 1.3)]} />
    <Node name="lightDown" at={lamp} picture={room.tippedLamp} components={[rocks(6, 0.6)]} hidden />
    <Node name="nails" at={spot(104, 528)} picture={room.nails} />
    <Node name="saving" at={spot(322, 546)} picture={room.sampler} />
    <Node name="crack" at={crack} picture={room.crack} />
    <Node name="wallOpen" at={crack} picture={room.hole} hidden />
    <Node name="wallMoney" at={spot(508, 516)} picture={stack} components={[pops()]} hidden />

    <Node name="smallRoom" at={threshold} picture={room.smallRoom} />
    <Node name="wetNote" at={spot(672, 644)} picture={money.note(0, 0, -40)} />
    <Node name="matongSai1" at={spot(668, 646)} picture={plunger} hidden />
    <Node name="mtWater" at={spot(668, 642)} picture={room.fountain} hidden>
      <Node name="mtMoney" at={[0, 100]} picture={stack} components={[rocks(8, 0.3)]} />
    </Node>
    <Node name="door" at={threshold} picture={room.door} />
    <Node name="looRolls" at={spot(712, 370)} picture={room.looRolls} />
    <Node name="matongSai0" at={lintel} picture={plunger} />

    <Node name="xiyiji1" at={machine} picture={room.washing.shut} />
    <Node name="xiyiji2" at={machine} picture={room.washing.foaming} hidden />
    <Node name="xiyiji3" at={machine} picture={room.washing.spilling} hidden />
    <Node name="xiyiji4" at={machine} picture={room.washing.empty} hidden />
    <Node name="gold" at={spot(0, 0)} picture={scenery(room.gold, 0.5)} hidden />

    {/* Her throne grows from both sides to the top. */}
    {wads.map((name, i) => (
      <Node
        name={name}
        at={spot(346, 846)}
        turn={(i % 2 ? -1 : 1) * (81 - Math.floor(i / 2) * 18)}
        scale={0.92}
        picture={wad}
        components={[pops()]}
        hidden
      />
    ))}
    <Node name="bed" at={bed} picture={room.bed} />
    <Figure name="grandmaSp" at={seat} rig={family.grandma} animation="animation" without={['shades', 'footLeft', 'footRight']} />
    <Node name="cardigan" at={spot(346, 1004)} picture={family.cardigan} components={[breathes()]} />
    <Node name="grandmaCloth" at={spot(346, 1004)} picture={family.lining} hidden />
    <Node name="legs" at={seat} picture={family.legs} />
    <Node name="bling" at={spot(346, 872)} picture={family.chain} components={[pops()]} hidden />
    <Node name="grandmaMoney1" at={spot(256, 1108)} picture={stack} />
    <Node name="grandmaMoney2" at={spot(436, 1108)} picture={stack} />
    <Node name="grandmaMoney3" at={spot(346, 1110)} picture={stack} />
    <Node name="beizi" at={bed} picture={room.quilt} />
    <Node name="fortune" at={spot(346, 1112)} picture={heap} scale={1.2} components={[pops()]} hidden />
    <Node name="footboard" at={bed} picture={room.footboard} />

    <Node name="cushion" at={spot(94, 976)} picture={room.cushion} />
    <Node name="dogMoney" at={spot(72, 972)} picture={money.bundles(1, 1)} />
    <Figure name="dog" at={spot(98, 970)} rig={family.dog} animation="animation" />
    <Node name="stand" at={spot(130, 1196)} picture={room.stand}>
      <Node name="tvMoney" at={[-64, 0]} picture={stack} />
      <Node name="tv" at={[-30, -2]} picture={room.television} />
    </Node>

    <Node name="manShadow" at={spot(640, 1206)} picture={shadow(80) + shadow(50, -64, 66)} />
    <Figure name="manSp" at={spot(640, 1206)} rig={family.son} animation="animation" />
    <Figure name="girlWaiting" at={spot(576, 1272)} rig={family.waiting} animation="animation" />
    <Figure name="girlCheering" at={spot(576, 1272)} rig={family.graduating} animation="animation" hidden />
    <Node name="qianDui" at={spot(372, 1240)} picture={heap} hidden />

    <Zone name="cabinetClickNode" at={cupboard} size={[160, 180]} />
    <Zone name="cabinetMoneyClickNode" at={cupboard} size={[160, 180]} hidden />
    <Zone name="windowClickNode" at={casement} size={[210, 200]} />
    <Zone name="lighTouchNode" at={spot(512, 296)} size={[140, 120]} />
    <Zone name="wallConnector" at={crack} size={[170, 190]} />
    <Zone name="wallMoneyClickNode" at={crack} size={[140, 140]} hidden />
    <Zone name="doorTouchNode" at={spot(668, 556)} size={[136, 350]} />
    <Zone name="matongConnector" at={spot(668, 566)} size={[152, 340]} />
    <Zone name="mtMoneyClickNode" at={spot(668, 576)} size={[136, 302]} hidden />
    <Zone name="xyjClickNode" at={spot(104, 660)} size={[150, 170]} />
    <Zone name="xyjMoneyClickNode" at={spot(104, 680)} size={[160, 180]} hidden />
    <Zone name="beiziTouchNode" at={spot(346, 1026)} size={[300, 236]} />
    <Zone name="beiziMoneyClickNode" at={spot(346, 1064)} size={[290, 120]} hidden />
    <Zone name="grandmaClothTouchNode" at={chest} size={[220, 170]} hidden />
    <Zone name="grandmaClothMoneyClickNode" at={chest} size={[200, 140]} hidden />
    <Zone name="dogTouchNode" at={spot(100, 920)} size={[150, 130]} />
    <Zone name="dogMoneyClickNode" at={spot(84, 940)} size={[120, 110]} hidden />
    <Zone name="tvTouchNode" at={spot(100, 1136)} size={[160, 130]} />
    <Zone name="tvMoneyClickNode" at={spot(76, 1150)} size={[110, 120]} hidden />
    <Zone name="lightMoneyClickNode" {...pile} hidden />
    <Zone name="windowMoneyClickNode" {...pile} hidden />

    <Item name="matongSai" at={lintel} picture={plunger} touch={[92, 150]} touchAt={[0, 66]} opacity={0} />
    <Item name="chuizi" at={spot(104, 514)} size={[140, 90]}>
      <Node name="swing" at={[50, 0]} turn={84} scale={0.84} picture={room.hammer} />
    </Item>

    <Figure name="lightMoneyRain" at={spot(512, 320)} rig={money.rain(-156, 900, 240)} animation="animation" hidden />
    <Figure name="windowMoneyRain" at={casement} rig={money.rain(34, 850, 300)} animation="animation" hidden />
    <Figure name="lastRain" at={spot(375, 200)} rig={money.rain(0, 1100, 1000, 18, 2.6)} animation="animation" hidden />
    <Speaker name="manSay" at={spot(650, 776)} figure="manSp" leans="right" />
    <Speaker name="womanSay" at={spot(346, 690)} figure="grandmaSp" widest={300} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 920), tall: 620, show: wads.slice(0, 2) });

const taken = [
  'dogMoney',
  'tvMoney',
  'grandmaMoney1',
  'grandmaMoney2',
  'grandmaMoney3',
  'cardigan',
  'beizi',
  'wetNote',
  'matongSai0',
  'chuizi',
  'door',
];
export const end = photo(level, {
  at: spot(375, 930),
  tall: 688,
  hide: [...taken, 'girlWaiting'],
  show: [...wads, 'gold', 'bling', 'grandmaSp.shades', 'girlCheering', 'xiyiji4', 'fortune'],
  plays: { grandmaSp: 'rich', manSp: 'stunned' },
});
