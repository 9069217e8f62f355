/*
 * Lays out the level as one tree of named nodes and takes two photos of it, one for the start and
 * one for the end. The level class finds drag items, joints, spots and zones by these names, so a
 * renamed node has to be renamed there as well. Parasol, hot dog and hat are drawn as part of
 * their owners, and their drag items lie over them at opacity 0. Jointed neck, whole neck, lump
 * and head share the node 'column' and therefore sway together.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { bold, effect, shadow } from 'art';
import * as giraffe from './giraffe';
import { joint, spotIn } from './joint';
import * as safari from './safari';
import * as things from './things';

/**
 * Both the lady and the parasol's drag item are placed from here, so they move together.
 */
const ladyAt = spot(676, 905);
/**
 * The girl, her hot dog and the node 'shadows' hang on this point. The second shadow lies 152
 * right and 18 down, which is under the boy at 660, 1280; if one child moves alone, that offset
 * must change.
 */
const girlAt = spot(508, 1262);
/**
 * One named picture serves two nodes here. The hollow does the same for stone and stump, and the
 * sinew for all the joints.
 */
const sparkles = { art: effect('sparkles', { scale: 0.7 }), name: 'sparkles' };
const hollow = { art: safari.hollow, name: 'hollow' };
const sinew = { art: giraffe.sinew, name: 'sinew' };

/**
 * The column's foot comes to 240, 912: the giraffe's 178, 1140 plus 62 right and 228 up. The head
 * starts there and ends 520 higher, at 392, within reach of the apple. Joints and spots are both
 * made from the keys of things.joints, so a new thing there gets its nodes without a change here,
 * but it still needs a drag item and an entry in actionConfig. spotIn(i) is a first setting, which
 * act replaces with the order of play.
 */
