import { breathes, Figure, faceIn, Head, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { place, shadow } from 'art';
import * as people from './people';
import * as things from './things';

const { leader, girl, boy, sittingBoy, teacher, faceHeight } = people;

/** Where they stand: two on the stage, two before it. */
const [stage, yard] = [780, 1268];
const [leaderX, teacherX, girlX, boyX] = [150, 574, 266, 540];
const leaderFace = stage - faceHeight(leader);
const sinksBy = faceHeight(boy) - faceHeight(sittingBoy);
const sign = [118, 430] as const;

const lozenges = { art: things.lozenges, name: 'lozenges' };
const heads = (...names: string[]) => names.map(faceIn);

const level = (
  <Level name="LevelRaver31_3188" place={place('school-yard')} counter>
    <Node name="platform" at={spot(375, 812)} picture={{ art: things.platform, density: 1 }} />

    <Node name="leftMan" at={spot(leaderX, stage)} picture={shadow(76)}>
      <Node name="breathing" components={[breathes(1.01, 1.6)]}>
        <Node name="body" picture={leader.body()} />
        <Head name="leftManFace1" of={leader} look={{ face: 'sick', extra: 'none', tint: 'none', mouth: 'yuck' }} />
        <Head name="leftManFace2" of={leader} hidden />
        <Node name="left1Mouth" picture={people.shouting(leader)} hidden />
        <Node name="honglingjin1" picture={people.wornCord} hidden />
        <Node name="shui" picture={people.leaderArms.bottle} />
        <Node name="huatong0" picture={people.leaderArms.microphone} hidden />
        <Node name="handOnPhone" picture={people.leaderArms.phone} />
        <Node name="woquan" picture={people.leaderArms.fist} hidden />
      </Node>
    </Node>

    <Node name="cat1" at={spot(376, 776)} picture={things.sleepingCat} components={[breathes(1.04, 1.2)]} />
    <Node name="cat2" at={spot(364, 780)} picture={things.marchingCat} components={[pops(), rocks(3, 0.5)]} hidden />
    <Zone name="maoClickNode" at={spot(376, 716)} size={[220, 150]} />

    <Node name="teacher" at={spot(teacherX, stage)} picture={shadow(76)}>
      <Node name="breathing" components={[breathes(1.01, 1.9)]}>
        <Node name="body" picture={people.teacherBody} />
        <Head name="teacherHead" of={teacher} blinksEvery={4.1} />
        <Node name="right1Mouth" picture={people.shouting(teacher)} hidden />
        <Head name="teacherFace" of={teacher} look={people.facePack} worn={people.cucumbers} />
      </Node>
      <Zone name="teacherFaceClickNode" at={[0, faceHeight(teacher)]} size={[160, 180]} />
    </Node>
    <Node name="lozengeBox" at={spot(676, 732)}>
      <Node name="jsz0" picture={lozenges} />
    </Node>
    <Node name="bag" at={spot(676, 750)} picture={things.bag} />
    <Zone name="jszTouchNode" at={spot(672, 744)} size={[124, 140]} />

    <Node name="coatStand" at={spot(84, 1180)} picture={things.coatStand} />
    <Node name="flowers" at={spot(96, 1276)} picture={things.flowers} />

    <Node name="leftWoman" at={spot(girlX, yard)} picture={shadow(76)}>
      <Node name="breathing" components={[breathes(1.01, 1.4)]}>
        <Node name="leftWoman1">
          <Node name="leftWomanCloth10" picture={people.girlIn.pyjamas.deaf} />
          <Node name="leftWomanCloth1" picture={people.girlIn.blazer.deaf} hidden />
          <Head name="deaf" of={girl} look={{ eyes: 'tight', brows: 'sad', mouth: 'wobble' }} />
          <Node name="hands" picture={people.handsOnEars} />
        </Node>
        <Node name="leftWoman2" hidden>
          <Node name="leftWomanCloth20" picture={people.girlIn.pyjamas.swearing} />
          <Node name="leftWomanCloth2" picture={people.girlIn.blazer.swearing} hidden />
          <Head name="listening" of={girl} blinksEvery={2.9} />
          <Node name="left2Mouth" picture={people.shouting(girl)} hidden />
        </Node>
      </Node>
      <Zone name="leftWomanClickNode" at={[0, faceHeight(girl) - 10]} size={[200, 190]} />
    </Node>
    <Item name="huatong" at={spot(96, 1178)} picture={things.microphone} touch={[96, 130]} touchAt={[0, 30]} />
    <Node name="flowerpot" at={spot(96, 1276)} picture={things.flowerpot} />

    <Node name="rightMan" at={spot(boyX, yard)} picture={shadow(76)}>
      <Node name="manSit">
        <Node name="body" picture={sittingBoy.body()} />
        <Head name="sittingHead" of={sittingBoy} />
        <Head name="touxiao1" of={sittingBoy} look={people.giggling} />
        {/* A swipe that begins on his face lifts him too. */}
        <Zone name="rightManTouchNode" size={[220, faceHeight(sittingBoy) + 110]} anchor={[0.5, 0]}>
          <Zone name="touxiaoClickNode1" at={[0, faceHeight(sittingBoy)]} size={[140, 150]} />
        </Zone>
      </Node>
      <Node name="gan0" at={[-44, 0]} picture={things.droppedSign} />
      <Node name="manStand" hidden>
        <Node name="pole" at={[sign[0], 0]} picture={things.signPole(sign[1])} />
        <Node name="body" picture={boy.body()} />
        <Head name="standingHead" of={boy} blinksEvery={3.8} />
        <Head name="touxiao2" of={boy} look={people.giggling} />
        <Node name="right2Mouth" picture={people.shouting(boy)} hidden />
        <Zone name="touxiaoClickNode2" at={[0, faceHeight(boy)]} size={[140, 160]} />
        <Node name="pai11" at={sign} picture={things.board('#FFF3DC')} />
        <Node name="pai21" at={sign} picture={things.oneMark} />
        <Node name="pai12" at={sign} picture={things.board('#FFE066')} components={[pops()]} hidden />
        <Node name="pai22" at={sign} picture={things.fullMarks} components={[pops()]} hidden />
      </Node>
      <Node name="rightManArms" at={[0, -sinksBy]}>
        <Node name="rightHandUp" picture={people.boyArms.rightUp} />
        <Node name="rightHandDown" picture={people.boyArms.rightDown} hidden />
        <Node name="leftHandDown" picture={people.boyArms.leftDown} />
        <Node name="leftHandUp" picture={people.boyArms.leftUp} hidden />
        <Zone name="quantouClickNode" at={[-116, faceHeight(boy) - 20]} size={[92, 140]} />
      </Node>
      <Zone name="paiClickNode" at={sign} size={[150, 100]} hidden />
    </Node>

    <Item name="phone0" at={spot(leaderX + people.phoneAt[0], stage - people.phoneAt[1])} picture={things.phone} touch={[96, 110]} />
    <Item name="honglingjin" at={spot(420, 846)} picture={things.cord} touch={[120, 100]} />
    <Item name="gua" at={spot(88, 984)} picture={things.jacket} />
    <Item name="jszDrag" at={spot(676, 712)} picture={lozenges} touch={[110, 130]} opacity={0} hidden />

    <Figure name="jiancaiSp" rig={things.confetti} animation="animation" hidden />

    <Zone name="shuiConnector" at={spot(leaderX - 20, leaderFace + 60)} size={[240, 260]} />
    <Zone name="hljConnector" at={spot(leaderX, leaderFace + 10)} size={[210, 280]} />
    <Zone name="faceConnector" at={spot(leaderX, leaderFace + 10)} size={[210, 280]} />
    <Zone name="leftClothConnector" at={spot(girlX + 14, yard - 210)} size={[210, 440]} />
    <Speaker name="left1Say" at={spot(leaderX + 20, leaderFace - 96)} figure={heads('leftManFace1', 'leftManFace2')} widest={600} />
    <Speaker
      name="right1Say"
      at={spot(teacherX, stage - faceHeight(teacher) - 76)}
      figure={heads('teacherHead', 'teacherFace')}
      widest={600}
    />
    <Speaker name="left2Say" at={spot(girlX, yard - faceHeight(girl) - 86)} figure={heads('deaf', 'listening')} />
    <Speaker name="right2Say" at={spot(boyX, yard - faceHeight(boy) - 100)} figure={heads('sittingHead', 'standingHead')} leans="left" />
    <Speaker name="right2SitSay" at={spot(boyX, yard - faceHeight(sittingBoy) - 100)} figure={heads('sittingHead')} widest={420} />
    <Speaker name="allSay" at={spot(390, 930)} widest={420} />
  </Level>
);
export default level;

// For the photos the front row steps back, so that all four faces fit.
export const cover = photo(level, {
  at: spot(375, 710),
  tall: 688,
  hide: ['honglingjin'],
  moved: { leftWoman: [0, 70], rightMan: [0, 140] },
});

const wrong = [
  'leftManFace1',
  'shui',
  'handOnPhone',
  'cat1',
  'teacherFace',
  'leftWoman1',
  'leftWomanCloth20',
  'gan0',
  'manSit',
  'touxiao2',
];
const used = ['pai11', 'pai21', 'rightHandUp', 'leftHandDown', 'phone0', 'huatong', 'honglingjin', 'gua', 'jsz0'];
const onStage = ['leftManFace2', 'honglingjin1', 'huatong0', 'woquan', 'cat2', 'jiancaiSp'];
const inYard = ['leftWoman2', 'leftWomanCloth2', 'manStand', 'pai12', 'pai22', 'rightHandDown', 'leftHandUp'];
export const end = photo(level, {
  at: spot(375, 706),
  tall: 688,
  hide: [...wrong, ...used],
  show: [...onStage, ...inYard],
  moved: { rightManArms: [0, sinksBy], leftWoman: [-30, 90], rightMan: [0, 70] },
  plays: Object.fromEntries(heads('leftManFace2', 'listening', 'teacherHead', 'standingHead').map((face) => [face, 'cheer'])),
});
