/*
 * Builds the whole level from one back-to-front tree of nodes, in which each hidden animal has a
 * disguised and a found version. An animal's place in the list everyone gives its number, and that
 * number ties together the names of its pictures, its touch area and the show and hide lists. The
 * same tree serves the playable level, the closing picture and the answer; the last two are drawn
 * with the lists that put every animal in its found state. Places are written from the upper left
 * corner of the town and converted for the nodes, whose origin is the middle.
 */
import { breathes, drawn, Finds, Level, Node, photo, rocks, Sprite } from 'Script/Game/Level/scene';
import { colours, confetti, type Person, person, put, shadow, thing } from 'art';
import type { DetailedPicture } from 'engine/scene';
import { type Animal, animals, everyone, type Hiding } from './animals';
import * as market from './market';
import * as people from './people';
import * as street from './street';
import * as town from './town';

/**
 * Half of each is the distance from the corner to the middle. Nodes count y upwards, drawings
 * downwards: on(0, 0) gives [-width / 2, height / 2], while the drawings further down are moved by
 * plus half the height.
 */
const { width, height } = town.size;
/** A place in the picture, from its upper left corner. */
const on = (x: number, y: number): readonly [number, number] => [x - width / 2, height / 2 - y];

/** A part of the town, painted in its place; nobody sees more of it than `seen`. */
const Painted = ({ name, seen = [0, 0, width, height], ...art }: DetailedPicture & { name: string }) => (
  <Node name={name} at={on(0, 0)} picture={{ ...art, seen }} />
);
/** The town is shown smaller than it is drawn, so crisp things need fewer pixels here than elsewhere. */
const crisp = (art: string, scale = 1) => ({ art, density: 1.2 * scale });
/**
 * The shadow follows the person's scale, and a missing scale counts as 1: 0.48 gives a shadow of
 * 48. The second number for breathes comes from x, so neighbours differ without any chance being
 * involved: x = 1348 leaves 4 after division by 7 and gives 1.8, x = 1210 leaves 6 and gives 2.0.
 */
const Passer = ({ name, at: [x, y], who }: { name: string; at: [number, number]; who: Person }) => (
  <Node
    name={name}
    at={on(x, y)}
    picture={crisp(shadow(100 * (who.scale ?? 1)) + person(who))}
    components={[breathes(1.015, 1.4 + (x % 7) / 10)]}
  />
);
/**
 * The scale goes into the art and not onto the node, so the density stays at 1.2 whatever the
 * size.
 */
const Small = ({ name, at: [x, y], scale = 1, art }: { name: string; at: [number, number]; scale?: number; art: string }) => (
  <Node name={name} at={on(x, y)} picture={crisp(put(art, { scale }))} />
);

/** All balloons sway alike, or the one that is none would be too easy to find. */
const inTheWind = [rocks(2, 1.6)];

/** An animal until it is found ("before3"), then itself ("#3") and what has changed around it ("after3"). */
const Hidden = ({ name }: { name: Animal }) => {
  // Counts from 1, like the spots and the list of numbers below. Changing the order of everyone
  // renumbers all of them together.
  const number = everyone.indexOf(name) + 1;
  const { at, scale = 1, art, around, before }: Hiding = animals[name];
  // Shared by all nodes of this animal, so nothing jumps when one is swapped for another.
  const place = on(...at);
  // The very same components as the balloons, before and after the find, so the movement does not
  // give the tiger away.
  const sways = name === 'tiger' ? inTheWind : undefined;
  // Until the find, surroundings, animal and foreground are one picture; a missing part becomes an
  // empty string, or the word "undefined" would end up in the markup. Afterwards they are separate
  // nodes: around(true) behind, the animal, then before(true) in front. Both outer ones share the
  // name "after3", so one name shows both. The found animal carries its scale on the node, and the
  // density shrinks with it: a scale of 0.5 gives 0.6.
  return (
    <>
      <Node
        name={`before${number}`}
        at={place}
        picture={crisp((around?.(false) ?? '') + put(art(false), { scale }) + (before?.(false) ?? ''))}
        components={sways}
      />
      {around?.(true) && <Node name={`after${number}`} at={place} picture={crisp(around(true))} components={sways} hidden />}
      <Node name={`#${number}`} at={place} scale={scale} picture={crisp(art(true), scale)} components={sways} hidden />
      {before && <Node name={`after${number}`} at={place} picture={crisp(before(true))} hidden />}
    </>
  );
};

/** A ring that leaves free what it points out. */
const ringAround = (wide: number, tall: number) => [wide * 1.28 + 24, tall * 1.28 + 24] as const;

/** Where a finger finds an animal; the ring around it is shown later. */
const Spot = ({ number, spot: [x, y, wide, tall] }: { number: number; spot: Hiding['spot'] }) => (
  <Node name={String(number)} at={on(x + wide / 2, y + tall / 2)} size={[wide, tall]} opacity={0}>
    <Sprite name="ring" size={ringAround(wide, tall)} />
  </Node>
);

/**
 * Built once and drawn in two pieces, so that the baker can stand between the back and the
 * counter.
 */
