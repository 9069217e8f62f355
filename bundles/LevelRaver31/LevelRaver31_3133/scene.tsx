/*
 * Sets three sisters on a staircase, each with something amiss and the parts that put it right,
 * and builds the level from them. Most repairs are pairs of nodes, the faulty one visible and its
 * replacement hidden in the same place. The stage list is used twice, live in the level and once
 * more, with the mended state applied, as the picture on the Christmas card. The card is therefore
 * drawn before the level that contains it. The two photos at the end are taken from the finished
 * level, one as it starts and one mended.
 */
import {
  breathes,
  drawn,
  faceIn,
  Head,
  Item,
  Level,
  Node,
  photo,
  placeSize,
  pops,
  rocks,
  Score,
  Speaker,
  Subtitle,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { bold, swatch, thing } from 'art';
import * as cabin from './cabin';
import * as sisters from './sisters';
import * as things from './things';

/**
 * The shut and the open box share one spot, so that swapping them looks like opening or closing
 * the same box. The green one works alike, while its lid lies apart until the shut box replaces
 * both.
 */
const purpleBox = spot(300, 1290);
const greenBox = spot(640, 1284);

/**
 * The plate and the two thumbs stand at the same spot as their owner but outside her group, so
 * they do not breathe with her. Whoever moves a sister must move them too, and also the zones and
 * speakers in the level, which have spots of their own. Feet rest on the cabin's treads: 1032 for
 * the middle sister, 928 for the youngest. The steamer at 1068 is 34 high and so meets the board
 * at 1102.
 */
const stage = [
  <Node name="finale" at={spot(0, 0)} picture={cabin.meltedMother} hidden />,
  <Node name="steamer" at={spot(562, 1068)} picture={things.steamer} />,
  <Node name="fallenNest" at={spot(410, 1156)} picture={things.nest} turn={14} components={[pops()]} hidden />,

  <Node name="youngestAll" at={spot(588, 928)} components={[breathes(1.014, 1.3)]}>
    <Node name="hairBun" picture={sisters.hairBun} />
    <Node name="youngestBody" picture={sisters.youngestBody} />
    <Node name="#duzi" picture={sisters.burst} />
    <Node name="#yaodai2" picture={sisters.wornBelt} hidden />
    <Head name="youngest" of={sisters.youngest} look={{ mouth: 'small' }} blinksEvery={2.7} />
    <Node name="#zuix" picture={sisters.bigLaugh} hidden />
    <Node name="#txiao" picture={sisters.tearsOfLaughter} hidden />
    <Node name="stick" picture={sisters.lollyStick} hidden />
    <Node name="#tofa2" at={sisters.nestPlace} picture={sisters.nest}>
      <Zone name="nest" at={[0, 0]} size={[130, 90]} />
    </Node>
    <Node name="#tos2" picture={sisters.porkBun} hidden />
    <Node name="#sho33" picture={sisters.fistOnHead} />
    <Node name="#sho333" picture={sisters.waving} hidden />
  </Node>,

  <Node name="middleAll" at={spot(350, 1032)} components={[breathes(1.012, 1.7)]}>
    <Node name="middleBody" picture={sisters.middleBody + sisters.middleArm} />
    <Node name="#duanx" picture={sisters.oldShirt} />
    <Node name="#qipao" picture={sisters.wornQipao} hidden />
    <Head name="middle" of={sisters.middle} look={{ face: 'smug' }} blinksEvery={3.9} />
    <Node name="#longtu" picture={sisters.scribbles}>
      <Zone name="scribbles" at={[0, 382]} size={[170, 160]} />
    </Node>
    <Node name="rouge" picture={sisters.rouge} hidden />
  </Node>,
  <Node name="plate" at={spot(588, 928)} picture={sisters.heldPlate}>
    <Node name="dan" at={sisters.platePlace} picture={things.hatched} components={[pops(), rocks(5, 0.35)]} hidden />
  </Node>,

  <Node name="eldestAll" at={spot(124, 1160)} components={[breathes(1.01, 2)]}>
    <Node name="#heisi1" picture={sisters.eldestLegs} hidden />
    <Node name="#huotui" picture={sisters.hams} />
    <Node name="slippers" picture={sisters.slippers} />
    <Node name="#ggx2" picture={sisters.heels} hidden />
    <Node name="eldestBody" picture={sisters.eldestBody} />
    <Head name="eldest" of={sisters.eldest} />
    <Node name="#tofa" picture={sisters.curtainOfHair} />
    <Node name="#mhb" picture={sisters.hairSlide} hidden />
    <Node name="#maozi1(2)" picture={sisters.wornHat} hidden />
  </Node>,
  <Node name="#shos2" at={spot(350, 1032)} picture={sisters.thumbDown} />,
  <Node name="#sho1" at={spot(350, 1032)} picture={sisters.thumbUp} hidden />,

  <Node name="#lw7" at={purpleBox} picture={things.purple.shut} components={[rocks(1.5, 0.5)]}>
    <Node name="#qzijiao" picture={things.hem} />
  </Node>,
  <Node name="#lw6" at={purpleBox} picture={things.purple.open} hidden />,
  <Node name="#lw3" at={spot(672, 1168)} picture={bold(things.green.lid, { turn: 16, scale: 0.9 })} />,
  <Node name="#lw2" at={greenBox} picture={things.green.open} />,
  <Node name="#lw1" at={greenBox} picture={things.green.shut} components={[pops()]} hidden />,
];

/**
 * The finished state, told as changes to the stage by node name, so a renamed node must be renamed
 * here as well. Nodes in neither list keep the state they were declared with: the big laugh, the
 * tears and the lolly stick stay hidden.
 */
const mended = {
  hide: ['#duzi', '#tofa2', '#sho33', '#duanx', '#longtu', '#huotui', 'slippers', '#tofa', '#shos2', '#lw7', '#lw2', '#lw3'],
  show: [
    '#yaodai2',
    '#tos2',
    '#sho333',
    'dan',
    '#qipao',
    'rouge',
    '#sho1',
    '#heisi1',
    '#ggx2',
    '#mhb',
    '#maozi1(2)',
    '#lw6',
    '#lw1',
    'fallenNest',
    'finale',
  ],
  plays: Object.fromEntries(['eldest', 'middle', 'youngest'].map((name) => [faceIn(name), 'cheer'])),
};
/**
 * Drawn once while the module loads, so the card shows the finished stage whatever the player has
 * done. The cabin is added as the first node because the stage does not include it; in the level
 * it comes in as the place.
 */
const print = cabin.card(drawn([<Node name="cabin" at={spot(0, 0)} picture={cabin.cabin} />, ...stage], mended));

/**
 * Kept apart from the stage, so that score and subtitle do not get onto the card.
 */
const front = [
  <Score say="common.satisfaction" mark="heart" outOf={120} width={222} bar="#jindutiao1" />,
  // The youngest's bubble is where subtitles usually are.
  <Subtitle edges={{ bottom: 14 }} />,
];

/**
 * Two items start hidden: the dress, which lies above the purple box, and the egg, which is locked
 * as well. The rubbish goes to a zone over the open green box. In the photo group the print and
 * the light begin at opacity 0, so showing the group alone brings up just the viewfinder.
 */
const level = (
  <Level name="LevelRaver31_3133" place={cabin.cabin} front={front}>
    {stage}
    <Zone name="tofaClickNode" at={spot(124, 720)} size={[160, 220]} />
    <Zone name="huotuiClickNode" at={spot(124, 1050)} size={[180, 210]} />
    <Zone name="woman2HandClickNode" at={spot(250, 780)} size={[96, 120]} />
    <Zone name="liwu1ClickNode" at={spot(300, 1220)} size={[150, 150]} />

    <Item name="maozi2Drag" at={spot(110, 316)} picture={bold(things.hat, { scale: 0.8, turn: -8 })} touch={[140, 110]} touchAt={[0, 16]} />
    <Item name="tanggDrag" at={spot(84, 436)} picture={thing('lollipop', { size: 108, turn: 20 })} touch={[110, 120]} />
    <Item name="yaodaiDrag" at={spot(370, 284)} picture={things.belt} />
    <Item name="baoziDrag" at={spot(562, 1046)} picture={things.bun} touch={[104, 110]} />
    <Item name="huazpDrag" at={spot(672, 1056)} picture={things.makeUpBag} />
    <Item name="ggxDrag" at={spot(120, 1262)} picture={things.heels} touch={[150, 100]} touchAt={[0, 30]} />
    <Item name="lajiDrag" at={spot(470, 1296)} picture={things.rubbish} />
    <Item name="qipaoDrag" at={spot(300, 1110)} picture={bold(things.qipao, { scale: 0.6, turn: -6 })} components={[pops()]} hidden />
    <Item name="danDrag" at={[208, 237]} picture={things.egg} touch={[96, 96]} locked hidden />

    <Zone name="duziConnector" at={spot(588, 770)} size={[230, 240]} />
    <Zone name="hzpConnector" at={spot(350, 630)} size={[210, 230]} />
    <Zone name="woman2Connector" at={spot(350, 780)} size={[220, 510]} />
    <Zone name="ggxConnector" at={spot(124, 1100)} size={[230, 190]} />
    <Zone name="tosConnector" at={spot(600, 520)} size={[270, 260]} />
    <Zone name="tangConnector" at={spot(615, 585)} size={[270, 320]} />
    <Zone name="maozi1Connector" at={spot(124, 670)} size={[230, 270]} />
    <Zone name="lajiConnector" at={spot(644, 1210)} size={[190, 200]} />
    <Zone name="portrait" at={spot(370, 416)} size={[150, 170]} />
    <Zone name="pziConnector" at={spot(490, 690)} size={[190, 200]} />

    <Speaker name="woman1All" at={spot(110, 590)} figure={faceIn('eldest')} />
    <Speaker name="woman2All" at={spot(340, 510)} figure={faceIn('middle')} />
    <Speaker name="woman3All" at={spot(600, 410)} figure={faceIn('youngest')} />

    <Node name="photo" hidden>
      <Node name="#xiangkuang" at={[0, -110]} picture={{ art: cabin.viewfinder, density: 0.6 }} />
      <Node name="dusk" size={placeSize} picture={swatch('#1B1038', 0.8)} hidden />
      <Node name="#xiangpian" at={[0, 50]} picture={{ art: print, density: 1.1 }} opacity={0} />
      <Node name="light" size={placeSize} picture={swatch('#FFFFFF')} opacity={0} />
    </Node>
  </Level>
);
export default level;

/**
 * Taken without the mended state, so it shows the sisters as the player first meets them.
 */
export const cover = photo(level, { at: spot(375, 670), tall: 620 });

/**
 * The seven items that are visible from the start. The mended state names stage nodes only, so
 * these would still lie about in the last photo. The dress and the egg are hidden already and need
 * no entry.
 */
const used = ['maozi2Drag', 'tanggDrag', 'yaodaiDrag', 'baoziDrag', 'huazpDrag', 'ggxDrag', 'lajiDrag'];
/**
 * The joined hide list has to follow the spread, which would otherwise put the shorter list back
 * in its place.
 */
export const end = photo(level, { ...mended, at: spot(375, 690), tall: 690, hide: [...mended.hide, ...used] });
