/*
 * Lays out the level as one tree with three scene nodes, of which the first is visible at the
 * start, and takes two still pictures from the same tree. Siblings listed later are meant to stand
 * in front, so their order matters as much as their places. The level's class finds nodes by the
 * names given here and reaches into rigs by figure and slot, so a renamed node breaks a step of
 * the story. Whatever is hidden or locked here waits for the class to show or unpin it.
 */
import { Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { animal, animalRig, effect, person, shadow } from 'art';
import * as family from './family';
import * as places from './places';
import * as things from './things';

/**
 * One picture for the pile, the husband's bundle and the handout, so money looks the same wherever
 * it changes hands.
 */
const bundle = { art: things.bundle, name: 'bundle' };
/**
 * Shared by #r5-2 and #r5-1, which must look alike because collect exchanges them in view.
 */
const table = { art: things.table, name: 'table' };
const sparkles = { art: effect('sparkles'), name: 'sparkles' };
/**
 * The hair repeats the brother's ginger from the family's drawings; a new colour there is needed
 * here too.
 */
const babyPhoto = person({ who: 'pip', skin: 'light', hairColour: '#E0742F', face: 'laughing', crop: 'head', scale: 0.55, y: 8 });
/** A speaker who is a whole person hangs from the top of his head, where his words come out, and stands among the others. */
const inPerson = { zIndex: 0, anchor: [0.5, 1] } as const;

/**
 * Both women start without didi and the beggar without flour and slipper; beg brings these in. His
 * anchor follows the inPerson spread and so replaces it: with a height of 500, 0.86 leaves 70
 * above the point for the crown. The beggar's place, 0, -430, is where beg slides him back to.
 * childStartSay2 belongs to the visit on the left and childStartSay1 to the one on the right.
 * Neither has a figure, since he is then a still picture in the woman's slot.
 */
const today = (
  <Node name="sceneNode1">
    <Node name="street" at={spot(0, 0)} picture={scenery(places.street, 0.7)} />
    <Node name="lurker" at={spot(375, 728)} picture={family.lurker} components={[rocks(3, 1.6)]} />
    <Node name="dustbin" at={spot(375, 903)} picture={things.dustbin} />
    <Node name="girlStart" at={spot(134, 960)} picture={shadow(100)}>
      <Figure name="girlStartSpine" rig={family.sisterToday} animation="animation" without={['didi']} />
    </Node>
    <Node name="popoStart" at={spot(596, 955)} picture={shadow(110)}>
      <Figure name="popoStartSpine" rig={family.motherToday} animation="animation" without={['didi']} flip />
    </Node>
    <Node name="beggingBowl" at={spot(170, 1250)} picture={things.beggingBowl} />
    <Figure
      name="strayCat"
      at={spot(590, 1275)}
      rig={animalRig('calico', { pose: 'sit', face: 'smug', names: { animation: 'idle' }, scale: 0.75 })}
      animation="animation"
      flip
    />
    <Speaker
      name="childStartAll"
      at={spot(375, 850)}
      size={[230, 500]}
      {...inPerson}
      // Whoever takes him by his crown carries him too.
      anchor={[0.5, 0.86]}
      figure="beggar"
      leans="left"
      components={[{ type: 'ToolDrag' }]}
    >
      <Figure name="beggar" at={[0, -430]} rig={family.kneeling} animation="animation" without={['flour', 'slipper']} />
    </Speaker>
    <Zone name="childLeftConnector" at={spot(130, 690)} size={[260, 600]} />
    <Zone name="childRightConnector" at={spot(615, 715)} size={[270, 540]} />
    <Speaker name="girlStartSay" at={spot(150, 410)} figure="girlStartSpine" />
    <Speaker name="popoStartSay" at={spot(590, 480)} figure="popoStartSpine" />
    <Speaker name="childStartSay2" at={spot(280, 842)} leans="left" />
    <Speaker name="childStartSay1" at={spot(450, 842)} leans="left" />
  </Node>
);

/**
 * boyAll and bodyguardAll wait far to the right until collect glides them in. The order of first,
 * second and third counts: passOn shows them by index from 0, and spoil hides them from the end,
 * so another child before them would shift both. Hidden doubles share a place with what they
 * replace: the two tables, and popoAll3 with popoAll. boyAll2 stands where ingratitude moves
 * boyAll before the swap. The arm #r3-6 starts turned by 75 and is brought to 0 for the push.
 * Pile, bundle and purse are locked until the class unpins them.
 */
const aYearAgo = (
  <Node name="sceneNode2" hidden>
    <Node name="oldHouse" at={spot(0, 0)} picture={scenery(places.oldHouse, 0.7)} />
    <Node name="rug" at={spot(330, 960)} picture={{ art: things.rug, density: 1 }} />
    <Node name="wallClock" at={spot(345, 306)} picture={things.wallClock} />
    <Node name="portrait" at={spot(575, 328)} picture={things.framed(babyPhoto)} />
    <Figure name="girlSpine" at={spot(272, 862)} rig={family.sisterThen} animation="animation" />
    <Speaker name="manAll" at={spot(105, 400)} {...inPerson} figure="husband">
      <Figure name="husband" at={[0, -462]} rig={family.suitor} animation="animation" />
    </Speaker>
    <Speaker name="childAll" at={spot(580, 430)} {...inPerson} figure={['baby', 'dandy']}>
      <Node name="throne" at={[0, -420]} picture={things.throne} />
      <Node name="childNode1" at={[0, -414]}>
        <Figure name="baby" rig={family.baby} animation="animation" />
      </Node>
      <Node name="childNode2" at={[0, -414]} components={[pops()]} hidden>
        <Figure name="dandy" rig={family.dandy} animation="animation" />
      </Node>
    </Speaker>
    <Speaker name="boyAll" at={spot(1100, 400)} size={[220, 440]} {...inPerson} figure="debtor">
      <Figure name="debtor" at={[0, -440]} rig={family.debtor} animation="animation" />
    </Speaker>
    <Speaker name="bodyguardAll" at={spot(1200, 400)} {...inPerson} figure="collector">
      <Figure name="collector" at={[0, -480]} rig={family.collector} animation="animation" />
    </Speaker>
    <Node name="#m2" at={spot(668, 990)} picture={things.fortune} components={[pops()]} hidden />
    <Node name="hen" at={spot(672, 1290)} picture={animal('chicken', { scale: 0.75, flip: true })} components={[rocks(3, 0.9)]} />
    <Node name="#r5-2" at={spot(184, 1270)} picture={table} />
    <Node name="#r5-1" at={spot(184, 1270)} picture={table} hidden />
    <Node name="lostCrown" at={[310, -10]} turn={-18} scale={0.85} picture={things.crown} hidden />
    <Speaker name="boyAll2" at={[266, 8]} {...inPerson} figure="ingrate" hidden>
      <Figure name="ingrate" at={[14, -460]} rig={family.ingrate} animation="animation" />
      <Node name="#r3-6" at={[-40, -240]} turn={75} picture={family.shovingArm} />
    </Speaker>
    <Node name="popoAll2" at={spot(492, 1070)}>
      <Figure name="popoSpine" at={[0, -220]} rig={family.motherThen} animation="animation" />
    </Node>
    <Node name="popoAll3" at={spot(170, 1250)} size={[300, 350]} anchor={[0.5, 0.05]} hidden>
      <Figure name="fallen" rig={family.motherDown} animation="animation" />
    </Node>
    <Node name="popoAll" at={spot(170, 1250)} components={[pops()]} hidden>
      <Figure name="caredFor" rig={family.motherCaredFor} animation="animation" />
    </Node>
    <Item name="moneyOneTouchNode" at={spot(206, 1090)} size={[180, 170]} locked>
      <Node name="first" at={[0, -28]} picture={bundle} components={[pops()]} hidden />
      <Node name="second" at={[-10, 8]} turn={5} picture={bundle} components={[pops()]} hidden />
      <Node name="third" at={[6, 44]} turn={-6} picture={bundle} components={[pops()]} hidden />
    </Item>
    <Item name="moneyMoveNode" at={[-270, 60]} touch={[160, 110]} picture={bundle} locked hidden>
      <Node name="lastHope" at={[64, 46]} scale={0.5} picture={sparkles} components={[rocks(12, 0.4)]} hidden />
    </Item>
    <Node name="handout" turn={12} picture={bundle} hidden />
    <Item name="wallet" at={spot(492, 1130)} scale={0.6} picture={things.purse} locked hidden />
    <Zone name="pocketTouch" at={spot(492, 1140)} size={[160, 170]} hidden>
      <Node name="glint" at={[50, 40]} scale={0.5} picture={sparkles} components={[rocks(12, 0.4)]} />
    </Zone>
    <Zone name="girlConnector" at={spot(280, 630)} size={[200, 470]} />
    {/* Whatever Mum is given is his as well. */}
    <Zone name="childConnector" at={spot(560, 850)} size={[340, 880]} />
    <Speaker name="girlSay" at={spot(276, 404)} figure="girlSpine" />
    <Speaker name="popoSay" at={spot(470, 880)} figure="popoSpine" leans="left" />
  </Node>
);

/**
 * Two mothers stand on one spot, the crowned one hidden until takeHerIn swaps them and shows joy
 * as well. The feast comes after the figures, so the table is in front of them. The closing words
 * come from girlEndSay, which moves the owner's mouth.
 */
const aYearOn = (
  <Node name="sceneNode3" hidden>
    <Node name="shop" at={spot(0, 0)} picture={scenery(places.shop, 0.55)} />
    <Node name="news" at={spot(375, 470)} picture={{ art: things.television(family.mugShot), density: 1.2 }} />
    <Figure name="owner" at={spot(120, 1250)} rig={family.sisterAtLast} animation="animation" />
    <Figure name="cook" at={spot(645, 1240)} rig={family.cook} animation="animation" />
    <Figure name="temptedMother" at={spot(385, 1230)} rig={family.motherTempted} animation="animation" />
    <Figure name="crownedMother" at={spot(385, 1230)} rig={family.motherCrowned} animation="animation" hidden />
    <Node name="feast" at={spot(375, 1130)} picture={{ art: things.feast, density: 1 }} />
    <Node name="joy" at={spot(375, 780)} components={[pops()]} hidden>
      <Node name="left" at={[-110, 20]} scale={0.6} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[130, 50]} scale={0.7} picture={family.hearts} components={[rocks(7, 0.9)]} />
    </Node>
    <Speaker name="girlEndSay" at={spot(130, 740)} figure="owner" />
  </Node>
);

/**
 * The name is the same as the one given to the level decorator on the class.
 */
const level = <Level name="LevelRaver40_4084">{[today, aYearAgo, aYearOn]}</Level>;
export default level;

/**
 * Taken from the tree as it stands at the start, with the first scene showing. The beggar is
 * shifted by 235 for this picture alone; his place in the level stays as it is.
 */
export const cover = photo(level, {
  at: spot(375, 715),
  tall: 670,
  hide: ['lurker', 'dustbin'],
  moved: { childStartAll: [0, 235] },
});
/**
 * The tree starts on the first scene, so the ending has to be set up by hand: the same nodes are
 * hidden and shown as at the close of takeHerIn. If that swap changes, this list must follow.
 */
export const end = photo(level, {
  at: spot(375, 790),
  tall: 688,
  // Above their heads there is no room for the whole screen.
  scaled: { news: [0.62, 0.62] },
  moved: { news: [-170, -110] },
  hide: ['sceneNode1', 'temptedMother'],
  show: ['sceneNode3', 'crownedMother', 'joy'],
});
