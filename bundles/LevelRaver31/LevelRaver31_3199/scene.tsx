import {
  breathes,
  Figure,
  Level,
  Mask,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Stack,
  Subtitle,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as attic from './attic';
import * as people from './people';
import * as things from './things';

const frontDoor = spot(616, 626);
const toiletDoor = spot(122, 820);
const bed = spot(192, 1064);
const note = { art: things.note, name: 'bankNote' };
/** Where the notes of the deposit flutter, and how they are turned. */
const fluttering = [
  [-250, -10, 20],
  [-10, 200, -25],
  [-20, 110, 12],
  [40, 330, -18],
  [-240, 290, 32],
  [-90, 400, -8],
] as const;

const level = (
  <Level name="LevelRaver31_3199" place={attic.attic} front={<Subtitle edges={{}} at={spot(375, 432)} />}>
    <Node name="lamplight" at={spot(0, 0)} picture={scenery(attic.lamplight, 0.2)} hidden />
    <Node name="view" at={spot(0, 0)} picture={attic.view} />
    <Node name="wall" at={spot(170, 346)} picture={attic.crack} />
    <Node name="portrait" at={spot(158, 346)} picture={attic.portrait} components={[pops()]} hidden />
    <Node name="curtain1" at={spot(360, 408)} picture={attic.tornCurtains} />
    <Node name="curtain2" at={spot(360, 408)} picture={attic.curtains} components={[pops()]} hidden />

    <Node name="smallRoom" at={toiletDoor} picture={attic.smallRoom} />
    <Node name="mirror1" at={spot(122, 524)} picture={attic.brokenMirror} />
    <Node name="mirror2" at={spot(122, 524)} picture={attic.mirror} components={[pops()]} hidden />
    <Node name="wc1" at={spot(122, 812)}>
      <Node name="puddle" at={[0, -10]} picture={attic.puddle} />
      <Node name="bowl" picture={attic.brokenToilet} />
      <Node name="fountain" at={[-6, 84]} picture={attic.fountain} components={[breathes(1.25, 0.16)]} />
    </Node>
    <Node name="wc2" at={spot(122, 812)} picture={attic.toilet} components={[pops()]} hidden />
    <Node name="door" at={toiletDoor} picture={attic.smallDoor} />
    <Node name="smallFrame" at={toiletDoor} picture={attic.smallFrame} />

    <Node name="landing" at={frontDoor} picture={attic.landing} />
    <Mask name="fanlight" at={spot(616, 356)} size={[204, 120]}>
      <Figure name="qinqiSp" at={[0, -60]} rig={people.relations} animation="animation" paused />
      <Node name="mourners" at={[0, -68]} picture={people.mourning} components={[breathes(1.04, 0.25)]} hidden />
    </Mask>
    <Mask name="doorway" at={frontDoor} size={[204, 388]}>
      <Figure name="dingmenSp" at={[18, -226]} rig={people.knocking} animation="animation" />
    </Mask>
    <Node name="bigFrame" at={frontDoor} picture={attic.bigFrame} />
    <Node name="bigDoor1" at={frontDoor} picture={attic.bittenDoor} />
    <Node name="bigDoor2" at={frontDoor} picture={attic.wholeDoor} hidden />
    <Node name="bigDoorOpen" at={frontDoor} picture={attic.openDoor} hidden />

    <Node name="footPoint" at={spot(626, 966)} picture={things.pawPrints} />
    <Node name="polish" at={spot(616, 950)} picture={things.polish} components={[pops()]} hidden />
    <Node name="dog" at={spot(318, 872)} picture={shadow(90)}>
      <Figure name="husky" at={[0, 14]} rig={people.husky} animation="idle" />
      <Node name="removalBox" picture={things.removalBox} />
      <Node name="bone" at={[6, 122]} turn={8} picture={things.bone} components={[pops()]} hidden />
      <Node name="halo" at={[0, 258]} picture={people.halo} components={[pops(), rocks(6, 0.6)]} hidden />
    </Node>

    <Node name="bedDown1" at={bed} picture={things.brokenBed} />
    <Node name="bedDown2" at={bed} picture={things.soundBed} hidden />
    <Node name="bed" at={bed} picture={things.mattress} />
    <Node name="cabinet1" at={spot(96, 1262)} picture={things.lameTable} />
    <Node name="cabinet2" at={spot(96, 1262)} picture={things.bedsideTable} components={[pops()]} hidden />
    <Node name="chair1" at={spot(272, 1272)} picture={things.brokenStool} />
    <Node name="chair2" at={spot(272, 1272)} picture={things.stool} components={[pops()]} hidden />

    <Node name="light1" at={spot(0, 0)} picture={scenery(attic.dusk, 0.05)}>
      <Node name="brokenLamp" at={[360, -238]} picture={attic.brokenLamp} components={[rocks(7, 1.1)]}>
        <Node name="sparks" at={[44, -20]} picture={attic.sparks} components={[rocks(14, 0.09)]} />
      </Node>
    </Node>
    <Node name="light2" at={spot(360, 238)} picture={attic.lamp} components={[pops()]} hidden />

    <Figure name="zhaodengSp" at={spot(630, 1010)} rig={people.inspecting} animation="animation" hidden />
    <Node name="bill" at={spot(668, 830)} picture={people.bill} components={[pops()]} hidden />
    <Node name="herShadow" at={spot(452, 1306)} picture={shadow(80)} />
    <Figure name="tenant" at={spot(452, 1306)} rig={people.she} animation="idle" />
    <Node name="deposit" at={spot(450, 900)} components={[pops(0.5)]} hidden>
      <Node name="confetti" at={[130, 400]} picture={things.confetti} />
      {fluttering.map(([x, y, turn], i) => (
        <Node name="flutter" at={[x, y]} turn={turn}>
          <Node name="bankNote" picture={note} components={[rocks(14, 0.4 + i * 0.07)]} />
        </Node>
      ))}
    </Node>

    <Zone name="chairConnector" at={spot(276, 1210)} size={[160, 160]} />
    <Zone name="wallConnector" at={spot(166, 342)} size={[200, 170]} />
    <Zone name="wcConnector" at={spot(122, 730)} size={[170, 230]} hidden />
    <Zone name="lightConnector" at={spot(360, 304)} size={[170, 150]} />
    <Zone name="mirrorConnector" at={spot(122, 524)} size={[170, 170]} hidden />
    <Zone name="curtainConnector" at={spot(360, 510)} size={[260, 250]} />
    <Zone name="cabinetConnector" at={spot(104, 1186)} size={[170, 190]} />
    <Zone name="footPointConnector" at={spot(640, 966)} size={[210, 270]} />
    <Zone name="bedConnector" at={spot(192, 980)} size={[350, 180]} hidden />
    <Zone name="bigDoorConnector" at={frontDoor} size={[204, 388]} />
    <Zone name="dogConnector" at={spot(318, 760)} size={[160, 220]} />
    <Zone name="bedTouchNode" at={spot(192, 970)} size={[340, 170]} />
    <Zone name="doorClickNode" at={spot(122, 630)} size={[170, 380]} />

    <Node name="toolbox" at={spot(644, 1298)} picture={things.toolbox} />
    <Stack name="moneyOneTouchNode" at={spot(644, 1186)} size={[180, 160]} piece={things.spanner} count={10} rise={10} />
    <Speaker name="womanSay" at={spot(470, 936)} leans="right" figure="tenant" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(385, 780), tall: 540, hide: ['moneyOneTouchNode'], moved: { tenant: [14, 150] } });

const mended = ['chair', 'wc', 'light', 'mirror', 'curtain', 'cabinet', 'bedDown'];
export const end = photo(level, {
  at: spot(375, 620),
  tall: 690,
  hide: [
    ...mended.map((name) => `${name}1`),
    'wall',
    'footPoint',
    'door',
    'bigDoor1',
    'dingmenSp',
    'qinqiSp',
    'zhaodengSp.beam',
    'moneyOneTouchNode',
    'herShadow',
  ],
  show: [
    ...mended.map((name) => `${name}2`),
    'lamplight',
    'portrait',
    'polish',
    'bigDoorOpen',
    'zhaodengSp',
    'mourners',
    'deposit',
    'bone',
    'halo',
  ],
  plays: { zhaodengSp: 'weep', tenant: 'glad', husky: 'innocent' },
  moved: {
    tenant: [44, 356],
    zhaodengSp: [100, 70],
    dog: [-40, -50],
    deposit: [10, 255],
    bed: [-290, 116],
    bedDown2: [-290, 116],
    chair2: [586, 330],
    cabinet2: [60, 310],
  },
});
