/*
 * Builds the level as a tree of named nodes and takes two pictures from it. The names bind it to
 * the rest: the connector tables show and hide nodes by them, and the level class moves and
 * animates them. What rides on the sled hangs under `car`, so one glide carries it all, while
 * backdrops, things to drag and drop zones stand beside it. Later stages such as the night and the
 * flyers are already in the tree, hidden until a row or an animation shows them.
 */
import {
  appears,
  Backdrop,
  Figure,
  Item,
  Level,
  Meter,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Stack,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { put, shadow } from 'art';
import * as riders from './riders';
import * as sled from './sled';
import * as wood from './wood';

/**
 * `spot` counts y downwards on the screen, whereas a child counts upwards from its parent. So
 * `connector11_2`, at 182, 216 inside `herPlace` at 150, 890, has its middle at 332, 674, which is
 * also where `connector10_2` lies: before she runs, book and radish are dropped on the same seat.
 */
const corner = spot(0, 0);
/** The middle of the sled: what it carries is counted from here. */
const car = spot(340, 800);
/**
 * Sun, moon, near moon and the drop zone `connector8` share this point, so the moon takes the
 * sun's place exactly.
 */
const sun = spot(634, 430);
/**
 * Counted from `car` with y upwards, so the animals stand at 636, 888 on the screen. Small dog,
 * big dog and wolf share the place and replace each other.
 */
const team = [296, -88] as const;
/**
 * Used by two zones at once: `connector4` takes time and `connector6` the rod, and what is dropped
 * decides between them.
 */
const onTheDog = { at: spot(650, 780), size: [220, 270] } as const;
/**
 * Shared by the strips for day and night, so that an exchange during the ride keeps the length.
 */
const strip = { width: wood.stripWidth, density: 0.7 };

const fart = { art: sled.fart, name: 'fart' };
/**
 * `tall` sets both the mast and the height of the ring, so the ring stays on its tip. Ring and
 * blade must each remain the first child: `initAnimation` picks the blade by position.
 */
const fan = (name: string, x: number, tall: number) => (
  <Node name={name} at={[x, 0]} picture={sled.mast(tall)} {...appears}>
    <Node name="ring" at={[0, tall]} picture={{ art: sled.fanRing, name: 'fanRing' }}>
      <Node name="blade" picture={{ art: sled.fanBlade, name: 'fanBlade' }} />
    </Node>
  </Node>
);

const speedometer = [
  <Meter mark="flame" say="ui.LevelRaver21_2124.text1" width={172} />,
  <Words name="unitLabel" text="km/h" size={[90, 30]} edges={{ left: 330, top: 194 }} />,
];

/**
 * A node renamed here has to be renamed in the tables and the level class as well. Each stack
 * holds three pieces, matching the three rows for money and the three for time. `bearTouch` covers
 * the bear while he is locked: his anchor of -0.15 puts the middle of his 340 high box 0.65 times
 * 340, or 221, above 728, which gives the zone's 507.
 */
const level = (
  <Level name="LevelRaver21_2124" front={speedometer}>
    <Node name="#m1-2" at={corner} picture={scenery(wood.sunset, 0.4)} />
    <Node name="#m2-2" at={corner} picture={scenery(wood.night, 0.7)} hidden />
    <Node name="nearMoon" at={sun} scale={0.28} picture={{ art: wood.moon(3.6), density: 1 }} hidden />
    <Backdrop name="mountain" art={wood.dayHills} {...strip} />
    <Backdrop name="mountain2" art={wood.nightHills} {...strip} hidden />
    <Node name="#m1-5" at={sun} picture={wood.sun} />
    <Node name="#m2-3" at={sun} picture={wood.moon(1)} {...appears} />
    <Backdrop name="road1" art={wood.snowRoad} {...strip} />
    <Backdrop name="road2" art={wood.iceRoad} {...strip} hidden />
    <Node name="moonlight" at={corner} picture={scenery(wood.moonlight, 0.3)} hidden />
    <Node name="streaks" at={corner} picture={scenery(wood.streaks, 0.5)} components={[rocks(0.4, 0.06)]} hidden />

    <Item name="bear" at={spot(154, 728)} size={[240, 340]} anchor={[0.5, -0.15]} locked>
      <Node name="bearShadow" picture={shadow(110)} />
      <Figure name="diner" rig={riders.diner} animation="run" />
    </Item>
    <Zone name="bearTouch" at={spot(154, 507)} size={[240, 340]} />

    <Node name="car" at={car}>
      <Node name="sledShadow" picture={sled.sledShadow} />
      <Node name="sled">
        <Reach name="#o1" at={[70, 0]} picture={sled.umbrella} touch={[270, 130]} touchAt={[0, 330]} components={[rocks(1.5, 0.3)]} />
        {fan('fan1', 4, 316)}
        {fan('fan2', 126, 340)}
        <Node name="rope" at={[180, -26]} picture={sled.rope} />
        <Node name="#o6" at={[176, 10]} picture={sled.fixedRod} {...appears}>
          <Node name="#a2" at={[180, 240]} picture={sled.meat} />
        </Node>
        <Node name="#r1" at={[4, 0]} picture={shadow(40)}>
          <Figure name="granny" rig={riders.granny} animation="idle" />
        </Node>
        <Node name="#r2" at={[122, 0]} picture={shadow(40)}>
          <Figure name="grandpa" rig={riders.grandpa} animation="idle" />
        </Node>
        <Figure name="wolfAboard" at={[-140, -10]} rig={riders.wolfAboard} animation="dance" {...appears} />
        <Node name="flyers" hidden>
          <Figure name="flyingGranny" at={[-4, 0]} rig={riders.flyingGranny} animation="idle" />
          <Figure name="flyingGrandpa" at={[116, 0]} rig={riders.flyingGrandpa} animation="idle" />
        </Node>
        <Node name="oldRunners" picture={sled.oldRunners} />
        <Node name="#o3-3" at={[-230, -92]} picture={sled.spray} components={[rocks(6, 0.1)]} hidden />
        <Node name="#o6-2(1)" picture={sled.blades} {...appears}>
          <Node name="#o6-2" at={[200, -80]} picture={sled.glint} />
        </Node>
        <Node name="#o3" picture={sled.crate} />
        <Node name="#o6(1)" picture={sled.racer} {...appears} />
      </Node>
      <Figure name="dogs" at={team} rig={riders.puppy} animation="run" />
      <Figure name="dogm" at={team} rig={riders.dog} animation="run" hidden />
      <Figure name="dogl" at={team} rig={riders.wolf} animation="run" hidden />
      <Figure name="bearEnd" at={[376, -92]} rig={riders.draughtBear} animation="run" {...appears} />
    </Node>
    <Item name="rod" at={spot(606, 1004)} picture={sled.rod} />
    <Figure name="fox" at={spot(570, 1166)} rig={riders.fox} without={['hat']} animation="run" />
    {/* Each of the two has a cloud and a place to be fed, which follow from the seat to the road. */}
    <Node name="herPlace" at={spot(150, 890)}>
      <Node name="maFart" at={[90, 150]} hidden>
        <Node name="cloud" at={[70, -50]} picture={fart} />
      </Node>
      <Zone name="connector11_2" at={[182, 216]} size={[140, 290]} />
    </Node>
    <Figure name="nainaipao" at={spot(290, 1180)} rig={riders.runningGranny} animation="run" {...appears} />
    <Node name="hisPlace" at={spot(450, 880)}>
      <Node name="paFart" at={[-66, 130]} hidden>
        <Node name="cloud" at={[40, -30]} picture={fart} />
      </Node>
      <Zone name="connector11_1" at={[22, 206]} size={[140, 290]} />
    </Node>
    <Figure name="yeyepao" at={spot(486, 1180)} rig={riders.runningGrandpa} animation="run" {...appears} />
    <Node name="vacancy" at={spot(596, 690)} picture={sled.vacancy} components={[pops(), rocks(8, 0.3)]} hidden />

    <Item name="rocket" at={spot(112, 1018)} turn={10} picture={sled.rocket}>
      <Node name="#o7" at={[-78, 0]} picture={sled.flame} hidden />
    </Item>
    <Figure name="tortoise" at={spot(126, 1140)} rig={riders.tortoise} without={['hat']} animation="run" />
    <Node name="hats" hidden>
      <Node name="beanie" at={spot(256, 620)} picture={put(riders.beanie, { scale: 0.55 })} />
      <Node name="furHat" at={spot(366, 630)} picture={put(riders.flapHat, { scale: 0.55 })} />
    </Node>
    <Node name="luggage" at={car}>
      <Item name="book" at={[-186, 46]} picture={sled.book} touch={[88, 110]} />
      <Item name="radish" at={[-104, 50]} picture={sled.radish} touch={[88, 130]} />
    </Node>

    <Zone name="connector2" at={spot(325, 735)} size={[440, 230]} />
    {/* Once the sledge itself is new, money on it is meant for the runners. */}
    <Zone name="connector3" at={spot(325, 855)} size={[470, 170]} />
    <Zone name="connector4" {...onTheDog} />
    <Zone name="connector5" at={spot(410, 500)} size={[280, 220]} />
    <Zone name="connector8" at={sun} size={[210, 210]} hidden />
    <Zone name="connector1" at={spot(375, 1040)} size={[1100, 280]} />
    <Zone name="tortoiseStall" at={spot(130, 1070)} size={[250, 190]} />
    <Zone name="foxStall" at={spot(590, 1050)} size={[270, 230]} />
    <Zone name="connector7" at={spot(325, 810)} size={[470, 240]} />
    <Zone name="connector6" {...onTheDog} />
    <Zone name="connector10_1" at={spot(472, 674)} size={[140, 290]} />
    <Zone name="connector10_2" at={spot(332, 674)} size={[140, 290]} />
    <Zone name="connector12" at={spot(690, 760)} size={[340, 400]} />

    <Words name="moneyOneTouchNodeName" say="level2124.addedMoney" at={spot(280, 1300)} size={[160, 36]} fontSize={30} />
    <Words name="moneyTwoTouchNodeName" say="level2124.addedTime" at={spot(470, 1300)} size={[160, 36]} fontSize={30} />
    <Stack name="moneyOneTouchNode" at={spot(280, 1230)} size={[170, 100]} piece={sled.bankNote} count={3} rise={9} />
    <Stack name="moneyTwoTouchNode" at={spot(470, 1230)} size={[170, 100]} piece={sled.timeNote} count={3} rise={9} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 630), tall: 620 });

