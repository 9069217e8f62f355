import { Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow, swatch } from 'art';
import * as lido from './lido';
import * as people from './people';

const poolFloor = spot(375, 1292);
const feet = spot(372, 872);
const parasol = spot(400, 420);
const pistol = spot(556, 636);
const phone = spot(90, 858);
const pump = spot(668, 904);
const plug = spot(668, 1256);
const water = { art: lido.water, name: 'water' };
const splash = { art: lido.splash, name: 'splash' };
const swimmer = (girl: people.Girl) => ({ art: people.submerged[girl], name: `${girl}Below` });

/** Where each one holds her breath; the upper row first. */
const swimmers: Record<people.Girl, readonly [number, number]> = {
  umbrellaGirl: [96, 1204],
  eagleGirl: [232, 1204],
  sunglassGirl: [368, 1204],
  sunGirl: [504, 1204],
  pumpGirl: [622, 1204],
  yunGirl: [160, 1288],
  iphoneGirl: [298, 1288],
  hydraulicGirl: [434, 1288],
  mushroomGirl: [566, 1288],
};
/** Behind the wall, where he never looks, they build their pyramid, in the order in which they come. */
const centre = spot(588, 630);
const top = [0, 144] as const;
const pyramid = [...[112, 56, 0, -56, -112].map((x) => [x, 0] as const), ...[64, 0, -64].map((x) => [x, 70] as const), top];

/** In front of all that keeps fingers off: who is quick may already take it to him. */
const kitten = <Item name="sp_iphone" at={spot(130, 760)} picture={lido.bigPhone} components={[pops(), rocks(3, 0.4)]} hidden />;

