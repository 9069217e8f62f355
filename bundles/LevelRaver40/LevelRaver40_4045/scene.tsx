/*
 * Builds the whole stage as one tree of named nodes and takes two still pictures from it. The
 * people stand with both their first and their later states in place, the later ones hidden, so
 * that play only has to show and hide by name. Over what can be taken from a person lies an
 * invisible item to drag, and further zones mark where things may be dropped. The names tie it all
 * together: the solution, the speakers and the closing picture find their nodes by them.
 */
import {
  breathes,
  Figure,
  Flash,
  faceIn,
  Head,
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
  Zone,
} from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as family from './family';
import * as garden from './garden';

/**
 * The line they all stand on, in screen coordinates where y grows downwards. Inside a person's
 * node y grows upwards from the feet, so a height of 568 on his mother is floor - 568 = 548 on the
 * screen.
 */
const floor = 1116;
/**
 * The middle of each person, from left to right. Bodies, shadows, items, drop zones and speech
 * bubbles are all placed from these, so a person moves with everything that belongs to them.
 */
const [hisMother, groom, bride, herMother] = [112, 286, 456, 628];

// Pictures that several nodes show.
const bouquet = { art: family.bouquet, name: 'bouquet' };
/**
 * Shown on her mother, in the item that is dragged and, hidden at first, on the bride.
 */
const corsage = { art: family.corsage, name: 'corsage' };
const wreath = { art: family.wreath, name: 'wreath' };
/**
 * Veil and wreath are separate pictures because the veil hangs behind a body and the wreath sits
 * on the hair. Only the dragged headdress has both in one item.
 */
const veil = { art: family.veil, name: 'veil' };
const tissue = { art: family.tissue, name: 'tissue' };
const socks = { art: family.socks, name: 'socks' };
/**
 * One mark for both copies of the groom, as lips1 and lips2.
 */
const kiss = { art: family.kiss, name: 'kiss' };
const groomBody = { art: family.groomBody, name: 'groomBody' };
/**
 * Waits hidden under the big hair on the first groom, and is the only hair on the second.
 */
const flatHair = { art: family.flatHair, name: 'flatHair' };
const hearts = { art: garden.hearts, name: 'hearts' };

/** He stands there twice: as he is, and on his insoles. */
const Groom = ({ copy, at, children }: { copy: 1 | 2; at: number; children?: unknown }) => (
  <Node name="groom" at={[0, at]} components={[breathes(1.012, 1.5)]}>
    <Node name="body" picture={groomBody} />
    <Node name={`#m10-${copy}`} at={[0, 136]} picture={family.openFly} />
    <Head
      name={`manHead${copy}`}
      of={family.groom}
      without={/^hair$/}
      look={copy === 1 ? { brows: 'sad' } : { mouth: 'smirk' }}
      blinksEvery={2.7}
    />
    <Node name={`lips${copy}`} at={[-52, 372]} picture={kiss} />
    {children}
  </Node>
);

/**
 * Items with opacity 0 lie exactly over what a person wears. Her mother stands at floor + 4, so
 * her corsage at height 276 matches the item at floor - 272, and both come to 844. Move one and
 * the other must follow. The two grooms share one spot and only one is shown at a time; the second
 * stands 120 higher on the stilts. The names groom and body occur in both, so a single copy has to
 * be addressed by its numbered names. Speakers list both heads of a person, so that the bubble has
 * a face whichever is showing.
 */
