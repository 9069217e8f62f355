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
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { put, shadow, thing } from 'art';
import * as pair from './pair';
import * as set from './places';

const dogsFeet = spot(200, 1030);
const herFeet = spot(540, 1030);
/** From the corner that the things' places are counted from. */
const overTheBox = [240, -462] as const;

const offered = {
  briefcaseDrag: thing('briefcase', { size: 150 }),
  pillowDrag: set.pillow,
  phoneDrag: thing('phone', { size: 140 }),
  coffeeDrag: put(set.coffee, { scale: 1.15 }),
  ufotoyDrag: set.flyingDisc,
  laptopDrag: thing('laptop', { size: 150 }),
  uniformDrag: set.suit,
  casualDrag: set.shirt,
  saladDrag: thing('salad', { size: 150 }),
  beefchopDrag: thing('steak', { size: 145 }),
  microphoneDrag: thing('microphone', { size: 145 }),
  posterDrag: set.poster,
};
const herHeads = ['#541-r-f-m2.2', 'haggard', 'pouting', '#541-r-f-m.3', '#541-r-f-m2.3', '#541-r-f-m-ku'];

const level = (
  <Level name="LevelRaver70_7008" place={set.gate} counter="gift">
    <Node name="sun" at={spot(120, 340)} picture={set.sun} components={[rocks(6, 1.6)]} />
    <Node name="drizzle" at={spot(530, 300)} picture={set.drizzle} components={[rocks(3, 1.1)]} />
    <Node name="kennel" at={spot(70, 930)} picture={set.kennel} scale={1.1} />
    <Node name="discOnTheRoof" at={spot(44, 610)} turn={36} picture={put(set.disc, { scale: 0.7 })} {...appears} />
    <Node name="busStop" at={spot(694, 940)} picture={set.busStop} />
    <Node name="poster" at={spot(686, 510)} turn={-5} picture={set.poster} {...appears} />
    <Node name="loudspeaker" at={spot(372, 960)} picture={set.loudspeaker} {...appears} />
    <Node name="work" at={spot(700, 1010)} picture={set.work} {...appears} />
    <Node name="#541-s-in-zang" at={spot(10, 1130)} picture={set.prints} hidden />
    <Node name="pillow" at={spot(200, 1000)} picture={<g transform="scale(1.8 1.15)">{set.pillow}</g>} {...appears} />

    <Node name="dog" at={dogsFeet} picture={shadow(110)}>
      <Node name="dogTail" at={[-70, 84]}>
        <Node name="#541-r-a-weiba" picture={put(pair.tail, { flip: true })} />
        <Node name="#541-r-a-weiba1" picture={put(pair.floweredTail, { flip: true })} hidden />
      </Node>
      <Node name="dogBody" components={[breathes()]}>
        <Node name="dogCasual1" picture={pair.bare} />
        <Node name="dogCasual2" hidden>
          <Node name="#541-r-a2" picture={pair.inShirt} />
          <Node name="#541-r-a2.1" picture={pair.garlanded} hidden />
        </Node>
        <Node name="dogFatCasual1" picture={pair.fatBare} hidden />
        <Node name="dogFatCasual2" picture={pair.fatInShirt} hidden />
        <Node name="dogUniform" hidden>
          <Node name="#541-r-a5.1" picture={pair.inSuit} />
        </Node>
        <Node name="dogHead" at={[0, pair.headHeight]}>
          <Figure name="gladDog" rig={pair.head('smug')} animation="idle" />
          <Figure name="crossDog" rig={pair.head('angry')} animation="idle" hidden />
          <Node name="#541-r-a-biaoqing" picture={pair.weary} />
          <Node name="glasses" picture={pair.glasses} />
          <Node name="sunHat" picture={pair.sunHat} hidden />
          <Node name="#541-g-o6" at={[0, -84]} picture={set.disc} hidden />
        </Node>
        <Node name="dirty">
          <Node name="#541-r-a-zang1" picture={pair.mud(1)} hidden />
          <Node name="#541-r-a-zang2" picture={pair.mud(1.6)} hidden />
        </Node>
        <Node name="#541-r-a-shouji" picture={pair.phoneInPaw} hidden />
        <Node name="microphone">
          <Node name="#541-r-a-mai" picture={pair.slimSinger} hidden />
          <Node name="#541-r-a-mai2" picture={pair.slimSinger} hidden />
          <Node name="#541-r-a-mai3" picture={pair.fatSinger} hidden />
          <Node name="#541-r-a-mai4" picture={pair.fatSinger} hidden />
        </Node>
        <Node name="goodLife" picture={set.float} hidden>
          <Node name="shades" at={[0, pair.headHeight]} picture={pair.shades} />
        </Node>
      </Node>
      <Node name="#541-g-o4" at={[160, 330]} picture={set.notes} components={[rocks(10, 0.3)]} hidden />
    </Node>

    <Node name="lady" at={herFeet} picture={shadow(120)}>
      <Node name="#541-r-f-m1.2" at={[78, 210]} picture={pair.tail} />
      <Node name="ladyBody" components={[breathes(1.015, 0.4)]}>
        {Object.entries(pair.outfits).map(([name, rig], i) => (
          <Figure name={name} rig={rig} animation="idle" hidden={i > 0} />
        ))}
        <Head name="#541-r-f-m2.2" of={pair.woman} look={{ face: 'happy', mouth: 'laugh' }} worn={pair.panting} />
        <Head name="haggard" of={pair.woman} look={{ face: 'dizzy', tint: 'blue' }} hidden />
        <Head name="pouting" of={pair.woman} look={{ face: 'begging', mouth: 'frown' }} hidden />
        <Head name="#541-r-f-m.3" of={pair.woman} look={{ face: 'love', mouth: 'laugh' }} worn={pair.panting} hidden />
        <Head name="#541-r-f-m2.3" of={pair.woman} look={{ face: 'love' }} hidden />
        <Head name="#541-r-f-m-ku" of={pair.woman} look={{ face: 'crying' }} hidden />
        <Node name="#541-r-f-m-heiyanquan" picture={pair.darkRings} />
        <Node name="#541-r-f-m2.6" picture={pair.briefcaseInMouth} hidden />
        <Node name="crown" picture={pair.crown} hidden />
      </Node>
    </Node>

    <Words name="dogLabel" say="level7008.text1" at={spot(180, 1080)} size={[220, 46]} fontSize={36} />
    <Words name="ladyLabel" say="level7008.text2" at={spot(560, 1080)} size={[220, 46]} fontSize={36} />
    <Node name="briefcase" at={spot(412, 990)} picture={thing('briefcase', { size: 96 })} {...appears} />
    <Node name="cups" at={spot(684, 1150)} picture={set.cups} {...appears} />
    <Node name="saladBowl" at={spot(574, 1210)} picture={thing('salad', { size: 100 })} {...appears} />
    <Node name="plantedPhone" at={spot(70, 1250)} picture={set.plantedPhone} {...appears} />
    <Node name="bone" at={spot(186, 1220)} picture={thing('bone', { size: 90, turn: 30 })} {...appears} />
    <Node name="box" at={spot(375, 1296)} picture={set.carton} />
    <Node name="savings" at={spot(375, 1280)} picture={set.savings} {...appears} />
    <Node name="#541-e" at={spot(370, 500)} picture={set.wages} components={[pops(), rocks(3, 0.5)]} hidden />

    <Node name="things" at={spot(135, 695)}>
      <Node name="#541-g-o1.2" at={[-92, -322]} turn={70} picture={put(set.suit, { scale: 0.6 })} hidden />
      <Node name="#541-g-o.2" at={[540, -560]} turn={-20} picture={put(set.shirt, { scale: 0.6 })} hidden />
      {Object.entries(offered).map(([name, art]) => (
        <Item name={name} at={overTheBox} picture={art} touch={[190, 180]} hidden />
      ))}
    </Node>
    <Zone name="leftConnector" at={spot(187, 790)} size={[320, 530]} />
    <Zone name="rightConnector" at={spot(570, 730)} size={[340, 650]} />
    <Speaker name="dogNode" at={spot(200, 540)} figure={['gladDog', 'crossDog']} widest={390} leans="left" />
    <Speaker name="ladyNode" at={spot(520, 420)} figure={herHeads.map(faceIn)} />

    <Speaker name="beforeGameStartNode" at={spot(260, 500)}>
      <Node name="night" at={[-260, 500]} picture={scenery(set.study, 0.6)}>
        <Node name="sleepless" at={[270, -1010]} picture={pair.sleepless} components={[breathes()]} />
        <Node name="soulless" at={[270, -1010]} picture={{ art: pair.soulless, density: 1.2 }} components={[rocks(2, 0.4)]} hidden />
        <Node name="desk" at={[0, -1000]} picture={{ art: set.desk, density: 1 }} />
        <Node name="lickFaceNode" at={[570, -1066]}>
          <Node name="#541-a-gou1" picture={{ art: pair.waitingDog, density: 1.2 }} />
          <Node name="#541-a-gou2" picture={{ art: pair.lickingLow, density: 1.2 }} hidden />
          <Node name="#541-a-gou3" picture={{ art: pair.lickingHigh, density: 1.2 }} hidden />
        </Node>
        <Node name="souls" at={[420, -300]} scale={0.7}>
          <Node name="#541-e2" at={[-200, -30]} picture={pair.herSoul} opacity={0} />
          <Node name="#541-e1" at={[150, -380]} picture={pair.hisSoul} opacity={0} />
        </Node>
      </Node>
    </Speaker>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 720), tall: 688, hide: ['beforeGameStartNode'] });

const gone = [
  'drizzle',
  'beforeGameStartNode',
  'dogCasual1',
  'ladyFatCasual1',
  '#541-r-f-m1.2',
  '#541-r-f-m2.2',
  '#541-r-f-m-heiyanquan',
  '#541-r-a-biaoqing',
];
const got = [
  'dogFatCasual2',
  'ladyUniform',
  '#541-r-f-m.3',
  'sunHat',
  'pillow',
  'discOnTheRoof',
  'poster',
  'loudspeaker',
  'work',
  'briefcase',
];
export const end = photo(level, { at: spot(375, 690), tall: 688, hide: gone, show: [...got, '#541-e', 'goodLife', 'crown'] });
