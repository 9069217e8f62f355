/*
 * Lays out the zoo level and takes two pictures of it, the cover and the end. Places are worked
 * out in picture coordinates, counted downward from the top, and spot turns them into node
 * positions, which count upward. What the crowd holds comes from one table and is laid out twice,
 * as parts of a puppet and as invisible items over it. The twelve rungs wait hidden at the lowest
 * place on the ladder, and the end picture moves each to its slot. The photos and the solution
 * refer to nodes by name, so a rename here has to reach them too.
 */
import { Figure, Item, Level, Node, photo, pops, rocks, Speaker, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { effect, puppet, put, shadow } from 'art';
import * as people from './people';
import * as pit from './pit';
import * as things from './rungs';

type Point = readonly [x: number, y: number];

/**
 * The x of the ladder and the y of its foot. Rails, rungs, both women and their speech are placed
 * from these, so the ladder moves as a whole.
 */
const [ladder, ground] = [126, 1250];
/** She stands 20 above the next free slot: from here that is on the last rung. */
const lowestRung = spot(ladder, ground - 62);
/**
 * Offsets from the lowest rung, 52 upward for each. The twelfth is at 11 * 52 = 572, which is y
 * 1188 - 572 = 616 in the picture, just under the rim at 600.
 */
const slots = things.rungs.map((_, i): Point => [0, i * 52]);

// ---------------------------------------------------------------- the crowd, and what it holds

const stands = { streamer: 672, grandad: 276, bigMan: 412, lady: 552 };
/**
 * Taken from the keys of stands, so a new onlooker needs a place there and a rig of the same name
 * in people.crowd.
 */
type Onlooker = keyof typeof stands;

/**
 * Finds where a bone of an onlooker is in the whole picture: the bone's own offset, plus the place
 * where its owner stands on the rim. A negative down lifts the thing, as the 8 for the belt does.
 */
function on(who: Onlooker, bone: string, [right, down]: Point = [0, 0]): Point {
  const [x, y] = people.crowd[who].at(bone);
  return [stands[who] + x + right, pit.rim + y + down];
}

/** Each is a slot of the crowd, under a handle that shows when it is grasped. */
const belongings = [
  {
    slot: 'r_0',
    item: 'yusanDrag',
    art: put(things.umbrella, { turn: 10 }),
    at: on('lady', 'handLeft', [0, -8]),
    touch: [170, 270],
    touchAt: [30, 95],
  },
  {
    slot: 'r_4',
    item: 'ganDrag',
    art: put(things.selfieStick, { turn: -152 }),
    at: on('streamer', 'handLeft', [0, 8]),
    touch: [120, 190],
    touchAt: [-40, -76],
  },
  { slot: 'r_6', item: 'zhangDrag', art: things.crutch, at: [222, pit.rim - 122], touch: [90, 180], touchAt: [10, -34] },
  { slot: 'r_13', item: 'hair2', art: things.hairs, at: on('grandad', 'face', [0, -52]), touch: [100, 100], touchAt: [0, 30] },
  { slot: 'r_19', item: 'yaodaiDrag', art: things.belt, at: on('bigMan', 'hips', [0, -8]), touch: [116, 90], touchAt: [-4, 0] },
  {
    slot: 'r_17',
    item: 'changDrag',
    art: put(things.sausage, { turn: -8 }),
    at: on('bigMan', 'handLeft', [0, -6]),
    touch: [90, 110],
    touchAt: [0, 54],
  },
] as const;
/**
 * One puppet holds all the belongings, each as a part named after its slot. The animation names
 * two of these slots, r_13 and r_0, so renaming a slot in the table means renaming it here.
 * Changing a position in the table moves both the part and its handle.
 */
const held = puppet({
  parts: Object.fromEntries(belongings.map(({ slot, art, at }) => [slot, { art, at }])),
  animations: { idle: { duration: 2, parts: { r_13: { turn: [-6, 6, -6] }, r_0: { turn: [-1, 1, -1] } } } },
});

// Pictures that several nodes show.
const bone = { art: things.bone, name: 'gutou2' };
/**
 * Shown by the swaying caoSp and, at the same spot, by the invisible item that is dragged.
 */
const weed = { art: things.weed, name: 'weed' };
const confetti = { art: effect('confetti', { scale: 1.2 }), name: 'confetti' };

/**
 * Hidden nodes are those that appear later: the empty jar, the jet, the frog, the saved woman and
 * the rungs. The snake, the crab and the tiger's stars are children of the nodes that carry them
 * and so move along. The three confetti nodes swing in 0.5, 0.6 and 0.7 seconds, which keeps them
 * out of step.
 */
const level = (
  <Level name="LevelRaver31_3169" place={pit.zoo} counter="steps" front={<Subtitle edges={{ bottom: 4 }} />}>
    <Node name="confetti" at={spot(375, 270)} hidden>
      {[-90, 90, 260].map((x, i) => (
        <Node name={`confetti${i}`} at={[x, (i % 2) * 20]} picture={confetti} components={[rocks(10, 0.5 + i / 10)]} />
      ))}
    </Node>
    {(Object.keys(stands) as Onlooker[]).map((who) => (
      <Figure name={who} at={spot(stands[who], pit.rim)} rig={people.crowd[who].rig} animation="idle" />
    ))}
    <Figure name="bigManUndone" at={spot(stands.bigMan, pit.rim)} rig={people.bigManUndone} animation="idle" hidden />
    <Figure name="allpeopleSp" at={spot(0, 0)} rig={held} animation="idle" />
    {belongings.map(({ item, art, at, touch, touchAt }) => (
      <Item name={item} at={spot(at[0], at[1])} picture={art} touch={touch} touchAt={touchAt} opacity={0} />
    ))}

    <Node name="crack" at={spot(726, 776)} picture={pit.crack} />
    <Item name="huaDrag" at={spot(642, 770)} picture={things.branch} touch={[180, 100]} />
    <Node name="emptyJar" at={spot(486, 792)} picture={pit.emptyJar} components={[pops()]} hidden />
    <Item name="jiuDrag" at={spot(484, 792)} picture={pit.jar} />
    <Item name="sheDrag" at={spot(350, 794)} size={[140, 150]} anchor={[0.5, 0]}>
      <Figure name="sheSp" rig={pit.snake} animation="animation" />
    </Item>
    <Figure name="jet" at={spot(684, 900)} rig={pit.jet} animation="idle" hidden />
    <Node name="pipe" at={spot(684, 900)} picture={pit.pipe} />
    <Item name="longtouDrag" at={spot(664, 900)} picture={things.waterTap} touch={[120, 110]} />
    <Figure name="frog" at={spot(696, 1186)} rig={pit.frog} animation="idle" components={[pops()]} hidden />
    <Node name="caoSp" at={spot(668, 1180)} picture={weed} components={[rocks(4, 1.2)]} />
    <Item name="caoDrag" at={spot(668, 1180)} picture={weed} touch={[100, 160]} touchAt={[0, 76]} opacity={0} />

    <Node name="tiger" at={spot(448, 1172)} picture={shadow(130)}>
      <Figure name="laohuSp" rig={pit.tiger} animation="animation" without={['bump']} flip />
      <Node name="tigerStars" at={[-10, 336]} picture={effect('stars')} components={[rocks(8, 0.4)]} hidden />
    </Node>
    <Zone name="laohuClickNode" at={spot(436, 1020)} size={[210, 280]} />
    <Zone name="guardedBone" at={spot(430, 1208)} size={[170, 90]} />
    <Node name="plate" at={spot(430, 1214)} picture={pit.plate} />
    <Node name="#gutou2" at={spot(430, 1202)} picture={bone} />
    <Item name="gutouDrag" at={spot(430, 1202)} picture={bone} touch={[160, 90]} opacity={0} hidden />
    <Item name="shitouDrag" at={spot(278, 1254)} picture={pit.stone} />
    <Item name="pangxieDrag" at={spot(690, 1240)} size={[130, 92]} anchor={[0.5, 0.3]}>
      <Figure name="crab" rig={things.crab} animation="idle" />
    </Item>

    <Node name="rails" at={spot(ladder, ground - 6)} picture={pit.rails} />
    <Node name="dui2" at={lowestRung}>
      {slots.map((at, i) => (
        <Node name={`slot${i}`} at={at} />
      ))}
    </Node>
    <Node name="dui" at={lowestRung} />
    {things.rungs.map(({ name, art }) => (
      <Node name={name} at={lowestRung} picture={art} components={[pops()]} hidden />
    ))}
    <Node name="woman" at={spot(ladder, ground)}>
      <Figure name="womanSp" rig={people.visitor} animation="animation" />
    </Node>
    <Figure name="saved" at={spot(ladder, pit.rim + 62)} rig={people.saved} animation="cheer" components={[pops()]} hidden />
    <Node name="#zhua" at={spot(226, 790)} picture={{ art: pit.clawMarks, density: 0.7 }} components={[pops(0.15)]} hidden />

    <Zone name="tiziConnector" at={spot(ladder, 800)} size={[230, 1000]} />
    <Zone name="laohuConnector" at={spot(440, 1010)} size={[270, 320]} />
    <Zone name="sheConnector" at={spot(346, 720)} size={[160, 170]} />
    <Speaker name="womansay" at={spot(ladder + 20, 966)} figure="womanSp" />
    <Speaker name="savedSay" at={spot(ladder + 20, 356)} figure="saved" />
  </Level>
);
export default level;

/**
 * The same level as it stands at the start, cut closer than the end picture: 460 tall instead of
 * 690.
 */
export const cover = photo(level, { at: spot(375, 1056), tall: 460 });

/**
 * What is gone by the end, having been built into the ladder or spent. Hiding allpeopleSp empties
 * the crowd's hands at once. The invisible handles need no entry, as their opacity is already 0.
 */
const used = [
  'woman',
  'bigMan',
  'allpeopleSp',
  'huaDrag',
  'jiuDrag',
  'sheDrag',
  'longtouDrag',
  'caoSp',
  '#gutou2',
  'shitouDrag',
  'pangxieDrag',
];
/**
 * Nothing is played through for this picture; the end state is put together by hand. Each rung
 * goes from the lowest place to the slot of its own index, so the order of the entries in
 * rungs.tsx decides the order on the ladder. The man is swapped for his undone figure, and hungry
 * is one of the names given to the tiger's rig.
 */
export const end = photo(level, {
  at: spot(375, 590),
  tall: 690,
  hide: [...used, 'pipe', 'crack'],
  show: ['saved', 'confetti', 'bigManUndone', 'laohuSp.bump', ...things.rungs.map(({ name }) => name)],
  // The pit is deeper than the picture is tall, so the tiger comes up into it.
  moved: { ...Object.fromEntries(things.rungs.map(({ name }, i) => [name, slots[i]])), tiger: [10, 196] },
  plays: { laohuSp: 'hungry', grandad: 'cheer', lady: 'cheer', streamer: 'cheer', bigManUndone: 'cheer' },
});
