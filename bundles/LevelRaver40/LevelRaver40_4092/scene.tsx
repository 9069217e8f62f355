/*
 * Builds the stage of a word puzzle as a tree of named nodes: a grey yard, the coats of colour
 * that later lie over it, the people, the tiles to drag and the zones that take them. Small
 * components turn places on the drawing, where y grows downwards, into places in the yard, where
 * it grows upwards. Much of the tree starts hidden or at opacity 0 and is reached by name, so the
 * names here are shared with the solution and the turning code. The same tree is photographed
 * twice, for the cover and for the finished yard.
 */
import {
  breathes,
  Figure,
  Item,
  Level,
  Mask,
  Node,
  named,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { icon, put, shadow, thing } from 'art';
import * as things from './things';
import {
  bannerHalf,
  gold,
  loose,
  plainFortune,
  red,
  redEnvelope,
  redFortune,
  scrollHalf,
  swapMe,
  tile,
  turnMe,
  wholeBanner,
  wholeScroll,
} from './tiles';
import * as yard from './yard';

/** The script's places count from the middle of the house. */
const at = (x: number, y: number) => [x - 350, 720 - y] as const;
/**
 * Art drawn in the stage's own places hangs here, at [-350, 720]. Its 0, 0 then falls on the
 * drawing's corner, and its point 350, 720 on the yard's origin.
 */
const corner = at(0, 0);

/** A coat of colour over the stage, which fades in. */
const Coat = ({ name, art, density = 0.8 }: { name: string; art: string; density?: number }) => (
  <Node name={name} at={corner} picture={scenery(art, density)} opacity={0} />
);

/**
 * The touch area grows with the word: 96 wide for one character, 158 for two, which is 10 more
 * than the slab that `tile` draws. The tilt sits on the inner face, so the item itself stays
 * straight while it is dragged. Tiles with the same word give their picture the same name, since
 * the art is the same.
 */
const Tile = ({ name, is, x, y, turn, hidden }: { name: string; is: string; x: number; y: number; turn?: number; hidden?: boolean }) => (
  <Item name={name} at={at(x, y)} size={[34 + is.length * 62, 96]} hidden={hidden}>
    <Node name="face" turn={turn} picture={{ art: tile(is), name: `tile${is}`, density: 2 }} />
  </Item>
);

const lantern = named('lantern', things.lantern);
const paperCut = named('paperCut', things.paperCut);
const flowerPot = named('flowerPot', things.flowerPot);

/**
 * The word 灯 is put together from 火 on the left and 丁 on the right, 25 to either side of the
 * middle. Two zones of the same size lie on the same spot because the halves arrive as separate
 * tiles: 火 goes to connector_6 and 丁 to connector_9. Both lantern pictures hang 50 higher, as they
 * are drawn downwards from their hook, which brings the globe's middle to x, y.
 */
const Lantern = ({ side, x, y }: { side: number; x: number; y: number }) => (
  <>
    <Node name="hook" at={at(x, y - 50)} picture={named('missingLantern', things.missingLantern)} />
    <Node name={`dlNode_${side}`} at={at(x, y - 50)} picture={lantern} opacity={0} />
    <Node name={`text_16_${side}_1`} at={at(x - 25, y)} picture={named('narrowFire', loose('火', 66, { wide: 48 }))} opacity={0} />
    <Node name={`text_16_${side}_2`} at={at(x + 25, y)} picture={named('narrowNail', loose('丁', 66, { wide: 48 }))} opacity={0} />
    <Node name={`text_16_${side}_3`} at={at(x, y)} picture={named('lamp', loose('灯', 80, { colour: red }))} opacity={0} />
    <Zone name={`connector_6_${side}`} at={at(x, y)} size={[190, 170]} />
    <Zone name={`connector_9_${side}`} at={at(x, y)} size={[190, 170]} />
  </>
);

/**
 * The name has to be the piece's own plus "Arrow": `turnable` shows and hides the arrow under
 * exactly that name. It starts hidden and appears once the piece can be turned.
 */
const Arrow = ({ of, x, y }: { of: string; x: number; y: number }) => (
  <Node name={`${of}Arrow`} at={at(x, y)} picture={named('turnMe', turnMe)} components={[rocks(9, 0.4)]} hidden />
);

/**
 * The touch area is moved 15 to the right to take in the arrow. For the piece at 305 it runs from
 * 245 to 395, and its arrow stands at 356. The red version is a child, so it turns along with the
 * plain one and comes out upside down too.
 */
const Fortune = ({ name, x }: { name: string; x: number }) => (
  <Reach name={name} at={at(x, 660)} picture={named('plainFortune', plainFortune)} touch={[150, 120]} touchAt={[15, 0]} opacity={0}>
    <Node name="$new_fu_2" picture={named('new_fu_2', redFortune)} hidden />
  </Reach>
);

/** The halves hang the wrong way round. */
const Scroll = ({ name, x, upper, lower, says }: { name: string; x: number; upper: string; lower: string; says: string }) => {
  // The arrow and the extra room for the finger go to the side away from the gate: the scroll at
  // 203 gets -1, the one at 545 gets 1.
  const outwards = x < 375 ? -1 : 1;
  // Whoever touches the arrow beside them means the halves.
  const withArrow = { touch: [140, 100], touchAt: [20 * outwards, 0] } as const;
  // The place is counted from the middle of the mask at 375, 715, and 200 above it, from where the
  // scroll comes down. Here y grows upwards, so the upper half at -50 starts below the lower one
  // at 50. The whole scroll has the highest zIndex and covers both halves and the arrow when it is
  // shown.
  return (
    <Node name={name} at={[x - 375, 200]} opacity={0} hidden>
      <Reach name={upper} at={[0, -50]} {...withArrow} picture={scrollHalf(says.slice(0, 2), true)} />
      <Reach name={lower} at={[0, 50]} {...withArrow} picture={scrollHalf(says.slice(2), false)} />
      <Node name="swapMe" at={[52 * outwards, 0]} zIndex={2} picture={named('swapMe', swapMe)} />
      <Node name={`${name}Whole`} zIndex={3} picture={wholeScroll(says)} components={[pops()]} hidden />
    </Node>
  );
};

/** The banner's places are meant for a smaller one. */
const bannerScale = 1.7;
/**
 * The parent is enlarged 1.7 times, so the art is shrunk by the same factor first and ends up at
 * its drawn size. Places and touch areas are not corrected: 30 from the middle becomes 51 on the
 * stage, and a touch area of 60 by 54 becomes 102 by about 92.
 */
const BannerHalf = ({ name, x, art }: { name: string; x: number; art: string }) => (
  <Reach name={name} at={[x, 0]} touch={[60, 54]} picture={{ art: put(art, { scale: 1 / bannerScale }), density: 2.6 }} />
);

/**
 * Two columns of five sheets. The columns stand at -275 and 275 and together span 1100; the rows
 * stand from -675 to 1125 and reach from 900 below the middle to 1350 above it. As the same art
 * repeats, a shift by one sheet's height, 450, looks like no shift at all except at the outer
 * rims.
 */
const Weather = ({ name, art }: { name: string; art: string }) => (
  <Node name={name} hidden>
    {Array.from({ length: 10 }, (_, i) => (
      <Node
        name="sheet"
        at={[(i % 2 ? 0.5 : -0.5) * yard.sheet[0], (Math.floor(i / 2) - 1.5) * yard.sheet[1]]}
        picture={{ art, name, density: 0.7 }}
      />
    ))}
  </Node>
);

/**
 * Order is depth: later nodes lie over earlier ones, so a coat must follow what it covers, and the
 * fireworks must come before the mountains and the roof. Nested places often undo their parent's.
 * The door node stands at 94, -132, and -444, 852 inside it leads back to the corner. The
 * threshold likewise cancels its mask's 79, 150. That mask begins at 373, the left edge of the
 * open doorway, while the man waits at 349 and is cut off there until he steps to the right.
 */
const level = (
  <Level name="LevelRaver40_4092" place={scenery(yard.greyDay, 0.6)}>
    <Node name="yard" at={spot(350, 720)}>
      <Coat name="#new_bg_6" art={yard.clearSky} density={0.2} />
      <Node name="missingFirework" at={at(300, 320)} picture={yard.missingFirework} />
      <Coat name="#new_bg_4" art={yard.nightSky} density={0.6} />
      <Node name="cloud" at={corner} picture={yard.cloud} />
      <Figure name="yanhua" at={at(300, 320)} rig={things.fireworks} animation="animation" hidden />
      <Node name="beyond" at={corner} picture={scenery(yard.beyond, 1)} />
      <Node name="missingBlossoms" at={corner} picture={yard.missingBlossoms} />
      <Coat name="#new_hua_1" art={yard.blossoms} density={1.2} />
      <Coat name="#new_bg_5" art={yard.groundSnow} density={0.6} />
      <Node name="wall" at={corner} picture={scenery(yard.drabWall, 1)} />
      <Coat name="#new_bg_9" art={yard.warmWall} density={1} />
      <Node name="gate" at={corner} picture={yard.drabGate} />
      <Coat name="#new_bg_3" art={yard.redGate} density={1.3} />
      <Node name="fortuneMarks" at={corner} picture={yard.fortuneMarks} />
      <Node name="roof" at={corner} picture={scenery(yard.roof, 1)} />
      <Coat name="#new_bg_2" art={yard.roofSnow} density={1} />
      <Node name="windowNode_1" at={at(yard.windows[0], 690)} picture={paperCut} opacity={0} />
      <Node name="windowNode_2" at={at(yard.windows[1], 690)} picture={paperCut} opacity={0} />

      <Mask name="clMask" at={at(375, 715)} size={[750, 430]}>
        <Scroll name="clNode_1" x={203} upper="#new_text_14_1" lower="#new_text_14_3" says="红梅映雪" />
        <Scroll name="clNode_2" x={545} upper="#new_text_14_4" lower="#new_text_14_6" says="玉兔迎春" />
        <Node name="clNode_3" at={[-2, 368]} scale={bannerScale} opacity={0} hidden>
          <BannerHalf name="#new_text_14_7" x={30} art={bannerHalf('吉星', true)} />
          <BannerHalf name="#new_text_14_8" x={-30} art={bannerHalf('高照', false)} />
          <Node name="swapMe" at={[0, -25]} turn={90} scale={1 / bannerScale} zIndex={2} picture={named('swapMe', swapMe)} />
        </Node>
      </Mask>
      <Node name="#new_cl_4" at={at(373, 547)} picture={wholeBanner} components={[pops()]} hidden />
      <Fortune name="fuNode_1" x={305} />
      <Fortune name="fuNode_2" x={445} />
      <Arrow of="fuNode_1" x={356} y={664} />
      <Node name="onTheLeaf">
        <Arrow of="fuNode_2" x={496} y={664} />
      </Node>
      <Node name="doorNode" at={at(444, 852)} hidden>
        <Node name="doorway" at={[-444, 852]} picture={yard.doorway} />
        <Mask name="besideTheLeaf" at={[79, 150]} size={[300, 340]}>
          <Node name="threshold" at={[-79, -150]}>
            <Figure name="manAll" at={[-95, 0]} rig={things.neighbour} animation="idle" />
          </Node>
        </Mask>
      </Node>
      <Lantern side={1} x={120} y={570} />
      <Lantern side={2} x={620} y={568} />

      <Node name="text_1" at={at(495, 334)} picture={loose('雨', 80, { wide: 96, tall: 60 })} opacity={0} />
      <Reach name="text_8" at={at(495, 398)} picture={loose('山', 70)} touch={[160, 120]} touchAt={[15, 0]} opacity={0} />
      <Arrow of="text_8" x={556} y={396} />
      <Node name="text_15" at={at(495, 364)} picture={loose('雪', 130, { colour: '#3F8FE8' })} opacity={0} />
      <Node name="text_7" at={at(205, 650)} picture={loose('耳', 76, { wide: 52 })} opacity={0} />
      <Node name="text_4" at={at(540, 650)} picture={loose('关', 76, { wide: 56 })} opacity={0} />
      <Node name="text_13" at={at(372, 650)} picture={loose('联', 120, { colour: red })} opacity={0} />
      <Node
        name="text_5"
        at={at(373, 610)}
        picture={loose('拜', 70, { x: -36, colour: red }) + loose('年', 70, { x: 36, colour: red })}
        opacity={0}
      />
      <Node name="doorMark" at={at(373, 752)} picture={yard.dotted('M-70 -40h140v80h-140Z', gold)} components={[rocks(4, 0.4)]} hidden />
      <Node name="touchDoor" at={at(373, 710)} size={[250, 290]} hidden>
        <Node name="knockHere" at={[30, -100]} picture={icon('hand', { size: 100 })} components={[rocks(14, 0.25)]} />
      </Node>

      <Node name="pot" at={at(88, 888)} picture={flowerPot} />
      <Node name="pot" at={at(672, 888)} picture={flowerPot} />
      <Node name="#new_laotou_2" picture={shadow(50)} at={at(280, 1070)} components={[pops()]} hidden>
        <Node name="grandchild" picture={things.grandchild} components={[rocks(5, 0.4)]} />
      </Node>
      <Node name="fire" at={at(440, 1000)} picture={things.flames} components={[breathes(1.15, 0.3)]} />
      <Node name="brazier" at={at(440, 1080)} picture={things.brazier} />
      <Node name="houText" at={at(646, 1104)} picture={things.rocket}>
        <Node
          name="perched"
          at={[0, 124]}
          picture={loose('猴', 84, { colour: '#8A4A2A' }) + thing('banana', { size: 44, x: 48, y: -40 })}
          components={[rocks(8, 0.5)]}
        />
      </Node>
      <Node name="table" at={corner} picture={scenery(yard.table, 1.2)} />
      <Coat name="#new_bg_7" art={yard.feast} density={1.4} />
      <Node name="#new_bg_8_1" at={at(118, 1380)} picture={shadow(90)}>
        <Figure name="glumGrandpa" rig={things.glumGrandpa} animation="idle" />
      </Node>
      <Node name="#new_bg_8" picture={shadow(96)} at={at(112, 1380)} components={[pops()]} hidden>
        <Figure name="gladGrandpa" rig={things.gladGrandpa} animation="idle" />
      </Node>

      <Node name="thrownTo" at={at(576, 865)}>
        <Node name="#new_text_12" at={[-130, 130]} scale={0} picture={redEnvelope} />
      </Node>
      <Node name="text_11" at={at(504, 865)} picture={loose('火', 80, { wide: 58 })} opacity={0} />
      <Node name="baoConnector" at={at(545, 865)} size={[230, 150]} hidden>
        <Node name="fireMark" at={[-44, 0]} picture={yard.dotted('M-28 -42h56v84h-56Z', red)} />
      </Node>
      <Node name="monkeyStar" at={at(370, 370)} components={[pops()]} hidden>
        <Node name="star" picture={{ art: things.monkeyStar, density: 1.2 }} components={[rocks(6, 0.5)]} />
      </Node>
      <Figure name="houSpine" at={at(646, 1104)} rig={things.monkey} animation="animation" hidden />
      <Figure name="paoNode" at={at(560, 880)} rig={things.bang} animation="animation" hidden />
      <Weather name="rain" art={yard.raindrops} />
      <Weather name="snow" art={yard.snowflakes} />

      <Tile name="useText_8" is="山" x={668} y={392} turn={-4} />
      <Tile name="useText_9_1" is="丁" x={270} y={462} turn={8} />
      <Tile name="useText_9_2" is="丁" x={378} y={456} turn={-7} />
      <Tile name="useText_2_1" is="花" x={88} y={796} turn={7} />
      <Tile name="useText_2_2" is="花" x={668} y={796} turn={-7} />
      <Tile name="useText_6_1" is="火" x={438} y={896} turn={3} />
      <Tile name="useText_6_2" is="火" x={390} y={986} turn={9} />
      <Tile name="useText_6_3" is="火" x={492} y={988} turn={-9} />
      <Tile name="useText_7" is="耳" x={258} y={1036} turn={-10} />
      <Tile name="useText_3_1" is="福" x={340} y={1126} turn={6} />
      <Tile name="useText_1" is="雨" x={448} y={1136} turn={-8} />
      <Tile name="useText_2_3" is="花" x={562} y={1122} turn={10} />
      <Tile name="useText_4" is="关" x={296} y={1228} turn={-6} />
      <Tile name="useText_2_4" is="花" x={400} y={1236} turn={9} />
      <Tile name="useText_5" is="拜年" x={534} y={1230} turn={-4} />
      <Tile name="useText_3_2" is="福" x={668} y={1218} turn={8} />
      <Tile name="useText_11" is="火" x={440} y={980} hidden />

      <Zone name="connector_1" at={at(495, 350)} size={[260, 220]} />
      <Zone name="connector_8" at={at(495, 370)} size={[230, 220]} hidden />
      <Zone name="connector_2_1" at={at(80, 680)} size={[170, 150]} />
      <Zone name="connector_2_2" at={at(675, 678)} size={[170, 140]} />
      <Zone name="connector_2_3" at={at(100, 360)} size={[270, 230]} />
      <Zone name="connector_2_4" at={at(490, 300)} size={[520, 260]} />
      <Zone name="connector_3_1" at={at(303, 700)} size={[140, 280]} />
      <Zone name="connector_3_2" at={at(443, 700)} size={[140, 280]} />
      {/* The halves of one word are laid side by side, whichever pillar that is: each knows its own. */}
      <Zone name="connector_7" at={at(373, 690)} size={[466, 330]} />
      <Zone name="connector_4" at={at(373, 690)} size={[466, 330]} />
      <Zone name="connector_5" at={at(373, 700)} size={[260, 310]} hidden />
      <Zone name="connector_11" at={at(650, 1010)} size={[200, 290]} />
    </Node>
    <Speaker name="manSay" at={spot(444, 590)} figure="manAll" />
    <Speaker name="grandpaSay" at={spot(140, 985)} figure="glumGrandpa" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 1010), tall: 480 });

