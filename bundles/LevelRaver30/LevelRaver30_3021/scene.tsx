/*
 * Builds the scene as a tree in which wrong and right versions of a part lie together, the right
 * one usually hidden until its action swaps them. Bodies, heads, loose items and touch zones are
 * separate layers, and their order decides what covers what. Below the tree, the same level gives
 * two still pictures: the cover, and an ending with the swaps already made. Node names are the
 * link to the level's actions, so renaming one here means renaming it there and in the lists at
 * the bottom.
 */
import { breathes, Flash, faceIn, Head, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { put } from 'art';
import * as cadets from './cadets';
import * as course from './course';

/** Each stands higher than the one before. Heads lie in a layer of their own: at the end they are all that is left. */
const left = { at: spot(128, 1146), components: [breathes(1.012, 1.6)] };
/**
 * Spread on both his body and his head, which are separate nodes. Sharing one position and one
 * breathing rhythm keeps them together; with different values the head would drift off the neck.
 * The stump takes its position from here as well.
 */
const middle = { at: spot(358, 1080), components: [breathes(1.008, 1.9)] };
/**
 * Her feet are at picture height 900, while positions inside her nodes count upwards from there.
 * The hand zone at 396 therefore lies at 900 - 396 = 504.
 */
const right = { at: spot(622, 900), components: [breathes(1.012, 1.4)] };

/** The crooked cap's box would reach over his eye, and take the swipes meant for his face. */
const capOutline = {
  type: 'PolygonCollider',
  points: [
    { x: -160, y: 620 },
    { x: -10, y: 740 },
    { x: 40, y: 665 },
    { x: -120, y: 542 },
  ],
  limitsTouches: true,
};

/**
 * Later nodes lie on top. The sheet falls behind the students, while the blend comes after their
 * bodies and before their heads, so it covers uniforms and leaves faces clear. The jacket items
 * start unseen, exactly over the worn ones: the tiny jacket is at 1080 - 362 = 718, and the huge
 * one at 900 - 245 = 655, matching the shift in its art. Move a student and these items, along
 * with the zones on the body, must move too. His speaker lists two faces because the silly one is
 * replaced by the serious one.
 */
const level = (
  <Level name="LevelRaver30_3021" place={course.course} score="common.satisfaction">
    <Node name="sheet" at={spot(375, course.beam)} picture={{ art: course.sheet, density: 0.8 }} hidden />
    <Node name="rolledSheet" at={spot(375, course.beam)} picture={course.rolledSheet} />
    <Node name="tyres" at={right.at} picture={course.tyres} />
    <Node name="highStump" at={middle.at} picture={course.stump(132, 48)} />
    <Node name="lowStump" at={left.at} picture={course.stump(92, 26)} />

    <Node name="boy" {...middle}>
      <Node name="#nanshengguangbang" picture={cadets.boyInVest} />
      <Node name="#nansheng" picture={cadets.boyInUniform} hidden />
      <Node name="#nanshengxiaohao" at={[0, 362]} picture={cadets.tinyJacket} />
      <Node name="boots" picture={cadets.boots} />
      <Node name="#xiezi" at={[44, 28]} picture={cadets.trainer} />
    </Node>
    <Node name="leftGirl" {...left}>
      <Node name="leftGirlBody" picture={cadets.leftGirlBody} />
      <Node name="#nvsheng1shoubi" picture={cadets.leftGirlArm.down} hidden />
      <Node name="#wanshou" picture={cadets.leftGirlArm.hooked} />
    </Node>
    <Node name="rightGirl" {...right}>
      <Node name="hairBehind" picture={cadets.herHairBehind} />
      <Node name="stockings" picture={cadets.herLegs} />
      <Node name="#kuzi" picture={cadets.herTrousers} hidden />
      <Node name="#nvshengneiyi2" picture={cadets.inTShirt.trunk}>
        <Node name="#bixin2" picture={cadets.inTShirt.raised} />
        <Node name="#nvsheng2shoubi" picture={cadets.inTShirt.lowered} hidden />
      </Node>
      <Node name="#nvsheng2" picture={cadets.inUniform.trunk + cadets.herBelt} hidden>
        <Node name="$bixin1" picture={cadets.inUniform.raised} />
        <Node name="$nvshengshoubi2" picture={cadets.inUniform.lowered} hidden />
      </Node>
      <Node name="#qunzi" picture={cadets.tutu} />
      <Node name="#dahaoyifu" picture={cadets.hugeJacket.trunk}>
        <Node name="sleeveUp" picture={cadets.hugeJacket.raised} />
        <Node name="sleeveDown" picture={cadets.hugeJacket.lowered} hidden />
      </Node>
      <Node name="heart" picture={cadets.heart} components={[rocks(0.6, 0.4)]} />
    </Node>
    <Node name="blend" at={spot(375, course.beam)} picture={{ art: course.blend, density: 0.8 }} opacity={0} />

    <Node name="boysHead" {...middle}>
      <Head name="serious" of={cadets.boy} look={{ mouth: 'flat', brows: 'flat' }} blinksEvery={4.1} hidden />
      <Head name="#weisuo" of={cadets.boy} look={{ face: 'cheeky', brows: 'one', turn: 0.9 }} />
      <Node name="#waimao" picture={cadets.hisCap.crooked} components={[capOutline]} />
      <Node name="#zhengchang" picture={cadets.hisCap.straight} hidden />
    </Node>
    <Node name="woman" {...left}>
      <Node name="#ztoufa" picture={cadets.mane} />
      <Node name="plait" picture={cadets.plait} hidden />
      <Head name="woman1" of={cadets.leftGirl} />
      <Node name="handprint" picture={cadets.handprint} />
      <Node name="#tuzi" picture={cadets.bunnyEars} />
      <Node name="$mao" picture={cadets.herCap} hidden />
      <Zone name="womanHeadNode" at={[0, 490]} size={[240, 340]} />
      <Zone name="herCheek" at={[34, 424]} size={[120, 110]}>
        <Zone name="handPointClickNode" size={[120, 110]} />
      </Zone>
    </Node>
    <Node name="rightHead" {...right}>
      <Head name="woman2" of={cadets.rightGirl} blinksEvery={2.9} />
      <Node name="herCap" picture={cadets.herCapOn} />
      {/* The places of her glasses are counted from here. */}
      <Node name="belowHer" at={[0, -284]}>
        <Node name="#yanjing" at={[0, 724]} picture={cadets.shades} />
      </Node>
      <Zone name="woman2HeadNode" at={[6, 440]} size={[160, 190]} />
      <Zone name="woman2HandNode" at={[-124, 396]} size={[96, 150]} />
    </Node>

    <Item name="#huanyifu2" at={spot(358, 718)} picture={cadets.tinyJacket} touch={[220, 130]} touchAt={[10, -4]} opacity={0} />
    <Item name="#huanyifu" at={spot(622, 655)} picture={cadets.hugeJacketOff} touch={[236, 204]} touchAt={[-2, -17]} opacity={0} />
    <Zone name="hisTrunk" at={spot(358, 760)} size={[250, 230]} />
    <Zone name="hisFeet" at={spot(380, 1040)} size={[260, 150]} />
    <Zone name="herLegs" at={spot(622, 800)} size={[230, 210]} />

    <Item name="#nvshengkuzi2" at={spot(600, 1020)} turn={-16} picture={cadets.trousers} />
    <Node name="peg" at={spot(304, 1284)} picture={course.peg} />
    <Item name="#faquan" at={spot(304, 1212)} picture={cadets.scrunchie} touch={[100, 100]} />
    <Item name="#xiezi2" at={spot(412, 1226)} turn={16} picture={cadets.boot} touch={[110, 100]} touchAt={[14, 10]} />
    <Node name="splash" at={spot(424, 1256)} picture={course.splash} />
    <Node name="tortoise" at={spot(150, 1300)} picture={course.tortoise} components={[breathes(1.03, 1.1)]} />
    <Item
      name="#maodishang"
      at={spot(134, 1236)}
      turn={8}
      picture={put(cadets.cap, { scale: 0.72 })}
      touch={[140, 100]}
      touchAt={[0, 20]}
    />
    <Node name="aiming" at={spot(650, 1496)} picture={course.aiming} components={[breathes(1.01, 0.9)]} />
    <Node name="finale" hidden>
      <Node name="searching" at={spot(590, 1440)} picture={course.searching} components={[pops(), rocks(5, 0.6)]} />
      <Node name="question" at={spot(460, 1170)} picture={course.question} components={[pops(), rocks(12, 0.5)]} />
    </Node>

    <Speaker name="woman1All" at={spot(128, 930)} figure={faceIn('woman1')} hangs />
    <Speaker name="manAll" at={spot(340, 368)} figure={['serious', '#weisuo'].map(faceIn)} leans="left" />
    <Speaker name="woman2All" at={spot(610, 350)} figure={faceIn('woman2')} leans="left" />
    <Flash />
  </Level>
);
export default level;

/**
 * Shows the level as it starts, with nothing hidden or swapped. It is as tall as the ending
 * picture but framed 80 units lower.
 */
export const cover = photo(level, { at: spot(375, 660), tall: 688 });

/**
 * What the ending has to hide on the bodies. The raised uniform arm $bixin1 needs an entry because
 * its parent #nvsheng2 is shown. #bixin2 and sleeveUp need none, as they vanish with their parents
 * #nvshengneiyi2 and #dahaoyifu.
 */
const faults = [
  '#nanshengguangbang',
  '#nanshengxiaohao',
  '#xiezi',
  '#wanshou',
  '#nvshengneiyi2',
  '$bixin1',
  '#qunzi',
  '#dahaoyifu',
  'heart',
];
/**
 * The same for the head layer. These lie above the blend, so one left out would stay plainly
 * visible in front of the sheet.
 */
const onHeads = ['#weisuo', '#waimao', '#ztoufa', 'handprint', '#tuzi', '#yanjing'];
/**
 * The hidden counterparts that take over. The boots and the cap of the girl on the right are not
 * listed, since they are visible from the start. This list and the two above are kept by hand: a
 * new swap in the level's actions needs its nodes added here too, or the ending shows the old
 * state.
 */
const mended = ['#nansheng', '#nvsheng1shoubi', '#kuzi', '#nvsheng2', '$nvshengshoubi2', 'serious', '#zhengchang', 'plait', '$mao'];
/**
 * Puts the finished state together without playing the level. Besides the faults it removes the
 * loose trousers, which are worn by now, and the aiming sergeant, whose place the searching one
 * takes. Showing finale brings him and his question mark along, as both are its children, and
 * moved gives them positions for this picture alone. The last entry maps each of the three
 * remaining heads to the cheer animation, with serious standing for the boy because his silly head
 * is hidden.
 */
export const end = photo(level, {
  at: spot(375, 580),
  tall: 688,
  hide: [...faults, ...onHeads, '#nvshengkuzi2', 'aiming'],
  show: [...mended, 'sheet', 'blend', 'finale'],
  moved: { searching: [170, 320], question: [200, 390] },
  plays: Object.fromEntries(['serious', 'woman1', 'woman2'].map((head) => [faceIn(head), 'cheer'])),
});
