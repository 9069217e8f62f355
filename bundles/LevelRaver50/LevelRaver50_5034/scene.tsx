/*
 * Lays out the temple garden, the things to be stacked, and the street behind the wall that covers
 * it all at the end. Much of it exists twice, as a still node and as the item or later state that
 * takes its place, and the two are positioned so that the exchange goes unnoticed. The level class
 * finds nodes by name and moves them by fixed distances, so positions here and distances there
 * have to be changed together. Places given by spot count downwards, while offsets inside a node
 * and the script's moves count upwards.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { bold, effect, put, shadow } from 'art';
import * as people from './people';
import * as street from './street';
import * as temple from './temple';
import * as things from './things';

/**
 * The foot of the ladder. The incense, the rungs and the novice are measured from it, so the
 * ladder can be moved as a whole; the drop zone follows only sideways.
 */
const [ladder, ground] = [294, 1124];
/**
 * At 294, 1034. The pile's node and the hidden rungs all wait here until they are used.
 */
const lowestRung = spot(ladder, ground - 90);
const seat = spot(608, 1054);
/**
 * Mound and pit share it, so digging changes the ground without shifting it.
 */
const mound = spot(610, 1284);
const soup = spot(240, 1000);
/**
 * The keys of things.rungs become node names and have to match the `piece` entries in the level's
 * actionConfig. A rise of 45 gives a touch box 45 / 0.75 = 60 high, of which three quarters are 45
 * again. The level's highest foothold counts in the same 45, so the two must agree.
 */
const rungs = Object.entries(things.rungs).map(([name, art]) => ({ name, art, rise: 45 }));

// Pictures that several nodes show.
const cloud = { art: things.cloud, name: 'cloud' };
const robe = { art: things.robe + things.sleeves, name: 'robe' };
const mask = { art: people.mask, name: 'paperFace' };

/**
 * Everything beyond the wall hangs under one node, so the finale can bring it in with a single
 * fade. It is hidden and also at opacity 0, because the script first shows it and then fades it
 * up; at full opacity it would appear at a stroke. The wet novice stands between the back and the
 * front of the cauldron, which puts him inside it.
 */
const outside = (
  <Node name="#ts" picture={shadow(40)} opacity={0} hidden>
    <Node name="streetSky" at={spot(0, 0)} picture={scenery(street.streetSky, 0.2)} />
    <Node name="ladderTop" at={spot(170, street.streetWallTop)} picture={temple.ladderTop} />
    <Node name="street" at={spot(0, 0)} picture={scenery(street.street, 0.7)} />
    <Figure name="onlooker" at={spot(170, street.streetWallTop + 4)} rig={people.monkey} animation="cheer" />
    <Node name="cauldronBack" at={soup} picture={street.cauldronBack} />
    <Figure name="monkOutside" at={spot(250, 1170)} rig={people.monkOutside} animation="idle" />
    <Node name="cauldronFront" at={soup} picture={street.cauldronFront} />
    <Node name="fire" at={spot(240, 1270)} picture={street.fire} components={[breathes(1.15)]} />
    <Figure name="master" at={spot(590, 1150)} rig={people.caughtMaster} animation="idle" />
    <Node name="emptyBowls" at={spot(660, 1330)} picture={street.emptyBowls} components={[rocks(1, 0.8)]} />
  </Node>
);

/**
 * Several places here answer to moves in the script. The waiting cloud wkyun2 is 200 above wkyun,
 * the height of the monkey's rise. The box bx starts at 1310 and comes up by 30, to the 1280 where
 * its lid and body lie ready. The novice is a figure inside manSp: the climb moves the outer node,
 * the final leap the inner one, so neither upsets the other's sums.
 */