const byDay = ['#m1-2', '#m1-5', 'mountain', 'road1'];
/**
 * `luggage` takes the book and the radish with it. Tortoise and fox stay out of this picture,
 * though the take-off brings them back.
 */
const gone = ['bear', '#o1', '#r1', '#r2', 'oldRunners', '#o3', 'dogs', 'rod', 'luggage', 'sledShadow', 'tortoise', 'fox'];
/**
 * `road2` and `moonlight` aren't listed, as `takeOff` sinks both by 340 together with the hills.
 */
const atNight = ['#m2-2', 'nearMoon', 'mountain2', 'streaks'];
const fitted = ['fan1', 'fan2', '#o6', '#o3-3', '#o6-2(1)', '#o6(1)', '#o7', 'wolfAboard', 'flyers', 'bearEnd', 'paFart', 'maFart'];
/**
 * The picture is made from the tree as written, so places that the level reaches by moving are
 * given again here. The rocket and both clouds get their own moves because only the level class
 * hangs them under the car. `nearMoon` goes from 634, 430 by -259 and -190 to 375, 620, the very
 * point the picture is aimed at.
 */
export const end = photo(level, {
  at: spot(375, 620),
  tall: 690,
  hide: [...byDay, ...gone],
  show: [...atNight, ...fitted],
  moved: { car: [-60, 30], rocket: [99, 142], nearMoon: [-259, -190], mountain2: [0, -300], paFart: [-390, -20], maFart: [-250, -100] },
  scaled: { '#o6': [1.6, 1.45], nearMoon: [1, 1] },
  turned: { car: 10 },
});
