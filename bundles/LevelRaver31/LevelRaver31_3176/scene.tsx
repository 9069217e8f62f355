/*
 * Builds the stage of one level as a tree of named nodes and takes two pictures from it, a cover
 * and an ending. The spots at the top are places shared by several nodes, suite and people supply
 * the art, and the tree joins them. The later state of a thing stands in the tree from the start,
 * marked hidden, so showing and hiding by name is enough to change the room. The lists at the end
 * use those names to set up the finished room for the last picture.
 */
import {
  breathes,
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Scissors,
  Speaker,
  Subtitle,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { put } from 'art';
import * as people from './people';
import * as suite from './suite';

/**
 * The closed and the open picture of a thing take the same spot, because both are drawn around the
 * same 0, 0. With numbers of its own, one of them would jump when the two are swapped.
 */
const sill = spot(96, 570);
const mouseHole = spot(96, 722);
const wardrobe = spot(262, 740);
const door = spot(668, 724);
const airConditioner = spot(648, 306);
const weddingPhoto = spot(458, 500);
const ceiling = spot(440, -20);
const bed = spot(462, 975);
const pile = spot(116, 1272);
/**
 * The y includes the figure's own height from people, so a change of that height moves both
 * xinniang and #xinniang-2, which stand here.
 */
const bride = spot(410, 1100 + people.heights.bride);
const groom = spot(620, 1064 + people.heights.groom);

/**
 * Shared by #hb-1 and hongbaoDrag, which also share the spot 626, 1222. The piece to drag
 * therefore lines up with the piece on show; keep the two spots equal.
 */
const envelope = { art: put(people.envelope, { turn: 8, scale: 1.1 }), name: 'hb-1' };
/**
 * The place in this list decides the name, the colour and the rocking of a balloon. The sixth has
 * i = 5, so it is #q6, takes hue 5 % 5 = 0 and rocks with 1 + 1 / 5 = 1.2. An entry put in the
 * middle renames all that follow it.
 */
const balloons = [
  [230, 282],
  [298, 290],
  [350, 620],
  [578, 626],
  [640, 760],
  [712, 776],
  [656, 870],
  [714, 916],
  [48, 960],
];

/**
 * Hiding places come as pairs on one spot, the closed picture visible and the open one hidden, as
 * with #dong and #dong-2. Touch areas are Zones of their own, so swapping a picture does not alter
 * where a tap counts. The bed is split up so that dentures and #r5 can come between bed and
 * valance. Names are repeated as plain strings in shut, open, end and solution.ts, and a rename
 * has to reach them all.
 */
const level = (
  <Level name="LevelRaver31_3176" place={suite.suite} counter="heart" front={<Subtitle edges={{ bottom: 10 }} />}>
    <Node name="window" at={sill} picture={suite.window}>
      <Node name="outside">
        {people.outside.map(({ guest, at, art }) => (
          <Node name={`outside${guest}`} at={at} picture={art} components={[pops()]} hidden />
        ))}
      </Node>
      <Node name="glass" picture={suite.glass} />
    </Node>
    <Node name="#chuanglian" at={sill} picture={suite.openCurtain} hidden />
    <Node name="#chuanglian2" at={sill} picture={suite.drawnCurtain} components={[breathes(1.012, 0.9)]} />
    <Node name="#dong" at={mouseHole} picture={suite.mouseDoor} />
    <Node name="#dong-2" at={mouseHole} picture={suite.mouseHole} hidden />
    <Node name="wardrobe" at={wardrobe} picture={suite.wardrobe} />
    <Node name="#guizikai" at={wardrobe} picture={suite.openWardrobe} hidden />
    <Node name="door" at={door} picture={suite.door} />
    <Node name="#men" at={door} picture={suite.openDoor} hidden />
    <Node name="airConditioner" at={airConditioner} picture={suite.airConditioner} />
    <Node name="#kongtiao" at={airConditioner} picture={suite.openAirConditioner} hidden />
    <Node name="weddingPhoto" at={weddingPhoto} picture={suite.weddingPhoto} />
    <Node name="#quanjiafu" at={weddingPhoto} picture={suite.cutPhoto} hidden />
    <Node name="#D" at={ceiling} picture={{ art: suite.chandelier, density: 1.2 }} components={[rocks(2, 0.7)]}>
      <Node name="legs" picture={suite.danglingLegs} />
    </Node>

    <Node name="#r4" at={spot(340, 934)} picture={people.friend} />
    <Node name="bed" at={bed} picture={suite.bed} />
    <Node name="dentures" at={spot(462, 760)} picture={suite.dentures} />
    <Node name="#r5" at={spot(462, 806)} picture={people.grandpa} components={[pops()]} hidden />
    <Node name="valance" at={bed} picture={suite.valance} />
    <Node name="#beizi" at={bed} picture={suite.quilt} components={[breathes(1.025, 1.1)]} />
    <Node name="#beizi-2" at={bed} picture={suite.liftedQuilt} hidden />

    <Zone name="qhbConnector" at={spot(146, 820)} size={[280, 220]} />
    <Zone name="curtainClickNode" at={spot(96, 420)} size={[176, 310]} />
    <Zone name="holeTouchNode" at={spot(96, 676)} size={[130, 116]} />
    <Zone name="cabinetClickNode" at={spot(262, 596)} size={[136, 290]} />
    <Zone name="doorTouchNode" at={spot(668, 560)} size={[150, 326]} />
    <Zone name="kongtiaoClickNode" at={spot(648, 314)} size={[190, 116]} />
    <Zone name="dengTouchNode" at={spot(440, 314)} size={[200, 160]} />
    <Zone name="beiziTouchNode" at={spot(462, 790)} size={[320, 240]} />
    <Zone name="handTouchNode" at={spot(232, 950)} size={[160, 100]} />

    {balloons.map(([x, y], i) => (
      <Node name={`#q${i + 1}`} at={spot(x, y)} picture={suite.balloon(suite.hues[i % 5])} components={[rocks(5, 1 + (i % 4) / 5)]} />
    ))}
    <Figure name="qianghongbaoSp" at={spot(146, 830)} rig={people.scuffle} animation="animation" />

    <Node name="#r" at={spot(100, 572)} picture={people.uncle} components={[pops()]} hidden />
    <Node name="#r1" at={spot(262, 730)} picture={people.boss} components={[pops()]} hidden />
    <Node name="#r2" at={spot(92, 724)} picture={people.cousin} components={[pops()]} hidden />
    <Node name="#r3" at={spot(668, 728)} picture={people.aunt} components={[pops()]} hidden />
    <Node name="#r7" at={spot(640, 316)} picture={people.neighbour} components={[pops()]} hidden />
    <Node name="#quanjiafu-2" at={weddingPhoto} picture={people.mother} components={[pops()]} hidden />
    <Node name="#D2" at={spot(440, 380)} picture={people.classmate} components={[rocks(4, 0.4)]} hidden />
    <Node name="qianghongbao2" at={spot(140, 920)} picture={people.paidOff} components={[pops()]} hidden />

    <Node name="shreds" at={pile} picture={suite.shreds} />
    <Node name="#qiqiudui" at={pile} picture={suite.pile} components={[breathes(1.03, 0.8)]} />
    <Zone name="qiqiuClickNode" at={spot(116, 1150)} size={[210, 250]} />
    <Node name="#r6" at={pile} picture={people.host} components={[pops()]} hidden />
    <Node name="sideTable" at={spot(272, 1320)} picture={suite.sideTable} />

    <Node name="candlelight" at={spot(0, 0)} picture={scenery(suite.candlelight, 0.3)} opacity={0} />
    <Node name="takings" at={spot(462, 790)} picture={suite.takings} components={[pops()]} hidden />
    <Node name="#xinlang-2" at={groom} picture={<circle cy="-200" r="4" />}>
      <Figure name="stuffedGroom" rig={people.stuffedGroom} animation="animation" />
    </Node>
    <Figure name="xinlangAll" at={groom} rig={people.caughtGroom} animation="animation" hidden />
    <Figure name="xinniang" at={bride} rig={people.waryBride} animation="animation" />
    <Node name="#xinniang-2" at={bride} picture={<circle cy="-200" r="4" />} hidden>
      <Figure name="richBride" rig={people.richBride} animation="animation" />
    </Node>
    <Node name="#hb-1" at={spot(626, 1222)} picture={envelope} components={[rocks(6, 0.4)]} hidden />
    <Item name="hongbaoDrag" at={spot(626, 1222)} picture={envelope} touch={[110, 110]} opacity={0} hidden />
    <Scissors name="jiandao" at={spot(284, 1196)} colour="#FFB92E" />
    <Item name="chuiziDrag" at={spot(262, 392)} size={[140, 96]}>
      <Node name="#chuizi" at={[46, -33]} turn={-70} picture={suite.mallet} />
      <Node name="zhaChui" at={[-80, 20]} picture={suite.burst} scale={0} />
    </Item>
    <Node name="zhalie" picture={suite.burst} opacity={0} />
    <Node name="hearts" at={spot(500, 930)} picture={{ art: suite.hearts, density: 1 }} components={[rocks(3, 0.8)]} hidden />

    <Zone name="photoConnector" at={weddingPhoto} size={[230, 190]} />
    <Zone name="xinlangConnector" at={spot(620, 1130)} size={[230, 330]} />
    <Zone name="qiqiuduiConnector" at={spot(116, 1150)} size={[230, 270]} />
    <Speaker name="womanSay" at={spot(440, 990)} leans="right" figure={['xinniang', 'richBride']} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 1010), tall: 520 });

