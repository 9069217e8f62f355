/** What lies before the suite: the corridor, two kicks and an embrace. */
import { breathes, Figure, Node, rocks, Speaker, scenery, spot, Words } from 'Script/Game/Level/scene';
import { thing } from 'art';
import { Cover, flourPuff, SpeedLines } from '../cast/props';
import * as people from './people';
import { blush, brace, corridor, partyNoise, rosyBubbles } from './suite';

/**
 * As const keeps size a pair of numbers and blocks the literal true when they are spread into a
 * Node; a plain object would widen them to number[] and boolean.
 */
const everything = { size: [1400, 2000], blocks: true } as const;
/**
 * Both kicks draw their puff from this one object, at scale 0.8 for the first and 0.65 for the
 * second, so a change of art or name reaches both shots.
 */
const flour = { art: flourPuff, name: 'flour' };

/**
 * The shots are siblings that stand ready from the start, and whatever plays them has to show and
 * hide them by name. Of the four, only animNode1 begins in view, under the opaque blackBg that
 * closes the list; animNode3 needs its opacity raised from 0 as well as being unhidden. The
 * numbers in the names do not follow the markup, where animNode3 stands before animNode2. The open
 * mouths zui_1 and zui are withheld so that jw and fushiSpine begin without them. The figures of
 * both kicks are given no animation here, so it has to be started along with their shot.
 */
export const cutScenes = (
  <>
    <Node name="animNode1" {...everything}>
      <Node name="sceneRoot" at={[-30, 20]} scale={1.7}>
        <Node name="corridor" at={spot(0, 0)} picture={scenery(corridor, 0.7)} />
        <Node name="partyNoise" at={spot(590, 420)} picture={partyNoise} components={[rocks(10, 0.25)]} />
        <Figure name="doorkeeper" at={spot(440, 1040)} rig={people.orderly} animation="idle" />
        <Figure name="dashou" at={spot(110, 1030)} scale={0.9} rig={people.bodyguard} animation="idle" />
        <Node name="jwNode" at={spot(1100, 1260)}>
          <Figure name="jwSpine" rig={people.arriving} animation="animation" flip />
        </Node>
        <Node name="qcNode" at={spot(265, 1320)} components={[breathes()]}>
          <Figure name="visitor" rig={people.heiress} animation="idle" without={people.unarmed} />
        </Node>
      </Node>
    </Node>
    <Node name="animNode3" opacity={0} hidden>
      <Cover name="rose" tint="#FFA8C8" opacity={255} />
      <Node name="pinkBg" picture={{ art: rosyBubbles, density: 0.35 }} opacity={190} />
      <Node name="blush" picture={{ art: blush, density: 0.1 }} />
      <Figure name="jw" at={spot(450, 1270)} scale={1.45} rig={people.catcher} animation="animation" without={['zui_1']} />
      <Figure name="fushiSpine" at={spot(540, 1270)} turn={38} scale={1.3} rig={people.caught} without={['zui']} />
      <Speaker name="talkNode1" at={spot(430, 470)} />
      <Speaker name="talkNode2" at={spot(200, 960)} hangs />
    </Node>
    <Node name="animNode2" hidden>
      <Cover name="amber" tint="#FFB43C" opacity={255} />
      <SpeedLines names={['speed1', 'speed2']} />
      <Figure name="flyingOrderly" at={spot(500, 1130)} scale={1.2} rig={people.orderly} />
      <Figure name="tifeiSpine" at={spot(220, 1220)} scale={1.35} rig={people.kicker} />
      <Node name="firstPuff" at={spot(560, 940)} scale={0.8} picture={flour} components={[rocks(8, 0.2)]} />
    </Node>
    <Node name="animNode4" hidden>
      <Cover name="crimson" tint="#F2545B" opacity={255} />
      <SpeedLines names={['speed3', 'speed4']} />
      <Node name="flyingCrutch" at={spot(420, 300)} picture={thing('crutch', { size: 190 })} components={[rocks(40, 0.5)]} />
      <Node name="flyingBrace" at={spot(130, 1120)} picture={brace} components={[rocks(30, 0.4)]} />
      <Figure name="aotianSpine" at={spot(295, 1120)} scale={1.15} rig={people.cured} flip />
      <Figure name="secondKick" at={spot(580, 1220)} scale={1.35} rig={people.kicker} flip />
      <Node name="secondPuff" at={spot(340, 980)} scale={0.65} picture={flour} components={[rocks(8, 0.2)]} />
    </Node>
    <Cover name="blackBg" opacity={255}>
      <Node name="bgLabel">
        <Words name="previously" say="level1202.addedPreviously" at={[0, 190]} size={[620, 70]} fontSize={40} colour="#FFC93C" />
        <Words name="cliffhanger" say="level1201.sound63" size={[620, 300]} fontSize={54} />
      </Node>
    </Cover>
  </>
);
