/*
 * Builds the foot-care level as one tree of named nodes, together with its cover and closing
 * pictures. The strip in front offers twelve tools, and pair number n links a tool, its spoken
 * key, its drop zone and the working node called n. Those working nodes wait at the place where
 * their first move begins, and nearly everything in them starts hidden. The room holds two states
 * side by side, stricken and revived, so getting well is a matter of hiding one group and showing
 * the other. Node names are the contract with whatever plays the level, so a renamed node has to
 * be renamed there as well.
 */
import { Figure, Level, Node, photo, pops, rocks, Speaker, Sprite, Strip, StripItem, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { animal, bold, effect, put, thing } from 'art';
import { anklet, blisters, cactus, foot, footprint, later, thorn, toes } from './foot';
import * as salon from './salon';
import * as tools from './tools';

/**
 * Tools 7, 8 and 12 are placed by their distance from this toe, so they follow when the foot's
 * drawing moves it.
 */
const [bigToe] = toes;
/**
 * Drawn once and shown by both spray cans. Its narrow end is at 0, 0 and it widens to the left,
 * away from the can.
 */
const mist = { art: tools.mist, name: 'penwu' };
const fly = { art: animal('fly', { face: 'happy', scale: 0.6 }), name: 'fly' };
const butterfly = { art: thing('butterfly', { size: 84 }), name: 'butterfly' };
/**
 * The tools are drawn with their working end at 0, 0, so a turn swings the handle and leaves the
 * tip on the node's own spot. Without a turn of its own a tool leans by 30.
 */
const aslant = (art: string, turn = 30) => bold(art, { turn, scale: 1.15 });

/**
 * Tools 1 and 9 share this, and differ only in name and can. Both have a child called #penwu, so
 * that name alone does not tell the two mists apart; go through the parent.
 */
const Spray = ({ name, can }: { name: string; can: string }) => (
  <Node name={name} at={spot(470, 950)} picture={bold(can, 1.15)} hidden>
    <Node name="#penwu" picture={mist} />
  </Node>
);

/** Each starts where its first move brings it to its work. */
const atWork = (
  <>
    <Spray name="1" can={tools.deodorant} />
    <Node name="2" at={spot(240, 1080)} picture={aslant(tools.scrubber, -20)} hidden />
    <Node name="3" at={spot(290, 630)} picture={aslant(tools.file, 24)} hidden />
    <Node name="4" at={spot(300, 760)} hidden>
      <Node name="#jingyou2" at={[-70, 0]} scale={0} picture={tools.poured} />
      <Node name="#jingyou1" at={[72, 30]} picture={tools.oil} />
    </Node>
    <Node name="5" at={spot(350, 750)} hidden>
      <Node name="#maojin" picture={bold(tools.towel, 1.2)} />
    </Node>
    <Node name="6" at={spot(thorn.x + 110, thorn.y + 80)} hidden>
      <Node name="#niezi" picture={aslant(tools.tweezers(16), -10)} />
      <Node name="#niezi1" picture={put(cactus, { y: 36 }) + aslant(tools.tweezers(4), -10)} hidden />
    </Node>
    <Node name="7" at={spot(bigToe.x + 130, bigToe.y + 320)} picture={put(tools.openVarnish, { x: 170, y: 110 })} hidden>
      <Node name="#shuazi" picture={aslant(tools.brush, -50)} />
    </Node>
    <Node name="8" at={spot(bigToe.x + 100, bigToe.y + 186)} picture={aslant(tools.cleaner, -36)} hidden />
    <Spray name="9" can={tools.disinfectant} />
    <Node name="10" at={spot(270, 990)} hidden>
      <Node name="#yaogao" picture={aslant(tools.tube, -40)} />
    </Node>
    <Node name="11" at={spot(blisters[0].x + 100, blisters[0].y)} picture={aslant(tools.needle, -30)} hidden />
    <Node name="12" at={spot(bigToe.x + 16, bigToe.y - 44)}>
      <Node name="#zhijiaqian1" picture={aslant(tools.clipper(12), -36)} hidden />
      <Node name="#zhijiaqian2" picture={aslant(tools.clipper(1), -36)} hidden />
    </Node>
  </>
);

/**
 * The place in tools.onTheStrip decides the number: index 0, the deodorant, becomes pair 1, says
 * level5020.answer1 and belongs to the zone 1_1Connector. Reordering that list therefore renumbers
 * tools, lines and zones at once, while the working nodes 1 to 12 stay as they are.
 */
const front = (
  <>
    <Strip>
      {tools.onTheStrip.map((picture, i) => (
        <StripItem pair={i + 1} say={`level5020.answer${i + 1}`} picture={picture} />
      ))}
    </Strip>
    <Node name="#jiaoyin" at={[-20, -60]} turn={8} picture={{ art: footprint, density: 0.8 }} components={[pops(0.1)]} hidden />
  </>
);

/**
 * Pair numbers, not indexes. At i = 4 the zone is number 5 and starts open; at i = 1 it is number
 * 2 and starts hidden. The other nine zones have to be shown during play before their tools can be
 * used.
 */
const openAtFirst = [1, 5, 8];
/**
 * The twelve connector zones share one spot and one size, so what counts is which of them is open,
 * not where on the foot a tool lands. The paste starts with a fillRange of 0, so it is in place
 * but not yet spread, and the foot starts without the parts listed in `later`.
 */
const level = (
  <Level name="LevelRaver50_5020" place={salon.salon} front={front}>
    <Node name="fug" at={spot(0, 0)} picture={scenery(salon.fug, 0.2)} />
    <Node name="radiance" at={spot(0, 0)} picture={scenery(salon.radiance, 0.3)} opacity={0} />
    <Node name="chair" at={spot(585, 905)} picture={salon.chair} />
    <Figure name="herself" at={spot(585, 905)} rig={salon.herself} animation="idle" />
    <Node name="stricken">
      <Node name="wilted" at={spot(110, 434)} picture={salon.wilted} />
      <Figure name="bird" at={spot(268, 434)} rig={salon.bird} animation="idle" />
      <Figure name="cat" at={spot(596, 1104)} rig={salon.cat} animation="idle" />
    </Node>
    <Node name="revived" hidden>
      <Node name="blooming" at={spot(110, 434)} picture={salon.blooming} components={[pops()]} />
      <Figure name="revivedBird" at={spot(268, 434)} rig={salon.revivedBird} animation="idle" />
      <Figure name="revivedCat" at={spot(650, 1126)} rig={salon.revivedCat} animation="idle" flip />
    </Node>
    <Node name="fumes" at={spot(480, 680)}>
      <Node name="#chouqi" at={[-160, 160]} picture={salon.stench} opacity={140} />
    </Node>
    <Node name="footstool" at={spot(250, 1070)} picture={salon.footstool} />
    <Node name="boot" at={spot(540, 1222)} picture={salon.boot} />
    <Figure name="girlSpine" at={spot(0, 0)} rig={foot} animation="animation" without={later} />
    <Sprite name="#gaoti" at={spot(140, 790)} picture={tools.paste} fill="horizontal" fillRange={0} />
    <Node name="flies" at={spot(240, 720)} components={[rocks(6, 0.4)]}>
      <Node name="fly" at={[-186, 190]} picture={fly} />
      <Node name="fly" at={[150, 90]} picture={fly} flip />
    </Node>
    <Node name="butterflies" hidden>
      <Node name="butterfly" at={spot(90, 510)} picture={butterfly} components={[pops(), rocks(14, 0.3)]} />
      <Node name="butterfly" at={spot(320, 560)} picture={butterfly} flip components={[pops(), rocks(14, 0.4)]} />
      <Node name="anklet" at={spot(420, 960)} picture={anklet} components={[pops()]} />
    </Node>
    <Node name="twinkle" at={spot(240, 800)} picture={effect('sparkles')} components={[pops()]} hidden />
    {atWork}
    <Node name="connectorContainer">
      {tools.onTheStrip.map((_, i) => (
        <Zone name={`1_${i + 1}Connector`} at={spot(270, 790)} size={[500, 640]} hidden={!openAtFirst.includes(i + 1)} />
      ))}
    </Node>
    <Zone name="bareFoot" at={spot(250, 780)} size={[460, 560]} />
    <Node name="doubt" at={spot(426, 396)} picture={effect('question', { scale: 0.6, turn: -12 })} components={[pops()]} hidden />
    <Speaker name="girlSay" at={spot(560, 400)} figure="herself" />
  </Level>
);
export default level;

/**
 * Taken of the level as it starts, less the paste.
 */
export const cover = photo(level, { at: spot(375, 730), tall: 688, hide: ['#gaoti'] });

/**
 * Spells out parts of the foot as figure and part joined by a dot: parts(6, 41) gives
 * girlSpine.mnxj_6 and girlSpine.mnxj_41.
 */
const parts = (...numbers: number[]) => numbers.map((part) => `girlSpine.mnxj_${part}`);
/**
 * The finished state is described here by hand, starting from the opening scene, and not reached
 * by playing. When the course of the level changes what is left on view, these two lists must
 * change too. Eighteen numbered parts of the foot go and six come, and the idle woman is shown
 * thrilled instead.
 */
export const end = photo(level, {
  at: spot(375, 700),
  tall: 688,
  hide: [
    'fug',
    'stricken',
    'fumes',
    'flies',
    '#gaoti',
    'girlSpine.faint',
    ...parts(1, 2, 3, 4, 5, 21, 22, 23, 24, 25, 26, 27, 29, 30, 31, 34, 36, 38),
  ],
  show: ['radiance', 'revived', 'butterflies', ...parts(6, 7, 8, 9, 10, 41)],
  plays: { herself: 'thrilled' },
});
