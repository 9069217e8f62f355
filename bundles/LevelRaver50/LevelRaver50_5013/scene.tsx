import {
  breathes,
  faceIn,
  Head,
  Item,
  Label,
  Level,
  Node,
  Pill,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { bold, thing } from 'art';
import * as couple from './couple';
import * as gifts from './gifts';
import * as roadside from './roadside';

const { his, hers } = roadside.wrapping;
const blanket = 1134;
const heart = { art: thing('heart', { size: 52 }), name: 'heart' };
const kettle = { art: gifts.kettle, name: 'kettle' };
const hammer = { art: gifts.hammer, name: 'hammer' };

const number = { fontSize: 32, colour: '#ffffff', bold: true };
const counter = (
  <Node name="counter" size={[170, 104]} edges={{ left: 262, top: 118 }}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={182} mark="gift" />}>
      <Label name="weightLabel" at={[10, 0]} anchor={[1, 0.5]} text="0" {...number} />
      <Label name="ofSeven" at={[16, 0]} anchor={[0, 0.5]} text="/ 7" {...number} />
      <Words name="manTxt" say="common.manGift" at={[14, 38]} size={[200, 28]} />
      <Words name="girlTxt" say="common.womanGift" at={[14, 38]} size={[200, 28]} hidden />
    </Node>
  </Node>
);

/** In the open box: the tall ones stand behind. */
type Packed = readonly [name: string, art: string, x: number, y: number, turn: number];
const fromHim: Packed[] = [
  ['gift3', gifts.pennant, -112, 182, 10],
  ['gift5', gifts.fan, -30, 178, 0],
  ['gift6', gifts.cauliflower, 66, 170, -10],
  ['gift4', gifts.wellies, -100, 116, 0],
  ['gift1', gifts.lipstick, 132, 130, -14],
  ['gift2', gifts.cup + gifts.hotWater + gifts.steam(0), -14, 112, 0],
  ['gift7', gifts.bracelet, 70, 112, 0],
];
const fromHer: Packed[] = [
  ['ggift3', gifts.bag, 104, 164, -8],
  ['ggift1', gifts.bottle, -124, 156, 12],
  ['ggift5', gifts.torch, -56, 166, 70],
  ['ggift4', gifts.spanner, 24, 172, 0],
  ['ggift2', gifts.slippers, 100, 116, 8],
  ['ggift6', gifts.stone, -92, 112, 0],
  ['ggift7', gifts.dish, 0, 120, 0],
];
const packed = (all: Packed[]) =>
  all.map(([name, art, x, y, turn]) => <Node name={name} at={[x, y]} turn={turn} picture={bold(art, 0.85)} components={[pops()]} hidden />);
const leftOver = (...arts: string[]) =>
  arts.map((art, i) => bold(art, { scale: 0.8, x: (i - (arts.length - 1) / 2) * 62, y: -122, turn: i * 14 - 12 })).join('');

const Hearts = ({ name, x }: { name: string; x: number }) => (
  <Node name={name} at={spot(x, 600)} hidden>
    {[-104, 100, 128].map((aside, i) => (
      <Node name={`${name}_${i + 1}`} at={[aside, 0]} scale={1 - i * 0.16} picture={heart} />
    ))}
  </Node>
);

