/*
 * Lays out the level as one tree of pictures, draggable items and touch zones, then takes two
 * photographs of it. Places that several nodes share are worked out first, partly from the
 * captain's measurements, so that a picture and its handle stay together. Changes are prepared in
 * the tree itself: a later state waits hidden near the earlier one, under its own name. The
 * closing photograph hides, shows, moves and enlarges nodes by those names, so a node renamed in
 * the tree must be renamed there too. Later siblings are drawn over earlier ones, which makes
 * their order matter.
 */
import { breathes, Figure, Head, Item, Level, Meter, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { put, thing } from 'art';
import * as crew from './crew';
import { aroma, bottomBun, burgerScale, flag, inBurger, layers, topBun } from './layers';
import * as stores from './stores';
import * as sub from './submarine';

/**
 * A spot counts y downwards, but a child's offset counts it upwards. That is why the captain's
 * heights are subtracted from feet.y below, while her own child nodes use them as they are.
 */
const feet = { x: 268, y: 1088 };
/**
 * Slots, bottom bun, layers and steam all start from this one point, so the burger moves as a
 * whole when it changes.
 */
const plate = spot(478, 990);
/**
 * This comes to 994 + face, exactly where the captain's node draws her bun. The handle placed here
 * is transparent, so if the two drifted apart the player would have to grab empty air.
 */
const onHerHead = spot(feet.x, feet.y - crew.bunHeight);
/**
 * The same match for the glass: x is 268 - 62 = 206, and waterDrag lies unseen over the water she
 * holds.
 */
const inHerHand = spot(feet.x + crew.glassAt[0], feet.y - crew.glassAt[1]);
/**
 * The bottom middle of the doorway, shared by frame, pantry and door. The ham hangs at -2, 104
 * from here, which is the spot 666, 812 of hamDrag, and doorTouchNode reaches from 532 down to 916
 * to end at the same threshold. Those two are written as plain numbers and must be moved by hand.
 */
const threshold = spot(668, 916);
/**
 * The crack, the hole that takes its place and the zone for the hammer share this point.
 */
const leak = spot(596, 1236);
/**
 * Pairs of node name and art, from the lowest layer up. The index sets the height: slot0 lies 12
 * above the plate, and slot17, for the top bun, 216.
 */
const pile = Object.entries(layers);

// Pictures that several nodes show.
const sparkles = { art: sub.sparkles, name: 'sparkles' };
/**
 * At 0.86 the bun, 224 wide, comes to about 193, just within the handle's touch width of 196.
 */
const cap = put(topBun, { scale: 0.86 });
/**
 * On the plant it hangs at 4, 78 from the spot 88, 1046, which makes 92, 968, the place of
 * tomatoDrag.
 */
const tomato = thing('tomato', { size: 86 });

/**
 * An item with opacity 0 is only a handle, and another node at the same place draws what the
 * player sees; move one and the other must follow. The speaker's figures are the names of heads
 * with Face added, so renaming a head means changing that list as well. The hammer hangs from a
 * node of its own: -336, -48 from 766, 1186 puts it at the spot 430, 1234, left of the leak.
 */
const level = (
  <Level name="LevelRaver70_7007" place={sub.mess} front={<Meter label="textNumLabel" say="common.food" mark="tomato" width={182} />}>
    <Node name="glory" at={spot(490, 740)} picture={{ art: sub.glory, density: 0.2 }} hidden>
      <Node name="leftSparkles" at={[-320, 430]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="rightSparkles" at={[170, 290]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
    </Node>
    <Node name="porthole" at={spot(456, 356)} picture={sub.sea}>
      <Node name="farWhale" picture={sub.farWhale} components={[rocks(6, 1.4)]} />
      <Node name="nearWhale" picture={sub.nearWhale} components={[rocks(4, 1.2)]} hidden />
      <Node name="whaleAtTheGlass" picture={sub.whaleAtTheGlass} components={[rocks(4, 0.8)]} hidden />
      <Node name="whaleInBib" picture={sub.whaleInBib} components={[rocks(6, 0.3)]} hidden />
      <Node name="rim" picture={sub.portholeRim} />
    </Node>
    <Item name="baconDrag" at={spot(84, 330)} picture={thing('bacon', { size: 104, turn: -42 })} touch={[96, 120]} />
    <Item name="duckDrag" at={spot(192, 340)} picture={stores.roastDuck} />
    <Item name="chickenchopDrag" at={spot(292, 328)} picture={stores.cutlet} touch={[90, 130]} />

    <Node name="cabinet" at={spot(664, 312)} picture={sub.cabinet} />
    <Node name="#540-g-jj-guizi-2" at={spot(664, 312)} picture={sub.openCabinet} hidden />
    <Zone name="cabinetTouchNode" at={spot(664, 312)} size={[130, 130]} />
    <Item name="onionDrag" at={spot(662, 314)} picture={thing('onion', { size: 92 })} hidden />
    <Item name="cheeseDrag" at={spot(662, 442)} picture={thing('cheese', { size: 98 })} />

    <Node name="fridge" at={spot(88, 752)} picture={sub.fridge} />
    <Node name="#540-g-bx-1" at={spot(88, 668)} picture={sub.openFridge} hidden />
    <Node name="#540-g-bx-2" at={spot(88, 836)} picture={sub.openFridge} hidden />
    <Zone name="fridgeTouchNode1" at={spot(88, 668)} size={[150, 164]} />
    <Zone name="fridgeTouchNode2" at={spot(88, 836)} size={[150, 164]} />
    <Item name="potatoDrag" at={spot(88, 676)} picture={thing('potato', { size: 96, turn: 40 })} hidden />
    <Item name="beefchopDrag" at={spot(88, 840)} picture={thing('steak', { size: 98 })} hidden />
    <Item name="pineappleDrag" at={spot(88, 518)} picture={thing('pineapple', { size: 124, turn: 28 })} touch={[104, 128]} />

    <Node name="doorFrame" at={threshold} picture={sub.doorFrame} />
    <Node name="pantry" at={threshold} picture={sub.openDoor} hidden>
      <Figure name="sailor" at={[-2, 12]} rig={crew.sailor} animation="idle" />
      <Node name="#540-g-f-htc-2" at={[-2, 104]} picture={stores.ham} />
    </Node>
    <Node name="#540-g-door" at={threshold} picture={sub.door} />
    <Zone name="doorTouchNode" at={spot(668, 724)} size={[150, 384]} />
    <Item name="hamDrag" at={spot(666, 812)} picture={stores.ham} opacity={0} hidden />

    <Node name="captain" at={spot(feet.x, feet.y)} components={[breathes(1.01)]}>
      <Figure name="herBody" rig={crew.body} animation="idle" />
      <Node name="#540-r-f-m-hand" picture={crew.handWithGlass} />
      <Node name="#540-r-f-m-hand2" picture={crew.handWithKnife} hidden />
      <Head name="#540-r-f-m-face" of={crew.captain}>
        <Head name="starving" of={crew.captain} look={{ face: 'begging' }} />
        <Head name="hopeful" of={crew.captain} look={{ face: 'happy' }} hidden />
        <Head name="ravenous" of={crew.captain} look={{ face: 'love' }} hidden>
          <Node name="gape" picture={crew.gape} />
        </Head>
      </Head>
      <Head name="angryfaceNode" of={crew.captain} look={{ face: 'furious' }} hidden />
      <Node name="peak" picture={crew.peak} />
      <Node name="#540-g-f-hbp-1" at={[0, crew.bunHeight]} picture={cap} />

      <Node name="#540-g-f-water-1" at={crew.glassAt} picture={stores.water} />
      <Node name="fist" at={crew.glassAt} picture={crew.fingers} />
    </Node>
    <Item name="bunDrag" at={onHerHead} picture={cap} touch={[196, 100]} touchAt={[0, 30]} opacity={0} />
    <Item name="waterDrag" at={inHerHand} picture={stores.water} touch={[90, 104]} opacity={0} />

    <Node name="torpedo" at={spot(433, 1012)} picture={sub.torpedo} />
    <Item name="eggDrag" at={spot(222, 978)} picture={stores.egg} touch={[88, 100]} />
    <Node name="eggCup" at={spot(222, 978)} picture={stores.eggCup} />
    <Item name="lettuceDrag" at={spot(316, 974)} picture={thing('cabbage', { size: 92 })} />
    <Node name="slots" at={plate}>
      {pile.map((_, i) => (
        <Node name={`slot${i}`} at={[0, 12 * (i + 1)]} />
      ))}
    </Node>
    <Node name="burgerNode" at={plate} scale={burgerScale}>
      <Node name="bottomBun" picture={inBurger(bottomBun)} />
    </Node>
    {pile.map(([name, art]) => (
      <Node name={name} at={plate} picture={inBurger(art)} hidden />
    ))}
    <Node name="flag" at={spot(540, 492)} turn={-30} picture={flag} components={[pops()]} hidden />
    <Node name="steam" at={plate} scale={burgerScale}>
      <Node name="aroma" picture={inBurger(aroma)} components={[rocks(3, 0.6)]} hidden />
    </Node>
    <Item name="crabDrag" at={spot(660, 984)} picture={stores.crab} components={[rocks(5, 0.5)]} />

    <Node name="#540-g-plant-1" at={spot(88, 1046)} picture={stores.wilted} />
    <Node name="tomatoNode" at={spot(88, 1046)} picture={stores.thriving} components={[pops()]} hidden>
      <Node name="#540-g-f-fq-1" at={[4, 78]} picture={tomato} />
    </Node>
    <Node name="pot" at={spot(88, 1140)} picture={stores.pot} />
    <Item name="tomatoDrag" at={spot(92, 968)} picture={tomato} touch={[96, 96]} opacity={0} hidden />
    <Node name="#540-g-f-water-2" at={spot(150, 910)} picture={put(stores.water, { turn: -50 })} hidden />
    <Node name="#540-g-f-water-3" at={spot(150, 910)} picture={stores.pouring} hidden />

    <Node name="cradle" at={spot(440, 1134)} picture={stores.cradle} />
    <Node name="#540-g-f-hg-1" at={spot(440, 1134)} picture={stores.cucumberInFins} />
    <Item name="cucumberDrag" at={spot(440, 1134)} picture={stores.cucumber} touch={[176, 88]} opacity={0} />
    <Item name="mushroomDrag" at={spot(270, 1150)} picture={stores.mushrooms} touch={[110, 100]} />
    <Node name="boot" at={spot(270, 1250)} picture={stores.boot} />
    <Node name="stove" at={spot(128, 1218)} picture={stores.stove} />
    <Item name="porkchopDrag" at={spot(132, 1204)} picture={stores.porkChop} touch={[120, 92]} />

    <Node name="crack" at={leak} picture={sub.crack} />
    <Node name="#540-db" at={leak} picture={sub.hole} hidden>
      <Node name="spout" picture={sub.spout} components={[breathes(1.2, 0.25)]} />
      <Node name="stowaway" at={[-118, -4]} picture={sub.stowaway} components={[pops()]} hidden />
    </Node>
    <Node name="#540-g-f-slj-2" at={spot(596, 1140)} picture={stores.sauce} components={[rocks(9, 0.4)]} hidden />
    <Item name="saladDrag" at={spot(596, 1140)} picture={stores.sauce} touch={[96, 130]} opacity={0} hidden />
    {/* The hammer's places are counted from here. */}
    <Node name="besideTheLeak" at={spot(766, 1186)}>
      <Item name="hammerDrag" at={[-336, -48]} picture={thing('hammer', { size: 104, flip: true, turn: 10 })} />
    </Node>

    <Zone name="burgerConnector" at={spot(478, 790)} size={[260, 520]} />
    <Zone name="waterConnector" at={spot(92, 1040)} size={[170, 220]} />
    <Zone name="floorConnector" at={leak} size={[210, 150]} />
    <Speaker name="ladyNode" at={spot(306, 536)} figure={['starvingFace', 'hopefulFace', 'angryfaceNodeFace']} leans="right" widest={370} />
    <Speaker name="feastSay" at={spot(250, 570)} leans="left" widest={260} />
  </Level>
);
export default level;

/**
 * Nothing is hidden, shown or moved here, so the cover has the level in its opening state.
 */
export const cover = photo(level, { at: spot(375, 780), tall: 690 });

/**
 * Takes the place of burgerScale in the closing picture. The layers' art is already shrunk by 1.6,
 * so they come out at 2 / 1.6 = 1.25 times their drawn size, and the step of 12 becomes 24.
 */
const onThePlate = 2;
/**
 * Items in plain view at the start, which would otherwise still lie about in the closing picture.
 * The handles of bun and water are transparent, so their drawn pictures are hidden by name further
 * down. Potato, beefchop, onion, ham, tomato and salad start hidden and need no entry.
 */
const eaten = 'bacon duck chickenchop cheese pineapple egg lettuce crab mushroom porkchop hammer'.split(' ').map((name) => `${name}Drag`);
const order = pile.map(([name]) => name);
/**
 * Trades opening states for later ones: ravenous for starving, the knife for the glass, the pantry
 * for the closed door. The first layer rises 24 and the top bun, with i = 17, rises 432; the
 * bottom bun is enlarged by the same 2, or the pile would not fit it. Pantry and door frame get
 * the same offset, so the sailor stays in his doorway.
 */
export const end = photo(level, {
  at: spot(375, 626),
  tall: 688,
  hide: [
    ...eaten,
    'farWhale',
    'starving',
    '#540-g-door',
    '#540-g-f-htc-2',
    '#540-g-f-hbp-1',
    '#540-g-f-water-1',
    '#540-r-f-m-hand',
    '#540-g-plant-1',
  ],
  show: [
    ...order,
    'whaleInBib',
    'ravenous',
    'glory',
    'flag',
    'pantry',
    '#540-r-f-m-hand2',
    '#540-g-bx-1',
    '#540-g-bx-2',
    '#540-g-jj-guizi-2',
  ],
  plays: { sailor: 'cheering' },
  moved: {
    porthole: [-300, -106],
    captain: [-44, 0],
    pantry: [24, 0],
    doorFrame: [24, 0],
    ...Object.fromEntries(order.map((name, i) => [name, [0, 12 * (i + 1) * onThePlate] as const])),
  },
  scaled: Object.fromEntries(['burgerNode', ...order].map((name) => [name, [onThePlate, onThePlate] as const])),
});