const level = (
  <Level name="LevelRaver50_5034" place={scenery(temple.beyond, 0.6)} counter="steps">
    <Node name="parasol" at={spot(616, temple.wallTop + 14)} picture={temple.parasol} />
    <Figure name="customer" at={spot(634, temple.wallTop + 84)} rig={people.customer} animation="idle" />
    <Node name="soupPot" at={spot(486, temple.wallTop)} picture={temple.soupPot} />

    <Node name="garden" at={spot(0, 0)} picture={scenery(temple.garden, 0.9)} />
    <Node name="smell" at={spot(490, 456)} picture={temple.smell} components={[rocks(2.5, 1.1)]} />

    <Item name="sz" at={spot(100, 912)} picture={bold(things.branch, { turn: -32, scale: 0.75 })} touch={[130, 130]} />
    <Item name="rsg" at={spot(104, 764)} picture={bold(things.peach, 0.85)} touch={[100, 110]} />
    <Item name="juanzhou" at={spot(492, 812)} picture={bold(things.scroll, 0.85)} touch={[96, 180]} />

    <Node name="wkyun" at={spot(100, 540)} picture={cloud} components={[rocks(3, 1.2)]} />
    <Item name="wkyun2" at={spot(100, 340)} picture={cloud} touch={[170, 100]} components={[rocks(3, 1.2)]} hidden />
    <Node name="#wk" at={spot(104, 530)} picture={shadow(40)}>
      <Node name="asleep" picture={people.sleepingMonkey + effect('sleep', { x: 50, y: -160, scale: 0.5 })} components={[breathes(1.05)]} />
      <Figure name="monkey" rig={people.monkey} animation="idle" hidden />
    </Node>
    <Zone name="wk" at={spot(104, 470)} size={[170, 220]} />

    <Node name="cushion" at={seat} picture={things.cushion} />
    <Node name="scarecrow" at={seat} picture={things.scarecrow} hidden>
      <Node name="slippedMask" at={[-62, 46]} turn={28} scale={0.8} picture={mask} />
    </Node>
    <Node name="standIn" at={seat}>
      <Node name="wornRobe" at={[0, 74]} picture={robe} />
      <Node name="paperFace" at={[0, 184]} picture={mask} />
    </Node>
    <Node name="lodger" at={spot(610, 808)} picture={things.lodger} components={[breathes(1.05)]} />
    <Item name="yi" at={spot(608, 980)} picture={robe} touch={[170, 270]} touchAt={[-16, 56]} opacity={0} />
    <Item name="jgb" at={spot(700, 878)} picture={put(things.staff, { turn: -90, scale: 1.05 })} touch={[88, 270]} />

    <Node name="incense" at={spot(ladder, ground)} picture={{ art: temple.incense, density: 1.3 }} />
    <Node name="tiziNode" at={lowestRung} />
    {/* Three quarters of a box are the way to the next rung. */}
    {rungs.map(({ name, art, rise }) => (
      <Reach name={name} at={lowestRung} picture={art} touch={[200, rise / 0.75]} anchor={[0.5, 0]} hidden />
    ))}
    <Node name="manSp" at={spot(ladder, ground - 50)}>
      <Figure name="sp" rig={people.monk} animation="idle" />
    </Node>

    <Node name="pickle" at={spot(92, 1176)} picture={things.pickle} components={[pops()]} hidden />
    <Node name="pickleJar" at={spot(92, 1284)} picture={things.pickleJar} />
    <Item name="shitou" at={spot(92, 1122)} picture={things.stone} />
    <Item name="yyc" at={spot(478, 1164)} picture={put(things.spade, { turn: 96, scale: 0.85 })} touch={[100, 210]} />
    <Node name="clod" at={spot(468, 1256)} picture={things.clod} />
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
    <Item name="jcdp" at={spot(270, 1224)} picture={put(things.rake, { turn: 16 })} touch={[240, 110]} />
    <Node name="#jcdp-1" at={spot(420, 1200)} picture={put(put(things.rake, { x: 90 }), { turn: 14 })} hidden />

    <Zone name="tiziScope" at={spot(ladder, 730)} size={[270, 850]} />
    <Zone name="tuduiScope" at={spot(610, 1250)} size={[220, 150]} />
    {outside}
    <Speaker name="man" at={spot(290, 540)} figure="monkOutside" leans="right" />
  </Level>
);
export default level;

/**
 * The garden as it is at the start, with nothing shown or hidden specially.
 */
export const cover = photo(level, { at: spot(375, 680), tall: 690 });
/**
 * Only the street has to be shown, as it lies over the garden. The frame sits 150 lower than the
 * cover's, where the cauldron and the Master are.
 */
export const end = photo(level, { at: spot(375, 830), tall: 680, show: ['#ts'] });