const level = (
  <Level name="LevelRaver50_5013" place={roadside.fields} front={counter}>
    <Node name="caravan" at={spot(375, 880)} picture={{ art: roadside.caravan, density: 1.3 }} />
    <Node name="lightsOff" at={spot(375, 412)} picture={roadside.lightsOff} />
    <Node name="#dz" at={spot(376, 764)} picture={gifts.nail}>
      <Node name="hiss" at={[8, 6]} picture={gifts.hiss} components={[breathes(1.2, 0.5)]} />
    </Node>
    <Item name="hyc" at={spot(66, 836)} turn={4} picture={gifts.cauliflower} />
    <Node name="pail" at={spot(68, 944)} picture={roadside.pail} />
    <Node name="stove" at={spot(232, 1268)} picture={gifts.stove} />
    <Node name="evening" hidden>
      <Node name="dusk" at={spot(0, 0)} picture={scenery(roadside.dusk, 0.1)} />
      <Node name="stars" at={spot(0, 0)} picture={scenery(roadside.stars, 1)} />
    </Node>
    <Node name="lightsOn" at={spot(375, 412)} picture={{ art: roadside.lightsOn, density: 0.7 }} hidden />

    <Node name="him" at={spot(222, 1030)} components={[breathes(1.01, 1.5)]}>
      <Node name="beam" picture={{ art: couple.hisBeam, density: 0.4 }} hidden />
      <Node name="hisBody" picture={couple.man.body()} />
      <Head name="hisHead" of={couple.man} />
      <Node name="#531-r-m-m-3" picture={couple.moved(couple.man)} hidden />
      <Node name="hisThinking" picture={couple.arms.hisThinking} />
      <Node name="hisCovering" picture={couple.arms.hisCovering} hidden />
      <Node name="hisHaul" picture={couple.hisHaul} hidden />
    </Node>
    <Node name="her" at={spot(528, 1030)} components={[breathes(1.01, 1.8)]}>
      <Node name="herBody" picture={couple.woman.body()} />
      <Head name="herHead" of={couple.woman} blinksEvery={2.7} />
      <Node name="#531-r-f-m-3" picture={couple.moved(couple.woman)} hidden />
      <Node name="herWaiting" picture={couple.arms.herWaiting} />
      <Node name="herCovering" picture={couple.arms.herCovering} hidden />
      <Node name="herHaul" picture={couple.herHaul} hidden />
    </Node>
    <Node name="moon" at={spot(113, 280)} picture={roadside.dazzledMoon} components={[pops()]} hidden />
    <Hearts name="aixin2" x={222} />
    <Hearts name="aixin1" x={528} />

    <Node name="girtBox1" at={spot(205, blanket)}>
      <Node name="Giftbox1-1" picture={roadside.shutBox(his)} />
      <Node name="Giftbox1-2" picture={roadside.openedBox(his, 1, leftOver(gifts.wellies, gifts.lipstick))} components={[pops()]} hidden />
    </Node>
    <Node name="girtBox2" at={spot(545, blanket)}>
      <Node name="Giftbox2-1" picture={roadside.shutBox(hers)} />
      <Node
        name="Giftbox2-2"
        picture={roadside.openedBox(hers, -1, leftOver(gifts.bottle, gifts.spanner, gifts.dish))}
        components={[pops()]}
        hidden
      />
    </Node>
    <Node name="giftBox" at={spot(236, blanket)} picture={roadside.boxBack} components={[pops()]} hidden>
      <Node name="boyGift">
        {packed(fromHim)}
        <Node name="hisBox" picture={roadside.boxFront(his)} />
      </Node>
      <Node name="girlGift" hidden>
        {packed(fromHer)}
        <Node name="herBox" picture={roadside.boxFront(hers)} />
      </Node>
    </Node>

    <Zone name="gitfBoxManScope" at={spot(226, 1020)} size={[380, 260]} />
    <Zone name="gitfBoxGirlScope" at={spot(524, 2020)} size={[380, 260]} />
    <Zone name="errScope" at={spot(222, -290)} size={[220, 340]} />
    <Zone name="beiziScope" at={spot(92, 1216)} size={[160, 170]} />
    <Zone name="dzScope" at={spot(378, 770)} size={[170, 200]} />

    <Item name="sjyx" at={spot(160, 308)} picture={gifts.wellies} />
    <Item name="fs" at={spot(300, 298)} picture={gifts.fan} />
    <Item name="kqs" at={spot(450, 298)} picture={gifts.bottle} touch={[96, 124]} />
    <Item name="dt" at={spot(580, 326)} picture={gifts.torch} touch={[130, 100]} />
    <Item name="jq" at={spot(85, 618)} picture={gifts.pennant} components={[rocks(2, 1.2)]} />
    <Item name="cosmetics" at={spot(375, 548)} picture={gifts.lipstick} touch={[110, 130]} />
    <Item name="daizi" at={spot(666, 602)} picture={gifts.bag} components={[rocks(2, 1.4)]} />
    <Item name="ddx" at={spot(670, 814)} picture={gifts.slippers} touch={[110, 100]} />
    <Item name="dz1" at={spot(376, 742)} picture={gifts.bracelet} touch={[110, 110]} components={[pops()]} hidden />

    <Node name="#gjx-2" at={spot(400, 1290)} picture={gifts.raisedLid} hidden />
    <Item name="chuizi" at={spot(362, 1256)} turn={10} picture={hammer} touch={[90, 130]} touchAt={[0, 50]} hidden />
    <Item name="banshou" at={spot(446, 1206)} picture={gifts.spanner} touch={[90, 120]} hidden />
    <Node name="toolbox" at={spot(400, 1290)} picture={gifts.toolbox} />
    <Node name="#gjx-1" at={spot(400, 1290)} picture={gifts.toolboxLid} />
    <Zone name="gjxScope" at={spot(400, 1230)} size={[180, 140]} />
    <Item name="hall" at={spot(622, 1236)} picture={gifts.dish} />
    <Item name="st" at={spot(664, 930)} picture={gifts.stone} touch={[100, 96]} />
    <Item name="beizi" at={spot(88, 1226)} picture={gifts.cup} touch={[110, 110]} locked>
      <Node name="hotWater" picture={gifts.hotWater} opacity={0} />
      <Node name="#bz-2" picture={gifts.steam(-18)} hidden />
      <Node name="#bz-3" picture={gifts.steam(0)} opacity={0} />
      <Node name="#bz-4" picture={gifts.steam(18)} hidden />
    </Item>
    <Item name="kettle" at={spot(230, 1220)} picture={kettle} />
    <Node name="water" at={spot(96, 1142)} picture={gifts.stream} hidden />
    <Node name="kettle2" at={spot(142, 1090)} picture={kettle} hidden />
    <Node name="chuizi2" at={spot(436, 700)} picture={hammer} hidden />

    <Speaker name="man" at={spot(222, 534)} figure={faceIn('hisHead')} leans="left" />
    <Speaker name="girl" at={spot(528, 534)} figure={faceIn('herHead')} leans="right" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 690), tall: 500, hide: ['herWaiting'], show: ['herCovering'] });

const used = ['sjyx', 'fs', 'kqs', 'dt', 'jq', 'cosmetics', 'daizi', 'hyc', 'ddx', 'st', '#dz'];
export const end = photo(level, {
  at: spot(375, 580),
  tall: 680,
  moved: { moon: [0, -24] },
  hide: [...used, 'hisThinking', 'herWaiting'],
  show: ['evening', 'lightsOn', 'moon', 'beam', 'hisHaul', 'herHaul', '#531-r-m-m-3', '#531-r-f-m-3'],
  plays: { hisHeadFace: 'cheer', herHeadFace: 'cheer' },
});
