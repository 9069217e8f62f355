import { breathes, Figure, Item, Level, Mask, Node, photo, pops, rocks, Stack, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as animals from './animals';
import { hoop } from './hoops';
import * as parlour from './parlour';
import * as people from './people';

const toiletDoor = spot(88, 642);
const sill = spot(318, 602);
const frontDoor = spot(674, 642);
const painting = spot(532, 604);
const sofa = spot(172, 906);
const armrest = spot(72, 800);
const onTheTable = spot(402, 790);
const screen = spot(620, 764);
const inTheHand = hoop(66);
const notes = { art: parlour.notes, name: 'notes' };

const level = (
  <Level name="LevelRaver31_3184" place={parlour.parlour} counter>
    <Node name="beams" at={spot(486, 196)} picture={{ art: parlour.beams, density: 0.5 }} components={[rocks(4, 0.9)]} hidden />
    <Node name="toilet" at={spot(92, 626)} picture={parlour.toilet} />
    <Node name="toiletFrame" at={toiletDoor} picture={parlour.toiletFrame} />
    <Mask name="cubicle" at={spot(88, 500)} size={[164, 300]}>
      <Figure name="babaSp" at={[0, -138]} rig={people.dad} animation="animation2" />
    </Mask>
    <Node name="wcDoor" at={toiletDoor} picture={parlour.toiletDoor} components={[breathes(1.012, 0.9)]} />

    <Mask name="outside" at={spot(318, 457)} size={[264, 290]}>
      <Node name="craving" at={[78, 100]} picture={animals.craving} components={[rocks(4, 0.8)]} />
      <Node name="toot" at={[96, -60]} picture={animals.toot} components={[pops()]} hidden />
      <Figure name="jigeSp" at={[-64, -150]} rig={people.farmer} animation="animation2" />
      <Figure name="niuSp" at={[66, -138]} rig={animals.cow} animation="animation" />
    </Mask>
    <Node name="windowFrame" at={sill} picture={parlour.windowFrame} />
    <Node name="windowClose" at={sill} picture={parlour.frostedPanes} />
    <Node name="windowOpen" at={sill} picture={parlour.openPanes} hidden />
    <Node name="windowBox" at={sill} picture={parlour.windowBox} />

    <Node name="doorFrame" at={frontDoor} picture={parlour.doorFrame} />
    <Node name="door" at={frontDoor} picture={parlour.frontDoor} />
    <Node name="scroll" at={painting} picture={parlour.scroll} />
    <Node name="#kuang" at={painting} picture={parlour.portrait} />
    <Figure name="zuxianSp" at={spot(532, 590)} rig={people.ancestor} animation="animation2" hidden />
    <Figure name="xiaotouSp" at={spot(674, 638)} rig={people.burglar} animation="animation2" hidden />

    <Node name="sofa" at={sofa} picture={parlour.sofa} />
    <Node name="#shafa-2" at={sofa} picture={parlour.liftedCushion} hidden />
    <Figure name="wangshuSp" at={spot(212, 876)} rig={people.neighbour} animation="animation2" components={[pops()]} hidden />
    <Node name="cushion" at={sofa} picture={parlour.cushion} components={[breathes(1.04, 1.1)]} />
    <Node name="sofaFront" at={sofa} picture={parlour.sofaFront} />
    <Node name="#mao" at={armrest} picture={animals.sleepingCat} components={[breathes(1.06, 1.4)]} />
    <Figure name="maoSp" at={armrest} rig={animals.cat} animation="animation3" hidden />
    <Figure name="maoBreath" at={armrest} rig={animals.cat} animation="animation" hidden />

    <Node name="table" at={spot(428, 888)} picture={parlour.table} />
    <Figure name="laoshuSp" at={onTheTable} rig={animals.mouse} animation="animation" without={['hulaquanhou_1']} />
    <Node name="television" at={spot(632, 906)} picture={parlour.television} />
    <Node name="studio" at={screen} picture={parlour.studio} hidden />
    <Mask name="screen" at={screen} size={[160, 208]}>
      <Figure name="tvSp" at={[0, -116]} rig={people.presenter} animation="animation2" hidden />
    </Mask>

    <Node name="brother" at={spot(104, 1272)} picture={shadow(62)}>
      <Figure name="gegeSp" rig={people.brother} animation="animation2" />
    </Node>
    <Node name="sister" at={spot(524, 1256)} picture={shadow(76)}>
      <Figure name="meimeiSp" rig={people.sister} animation="animation2" />
    </Node>
    <Node name="mother" at={spot(304, 1296)} picture={shadow(86)}>
      <Figure name="mamaSp" rig={people.mum} animation="animation2" />
    </Node>
    <Node name="hoopStand" at={spot(676, 1290)} picture={parlour.hoopStand} />
    <Figure name="laoshu2Sp" at={onTheTable} rig={animals.mice} animation="animation" hidden />

    <Node name="party" hidden>
      <Node name="mirrorBall" at={spot(486, 110)} picture={parlour.mirrorBall} components={[pops(), rocks(6, 0.6)]} />
      <Node name="left" at={spot(390, 270)} picture={notes} components={[pops(), rocks(10, 0.4)]} />
      <Node name="right" at={spot(670, 1000)} picture={notes} components={[pops(), rocks(10, 0.5)]} />
    </Node>

    <Zone name="mamaConnector" at={spot(308, 1110)} size={[210, 380]} />
    <Zone name="meimeiConnector" at={spot(516, 1094)} size={[180, 340]} />
    <Zone name="zuxianConnector" at={spot(532, 464)} size={[140, 300]} />
    <Zone name="maoConnector" at={spot(72, 738)} size={[136, 160]} />
    <Zone name="babaConnector" at={spot(88, 480)} size={[164, 330]} hidden />
    <Zone name="jigeConnector" at={spot(250, 456)} size={[134, 290]} hidden />
    <Zone name="xiaotouConnector" at={spot(674, 480)} size={[144, 330]} hidden />
    <Zone name="wangshuConnector" at={spot(222, 760)} size={[164, 270]} hidden />
    <Zone name="tvConnector" at={spot(632, 770)} size={[212, 240]} hidden />
    <Zone name="laoshuConnector" at={spot(402, 732)} size={[110, 130]} />
    <Zone name="gegeConnector" at={spot(104, 1094)} size={[180, 360]} />
    <Zone name="niuConnector" at={spot(388, 456)} size={[140, 290]} hidden />

    <Zone name="wcClickNode" at={spot(88, 478)} size={[164, 330]} />
    <Zone name="windowClickNode" at={spot(318, 456)} size={[270, 290]} />
    <Zone name="doorClickNode" at={spot(674, 478)} size={[144, 330]} />
    <Zone name="sofaClickNode" at={spot(216, 816)} size={[220, 170]} />
    <Zone name="tvClickNode" at={spot(632, 770)} size={[212, 240]} />

    <Item name="hlqAll" at={spot(104, 1130)} size={[170, 220]} movesNode="hlq">
      <Node name="hlq" picture={inTheHand} opacity={0} />
    </Item>
    <Item name="riceDrag" at={spot(410, 1024)} touch={[110, 110]} picture={people.rice} opacity={0} />
    <Stack name="moneyOneTouchNode" at={spot(674, 1192)} size={[140, 190]} piece={hoop(60)} count={5} rise={26} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 1062), tall: 480 });

const hoopers = ['mamaSp', 'meimeiSp', 'zuxianSp', 'babaSp', 'jigeSp', 'xiaotouSp', 'wangshuSp', 'tvSp'];
const hoopsOnHim = [9, 11, 13, 15].map((slot) => `gegeSp.hulaquanqian${slot}`);
export const end = photo(level, {
  at: spot(375, 602),
  tall: 688,
  hide: [
    'wcDoor',
    'windowClose',
    'door',
    '#kuang',
    'cushion',
    'craving',
    '#mao',
    'mamaSp.fan',
    'moneyOneTouchNode',
    'hoopStand',
    'right',
    ...hoopsOnHim,
  ],
  show: ['windowOpen', 'zuxianSp', 'xiaotouSp', '#shafa-2', 'wangshuSp', 'maoBreath', 'studio', 'tvSp', 'party', 'beams'],
  plays: { ...Object.fromEntries(hoopers.map((name) => [name, 'animation'])), niuSp: 'animation2', gegeSp: 'animation' },
  // The front row steps aside for the photo.
  moved: { mother: [-374, 320], sister: [296, 250], brother: [736, 540] },
});
