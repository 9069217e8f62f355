/*
 * Lays out the level as a tree of named nodes and takes two pictures of it, a cover and an end
 * picture. The art comes from the three neighbouring modules. The names hold it together: the
 * drags and taps in solution.ts and the hide and show lists below all find their nodes by them. A
 * thing that can be carried is either one item or a visible still with a transparent handle on the
 * same spot. Several nodes start hidden, such as the open window and the legs in the vent.
 */
import { Figure, Item, Level, Node, Pile, photo, piled, pops, rocks, Speaker, Sprite, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { effect } from 'art';
import * as room from './bathroom';
import * as people from './people';
import * as things from './things';

/**
 * The woman and the pile share this point, and the rug in bathroom.tsx is drawn around 385, 1262
 * to match, so moving one means moving the other.
 */
const feet = spot(385, 1266);
const ventAt = spot(375, 290);
/**
 * The window's pictures have their sill at y 0, so the view, the closed panes and the open wings
 * fit over one another only from one common point.
 */
const sill = spot(136, 648);
const threshold = spot(628, room.floor + 2);

/** A thing that stands in its place until its handle is grasped. */
const Liftable = ({ still, handle, art, at }: { still: string; handle: string; art: string; at: readonly [number, number] }) => [
  <Node name={still} at={at} picture={{ art, name: still }} />,
  <Item name={handle} at={at} picture={{ art, name: still }} opacity={0} />,
];

/**
 * Not a Liftable, because its two nodes need different depths: the still comes between the view
 * and the frosted window, and the transparent handle comes after both.
 */
const bike = { art: things.bike, name: 'bike' };

/**
 * Later nodes lie over earlier ones, so the man stands between the hall and the door. A spot
 * counts y downwards, but a bare pair on a child counts it upwards, which is why the shoulder's y
 * is negated. The womanConnector zone is 1060 tall, a column that takes in her feet as well as the
 * vent.
 */
const level = (
  <Level name="LevelRaver31_3196" place={room.bathroom} counter="steps" front={<Subtitle edges={{ bottom: 90 }} />}>
    <Node name="duct" at={ventAt} picture={{ art: room.duct, density: 1 }} />
    <Figure name="vent" at={ventAt} rig={room.vent} animation="idle" />
    <Node name="pipes" at={spot(136, 448)} picture={room.pipes} />
    <Node name="steam" at={spot(136, 436)} picture={things.steam} components={[pops(), rocks(7, 0.3)]} hidden />
    <Liftable still="reshuiqi0" handle="reshuiqiDrag" at={spot(136, 448)} art={things.heater} />
    <Node name="cable" at={spot(620, 466)} picture={room.cable} />
    <Item name="kongtiao" at={spot(626, 478)} picture={things.airConditioner} touch={[176, 100]} touchAt={[0, 36]} />

    <Node name="outside" at={sill} picture={room.night} />
    <Node name="jianshen0" at={spot(132, 644)} picture={bike} />
    <Node name="window" at={sill} picture={room.frosted} />
    <Node name="windowOpen" at={sill} picture={room.casements} hidden />
    <Item name="jianshenDrag" at={spot(132, 644)} picture={bike} opacity={0} hidden />
    <Zone name="windowClickNode" at={spot(136, 560)} size={[210, 180]} />

    <Zone name="mirror" at={spot(136, 730)} size={[150, 120]} />
    <Node name="plumbing" at={spot(116, 984)} picture={room.plumbing} />
    <Node name="cabinet0" at={spot(128, 990)} picture={things.cabinet}>
      <Node name="guiziClose" picture={things.cabinetDoors} />
    </Node>
    <Item name="xifaluDrag" at={spot(128, 978)} picture={things.gel} touch={[130, 116]} touchAt={[0, 52]} hidden />
    <Item name="cabinetDrag" at={spot(128, 990)} picture={things.cabinet + things.cabinetDoors} opacity={0} hidden />
    <Zone name="cabinetClickNode" at={spot(124, 910)} size={[160, 160]} />
    <Item name="huapenDrag" at={spot(250, 1012)} picture={things.plant} touch={[92, 140]} touchAt={[0, 70]} />

    <Node name="hall" at={threshold} picture={room.hall} />
    <Figure name="man" at={spot(628, 978)} rig={people.lurking} animation="idle" />
    <Figure name="proud" at={spot(628, 996)} rig={people.proud} animation="idle" components={[pops()]} hidden />
    <Item name="doorDrag" at={threshold} picture={room.door}>
      <Node name="knocks" at={[-110, 250]} picture={room.knocks} components={[rocks(8, 0.12)]} />
    </Item>

    <Node name="duck" at={spot(146, 1150)} picture={things.duck} components={[pops()]} hidden />
    <Item name="yugangDrag" at={spot(152, 1184)} picture={things.bathtub} />
    <Node name="snacks" at={spot(616, 1040)} picture={things.snacks} components={[pops()]} hidden />
    <Liftable still="sofa0" handle="sofaDrag" at={spot(600, 1016)} art={things.barricade} />
    <Liftable still="dengzi0" handle="dengziDrag" at={spot(176, 1284)} art={things.stool} />
    <Node name="toilet" at={spot(672, 1290)} picture={things.toilet} />
    {/* Who grasps the toilet means the cat: it alone can be carried. */}
    <Item name="catDrag" at={spot(660, 1200)} size={[170, 210]} anchor={[0.5, 0.47]}>
      <Figure name="cat" rig={things.cat} animation="idle" flip />
    </Item>
    <Item name="lajitongDrag" at={spot(566, 1296)} picture={things.bin} />

    <Pile name="allT" at={feet} layers={[...things.layers, things.flatDoor]} />
    <Node name="womanAll" at={feet} size={[190, 360]} anchor={[0.5, 0]}>
      <Figure name="cowering" rig={people.cowering} animation="idle" />
      <Figure name="reaching" rig={people.reaching} animation="idle" hidden />
    </Node>
    <Figure name="leg" at={ventAt} rig={people.legs} animation="idle" components={[pops()]} hidden />
    <Node name="hatch" at={spot(628, 290)} picture={room.hatch} components={[pops()]} hidden>
      <Node name="resting" picture={people.resting} components={[rocks(2, 0.4)]} />
    </Node>
    <Node name="sparkles" at={spot(520, 590)} picture={effect('sparkles', { scale: 0.55 })} components={[rocks(9, 0.7)]} hidden />

    <Node name="cisha" at={spot(622, 1290)} scale={0.45} picture={{ art: people.looming, density: 1 }} hidden>
      <Node
        name="#shou2"
        at={[people.shoulder[0], -people.shoulder[1]]}
        picture={{ art: people.armWithDumbbell, density: 1 }}
        components={[{ type: 'ToolShake', rad1: 12, rad2: -8, duration: 0.15 }]}
      />
    </Node>
    <Node name="blacoSceen" size={[1100, 1734]} picture={room.darkness} opacity={0}>
      <Sprite name="#zhua2" picture={{ art: room.nailMarks, density: 0.7 }} fill="vertical" fillStart={1} />
      <Node name="gymLight" at={[0, -330]} picture={{ art: room.gymLight, density: 0.3 }} />
      <Figure name="squatting" at={[0, -330]} rig={people.squatting} animation="idle" />
    </Node>

    <Zone name="womanConnector" at={spot(385, 780)} size={[236, 1060]} />
    <Speaker name="womanSay" at={spot(370, 870)} leans="left" widest={380} figure={['cowering', 'reaching']} />
    <Speaker name="womanLowSay" at={spot(386, 1056)} hangs widest={380} figure={['cowering', 'reaching']} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(420, 880), tall: 620 });

