import {
  breathes,
  Figure,
  Item,
  Label,
  Level,
  Mask,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, put, shadow } from 'art';
import * as lift from './lift';
import { sinkAFloor, topFloor } from './measures';
import * as people from './people';
import * as things from './things';

const ground = 1130;
const [herX, hisX] = [250, 506];
const handbag = spot(330, 1290);
const dog = spot(626, 1296);
const corner = spot(116, 1210);

// Places on the two, counted from their feet.
const herFace = [0, -people.herFace] as const;
const pocket = [-46, 22 - people.herHips] as const;
const hand = [people.perfumeAt[0], -people.perfumeAt[1]] as const;
const behindHer = [-56, -34 - people.herHips] as const;
const face = [0, -people.hisFace] as const;
const finger = [people.jacketAt[0], -people.jacketAt[1]] as const;
const on = (x: number, [right, up]: readonly [number, number]) => spot(x + right, ground - up);

// Pictures that several nodes show.
const { binBag, headphones, phone, perfume, jacket, hair, note, bone } = things;
const drawings = { binBag, headphones, phone, perfume, jacket, hair, note, bone };
const shared = (name: keyof typeof drawings) => ({ art: drawings[name], name });
const shoe = { art: people.shoe, name: 'shoe' };
const litButton = { art: lift.litButton, name: 'litButton' };

const floors = Array.from({ length: topFloor + 1 }, (_, floor) => floor);
/** The top floor is its first child. */
const Display = ({ name, at }: { name: string; at: readonly [number, number] }) => (
  <Node name={name} at={at}>
    {floors.toReversed().map((floor) => (
      <Label name={`floor${floor}`} text={String(floor)} fontSize={40} colour="#FF7A5A" bold hidden={floor > 0} />
    ))}
  </Node>
);
const Notes = ({ name, x }: { name: string; x: number }) => (
  <Node name={name} at={[x, 40]}>
    <Node name="first" picture={shared('note')} opacity={0} />
    <Node name="second" at={[0, 44]} picture={shared('note')} opacity={0} />
  </Node>
);

