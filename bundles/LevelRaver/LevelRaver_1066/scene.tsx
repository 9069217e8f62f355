/*
 * Puts the level together from the drawings of the bathroom, the people and the spies. The entries
 * of dangers supply the place, the size and both pictures of the spots, and the same list becomes
 * the search targets. LevelRaver_1066 drives the nodes by name, showing, hiding and moving them,
 * so the names here and there have to agree. The finished tree also yields the photographs for the
 * cover and the end and the picture of the answer.
 */
import { breathes, drawn, Figure, Finds, Item, Level, Mask, Node, photo, pops, rocks, Zone } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { dot, put, stroke } from 'art';
import * as room from './bathroom';
import * as people from './people';
import { dangers, emptyBasket, handsOnThePane, leftBehind } from './spies';

/**
 * The picture starts at y -145 and is 1624 tall, so it ends at 1479. on turns a point of the
 * drawing, where y grows downwards, into a node's position, where y grows upwards.
 */
const { size, on, Layer, FineGround, spots, ringed } = searchPicture(0, -145, 750, 1624);
/** Fine enough to be zoomed into. */
const fine = (art: string) => ({ art, density: 2 });
/**
 * Spots are counted from 1, the list from 0.
 */
const placeOf = (spot: number) => on(...dangers[spot - 1].at);
/**
 * The window and the mirror take their places from the spies in them, so moving entry 2 or 9 moves
 * the fittings and their touch zones too. The glove's resting place in finger1End and its image
 * are fixed against the washstand and do not follow.
 */
const [windowAt, mirrorAt] = [placeOf(2), placeOf(9)];
const herFeet = on(334, 1136);

/**
 * The two states of a spot lie at the same place, and playTargetName swaps them by name. Spots 1
 * and 2 are nested in a hidden node and pass an offset from it instead of their place in the
 * picture, so they appear together with it. The breathing number runs from 1 for spot 1 to 1.9 for
 * spot 10, so no two spies share it.
 */
const Danger = ({ spot, at = placeOf(spot) }: { spot: number; at?: readonly [number, number] }) => (
  <>
    <Node name={`lurking${spot}`} at={at} picture={fine(dangers[spot - 1].lurking)} components={[breathes(1.03, 0.9 + spot / 10)]} />
    <Node name={`caught${spot}`} at={at} picture={fine(dangers[spot - 1].caught)} components={[pops()]} hidden />
  </>
);

/** Two on the rim of the tub, three in it. */
const inTheTub = [
  [-46, 142],
  [56, 148],
  [-94, 6],
  [4, 0],
  [98, 8],
] as const;

/**
 * The order is the depth: a spy comes before whatever hides it, such as the curtain, the lamp or
 * the silvering, and after what it stands in front of. The breach at -598, 930 cancels the offset
 * of washersUp, so its drawing can use the coordinates of the whole picture. The lamp hangs 96
 * below the ceiling node, and raiseLamp takes it to 20 above.
 */
