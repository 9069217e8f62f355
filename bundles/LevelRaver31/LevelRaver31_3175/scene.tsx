import { appears, breathes, Figure, Item, Level, Node, photo, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { shadow } from 'art';
import * as chamber from './chamber';
import * as party from './party';
import * as things from './things';

const threshold = spot(136, 704);
const gate = spot(590, 584);
const bed = spot(392, 950);
const bride = spot(378, 968);
const matchmaker = spot(120, 1060);
const table = spot(622, 1124);
const hole = spot(98, 1250);
const besideTheHole = spot(236, 1268);

const rottenLeaf = { art: chamber.rottenLeaf, name: 'rottenLeaf' };
const ironLeaf = { art: chamber.ironLeaf, name: 'ironLeaf' };
const peanuts = { art: things.peanuts, name: 'peanutDish' };
const confetti = { art: things.confetti, name: 'paperShower' };
const Flame = ({ at }: { at: readonly [number, number] }) => (
  <Node name="flame" at={at} picture={{ art: things.flame, name: 'candleFlame' }} components={[breathes(1.18, 0.16)]} />
);
/** He has forced the door so far open. */
const ajar = 0.42;

const level = (
  <Level name="LevelRaver31_3175">
    <Node name="bj1" at={spot(0, 0)} picture={scenery(chamber.mudWalls, 0.8)} />
    <Node name="bj2" at={spot(0, 0)} picture={scenery(chamber.lacquerWalls, 0.8)} hidden />
    <Node name="#XQ1" at={spot(362, 400)} picture={chamber.wallSign} {...appears} />
    <Node name="gloom" at={spot(0, 0)} picture={scenery(chamber.gloom, 0.15)} />

    <Node name="garden" at={gate} picture={chamber.garden}>
      <Node name="farGroom" at={[10, -108]}>
        <Node name="sedanChair" at={[52, 14]} picture={party.sedanChair} />
        <Figure name="waitingGroom" at={[-34, 0]} rig={party.waitingGroom} animation="idle" />
      </Node>
    </Node>
    <Node name="gongMen1" at={gate} picture={chamber.crumblingGate} />
    <Node name="gongMen2" at={gate} picture={chamber.gildedGate} hidden />
    <Node name="threePeople" at={spot(596, 700)} {...appears}>
      <Node name="leftBearer" at={[-76, 14]} picture={party.bearer('topknot')} components={[rocks(5, 0.1)]} />
      <Node name="rightBearer" at={[84, 14]} picture={party.bearer('bald')} components={[rocks(5, 0.12)]} />
      <Figure name="fleeingGroom" rig={party.fleeingGroom} animation="idle" />
    </Node>

    <Node name="doorway" at={threshold} picture={chamber.doorway}>
      <Node name="doors">
        <Node name="door11" at={[-112, 0]} scale={[ajar, 1]} picture={rottenLeaf} />
        <Node name="door12" at={[112, 0]} scale={[-ajar, 1]} picture={rottenLeaf} />
        <Node name="door21" at={[-112, 0]} scale={[ajar, 1]} picture={ironLeaf} hidden />
        <Node name="door22" at={[112, 0]} scale={[-ajar, 1]} picture={ironLeaf} hidden />
      </Node>
      <Node name="doorFrame" picture={chamber.doorFrame} />
      <Figure name="laoshuTufeiSp" at={[-4, 4]} rig={party.bandit} animation="knock" />
      <Node name="bolt" at={[0, 140]} picture={chamber.bolt} />
      <Node name="ironBolt" at={[0, 140]} picture={chamber.ironBolt} {...appears} />
    </Node>

    <Node name="bed1" at={bed} picture={things.strawBed} />
    <Node name="bed2" at={bed} picture={things.weddingBed} {...appears} />
    <Node name="xinlangEnd" at={spot(572, 1040)} picture={shadow(70)} {...appears}>
      <Figure name="groom" rig={party.happyGroom} animation="idle" />
    </Node>
    <Figure name="woman1Sp" at={bride} rig={party.poorBride} animation="idle" />
    <Figure name="woman2Sp" at={bride} rig={party.fineBride} animation="idle" {...appears} />
    <Node name="herShadow" at={matchmaker} picture={shadow(86)} />
    <Figure name="oldWoman1Sp" at={matchmaker} rig={party.poorMatchmaker} animation="idle" />
    <Figure name="oldWoman2Sp" at={matchmaker} rig={party.fineMatchmaker} animation="idle" {...appears} />

    <Node name="table1" at={table} picture={things.limpingTable} />
    <Node name="table2" at={table} picture={things.feastTable} {...appears} />
    <Node name="fire1" at={spot(690, 1002)} picture={things.candleEnd}>
      <Flame at={[0, 56]} />
    </Node>
    <Node name="fire2" at={spot(694, 998)} picture={things.weddingCandles} {...appears}>
      <Flame at={[-27, 134]} />
      <Flame at={[27, 134]} />
    </Node>
    <Node name="peanuts" at={spot(584, 964)} picture={peanuts} />
    <Item name="hsDrag" at={spot(584, 964)} picture={peanuts} touch={[116, 104]} opacity={0} />

    {(['twoChildSp', 'twoChild2'] as const).map((name, isPaid) => (
      <Node name={name} at={spot(424, 1250)} picture={shadow(104)} {...(isPaid ? appears : {})}>
        {(isPaid ? party.festiveChildren : party.hungryChildren).map((rig, i) => (
          <Figure name="child" at={[i * 116 - 58, 0]} rig={rig} animation="idle" flip={i === 0} />
        ))}
      </Node>
    ))}
    <Node name="mouseTail" at={spot(166, 1242)} picture={things.tail} components={[rocks(12, 0.5)]} />
    <Node name="wan1" at={hole} picture={things.crackedBowl} />
    <Node name="wan2" at={hole} picture={things.mouseVilla} {...appears} />
    <Node name="eyes" at={spot(98, 1226)} picture={things.eyes} components={[rocks(8, 0.9)]} />
    <Node name="laoshuSp" at={besideTheHole} {...appears}>
      <Figure name="mouse" rig={party.mouse} animation="idle" />
      <Node name="wish" at={[10, 200]} picture={party.wish} components={[rocks(5, 0.6)]} />
    </Node>
    <Figure name="brawl" at={spot(150, 520)} rig={things.brawl} animation="animation" hidden />
    <Figure name="laoshuqtSp" at={besideTheHole} rig={party.masterMouse} animation="attack" flip hidden />
    <Node name="confetti" at={spot(470, 500)} {...appears}>
      <Node name="left" at={[-250, 10]} picture={confetti} components={[rocks(10, 0.7)]} />
      <Node name="right" at={[190, 40]} picture={confetti} flip components={[rocks(10, 0.9)]} />
    </Node>

    <Zone name="oldWomanConnector" at={spot(118, 880)} size={[190, 340]} />
    <Zone name="womanConnector" at={spot(378, 780)} size={[170, 380]} />
    <Zone name="bedConnector" at={spot(392, 835)} size={[390, 230]} />
    <Zone name="doorConnector" at={spot(136, 500)} size={[256, 420]} />
    <Zone name="wanConnector" at={spot(100, 1196)} size={[170, 140]} />
    <Zone name="mouseConnector" at={spot(160, 1180)} size={[300, 190]} hidden />
    <Zone name="outdoorConnector" at={spot(596, 574)} size={[260, 260]} />
    <Zone name="twoChildConnector" at={spot(424, 1136)} size={[210, 240]} />
    <Zone name="tableConnector" at={spot(622, 1062)} size={[230, 124]} />
    <Zone name="fireConnector" at={spot(690, 930)} size={[110, 140]} />
    <Zone name="bjConnector" at={spot(375, 465)} size={[750, 470]} />
    <Node name="bareWall" at={spot(362, 400)} />
    <Node name="topTable" at={spot(606, 1004)} />
    <Node name="pillow" at={spot(260, 820)} />

    <Stack name="moneyOneTouchNode" at={spot(630, 1208)} size={[160, 130]} piece={things.redPacket} count={11} rise={5} />
    <TryAgain at={spot(590, 630)} size={[196, 88]} />
    <Speaker name="tufeiSay" at={spot(262, 412)} leans="right" />
    <Speaker name="oldWomanSay" at={spot(130, 650)} figure="oldWoman2Sp" />
    <Speaker name="womanSay" at={spot(378, 590)} leans="right" figure={['woman1Sp', 'woman2Sp']} />
    <Speaker name="childSay" at={spot(410, 1020)} />
    <Speaker name="man1Say" at={spot(596, 460)} />
    <Speaker name="man2Say" at={spot(572, 596)} figure="groom" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 590), tall: 610 });

const shabby = ['bj1', 'gloom', 'gongMen1', 'bed1', 'woman1Sp', 'oldWoman1Sp', 'table1', 'fire1', 'twoChildSp', 'wan1'];
const festive = ['bj2', '#XQ1', 'gongMen2', 'bed2', 'woman2Sp', 'oldWoman2Sp', 'table2', 'fire2', 'twoChild2', 'wan2'];
export const end = photo(level, {
  at: spot(375, 846),
  tall: 688,
  hide: [...shabby, 'farGroom', 'door11', 'door12', 'bolt', 'laoshuTufeiSp', 'peanuts', 'eyes', 'mouseTail', 'moneyOneTouchNode'],
  show: [...festive, 'door21', 'door22', 'ironBolt', 'xinlangEnd', 'laoshuqtSp', 'confetti'],
  moved: { laoshuqtSp: [370, 264], twoChild2: [-50, 56], wan2: [10, 60] },
  scaled: { door21: [1, 1], door22: [-1, 1] },
  plays: { woman2Sp: 'inLove', laoshuqtSp: 'champion' },
});