const bakery = market.stall('#FF9F5A', 280);

/**
 * The order is the order of painting, and later nodes cover earlier ones. The tiger and the turtle
 * come before the square, so its houses can hide parts of them; the rabbit sits between the two
 * halves of the basket as the cook does between those of the cart. The light comes last because it
 * lies over everything. Moving a Hidden changes what covers it.
 */
const picture = (
  <>
    <Painted name="horizon" art={town.horizon} seen={[0, 0, width, 842]} />
    {/* This one and the runner are cut in half by the first view: the town goes on. */}
    <Node name="balloon" at={on(1226, 400)} picture={crisp(put(street.balloon, { scale: 1.05 }))} components={inTheWind} />
    <Node name="balloon" at={on(520, 400)} picture={crisp(put(street.balloon, { scale: 0.5 }))} components={inTheWind} />
    <Hidden name="tiger" />
    <Hidden name="turtle" />
    <Painted name="square" art={town.square + town.neighbours + put(town.owlHouse, { x: 532, y: 812, scale: 0.84 })} />
    <Hidden name="owl" />
    <Hidden name="squirrel" />
    <Small name="longHouse" at={[1300, 760]} scale={0.84} art={town.longHouse} />
    <Small name="lamp" at={[1000, 940]} scale={0.36} art={street.lamp} />
    <Node name="lamp" at={on(1112, 950)} picture={put(street.lamp, { scale: 0.38, flip: true })} />
    <Small name="tree" at={[160, 800]} art={town.trunk + town.crown + town.twigs} />
    <Hidden name="cicada" />
    <Painted name="garden" art={town.flowerBeds} seen={[0, 960, 500, 600]} density={1} />
    <Painted name="bush" art={town.flowerBeds} seen={[1300, 960, 200, 300]} density={1} />
    <Painted name="bunting" art={street.bunting(300, 700, 664, 800, 46, 12)} density={1.2} />
    <Painted name="pennants" art={street.bunting(1150, 810, 1500, 800, 22, 11)} density={1.2} />

    <Hidden name="crocodile" />
    <Node name="lamp" at={on(1206, 1120)} picture={put(street.lamp, { scale: 0.74, flip: true })} />
    <Hidden name="giraffe" />

    <Small name="bakery" at={[1356, 1075]} scale={0.9} art={shadow(170) + bakery.back} />
    <Passer name="baker" at={[1348, 1074]} who={people.baker} />
    <Small name="bakeryCounter" at={[1356, 1075]} scale={0.9} art={bakery.counter + bakery.board + bakery.awning} />
    <Small
      name="loaves"
      at={[1356, 974]}
      art={
        market.loaf(-104, 0, 0.5) +
        market.loaf(-52, 0, 0.46) +
        market.goods([
          ['doughnut', -74, -36, 32],
          ['baguette', 122, -16, 56],
        ])
      }
    />
    <Hidden name="capybara" />
    <Small name="umbrella" at={[1228, 862]} scale={0.52} art={street.umbrella('#F27B9B')} />
    <Small name="umbrella" at={[1272, 862]} scale={0.52} art={street.umbrella('#5CC48A')} />

    <Small name="cart" at={[556, 1180]} scale={0.88} art={shadow(140) + market.hotDogCart.back} />
    <Passer name="cook" at={[540, 1196]} who={people.cook} />
    <Small name="cartFront" at={[556, 1180]} scale={0.88} art={market.hotDogCart.front} />
    <Small name="hotDog" at={[556, 902]} scale={0.7} art={market.hotDog} />

    {/* No animals here, says the sign that he nails under one, with another. */}
    <Small name="sign" at={[196, 982]} scale={0.9} art={street.ban} />
    <Hidden name="woodpecker" />

    <Passer name="policeman" at={[1210, 1200]} who={people.policeman} />
    <Passer name="bride" at={[690, 1168]} who={people.bride} />
    <Passer name="groom" at={[744, 1172]} who={people.groom} />
    <Passer name="girl" at={[952, 1300]} who={people.girl(street.leash)} />
    <Passer name="courier" at={[1108, 1092]} who={people.courier} />
    <Passer name="player" at={[420, 1012]} who={people.player} />
    <Small name="ball" at={[448, 1008]} art={thing('football', { size: 26 })} />

    <Hidden name="snake" />
    <Hidden name="elephant" />
    <Small name="basket" at={[128, 1480]} scale={0.92} art={shadow(100) + market.basket.back} />
    <Hidden name="rabbit" />
    <Small name="basketFront" at={[128, 1480]} scale={0.92} art={market.basket.front} />

    <Small name="crossing" at={[1130, 1440]} art={street.crossing} />
    <Hidden name="chameleon" />
    <Hidden name="frog" />

    <Small name="umbrellaStand" at={[1304, 1168]} art={shadow(46) + market.drip} />
    <Hidden name="egret" />
    <Small name="table" at={[1480, 1190]} art={shadow(70) + market.table + thing('cupcake', { x: -8, y: -156, size: 42 })} />
    <Hidden name="fawn" />
    <Hidden name="fox" />

    <Painted name="hoofs" art={street.tracks(700, 1470, 950, 1486, 'hoof', 6)} density={1} />
    <Painted name="paws" art={street.tracks(440, 1500, 230, 1500, 'paw', 6)} density={1} />
    <Painted name="claws" art={street.tracks(640, 1240, 650, 1560, 'bird', 6)} density={1} />
    <Small name="cage" at={[598, 1494]} scale={0.82} art={shadow(160) + market.cage} />
    <Hidden name="monkey" />
    <Hidden name="hedgehog" />
    <Passer name="keeper" at={[802, 1502]} who={people.keeper} />
    <Passer name="runner" at={[290, 1512]} who={people.runner} />
    <Passer name="baby" at={[330, 1698]} who={people.baby} />
    <Small name="iceCream" at={[412, 1676]} art={thing('iceCream', { size: 54, turn: 164 })} />
    <Small
      name="skater"
      at={[1290, 1676]}
      art={shadow(56, 0, 16) + thing('skateboard', { y: 4, size: 96, turn: 44 }) + person(people.skater)}
    />
    <Painted name="light" art={town.foreground + town.sunlight} density={0.5} />
  </>
);

