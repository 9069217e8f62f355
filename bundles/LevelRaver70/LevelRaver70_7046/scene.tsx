/*
 * Draws a search picture of 920 by 1624 in which modern gadgets are strewn over a garden under the
 * moon, each stacked with an ancient counterpart that starts hidden. A gadget's place in the list
 * gives its number, and that number names its nodes, finds its spot and links it to whoever holds
 * it. The same picture serves the playable level, the cover and end photos, and the ringed answer.
 */
import { breathes, drawn, Finds, Level, Node, photo, pops, rocks, Zone } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { box, fill, shape, solid, stroke } from 'art';
import { halo } from 'art/places/brush';
import { family, moodsOf, moonFace, skyLanterns } from './family';
import { gadgets } from './gadgets';
import { bough, garden, lattice, moon, table, timber } from './garden';

const { size, on, Layer, FineGround, spots, ringed } = searchPicture(0, 0, 920, 1624);
const fine = (art: string) => ({ art, density: 2 });
/**
 * Numbers count from 1 and the list from 0, so the drone is gadgets[10]. Both must stay last in
 * the list, since finds marks everything from 11 on as hidden.
 */
const [drone, fridge] = [11, 12];

const finds = gadgets.map(({ spot, modern, likeness = modern }, i): Find => ({ spot, likeness, hidden: i + 1 >= drone }));

/** A gadget, and what takes its place. The drone still has its way to fly. */
const gadgetAt = (number: number, at: readonly [number, number]) => {
  const { modern, ancient } = gadgets[number - 1];
  return (
    <Node name="thenAndNow" at={at}>
      {number === drone ? (
        <Node name={`modern${number}`} components={[rocks(3, 0.3)]}>
          <Node name="#wrj" at={[70, 0]} picture={fine(modern)} />
        </Node>
      ) : (
        <Node name={`modern${number}`} picture={fine(modern)} />
      )}
      <Node name={`ancient${number}`} picture={fine(ancient)} components={[pops()]} hidden />
    </Node>
  );
};

const gadget = (number: number) => gadgetAt(number, on(finds[number - 1].spot[0], finds[number - 1].spot[1]));

/** Each sways to a beat of their own, and what they hold sways with them. */
const sways = [rocks(0.6, 0.1), breathes(1.02, 1.3), breathes(1.015, 1.7), rocks(2.5, 0.25), rocks(3, 0.5)];
/**
 * A held gadget hangs inside its holder, so its spot becomes an offset, with y flipped because
 * spots count downwards and nodes upwards: a member at 300, 1000 with a spot at 340, 960 gives 40,
 * 40. Busy and robbed carry the gadget's number, bothered and moonstruck the member's own. There
 * are five sways, so a sixth member would find none.
 */
const people = family.map((member, i) => {
  const { has, who } = member;
  const { x = 0, y = 0 } = who;
  const { busy, robbed, moonstruck } = moodsOf(member);
  return (
    <Node name="member" at={on(x, y)} components={[sways[i]]}>
      <Node name={has ? `busy${has}` : `bothered${i + 1}`} picture={fine(busy)} />
      {has ? <Node name={`robbed${has}`} picture={fine(robbed)} hidden /> : []}
      <Node name={`moonstruck${i + 1}`} picture={fine(moonstruck)} hidden />
      {has ? gadgetAt(has, [finds[has - 1].spot[0] - x, y - finds[has - 1].spot[1]]) : []}
    </Node>
  );
});

/**
 * Shut and open door share this leaf. It is 132 wide and the open one stands 134 further right, so
 * it clears the place it covered.
 */
const leaf =
  solid(box(-66, -111, 132, 222, 3), '#B9764A', stroke('M-50 50H50V96H-50Z', 3, timber), 4) +
  lattice(-50, -96, 100, 120) +
  shape(box(-58, 28, 10, 30, 4), timber, 2.5);
/** Something in there hums, and drips. */
const cold = fill('M-60 111h120l14 18H-76Z', '#C9F6FF', 0.85) + stroke('M-30 112v8M0 112v12M26 112v7', 4, '#FFFFFF');
const glow = { art: halo(0, 0, 110, '#FFD98A', 0.85), name: 'lamplight', density: 0.5 };

const picture = (
  <>
    <FineGround name="garden" art={garden} />
    <Node name="light1" at={on(448, 780)} picture={glow} />
    <Node name="light2" at={on(822, 1134)} picture={glow} />
    {[5, 6, 7, 8, 10, drone, fridge].map(gadget)}
    <Node name="branch" at={on(826, 614)}>
      <Node name="rustling" picture={fine(bough)} components={[rocks(2, 0.5)]} />
    </Node>
    <Node name="door" at={on(190, 895)} picture={fine(leaf + cold)} />
    <Node name="doorOpenNode" at={on(324, 895)} picture={fine(leaf)} hidden />
    <Node name="skyLanterns" hidden>
      <Layer name="rising" art={skyLanterns} density={1.2} />
    </Node>
    <Node name="moon">
      <Node name="moonlight" at={on(470, 440)} picture={{ art: halo(0, 0, 320, '#FFE9A8', 0.55), density: 0.4 }} />
      <Node name="disc" at={on(470, 440)} picture={fine(moon)} />
      <Node name="ignored" at={on(424, 440)} picture={fine(moonFace(false))} />
      <Node name="admired" at={on(424, 440)} picture={fine(moonFace(true))} components={[pops()]} hidden />
      {gadget(9)}
    </Node>
    {people}
    <Node name="table" at={on(460, 1318)} picture={fine(table)} />
    {gadget(3)}
  </>
);

const plug = (colour: string) => fill('M-14-6H14V4Q14 14 0 14T-14 4Z', colour) + stroke('M-6-8v-10M6-8v-10M0 14v7', 5, colour);

const level = (
  <Level name="LevelRaver70_7046" size={size} front={<Finds count={finds.length} mark={plug} />}>
    {picture}
    <Zone name="treeTouchNode" at={on(775, 560)} size={[290, 300]} />
    <Zone name="rotor" at={on(712, 585)} size={[56, 68]} />
    <Zone name="doorTouchNode" at={on(190, 895)} size={[150, 230]} />
    {spots(finds)}
  </Level>
);
export default level;

export const cover = photo(level, { at: on(440, 1090), tall: 480 });
/**
 * The frame is centred on 900 and 572 tall, so it reaches from 614 to 1186. The moon hangs at 440
 * and has to come down by 342, to 782, to be in it; gadget 9 comes along as its child.
 */
export const end = photo(level, {
  at: on(460, 900),
  tall: 572,
  moved: { moon: [0, -342] },
  hide: [...finds.map((_, i) => `modern${i + 1}`), 'busy1', 'busy2', 'busy4', 'bothered1', 'bothered2', 'ignored', 'door'],
  show: [
    ...finds.map((_, i) => `ancient${i + 1}`),
    ...family.map((_, i) => `moonstruck${i + 1}`),
    'admired',
    'skyLanterns',
    'doorOpenNode',
  ],
});
const night = fill(box(-900, -812, 1800, 1624, 0), '#27439A');
/**
 * The node #wrj sits 70 beside its gadget's spot, so it is moved back by 70 to lie where the ring
 * goes. The door stands open to show what is behind it.
 */
export const answer = ringed(
  night + drawn(picture, { hide: ['door'], show: ['doorOpenNode'], moved: { '#wrj': [-70, 0] } }),
  finds,
  [460, 900, 1120],
);
