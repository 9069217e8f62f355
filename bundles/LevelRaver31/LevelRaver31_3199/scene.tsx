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
const bed = spot(150, 1004);
const note = { art: things.note, name: 'bankNote' };
/** The way of the deposit, from his hand into the dog, and how each note is turned. */
const fluttering = [
  [-110, 250, 20],
  [-40, 205, -25],
  [-104, 150, 40],
  [-30, 100, -18],
] as const;

const level = (
  <Level name="LevelRaver31_3199" place={attic.attic} front={<Subtitle edges={{ top: 216 }} />}>
    <Node name="lamplight" at={spot(0, 0)} picture={scenery(attic.lamplight, 0.2)} hidden />
    <Node
      name="splendour"
      at={spot(360, 620)}
      picture={{ art: attic.splendour, density: 0.3 }}
      components={[pops(0.5), rocks(5, 1.5)]}
      hidden
    />
    <Node name="view" at={spot(0, 0)} picture={attic.view} />
    <Node name="wall" at={spot(170, 346)} picture={attic.crack} />
    <Node name="portrait" at={spot(158, 346)} picture={attic.portrait} components={[pops()]} hidden />
    <Node name="curtain1" at={spot(360, 420)} picture={attic.tornCurtains} />
    <Node name="curtain2" at={spot(360, 420)} picture={attic.curtains} components={[pops()]} hidden />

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

    <Node name="footPoint" at={spot(620, 900)} picture={things.pawPrints} />
    <Node name="polish" at={spot(616, 824)} picture={things.carpet} components={[pops()]} hidden />

    <Node name="bedDown1" at={bed} scale={0.82} picture={things.brokenBed} />
    <Node name="bedDown2" at={bed} scale={0.82} picture={things.soundBed} hidden />
    <Node name="bed" at={bed} scale={0.82} picture={things.mattress} />
    <Node name="cabinet1" at={spot(86, 1186)} picture={things.lameTable} />
    <Node name="cabinet2" at={spot(86, 1186)} picture={things.bedsideTable} components={[pops()]} hidden />
    <Node name="chair1" at={spot(196, 1300)} picture={things.brokenStool} />
    <Node name="chair2" at={spot(206, 1300)} picture={things.stool} components={[pops()]} hidden />

    <Node name="light1" at={spot(0, 0)} picture={scenery(attic.dusk, 0.05)}>
      <Node name="brokenLamp" at={[360, -262]} picture={attic.brokenLamp} components={[rocks(7, 1.1)]}>
        <Node name="sparks" at={[44, -20]} picture={attic.sparks} components={[rocks(14, 0.09)]} />
      </Node>
    </Node>
    <Node name="light2" at={spot(360, 238)} picture={attic.lamp} components={[pops()]} hidden />

    <Figure name="zhaodengSp" at={spot(630, 960)} rig={people.inspecting} animation="animation" hidden />
    <Node name="bill" at={spot(680, 770)} picture={people.bill} components={[pops()]} hidden />
    <Node name="herShadow" at={spot(370, 1196)} picture={shadow(100)} />
    <Figure name="tenant" at={spot(370, 1196)} rig={people.she} animation="idle" />
    <Node name="dog" at={spot(614, 1290)} picture={shadow(110)}>
      <Figure name="husky" rig={people.husky} animation="idle" flip />
      <Node name="feathers" picture={things.feathers} />
      <Node name="rag" at={[-10, 140]} picture={things.rag} components={[rocks(7, 0.3)]} />
      <Node name="bone" at={[-8, 142]} turn={8} picture={things.bone} components={[pops()]} hidden />
      <Node name="halo" at={[0, 304]} picture={people.halo} components={[pops(), rocks(6, 0.6)]} hidden />
      <Node name="deposit" at={[-8, 140]} components={[pops(0.5)]} hidden>
        <Node name="mouthful" picture={things.mouthful} components={[rocks(8, 0.12)]} />
        {fluttering.map(([x, y, turn], i) => (
          <Node name="flutter" at={[x, y]} turn={turn}>
            <Node name="bankNote" picture={note} components={[rocks(14, 0.4 + i * 0.07)]} />
          </Node>
        ))}
      </Node>
    </Node>

    <Zone name="chairConnector" at={spot(212, 1250)} size={[140, 150]} />
    <Zone name="wallConnector" at={spot(166, 342)} size={[200, 170]} />
    <Zone name="wcConnector" at={spot(122, 730)} size={[170, 230]} hidden />
    <Zone name="lightConnector" at={spot(360, 310)} size={[200, 160]} />
    <Zone name="mirrorConnector" at={spot(122, 524)} size={[170, 170]} hidden />
    <Zone name="curtainConnector" at={spot(360, 510)} size={[260, 250]} />
    <Zone name="cabinetConnector" at={spot(86, 1100)} size={[160, 170]} />
    <Zone name="footPointConnector" at={spot(624, 905)} size={[230, 170]} />
    <Zone name="bedConnector" at={spot(160, 926)} size={[320, 176]} hidden />
    <Zone name="bigDoorConnector" at={frontDoor} size={[204, 388]} />
    <Zone name="dogConnector" at={spot(614, 1150)} size={[210, 290]} />
    <Zone name="bedTouchNode" at={spot(160, 916)} size={[300, 170]} />
    <Zone name="doorClickNode" at={spot(122, 645)} size={[170, 410]} />

    <Node name="toolbox" at={spot(392, 1316)} picture={things.toolbox} />
    <Stack name="moneyOneTouchNode" at={spot(392, 1204)} size={[180, 160]} piece={things.spanner} count={10} rise={10} />
    <Speaker name="womanSay" at={spot(370, 912)} figure="tenant" hangs widest={360} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 750), tall: 620, hide: ['moneyOneTouchNode'], moved: { dog: [0, 190] } });

const mended = ['chair', 'wc', 'light', 'mirror', 'curtain', 'cabinet', 'bedDown'];
export const end = photo(level, {
  at: spot(375, 604),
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
    'rag',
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
    'splendour',
    'halo',
  ],
  plays: { zhaodengSp: 'weep', tenant: 'aghast', husky: 'gobble' },
  moved: { tenant: [-60, 110], zhaodengSp: [100, 110], dog: [-70, 316] },
});
