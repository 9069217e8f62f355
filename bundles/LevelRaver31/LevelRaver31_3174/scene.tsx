import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { put, shadow } from 'art';
import * as afterwards from './afterwards';
import * as city from './city';
import * as gifts from './gifts';
import * as homes from './homes';
import * as village from './village';

const corner = spot(0, 0);
const parcel = spot(375, 1300);
const inParcel = spot(375, 1184);
const bed = spot(616, 896);
/** Both boys are as tall. */
const boy = { size: [180, 350], anchor: [0.5, 0] } as const;
const boyShadow = { art: shadow(78), name: 'boyShadow' };

const stars = [
  [44, 318, 0.8],
  [132, 356, 0.6],
  [214, 268, 1],
  [300, 344, 0.7],
  [396, 262, 0.85],
  [486, 254, 0.55],
  [652, 262, 1],
  [712, 344, 0.7],
];
const presents = {
  photoDrag: gifts.photo,
  foodDrag: gifts.meal,
  phoneDrag: gifts.phone,
  zhuanDrag: gifts.bricks,
  bookDrag: gifts.books,
  liandaoDrag: gifts.sickle,
  cameraDrag: gifts.videoCamera,
};

const level = (
  <Level name="LevelRaver31_3174" place={homes.homes}>
    {stars.map(([x, y, scale], i) => (
      <Node name={`#x-${i + 1}`} at={spot(x, y)} picture={put(homes.star, { scale })} />
    ))}

    <Node name="fuqi1" at={spot(166, 772)} components={[pops()]} hidden>
      <Figure name="father" at={[-70, 0]} rig={city.fatherHimself} animation="animation" />
      <Figure name="mother" at={[70, 0]} rig={city.motherHerself} animation="animation" />
    </Node>
    <Node name="fatherBear" at={spot(100, 790)} picture={city.fatherBear} />
    <Node name="motherBear" at={spot(232, 790)} picture={city.motherBear} />
    <Node name="table" at={spot(88, 1106)} picture={city.table} />
    <Figure name="computer" at={spot(88, 1106)} rig={city.computer} animation="animation" />
    <Node name="book" at={spot(88, 964)} picture={city.books} components={[pops()]} hidden />

    <Node name="hole" at={spot(464, 640)} picture={homes.hole} />
    <Figure name="goat" at={spot(464, 746)} rig={village.goatHead} animation="animation" />
    <Node name="rightWall" at={spot(464, 640)} picture={homes.bricked} components={[pops()]} hidden />
    <Node name="goatOnRoof" at={spot(470, 420)} components={[pops()]} hidden>
      <Figure name="goatAgain" at={[-2, -62]} rig={village.goatHead} animation="animation" />
      <Node name="straw" picture={village.tornStraw} />
    </Node>
    <Node name="bed" at={spot(616, 862)} picture={village.bed} />
    <Node name="grandma1" at={bed} components={[rocks()]}>
      <Figure name="sick" rig={village.sickGranny} animation="animation" />
      <Figure name="hen1" at={[6, 330]} rig={village.hen} animation="animation" />
    </Node>
    <Node name="grandma2" at={bed} components={[rocks()]} hidden>
      <Figure name="warm" rig={village.warmGranny} animation="animation" />
      <Figure name="hen2" at={[6, 330]} rig={village.hen} animation="animation" />
    </Node>
    <Node name="quilt" at={spot(616, 868)} picture={village.quilt} />
    <Figure name="fadou1" at={spot(513, 718)} rig={village.trembling} animation="animation" flip />
    <Figure name="fadou2" at={spot(716, 700)} rig={village.trembling} animation="animation" />
    <Node name="stool" at={spot(662, 1106)} picture={village.stool} />
    <Node name="supper" at={spot(662, 1016)} picture={village.supper} />
    <Node name="rightFood" at={spot(662, 974)} picture={gifts.meal} components={[pops()]} hidden />

    <Item name="leftChild" at={spot(262, 1106)} {...boy} locked>
      <Node name="cityShadow" picture={boyShadow} />
      <Node name="cityBoy" components={[breathes(1.015)]}>
        <Node name="cityBody" picture={city.body} />
        <Figure name="cityFace" rig={city.face} animation="sad" />
        <Node name="cityMouth" picture={city.mouth} hidden />
        <Node name="noPhone2" at={[46, 8]} picture={city.string} />
        <Node name="noPhone1" picture={city.handWithTin} />
        <Node name="havePhone1" picture={city.handWithPhone} hidden />
        <Figure name="havePhone2" at={[106, 284]} turn={90} rig={city.ringing} animation="animation" hidden />
        <Node name="noBook" picture={city.playing} />
        <Node name="haveBook" picture={city.reading} hidden />
      </Node>
      {/* Each jokes about his own home, so the bubble lies over the other one. */}
      <Speaker name="leftsay" at={[70, 344]} leans="right" mouth="cityMouth" />
    </Item>
    <Item name="rightChild" at={spot(480, 1106)} {...boy} locked>
      <Node name="villageShadow" picture={boyShadow} />
      <Node name="villageBoy" components={[breathes(1.015, 1.5)]}>
        <Node name="villageBody" picture={village.body} />
        <Figure name="villageFace" rig={village.face} animation="sad" />
        <Node name="villageMouth" picture={village.mouth} hidden />
        <Node name="emptyArm" picture={village.emptyArm} />
        <Node name="childLiandao" picture={village.armWithSickle} hidden />
      </Node>
      <Speaker name="rightsay" at={[-88, 330]} leans="left" mouth="villageMouth" />
    </Item>

    <Node name="parcel" at={parcel} picture={gifts.parcel} />
    <Item name="moneyDrag" at={inParcel} picture={gifts.money} />
    {Object.entries(presents).map(([name, art]) => (
      <Item name={name} at={inParcel} picture={art} hidden />
    ))}
    <Node name="parcelFront" at={parcel} picture={gifts.parcelFront} zIndex={1} />

    <Node name="cameraMan" at={spot(126, 1310)} picture={gifts.hisShadow} zIndex={1} hidden>
      <Figure name="crew" rig={gifts.cameraMan} animation="animation" />
      <Speaker name="camerasay" at={[94, 196]} leans="right" />
    </Node>

    <Zone name="leftConnector" at={spot(186, 780)} size={[360, 740]} />
    <Zone name="rightConnector" at={spot(562, 780)} size={[376, 740]} />
    <Zone name="leftChildConnector" at={spot(186, 780)} size={[360, 740]} />
    <Zone name="rightChildConnector" at={spot(562, 780)} size={[376, 740]} />

    <Node name="#beijing2" at={corner} picture={scenery(afterwards.village)} zIndex={3} hidden>
      <Node name="mansion" at={[668, -1078]} picture={afterwards.mansion} />
      <Figure name="graduate" at={[566, -1130]} rig={afterwards.graduate} animation="animation" />
      <Figure name="doctor" at={[176, -1130]} rig={afterwards.doctor} animation="animation" />
      <Figure name="chick" at={[182, -646]} rig={afterwards.chick} animation="animation" />
      <Node name="armchair" at={[372, -1236]} picture={afterwards.armchair} />
      <Figure name="dame" at={[372, -1164]} rig={afterwards.dame} animation="animation" />
      <Node name="nest" at={[374, -772]} picture={afterwards.nest} />
      <Figure name="richHen" at={[374, -770]} rig={afterwards.hen} animation="animation" />
      <Node name="bears" at={[0, 66]} picture={afterwards.bears} />
      <Node name="picnic" at={[300, -1214]} picture={afterwards.picnic} />
      <Node name="sickle" at={[484, -1218]} picture={afterwards.sickle} />
      <Node name="itsShadow" at={[640, -1276]} picture={afterwards.itsShadow} />
      <Figure name="scholarlyGoat" at={[640, -1276]} rig={afterwards.goat} animation="animation" flip />
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 800), tall: 475 });
export const end = photo(level, { at: spot(375, 902), tall: 690, show: ['#beijing2'] });
