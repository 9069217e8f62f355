/*
 * Builds the stage that the level script drives: the yard, the poolside and the close-ups, stacked
 * over the backdrop. The script finds nodes, zones and figures by name, so a renamed node breaks
 * it without a word from the types here. Things that a coin changes stand in pairs at one place,
 * the new one hidden. The same tree is photographed twice at the end, once nearly as it starts and
 * once as if the coins had been spent.
 */
import { Figure, Item, Level, Mask, Node, photo, pops, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow, thing } from 'art';
import { aotian } from '../cast';
import { Cover, SpeedLines } from '../cast/props';
import * as farm from './farm';
import * as people from './people';
import * as shots from './shots';
import * as things from './things';

/**
 * For art already drawn in stage coordinates, such as ground, fence and rescuers. Anything else
 * put here would land at the stage's origin.
 */
const whole = spot(0, 0);
/**
 * Shared by the standing and the seated woman, so that the coin changes her on the spot.
 */
const herFeet = spot(140, 1124);
/**
 * Crate, podium and the man himself, gloating or not, are all set from here. What he stands on is
 * made up by the small second offsets in the yard, such as 16 on the crate and 130 on the podium.
 */
const hisPlace = spot(632, 1272);
/**
 * Both eggs and the straw lie here. The straw comes after the hen in the yard, so it is drawn over
 * her.
 */
const nest = spot(384, 596);
/** Out of the dog's reach, and of all bubbles. */
const onTheRoof = spot(548, 250);
/**
 * The bowl on the roof and the one that is dragged use the same picture, so lifting it shows no
 * change.
 */
const bowl = { art: things.bowl, name: 'bowl' };
/**
 * Each house has its own television nodes, yet both use this one picture; the same holds for the
 * wide set.
 */
const oldSet = { art: things.oldSet, name: 'oldSet' };
const wideSet = { art: things.wideSet, name: 'wideSet' };
/**
 * Where the bun is once she sits. The caterpillar's parent is shifted so that its local point
 * (486, 62), which the script sets after her coin, falls exactly here. Before that it starts at
 * (476, 134), 72 higher, as she is still standing.
 */
const caterpillarAsSheSits = spot(140, 740);

interface WindowProps {
  /**
   * Goes into the node names, giving window1Close or tv2-1, which the script spells out in full.
   */
  house: 1 | 2;
  hole: string;
  shutter: string;
}

/**
 * The televisions sit inside the open half, so a closed shutter hides them with no further step.
 * The pushed shutter is the same picture moved 122 to the left, and the script opens a window by
 * hiding the closed half and showing the open one. Both houses carry a window, so the one bought
 * later is already in the right state.
 */
const Window = ({ house, hole, shutter }: WindowProps) => {
  // The two shutters differ in colour, so each house needs a picture name of its own.
  const picture = { art: shutter, name: `shutter${house}` };
  return (
    <Node name={`window${house}`} picture={hole}>
      <Node name={`window${house}Open`} hidden>
        <Node name={`tv${house}-1`} picture={oldSet} />
        <Node name={`tv${house}-2`} picture={wideSet} components={[pops()]} hidden />
        <Node name="pushed" at={[-122, 0]} picture={picture} />
      </Node>
      <Node name={`window${house}Close`} picture={picture} />
    </Node>
  );
};

/**
 * The 171 here cancels the -171 of scene1, so stage coordinates hold while the camera rests; at
 * scene1 x 0 the view shows 171 more on the left. Later nodes are drawn over earlier ones. The
 * zones for television, dog and egg start hidden and are shown by the script once window, bowl or
 * caterpillar has done its work. The ground's zone, 1310 by 750, lies under several smaller ones,
 * which is why its connector row comes after theirs. The pile holds eleven coins, one for each
 * row.
 */
