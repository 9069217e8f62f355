/*
 * Lays out the level as a tree of named nodes and takes two photos of it, the cover and the end.
 * Nodes are drawn in the order they are written, which is why the table follows the man and hides
 * his lower half. Items are dragged, zones receive them, and whatever only turns up later starts
 * hidden, locked or at opacity 0. The names tie this tree to the solution and to the photo lists,
 * so a renamed node must be renamed there too. A spot counts y downwards, while the position of a
 * child node counts it upwards.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { put, shadow } from 'art';
import { afterwards, baths } from './afterwards';
import * as guests from './guests';
import { hungryMan, necklace } from './man';
import * as noodles from './noodles';
import * as room from './room';
import * as things from './things';

/**
 * Bathroom, door and frame are all drawn from y 0 up and share this spot, so they stay aligned.
 * The bather and the curtain have numbers of their own and must be moved along with it.
 */
const threshold = spot(112, 912);
/**
 * For pictures already drawn in the coordinates of the whole scene. A child placed here needs a
 * negative y: fedPanda at 612, -336 lands on spot 612, 336, where the province was.
 */
const corner = spot(0, 0);
/**
 * The set without the star is always underneath; the one with him covers it until #dj4 is hidden.
 */
const television = spot(112, 978);

// Pictures that several nodes show.
const full = { art: noodles.full, name: 'full' };
const emptied = { art: noodles.emptied, name: 'emptied' };
/**
 * Hangs twice at the same spot: once as the item lapian, hidden and at opacity 0, and once as the
 * plain node #R2-1 that is seen at first.
 */
const curtain = { art: room.curtain, name: 'showerCurtain' };

/** How far each cup of the tower leans, from the top down. */
const tower = [8, 14, 3, 12, 5, -6, 6, -3, 7, 0];
/** The nine empty ones that are piled up, from below. */
const pile = [0, 3, -2, 4, 1, -3, 2, 5, -1];

/**
 * Cup i of the tower stands at 108 + (9 - i) * 47, so mian_0 is on top at 531 and mian_9 at the
 * bottom at 108, drawn last and in front. The tenth empty cup, kong_9, is offset by 139, -76 from
 * 236, 1010, which brings it to 375, 1086, exactly where the cup being eaten stood. The spice
 * nodes take their names from the keys of inTheCup and share that spot.
 */
