import { Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as brides from './brides';
import * as hall from './hall';
import * as men from './men';
import * as things from './things';

const ids = Array.from({ length: 12 }, (_, i) => i + 1);
/** Two rows of six; the ghost, number 6, stands in the middle of the front one. */
const places = [9, 1, 4, 10, 7, 12, 2, 5, 6, 3, 8, 11];
const placeOf = (id: number) => {
  const place = places.indexOf(id);
  return spot(78 + (place % 6) * 119, place < 6 ? 574 : 836);
};
const priest = spot(128, 1290);
const inHisHand = spot(252, 1052);
const raisedFoot = spot(376, 1030);
const onAltar = spot(490, 1244);

// Pictures that several nodes show.
const sword = { art: things.sword, name: 'sword' };
const mirror = { art: things.mirror, name: 'mirror' };
const cracked = { art: things.crackedMirror, name: 'cracked' };
const sock = { art: things.sock, name: 'sock' };
const bier = { art: things.bier, name: 'bier' };
const tick = { art: brides.tick, name: 'tick' };
const bouquet = { art: brides.bouquet, name: 'bouquet' };

const level = (
  <Level name="LevelRaver32_3240" place={hall.shuttered} counter="check">
    <Node name="sun" at={spot(375, 290)} picture={things.sun} />
    <Node name="yizhuang" at={spot(375, 290)} picture={things.board} />
    {ids.map((id) => (
      <Node name={`bouquet${id}`} at={placeOf(id)} picture={bouquet} hidden />
    ))}
    <Node name="womanAll">
      {places.map((id) => (
        <Node name={`woman${id}`} at={placeOf(id)}>
          <Figure
            name="womanSp"
            rig={brides.bride(id)}
            animation="animation"
            without={['ap_1', 'ap_2', 'ap_15', 'ap_16', 'ap_17', 'ap_18', 'ap_22', 'ap_23']}
          />
          <Figure name="jianSp" at={[10, 226]} rig={brides.rapping} hidden />
          <Figure name="loveSp" at={[30, 226]} rig={brides.hearts} animation="animation" hidden />
          <Node name="human" at={[0, 78]} picture={tick} components={[pops()]} hidden />
        </Node>
      ))}
    </Node>
    <Node name="sunshine" at={spot(375, 320)} picture={{ art: things.sunshine, density: 0.4 }} hidden />
    <Node name="grains" at={spot(375, 480)} picture={{ art: things.grains, density: 1 }} opacity={0} />
    <Node name="hungSock" at={spot(574, 272)} turn={180} picture={sock} components={[pops()]} hidden />
    <Node name="stuckSword" at={spot(200, 288)} turn={-100} scale={0.5} picture={sword} hidden />

    <Node name="bier" at={spot(512, 1152)} picture={bier} />
    <Figure name="groom" at={spot(512, 1148)} rig={men.fainted} animation="animation" />
    <Node name="toes" at={raisedFoot} picture={things.bareFoot} />
    <Node name="wazi0" at={raisedFoot} picture={sock} hidden />
    <Node name="shoe" at={raisedFoot} picture={things.shoe}>
      <Node name="fumes" at={[66, -56]} scale={0.7} picture={things.fumes} components={[rocks(8, 0.6)]} />
    </Node>
    <Node name="zhuaClircle" at={spot(528, 1090)} picture={things.ring} components={[pops()]} hidden />
    <Node name="altar" at={spot(530, 1250)} picture={things.altar} />
    <Node name="jian0" at={onAltar} picture={sword} />
    <Node name="spilledSalt" at={spot(600, 1262)} picture={things.spilledSalt} hidden />

    <Node name="hisShadow" at={priest} picture={shadow(96)} />
    <Node name="handLuopan" at={inHisHand} picture={mirror} />
    <Node name="crackedMirror" at={inHisHand} picture={cracked} hidden />
    <Figure name="manCloth" at={priest} rig={men.priestInRobe} animation="animation" />
    <Node name="manNoCloth" at={priest} hidden>
      <Figure name="inLongJohns" rig={men.priestInLongJohns} animation="animation" />
      <Node name="robe" at={[0, -4]} picture={things.droppedRobe} />
    </Node>
    <Node name="luopanAll" at={inHisHand} hidden>
      <Node name="glare" picture={{ art: things.glare, density: 0.4 }} components={[rocks(5, 0.5)]} />
      <Node name="raisedMirror" picture={mirror} />
    </Node>

    <Zone name="womanConnector" at={spot(375, 600)} size={[750, 520]} />
    <Zone name="womanLegTouchNode" at={spot(375, 660)} size={[730, 400]} />
    <Zone name="paiTouchNode" at={spot(375, 292)} size={[300, 110]} />
    <Zone name="manClothTouchNode" at={spot(128, 1150)} size={[190, 240]} />
    <Zone name="priestsHead" at={spot(128, 946)} size={[190, 168]} />
    <Zone name="groomsHead" at={spot(666, 1082)} size={[126, 170]} />
    <Zone name="otherShoe" at={spot(332, 1144)} size={[88, 90]} />
    <Zone name="zhuaClickNode" at={spot(528, 1090)} size={[150, 120]} />
    <Zone name="candle" at={spot(334, 1240)} size={[90, 120]} />
    <Zone name="shoeTouchNode" at={spot(372, 1020)} size={[120, 120]} />
    <Item name="jianDrag" at={onAltar} picture={sword} touch={[270, 96]} opacity={0} />
    <Item name="yanDrag" at={spot(690, 1236)} picture={things.salt} touch={[92, 120]} />
    <Item name="luopanDrag" at={inHisHand} picture={mirror} opacity={0} />
    <Item name="waziDrag" at={raisedFoot} picture={sock} opacity={0} hidden />

    <Node name="sceen2" zIndex={60} size={[1100, 1734]} blocks hidden>
      <Node name="parlour" at={spot(0, 0)} picture={scenery(hall.atEase, 0.7)} />
      <Node name="shopSign" at={spot(375, 284)} scale={0.7} picture={men.shopSign} components={[rocks(2, 1.2)]} />
      <Figure name="nextButOne" at={spot(682, 880)} rig={men.nextButOne} animation="animation" />
      <Figure name="next" at={spot(550, 890)} rig={men.priestInQueue} animation="animation" />
      <Node name="couch" at={spot(320, 1040)} scale={1.2}>
        <Node name="bench" at={[0, -4]} picture={bier} />
        <Figure name="scratched" rig={men.blissful} animation="animation" />
      </Node>
      <Figure name="ghost" at={spot(236, 950)} rig={men.ghostAtWork} animation="animation" />
      <Node name="joy" at={spot(620, 1000)} picture={men.joy} components={[rocks(8, 0.5)]} />
      <Node name="lastAltar" at={spot(375, 1240)} picture={things.altar} />
      <Node name="lastSword" at={spot(350, 1240)} picture={sword} />
      <Node name="lastMirror" at={spot(540, 1210)} turn={-30} scale={0.8} picture={cracked} />
      <Node name="lastSock" at={spot(540, 272)} turn={180} picture={sock} />
    </Node>
    <Speaker name="manSay" at={spot(268, 1018)} figure={['manCloth', 'inLongJohns']} leans="right" />
    <Speaker name="womanSay" at={spot(250, 510)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 590), tall: 560 });
export const end = photo(level, { at: spot(375, 816), tall: 686, show: ['sceen2'] });