const yard = (
  <Node name="yard" at={[171, 0]}>
    <Node name="land1" at={whole} picture={farm.wide(farm.mud, 0.7)} />
    <Node name="land2" at={whole} picture={scenery(farm.terrace, 0.6)} hidden />

    <Node name="aghast" at={whole} picture={people.aghast} hidden />
    <Node name="timenSpNode" at={whole}>
      <Figure name="timenSp" rig={people.ramming} animation="animation" />
    </Node>
    <Node name="wall1All" at={whole} picture={farm.wide(farm.oldFence, 1.1)} />
    <Node name="wall2All" at={whole} hidden>
      <Node name="door2Close" picture={farm.goldLeaf} />
      <Node name="newFence" picture={scenery(farm.newFence, 1.1)} />
      <Node name="door2Open" picture={farm.goldLeafOpen} hidden />
    </Node>

    <Node name="pennant" at={spot(372, 250)} picture={things.pole}>
      <Node name="jinqi1" picture={things.rag} components={[rocks(4, 1.3)]} />
      <Node name="jinqi2" picture={things.banner} components={[pops(), rocks(3, 1.3)]} hidden />
    </Node>
    <Node name="house" at={spot(636, 440)}>
      <Node name="house1" picture={farm.hovel}>
        <Window house={1} hole={farm.windowHole('#7A6044', '#4A3E4A')} shutter={farm.shutter('#6E8A7A', '#4A6256')} />
      </Node>
      <Node name="house2" picture={farm.villa} components={[pops()]} hidden>
        <Window house={2} hole={farm.windowHole('#FFFFFF', '#F2B88E')} shutter={farm.shutter(farm.poolBlue, '#1F8FB8')} />
      </Node>
    </Node>
    <Zone name="windowTouchNode" at={spot(630, 440)} size={[190, 150]} />

    <Node name="curl" at={spot(396, 656)} turn={-76} picture={people.curl} />
    <Node name="barrel" at={spot(384, 690)} picture={things.barrel} />
    <Node name="egg1" at={nest} picture={things.egg} />
    <Node name="egg2" at={nest} picture={things.jewelEgg} components={[pops()]} hidden />
    <Figure name="chicken" at={spot(384, 608)} rig={things.broody} animation="animation" />
    <Node name="straw" at={nest} picture={things.straw} />
    <Node name="chickenSpNode" at={spot(384, 584)} hidden>
      <Figure name="chickenSp" rig={things.fedHen} animation="animation" />
    </Node>

    <Node name="womanGuiSpNode" hidden>
      <Node name="paparazza" at={spot(366, 764)} picture={people.paparazza} components={[pops()]} />
      <Node name="flashlight" at={spot(246, 566)} picture={people.flashlight} components={[rocks(20, 0.1)]} />
    </Node>
    <Node name="tian1" at={spot(456, 830)} picture={things.patch} />
    <Node name="tian2" at={spot(450, 826)} picture={things.pool} components={[pops()]} hidden />
    <Node name="wan0" at={onTheRoof} picture={bowl} />

    <Node name="woman1" at={herFeet} picture={shadow(76)} flip>
      <Node name="woman1BadFaceAll">
        <Figure name="woman1BadFace" rig={people.muddy} animation="animation" />
        <Figure name="woman1Smile" rig={people.muddy} animation="glad" hidden />
      </Node>
      <Figure name="woman1GoodFaceAll" rig={people.muddy} animation="mortified" hidden />
    </Node>
    <Node name="woman2" at={herFeet} components={[pops()]} hidden>
      <Node name="beachChair" picture={things.beachChair} />
      <Figure name="woman2BadFaceAll" rig={people.lounging} animation="animation" flip />
      <Figure name="woman2Smile" rig={people.lounging} animation="glad" flip hidden />
      <Figure name="woman2GoodFaceAll" rig={people.lounging} animation="mortified" flip hidden />
    </Node>
    <Node name="phone1" at={spot(356, 1104)} picture={things.phoneOnFork} />
    <Node name="sheying" at={spot(380, 1110)} picture={things.filmCamera} components={[pops()]} hidden />

    <Node name="longaotianStand1" at={hisPlace} picture={things.crate} />
    <Node name="longaotianStand2" at={hisPlace} picture={things.podium} components={[pops()]} hidden />
    <Node name="longaotianStartAll" at={hisPlace}>
      <Figure name="longaotian1" at={[0, 16]} rig={people.broke} animation="animation" />
      <Figure name="longaotian2" at={[0, 130]} rig={people.disco} animation="animation" flip components={[pops()]} hidden />
    </Node>
    <Node name="longaotianFailAll" at={hisPlace} hidden>
      <Node name="gloats1" at={[0, 72]} picture={{ art: people.gloating(aotian.broke), density: 1 }} components={[rocks(5, 0.2)]} />
      <Node
        name="gloats2"
        at={[0, 130]}
        picture={{ art: people.gloating(aotian.disco), density: 1 }}
        flip
        components={[rocks(5, 0.2)]}
        hidden
      />
    </Node>

    <Node name="dog1" at={spot(206, 1296)} picture={shadow(76)}>
      <Figure name="dog1-1" rig={things.snarling} animation="animation" />
      <Node name="dog1-2" hidden>
        <Figure name="fedDog" rig={things.fedDog} animation="animation" />
        <Node name="emptyBowl" at={[-104, 34]} picture={things.emptyBowl} />
      </Node>
    </Node>
    <Node name="dog2" at={spot(200, 1296)} picture={things.dogFloor} components={[pops()]} hidden>
      <Figure name="dancingDog" rig={things.dancingDog} animation="animation" />
    </Node>
    <Node name="purse" at={spot(412, 1286)} picture={things.purse} />
    <Node name="rain" at={whole}>
      <Node name="drizzle">
        {[-330, -10, 310, 630].map((x) => (
          <Node name="drops" at={[x, x / 5]} picture={{ art: farm.drizzle, name: 'drops', density: 0.4 }} />
        ))}
      </Node>
    </Node>

    <Zone name="longaotianConnector" at={spot(628, 1110)} size={[240, 340]} />
    <Zone name="womanConnector" at={spot(140, 890)} size={[220, 430]} />
    <Zone name="jinqiConnector" at={spot(372, 334)} size={[136, 190]} />
    <Zone name="tvConnector" at={spot(636, 440)} size={[150, 130]} hidden />
    <Zone name="houseConnector" at={spot(630, 450)} size={[380, 380]} />
    <Zone name="tianConnector" at={spot(452, 816)} size={[310, 170]} />
    <Zone name="dogConnector" at={spot(206, 1220)} size={[190, 180]} hidden />
    <Zone name="chickenConnector" at={spot(384, 575)} size={[130, 240]} />
    <Zone name="eggConnector" at={spot(384, 595)} size={[130, 200]} hidden />
    <Zone name="phoneConnector" at={spot(356, 1006)} size={[130, 210]} />
    <Zone name="landConnector" at={spot(478, 1100)} size={[1310, 750]} />
    <Zone name="doorConnector" at={spot(240, 555)} size={[140, 330]} />
    <Zone name="fence" at={spot(0, 660)} size={[340, 130]} />

    <Item name="wanDrag" at={onTheRoof} picture={bowl} touch={[120, 110]} touchAt={[0, 16]} opacity={0} />
    {/* The caterpillar's places are counted from here. */}
    <Node name="onHerBun" at={[caterpillarAsSheSits[0] - 486, caterpillarAsSheSits[1] - 62]}>
      <Item name="chong" at={[476, 134]} size={[130, 100]}>
        <Figure name="caterpillar" rig={things.caterpillar} animation="animation" />
      </Item>
    </Node>
    <Stack name="moneyOneTouchNode" at={spot(412, 1176)} size={[170, 190]} piece={things.coin} count={11} rise={9} />
    <Node name="moneyNode" hidden>
      <Node name="note" picture={{ art: things.coin, name: 'moneyOneTouchNodePiece' }} />
    </Node>

    <Speaker name="womanSay" at={spot(150, 922)} figure="woman1BadFace" hangs />
    <Speaker name="curlSay" at={spot(420, 630)} />
    <Speaker name="manSay" at={spot(610, 990)} figure={['longaotian1', 'longaotian2']} />
  </Node>
);

