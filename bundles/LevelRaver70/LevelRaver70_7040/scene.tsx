import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import * as people from './people';
import * as things from './things';
import * as well from './well';

const [ropeX, ropeY] = [306, 440];
const man = spot(ropeX - people.handX, ropeY - people.handY);
const feet = spot(452, 1252);
const ear = spot(ropeX - people.handX + 66, 348);
const gecko = spot(142, 900);
const weeds = spot(128, 1214);
const sweets = spot(276, 1226);

// Pictures that several nodes show.
const brick = { art: things.brick, name: 'brick' };
const stone = { art: things.stone, name: 'stone' };
const silk = { art: things.silk, name: 'silk' };

const level = (
  <Level name="LevelRaver70_7040" place={well.garden} counter>
    <Node name="brickHole" at={spot(640, 944)} picture={well.brickHole} />

    {/* He stands behind the well. */}
    <Node name="behindWell" at={spot(375, 500)} size={[560, 330]} anchor={[0.5, 0]} components={[{ type: 'Mask' }]}>
      <Node name="onTheGround" at={[man[0], man[1] - spot(375, 500)[1]]}>
        <Figure name="manState2" rig={people.man} animation="idle" />
        <Figure name="straining" rig={people.straining} animation="animation" hidden />
        <Node name="manState1" picture={people.exhausted} hidden />
      </Node>
    </Node>
    <Node name="rim" at={spot(375, 506)} picture={well.rim} />
    <Node name="ropeNode" at={spot(ropeX, ropeY + 6)} components={[rocks(1, 1.2)]}>
      {things.ropePieces.map(({ name, art }) => (
        <Node name={name} picture={art} components={[pops()]} hidden />
      ))}
    </Node>
    <Node name="#ns3" at={spot(180, 566)} picture={people.saved} components={[pops()]} hidden />

    <Item name="salixLeafDrag" at={spot(92, 380)} touch={[100, 190]} picture={things.willow} />
    <Node name="#jgb2" at={ear} picture={things.earPick} />
    <Zone name="goldenCudgelTouchNode" at={ear} size={[100, 120]} />
    <Node name="#jgb" at={ear} scale={0.4} picture={things.cudgel} hidden />
    <Item name="goldenCudgelDrag" at={spot(182, 478)} touch={[88, 176]} picture={things.cudgel} hidden />

    <Node name="phoneNode" at={spot(644, 510)}>
      <Node name="phone" picture={things.phone} components={[rocks(2, 0.3)]} />
      <Node name="phoneSpine" picture={things.lyingPhone} components={[pops()]} hidden />
    </Node>
    <Zone name="phoneTouchNode" at={spot(644, 470)} size={[120, 190]} />
    <Node name="neZhaNode" at={spot(644, 390)} opacity={0} components={[rocks(4, 0.4)]} hidden>
      <Node name="hlin" picture={silk} />
      <Node name="dancer" at={[0, -124]} picture={people.dancer} />
    </Node>
    <Item name="ramieSilkDrag" at={spot(644, 390)} touch={[170, 210]} picture={silk} opacity={0} hidden />

    <Node name="geckoBreathe" at={gecko} picture={things.gecko} components={[breathes(1.04)]} />
    <Figure name="geckoSpine" at={gecko} rig={things.geckoFlees} hidden />
    <Node name="shortGecko" at={spot(158, 844)} turn={-30} picture={things.shortGecko} hidden />
    <Zone name="geckoTouchNode" at={spot(142, 920)} size={[124, 200]} />
    <Item name="tailDrag" at={spot(142, 968)} touch={[100, 104]} picture={things.tail} hidden />

    <Node name="coins" at={spot(375, 1244)} picture={well.coins} />
    <Node name="ledge" at={spot(650, 1146)} picture={well.ledge} />
    <Figure name="frog" at={spot(650, 1132)} rig={people.frog} animation="animation" />
    <Node name="robbedFrog" at={spot(650, 1132)} picture={people.robbedFrog} hidden />
    <Figure name="snakeSpine" at={weeds} rig={things.snake} animation="animation" without={['she1', 'st']} />
    <Node name="lurking" at={weeds} picture={things.lurking} components={[rocks(2, 0.4)]} />
    <Node name="weeds" at={weeds} picture={things.weeds} />
    <Zone name="weedTouchNode" at={spot(128, 1146)} size={[170, 160]} />
    <Item name="snakeDrag" at={weeds} touch={[160, 130]} touchAt={[0, 52]} picture={things.limpSnake} opacity={0} hidden />
    <Node name="#tang2" at={sweets} turn={6} picture={things.sweets} />
    <Node name="candyNode" at={sweets} picture={things.emptyPacket} hidden />
    <Zone name="candyTouchNode" at={spot(276, 1210)} size={[110, 130]} />
    <Node name="#ruant" at={sweets} scale={0.4} picture={things.candy} hidden />
    <Item name="candyDrag" at={spot(282, 1130)} touch={[96, 130]} picture={things.candy} hidden />

    <Node name="steppingStoneNode" at={feet}>
      <Node name="stone" picture={stone} components={[pops()]} hidden />
      <Node name="#3" picture={things.brick} components={[pops()]} hidden />
    </Node>
    <Item name="brickDrag" at={spot(632, 950)} turn={8} touch={[124, 92]} picture={brick} />
    <Item name="stoneDrag" at={spot(622, 1240)} touch={[130, 88]} picture={stone} />
    <Node name="girlNode" at={feet}>
      <Item name="hairDrag" at={[80, 168]} touch={[88, 210]} picture={things.plait} />
      <Node name="legState1">
        <Figure name="faceState1" rig={people.girl} animation="pleading" />
        <Figure name="faceState2" rig={people.frightened} animation="animation" hidden />
      </Node>
      <Node name="legState2" picture={people.hanging} components={[rocks(2, 0.5)]} hidden />
    </Node>

    <Node name="flood" at={spot(0, 0)} picture={{ art: well.flood, density: 0.6 }} opacity={0} />

    <Zone name="handConnector" at={spot(385, 390)} size={[290, 280]} />
    <Zone name="ropeNode1" at={spot(ropeX, ropeY)} size={[150, 200]} anchor={[0.5, 1]} />
    <Zone name="girlConnector" at={spot(452, 1050)} size={[210, 480]} />
    <Zone name="snakeConnector" at={spot(132, 1130)} size={[210, 230]} hidden />
    <Speaker name="manSay" at={spot(440, 480)} figure="manState2" hangs leans="right" widest={410} />
    <Speaker name="girlSay" at={spot(470, 884)} figure="faceState1" leans="right" widest={370} />
    <Node name="bgMask" size={[1100, 1734]} blocks hidden />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 1030), tall: 500 });

const used = ['salixLeafDrag', '#jgb2', 'phoneNode', 'geckoBreathe', 'coins', 'frog', 'lurking', '#tang2', 'brickDrag', 'stoneDrag'];
export const end = photo(level, {
  at: spot(375, 450),
  tall: 520,
  hide: [...used, 'girlNode', 'manState2'],
  show: ['manState1', '#ns3'],
});