/**
 * Without flatDoor, which the Pile in the level has after these layers, so the heap in the end
 * picture contains no door.
 */
const pile = piled(things.layers);
/**
 * Adds 30 to every y and keeps x, so [0, 100] becomes [0, 130]. The const assertion keeps each
 * result a pair for the compiler instead of an array of any length.
 */
const raised = Object.fromEntries(Object.entries(pile.moved).map(([name, [x, y]]) => [name, [x, y + 30] as const]));
/**
 * What lies in the pile must leave its old place, or it would appear twice. Where there is a still
 * and a handle, the still is named, since the handle is transparent. The gel is not listed because
 * it starts hidden.
 */
const used = ['reshuiqi0', 'kongtiao', 'huapenDrag', 'jianshen0', 'cabinet0', 'yugangDrag', 'sofa0', 'lajitongDrag', 'dengzi0', 'catDrag'];
/**
 * Several names change places: window with windowOpen, man with proud, womanAll with leg. The four
 * nodes moved by -120 belong together, and without one of them the legs would no longer hang from
 * the vent, or the hatch would leave the duct.
 */
export const end = photo(level, {
  at: spot(375, 570),
  tall: 680,
  hide: [...used, 'pipes', 'cable', 'window', 'man', 'doorDrag', 'womanAll'],
  show: [...pile.show, 'leg', 'hatch', 'proud', 'windowOpen'],
  // The room is taller than the picture, so the duct comes down into it and the pile goes up.
  moved: { ...raised, ...Object.fromEntries(['duct', 'vent', 'leg', 'hatch'].map((name) => [name, [0, -120] as const])) },
});
