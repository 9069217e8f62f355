/*
 * Builds the level from the art of the three other modules and exports it with two still pictures.
 * Everything is placed in the coordinates the room was painted in, which on() turns into
 * positions. Whatever changes during play exists from the start as nodes of their own, the later
 * state marked hidden, and zones and reachable things lie over the places to be touched. The list
 * of finds feeds both the counter in front and the hidden spots in the picture. The stills reuse
 * the same tree and name the nodes to hide or show, so names tie the parts together.
 */
import {
  breathes,
  Figure,
  Finds,
  faceIn,
  Head,
  Item,
  Level,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  Zone,
} from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { fill, inside, put, shadow, thing } from 'art';
import { heart } from 'art/effects/parts';
import * as clue from './clues';
import * as couple from './couple';
import * as room from './room';

/**
 * The picture starts 145 above the room's 0 and is 1624 tall, so it ends at 1479. The painted
 * walls and floor reach just as far and have to grow with it.
 */
const { size, on, Layer, FineGround, spots } = searchPicture(0, -145, 750, 1624);
/** Fine enough to be zoomed into. */
const density = 2;
/**
 * For nodes, which take art and density as one picture; a Layer is given the same density as a
 * property. Art passed without this carries no density from here.
 */
const fine = (art: string) => ({ art, density });
/**
 * The picture for the item to pick up. The hammer at the loose board is drawn separately, with an
 * offset of -34 both ways.
 */
const hammer = { ...fine(thing('hammer', { size: 100 })), name: 'hammer' };

/**
 * Each spot is the middle of the thing in room coordinates, then its width and height: [286, 818,
 * 180, 304] is the phone placed at 286, 818 with its case of 180 by 304. The likeness is the same
 * art made smaller, or a portrait. The counter takes its total from the length, so a new entry
 * raises it too. Move a clue in the level and its spot here has to move with it.
 */
const finds: Find[] = [
  { spot: [660, 694, 124, 116], likeness: clue.small(clue.heels, 1.1) },
  { spot: [648, 424, 132, 160], likeness: clue.small(clue.bloomers, 0.8) },
  { spot: [418, 1084, 130, 124], likeness: clue.small(clue.stockings, 1, 26) },
  { spot: [640, 1024, 150, 180], likeness: clue.small(clue.roses, 0.7) },
  { spot: [114, 920, 150, 132], likeness: clue.portraits.underDesk },
  { spot: [100, 624, 130, 260], likeness: clue.portraits.maid },
  { spot: [244, 1054, 130, 176], likeness: clue.portraits.onLamp },
  { spot: [80, 1074, 124, 124], likeness: clue.small(clue.uniform, 0.9, 10) },
  { spot: [286, 818, 180, 304], likeness: clue.portraits.streamer },
  { spot: [472, 818, 180, 304], likeness: clue.small(clue.chat, 0.42) },
];

const { girl, man } = couple;
/**
 * Two nodes, so that the pop on appearing and the steady breathing do not act on the same one. x
 * and y are where her feet stand, as the shadow is drawn there.
 */
const dancing = (name: string, x: number, y: number, art: string) => (
  <Node name={name} at={on(x, y)} components={[pops()]}>
    <Node name="dancing" picture={fine(shadow(54) + art)} components={[breathes(1.05, 0.25)]} />
  </Node>
);

/**
 * Order is depth. The maid stands between doorway and door, the bloomers between window and
 * curtain, the roses between bed and blanket, and his arm with the phone comes before the robe
 * that hides it. Moving a line can therefore uncover a clue or bury it. Nodes that replace each
 * other, such as the two curtains, share a place and begin with one of them hidden. The lamp lady
 * waits at 1134 - 1260, which is -126, just below the top edge and straight above the suitcase.
 */
