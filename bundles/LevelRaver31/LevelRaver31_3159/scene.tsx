/*
 * Lays out a kitchen as a tree of named nodes, then takes a cover and an ending picture from that
 * same tree. Things the player handles are Items, and the Zones around the woman, the tuft, the
 * dog and the floor receive drops or touches. Much of the scene is declared twice, as a visible
 * state and a hidden one at the same spot, so that a change is a matter of hiding one name and
 * showing another. The names are the contract: solution.ts drags and taps by them, and the ending
 * picture lists them.
 */
import {
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Scissors,
  Score,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { put } from 'art';
import { inParts } from 'art/people/parts';
import * as hair from './hair';
import * as kitchen from './kitchen';
import * as people from './people';

/** Her face lies at y 650; her feet are somewhere under the table. */
const seat = spot(375, 650 - inParts({ ...people.her, scale: people.scale }).at('face')[1]);
/**
 * Shared by the shut door and the open one, as the fridge, air conditioner and tile spots are by
 * their own pairs. Moving one of these constants moves both states together, but the Zones and
 * Items beside them have literal coordinates and must be moved by hand.
 */
const door = spot(92, 906);
const fridge = spot(660, 926);
const airConditioner = spot(122, 312);
/**
 * The loose tile and the hole share this spot. The skateboard stands six lower, at y 1256, so the
 * dog covers the tile until it is slid away.
 */
const tile = spot(262, 1250);

/**
 * One picture for two nodes at (666, 1066): tuopa0 is the visible one, while the draggable tuopa
 * starts there with opacity 0. Both must keep the same spot and art, or the mop head would jump
 * when one takes over from the other. The envelope is paired in the same way, except that both of
 * its nodes start hidden.
 */
const mopHead = { art: hair.mopHead, name: 'mopHead' };
const envelope = { art: put(hair.envelope, { turn: 14 }), name: 'envelope' };

/**
 * Ten marks, matching the ten gifts that the winning run drags to womanConnector before it uses
 * the dryer.
 */
const gauge = <Score mark="heart" outOf={10} bar="#jindutiao1" />;

/**
 * The seat is worked out backwards from the face: if the rig had its face at -300, the seat would
 * be at 650 + 300 = 950. A change of scale therefore moves the feet and leaves the face at 650,
 * where womanConnector expects it. The figure ren starts without any key of hair.worn, and without
 * m15. Both womanConnector and dibanConnector start hidden, so a drop there needs an earlier step.
 */
const level = (
  <Level name="LevelRaver31_3159" place={kitchen.kitchen} front={gauge}>
    <Node name="romance" at={spot(0, 0)} picture={scenery(kitchen.romance, 0.3)} opacity={0} />

    <Node name="door" at={door} picture={kitchen.door} />
    <Zone name="outDoorClickNode" at={spot(92, 700)} size={[160, 400]} />
    <Node name="outDoor" at={door} picture={kitchen.openDoor} hidden />
    <Item name="liutiao" at={spot(92, 636)} picture={hair.willow} hidden />

    <Node name="kongtiao" at={airConditioner} picture={kitchen.airConditioner} />
    <Zone name="kongtiaoTouchNode" at={spot(122, 330)} size={[210, 150]} />
    <Node name="#m6" at={airConditioner} picture={kitchen.openAirConditioner} hidden />
    <Item name="fish" at={spot(118, 318)} picture={hair.fish} touch={[160, 100]} hidden />

    <Reach name="bottles" at={spot(504, 446)} touch={[130, 110]} touchAt={[0, 36]} picture={kitchen.bottles} />
    <Node name="socket" at={spot(666, 316)} picture={kitchen.socket} />
    <Item name="#m14" at={spot(668, 316)} picture={kitchen.dryer} />

    <Node name="fridge" at={fridge} picture={kitchen.fridge} />
    <Zone name="bingxiang1ClickNode" at={spot(660, 672)} size={[152, 150]} />
    <Zone name="bingxiang2ClickNode" at={spot(660, 838)} size={[152, 176]} />
    <Node name="#m3" at={fridge} picture={kitchen.upperCompartment} hidden />
    <Node name="#m2" at={fridge} picture={kitchen.lowerCompartment} hidden />
    <Item name="qiezi" at={spot(662, 686)} picture={hair.aubergine} touch={[130, 110]} hidden />
    <Item name="beef" at={spot(660, 850)} picture={put(hair.pork, { turn: 60 })} touch={[130, 120]} hidden />
    <Node name="tank" at={spot(660, 596)} picture={kitchen.tank} />
    <Item name="shuicao" at={spot(646, 536)} picture={hair.waterweed} touch={[130, 130]} touchAt={[10, 10]} />

    <Figure name="ren" at={seat} rig={people.bald} animation="worried" without={[...Object.keys(hair.worn), 'm15']} />
    <Node name="#womanEnd" at={seat} picture={<circle cy="-300" r="4" fill="#EE3A40" />} hidden>
      <Figure name="belle" rig={people.belle} animation="animation" />
    </Node>
    <Node name="date" at={spot(142, 974)} components={[pops()]} hidden>
      <Figure name="suitor" rig={people.date} animation="animation" />
    </Node>
    <Zone name="tuftTouchNode" at={spot(480, 852)} size={[110, 104]} />
    <Node name="table" at={spot(385, 966)} picture={kitchen.table} />
    <Node name="bowl" at={spot(256, 926)} picture={hair.bowl} hidden />
    <Item name="#m13" at={spot(256, 926)} picture={hair.noodles} />
    <Item name="furDrag" at={spot(384, 962)} picture={hair.tuft} touch={[104, 104]} locked hidden />

    <Node name="#m10" at={tile} picture={kitchen.looseTile} />
    <Node name="dibanlie" at={tile} picture={kitchen.hole} hidden />
    <Node name="#m15" at={spot(262, 1256)} picture={kitchen.skateboard}>
      <Node name="bareEars" at={[4, 152]} picture={people.bareEars} hidden />
      <Figure name="poodle" at={[0, 38]} rig={people.poodle} animation="animation" />
      <Figure name="shornPoodle" at={[0, 38]} rig={people.shornPoodle} animation="animation" without={['ears']} hidden />
      <Node name="boxers" at={[0, 38]} picture={people.boxers} hidden />
      <Node name="armour" at={[0, 38]} picture={people.armour} components={[pops()]} hidden />
    </Node>
    <Zone name="dogTouchNode" at={spot(262, 1150)} size={[200, 230]} />
    <Node name="hongbao0" at={spot(262, 1216)} picture={envelope} components={[pops()]} hidden />
    <Item name="hongbao" at={spot(262, 1216)} picture={envelope} touch={[110, 116]} opacity={0} hidden />

    <Node name="bucket" at={spot(662, 1280)} picture={kitchen.bucket} />
    <Node name="tuopa0" at={spot(666, 1066)} picture={mopHead} />
    <Item name="tuopa" at={spot(666, 1066)} picture={mopHead} opacity={0} />
    <Item name="chuizi" at={spot(84, 1120)} size={[110, 160]} anchor={[0.5, 0.12]}>
      <Node name="hammer" picture={kitchen.hammer} />
    </Item>
    <Node name="toolbox" at={spot(84, 1150)} picture={kitchen.toolbox} />
    <Item name="dogfur" at={spot(96, 1222)} picture={hair.wool(48, 36)} locked hidden />
    <Scissors name="jiandao" at={spot(522, 958)} colour="#2FB8B0" />

    <Node name="blowing" at={spot(620, 560)} picture={put(kitchen.dryer, { scale: 1.3 })} components={[rocks(14, 0.15)]} hidden />
    <Node name="steam" at={spot(375, 680)} picture={{ art: kitchen.steam, density: 0.8 }} components={[pops(0.5)]} hidden />
    <Node name="hearts" at={spot(375, 420)} picture={{ art: kitchen.hearts, density: 1 }} components={[rocks(3, 0.8)]} hidden />

    <Zone name="womanConnector" at={spot(375, 610)} size={[390, 440]} hidden />
    <Zone name="renConnector" at={spot(460, 830)} size={[190, 170]} />
    <Zone name="dogConnector" at={spot(262, 1150)} size={[210, 240]} />
    <Zone name="dibanConnector" at={spot(262, 1230)} size={[220, 170]} hidden />
    {/* Where the dog sat. */}
    <TryAgain at={spot(280, 1080)} size={[196, 88]} />
    <Speaker name="womansay" at={spot(385, 400)} figure="belle" widest={384} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 720), tall: 520 });

/**
 * Names to take out of the ending picture. Several have a counterpart in the next list, such as
 * door and outDoor, ren and #womanEnd, or #m10 and dibanlie; if only one list is changed, both
 * states or neither would appear.
 */
const used = ['ren', 'door', 'kongtiao', '#m14', 'shuicao', '#m13', '#m10', 'poodle', 'tuopa0'];
const after = ['romance', 'outDoor', '#m6', '#m3', '#m2', '#womanEnd', 'date', 'hearts', 'dibanlie', 'bowl'];
export const end = photo(level, { at: spot(375, 660), tall: 688, hide: used, show: after });
