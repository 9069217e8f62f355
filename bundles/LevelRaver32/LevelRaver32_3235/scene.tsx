import {
  breathes,
  Counter,
  DetailCard,
  Figure,
  Head,
  Item,
  Level,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  Sprite,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { animalRig, shadow } from 'art';
import * as diners from './diners';
import * as food from './food';
import * as market from './market';

const [manX, manY] = [186, 1092];
const lips = spot(manX + 14, manY - diners.mouthHeight);
const rim = spot(484, 966);
const moon = spot(140, 316);
const melon = { art: market.melon, name: 'melon' };

const front = [
  <Counter mark="flame" say="level3235.scenetext8" />,
  <DetailCard of="answerPhone" picture={{ art: food.bill, density: 1 }} turn={-4} />,
];

const level = (
  <Level name="LevelRaver32_3235" place={market.nightMarket} front={front}>
    <Node name="winter" at={spot(0, 0)} picture={scenery(market.winter, 0.6)} hidden />
    <Node name="xigua0" at={moon} picture={{ art: market.moonlight, density: 0.4 }}>
      <Node name="slice" picture={melon} components={[rocks(5, 1.6)]} />
    </Node>
    <Node name="crescent" at={moon} picture={{ art: market.moonlight, density: 0.4 }} hidden>
      <Node name="rind" turn={-50} picture={food.rind} components={[pops()]} />
    </Node>
    <Node name="thermometer" at={spot(488, 578)} picture={market.thermometer}>
      <Sprite name="satisfactionProgress1" at={[0, 24]} picture={market.mercury} fill="vertical" fillRange={1} />
    </Node>
    <Item name="qingtang" at={spot(390, 580)} picture={food.broth} />

    <Node name="cook" at={spot(622, 940)} picture={shadow(110)}>
      <Node name="standing" components={[breathes(1.012)]}>
        <Node name="cookBody" picture={diners.cookBody} />
        <Head name="cookSmug" of={diners.cook} look={{ face: 'smug', turn: -0.6 }} />
        <Head name="cookCross" of={diners.cook} look={{ face: 'angry', turn: -0.6 }} hidden />
        <Head name="cookCold" of={diners.cook} look={{ face: 'shocked', turn: -0.6 }} hidden />
        <Node name="laliang" picture={diners.closedZip} hidden />
        <Figure name="chillies" rig={diners.larder} animation="animation" />
      </Node>
    </Node>

    <Node name="stool" at={spot(manX, manY - 8)} picture={shadow(150, 0, 8) + market.stool(diners.seat)} />
    <Figure name="manSp" at={spot(manX, manY)} rig={diners.manRig} animation="animation" without={diners.notAtFirst} />
    <Node name="breath" at={lips}>
      <Figure name="fire" turn={-4} rig={diners.fire} animation="animation" />
      <Node name="frost" turn={-8} picture={diners.frost} components={[pops(), rocks(4, 0.6)]} hidden />
    </Node>

    <Node name="corn" at={spot(462, 752)} picture={diners.corn}>
      <Node name="frozenCorn" picture={diners.frozenCorn} components={[pops()]} hidden />
    </Node>

    <Node name="table" at={spot(530, 1062)} picture={market.table} />
    <Node name="pot" at={rim} picture={food.pot}>
      <Node name="#tang1" picture={food.redSoup} />
      <Node name="#tang2" picture={food.clearSoup} opacity={0} hidden />
      <Node name="lajiao" picture={food.chilliHeap} components={[rocks(2, 0.25)]} />
      <Node name="penguin" at={[0, 6]} picture={food.penguin} components={[pops(), rocks(6, 0.4)]} hidden />
      <Node name="bin0" picture={food.floes} components={[pops(), rocks(3, 0.7)]} hidden />
      <Figure name="steam" at={[0, 30]} rig={food.steam} animation="animation" />
      <Figure name="daoTang" at={[30, 110]} rig={food.pouring} animation="animation" hidden />
    </Node>

    <Zone name="womanClothTouchNode" at={spot(622, 820)} size={[170, 200]} />
    <Zone name="manClothTouchNode" at={spot(manX, 900)} size={[200, 220]} />

    <Zone name="stoveKnob" at={spot(484, 1056)} size={[170, 88]} />
    <Node name="emptyGlass" at={spot(674, 1006)} picture={food.emptyGlass} hidden />
    <Item name="water" at={spot(666, 1006)} picture={food.water} touch={[88, 110]} />
    <Reach name="phoneClickNode" at={spot(602, 1106)} picture={food.phone} touch={[100, 110]} components={[rocks(3, 0.3)]} />
    <Item name="shaozi" at={spot(452, 1108)} size={[190, 90]}>
      <Node name="emptySkimmer" picture={food.skimmer} />
      <Node name="fullSkimmer" picture={food.fullSkimmer} hidden />
    </Item>

    <Node name="emptyBottle" at={spot(100, 1170)} turn={-90} picture={food.emptyBottle} hidden />
    <Item name="dounai" at={spot(96, 1160)} picture={food.soyMilk} touch={[100, 170]} />
    <Node name="crate" at={spot(100, 1276)} picture={market.crate} />
    <Item name="bingDrag" at={spot(290, 1180)} picture={food.ice} touch={[130, 130]} />
    <Node name="tub" at={spot(290, 1282)} picture={market.tub} />
    <Item name="chong" at={spot(530, 1272)} size={[140, 100]} anchor={[0.5, 0.05]}>
      <Figure name="cockroach" rig={animalRig('cockroach', { names: { animation: 'walk' }, scale: 0.9 })} animation="animation" flip />
    </Item>
    <Item name="xiguaDrag" at={moon} picture={melon} opacity={0} />
    <Figure name="snow" at={spot(0, 0)} rig={market.snow} animation="animation" hidden />

    <Zone name="manConnector" at={spot(manX, 820)} size={[300, 580]} />
    <Zone name="flameConnector" at={spot(336, 772)} size={[236, 130]} />
    <Zone name="huoguoConnector" at={spot(484, 990)} size={[290, 230]} />
    <Zone name="womanConnector" at={spot(622, 640)} size={[230, 590]} />
    <Speaker name="womanSay" at={spot(622, 346)} />
    <Speaker name="manSay" at={spot(manX + 40, 516)} figure="manSp" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 700), tall: 688 });

const used = ['xigua0', 'qingtang', 'water', 'dounai', 'bingDrag', 'chong', 'emptySkimmer', 'lajiao', 'chillies', 'satisfactionProgress1'];
const left = ['#tang2', 'bin0', 'laliang', 'fullSkimmer', 'emptyGlass', 'emptyBottle', 'manSp.xj', 'crescent', 'manSp.guest'];
export const end = photo(level, {
  at: spot(375, 704),
  tall: 688,
  hide: [...used, 'fire', 'cookSmug', 'steam', 'manSp.sweat'],
  show: [...left, 'frost', 'cookCold', 'frozenCorn', 'winter', 'snow', 'penguin', 'manSp.cool'],
});
