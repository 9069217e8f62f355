import { breathes, Figure, Item, Layout, Level, Node, photo, placeSize, pops, Speaker, Sprite, spot, Zone } from 'Script/Game/Level/scene';
import { animalRig, effect, put, shadow } from 'art';
import * as people from './people';
import * as street from './street';
import * as things from './things';

/** The height at which she walks, where the gap begins, and how much of it each piece fills. */
const [way, gap, pitch] = [734, 150, 46];
/** Her bubble stands on her head, and must stay below the washing and the window. */
const herHeight = 250;

const air = { art: things.air, name: 'air' };
const rack = { art: things.rack, name: 'rack' };
const dumbbell = { art: things.dumbbell, name: 'dumbbell' };

const level = (
  <Level name="LevelRaver41_4111" place={street.street}>
    <Node name="ledge" at={spot(gap, way)} picture={street.ledge} />
    <Node name="home" at={spot(686, way)} picture={street.home} />
    <Figure name="cat" at={spot(688, way)} rig={people.cat} animation="animation" flip />

    <Node name="washingLine" at={spot(150, 240)} picture={street.washingLine} />
    <Node name="hangerNode" at={spot(396, 286)} picture={rack} />
    <Item name="hanger" at={spot(396, 286)} picture={rack} opacity={0} />
    <Node name="bayWindow" at={spot(610, 312)} picture={street.bayWindow} />
    <Node name="airNode" at={spot(604, 300)} picture={air} />
    <Item name="air" at={spot(604, 300)} picture={air} touch={[140, 110]} opacity={0} hidden />
    <Node name="#484-s-bg-3-3" at={spot(610, 312)} picture={street.curtain} />

    <Node name="doorway" at={spot(88, 1070)} picture={street.doorway + people.neighbour} />
    <Item name="door" at={spot(88, 958)} picture={things.door} />
    <Item name="houseNum" at={spot(672, 822)} picture={things.houseNum} touch={[110, 96]} />
    <Item name="waterPipes" at={spot(666, 970)} picture={things.pipe} touch={[100, 200]} />
    <Node name="victim" at={spot(80, 1284)} picture={people.victim} />
    <Item name="tree" at={spot(232, 1010)} picture={things.tree} />
    <Item name="trashcan" at={spot(668, 1134)} picture={things.bin} />
    <Node name="rat" at={spot(664, 1190)} components={[pops()]} hidden>
      <Figure
        name="homeless"
        rig={animalRig('mouse', { face: 'angry', names: { animation: 'angry' }, scale: 0.6 })}
        animation="animation"
        flip
      />
    </Node>

    <Node name="man" at={spot(450, 1300)} picture={shadow(100)}>
      <Node name="upright" components={[breathes(1.012)]}>
        <Node name="#gth" at={[-93, 219]} picture={people.fan} />
        <Node name="body" picture={people.manBody} />
        <Node name="manHead_0" picture={people.lookingAway} />
        <Node name="manHead_1" picture={people.lookingUp} hidden />
        <Node name="manHead_2" picture={people.inTears} hidden />
      </Node>
    </Node>
    <Node name="barbellNode" at={spot(546, 1078)} turn={-20} picture={dumbbell} />
    <Item name="barbell" at={spot(546, 1078)} turn={-20} picture={dumbbell} touch={[140, 100]} opacity={0} />
    <Item name="branch" at={spot(112, 1108)} picture={things.branch} touch={[180, 88]} />
    <Item name="bicycle" at={spot(266, 1226)} picture={things.bicycle} />
    <Item name="dog" at={spot(606, 1240)} picture={things.dog('happy')}>
      <Node name="#go3" at={[68, 20]} picture={things.wag(0)} />
      <Node name="#go4" at={[68, 20]} picture={things.wag(18)} />
    </Item>

    {/* The pieces close up from the left, in their drawing order: she never steps on air. */}
    <Layout name="articleAllNode" at={spot(gap, way)} size={[pitch * 10, 20]} anchor={[0, 0.5]} direction="row">
      {Object.entries(things.pieces).map(([name, art]) => (
        <Node name={name.slice(1)} size={[pitch, 20]} hidden>
          <Node name={name} picture={art} components={[pops()]} />
        </Node>
      ))}
    </Layout>
    <Node name="branchNode" hidden>
      <Node name="#sz-1" picture={put(things.branchEnd, { x: 20, scale: 0.7 })} />
      <Node name="#sz-2" picture={put(things.branchTip, { x: 20, scale: 0.7 })} />
    </Node>
    <Speaker name="girlAll" at={spot(100, way - herHeight)} zIndex={0}>
      <Figure name="girlSpine" at={[0, -herHeight]} rig={people.girl} animation="animation_1" />
    </Speaker>
    <Node name="girlEndAll" at={spot(590, way)} components={[pops()]} hidden>
      <Node name="parlour" picture={people.parlour} components={[breathes(1.012)]} />
      <Node name="#tq" at={[-150, 190]} picture={people.sigh} scale={0} />
    </Node>
    <Node name="puzzled" at={spot(530, 950)} picture={effect('question', { scale: 0.7 })} components={[pops()]} hidden />

    <Node name="blackImg" size={placeSize} picture={people.dark} opacity={0} hidden>
      <Sprite name="grin" at={[0, -100]} picture={{ art: street.grin, density: 0.8 }} fill="horizontal" fillStart={1} fillRange={1} />
    </Node>
    <Zone name="girlConnector" at={spot(310, 640)} size={[620, 400]} />
    <Speaker name="girlEndSay" at={spot(440, 490)} leans="left" />
    <Speaker name="manAll" at={spot(375, 560)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 810), tall: 688 });

/** One way of many. */
const laid = Object.values(things.pieces)
  .slice(0, 10)
  .map((art, i) => put(art, { x: gap + (i + 0.5) * pitch - 375, y: way - 667 }));
const used = ['girlAll', 'hangerNode', 'airNode', 'door', 'houseNum', 'waterPipes', 'tree', 'trashcan', 'barbellNode', 'bicycle', 'dog'];
const atHome = photo(level, { hide: [...used, 'manHead_0'], show: ['girlEndAll', 'manHead_2', '#tq'] });
export const end = { art: `<g transform="translate(-375 -667)">${atHome}</g>${laid.join('')}`, cut: [0, 84, 688] as const };
