import { breathes, Figure, Item, Level, Node, photo, placeSize, pops, Speaker, Sprite, spot, Zone } from 'Script/Game/Level/scene';
import { effect, put, shadow } from 'art';
import * as people from './people';
import * as street from './street';
import * as things from './things';

const { stairs } = street;
const foot = spot(stairs.x, stairs.y);
const balcony = stairs.y - 10 * stairs.rise;
/** Her bubble stands on her head. */
const herHeight = 316;

const air = { art: things.air, name: 'air' };
const rack = { art: things.rack, name: 'rack' };
const dumbbell = { art: things.dumbbell, name: 'dumbbell' };

const level = (
  <Level name="LevelRaver41_4111" place={street.street}>
    <Node name="moon" at={spot(400, 470)} picture={street.moon} />
    <Node name="washingLine" at={spot(166, 250)} picture={street.washingLine} />
    <Node name="hangerNode" at={spot(300, 296)} picture={rack} />
    <Item name="hanger" at={spot(300, 296)} picture={rack} opacity={0} />
    <Item name="waterPipes" at={spot(92, 364)} picture={things.pipe} touch={[110, 250]} />
    <Node name="bayWindow" at={spot(630, 304)} picture={street.bayWindow} />
    <Node name="airNode" at={spot(620, 296)} picture={air} />
    <Item name="air" at={spot(620, 296)} picture={air} touch={[140, 110]} opacity={0} hidden />
    <Node name="#484-s-bg-3-3" at={spot(626, 304)} picture={street.curtain} />
    <Node name="home" at={spot(672, balcony)} picture={street.home} />
    <Figure name="cat" at={spot(680, balcony)} rig={people.cat} animation="animation" flip />

    <Item name="tree" at={spot(372, 650)} picture={things.tree} touch={[290, 500]} touchAt={[0, -20]} />
    <Node name="owl" at={spot(306, 476)} picture={things.owl} components={[breathes()]} />
    <Node name="plan" at={foot} picture={street.plan} />
    <Node name="doorway" at={spot(668, 1130)} picture={street.doorway + people.neighbour} />
    <Item name="door" at={spot(668, 1018)} picture={things.door} />
    <Item name="houseNum" at={spot(668, 846)} picture={things.houseNum} touch={[110, 96]} />
    <Item name="bicycle" at={spot(116, 1108)} picture={things.bicycle} />
    <Node name="shedRoof" at={foot} picture={street.shedRoof} />

    <Node name="articleAllNode" at={foot}>
      {Object.entries(things.pieces).map(([name, art]) => (
        <Node name={name.slice(1)} size={[stairs.run, stairs.rise]} hidden>
          <Node name={name} picture={art} components={[pops()]} />
        </Node>
      ))}
    </Node>

    <Node name="man" at={spot(446, 1310)} picture={shadow(110)}>
      <Node name="upright" components={[breathes(1.012)]}>
        <Node name="#gth" at={[-108, 254]} picture={people.fan} />
        <Node name="body" picture={people.manBody} />
        <Node name="manHead_0" picture={people.lookingAway} />
        <Node name="manHead_1" picture={people.lookingUp} hidden />
      </Node>
    </Node>
    <Node name="barbellNode" at={spot(556, 1052)} turn={-56} picture={dumbbell} />
    <Item name="barbell" at={spot(556, 1052)} turn={-56} picture={dumbbell} touch={[140, 100]} opacity={0} />
    <Figure name="crouching" at={spot(650, 1300)} rig={people.crouching} animation="animation" components={[pops()]} hidden />
    <Figure name="free" at={spot(480, 1290)} rig={people.free} animation="animation" components={[pops()]} hidden />
    <Item name="trashcan" at={spot(650, 1220)} picture={things.bin + things.peephole} />
    <Item name="dog" at={spot(280, 1222)} picture={things.dog}>
      <Node name="#go3" at={[68, 0]} picture={things.wag(0)} />
      <Node name="#go4" at={[68, 0]} picture={things.wag(18)} />
    </Item>
    <Item name="branch" at={spot(114, 1246)} picture={things.branch} touch={[180, 88]} />

    <Node name="branchNode" hidden>
      <Node name="#sz-1" picture={put(things.branchEnd, { x: 20, scale: 0.7 })} />
      <Node name="#sz-2" picture={put(things.branchTip, { x: 20, scale: 0.7 })} />
    </Node>
    <Speaker name="girlAll" at={spot(146, stairs.y - herHeight)} leans="left" widest={620} zIndex={0}>
      <Figure name="girlSpine" at={[0, -herHeight]} rig={people.girl} animation="animation_1" />
    </Speaker>
    <Node name="girlEndAll" at={spot(590, balcony)} hidden>
      <Figure name="atHome" rig={people.atHome} animation="animation" />
      <Node name="#tq" at={[-150, 330]} picture={people.sigh} scale={0} />
    </Node>
    <Figure name="following" at={spot(132, stairs.y)} rig={people.following} animation="animation" components={[pops()]} hidden />
    <Node name="puzzled" at={spot(556, 910)} picture={effect('question', { scale: 0.7 })} components={[pops()]} hidden />

    <Node name="blackImg" size={placeSize} picture={people.dark} components={[{ type: 'InputBlocker' }]} opacity={0} hidden>
      <Sprite name="grin" at={[0, -100]} picture={{ art: street.grin, density: 0.8 }} fill="vertical" fillStart={1} fillRange={1} />
    </Node>
    <Zone name="girlConnector" at={spot(335, 670)} size={[670, 660]} />
    <Speaker name="girlEndSay" at={spot(470, 400)} leans="left" widest={330} />
    <Speaker name="manAll" at={spot(375, 560)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 870), tall: 560 });

/** One way of many. */
const steps = Object.keys(things.pieces)
  .slice(0, 10)
  .map((name) => name.slice(1));
const used = ['girlAll', 'hangerNode', 'airNode', 'door', 'houseNum', 'waterPipes', 'tree', 'trashcan', 'barbellNode', 'bicycle', 'dog'];
export const end = photo(level, {
  at: spot(375, 531),
  tall: 688,
  hide: [...used, 'man', 'plan'],
  show: [...steps, 'girlEndAll', 'following', '#tq'],
  moved: Object.fromEntries(steps.map((name, i) => [name, [(i + 0.5) * stairs.run, (i + 1) * stairs.rise] as const])),
  plays: { cat: 'animation2' },
});
