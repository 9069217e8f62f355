import {
  breathes,
  Figure,
  Level,
  Node,
  named,
  photo,
  pops,
  rocks,
  Speaker,
  Strip,
  StripItem,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { animalRig, bold, effect, shadow } from 'art';
import * as cosmetics from './cosmetics';
import * as face from './face';
import * as flat from './flat';
import * as people from './people';

const { small, headHeight } = people;
const herFeet = spot(205, 1130);
const hisFeet = spot(466, 1130);
const herWaist = 280;
const inTheMirror = spot(375, 690);

// Pictures that several nodes show.
const sparkles = named('sparkles', effect('sparkles'));
const bottle = named('bottle', bold(cosmetics.shampoo(), 2.4));
const pressedBottle = named('pressedBottle', bold(cosmetics.shampoo(10), 2.4));
const drop = named('drop', cosmetics.drop);
const scaredSpot = named('scaredSpot', face.scaredSpot);
const pencil = named('pencil', cosmetics.inHand(cosmetics.pencil));
const curler = named('curler', bold(cosmetics.curler, 2.4));
const rougeBrush = named('rougeBrush', cosmetics.inHand(cosmetics.brush('#FF8FB1', 28)));
/** Large and plain: it needs fewer pixels. */
const broad = (art: string) => ({ art, density: 1.15 });

const kitchen = (
  <Node name="sceen1">
    <Node name="kitchen" at={spot(0, 0)} picture={scenery(flat.kitchen, 0.8)} />
    <Node name="pots" at={spot(62, 764)} picture={broad(flat.tower(7))} components={[rocks(1.2, 1.3)]} />
    <Node name="morePots" at={spot(352, 764)} picture={broad(flat.tower(5))} components={[rocks(1.5, 1)]} />
    <Node name="limelight" at={spot(0, 0)} picture={scenery(flat.limelight, 0.25)} hidden />
    <Node name="beside" at={spot(640, 1100)} picture={shadow(70)}>
      <Figure name="partner" rig={people.partner} animation="idle" />
    </Node>
    <Node name="him" at={hisFeet} picture={shadow(90)}>
      <Figure name="zhuan" rig={people.husband} animation="animation" without={['zui']} />
      <Figure name="dishwasher" at={[4, -100]} rig={people.dishwasher} animation="scrubs" components={[pops()]} hidden />
    </Node>
    <Node name="loveSp" at={spot(570, 490)} picture={effect('hearts', { scale: 0.7 })} components={[pops(), rocks(10, 0.5)]} hidden />

    <Node name="woman1" at={herFeet} picture={shadow(90)}>
      <Node name="drudge" picture={people.drudge} components={[breathes(1.012)]} />
      <Node name="herHead" at={[0, headHeight]} components={[rocks(2, 1.4)]}>
        <Node name="head3" picture={small(face.freshHead)} />
        <Node name="face3-1" picture={small(face.tiredHead)} />
        <Node name="zang3" picture={small(face.soot)} />
        <Node name="features3" picture={small(face.lenses + face.sulk)} />
        <Node name="meitong3" picture={small(face.whites + face.wearyEyes)} />
        <Node name="meimao3-1" picture={small(face.wildBrows)} />
        <Node name="meimao3-2" picture={small(face.fineBrows)} hidden />
        <Node name="saihong3" picture={small(face.blush)} hidden />
        <Node name="dd3" picture={small(face.crossSpots)} />
        <Node name="kouhong3-1" picture={small(face.speaking)} hidden />
        <Node name="tou3" picture={small(face.washedHair)} hidden />
        <Node name="toufa3" picture={small(face.tangle)}>
          {face.leftovers.map(({ name, at: [x, y], art }) => (
            <Node name={`${name}3`} at={[x * people.smallScale, y * people.smallScale]} picture={small(art)} />
          ))}
        </Node>
      </Node>
    </Node>
    <Node name="woman2" at={[herFeet[0], herFeet[1] + herWaist]} hidden>
      <Node name="halfDone" at={[0, -herWaist]} picture={broad(people.blownAway)} />
    </Node>
    <Node name="belle" at={herFeet}>
      <Figure name="pinru" rig={people.belle} animation="animation2" hidden />
      <Node name="kouhong3-2" at={[0, headHeight]} picture={small(face.speakingRed)} hidden />
    </Node>
    <Node name="glitter" hidden>
      <Node name="left" at={spot(76, 640)} scale={0.7} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={spot(330, 560)} scale={0.6} picture={sparkles} components={[rocks(9, 0.9)]} />
    </Node>
    <Node name="tub" at={spot(500, 1296)} picture={flat.tub} />
    <Node name="slops" at={spot(170, 1262)} picture={flat.slops} />
  </Node>
);

const Shampoo = ({ name, x }: { name: string; x: number }) => (
  <Node name={name} at={[x, 330]} flip={x < 0} hidden>
    <Node name="$xfs" picture={bottle} />
    <Node name="$1" picture={pressedBottle} opacity={0} />
    <Node name="$shuid" at={[-64, 60]} picture={drop} hidden />
  </Node>
);

const tools = (
  <>
    <Shampoo name="xifashui1" x={210} />
    <Shampoo name="xifashui2" x={-210} />
    <Node name="paomo" at={[0, 200]} picture={broad(face.lather)} components={[pops()]} hidden />
    <Node name="faku" at={[0, 150]} picture={{ art: bold(cosmetics.headband, 5), density: 1 }} hidden />
    <Figure name="paopaoSp" rig={cosmetics.washing} animation="animation" hidden />
    {face.spots.map(([x, y], i) => (
      <>
        <Figure name={`fenciSp${i + 1}`} at={[x, -y]} rig={cosmetics.pricking} hidden />
        <Figure name={`xbjSp${i + 1}`} at={[x, -y]} rig={cosmetics.plucking} hidden />
      </>
    ))}
    <Node name="mianmo0" at={[110, 100]} picture={cosmetics.spatula} hidden />
    <Node name="meitong" at={[0, 4]} picture={face.lensPair} hidden />
    <Node name="jingzi" at={[-220, -250]} picture={bold(cosmetics.compact, 2.2)} hidden />
    <Node name="qidian" at={[110, -100]} picture={cosmetics.powderPuff} hidden />
    <Node name="meibiAll">
      <Node name="leftPencil" at={[-124, 112]} picture={pencil} hidden />
      <Node name="rightPencil" at={[56, 112]} picture={pencil} hidden />
    </Node>
    <Node name="jiemaojiaAll">
      <Node name="leftCurler" at={[-82, -24]} picture={curler} hidden />
      <Node name="rightCurler" at={[82, -24]} picture={curler} hidden />
    </Node>
    <Node
      name="huayanying"
      at={[86, 50]}
      picture={cosmetics.inHand(cosmetics.brush('#A85CE0', 14))}
      components={[rocks(14, 0.12)]}
      hidden
    />
    <Node
      name="kouhong"
      at={[50, -216]}
      picture={bold(cosmetics.lipstick, { scale: 2, turn: -36 })}
      components={[rocks(16, 0.16)]}
      hidden
    />
    <Node name="saihongzhuang" hidden>
      <Node name="shb1" at={[-128, -96]} picture={rougeBrush} flip components={[rocks(12, 0.1)]} />
      <Node name="shb2" at={[128, -96]} picture={rougeBrush} components={[rocks(12, 0.1)]} hidden />
    </Node>
  </>
);

const mirror = (
  <Node name="sceen2" hidden>
    <Node name="dressingRoom" at={spot(0, 0)} picture={scenery(flat.dressingRoom, 0.7)} />
    <Node
      name="dressReady"
      at={spot(650, 900)}
      picture={flat.hanger + bold(cosmetics.dress, { scale: 1.8 })}
      components={[pops(), rocks(4, 1)]}
      hidden
    />
    <Node name="herself" at={inTheMirror}>
      <Node name="neck" picture={{ art: face.neck, density: 1 }} />
      <Node name="cloth1" picture={{ art: face.apron, density: 1 }} />
      <Node name="cloth2" picture={{ art: face.gown, density: 1 }} hidden />
      <Node name="herFace" components={[rocks(0.8, 1.8)]}>
        <Node name="tou1" picture={broad(face.tiredHead)} />
        <Node name="tou2" picture={broad(face.freshHead)} hidden />
        <Node name="face1" picture={{ art: face.soot, density: 0.8 }} />
        <Node name="saihong" picture={broad(face.blush)} hidden />
        <Node name="eyes" picture={face.whites + face.wearyEyes} />
        <Node name="meitongD" picture={face.lenses} hidden />
        <Node name="yanying" picture={face.eyeShadow} hidden />
        <Node name="jiemao" picture={face.lashes} hidden />
        <Figure name="lids" rig={face.lids} animation="blinks" />
        <Node name="meimao1" picture={face.wildBrows} />
        <Node name="meimao" picture={face.fineBrows} hidden />
        <Node name="zui1">
          <Node name="sulk" picture={face.sulk} />
          <Node name="smile" picture={face.smile} hidden />
        </Node>
        <Node name="kouhongD" picture={face.redLips} hidden />
        <Node name="dd1" picture={face.crossSpots} />
        <Node name="dd2" picture={{ art: face.marks, density: 0.8 }} hidden />
        <Node name="ddBai">
          {face.spots.map(([x, y]) => (
            <Node name="spot" at={[x, -y]} picture={scaredSpot} opacity={0} />
          ))}
        </Node>
        <Node name="mianmoD" picture={broad(face.mask)} hidden />
        <Node name="toufa1" picture={broad(face.tangle)}>
          {face.leftovers.map(({ name, at, art }) => (
            <Node name={name} at={at} picture={art} />
          ))}
        </Node>
        <Node name="toufa2" picture={broad(face.washedHair)} hidden />
        <Node name="fajiaD" picture={broad(face.hairUp)} hidden />
      </Node>
      <Figure
        name="sparrow"
        at={[50, 300]}
        rig={animalRig('bird', { names: { idle: 'idle', cheers: 'cheer' }, scale: 0.8 })}
        animation="idle"
      />
      <Node name="twinkle" at={[-236, 200]} picture={sparkles} components={[pops()]} hidden />
      <Node name="doubt" at={[260, 300]} picture={effect('question', { scale: 0.7 })} components={[pops()]} hidden />
      {tools}
    </Node>
    <Node name="dressingTable" at={spot(0, 0)} picture={scenery(flat.dressingTable, 0.4)} />
  </Node>
);

const front = (
  <>
    <Strip hidden>
      {cosmetics.onTheStrip.map(([say, picture], i) => (
        <StripItem pair={i + 1} say={say} picture={picture} />
      ))}
    </Strip>
    <Node name="blockEvent" size={[750, 1334]} edges="fill" blocks hidden />
  </>
);

const openAtFirst = [1, 4, 14];
const level = (
  <Level name="LevelRaver32_3228" front={front}>
    {kitchen}
    {mirror}
    <Node name="connectorContainer">
      {cosmetics.onTheStrip.map((_, i) => (
        <Zone name={`1_${i + 1}Connector`} at={spot(375, 720)} size={[640, 800]} hidden={!openAtFirst.includes(i + 1)} />
      ))}
    </Node>
    <TryAgain at={spot(644, 1076)} size={[196, 88]} />
    <Speaker name="womanSay" at={spot(205, 540)} mouth="kouhong3-1" />
    <Speaker name="manSay" at={spot(466, 510)} figure="zhuan" />
    <Speaker name="woman2Say" at={spot(650, 500)} figure="partner" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 620), tall: 688, hide: ['sceen1'], show: ['sceen2'] });

export const end = photo(level, {
  at: spot(375, 830),
  tall: 688,
  hide: ['woman1', 'zhuan'],
  show: ['pinru', 'dishwasher', 'limelight', 'glitter'],
  plays: { partner: 'gapes' },
  moved: { tub: [0, 90], dishwasher: [0, 50] },
});
