/*
 * Lays out the whole stage of the level as a tree of named nodes, and takes two still photos from
 * the same tree. The level class finds nodes by these names, so a name changed here has to change
 * there. Two groups, the boys and the girl, slide in as a whole; what can be dragged lies outside
 * them, together with the zones that receive it. Results of the brakes are already in place but
 * hidden, and are shown when their brake is used.
 */
import { Backdrop, Figure, Item, Level, Meter, Node, photo, pops, Reach, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as helpers from './helpers';
import * as slider from './slider';
import * as slope from './slope';

/**
 * Readonly, so that the fixed places below can be shared by several nodes without any of them
 * altering one.
 */
type Place = readonly [x: number, y: number];
/**
 * One tilt for the backdrop, the water, the sliding man and the skis, so that they all lie along
 * the same slope.
 */
const downhill = -slope.gradient;

/** A place on the stage, for what lies in a group that ends its slide at these. */
const boysAt: Place = [-150, -176];
/**
 * Both places are also written out as the targets in slideIn. The scene holds the groups where
 * they come to rest, and the code moves them off stage first; that way the photos find everyone in
 * place.
 */
const girlAt: Place = [-280, -500];
/**
 * Turns a place on the stage into one inside a group by taking away where the group rests. Inside
 * the boys' group 300, 688 becomes spot(300, 688) plus 150 and plus 176. The result is true on the
 * stage only once the slide is over.
 */
const within =
  ([left, up]: Place) =>
  (x: number, y: number): Place => [spot(x, y)[0] - left, spot(x, y)[1] - up];
const withBoys = within(boysAt);
/**
 * Not to be mixed up with withBoys: the two groups rest 130 and 324 apart, and a node placed with
 * the wrong one is off by that much.
 */
const withGirl = within(girlAt);

// What stands twice: in its group, and unseen where the finger takes it.
const scarfAt = [300, 488] as const;
/**
 * The jacket is drawn around its own middle, 140 above the board. The friend stands at 688, and
 * 688 - 140 = 548 puts it exactly on his shoulders.
 */
const jacketAt = [300, 548] as const;
/**
 * Used by the skis, the girl standing on them and the transparent item for the finger, so she does
 * not jump when she is picked up.
 */
const skierAt = [178, 1236] as const;
/**
 * For the touch zone and the magazine that comes out of the bag. Once the girl has moved, both are
 * taken to girlBag2 instead.
 */
const bagAt = [92, 1160] as const;
const poleAt = [308, 1152] as const;
/**
 * The dog at rest also has a shadow; the one that is carried has none, as it is off the ground.
 */
const dogAt = [404, 1264] as const;

// Pictures that several nodes show.
const jacket = { art: helpers.jacket, name: 'jacket' };
/**
 * Gives scarf0 and scarf1. The first is shown by manScarf1 and by the item under the finger, the
 * second only while the scarf flaps.
 */
const scarf = helpers.scarves.map((art, i) => ({ art, name: `scarf${i}` }));
const pole = { art: helpers.pole, name: 'pole' };
const bag = { art: helpers.bag, name: 'bag' };
/**
 * One picture under three node names, since each of the three bags has a magazine of its own to
 * hide.
 */
const peeping = { art: helpers.peepingMagazine, name: 'peeping' };

/**
 * The second picture starts transparent and startGame makes the two alternate, so a new spray also
 * needs its name in the list there. The inner names repeat from spray to spray, which is why they
 * are reached through their parent.
 */
const Spray = (props: { name: string; at: Place; scale?: number }) => (
  <Node {...props}>
    <Node name="$a3" picture={{ art: slope.spray[0], name: 'a3' }} />
    <Node name="$a3_1" picture={{ art: slope.spray[1], name: 'a3_1' }} opacity={0} />
  </Node>
);

/**
 * The magazine's name is passed in so that the level can hide each one. It comes before the
 * leather, to be painted behind it. On the rider the bag hangs at -76, 50 from 256, 858, which is
 * 180, 808: the very place of girlBag2. Move one and the other has to follow.
 */
const Bag = ({ magazine, at }: { magazine: string; at: Place }) => (
  <Node name="bagOnStrap" at={at}>
    <Node name={magazine} picture={peeping} />
    <Node name="leather" picture={bag} />
  </Node>
);
/**
 * Comes to -86, 76. The second difference is taken the other way round because these places count
 * downwards, while positions inside a node count upwards.
 */
const onSkier: Place = [bagAt[0] - skierAt[0], skierAt[1] - bagAt[1]];

/**
 * Order is depth: what is written later is painted over what came before. The five items with
 * opacity 0 are those with a still entry in actionConfig; their resting picture stands in a group
 * at the same place, and the item only catches the finger until it is lifted. An item without such
 * a picture, like the stone, is visible itself. The bubbles come last, with the girl's raised
 * further by its zIndex.
 */
const level = (
  <Level
    name="LevelRaver40_4021"
    place={slope.peaks}
    front={<Meter label="totalNumberLabel" mark="flame" say="ui.LevelRaver21_2124.text1" width={260} />}
  >
    <Node name="#r2_6" at={spot(400, 600)} picture={{ art: slope.rainbow, density: 0.6 }} components={[pops(0.6)]} hidden />
    {/* It can be woken by its nightcap, too. */}
    <Reach name="#sun" at={spot(612, 366)} picture={{ art: slope.sun, density: 2.4 }} touch={[190, 160]} touchAt={[10, 10]}>
      <Node name="drowsySun" picture={slope.drowsySun} components={[rocks(4, 1.6)]} />
      <Node name="blazingSun" picture={{ art: slope.blazingSun, density: 2.4 }} components={[rocks(6, 0.5)]} hidden />
    </Reach>
    <Node name="slope" at={[-90, 14]} turn={downhill}>
      <Backdrop name="bgImg" art={slope.piste} density={0.8} />
    </Node>
    <Node name="#water" at={spot(400, 950)} turn={downhill} scale={0} picture={{ art: slope.thaw, density: 1 }} />
    <Node name="#a4" at={spot(0, 0)} picture={{ art: slope.speedLines, density: 0.6 }} />

    <Node name="crossing" at={spot(0, 0)} hidden>
      <Node name="zebra" picture={{ art: slope.zebra, density: 0.6 }} />
      <Node name="warden" at={[650, -1290]} picture={slope.warden} components={[rocks(2, 0.4)]} />
      {[0, 1, 2].map((i) => (
        <Figure name={`chick${i}`} at={[470 - i * 116, -1236 - i * 26]} rig={slope.chick} animation="animation" flip />
      ))}
    </Node>

    <Node name="manAll" at={boysAt}>
      <Node name="snowboarder" at={withBoys(300, 688)}>
        <Spray name="friction2" at={[-104, 4]} scale={0.8} />
        <Node name="friend" picture={helpers.friend} />
        <Node name="coldFriend" picture={helpers.shivers} components={[rocks(1.5, 0.06)]} hidden />
      </Node>
      <Node name="manClothing" at={withBoys(...jacketAt)} picture={jacket} />
      <Figure name="friendHead" at={withBoys(304, 414)} rig={helpers.friendHead} animation="idle" />
      <Node name="manScarf" at={withBoys(...scarfAt)}>
        <Node name="manScarf1" picture={scarf[0]} />
        <Node name="manScarf2" picture={scarf[1]} opacity={0} />
      </Node>
      <Node name="#r4_2_2" at={withBoys(440, 518)} picture={helpers.hookedPole} components={[pops()]} hidden />

      <Node name="umbrella" at={withBoys(256, 812)} components={[pops()]} hidden>
        <Node name="canopy">
          <Node name="#r2_3_1" picture={helpers.parachute(0)} />
          <Node name="#r2_3_2" picture={helpers.parachute(10)} opacity={0} />
        </Node>
      </Node>

      <Node name="slider" at={withBoys(356, 880)} turn={downhill}>
        <Node name="shadow" picture={shadow(290, 20, 76, 0.16)} />
        <Node name="#r1_3" picture={slider.diggingLegs} hidden />
        <Node name="#r1_1" picture={slider.idleLegs} components={[rocks(3, 0.15)]} />
        <Node name="trunk" picture={slider.trunk} />
        <Node name="#r2_4" picture={slider.snowChains} components={[pops()]} hidden />
        <Node name="idleArm" picture={slider.idleArm} components={[rocks(4, 0.12)]} />
        <Node name="#r1_2" picture={slider.diggingArm} hidden />
        <Node name="friction">
          <Node name="#a2" picture={slope.bowWave(0)} />
          <Node name="#a2_1" picture={slope.bowWave(1)} opacity={0} />
        </Node>
      </Node>

      <Node name="manPopoNode" at={withBoys(400, 858)} picture={helpers.passenger} components={[pops()]} hidden />
      <Node name="girlNode2" at={withBoys(256, 858)} components={[pops()]} hidden>
        <Figure name="riderHead" rig={helpers.rider} animation="idle" />
        <Bag magazine="girlMagazine2" at={[-76, 50]} />
        <Zone name="emptyBag" at={[-76, 50]} size={[100, 120]} />
      </Node>
      <Node name="girlBag2" at={withBoys(180, 808)} />

      <Figure name="manHead" at={withBoys(594, 872)} turn={4} rig={slider.head} animation="idle" />
      <Node name="manStone" at={withBoys(598, 716)} components={[pops()]} hidden>
        <Node name="weight" picture={slider.stone} scale={1.15} components={[rocks(4, 0.3)]} />
        <Node name="stoneStars" at={[0, -62]}>
          <Node name="$a5_1" picture={{ art: slider.stars[0], name: 'a5_1' }} />
          <Node name="$a5_2" picture={{ art: slider.stars[1], name: 'a5_2' }} opacity={0} />
        </Node>
      </Node>
      <Node name="#a1" at={withBoys(654, 1006)} turn={8} picture={slider.openMagazine} components={[pops()]} hidden />
      <Node name="manDogNode" at={withBoys(428, 924)} components={[pops()]} hidden>
        <Node name="dog" at={[-130, -190]} picture={slider.tuggingDog} components={[rocks(3, 0.12)]} />
        <Node name="braces" picture={slider.braces} />
        <Spray name="dogSpray" at={[-170, -196]} scale={0.6} />
      </Node>
      <Node name="#r4_3" at={withBoys(110, 1070)} picture={slope.glitter} components={[rocks(9, 0.7)]} hidden />
    </Node>

    {/* Her skis go on without her. */}
    <Node name="girlAll" at={girlAt}>
      <Node name="skis" at={withGirl(...skierAt)} turn={downhill} picture={helpers.skis} />
      <Node name="girlRod" at={withGirl(...poleAt)} picture={pole} />
      <Node name="girlNode1" at={withGirl(...skierAt)}>
        <Figure name="skier" rig={helpers.skier} animation="idle" turn={-5} />
        <Bag magazine="girlMagazine1" at={onSkier} />
      </Node>
      <Node name="#r4_6" at={withGirl(...dogAt)} picture={shadow(40)}>
        <Figure name="passengerDog" rig={helpers.dog} animation="idle" />
      </Node>
    </Node>

    <Zone name="manTouch2" at={spot(246, 826)} size={[430, 280]} />
    <Item name="stoneNode" at={spot(102, 566)} size={[124, 124]}>
      <Node name="shadow" at={[0, -60]} picture={shadow(54, 0, 0, 0.16)} />
      <Spray name="stoneSpray" at={[-24, -56]} scale={0.7} />
      <Figure name="stoneSpine" rig={helpers.rollingStone} animation="roll" />
    </Item>
    {/* Also by his head: others come to sit before the jacket. */}
    <Item name="clothing" at={spot(...jacketAt)} picture={jacket} touch={[220, 300]} touchAt={[0, 40]} opacity={0} />
    <Item name="scarfMove" at={spot(...scarfAt)} picture={scarf[0]} touch={[270, 116]} touchAt={[-84, 42]} opacity={0} />
    <Item name="popoNode" at={spot(596, 1274)} size={[170, 270]} anchor={[0.5, 0]}>
      <Node name="shadow" picture={shadow(70, 0, 0, 0.16)} />
      <Spray name="sprintSpray" at={[-30, 4]} scale={0.6} />
      <Figure name="popoSpine" rig={helpers.sprinter} animation="run" />
    </Item>
    <Item name="girlMoveNode" at={spot(...skierAt)} size={[150, 300]} anchor={[0.45, 0]} opacity={0}>
      <Figure name="carried" rig={helpers.skier} animation="idle" turn={-5} />
      <Bag magazine="girlMagazineMove" at={onSkier} />
    </Item>
    <Item name="rod" at={spot(...poleAt)} picture={pole} touch={[88, 210]} touchAt={[8, 0]} opacity={0} />
    <Item name="dogNode" at={spot(...dogAt)} size={[120, 150]} anchor={[0.4, 0]} opacity={0}>
      <Figure name="carriedDog" rig={helpers.dog} animation="idle" />
    </Item>
    <Zone name="bagTouch" at={spot(...bagAt)} size={[100, 120]} />
    <Item name="bookNode" at={spot(...bagAt)} size={[100, 130]} anchor={[0.5, 0.25]} hidden>
      <Node name="magazine" at={[0, 36]} turn={10} picture={slider.magazine} components={[pops()]} />
    </Item>

    <Zone name="stoneConnector" at={spot(594, 846)} size={[230, 270]} />
    <Zone name="manConnector2" at={spot(160, 816)} size={[260, 260]} />
    <Zone name="manConnector2_1" at={spot(380, 860)} size={[240, 230]} />
    <Zone name="manConnector2_2" at={spot(590, 880)} size={[240, 240]} />
    <Zone name="manConnector" at={spot(316, 500)} size={[344, 380]} />
    <Zone name="manWaistConnector2" at={spot(380, 815)} size={[660, 350]} />

    <Speaker name="manSay" at={spot(600, 712)} figure="manHead" />
    <Speaker name="manSay2" at={spot(304, 352)} figure="friendHead" />
    {/* On his back she speaks from 20, 126 of this: left of their friend's face. */}
    <Node name="voices" at={spot(176, 744)} zIndex={100}>
      <Speaker name="girlSay" at={[20, -186]} leans="left" figure={['skier', 'riderHead']} />
    </Node>
  </Level>
);
/**
 * The photos below use this same tree, so a change to the scene changes them too.
 */
export default level;

/**
 * Shows the scene as it is written, before any brake: hidden nodes stay out, and so do the girl's
 * group and the runner. The stone stays in the picture.
 */
export const cover = photo(level, { at: spot(385, 654), tall: 680, moved: { '#sun': [130, -70] }, hide: ['girlAll', 'popoNode'] });

/**
 * What play has taken away by the end: the sun's sleepy face, the four nodes swapped out in halt,
 * the resting jacket and scarf, and the legs and arm that man hides. Nothing links this list to
 * the level, so it is kept in step by hand.
 */
const gone = ['drowsySun', '#a4', 'friction', 'friction2', 'dogSpray', 'manClothing', 'manScarf', '#r1_1', 'idleArm'];
/**
 * Every name in the showNodeArr lists of actionConfig. The sun has no such list, so its blazing
 * face is added separately in the photo.
 */
const brakes = ['#r4_2_2', 'umbrella', '#r1_2', '#r1_3', '#r2_4', 'manPopoNode', 'girlNode2', 'manStone', '#a1', 'manDogNode'];
/**
 * The face and the hooked pole are siblings of the snowboarder and not inside his group, so all
 * three need the same 56 to stay joined.
 */
const crouching = { snowboarder: [0, -56], friendHead: [0, -56], '#r4_2_2': [0, -56] } as const;
/**
 * Nothing is played for this photo; the end is put together from the lists above. The bag on his
 * back stays but its magazine is hidden, because using the magazine as a brake takes it out. The
 * crossing is shown without its stripes. The chicks stand 116 apart in the scene and are drawn
 * closer here: 470 - 400 = 70, 354 - 384 = -30 and 238 - 358 = -120. The three faces are the same
 * ones that gameFinish turns glad.
 */
export const end = photo(level, {
  at: spot(375, 668),
  tall: 688,
  moved: {
    ...crouching,
    '#sun': [130, -120],
    manDogNode: [0, 56],
    warden: [176, 240],
    chick0: [-400, 196],
    chick1: [-384, 232],
    chick2: [-358, 268],
  },
  hide: [...gone, 'zebra', 'girlAll', 'girlMagazine2', 'stoneNode', 'popoNode'],
  show: [...brakes, 'blazingSun', 'crossing', '#r2_6'],
  plays: { manHead: 'glad', friendHead: 'glad', riderHead: 'glad' },
});
