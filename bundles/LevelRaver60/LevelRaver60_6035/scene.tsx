import {
  breathes,
  Figure,
  Item,
  Level,
  Node,
  Pill,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  Sprite,
  Subtitle,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { bold, box, effect, fill, limb, put, wash } from 'art';
import * as coast from './coast';
import * as people from './people';
import * as things from './things';

type Point = readonly [x: number, y: number];
const plus = ([x, y]: Point, [right, down]: Point): Point => [x + right, y + down];
/** Where somebody's feet are, whose hand is at this place of the stage. */
const hangingFrom = (grip: Point, [x, y]: Point) => plus(grip, [-x, -y]);

const granny = hangingFrom([268, 298], people.grannyAt('handLeft'));
const ankle = plus(granny, people.grannyAt('footLeft'));
const foot = plus(granny, people.grannyAt('footRight'));
const fist = plus(granny, people.grannyAt('heldRight'));
const woman = hangingFrom(plus(ankle, [0, 4]), people.womanAt('handRight'));
const onWoman = (bone: string, x = 0, y = 0) => spot(...plus(plus(woman, people.womanAt(bone)), [x, y]));

/** He leans away from the strap, about his hips. */
const hips: Point = [506, 950];
const lean = 20;
const [, hipsHigh] = people.oldManAt('hips');
function onMan(x: number, y: number): Point {
  const [cos, sin] = [Math.cos((lean * Math.PI) / 180), Math.sin((lean * Math.PI) / 180)];
  return plus(hips, [x * cos - y * sin, x * sin + y * cos]);
}
const [wristX, wristY] = people.oldManAt('handRight');
const wrist = onMan(wristX, wristY - hipsHigh);
const face = onMan(0, people.oldManAt('face')[1] - hipsHigh);
const strap = limb(`M${fist.join(' ')}L${onMan(-92, -10).join(' ')}`, things.gold, 16);

const finger = [96, 100] as const;
const fan = { art: things.fan, name: 'fan' };
const ledge = spot(674, 594);
const sock = (i: number, flip: boolean) => bold(things.stockings[i], { scale: 0.76, y: -50, flip });

const weight = (
  <Node name="numProgress" size={[170, 104]} edges={{ left: 262, top: 118 }}>
    <Node name="gauge" at={[-4, 4]} picture={<Pill width={182} />}>
      <Sprite
        name="#jdt"
        at={[4, 0]}
        picture={fill(box(-77, -21, 154, 42, 21), wash(['#FF8A5A', '#E8323F']))}
        fill="horizontal"
        fillRange={1}
      />
      <Words name="oneNum" at={[2, 0]} anchor={[1, 0.5]} fontSize={28} outlineWidth={3} />
      <Words name="totalNum" at={[2, 0]} anchor={[0, 0.5]} fontSize={24} outlineWidth={3} />
      <Words name="caption" say="common.weight" at={[6, 40]} size={[160, 28]} />
    </Node>
  </Node>
);

const level = (
  <Level name="LevelRaver60_6035" place={coast.evening} front={[weight, <Subtitle edges={undefined} at={spot(375, 1060)} />]}>
    <Node name="cliff" at={spot(0, 0)}>
      <Node name="pine" picture={coast.pine} />
      <Node name="rock" picture={scenery(coast.rock, 1)} />
      <Node name="embers" at={[660, -494]} picture={things.embers} />
      <Node name="steam" at={[680, -418]} picture={things.steam} components={[rocks(8, 0.7)]} />
    </Node>
    <Node name="saved" at={spot(360, 1028)} hidden>
      <Node name="glory" at={[0, 560]} picture={effect('confetti', { scale: 1.4 })} components={[rocks(6, 0.8)]} />
      <Figure name="victor" rig={people.victor} animation="talk" />
      <Node name="savedWoman" at={[-people.palm[0] - 14, 26 - people.palm[1]]} picture={people.savedWoman} components={[rocks(4, 0.5)]} />
      <Node name="savedMan" at={[people.palm[0] + 14, 26 - people.palm[1]]} picture={people.savedMan} components={[rocks(4, 0.6)]} />
    </Node>

    <Node name="hanging">
      <Node name="strap" at={spot(0, 0)} picture={strap} />
      <Node name="emptyBelt" at={spot(...onMan(-92, -10))} turn={-80} components={[pops()]} hidden>
        <Node name="buckle" picture={bold(things.belt, { scale: 0.8, x: 80, y: 8 })} components={[rocks(8, 0.6)]} />
      </Node>
      <Figure name="damaSP" at={spot(...granny)} rig={people.dama} animation="strained" without={['jrt', 'gling', 'qi']} />
      <Figure name="womenSP" at={spot(...woman)} rig={people.women} animation="idle" />
      <Node name="daye" at={spot(...hips)} turn={-lean}>
        <Node name="jet" at={[0, -120]} picture={effect('fart', { turn: 90, scale: 0.8 })} components={[breathes(1.2, 0.2)]} hidden />
        <Figure name="dayeSP" at={[0, hipsHigh]} rig={people.daye} animation="idle" without={['xxu', 'kx']} />
      </Node>
    </Node>
    <Figure name="octopus" at={spot(375, 1290)} rig={coast.octopus} animation="hungry" without={coast.finery} />
    <Node name="caught" at={spot(530, 1230)} picture={people.castaway} components={[pops(), rocks(5, 0.4)]} hidden />
    <Node name="waves" at={spot(0, 1304)} picture={{ art: coast.waves('#0E6A78'), density: 0.8 }} components={[rocks(0.3, 1.3)]} />

    <Zone name="kutuiClick" at={spot(...plus(foot, [10, -44]))} size={[140, 110]} />
    <Zone name="clickHair" at={spot(...plus(face, [22, -70]))} size={[190, 120]} />
    <Item name="siwa3" at={onWoman('footLeft', 6, -44)} touch={finger} picture={sock(2, true)} opacity={0} />
    <Item name="siwa4" at={onWoman('footRight', -2, -44)} touch={finger} picture={sock(3, false)} opacity={0} />
    <Item name="siwa1" at={onWoman('footLeft', -26, 56)} touch={finger} picture={sock(0, true)} opacity={0} />
    <Item name="siwa2" at={onWoman('footRight', 26, 56)} touch={finger} picture={sock(1, false)} opacity={0} />
    <Item name="mianmo" at={onWoman('face')} touch={[120, 140]} picture={bold(things.faceMask, 0.7)} opacity={0} />
    <Item
      name="baobao"
      at={onWoman('heldLeft', 0, 50)}
      touch={finger}
      picture={bold(things.handbag, { scale: 0.76, y: -50 })}
      opacity={0}
    />
    <Item name="gangling" at={spot(...plus(foot, [0, 44]))} touch={[170, 96]} picture={bold(things.barbell, 0.78)} opacity={0} hidden />
    <Item
      name="yaodai"
      at={spot(...onMan(0, 8))}
      turn={-lean}
      touch={[190, 88]}
      picture={bold(things.belt, { scale: 0.9, y: -8 })}
      opacity={0}
      hidden
    />
    <Zone name="koudai" at={spot(...onMan(-34, -97))} turn={-lean} size={[120, 120]} hidden>
      <Node name="paperCorner" at={[0, -15]} picture={put(things.paperCorner, { y: -12 })} />
    </Zone>
    <Reach name="qiantiao" at={spot(...onMan(-84, -84))} touch={[100, 120]} picture={things.iou} components={[pops()]} hidden />
    <Item
      name="waitao"
      at={spot(...onMan(0, -40))}
      turn={-lean}
      picture={bold(things.coat + things.cape, { scale: 0.9, y: 40 })}
      opacity={0}
    />
    <Item name="jinbiao" at={spot(...wrist)} touch={finger} picture={bold(things.watch, 0.9)} opacity={0} />
    <Item name="hongshu" at={spot(660, 456)} touch={finger} picture={things.sweetPotato} />
    <Node name="fengshanMove" at={spot(...plus(wrist, [26, -30]))} picture={fan} components={[pops(), rocks(8, 0.3)]} hidden />
    <Item name="fengshan" at={ledge} touch={[100, 110]} picture={fan} components={[pops()]} hidden />
    <Node name="fanAtWork" at={ledge} picture={things.fan + things.gust} components={[breathes(1.04, 0.1)]} hidden />
    <Node name="wig" at={spot(...face)} picture={bold(things.wig, 0.8)} hidden />

    <Zone name="connector1" at={spot(...face)} size={[200, 220]} />
    <Zone name="grannysMouth" at={spot(...plus(granny, people.grannyAt('face')))} size={[190, 200]} />
    <Zone name="connector2" at={spot(...plus(face, [10, -30]))} size={[220, 260]} />
    <Speaker name="womenSay" at={onWoman('face', 0, -84)} figure="womenSP" />
    <Speaker name="dayeSay" at={spot(...plus(face, [10, -110]))} figure="dayeSP" />
    <Speaker name="dayeGlad" at={spot(...plus(face, [10, -110]))} figure="dayeSP" talks="deyi" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 590), tall: 686 });

export const end = photo(level, {
  at: spot(375, 943),
  tall: 686,
  hide: ['hanging', 'hongshu', 'steam', 'glory', 'octopus.fork', 'octopus.spoon'],
  show: ['saved', ...coast.finery.map((slot) => `octopus.${slot}`)],
  plays: { octopus: 'pleased' },
  moved: { cliff: [0, -760] },
  scaled: { saved: [0.6, 0.6] },
});
