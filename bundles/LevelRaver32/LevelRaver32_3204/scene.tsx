import {
  breathes,
  Flash,
  faceIn,
  Head,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { Satisfaction, Viewfinder } from 'Script/Game/Level/scene/snapshot';
import { shadow } from 'art';
import * as beach from './beach';
import * as guards from './lifeguards';

const [left, middle, right] = [150, 390, 618];
const floor = 1110;

// Pictures that several nodes show.
const lifeJacket = { art: guards.lifeJacket, name: 'lifeJacket' };
const flowerClip = { art: guards.flowerClip, name: 'flowerClip' };
const necklace = { art: guards.necklace, name: 'necklace' };
const wavingFin = { art: beach.wavingFin, name: 'wavingFin' };

const inTheClaw = spot(258, 1180);
const vanityCase = spot(540, 1290);

const level = (
  <Level name="LevelRaver32_3204" place={beach.beach} clock={false} front={<Satisfaction />}>
    <Node name="fin" at={spot(330, 296)} picture={beach.fin} />
    <Node name="rainbow" at={spot(right, 330)} picture={beach.rainbow} components={[pops()]} hidden />
    <Node name="photobomber" at={spot(375, 850)} components={[pops(0.6)]} hidden>
      <Node name="rightFin" at={[226, 290]} picture={wavingFin} components={[rocks(7, 0.35)]} />
      <Node name="leftFin" at={[-226, 290]} picture={wavingFin} flip />
      <Node name="shark" picture={{ art: beach.shark, density: 1.2 }} />
    </Node>

    <Node name="middleWoman" at={spot(middle, floor - 14)} picture={shadow(84)}>
      <Node name="upright" components={[breathes(1.01, 1.3)]}>
        <Node name="middleBody" picture={guards.idolBody} />
        <Node name="middleNoCloth" picture={guards.idolShirt} hidden />
        <Node name="bixinHandUp" picture={guards.heartArms}>
          <Node name="littleHearts" at={[0, 650]} picture={guards.littleHearts} components={[rocks(6, 0.5)]} />
        </Node>
        <Node name="bixinHandDown1" picture={guards.idolArms.left} hidden />
        <Node name="bixinHandDown2" picture={guards.idolArms.right} hidden />
        <Node name="middleInCloth" at={[0, 266]} picture={lifeJacket} />
        <Node name="xianglian1" at={[0, 338]} picture={guards.wornNecklace} components={[pops()]} hidden />
        <Head name="middleHead" of={guards.idol} blinksEvery={2.8} />
        <Node name="middleBadFace" picture={guards.runMakeUp} />
      </Node>
    </Node>

    <Node name="rightWoman" at={spot(right, floor + 20)} picture={shadow(96)}>
      <Node name="upright" components={[breathes(1.012, 2)]}>
        <Node name="rightBody" picture={guards.chiefBody} />
        <Node name="rightWomanDuzi" at={[0, 150]} picture={guards.bulge} />
        <Head name="rightHead" of={guards.chief} blinksEvery={4.1} />
        <Node name="#490-r-f-m-1" picture={guards.mop} />
        <Node name="womanFajia" at={[60, 488]} picture={flowerClip} components={[pops()]} hidden />
        <Node name="#490-r-f-m-ss1" picture={guards.chiefArms.inNose} />
        <Node name="#490-r-f-m-ss" picture={guards.chiefArms.thumbUp} hidden />
      </Node>
    </Node>

    <Node name="man" at={spot(left, floor)} picture={shadow(100)}>
      <Node name="upright" components={[breathes(1.01, 1.7)]}>
        <Node name="manLeg1" picture={guards.manLegs.stretched} />
        <Node name="manLeg2" picture={guards.manLegs.standing} hidden />
        <Node name="manBody" picture={guards.manBody + guards.manArms} />
        <Node name="manCloth0" at={[0, 304]} picture={guards.unfaded} />
        <Node name="manCloth1" at={[0, 300]} picture={lifeJacket} components={[pops()]} hidden />
        <Node name="manWhistle" picture={guards.manWhistle} />
        <Node name="manHair2" picture={guards.tuft} />
        <Head name="manHead" of={guards.man} />
        <Node name="manFajia" at={[0, 620]} picture={flowerClip} />
        <Node name="manEye" picture={guards.wanderingEyes} />
      </Node>
    </Node>

    <Node name="#490-s-out-wuyun" at={spot(right + 6, 410)} picture={beach.rainCloud} />
    <Node name="sandcastle" at={spot(170, 1286)} picture={beach.sandcastle} />
    <Node name="proudCrab" at={spot(170, 1230)} picture={beach.proudCrab} components={[rocks(3, 0.5)]} />
    <Node name="crossCrab" at={spot(170, 1230)} picture={beach.crossCrab} components={[rocks(6, 0.14)]} hidden />
    <Node name="xianglian0" at={inTheClaw} turn={24} picture={necklace} />
    <Node name="melon" at={spot(676, 1236)} picture={guards.melon} components={[pops(), rocks(5, 0.8)]} hidden />
    <Node name="openLid" at={vanityCase} picture={beach.openLid} hidden />
    <Node name="vanityCase" at={vanityCase} picture={beach.vanityCase} />
    <Node name="shutLid" at={vanityCase} picture={beach.shutLid} />

    <Zone name="manConnector" at={spot(left, 820)} size={[240, 580]} />
    <Zone name="xianglianConnector" at={spot(middle, 790)} size={[220, 520]} />
    <Zone name="middleFaceConnector" at={spot(middle, 640)} size={[220, 250]} />
    <Zone name="womanFajiaConnector" at={spot(right, 700)} size={[250, 300]} />
    <Zone name="cloudTouchNode" at={spot(right + 6, 430)} size={[220, 190]} />
    <Zone name="middleHandTouchNode" at={spot(middle, 500)} size={[250, 170]} />
    <Zone name="manFaceTouchNode" at={spot(left + 40, 610)} size={[240, 140]} />
    <Zone name="manLegTouchNode" at={spot(266, 1020)} size={[230, 170]} />
    <Zone name="rightFingerClickNode" at={spot(right + 40, 800)} size={[170, 170]} />
    <Zone name="rightDuziClickNode" at={spot(right, 975)} size={[180, 160]} />
    <Zone name="middleHzpTouchNode" at={spot(540, 1220)} size={[210, 150]} />

    <Item name="middleClothDrag" at={spot(middle, floor - 280)} picture={lifeJacket} opacity={0} />
    <Item name="fajiaDrag" at={spot(left, floor - 620)} picture={flowerClip} touch={[130, 110]} touchAt={[0, 10]} opacity={0} />
    <Item name="xianglianDrag" at={inTheClaw} turn={24} picture={necklace} touch={[130, 140]} opacity={0} />
    <Item name="hzpDrag" at={spot(540, 1186)} scale={1.15} picture={beach.powder} touch={[130, 130]} components={[pops()]} hidden />

    <Node name="print" at={spot(0, 0)} picture={scenery(beach.poster, 0.9)} hidden />
    <Viewfinder />
    <Speaker name="leftSay" at={spot(left, 446)} figure={faceIn('manHead')} />
    <Speaker name="middleSay" at={spot(middle, 470)} figure={faceIn('middleHead')} />
    {/* Narrow, to leave the heart beside her free. */}
    <Speaker name="rightSay" at={spot(right, 600)} widest={290} leans="right" figure={faceIn('rightHead')} />
    <Flash />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 660), tall: 660 });

const ofTheMan = ['manLeg1', 'manCloth0', 'manHair2', 'manFajia', 'manEye'];
const ofTheWomen = ['bixinHandUp', 'middleInCloth', 'middleBadFace', 'rightWomanDuzi', '#490-r-f-m-1', '#490-r-f-m-ss1'];
export const end = photo(level, {
  at: spot(375, 556),
  tall: 688,
  hide: [...ofTheMan, ...ofTheWomen, '#490-s-out-wuyun', 'fin'],
  show: ['manLeg2', 'manCloth1', 'bixinHandDown1', 'bixinHandDown2', 'xianglian1', 'womanFajia', '#490-r-f-m-ss', 'photobomber'],
  plays: Object.fromEntries(['manHead', 'middleHead', 'rightHead'].map((head) => [faceIn(head), 'cheer'])),
});
