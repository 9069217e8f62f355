/*
 * Builds the tree of nodes that the level plays on and takes two pictures from it, one of the
 * start and one posed as if all were bought. The drawings come from `bridge`, `couple` and
 * `things`, and the level's code reaches the nodes by name, so a renamed node must be renamed
 * there too. Poor things are mostly `#1-n` and start in sight; their better forms are mostly
 * `#2-n` and start hidden. The tree runs from the river at the back to the falling snow and the
 * money in front.
 */
import {
  appears,
  breathes,
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Stack,
  Subtitle,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { Mice } from 'Script/Game/Level/scene/mice';
import { shadow } from 'art';
import * as bridge from './bridge';
import * as couple from './couple';
import * as things from './things';

/**
 * For drawings that count from the stage's upper left corner. Nested places count from their
 * parent with y upwards, so the palm at 116, -920 stands 920 below this corner.
 */
const corner = spot(0, 0);
/**
 * Shared by the snowman, the swept figure and `man2`, so he stays in place when one is exchanged
 * for the next.
 */
const grandpa = spot(134, 972);
/**
 * The stone and the massage chair share this spot, so the chair stands where he sat.
 */
const stone = spot(346, 936);
/**
 * Mat and bed lie here. Granny has the same x, since 340 + 258 = 598; the level lifts her to 1000
 * when the bed comes.
 */
const mat = spot(598, 1044);
const steam = { art: things.steam, name: 'steam' };
/**
 * One picture serves both arms, the left one flipped. They rock with 0.16 and 0.19, so they don't
 * beat in step.
 */
const arm = { art: things.massageArm, name: 'massageArm' };
/**
 * Used on both sides of the party, flipped on the right.
 */
const confetti = { art: things.confetti, name: 'confetti', density: 1 };
/** Lines leave the bus in sight. */
const underTheDeck = <Subtitle edges={undefined} at={spot(375, 316)} />;

/**
 * The hidden zones open in the course of play: `connector1` after the sweeping and `connector10`
 * once he sits on the stone. `connector5` spans the whole ground and lies under many smaller
 * zones, so `bareGround`, which has no picture, marks a spot for the note that buys the floor.
 * Twelve notes in the stack match the level's twelve connectors; a thirteenth purchase would need
 * one more. `man2` is anchored at his feet, because his figure is drawn upwards from the ground.
 */
const level = (
  <Level name="LevelRaver21_2101" place={scenery(bridge.river, 0.8)} front={underTheDeck}>
    <Figure name="bus" at={spot(0, 304)} rig={bridge.bus} animation="animation" />
    <Node name="bridge" at={corner} picture={scenery(bridge.bridge, 1.1)} />
    <Node name="#1-12" at={corner} picture={{ art: bridge.draught, density: 1 }} />
    <Node name="#2-12" at={corner} picture={scenery(bridge.villa, 1.1)} hidden />
    <Node name="#1-5" at={corner} picture={scenery(bridge.frozenGround, 0.7)} />
    <Node name="#2-5" at={corner} picture={scenery(bridge.warmFloor, 0.7)} hidden>
      <Node name="palm" at={[116, -920]} picture={bridge.pottedPalm} components={[pops()]} />
      <Node name="cat" at={[124, -1046]} components={[pops()]}>
        <Node name="puddle" picture={things.meltedCat} components={[breathes(1.08)]} />
      </Node>
    </Node>
    <Node name="#1-11" at={spot(98, 448)} turn={3} picture={bridge.poster} />
    <Node name="#2-11" at={spot(100, 456)} picture={bridge.television} {...appears}>
      <Node name="dolphin" picture={bridge.dolphin} components={[rocks(20, 0.6)]} />
    </Node>
    <Node name="#1-9" at={spot(590, 750)} picture={things.tricycle} />
    <Node name="#2-9" at={spot(590, 750)} picture={things.threeWheeler} {...appears} />

    <Node name="1-10" at={stone}>
      <Node name="stone" picture={things.stone} />
      <Node name="onTheStone" at={[0, 36]} {...appears}>
        <Figure name="seatedGrandpa" rig={couple.seated} animation="idle" />
      </Node>
    </Node>
    <Node name="#2-10" at={stone} picture={things.massageChair} {...appears}>
      <Figure name="pamperedGrandpa" at={[0, -4]} rig={couple.pampered} animation="idle" />
      <Node name="rightArm" at={[104, 128]} picture={arm} components={[rocks(12, 0.16)]} />
      <Node name="leftArm" at={[-104, 128]} picture={arm} flip components={[rocks(12, 0.19)]} />
    </Node>

    <Node name="#1-4" at={mat} picture={things.mat} />
    <Node name="#2-4" at={mat} picture={things.bed} {...appears} />
    {/* Granny's place on the bed is counted from here. */}
    <Node name="besideGranny" at={spot(340, 1034)}>
      <Node name="#1-3" at={[258, -14]} picture={shadow(70)}>
        <Figure name="coldGranny" rig={couple.cold} animation="idle" />
      </Node>
      <Node name="#2-3" at={[258, -14]} picture={shadow(70)} hidden>
        <Node name="chill" picture={couple.chill} />
        <Figure name="warmGranny" rig={couple.wrapped} animation="cold" components={[pops()]} />
      </Node>
    </Node>

    <Node name="sweptSnow" at={spot(128, 962)} picture={couple.sweptSnow} hidden />
    <Node name="1-1" at={grandpa}>
      <Node name="#1-1-1" picture={shadow(104)}>
        <Figure name="snowman" rig={couple.snowman} animation="idle" />
      </Node>
      <Node name="#1-1-2" picture={shadow(56)} hidden>
        <Figure name="sweptGrandpa" rig={couple.swept} animation="idle" />
      </Node>
    </Node>
    <Item name="man2" at={grandpa} size={[190, 370]} anchor={[0.5, 0]} hidden>
      <Figure name="warmGrandpa" rig={couple.warm} animation="idle" components={[pops()]} />
    </Item>

    <Node name="#1-8" at={spot(330, 1066)} picture={things.twigs}>
      <Node name="flamelet" at={[0, 36]} picture={things.flamelet} components={[rocks(6, 0.1)]} />
    </Node>
    <Node name="#2-8" at={spot(322, 1094)} picture={things.stove} {...appears}>
      <Node name="blaze" at={[0, 52]} picture={things.blaze} components={[breathes(1.12, 0.25)]} />
    </Node>
    <Node name="#1-7" at={spot(464, 1160)} picture={things.chippedBowl} />
    <Node name="#2-7" at={spot(470, 1180)} picture={things.goldenBowl} {...appears} />
    <Node name="#1-2" at={spot(120, 1244)} picture={things.rubbish} />
    <Node name="#2-2" at={spot(120, 1250)} picture={things.provisions} {...appears} />
    <Node name="#1-6" at={spot(346, 1276)} picture={things.brokenTable} />
    <Node name="#2_6change" at={spot(346, 1286)} picture={things.hotpot} {...appears}>
      <Node name="vapour" at={[0, 150]} picture={steam} components={[breathes(1.2, 0.6)]} />
    </Node>
    <Mice at={spot(226, 1312)} loot={things.crust} />

    <Node name="1-snow" at={spot(140, 820)} picture={couple.flyingSnow} opacity={0} />
    {/* The place where the broom sweeps is counted from here. */}
    <Node name="besideGrandpa" at={spot(330, 960)}>
      <Item name="besom" at={[30, 182]} picture={shadow(104, 0, 30) + things.besom} touch={[230, 130]} />
    </Node>
    <Figure name="snow" at={corner} rig={bridge.snowfall} animation="animation" />
    <Node name="houseWarming" at={spot(470, 620)} {...appears}>
      <Node name="hearts" at={[-10, 60]} picture={things.hearts} components={[rocks(8, 0.5)]} />
      <Node name="leftConfetti" at={[-200, 170]} picture={confetti} components={[rocks(8, 0.7)]} />
      <Node name="rightConfetti" at={[150, 140]} picture={confetti} flip components={[rocks(8, 0.6)]} />
    </Node>

    <Zone name="connector1" at={spot(130, 770)} size={[220, 420]} hidden />
    <Zone name="connector2" at={spot(120, 1176)} size={[220, 170]} />
    <Zone name="connector3" at={spot(598, 921)} size={[190, 300]} />
    <Zone name="connector4" at={spot(598, 1010)} size={[284, 170]} hidden />
    <Zone name="connector6" at={spot(346, 1230)} size={[210, 130]} />
    <Zone name="connector7" at={spot(466, 1134)} size={[124, 96]} />
    <Zone name="connector8" at={spot(330, 1036)} size={[160, 130]} />
    <Zone name="connector9" at={spot(594, 686)} size={[260, 170]} />
    {/* As tall as Grandpa, who may be carried here by the head. */}
    <Zone name="connector10" at={spot(350, 762)} size={[230, 400]} hidden />
    <Zone name="connector11" at={spot(98, 450)} size={[160, 190]} />
    <Zone name="connector5" at={spot(375, 1140)} size={[1100, 790]} />
    <Zone name="connector12" at={spot(456, 545)} size={[580, 390]} />
    <Node name="bareGround" at={spot(130, 1040)} />

    <Stack name="moneyOneTouchNode" at={spot(632, 1226)} size={[160, 150]} piece={things.bankNote} count={12} rise={6} />
  </Level>
);
export default level;

/**
 * Nothing is hidden, shown or moved, so this is the level as it starts.
 */
export const cover = photo(level, { at: spot(375, 800), tall: 600 });

/**
 * The pairs that follow the plain pattern `#1-n` and `#2-n`. 1, 6 and 10 are left out because
 * their nodes are named otherwise, as in `1-1`, `#2_6change` and `1-10`, and are listed by hand
 * below.
 */
const numbers = [2, 3, 4, 5, 7, 8, 9, 11, 12];
/**
 * Repeats by hand what play would have done, since no level code runs through these lists.
 * Granny's shift of 48 is the level's own move from -14 to 34 and must change with it. The other
 * shifts serve only the picture: the hotpot goes from 1286 up to 1116, to come into a view 690
 * tall around 790. `chill` is hidden and both figures play `party`, as at the end of the level.
 */
export const end = photo(level, {
  at: spot(375, 790),
  tall: 690,
  hide: [...numbers.map((n) => `#1-${n}`), '#1-6', '1-1', '1-10', 'besom', 'snow', 'chill', 'moneyOneTouchNode'],
  show: [...numbers.map((n) => `#2-${n}`), '#2-10', '#2_6change', 'houseWarming'],
  moved: { '#2-3': [0, 48], '#2-11': [-120, -110], '#2-2': [-190, 160], '#2_6change': [486, 170], '#2-7': [-36, 60] },
  plays: { pamperedGrandpa: 'party', warmGranny: 'party' },
});
