import {
  breathes,
  Counter,
  Figure,
  Item,
  Label,
  Level,
  Node,
  photo,
  placeSize,
  pops,
  rocks,
  Speaker,
  Stack,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { ink, shadow } from 'art';
import * as people from './people';
import * as room from './room';
import * as things from './things';

const corner = spot(0, 0);
const wardrobe = spot(154, 770);
const rightHalf = { at: spot(213, 526), size: [140, 410] } as const;
const bed = spot(472, 768);
const window = { at: spot(616, 348), size: [236, 250] } as const;
/** With its frame and its curtains. */
const wholeWindow = { at: spot(616, 336), size: [264, 300] } as const;
const floor = spot(452, 1040);
const phone = spot(478, 1232);
const popper = { art: room.popper, name: 'popper' };

const progress = <Counter mark="heart" say="level3234.scenetext7" edges={{ left: 22, top: 118 }} />;

const level = (
  <Level name="LevelRaver32_3234" place={room.bedroom} clock={false} front={progress}>
    <Node name="redGlow" at={corner} picture={scenery(room.redGlow, 0.15)} hidden />
    <Node name="window" at={window.at} picture={things.window} />
    <Node name="curtain2" at={window.at} picture={things.curtains} components={[pops()]} hidden />
    <Node name="magpie" at={spot(616, 444)} picture={things.magpie} components={[pops(), rocks(5, 0.3)]} hidden />
    <Node name="photo1" at={spot(398, 326)} turn={7} picture={things.photo} />
    <Node name="photo2" at={spot(398, 326)} picture={things.weddingPhoto} components={[pops()]} hidden />

    <Node name="wardrobe" at={wardrobe} picture={things.wardrobe}>
      <Node name="heziAll" at={[59, 126]} hidden>
        <Node name="hezi1" picture={things.oldBox} />
        <Node name="hezi2" picture={things.jewels} components={[pops()]} hidden />
      </Node>
      <Node name="cabinetDoor" picture={things.slidingDoor} />
      <Node name="socks" picture={things.socks} />
      <Node name="xi1" at={[-58, 290]} picture={things.happiness(0.96)} components={[pops()]} hidden />
      <Node name="xi2" at={[0, 478]} picture={things.garland} components={[pops()]} hidden />
    </Node>
    <Item name="gaitou" at={spot(213, 456)} picture={things.veil} hidden />
    <Node name="bed1" at={bed} picture={things.bed} />
    <Node name="bed2" at={bed} picture={things.bridalBed} components={[pops()]} hidden />
    <Node name="snacks" at={floor} picture={things.snacks} />
    <Node name="qiqiu" at={floor} picture={things.balloons} components={[pops()]} hidden />

    <Node name="doorOpen" at={corner} picture={room.openDoor} hidden />
    <Node name="doorClose" at={corner} picture={room.door}>
      <Node name="x3" at={[341, -1090]} picture={room.doorHappiness} components={[pops()]} hidden />
    </Node>
    <Figure name="zhuangSp" at={spot(160, 1272)} rig={people.ramming} animation="animation" without={['fu']} />

    <Node name="her" at={spot(596, 1190)} picture={shadow(90)}>
      <Figure name="woman1" rig={people.overslept} animation="idle">
        <Node name="shengqi" at={[96, 500]} picture={things.anger} />
      </Figure>
      <Node name="woman2" components={[breathes(1.015)]} hidden>
        <Figure name="woman2Sp" rig={people.bride} animation="idle" without={['zuiba', 'yan1', 'yan2', 'x1', 'x2', 'x3', 'x4', 'x5']} />
        <Node name="womanMouth2" picture={people.brideSpeaking} hidden />
        <Node name="gaitou0" picture={people.wornVeil} hidden />
      </Node>
    </Node>

    <Node name="#qiang1" at={spot(44, 850)} turn={-4} picture={popper} components={[pops()]} hidden />
    <Node name="#qiang2" at={spot(210, 850)} turn={-8} picture={popper} components={[pops()]} hidden />
    <Node name="zouluAllSp" at={spot(256, 1272)} hidden>
      <Figure name="zouluSp3" at={[-350, 0]} rig={people.walkers[2]} animation="enter" />
      <Figure name="zouluSp2" at={[-186, 0]} rig={people.walkers[1]} animation="enter" />
      <Figure name="zouluSp1" at={[0, 10]} rig={people.walkers[0]} animation="enter" />
    </Node>
    <Node name="bliss" at={corner} hidden>
      <Node name="petals" picture={{ art: room.petals, density: 1 }} components={[rocks(1, 0.8)]} />
    </Node>

    <Zone name="womanConnector" at={spot(596, 920)} size={[200, 540]} />
    <Zone name="bedConnector" at={spot(472, 612)} size={[350, 320]} />
    <Zone name="landConnector" at={spot(574, 1056)} size={[352, 556]} />
    <Zone name="photoConnector" at={spot(398, 326)} size={[170, 200]} />
    <Zone name="windowConnector" {...wholeWindow} />
    <Zone name="phoneThrowConnector" {...wholeWindow} hidden />
    <Zone name="cabinetConnector" at={spot(154, 520)} size={[260, 490]} />
    <Zone name="heConnector" {...rightHalf} hidden />
    <Zone name="doorConnector" at={spot(340, 1110)} size={[112, 390]} />
    <Zone name="cabinetTouchNode" {...rightHalf} />

    <Item name="phone" at={phone} picture={things.phone} touch={[110, 124]} locked>
      <Node name="buzz" picture={things.buzz} components={[rocks(5, 0.08)]} />
    </Item>
    <Zone name="readPhone" at={phone} size={[130, 130]} hidden />
    <Zone name="phoneClickNode" at={phone} size={[130, 130]} />
    <Stack name="moneyOneTouchNode" at={spot(668, 1226)} size={[150, 160]} piece={things.knot} count={8} rise={1} />

    <Node name="failEnd" at={corner} picture={scenery(room.gloom, 0.05)} hidden>
      <Node name="dismayed" at={[84, -1272]} picture={people.dismayed} />
      <Figure name="jilted" at={[396, -1272]} rig={people.jilted} animation="animation" />
      <Node name="wilted" at={[510, -1250]} turn={-60} picture={people.wilted} />
    </Node>
    <Node name="phoneDetail" size={placeSize} hidden>
      <Node name="dusk" size={placeSize} picture={room.dusk} />
      <Node name="message" at={spot(375, 390)} picture={{ art: things.message, density: 1.2 }} components={[pops()]}>
        <Label
          name="bossText"
          at={[93, 0]}
          size={[320, 200]}
          fontSize={38}
          colour={ink}
          bold
          components={[{ type: 'LocalizedLabel', dataID: 'level3234.addedBoss' }]}
        />
      </Node>
    </Node>
    <Speaker name="womanSay" at={spot(596, 734)} figure="woman1" />
    <Speaker name="manSay" at={spot(262, 906)} leans="left" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 1000), tall: 600, hide: ['moneyOneTouchNode'], moved: { her: [0, -90] } });

export const end = photo(level, {
  at: spot(375, 850),
  tall: 690,
  hide: [
    'woman1',
    'bed1',
    'snacks',
    'photo1',
    'socks',
    'hezi1',
    'cabinetDoor',
    'doorClose',
    'zhuangSp',
    'phone',
    'buzz',
    'moneyOneTouchNode',
  ],
  show: [
    'woman2',
    'gaitou0',
    'bed2',
    'qiqiu',
    'photo2',
    'curtain2',
    'magpie',
    'xi1',
    'xi2',
    'heziAll',
    'hezi2',
    'doorOpen',
    '#qiang1',
    '#qiang2',
    'zouluAllSp',
    'redGlow',
    'bliss',
  ],
  plays: { woman2Sp: 'glad', zouluSp1: 'animation', zouluSp2: 'animation', zouluSp3: 'animation' },
  moved: {
    zouluAllSp: [170, 90],
    her: [40, 10],
    photo2: [-480, -250],
    window: [190, -190],
    curtain2: [190, -190],
    magpie: [190, -190],
    bed2: [0, -70],
    xi1: [0, -120],
  },
});
