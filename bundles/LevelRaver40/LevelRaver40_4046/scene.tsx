/*
 * Builds the whole level as one tree: nodes and figures for what is seen, items for what can be
 * dragged, zones for targets without a picture, speakers for talk. The locks are made first, then
 * each is hung on the gate with the same index, and the gates go into the level. Much of what a
 * solved step brings in is there from the start, hidden or at opacity or scale 0, and only has to
 * be revealed. Names tie it together: solution.ts and the two photos at the end find their nodes
 * by them, so a renamed node must be renamed there too.
 */
import { Figure, Item, Label, Level, Mask, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { colours, effect, put, shadow, thing } from 'art';
import { woodpeckerRig } from 'art/animals/woodpecker';
import * as canal from './canal';
import * as locks from './locks';
import * as people from './people';
import * as things from './things';

/**
 * Shared by the item #lajiao and the node that it moves, pepper. Both stand at (124, 1022), so the
 * one can take over from the other without a visible jump.
 */
const chilli = { art: thing('chilli', { size: 96, turn: -20 }), name: 'lajiao' };
/**
 * Used for both clouds. The drawing glares to the right, so the right-hand one is flipped and the
 * two glare at each other.
 */
const cloud = { art: things.cloud, name: 'whiteCloud' };
/**
 * The pair inside friends, hidden at first. They stand at x 100 and 652, a little further apart
 * than the glaring ones at 128 and 646.
 */
const smiling = { art: things.smilingCloud, name: 'smilingCloud' };
const sparkles = { art: effect('sparkles'), name: 'sparkles' };
/**
 * One rig for three figures: the bird on its stump, the one pecking at the sixth lock and the
 * dizzy one. A change of scale here reaches all three.
 */
const woodpecker = woodpeckerRig(0.9);

/** The locks, from the front gate to the last. */
const lockOf = [
  <Node name="#s1" picture={locks.padlock}>
    <Node name="#yaoshi-2" at={[0, -40]} picture={thing('key', { size: 84, turn: 135 })} hidden />
  </Node>,
  <Node name="#s2" picture={locks.signal}>
    <Node name="gauge" at={[-38, 0]} scale={2.6}>
      <Mask name="signalMask" size={[0, 40]} anchor={[0, 0.5]}>
        <Node name="bars" scale={1 / 2.6} picture={locks.bars('#7CF08A')} />
      </Mask>
    </Node>
  </Node>,
  <Node name="#s3" picture={locks.charger}>
    <Node name="#s3-1" picture={locks.cell}>
      <Node name="#s3-2" picture={locks.flat} />
      <Node name="#s3-3" picture={locks.full} hidden />
    </Node>
  </Node>,
  <Node name="#s4" picture={locks.melonLock}>
    <Node name="fittedRind" picture={things.rind} hidden />
  </Node>,
  <Node name="#s5" picture={locks.frozen} />,
  <Node name="#s6" picture={locks.counter}>
    <Label name="lockLabel" at={[0, 31]} text="100" fontSize={40} colour="#7CF08A" bold />
    <Node name="#s6-1" at={[0, -28]} picture={locks.buttonUp} />
    <Node name="#s6-2" at={[0, -28]} picture={locks.buttonDown} hidden />
    <Zone name="passTouch" size={[176, 132]} hidden />
    <Node name="perch" at={[50, -76]}>
      <Node name="niao-2" at={[40, 0]} hidden>
        <Figure name="pecking" rig={woodpecker} animation="animation" flip />
      </Node>
    </Node>
  </Node>,
  <Node name="#s7" picture={locks.mains} />,
  <Node name="#s8" picture={locks.listener}>
    <Node name="#s8-1" at={[40, -42]} scale={[1, 0.15]} picture={locks.loudness} />
  </Node>,
  <Node name="#s9" picture={locks.conductor}>
    <Node name="#s9-1" picture={locks.scorched} hidden />
    <Node name="#s9-2" at={[0, 20]} picture={effect('impact')} hidden />
  </Node>,
];

/**
 * Index i counts from 0, the names from 1: gate 0 becomes floodgate1 with #shui-1, the leaves #1-1
 * and #1-2, and lockOf[0] on its hasp. The order of lockOf must therefore follow that of
 * canal.gates; a lock put in the middle would shift all later ones to other gates. One drawing
 * serves for both leaves, mirrored by scale(-1 1) for the first. The level takes a reversed copy,
 * so floodgate1 comes last among the gates there, while this array keeps its order.
 */
const floodgates = canal.gates.map(({ y, leaf, water }, i) => (
  <Node name={`floodgate${i + 1}`} at={spot(375, y)}>
    <Node name={`#shui-${i + 1}`} picture={{ art: water, density: 1 }} />
    <Node name={`#${i + 1}-1`} picture={`<g transform="scale(-1 1)">${leaf}</g>`} />
    <Node name={`#${i + 1}-2`} picture={leaf} />
    <Node name="hasp" at={[0, -12]}>
      {lockOf[i]}
    </Node>
  </Node>
));
/**
 * Gives a drop zone the same centre as its gate, so it follows when canal.gates changes. The
 * number is the one in the name: atGate(3) reads canal.gates[2].y, as floodgate3 does. Gates 2, 5
 * and 9 have no such zone, because what opens them is done elsewhere: at the mast, at the dog and
 * between the clouds.
 */
const atGate = (gate: number) => ({ at: spot(375, canal.gates[gate - 1].y), size: [330, 220] }) as const;

/**
 * A spot counts y down from the top, an offset inside a node counts it upwards. So girlSpine1, at
 * -600 below a mask at 310, stands at 910, just where girlSpine2 waits. The mask hangs from its
 * top edge and ends at 310 + 302 = 612, close to the ripple at 607, which cuts her off at the
 * water. In the same way the flower, 346 above a bandstand at 1246, is at 900, level with its
 * encore. Whoever moves one of such a pair has to move the other.
 */
const level = (
  <Level name="LevelRaver40_4046" place={canal.canal} counter="lock">
    <Node name="rainbow" at={spot(375, 474)} picture={{ art: canal.rainbow, density: 0.7 }} opacity={0} />
    <Node name="ladder" at={spot(494, 884)} picture={canal.ladder} />
    <Node name="pool" at={spot(375, 890)} picture={{ art: canal.pool, density: 1 }} />
    <Mask name="girlSpineMask" at={spot(375, 310)} size={[420, 302]} anchor={[0.5, 1]}>
      <Figure name="girlSpine1" at={[0, -600]} rig={people.afloat} animation="animation" />
    </Mask>
    <Node name="ripple" at={spot(375, 607)} picture={canal.ripple} components={[rocks(1.5, 0.45)]} />
    <Node name="mouthful" at={spot(375, 556)} picture={things.slice} components={[rocks(7, 0.08)]} hidden />
    <Figure name="girlSpine2" at={spot(375, 910)} rig={people.wading} animation="animation" hidden />

    {/* Left high and dry as the gates go. */}
    <Figure name="fish3" at={spot(270, 975)} rig={people.fish(colours.pink)} animation="animation" />
    <Node name="crab" at={spot(492, 1050)} picture={thing('crab', { size: 84 })} components={[rocks(8, 0.4)]} />
    <Node name="boot" at={spot(248, 1062)} picture={thing('boot', { size: 72, turn: -20 })} />
    <Figure name="fish1" at={spot(470, 1156)} rig={people.fish(colours.mint)} animation="animation" flip />
    {floodgates.toReversed()}

    <Node name="mast" at={spot(104, 690)} picture={things.mast} />
    <Node name="#tai-2" at={spot(104, 466)} picture={things.dish} />
    <Node name="#dianbo" at={spot(110, 490)} picture={{ art: things.waves, density: 1 }} opacity={0} />
    <Zone name="signalTowerTouch" at={spot(110, 540)} size={[170, 310]} hidden />
    <Node name="stump" at={spot(140, 914)} picture={things.stump} />
    <Item name="niao" at={spot(86, 824)} size={[110, 160]}>
      <Figure name="bird" rig={woodpecker} animation="idle" />
    </Item>
    <Node name="dizzyBird" at={spot(86, 824)} components={[pops()]} hidden>
      <Figure name="resting" rig={woodpecker} turn={14} />
      <Node name="stars" at={[-10, 96]} picture={effect('stars', { scale: 0.6 })} components={[rocks(10, 0.3)]} />
    </Node>
    <Node name="chilliBush" at={spot(72, 1112)} picture={things.chilliBush} />
    <Item name="#lajiao" at={spot(124, 1022)} picture={chilli} touch={[100, 110]} movesNode="pepper" />

    <Item name="poleVertical" at={spot(664, 800)} picture={things.pole} />
    <Node name="poleTransverse" at={spot(664, 800)} picture={things.pole} hidden />
    {/* Where the pot sings is counted from here. */}
    <Node name="bandstand" at={spot(455, 1246)}>
      <Item name="flower" at={[150, 346]} size={[130, 260]} anchor={[0.6, 0]}>
        <Figure name="flowerSpine" rig={things.singer} animation="idle" />
      </Item>
    </Node>
    <Figure name="encore" at={spot(616, 900)} rig={things.singer} animation="idle" components={[pops()]} hidden />
    <Node name="campChair" at={spot(668, 1140)} picture={people.campChair}>
      <Figure name="keeper" rig={people.keeperRig} animation="animation" flip />
    </Node>

    <Node name="doormat" at={spot(400, 1226)} picture={canal.doormat} />
    <Item name="#yaoshi" at={spot(404, 1226)} picture={thing('key', { size: 100, turn: 30 })} touch={[130, 100]} />
    <Node name="picnic" at={spot(130, 1226)} picture={things.picnic} />
    <Zone name="besideMelon" at={spot(104, 1185)} size={[200, 210]} hidden />
    <Item name="watermelon" at={spot(104, 1190)} size={[136, 116]}>
      <Node name="#gua" picture={things.melon} />
      <Node name="#gua-2" picture={things.rind} hidden />
    </Item>
    <Node name="phone" at={spot(226, 1224)} picture={thing('phone', { size: 92, turn: 16 })}>
      <Node name="charged" picture={put(locks.charged, { turn: 16 })} components={[pops()]} hidden />
    </Node>
    <Node name="shards" at={spot(222, 1256)} picture={things.shards} hidden />
    <Zone name="phoneTouch" at={spot(226, 1224)} size={[104, 120]} hidden />
    <Item
      name="battery"
      at={spot(226, 1206)}
      picture={thing('battery', { size: 88, turn: -20 })}
      touch={[96, 100]}
      components={[pops()]}
      hidden
    />

    <Node name="girlAll" at={spot(375, 1110)} picture={shadow(110)} components={[pops()]} hidden>
      <Figure name="saved" rig={people.saved} animation="animation" />
      <Node name="left" at={[-150, 730]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[170, 720]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
    </Node>
    {/* Where the dog breathes fire is counted from here. */}
    <Node name="kennel" at={spot(375, 1204)}>
      <Node name="dogNode" at={[250, -86]} size={[200, 190]} anchor={[0.5, 0.05]}>
        <Node name="shadow" picture={shadow(76)} />
        <Figure name="dog" rig={people.dog} animation="animation" flip />
        <Node name="#huo" at={[-60, 84]} picture={people.fire} scale={0} />
      </Node>
    </Node>
    <Node name="pepper" at={spot(124, 1022)} picture={chilli} opacity={0} />

    <Item name="#yun" at={spot(128, 338)} picture={cloud} />
    <Item name="#yun2" at={spot(646, 346)} picture={cloud} flip />
    <Node name="friends" components={[pops()]} hidden>
      <Node name="leftCloud" at={spot(100, 338)} picture={smiling} components={[rocks(5, 0.8)]} />
      <Node name="rightCloud" at={spot(652, 346)} picture={smiling} flip components={[rocks(5, 0.9)]} />
    </Node>
    <Node name="cloud" at={spot(590, 310)} hidden>
      <Node name="#lei-2" picture={{ art: effect('impact', { scale: 2.2 }), density: 0.6 }} opacity={0} />
      <Node name="#lei" picture={{ art: things.bolt, density: 1 }} scale={0} />
      <Node name="dark" picture={things.thundercloud} />
    </Node>
    <Node name="gush" at={spot(375, 1150)} picture={effect('splash', { scale: 1.9 })} opacity={0} />

    <Zone name="lockConnector1" {...atGate(1)} />
    <Zone name="lockConnector3" {...atGate(3)} />
    <Zone name="lockConnector4" {...atGate(4)} hidden />
    <Zone name="lockConnector6" {...atGate(6)} />
    <Zone name="lockConnector7" {...atGate(7)} />
    <Zone name="lockConnector8" {...atGate(8)} />
    <Zone name="watermelonConnector" at={spot(375, 590)} size={[310, 340]} />
    <Speaker name="girlSay" at={spot(375, 362)} figure="girlSpine2" />
    <Speaker name="savedSay" at={spot(375, 420)} figure="saved" />
  </Level>
);
export default level;

/**
 * The level as it begins, without the two clouds. The tree is only read here, so the level itself
 * needs no extra nodes for it.
 */
export const cover = photo(level, { at: spot(375, 694), tall: 688, hide: ['#yun', '#yun2'] });

/**
 * Only what is visible at the start has to be listed. The battery is used up as well, but it
 * begins hidden. Some have a successor among those shown below: niao gives way to dizzyBird,
 * flower to encore, phone to shards.
 */
const used = ['girlSpineMask', 'ripple', 'pool', 'niao', '#lajiao', 'flower', '#yaoshi', 'watermelon', 'phone'];
/**
 * The level as it ends. The gates are hidden by the names taken from floodgates, so a further gate
 * would be left out without a change here; the default '' only covers a node without a name.
 * Everything under show starts hidden, or in the case of the rainbow at opacity 0. The words under
 * plays are animation names from the rigs in people.tsx: the keeper wakes, the dog looks silly.
 */
export const end = photo(level, {
  at: spot(375, 690),
  tall: 688,
  hide: [...used, '#yun', '#yun2', ...floodgates.map(({ name = '' }) => name)],
  show: ['girlAll', 'rainbow', 'friends', 'encore', 'shards', 'dizzyBird'],
  plays: { keeper: 'awake', dog: 'after' },
});
