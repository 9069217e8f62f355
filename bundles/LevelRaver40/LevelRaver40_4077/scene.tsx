import { breathes, drawn, faceIn, Head, Level, Node, pops, Speaker, Strip, StripItem, spot, Words, Zone } from 'Script/Game/Level/scene';
import { box, put, roundButton, shadow, shape, solid } from 'art';
import { vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';
import { PageView } from 'engine/scene';
import { type Kit, teachers } from './teachers';

const classroom = painted('morning', 'indoors', () => (
  <>
    {room({ wall: '#F9DFA4', pattern: 'panels', horizon: 880 })}
    {pane(-40, 330, 230, 330)}
    {sunfall(40, 380, { patch: 1000 })}
    {vignette()}
  </>
));

/** Where the six things hang on the blackboard. */
const pinned = (i: number) => [i % 2 ? 58 : -58, 70 - Math.floor(i / 2) * 118] as const;
const blackboard = {
  name: 'blackboard',
  art:
    solid(box(-138, -240, 276, 490, 14), '#B97846') +
    shape(box(-124, -226, 248, 462, 8), '#3F8F74', 4) +
    [0, 1, 2, 3, 4, 5].map((i) => put(shape(box(-52, -52, 104, 104, 8), '#FFF8EC', 3), { x: pinned(i)[0], y: -pinned(i)[1] })).join(''),
};
const tick = { art: roundButton({ tone: 'green', icon: 'check' }), name: 'tick' };
const iconOf = (page: number, i: number) => ({ art: teachers[page - 1].kit[i].icon, name: `icon${page}_${i + 1}`, density: 2 });

const Teacher = ({ page, x = 248 }: { page: number; x?: number }) => {
  const { parts, longJohns, kit } = teachers[page - 1];
  const worn = (...layers: Kit['layer'][]) =>
    layers.flatMap((wanted) =>
      kit.flatMap(({ layer, worn }, i) =>
        layer === wanted ? <Node name={`${page}_${i + 1}`} picture={{ art: worn, density: 1.2 }} hidden /> : [],
      ),
    );
  const behind = kit[0].behind;
  return (
    <Node name={`teacher${page}`} at={spot(x, 1030)} picture={shadow(130)}>
      <Node name="body" components={[breathes(1.012)]}>
        {behind && <Node name={`#r${page}-1-1`} picture={behind} hidden />}
        <Node name={`longJohns${page}`} picture={{ art: parts.only(/^hairBack$/) + longJohns, density: 1.1 }} />
        {worn('bottom', 'shoes', 'top')}
        <Head name={`sleepy${page}`} of={parts} look={{ face: 'sleepy' }} without={/^hair$/} />
        <Head name={`awake${page}`} of={parts} look={{ face: 'happy' }} without={/^hair$/} hidden />
        <Node name={`hair${page}`} picture={{ art: parts.only(/^hair$/), density: 1.2 }} />
        {worn('head', 'hand')}
        <Node name={`hands${page}`} picture={parts.only(/^hand/)} />
      </Node>
    </Node>
  );
};

const Page = ({ page }: { page: number }) => (
  <Node name={`page_${page}`} size={[750, 1334]}>
    <Node name="board" at={spot(596, 560)} picture={blackboard}>
      <Words name="subject" say={`level4077.subject${page}`} at={[0, 176]} size={[230, 70]} fontSize={46} outline={undefined} />
      {teachers[page - 1].kit.map((_, i) => (
        <Node name="wanted" at={pinned(i)} picture={iconOf(page, i)} />
      ))}
    </Node>
    <Teacher page={page} />
    <Node name="right" at={spot(596, 880)} picture={tick} components={[pops()]} hidden />
    {/* The pictures on the blackboard invite a drop as much as the teacher does. */}
    {[1, 2, 3, 4, 5, 6].map((pair) => (
      <Zone name={`${page}_${pair}Connector`} at={spot(375, 695)} size={[730, 750]} />
    ))}
    <Speaker name={`teacherAll${page}`} at={spot(248, 372)} figure={faceIn(`awake${page}`)} />
  </Node>
);

const pages = [1, 2, 3, 4, 5, 6];

/** The pages lie in front, where they can be as wide as the screen. */
const front = [
  <PageView name="pageView" size={[750, 1334]} edges={{ left: 0, right: 0 }} horizontal names={['pageWindow', 'pages']}>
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
];

export default <Level name="LevelRaver40_4077" place={classroom} front={front} />;

/** The staff photo. */
const together = (moment: Parameters<typeof drawn>[1]) => ({
  art:
    classroom +
    pages.map((page) => put(drawn(<Teacher page={page} x={375} />, moment), { x: -110 + page * 138, y: 800, scale: 0.5 })).join(''),
  cut: [375, 800, 560] as const,
});
export const cover = together({});
export const end = together({
  hide: pages.map((page) => `sleepy${page}`),
  show: ['#r3-1-1', '#r6-1-1', ...pages.flatMap((page) => [`awake${page}`, ...pages.map((pair) => `${page}_${pair}`)])],
});
