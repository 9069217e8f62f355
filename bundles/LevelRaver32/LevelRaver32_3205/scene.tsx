import { breathes, drawn, Flash, faceIn, Head, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { Satisfaction, Viewfinder } from 'Script/Game/Level/scene/snapshot';
import { box, cutout, type Person, put, shadow, shape } from 'art';
import * as couples from './couples';
import * as field from './field';

const { stout, lanky, slim, round, roundClothes } = couples;
const [leftWoman, leftMan, rightMan, rightWoman] = [124, 262, 482, 630];
const [onTheCart, floor] = [876, 1256];

// Pictures that several nodes show.
const skirt = { art: couples.skirt, name: 'skirt' };
const cap = { art: couples.cap, name: 'cap' };
const whiteSleeve = { art: couples.slimSleeves.white, name: 'whiteSleeve' };
const redSleeve = { art: couples.slimSleeves.red, name: 'redSleeve' };
const petals = { art: field.petals, name: 'petals' };

const glaring: Person = { turn: 1.1, eyes: 'angry', brows: 'angry', mouth: 'grit' };
const behind = /^(hairBack|neck)$/;

/** The four of them, with these faces instead of today's. */
const group = (looks: Partial<Record<keyof typeof couples.youth, Person>> = {}) => [
  <Node name="cart" at={spot(375, onTheCart)} picture={field.cart} />,
  <Node name="leftMan" at={spot(leftMan, onTheCart)} components={[breathes(1.008, 1.9)]}>
    <Node name="leftManBody" picture={stout.only(behind, looks.stout) + couples.stoutBody} />
    <Node name="leftManHandDown" picture={couples.stoutArms.down} hidden />
    <Head name="leftManHead" of={stout} look={looks.stout} hidden />
    <Head name="leftManFace" of={stout} look={glaring} />
    <Node name="leftKiss" at={[0, 522]} picture={couples.kiss} />
    <Node name="leftManBixin" picture={couples.stoutArms.heart} />
  </Node>,
  <Node name="rightMan" at={spot(rightMan, onTheCart)} components={[breathes(1.008, 1.9)]}>
    <Node name="rightManLeg1" picture={couples.lankyLegs.bare}>
      <Node name="wornDress" at={[0, 124]} picture={skirt} />
    </Node>
    <Node name="rightManLeg2" picture={couples.lankyLegs.trousers} hidden />
    <Node name="rightManBody" picture={lanky.only(behind, looks.lanky) + couples.lankyBody} />
    <Node name="rightManHandDown" picture={couples.lankyArms.down} hidden />
    <Head name="rightManHead1" of={lanky} look={{ ...glaring, flip: true }} blinksEvery={9} />
    <Head name="rightManHead2" of={lanky} look={looks.lanky} blinksEvery={2.9} hidden />
    <Node name="#r2-12" at={[30, 556]} turn={-26} picture={cap} />
    <Node name="#r2-12-1" at={[0, 540]} picture={cap} hidden />
    <Node name="rightManHandUp" picture={couples.lankyArms.heart} />
  </Node>,
  <Node name="heart" at={spot(378, 602)} picture={put(shape(couples.heart, '#FF6F9C', 0), { scale: 1.25 })} />,
  <Node name="sparks" at={spot(386, 416)} picture={couples.sparks} />,

  <Node name="leftWoman" at={spot(leftWoman, floor)} picture={shadow(100)}>
    <Node name="leftWomanLeg1" picture={couples.slimLegs.trousers} />
    <Node name="leftWomanLeg2" picture={couples.slimLegs.skirt} hidden />
    <Node name="upright" components={[breathes(1.012, 1.4)]}>
      <Node name="blouse" picture={slim.only(behind, looks.slim) + couples.slimClothes.blouse} />
      <Node name="leftWomanWhiteCloth" picture={couples.slimClothes.white} />
      <Node name="leftWomanRedCloth" picture={couples.slimClothes.red} hidden />
      <Head name="leftWomanHead" of={slim} look={looks.slim} blinksEvery={3.8} hidden />
      <Head name="leftWomanFace1" of={slim} look={{ eyes: 'wide', brows: 'sad', mouth: 'flat', extra: 'sweat' }}>
        <Node name="mouthful" picture={couples.mouthful} />
      </Head>
      <Node name="leftWomanEars1" picture={couples.rabbitEars} />
      <Node name="leftWomanEars2" picture={couples.slimCatEars} hidden />
      <Node name="leftWomanFinger1">
        <Node name="wagging" at={[150, 302]} picture={couples.waggingFinger} components={[rocks(12, 0.18)]} />
        <Node name="sleeve" picture={whiteSleeve} />
        <Node name="redSleeve1" picture={redSleeve} hidden />
      </Node>
      <Node name="leftWomanFinger2" hidden>
        <Node name="victory" at={[150, 302]} turn={-10} picture={couples.victory} />
        <Node name="sleeve" picture={whiteSleeve} />
        <Node name="redSleeve2" picture={redSleeve} hidden />
      </Node>
    </Node>
  </Node>,

  <Node name="rightWoman" at={spot(rightWoman, floor)} picture={shadow(100) + couples.roundLegs}>
    <Node name="upright" components={[breathes(1.012, 1.7)]}>
      <Node name="rightWomanNeck" picture={round.only(behind, looks.round)} />
      <Node name="rightWomanHandAll" picture={couples.thumbDown} />
      <Node name="rightWomanRedClothAll" picture={roundClothes.red.jumper}>
        <Node name="rightWomanRedHandDown" picture={roundClothes.red.low} />
        <Node name="rightWomanRedHandTop" picture={roundClothes.red.high} hidden />
      </Node>
      <Node name="rightWomanWhiteClothAll" picture={roundClothes.white.jumper} hidden>
        <Node name="rightWomanWhiteHandDown" picture={roundClothes.white.low} />
        <Node name="rightWomanWhiteHandTop" picture={roundClothes.white.high} hidden />
      </Node>
      <Node name="rightWomanHand2" picture={roundClothes.red.arm} />
      <Node name="rightWomanHand1" picture={roundClothes.white.arm} hidden />
      <Head name="rightWomanHead" of={round} look={looks.round} hidden />
      <Head name="rightWomanFace" of={round} look={{ eyes: 'tight', mouth: 'gasp' }}>
        <Node name="dentures" at={[-42, 296]} picture={couples.dentures} components={[rocks(7, 0.12)]} />
      </Head>
      <Node name="rightWomanEars" picture={couples.roundCatEars} />
    </Node>
  </Node>,
];

const mended = {
  hide: [
    ...['leftManFace', 'leftKiss', 'leftManBixin', 'heart', 'sparks', 'rightManLeg1', 'rightManHead1', '#r2-12', 'rightManHandUp'],
    ...['leftWomanLeg1', 'leftWomanWhiteCloth', 'leftWomanFace1', 'leftWomanEars1', 'leftWomanFinger1'],
    ...['rightWomanHandAll', 'rightWomanRedClothAll', 'rightWomanWhiteHandDown', 'rightWomanHand2', 'rightWomanFace'],
  ],
  show: [
    ...['leftManHead', 'leftManHandDown', 'rightManLeg2', 'rightManHead2', '#r2-12-1', 'rightManHandDown'],
    ...['leftWomanLeg2', 'leftWomanRedCloth', 'leftWomanHead', 'leftWomanEars2', 'leftWomanFinger2', 'redSleeve2'],
    ...['rightWomanWhiteClothAll', 'rightWomanWhiteHandTop', 'rightWomanHand1', 'rightWomanHead'],
  ],
};
const young = (moved = {}) => put(field.field, { x: -375, y: -667 }) + drawn(group(couples.youth), { ...mended, moved });
const print =
  shape(box(-336, -462, 672, 924, 16), '#FFF3D0') +
  put(cutout({ art: young(), cut: [0, 104, 1090] }, { width: 624, height: 820, radius: 90 }), { x: -312, y: -438 }) +
  put(field.rings, { y: 410 });

const level = (
  <Level name="LevelRaver32_3205" place={field.field} clock={false} front={<Satisfaction />}>
    {group()}
    <Node name="picnic" at={spot(376, 1290)} picture={field.picnic} />
    <Node name="emptyCup" at={spot(366, 1168)} picture={field.emptyCup} components={[pops()]} hidden />
    <Node name="finale" hidden>
      <Node name="petals" at={spot(96, 440)} picture={petals} components={[pops(), rocks(12, 0.8)]} />
      <Node name="petals" at={spot(660, 560)} picture={petals} components={[pops(), rocks(12, 0.9)]} />
      <Node name="petals" at={spot(380, 1000)} picture={petals} components={[pops(), rocks(12, 0.7)]} />
    </Node>

    <Zone name="leftDressConnector" at={spot(leftWoman, 1110)} size={[240, 330]} />
    <Zone name="rightWomanClothConnector" at={spot(rightWoman, 1020)} size={[240, 480]} />
    <Zone name="leftWomanFaceConnector" at={spot(leftWoman, 860)} size={[250, 280]} />
    <Zone name="redJumperClickNode" at={spot(rightWoman + 6, 1078)} size={[180, 160]} />
    <Zone name="leftManGrip" at={spot(leftMan + 4, 722)} size={[150, 292]} />
    <Zone name="menClickNode" at={spot(372, 652)} size={[360, 150]} />
    <Zone name="leftManFaceClickNode" at={spot(leftMan + 100, 470)} size={[400, 150]} />
    <Zone name="capClickNode" at={spot(502, 322)} size={[190, 120]} />
    <Zone name="leftKissClickNode" at={spot(leftMan, 346)} size={[160, 98]} />
    <Zone name="leftManFingerClickNode" at={spot(378, 610)} size={[170, 130]} />
    <Zone name="earsClickNode" at={spot(leftWoman + 10, 666)} size={[230, 210]} />
    <Zone name="leftWomanFingerClickNode" at={spot(280, 920)} size={[130, 170]} />
    <Zone name="biscuitClickNode" at={spot(leftWoman, 916)} size={[130, 110]} />
    <Zone name="rightWomanFaceClickNode" at={spot(rightWoman - 10, 912)} size={[220, 200]} />
    <Zone name="rightWomanFingerClickNode" at={spot(496, 1082)} size={[140, 130]} />

    <Item name="dressDrag" at={spot(rightMan, onTheCart - 124)} picture={skirt} opacity={0} />
    <Item name="whiteClothDrag" at={spot(leftWoman, floor - 218)} picture={couples.looseJumper} touch={[150, 160]} opacity={0} />
    <Item name="cup" at={spot(366, 1168)} picture={field.cup} />

    <Viewfinder />
    <Node name="#zp" at={spot(375, 722)} turn={-2} picture={{ art: print, density: 1.3 }} hidden />
    <Speaker name="leftManSay" at={spot(leftMan - 64, 340)} figure={['leftManHead', 'leftManFace'].map(faceIn)} />
    <Speaker name="rightManSay" at={spot(rightMan + 86, 330)} figure={['rightManHead1', 'rightManHead2'].map(faceIn)} leans="right" />
    <Speaker name="leftWomanSay" at={spot(leftWoman, 740)} figure={faceIn('leftWomanHead')} leans="left" />
    <Speaker name="rightWomanSay" at={spot(rightWoman, 770)} figure={faceIn('rightWomanHead')} leans="right" />
    <Flash />
  </Level>
);
export default level;

/** A wide picture has room for the wives beside their men. */
const beside = { leftWoman: [-100, 200], rightWoman: [90, 240] } as const;
export const cover = photo(level, { at: spot(375, 590), tall: 688, moved: beside });
export const end = { art: young(beside), cut: [0, -122, 688] as const };