const level = (
  <Level name="LevelRaver31_3192" place={room.mild} counter="flame">
    <Node name="heat" at={corner} picture={scenery(room.heat, 0.5)} opacity={0} />
    <Node name="map" at={spot(616, 336)} picture={room.map} />
    <Node name="scConnector" at={spot(612, 336)} size={[200, 160]}>
      <Node name="sichuan" picture={room.sichuan} />
    </Node>
    <Item name="scLajiao" at={spot(612, 338)} picture={things.driedChillies} components={[pops()]} hidden />

    <Node name="#DJ12" at={threshold} picture={room.bathroom} hidden />
    <Item name="man2Drag" at={spot(112, 902)} size={[150, 320]} anchor={[0.5, 0]} locked hidden>
      <Node name="bather" picture={guests.bather} components={[breathes()]} />
    </Item>
    <Item name="lapian" at={spot(112, 452)} picture={curtain} opacity={0} hidden />
    <Node name="#R2-1" at={spot(112, 452)} picture={curtain} />
    <Node name="#men1" at={threshold} picture={room.door} />
    <Node name="doorFrame" at={threshold} picture={room.doorFrame} />

    <Figure name="manSp" at={spot(375, 1180)} rig={hungryMan} animation="animation" />
    <Node name="table" at={corner} picture={scenery(room.table, 1)} />
    <Item name="tengjiaoDrag" at={spot(375, 832)} picture={put(necklace, { scale: 1.3 })} opacity={0} />

    <Node name="television" at={television} picture={room.emptyTelevision} />
    <Node name="#dj4" at={television} picture={room.television} />
    <Item name="taikula" at={spot(130, 1008)} size={[150, 290]} anchor={[0.5, 0]} components={[pops()]} hidden>
      <Node name="star" picture={guests.star} components={[breathes(1.03, 0.5)]} />
    </Item>

    <Node name="kongAll" at={spot(236, 1010)}>
      {pile.map((x, i) => (
        <Node name={`kong_${i}`} at={[x, i * 16]} picture={emptied} scale={0.72} hidden />
      ))}
      <Node name="kong_9" at={[139, -76]} picture={noodles.empty} hidden />
    </Node>
    {/* From the top of the tower down; each comes to 0, 0 in its turn. */}
    <Node name="mianAll" at={spot(375, 1086)} picture={shadow(84, 0, -2)}>
      {tower.map((x, i) => (
        <Node name={`mian_${i}`} at={[277 + x, 108 + (9 - i) * 47]} picture={full} scale={0.667} />
      ))}
    </Node>
    <Node name="mianAdd" at={spot(375, 1086)} picture={noodles.spicy} hidden>
      <Figure name="slurped" at={[0, 114]} rig={noodles.slurped} animation="animation" />
    </Node>
    <Node name="spices" at={spot(375, 1086)}>
      {Object.entries(noodles.inTheCup).map(([name, art]) => (
        <Node name={name} picture={art} components={[pops(0.2)]} hidden />
      ))}
    </Node>

    <Item name="jiDrag" at={spot(628, 1240)} size={[244, 180]} anchor={[0.5, 0]} locked>
      <Figure name="fire" at={[-96, 96]} rig={guests.tailFire} animation="animation" hidden />
      <Node name="chickenShadow" picture={shadow(66)} />
      <Figure name="chicken" rig={guests.chicken} animation="animation" />
    </Item>
    <Zone name="jiConnector" at={spot(628, 1160)} size={[210, 210]} />
    <Item name="guan" at={spot(104, 1130)} picture={things.lying(things.jar, 62, -2)} />
    <Item name="fanqie" at={spot(530, 1026)} touch={[100, 100]} picture={things.tomato} />
    <Item name="jiemo" at={spot(140, 1216)} picture={things.lying(things.wasabi, 76, 34, -14)} />
    <Item name="dasuanDrag" at={spot(304, 1214)} picture={things.lying(things.garlic, 50, 44)} />
    <Item name="xiaomila" at={spot(438, 1188)} picture={things.lying(things.chillies, 62, 30)} />
    <Item name="dahuoji" at={spot(226, 1106)} picture={things.lying(things.lighter, 46, 56, 18)} />
    <Node name="afterwards" at={corner} picture={afterwards} hidden>
      <Node name="fedPanda" at={[612, -336]} picture={room.fedPanda} />
    </Node>
    {baths.map(({ name, x, y, art }) => (
      <Node name={name} at={spot(x, y)} picture={art} components={[pops()]} hidden />
    ))}

    <Zone name="mianConnector" at={spot(375, 1042)} size={[290, 170]} />
    <Zone name="faceConnector" at={spot(375, 790)} size={[290, 340]} />
    <Speaker name="mansay" at={spot(300, 500)} />
  </Level>
);
export default level;

/**
 * Left out of the cover only. The end photo hides the same four through its own lists.
 */
const cutOff = ['guan', 'dahuoji', 'fanqie', 'jiDrag'];
// The first cup stands on the table.
export const cover = photo(level, { at: spot(375, 800), tall: 640, show: ['mianAdd'], hide: ['mian_0', 'slurped', ...cutOff] });

/**
 * What has been used up by the end. manSp.DJ5 reaches into the figure and names the necklace slot
 * of his rig. Things that start hidden, such as lapian, need no entry.
 */
const eaten = ['#R2-1', 'mianAll', 'manSp.DJ5', 'guan', 'jiemo', 'dasuanDrag', 'xiaomila', 'jiDrag'];
/**
 * The names of the baths and of the piled cups are derived from the arrays that build the nodes,
 * so a longer pile is shown in full without a change here. In animation3 he burns, with flames,
 * steam and a red head.
 */
export const end = photo(level, {
  at: spot(375, 769),
  tall: 688,
  hide: [...eaten, 'scConnector', '#men1', '#dj4', 'fanqie', 'dahuoji'],
  show: ['heat', '#DJ12', 'afterwards', ...baths.map(({ name }) => name), 'kong_9', ...pile.map((_, i) => `kong_${i}`)],
  plays: { manSp: 'animation3' },
});
