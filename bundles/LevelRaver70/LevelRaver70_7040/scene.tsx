/*
 * Lays out the well as a tree of named nodes, which the level class then shows, hides and moves by
 * those names. Positions that belong together are derived from a few shared points, so that his
 * hand meets the rope and one picture can replace another without a jump. Things found later start
 * hidden, and things that fade in start at opacity 0. The same tree gives the two photos, one in
 * its opening state and one with the ending set up by hand.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect, seatOf } from 'art';
import { afloat } from './measures';
import * as people from './people';
import * as things from './things';
import * as well from './well';

/**
 * The point where his hand holds the rope. The hanging lengths, the drop zone on the rope and he
 * himself are all placed from here, so moving it moves them together.
 */
const [ropeX, ropeY] = [244, 486];
/**
 * Counts back from the hand to his feet. If his pose or size changes, handX and handY change with
 * it, and he shifts while the rope stays where it is.
 */
const man = spot(ropeX - people.handX, ropeY - people.handY);
/**
 * Shared by the girl and the steps. The steps pile up from this point while addStone lifts her by
 * the same height, so her feet stay on the topmost one.
 */
const feet = spot(412, 1268);
/**
 * His feet give the x, as in man, and 78 to the right of them is the ear. The height is fixed, so
 * a change of pose may need a new value here.
 */
const ear = spot(ropeX - people.handX + 78, 376);
/**
 * Both the resting gecko and the fleeing one stand here. The animation moves the front by 16 and
 * 56 upwards, to (166, 844), where shortGecko waits. The tail is drawn 68 lower, which is the 968
 * of tailDrag.
 */
const gecko = spot(150, 900);
/**
 * Snake, hidden shape, weeds and the invisible snakeDrag share this point, so waking and stunning
 * her exchange pictures without moving her.
 */
const weeds = spot(112, 1214);
/**
 * The packet, its empty form and the flying candy begin here. The flight ends at candyDrag, 110
 * higher.
 */
const sweets = spot(254, 1240);
const throne = spot(646, 1168);

// Pictures that several nodes show.
const brick = { art: things.brick, name: 'brick' };
const stone = { art: things.stone, name: 'stone' };
const silk = { art: things.silk, name: 'silk' };

/**
 * Nodes are listed from back to front, so the rim covers his lower half and the weeds cover the
 * foot of the snake. Nesting matters as well: the plait rises with girlNode, and hiding legState1
 * takes both faces along. The figure snakeSpine is shown from the start but empty, because she1
 * and st are left out and its other parts begin without a picture; wakeSnake fills it. The
 * invisible drag items lie over the picture that is seen, and the drop zones come late in the
 * list, above the pictures.
 */
