/*
 * Lays out the whole level as one tree of named nodes: the fairground, the couple, the things to
 * drag, the places to drop them and the closing proposal. Shared positions and pictures are worked
 * out first, then `front` is built and handed to `level`, and `cover` and `end` are pictures taken
 * of that same tree. Many nodes begin hidden and stand for later states of something already on
 * view, often at the same spot. Names are what tie this together: the photos and the solution
 * reach nodes by them, so renaming a node here means renaming it there too. Order counts as well,
 * since later siblings are painted over earlier ones.
 */
import {
  breathes,
  Counter,
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Score,
  Speaker,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, ink, put, shadow } from 'art';
import * as couple from './couple';
import * as fair from './funfair';
import { kitchen, tableTop, tasted, taster } from './kitchen';
import * as things from './scapegoats';
import * as visitors from './visitors';

/** Between their feet, and theirs from there. */
const middle = spot(384, 1066);
/**
 * Offsets inside the `pair` node, which stands at `middle`: she is at x 384 - 94 = 290 and he at
 * 384 + 94 = 478. Figures that stand in for one another, such as `gjy`, `yundaoSp` and
 * `manduziSp`, share an offset, so that swapping them doesn't shift the person.
 */
const [hers, his] = [
  [-94, 0],
  [94, 0],
] as const;
/**
 * Spread into each of her drop zones, so they change together. The box is centred on its spot: 224
 * wide around 272 covers x 160 to 384.
 */
const she = { at: spot(272, 790), size: [224, 570] } as const;
/**
 * Begins at 488 - 103 = 385, right where her box ends, so that a drop between the two counts for
 * one of them and not for both. Widening either box would make them overlap.
 */
const he = { at: spot(488, 790), size: [206, 570] } as const;
/**
 * Covers x 160 to 590, which is her box and his taken together. Move it along with them.
 */
const they = { at: spot(375, 790), size: [430, 570] } as const;
/**
 * Shared by three nodes in a fixed order: the kiosk, its shutter, then its front. The shutter has
 * to stay between the other two so that the front covers its edges.
 */
const kiosk = spot(98, 790);
/**
 * The shut and the open bin both stand here, so that one can replace the other in place.
 */
const bin = spot(664, 1060);
/** Clear of the rocket's tip. */
const besideBin = spot(610, 1006);
/**
 * The crack, the pit, the glint, the digging and the drop zone `fengConnector` all use this point.
 * `digging` is drawn with its point close to its origin, so it lands here without a correction.
 */
const crack = spot(440, 1150);
/**
 * Plain numbers and not a `spot`, because `shoeAt` has to calculate with them.
 */
const runner = [696, 836];
/**
 * Puts the draggable shoe over the one on the jogger's raised foot, so it follows if she is moved.
 * `raisedFoot` has both its values negated. That suits x, as she is flipped, but flipping leaves
 * the height alone, so y is subtracted to undo it. The -4 and -14 are small adjustments from the
 * foot to the middle of the shoe.
 */
const shoeAt = spot(runner[0] + visitors.raisedFoot[0] - 4, runner[1] - visitors.raisedFoot[1] - 14);

// Pictures that several nodes show.
const named = <Name extends string>(all: Record<Name, string>) =>
  Object.fromEntries(Object.entries(all).map(([name, art]) => [name, { name, art }])) as Record<Name, { name: string; art: string }>;
const { balloon, socks, shoe, rubbish, iceCream, hardIceCream, potato, skunk, lighter, fullBag, cloud } = things;
/**
 * `named` turns each key into the picture's name, so `balloon` becomes `{ name: 'balloon', art }`.
 * Nodes that show the same thing then share one named picture, as `balloon1` and `balloonDrag` do.
 * Keys have to differ, and a new picture goes here once a second node needs it.
 */
const shown = named({
  balloon,
  socks,
  shoe,
  rubbish,
  iceCream,
  hardIceCream,
  potato,
  skunk,
  lighter,
  fullBag,
  cloud,
  underfoot: shadow(90),
  sparkles: effect('sparkles', { scale: 0.7 }),
});
/**
 * The same shape as the entries of `shown`, but written by hand because `named` has no room for a
 * `density`. `embers` and `yanhuaSpNode` share it at different sizes.
 */
