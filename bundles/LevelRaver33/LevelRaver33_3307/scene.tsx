import {
  Backdrop,
  breathes,
  Choice,
  Figure,
  faceIn,
  Head,
  Item,
  Level,
  Meter,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Subtitle,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import * as coast from './coast';
import * as moped from './moped';
import * as riders from './riders';

/** On the moped, places count like those of the stage's drawing. */
const on = (x: number, y: number) => [x, -y] as const;
const [back, front, axles] = [240, 600, 1160];
const head = [364, 792] as const;
const hisFeet = on(head[0], head[1] - riders.hisFace);
const rack = on(180, 1000);
const rider = { at: spot(370, 880), size: [280, 420] } as const;
const wheels = { at: spot(420, 1170), size: [580, 220] } as const;
const everything = [1100, 1734] as const;
const faces = ['dozing', 'meimao', 'manSmile'];

// Pictures that several nodes show.
const baldTyre = { art: moped.baldTyre, name: 'baldTyre' };
const groovedTyre = { art: moped.groovedTyre, name: 'groovedTyre' };
const burger = { art: moped.burger, name: 'burger' };
const knife = { art: moped.knife, name: 'knife' };
const rocket = { art: moped.rocket, name: 'rocket' };
const spark = { art: moped.spark, name: 'spark' };
const streak = { art: coast.streak, name: 'streak' };

const speedometer = <Meter label="speedNum" mark={moped.dial} width={380} edges={{ bottom: 8 }} />;
const belowThePlane = <Subtitle edges={undefined} at={spot(375, 610)} />;

const level = (
  <Level
    name="LevelRaver33_3307"
    place={{ art: coast.seaside, density: 0.7, seen: [-175, -200, 1100, 840] }}
    front={[speedometer, belowThePlane]}
  >
    <Backdrop name="bjAll" art={coast.roadside} width={coast.round} density={0.7} />
    {/* The lad's places are counted from here. */}
    <Node name="farLane" at={spot(240, 668)}>
      <Node name="otherAll" at={[-20, 0]} picture={riders.underRacer}>
        <Node name="otherWheel1" at={[-92, 44]} scale={0.54} picture={baldTyre} />
        <Node name="otherWheel2" at={[98, 44]} scale={0.54} picture={baldTyre} />
        <Node name="racer" picture={riders.racer} components={[breathes(1.02, 0.15)]}>
          <Node name="sneer" picture={riders.sneering} />
          <Node name="worry" picture={riders.worried} hidden />
          <Node name="jingyaFace" picture={riders.aghast} hidden />
        </Node>
        <Zone name="rival" at={[0, 110]} size={[320, 300]} />
      </Node>
    </Node>
    <Node name="streaks" opacity={0}>
      {[spot(120, 470), spot(560, 520), spot(660, 790), spot(60, 900), spot(420, 1268), spot(760, 1060)].map((at) => (
        <Node name="streak" at={at} picture={streak} />
      ))}
    </Node>
    <Figure name="gull" at={spot(96, 742)} rig={riders.gull} animation="animation" />
    <Node name="hanbao0" at={spot(100, 822)} picture={burger} />

    <Node name="shade" at={spot(0, 0)} picture={moped.shade} />
    <Node name="wheelie" at={spot(back, axles)}>
      <Node name="moped" at={[-back, axles]}>
        <Figure name="fangpiSp" at={on(290, 1010)} rig={moped.wind} animation="animation" components={[pops()]} hidden />
        <Figure name="huolun1" at={on(back, axles)} rig={moped.fireWheel} animation="animation" hidden />
        <Figure name="huolun2" at={on(front, axles)} rig={moped.fireWheel} animation="animation" hidden />
        <Node name="backWheelAll" at={on(back, axles)}>
          <Node name="backWheel1" picture={baldTyre} />
          <Node name="backWheel2" picture={groovedTyre} hidden />
        </Node>
        <Node name="frontWheelAll" at={on(front, axles)}>
          <Node name="frontWheel1" picture={baldTyre} />
          <Node name="frontWheel2" picture={groovedTyre} hidden />
        </Node>
        <Node name="youdi" hidden>
          <Figure name="frontDrops" at={on(510, 1216)} rig={moped.drops} animation="animation" />
          <Figure name="backDrops" at={on(150, 1226)} rig={moped.drops} animation="animation" />
        </Node>
        <Node name="tielian" at={on(562, 970)} picture={moped.chain} hidden>
          <Node name="aloft" at={[60, 610]} scale={1.2}>
            <Node name="plane" picture={moped.plane} components={[rocks(3, 0.3)]} />
          </Node>
        </Node>
        <Node name="body" picture={moped.body} />
        <Node name="phone" at={on(578, 850)} turn={-10} picture={moped.phone} />
        <Node name="xiangClose" at={rack} picture={moped.shutBox} />
        <Node name="xiangOpenAll" at={rack} hidden>
          <Node name="pao0" at={[14, 106]} turn={50} picture={rocket} />
          <Node name="openBox" picture={moped.openBox} />
          <Node name="throwAway" picture={moped.throwAway} components={[pops()]} hidden />
        </Node>
        <Figure name="penhuoSp" at={on(140, 1150)} rig={moped.jet} hidden />
        <Figure name="paoSp" at={on(200, 1070)} rig={moped.burningRocket} animation="animation" components={[pops()]} hidden />

        <Node name="trunk" picture={riders.trunk + riders.leg} />
        <Node name="manCloth" picture={riders.coat} />
        <Node name="knifeHandle" picture={riders.knifeHandle} />
        <Node name="pocket" picture={riders.pocket} />
        <Node name="bareArm" picture={riders.bareArm} />
        <Node name="manLeftCloth" picture={riders.sleeve} />
        <Head name="dozing" at={hisFeet} of={riders.grandpa} look={{ eyes: 'half', brows: 'raised', mouth: 'smile', turn: 0.6 }} />
        <Head name="meimao" at={hisFeet} of={riders.grandpa} look={{ face: 'angry', turn: 0.6 }} hidden />
        <Head name="manSmile" at={hisFeet} of={riders.grandpa} look={{ face: 'laughing', glasses: 'sun', turn: 0.6 }} hidden />
        <Figure name="toufaSp" at={on(...head)} rig={riders.mane} animation="animation" hidden />
        <Node name="toukui" at={on(...head)} picture={riders.helmet} components={[rocks(2.5, 0.11)]} />
        <Node name="charged" hidden>
          <Node name="before" at={on(474, 770)} picture={spark} components={[rocks(20, 0.1)]} />
          <Node name="below" at={on(470, 1030)} picture={spark} components={[rocks(20, 0.13)]} />
        </Node>
        <Node name="daoAll" at={on(580, 1030)} picture={moped.pouring} hidden />
      </Node>
    </Node>
    <Node name="knife0" at={spot(360, 1040)} picture={knife} hidden />

    <Zone name="manConnector" {...rider} />
    {/* Lightning may strike the moped as well, though not the box. */}
    <Zone name="cloudConnector" at={spot(405, 950)} size={[400, 620]} />
    <Zone name="sunConnector" {...wheels} />
    {/* The moped's body as well. */}
    <Zone name="youConnector" at={spot(420, 1140)} size={[580, 280]} />
    <Zone name="knifeConnector" {...wheels} />
    {/* All of the back half, up to the seat. */}
    <Zone name="dengConnector" at={spot(210, 1060)} size={[420, 420]} />
    <Zone name="paoConnector" at={spot(390, 1080)} size={[620, 340]} />
    <Zone name="boxConnector" at={spot(150, 940)} size={[220, 160]} />
    <Zone name="toukuiTouchNode" at={spot(366, 750)} size={[220, 180]} />
    <Zone name="clothTouchNode" at={spot(356, 924)} size={[190, 124]} />
    <Zone name="knifeTouchNode" at={spot(352, 1030)} size={[120, 96]} />
    <Zone name="xiangTouchNode" at={spot(180, 946)} size={[150, 130]} />
    <Zone name="xiangThrowTouchNode" at={spot(150, 940)} size={[220, 160]} hidden />
    <Zone name="phoneClickNode" at={spot(578, 850)} size={[110, 130]} />
    <Zone name="hungryGull" at={spot(100, 742)} size={[180, 110]} hidden />
    <Item name="cloudDrag" at={spot(140, 290)} picture={moped.cloud} />
    <Item name="sunDrag" at={spot(610, 316)} picture={moped.sun} components={[rocks(5, 1.4)]} />
    <Item name="dengDrag" at={spot(630, 986)} picture={moped.headlamp} touch={[120, 110]} />
    <Item name="youDrag" at={spot(482, 1078)} picture={moped.oil} touch={[96, 124]} />
    <Item name="hanbaoDrag" at={spot(100, 822)} picture={burger} touch={[120, 110]} opacity={0} />
    <Item name="knifeDrag" at={spot(360, 1040)} picture={knife} touch={[110, 130]} opacity={0} hidden />
    <Item name="paoDrag" at={spot(194, 894)} size={[150, 170]} opacity={0} hidden>
      <Node name="held" turn={50} picture={rocket} />
    </Item>

    {/* The sun stands aside for a thunderstorm. */}
    <Figure name="leipiSp" at={spot(390, 330)} rig={moped.lightning} animation="animation" hidden />

    <Speaker name="peopleSay" at={spot(346, 556)} leans="right" />
    <Speaker name="manSay" at={spot(410, 700)} figure={faces.map(faceIn)} />
    <Node name="phoneDetail" zIndex={100} size={everything} blocks hidden>
      <Node name="dusk" size={everything} picture={moped.dusk} />
      <Node name="app" at={spot(375, 720)} picture={moped.app}>
        <Choice name="phoneBtn" say="level3307.added1" tone="green" at={[0, -206]} size={[330, 112]} />
      </Node>
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 950), tall: 640, hide: ['farLane'] });
export const end = photo(level, {
  at: spot(375, 912),
  tall: 688,
  hide: [
    'otherAll',
    'gull',
    'hanbao0',
    'dengDrag',
    'youDrag',
    'toukui',
    'manCloth',
    'manLeftCloth',
    'knifeHandle',
    'xiangClose',
    'dozing',
    'backWheel1',
    'frontWheel1',
  ],
  show: [
    'streaks',
    'fangpiSp',
    'huolun1',
    'huolun2',
    'backWheel2',
    'frontWheel2',
    'youdi',
    'tielian',
    'penhuoSp',
    'paoSp',
    'manSmile',
    'toufaSp',
    'charged',
  ],
  // The plane comes down a little, to be in the picture.
  turned: { wheelie: 10, tielian: -52, aloft: 50 },
  scaled: { tielian: [0.52, 0.52], aloft: [2, 2] },
});
