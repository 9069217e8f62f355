/*
 * Lays out the shack as one tree of named nodes, in which a worn thing and its fine successor
 * share a point and the successor starts out of sight. The art comes from the neighbouring
 * modules, drawn around its own origin; the tree gives it place, name and motion. Zones named
 * after the things mark where money can be dropped, and the solution builds their names from the
 * same words. Both photos are taken of this very tree, so moving or renaming a node touches the
 * game, the cover and the end picture at once.
 */
import { appears, breathes, Figure, Level, Node, photo, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as people from './people';
import * as shack from './shack';
import * as things from './things';

/**
 * Shared by the three nodes inside `glitter`, which differ only in place, flip and rocking speed.
 */
const sparkles = { art: things.sparkles, name: 'sparkles' };
/**
 * Both windows, the draught and the drop zone hang on this point, so they move together.
 */
const leftWindow = spot(126, 490);
/**
 * Seven nodes meet here, from the view outside to the zone that is tapped. `outConnector` covers
 * exactly the same area as `windowClickNode` and starts hidden, so the view cannot take a note
 * while the shutters are still to be opened.
 */
const gableWindow = spot(375, 366);
/**
 * Both women stand here. `herShadow` belongs to neither of them, so it stays on the floor when one
 * gives way to the other.
 */
const feet = spot(368, 1130);

/**
 * `spot` counts y downwards from the top, but the plain pairs of child nodes count it upwards: the
 * mole at -1240 sits 1240 below the top, in the hole of the rotten floor. Zones reach out from
 * their centres, so the wall spans y 230 to 900 and the floor 900 to 1334, meeting without a gap.
 * `bareWall` marks a point of the wall, 515 by 560, that no smaller zone covers; keep it clear
 * when zones grow.
 */
const level = (
  <Level name="LevelRaver31_3103" place={{ art: shack.autumn, density: 0.6, seen: [-175, -200, 1100, 620] }}>
    <Node name="#wall1" at={spot(0, 0)} picture={scenery(shack.tinWall, 1)} />
    <Node name="#wall2" at={spot(0, 0)} picture={scenery(shack.silkWall, 0.9)} hidden />
    <Node name="#land1" at={spot(0, 0)} picture={scenery(shack.rottenFloor, 0.8)}>
      <Node name="mole" at={[412, -1240]} picture={things.mole} components={[breathes(1.1, 0.9)]} />
    </Node>
    <Node name="#land2" at={spot(0, 0)} picture={scenery(shack.marbleFloor, 0.8)} hidden>
      <Node name="gentleman" at={[412, -1264]} picture={things.moleInTopHat} components={[breathes(1.05, 0.9)]} />
    </Node>
    <Node name="corners" at={spot(0, 0)} picture={scenery(shack.corners, 0.15)} />

    <Node name="out1" at={gableWindow} picture={shack.rubbishTip} />
    <Node name="out2" at={gableWindow} picture={shack.ownCastle} {...appears} />
    <Node name="gableFrame" at={gableWindow} picture={shack.gableFrame} />
    <Figure name="windowClose" at={gableWindow} rig={shack.shutters} />
    <Node name="windowOpen" at={gableWindow} picture={shack.openShutters} hidden />
    <Node name="#window1" at={leftWindow} picture={shack.brokenWindow} />
    <Node name="window2" at={leftWindow} picture={shack.soundWindow} {...appears} />
    <Node name="#photo1" at={spot(632, 438)} picture={shack.poster} components={[rocks(2, 0.5)]} />
    <Node name="#photo2" at={spot(632, 438)} picture={shack.portrait} {...appears} />
    <Node name="#door1" at={spot(656, 902)} picture={shack.brokenDoor} />
    <Node name="#door2" at={spot(656, 902)} picture={shack.grandDoor} {...appears} />
    <Node name="#cloth1" at={spot(204, 664)} picture={things.rags} components={[rocks(3, 0.6)]} />
    <Node name="#cloth2" at={spot(204, 664)} picture={things.ballGown} {...appears} />

    <Node name="closestool1" at={spot(82, 986)} picture={things.crackedToilet}>
      <Figure name="fountain" rig={things.fountain} animation="animation" />
    </Node>
    <Node name="closestool2" at={spot(82, 986)} picture={things.throne} {...appears} />
    <Node name="#broom" at={spot(530, 950)} picture={things.broom} />
    <Node name="man" at={spot(536, 984)} picture={shadow(56)} {...appears}>
      <Figure name="butler" rig={people.butler} animation="idle" />
    </Node>

    <Node name="herShadow" at={feet} picture={shadow(96)} />
    <Node name="#woman1" at={feet} picture={shadow(60)}>
      <Figure name="proud" rig={people.proud} animation="idle" />
    </Node>
    <Node name="#woman2" at={feet} picture={shadow(120)} {...appears}>
      <Figure name="rich" rig={people.rich} animation="idle" />
    </Node>
    <Figure name="windAnim1" at={leftWindow} rig={shack.draught} animation="animation" />

    <Node name="food1" at={spot(632, 1122)} picture={things.bun}>
      <Node name="fly" at={[0, 120]} picture={things.fly} components={[rocks(24, 0.5)]} />
    </Node>
    <Node name="#food2" at={spot(632, 1122)} picture={things.banquet} {...appears} />
    <Node name="#bathtub1" at={spot(166, 1262)} picture={things.rustyTub} />
    <Node name="#bathtub2" at={spot(166, 1262)} picture={things.foamBath} {...appears} />
    <Node name="glitter" at={spot(368, 760)} {...appears}>
      <Node name="left" at={[-150, 170]} picture={sparkles} components={[rocks(9, 0.6)]} />
      <Node name="right" at={[250, 40]} picture={sparkles} flip components={[rocks(9, 0.8)]} />
      <Node name="below" at={[130, -330]} picture={sparkles} components={[rocks(9, 0.7)]} />
    </Node>

    <Zone name="bathtubConnector" at={spot(162, 1172)} size={[290, 190]} />
    <Zone name="womanConnector" at={spot(372, 850)} size={[200, 560]} />
    <Zone name="photoConnector" at={spot(632, 438)} size={[160, 180]} />
    <Zone name="closestoolConnector" at={spot(78, 830)} size={[136, 330]} />
    <Zone name="broomConnector" at={spot(530, 806)} size={[106, 310]} />
    <Zone name="windowConnector" at={leftWindow} size={[200, 210]} />
    <Zone name="clothConnector" at={spot(208, 756)} size={[126, 210]} />
    <Zone name="foodConnector" at={spot(632, 1030)} size={[180, 190]} />
    <Zone name="doorConnector" at={spot(660, 724)} size={[170, 364]} />
    <Zone name="outConnector" at={gableWindow} size={[240, 220]} hidden />
    <Zone name="wallConnector" at={spot(375, 565)} size={[750, 670]} />
    <Zone name="landConnector" at={spot(375, 1117)} size={[750, 434]} />
    <Zone name="windowClickNode" at={gableWindow} size={[240, 220]} />
    <Node name="bareWall" at={spot(515, 560)} />

    <Stack name="moneyOneTouchNode" at={spot(612, 1216)} piece={things.bankNote} count={12} rise={6} />
    <Speaker name="woman" at={spot(368, 590)} />
    <Speaker name="richSay" at={spot(282, 592)} leans="left" />
  </Level>
);
export default level;

/**
 * Nothing is hidden or shown for it, so the cover has the shack as the level starts.
 */
export const cover = photo(level, { at: spot(375, 760), tall: 480 });

/**
 * These are plain strings that must match the node names above. Hiding a parent takes its children
 * along: the mole goes with `#land1`, the fountain with `closestool1`.
 */
const broken = ['#wall1', '#land1', 'out1', 'windowClose', '#window1', '#photo1', '#door1', '#cloth1', 'closestool1', '#broom', '#woman1'];
/**
 * Runs in step with `broken`, entry for entry: `#wall2` follows `#wall1`, and `man` takes the
 * place of `#broom`. Add to both lists or the end picture shows two versions at once, or none.
 */
const mended = ['#wall2', '#land2', 'out2', 'windowOpen', 'window2', '#photo2', '#door2', '#cloth2', 'closestool2', 'man', '#woman2'];
/**
 * Food and bathtub are in neither list and are swapped here by hand. The draught and the pile of
 * money go without a successor.
 */
export const end = photo(level, {
  at: spot(375, 604),
  tall: 690,
  hide: [...broken, 'windAnim1', 'food1', '#bathtub1', 'moneyOneTouchNode'],
  show: [...mended, '#food2', '#bathtub2', 'glitter'],
  plays: { rich: 'thrilled' },
});