const fireworks = { name: 'fireworks', art: fair.fireworks, density: 0.9 };
/**
 * A new list, so the one in `couple` stays as it is. It is for the figures of her that must also
 * do without `womanBao`: the floating one and the bride.
 */
const herDouble = [...couple.herProps, 'womanBao'];

/**
 * Handed to the level separately from its children. `blockEvent` and the prologue are both 1400 by
 * 2000, and the blocker comes first, so the prologue is painted over it. `taster` and `tasted`
 * share one spot on the table's edge: both are drawn with their base at 0, 0, so moving `tableTop`
 * carries them along with the kitchen. The counter and the score sit in `proAll`, which starts
 * hidden, as does the `impatience` zone.
 */
const front = [
  <Node name="proAll" size={[450, 100]} edges={{ left: 0, top: 118 }} hidden>
    <Counter edges={{ left: 22, top: 0 }} />
    <Score say="level1206.addedRomance" mark="heart" edges={{ left: 222, top: 0 }} />
  </Node>,
  <Node name="blockEvent" size={[1400, 2000]} blocks />,
  <Node name="prologue" size={[1400, 2000]}>
    <Node name="kitchen" at={spot(0, 0)} picture={scenery(kitchen, 0.6)} />
    <Node name="taster" at={spot(375, tableTop)} picture={{ art: taster, density: 1.2 }} components={[breathes(1.03, 0.25)]} />
    <Node name="tasted" at={spot(375, tableTop)} picture={{ art: tasted, density: 1 }} />
    <Words name="caption" say="level1206.sound4" at={spot(375, 1130)} size={[640, 210]} fontSize={46} />
  </Node>,
  <Zone name="impatience" size={[1400, 2000]} hidden />,
];

/**
 * Many things exist twice: a picture in the scenery and an `Item` with opacity 0 on top of it to
 * be dragged. `balloon1` and `balloonDrag` are both at 622, 400, and `hongshu0` and `hongshuDrag`
 * both at 92, 822, so move such pairs together. Moving scenes are matched by position too:
 * `balloonSp` starts at 180, 800 and its flight ends 310 across and 240 up, at 490, 560, over his
 * head. `tooEarly` covers the frozen ice cream with both drag scales at 0. Drop zones are named
 * after the thing plus `Connector`, and not always spelled like the item.
 */
