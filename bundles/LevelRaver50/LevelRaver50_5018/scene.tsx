import { Figure, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow, thing } from 'art';
import * as family from './family';
import * as food from './fillings';
import * as kitchen from './kitchen';

const grannysFeet = 1050;
const tray = spot(372, 1134);
const heap = spot(372, 1138);
const larder = spot(670, 898);
const onGrandpa = spot(670, 898 - family.grandpasCrown);
const girlsFeet = spot(104, 1262);
const crack = spot(628, 1232);
const layers = Object.entries(food.layers);
const slots = layers.map((_, i) => [0, 12 * (i + 1)] as const);

// Pictures that several nodes show.
const cupboardDoor = { art: kitchen.cupboardDoor, name: 'cupboardDoor' };
const doorAjar = { art: kitchen.doorAjar, name: 'doorAjar' };
const sack = { art: food.riceSack, name: 'sack' };
const hammer = { art: thing('hammer', { size: 116, x: -50, y: -16, turn: -28 }), name: 'hammer' };
const sparkles = { art: effect('sparkles'), name: 'sparkles' };

const level = (
  <Level name="LevelRaver50_5018" place={kitchen.stiltHouse} counter>
    <Node name="leftDoor" at={spot(84, 302)} picture={cupboardDoor} />
    <Node name="rightDoor" at={spot(198, 302)} picture={cupboardDoor} flip />
    <Zone name="gui" at={spot(84, 302)} size={[112, 132]} />
    <Zone name="gui2" at={spot(198, 302)} size={[112, 132]} />
    <Node name="#544-g-jj-men-2" at={spot(84, 302)} picture={kitchen.openCupboard} hidden>
      <Node name="leftAjar" picture={doorAjar} />
    </Node>
    <Node name="#544-g-jj-men-3" at={spot(198, 302)} picture={kitchen.openCupboard} hidden>
      <Node name="rightAjar" picture={doorAjar} flip />
    </Node>
    <Item name="ludou" at={spot(84, 306)} picture={food.mungBeans} touch={[96, 120]} components={[pops()]} hidden />
    <Item name="hongdou" at={spot(198, 306)} picture={food.redBeans} touch={[96, 120]} components={[pops()]} hidden />

    <Node name="window" at={spot(138, 486)} picture={kitchen.window} />
    <Node name="#544-g-cl-1" at={spot(138, 486)} picture={kitchen.drawnCurtain} />
    <Node name="#544-g-cl-2" at={spot(138, 486)} picture={kitchen.openCurtain} hidden />
    <Zone name="chuang" at={spot(138, 486)} size={[256, 196]} />
    <Item name="lachang" at={spot(138, 474)} picture={food.sausages} hidden />

    <Node name="stove" at={spot(132, 912)} picture={kitchen.stove + kitchen.cabinetRail} />
    <Node name="cabinetDoor" at={spot(184, 841)} picture={kitchen.cabinetDoor} />
    <Node name="#544-g-jj-men-1" at={spot(84, 841)} picture={kitchen.cabinetDoor} hidden />
    <Zone name="cabinet" at={spot(132, 841)} size={[230, 136]} />
    <Item name="ball" at={spot(188, 852)} size={[100, 104]} hidden>
      <Node name="#544-g-t-sz" picture={food.yarn} hidden />
      <Node name="#544-g-t-sz-1" picture={food.yarnEnd + food.yarn} hidden />
    </Item>
    <Node name="pot" at={spot(92, 748)} picture={kitchen.pot} />
    <Node name="#544-g-jj-pen-1" at={spot(92, 684)} picture={kitchen.lid} />
    <Zone name="guo" at={spot(92, 686)} size={[136, 124]} />
    <Item name="banli" at={spot(92, 664)} picture={food.chestnuts} touch={[104, 100]} components={[pops()]} hidden />
    <Item name="mushroom" at={spot(204, 712)} picture={food.mushrooms} touch={[96, 96]} />

    <Node name="hooks" at={spot(616, 228)} picture={kitchen.hooks} />
    <Item name="ham" at={spot(560, 336)} picture={food.ham} />
    <Item name="yumi" at={spot(668, 322)} picture={food.corn} touch={[100, 140]} />

    <Node name="larder" at={larder} picture={kitchen.larder} />
    <Node name="#544-g-jj-men-4" at={larder} picture={shadow(56, 0, -8)} hidden>
      <Node name="#485-r-m-m" picture={family.grandpa[0]} />
      <Node name="#485-r-m-m1" picture={family.grandpa[1]} opacity={0} />
      <Figure name="gladGrandpa" rig={family.gladGrandpa} animation="idle" hidden />
      <Node name="#485-r-m-m-1" at={[0, -8]} picture={family.hoard} hidden />
    </Node>
    <Zone name="door" at={spot(670, 700)} size={[152, 396]} />
    <Zone name="iceCream" at={spot(684, 736)} size={[76, 96]} hidden />
    <Zone name="sweets" at={spot(670, 874)} size={[152, 70]} hidden />
    <Node name="xiedi" at={spot(666, 858)} picture={sack} hidden />
    <Item name="nuomi" at={spot(666, 858)} picture={sack} opacity={0} hidden />
    <Item name="xie" at={onGrandpa} size={[130, 100]} hidden>
      <Node name="#544-g-f-xie-1" picture={food.gladCrab} components={[rocks(4, 0.6)]} hidden />
      <Node name="#544-g-f-xie-2" picture={food.crossCrab} components={[rocks(10, 0.12)]} hidden />
    </Item>
    <Node name="larderDoor" at={larder} picture={kitchen.larderDoor} />
    <Node name="openLarderDoor" at={larder} picture={kitchen.openLarderDoor} hidden />

    <Node name="#544-g-jd-bx-1" at={spot(536, 916)} picture={kitchen.fridge} />
    <Node name="#544-g-jd-bx-2" at={spot(536, 916)} picture={kitchen.openFridge} hidden />
    <Zone name="refrigerator" at={spot(536, 794)} size={[116, 240]} />
    <Item name="xia" at={spot(538, 810)} picture={food.prawn} touch={[100, 120]} hidden />
    <Node name="#544-r-a-duck" at={spot(536, 662)} picture={family.duck} />
    <Node name="#544-f-a-duck-1" at={spot(536, 662)} picture={family.feather} hidden>
      <Figure name="flappingDuck" rig={family.startledDuck} animation="idle" />
    </Node>
    <Node name="robbedDuck" at={spot(536, 662)} picture={family.robbedDuck} components={[pops()]} hidden />
    <Zone name="duck" at={spot(536, 604)} size={[116, 130]} />
    <Item name="egg" at={spot(536, 618)} picture={food.egg} touch={[96, 100]} hidden />
    <Node name="nest" at={spot(536, 668)} picture={family.nest} />

    <Figure name="granny" at={spot(364, grannysFeet)} rig={family.granny} animation="idle" />
    <Item name="hair" at={spot(364, grannysFeet - family.permHeight)} picture={food.kelp} opacity={0} locked />

    <Node name="tray" at={tray} picture={food.tray} />
    <Node name="leaves" at={tray} picture={food.leaves} />
    <Node name="slots" at={heap}>
      {slots.map((at, i) => (
        <Node name={`slot${i}`} at={at} />
      ))}
    </Node>
    <Node name="zongziNode" at={heap} />
    {layers.map(([name, art]) => (
      <Node name={name} at={heap} picture={art} components={[pops(0.2)]} hidden />
    ))}
    <Node name="aroma" at={heap} picture={food.aroma} components={[rocks(3, 0.6)]} hidden />
    <Item name="pig" at={spot(668, 1074)} size={[150, 150]} anchor={[0.5, 0]}>
      <Node name="shadow" picture={shadow(62)} />
      <Figure name="piglet" rig={family.pig} animation="idle" flip />
    </Item>

    <Node name="#5018lief" at={crack} picture={kitchen.crack} />
    <Node name="#544-s-lk" at={crack} picture={kitchen.hole} hidden />
    <Node name="#544-g-f-hs-2" at={crack} picture={food.peanuts} components={[pops()]} hidden />
    <Item name="peanut" at={crack} picture={food.peanuts} touch={[130, 100]} opacity={0} hidden />
    <Item name="hammer" at={spot(452, 1282)} picture={hammer} />
    <Node name="hammer2" at={spot(724, 1190)} picture={hammer} hidden />

    <Node name="#544-g-f-zz-2" at={spot(384, 1176)} picture={{ art: food.zongzi, density: 1.2 }} hidden>
      <Node name="bursting" picture={{ art: food.bursting, density: 1.2 }} hidden>
        <Figure name="pigInside" at={[44, 246]} rig={family.pigInside} animation="idle" />
        <Figure name="grannyOnTop" at={[0, 392]} rig={family.grannyOnTop} animation="idle" />
        <Node name="sparklesLeft" at={[-170, 560]} picture={sparkles} components={[rocks(9, 0.7)]} />
        <Node name="sparklesRight" at={[190, 700]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
      </Node>
    </Node>
    <Figure name="child" at={girlsFeet} rig={family.girl} animation="idle" />
    <Node name="#544-r-f-c-angry" at={girlsFeet} picture={shadow(60)} hidden>
      <Figure name="angryChild" rig={family.angryGirl} animation="idle" />
    </Node>
    <Node name="#544-r-f-c-angry-2" at={spot(206, 1010)} picture={effect('anger', { scale: 0.6 })} components={[pops()]} hidden />

    <Zone name="zongziScope" at={spot(372, 1060)} size={[440, 340]} />
    <Zone name="fissure" at={crack} size={[190, 150]} />
    <Speaker name="nainai" at={spot(366, 534)} figure="granny" widest={310} />
    {/* Above her head it would cover the yarn. */}
    <Speaker name="girl" at={spot(104, 1128)} figure={['child', 'angryChild']} hangs widest={310} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 862), tall: 690 });

const used = [
  'granny',
  'leaves',
  'pig',
  'mushroom',
  'hammer',
  'larderDoor',
  'cabinetDoor',
  '#544-g-jd-bx-1',
  '#544-r-a-duck',
  '#544-g-jj-pen-1',
  '#544-g-cl-1',
  '#5018lief',
  '#485-r-m-m',
];
export const end = photo(level, {
  at: spot(375, 768),
  tall: 688,
  hide: used,
  show: [
    '#544-g-f-zz-2',
    'bursting',
    '#544-g-jj-men-4',
    'gladGrandpa',
    'robbedDuck',
    '#485-r-m-m-1',
    '#544-g-jd-bx-2',
    '#544-g-jj-men-1',
    '#544-g-cl-2',
  ],
  moved: { '#544-g-f-zz-2': [0, 16], child: [0, 112] },
  plays: { child: 'agog' },
});
