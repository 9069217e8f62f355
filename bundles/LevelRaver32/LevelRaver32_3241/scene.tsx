import {
  breathes,
  drawn,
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
  Score,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { box, cutout, put, shadow, shape } from 'art';
import * as chamber from './chamber';
import * as friends from './friends';

const floor = 1140;
/** The seats on the bed; whoever sits there has her feet so far below. */
const [left, middle, right, seats] = [-180, 0, 180, -150];
const feet = [0, 817 - floor] as const;
const onTheQuilts = 916;
const cheeks = floor - friends.brideFace + 30;

// Pictures that several nodes show.
const crown = { art: chamber.crown, name: 'crown' };
const hairTie = { art: chamber.hairTie, name: 'hairTie' };
const stockings = { art: chamber.stockings, name: 'stockings' };
const finger = { art: friends.finger, name: 'finger' };
const confetti = { art: chamber.confetti, name: 'confetti' };

const Leg = ({ name, number, of, hidden }: { name: string; number: number; of: typeof friends.leftLeg; hidden?: boolean }) => (
  <Node name={name} picture={of.bare} hidden={hidden}>
    <Node name={`tuimao${number}`} picture={of.hair} />
    <Node name={`stocking${number}`} picture={of.stocking} hidden />
  </Node>
);

const onCrown = 62;
const ties = [spot(592, 1136), spot(662, 1136)];

const room = [
  <Node name="finale" at={spot(0, 0)} picture={scenery(chamber.blessing, 0.3)} hidden>
    <Node name="confetti" at={[170, -680]} picture={confetti} components={[pops(), rocks(9, 0.7)]} />
    <Node name="confetti" at={[590, -520]} picture={confetti} components={[pops(), rocks(9, 0.9)]} />
  </Node>,
  <Node name="xi" at={spot(156, 500)} turn={32} picture={chamber.doubleHappiness} />,
  <Node name="hanger" at={spot(652, 500)} picture={chamber.hanger} />,
  <Node name="siwa0" at={spot(430, 1226)} turn={76} picture={stockings} />,

  <Node name="topWoman" at={spot(375, onTheQuilts)} components={[breathes(1.008, 1.5)]}>
    <Node name="catcherBody" picture={friends.catcherBody} />
    <Head name="topHead" of={friends.catcher} blinksEvery={2.9} />
    <Node name="topHandUp" picture={friends.armsUp} />
  </Node>,

  <Node name="rightWoman" at={[right, seats]}>
    <Node name="seated" at={feet} picture={shadow(96)}>
      <Node name="upright" components={[breathes(1.01, 2)]}>
        <Node name="tomboyBody" picture={friends.tomboyBody} />
        <Head name="rightHead" of={friends.tomboy} blinksEvery={4.1} />
        <Node name="toushi0" at={[8, friends.tomboyFace + onCrown]} turn={-12} picture={crown} />
      </Node>
      <Leg name="leftLeg" number={1} of={friends.leftLeg} />
      <Leg name="rightLeg2" number={3} of={friends.straightLeg} hidden />
      <Leg name="rightLeg1" number={2} of={friends.crossedLeg} />
    </Node>
  </Node>,

  <Node name="leftWoman" at={[middle, seats]}>
    <Node name="seated" at={feet} picture={shadow(90)}>
      <Node name="upright" components={[breathes(1.02, 1.4)]}>
        <Node name="leftCloth1" picture={friends.pyjamas} />
        <Node name="leftCloth2" picture={friends.dressed} hidden />
        <Head name="awake" of={friends.sleeper} hidden />
        <Head name="shuijiao" of={friends.sleeper} look={{ face: 'asleep', extra: 'none' }}>
          <Node name="sleepMask" picture={friends.sleepMask} />
          <Node name="snore" at={[76, 470]} picture={friends.snore} components={[rocks(8, 1.4)]} />
        </Head>
      </Node>
      <Zone name="leftWomanFaceClickNode" at={[0, 370]} size={[170, 200]} />
      <Zone name="leftWomanConnector" at={[0, 240]} size={[190, 500]} />
    </Node>
  </Node>,

  <Node name="topHandDown" at={spot(375, onTheQuilts)} picture={friends.armsDown(cheeks - onTheQuilts)} hidden />,
  <Node name="xinniang" at={[left, seats]}>
    <Node name="seated" at={feet} picture={shadow(96)}>
      <Node name="bareFeet" picture={friends.bareFeet} />
      <Node name="upright" components={[breathes(1.012, 1.1)]}>
        <Node name="brideBody" picture={friends.brideBody} />
        <Node name="xinniangHead1" picture={friends.tangle}>
          <Head name="tangled" of={friends.bride} />
          <Zone name="stuckComb" at={[-50, 504]} size={[100, 90]} />
        </Node>
        <Node name="xinniangHead2" picture={friends.buns} hidden>
          <Head name="combed" of={friends.bride} look={friends.tidy} />
        </Node>
        <Node name="fengguang" at={[0, friends.brideFace + onCrown]} picture={crown} components={[pops()]} hidden />
      </Node>
      <Node name="xinniangShoe" picture={friends.redShoes} components={[pops()]} hidden />
      <Zone name="xinniangConnector" at={[0, 250]} size={[200, 540]} />
    </Node>
  </Node>,
  <Node name="rightTopFinger" at={spot(479, cheeks - 20)} picture={finger} hidden />,
  <Node name="leftTopFinger" at={spot(271, cheeks - 20)} picture={finger} flip hidden />,

  <Node name="teaTray" at={spot(116, 1262)} picture={chamber.teaTray} />,
  <Node name="droppedGlove" at={spot(284, 1256)} turn={-70} picture={chamber.glove} components={[pops()]} hidden />,
  <Figure name="dog" at={spot(620, 1312)} rig={chamber.dog} animation="animation" />,
  <Node name="toushen1" at={ties[0]} turn={40} picture={hairTie} />,
  <Node name="toushen2" at={ties[1]} turn={-40} picture={hairTie} />,
];

/** The room once nothing is wrong with it. */
const faces = ['tangled', 'combed', 'awake', 'rightHead', 'topHead'].map(faceIn);
const perfect = {
  hide: [
    'bareFeet',
    'leftCloth1',
    'shuijiao',
    'xinniangHead1',
    'topHandUp',
    'toushi0',
    'siwa0',
    'toushen1',
    'toushen2',
    'rightLeg1',
    'tuimao1',
    'tuimao3',
  ],
  show: [
    'xinniangShoe',
    'leftCloth2',
    'awake',
    'xinniangHead2',
    'topHandDown',
    'rightTopFinger',
    'leftTopFinger',
    'fengguang',
    'rightLeg2',
    'stocking1',
    'stocking3',
    'finale',
  ],
  moved: { xinniang: [middle - left, 0], leftWoman: [left - middle, 0] },
  turned: { xi: -32 },
  plays: Object.fromEntries(faces.map((face) => [face, 'cheer'])),
} as const;

const snapshot = put(chamber.chamber, { x: -375, y: -667 }) + drawn(room, { ...perfect, hide: [...perfect.hide, 'dog'] });
const print =
  shape(box(-324, -410, 648, 820, 14), '#FFFBF0') +
  put(cutout({ art: snapshot, cut: [0, 42, 890] }, { width: 600, height: 720, radius: 4 }), { x: -300, y: -386 });

const level = (
  <Level name="LevelRaver32_3241" place={chamber.chamber} clock={false} counter front={<Score say="common.satisfaction" mark="heart" />}>
    {room}
    <Zone name="xiClickNode" at={spot(156, 500)} size={[180, 180]} />
    <Zone name="otherBuns" at={spot(375, 370)} size={[260, 260]} />
    <Zone name="tooEarly" at={spot(522, 436)} size={[140, 220]} />
    <Zone name="topWomanHandTouchNode" at={spot(522, 436)} size={[140, 220]} hidden />
    <Zone name="rightLegTouchNode" at={spot(545, 1030)} size={[250, 170]} />
    <Zone name="rightWomanConnector" at={spot(566, 910)} size={[210, 500]} />

    <Item name="xinniangDrag" at={spot(195, 900)} size={[180, 460]} movesNode="xinniang" />
    <Item name="shoeDrag" at={spot(130, 292)} picture={chamber.shoes} touch={[150, 100]} />
    <Item name="qipaoDrag" at={spot(652, 500)} picture={chamber.qipao} />
    <Item name="siwaDrag" at={spot(430, 1226)} turn={76} picture={stockings} opacity={0} />
    <Item name="toushiDrag" at={spot(563, floor - friends.tomboyFace - onCrown)} turn={-12} picture={crown} opacity={0} />
    <Item name="huanDrag" at={spot(627, 1136)} size={[150, 110]} opacity={0}>
      <Node name="tie" at={[-35, 0]} turn={40} picture={hairTie} />
      <Node name="tie" at={[35, 0]} turn={-40} picture={hairTie} />
    </Item>

    <Node name="xiangji" at={spot(375, 1030)} picture={chamber.camera} hidden />
    <Node name="photo" at={spot(375, 770)} turn={3} picture={{ art: print, density: 1.2 }} opacity={0} hidden />
    <Speaker name="downSay" at={spot(195, 712)} figure={['tangled', 'combed'].map(faceIn)} />
    <Speaker name="leftSay" at={spot(375, 712)} figure={['awake', 'shuijiao'].map(faceIn)} />
    <Speaker name="rightSay" at={spot(570, 712)} figure={faceIn('rightHead')} />
    <Speaker name="topSay" at={spot(375, 352)} figure={faceIn('topHead')} />
    <Flash />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 620), tall: 688 });
export const end = photo(level, { at: spot(375, 580), tall: 688, ...perfect, hide: [...perfect.hide, 'qipaoDrag'] });