const level = (
  <Level name="LevelRaver12_1206" place={fair.afternoon} clock={false} front={front}>
    <Node name="embers" at={spot(400, 330)} scale={0.6} opacity={170} picture={fireworks} hidden />
    <Node name="yanhuaSpNode" at={spot(375, 450)} picture={fireworks} components={[pops()]} hidden />
    <Node name="airborneBag" at={spot(250, 300)} scale={0.8} picture={shown.fullBag} components={[rocks(10, 1.2)]} hidden />

    <Node name="kiosk" at={kiosk} picture={fair.kiosk} />
    <Node name="window1" at={kiosk} picture={fair.shutter} />
    <Node name="kioskFront" at={kiosk} picture={fair.kioskFront} />
    <Zone name="windowTouchNode" at={spot(93, 596)} size={[150, 170]} />
    <Node name="bingjilingFly" at={spot(140, 690)} hidden>
      <Node name="servedCone" at={[-30, 80]} scale={0.3} picture={shown.iceCream} />
    </Node>
    <Node name="roaster" at={spot(92, 1010)} picture={fair.roaster} />
    <Node name="hongshu0" at={spot(92, 822)} picture={shown.potato}>
      <Node name="steam" picture={things.steam} components={[rocks(5, 0.8)]} />
    </Node>

    <Node name="post" at={spot(630, 900)} picture={fair.post} />
    <Node name="balloon1" at={spot(622, 400)} picture={shown.balloon} components={[rocks(1.5, 1.3)]}>
      <Node name="string" picture={things.string} />
    </Node>
    <Node name="hungSocks" at={spot(560, 286)} scale={0.8} picture={shown.socks} components={[pops(), rocks(6, 0.9)]} hidden />
    <Figure name="girl1Sp" at={spot(runner[0], runner[1])} rig={visitors.jogger} animation="idle" flip />
    <Node name="shutBin" at={bin} picture={fair.shutBin} components={[rocks(1, 0.5)]} />
    <Node name="openBin" at={bin} hidden>
      <Node name="spying" picture={fair.spying} components={[pops()]} />
      <Node name="queasy" picture={fair.queasy} components={[rocks(2, 0.6)]} hidden />
      <Node name="can" picture={fair.openBin} />
    </Node>
    <Zone name="lajitongClickNode" at={spot(664, 966)} size={[140, 200]} />
    <Node name="returnedRubbish" at={besideBin} picture={shown.rubbish} components={[pops()]} hidden>
      <Node name="flies" scale={0.8} picture={things.flies} components={[rocks(40, 0.5)]} />
    </Node>

    <Reach name="liefeng1" at={crack} picture={fair.crack} touch={[190, 96]} />
    <Node name="liefeng2" at={crack} picture={fair.pit} hidden />
    <Node name="glint" at={crack} picture={shown.sparkles} components={[pops(), rocks(14, 0.4)]} hidden />

    <Figure name="gust" at={spot(230, 920)} rig={things.gust} hidden />
    <Node name="disaster" at={spot(375, 800)} picture={{ art: fair.smog, density: 0.8 }} components={[pops()]} hidden />
    <Node name="pair" at={middle}>
      {[hers, his].map((at) => (
        <Node name="shadow" at={at} picture={shown.underfoot} />
      ))}
      <Figure
        name="manStand"
        at={[his[0] + 260, 0]}
        rig={couple.beau}
        animation="arrives"
        without={[...couple.hisProps, 'r-gjy-tou-xianqi']}
      />
      <Node name="startSceen" at={hers}>
        <Figure name="rumbling" rig={couple.heroine} animation="rumbles" without={couple.herProps} />
        <Node name="beans" at={[0, 186]} picture={{ art: things.beans, density: 2 }} components={[pops(), rocks(5, 0.14)]} hidden />
      </Node>
      <Node name="nannvSp" hidden>
        <Figure name="gjy" at={his} rig={couple.beau} animation="idle" without={couple.hisProps} />
        <Figure name="mqc" at={hers} rig={couple.heroine} animation="idle" without={couple.herProps} />
        <Node name="hearts" at={[10, 620]} picture={effect('hearts')} components={[pops(), rocks(8, 0.6)]} hidden />
      </Node>
      <Node name="yundaoSpNode" at={his} hidden>
        <Figure name="yundaoSp" rig={couple.beau} without={couple.hisDoubles} />
      </Node>
      <Node name="womanTangSpNode" hidden>
        <Node name="womanTangSp" at={[-70, 200]}>
          <Node name="jet" at={[90, -200]} picture={couple.jet} components={[rocks(3, 0.1)]} />
          <Figure name="floating" at={[80, -20]} rig={couple.heroine} animation="floats" without={herDouble} />
        </Node>
      </Node>
      <Node name="manduziSpNode" at={his} hidden>
        <Figure name="manduziSp" rig={couple.beau} animation="runs" without={couple.hisDoubles} flip />
      </Node>
      <Node name="manWalkSpNode" at={his} hidden>
        <Figure name="manWalkSp" rig={couple.beau} animation="arrives" without={couple.hisDoubles} />
      </Node>
    </Node>

    <Node name="balloonSpNode" at={spot(180, 800)} hidden>
      <Figure name="balloonSp" rig={things.balloonFlight} />
    </Node>
    <Node name="waziSpNode" at={spot(400, 820)} hidden>
      <Figure name="waziSp" rig={things.dangledSocks} />
    </Node>
    <Node name="baoSpNode" at={spot(180, 910)} hidden>
      <Figure name="baoSp" rig={things.swellingBag} />
    </Node>
    <Node name="lajidaiSpNode" at={spot(186, 970)} hidden>
      <Figure name="lajidaiSp" rig={things.rudeRubbish} />
    </Node>
    <Node name="shoeSpNode" at={spot(440, 740)} turn={-20} picture={shown.shoe} components={[pops(), rocks(8, 0.12)]} hidden />
    <Node name="droppedShoe" at={spot(172, 424)} scale={0.7} picture={shown.shoe} components={[pops()]} hidden />
    <Node name="bingjilingFp" at={spot(150, 920)} turn={90} picture={shown.iceCream} hidden>
      <Node name="fp2" turn={180} scale={1.15} picture={shown.hardIceCream} opacity={0} />
    </Node>
    <Node name="xuegaoSpNode" at={crack} hidden>
      <Figure name="xuegaoSp" rig={things.digging} animation="animation" />
    </Node>
    <Node name="chouyouSpNode" at={spot(380, 1060)} picture={shown.skunk} components={[rocks(10, 0.08)]} hidden />

    <Node name="huojian" at={spot(660, 1170)} turn={-6} picture={things.rocket} />
    <Node name="crate" at={spot(660, 1310)} picture={fair.crate} />
    <Node name="fireSpNode" at={spot(590, 1270)} picture={shown.lighter} hidden>
      <Node name="spark" at={[14, 40]} picture={things.spark} components={[rocks(30, 0.06)]} />
    </Node>
    <Node name="table" at={spot(450, 1330)} picture={fair.table} />
    <Node name="cyYy" at={spot(214, 1280)} scale={0.7} picture={shown.underfoot} hidden />
    <Node name="girl2SpNode" at={spot(186, 1290)}>
      <Node name="skater" picture={visitors.skater} components={[rocks(2, 0.9)]} />
    </Node>
    <Node name="girl2" at={spot(186, 1290)} hidden>
      <Node name="rolled" picture={visitors.rolledAside} components={[breathes()]} />
    </Node>
    <Zone name="girl2TouchNode" at={spot(204, 1166)} size={[200, 250]} />
    <Zone name="chopsticks" at={spot(212, 526)} size={[88, 88]} />
    <Zone name="questionMark" at={spot(567, 517)} size={[88, 88]} />
    <Zone name="knitting" at={spot(46, 728)} size={[88, 90]} />
    <Zone name="ovenFire" at={spot(92, 930)} size={[100, 90]} />
    <Zone name="fireClickNode" at={spot(514, 904)} size={[100, 100]} />

    <Node name="lajidai0" at={besideBin} picture={shown.rubbish} components={[pops()]} hidden />
    <Item name="balloonDrag" at={spot(622, 400)} picture={shown.balloon} opacity={0} />
    <Item name="waziDrag" at={spot(478, 1020)} picture={shown.socks} touch={[130, 110]} opacity={0} />
    <Item name="shoeDrag" at={shoeAt} picture={shown.shoe} touch={[110, 120]} opacity={0} />
    <Item name="lajiaoDrag" at={spot(450, 1232)} picture={things.chilli} touch={[124, 100]} />
    <Item name="baoDrag" at={spot(212, 942)} picture={things.handbag} touch={[104, 120]} opacity={0} />
    <Item name="lajidaiDrag" at={besideBin} picture={shown.rubbish} opacity={0} hidden />
    <Item name="fireDrag" at={spot(514, 880)} picture={shown.lighter} touch={[100, 130]} opacity={0} hidden />
    <Item name="bingjilingDrag" at={spot(140, 690)} picture={shown.iceCream} touch={[100, 140]} hidden />
    <Item name="chouyouDrag" at={spot(222, 1224)} picture={shown.skunk} hidden />
    <Item name="hongshuDrag" at={spot(92, 822)} picture={shown.potato} touch={[130, 100]} opacity={0} />
    <Item name="bingjiling2" at={spot(330, 1116)} turn={-12} picture={shown.hardIceCream} touch={[96, 150]} locked hidden />
    {/* It can be pulled at, but doesn't budge. */}
    <Zone name="tooEarly" at={spot(330, 1116)} size={[110, 160]} components={[{ type: 'ToolDrag', xScale: 0, yScale: 0 }]} hidden />
    <Item name="zuan" at={spot(440, 1116)} picture={put(things.drill, { x: 36, y: -10 })} components={[pops()]} hidden />

    {['balloon', 'bao', 'lajidai', 'bingjilin', 'chouyou'].map((thing) => (
      <Zone name={`${thing}Connector`} {...she} />
    ))}
    <Zone name="waziConnector" at={spot(375, 730)} size={[430, 450]} />
    <Zone name="allOfHer" {...she} />
    {['shoe', 'lajiao', 'manEnd'].map((thing) => (
      <Zone name={`${thing}Connector`} {...he} />
    ))}
    <Zone name="bothOfThem" {...they} />
    <Zone name="womanConnector" {...she} hidden />
    <Zone name="manConnector" {...he} hidden />
    <Zone name="fireConnector" at={spot(654, 1190)} size={[170, 260]} />
    <Zone name="fengConnector" at={crack} size={[190, 130]} />

    <Node name="endSceen" size={[1100, 1734]} blocks hidden>
      <Node name="dusk" at={spot(0, 0)} picture={scenery(fair.dusk, 0.8)} />
      <Node name="lastGust" at={spot(190, 1040)} scale={1.1} picture={shown.cloud} components={[pops(), rocks(6, 0.2)]} hidden />
      {[214, 560].map((x) => (
        <Node name="shadow" at={spot(x, 1250)} scale={1.4} picture={shown.underfoot} />
      ))}
      <Figure name="bride" at={spot(214, 1250)} scale={1.3} rig={couple.heroine} animation="moved" without={herDouble} />
      <Figure name="suitor" at={spot(540, 1250)} scale={1.35} rig={couple.kneeling} flip animation="idle" without={couple.hisMarks} />
      <Node name="diamondGlint" at={spot(330, 830)} picture={shown.sparkles} components={[rocks(14, 0.4)]} />
      <Node name="sayOne2" at={spot(470, 420)} turn={-24} picture={things.heartCloud} hidden>
        <Words name="yes" say="level1206.sound38" at={[0, 24]} size={[270, 110]} fontSize={40} colour={ink} outline={undefined} />
      </Node>
    </Node>

    <Speaker name="sayOne" at={spot(290, 520)} />
    <Speaker name="womanSay" at={spot(290, 500)} />
    <Speaker name="manSay" at={spot(470, 520)} leans="left" />
    <Speaker name="man2Say" at={spot(540, 620)} />
  </Level>
);
/**
 * `cover` and `end` below take their pictures of this same tree, so a node renamed or removed
 * above has to be followed up in both.
 */
