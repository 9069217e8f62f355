import { appears, breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import type { RigData } from 'jsx';
import * as buildings from './buildings';
import * as family from './family';
import * as yard from './yard';

const corner = spot(0, 0);
const house = spot(350, 736);
const tree = spot(20, 780);
const outhouse = spot(684, 830);
const well = spot(-4, 1050);
const table = spot(110, 1262);
const garden = spot(706, 1276);
const [him, her, son] = [spot(378, 1060), spot(196, 1066), spot(590, 1080)];

const ingot = { art: yard.ingot, name: 'ingot' };
const cash = { art: yard.stringOfCash, name: 'cash' };
const lotus = { art: yard.lotus, name: 'lotus' };
/** Rows of the pile, from the tray upwards. */
const ingots = [3, 3, 3, 2, 1].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => [(i - (count - 1) / 2) * (64 - row * 3), row * 22 - 40] as const),
);

const standing = (name: string, rig: RigData) => <Figure name={name} rig={rig} animation="idle" />;
/** His only subjects so far. */
const court = (rig: RigData) => [
  <Figure name="duck" at={[702, -930]} rig={rig} animation="idle" flip />,
  <Figure name="duck" at={[786, -984]} rig={rig} animation="idle" flip />,
];
const burst = (x: number, y: number, colour: string, seconds: number) => (
  <Node
    name="burst"
    at={[x, y]}
    picture={{ art: buildings.firework(colour), name: `firework${x}`, density: 1 }}
    components={[pops(seconds), rocks(20, seconds)]}
  />
);