/**
 * Takes the yard's place after the gate opens for a rescue, with the same shift of 171. Its groups
 * are hidden one by one and follow each other: first the chase with the two women looking on, then
 * the kneeling, then the carrying off. Showing a group has no effect while this parent is hidden,
 * so the script shows both in one swap. The bubble belongs to the parent and therefore outlives
 * the change of groups.
 */
const byThePool = (
  <Node name="texie" at={[171, 0]} hidden>
    <Node name="poolside" at={whole} picture={scenery(farm.poolside, 0.6)} />
    <Node name="swan" at={spot(600, 1256)} picture={thing('swan', { size: 130 })} components={[rocks(4, 1.2)]} />
    <Node name="womanGuiSpNode2" hidden>
      <Node name="behindHer" at={spot(246, 830)} picture={shadow(70)}>
        <Figure name="takingNotes" scale={0.86} rig={shots.takingNotes} animation="animation" />
      </Node>
      <Node name="inFront" at={spot(116, 1160)} picture={shadow(90)}>
        <Figure name="unamused" scale={0.86} rig={shots.onThePhone} animation="unamused" without={['phone', 'crushed']} />
      </Node>
    </Node>
    <Node name="zhuaSpNode" at={spot(560, 1130)} picture={shadow(190, 70)} hidden>
      <Figure name="holdingHim" at={[160, 0]} rig={shots.holdingHim} animation="animation" />
      <Figure name="fleeing" at={[-104, 44]} rig={shots.fleeing} animation="animation" flip />
    </Node>
    <Node name="guixia2SpNode" at={spot(430, 1110)} picture={shadow(120)} hidden>
      <Figure name="knitter" at={[216, 14]} rig={shots.knitter} animation="animation" />
      <Node name="yarn" at={[130, -30]} picture={shots.yarn} />
      <Figure name="kneeling" rig={shots.kneeling} animation="animation" flip />
      <Node name="stars" at={[0, 440]} picture={effect('stars')} components={[rocks(10, 0.3)]} />
    </Node>
    <Node name="tuozouSpNode" at={spot(640, 1110)} picture={{ art: shots.carriedOff, density: 0.7 }} hidden />
    <Speaker name="manEndSay" at={spot(480, 630)} leans="right" widest={360} />
  </Node>
);