const level = (
  <Level name="LevelRaver40_4045" place={garden.moonGate} score="common.satisfaction">
    <Node name="rosyLight" at={spot(0, 0)} picture={scenery(garden.rosyLight, 0.6)} hidden />
    <Node name="shadows" at={spot(375, floor)} picture={[hisMother, groom, bride, herMother].map((x) => shadow(100, x - 375)).join('')} />

    <Node name="bride" at={spot(bride, floor - 6)} components={[breathes(1.01, 1.8)]}>
      <Node name="girlVeil" at={[0, 616]} picture={veil} components={[pops()]} hidden />
      <Node name="brideBody" picture={family.brideBody} />
      <Head name="#xianqi" of={family.bride} look={{ face: 'disgusted', extra: 'vein' }} />
      <Head name="girlHead" of={family.bride} hidden />
      <Node name="girlHeaddress" at={[0, 616]} picture={wreath} components={[pops()]} hidden />
      <Node name="girlChestFlower" at={[30, 356]} picture={corsage} components={[pops()]} hidden />
      <Node name="girlFlower" at={[-8, 226]} picture={bouquet} components={[pops()]} hidden />
      <Reach name="#m6" at={[4, 112]} picture={family.shoePrint} touch={[110, 130]} />
    </Node>

    <Node name="hisMother" at={spot(hisMother, floor)} components={[breathes(1.01, 2)]}>
      <Node name="womenVeil" at={[0, 568]} picture={veil} />
      <Node name="puddle" picture={family.drips} hidden />
      <Node name="redDress" picture={family.inRed} />
      <Node name="body2">
        <Node name="#r5-2-2" picture={family.inWhite} />
      </Node>
      <Head name="#r5-1-2" of={family.hisMother} look={{ turn: 1, eyes: 'hearts', mouth: 'kiss' }} without={/^glasses$/} />
      <Head name="#r5-1-1" of={family.hisMother} blinksEvery={4.2} hidden />
      <Node name="womenHeaddress" at={[0, 568]} picture={wreath} />
      <Node name="womenFlower" at={[0, 236]} picture={bouquet} />
    </Node>

    <Node name="manNode1" at={spot(groom, floor + 8)}>
      <Groom copy={1} at={0}>
        <Node name="#r1-1-2" picture={family.bigHair} />
        <Node name="#r1-1-1" picture={flatHair} hidden />
      </Groom>
    </Node>
    <Node name="manNode2" at={spot(groom, floor + 8)} picture={family.stilts} components={[pops()]} hidden>
      <Groom copy={2} at={120}>
        <Node name="hair" picture={flatHair} />
      </Groom>
    </Node>

    <Node name="herMother" at={spot(herMother, floor + 4)} components={[breathes(1.014, 1.3)]}>
      <Node name="herMotherBody" picture={family.herMotherBody} />
      <Node name="#r3-2-1" at={[0, 46]} picture={socks} />
      <Head name="#r3-1-2" of={family.herMother} look={{ face: 'sobbing' }}>
        <Node name="tears" at={[0, 386]} />
      </Head>
      <Head name="#r3-1-1" of={family.herMother} blinksEvery={3} hidden />
      <Node name="bestieChestFlower" at={[-44, 276]} picture={corsage} />
      <Node name="tissueBox" picture={family.tissueBox} />
      <Node name="bestieTissue" at={[40, 216]} picture={tissue} />
    </Node>

    <Node name="cake" at={spot(612, 1292)} picture={garden.cake} />
    <Figure name="dog" at={spot(446, 1290)} rig={garden.dog} animation="idle" />
    <Node name="paintPot" at={spot(126, 1284)} picture={garden.paintPot} />

    {/* The veil is held by its hem, too, but not by her face. */}
    <Item name="headdress" at={spot(hisMother, floor - 568)} size={[196, 330]} anchor={[0.6, 0.76]} opacity={0}>
      <Node name="tulle" picture={veil} />
      <Node name="flowers" picture={wreath} />
    </Item>
    <Zone name="womanHeadTouch" at={spot(hisMother + 6, 668)} size={[150, 140]} />
    <Zone name="manHairTouch" at={spot(groom, 566)} size={[170, 260]} />
    <Zone name="manPantsTouch" at={spot(groom, 1000)} size={[120, 130]} />

    <Item name="flower" at={spot(hisMother, floor - 236)} picture={bouquet} opacity={0} />
    <Item name="chestFlower" at={spot(herMother - 44, floor - 272)} picture={corsage} touch={[96, 100]} opacity={0} />
    <Item name="socks" at={spot(herMother, floor - 42)} picture={socks} opacity={0} />
    <Item name="insole" at={spot(groom, 590)} picture={family.insoles} touch={[180, 150]} components={[pops()]} hidden />
    <Item name="tissue" at={spot(herMother + 40, floor - 212)} size={[92, 124]} anchor={[0.55, 0.65]} opacity={0}>
      <Node name="$m4" picture={family.tissue} />
      <Node name="#m4-1" picture={family.crumpled} hidden />
    </Item>
    {/* The strokes of the brush are counted from here. */}
    <Node name="beforeThem" at={spot(390, 870)}>
      <Item name="brush" at={[-176, -342]} picture={garden.brush} />
    </Node>

    <Node name="finale" hidden>
      <Node name="hearts" at={spot(210, 400)} picture={hearts} components={[pops(), rocks(8, 0.7)]} />
      <Node name="hearts" at={spot(640, 480)} picture={hearts} components={[pops(), rocks(8, 0.8)]} />
    </Node>
    <Node name="print" at={spot(0, 0)} picture={scenery(garden.lace, 0.8)} hidden />

    <Zone name="manFoodConnector" at={spot(groom, 1080)} size={[220, 190]} />
    <Zone name="manLipConnector" at={spot(groom - 10, 744)} size={[190, 180]} />
    <Zone name="bestieHeadConnector" at={spot(herMother, 720)} size={[200, 200]} />
    <Zone name="girlHeaddressConnector" at={spot(bride, 560)} size={[210, 250]} />
    <Zone name="girlConnector" at={spot(bride - 4, 800)} size={[190, 640]} />
    <Zone name="groomConnector" at={spot(groom, 860)} size={[140, 440]} />
    <Zone name="womanBodyConnector" at={spot(hisMother, 920)} size={[200, 380]} />
    <Speaker name="womanSay" at={spot(hisMother, 490)} figure={['#r5-1-1', '#r5-1-2'].map(faceIn)} />
    <Speaker name="manSay" at={spot(groom, 600)} figure={['manHead1', 'manHead2'].map(faceIn)} leans="left" />
    <Speaker name="girlSay" at={spot(bride, 466)} figure={['#xianqi', 'girlHead'].map(faceIn)} />
    <Speaker name="bestieSay" at={spot(herMother + 20, 520)} figure={['#r3-1-1', '#r3-1-2'].map(faceIn)} />
    <Flash />
  </Level>
);
export default level;

