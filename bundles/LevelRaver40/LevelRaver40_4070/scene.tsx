import {
  breathes,
  Figure,
  Flash,
  faceIn,
  Head,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as band from './band';
import * as club from './club';

const floor = 1140;
const belt = 900;
const [left, middle, right] = [142, 380, 614];

// Pictures that several nodes show.
const pinkShoe = { art: band.shoe(band.pink), name: 'pinkShoe' };
const blueShoe = { art: band.shoe(band.turquoise), name: 'blueShoe' };
const mike = { art: band.mike, name: 'mike' };
const curtain = { art: club.curtain, name: 'curtain' };
const loudspeaker = { art: club.loudspeaker(101), name: 'loudspeaker' };
const mirrorBall = { art: club.mirrorBall, name: 'mirrorBall' };
const confetti = { art: club.confetti, name: 'confetti' };

const leftFoot = { at: [-42, 27] } as const;
const rightFoot = { at: [42, 27], flip: true } as const;

/** A man from y to the floor. His words hang from his belt, off the faces and the cover that he is compared with. */
const voice = (x: number, y: number, ...heads: string[]) => {
  const anchor = [0.5, (floor - belt) / (floor - y)] as const;
  return { at: spot(x, belt), size: [236, floor - y], anchor, hangs: true, figure: heads.map(faceIn) } as const;
};

/** Beside the quiff hangs a curtain, which is pulled down, too. */
const asTheQuiffCurves = {
  type: 'PolygonCollider',
  points: [
    { x: 95, y: 95 },
    { x: 95, y: -95 },
    { x: -95, y: -95 },
    { x: -85, y: 0 },
    { x: -60, y: 45 },
    { x: -10, y: 95 },
  ],
  limitsTouches: true,
};

const level = (
  <Level name="LevelRaver40_4070" place={club.club} score="common.satisfaction">
    <Node name="lights" at={spot(0, 0)} hidden>
      <Node name="beams" picture={scenery(club.lights, 0.5)} />
      <Node name="confetti" at={[110, -450]} picture={confetti} components={[pops(), rocks(8, 0.7)]} />
      <Node name="confetti" at={[650, -450]} picture={confetti} components={[pops(), rocks(8, 0.6)]} />
    </Node>
    <Node name="record" at={spot(374, 378)} picture={{ art: club.record, density: 2 }} />
    <Item name="curtain1" at={spot(110, 246)} picture={curtain} />
    <Item name="curtain2" at={spot(640, 246)} size={[144, 200]} anchor={[0.5, 0.95]}>
      <Node name="cloth" picture={curtain} flip />
    </Item>
    <Node name="shadows" at={spot(middle, floor)} picture={[left, middle, right].map((x) => shadow(112, x - middle, 0, 0.6)).join('')} />
    <Node name="footstep1" at={spot(middle, floor)} picture={club.loudspeaker(68)} components={[pops()]} hidden />
    <Node name="footstep2" at={spot(right, floor)} picture={loudspeaker} components={[pops()]} hidden />

    <Node name="manNode1" at={spot(left, floor)} components={[breathes(1.012, 1.9)]}>
      <Node name="cape" picture={band.cape} components={[pops()]} hidden />
      <Node name="bassBody" picture={band.bassBody + band.bassShoes} />
      <Node name="#r1-2-1" picture={band.vest} />
      <Node name="#r1-2-2" picture={band.flares} hidden />
      <Node name="#r1-2-3" picture={band.cord} hidden />
      <Node name="bassArm" picture={band.bassArms.left} />
      <Node name="#r1-1" picture={band.bassArms.raised} />
      <Node name="#r1-1-1" picture={band.bassArms.right} hidden />
      <Head name="profile" of={band.bass} look={{ turn: 1.1, eyes: 'side', mouth: 'kiss' }} />
      <Head name="#r1-3-1" of={band.bass} hidden />
      <Node name="#r1-3-2" picture={band.pompadour} />
      <Node name="#r1-3-3" picture={band.combed} hidden />
      <Zone name="manHeadTouch1" at={[0, 680]} size={[190, 190]} components={[asTheQuiffCurves]} />
      <Zone name="manHeadTouch1_2" at={[0, 515]} size={[160, 140]} />
      <Zone name="manHandTouch1" at={[122, 540]} size={[90, 170]} />
    </Node>

    <Node name="manNode3" at={spot(right, floor)} components={[{ ...breathes(), playOnLoad: false }]}>
      <Node name="singerBody" picture={band.singerBody} />
      <Node name="shoeMan3_2" {...leftFoot} picture={blueShoe} />
      <Node name="shoeMan3_1" {...leftFoot} picture={pinkShoe} components={[pops()]} hidden />
      <Node name="singerShoe" {...rightFoot} picture={pinkShoe} />
      <Head name="#r3-1" of={band.singer} look={{ mouth: 'laugh' }} blinksEvery={2.9} />
      <Head name="#r3-2" of={band.singer} look={{ face: 'sobbing' }} hidden />
      <Figure name="manSpine" rig={band.clapping} animation="animation" />
      <Node name="body3_2" picture={band.singing} hidden />
      <Zone name="manHeadTouch3" at={[0, 420]} size={[180, 190]} />
    </Node>

    <Node name="manNode2" at={spot(middle, floor)} components={[breathes(1.012, 1.6)]}>
      <Node name="middleBody" picture={band.middleBody} />
      <Node name="middleShoe" {...leftFoot} picture={blueShoe} />
      <Node name="shoeMan2_2" {...rightFoot} picture={pinkShoe} />
      <Node name="shoeMan2_1" {...rightFoot} picture={blueShoe} hidden />
      <Node name="middleArm" picture={band.middleArms.left} />
      <Node name="#r2-1" at={band.shoulder} picture={band.middleArms.raised} />
      <Node name="#r2-2" picture={band.middleArms.right} hidden />
      <Head name="#r2-3" of={band.middle} look={{ turn: 1.1, eyes: 'side', mouth: 'small', flip: true }} />
      <Head name="#r2-4" of={band.middle} blinksEvery={4.1} hidden />
      <Node name="mikeMan2" at={[40, 268]} picture={mike} />
      <Node name="pocket" at={[40, 244]} picture={band.pocket} />
      <Zone name="manHeadTouch2" at={[-6, 460]} size={[160, 170]} />
      <Zone name="manArmTouch2" at={[118, 510]} size={[90, 160]} />
    </Node>

    <Item name="mike" at={spot(middle + 40, floor - 268)} picture={mike} touch={[96, 130]} opacity={0} />
    <Item name="shoeMove2" at={spot(middle + 42, floor - 27)} size={[110, 90]} anchor={[0.4, 0.5]} opacity={0}>
      <Node name="shoe" picture={pinkShoe} flip />
    </Item>
    <Item name="shoeMove3" at={spot(right - 42, floor - 27)} picture={blueShoe} touch={[100, 90]} touchAt={[-10, 0]} opacity={0} />
    <Item name="soundNode1" at={spot(160, 1274)} picture={loudspeaker} />
    <Item name="soundNode2" at={spot(592, 1274)} picture={loudspeaker} />

    <Node name="dozingFan" at={spot(376, 1316)} picture={club.dozingFan} components={[breathes(1.02, 1.2)]} />
    <Node name="finale" hidden>
      <Node name="ball" at={spot(110, 240)} picture={mirrorBall} components={[pops(), rocks(6, 0.8)]} />
      <Node name="ball" at={spot(650, 240)} picture={mirrorBall} components={[pops(), rocks(6, 0.9)]} />
      {club.fans.map((fan, i) => (
        <Node name={`fan${i}`} at={spot(130 + i * 245, 1420)} picture={fan} components={[pops(), rocks(4, 0.4 + i / 20)]} />
      ))}
    </Node>

    <Zone name="footstepConnector2" at={spot(middle, 1070)} size={[236, 280]} />
    <Zone name="footstepConnector3" at={spot(right, 1070)} size={[236, 280]} />
    <Zone name="manShoeConnector2" at={spot(middle, 1100)} size={[236, 200]} />
    <Zone name="manShoeConnector3" at={spot(right, 1100)} size={[236, 200]} />
    <Speaker name="manAll1" {...voice(left, 490, 'profile', '#r1-3-1')} />
    <Speaker name="manAll2" {...voice(middle, 570, '#r2-3', '#r2-4')} />
    <Speaker name="manAll3" {...voice(right, 610, '#r3-1', '#r3-2')} />
    <Flash />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 680), tall: 630 });

const wrong = ['#r1-2-1', '#r1-1', 'profile', '#r1-3-2', '#r2-1', '#r2-3', '#r3-1', 'manSpine', 'shoeMan2_2', 'shoeMan3_2'];
const used = ['curtain1', 'curtain2', 'mikeMan2', 'soundNode1', 'soundNode2', 'dozingFan'];
const bassMended = ['cape', '#r1-2-2', '#r1-2-3', '#r1-1-1', '#r1-3-1', '#r1-3-3'];
const othersMended = ['#r2-2', '#r2-4', '#r3-2', 'body3_2', 'shoeMan2_1', 'shoeMan3_1', 'footstep1', 'footstep2'];
export const end = photo(level, {
  at: spot(375, 757),
  tall: 688,
  hide: [...wrong, ...used],
  show: [...bassMended, ...othersMended, 'lights', 'finale'],
  moved: { manNode2: [0, 68], manNode3: [0, 101], fan0: [-215, 230], fan1: [455, 400], fan2: [200, 170] },
  plays: { [faceIn('#r1-3-1')]: 'cheer', [faceIn('#r2-4')]: 'cheer' },
});