/**
 * These stand outside scene1, so neither the pan nor the crash zoom moves them, and they cover it
 * because they come later. In the second one the mask cuts office and father to an ellipse, and
 * the rim follows to hide the cut edge. The woman starts without her crushed phone; the script
 * swaps it in for the whole one and shows the splinters at the same moment.
 */
const closeUps = (
  <>
    <Node name="tx2SpNode" hidden>
      <Cover name="bliss" tint="#FF9FC0" opacity={255} />
      <SpeedLines names={['bliss1', 'bliss2']} colour="#FFD2E0" />
      <Figure name="tx2Sp" at={spot(375, 1540)} scale={1.3} rig={shots.twoShot} />
    </Node>
    <Node name="tx3SpNode" hidden>
      <Node name="calm" at={whole} picture={{ ...scenery(farm.poolside, 0.6), name: 'poolside' }} />
      <Cover name="fury" tint="#A82048" opacity={255} hidden>
        <SpeedLines names={['fury1', 'fury2']} colour="#FF7A3C" />
      </Cover>
      <Mask name="inset" at={spot(548, 520)} size={[376, 376]} shape="ellipse">
        <Node name="office" picture={shots.office} />
        <Figure name="father" at={[10, -290]} rig={shots.founder} animation="animation" />
      </Mask>
      <Node name="rim" at={spot(548, 520)} picture={shots.inset} />
      <Figure name="eavesdropper" at={spot(650, 1186)} rig={shots.takingNotes} animation="animation" />
      <Figure name="tx3Sp" at={spot(190, 1540)} scale={1.4} rig={shots.onThePhone} animation="animation" without={['crushed']} />
      <Node name="splinters" at={spot(450, 870)} picture={shots.splinters} components={[pops()]} hidden />
      <Speaker name="womanEnd2Say" at={spot(200, 1000)} figure="tx3Sp" hangs widest={420} />
      <Speaker name="fatherEnd2Say" at={spot(540, 376)} figure="father" />
    </Node>
  </>
);

/**
 * The order is the depth: the sunshine lies over the gloomy backdrop but behind the yard, so a
 * change of weather never covers the ground. Its opacity starts at 0 and rises with each coin up
 * to the eighth. The name must match the one given to the level decorator in the script.
 */
const level = (
  <Level name="LevelRaver12_1207" place={scenery(farm.gloom, 0.4)} clock={false}>
    <Node name="sunshine" at={whole} picture={scenery(farm.sunshine, 0.5)} opacity={0} />
    <Node name="scene1" at={[-171, 0]}>
      {yard}
      {byThePool}
    </Node>
    {closeUps}
  </Level>
);
export default level;

/**
 * Shows the level nearly as it starts. Man and crate get the same shift, so he still stands on it
 * in the picture.
 */
export const cover = photo(level, {
  at: spot(375, 670),
  tall: 640,
  hide: ['moneyOneTouchNode'],
  moved: { longaotianStartAll: [130, 280], longaotianStand1: [130, 280] },
});

/**
 * Stems of the pairs whose names end in 1 and 2: land gives land1 to hide and land2 to show.
 * Television, phone and gate do not follow this pattern and are listed by hand below.
 */
const bought = ['land', 'jinqi', 'house', 'egg', 'tian', 'woman', 'longaotianStand', 'longaotian', 'dog'];
/**
 * Sets up by hand what the coins and the animals would have brought about, since no script runs
 * for it here. A new purchase or a renamed node must therefore be entered here as well as in the
 * connector rows. The old leaf and padlock are named by figure and part, as they belong to the
 * rescuers and not to the wall.
 */
export const end = photo(level, {
  at: spot(375, 664),
  tall: 688,
  hide: [
    ...bought.map((name) => `${name}1`),
    'wall1All',
    'door2Close',
    'phone1',
    'chicken',
    'chong',
    'wan0',
    'rain',
    'moneyOneTouchNode',
    'purse',
    'woman2BadFaceAll',
    'window2Close',
    'tv2-1',
    'timenSp.1-mt5',
    'timenSp.1-mut',
  ],
  show: [...bought.map((name) => `${name}2`), 'sunshine', 'wall2All', 'door2Open', 'sheying', 'woman2Smile', 'window2Open', 'tv2-2'],
  // Who stands in front steps back for the photo.
  moved: {
    dog2: [-250, 310],
    sheying: [470, 130],
    longaotianStand2: [30, 130],
    longaotianStartAll: [30, 130],
    woman2: [0, 90],
    timenSpNode: [-20, 0],
  },
});
