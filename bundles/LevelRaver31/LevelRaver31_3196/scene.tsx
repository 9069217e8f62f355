import { Figure, Item, Level, Node, Pile, photo, piled, pops, rocks, Speaker, Sprite, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow } from 'art';
import * as room from './bathroom';
import * as people from './people';
import * as things from './things';

const feet = spot(375, 1262);
const ventAt = spot(375, 290);
const sill = spot(140, 600);
const threshold = spot(622, 1012);

/** A thing that stands in its place until its handle is grasped. */
const Liftable = ({ still, handle, art, at }: { still: string; handle: string; art: string; at: readonly [number, number] }) => [
  <Node name={still} at={at} picture={{ art, name: still }} />,
  <Item name={handle} at={at} picture={{ art, name: still }} opacity={0} />,
];

const bike = { art: things.bike, name: 'bike' };

const level = (
  <Level name="LevelRaver31_3196" place={room.bathroom} counter="steps" front={<Subtitle edges={{ bottom: 90 }} />}>
    <Figure name="vent" at={ventAt} rig={room.vent} animation="idle" />
    <Node name="pipes" at={spot(140, 386)} picture={room.pipes} />
    <Node name="steam" at={spot(140, 330)} picture={things.steam} components={[pops(), rocks(7, 0.3)]} hidden />
    <Liftable still="reshuiqi0" handle="reshuiqiDrag" at={spot(140, 346)} art={things.heater} />
    <Node name="cable" at={spot(620, 336)} picture={room.cable} />
    <Item name="kongtiao" at={spot(622, 346)} picture={things.airConditioner} touch={[176, 100]} touchAt={[0, 36]} />
    <Item name="huapenDrag" at={spot(620, 554)} picture={things.plant} />

    <Node name="outside" at={sill} picture={room.night} />
    <Node name="jianshen0" at={spot(136, 596)} picture={bike} />
    <Node name="window" at={sill} picture={room.frosted} />
    <Node name="windowOpen" at={sill} picture={room.casements} hidden />
    <Item name="jianshenDrag" at={spot(136, 596)} picture={bike} opacity={0} hidden />
    <Zone name="windowClickNode" at={spot(140, 510)} size={[210, 190]} />

    <Node name="plumbing" at={spot(116, 1010)} picture={room.plumbing} />
    <Node name="cabinet0" at={spot(136, 1016)} picture={things.cabinet}>
      <Node name="guiziClose" picture={things.cabinetDoors} />
    </Node>
    <Item name="xifaluDrag" at={spot(136, 1004)} picture={things.gel} touch={[130, 116]} touchAt={[0, 52]} hidden />
    <Item name="cabinetDrag" at={spot(136, 1016)} picture={things.cabinet + things.cabinetDoors} opacity={0} hidden />
    <Zone name="cabinetClickNode" at={spot(136, 936)} size={[170, 160]} />

    <Node name="hall" at={threshold} picture={room.hall} />
    <Figure name="man" at={spot(622, 1008)} rig={people.lurking} animation="idle" />
    <Figure name="proud" at={spot(622, 1024)} rig={people.proud} animation="idle" components={[pops()]} hidden />
    <Item name="doorDrag" at={threshold} picture={room.door} />

    <Node name="duck" at={spot(136, 1130)} picture={things.duck} components={[pops()]} hidden />
    <Item name="yugangDrag" at={spot(142, 1152)} picture={things.bathtub} />
    <Node name="snacks" at={spot(616, 1106)} picture={things.snacks} components={[pops()]} hidden />
    <Liftable still="sofa0" handle="sofaDrag" at={spot(616, 1112)} art={things.sofa} />
    <Item name="lajitongDrag" at={spot(84, 1282)} picture={things.bin} />
    <Liftable still="dengzi0" handle="dengziDrag" at={spot(200, 1266)} art={things.stool} />
    <Node name="mat" at={spot(622, 1244)} picture={things.mat} />
    <Item name="catDrag" at={spot(622, 1246)} size={[170, 110]} anchor={[0.5, 0.05]}>
      <Figure name="cat" rig={things.cat} animation="idle" flip />
    </Item>

    <Node name="herShadow" at={feet} picture={shadow(96)} />
    <Pile name="allT" at={feet} layers={[...things.layers, things.flatDoor]} />
    <Node name="womanAll" at={feet}>
      <Figure name="cowering" rig={people.cowering} animation="idle" />
      <Figure name="reaching" rig={people.reaching} animation="idle" hidden />
    </Node>
    <Figure name="leg" at={ventAt} rig={people.legs} animation="idle" components={[pops()]} hidden />
    <Node name="sparkles" at={spot(640, 560)} picture={effect('sparkles')} components={[rocks(9, 0.7)]} hidden />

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

    <Zone name="womanConnector" at={spot(375, 780)} size={[236, 1060]} />
    <Speaker name="womanSay" at={spot(420, 976)} figure={['cowering', 'reaching']} />
  </Level>
);
export default level;

const halfway = piled(things.layers.slice(0, 4));
export const cover = photo(level, {
  at: spot(440, 880),
  tall: 500,
  hide: ['cowering', 'sofa0', 'yugangDrag'],
  show: [...halfway.show, 'reaching'],
  moved: { ...halfway.moved, womanAll: [0, halfway.top] },
});

const pile = piled(things.layers);
const lowered = Object.fromEntries(Object.entries(pile.moved).map(([name, [x, y]]) => [name, [x, y - 76] as const]));
const used = ['reshuiqi0', 'kongtiao', 'huapenDrag', 'jianshen0', 'cabinet0', 'yugangDrag', 'sofa0', 'lajitongDrag', 'dengzi0', 'catDrag'];
export const end = photo(level, {
  at: spot(400, 700),
  tall: 660,
  hide: [...used, 'pipes', 'cable', 'window', 'man', 'doorDrag', 'womanAll'],
  show: [...pile.show, 'leg', 'proud', 'sparkles', 'windowOpen'],
  // The room is taller than the picture, so the vent and the pile come down into it.
  moved: { ...lowered, vent: [0, -160], leg: [0, -160], outside: [-50, 0], windowOpen: [-50, 0] },
});