const level = (
  <Level
    name="LevelRaver50_5055"
    place={lido.desert}
    counter
    front={[<Node name="maskNode" size={[750, 1334]} edges="fill" blocks />, kitten]}
  >
    <Node name="pyramid" at={centre}>
      {people.girls.map((girl) => (
        <Node name={`${girl}OnTop`} at={top} picture={people.onTop[girl]} components={[pops(), rocks(2, 0.8)]} hidden />
      ))}
      {pyramid
        .map((at, i) => (
          <Node
            name={`${people.girls[i]}Safe`}
            at={at}
            picture={people.safe[people.girls[i]]}
            components={[pops(), rocks(2, 0.8)]}
            hidden
          />
        ))
        .reverse()}
    </Node>
    <Node name="terrace" at={spot(0, 0)} picture={scenery(lido.terrace)} />
    <Item name="sun" at={spot(654, 296)} picture={lido.sun} />
    <Item name="yun" at={spot(506, 284)} touch={[160, 100]} picture={lido.cloud} />
    <Item name="eagle" at={spot(88, 478)} touch={[120, 150]} picture={lido.eagle} />

    <Reach name="towel" at={spot(92, 886)} touch={[130, 88]} picture={lido.towel} />
    <Node name="shelf" at={spot(560, 682)} picture={lido.shelf} />
    <Node name="lounger" at={spot(566, 806)} picture={lido.lounger} />
    <Reach name="chilliPot" at={spot(684, 752)} touch={[92, 110]} touchAt={[0, 40]} picture={lido.chilliPot} />
    <Item name="pepper" at={spot(670, 668)} touch={[92, 148]} touchAt={[0, -24]} picture={lido.chilli} />
    <Item name="hydraulic" at={pistol} touch={[124, 100]} picture={lido.pistol}>
      <Node name="#shuiqiang1" picture={lido.hotTank} components={[pops()]} hidden />
    </Item>
    <Item name="sunglass" at={spot(540, 742)} touch={[104, 90]} picture={lido.sunglasses} />
    <Item name="mushroom" at={spot(120, 778)} size={[100, 110]} anchor={[0.5, 0.1]} locked>
      <Node name="#mogu" scale={0.55} picture={lido.mushroom} />
    </Item>
    <Item name="iphone" at={phone} touch={[90, 104]} picture={lido.phone} locked>
      <Node name="stream" picture={lido.streaming} hidden />
    </Item>
    <Zone name="iphoneScope" at={phone} size={[96, 110]} />

    {/* Its foot looks like a shovel beside him. */}
    <Node name="pole" at={spot(400, 862)} picture={lido.pole} />
    <Node name="san1" at={parasol} picture={lido.furled} hidden />
    <Node name="hisShadow" at={feet} picture={shadow(100)} />
    <Figure name="sp_man" at={feet} rig={people.murderer} animation="huxi" without={people.unmarked} />
    <Zone name="hisBody" at={spot(360, 668)} size={[240, 400]} />
    <Zone name="hisMallet" at={spot(190, 580)} size={[96, 140]} />
    <Node name="san" at={parasol} turn={5} picture={lido.canopy} />
    <Node name="snapped" at={spot(400, 398)} picture={lido.snapped} components={[pops(0.2), rocks(5, 0.25)]} hidden />
    <Zone name="umbrellaScope" at={spot(400, 420)} size={[320, 120]} />

    <Item name="ring" at={spot(84, 654)} picture={lido.ring} />
    <Item name="glasses" at={spot(204, 892)} touch={[104, 88]} picture={lido.goggles} />
    <Item name="cup" at={spot(530, 872)} touch={[92, 96]} picture={lido.cup}>
      <Node name="#shui" picture={lido.cupWater} hidden />
    </Item>
    <Node name="depths" at={poolFloor} picture={{ art: lido.depths, density: 0.8 }} />
    <Node name="hoses" at={pump} picture={lido.hoses} />
    <Node name="#choushuiji" at={pump} picture={lido.pump} />
    <Node name="sp_pump" at={pump} scale={1.15} picture={lido.pump} components={[rocks(6, 0.06)]} hidden />
    <Zone name="pumpScope" at={spot(668, 860)} size={[120, 110]} />

    {/* Whoever comes up is the one who is missing below. */}
    {people.girls.map((girl) => (
      <Node name={`${girl}Found`} at={spot(300, 1140)} scale={1.25} picture={swimmer(girl)} hidden />
    ))}
    <Node name="girlNode">
      {Object.entries(swimmers).map(([name, [x, y]]) => (
        <Node name={name} at={spot(x, y - 100)} components={[rocks(4, 1.3)]}>
          <Node name="swimmer" at={[0, -100]} picture={swimmer(name as people.Girl)} />
        </Node>
      ))}
    </Node>
    <Node name="soaked" at={spot(290, 1040)} picture={people.afloat} components={[pops(), rocks(6, 0.4)]} hidden />
    <Node name="#shuimian" at={poolFloor} picture={water} />
    <Node name="sp_plug" at={poolFloor} picture={water} hidden />
    <Node name="sp_ring" at={spot(300, 990)} picture={lido.floatingRing} components={[pops()]} hidden />
    <Node name="sp_glasses" at={spot(300, 922)} picture={people.goggles} components={[pops()]} hidden />
    <Node name="#shuaiz" at={plug} picture={lido.plug} />
    <Zone name="plugScope" at={spot(660, 1232)} size={[120, 100]} />
    <Node name="waterPool">
      {[135, 375, 615].map((x, i) => (
        <Zone name={`water${i + 1}`} at={spot(x, 1120)} size={[242, 350]} />
      ))}
    </Node>

    {/* Where they climb out is counted from here. */}
    <Node name="poolside" at={spot(320, 560)}>
      <Figure name="sp_girl" at={[-20, -385]} rig={people.tiptoeing} animation="animation" without={people.girls} opacity={0} />
      <Figure name="sp_girl_sunglass" at={[-20, -385]} rig={people.strolling} animation="animation" hidden />
    </Node>
    <Node name="constable" at={spot(556, 916)} picture={people.constable} components={[pops()]} hidden />
    <Node name="splash" at={spot(300, 950)} picture={splash} components={[pops()]} hidden />
    <Figure name="sp_eagle" at={spot(340, 456)} rig={lido.swooping} animation="animation" hidden />
    <Figure name="sp_hydraulic" at={spot(600, 580)} rig={lido.squirting} animation="animation" hidden />
    <Node name="sp_yun" at={spot(375, 1090)} picture={{ art: lido.fog, density: 1 }} components={[pops()]} hidden />
    <Node name="sp_cup" at={spot(176, 686)} picture={lido.pouring} components={[rocks(4, 0.2)]} hidden />
    <Node name="hei" size={[1100, 1734]} picture={swatch('#1B0D22', 0.9)} hidden>
      <Node name="#kill" picture={{ art: people.pouncing, density: 1.2 }} />
    </Node>

    <Zone name="murdererScope" at={spot(360, 650)} size={[250, 450]} />
    <Zone name="girlScope" at={spot(375, 1120)} size={[722, 350]} />
    <Zone name="hydraulicScope" at={pistol} size={[140, 120]} />
    <Zone name="mushroomScope" at={spot(100, 730)} size={[190, 170]} hidden />
    <Speaker name="manSay" at={spot(320, 404)} leans="left" widest={400} />
    <Speaker name="girlSay" at={spot(330, 930)} hangs />
    <Speaker name="foundSay" at={spot(300, 1020)} hangs />
    <Speaker name="iphoneSay" at={spot(480, 700)} hangs />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 790), tall: 688 });
export const end = photo(level, {
  at: spot(375, 630),
  tall: 688,
  hide: [
    'sun',
    'yun',
    'eagle',
    'pepper',
    'hydraulic',
    'sunglass',
    'mushroom',
    'iphone',
    'cup',
    'sp_man',
    'san',
    'girlNode',
    'ring',
    'hisShadow',
  ],
  show: [...people.girls.map((girl, i) => `${girl}${i < 8 ? 'Safe' : 'OnTop'}`), 'san1', 'soaked', 'constable'],
  moved: { soaked: [0, 50], constable: [0, 50] },
});
