/*
 * Builds the node tree of level 1201, with what can be touched, what can be found and the pictures
 * made from it for the cover and the end. It is a description without game logic: nodes are known
 * by name, and the player in solution.ts uses some of the same names, so renaming one breaks its
 * users. One table of places feeds both the furniture and the finds. Later nodes lie over earlier
 * ones, and much of the tree starts hidden beneath the thing that covers it. The finale is built
 * once, then shown in the level and drawn again for the end picture.
 */
import {
  drawn,
  Figure,
  Finds,
  Label,
  Level,
  Node,
  Pill,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  Subtitle,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { dot, puppet, shadow, stroke } from 'art';
import { times } from 'art/places/brush';
import { Cover } from '../cast/props';
import { nearSofa, opening, rays } from './opening';
import * as people from './people';
import * as room from './room';

/**
 * These are the middles of the things, in a picture of 750 by 1334. Nodes and finds follow a
 * change here, but the zones, the sparks, the plates, the rail and the raised lamp have numbers of
 * their own and must be moved by hand.
 */
const places = {
  sofa: [372, 690],
  table: [650, 850],
  desk: [644, 690],
  airConditioner: [128, 300],
  bookcase: [104, 590],
  portrait: [640, 380],
  lamp: [372, 380],
  safe: [662, 1010],
} as const;
const at = (name: keyof typeof places) => spot(places[name][0], places[name][1]);

/**
 * Each row gives a name, a width, a height and perhaps a flag, and is paired by its index with
 * room.likenesses. Rows must not be reordered in one list alone, or a find gets the likeness of
 * another.
 */
const finds: Find[] = (
  [
    ['sofa', 250, 130, true],
    ['table', 170, 120],
    ['desk', 160, 110],
    ['airConditioner', 180, 90, true],
    ['bookcase', 160, 330],
    ['portrait', 130, 150, true],
    ['lamp', 170, 170, true],
    ['safe', 130, 130, true],
  ] as const
).map(([name, wide, tall, hidden], i) => ({ spot: [places[name][0], places[name][1], wide, tall], likeness: room.likenesses[i], hidden }));

/**
 * The spark flares to 1.2, sinks to 0.4, flares again and goes out. The second zero at the end
 * keeps it dark for a moment before it starts over.
 */
const sparking = puppet({
  parts: { spark: { art: room.spark } },
  animations: {
    animation: { duration: 0.7, parts: { spark: { wide: [0, 1.2, 0.4, 1, 0, 0], tall: [0, 1.2, 0.4, 1, 0, 0], turn: [0, 90] } } },
  },
});
/**
 * Seven notes fan out from one point. Counting from the middle, i - 3 sends note 0 to -225, lets
 * note 3 go straight and sends note 6 to 225. The halfway heights 40, 100 and 160 keep them from
 * moving as one row.
 */
const shower = puppet({
  parts: Object.fromEntries(Array.from({ length: 7 }, (_, i) => [`note${i}`, { art: room.note() }])),
  animations: {
    animation: {
      duration: 1.4,
      times: 1,
      parts: Object.fromEntries(
        Array.from({ length: 7 }, (_, i) => [
          `note${i}`,
          { x: [0, (i - 3) * 60, (i - 3) * 75], y: [0, 40 + (i % 3) * 60, 380], turn: [0, 200 - i * 70] },
        ]),
      ),
    },
  },
});
/**
 * People in the room share this scale, and some correct it by a factor of their own: 0.7 * 0.92
 * makes 0.644 for the kneeling friend.
 */
const far = 0.7;
const footing = { art: shadow(70), name: 'footing' };

/**
 * What is left behind stands before the thing itself in this list and at the same spot, so it is
 * covered even once it is shown, until the thing goes. The wires before the air conditioner and
 * the planks before the bookcase work like this.
 */
const furniture = (
  <>
    <Node name="#dx1" at={at('airConditioner')} picture={room.socket + room.wire('#F2545B')} hidden />
    <Node name="#dx2" at={at('airConditioner')} picture={room.wire('#4C9BE8')} flip hidden />
    <Figure name="dianxian1" at={spot(92, 368)} rig={sparking} hidden />
    <Figure name="dianxian2" at={spot(164, 368)} rig={sparking} timeScale={1.3} hidden />
    <Node name="#ktiao" at={at('airConditioner')} picture={room.airConditioner} components={[rocks(0.8, 0.12)]} />
    <Node name="#muto" at={at('bookcase')} picture={room.planks} hidden />
    <Node name="#shug" at={at('bookcase')} picture={room.bookcase} />
    <Node name="#qiangb2" at={at('sofa')} picture={room.wallBehindSofa} hidden />
    <Node name="#laj1" at={at('sofa')} picture={room.emptyPackets} hidden />
    <Node name="#shaf" at={at('sofa')} picture={room.sofa} />
    <Node name="deskMarks" at={at('desk')} picture={room.deskMarks} hidden />
    <Node name="#db1" at={at('desk')} picture={room.desk} />
    <Node name="droppedDumplings" at={spot(650, 890)} turn={8} picture={{ art: room.plate, name: 'plate' }} hidden />
    <Node name="zz" at={at('table')} picture={room.teaTable} />
    <Node name="zuozi1" at={spot(650, 800)} picture={{ art: room.plate, name: 'plate' }} />
    <Node name="rail" at={spot(652, 272)} picture={room.rail} />
    <Node name="niche" at={at('portrait')} picture={room.niche} />
    <Node name="#huangj" at={at('portrait')} picture={room.goldBars} />
    <Node name="#xkuang" at={at('portrait')} picture={room.portrait} />
    <Node name="lampCord" at={at('lamp')} picture={room.lampCord} />
    <Node name="#dengd" at={at('lamp')} picture={room.bareBulb} hidden />
    <Node name="#deng2" at={at('lamp')} picture={room.lampDown} components={[pops()]} hidden />
    <Node name="#ss" at={at('lamp')} picture={room.glitter} components={[rocks(6, 0.3)]} hidden />
    <Reach name="#deng1" at={spot(372, 290)} touch={[170, 260]} touchAt={[0, -15]} picture={room.lampUp} />
    <Node name="#bxg" at={at('safe')} picture={room.safe} />
    <Node name="openSafe" at={at('safe')} picture={room.openSafe} hidden>
      <Node name="#qian" picture={room.cash} />
    </Node>
  </>
);

/** The places that the script sends people to count from here. */
const floor = (x: number, y: number) => [x - 300, 1220 - y] as const;
/**
 * Positions in here count upwards from 300, 1220, which floor() works out: 545, 1160 becomes 245,
 * 60. The husband has three figures for three actions, and two of them wait with opacity 0. The
 * bodyguard stands at -260, out of sight to the left.
 */
const company = (
  <Node name="company" at={spot(300, 1220)}>
    <Figure name="dashouMainSpine" at={floor(-260, 1083)} scale={far} rig={people.bodyguard} without={['da-zui']} />
    <Node name="ruyanNode" at={floor(378, 1130)} scale={far * 0.92}>
      <Figure name="ruyanMainSpine" rig={people.kneelingFriend} animation="women" without={['ryzui']} />
    </Node>
    <Node name="aotianNode" at={floor(505, 1160)} scale={far * 0.95} picture={footing}>
      <Node name="keyRing" at={[-14, 474]} scale={1.4} picture={room.keyRing} />
      <Figure name="husband" rig={people.kneelingHusband} animation="animation" />
    </Node>
    <Figure name="tuidaoSpine" at={floor(545, 1160)} scale={far * 0.95} rig={people.bowledHusband} without={['at-zui']} opacity={0} />
    <Node name="qingchengNode" at={floor(95, 1160)} scale={far} picture={footing}>
      <Figure name="qingchengMainSpine" rig={people.heiress} animation="idle" without={['zui']} />
    </Node>
    <Figure name="paoluNode" at={floor(545, 1220)} scale={far} flip rig={people.boltingHusband} opacity={0} />
  </Node>
);

/**
 * Zones have no picture and must be kept in line with the things under them by hand. The four on
 * the air conditioner form two columns, 80 and 178, and two rows, 284 and 330, and overlap so that
 * no gap is left between them. The key starts hidden, above the zone that lies over the key ring.
 */
const areas = (
  <Node name="areas">
    <Zone name="shafaArea1" at={spot(372, 650)} size={[290, 120]} />
    <Zone name="shafaArea2" at={spot(372, 730)} size={[324, 100]} />
    <Zone name="dbArea1" at={spot(644, 625)} size={[204, 100]} />
    <Zone name="dbArea2" at={spot(590, 720)} size={[96, 100]} />
    <Zone name="dbArea3" at={spot(692, 720)} size={[108, 100]} />
    <Zone name="dbArea4" at={spot(644, 770)} size={[190, 90]} hidden />
    {[0, 1, 2, 3].map((i) => (
      <Zone name={`kongtiaoArea${i + 1}`} at={spot(80 + (i % 2) * 98, i < 2 ? 284 : 330)} size={[100, 90]} />
    ))}
    <Zone name="keyTouch" at={spot(505, 875)} size={[130, 130]} />
    <Reach name="keyNode" at={spot(500, 815)} touch={[110, 110]} picture={room.key} components={[pops()]} hidden />
  </Node>
);

/**
 * Six notes are spread from -320 to 320, and the remainder makes them alternate between high and
 * low: -110, -13, -106, -9, -102, -5. The finale hangs this one picture three times and flips the
 * second, so that the repeat is less plain.
 */
const windfall = {
  name: 'windfall',
  art: times(6, (i) => room.note(-320 + i * 128, ((i * 97) % 190) - 110, i * 50, 1.3)),
  density: 1,
};
/**
 * The diver comes after the heap and before the surf, so the surf covers his lower part. He waits
 * at 900, 1500, outside the picture. The ingot is his child, 2100 * 0.85 = 1785 above him, and so
 * is out of sight over the top.
 */
const finale = (
  <Node name="endNode" hidden>
    <Cover name="glory" tint="#FFE9A0" opacity={255} />
    <Node name="gloryBeams" picture={rays} colour="#7FD6BC" scale={1.2} components={[rocks(5, 1.4)]} />
    <Figure name="porter" at={spot(105, 1080)} scale={0.8} rig={people.porter} animation="animation" />
    <Node name="takenBooks" at={spot(650, 925)} turn={-14} scale={1.2} picture={room.bookcase} />
    <Node name="takenCooler" at={spot(680, 1090)} turn={-24} picture={room.airConditioner} />
    <Node name="heap" at={spot(375, 1280)} picture={{ art: room.heap, density: 0.8 }} />
    <Node name="throne" at={spot(385, 960)} picture={nearSofa} />
    <Figure name="endSpine" at={spot(385, 1130)} scale={1.3} rig={people.enthroned} animation="animation" paused />
    <Node name="diver" at={spot(900, 1500)} scale={0.85}>
      <Figure name="diverSpine" rig={people.divingHusband} animation="swimming" flip />
      <Node name="ingot" at={[-10, 2100]} turn={-8} picture={room.ingot} />
    </Node>
    <Node name="surf" at={spot(375, 1260)} picture={{ art: room.surf, density: 0.8 }} />
    {[1, 2, 3].map((i) => (
      <Node name={`windfall${i}`} at={spot(375, 560 - i * 240)} picture={windfall} flip={i === 2} components={[rocks(4, 0.5 + i / 5)]} />
    ))}
  </Node>
);

/**
 * The two labels of the gauge share this style and the same point. One is anchored by its right
 * edge and the other by its left, so the numbers meet there however many digits they have. The
 * first sets its colour after the spread, which lets it win.
 */
const number = { fontSize: 30, colour: '#ffffff', bold: true };
const coin = (colour: string) => stroke('M-17 0a17 17 0 1 0 34 0a17 17 0 1 0 -34 0M-5 -5h10v10h-10Z', 5, colour) + dot(0, 0, 1, colour);
const front = (
  <>
    <Finds count={8} mark={coin} counter={false} />
    <Node name="numProgress" size={[350, 104]} edges={{ left: 22, top: 118 }} hidden>
      <Node name="gauge" at={[0, 4]} picture={<Pill width={350} mark="coin" />}>
        <Label name="oneNum" at={[18, 0]} anchor={[1, 0.5]} {...number} colour="#FFE45C" />
        <Label name="totalNum" at={[18, 0]} anchor={[0, 0.5]} {...number} />
      </Node>
    </Node>
    <Subtitle anchor={[0.5, 0]} edges={{ bottom: 172 }} />
    {opening}
    {finale}
    <Words
      name="toBeContinued"
      say="level1201.addedToBeContinued"
      at={spot(375, 320)}
      size={[660, 110]}
      fontSize={72}
      outlineWidth={10}
      components={[pops()]}
      hidden
    />
    <Cover name="lightImg" tint="#FFF9E0" hidden />
    <Cover name="#bse">
      <Words name="endLabel" say="level1201.sound63" size={[620, 300]} fontSize={54} hidden />
    </Cover>
  </>
);

/**
 * The stage's 95, 33 cancels the shift of the tripod from the middle of the picture: 375 - 280 and
 * 700 - 667. Scaling sceneRoot therefore closes in on 280, 700 while the room stays in place at
 * scale 1. If the tripod moves, the stage must take the opposite shift.
 */
const level = (
  <Level name="LevelRaver12_1201" clock={false} front={front}>
    {/* The point that the camera closes in on. */}
    <Node name="tripod" at={spot(280, 700)}>
      <Node name="sceneRoot">
        <Node name="stage" at={[95, 33]}>
          <Node name="drawingRoom" at={spot(0, 0)} picture={scenery(room.drawingRoom)} />
          {furniture}
          {company}
          <Figure name="moneySpine" at={at('lamp')} rig={shower} hidden />
          {areas}
          <Speaker name="talk3Node" at={spot(270, 720)} />
          <Speaker name="talk4Node" at={spot(110, 740)} />
          <Speaker name="talk5Node" at={spot(530, 1110)} hangs />
        </Node>
      </Node>
    </Node>
    {searchPicture(0, 0, 750, 1334).spots(finds)}
  </Level>
);
export default level;

/**
 * The move brings the bodyguard from -260 to 240, since he would otherwise be outside the photo.
 */
export const cover = photo(level, { at: spot(375, 880), tall: 560, moved: { dashouMainSpine: [500, 0] } });

const glory = (
  <g>
    <rect x={-800} y={-800} width={1600} height={1600} fill="#FFE9A0" />
    {room.beams.replaceAll('#FFFFFF', '#7FD6BC')}
  </g>
);
/**
 * The finale's own backdrop is hidden because glory is laid underneath instead. The shifts bring
 * the diver into the picture and the ingot down to 530 above him.
 */
const stunned = drawn(finale, {
  show: ['endNode'],
  hide: ['glory', 'gloryBeams'],
  moved: { diver: [-290, 110], ingot: [0, -1570] },
  plays: { diverSpine: 'stunned' },
});
export const end = { art: glory + stunned, cut: [0, 165, 860] as const };