const level = (
  <Level name="LevelRaver70_7040" place={scenery(well.sky, 0.4)} counter>
    <Node name="garden" at={spot(0, 0)} picture={scenery(well.garden)} />
    <Reach name="brokenRope" at={spot(262, 307)} touch={[110, 130]} touchAt={[0, -16]} picture={well.brokenRope} />
    <Node name="mouse" at={spot(686, 706)} picture={well.mouse} />
    <Node name="brickHole" at={spot(610, 880)} picture={well.brickHole} />

    {/* He stands behind the well. */}
    <Node name="behindWell" at={spot(375, 560)} size={[560, 380]} anchor={[0.5, 0]} components={[{ type: 'Mask' }]}>
      <Node name="onTheGround" at={[man[0], man[1] - spot(375, 560)[1]]}>
        <Figure name="manState2" rig={people.man} animation="idle" />
        <Figure name="straining" rig={people.straining} animation="animation" hidden />
      </Node>
    </Node>
    <Node name="rim" at={spot(375, 612)} picture={well.rim} />
    <Node name="ropeNode" at={spot(ropeX, ropeY + 6)} components={[rocks(1, 1.2)]}>
      {things.ropePieces.map(({ name, art }) => (
        <Node name={name} picture={art} components={[pops()]} hidden />
      ))}
    </Node>

    <Node name="salixLeafSpine" at={spot(100, 236)} picture={things.hangingWillow} components={[rocks(5, 1.1)]} />
    <Item name="salixLeafDrag" at={spot(100, 386)} touch={[120, 220]} picture={things.willow} opacity={0} />
    <Node name="#jgb2" at={ear} picture={things.earPick} />
    <Zone name="goldenCudgelTouchNode" at={ear} size={[100, 120]} />
    <Node name="#jgb" at={ear} scale={0.4} picture={things.cudgel} hidden />
    <Item name="goldenCudgelDrag" at={spot(140, 560)} touch={[88, 176]} picture={things.cudgel} hidden />

    <Node name="phoneNode" at={spot(664, 540)}>
      <Node name="phone" picture={things.phone} components={[rocks(2, 0.3)]} />
      <Node name="phoneSpine" picture={things.lyingPhone} components={[pops()]} hidden />
    </Node>
    <Zone name="phoneTouchNode" at={spot(660, 500)} size={[120, 190]} />
    <Node name="neZhaNode" at={spot(650, 420)} opacity={0} components={[rocks(4, 0.4)]} hidden>
      <Node name="hlin" picture={silk} />
      <Node name="dancer" at={[0, -124]} picture={people.dancer} />
    </Node>
    <Item name="ramieSilkDrag" at={spot(650, 420)} touch={[170, 210]} picture={silk} opacity={0} hidden />

    <Node name="geckoBreathe" at={gecko} picture={things.gecko} components={[breathes(1.04)]} />
    <Figure name="geckoSpine" at={gecko} rig={things.geckoFlees} hidden />
    <Node name="shortGecko" at={spot(166, 844)} turn={-30} picture={things.shortGecko} hidden />
    <Zone name="geckoTouchNode" at={spot(150, 920)} size={[124, 200]} />
    <Item name="tailDrag" at={spot(150, 968)} touch={[100, 104]} picture={things.tail} hidden />

    <Node name="frogsCorner" at={throne}>
      <Node name="raft">
        <Node name="armchair" picture={well.armchair} />
        <Figure name="frog" at={[0, 56]} rig={people.frog} animation="animation" />
        <Node name="robbedFrog" at={[0, 56]} picture={people.robbedFrog} components={[breathes(1.06)]} hidden />
        <Node name="crown" at={[2, 170]} picture={people.crown} />
      </Node>
    </Node>
    <Zone name="frogTouchNode" at={spot(650, 1046)} size={[140, 140]} />
    <Node name="coins" at={spot(375, 1250)} picture={well.coins} />
    <Node name="savings" at={spot(695, 1220)} picture={well.savings} />
    <Figure name="snakeSpine" at={weeds} rig={things.snake} animation="animation" without={['she1', 'st']} />
    <Node name="lurking" at={weeds} picture={things.lurking} components={[rocks(2, 0.4)]} />
    <Node name="weeds" at={weeds} picture={things.weeds} />
    <Zone name="weedTouchNode" at={spot(120, 1146)} size={[170, 160]} />
    <Item name="snakeDrag" at={weeds} touch={[160, 130]} touchAt={[0, 52]} picture={things.limpSnake} opacity={0} hidden />
    <Node name="#tang2" at={sweets} turn={6} picture={things.sweets} />
    <Node name="candyNode" at={sweets} picture={things.emptyPacket} hidden />
    <Zone name="candyTouchNode" at={spot(258, 1224)} size={[110, 130]} />
    <Node name="#ruant" at={sweets} scale={0.4} picture={things.candy} hidden />
    <Item name="candyDrag" at={spot(260, 1130)} touch={[96, 130]} picture={things.candy} hidden />

    <Node name="steppingStoneNode" at={feet}>
      <Node name="stone" picture={stone} components={[pops()]} hidden />
      <Node name="#3" picture={things.brick} components={[pops()]} hidden />
    </Node>
    <Item name="brickDrag" at={spot(600, 886)} turn={-6} touch={[124, 92]} picture={brick} />
    <Item name="stoneDrag" at={spot(590, 1256)} touch={[130, 88]} picture={stone} />
    <Node name="girlNode" at={feet}>
      <Item name="hairDrag" at={[92, 196]} touch={[88, 230]} picture={things.plait} />
      <Node name="legState1">
        <Figure name="faceState1" rig={people.girl} animation="pleading" />
        <Figure name="faceState2" rig={people.frightened} animation="animation" hidden />
      </Node>
      <Node name="legState2" picture={people.hanging} components={[rocks(2, 0.5)]} hidden />
    </Node>

    <Node name="flood" at={spot(0, 0)} picture={{ art: well.flood, density: 0.6 }} opacity={0} />
    <Figure name="manState1" at={spot(330, 1210)} turn={5} rig={people.exhausted} animation="animation" hidden />
    <Node name="deepFlood" at={spot(0, 0)} picture={{ art: well.deepFlood, density: 0.6 }} opacity={0} />
    <Node name="flotsam" at={spot(350, 1010)} picture={people.flotsam} components={[rocks(2, 0.9)]} hidden />
    <Node name="#ns3" at={spot(375, 540)} picture={people.takings} components={[pops()]} hidden>
      <Figure name="heiress" at={[0, -seatOf(people.heiress)]} rig={people.saved} animation="animation" />
      <Node name="glitter" at={[230, 230]} picture={effect('sparkles', { scale: 0.8 })} components={[breathes(1.2)]} />
    </Node>

    <Zone name="handConnector" at={spot(365, 420)} size={[350, 300]} />
    <Zone name="ropeNode1" at={spot(ropeX, ropeY)} size={[150, 200]} anchor={[0.5, 1]} />
    <Zone name="girlConnector" at={spot(412, 1030)} size={[220, 560]} />
    <Zone name="snakeConnector" at={spot(132, 1130)} size={[210, 230]} hidden />
    <Speaker name="manSay" at={spot(430, 510)} figure={['manState2', 'straining']} hangs leans="right" widest={410} />
    <Speaker name="girlSay" at={spot(440, 836)} figure="faceState1" leans="right" widest={400} />
    <Node name="bgMask" size={[1100, 1734]} blocks hidden />
  </Level>
);
export default level;

/**
 * Nothing is hidden, shown or moved, so this is the level as it stands before the first touch.
 */
export const cover = photo(level, { at: spot(375, 1040), tall: 500 });

/**
 * What play has used up or exchanged by the end. The photo starts from the opening state, so these
 * nodes would still be in it.
 */
const used = ['salixLeafSpine', '#jgb2', 'phoneNode', 'geckoBreathe', 'frog', 'brickDrag', 'lurking'];
/**
 * No game runs here, so the ending of allActionsDone is repeated by hand, and a change there has
 * to be made here too. The raft goes to (-96, 280), which is 20 further left and 90 higher than
 * afloat takes it in play; the water, the rope and he are raised as well.
 */
export const end = photo(level, {
  at: spot(375, 504),
  tall: 688,
  hide: [...used, 'girlNode', 'manState2'],
  show: ['manState1', '#ns3', 'deepFlood', 'flotsam', 'robbedFrog'],
  moved: { raft: [afloat[0] - 20, afloat[1] + 90], manState1: [0, 60], deepFlood: [0, 80], flotsam: [0, 110] },
});