const level = (
  <Level name="LevelRaver20_2035" place={scenery(buildings.valley, 0.8)}>
    <Node name="fireworks" at={spot(375, 200)} hidden>
      {burst(-260, 0, '#FF5C8C', 0.5)}
      {burst(20, 50, '#FFC83D', 0.8)}
      {burst(290, -90, '#B070FF', 0.65)}
    </Node>
    <Node name="#2_1" at={corner} picture={scenery(buildings.mud, 0.8)}>
      {court(yard.duck)}
    </Node>
    <Node name="#2_2" at={corner} picture={scenery(buildings.paving, 0.8)} hidden>
      {court(yard.minister)}
    </Node>
    <Node name="#1_1" at={house} picture={buildings.cottage} />
    <Node name="#1_2" at={house} picture={buildings.palace} {...appears} />
    <Node name="#10_1" at={tree} picture={yard.deadTree} />
    <Node name="#10_2_1" at={tree} picture={yard.moneyTree} {...appears}>
      {[-110, -56, 66].map((x) => (
        <Node name="cash" at={[x, 276]} picture={cash} components={[rocks(7, 0.7 + x / 900)]} />
      ))}
    </Node>

    <Node name="#3_1" at={outhouse} picture={buildings.shed} />
    <Node name="#3_2" at={outhouse} picture={buildings.pavilion} {...appears} />
    <Node name="#doorClose" at={spot(684, 728)} picture={buildings.plankDoor}>
      <Node name="closedLacquer" picture={buildings.lacquerDoor} hidden />
    </Node>
    <Node name="4" at={spot(684, 834)} picture={buildings.inside} hidden>
      <Node name="#4_1" picture={buildings.latrine} />
      <Node name="#4_2" picture={buildings.goldenToilet} {...appears} />
    </Node>
    <Node name="#doorOpen" at={spot(564, 728)} picture={buildings.plankDoor} hidden>
      <Node name="openLacquer" picture={buildings.lacquerDoor} hidden />
    </Node>

    <Node name="#11_1" at={well} picture={yard.dryWell} />
    <Node name="#11_2" at={well} picture={yard.fountain} {...appears}>
      <Node name="spout" at={[-6, 76]} picture={yard.spout} components={[breathes(1.12, 0.3)]} />
    </Node>
    <Node name="8_1" at={her}>
      <Node name="#8_1" picture={shadow(60)}>
        {standing('wife', family.wife)}
      </Node>
    </Node>
    <Node name="#8_2" at={her} picture={shadow(60)} {...appears}>
      {standing('empress', family.empress)}
    </Node>
    <Node name="#7_1" at={him} picture={shadow(76)}>
      {standing('farmer', family.farmer)}
    </Node>
    <Node name="#7_2" at={him} picture={shadow(76)} {...appears}>
      {standing('emperor', family.emperor)}
    </Node>
    <Node name="#9_1" at={son} picture={shadow(50)}>
      {standing('boy', family.boy)}
    </Node>
    <Node name="#9_2" at={son} picture={shadow(50)} {...appears}>
      {standing('prince', family.prince)}
    </Node>

    <Node name="#12_1" at={table} picture={yard.woodenTable} />
    <Node name="#12_2" at={table} picture={yard.banquet} {...appears} />
    <Node name="#5_1" at={garden} picture={yard.plot} />
    <Node name="#5_2" at={garden} picture={yard.pond} {...appears} />
    <Node name="6" at={garden} hidden>
      <Node name="flower" at={[96, 168]} picture={lotus} components={[pops(), rocks(5, 0.9)]} />
      <Node name="flower" at={[14, 108]} picture={lotus} components={[pops(0.5), rocks(5, 1.1)]} />
      <Node name="flower" at={[90, 72]} picture={lotus} components={[pops(0.7), rocks(5, 1)]} />
      <Node name="frog" at={[-78, 66]} picture={yard.frogKing} components={[pops(0.9)]} />
    </Node>
    <Node name="#barrier" at={garden} picture={yard.balustrade} {...appears} />

    <Zone name="c11Connector" at={spot(-4, 954)} size={[200, 220]} />
    <Zone name="c1Connector" at={spot(350, 546)} size={[440, 392]} />
    <Zone name="c7Connector" at={spot(380, 836)} size={[190, 450]} />
    <Zone name="c8Connector" at={spot(196, 836)} size={[176, 468]} />
    <Zone name="c12Connector" at={spot(110, 1194)} size={[240, 160]} />
    <Zone name="c5Connector" at={spot(712, 1212)} size={[330, 160]} />
    <Zone name="c3Connector" at={spot(690, 456)} size={[240, 156]} anchor={[0.5, 1]} />
    <Zone name="c4Connector" at={spot(690, 722)} size={[170, 220]} hidden />
    <Zone name="c9Connector" at={spot(596, 960)} size={[160, 244]} />
    <Zone name="c6Connector" at={spot(712, 1186)} size={[330, 200]} hidden />
    <Zone name="c10Connector" at={spot(14, 580)} size={[230, 410]} />
    <Zone name="c2Connector" at={spot(375, 1140)} size={[1100, 790]} />
    <Zone name="ministers" at={spot(770, 910)} size={[180, 170]} />
    <Node name="bareGround" at={spot(720, 1070)} />
    <Speaker name="kingSay" at={spot(384, 590)} figure={['farmer', 'emperor']} />
    <Speaker name="queenSay" at={spot(206, 620)} figure={['wife', 'empress']} />

    <Node name="chancellor" at={spot(380, 1320)} {...appears}>
      <Figure name="pig" rig={yard.chancellor} animation="dance" />
    </Node>
    {/* In the middle, which no scrolling takes off the screen. */}
    <Node name="tray" at={spot(380, 1290)} picture={yard.tray} />
    <Item name="moneyOneTouchNode" at={spot(380, 1204)} size={[230, 170]}>
      {ingots.map((at) => (
        <Node name="ingot" at={at} picture={ingot} />
      ))}
    </Item>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 750), tall: 680 });

const bought = [1, 2, 3, 4, 5, 7, 9, 11, 12];
export const end = photo(level, {
  at: spot(375, 730),
  tall: 690,
  hide: [...bought.map((n) => `#${n}_1`), '8_1', '#10_1', 'moneyOneTouchNode'],
  show: [...bought.map((n) => `#${n}_2`), '#8_2', '#10_2_1', '#doorOpen', 'openLacquer', '4', '6', '#barrier', 'fireworks'],
  moved: { '#5_2': [90, 190], '6': [90, 190], '#barrier': [90, 190], '#12_2': [-160, 170], '#11_2': [-60, 120], duck: [0, 60] },
  plays: { emperor: 'party', empress: 'party', prince: 'party' },
});
