/*
 * Sets out the cellar as one tree of named nodes and takes two pictures from it, a cover and an
 * ending. Much of it comes in pairs at one spot: what is seen first, and a hidden counterpart for
 * later, such as the lamp and the chandelier. Zones are touch areas apart from the pictures, so a
 * picture can be exchanged while its area stays. Names are the link between the parts: both photos
 * pick nodes to show, hide or move by name, and the solution plays by the same names, so a renamed
 * node has to be renamed there too.
 */
import { Figure, Item, Label, Level, Node, Pill, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { box, effect, shadow, shape } from 'art';
import * as cellar from './cellar';
import * as family from './family';
import * as money from './money';

/**
 * Each of these spots serves more than one node, which keeps a picture and its counterpart in
 * register. The shut and the open door both use `hub`, for example, and so do the gold strips; the
 * book, its open version, its money and its zone all use `textbook`. Move the constant, not a
 * single node.
 */
const hub = spot(cellar.hub.x, cellar.hub.y);
const lamp = spot(400, 290);
const casement = spot(630, 356);
const textbook = spot(668, 528);
const privy = spot(672, 830);
const leg = spot(142, 1200);
const table = spot(385, 1296);

const goldStrip = { art: cellar.goldStrip, name: 'goldStrip', density: 1 };
const candle = { art: money.candle, name: 'candle' };
/**
 * Rises between 75 and 150 and ends 20 to 40 below its start, as each note has a reach of 0.5 to
 * 1.
 */
const fountain = money.spray(170, 150, 40);
/**
 * Without a rise the nine notes fall from one point, pass half their drop midway and end 165 to
 * 330 below it, spread over 300.
 */
const shower = money.spray(300, 0, 330, 9);
/**
 * Pairs of opposite turns that open outwards, so candles shown in the order of their numbers fill
 * the fan from the middle to both sides. The foot shifts by -0.4 of the turn: -8 puts it at x 3.2,
 * and 76 at -30.4.
 */
const candleTurns = [-8, 8, -25, 25, -42, 42, -59, 59, -76, 76];
/**
 * Shared by the grown-ups who idle without their sunglasses. `dama` can't use it, because her list
 * must also leave out the leg that is drawn as separate nodes. The ending puts the shades back
 * through names such as `dad.shades`.
 */
const alive = { animation: 'animation', without: ['shades'] };

/** Nine digits twice over need two rows. */
const sum = (
  <Node name="numProgress" size={[170, 104]} edges={{ left: 262, top: 118 }}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={182} mark="coin" />}>
      <Label name="oneNum" at={[26, 0]} size={[112, 44]} text="0" fontSize={32} colour="#ffffff" bold />
      <Node name="plate" at={[12, -44]} picture={shape(box(-76, -15, 152, 30, 15), '#57407F', 4)} />
      <Label name="totalNum" at={[12, -44]} size={[136, 28]} fontSize={22} colour="#ffffff" bold />
    </Node>
  </Node>
);

/**
 * Hidden nodes inside a hidden parent need both shown: `sp_dzi` appears only when `baba` does, and
 * `sp_kb` only with `mali`. The heir is not hidden himself and comes into view with `feast`.
 * Numbered names count from 1 while the arrays count from 0, so the first strip is `gold1` and the
 * tenth candle `candle10`.
 */
