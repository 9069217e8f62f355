/*
 * Lays out a level in which a bound girl has eight feet spread around her, each with a tentacle
 * hidden in the same node. One table of leg positions feeds the legs, feet, tentacles and chores,
 * so they stay aligned when a number in it changes. What play needs later is largely in the tree
 * from the start, but hidden. The finished tree is exported and also photographed twice, once as
 * it begins and once rearranged to look like the good ending.
 */
import { breathes, Figure, Item, Level, Node, named, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { animalRig, shadow } from 'art';
import * as deck from './deck';
import * as octopus from './octopus';

/**
 * The captive and the `gameEnd` pictures both stand here, so one can take the other's place
 * without a jump.
 */
const waist = spot(375, 690);

/** In a fan from left to right: where each leg leaves the skirt, and where its sole is. */
const left: [from: octopus.Point, sole: octopus.Point][] = [
  [
    [300, 716],
    [150, 620],
  ],
  [
    [310, 736],
    [84, 792],
  ],
  [
    [326, 750],
    [172, 924],
  ],
  [
    [350, 750],
    [306, 962],
  ],
];
/**
 * Reflects across x = 375, the middle of a width of 750: the sole at [150, 620] becomes [600,
 * 620].
 */
const mirrored = ([x, y]: octopus.Point): octopus.Point => [750 - x, y];
/**
 * The mirrored half is reversed so that the numbers run on from left to right: `foot4` at x 306 is
 * followed by `foot5` at 444, and `foot8` mirrors `foot1`. `from` becomes an offset from the sole,
 * because legs and tentacles are drawn in nodes that stand on it; for `foot4` it is [350 - 306,
 * 750 - 962] = [44, -212].
 */
const legs = [...left, ...left.toReversed().map((points) => points.map(mirrored))].map(([from, [x, y]], i) => ({
  name: `foot${i + 1}`,
  at: spot(x, y),
  from: [from[0] - x, from[1] - y] as const,
  side: i < 4 ? -1 : 1,
}));
/**
 * Index 3 is `foot4`, and the tree picks `octopus.smellySole` by the same index. The flies,
 * `spFrog1`, `spYW4` and the `bigFoot` zone hang on this point, so a new order in `left` affects
 * both.
 */
const smelly = legs[3].at;

// Pictures that several nodes show.
const sole = named('sole', octopus.sole());
/**
 * Each of the three flies sits off the centre of a rocking `orbit` node, so it swings in an arc
 * around the foot instead of turning on the spot.
 */
const fly = named('fly', deck.fly);
/**
 * A hidden node is made from each entry and named after its key: `duster` gives `dusterSp`. The
 * matching items are named by hand in the tree, so the pairs hold only while both spellings agree.
 */
const tools = {
  scratch: named('scratcher', deck.scratcher),
  duster: named('featherDuster', deck.duster),
  feather: named('yumao', deck.feather),
  plunger: named('sucker', deck.plunger),
  lobster: named('crayfish', deck.crayfish),
  needle: named('sewingNeedle', deck.needle),
};
/**
 * Kept out of `tools`, where it would get an `Sp` node too; the bar is shown at work inside
 * `spStone` instead.
 */
const ironBar = named('ironBar', deck.ironBar);
/**
 * Serves two figures in one place: `hungryFrog` idles inside the item that is dragged, and
 * `fullFrog`, hidden at first, sleeps.
 */
const frog = animalRig('frog', { names: { idle: 'idle', sleep: 'sleep' }, scale: 0.66 });

/**
 * `octopus.chores` is read by the index of the leg, so it needs an entry for each of the eight
 * feet. The tentacle gets the same `from` as the leg, so that both start at the same point of the
 * skirt. Where a thing changes, its later form lies hidden close by, such as `lobster` by
 * `#xlx-1`. `zui` is made invisible by its opacity and not by `hidden`, and `zuiDrag` is the
 * larger handle for it.
 */
const level = (
  <Level name="LevelRaver50_5078" place={deck.deck} counter front={<Node name="maskNode" size={[750, 1334]} edges="fill" blocks hidden />}>
    <Node name="#niao" at={spot(88, 506)} picture={deck.gull} components={[breathes()]} />
    <Figure name="spBird" at={spot(88, 506)} rig={deck.fleeingGull} animation="animation" flip hidden />
    <Figure
      name="rooster"
      at={spot(660, 510)}
      rig={animalRig('rooster', { face: 'smug', names: { idle: 'idle' }, scale: 0.72 })}
      animation="idle"
      flip
    />
    <Node name="#jizhua" at={spot(630, 468)} picture={deck.raisedClaw} components={[rocks(8, 0.4)]} />
    <Node name="basket" at={spot(664, 506)} picture={deck.basket} />
    <Node name="wig" at={spot(662, 406)} picture={octopus.oldWig} components={[pops()]} hidden />
    <Item name="duster" at={spot(222, 432)} turn={4} picture={tools.duster} touch={[110, 160]} />
    <Node name="jar" at={spot(226, 512)} picture={deck.jar} />

    <Node name="barrel" at={spot(375, 880)} picture={deck.barrel} />
    {legs.map(({ name, at, from }) => (
      <Node name={`${name}Leg`} at={at} picture={octopus.leg(from, [0, 0])} />
    ))}
    <Node name="foot">
      {legs.map(({ name, at, from, side }, i) => (
        <Node name={name} at={at} size={[134, 166]}>
          <Node name="girlFoot">
            <Node
              name={i === 3 ? '#jiao-2' : 'toes'}
              picture={i === 3 ? octopus.smellySole : sole}
              flip={side < 0}
              components={[rocks(5, 0.7 + (i % 3) * 0.2)]}
            />
          </Node>
          <Node
            name="octopusFoot"
            picture={{ art: octopus.tentacle(from, side), density: 1.2 }}
            components={[rocks(2.5, 0.6 + (i % 3) * 0.15)]}
            hidden
          />
        </Node>
      ))}
    </Node>
    <Node name="spFly" at={smelly}>
      {[
        [-44, 50],
        [36, 74],
        [30, -10],
      ].map(([x, y], i) => (
        <Node name="orbit" components={[rocks(22, 0.22 + i * 0.07)]}>
          <Node name="buzzing" at={[x, y]} picture={fly} flip={x > 0} />
        </Node>
      ))}
    </Node>

    <Node name="captive" at={waist}>
      <Node name="skirt" picture={octopus.skirt} />
      <Figure name="girl" at={[0, 56]} rig={octopus.girl} animation="idle" />
      <Node name="#shenzi" picture={octopus.rope} />
      <Node name="happy" at={[0, 210]} picture={octopus.tearsOfJoy} components={[rocks(6, 0.1)]} hidden />
      <Figure name="crabNode" at={[0, -10]} rig={deck.crab} animation="animation" timeScale={2} hidden />
    </Node>
    <Node name="gameEnd" at={waist} hidden>
      <Figure name="spWinEnd" rig={octopus.sorry} animation="animation" hidden />
      <Node name="spFailEnd" picture={octopus.furious} hidden />
    </Node>
    <Node name="chores" hidden>
      {legs.map(({ at }, i) => (
        <Node name="grip" at={[at[0], at[1] + 26]} components={[pops()]}>
          <Node name={`chore${i}`} picture={octopus.chores[i]} components={[rocks(16, 0.2 + (i % 3) * 0.06)]} />
        </Node>
      ))}
    </Node>

    <Node name="hatch" at={spot(372, 1268)} picture={deck.hatch}>
      <Figure name="skipper" at={[0, -6]} rig={octopus.skipper} animation="idle" />
      <Node name="fist" at={[104, 62]} picture={octopus.hisFist} />
      <Node name="rim" picture={deck.hatchFront} />
    </Node>
    <Item name="scratch" at={spot(486, 1150)} turn={-8} picture={tools.scratch} touch={[92, 160]} />
    <Node name="pan" at={spot(206, 1102)} picture={deck.pan} />
    <Node name="#xlx-1" at={spot(212, 1072)} picture={deck.curledCrayfish} />
    <Zone name="lobsterScope" at={spot(206, 1080)} size={[130, 120]} />
    <Item name="lobster" at={spot(206, 1070)} picture={tools.lobster} components={[pops()]} hidden />
    <Figure name="fullFrog" at={spot(82, 1090)} rig={frog} animation="sleep" hidden />
    <Item name="frog" at={spot(82, 1090)} size={[110, 110]} anchor={[0.5, 0.05]}>
      <Figure name="hungryFrog" rig={frog} animation="idle" />
    </Item>
    <Item name="plunger" at={spot(676, 1046)} picture={tools.plunger} touch={[96, 140]} />
    <Node name="stone" at={spot(664, 1206)} size={[150, 170]}>
      <Node name="wheel" picture={shadow(56, 0, 66) + deck.grindstone} />
    </Node>
    <Item name="iron" at={spot(556, 1262)} turn={24} picture={ironBar} touch={[116, 90]} />
    <Node name="spStone" at={spot(640, 1150)} hidden>
      <Node name="sparks" picture={deck.sparks} components={[rocks(50, 0.06)]} />
      <Node name="bar" at={[-44, 10]} picture={ironBar} components={[rocks(8, 0.07)]} />
    </Node>
    <Item name="needle" at={spot(600, 1146)} turn={14} picture={tools.needle} touch={[130, 90]} components={[pops()]} hidden />

    <Item name="feather" at={spot(86, 436)} size={[130, 150]}>
      <Node name="#yumao" picture={tools.feather} hidden />
    </Item>
    {/* The leg is counted from the rooster's hip. */}
    <Node name="zui" at={spot(630, 468)} opacity={0}>
      <Node name="shank" picture={deck.longLeg} size={[40, 18]} anchor={[0, 0.5]} />
      <Node name="zuiStartPos" />
      <Node name="zuijian" picture={deck.claw} />
    </Node>
    <Item name="zuiDrag" at={spot(620, 446)} size={[210, 150]} />
    <Node name="crabWalk" at={spot(345, 1234)}>
      <Node name="crabTween" at={[-258, 0]}>
        <Item name="crab" size={[150, 120]}>
          <Figure name="scuttling" rig={deck.crab} animation="animation" scale={0.9} />
        </Item>
      </Node>
    </Node>

    {Object.entries(tools).map(([name, picture]) => (
      <Node name={`${name}Sp`} hidden>
        <Node name="tickling" at={[14, -34]} picture={picture} components={[rocks(22, 0.08)]} />
      </Node>
    ))}
    <Node name="spFrog1" at={smelly} picture={deck.frogAtWork} components={[rocks(7, 0.1)]} hidden />
    <Figure name="spYW" rig={deck.smoke} hidden />
    <Figure name="spYW4" at={smelly} rig={deck.smoke} hidden />
    <Node name="hei" at={spot(375, 1110)} hidden>
      <Node name="#kill" picture={{ art: octopus.inkBlot, density: 0.8 }} />
    </Node>

    <Zone name="bigFoot" at={smelly} size={[150, 190]} />
    <Zone name="girlScope" at={spot(375, 540)} size={[270, 480]} />
    <Speaker name="girlSay" at={spot(375, 372)} figure="girl" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 655), tall: 688 });

/**
 * These would contradict the ending. `girlFoot` is one name that recurs under all eight feet,
 * whereas the legs have a name each, from `foot1Leg` to `foot8Leg`.
 */
const used = ['captive', '#niao', 'duster', 'girlFoot', 'spFly', 'plunger', ...legs.map(({ name }) => `${name}Leg`)];
/**
 * `gameEnd` and its child `spWinEnd` are both hidden in the tree, so both have to be named;
 * `chores` is enough by itself, as its children are not hidden. `spFailEnd` is left unnamed, since
 * only one ending belongs in the picture.
 */
export const end = photo(level, {
  at: spot(375, 660),
  tall: 688,
  hide: used,
  show: ['gameEnd', 'spWinEnd', 'chores', 'wig', 'octopusFoot'],
});
