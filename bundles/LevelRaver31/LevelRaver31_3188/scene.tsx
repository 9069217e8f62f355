/*
 * Sets two people on a stage and two in the yard before it, each in a faulty and a mended state
 * that lie on the same spot. The play swaps these states by name, so a fix is mostly one node
 * hidden and another shown. Positions on the screen count y downwards, while the offsets inside a
 * node count it upwards; heights taken from the people are therefore subtracted in the one and
 * used as they are in the other. Zones to tap or drop on hang on the same measures as the people.
 * The cover and the ending are photos of this one level, posed by lists of names.
 */
import {
  appears,
  breathes,
  Figure,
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
import { place, shadow } from 'art';
import { leans } from './leans';
import * as people from './people';
import * as things from './things';

const { leader, girl, boy, sittingBoy, teacher, faceHeight } = people;

/** Where they stand: two on the stage, two before it. */
const [stage, yard] = [780, 1268];
/**
 * Shared by the figures, their drop zones and their speech, so that moving a person here moves all
 * that belongs to them, bar the loose things lying around.
 */
const [leaderX, teacherX, girlX, boyX] = [154, 580, 262, 542];
/**
 * Subtracted because screen positions grow downwards: a higher face means a smaller y.
 */
const leaderFace = stage - faceHeight(leader);
/**
 * How much lower his face is when he sits. The arms start this much down; the play sets them back
 * to 0 when he stands, and the ending photo adds the same amount.
 */
const sinksBy = faceHeight(boy) - faceHeight(sittingBoy);
const sign = people.signAt;

/**
 * One named picture for the packet in the bag and for the one that is dragged, so the change
 * between them can't be seen.
 */
const lozenges = { art: things.lozenges, name: 'lozenges' };
/**
 * A speaker gets the faces of more than one head, since the head on show changes with the fixes.
 */
const heads = (...names: string[]) => names.map(faceIn);
/**
 * The whole difference between a sleeping head and a waking one; the lean of the body is added by
 * `leans`.
 */
const asleep = { face: 'asleep' } as const;

/**
 * Order is depth. The lozenges come before the bag and the microphone before the flowerpot, so
 * both stick out of what holds them. Giggle and face pack lie over finished heads, and hiding them
 * is the whole cure. The boy's arms are outside both of his poses, so a mended fist survives his
 * standing up. His swipe zone is 320 wide and anchored at 110 / 320, so it reaches 110 to the left
 * of him and 210 to the right, over the sign. `paiClickNode` stays hidden until he stands and the
 * sign is up.
 */
const level = (
  <Level name="LevelRaver31_3188" place={place('school-yard')} counter>
    <Node name="platform" at={spot(375, 812)} picture={{ art: things.platform, density: 1 }} />
    <Node name="night" at={spot(0, 0)} picture={scenery(things.night, 0.05)} hidden />

    <Node name="leftMan" at={spot(leaderX, stage)} picture={shadow(76)}>
      <Node name="breathing" components={[breathes(1.01, 1.6)]}>
        <Node name="body" picture={leader.body()} />
        <Head name="leftManFace1" of={leader} look={{ face: 'sick', extra: 'none', tint: 'none', mouth: 'yuck' }} />
        <Head name="leftManFace2" of={leader} hidden />
        <Head name="leaderAsleep" of={leader} look={asleep} hidden />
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
        <Head name="teacherAsleep" of={teacher} look={asleep} hidden />
        <Node name="right1Mouth" picture={people.shouting(teacher)} hidden />
        <Head name="teacherFace" of={teacher} look={people.facePack} worn={people.cucumbers} />
      </Node>
      <Zone name="teacherFaceClickNode" at={[0, faceHeight(teacher)]} size={[160, 180]} />
    </Node>
    <Node name="lozengeBox" at={spot(676, 706)}>
      <Node name="jsz0" picture={lozenges} />
    </Node>
    <Node name="bag" at={spot(676, 724)} picture={things.bag} />
    <Zone name="jszTouchNode" at={spot(672, 718)} size={[124, 140]} />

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
          <Head name="girlAsleep" of={girl} look={asleep} hidden />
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
        {/* A swipe that begins on his face lifts him too, and so does one that begins on the sign beside him. */}
        <Zone name="rightManTouchNode" size={[320, faceHeight(sittingBoy) + 110]} anchor={[110 / 320, 0]}>
          <Zone name="touxiaoClickNode1" at={[0, faceHeight(sittingBoy)]} size={[140, 150]} />
        </Zone>
      </Node>
      <Node name="gan0" at={[-44, 0]} picture={things.droppedSign} />
      <Node name="manStand" hidden>
        <Node name="pole" at={[sign[0], 0]} picture={things.signPole(sign[1])} />
        <Node name="body" picture={boy.body()} />
        <Head name="standingHead" of={boy} blinksEvery={3.8} />
        <Head name="boyAsleep" of={boy} look={asleep} hidden />
        <Head name="touxiao2" of={boy} look={people.giggling} />
        <Node name="right2Mouth" picture={people.shouting(boy)} hidden />
        <Zone name="touxiaoClickNode2" at={[0, faceHeight(boy)]} size={[140, 160]} />
        <Node name="pai11" at={sign} picture={things.board('#FFF3DC')} />
        <Node name="pai21" at={sign} picture={things.oneMark} />
        <Node name="pai12" at={sign} picture={things.board('#FFE066')} components={[pops()]} hidden />
        <Node name="pai22" at={sign} picture={things.fullMarks} components={[pops()]} hidden />
        <Node name="daysLeft" at={sign} picture={things.daysLeft} {...appears} />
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
    <Item name="honglingjin" at={spot(424, 850)} picture={things.cord} touch={[120, 100]} />
    <Item name="gua" at={spot(88, 984)} picture={things.jacket} />
    <Item name="jszDrag" at={spot(676, 686)} picture={lozenges} touch={[110, 130]} opacity={0} hidden />

    <Figure name="jiancaiSp" rig={things.confetti} animation="animation" hidden />

    <Node name="dusk" at={spot(0, 0)} picture={scenery(things.dusk, 0.05)} hidden />
    <Node name="moon" at={spot(378, 292)} picture={{ art: things.moon, density: 1 }} {...appears} />
    <Node name="scholar" at={spot(376, 780)} hidden>
      <Node name="lamplight" at={[0, 80]} picture={{ art: things.lamplight, density: 0.6 }} components={[breathes(1.05, 0.7)]} />
      <Node name="scholarCat" picture={things.scholar} components={[breathes(1.03, 1.1)]} />
    </Node>

    <Zone name="shuiConnector" at={spot(leaderX + 10, leaderFace + 60)} size={[310, 280]} />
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
    {/* Off the cat and the cord behind the two in front. */}
    <Speaker name="left2Say" at={spot(girlX, yard - faceHeight(girl) - 86)} figure={heads('deaf', 'listening')} leans="left" widest={380} />
    <Speaker name="right2Say" at={spot(boyX, yard - faceHeight(boy) + 110)} figure={heads('sittingHead', 'standingHead')} hangs />
    <Speaker name="right2SitSay" at={spot(boyX, yard - faceHeight(sittingBoy) + 110)} figure={heads('sittingHead')} hangs />
    <Speaker name="allSay" at={spot(390, 884)} widest={420} />
  </Level>
);
/**
 * The play and both photos below work on this same level; a renamed node must be renamed in the
 * lists that follow too.
 */
export default level;

// For the photos, which are wide, the front row steps onto the stage, to both sides.
const row = { leftWoman: [-300, yard - stage], rightMan: [215, yard - stage] } as const;
/**
 * Things of the yard that would be left behind when the front row steps up.
 */
const notOnStage = ['honglingjin', 'coatStand', 'gua'];
/**
 * Nothing is mended yet. The row rises by 1268 - 780 = 488, which puts all four on one line; the
 * girl moves 300 to the left and the boy 215 to the right, to x = -38 and 757, outside the pair on
 * the stage.
 */
export const cover = photo(level, { at: spot(375, 560), tall: 688, hide: notOnStage, moved: row });

/**
 * The faulty states, as the fixes would have hidden them. `leftWomanCloth20` is listed by itself
 * because it sits inside `leftWoman2`, which is shown. The last name is the marching cat, whose
 * place the scholar takes.
 */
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
  'cat2',
];
/**
 * Spent by the fixes: the old sign, the arms before the fist was changed, and the things that were
 * thrown, dragged or handed over. The cord and the jacket are already in `notOnStage`.
 */