const level = (
  <Level name="LevelRaver32_3206" clock={false} counter front={<Node name="blockEvent" size={[1100, 1734]} blocks hidden />}>
    <Node name="view" at={spot(0, 0)} picture={{ art: lift.view, density: 0.8 }} />
    <Node name="girder" at={spot(375, 370)} picture={lift.girder} />
    <Node name="cabin" at={spot(0, 0)} picture={scenery(lift.cabin)} />
    {/* As much of it as shows above their heads. */}
    <Zone name="window" at={spot(276, 492)} size={[280, 150]} />
    <Node name="dial" at={spot(385, 334)} picture={lift.dial}>
      <Node name="needle" at={[0, 6]} picture={lift.needle} />
    </Node>
    <Display name="dtNum1" at={spot(385, 370)} />
    <Display name="dtNum2" at={spot(62, 546)} />
    <Node name="redBtn">
      {floors.map((floor) => (
        <Node name={`button${floor}`} at={spot(...lift.button(floor))} picture={litButton} hidden={floor > 0} />
      ))}
    </Node>

    <Node name="monitor" at={spot(136, 318)} picture={lift.monitor}>
      <Mask name="screen" size={[180, 140]}>
        <Node name="womanInSiwa" at={[-66, -66]} turn={14} picture={people.onScreen(things.fullStocking)} hidden />
        <Node name="womanInZhan" at={[-40, -6]} picture={people.filmedHer} components={[rocks(2, 0.1)]} />
        <Node name="womanInHandPhone" at={[-40, -6]} picture={people.filmedPhoning} hidden />
        <Node name="womanInErji" at={[-40, -6]} picture={people.onScreen(headphones)} />
        <Node name="womanInFp" at={[-10, 4]} picture={people.filmedFree} hidden />
        <Node name="manIn" at={[42, 4]} picture={people.filmedHim}>
          <Node name="manInHair" picture={people.onScreen(things.hair)} />
          <Node name="manInNoHair" picture={people.onScreen(things.gleam)} hidden />
          <Node name="manInErji" picture={people.onScreen(headphones)} hidden />
          <Node name="manInCloth" picture={people.onScreen(things.hood)} hidden />
        </Node>
      </Mask>
      <Node name="recording" picture={lift.recording} />
    </Node>
    {/* The balloons drift across the window, clear of the monitor and the dial. */}
    <Node name="air" at={spot(375, 800)} scale={0.76}>
      <Node name="swFly" at={[0, -100]} picture={things.afloat(things.fullStocking)} hidden />
      <Node name="daiFly" at={[0, -100]} picture={things.afloat(things.fullBag)} hidden />
    </Node>
    <Figure name="fengshanSp" at={spot(630, 320)} rig={lift.fan} animation="animation" />
    <Node name="gust" at={spot(630, 320)} picture={lift.gust} components={[rocks(5, 0.1)]} hidden />
    <Node name="greenFan" at={spot(630, 320)} picture={things.greenFan} components={[pops(), rocks(6, 0.9)]} hidden />
    <Zone name="fengshanClickNode" at={spot(630, 340)} size={[170, 210]} />
    <Node name="hungJacket" at={spot(668, 884)} picture={shared('jacket')} components={[pops()]} hidden />

    <Node name="man" at={spot(hisX, ground)} picture={shadow(116)}>
      <Node name="hisBody" components={[breathes(1.012)]}>
        <Node name="trunk" picture={people.hisBody} />
        <Node name="manShoe" picture={shoe} components={[rocks(4, 0.25)]} />
        <Node name="holdingArm" picture={people.holdingArm} />
        <Node name="gropingArm" picture={people.gropingArm} components={[rocks(1.5, 0.2)]} hidden />
        <Node name="restingArm" picture={people.restingArm} hidden />
        <Node name="manCloth0" at={finger} picture={shared('jacket')} components={[rocks(2, 1.2)]} />
        <Figure name="hisFace" rig={people.smiling} animation="idle" />
        <Figure name="manTu" rig={people.retching} animation="idle" hidden />
        <Node name="manHair" at={face} picture={shared('hair')} />
        <Node name="manNoHair" at={face} picture={things.gleam} hidden />
        <Node name="manErji" at={face} picture={shared('headphones')} hidden>
          <Notes name="yinfu1" x={-100} />
          <Notes name="yinfu2" x={100} />
        </Node>
        <Node name="manCloth" at={face} picture={things.hood} components={[rocks(3, 0.4)]} hidden />
      </Node>
      <Node name="cq" at={[people.hisFoot, 0]} picture={things.sock} hidden>
        <Node name="lostShoe" at={[-40, -44]} turn={-16} picture={shoe} />
        <Figure name="cqSp" at={[-40, 36]} rig={things.smells} without={things.without.foot} animation="animation" />
      </Node>
      <Node name="scout" at={[people.hisFoot - 40, 0]} picture={things.scout} components={[rocks(14, 0.3)]} />
      <Node name="flies" at={[people.hisFoot - 40, 0]} picture={things.flies} components={[rocks(14, 0.3)]} hidden />
    </Node>
    <Node name="farewell" at={spot(hisX, 720)} picture={effect('hearts')} components={[pops(), rocks(8, 0.6)]} hidden />

    <Node name="qiAll" at={spot(110, 990)} picture={things.fart} opacity={0} hidden>
      <Figure name="jqSp" rig={things.smells} without={things.without.wind} animation="animation" />
    </Node>
    <Node name="herShadow" at={spot(herX, ground)} picture={shadow(84)} />
    <Node name="woman" at={spot(herX, ground)} components={[rocks(0.5, 0.09)]}>
      <Node name="dai1" at={behindHer} turn={100} scale={0.3} picture={things.fullBag} hidden />
      <Node name="womanSiwa" at={behindHer} turn={100} scale={0.3} picture={things.fullStocking} hidden />
      <Node name="womanBie" picture={people.holdingOn} />
      <Node name="womanDun" picture={people.squatting} hidden />
      <Node name="womanHandPhone" picture={people.phoning} hidden />
      <Node name="herTop">
        <Node name="womanPhoneOut" at={pocket} turn={14} picture={shared('phone')} components={[pops()]} hidden />
        <Node name="perfumeArm" picture={people.perfumeArm} />
        <Node name="womanFinger" at={hand} picture={shared('perfume')} />
        <Figure name="strainedFace" rig={people.strained} animation="idle" />
        <Figure name="womanHappyFace" rig={people.relieved} animation="idle" hidden />
        <Node name="erji0" at={herFace} picture={shared('headphones')} />
      </Node>
    </Node>
    <Node name="xq" at={spot(hisX, 820)} picture={things.mist} components={[pops()]} hidden>
      <Figure name="xqSp" at={[0, 30]} scale={[2, 1.3]} rig={things.smells} without={things.without.perfume} animation="animation" />
    </Node>

    <Node name="dai0" at={corner} picture={shared('binBag')} />
    <Node name="bao" at={handbag} picture={shadow(84) + things.handbag} />
    <Node name="baoOpen" at={handbag} picture={shadow(84) + things.openHandbag} hidden />
    <Figure name="dog1" at={dog} rig={things.dog} animation="animation" flip />
    <Figure name="dog2" at={dog} rig={things.barkingDog} animation="animation" flip hidden>
      <Node name="toy" at={[60, 210]} picture={shared('bone')} components={[rocks(40, 0.2)]} />
    </Figure>
    <Node name="chewedBone" at={spot(500, 1280)} turn={-40} picture={put(things.bone, { scale: 0.8 })} hidden />

    <Node name="fog" at={spot(375, 1130)} picture={{ art: things.fog, density: 0.7 }} components={[pops(0.5), rocks(1.5, 0.6)]} hidden>
      <Figure name="gassedDog" at={[220, 400]} turn={160} rig={things.gassedDog} animation="animation" />
    </Node>
    <Node name="womanFp" at={spot(310, 1090)} components={[pops(), rocks(3, 0.7)]} hidden>
      <Figure name="ballerina" rig={people.free} animation="animation" />
    </Node>

    <Zone name="womanConnector" at={spot(herX - 10, 830)} size={[250, 620]} />
    <Zone name="manConnector" at={spot(hisX, 780)} size={[250, 600]} />
    {/* A jacket held against his chest is on its way over his head. */}
    <Zone name="manHeadConnector" at={spot(hisX, 715)} size={[250, 470]} />
    <Zone name="dogConnector" at={spot(620, 1210)} size={[230, 210]} />
    {/* Up to the belly that she holds. */}
    <Zone name="womanLegClickNode" at={spot(herX, 996)} size={[160, 278]} />
    <Zone name="manShoeTouchNode" at={spot(hisX - 10, 1100)} size={[230, 100]} />
    <Zone name="baoTouchNode" at={spot(330, 1224)} size={[170, 150]} />
    <Zone name="boneEnd" at={spot(392, 1196)} size={[90, 88]} />
    <Zone name="buttons" at={spot(62, 704)} size={[88, 240]} />
    <Item name="daiDrag" at={corner} picture={shared('binBag')} opacity={0} />
    <Item name="gutou" at={spot(330, 1186)} picture={shared('bone')} hidden />
    <Item name="manHairDrag" at={on(hisX, face)} picture={shared('hair')} opacity={0} />
    <Item name="manClothDrag" at={on(hisX, finger)} picture={shared('jacket')} opacity={0} />
    <Item name="erjiDrag" at={on(herX, herFace)} picture={shared('headphones')} opacity={0} />
    <Item name="phone" at={on(herX, pocket)} picture={shared('phone')} touch={[90, 100]} opacity={0} hidden />
    <Item name="xsDrag" at={on(herX, hand)} picture={shared('perfume')} touch={[96, 100]} opacity={0} />
    <Speaker name="womanSay" at={spot(herX, 556)} figure="strainedFace" leans="left" />
    <Speaker name="manSay" at={spot(hisX, 500)} figure="manTu" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(385, 740), tall: 520 });
export const end = photo(level, {
  at: spot(375, 820),
  tall: 688,
  hide: ['man', 'woman', 'herShadow', 'dog1', 'dai0', 'bao', 'manIn', 'womanInZhan', 'womanInErji'],
  show: ['womanFp', 'womanInFp', 'fog', 'qiAll', 'swFly', 'daiFly'],
  moved: { view: [0, -sinkAFloor * topFloor], swFly: [220, 370], daiFly: [-560, 340], monitor: [640, -300] },
});