const level = (
  <Level
    name="LevelRaver50_5053"
    place={cellar.walls}
    front={[sum, <Node name="maskNode" size={[750, 1334]} edges="fill" blocks hidden />]}
  >
    {cellar.stripTurns.map((turn, i) => (
      <Node name={`gold${i + 1}`} at={hub} turn={turn} picture={goldStrip} components={[pops(0.5)]} hidden />
    ))}
    <Node name="floor" at={spot(0, 0)} picture={scenery(cellar.floor)} />
    <Node name="#men2" at={hub} picture={cellar.shutDoor} />
    <Node name="#men3" at={hub} picture={cellar.openDoor} hidden />

    <Node name="lamp" at={lamp} picture={cellar.lamp} />
    <Node name="chandelier" at={lamp} picture={cellar.chandelier} hidden />
    <Zone name="lightScope" at={spot(406, 326)} size={[160, 180]} />
    <Reach name="window" at={casement} picture={cellar.view} />
    <Node name="sp_window" at={casement} picture={cellar.noView} hidden />

    <Node name="cupboard" at={spot(122, 800)} picture={cellar.cupboard} />
    <Node name="#1" at={spot(112, 668)} picture={cellar.hoard} components={[pops()]} hidden />
    <Node name="door1" at={spot(112, 668)} picture={cellar.slidingDoor} />
    <Node name="bed" at={spot(134, 520)} picture={cellar.bedstead}>
      <Node name="legs" at={[70, 8]} picture={family.legs} />
      <Figure name="sp_nn" at={[-52, 4]} rig={family.nainai} {...alive} />
      <Node name="#6" at={[76, 10]} picture={family.mattress} components={[pops()]} hidden />
      <Node name="quilt" at={[70, 8]} picture={cellar.quilt} />
      <Node name="rail" picture={cellar.bedRail} />
    </Node>
    <Zone name="nainai" at={spot(170, 464)} size={[270, 140]} />

    <Node name="shelf" at={spot(668, 574)} picture={cellar.shelf} />
    <Node name="#shu" at={textbook} picture={cellar.book} />
    <Node name="#shu2" at={textbook} picture={cellar.openBook} hidden />
    <Zone name="bookScope" at={textbook} size={[110, 120]} />
    <Reach name="#4" at={textbook} touch={[130, 120]} picture={cellar.bookMoney} components={[pops()]} hidden />

    <Node name="#mat" at={privy} picture={cellar.toilet} />
    <Figure name="sp_mt" at={privy} rig={cellar.plunging} animation="animation" hidden />
    <Zone name="mtScope" at={spot(672, 740)} size={[150, 200]} />
    <Zone name="money5" at={spot(672, 700)} size={[140, 170]} hidden />

    {/* The parents' places are counted from here. */}
    <Node name="hall" at={spot(486, 830)}>
      <Node name="baba" at={[-140, 96]} scale={0.6} picture={shadow(60)} hidden>
        <Figure name="dad" rig={family.dad} {...alive} />
        <Node name="#dzi" at={[-84, 70]} picture={family.sack} />
        <Node name="sp_dzi" at={[-84, 70]} picture={family.openSack} components={[pops()]} hidden />
        <Zone name="bagScope" at={[-84, 70]} size={[120, 130]} />
      </Node>
      <Node name="mali" at={[-56, 96]} scale={0.6} picture={shadow(64)} hidden>
        <Figure name="mum" rig={family.mum} {...alive} />
        <Node name="#bb" at={[84, 76]} picture={family.handbag} />
        <Node name="sp_kb" at={[84, 76]} picture={family.openHandbag} components={[pops()]} hidden />
        <Zone name="kbScope" at={[84, 84]} size={[116, 130]} />
      </Node>
    </Node>

    <Node name="leftSeat" at={spot(106, 1266)} picture={shadow(84)}>
      <Node name="#tui2" at={[32, 74]} picture={family.bareLeg} hidden />
      <Node name="#tui" at={[32, 74]} picture={family.fatLeg} />
      <Figure name="dama" rig={family.dama} animation="animation" without={['shades', ...family.ownLeg]} />
    </Node>
    <Reach name="#2" at={leg} touch={[120, 130]} picture={family.legMoney} hidden />
    <Node name="#szhi" at={leg} picture={family.garter} hidden />
    <Zone name="tuiScope" at={leg} size={[130, 150]} />

    <Node name="rightSeat" at={spot(656, 1284)} picture={cellar.stool}>
      <Figure name="daye" rig={family.daye} {...alive} />
    </Node>
    <Reach name="#3" at={spot(656, 978)} touch={[130, 110]} touchAt={[0, 34]} picture={money.bundles(2, 1)} hidden />
    <Node name="#tofa" at={spot(654, 958)} picture={family.wig} />
    <Zone name="hair" at={spot(654, 958)} size={[150, 120]} />

    <Figure name="sp_light" at={spot(400, 320)} rig={shower} animation="animation" hidden />
    <Node name="boy" at={spot(385, 1226)}>
      <Node name="#erzi2" picture={shadow(70)}>
        <Figure name="doubting" rig={family.doubting} animation="animation" />
      </Node>
      <Figure name="whao" rig={family.reasoning} animation="animation" hidden />
      <Figure name="jingya" rig={family.astonished} animation="animation" hidden />
    </Node>
    <Node name="table" at={table} picture={money.crate}>
      {candleTurns.map((turn, i) => (
        <Node name={`candle${i + 1}`} at={[-turn * 0.4, 122]} turn={turn} picture={candle} components={[pops()]} hidden />
      ))}
      <Node name="bun" at={[0, 100]} picture={money.bun} />
    </Node>
    <Node name="feast" at={table} picture={money.cake} components={[pops(0.5)]} hidden>
      <Figure name="heir" at={[0, money.cakeHeight]} rig={family.heir} animation="animation" />
      <Node name="confetti" at={[-190, 880]} picture={{ art: effect('confetti'), name: 'confetti' }} components={[rocks(8, 0.6)]} />
      <Node name="moreConfetti" at={[190, 860]} picture={{ art: effect('confetti'), name: 'confetti' }} flip components={[rocks(8, 0.7)]} />
    </Node>
    <Item name="peg" at={spot(548, 1190)} touch={[92, 150]} picture={cellar.plunger} />

    <Figure name="fountain" rig={fountain} hidden />

    <Speaker name="startSay" at={spot(385, 664)} widest={400} hangs />
    <Speaker name="boySay" at={spot(385, 1150)} figure={['doubting', 'whao', 'jingya', 'heir']} hangs />
    <Speaker name="damaSay" at={spot(120, 872)} figure="dama" />
    <Speaker name="dayeSay" at={spot(650, 940)} figure="daye" />
    <Speaker name="nainaiSay" at={spot(100, 372)} figure="sp_nn" />
  </Level>
);
export default level;