const numbers = everyone.map((_, i) => i + 1);
/**
 * The state after the last find: for animal 3 it shows "#3" and "after3" and hides "before3". The
 * sobbing keeper goes too, since the party puts the laughing one in his place.
 */
const asFound = { show: numbers.flatMap((i) => [`#${i}`, `after${i}`]), hide: [...numbers.map((i) => `before${i}`), 'keeper'] };

/** For half of the sky. */
const paper = <g transform={`translate(${-width / 4})`}>{confetti({ width: width / 2, height: 1000, count: 45 })}</g>;
/** They are all back, and the keeper can laugh again. */
const party = (
  <Node name="#m1" at={on(802, 1502)} picture={crisp(shadow(90) + person(people.happyKeeper))} opacity={0}>
    {[width / 4, (width * 3) / 4].map((x, i) => (
      <Node name="confetti" at={[x - 802, 1502]} flip={i === 1} picture={{ art: paper, density: 0.8, name: 'confetti' }} />
    ))}
  </Node>
);
/**
 * Nodes lie around the middle, so the group is moved by half the size and the picture starts at
 * the upper left corner. The party is drawn second, over the town.
 */
const won = (
  <g transform={`translate(${width / 2} ${height / 2})`}>
    {drawn(picture, asFound)}
    {drawn(party, { show: ['#m1'] })}
  </g>
);

/**
 * The toes are strokes of no length: round caps turn each into a dot 10 wide. With other caps they
 * would vanish.
 */
const paw = (colour: string) => (
  <>
    <ellipse cy="8" rx="13" ry="10" fill={colour} />
    <path d="M-16 -4V-4M-6 -13V-13M6 -13V-13M16 -4V-4" stroke={colour} stroke-width={10} stroke-linecap="round" />
  </>
);

/**
 * Spots come after the picture and take their number from the same order as Hidden. The count
 * follows everyone by itself, but solution.ts stops at a fixed 19 and must be changed along with
 * the list.
 */
const level = (
  <Level name="LevelRaver40_4096" size={[width, height]} scale={0.78125} front={<Finds count={everyone.length} mark={paw} />}>
    {picture}
    {everyone.map((name, i) => (
      <Spot number={i + 1} spot={animals[name].spot} />
    ))}
    {party}
  </Level>
);
export default level;

export const cover = photo(level, { at: on(770, 1180), tall: 620 });
/**
 * Not converted with on, unlike the cover: this art has already been moved to start at the upper
 * left corner.
 */
export const end = { art: won, cut: [770, 1200, 640] as const };
/** Every animal in its own colours and in a ring, before a town that has turned pale. */
export const answer = {
  art: (
    <g transform={`translate(${width / 2} ${height / 2})`}>
      {drawn(picture, asFound)}
      <rect x={-width / 2} y={-height / 2} width={width} height={height} fill="#FFFFFF" fill-opacity={0.62} />
      {everyone.map((name) => {
        const [x, y, wide, tall] = animals[name].spot;
        // The spot gives a corner and a size, the ellipse needs a middle. Only half the town is
        // subtracted and y is not turned over, because this is drawing space and not node space.
        const middle = { cx: x + wide / 2 - width / 2, cy: y + tall / 2 - height / 2 };
        // Reaches beyond the spot: 100 wide gives a radius of 66 instead of 50. The rings lie over
        // the pale veil, and the animals are drawn once more on top of them, this time without
        // their "after" parts.
        return <ellipse {...middle} rx={wide * 0.54 + 12} ry={tall * 0.54 + 12} fill="#FFF3B0" stroke={colours.red} stroke-width={12} />;
      })}
      {drawn(
        everyone.map((name) => <Hidden name={name} />),
        { show: numbers.map((i) => `#${i}`), hide: asFound.hide },
      )}
    </g>
  ),
  cut: [750, 940, 1470] as const,
};