/**
 * The hidden useText_11 is left out, as it needs no hiding. A tile added to the level has to be
 * added here too, or it will lie about in the finished picture.
 */
const tiles = ['1', '2_1', '2_2', '2_3', '2_4', '3_1', '3_2', '4', '5', '6_1', '6_2', '6_3', '7', '8', '9_1', '9_2'].map(
  (n) => `useText_${n}`,
);
/**
 * Number 8 is not a coat but the cheerful grandfather; his gloomy double, `#new_bg_8_1`, is hidden
 * instead. Both skies are in the list, and the night covers the clear one.
 */
const coats = [2, 3, 4, 5, 6, 7, 8, 9].map((n) => `#new_bg_${n}`);
const pairs = ['windowNode', 'dlNode', 'fuNode', 'clNode'].flatMap((name) => [`${name}_1`, `${name}_2`]);
/**
 * Sets up the finished yard by hand, without playing the level, so it must be kept in step with
 * what the play leaves behind. `moved` holds shifts, not places: the scrolls come down 200 from
 * their start and end in the middle of the mask. The fortunes are turned by 180, the angle at
 * which `upsideDown` comes to rest. The grandfather and the child are raised because they stand
 * below the part of the yard that is photographed.
 */
export const end = photo(level, {
  at: spot(375, 584),
  tall: 690,
  hide: [...tiles, '#new_bg_8_1', 'houText', 'cloud', 'swapMe', 'missingBlossoms'],
  show: [
    ...coats,
    ...pairs,
    '#new_hua_1',
    '#new_cl_4',
    '#new_laotou_2',
    '$new_fu_2',
    'clNode_1Whole',
    'clNode_2Whole',
    'yanhua',
    'monkeyStar',
  ],
  turned: { fuNode_1: 180, fuNode_2: 180 },
  moved: { clNode_1: [0, -200], clNode_2: [0, -200], '#new_bg_8': [-130, 340], '#new_laotou_2': [490, 130], monkeyStar: [0, -20] },
});
