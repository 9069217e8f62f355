import {
  appears,
  breathes,
  DetailCard,
  Figure,
  Item,
  Level,
  Node,
  Priced,
  Prices,
  photo,
  pops,
  rocks,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { dot, fill } from 'art';
import * as guests from './guests';
import * as igloo from './igloo';
import { inspector, lodgers } from './penguins';

/** How many there are in each place, in the order of their captions. Nine more queue at the front desk. */
const counts = {
  Blanket: 2,
  Cabinet: 3,
  WC: 1,
  Stand: 1,
  Land: 1,
  Phone: 188,
  Computer: 1,
  Photo: 23,
  Window: 1,
  Robot: 1,
  Table: 1,
  LieDown: 1,
};
type Place = keyof typeof counts;
const places = Object.keys(counts) as Place[];

type GuestsProps = { of: Place } & Omit<Parameters<typeof Priced>[0], 'name' | 'say' | 'price'>;
const Guests = ({ of, ...props }: GuestsProps) => (
  <Priced name={`answer${of}`} say={`level3075.answerText${places.indexOf(of) + 1}`} price={counts[of]} {...props} />
);
const Penguin = ({ of, at }: { of: Place; at: readonly [x: number, y: number] }) => (
  <Node name={`penguin${of}`} at={at} picture={lodgers[of]} components={[pops(), rocks(3, 0.5 + (of.length % 4) / 10)]} hidden />
);

const head = (colour: string) => dot(0, -9, 10, colour) + fill('M-16 19Q-16 3 0 3T16 19Z', colour);
const front = [
  <Prices count={12} mark={head} goal="/233" />,
  <DetailCard of="answerComputer" picture={{ art: guests.computerCard, density: 1 }} />,
  <DetailCard of="answerPhone" turn={3} picture={{ art: guests.phoneCard, density: 1 }} />,
];

const privy = spot(102, 744);
const fridge = spot(652, 750);
const behindDesk = spot(378, 676);
const table = spot(474, 962);
const doll = spot(296, 930);
const thinIce = spot(392, 1044);

const level = (
  <Level name="LevelRaver30_3075" place={igloo.shore} front={front}>
    <Node name="scene1">
      <Node name="floe" at={spot(340, 470)} scale={0.84} picture={guests.floe} components={[rocks(2.5, 0.7)]} hidden />
      <Node name="roof">
        <Node name="dome" at={spot(0, 0)} picture={scenery(igloo.dome)} />
        <Node name="frame" at={spot(180, 378)} turn={6} picture={igloo.photoFrame}>
          <Guests of="Photo" picture={{ art: guests.expedition, density: 2 }} touch={[144, 108]} />
          <Penguin of="Photo" at={[0, -38]} />
        </Node>
        <Node name="window" at={spot(384, 346)} picture={igloo.porthole + igloo.rail}>
          <Guests of="Window" picture={guests.vendor} touch={[150, 150]} {...appears} />
          <Penguin of="Window" at={[0, -64]} />
          <Node name="#m12" picture={igloo.pane} />
          <Node name="#m7-1" picture={igloo.curtainOpen} hidden />
          <Node name="#m7-2" picture={igloo.curtainShut} />
          <Zone name="curtainTouchNode" size={[210, 190]} />
          <Zone name="windowClickNode" size={[160, 160]} hidden />
        </Node>
      </Node>

      <Node name="privy" at={privy} picture={igloo.privy} />
      <Guests of="WC" at={spot(102, 736)} picture={guests.reader} {...appears} />
      <Penguin of="WC" at={spot(102, 690)} />
      <Node name="#m5" at={privy} picture={igloo.privyDoor} />
      <Zone name="doorClickNode" at={spot(102, 602)} size={[150, 284]} />

      <Node name="fridge" at={fridge} picture={igloo.fridge} />
      <Node name="open" at={fridge} picture={igloo.fridgeOpen} hidden />
      <Guests of="Cabinet" at={spot(652, 744)} picture={guests.thawing} {...appears} />
      <Penguin of="Cabinet" at={spot(652, 640)} />
      <Node name="#m11-3" at={fridge} picture={igloo.fridgeDoor} />
      <Zone name="cabinetClickNode" at={spot(652, 600)} size={[150, 300]} />

      <Guests of="Stand" at={behindDesk} picture={guests.queuer(1)} touch={[140, 190]} touchAt={[0, 95]} components={[breathes()]} />
      {[2, 3, 4, 5, 6, 7, 8, 9, 10].map((k) => (
        <Node name={`#r6-${k}`} at={behindDesk} picture={guests.queuer(k)} hidden components={[pops(), rocks(3, 0.3)]} />
      ))}
      <Penguin of="Stand" at={spot(378, 690)} />
      <Node name="desk" at={spot(378, 772)} picture={igloo.desk} />
      <Node name="computer" at={spot(248, 612)} picture={igloo.monitor}>
        <Guests of="Computer" picture={{ art: guests.caller, density: 2 }} touch={[102, 104]} card />
        <Penguin of="Computer" at={[0, -31]} />
      </Node>
      <Node name="phone" at={spot(520, 622)} turn={-6} picture={igloo.phone}>
        <Guests of="Phone" picture={{ art: guests.contacts, density: 2.4 }} touch={[92, 104]} card />
        <Penguin of="Phone" at={[0, -26]} />
      </Node>

      <Node name="mat" at={spot(112, 968)} picture={igloo.mat} />
      <Guests of="Blanket" at={spot(112, 974)} picture={guests.yogis} components={[rocks(0.8, 0.06)]} />
      <Penguin of="Blanket" at={spot(112, 978)} />

      <Node name="doll" at={doll}>
        <Node name="#r12-2" picture={guests.deflated} />
        <Node name="#r12-1" picture={guests.inflated} components={[rocks(7, 0.4)]} hidden />
      </Node>
      <Guests of="Robot" at={doll} picture={guests.inflated} touch={[140, 220]} touchAt={[0, 104]} hides="doll" opacity={0} hidden />
      <Penguin of="Robot" at={doll} />
      <Zone name="robotConnector" at={spot(296, 906)} size={[170, 130]} />

      <Node name="table" at={table} picture={igloo.iceTable} />
      <Guests of="Table" at={spot(474, 952)} picture={guests.caveman} {...appears} />
      <Penguin of="Table" at={spot(474, 950)} />
      <Node name="#m8-1" at={table} picture={igloo.shards} hidden />
      <Zone name="tableConnector" at={spot(474, 884)} size={[180, 170]} />

      <Node name="#m1" at={thinIce} picture={igloo.thinIce} />
      <Node name="#m13" at={thinIce} picture={igloo.iceHole} hidden />
      <Guests of="Land" at={thinIce} picture={guests.diver} touch={[130, 116]} touchAt={[0, 26]} {...appears} />
      <Penguin of="Land" at={spot(400, 1068)} />
      <Guests of="LieDown" at={thinIce} picture={guests.sunbather} />
      <Penguin of="LieDown" at={spot(256, 1070)} />
      <Zone name="landConnector" at={thinIce} size={[250, 104]} hidden />

      <Figure name="inspector" at={spot(648, 1098)} rig={inspector} animation="idle" />

      <Item name="airTouchNode" at={spot(108, 1046)} size={[124, 120]}>
        {/* The handle's places are counted from here. */}
        <Node name="plunger" at={[-55, -10]}>
          <Node name="#air2" at={[68, 62]} picture={igloo.pumpHandle} />
        </Node>
        <Node name="barrel" picture={igloo.pump} />
      </Item>
      <Item name="hammerTouchNode" at={spot(654, 420)} size={[130, 100]}>
        <Node name="lying" at={[46, -14]} turn={76}>
          <Node name="#m4" picture={igloo.hammer} />
        </Node>
      </Item>
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 780), tall: 640 });

const shut = ['#m5', '#m11-3', '#m1', 'mat', 'table', 'doll', 'airTouchNode', 'hammerTouchNode'];
export const end = photo(level, {
  at: spot(375, 530),
  tall: 620,
  // Those in front close up, to get into the picture.
  moved: { floe: [36, 0], inspector: [130, 266], penguinBlanket: [-140, 156], penguinRobot: [-110, 104], penguinTable: [90, 124] },
  hide: ['roof', ...shut, ...places.map((of) => `answer${of}`)],
  show: ['floe', 'open', ...places.map((of) => `penguin${of}`)],
  plays: { inspector: 'wave' },
});
