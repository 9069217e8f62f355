import {
  breathes,
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Stack,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { box, shadow, shape } from 'art';
import * as people from './people';
import * as places from './places';
import * as things from './things';

const { grubby, washed } = people.boys;
const corner = spot(0, 0);
const doorstep = spot(176, 610);
const chest = spot(392, 660);
const easel = spot(388, 1090);
const himself = { at: spot(228, 1010), size: [190, 330], anchor: [0.5, 0] } as const;

// Pictures that several nodes show.
const leaflet = { art: things.leaflet, name: 'a6-2' };
const flies = { art: people.flies, name: 'flies' };
const confetti = { art: things.confetti, name: 'confetti' };
const plate = { art: shape(box(-76, -26, 152, 52, 20), '#57407F', 5), name: 'plate' };

/** 1 is washed, 2 grubby. */
const Boy = ({ look }: { look: 1 | 2 }) => {
  const { body, head, mouth, poses } = look === 1 ? washed : grubby;
  return (
    <Node name={`manGoodNode_${look}`} picture={shadow(76) + body} components={[breathes()]} hidden={look === 1}>
      <Figure name={`boyHead_${look}`} rig={head} animation="idle" />
      <Node name={look === 1 ? '#r1-zui' : 'grubbyMouth'} picture={mouth} hidden />
      {poses.map((arms, i) => (
        <Node name={`goodBody_${look}_${i + 1}`} picture={arms} hidden={i > 0} />
      ))}
      {look === 2 && <Node name="flies" at={[0, 290]} picture={flies} components={[rocks(12, 0.3)]} />}
    </Node>
  );
};

/** 1 is unkempt, 2 groomed; each as a convict and a lawyer, and these weak and strong. */
const Man = ({ look }: { look: 1 | 2 }) => (
  <Node name={`manBadNode_${look}`} components={[breathes()]} hidden={look === 2}>
    {[1, 2].map((job) => (
      <Node name={`badBody_${look}_${job}`} hidden={job === 2}>
        <Node name={`ordinary_${look}_${job}`} picture={{ art: people.ordinary[job - 1], name: `ordinary${job}` }} />
        <Node name={`strong_${look}_${job}`} picture={{ art: people.mighty[job - 1], name: `strong${job}` }} hidden />
      </Node>
    ))}
    <Figure name={`manHead_${look}`} rig={look === 1 ? people.unkempt : people.groomed} animation="idle" />
    {look === 1 && <Node name="flies" at={[-20, 490]} scale={0.8} picture={flies} components={[rocks(12, 0.36)]} />}
  </Node>
);

const Caption = ({ say, x }: { say: string; x: number }) => (
  <Node name="caption" at={spot(x, 262)} picture={plate}>
    <Words name="text" say={say} size={[132, 40]} fontSize={30} />
  </Node>
);

const level = (
  <Level name="LevelRaver40_4091" counter>
    <Node name="sceneNode1">
      <Node name="bothTimes" at={corner} picture={scenery(places.bothTimes, 0.9)} />
      <Node name="bg_1" at={corner} picture={{ art: places.cell, density: 0.8, seen: [440, -200, 485, 1734] }} />
      <Node name="paintingNode" at={spot(616, 404)} picture={things.masterpiece} components={[pops()]} hidden />
      <Node name="future" at={spot(620, 1120)} scale={0.86}>
        <Node name="girlAll" at={[220, 0]} picture={shadow(60)} hidden>
          <Figure name="wife" rig={people.wife} animation="animation" />
        </Node>
        <Node name="man" at={[38, 0]} picture={shadow(84)}>
          <Man look={1} />
          <Man look={2} />
          <Node name="ball" at={[-46, -4]} picture={people.ball} />
        </Node>
      </Node>
      <Node name="petNode" at={spot(620, 1280)} picture={things.pets} components={[pops()]} hidden />
      <Node name="ripple" at={corner} picture={scenery(places.ripple, 0.15)} opacity={0} />
      <Node name="divide" at={corner} picture={scenery(places.divide, 1)} />

      <Node name="wallClock" at={spot(394, 326)} picture={places.wallClock} />
      <Node name="henhouse_1" at={spot(104, 590)} picture={things.hens} />
      <Node name="henhouse_2" at={spot(104, 590)} picture={things.henhouse} components={[pops()]} hidden />
      <Node name="car_1" at={spot(250, 594)} picture={things.forSale} />
      <Node name="car_2" at={spot(250, 594)} picture={things.sold} components={[pops()]} hidden />
      <Node name="door_1" at={doorstep} picture={things.door} />
      <Node name="#men-1" at={doorstep} picture={things.openDoor} hidden />
      <Zone name="doorTouch" at={spot(176, 465)} size={[292, 290]} />

      <Node name="cabinet" at={chest} picture={things.cabinet} />
      <Zone name="cabinetTouch" at={spot(392, 576)} size={[128, 170]} />
      <Node name="drawerFront" at={chest} picture={things.drawerFront} />
      <Node name="#a6-1" at={chest} picture={things.drawer} hidden />
      <Node name="#a6-2" at={spot(392, 540)} turn={-10} picture={leaflet} hidden />
      <Item name="leaflet" at={spot(392, 540)} turn={-10} touch={[100, 104]} picture={leaflet} opacity={0} hidden />
      <Item name="book" at={spot(392, 434)} picture={things.book} />
      <Node name="stool" at={spot(76, 980)} picture={things.stool} />
      <Item name="cabbage" at={spot(76, 922)} picture={things.basket} />

      <Node name="easel" at={easel} picture={things.easel} />
      <Node name="#hua" at={spot(388, 904)} picture={things.crayonHen} components={[pops(1.2)]} hidden />
      <Node name="brush" at={easel} picture={things.brush} />
      <Node name="manGoodAll" {...himself}>
        <Boy look={2} />
        <Boy look={1} />
      </Node>
      <Node name="drawNode" at={spot(226, 1110)} picture={shadow(76)} flip hidden>
        <Figure name="draw_1" rig={grubby.painting} animation="animation" />
        <Figure name="draw_2" rig={washed.painting} animation="animation" hidden />
      </Node>
      <Node name="stove" at={spot(98, 1230)} picture={things.stove} />
      <Item name="pot" at={spot(102, 1084)} touch={[184, 100]} touchAt={[12, 0]} picture={things.pan}>
        <Node name="rice" picture={things.rice} hidden />
      </Item>
      <Node name="cookNode" at={spot(272, 1190)} picture={shadow(76)} hidden>
        <Figure name="cook_1" rig={grubby.cooking} animation="animation" />
        <Figure name="cook_2" rig={washed.cooking} animation="animation" hidden />
      </Node>
      <Stack name="moneyOneTouchNode" at={spot(344, 1244)} size={[176, 110]} piece={things.note} count={4} />

      <Caption say="level4091.text1" x={176} />
      <Caption say="level4091.text2" x={610} />
      <Node name="confetti" at={spot(375, 640)} components={[pops()]} hidden>
        <Node name="then" at={[-150, 90]} picture={confetti} components={[rocks(10, 0.5)]} />
        <Node name="later" at={[150, 110]} picture={confetti} components={[rocks(10, 0.6)]} />
      </Node>

      <Zone name="chickenConnector" at={spot(100, 480)} size={[150, 280]} hidden />
      <Zone name="carConnector" at={spot(254, 500)} size={[136, 220]} hidden />
      <Zone name="easelConnector" at={spot(392, 950)} size={[130, 290]} />
      <Zone name="manConnector" {...himself} />
      {/* His bubble goes with him to stove and easel; its heights are counted from here. */}
      <Node name="boyVoice" at={spot(236, 860)} zIndex={100}>
        <Speaker name="manGoodSay" at={[0, 150]} mouth="grubbyMouth" />
      </Node>
      <Speaker name="manBadSay" at={spot(640, 706)} figure={['manHead_1', 'manHead_2']} />
    </Node>

    <Node name="sceneNode2" hidden>
      <Node name="street" at={corner} picture={scenery(places.street, 0.6)} />
      <Node name="officer" at={spot(610, 1170)} picture={shadow(110) + people.officer} components={[breathes()]} />
      <Figure name="thief" at={spot(270, 1190)} rig={people.thief} animation="idle" />
      <Speaker name="manBadStartSay" at={spot(400, 420)} figure="thief" />
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(400, 880), tall: 560 });

export const end = photo(level, {
  at: spot(400, 870),
  tall: 640,
  plays: { boyHead_1: 'cheer', manHead_2: 'cheer' },
  moved: { girlAll: [-319, 0], petNode: [190, 110], paintingNode: [200, -290] },
  hide: [
    'bg_1',
    'ball',
    'manBadNode_1',
    'badBody_2_1',
    'ordinary_2_2',
    'manGoodNode_2',
    'goodBody_1_1',
    'brush',
    'book',
    'cabbage',
    'door_1',
    'henhouse_1',
  ],
  show: [
    'manBadNode_2',
    'badBody_2_2',
    'strong_2_2',
    'manGoodNode_1',
    'goodBody_1_5',
    '#hua',
    '#men-1',
    'girlAll',
    'petNode',
    'paintingNode',
    'confetti',
    'rice',
    'henhouse_2',
  ],
});