const level = (
  <Level name="LevelRaver70_7033" place={safari.savannah} counter>
    <Node name="#pg" at={spot(366, 312)} picture={things.apple} components={[rocks(4, 1.2)]} />
    <Item name="cloudDrag" at={spot(104, 440)} touch={[140, 100]} picture={things.cloud} />
    <Node name="hook" at={spot(488, 412)} picture={safari.lampHook} />
    <Item name="lampDrag" at={spot(488, 474)} touch={[104, 130]} picture={things.lamp} />
    <Item name="nestDrag" at={spot(636, 354)} touch={[130, 110]} picture={things.nest} hidden />
    <Node name="#shuye" at={spot(636, 336)} picture={things.leaves} components={[rocks(2.5, 0.5)]} />
    <Zone name="leafTouchNode" at={spot(640, 338)} size={[170, 130]} />
    <Node name="tuft" at={spot(92, 818)} picture={safari.tuft} />
    <Item name="flowerDrag" at={spot(92, 748)} touch={[104, 140]} picture={things.flower} />

    <Figure name="man" at={spot(486, 925)} rig={safari.man} animation="idle" />
    <Figure name="lady" at={ladyAt} rig={safari.lady} animation="idle" />
    <Node name="jeep" at={spot(596, 966)} picture={safari.jeep} />
    <Item
      name="umbrellaDrag"
      at={safari.leftHandOf(safari.lady, ladyAt)}
      touch={[190, 220]}
      touchAt={[36, 96]}
      picture={things.parasol}
      opacity={0}
    />

    <Node name="giraffeNode" at={spot(178, 1140)}>
      <Node name="breathe" components={[breathes(1.008)]}>
        <Node name="body" picture={giraffe.body} />
        <Node name="column" at={[62, 228]} components={[rocks(1.2, 1.3)]}>
          <Node name="neck">
            {Object.entries(things.joints).map(([stem, art]) => (
              <Node name={`${stem}Joint`} picture={sinew} components={[pops()]} hidden>
                <Node name={`${stem}InNeck`} picture={{ art, name: `${stem}InNeck` }} />
              </Node>
            ))}
          </Node>
          <Node name="#bzi" picture={giraffe.wholeNeck} hidden>
            {Object.entries(things.joints).map(([stem, art], i) => (
              <Node name={`${stem}Spot`} at={spotIn(i)} turn={i % 2 ? 10 : -10} scale={0.74} picture={{ art, name: `${stem}InNeck` }} />
            ))}
          </Node>
          <Node name="lump" at={[43, 470]} picture={giraffe.lump} components={[pops()]} hidden />
          <Node name="bowTie" picture={giraffe.bowTie} />
          <Node name="to">
            <Figure name="head" rig={giraffe.head} animation="longing" />
          </Node>
        </Node>
      </Node>
    </Node>
    <Node name="sparkles" at={spot(240, 600)} hidden>
      <Node name="left" at={[-140, 90]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[170, 90]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
    </Node>

    <Node name="shadows" at={girlAt} picture={shadow(60) + shadow(60, 152, 18)} />
    <Figure name="girl" at={girlAt} rig={safari.girl} animation="idle" />
    <Figure name="boy" at={spot(660, 1280)} rig={safari.boy} animation="idle" />
    <Item name="hatDrag" at={spot(658, 1056)} touch={[150, 100]} touchAt={[0, 10]} picture={bold(things.hat, 0.64)} opacity={0} />
    <Item
      name="hotDogDrag"
      at={safari.leftHandOf(safari.girl, girlAt)}
      touch={[104, 116]}
      touchAt={[0, 24]}
      picture={things.hotDog}
      opacity={0}
    />
    <Node name="underStone" at={spot(102, 1228)} picture={hollow} />
    <Node name="underStump" at={spot(366, 1232)} picture={hollow} />
    <Item name="stoneDrag" at={spot(102, 1196)} touch={[124, 96]} picture={things.stone} />
    <Item name="spilingDrag" at={spot(366, 1196)} touch={[120, 100]} picture={things.stump} />
    <Node name="bag" turn={-7} at={spot(236, 1240)} picture={things.bag} />
    <Zone name="bagTouchNode" at={spot(236, 1226)} size={[136, 144]} />
    <Node name="bagOpenNode" turn={-7} at={spot(236, 1240)} picture={things.openBag} hidden />
    <Item name="thermalMugDrag" at={spot(246, 1160)} touch={[96, 124]} picture={things.flask} hidden />

    {/* From its hooves to well above its head, which rises faster than the zone grows. */}
    <Zone name="neckConnector" at={spot(216, 1140)} size={[340, 630]} anchor={[0.5, 0]} />
    <Speaker name="manSay" at={spot(490, 770)} figure="man" hangs leans="right" widest={340} />
    <Speaker name="ladySay" at={spot(670, 770)} figure="lady" hangs widest={390} />
    <Speaker name="girlSay" at={spot(508, 992)} figure="girl" leans="right" widest={390} />
    <Speaker name="boySay" at={spot(660, 1000)} figure="boy" widest={390} />
  </Level>
);
export default level;

/**
 * Shows the heights from 468 to 1156, with the giraffe still short of a neck. What is hidden would
 * be cut by the edges of that frame.
 */
export const cover = photo(level, { at: spot(375, 812), tall: 688, hide: ['girl', 'boy', 'cloudDrag', 'lampDrag', 'bag'] });

/**
 * What a finished game has taken off the stage: the drag items, the apple, the leaves, the closed
 * bag and the things in the figures' slots. A new still in actionConfig needs its slot added here.
 */
const used = [
  ...Object.keys(things.joints).map((stem) => `${stem}Drag`),
  '#pg',
  '#shuye',
  'bag',
  'girl.hotDog',
  'lady.parasol',
  'boy.#mzi2',
];
/**
 * No game has been played for this photo, so it sets by hand what act, uncover and bite leave
 * behind: the whole neck, the open bag and the head raised by 520. The spots keep the order of
 * things.joints. The frame runs from 147 to 835.
 */
export const end = photo(level, {
  at: spot(375, 491),
  tall: 688,
  hide: used,
  show: ['#bzi', 'lump', 'sparkles', 'bagOpenNode'],
  moved: { to: [0, joint * 10] },
  plays: { head: 'chew', man: 'cheer', lady: 'cheer' },
});
