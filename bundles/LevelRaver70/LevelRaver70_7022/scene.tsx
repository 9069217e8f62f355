import {
  breathes,
  Figure,
  Item,
  Level,
  Mask,
  Meter,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Sprite,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as house from './house';
import * as man from './man';

const feet = spot(362, 1130);
const door = spot(612, 776);
const leftWindow = spot(146, 350);
const upperWindow = spot(392, 330);
const bump = { art: man.bump, name: 'lmz' };
const petals = { art: man.petals, name: 'petals' };
const roll = { art: house.roll, name: 'bing-2' };
const can = { art: house.can, name: 'jiaoshui-1' };

const level = (
  <Level name="LevelRaver70_7022" front={<Meter label="heightLabel" say="level7022.scenetext4" width={182} />}>
    <Node name="#bj" at={spot(0, 0)} picture={scenery(house.front)} />
    <Node name="heightGauge" at={spot(268, 1130)} picture={house.gauge} />

    <Node name="windowNode1" at={leftWindow} picture={house.skyWindow}>
      <Sprite name="#chuang-zuo-2" picture={house.cloud} fill="horizontal" />
    </Node>
    <Zone name="windowTouchNode1" at={leftWindow} size={[230, 184]} />
    <Node name="windowNode2" at={upperWindow} picture={house.windowFrame}>
      <Node name="open" picture={house.opened} hidden />
      <Mask name="inside" at={[0, 20]} size={[160, 190]}>
        <Node name="man" at={[0, -20]} picture={house.neighbour} hidden />
      </Mask>
      <Node name="close" picture={house.shut} />
      <Node name="sill" picture={house.sill} />
    </Node>
    <Zone name="windowTouchNode2" at={upperWindow} size={[200, 184]} />

    <Node name="doorway" at={door} picture={house.doorway} />
    <Node name="anthomaniac" at={spot(648, 1050)} components={[pops()]} hidden>
      <Node name="wife" picture={house.smittenWife} components={[breathes(1.03, 0.5)]} />
      <Node name="love" at={[62, 390]} scale={0.5} picture={house.hearts} components={[rocks(8, 0.4)]} />
    </Node>
    <Node name="doorNode" at={door} picture={house.door}>
      <Node name="hatch" at={[0, 116]}>
        <Figure name="lady" rig={house.sternWife} animation="idle" />
        <Node name="#pjl-jingya" picture={house.startledWife} hidden />
      </Node>
      <Node name="letterbox" picture={house.letterbox} />
    </Node>
    <Node name="rings" at={spot(122, 496)} picture={house.rings} />
    <Node name="shelf" at={spot(110, 880)} picture={house.milkShelf} />
    <Node name="mat" at={spot(590, 1136)} picture={house.mat} />
    <Item name="basketballDrag" at={spot(630, 424)} picture={house.basketball} />
    <Item name="milkDrag" at={spot(110, 820)} picture={house.milk} touch={[100, 140]} />
    <Item name="bookDrag" at={spot(624, 838)} picture={house.book} />
    <Item name="shoeDrag" at={spot(580, 1126)} picture={house.platforms} touch={[170, 100]} />

    <Node name="hisShadow" at={feet} picture={shadow(96)} />
    <Item name="manDrag" at={feet} size={[190, man.crown]} anchor={[0.5, 0]} locked>
      <man.Legs />
      <Node name="manbody">
        <Node name="petals" at={[0, man.crown]} picture={petals} components={[pops()]} hidden />
        <Node name="#youshou" at={[58, 198]} picture={man.knockingArm} />
        <Node name="body" picture={man.body} />
        <Node name="#tieshanbei" picture={man.jersey} hidden />
        <Node name="belly" picture={man.belly} hidden />
        <Node name="snack" picture={man.snack} hidden />
        <Node name="head" at={[0, man.crown]}>
          <Figure name="hisFace" at={[0, man.nose - man.crown]} rig={man.face} animation="idle" />
          <Node name="#lmz" picture={bump} components={[pops()]} hidden />
          {Object.entries(man.keepsakes).map(([name, art]) => (
            <Node name={name} picture={{ art, name }} components={[pops()]} hidden />
          ))}
        </Node>
        <Node name="medal" picture={man.medal} hidden />
        <Node name="#m-1" at={[150, 250]} picture={man.knock} />
      </Node>
      <Figure name="inflatorSpine" at={[146, 60]} rig={house.pumping} animation="animation" hidden />
    </Item>
    <Figure name="manSpine" at={feet} rig={man.giant} animation="idle" hidden />

    <Node name="bicycle" at={spot(150, 1262)} picture={house.bicycle} />
    <Node name="basketNode" at={spot(104, 1086)}>
      <Node name="#bing-2" at={[0, 10]} picture={roll} />
      <Node name="basket" picture={house.basket} />
      <Node name="#bing-4" picture={house.cloth} />
    </Node>
    <Item name="bakedRollDrag" at={spot(104, 1076)} picture={roll} touch={[130, 120]} opacity={0} hidden />
    <Zone name="basketaTouchNode" at={spot(104, 1080)} size={[160, 150]} />
    <Node name="flowers" at={spot(728, 1316)} picture={house.flowers} components={[rocks(1, 1.4)]} />
    <Item name="inflatorDrag" at={spot(378, 1216)} picture={house.pump} touch={[110, 140]} />
    <Item name="kettleDrag" at={spot(530, 1238)} picture={can} />

    <Node name="ringsNode" at={spot(122, 1020)} hidden>
      {[false, true].map((isPulling, i) => (
        <Node name={`ringsState${i + 1}`} at={[0, i * 80]} hidden={isPulling}>
          <man.Legs onRings />
          <Node name={`petals${i + 1}`} at={[0, man.crown]} picture={petals} hidden />
          <Node name="hanging" picture={man.hanging(isPulling)} />
          {Object.entries(man.keepsakes).map(([name, art]) => (
            <Node name={name + (i + 1)} at={[0, man.crown]} picture={{ art, name }} hidden />
          ))}
          <Node name="#lmz" at={[0, man.crown]} picture={bump} hidden />
        </Node>
      ))}
    </Node>
    <Node name="waterNode" hidden>
      <Sprite name="#jiaoshui-2" at={[62, -44]} picture={house.water} fill="vertical" fillStart={1} fillRange={0} />
      <Node name="tilt" turn={-55}>
        <Node name="#jiaoshui-1" turn={55} picture={can} />
      </Node>
    </Node>
    <Node name="#xmq-1" at={spot(380, 420)} picture={house.whizz} hidden>
      <Sprite name="#xmq" picture={house.pumpkin} fill="vertical" />
    </Node>
    <Sprite
      name="#guang"
      at={spot(110, 350)}
      picture={{ art: house.sunbeam, density: 0.4 }}
      fill="vertical"
      fillStart={1}
      fillRange={0}
      opacity={0}
      hidden
    />

    <Zone name="manConnector" at={spot(362, 810)} size={[270, 680]} />
    <Zone name="ringsConnector" at={spot(122, 630)} size={[230, 320]}>
      <Zone name="ringsTouchNode" at={[0, 68]} size={[220, 160]} />
    </Zone>
    <Speaker name="manSay" at={spot(372, 700)} figure="hisFace" widest={300} />
    <Speaker name="ladySay" at={spot(612, 566)} figure="lady" widest={300} />
    <Speaker name="manSpineSay" at={spot(470, 450)} figure="manSpine" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(420, 810), tall: 600 });

const used = ['basketballDrag', 'milkDrag', 'bookDrag', 'shoeDrag', 'inflatorDrag', 'kettleDrag', '#bing-2', '#bing-4'];
export const end = photo(level, {
  at: spot(375, 724),
  tall: 688,
  hide: [...used, 'manDrag', 'doorNode'],
  show: ['manSpine', 'anthomaniac'],
  moved: { manSpine: [70, 0], hisShadow: [70, 0] },
});
