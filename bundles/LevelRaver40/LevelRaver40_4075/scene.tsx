import { breathes, Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { animal, bold, effect, fill, put, shadow, star, thing } from 'art';
import { woodpeckerRig } from 'art/animals/woodpecker';
import { shovel } from 'art/things/hardware';
import * as people from './people';
import * as river from './river';
import * as things from './things';

/** All places of the script count from the middle of the bridge. */
const ford = { x: 390, y: 777 };
const at = (x: number, y: number) => [x - ford.x, ford.y - y] as const;

const upright = (art: string, name: string, scale: number, turn: number) => ({ art: bold(art, { scale, turn }), name });
const goldAxe = upright(things.goldAxe, 'goldAxe', 0.66, -100);
const silverAxe = upright(things.silverAxe, 'silverAxe', 0.66, -80);
const glint = { art: fill(star(4, 20, 0.3), '#FFFFFF'), name: 'glint' };

/** Pulled to the width of the bridge, and trodden flat. */
const plank = (art: string, wide: number, tall: number) => <g transform={`scale(${wide} ${tall})`}>{art}</g>;
const stepHeight = 82;
/** What each thing is as a step. */
const steps: Record<string, string> = {
  1: plank(things.copperAxe, 1.25, 0.8),
  2: put(people.lyingMan('relieved'), { x: -56, y: 2 }),
  3: things.longDog,
  4: things.noodles(110, -14),
  5: plank(things.log, 1.3, 0.75),
  6: plank(animal('crocodile', { face: 'dizzy', scale: 0.7, y: 36, flip: true }), 1.1, 0.66),
  8: plank(things.hull, 1.25, 0.6),
  9: plank(things.rod, 1.15, 1),
  10: plank(things.goldAxe, 1.25, 0.8),
  11: plank(things.silverAxe, 1.25, 0.8),
  12: things.flatCase,
  13: plank(shovel, 1.15, 0.75),
  14: plank(things.pipe, 1.25, 0.85),
};
const lashed = (name: string) => steps[name] + (['2', '3', '6'].includes(name) ? '' : things.lashings);

const stage = (bridge: unknown, girl: readonly [number, number]) => (
  <Level name="LevelRaver40_4075" place={river.valley} counter="steps">
    <Node name="ford" at={spot(ford.x, ford.y)}>
      <Node name="#1" picture={{ art: river.glints(0), density: 0.7 }} />
      <Node name="#2" picture={{ art: river.glints(60), density: 0.7 }} opacity={0} />
      <Node name="sunburst" at={at(470, 400)} picture={{ art: river.sunburst, density: 0.4 }} opacity={0} components={[rocks(6, 1.5)]} />
      <Node name="shop" at={at(156, 566)} picture={river.shop} />
      <Reach name="roofSign" at={at(206, 322)} picture={river.roofSign} touch={[110, 100]} />
      <Node name="#c1" at={at(156, 454)} picture={river.hatch} hidden>
        <Figure name="noodleSpine" rig={people.noodleCook} animation="animation" />
      </Node>
      <Node name="#c2" at={at(156, 454)} picture={river.shutters} />
      <Node name="sill" at={at(156, 458)} picture={river.sill} />
      <Item name="noodle" at={at(156, 470)} picture={things.noodles(68, 70)} touch={[170, 110]} opacity={0} hidden />
      <Item name="birdNode" at={at(78, 290)} size={[100, 120]}>
        <Figure name="birdSpine" rig={woodpeckerRig(0.68)} animation="idle" />
      </Item>
      <Node name="manAll1" at={at(366, 538)} size={[120, 240]} anchor={[0.5, 0]}>
        <Node name="shadow" picture={shadow(46)} />
        <Figure name="sleeper" rig={people.standingMan} animation="animation" />
      </Node>
      <Item name="manAll2" at={at(400, 510)} picture={people.lyingMan('asleep')} touch={[230, 100]} hidden />
      <Item name="pole" at={at(690, 470)} size={[96, 220]}>
        <Node name="line" at={[10, 104]} picture={things.line} />
        <Node name="rod" picture={put(things.rod, { turn: -76 })} />
      </Item>

      <Node name="stump" at={at(112, 840)} picture={things.stump} />
      <Node name="treeNode" at={at(112, 840)} picture={things.deadTree} />
      <Item
        name="wood"
        at={at(128, 800)}
        picture={put(things.log, { turn: -14, scale: 0.9 })}
        touch={[176, 96]}
        components={[pops()]}
        hidden
      />
      <Item name="crocodileAll1" at={at(262, 690)} size={[190, 116]} anchor={[0.5, 0.1]}>
        <Figure name="crocodileSpine" rig={people.crocodile} animation="animation" />
        <Node name="stars" at={[36, 92]} picture={effect('stars', { scale: 0.5 })} components={[rocks(10, 0.3)]} hidden />
      </Item>
      <Item name="shipNode" at={at(666, 632)} size={[140, 100]}>
        <Node name="#chuang1" picture={things.boat} />
      </Item>
      <Node name="#xuanwo" at={at(590, 922)} picture={river.whirlpool} />

      <Node name="bridgeAll" size={[640, 840]} components={[{ type: 'PolygonCollider', points: river.outline }]}>
        <Node name="#qiao" picture={{ art: river.farHalf + river.nearHalf, density: 1.2 }} />
        <Node name="#qiao1" {...river.brokenHalf(-1)} hidden />
        <Node name="#qiao2" {...river.brokenHalf(1)} hidden />
      </Node>
      <Node name="bridgeArticle">{bridge}</Node>

      <Node name="immortalAll" at={at(590, 936)} picture={people.riverGod} scale={0}>
        <Node name="goldAxeNode" at={[-84, 92]} picture={goldAxe}>
          <Node name="light1" at={[-30, 54]} picture={glint} />
        </Node>
        <Node name="silverAxeNode" at={[84, 92]} picture={silverAxe}>
          <Node name="light2" at={[-12, 60]} picture={glint} />
        </Node>
      </Node>
      <Item name="goldAxe" at={at(506, 844)} picture={goldAxe} touch={[110, 170]} touchAt={[0, 30]} opacity={0} hidden />
      <Item name="silverAxe" at={at(674, 844)} picture={silverAxe} touch={[110, 170]} touchAt={[0, 30]} opacity={0} hidden />

      <Node name="sandcastle" at={at(620, 1130)} picture={things.sandcastle} />
      <Node name="crack" at={at(530, 1184)} picture={things.crack} />
      <Node name="holeNode" at={at(530, 1184)} size={[170, 110]} hidden>
        <Node name="hole" picture={things.hole} />
      </Node>
      <Node name="spout" at={at(530, 1190)} components={[pops()]} hidden>
        <Node name="jet" picture={things.fountain} components={[breathes(1.1, 0.3)]}>
          <Figure name="bather" at={[0, 116]} rig={people.duck} animation="animation" />
        </Node>
      </Node>
      <Item name="pipeline" at={at(540, 1160)} picture={put(things.pipe, { turn: -12, scale: 0.85 })} touch={[170, 96]} hidden />
      <Item name="shovel" at={at(690, 1090)} picture={bold(shovel, { turn: 84, scale: 0.85 })} touch={[96, 180]} />
      <Item name="stone" at={at(172, 858)} picture={thing('rock', { size: 96 })} />
      <Node name="block" at={at(58, 1056)} picture={things.block} />
      <Item name="copperAxe" at={at(94, 966)} picture={bold(things.copperAxe, { turn: 156, scale: 0.78 })} touch={[140, 100]} />
      <Item name="box" at={at(514, 1272)} picture={put(things.suitcase, { turn: -9, scale: 0.8 })} touch={[120, 96]} />
      <Item name="dogAll" at={at(656, 1310)} size={[170, 110]} anchor={[0.5, 0]}>
        <Figure name="dog" rig={people.dog} animation="animation" flip />
      </Item>

      <Node name="leopardAll" at={at(122, 1292)} size={[250, 250]} anchor={[0.5, 0]}>
        <Node name="shadow" picture={shadow(116)} />
        <Figure name="leopardSpine" rig={people.leopard} animation="idle" turn={4} />
        <Zone name="leopardConnector" at={[-10, 130]} size={[330, 300]} hidden />
      </Node>
      <Node name="catAll" at={[30, 196]} components={[pops()]} hidden>
        <Node name="glow" at={[-70, 130]} picture={effect('sparkles', { scale: 1.2 })} components={[rocks(9, 0.7)]} />
        <Figure name="cat" rig={people.cat} animation="animation" />
        <Node name="hearts" at={[-20, 290]} picture={effect('hearts', { scale: 0.7 })} components={[rocks(8, 0.5)]} />
      </Node>
      <Node name="queue" at={at(375, 1290)} components={[pops(0.4)]} hidden>
        <Figure name="elephant" at={[-236, 70]} rig={people.patient('elephant', '#FFD34E', 1.25)} animation="animation" />
        <Figure name="lion" at={[270, -10]} rig={people.patient('lion', '#3F8AE0', 1.2)} animation="animation" flip />
        <Figure name="bear" at={[-16, -10]} rig={people.patient('bear', '#EE4450', 1.4)} animation="animation" />
      </Node>
      <Figure name="smokeSpine" at={[60, 250]} rig={people.smoke} hidden />
      <Node name="crocodileAll2" at={at(350, 930)} picture={people.snapping} components={[pops()]} hidden />
      <Node name="girlAll" at={girl}>
        <Node name="girlNode">
          <Figure name="girlSpine" rig={people.girl} animation="fleeing" />
          <Node name="syrupGirl" at={[136, 288]} />
        </Node>
        <Speaker name="girlSay" at={[92, 372]} leans="right" />
        <Speaker name="girlSayAcross" at={[-78, 270]} leans="left" />
      </Node>
      {/* Where she stood at first. */}
      <TryAgain at={at(366, 1082)} size={[196, 88]} />
      <Item name="syrup" at={[girl[0] + 136, girl[1] + 288]} picture={bold(things.syrup, 1.2)} touch={[88, 110]} opacity={0} />

      <Node name="soaked" at={at(590, 936)} components={[pops()]} hidden>
        <Node name="bobbing" picture={people.soaked} components={[rocks(6, 0.3)]} />
      </Node>
      <Node name="#zhuahen" picture={{ art: things.clawMarks, density: 0.8 }} scale={0} />
      <Node name="#algaeBloom" at={[45, -70]} picture={{ art: effect('splash', { scale: 4 }), density: 0.5 }} scale={0} />
      <Speaker name="manSay" at={at(366, 424)} leans="left" hangs />
      <Speaker name="bridgeMan" leans="left" />
    </Node>
  </Level>
);

const level = stage(
  Object.keys(steps).map((name) => (
    <Node name={name} size={[200, stepHeight]} hidden>
      <Node name="step" picture={lashed(name)} components={[pops()]} />
    </Node>
  )),
  at(380, 1284),
);
export default level;

export const cover = photo(level, { at: spot(375, 990), tall: 660 });

/** One bridge of many. */
const built = ['6', '9', '12', '4', '10', '11', '2', '3', '5', '8', '14', '13']
  .map((name, i) => <Node name="laid" at={[-110 + i * 22.4, -180 + i * 34.4]} picture={lashed(name)} />)
  .toReversed();
const used = [
  '#c2',
  'birdNode',
  'manAll1',
  'pole',
  'treeNode',
  'crocodileAll1',
  'shipNode',
  'shovel',
  'copperAxe',
  'stone',
  'leopardAll',
  'girlSpine.mz_1',
];
export const end = photo(stage(built, [190, 220]), {
  at: spot(430, 516),
  tall: 592,
  hide: [...used, 'noodleSpine.lmt_2'],
  show: ['#c1', 'catAll', 'sunburst', 'queue'],
  scaled: { girlAll: [0.6, 0.6], queue: [0.6, 0.6] },
  // On the stage they wait on the near bank, which is below the picture.
  moved: { queue: [385, 680], bear: [-84, -20], lion: [-186, 0], elephant: [424, -50] },
  plays: { girlSpine: 'smitten' },
});
