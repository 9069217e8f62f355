/*
 * Builds the stage of the tea shop level as one tree of named nodes, in which later nodes lie over
 * earlier ones. Each fault and its mended counterpart are both there from the start, the latter
 * hidden, and the level class swaps them by name, so a name changed here must change there too.
 * The furniture comes from the shop's drawings and the people from their own parts. Two photos are
 * then taken of the same tree, one as it stands and one with the faults swapped for what mends
 * them.
 */
import { breathes, Figure, Flash, faceIn, Head, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { effect } from 'art';
import * as shop from './shop';
import * as three from './three';

/**
 * Where the friend's feet stand. Her stool, her loose top and the middle of two zones and her
 * voice hang on it, but the heights of her chest zone and of her voice are numbers of their own.
 */
const [friendX, friendY] = [164, 1236];
/**
 * The tap's mouth. Tap, drop and stream are drawn from their own 0, 0, so one point lines them up;
 * the tap comes last of the three and hides where the tea begins.
 */
const spout = spot(164, 434);

/**
 * Two heads start from this. The friend's spreads it first and then gives its own turn, and since
 * the later key wins, she gets 0.8 and he keeps 1.1.
 */
const lookingAside = { turn: 1.1, eyes: 'side' } as const;

/**
 * Places given through spot count downwards, those of children upwards from their parent: her
 * loose top at friendY - 216 lies exactly on the one at 0, 216 in her node, and his at 722 on 1000
 * - 278. Both loose tops are invisible at first, and what is seen is the worn one. The shoe exists
 * once in each leg, inside the leg's node. Fetching it reveals both, so it does not matter whether
 * the shoe or the leg is mended first: the copy in the hidden leg appears along with that leg.
 */
const level = (
  <Level name="LevelRaver30_3069" place={shop.shop} score="common.satisfaction">
    <Node name="stream" at={spout} picture={shop.stream} hidden />
    <Node name="drop" at={spout} picture={shop.drop} components={[breathes(1.3, 0.8)]} />
    <Node name="tap" at={spout} picture={shop.tap} />
    <Figure name="cat" at={spot(64, 352)} rig={shop.cat} animation="animation" />

    <Node name="pudding" at={spot(488, 996)} picture={shop.pudding} />
    <Node name="macaron" at={spot(friendX, friendY)} picture={shop.macaron} />
    <Node name="#naicha3" at={spot(640, 1112)} picture={shop.putDown(shop.cup(shop.taro, 1.1), 8)} components={[pops()]} hidden />
    <Node name="herCup" at={spot(372, 1210)} picture={shop.putDown(shop.cup(shop.milkTea, 1.4), -10)} components={[pops()]} hidden />

    <Node name="womanNode2" at={spot(friendX, friendY)} components={[breathes(1.012, 1.5)]}>
      <Node name="#gmsho3" picture={three.friendArms.raised} />
      <Node name="#gmtui" picture={three.legDrawnIn.leg} hidden>
        <Node name="shoeDrawnIn" picture={three.legDrawnIn.shoe} hidden />
      </Node>
      <Node name="#tui5" at={[56, 116]} picture={three.legStretched.leg}>
        <Node name="$ggx1" picture={three.legStretched.shoe} hidden />
        <Node name="bareFoot" picture={three.legStretched.bare} />
      </Node>
      <Node name="friendBody" picture={three.leftFoot + three.friendBody} />
      <Node name="#bseduanx2" at={[0, 216]} picture={three.couplesTop(56, 126)} />
      <Node name="#beix" at={[0, 222]} picture={three.frillyTop(56, 112)} hidden />
      <Node name="#gmsho4" picture={three.friendArms.onHip} />
      <Node name="#gmsho2" picture={three.friendArms.left} hidden />
      <Node name="#gmsho1" picture={three.friendArms.right} hidden />
      <Head name="#shix" of={three.friend} look={{ ...lookingAside, turn: 0.8, mouth: 'kiss' }} />
      <Head name="friend" of={three.friend} blinksEvery={2.9} hidden />
      <Node name="whip" at={[0, 490]} picture={shop.whip} components={[pops()]} hidden />
      <Zone name="eyeTouchNode" at={[6, 384]} size={[170, 130]} />
      <Zone name="woman2HandClickNode" at={[-88, 546]} size={[96, 140]} />
      <Zone name="legClickNode" at={[210, 104]} size={[290, 150]} />
    </Node>

    <Node name="manNode" at={spot(378, 1000)} components={[breathes(1.01, 1.8)]}>
      <Node name="#sho2" picture={three.hisArms.onHerHead} />
      <Node name="handTea1" picture={three.hisArms.teaUp} />
      <Node name="#lutui" picture={three.trousersUp} />
      <Node name="#blutui" picture={three.trousersDown} hidden />
      <Node name="#hongyi" at={[0, 278]} picture={three.frillyTop(70, 104)} />
      <Node name="#txu1" at={[0, 250]} picture={three.couplesTop(74, 160)} hidden />
      <Node name="handTea2" picture={three.hisArms.teaDown} hidden />
      <Node name="#shosho1" at={[58, 214]} picture={three.rose} components={[pops()]} hidden />
      <Node name="#sho4" picture={three.hisArms.withRose} hidden />
      <Head name="#taito" of={three.boyfriend} look={{ ...lookingAside, mouth: 'small', flip: true }} />
      <Head name="#zhuantou" of={three.boyfriend} blinksEvery={4.1} hidden />
      <Zone name="manheadTouchNode" at={[-4, 450]} size={[170, 210]} />
      <Zone name="manHandTeaTouchNode" at={[140, 560]} size={[116, 190]} />
      <Zone name="manHandTouchNode" at={[-172, 280]} size={[160, 116]} />
      <Zone name="pantsTouchNode" at={[0, 94]} size={[210, 150]} />
    </Node>

    <Node name="womanNode1" at={spot(596, 1016)} components={[breathes(1.014, 1.3)]}>
      <Node name="girlfriendBody" picture={three.girlfriendBody} />
      <Node name="hand1" picture={three.herHand.withTea} />
      <Node name="hand2" picture={three.herHand.free} hidden />
      <Head name="#biyan" of={three.girlfriend} look={{ turn: 1.1, eyes: 'closed', brows: 'angry', mouth: 'frown' }} />
      <Head name="#meizl" of={three.girlfriend} hidden />
      <Node name="#lhai4" picture={three.fringe} />
      <Node name="#lhai3" picture={three.tuft} hidden />
      <Zone name="herLap" at={[-12, 176]} size={[260, 230]} />
      <Zone name="woman1HeadTouchNode" at={[0, 346]} size={[200, 170]} />
      <Zone name="woman1HairTouchNode" at={[0, 420]} size={[200, 136]} />
      <Zone name="milkTeaClickNode" at={[70, 150]} size={[130, 200]} />
    </Node>

    <Item name="#bseduanx1" at={spot(friendX, friendY - 216)} picture={three.couplesTop(56, 126)} opacity={0} />
    <Item name="hisTop" at={spot(378, 722)} picture={three.frillyTop(70, 104)} opacity={0} />
    <Zone name="roseTouchNode" at={spot(440, 770)} size={[84, 110]} hidden />
    <Item name="#ggx2" at={spot(590, 1240)} turn={14} picture={three.spareHeel} touch={[140, 110]} touchAt={[18, 0]} />
    <Zone name="clothConnector" at={spot(378, 760)} size={[220, 260]} />
    <Zone name="friendsChest" at={spot(friendX, 960)} size={[280, 420]} />
    <Zone name="shoeConnector" at={spot(330, 1160)} size={[420, 240]} />

    <Node name="tea" at={spot(375, 1310)} picture={{ art: shop.tea, density: 1 }} hidden />
    <Node name="finale" hidden>
      <Node name="hearts" at={spot(520, 420)} picture={effect('hearts')} components={[pops(), rocks(6, 0.7)]} />
    </Node>

    <Speaker name="man" at={spot(378, 420)} figure={['#taito', '#zhuantou'].map(faceIn)} leans="left" />
    <Speaker name="woman1" at={spot(580, 896)} figure={['#biyan', '#meizl'].map(faceIn)} hangs />
    <Speaker name="woman2" at={spot(friendX, 1130)} figure={['#shix', 'friend'].map(faceIn)} hangs />
    <Flash />
  </Level>
);
export default level;

/**
 * Nothing is hidden or shown for it, so it has the faults of the opening scene and follows changes
 * to the tree by itself.
 */
export const cover = photo(level, { at: spot(375, 690), tall: 688 });

/**
 * Bare foot and stretched shoe need no mention, since they are children of the stretched leg and
 * go with it.
 */
const friendsFaults = ['#gmsho3', '#gmsho4', '#tui5', '#bseduanx2', '#shix'];
/**
 * The same names that the level's actions hide for these two; a new fault has to be added here as
 * well, or it stays in the final picture.
 */
const couplesFaults = ['#lutui', '#hongyi', '#sho2', 'handTea1', '#taito', 'hand1', '#biyan', '#lhai4'];
/**
 * The shoe is listed beside its leg because it is hidden in its own right, and showing the parent
 * would leave the foot bare. The cream is no repair: it appears when the cup has been filled.
 */
const friendMended = ['#gmtui', 'shoeDrawnIn', '#beix', '#gmsho1', '#gmsho2', 'friend', 'whip'];
/**
 * The rose and the hand that holds it are separate nodes, so both are needed.
 */
const coupleMended = ['#blutui', '#txu1', 'handTea2', '#shosho1', '#sho4', '#zhuantou', 'hand2', '#meizl', '#lhai3'];
/**
 * Repeats by hand the state the level reaches when the cup is full: the drop has given way to the
 * stream, and the friend floats 160 higher, the same distance the level class moves her. The last
 * entry gives the three mended faces a cheer each. The middle lies 100 higher than on the cover.
 */
export const end = photo(level, {
  at: spot(375, 590),
  tall: 688,
  hide: [...friendsFaults, ...couplesFaults, 'drop'],
  show: [...friendMended, ...coupleMended, 'stream', 'tea', 'finale'],
  moved: { womanNode2: [0, 160] },
  plays: Object.fromEntries(['friend', '#zhuantou', '#meizl'].map((head) => [faceIn(head), 'cheer'])),
});