/**
 * Taken from the level as it opens, with nothing hidden or shown, so a change to a node's hidden
 * flag changes the cover too.
 */
export const cover = photo(level, { at: spot(375, 694), tall: 570 });

/**
 * What has to be gone in the closing picture. lips2 and #m10-2 are named singly because they sit
 * on the second groom, who is shown there, while lips1 and #m10-1 vanish with manNode1. Without
 * body2 the red dress, which is never hidden, comes into view.
 */
const wrong = ['manNode1', '#xianqi', 'lips2', '#m10-2', '#m6', '#r5-1-2', 'body2', '#r3-1-2', '#r3-2-1'];
/**
 * What the mothers have handed over or no longer need, and the brush. The invisible items for the
 * same things need no mention, as their opacity is 0 already.
 */
const given = ['womenVeil', 'womenHeaddress', 'womenFlower', 'bestieChestFlower', 'bestieTissue', 'tissueBox', 'brush'];
/**
 * Serves twice below: these heads are shown, and each one's face is set to cheer. manHead2 is not
 * hidden itself and comes with manNode2, but it has to be here for its animation.
 */
const smiling = ['#r5-1-1', 'manHead2', 'girlHead', '#r3-1-1'];
/**
 * Hides the first states and shows the later ones in the same tree. A name that is changed in the
 * level must be changed in these lists as well. The lace stays out, since print is not in the show
 * list.
 */
export const end = photo(level, {
  at: spot(375, 706),
  tall: 688,
  hide: [...wrong, ...given, 'cake', 'dog'],
  show: [...smiling, 'manNode2', 'girlVeil', 'girlHeaddress', 'girlFlower', 'girlChestFlower', 'puddle', 'rosyLight', 'finale'],
  plays: Object.fromEntries(smiling.map((head) => [faceIn(head), 'cheer'])),
});
