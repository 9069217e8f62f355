import {
  breathes,
  Figure,
  Item,
  Level,
  Node,
  Pile,
  photo,
  piled,
  pops,
  rocks,
  Speaker,
  Subtitle,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { puppet, shadow } from 'art';
import * as lane from './lane';
import * as people from './people';
import * as things from './things';

const [x, ground] = [346, 1250];
const pile = piled(things.layers);
const bedroomSill = spot(130, 912);
const studioSill = spot(532, 858);
const threshold = spot(590, 1130);
/** The pile and the man on it rock alike, once the script starts them. */
const wobbles = { type: 'ToolShake', rad1: 0.9, rad2: -0.9, duration: 0.6 };

const falling = { y: [0, 84] };
const snowfall = puppet({
  parts: { high: { art: lane.flakes }, middle: { art: lane.flakes, at: [0, 84] }, low: { art: lane.flakes, at: [0, 168] } },
  animations: { idle: { duration: 1.4, even: true, parts: { high: falling, middle: falling, low: falling } } },
});

// Pictures that several nodes show.
const fridge = { art: things.fridge, name: 'fridge' };
const cardboard = { art: things.cardboard, name: 'cardboard' };

const level = (
  <Level name="LevelRaver31_3162" place={lane.lane} counter="heart" front={<Subtitle edges={{ bottom: 90 }} />}>
    <Node name="peepingSun" at={spot(128, 326)} picture={lane.peepingSun} />
    <Node name="#taiyang" at={spot(128, 326)} picture={lane.sun} opacity={0} components={[rocks(5, 1.4)]} />
    <Figure name="snowfall" at={spot(140, 380)} rig={snowfall} animation="idle" />
    <Node name="#yun" at={spot(146, 356)} picture={lane.cloud} components={[rocks(2, 1.1)]} />
    <Node name="#a8" at={spot(190, 356)} picture={lane.cloudHalf} hidden />
    <Node name="#a8-1" at={spot(100, 356)} picture={lane.cloudHalf} hidden />
    <Zone name="yunTouchNode" at={spot(146, 340)} size={[230, 170]} />
    <Node name="snow" at={spot(140, 694)} picture={lane.snow} />
    <Node name="meltwater" at={spot(140, 694)} picture={lane.meltwater} components={[pops()]} hidden />
    <Figure name="penguin" at={spot(212, 690)} rig={people.penguin} animation="idle" flip />
    <Item name="bingChair" at={spot(102, 690)} picture={things.chair} touch={[124, 170]} touchAt={[0, 85]}>
      <Node name="#a3-1" picture={things.ice} />
    </Item>

    <Node name="bedroom" at={bedroomSill} picture={lane.bedroom}>
      <Node name="sleeper" at={[-54, 72]} picture={people.sleeper} components={[breathes(1.05)]} />
      <Node name="woken" at={[-50, 84]} picture={people.woken} components={[pops()]} hidden />
      <Node name="quilt" picture={lane.quilt} />
    </Node>
    <Item name="chuangtougui" at={spot(190, 908)} picture={things.cabinet} />
    <Item name="yyx" at={spot(112, 1026)} picture={things.firstAid} />

    <Node name="studio" at={studioSill} picture={lane.studio}>
      <Node name="yogi" at={[24, 2]} picture={people.yogi} />
      <Node name="robbedYogi" at={[0, 2]} picture={people.robbedYogi} components={[pops()]} hidden />
      <Node name="studioSill" picture={lane.studioSill} />
      <Node name="drawnCurtain" picture={lane.drawnCurtain} hidden />
      <Node name="#chuanglian1" picture={lane.curtain} />
    </Node>
    <Item name="ball" at={spot(496, 854)} picture={things.ball} hidden />
    <Zone name="curtainTouchNode" at={spot(532, 776)} size={[180, 180]} />
    <Node name="bracket" at={spot(682, 812)} picture={lane.bracket} />
    <Item name="kongtiao" at={spot(682, 810)} picture={things.airCon} touch={[108, 100]} touchAt={[0, 40]} />

    <Node name="#kaimen" at={threshold} picture={lane.doorOpen} hidden>
      <Node name="bingxiang0" at={[-56, 6]} picture={fridge} />
      <Node name="zhixiang0" at={[54, 8]} picture={cardboard} hidden />
    </Node>
    <Item name="bingxiang" at={spot(534, 1124)} picture={fridge} opacity={0} hidden />
    <Item name="zhixiang" at={spot(644, 1122)} picture={cardboard} opacity={0} hidden />
    <Node name="#guanmen" at={threshold} picture={lane.doorShut} />
    <Zone name="doorClickNode" at={spot(590, 1012)} size={[232, 236]} />

    <Node name="vine" at={spot(136, 1146)} picture={lane.vine} components={[pops()]} hidden />
    <Item name="xigua" at={spot(140, 1142)} picture={things.melon} hidden />
    <Node name="#caocong" at={spot(130, 1146)} picture={lane.bush} />
    <Zone name="caocongTouchNode" at={spot(130, 1094)} size={[200, 116]} />

    <Node name="romance" at={spot(420, 450)} picture={{ art: lane.rosyLight, density: 0.2 }} components={[pops(0.6)]} hidden />
    <Node name="balcony" at={spot(606, 640)} picture={lane.balcony} />
    <Node name="peel" at={spot(472, 640)} picture={lane.peel} />
    <Node name="pouffe" at={spot(646, 638)} picture={lane.pouffe} />
    <Node name="woman" at={spot(640, 638)} flip>
      <Figure name="womanSp" rig={people.patient} animation="idle" without={['n_0', 'n_2', 'n_3', 'n_4']} />
      <Figure name="womanXingAnim" rig={people.fainted} animation="idle" hidden />
    </Node>

    <Figure name="dog" at={spot(130, 1276)} rig={people.dog} animation="idle" />
    <Item name="table" at={spot(134, 1272)} picture={things.table} />
    <Item name="shuinitong" at={spot(520, 1268)} picture={things.cement} />
    <Node name="litter" at={spot(650, 1270)} picture={things.litter} components={[pops()]} hidden />
    <Item name="lajitong" at={spot(652, 1284)} picture={things.dustbin} />

    <Node name="pileShadow" at={spot(x, ground)} picture={shadow(92)} />
    <Pile name="dui" at={spot(x, ground)} layers={[...things.layers, things.crushed]} components={[wobbles]} />
    <Node name="dui2" at={spot(x, ground)} components={[wobbles]}>
      <Node name="man">
        <Figure name="himself" rig={people.suitor} animation="idle" />
        <Figure name="balancing" rig={people.acrobat} animation="idle" hidden />
      </Node>
    </Node>
    <Node name="manDown" at={spot(x, ground + 30)} hidden>
      <Node name="dust" picture={people.dust} components={[pops()]} hidden />
      <Figure name="dazed" rig={people.fallen} animation="idle" />
    </Node>
    <Figure name="twoPeopleSp" at={spot(x, ground - pile.top)} rig={people.couple} animation="animation" hidden />

    <Zone name="manConnector" at={spot(x, 820)} size={[196, 960]} />
    <Zone name="womanConnector" at={spot(600, 510)} size={[290, 300]} />
    <Speaker name="mansay" at={spot(x, 900)} figure="himself" />
    <Speaker name="womansay" at={spot(556, 372)} figure="womanSp" />
  </Level>
);
export default level;

const halfway = piled(things.layers.slice(0, 7));
export const cover = photo(level, {
  at: spot(385, 530),
  tall: 520,
  hide: ['himself'],
  show: [...halfway.show, 'balancing'],
  moved: { ...halfway.moved, man: [0, halfway.top] },
});

const used = ['table', 'kongtiao', 'yyx', 'lajitong', 'chuangtougui', 'shuinitong', 'bingChair', 'bingxiang0'];
const before = ['peepingSun', '#yun', 'snowfall', 'snow', '#caocong', '#guanmen', '#chuanglian1', 'sleeper', 'yogi', 'man', 'woman'];
const after = [
  '#taiyang',
  'meltwater',
  'vine',
  '#kaimen',
  'zhixiang0',
  'drawnCurtain',
  'woken',
  'robbedYogi',
  'litter',
  'romance',
  'twoPeopleSp',
];
export const end = photo(level, {
  at: spot(375, 515),
  tall: 680,
  hide: [...used, ...before],
  show: [...after, ...pile.show],
  moved: pile.moved,
  plays: { twoPeopleSp: 'animation2', penguin: 'hot', dog: 'woken' },
});
