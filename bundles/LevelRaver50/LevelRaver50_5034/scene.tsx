import {
  breathes,
  Figure,
  Item,
  Level,
  Node,
  photo,
  piled,
  pops,
  Reach,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { bold, effect, put, shadow } from 'art';
import * as people from './people';
import * as temple from './temple';
import * as things from './things';

const [ladder, ground] = [340, 1124];
const lowestRung = spot(ladder, ground - 90);
const seat = spot(600, 1130);
const mound = spot(610, 1284);
const atTheStall = spot(634, temple.wallTop + 84);
const soup = spot(496, temple.wallTop - 102);
const rungs = Object.entries(things.rungs).map(([name, art]) => ({ name, art, rise: 45 }));

// Pictures that several nodes show.
const cloud = { art: things.cloud, name: 'cloud' };
const robe = { art: things.robe, name: 'robe' };

const level = (
  <Level name="LevelRaver50_5034" place={temple.beyond} counter="steps">
    <Node name="parasol" at={spot(626, temple.wallTop)} picture={temple.parasol} />
    <Figure name="customer" at={atTheStall} rig={people.customer} animation="idle" />
    <Figure name="master" at={atTheStall} rig={people.caughtMaster} animation="idle" components={[pops()]} hidden />
    <Node name="soupPot" at={spot(496, temple.wallTop)} picture={temple.soupPot} />
    <Node name="#ts" at={soup} picture={shadow(40)} opacity={0} hidden>
      <Figure name="monkOutside" at={[0, 66]} rig={people.monkOutside} animation="idle" />
    </Node>
    <Node name="splash" at={soup} picture={temple.splash} components={[pops()]} hidden />

    <Node name="garden" at={spot(0, 0)} picture={scenery(temple.garden, 0.9)} />
    <Node name="emptyBowls" at={spot(716, temple.wallTop + 2)} picture={temple.emptyBowls} components={[pops()]} hidden />
    <Node name="smell" at={spot(500, 456)} picture={temple.smell} components={[rocks(2.5, 1.1)]} />

    <Item name="sz" at={spot(126, 388)} picture={put(things.branch, { turn: -4 })} touch={[200, 96]} />
    <Item name="rsg" at={spot(76, 490)} picture={bold(things.peach, 0.85)} touch={[100, 110]} />
    <Item name="juanzhou" at={spot(560, 772)} picture={things.scroll} />
    <Item name="jgb" at={spot(690, 894)} picture={put(things.staff, { turn: -94, scale: 1.2 })} touch={[92, 230]} touchAt={[0, 40]} />
    <Item name="yyc" at={spot(118, 1000)} picture={put(things.spade, { turn: 76, scale: 0.8 })} touch={[130, 200]} />

    <Node name="wkyun" at={spot(116, 858)} picture={cloud} components={[rocks(3, 1.2)]} />
    <Item name="wkyun2" at={spot(116, 658)} picture={cloud} touch={[170, 100]} components={[rocks(3, 1.2)]} hidden />
    <Node name="#wk" at={spot(116, 848)} picture={shadow(40)}>
      <Node name="asleep" picture={people.sleepingMonkey + effect('sleep', { x: 62, y: -140, scale: 0.5 })} components={[breathes(1.05)]} />
      <Figure name="monkey" rig={people.monkey} animation="idle" hidden />
    </Node>
    <Zone name="wk" at={spot(116, 790)} size={[170, 210]} />

    <Node name="cushion" at={seat} picture={things.cushion} />
    <Node name="scarecrow" at={seat} picture={things.scarecrow} hidden />
    <Node name="standIn" at={seat} picture={things.falseHead}>
      <Node name="wornRobe" at={[0, 74]} picture={robe} />
    </Node>
    <Item name="yi" at={spot(600, 1056)} picture={robe} touch={[190, 250]} touchAt={[0, 50]} opacity={0} />

    <Node name="incense" at={spot(ladder, ground)} picture={{ art: temple.incense, density: 1.3 }} />
    <Node name="tiziNode" at={lowestRung} />
    {/* Three quarters of a box are the way to the next rung. */}
    {rungs.map(({ name, art, rise }) => (
      <Reach name={name} at={lowestRung} picture={art} touch={[200, rise / 0.75]} anchor={[0.5, 0]} hidden />
    ))}
    <Node name="manSp" at={spot(ladder, ground - 50)}>
      <Figure name="sp" rig={people.monk} animation="idle" />
    </Node>

    <Item name="shitou" at={spot(108, 1194)} picture={things.stone} />
    <Node name="mound" at={mound} picture={things.mound} />
    <Node name="pit" at={mound} picture={things.pit} hidden />
    <Node name="bx" at={spot(610, 1310)} size={[140, 110]} anchor={[0.5, 0.1]} opacity={0} hidden>
      <Node name="shutBox" picture={things.shutBox} />
    </Node>
    <Node name="#bx-2" at={spot(610, 1280)} picture={things.openLid} hidden />
    <Node name="#bx-1" at={spot(610, 1280)} picture={things.boxBody} hidden />
    <Item
      name="szs"
      at={spot(612, 1204)}
      picture={put(things.toffeeFruit, { turn: -24, scale: 0.85 })}
      touch={[180, 110]}
      components={[pops()]}
      hidden
    />
    <Item name="jcdp" at={spot(352, 1236)} picture={put(things.rake, { turn: 10 })} touch={[250, 110]} />
    <Node name="#jcdp-1" at={spot(420, 1200)} picture={put(put(things.rake, { x: 90 }), { turn: 14 })} hidden />

    <Zone name="tiziScope" at={spot(ladder, 730)} size={[270, 850]} />
    <Zone name="tuduiScope" at={spot(610, 1250)} size={[220, 150]} />
    <Speaker name="man" at={spot(470, 296)} figure="monkOutside" leans="left" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 660), tall: 690 });

const built = piled(rungs.toReversed());
export const end = photo(level, {
  at: spot(375, 590),
  tall: 690,
  hide: ['manSp', 'customer', 'smell', 'sz', 'rsg', 'juanzhou', 'jgb', 'yyc', 'wkyun', 'asleep', 'standIn'],
  show: [...built.show, '#ts', 'splash', 'master', 'emptyBowls', 'monkey', 'scarecrow'],
  moved: { ...built.moved, '#wk': [60, 278], scarecrow: [0, 150] },
  plays: { monkey: 'cheer' },
});
