import {
  breathes,
  Choice,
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
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { ink, shadow } from 'art';
import * as couple from './couple';
import * as garden from './garden';
import * as gates from './gates';

const backToFront = [7, 6, 5, 4, 3, 2, 1, 0];
const gate = (i: number) => spot(346 - 22 * i, 1222 - 36 * i);
const her = [190, 700] as const;
const herMouth = spot(her[0], her[1] + couple.herFace + 40);
const onPresents = spot(100, 1166);

// Pictures that several nodes show.
const key = { art: couple.key, name: 'key' };
const notebook = { art: couple.notebook, name: 'notebook' };
const portrait = { art: couple.portrait, name: 'portrait' };
const lips = { art: couple.lips, name: 'lips' };
const bag = { art: couple.bag, name: 'bag' };
const confetti = { art: garden.confetti, density: 1, name: 'confetti' };
const shade = { art: garden.shade, name: 'shade' };
const everything = [1100, 1734] as const;

const level = (
  <Level name="LevelRaver32_3244" place={garden.garden} clock={false} score="common.satisfaction">
    <Node name="easel" at={spot(640, 440)} picture={garden.easel} />
    <Node name="giftTable" at={spot(656, 730)} picture={garden.giftTable} />
    <Zone name="womanConnector" at={spot(190, 520)} size={[260, 380]} />
    <Zone name="inHouseConnector" at={spot(260, 520)} size={[500, 420]} />
    <Node name="woman" at={spot(...her)} components={[breathes()]}>
      <Node name="dress" picture={couple.herBody + couple.akimbo('Left')} />
      <Node name="womanHandDown" picture={couple.akimbo('Right')} />
      <Head name="herHead" of={couple.bride} look={{ face: 'happy' }} />
      <Head name="crossHead" of={couple.bride} look={{ face: 'angry' }} hidden />
      <Node name="gaitou" picture={couple.veil} />
      <Node name="herBag" at={[-84, 84]} scale={0.8} picture={bag} hidden />
    </Node>
    <Figure name="manInHouse" at={spot(396, 706)} rig={couple.sneaking} animation="animation" hidden />
    <Figure name="xinniangSp" at={spot(...her)} rig={couple.cross} hidden />
    <Node name="womanDa" at={spot(...her)} picture={couple.smack} hidden />
    <Node name="parents" hidden>
      <Node name="father" at={spot(140, 704)} picture={couple.father} components={[breathes(1.03, 0.25)]} />
      <Node name="mother" at={spot(296, 696)} picture={couple.mother} components={[breathes()]} />
    </Node>

    {backToFront.map((i) => (
      <Node
        name={`beaten${i + 1}`}
        at={spot(240 - 26 * i + (i % 2) * 44, 1262 - 40 * i)}
        picture={gates.beaten(i)}
        components={[pops()]}
        hidden
      />
    ))}
    {backToFront.map((i) => (
      <Node name={`door${i + 1}`} at={gate(i)}>
        <Node name="leftDoor" picture={gates.leaves[i].left} />
        <Node name="rightDoor" picture={gates.leaves[i].right} />
        <Node name="suo" at={[0, 160 - i * 2]} picture={gates.locks[i]}>
          {i === 6 && [<Node name="wendu1" picture={gates.column(16)} />, <Node name="wendu2" picture={gates.column(-58)} hidden />]}
        </Node>
      </Node>
    ))}
    <Zone name="frontLock" at={spot(275, 935)} size={[250, 330]} />
    <Zone name="door8ClickNode" at={spot(192, 830)} size={[310, 300]} hidden />

    <Node name="presents" at={spot(100, 1214)} picture={garden.presents} />
    <Node name="book0" at={onPresents} turn={-8} picture={notebook} />
    <Figure name="bestMan" at={spot(672, 1290)} rig={garden.bestMan} animation="animation" flip />

    {/* His places are counted from here. */}
    <Node name="path" at={spot(392, 1112)}>
      <Item name="man" at={[138, -160]} size={[215, 400]} anchor={[0.6, 0]} locked>
        <Node name="shadow" picture={shadow(76)} />
        <Node name="handTouchDown" at={[-90, 0]} turn={70} picture={couple.bouquet} hidden />
        <Node name="upright" components={[breathes()]}>
          <Node name="suit" picture={couple.hisBody} />
          <Head name="hisHead" of={couple.groom} look={{ eyes: 'open', brows: 'sad', mouth: 'smile', turn: -0.4 }} />
          <Node name="bazhang" picture={couple.palmPrint} hidden />
          <Head name="redFace" of={couple.groom} look={{ face: 'love', skin: 'red', turn: -0.4 }} hidden>
            <Node name="kissMark" picture={couple.kissMark} />
          </Head>
          <Node name="handTouchThing" picture={couple.withBouquet} />
          <Node name="handYaoshi" at={[-146, 176]} turn={10} picture={key} hidden />
          <Node name="handTouchYaoshi" picture={couple.reaching} hidden />
          <Node name="kaisuo" picture={couple.picking} components={[rocks(1, 0.06)]} hidden />
          <Node name="handPhoto" picture={couple.behindHerPhoto} hidden />
          <Node name="phoneInHand" picture={couple.withPhone} />
          <Node name="bookInHand" picture={couple.withBook} hidden />
        </Node>
        <Node name="saomiao" picture={{ art: couple.scan, density: 0.6 }} components={[rocks(2, 0.2)]} hidden />
        <Zone name="manConnector" at={[-60, 210]} size={[360, 420]} />
        <Zone name="phoneClickNode" at={[110, 200]} size={[120, 150]} hidden />
      </Item>
    </Node>
    <Node name="finale" at={spot(424, 1250)} picture={shadow(110)} components={[pops()]} hidden>
      <Figure name="newlyweds" rig={couple.carriedOff} animation="animation" />
      <Node name="left" at={[160, 700]} picture={confetti} components={[rocks(9, 0.6)]} />
      <Node name="right" at={[-250, 380]} picture={confetti} flip components={[rocks(9, 0.8)]} />
    </Node>

    <Item name="yaoshiDrag" at={spot(646, 1230)} picture={key} touch={[120, 100]} />
    <Item name="bookDrag" at={onPresents} turn={-8} picture={notebook} opacity={0} locked />
    <Item name="baoDrag" at={spot(656, 678)} picture={bag} locked />
    <Item name="photo" at={spot(640, 436)} picture={portrait} locked />
    <Zone name="womanHeadTouchNode" at={spot(her[0], her[1] + couple.herFace - 16)} size={[220, 232]} hidden />
    <Item name="zuiDrag" at={herMouth} size={[120, 120]} hidden>
      <Node name="puckered" picture={lips} components={[rocks(12, 0.25)]} />
    </Item>
    <Node name="zui" at={herMouth} opacity={0}>
      <Node name="band" picture={couple.pout} anchor={[0, 0.5]} />
      <Node name="zuijian">
        <Node name="tip" turn={90} picture={lips} />
      </Node>
      <Node name="zuiStartPos" />
    </Node>

    <Node name="notYet" at={spot(345, 620)} picture={garden.notice} components={[pops()]} hidden>
      <Words name="reason" say="level3244.added3" size={[420, 44]} fontSize={32} />
    </Node>
    <Speaker name="manSay" at={spot(510, 862)} figure={faceIn('hisHead')} leans="left" />
    <Speaker name="womanSay" at={spot(250, 356)} figure={faceIn('herHead')} leans="right" />
    <Speaker name="manInSay" at={spot(396, 360)} />

    <Node name="phoneDetail" zIndex={100} size={everything} blocks hidden>
      <Node name="behindPhone" size={everything} picture={shade} />
      <Node name="screen" at={spot(375, 740)} picture={garden.chat(couple.portrait)}>
        <Node name="yuyinClickNode" at={[34, -40]} picture={garden.message} components={[rocks(1.5, 0.4)]} />
        <Node name="yuyin" at={[170, 10]} picture={garden.loud} hidden />
      </Node>
    </Node>
    <Node name="card" zIndex={100} size={everything} blocks hidden>
      <Node name="behindCard" size={everything} picture={shade} />
      <Node name="paper" at={spot(375, 740)} picture={{ art: garden.card, density: 1 }}>
        <Words name="question" say="level3244.added1" at={[0, 232]} size={[540, 110]} fontSize={44} colour={ink} outline={undefined} />
        {['text1', 'text2', 'added2', 'text3'].map((answer, i) => (
          <Choice name={`xx${i + 1}`} say={`level3244.${answer}`} at={[0, 116 - i * 120]} size={[530, 108]} />
        ))}
      </Node>
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(400, 990), tall: 620 });
export const end = photo(level, {
  at: spot(375, 830),
  tall: 688,
  moved: { parents: [-170, -170], finale: [40, 90], right: [560, 0], left: [-120, 0], bestMan: [0, 130] },
  hide: ['woman', 'man', 'yaoshiDrag', 'baoDrag', 'photo', 'book0', ...backToFront.map((i) => `door${i + 1}`)],
  show: ['finale', 'parents', ...backToFront.map((i) => `beaten${i + 1}`)],
});
