/*
 * Builds the level as one tree of named nodes, an office above a drill hall, and takes two photos
 * of it. Order in the tree is order of painting: furniture, litter, candidates from the back row
 * to the front, the ceremony, then the things to drag and the chief. Different states of one thing
 * are mounted together in one place, with the later ones `hidden`, so play consists of showing and
 * hiding by name. The names are therefore keys that the solution and the closing photo also rely
 * on.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as agents from './agents';
import * as chief from './chief';
import { Candidate, LeftBehind, Onlooker } from './line-up';
import * as office from './office';

/**
 * Shared by the closed, ajar and open safe and the cloth, whose art has one common origin; moved
 * singly, they would no longer fit over each other.
 */
const safeAt = spot(640, 668);
/**
 * Candidates 8 to 11 form the back row and are painted first, so that the rows in front overlap
 * them.
 */
const backToFront = [8, 9, 10, 11, 4, 5, 6, 7, 0, 1, 2, 3];
/**
 * The winner fails no test and leaves nothing behind, so he has no picture among the litter.
 */
const losers = backToFront.filter((i) => i !== agents.winner);
/** They line both sides of the hall, in three rows. */
// biome-ignore format: a row a line, each candidate with x and y
const onlookers = [
  [8, 76, 990], [9, 196, 984], [11, 556, 984], [10, 676, 990],
  [4, 62, 1146], [7, 186, 1140], [5, 676, 1146],
  [1, 76, 1304], [3, 190, 1310], [0, 566, 1310], [2, 672, 1304],
];
/**
 * One picture under one name for two nodes: the thing on the wall and, half as large again, the
 * mask over the chief's head.
 */
const mask = { art: office.monsterMask, name: 'r1-mj' };

/**
 * The chief's node is anchored at the middle of its lower edge, because her figures stand on 0, 0.
 * Her pistol comes before the pocket so that the cloth hides its lower half. The two firing
 * pictures share a place: a kick of 6 takes the turn from 10 to 4 and x from 26 to 20. The water
 * starts at scale 0 and is invisible until it is made to grow. Onlookers pop in one after another,
 * with numbers from 0.3 to 0.8 in steps of 0.05.
 */
const level = (
  <Level name="LevelRaver40_4094" place={office.headquarters}>
    <Node name="desk" at={spot(146, 660)} picture={office.desk} />
    <Zone name="drawers" at={spot(146, 604)} size={[250, 112]} />
    <Node name="safe" at={safeAt} picture={office.safe} />
    <Reach name="redCorner" at={safeAt} touch={[110, 88]} picture={office.clothInDoor} />
    <Node name="safeAjar" at={safeAt} picture={office.safeAjar} hidden />
    <Node name="#bxg-kai" at={safeAt} picture={office.openSafe} hidden />
    <Zone name="boxTouch" at={spot(640, 584)} size={[160, 170]} hidden />

    <Node name="litter">
      {losers.map((i) => (
        <LeftBehind i={i} />
      ))}
    </Node>
    {backToFront.map((i) => (
      <Candidate i={i} />
    ))}
    <Node name="ceremony" hidden>
      <Node name="limelight" at={spot(0, 0)} picture={scenery(office.limelight, 0.4)} />
      {onlookers.map(([i, x, y], k) => (
        <Onlooker i={i} at={spot(x, y)} components={[pops(0.3 + k * 0.05)]} />
      ))}
      <Node name="podium" at={spot(375, 1280)} components={[pops(0.4)]}>
        <Node name="champion" picture={agents.champion} components={[breathes(1.03, 1)]}>
          <Node name="noseBubble" at={[-24, 306]} picture={agents.noseBubble} components={[breathes(1.3, 1)]} />
          <Node name="snoring" at={[-120, 440]} picture={agents.snoring} components={[rocks(8, 0.8)]} />
        </Node>
      </Node>
    </Node>

    <Item name="bullseye" at={spot(104, 372)} picture={office.target} />
    <Item name="facepiece" at={spot(650, 348)} picture={mask} />
    <Item name="computer" at={spot(98, 502)} picture={office.computer} />
    <Item name="testPaper" at={spot(214, 500)} picture={office.testPaper} touch={[96, 110]} />
    <Item name="plate" at={spot(640, 458)} picture={office.tray} />
    <Item name="lock" at={spot(642, 588)} picture={office.padlock()} touch={[100, 110]} />
    <Item name="skirt" at={spot(640, 582)} picture={office.redDress} components={[pops()]} hidden />
    <Item name="ruler" at={spot(100, 684)} picture={office.tapeMeasure} touch={[130, 90]} touchAt={[6, 0]} />
    <Item name="magnifier" at={spot(250, 688)} picture={office.magnifier} touch={[110, 90]} />

    <Item name="girlAll" at={spot(384, 724)} size={[150, 370]} anchor={[0.5, 0]}>
      <Node name="shadow" picture={shadow(76)} />
      <Node name="girlNode_1">
        <Figure name="chief" rig={chief.inCharge} animation="idle" />
        <Node name="#qiang-1" at={[40, 104]} picture={chief.pistolInPocket} components={[rocks(4, 0.5)]} />
        <Node name="pocket" at={[40, 100]} picture={chief.pocket} />
      </Node>
      <Node name="girlNode_2" picture={chief.aiming} hidden>
        <Node name="#r1-q-1" at={[100, 214]} picture={chief.firing(0)} />
        <Node name="#r1-q-2" at={[100, 214]} picture={chief.firing(6)} />
      </Node>
      <Node name="girlNode_3" picture={chief.inRed} hidden>
        <Node name="#r1-hqz-1" at={[70, 130]} picture={office.glitter} />
      </Node>
      <Node name="#r1-mj" at={[0, 286]} scale={1.5} picture={mask} hidden>
        <Node name="#jingxia" scale={0.7} picture={office.fright} />
      </Node>
    </Item>
    <Zone name="girlTouch" at={spot(446, 604)} size={[110, 130]} />
    <Item name="gun" at={spot(520, 692)} size={[110, 90]} locked>
      <Node name="#q" at={[-90, 80]} turn={-40} picture={office.waterPistol} hidden />
    </Item>
    <Node name="waterNode" at={spot(562, 494)} scale={0} picture={{ art: office.jet, density: 3 }} />

    <Zone name="manConnector" at={spot(375, 1060)} size={[750, 580]} />
    <Zone name="girlConnector" at={spot(380, 536)} size={[166, 390]} />
    <Speaker name="girlSay" at={spot(298, 366)} figure="chief" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 650), tall: 688 });

/**
 * These names must match those that Candidate gives its outer nodes, or the rows would stay in the
 * photo among the onlookers. The winner is included, since the champion on the podium takes his
 * place.
 */
const lineUp = backToFront.map((i) => `manAll_${i}`);
/**
 * The same tree as the cover, changed for the photo: the ceremony starts hidden and has to be
 * shown here by name.
 */
export const end = photo(level, { at: spot(375, 989), tall: 610, hide: lineUp, show: ['ceremony'] });
