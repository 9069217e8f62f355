import {
  appears,
  Choice,
  Figure,
  Item,
  Level,
  Node,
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
import { animal, effect, icon, ink, shadow, swatch, type ThingName, thing } from 'art';
import { digits } from 'art/things/digits';
import * as hall from './hall';
import * as people from './people';
import * as things from './things';

const floor = 1070;
const brideX = 570;
/** The fifth has a parasol. */
const top = (page: number) => (page === 4 ? 510 : 570);
const face = spot(brideX, 690);

/**
 * One node for each number, with 26 alone showing, so a change of temperature is a swap of two
 * nodes. It is called for the air conditioner and again for the remote, where the suffix -2 keeps
 * the names apart.
 */
const temperatures = (suffix: string, scale: number) =>
  [26, 27, 28, 29, 30].map((heat) => <Node name={`#${heat}${suffix}`} picture={digits(heat, { scale })} hidden={heat > 26} />);
/**
 * The same element serves pages 1 and 4, so each of them holds a node named sideTable.
 */
const table = <Node name="sideTable" at={spot(350, floor + 30)} picture={{ art: things.table, name: 'table' }} />;

/** What lies about on each page. */
const tests = [
  [],
  [
    table,
    <Node name="hotPotNode" at={spot(380, 950)} picture={things.pot} />,
    <Node name="#huoguo2" at={spot(380, 930)} picture={things.coriander} components={[pops()]} hidden />,
    <Node name="caihong" at={spot(500, 786)} picture={things.rainbow} components={[pops(), rocks(3, 0.15)]} hidden />,
    <Item name="xiangcai" at={spot(300, 1090)} picture={{ art: things.coriander, name: 'coriander' }} touch={[120, 110]} />,
  ],
  [
    <Node name="#kt2" at={spot(342, 578)} scale={0.86} picture={things.airConditioner}>
      <Node name="display" at={[0, 18]}>
        {temperatures('', 0.8)}
      </Node>
    </Node>,
  ],
  [],
  [
    table,
    <Node name="beam" at={spot(300, floor + 60)}>
      <Reach name="snke" at={[0, 764]} touch={[150, 170]}>
        <Node name="rope" picture={things.rope} />
        <Node name="snake" picture={things.snake} />
      </Reach>
    </Node>,
    <Node name="#3-2-1" at={spot(706, 640)} picture={effect('exclamation', { scale: 0.7 })} hidden />,
    <Node name="ashes" at={spot(570, 560)} picture={effect('smoke', { scale: 0.5 })} components={[pops()]} hidden />,
    <Item name="fangdajing" at={spot(350, 960)} picture={thing('magnifier', { size: 120 })} />,
  ],
  [],
];

/**
 * Page p is centred at 375 + 750 * p in the strip: page 2 sits at 1875, and Wedding slides the
 * strip to -1875 to bring it to the middle. The buttons of later pages stay hidden until that
 * slide has ended. The speaker hangs from its top and reaches down to floor + 10 in either case:
 * 510 high from 570, 570 high from 510. The last page has no next button, and Wedding binds none
 * there.
 */
const page = (p: number) => (
  <Node name={`page_${p}`} at={[375 + 750 * p, 0]} hidden={p > 0}>
    <Node
      name="ground"
      at={spot(brideX, floor)}
      picture={p ? { art: shadow(120), name: 'ground' } : { art: things.scales, name: 'scales' }}
    />
    <Node name={`brideNode_${p}`} at={spot(brideX, floor)}>
      <Figure name={`brideSpine_${p}`} rig={people.standIns[p]} animation="animation" without={p === 4 ? ['zj_3'] : []} />
    </Node>
    {tests[p]}
    <Node name={`btnAll_${p}`} at={spot(490, 1200)} components={[pops()]} hidden={p > 0}>
      <Choice name={`openBtn_${p}`} say="level4095.label2" tone="red" at={[-109.5, -1.5]} size={[210, 100]} />
      {p < 5 && <Choice name={`nextBtn_${p}`} say="level4095.label1" tone="green" at={[109.5, -1.5]} size={[210, 100]} />}
    </Node>
    <Speaker name={`brideAll_${p}`} at={spot(brideX, top(p))} size={[280, floor + 10 - top(p)]} anchor={[0.5, 1]} widest={400} />
    {p === 3 && <Zone name="brideFace" at={face} size={[230, 240]} />}
  </Node>
);

const small = (name: ThingName) => thing(name, { size: 54 });
/** What gave them away hangs below their seats. */
const markers = {
  0: [hall.seat(0), small('scales')],
  1: [hall.seat(1), small('herb')],
  2: [hall.seat(2), small('socks')],
  3: [hall.seat(3), small('mouth')],
  4: [hall.seat(4), animal('snake', { scale: 0.28, y: 26 })],
  '4_1': [600, small('sun')],
  6: [450, small('moneyBag')],
} as const;
const dim = {
  edges: 'fill',
  picture: { art: swatch('#1B0D2A', 0.6), name: 'dim' },
} as const;

/**
 * Overlays handed to the level apart from its children. In ipDetail the closing node comes last
 * and fills the stage, so it lies over the notes as well. The remote has its own set of number
 * nodes, so the two displays agree only if both are switched.
 */
const front = [
  <Node name="ipDetail" {...dim} blocks hidden>
    <Node name="#ip" picture={{ art: things.notes, density: 2.2 }} scale={1.5}>
      <Words
        name="traits"
        say="level4095.addedNotes"
        at={[80, 0]}
        size={[220, 270]}
        fontSize={22}
        lineHeight={42}
        align="left"
        colour={ink}
        outline={undefined}
      />
      <Node name="cross" at={[190, 142]} picture={icon('close')} scale={0.6} />
    </Node>
    <Node name="ipDetailClose" edges="fill" />
  </Node>,
  <Node name="airDetail" edges="fill" hidden>
    <Node name="mask" {...dim} />
    <Node name="remote" picture={things.remote} blocks components={[pops()]}>
      <Node name="screen" at={[0, 125]}>
        {temperatures('-2', 2)}
      </Node>
      <Node name="#ann1" at={[0, -10]} picture={things.key('#F2545B', 'M-22 0h44M0 -22v44')} />
      <Node name="#ann2" at={[0, -136]} picture={things.key('#4C9BE8', 'M-22 0h44')} />
    </Node>
  </Node>,
];

/**
 * Children are painted in order. The groom is outside content, so he stays put while the pages
 * slide behind him; the scramblers come before the table and are seen behind it; the speakers for
 * him and the girl's side come last. Guests are numbered like the pages, because pageFinish shows
 * guest_N for the page just left. His touch zones start hidden, and Wedding switches three of them
 * by page.
 */
const level = (
  <Level name="LevelRaver40_4095" place={hall.hall} front={front}>
    {people.guests.map((guest, i) => (
      <Node name={`guest_${i}`} at={spot(hall.seat(i), hall.rail - 6)} picture={{ art: guest, density: 1.2 }} {...appears} />
    ))}
    {Object.entries(markers).map(([name, [x, picture]]) => (
      <Node name={`turnNode_${name}`} at={spot(x, hall.rail + 42)} picture={things.marker(picture)} {...appears} />
    ))}
    <Node name="turnNode_5" at={spot(375, hall.rail - 20)} picture={{ art: hall.scores, density: 1 }} {...appears} />
    <Node name="money" at={spot(375, 330)} hidden>
      {[-270, 0, 270].map((x, i) => (
        <Figure name={`rain${i}`} at={[x, (i % 2) * 220]} rig={things.banknotes} animation="animation" />
      ))}
    </Node>
    <Node name="content" at={[-375, 0]}>
      {tests.map((_, p) => page(p))}
    </Node>
    <Node name="sayNode_3" at={spot(706, 640)} picture={effect('notes', { scale: 0.4 })} components={[rocks(10, 0.2)]} hidden />
    <Node name="groom" at={spot(140, floor)} picture={shadow(90)}>
      <Figure
        name="manSpine"
        rig={people.groom}
        animation="animation2"
        without={['l2', 'bone36', 'yf', 'bone34', 'l', 'bone33', 'bone38', 'bone39']}
      />
      <Zone name="manMouthTouch" at={[0, people.mouthHeight]} size={[280, 150]} hidden>
        <Node name="longing" at={[104, 10]} picture={thing('heart', { size: 48 })} components={[rocks(14, 0.3)]} />
      </Zone>
      <Node name="manMouth" at={[0, people.mouthHeight]} hidden>
        <Node name="#1-5-2" picture={people.pout} size={[0, 30]} anchor={[0, 0.5]} />
        <Node name="#1-5-1" picture={people.lips} />
      </Node>
      <Zone name="manBodyTouch" at={[0, people.hipHeight + 60]} size={[190, 190]} hidden />
      <Zone name="moneyTooEarly" at={[-30, people.hipHeight - 24]} size={[80, 90]} hidden />
      <Zone name="manPhoneTouch" at={[-30, people.hipHeight - 24]} size={[140, 140]} hidden>
        <Node name="ringing" at={[-64, 0]} picture={effect('exclamation', { scale: 0.5 })} components={[rocks(12, 0.1)]} />
      </Zone>
    </Node>
    <Node name="ipTouch" at={spot(130, 1198)} picture={things.smallNotes} />
    <Node name="aboveThem" at={[-70, 125]}>
      <Node name="#shouji-2" at={[-55, -263]} picture={things.call} scale={0} />
    </Node>
    <Node name="#1-zhuanzhang" at={spot(390, 660)} picture={things.transfer} components={[pops()]} hidden />
    <Speaker name="girlAll" at={[-700, 667 - 566]} hidden>
      <Figure name="girlNode_1" at={[-20, -516]} rig={people.angryBride} animation="animation" hidden />
      <Figure name="girlNode_2" at={[-20, -516]} rig={people.happyBride} animation="animation" hidden />
    </Speaker>
    <Node name="scramble" hidden>
      {people.scramble.map((guest, i) => (
        <Node
          name={`scrambler${i}`}
          at={spot(hall.seat(i), 1290)}
          picture={{ art: guest, density: 1 }}
          components={[rocks(4, 0.16 + i * 0.03)]}
        />
      ))}
    </Node>
    <Node name="table" at={spot(0, 0)} picture={scenery(hall.table, 0.7)} />
    <Speaker name="girlSay" at={spot(495, 312)} />
    <Speaker name="manAll" at={spot(140, 570)} widest={600} />
    {/* Narrow, beside her picture. */}
    <Speaker name="manOnPhone" at={spot(140, 570)} widest={330} />
  </Level>
);
export default level;

/**
 * Taken with nothing shown or moved, so page 0 is in it. For the other picture, moves are added to
 * a node's place: content goes from -375 by -3750 to -4125, which centres page 5, and girlAll from
 * -700 by 702 to 2, where comeIn also stops.
 */
export const cover = photo(level, { at: spot(360, 820), tall: 580 });
/** Everybody moves closer, to be in it. */
export const end = photo(level, {
  at: spot(375, 850),
  tall: 688,
  show: ['page_5', 'girlAll', 'girlNode_2', 'money', 'scramble'],
  hide: ['page_0', 'ipTouch', 'table'],
  plays: { brideSpine_5: 'unveiled' },
  moved: { content: [-3750, 0], girlAll: [702, 0], scramble: [0, 64] },
});
