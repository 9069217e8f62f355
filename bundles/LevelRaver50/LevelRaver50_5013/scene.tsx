/*
 * Builds the starting state of the level as a tree of named nodes, using the drawings of the
 * couple, the gifts and the roadside. What comes later in the tree is painted over what comes
 * earlier, so the order of siblings is part of the picture. Later states are already in the tree,
 * hidden at the place where they will appear. Names are the link to other code: the solution drags
 * by them, the speakers find their figures by them, and the two photos at the end move, hide and
 * show nodes by them. A renamed node has to be renamed there too.
 */
import {
  breathes,
  Figure,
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
import { bold, put, thing } from 'art';
import * as couple from './couple';
import * as gifts from './gifts';
import * as roadside from './roadside';

const { his, hers } = roadside.wrapping;
/**
 * The height at which the boxes rest, 60 above the foot of the chairs at 1190. The wide open box
 * goes 20 lower.
 */
const laps = 1130;
const heart = { art: thing('heart', { size: 52 }), name: 'heart' };
/**
 * Used both by the item that is dragged and by its hidden double, kettle2, which stands ready over
 * the cup. The hammer is shared with chuizi2 in the same way.
 */
const kettle = { art: gifts.kettle, name: 'kettle' };
const hammer = { art: gifts.hammer, name: 'hammer' };

/**
 * Both labels take the same style, so the count and its total read as one text.
 */
const number = { fontSize: 32, colour: '#ffffff', bold: true };
/**
 * The count is anchored by its right edge at 10 and the total by its left edge at 16. A longer
 * count therefore grows to the left and the gap stays 6. The 7 is plain text and has to agree with
 * the length of fromHim and fromHer. manTxt and girlTxt share one place, so only one of them may
 * be shown at a time.
 */
const counter = (
  <Node name="counter" size={[170, 104]} edges={{ left: 262, top: 118 }}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={182} mark="gift" />}>
      <Label name="weightLabel" at={[10, 0]} anchor={[1, 0.5]} text="0" {...number} />
      <Label name="ofSeven" at={[16, 0]} anchor={[0, 0.5]} text="/ 7" {...number} />
      <Words name="manTxt" say="common.manGift" at={[32, 38]} size={[250, 28]} />
      <Words name="girlTxt" say="common.womanGift" at={[32, 38]} size={[250, 28]} hidden />
    </Node>
  </Node>
);

/** In the open box: the tall ones stand behind. */
type Packed = readonly [name: string, art: string, x: number, y: number, turn: number];
/**
 * The order is that of painting, not of the numbers in the names. Those at y 158 to 168 come first
 * and those at 108 to 124 cover their feet. Here a larger y is higher up, unlike in the drawings,
 * where the box's edge is at -96.
 */
const fromHim: Packed[] = [
  ['gift3', gifts.pennant, -96, 168, 10],
  ['gift5', gifts.fan, -20, 158, 0],
  ['gift6', gifts.cauliflower, 66, 160, -10],
  ['gift4', gifts.wellies, -76, 112, 0],
  ['gift1', gifts.lipstick, 108, 124, -14],
  ['gift2', gifts.cup + gifts.hotWater + gifts.steam(0), -4, 108, 0],
  ['gift7', gifts.bracelet, 60, 108, 0],
];
/**
 * The second g keeps these names apart from his, as both sets are in the tree at once.
 */
const fromHer: Packed[] = [
  ['ggift3', gifts.bag, 86, 154, -8],
  ['ggift1', gifts.bottle, -102, 146, 12],
  ['ggift5', gifts.torch, -46, 152, 70],
  ['ggift4', gifts.spanner, 20, 156, 0],
  ['ggift2', gifts.slippers, 78, 112, 8],
  ['ggift6', gifts.stone, -78, 108, 0],
  ['ggift7', gifts.dish, 0, 120, 0],
];
/**
 * All start hidden, each as a node of its own, so that they can be shown one by one while the box
 * fills.
 */
const packed = (all: Packed[]) =>
  all.map(([name, art, x, y, turn]) => <Node name={name} at={[x, y]} turn={turn} picture={bold(art, 0.76)} components={[pops()]} hidden />);
/**
 * Spreads the presents evenly about the middle, 62 apart. Two lie at x -31 and 31, turned by -12
 * and 2; four lie at -93, -31, 31 and 93, turned by -12, 2, 16 and 30. At y -122 their lower parts
 * are behind the wall of openedBox.
 */
const leftOver = (...arts: string[]) =>
  arts.map((art, i) => bold(art, { scale: 0.8, x: (i - (arts.length - 1) / 2) * 62, y: -122, turn: i * 14 - 12 })).join('');

/**
 * The three hearts have scales of 1, 0.84 and 0.68, and take their names from the group's, as in
 * aixin2_1 to aixin2_3.
 */