const used = ['pai11', 'pai21', 'rightHandUp', 'leftHandDown', 'phone0', 'huatong', 'jsz0'];
/**
 * Heads that are on show from the start and would otherwise lie together with the sleeping ones.
 * The leader's healthy head begins hidden and needs no mention.
 */
const awake = ['teacherHead', 'standingHead'];
/**
 * The mended leader with his cord, microphone and fist, the sleeping teacher, and the night with
 * its moon and the cat at his books.
 */
const onStage = ['leaderAsleep', 'teacherAsleep', 'honglingjin1', 'huatong0', 'woquan', 'night', 'dusk', 'moon', 'scholar'];
/**
 * Parents are named along with their parts: `leftWoman2` and `manStand` begin hidden, so showing a
 * sleeping head inside them would not be enough.
 */
const inYard = ['leftWoman2', 'leftWomanCloth2', 'girlAsleep', 'manStand', 'boyAsleep', 'pai12', 'daysLeft', 'rightHandDown', 'leftHandUp'];
/**
 * Rebuilds by hand what stands at the end of play, after all fixes and the fall of night. A change
 * to the action table or to `nightFalls` has to be repeated in these lists. Adding `sinksBy` to
 * the arms cancels the offset they start with, as no play has set it to 0 here, and the sleepers
 * are turned by the same angles as in the play.
 */
export const end = photo(level, {
  at: spot(375, 566),
  tall: 688,
  hide: [...wrong, ...used, ...notOnStage, ...awake, 'listening'],
  show: [...onStage, ...inYard],
  moved: { rightManArms: [0, sinksBy], ...row },
  turned: leans,
});