const picture = (
  <>
    <FineGround name="#beijing" art={room.walls} />
    <Layer name="gloom" art={room.gloom} density={0.25} />

    <Node name="window" at={windowAt} picture={room.night}>
      <Mask name="aboveTheSill" size={[150, 196]}>
        <Node name="shadowOutside">
          <Node name="outline" picture={room.shadowOutside} components={[rocks(3, 1.4)]} />
        </Node>
      </Mask>
    </Node>
    <Node name="#hand" at={windowAt} picture={{ art: room.night, name: 'hand' }} components={[pops(0.15)]} hidden>
      <Danger spot={2} at={[0, 0]} />
      <Node name="palms" picture={fine(handsOnThePane)} />
    </Node>
    <Node name="windowFrame" at={windowAt} picture={fine(room.windowFrame)} />

    <Danger spot={10} />
    <Node name="counterweight" at={on(420, 300)}>
      <Node name="cord" picture={room.counterweight} />
      <Zone name="cordTouchNode" at={[22, 0]} size={[88, 110]} />
    </Node>
    {/* The lamp's height is counted from here. */}
    <Node name="ceiling" at={on(312, 296)}>
      <Node name="#lamp" at={[0, -96]} picture={dot(0, 0, 4)}>
        <Node name="lampShade" picture={room.lampShade} />
      </Node>
    </Node>

    <Danger spot={5} />
    <Node name="#cabinet7Open" at={on(394, 528)} picture={fine(room.cabinetOpen)} hidden>
      <Danger spot={1} at={[14, 0]} />
    </Node>

    <Node name="behindGlass" at={mirrorAt} picture={room.behindGlass} />
    <Danger spot={9} />
    <Node name="silvering" at={mirrorAt} picture={room.silvering} />
    <Node name="mirrorFrame" at={mirrorAt} picture={fine(room.mirrorFrame)} />
    <Node name="sink" at={on(122, 1000)} picture={fine(room.sink)} />

    <Danger spot={4} />
    <Node name="#curtainClose" at={on(618, 292)} picture={room.curtainShut} />
    <Node name="curtainOpen" at={on(618, 292)} picture={room.curtainOpen} hidden />
    <Node name="#cabinet7Close" at={on(394, 528)} picture={fine(room.cabinetShut)} />
    <Node name="washersUp" at={on(598, 930)} components={[pops()]} hidden>
      <Node name="breach" at={[-598, 930]} picture={leftBehind} />
      {people.washersUp.map((rig, i) => (
        <Figure name={`washer${i + 1}`} at={inTheTub[i]} rig={rig} animation="scrub" />
      ))}
    </Node>
    <Danger spot={7} />
    <Node name="foam" at={on(598, 1030)} picture={fine(room.tubFoam)} components={[breathes(1.02, 1.3)]} />
    <Node name="tub" at={on(598, 1030)} picture={fine(room.tub)} />

    <Node name="mat" at={on(334, 1128)} picture={room.mat} />
    <Node name="stool" at={on(682, 1146)} picture={fine(room.stool)} />
    <Danger spot={3} />
    <Danger spot={8} />
    <Node name="morePlates" at={on(548, 1150)} components={[pops()]} hidden>
      <Node name="stack" at={[0, 84]} picture={room.plates(5)} components={[rocks(2, 0.5)]} />
      <Node name="basket" at={[0, 70]} picture={emptyBasket} />
    </Node>
    <Node name="plates" at={on(100, 806)} components={[pops()]} hidden>
      <Node name="stack" picture={{ art: room.plates(19), name: 'tallStack' }} components={[rocks(2, 0.7)]} />
    </Node>
    <Danger spot={6} />

    <Figure name="herself" at={herFeet} rig={people.herself} animation="singing" />
    <Node name="boss" at={herFeet} picture={fine(people.boss)} components={[breathes(1.02, 0.5)]} hidden />
    <Node name="song" at={on(0, 0)}>
      {people.song.map((art, i) => (
        <Node
          name={`verse${i + 1}`}
          at={[[456, -764] as const, [468, -688] as const][i]}
          picture={fine(art)}
          components={[rocks(12, 0.6 + i / 5)]}
        />
      ))}
    </Node>

    {/* The finger's place on the mirror is counted from here. */}
    <Node name="washstand" at={on(572, 933)}>
      <Node name="#finger2" at={[-400, 297]} picture={fine(room.gloveImage)} hidden />
      <Item name="#finger1" at={[-424, 142]} turn={52} touch={[96, 116]} picture={dot(0, 0, 4)}>
        <Node name="glove" picture={fine(room.glove)} />
      </Item>
    </Node>
  </>
);

/**
 * The order has to stay that of the spot numbers, since the nodes and the class's ten answers are
 * counted the same way. An entry without a likeness of its own shows its lurking picture at 1.15
 * times the size.
 */
const finds = dangers.map(
  ({ at, size: [wide, tall], lurking, likeness, hidden }): Find => ({
    spot: [...at, wide, tall],
    likeness: likeness ?? put(lurking, { scale: 1.15 }),
    hidden,
  }),
);
const eye = (colour: string) => stroke('M-20 0Q0-22 20 0Q0 22-20 0Z', 4, colour) + dot(0, 0, 6, colour);

/**
 * The class attaches its handlers to these zones by name. The curtain's zone reaches from 291 to
 * 841, beginning at the rail. The cord's zone is in the picture instead, as a child of the
 * counterweight, so it moves along with it.
 */
const level = (
  <Level name="LevelRaver_1066" size={size} front={<Finds count={finds.length} mark={eye} />}>
    <Zone name="cabinet7ClickNode" at={on(394, 528)} size={[130, 146]} />
    <Zone name="windowClickNode" at={windowAt} size={[176, 220]} />
    <Zone name="curtainClickNode" at={on(618, 566)} size={[260, 550]} />
    <Zone name="lampTouchNode" at={on(312, 390)} size={[170, 130]} />
    <Zone name="mirrorConnector" at={mirrorAt} size={[190, 230]} />
    {picture}
    {spots(finds)}
  </Level>
);
export default level;

/**
 * What the methods of the class leave behind once everything is uncovered: the lamp goes up by
 * 116, from -96 to the 20 of raiseLamp. The silvering is hidden altogether here, while in play it
 * is faded.
 */
const opened = {
  show: ['#hand', '#cabinet7Open', 'curtainOpen'],
  hide: ['#cabinet7Close', '#curtainClose', 'silvering'],
  moved: { '#lamp': [0, 116] as const },
};
export const cover = photo(level, { at: on(375, 740), tall: 520, hide: ['silvering'] });
/**
 * show and hide replace the lists that come with opened, so both spread them in again. Of the
 * caught, spots 1, 3, 5, 6 and 10 appear; the other five are the cooks, whom washUp takes away to
 * the tub.
 */
export const end = photo(level, {
  ...opened,
  at: on(375, 772),
  tall: 688,
  show: [...opened.show, 'washersUp', 'plates', 'morePlates', 'boss', ...[1, 3, 5, 6, 10].map((spot) => `caught${spot}`)],
  hide: [...opened.hide, 'gloom', '#finger1', 'herself', 'song', ...dangers.map((_, i) => `lurking${i + 1}`)],
});
/**
 * Made from the picture and not from the level, so the touch zones and search targets stay out of
 * it, with the hiding places opened before the finds are ringed.
 */
export const answer = ringed(drawn(picture, opened), finds, [375, 700, 960]);