const Hearts = ({ name, x }: { name: string; x: number }) => (
  <Node name={name} at={spot(x, 800)} hidden>
    {[-104, 100, 128].map((aside, i) => (
      <Node name={`${name}_${i + 1}`} at={[aside, 0]} scale={1 - i * 0.16} picture={heart} />
    ))}
  </Node>
);

/**
 * Chair, figures and final picture of a person share this point, so one can replace the other
 * without a jump.
 */
const [him, her] = [spot(184, 1190), spot(566, 1190)];
/**
 * Shared by the box and both its lids, which are drawn to one origin.
 */
const toolbox = spot(618, 604);

/**
 * Some neighbours depend on their order. The raised lid, the hammer and the spanner come before
 * the toolbox, so the tools stick out of it. giftBox has the box's back as its own picture, then
 * the presents, then the front as last child of each half. The cup starts locked, with its water
 * and steam as children so that they travel with it. gitfBoxGirlScope starts 1000 lower than
 * gitfBoxManScope, away from her lap.
 */
const level = (
  <Level name="LevelRaver50_5013" place={roadside.afternoon} front={counter}>
    <Node name="evening" at={spot(0, 0)} picture={scenery(roadside.sundown, 0.7)} hidden />
    <Node name="moon" at={spot(92, 296)} picture={roadside.dazzledMoon} components={[pops()]} hidden />
    <Node name="adrift" at={spot(340, 470)} hidden>
      <Node name="wreck" picture={roadside.adrift} components={[rocks(3, 0.9)]} />
    </Node>
    <Node name="caravan" at={spot(262, 606)} picture={roadside.caravan} />
    <Node name="splash" at={spot(340, 466)} picture={{ art: roadside.splash, density: 0.8 }} components={[pops()]} hidden />
    <Node name="washingLine" at={spot(530, 570)} picture={roadside.washingLine} />
    <Node name="#dz" at={spot(284, 512)} turn={24} picture={gifts.nail}>
      <Node name="hiss" at={[8, 6]} picture={gifts.hiss} components={[breathes(1.2, 0.5)]} />
    </Node>
    <Node name="#gjx-2" at={toolbox} picture={gifts.raisedLid} hidden />
    <Item name="chuizi" at={spot(580, 570)} turn={10} picture={hammer} touch={[90, 130]} touchAt={[0, 50]} hidden />
    <Item name="banshou" at={spot(664, 520)} picture={gifts.spanner} touch={[90, 120]} hidden />
    <Node name="toolbox" at={toolbox} picture={gifts.toolbox} />
    <Node name="#gjx-1" at={toolbox} picture={gifts.toolboxLid} />
    <Zone name="gjxScope" at={spot(618, 544)} size={[180, 140]} />

    <Item name="hyc" at={spot(375, 788)} picture={gifts.cauliflower} />
    <Node name="table" at={spot(375, 1062)} picture={roadside.table} />
    <Node name="hisChair" at={him} picture={couple.chair('#EE4450')} />
    <Node name="herChair" at={her} picture={couple.chair('#8E62DC')} />
    <Figure name="hisThinking" at={him} rig={couple.hisThinking} animation="idle" />
    <Figure name="hisCovering" at={him} rig={couple.hisCovering} animation="idle" hidden />
    <Figure name="herWaiting" at={her} rig={couple.herWaiting} animation="idle" />
    <Figure name="herCovering" at={her} rig={couple.herCovering} animation="idle" hidden />
    <Node name="beam" at={spot(92, 780)} picture={{ art: put(gifts.torchBeam, { turn: -90 }), density: 0.4 }} hidden />
    <Node name="#531-r-m-m-3" at={him} picture={couple.hisHaul} components={[breathes(1.02, 0.2)]} hidden />
    <Node name="#531-r-f-m-3" at={her} picture={couple.herHaul} components={[breathes(1.02, 0.24)]} hidden />
    <Hearts name="aixin2" x={184} />
    <Hearts name="aixin1" x={566} />

    <Node name="girtBox1" at={spot(200, laps)}>
      <Node name="Giftbox1-1" picture={roadside.shutBox(his)} />
      <Node name="Giftbox1-2" picture={roadside.openedBox(his, 1, leftOver(gifts.wellies, gifts.pennant))} components={[pops()]} hidden />
    </Node>
    <Node name="girtBox2" at={spot(550, laps)}>
      <Node name="Giftbox2-1" picture={roadside.shutBox(hers)} />
      <Node
        name="Giftbox2-2"
        picture={roadside.openedBox(hers, -1, leftOver(gifts.bottle, gifts.bag, gifts.spanner, gifts.dish))}
        components={[pops()]}
        hidden
      />
    </Node>
    <Node name="giftBox" at={spot(184, laps + 20)} picture={roadside.boxBack} components={[pops()]} hidden>
      <Node name="boyGift">
        {packed(fromHim)}
        <Node name="hisBox" picture={roadside.boxFront(his)} />
      </Node>
      <Node name="girlGift" hidden>
        {packed(fromHer)}
        <Node name="herBox" picture={roadside.boxFront(hers)} />
      </Node>
    </Node>
    <Node name="flames" at={spot(375, 1300)} picture={roadside.flames} components={[breathes(1.15, 0.2)]} />
    <Node name="grill" at={spot(375, 1300)} picture={roadside.grill} />

    <Zone name="gitfBoxManScope" at={spot(184, 1050)} size={[310, 240]} />
    <Zone name="gitfBoxGirlScope" at={spot(566, 2050)} size={[310, 240]} />
    <Zone name="errScope" at={spot(184, -130)} size={[250, 400]} />
    <Zone name="beiziScope" at={spot(375, 890)} size={[160, 170]} />
    <Zone name="ownBag" at={spot(640, 1250)} size={[130, 110]} />
    <Zone name="leftLavender" at={spot(-50, 790)} size={[250, 130]} />
    <Zone name="rightLavender" at={spot(810, 790)} size={[250, 130]} />
    <Zone name="dzScope" at={spot(300, 530)} size={[170, 160]} />

    <Item name="sjyx" at={spot(124, 574)} picture={gifts.wellies} />
    <Item name="fs" at={spot(262, 388)} turn={-3} picture={gifts.fan} />
    <Item name="st" at={spot(428, 574)} picture={gifts.stone} touch={[100, 96]} />
    <Item name="jq" at={spot(586, 356)} picture={gifts.pennant} components={[rocks(3, 1.2)]} />
    <Item name="daizi" at={spot(684, 344)} scale={0.9} picture={gifts.bag} components={[rocks(3, 1.4)]} />
    <Item name="dt" at={spot(300, 262)} turn={-4} picture={gifts.torch} touch={[110, 88]} />
    <Item name="ddx" at={spot(164, 1226)} picture={gifts.slippers} touch={[110, 100]} />
    <Item name="kqs" at={spot(66, 1170)} turn={8} picture={gifts.bottle} touch={[90, 124]} />
    <Item name="cosmetics" at={spot(644, 1208)} turn={-12} picture={gifts.lipstick} touch={[110, 130]} />
    <Node name="handbag" at={spot(640, 1296)} picture={roadside.handbag} />
    <Item name="dz1" at={spot(296, 516)} picture={gifts.bracelet} touch={[110, 110]} components={[pops()]} hidden />
    <Item name="hall" at={spot(440, 1196)} picture={gifts.dish} />
    <Item name="beizi" at={spot(370, 888)} picture={gifts.cup} touch={[110, 100]} locked>
      <Node name="hotWater" picture={gifts.hotWater} opacity={0} />
      <Node name="#bz-2" picture={gifts.steam(-18)} hidden />
      <Node name="#bz-3" picture={gifts.steam(0)} opacity={0} />
      <Node name="#bz-4" picture={gifts.steam(18)} hidden />
    </Item>
    <Item name="kettle" at={spot(316, 1198)} picture={kettle} />
    <Node name="water" at={spot(378, 804)} picture={gifts.stream} hidden />
    <Node name="kettle2" at={spot(424, 752)} picture={kettle} hidden />
    <Node name="chuizi2" at={spot(338, 488)} picture={hammer} hidden />

    <Speaker name="man" at={spot(200, 716)} figure={['hisThinking', 'hisCovering']} leans="left" />
    <Speaker name="girl" at={spot(550, 716)} figure={['herWaiting', 'herCovering']} leans="right" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 670), tall: 688 });

/**
 * What has left its place by the end and must not be seen in the final photo. The bracelet dz1 and
 * the spanner banshou need no entry, as they start hidden.
 */
const used = ['sjyx', 'fs', 'kqs', 'dt', 'jq', 'cosmetics', 'daizi', 'hyc', 'ddx', 'st', '#dz', 'beizi'];
/**
 * Chairs, table, beam and the two final pictures move by the same 110, so they keep their places
 * relative to each other. The toolbox and its shut lid likewise move by 120 together. What is
 * hidden has its counterpart in show: the wreck for the caravan, the couple with presents for the
 * waiting one.
 */
export const end = photo(level, {
  at: spot(375, 570),
  tall: 690,
  moved: {
    '#531-r-m-m-3': [0, 110],
    '#531-r-f-m-3': [0, 110],
    hisChair: [0, 110],
    herChair: [0, 110],
    table: [0, 110],
    toolbox: [120, 0],
    '#gjx-1': [120, 0],
    beam: [0, 110],
  },
  hide: [...used, 'hisThinking', 'herWaiting', 'caravan'],
  show: ['evening', 'adrift', 'moon', 'beam', '#531-r-m-m-3', '#531-r-f-m-3'],
});