const level = (
  <Level
    name="LevelRaver50_5016"
    size={size}
    front={[
      <Finds count={finds.length} mark={(colour) => put(fill(heart, colour), { scale: 0.48, y: 1 })} />,
      <Node name="maskNode" size={[750, 1334]} edges="fill" blocks hidden />,
    ]}
  >
    <FineGround name="room" art={room.room} />
    <Node name="neonHeart" at={on(462, 286)} picture={room.neonHeart} components={[breathes(1.05, 0.5)]} />
    <Node name="brokenHeart" at={on(462, 286)} picture={room.brokenHeart} components={[pops()]} hidden />
    <Node name="#539-g-o5" at={on(106, 292)} picture={fine(clue.plait)} components={[rocks(5, 1.1)]} />
    <Layer name="lamp" art={room.lamp} density={density} />
    <Zone name="hair" at={on(106, 326)} size={[150, 180]} />

    <Layer name="doorway" art={room.doorway} density={density} />
    <Node name="maid" at={on(96, 758)} picture={fine(clue.maidCaught)} components={[breathes()]} />
    <Layer name="#539-g-jj1" art={room.door} density={density} />
    <Zone name="door" at={on(110, 590)} size={[196, 340]} />

    <Layer name="window" art={room.nightWindow} density={density} />
    <Node name="bloomers" at={on(648, 336)} picture={fine(put(clue.bloomers, { y: 84, scale: 1.14 }))} components={[rocks(2, 1.3)]} />
    <Layer name="#539-g-jj" art={room.curtainShut} density={density} />
    <Layer name="#539-g-jj.1" art={room.curtainOpen} density={density} hidden />
    <Zone name="wind" at={on(648, 396)} size={[196, 280]} />

    <Layer name="shoeCabinet" art={room.cabinet} density={density} />
    <Layer name="#539-g-jj5" art={room.cabinetOpen} density={density} hidden />
    <Node name="#539-g-o3" at={on(660, 700)} picture={fine(clue.heels)} components={[pops()]} hidden />
    <Zone name="cabinet" at={on(660, 692)} size={[164, 164]} />

    <Layer name="bedstead" art={room.bed} density={density} />
    <Node name="roses" at={on(640, 1024)} picture={fine(clue.roses)} components={[pops()]} hidden />
    <Layer name="#539-g-jj3.1" art={room.blanket} density={density} />
    <Zone name="bed" at={on(632, 1030)} size={[236, 240]} />

    <Node name="trembling" at={on(460, 884)} size={[180, 400]} anchor={[0.5, 0]}>
      <Node name="#539-r-m-m.2" picture={fine(couple.hisArms.behind)} />
      <Node name="robe" picture={fine(shadow(70) + man.body() + couple.hisArms.innocent)} />
      <Head name="#539-r-m-m.3" of={man}>
        {Object.entries(couple.marks).map(([name, art]) => (
          <Node name={name} picture={fine(art)} hidden />
        ))}
      </Head>
      <Node name="#539-r-m-m.1" picture={couple.struck} hidden />
      <Node name="#539-r-m-m.7" picture={couple.reeling} hidden />
      <Node name="#539-r-m-m.6" picture={fine(couple.hisArms.forward)} hidden />
      <Zone name="hand" at={[62, 140]} size={[100, 140]} />
      <Reach name="iphone" at={[82, 124]} touch={[90, 110]} picture={fine(clue.smallPhone('#BFF3FF'))} components={[pops()]} hidden />
    </Node>
    <Node name="#539-r-m-m.8" at={on(464, 884)} picture={fine(shadow(70) + couple.leftBehind)} components={[breathes(1.03, 0.2)]} hidden />
    <Node name="cross" at={on(280, 884)} components={[breathes(1.02, 0.7)]}>
      <Node name="coat" picture={fine(shadow(62) + girl.body() + couple.herArms.onHip)} />
      <Head name="glaring" of={girl} />
      <Node name="#539-a1.1" picture={fine(couple.herArms.raised)} />
      <Node name="#539-a1.2" picture={couple.herArms.striking} hidden />
    </Node>
    <Figure name="gleeful" at={on(290, 884)} rig={couple.gleeful} animation="idle" hidden />

    <Layer name="writingDesk" art={room.desk} density={density} />
    <Node name="deskLady" at={on(0, 0)} picture={fine(inside(room.kneehole, put(clue.deskLady, { x: 114, y: 996 })))} />
    <Layer name="#539-g-jj6.1" art={room.deskPanel} density={density} />
    <Layer name="#539-g-jj6" art={room.deskOpen} density={density} hidden />
    <Layer name="rail" art={room.deskRail} density={density} />
    <Zone name="desk" at={on(110, 924)} size={[200, 156]} />
    <Reach name="iphone2" at={on(158, 796)} touch={[90, 96]}>
      <Node name="buzzing" picture={fine(clue.smallPhone('#FFC2D6'))} components={[rocks(6, 0.16)]} />
    </Reach>

    <Node name="looseBoard" at={on(418, 1112)} picture={fine(room.crack)} />
    <Node name="#539-s-in.1" at={on(418, 1116)} picture={fine(room.hole)} hidden />
    <Node name="#539-g-o" at={on(418, 1112)} picture={fine(clue.stockings)} components={[pops()]} hidden />
    <Zone name="fissure" at={on(418, 1104)} size={[170, 116]} />
    <Node name="hammer2" at={on(478, 1084)} picture={fine(thing('hammer', { size: 100, x: -34, y: -34 }))} hidden />

    <Node name="JK2" at={on(80, 1066)} components={[pops()]} hidden>
      <Node name="tracksuit" picture={fine(clue.uniform)} components={[rocks(4, 0.6)]} />
      <Node name="moth" at={[58, 52]} picture={fine(clue.moth)} components={[rocks(20, 0.15)]} />
    </Node>
    <Node name="bin" at={on(80, 1096)} picture={fine(room.bin)} />
    <Reach name="trash" at={on(80, 1096)} touch={[116, 124]} touchAt={[0, -12]} picture={fine(room.binLid)} />

    <Layer name="suitcase" art={room.suitcase} density={density} />
    <Node name="#539-r-f-m2" at={on(244, 1134 - 1260)} picture={fine(clue.lampLady)} hidden>
      <Node name="seesStars" at={[0, 200]} picture={clue.stars} components={[rocks(8, 0.3)]} hidden />
    </Node>
    <Node name="sisters" hidden>
      {dancing('maidOff', 112, 758, clue.sisters.maid)}
      {dancing('deskLadyOff', 196, 1030, clue.sisters.underDesk)}
      {dancing('lampLadyOff', 630, 1040, clue.sisters.onLamp)}
    </Node>

    <Node name="live" at={on(286, 818)} picture={fine(clue.studio)} components={[pops()]} hidden>
      {['#539-a', '#539-a.1', '#539-a.2', '#539-a.3'].map((name, i) => (
        <Node name={name} picture={fine(clue.stream(i))} />
      ))}
    </Node>
    <Node name="#539-ui-pop" at={on(472, 818)} picture={fine(clue.chat)} components={[pops()]} hidden />
    {spots(finds.map((find) => ({ ...find, hidden: true })))}
    <Item name="hammer" at={on(314, 286)} picture={hammer} />
    {/* Their bubbles fit between the plait and the curtain. */}
    <Speaker name="girl" at={on(326, 504)} figure={[faceIn('glaring'), 'gleeful']} widest={356} />
    <Speaker name="man" at={on(486, 500)} figure={faceIn('#539-r-m-m.3')} leans="left" widest={356} />
  </Level>
);
export default level;

/**
 * The level as it starts, with nothing hidden or shown beyond what the tree says.
 */
export const cover = photo(level, { at: on(375, 670), tall: 470 });
/**
 * The room after everything has come out. Most of the changes are swaps: shut curtain for open,
 * loose board for hole, neon heart for broken one, him and her for their last poses. The cabinet
 * has only an entry under show, because its open layer covers the shut one. The door has only one
 * under hide, because the doorway stands behind it. The names must match those in the tree letter
 * for letter.
 */
export const end = photo(level, {
  at: on(375, 630),
  tall: 688,
  hide: [
    'cross',
    'trembling',
    'maid',
    'deskLady',
    'neonHeart',
    'bloomers',
    '#539-g-jj',
    '#539-g-jj1',
    '#539-g-jj3.1',
    '#539-g-jj6.1',
    'looseBoard',
    'trash',
    '#539-g-o5',
  ],
  show: ['gleeful', 'sisters', 'brokenHeart', '#539-r-m-m.8', '#539-g-jj.1', '#539-g-jj5', '#539-g-jj6', '#539-s-in.1'],
});
