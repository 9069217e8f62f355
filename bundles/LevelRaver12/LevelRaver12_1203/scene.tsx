/*
 * Builds the level as one tree of named nodes: four scenes stacked in the same place, an overlay
 * and a front layer for the interface. Only the garage is visible at first; the other scenes start
 * hidden and are revealed by name, so a renamed node breaks whatever looks it up, the solution's
 * taps and drags included. Backdrops are drawn in picture coordinates, and spot turns such a point
 * into a node position, where y grows upwards from the middle. Children count from their parent,
 * and later siblings are drawn over earlier ones. The chain's links are prepared once and used
 * twice, hidden on the rope in the gorge and as the whole chain in the finale.
 */
import {
  Figure,
  Finds,
  Label,
  Level,
  Node,
  Pill,
  ProgressBar,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { searchPicture } from 'Script/Game/Level/scene/search';
import { bold, effect, ink, put, shadow, stroke } from 'art';
import { oval } from 'art/places/brush';
import { Cover, SpeedLines } from '../cast/props';
import * as car from './car';
import { bubbleOrigin, overlap } from './chain';
import * as people from './people';
import * as places from './places';
import * as things from './things';

/**
 * Full backdrops hang from the picture's top left, so a point drawn at x, y in them is the same
 * place as spot(x, y) for the figures.
 */
const corner = spot(0, 0);
const { spots } = searchPicture(0, 0, 750, 1334);

/**
 * Order does the hiding: the lurker stands after the backdrop but before the pillar, which covers
 * x 664 to 794 while he is at 722. The finds follow the roadster so that they lie on top of it.
 * The owner starts hidden, though the speaker for him is already in place.
 */
const garage = (
  <Node name="scene1">
    <Node name="garage" at={corner} picture={scenery(places.garage)} />
    <Node name="aotianNode" at={spot(722, 850)} turn={11}>
      <Figure name="lurker" rig={people.lurking} animation="idle" scale={0.5 / 1.2} flip />
    </Node>
    <Node name="pillar" at={corner} picture={scenery(places.pillar, 1)} />
    <Node name="mqcZhanNode" at={spot(476, 862)} picture={shadow(50)}>
      <Figure name="walker" rig={people.walking} animation="idle" scale={0.5} flip />
    </Node>
    <Figure name="owner" at={spot(176, 990)} rig={people.wary} animation="idle" hidden />
    <Node name="roadster" at={spot(380, 1100)} picture={car.parkedRoadster}>
      <Node name="steam" at={[190, 120]} picture={car.steam} components={[rocks(7, 0.9)]} />
    </Node>
    {spots(car.finds)}
    <Speaker name="talkNode1" at={spot(480, 540)} figure="walker" />
    <Speaker name="talkNode2" at={spot(616, 700)} figure="lurker" hangs />
    <Speaker name="talkNode3" at={spot(230, 410)} figure="owner" leans="right" />
  </Node>
);

/**
 * The curl comes before the bush, which therefore covers its lower end. Lane and car add up, -500
 * + 446, to a start of -54. The cat waits at x 670, beyond the picture's right edge at 375, ready
 * to run in.
 */
const road = (
  <Node name="scene2" hidden>
    <Node name="road" at={corner} picture={scenery(places.road, 0.7)} />
    <Node name="curl" at={spot(676, 900)} picture={people.curl} />
    <Node name="roadside" at={spot(690, 990)} picture={places.roadside} />
    {/* The car's places are counted from here. */}
    <Node name="lane" at={[0, -500]}>
      <Node name="car" at={[0, 446]}>
        <Figure name="carSpine" rig={car.oncoming} without={['mqc-kaiche-jing']} />
      </Node>
    </Node>
    <Node name="cat" at={[670.662, -580]}>
      <Figure name="catSpine" rig={people.cat} animation="pao" flip />
    </Node>
  </Node>
);

const { grip, wrist, hips } = people;
/** The chain hangs from the bumper, and she from the chain. */
const bumper = [-85.5 + grip.x, 667 - 384] as const;
/**
 * One picture object serves both the gorge and the finale, so the wreck looks the same near and
 * far.
 */
const wreck = { name: 'wreck', art: bold(car.roadster, { scale: 0.5, turn: 11 }) };
/**
 * Shared by the wolf and his separately draggable tail, which must keep the same origin to fit
 * together.
 */
const wolfsSeat = spot(178, 1280);

/**
 * The offsets cancel so that she swings about the bumper. The outer node sits at bumper y - grip.y
 * + hips.y and the swinging node adds grip.y - hips.y, which leaves exactly the bumper's y; the x
 * parts meet at -85.5 + grip.x. The figure is then moved back by the grip, putting her hand on the
 * pivot. Touch areas are measured from the hips, outside the swinging node, so they hold still
 * while she rocks.
 */
const heroine = (
  <Node name="mqcNode" at={[-85.5, bumper[1] - grip.y + hips.y]}>
    <Node name="mqc">
      <Node name="swinging" at={[grip.x, grip.y - hips.y]} components={[rocks(2, 1.1)]}>
        <Figure name="mqc3Spine" at={[-grip.x, -grip.y]} rig={people.dangling} animation="idle" />
      </Node>
    </Node>
    <Zone name="mqcTouchArea" at={[20, 30]} size={[260, 460]} />
    <Node name="siwaArea" at={[0, -64]} size={[110, 100]}>
      <Node name="#mqc-siwa2" picture={things.tights} hidden />
    </Node>
    <Node name="shouhuanArea" at={[wrist.x - 8, wrist.y - hips.y]} size={[92, 100]}>
      <Node name="#mqc-jsz" picture={{ art: things.bracelet, density: 2.5 }} hidden />
    </Node>
    <Zone name="chopsticks" at={[wrist.x + 42, wrist.y - hips.y + 130]} size={[152, 88]} />
    <Node name="belowHer" at={[bubbleOrigin.x, bubbleOrigin.y]}>
      <Speaker name="talkNode4" at={[60.501, 379.103]} leans="right" widest={300} />
    </Node>
  </Node>
);

/**
 * Node names keep their mark while picture names drop the first one: '#sz-yun' gets the picture
 * 'sz-yun'. Names without it, such as 'zzw', pass through unchanged.
 */
const links = things.links.map(({ name, tall, art }) => ({ name, tall, picture: { name: name.replace('#', ''), art } }));

/**
 * Several things have a hidden twin at the same spot for their next state: the golden web over the
 * plain one, the flying eagle over the perched one. Rope links hang from the bumper with touch
 * areas centred half their height below, and the heroine follows them so that she is drawn in
 * front. The plane's parent is at x 605, so its start of 80 is off the picture, and the -399.5
 * awaited in the solution brings it to 205.5.
 */
const gorge = (
  <Node name="scene3" hidden>
    <Node name="gorge" at={corner} picture={scenery(places.gorge)} />
    <Node name="twig" at={spot(520, 790)} picture={things.twig} />
    <Node name="wreck" at={[bumper[0] - 166, bumper[1] + 4]} picture={wreck} />
    <Reach name="anquandai3" at={[bumper[0] - 190, bumper[1] - 4]} picture={things.seatBelt} touch={[96, 150]} />
    <Reach name="#bj3-shuzhi" at={spot(122, 640)} picture={things.root} touch={[150, 130]} />
    <Reach name="#bj3-zzw" at={spot(112, 852)} picture={things.plainWeb} touch={[144, 150]} />
    <Reach name="#bj3-zzw-jin" at={spot(112, 852)} picture={things.goldenWeb} touch={[144, 150]} components={[pops()]} hidden />
    <Reach name="#bj3-yun" at={spot(610, 456)} picture={things.cloud} touch={[180, 110]} />
    <Node name="qq" at={spot(520, 630)} size={[130, 170]}>
      <Figure name="qqSpine" at={[0, -160]} rig={things.balloon} animation="idle" />
    </Node>
    <Reach name="#bj3-qq2" at={spot(520, 838)} picture={things.burstBalloon} touch={[110, 120]} components={[pops()]} hidden />
    <Node name="laoying" at={spot(664, 700)} size={[120, 160]}>
      <Node name="#bj3-y-st2" at={[0, -76]} picture={things.eagle} />
      <Figure name="laoyingSpine" at={[0, -76]} rig={things.flyingEagle} animation="animation" hidden />
    </Node>
    <Node name="cactus" at={spot(660, 1150)} picture={things.cactus} />
    <Reach name="#bj3-yaodai" at={spot(660, 1062)} picture={things.belt} touch={[110, 110]} touchAt={[4, -14]} />

    <Node name="lang" at={wolfsSeat} picture={shadow(70)}>
      <Figure name="langSpine" rig={people.wolf} animation="idle" />
    </Node>
    <Reach name="#bj3-lang-wb" at={wolfsSeat} picture={people.wolfTail} touch={[110, 130]} touchAt={[-82, 70]} opacity={1} />
    <Node name="langGone" at={spot(150, 1250)} picture={effect('dust')} components={[pops()]} hidden />
    <Node name="hisShadow" at={spot(504, 1280)} picture={shadow(66)} />
    <Figure name="gjySpine" at={spot(504, 1280)} rig={people.passerBy} animation="animation2" without={['mobile']} />
    <Zone name="passerBy" at={spot(504, 1100)} size={[150, 350]} />
    <Node name="waitaoArea" at={spot(504, 1150)} size={[150, 180]}>
      <Node name="#gjy-wt" picture={things.coat} hidden />
    </Node>
    <Node name="picnic" at={spot(690, 1272)} picture={things.picnic} />
    <Reach name="shoujiArea" at={spot(650, 1226)} picture={things.mobile} touch={[110, 110]}>
      <Node name="ringing" picture={things.ringing} hidden />
    </Reach>

    <Node name="rope" at={bumper}>
      {links.map(({ name, tall, picture }) => (
        <Reach name={name} picture={picture} touch={[90, tall]} touchAt={[0, -tall / 2]} components={[pops()]} hidden />
      ))}
    </Node>
    {/* The plane's places are counted from here. */}
    <Node name="airway" at={spot(980, 312)}>
      <Reach name="#bj3-fj" at={[80, 0]} picture={things.plane} touch={[220, 110]} components={[rocks(3, 0.8)]} hidden />
    </Node>
    {heroine}
    <Speaker name="talkNode5" at={spot(500, 910)} leans="right" widest={320} />
  </Node>
);

/**
 * His shadow, his figure and the position of the one he lifts are all taken from this point, so
 * moving it moves the group.
 */
const hisFeet = spot(440, 1290);
/**
 * Drops the last link, the plain web, which leaves ten, the same number as the progress label's
 * total. This depends on the order of the list in things.
 */
const good = links.slice(0, -1);
/**
 * How far down the link with this index starts: the heights before it, less one overlap for each.
 * Index 0 gives 0; index 2 gives 68 + 72 - 2 * overlap.
 */
const depthOf = (count: number) => good.slice(0, count).reduce((sum, { tall }) => sum + tall - overlap, 0);

/**
 * The lifted figure is seated on his palm. Since he is flipped, palm.x is subtracted rather than
 * added, while palm.y - seat + 16 brings her seat to the hand's height. The closing bubble is
 * hidden in its own right and stays so when the scene is shown.
 */
const finale = (
  <Node name="animNode" hidden>
    <Node name="rosyDawn" at={corner} picture={scenery(places.rosyDawn, 0.45)} />
    <Figure name="petals" rig={people.petals} animation="animation2" />
    <Node name="brink" at={spot(0, 148)} picture={{ art: places.brink, density: 1 }} />
    <Node name="farWreck" at={spot(232, 168)} picture={wreck} />
    <Node name="wholeChain" at={spot(398, 166)} scale={0.88} components={[rocks(1.5, 1.6)]}>
      {good.map(({ name, picture }, i) => (
        <Node name={`whole ${name}`} at={[0, -depthOf(i)]} picture={picture} />
      ))}
    </Node>
    <Node name="lectern" at={spot(630, 1310)} picture={shadow(90) + people.lectern} />
    <Node name="heroShadow" at={hisFeet} picture={shadow(120)} />
    <Figure name="animSpine" at={hisFeet} rig={people.lifter} animation="animation" without={['tx1-gjy-zui']} flip />
    <Figure
      name="liftedSpine"
      at={[hisFeet[0] - people.palm.x, hisFeet[1] + people.palm.y - people.seat + 16]}
      rig={people.lifted}
      animation="idle"
      without={['tx1-mqc-zui']}
    />
    <Speaker name="talkNode6" at={spot(510, 610)} leans="right" widest={360} />
    <Speaker name="talkNode7" at={spot(230, 420)} leans="right" />
    <Node name="duihuaRoot" at={spot(375, 1080)} hidden>
      <Node name="duihua" picture={{ art: put(people.cliffhanger, { scale: 0.74 }), density: 1.2 }} scale={1.062}>
        <Words name="teaser" say="level1203.sound64" at={[0, -52]} size={[310, 130]} fontSize={36} colour={ink} outline={undefined} />
      </Node>
    </Node>
  </Node>
);

/**
 * A function rather than a picture, because Finds supplies the colour. The handle starts at 5, 5,
 * just where the thick ring round -4, -4 passes.
 */
const magnifier = (colour: string) => stroke(`${oval(-4, -4, 11)}M5 5L16 16`, 6, colour);
/**
 * Starts at x 0 and is centred on y 0, so that the bar grows rightwards from barAt.
 */
const filling = { name: 'filling', art: <rect x={0} y={-16} width={40} height={32} fill="#FFB92E" /> };
/**
 * Kept outside the scenes, so changing scene leaves it alone. The hidden impatience zone is far
 * larger than the 750 by 1334 picture, to catch touches on taller or wider screens too.
 */
const front = (
  <>
    <Finds count={4} mark={magnifier} counter={false} />
    <Node name="progressPlace" size={[240, 104]} edges={{ left: 22, top: 118 }}>
      <ProgressBar
        name="progressBar"
        picture={<Pill width={240} mark="star" />}
        bar={filling}
        barAt={[-56, 0]}
        totalLength={156}
        progress={0}
        hidden
      >
        <Label name="proLabel" at={[24, 0]} text="0/10" fontSize={32} colour="#FFFFFF" outline={ink} outlineWidth={4} bold />
      </ProgressBar>
    </Node>
    <Cover name="blackBg" />
    <Zone name="impatience" size={[1400, 2000]} hidden />
  </>
);

/**
 * The speed lines come last, to be drawn over whichever scene is showing.
 */
const level = (
  <Level name="LevelRaver12_1203" clock={false} front={front}>
    {garage}
    {road}
    {gorge}
    {finale}
    <Node name="shock" opacity={150} hidden>
      <SpeedLines names={['rush1', 'rush2']} />
    </Node>
  </Level>
);
export default level;

/**
 * Hiding the garage is needed as well as showing the gorge, since the tree starts with the first
 * visible and the second not.
 */
export const cover = photo(level, { at: spot(375, 490), tall: 490, hide: ['scene1'], show: ['scene3'] });
export const end = photo(level, { at: spot(375, 740), tall: 688, hide: ['scene1'], show: ['animNode'] });
