/*
 * Lays out six pages, one for each teacher, with a blackboard of wanted things, the sleepy teacher
 * and a companion, and puts the strip of things and the hidden finale in front of the house.
 * `teachers`, `rooms` and `company` are read by the same index, so their orders must agree. The
 * names built from page and pair, such as `2_1Connector`, `done2_1` and `before2`, are what the
 * level's script and the tests look for.
 */
import {
  appears,
  breathes,
  faceIn,
  Head,
  Level,
  Node,
  named,
  rocks,
  Speaker,
  Strip,
  StripItem,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { box, put, roundButton, shadow, shape, solid } from 'art';
import { PageView } from 'engine/scene';
import { company } from './company';
import { pupils, schoolroom, sleepwalkers, staff } from './finale';
import { house, rooms } from './rooms';
import { type Kit, teachers } from './teachers';

/**
 * Used for the teacher and, separately, for the shadow, which therefore stays on the floor while
 * the teacher rocks and hops.
 */
const feet = spot(244, 1040);

/** Where the six things hang on the blackboard. */
const pinned = (i: number) => [i % 2 ? 54 : -54, 74 - Math.floor(i / 2) * 108] as const;
/**
 * The empty cards are part of the board's picture and the icons are nodes on top, both placed by
 * `pinned`. It counts upwards as nodes do, so y is negated for the drawing. Card 0 sits at -54, 74
 * and card 5 at 54, -142; steps of 108 leave 10 between cards of 98.
 */
const blackboard = {
  name: 'blackboard',
  art:
    solid(box(-124, -212, 248, 424, 14), '#B97846') +
    shape(box(-112, -200, 224, 400, 8), '#2F6B5A', 4) +
    [0, 1, 2, 3, 4, 5].map((i) => put(shape(box(-49, -49, 98, 98, 8), '#FFF8EC', 3), { x: pinned(i)[0], y: -pinned(i)[1] })).join(''),
};
const tick = { art: roundButton({ tone: 'green', icon: 'check' }), name: 'tick' };
const small = { art: put(roundButton({ tone: 'green', icon: 'check' }), { scale: 0.42 }), name: 'smallTick' };
/**
 * Pages count from 1 and things from 0, but the name counts both from 1: `iconOf(2, 0)` is
 * `icon2_1`. Board and strip use the same picture.
 */
const iconOf = (page: number, i: number) => ({ art: teachers[page - 1].kit[i].icon, name: `icon${page}_${i + 1}`, density: 2 });

/**
 * Both heads lie in one place and the level swaps them; the hair is drawn once above either. The
 * rocking sits on the outer node, where the level stops it on waking, while the breathing on
 * `body` carries on.
 */
const Teacher = ({ page }: { page: number }) => {
  const { parts, longJohns, kit } = teachers[page - 1];
  // `i` is the place in the whole kit, not in the layer, so sorting by layers leaves the pair
  // numbers intact.
  const worn = (...layers: Kit['layer'][]) =>
    layers.flatMap((wanted) =>
      kit.flatMap(({ layer, worn }, i) =>
        layer === wanted ? <Node name={`${page}_${i + 1}`} picture={{ art: worn, density: 1.2 }} hidden /> : [],
      ),
    );
  // Only the first thing may have a part behind the body. Its node starts hidden and appears
  // through `showAndHideConfig`, which needs an entry for that teacher, as 3 and 6 have.
  const behind = kit[0].behind;
  return (
    <Node name={`teacher${page}`} at={feet} components={[rocks(1.2, 1.5)]}>
      <Node name="body" components={[breathes(1.012)]}>
        {behind && <Node name={`#r${page}-1-1`} picture={behind} hidden />}
        <Node name={`longJohns${page}`} picture={{ art: parts.only(/^hairBack$/) + longJohns, density: 1.1 }} />
        {worn('bottom', 'shoes', 'top')}
        <Head name={`sleepy${page}`} of={parts} look={{ face: 'asleep' }} without={/^hair$/} />
        <Head name={`awake${page}`} of={parts} look={{ face: 'happy' }} without={/^hair$/} hidden />
        <Node name={`hair${page}`} picture={{ art: parts.only(/^hair$/), density: 1.2 }} />
        {worn('head', 'hand')}
        <Node name={`handLeft${page}`} picture={parts.only(/^handLeft/)} />
        <Node name={`handRight${page}`} picture={parts.only(/^handRight/)} />
      </Node>
    </Node>
  );
};

/**
 * The six drop zones coincide, from 10 to 740 across and 320 to 1070 down, so a thing fits
 * wherever it lands there. `right` has the same name on every page, which is why the level looks
 * for it as a child of its page.
 */
const Page = ({ page }: { page: number }) => (
  <Node name={`page_${page}`} size={[750, 1334]}>
    <Node name="room" at={spot(0, 0)} picture={rooms[page - 1]} />
    <Node name="board" at={spot(616, 468)} picture={blackboard}>
      <Words name="subject" say={`level4077.subject${page}`} at={[0, 162]} size={[210, 64]} fontSize={42} outline={undefined} />
      {teachers[page - 1].kit.map((_, i) => (
        <Node name="wanted" at={pinned(i)} picture={iconOf(page, i)}>
          <Node name={`done${page}_${i + 1}`} at={[32, -30]} picture={small} {...appears} />
        </Node>
      ))}
    </Node>
    <Node name="shadow" at={feet} picture={named('shadow', shadow(130))} />
    <Teacher page={page} />
    <Node name="company" at={spot(564, 1062)} picture={named('shadow', shadow(130))}>
      <Node name={`before${page}`} picture={{ art: company[page - 1].before, density: 1.2 }} components={[breathes(1.02)]} />
      <Node name={`after${page}`} picture={{ art: company[page - 1].after, density: 1.2 }} {...appears} />
    </Node>
    <Node name="right" at={spot(616, 690)} picture={tick} {...appears} />
    {/* The pictures on the blackboard invite a drop as much as the teacher does. */}
    {[1, 2, 3, 4, 5, 6].map((pair) => (
      <Zone name={`${page}_${pair}Connector`} at={spot(375, 695)} size={[730, 750]} />
    ))}
    <Speaker name={`teacherAll${page}`} at={spot(236, 372)} widest={380} figure={faceIn(`awake${page}`)} />
  </Node>
);

/**
 * Also numbers the answers in the strip: `page * 6 + i - 5` gives 1 for the first thing of page 1
 * and 36 for the last of page 6.
 */
const pages = [1, 2, 3, 4, 5, 6];

/** The pages lie in front, where they can be as wide as the screen, and are as high as the longest phone. */
const front = [
  <PageView name="pageView" size={[750, 1734]} edges={{ left: 0, right: 0 }} horizontal names={['pageWindow', 'pages']}>
    {pages.map((page) => (
      <Page page={page} />
    ))}
  </PageView>,
  <Words name="swipe" say="level4077.transtext" at={spot(375, 1092)} size={[640, 44]} fontSize={28} />,
  <Node name="#error" at={spot(248, 720)} picture={put(roundButton({ tone: 'red', icon: 'close' }), { scale: 2 })} hidden />,
  <Strip>
    {pages.flatMap((page) =>
      teachers[page - 1].kit.map((_, i) => (
        <StripItem mark={`${page}`} pair={i + 1} say={`level4077.answer${page * 6 + i - 5}`} picture={iconOf(page, i)} />
      )),
    )}
  </Strip>,
  <Node name="finale" at={spot(0, 0)} picture={scenery(schoolroom, 0.5)} hidden>
    <Node name="staff" picture={{ art: staff, density: 1.2 }} />
    <Node name="pupils" at={[0, -760]} picture={scenery(pupils, 0.9)} />
  </Node>,
];

/**
 * In the finale, `pupils` starts 760 below its place, the very distance the level moves it up;
 * change both together.
 */
export default <Level name="LevelRaver40_4077" place={house} front={front} />;

export const cover = { art: schoolroom + sleepwalkers, cut: [375, 560, 530] as const };
/**
 * Here the pupils are drawn without the offset of 760, as they lie once they have risen.
 */
export const end = { art: schoolroom + staff + pupils, cut: [375, 606, 688] as const };
