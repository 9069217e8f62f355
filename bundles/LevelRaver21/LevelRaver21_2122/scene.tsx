/*
 * Lays out the level as one tree of named nodes and takes two photos of it, one as it starts and
 * one as it ends well. Most things to be mended are there twice at about the same spot, the worn
 * one in view and its better counterpart held back by appears or hidden. Zones mark where
 * something can be dropped or tapped, and the stack of spanners and the saucer are what the
 * solution drags to them. The names tie it all together: the solution and the end photo find nodes
 * by them, so a renamed node must be renamed there too.
 */
import { appears, breathes, Figure, Item, Level, Node, photo, rocks, Stack, Subtitle, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { shadow } from 'art';
import type { RigData } from 'jsx';
import * as family from './family';
import * as ship from './ship';
import * as things from './things';

/**
 * For drawings that already count from the stage's upper left corner, such as the moon, the hull
 * and the floors.
 */
const corner = spot(0, 0);
/**
 * Shared by both porthole drawings and connector13, so moving it moves the picture and its drop
 * zone together. The same holds for wires, news and vent with their zones.
 */
const porthole = spot(544, 622);
const wires = spot(484, 474);
const news = spot(226, 420);
const vent = spot(140, 600);
const chair = spot(330, 740);
/**
 * The new seat is 10 higher because the captain's chair is: its cushion tops out 104 above the
 * foot, the old seat 92. With the chair at 740 that gives 636 and 648, and the girl sits a little
 * below each.
 */
const [oldSeat, newSeat] = [spot(330, 654), spot(330, 644)];
const outside = spot(640, 424);
const table = spot(404, 1066);
/**
 * 88 above the table's spot, which is the height of the crate table's top, so food drawn with its
 * foot at 0, 0 rests on it.
 */
const plate = spot(404, 978);
const mouse = spot(570, 1070);
const toilet = spot(118, 1056);

/**
 * Plays idle at once, so the rig must have that name. The offset y counts upwards from the parent
 * node, against the drawings, where y grows downwards: the runner at 16 stands just above the
 * lower rim of a wheel centred at 62 with radius 54.
 */
const idle = (name: string, rig: RigData, y = 0) => <Figure name={name} at={[0, y]} rig={rig} animation="idle" />;

/**
 * Later nodes stand in front of earlier ones, which is why the door follows Grandpa. Whatever has
 * to tilt and fly with the home is inside ship; earth, moon, the draggable saucer and the zones
 * are not. For that reason parked repeats the saucer inside ship. The zones overlap: the middle of
 * connector2, 356, 620, also lies in connector1 and connector8. The pictureless bareWall, at 400,
 * 380, is inside connector2 and clear of the others, which makes it a usable drop point.
 */
const level = (
  <Level name="LevelRaver21_2122" place={scenery(ship.space, 0.7)} front={<Subtitle edges={undefined} at={spot(375, 1128)} />}>
    <Node name="earth" at={spot(90, 320)} scale={0.42} picture={{ art: ship.earth, density: 1 }} />
    <Node name="moon" at={corner} picture={scenery(ship.moon, 0.8)}>
      <Node name="flag" at={[196, -1320]} picture={ship.flag} />
    </Node>
    <Node name="streaks" at={corner} picture={{ art: ship.streaks, density: 0.6 }} hidden />

    <Node name="ship">
      <Node name="blast" at={spot(356, 1196)} {...appears}>
        <Node name="flame" picture={{ art: ship.blast, density: 1 }} components={[breathes(1.16, 0.12)]} />
      </Node>
      <Node name="#w1" at={corner} picture={scenery(ship.tinHome, 1.2)} />
      <Node name="#wall2" at={corner} picture={scenery(ship.rocket, 1.2)} hidden />
      <Node name="#f2" at={corner} picture={ship.holedFloor} />
      <Node name="#f1" at={corner} picture={ship.newFloor} hidden />
      <Node name="parked" at={spot(660, 440)} picture={family.emptySaucer} components={[rocks(5, 0.9)]} hidden />

      <Node name="#win" at={porthole} picture={ship.openPorthole} />
      <Node name="#win-1" at={porthole} picture={ship.sealedPorthole} {...appears} />
      <Node name="#connector11" at={wires} picture={ship.looseWires} />
      <Node name="light" at={spot(484, 430)} picture={ship.lampRail} {...appears}>
        <Node name="starLamp" at={[-50, 0]} turn={-15} picture={ship.lamp('star', 30)} />
        <Node name="planetLamp" turn={15} picture={ship.lamp('planet', 66)} />
        <Node name="moonLamp" at={[52, 0]} turn={-15} picture={ship.lamp('moon', 34)} />
      </Node>
      <Node name="#guanggao" at={news} picture={ship.newspaper} />
      <Node name="TV" at={news} picture={ship.television} {...appears} />
      <Node name="fan" at={vent} picture={ship.fanCase}>
        <Node name="blades" picture={ship.fanBlades} components={[rocks(70, 0.6)]} />
      </Node>
      <Node name="#G1-2" at={vent} picture={ship.airGarden} {...appears} />
      <Node name="#chair-2" at={chair} picture={things.oldChair} />
      <Node name="#chair" at={chair} picture={things.captainsChair} {...appears} />
      <Node name="#nv1" at={oldSeat} picture={shadow(56)}>
        {idle('cold', family.coldGirl)}
      </Node>
      <Node name="#nv1-2" at={newSeat} picture={shadow(56)} hidden>
        {idle('coldCaptain', family.coldGirl)}
      </Node>
      <Node name="#nv2" at={oldSeat} picture={shadow(56)} {...appears}>
        {idle('warm', family.warmGirl)}
      </Node>
      <Node name="#nv2-1" at={newSeat} picture={shadow(56)} {...appears}>
        {idle('captain', family.warmGirl)}
      </Node>

      <Node name="#matong-1" at={toilet} picture={things.oldToilet} />
      <Node name="#matong-2" at={toilet} picture={things.newToilet} {...appears} />
      <Node name="#yeye" at={spot(170, 868)} picture={family.spinningGrandpa} />
      <Node name="jiqiren" at={spot(226, 1062)} picture={family.robotBody} {...appears}>
        {idle('robotHead', family.robotHead, 204)}
      </Node>
      <Node name="door" at={spot(172, 1060)}>
        <Node name="#door" picture={ship.oldDoor} components={[rocks(0.8, 0.12)]} />
        <Node name="#door-2" picture={ship.newDoor} components={[rocks(0.8, 0.12)]} hidden />
      </Node>
      <Node name="#table-2" at={table} picture={things.crateTable} />
      <Node name="#table" at={table} picture={things.hoverTable} {...appears} />
      <Node name="#Food-1" at={plate} picture={things.moonRock} />
      <Node name="#Food-2" at={plate} picture={things.dinner} {...appears} />
      <Node name="#shu-1" at={mouse} picture={shadow(36)}>
        {idle('coldMouse', family.coldMouse)}
        <Node name="jar" picture={family.jarHelmet} />
      </Node>
      <Node name="shushu" at={spot(566, 1104)} picture={things.wheelStand} {...appears}>
        <Node name="wheel" at={[0, 62]} picture={things.wheel} />
        {idle('runner', family.runningMouse, 16)}
      </Node>
      <Node name="gun" at={spot(556, 866)} hidden>
        {idle('tumbling', family.tumbling, -84)}
      </Node>
      <Node name="naxiedi" at={spot(560, 946)} picture={family.hoverCushion} {...appears}>
        {idle('stitching', family.stitching, 6)}
      </Node>
    </Node>

    <Zone name="connector1" at={spot(330, 528)} size={[170, 258]} />
    <Zone name="connector3" at={spot(560, 864)} size={[190, 210]} hidden />
    <Zone name="connector4" at={spot(404, 986)} size={[176, 170]} />
    <Zone name="connector5" at={spot(172, 866)} size={[230, 200]} hidden />
    <Zone name="connector6" at={news} size={[130, 130]} />
    <Zone name="connector7" at={spot(570, 1024)} size={[130, 120]} />
    <Zone name="connector8" at={spot(330, 672)} size={[210, 140]} />
    <Zone name="connector9" at={vent} size={[130, 130]} />
    <Zone name="connector10" at={spot(124, 1000)} size={[130, 130]} hidden />
    <Zone name="connector11" at={wires} size={[140, 120]} />
    <Zone name="connector12" at={spot(356, 1094)} size={[600, 110]} />
    <Zone name="connector13" at={porthole} size={[170, 170]} />
    <Zone name="connector2" at={spot(356, 620)} size={[640, 840]} />
    <Node name="bareWall" at={spot(400, 380)} />
    <Zone name="inDoorConnector" at={spot(356, 780)} size={[620, 640]} />
    <Zone name="outside" at={spot(652, 370)} size={[180, 260]} />
    <Zone name="doorClickNode" at={spot(172, 926)} size={[230, 280]} />

    <Item name="ufo" at={outside} size={[180, 230]} anchor={[0.5, 0.22]}>
      <Node name="#feidie" turn={4} picture={family.dome}>
        {idle('adrift', family.adrift)}
        <Node name="dish" picture={family.saucer} />
      </Node>
    </Item>
    <Stack name="moneyOneTouchNode" at={spot(620, 1250)} size={[200, 120]} piece={things.spanner} count={13} rise={6} />
    {/* In the flag's place, beside the spanners that are all in vain now. */}
    <TryAgain at={spot(234, 1280)} size={[244, 96]} />
  </Level>
);
export default level;

/**
 * Taken of the level as it starts, with nothing hidden or shown.
 */
export const cover = photo(level, { at: spot(400, 530), tall: 600 });

/**
 * Hide and show work as pairs: the worn hull, floor, porthole and furniture go, their counterparts
 * come. Nodes that start hidden and are not wanted, such as gun, need no entry. Hiding a parent
 * takes its children along, as door does with both doors. The keys of plays are figure names, not
 * node names, and each of these three rigs defines hooray. The moves and the turn of -38 on ship
 * carry everything inside it.
 */
export const end = photo(level, {
  at: spot(375, 690),
  tall: 690,
  hide: [
    ...['#w1', '#f2', '#win', '#connector11', '#guanggao', 'fan', '#chair-2', '#nv1', '#matong-1', '#yeye', 'door', '#table-2'],
    ...['#Food-1', '#shu-1', 'ufo', 'moon', 'moneyOneTouchNode'],
  ],
  show: [
    ...['#wall2', '#f1', '#win-1', 'light', 'TV', '#G1-2', '#chair', '#nv2-1', '#matong-2', 'jiqiren', '#table', '#Food-2'],
    ...['shushu', 'naxiedi', 'parked', 'blast'],
  ],
  scaled: { ship: [0.66, 0.66], earth: [1, 1] },
  turned: { ship: -38 },
  moved: { ship: [50, -10], earth: [-70, -170] },
  plays: { captain: 'hooray', stitching: 'hooray', robotHead: 'hooray' },
});
