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
import * as friends from './friends';
import * as jetty from './jetty';

const [left, middle, right] = [146, 366, 584];
const [onTheBarrel, floor, front] = [810, 1076, 1296];

// Pictures that several nodes show.
const octopus = { art: friends.octopus, name: 'octopus' };
const twinkles = { art: jetty.twinkles, name: 'twinkles' };

const pelican = spot(112, 1290);
const bag = spot(636, 1280);

const level = (
  <Level name="LevelRaver32_3210" place={jetty.jetty} clock={false} front={<Satisfaction />}>
    <Node name="glow" at={spot(590, 330)} picture={{ art: jetty.glow, density: 0.3 }} components={[pops(0.6)]} hidden />
    <Node name="flag" at={spot(92, 330)} picture={friends.flag} components={[pops(), rocks(7, 0.4)]} hidden />
    <Node name="sun" at={spot(636, 306)} picture={jetty.sun} components={[rocks(5, 1.5)]} />
    <Node name="wuyun0" at={spot(622, 326)} picture={jetty.cloud} />

    <Node name="barrel" at={spot(middle, onTheBarrel - 4)} picture={jetty.barrel} />
    <Node name="topWoman" at={spot(middle, onTheBarrel)} components={[breathes(1.006, 1.4)]}>
      <Node name="topBody" picture={friends.catcherBody} />
      <Node name="upHand1" picture={friends.coneArms.upsideDown} />
      <Node name="upHand2" picture={friends.coneArms.upright} hidden />
      <Head name="topHead" of={friends.catcher} blinksEvery={2.8} />
      <Head name="upFace" of={friends.catcher} look={friends.burnt} worn={[friends.paleGlasses]} blinksEvery={2.8}>
        <Node name="steam" at={[0, 420]} picture={friends.steam} components={[breathes(1.08, 0.4)]} />
      </Head>
    </Node>
    <Node name="scoop" at={spot(middle + 164, onTheBarrel - 462)} picture={jetty.scoop} components={[pops()]} hidden />

    <Node name="leftMan" at={spot(left, floor)} picture={shadow(90)}>
      <Node name="upright" components={[breathes(1.008, 1.8)]}>
        <Node name="leftShoe2" picture={friends.sailorShoe} hidden />
        <Node name="leftBody" picture={friends.sailorBody} />
        <Head name="leftHead" of={friends.sailor} />
        <Node name="sijin" at={[0, 400]} picture={friends.scarf} components={[rocks(1, 0.2)]} />
        <Node name="leftManHand1" picture={friends.sailorArms.tugging} />
        <Node name="leftManHand2" picture={friends.sailorArms.waving} hidden />
      </Node>
      <Node name="leftShoe1" at={[-42, -4]} picture={octopus} components={[breathes(1.05, 0.8)]} />
    </Node>

    <Node name="rightMan" at={spot(right, floor)} picture={shadow(100)}>
      <Node name="upright" components={[breathes(1.012, 2)]}>
        <Node name="rightLeg1" picture={friends.diverLegs.popped} />
        <Node name="rightLeg2" picture={friends.diverLegs.standing} hidden />
        <Node name="rightBody" picture={friends.diverBody} />
        <Node name="rightDuzi" picture={friends.belly} />
        <Head name="rightHead" of={friends.diver} blinksEvery={4.2} />
        <Node name="rightMask" picture={friends.mask} />
        <Node name="raisedMask" picture={friends.raisedMask} hidden />
      </Node>
    </Node>
    <Node name="evicted" at={spot(540, 1196)} scale={0.8} picture={octopus} components={[pops(), rocks(6, 0.7)]} hidden />

    <Node name="sitWoman" at={spot(middle, front)} picture={jetty.deckchair}>
      <Node name="upright" components={[breathes(1.01, 1.6)]}>
        <Node name="downBody" picture={friends.sitterBody} />
        <Head name="downHead" of={friends.sitter} blinksEvery={3.7} />
        <Node name="womanHair" picture={friends.nest} />
        <Node name="womanEye" picture={friends.rolledUp} />
      </Node>
    </Node>
    <Node name="homelessGull" at={spot(right + 44, 574)} picture={friends.gull} flip components={[pops()]} hidden />

    <Node name="pelican" at={pelican} picture={jetty.pelican} />
    <Node name="shutBeak" at={pelican} picture={jetty.shutBeak} />
    <Node name="openBeak" at={pelican} picture={jetty.openBeak} hidden />
    <Node name="openFlap" at={bag} picture={jetty.openFlap} hidden />
    <Node name="bag" at={bag} picture={jetty.bag} />
    <Node name="shutFlap" at={bag} picture={jetty.shutFlap} />
    <Node name="finale" hidden>
      <Node name="twinkles" at={spot(660, 290)} picture={twinkles} components={[pops(), rocks(9, 0.6)]} />
      <Node name="twinkles" at={spot(220, 400)} picture={twinkles} components={[pops(), rocks(9, 0.8)]} />
    </Node>

    <Zone name="upFaceConnector" at={spot(middle, 430)} size={[220, 250]} />
    <Zone name="womanHairConnector" at={spot(middle, 880)} size={[270, 280]} />
    <Zone name="sunTouchNode" at={spot(636, 306)} size={[180, 180]} />
    <Zone name="coneTouchNode" at={spot(middle + 164, 450)} size={[130, 140]} />
    <Zone name="wuyunClickNode" at={spot(622, 316)} size={[220, 150]} />
    <Zone name="upHandClickNode" at={spot(middle + 164, 484)} size={[150, 170]} />
    <Zone name="leftHandTouchNode" at={spot(left - 10, 740)} size={[230, 270]} />
    <Zone name="leftShoeClickNode" at={spot(left - 36, 1026)} size={[150, 130]} />
    <Zone name="rightMaskTouchNode" at={spot(right + 10, 690)} size={[220, 170]} />
    <Zone name="rightLegTouchNode" at={spot(right + 86, 990)} size={[170, 160]} />
    <Zone name="rightDuziTouchNode" at={spot(right, 880)} size={[210, 180]} />
    <Zone name="sitEyeTouchNode" at={spot(middle, 944)} size={[190, 150]} />
    <Zone name="shuziTouchNode" at={spot(150, 1190)} size={[220, 160]} />
    <Zone name="baoTouchNode" at={spot(636, 1206)} size={[170, 150]} />

    <Item name="fssDrag" at={spot(636, 1160)} turn={10} picture={jetty.sunCream} touch={[120, 150]} components={[pops()]} hidden />
    <Item name="shuzi" at={spot(190, 1152)} picture={jetty.comb} touch={[140, 110]} components={[pops()]} hidden />

    <Node name="print" at={spot(0, 0)} picture={scenery(jetty.postcard, 0.9)} hidden />
    <Viewfinder />
    <Speaker name="leftSay" at={spot(left - 80, 656)} figure={faceIn('leftHead')} leans="left" />
    <Speaker name="rightSay" at={spot(right + 96, 654)} figure={faceIn('rightHead')} />
    <Speaker name="topSay" at={spot(middle - 84, 322)} figure={['topHead', 'upFace'].map(faceIn)} leans="left" />
    <Speaker name="downSay" at={spot(middle, 1026)} figure={faceIn('downHead')} hangs />
    <Flash />
  </Level>
);
export default level;

/** A wide picture has room for the one in the deckchair at the side. */
const moved = { sitWoman: [420, 300] } as const;
export const cover = photo(level, { at: spot(375, 570), tall: 688, moved });
export const end = photo(level, {
  at: spot(375, 570),
  tall: 688,
  moved,
  hide: ['sun', 'wuyun0', 'upHand1', 'upFace', 'sijin', 'leftManHand1', 'rightDuzi', 'rightMask', 'womanHair', 'womanEye'],
  show: ['glow', 'flag', 'scoop', 'upHand2', 'leftManHand2', 'raisedMask', 'homelessGull', 'finale'],
  plays: Object.fromEntries(['leftHead', 'rightHead', 'topHead', 'downHead'].map((head) => [faceIn(head), 'cheer'])),
});