export default level;

/**
 * `nannvSp` holds the couple side by side, while `manStand` and `startSceen` hold the same two for
 * the opening. Those are hidden here, or she would be drawn twice on one spot. `plays` is keyed by
 * figure name and puts both into the same moment of the story, with `gust` between them and the
 * edge of the picture. The skater and the rocket are taken out of the foreground to leave the pair
 * clear.
 */
export const cover = photo(level, {
  at: spot(375, 790),
  tall: 620,
  show: ['nannvSp', 'gust'],
  hide: ['manStand', 'startSceen', 'girl2SpNode', 'huojian'],
  plays: { mqc: 'fangpi4', gjy: 'fangpi4' },
});
/**
 * The closing scene starts hidden, so it must be named here, and `lastGust` inside it is hidden
 * separately and needs its own entry. Names with a dot reach into a figure: `suitor.peg` is the
 * part `peg` of `suitor`, who is otherwise drawn without his marks. `bride` plays `accepts` in
 * place of the `moved` she has in the level.
 */
export const end = photo(level, {
  at: spot(375, 755),
  tall: 688,
  show: ['endSceen', 'lastGust', ...['peg', 'soot', 'plaster', 'limpBalloon'].map((mark) => `suitor.${mark}`)],
  plays: { bride: 'accepts' },
});