/**
 * In the level both parents stand at a scale of 0.6; the photos bring them up to full size.
 */
const parents = { baba: [1, 1], mali: [1, 1] } as const;
/**
 * Must build the same names as the strips in the level, from the same `stripTurns`, so that a
 * strip added there also turns up in the ending.
 */
const golden = cellar.stripTurns.map((_, i) => `gold${i + 1}`);
/**
 * Figure names, not the nodes around them. The ending asks each for a `shades` part and a `rich`
 * animation, so a new name here needs a rig with both.
 */
const grownUps = ['dad', 'mum', 'dama', 'daye', 'sp_nn'];

export const cover = photo(level, {
  at: spot(385, 850),
  tall: 680,
  show: ['baba', 'mali', '#men3', 'gold3', 'gold4'],
  moved: { baba: [-49, -162], mali: [49, -174] },
  scaled: parents,
});
/**
 * What is hidden and what is shown largely answer each other: `lamp` gives way to `chandelier`,
 * `#shu` to `#shu2`, `#dzi` to `sp_dzi`, and `table` to `feast`. Leave one half out and both
 * pictures, or neither, stand at that spot. The boy goes as well, since the heir on the cake takes
 * his place.
 */
export const end = photo(level, {
  at: spot(375, 620),
  tall: 688,
  hide: ['lamp', 'window', 'door1', 'quilt', '#shu', '#dzi', '#bb', '#tui', '#tofa', 'boy', 'table', 'peg'],
  show: [
    ...golden,
    ...grownUps.map((name) => `${name}.shades`),
    'baba',
    'mali',
    '#men3',
    'chandelier',
    'sp_window',
    '#shu2',
    'sp_dzi',
    'sp_kb',
    'feast',
  ],
  plays: Object.fromEntries(grownUps.map((name) => [name, 'rich'])),
  moved: { baba: [-149, -162], mali: [159, -174], leftSeat: [-150, 190], rightSeat: [150, 240] },
  scaled: parents,
});
