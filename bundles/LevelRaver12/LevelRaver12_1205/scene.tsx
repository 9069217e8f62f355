/*
 * Sets up the stage as one tree of named nodes and takes two photos of it, a cover and an ending.
 * The first branch holds the hall, the heroine's party and seven challengers waiting in the wings;
 * the second, hidden at first, holds the close-up of the embrace. Siblings are painted in the
 * order they are listed, so position in the tree decides who stands in front. Names tie it
 * together: the photos move, show and hide nodes by name, and the without lists name slots of the
 * rigs. Rigs made by lean are drawn small and need the enlarged scale here, while the bodyguard
 * does not.
 */
import { breathes, Figure, Level, Node, photo, pops, Replies, rocks, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { effect, shadow } from 'art';
import { Cover, flourPuff } from '../cast/props';
import * as couple from './couple';
import * as society from './ladies';
import { enlarged } from './lean';
import * as hall from './orangery';

/** Where they stand on the dance floor, once the camera has made room for the challengers by moving so far. */
const floor = 1160;
/**
 * The party starts at union + pan = 358 and stands at 108 once moved by -pan, which is where
 * panEnd marks the spot.
 */
const pan = 250;
/**
 * Beyond the right edge, where the challengers wait until they are moved in.
 */
const wings = spot(1090, floor);
/** It lies to her left, so that a challenger who keeps her distance from it is still within reach of the fan. */
const union = 108;
/** His feet in the close-up, far below its middle. */
const his = [172, -680] as const;

const underfoot = { art: shadow(120), name: 'underfoot' };
const hearts = { art: effect('hearts'), name: 'hearts' };
/**
 * Numbered in the order of the ladies, so trophy1 is the hat of person1. The picture is kept as an
 * object of its own because the close-up hangs the same ones on the witness.
 */
const trophies = society.trophies.map(({ art, at }, i) => ({ at, name: `trophy${i + 1}`, picture: { art, name: `pride${i + 1}` } }));
/**
 * The rival comes last and so gets 7, the number that the tree tests to decide whether a figure
 * starts without flour or without the two stains.
 */
const challengers = [...society.ladies, society.rival].map((rig, i) => ({ rig, n: i + 1 }));
/** The boa lies under the necklace. */
const asWorn = [5, 1, 3, 4, 0, 2].map((i) => trophies[i]);

const front = [<Replies />, <Node name="bigMask" size={[1400, 2000]} blocks hidden />, <Cover name="blackBg" />];

/**
 * The challengers are listed in reverse, so person1 is painted last and stands before the others.
 * The knitter comes ahead of the couple and therefore appears behind them. His trophies are hidden
 * here, whereas the witness in the close-up wears all six from the start. The embrace and the
 * suitor must keep the same place, since one is the body and the other the head.
 */
const level = (
  <Level name="LevelRaver12_1205" clock={false} front={front}>
    <Node name="bgRoot">
      <Node name="#cj" at={spot(0, 0)} picture={hall.orangery}>
        <Node name="lurkers" at={[70, -540]} picture={{ art: society.lurkers, density: 1.1 }} />
        {[-130, 70, 960, 1270].map((x) => (
          <Node name="tree" at={[x, -850]} picture={hall.tree} />
        ))}
      </Node>
      <Node name="gloom" at={spot(0, 0)} picture={scenery(hall.gloom, 0.08)} opacity={0} />
      <Node name="panEnd" at={spot(union, floor)} />

      <Node name="unionNode" at={spot(union + pan, floor)}>
        <Node name="knitter" at={[282, 290]}>
          <Node name="shadow" picture={underfoot} scale={0.7} />
          <Figure name="dashou" rig={couple.bodyguard} animation="idle" />
          {asWorn.map((trophy) => (
            <Node {...trophy} hidden />
          ))}
        </Node>
        <Node name="gjyNode" at={[-170, 10]} picture={underfoot}>
          <Figure name="gjySpine" rig={couple.escort} scale={enlarged} animation="idle" without={['zui']} />
        </Node>
        <Node name="mqcNode" at={[104, 0]} flip>
          <Node name="shadow" picture={underfoot} />
          <Figure name="mqcSpine" rig={couple.heroine} scale={enlarged} animation="idle" without={['zui', 'emptyGlass']} />
          <Node name="floored" at={[-240, 0]} hidden>
            <Node name="ku" picture={{ art: couple.floored, density: 1 }} components={[breathes(1.04, 0.25)]} />
          </Node>
        </Node>
      </Node>

      <Node name="puddle" at={spot(558, floor)} picture={couple.puddle} components={[pops()]} hidden />
      {challengers.toReversed().map(({ rig, n }) => (
        <Node name={`person${n}`} at={wings} size={[320, 780]} anchor={[0.5, 0]} hidden>
          <Node name="shadow" picture={underfoot} />
          <Figure name={`spine${n}`} rig={rig} scale={enlarged} animation="idle" without={n < 7 ? ['flour'] : ['7/ku', '7/jiu']} flip />
        </Node>
      ))}
      <Node name="puff" at={spot(556, 690)} picture={flourPuff} components={[pops(0.15)]} hidden />
      <Figure name="jiuSpine" at={spot(580, 530)} rig={couple.splash} hidden />
      <Node name="glint" at={spot(84, 660)} picture={effect('sparkles', { scale: 0.8 })} components={[rocks(12, 0.5)]} hidden />
      <Zone name="jbArea" at={spot(92, 790)} size={[150, 220]} hidden>
        <Node name="#jb" at={[0, -46]} picture={couple.glass} hidden />
      </Zone>
    </Node>

    <Node name="maoci" at={spot(566, 386)} components={[pops()]} hidden>
      <Node name="shriek" scale={0.55} picture={{ art: society.shriek, density: 0.8 }} components={[rocks(2, 0.12)]} />
      <Words name="warCry" say="level1205.sound51" at={[-356, 70]} size={[350, 150]} turn={6} fontSize={46} colour="#FFE07A" />
    </Node>

    <Node name="animNode" hidden>
      <Node name="rapture" at={spot(0, 0)} picture={scenery(hall.rapture, 0.4)} />
      <Node name="animRoot" at={spot(375, 800)}>
        <Node name="notes" at={[-278, 60]} picture={couple.notes} components={[pops(), rocks(4, 0.25)]} hidden />
        <Node name="embrace" at={his} picture={{ art: couple.embrace, density: 1 }} />
        <Figure name="suitor" at={his} rig={couple.suitor} scale={enlarged} animation="idle" without={['animZui']} />
        <Node name="heartsLeft" at={[-260, 440]} picture={hearts} components={[rocks(8, 0.7)]} />
        <Node name="heartsRight" at={[270, 330]} picture={hearts} flip components={[rocks(8, 0.9)]} />
      </Node>
      <Node name="leftWindow" at={spot(76, 1420)} picture={hall.onlookersWindow} />
      <Node name="rightWindow" at={spot(668, 1420)} picture={hall.onlookersWindow} />
      <Node name="loser" at={spot(80, 1470)} picture={{ art: society.sobbingRival, density: 1 }} components={[breathes(1.03, 0.25)]} />
      <Node name="witness" at={spot(660, 1410)}>
        <Figure name="stillKnitting" rig={couple.bodyguard} animation="idle" />
        {asWorn.map(({ at, picture }) => (
          <Node name="worn" at={at} picture={picture} />
        ))}
      </Node>
      <Node name="boughs" at={spot(0, 0)} picture={scenery(hall.boughs, 0.75)} />
    </Node>

    <Speaker name="talkNode1" at={spot(220, 450)} />
    <Speaker name="talkNode2" at={spot(530, 410)} />
    <Speaker name="answerer" at={spot(230, 426)} />
    <Speaker name="questioner" at={spot(550, 426)} figure={challengers.map(({ n }) => `spine${n}`)} />
  </Level>
);
export default level;

/**
 * The hall and the party both shift by -pan, as if the camera had moved. The challenger goes from
 * 1090 to 558, directly over the puddle, while the heroine ends at 108 + 104 = 212, which leaves
 * 346 between them.
 */
const faceToFace = { '#cj': [-pan, 0], unionNode: [-pan, 0], person1: [-532, 0] } as const;
/**
 * The scale of 1, 1 undoes the flip on the heroine's node, so that she faces the challenger.
 */
export const cover = photo(level, {
  at: spot(375, 690),
  tall: 600,
  show: ['person1'],
  hide: ['gjyNode'],
  moved: faceToFace,
  scaled: { mqcNode: [1, 1] },
});
/**
 * The close-up replaces the hall, so one branch is hidden and the other shown. Each window has to
 * move by the same amount as the onlooker in it, or the two would come apart. The suitor plays
 * peeks, which swaps his relieved face for a smug one.
 */
export const end = photo(level, {
  at: spot(375, 750),
  tall: 688,
  hide: ['bgRoot'],
  show: ['animNode', 'notes'],
  plays: { suitor: 'peeks' },
  moved: { leftWindow: [-180, 210], loser: [-180, 210], rightWindow: [150, 210], witness: [150, 210] },
});