/**
 * The number in a name does not tell its state: #chuanglian2 is the drawn curtain and belongs
 * here, while #dong-2 and #beizi-2 are open states. The entries legs, #r4, qianghongbaoSp and
 * #qiqiudui have no counterpart in open; they simply go.
 */
const shut = [
  '#chuanglian2',
  '#dong',
  'wardrobe',
  'door',
  'airConditioner',
  'weddingPhoto',
  'legs',
  '#beizi',
  '#r4',
  'qianghongbaoSp',
  '#qiqiudui',
];
/**
 * The guests' names are built in the same way as in the tree, so a guest added to people.outside
 * appears here by himself.
 */
const open = [
  '#chuanglian',
  '#dong-2',
  '#guizikai',
  '#men',
  '#kongtiao',
  '#quanjiafu',
  '#beizi-2',
  ...people.outside.map(({ guest }) => `outside${guest}`),
];
/**
 * Both versions of the couple are exchanged: #xinlang-2 and xinniang go, xinlangAll and
 * #xinniang-2 come. Their spots start from 1064 and 1100 while the picture is taken at y 590,
 * hence the large shifts in moved.
 */
export const end = photo(level, {
  at: spot(375, 590),
  tall: 688,
  hide: [...shut, '#xinlang-2', 'xinniang', 'jiandao', 'chuiziDrag'],
  show: [...open, 'candlelight', 'takings', 'xinlangAll', '#xinniang-2'],
  plays: { xinlangAll: 'glad' },
  moved: { '#xinniang-2': [-30, 400], xinlangAll: [-10, 380] },
});
