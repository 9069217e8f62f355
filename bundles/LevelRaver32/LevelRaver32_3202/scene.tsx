import { Figure, Item, Level, Mask, Node, photo, pops, rocks, Speaker, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow } from 'art';
import * as inn from './inn';
import * as people from './people';
import * as things from './things';

/** Where the rope is made fast. */
const sill = spot(344, 530);
const hat = spot(164, 1244);
const constable = spot(630, 1262);

/** Something that is part of the picture until it is grasped. */
const Twin = ({
  name,
  art,
  at,
  hidden,
  sways,
}: {
  name: string;
  art: string;
  at: readonly [number, number];
  hidden?: boolean;
  sways?: boolean;
}) => [
  <Node name={`${name}0`} at={at} picture={{ art, name }} components={sways ? [rocks(1.5, 1.4)] : undefined} />,
  <Item name={`${name}Drag`} at={at} picture={{ art, name }} opacity={0} hidden={hidden} />,
];

const blackout = (
  <Node name="blackSceen" size={[1100, 1734]} picture={inn.darkness} opacity={0} hidden>
    <Node name="dao">
      <Node name="firstSlash" picture={{ art: inn.firstSlash, density: 0.8 }} hidden />
      <Node name="secondSlash" picture={{ art: inn.secondSlash, density: 0.8 }} hidden />
    </Node>
  </Node>
);

const level = (
  <Level name="LevelRaver32_3202" place={inn.night} clock={false} counter front={[<Subtitle edges={{ bottom: 8 }} />, blackout]}>
    <Zone name="policeTape" at={spot(457, 290)} size={[98, 90]} />
    <Zone name="policeTapeBehindHer" at={spot(287, 290)} size={[242, 90]} hidden />
    <Zone name="policeTapeBelow" at={spot(540, 1102)} size={[90, 90]} />
    <Node name="socket" at={spot(226, 350)} picture={things.socket} />
    {Twin({ name: 'xian', art: things.cable, at: spot(226, 420), hidden: true })}
    <Node name="plate" at={spot(464, 512)} picture={inn.plate} />
    <Node name="rail" at={spot(228, 266)} picture={things.rail} />
    <Mask name="woman1" at={spot(346, 518)} size={[320, 320]} anchor={[0.5, 0]}>
      <Figure name="witness" at={[6, -146]} rig={people.atTheWindow} animation="animation" />
      <Zone name="plait" at={[-52, 78]} size={[88, 130]} />
    </Mask>
    {Twin({ name: 'curtain', art: things.curtain, at: spot(224, 396) })}

    <Figure name="sleeper" at={spot(636, 520)} rig={people.sleeper} animation="animation" />
    <Node name="killer" at={spot(636, 520)} components={[pops()]} hidden>
      <Figure name="cook" rig={people.killer} animation="animation" />
    </Node>
    <Node name="cleaver" at={spot(562, 512)} picture={people.hisCleaver} components={[rocks(7, 1.1)]} />
    <Node name="snores" at={spot(540, 330)} picture={people.snores} components={[rocks(8, 1.2)]} />
    <Node name="bell" at={spot(706, 296)} picture={things.bellPull} />
    <Node name="stirring" at={spot(712, 310)} picture={people.alarm} components={[pops(), rocks(10, 0.1)]} hidden />

    <Node name="leak" at={spot(650, 800)} picture={inn.leak} components={[pops(), rocks(5, 0.3)]} hidden />
    {Twin({ name: 'shuiguan', art: things.hose, at: spot(598, 816) })}
    <Node name="airConditioner" at={spot(630, 720)} picture={inn.airConditioner} />
    {Twin({ name: 'shenzi', art: things.rope, at: spot(664, 594) })}
    {Twin({ name: 'tree', art: things.treeShadow, at: spot(244, 980), sways: true })}
    <Node name="deadTree" at={spot(0, 0)} picture={inn.tree} />
    <Item name="fzDrag" at={spot(90, 372)} picture={things.kite} />
    <Item name="kuziDrag" at={spot(116, 604)} picture={things.trousers} />
    <Item name="siwaDrag" at={spot(226, 606)} touch={[100, 140]} touchAt={[0, -54]}>
      <Node name="siwa0" picture={things.stockings} />
    </Item>
    <Item name="mutouDrag" at={spot(122, 812)} picture={things.branch} />

    <Node name="hatsMouth" at={hat} picture={shadow(70) + inn.hatsMouth} />
    <Node name="rabbit" at={spot(164, 1138)} components={[pops()]} hidden>
      <Figure name="ears" rig={inn.rabbit} animation="animation" />
      <Zone name="bunny" at={[0, 20]} size={[110, 150]} />
    </Node>
    <Item name="mfbDrag" at={spot(150, 1126)} picture={things.wand} />
    <Node name="topHat" at={hat} picture={inn.topHat} />

    <Node name="victim" at={spot(464, 466)} picture={inn.victim} />
    <Node name="fall" at={sill}>
      <Node name="allShenzi" />
      {Object.entries(things.pieces).map(([name, art]) => (
        <Node name={name} size={[100, things.pieceHeight]} hidden>
          <Node name={`${name}Picture`} picture={art} />
        </Node>
      ))}
      <Node name="firstKnot" picture={things.firstKnot} hidden />
      <Node name="womanLa" components={[rocks(2.5, 0.9)]} hidden>
        <Figure name="climber" at={[84, -166]} rig={people.onTheRope} animation="animation" />
        <Zone name="plaitOnRope" at={[27, 55]} size={[88, 120]} />
      </Node>
    </Node>
    <Node name="womanDown" at={spot(440, 1262)} picture={shadow(70) + effect('dust', { scale: 0.55, y: -6 })} hidden>
      <Figure name="saved" rig={people.onTheGround} animation="animation" />
    </Node>
    <Node name="constablesShadow" at={constable} picture={shadow(90)} />
    <Figure name="manDown1" at={constable} rig={people.fromBehind} animation="animation">
      <Zone name="law" at={[0, 185]} size={[170, 360]} />
    </Figure>
    <Node name="manDown2" at={constable} hidden>
      <Figure name="constable" rig={people.turnedRound} animation="animation" />
      <Node name="rinds" at={[-110, -4]} picture={people.rinds} />
    </Node>

    <Zone name="womanConnector" at={spot(396, 250)} size={[250, 330]} anchor={[0.5, 1]} />
    <Zone name="nearHim" at={spot(650, 400)} size={[200, 270]} />
    <Node name="herVoice" at={sill} zIndex={100}>
      <Speaker name="womanSay" at={[84, 170]} figure="climber" leans="left" widest={356} />
    </Node>
    <Speaker name="manSay" at={spot(560, 350)} figure="cook" leans="left" />
    <Speaker name="manDownSay" at={spot(628, 900)} figure="constable" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(390, 430), tall: 450 });

const knotted = Object.keys(things.pieces).filter((name) => name !== 's5');
const used = ['woman1', 'curtain0', 'xian0', 'shuiguan0', 'tree0', 'fzDrag', 'kuziDrag', 'mutouDrag', 'mfbDrag'];
export const end = photo(level, {
  at: spot(375, 956),
  tall: 688,
  hide: [...used, 'victim', 'manDown1'],
  show: [...knotted, 'firstKnot', 'rabbit', 'leak', 'womanDown', 'manDown2'],
  moved: Object.fromEntries(knotted.map((name, i) => [name, [0, -(i + 0.5) * things.pieceHeight]])),
  plays: { saved: 'aghast' },
});
