/*
 * Builds the level as a tree of named nodes, and it is by these names that the level's class
 * hides, swaps and moves things. A guest in the strip, the table, the dish and the zone for
 * dropping all take their number from the same entry of dishes. Nodes that come later are drawn
 * over earlier ones. The finished tree also serves for three still pictures, each with its own
 * list of what to hide and show.
 */
import {
  appears,
  breathes,
  drawn,
  Head,
  Item,
  Level,
  Node,
  named,
  photo,
  pops,
  rocks,
  Strip,
  StripItem,
  Subtitle,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, ink, put } from 'art';
import { chair, couple, cutlery, dishes, emptyPlate, sign, table } from './dishes';
import { island } from './island';
import * as kitchen from './kitchen';
import { markers } from './markers';

/** Crisp enough to be zoomed into. */
const fine = (art: string, name?: string) => ({ art, name, density: 2 });
const question = fine(effect('question', { scale: 0.42 }), 'question');
/**
 * Counts from 0: seatOf(12) is '1_13', and seatOf(13) is '#12', which the level shows by name once
 * the couple is seated.
 */
const seatOf = (i: number) => (i < 13 ? `1_${i + 1}` : '#12');

/**
 * The edge of the counter goes with the height of the lid. Its knob hangs at 236 and its rim ends
 * 102 below that, so when the level lowers it by 132 it closes at 236 + 132 + 102 = 470.
 */
const [cookX, platterX, edge] = [262, 462, 470];

/**
 * From back to front: the cook, the counter, the platter, the couple, the lettuce, the lid. The
 * arm comes after the lid, so that his hand is seen on it.
 */
const cookhouse = [
  <Node name="cook" at={spot(cookX, edge)} components={[breathes(1.01, 1.5)]}>
    <Node name="body" picture={fine(kitchen.cookBody)} />
    <Head name="grin" at={[0, -kitchen.cookFeet]} of={kitchen.cook} look={{ face: 'evil' }} />
    <Head name="bite" at={[0, -kitchen.cookFeet]} of={kitchen.cook} look={{ face: 'eating' }} hidden />
    <Node name="cleaver" picture={kitchen.cookArms.cleaver} />
    <Node name="burger" picture={kitchen.cookArms.burger} {...appears} />
  </Node>,
  <Node name="counter" at={spot(375, edge)} picture={kitchen.counter} />,
  <Node name="platter" at={spot(platterX, edge - 8)} picture={kitchen.platter} />,
  <Item name="qinglv" at={spot(platterX, edge - 6)} picture={fine(couple('scared', 0.44))} touch={[190, 150]} touchAt={[0, 60]} />,
  <Node name="garnish" at={spot(platterX, edge)} picture={kitchen.garnish} />,
  <Node name="supper" at={spot(platterX, edge - 6)} picture={kitchen.supper} hidden />,
  <Node name="lid" at={spot(platterX, 236)} picture={kitchen.lid} />,
  <Node name="lidUp" at={spot(cookX, edge)} picture={kitchen.cookArms.lidUp} />,
  <Node name="lidDown" at={spot(cookX, edge)} picture={kitchen.cookArms.lidDown} hidden />,
];

/**
 * The guest comes after the chair and before the table, and so sits between them. The question
 * marks take 0.8 to 1.1 by turns, so that neighbours do not rock in step.
 */
const tables = dishes.map(({ dish, guest, x, y }, i) => (
  <Node name={`province${i + 1}`} at={spot(x, y)}>
    <Node name="chair" picture={named('chair', chair)} />
    <Node name={markers[i]} at={[0, 64]} picture={question} components={[rocks(7, 0.8 + (i % 4) / 10)]} />
    <Node
      name={seatOf(i)}
      at={[0, 74]}
      picture={fine(i < 13 ? cutlery + guest('laugh', 1) : put(couple('laughing', 0.44), { y: 82 }))}
      components={[pops(), rocks(4, 0.5)]}
      hidden
    />
    <Node name="table" picture={named('table', table)} />
    <Node name={`dish${i + 1}`} picture={fine(dish)} />
    <Node name={`empty${i + 1}`} picture={fine(emptyPlate, 'emptyPlate')} hidden />
    <Node name="sign" at={[0, -52]} picture={named('sign', sign)}>
      <Words name="text" say={`level4080.addedDish${i + 1}`} size={[166, 36]} fontSize={24} colour={ink} outline={undefined} />
    </Node>
    <Zone name={`1_${i + 1}Connector`} at={[0, 36]} size={[184, 200]} />
  </Node>
));
/**
 * The boat waits outside the left edge; moved by 715 it stops at -340 + 715 = 375, the middle. The
 * node is what travels and its child is what rocks, so neither disturbs the other.
 */
const map = [
  cookhouse,
  tables,
  <Node name="courier" at={spot(-340, 1286)} hidden>
    <Node name="boat" picture={kitchen.courier} components={[rocks(3, 0.6)]} />
  </Node>,
];

/**
 * Only thirteen: the couple has no place here and is dragged from the platter.
 */
const strip = (
  <Strip>
    {dishes.slice(0, 13).map(({ guest }, i) => (
      <StripItem pair={i + 1} say={`level4080.answer${i + 1}`} picture={fine(guest('scared', 0.78))} />
    ))}
  </Strip>
);

const level = (
  <Level name="LevelRaver40_4080" place={island} counter front={[strip, <Subtitle edges={{ top: 206 }} />]}>
    {map}
  </Level>
);
export default level;

const seated = { hide: [...markers, 'qinglv', 'sign'], show: dishes.map((_, i) => seatOf(i)) };
const eaten = {
  hide: [...seated.hide, ...dishes.map((_, i) => `dish${i + 1}`), 'grin', 'cleaver', 'lid', 'lidUp'],
  show: [...seated.show, ...dishes.map((_, i) => `empty${i + 1}`), 'bite', 'burger', 'supper', 'courier'],
};
export const cover = photo(level, { at: spot(375, 420), tall: 480, hide: ['sign'] });
/**
 * Nothing moves in a photo, so the courier is put where the supper would have brought him.
 */
export const end = photo(level, { at: spot(375, 560), tall: 680, ...eaten, moved: { courier: [715, 0] } });
/**
 * The island is measured from its corner and the drawn map from its middle, hence the shift before
 * they are joined.
 */
export const answer = { art: island + put(drawn(map, seated), { x: 375, y: 667 }), cut: [375, 670, 920] };
