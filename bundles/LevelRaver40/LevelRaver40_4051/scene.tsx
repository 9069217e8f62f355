/*
 * Builds the level as one tree of named nodes and takes two photos of it. Pictures and rigs come
 * from the neighbouring modules; here they get their places, the areas that answer to touch, and
 * their order, in which later nodes cover earlier ones. Much that appears later is in the tree
 * from the start, hidden or with no opacity, beside what it replaces. Names hold it all together:
 * the solution drags items by them, and the closing photo hides and shows nodes by them.
 */
import { Figure, Item, Layout, Level, Node, photo, pops, Reach, rocks, Speaker, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { bicycle, bicycleShadow } from './bicycle';
import * as girl from './girl';
import * as neighbours from './neighbours';
import { lengthOfOne, lengths } from './rope';
import * as street from './street';
import * as things from './things';

/**
 * The smoke is painted in the coordinates of the stage, around x = 350, so its node must not be
 * moved.
 */
const corner = spot(0, 0);
/** Her hand on the belt. */
const hand = spot(340, 276);
/**
 * The bathroom and the curtain in front of it share this spot, so the curtain fits the window and
 * the old man comes into view once it is gone.
 */
const nextDoor = spot(622, 362);

// Pictures that several nodes show.
const balcony = { art: street.balcony, name: 'balcony' };
const tap = { art: things.tap, name: 'tap' };
/**
 * One picture for two nodes, which scale it to 0.72 and 0.84.
 */
const roundCactus = { art: street.roundCactus, name: 'roundCactus' };

/** The coat with both its sleeves, but not her face. */
const coatOutline = {
  type: 'PolygonCollider',
  points: [
    { x: -136, y: 196 },
    { x: -90, y: 196 },
    { x: -84, y: 120 },
    { x: -56, y: 62 },
    { x: 56, y: 64 },
    { x: 136, y: 36 },
    { x: 136, y: -36 },
    { x: 64, y: -36 },
    { x: 64, y: -76 },
    { x: -72, y: -76 },
    { x: -76, y: 20 },
    { x: -136, y: 110 },
  ],
  limitsTouches: true,
};

/** The stage moves a little to the left at the end, and shows more of the right side. */
const lookingOut = 80;
/**
 * Left, top, width and height of the painting that can come into view, with 200 to spare above and
 * below the stage. The width is 1100 + 80 = 1180, so the right edge is at 1005. The pavement in
 * street.tsx ends at 1020; looking out more than 15 further would need a wider painting.
 */
const backdrop = { art: street.street, seen: [-175, -200, 1100 + lookingOut, 1734] as const };

/**
 * Coat, socks and faucet are items with no opacity, lying over things that are already to be seen
 * on the girl and on the pipe. Their places must follow if the puppet or the tap moves. The rope's
 * lengths are 67 long and set 45 apart, so each overlaps the one before by 22, and all thirteen
 * span 12 × 45 + 67 = 607.
 */
const level = (
  <Level name="LevelRaver40_4051" place={backdrop} size={[1100, 1334]} front={<Subtitle edges={{ bottom: 8 }} />}>
    <Node name="smoke" at={corner} picture={{ art: street.smoke, density: 0.6 }} />
    <Zone name="awning" at={spot(354, 836)} size={[260, 88]} />
    <Node name="tallCactus" at={spot(342, 1124)} scale={1.14} picture={street.tallCactus} />
    <Node name="leftCactus" at={spot(262, 1132)} scale={0.72} picture={roundCactus} />
    <Node name="rightCactus" at={spot(426, 1136)} scale={0.84} picture={roundCactus} />
    <Figure name="fire" at={spot(340, 362)} rig={street.fire} animation="animation" />
    <Figure name="airConditioner" at={spot(108, 420)} rig={street.airConditioner} animation="animation" />
    <Figure name="cat" at={spot(106, 368)} rig={neighbours.cat} animation="animation" />
    <Figure name="sausage" at={spot(132, 344)} rig={neighbours.sausage} animation="animation" />
    <Zone name="catsLunch" at={spot(142, 306)} size={[190, 120]} />

    <Node name="bathroom" at={nextDoor} picture={neighbours.bathroom}>
      <Figure name="bather" at={[0, -150]} rig={neighbours.bather} animation="animation" />
      <Figure name="startledBather" at={[0, -152]} rig={neighbours.startledBather} animation="animation" hidden />
      <Node name="tub" picture={neighbours.tub} />
      <Node name="duck" at={[44, -70]} picture={neighbours.duck} components={[rocks(5, 0.8)]} />
    </Node>
    <Figure name="spectator" at={spot(146, 776)} rig={neighbours.spectator} animation="animation" />
    <Reach name="leftBalcony" at={spot(100, 784)} touch={[230, 290]} touchAt={[0, 130]} picture={balcony} />
    <Node name="flowerBox" at={spot(112, 722)} picture={street.flowerBox} />
    <Node name="bee" at={spot(120, 850)} picture={street.sadBee} components={[pops()]} hidden />
    <Figure name="clerk" at={spot(620, 784)} rig={neighbours.onThePhone} animation="animation" />
    <Node name="rightBalcony" at={spot(620, 784)} picture={balcony} />
    <Figure name="clerkInShorts" at={spot(620, 786)} rig={neighbours.foundOut} animation="animation" hidden />
    <Node name="fuseBox" at={spot(522, 856)} picture={street.fuseBox} />
    <Node name="standpipe" at={spot(84, 918)} picture={street.standpipe} />
    <Node name="bucket" at={spot(118, 1110)} scale={0.8} picture={street.bucket} />
    <Node name="jet" at={spot(84, 930)} picture={things.jet} hidden />
    <Node name="#slt2" at={spot(84, 930)} picture={things.tapFlange}>
      <Node name="leak" at={[-36, 4]} picture={things.leak} components={[pops()]} hidden />
      <Node name="tapJoint" at={[-36, 4]}>
        <Node name="looseTap" picture={things.looseTap} components={[rocks(2.5, 0.25)]} />
      </Node>
    </Node>
    <Node name="crock" at={spot(202, 1116)} scale={0.86} picture={street.crock} />

    <Item name="waterPipes" at={spot(116, 446)} turn={-16} touch={[130, 196]} touchAt={[-26, -58]} picture={things.waterPipe} />
    <Item name="curtain" at={nextDoor} picture={things.curtain} />
    {/* With the box that it grows in. */}
    <Item name="flower" at={spot(112, 706)} scale={0.88} touch={[208, 200]} touchAt={[0, -82]} picture={things.jasmine} />
    <Item name="sheet" at={spot(620, 686)} picture={things.sheet} />
    <Item name="faucet" at={spot(84, 930)} touch={[124, 100]} picture={tap} opacity={0} />
    <Item name="stone" at={spot(202, 996)} picture={things.stone} />

    <Node name="brigade" at={spot(646, 1270)}>
      <Node name="chest" picture={neighbours.chest} />
      <Figure name="fireman" at={[0, 82]} rig={neighbours.reaching} animation="animation" />
    </Node>
    <Item name="wire" at={spot(512, 950)} scale={0.86} picture={things.wire} />

    <Node name="car" at={spot(176, 1180)} size={[330, 210]}>
      <Node name="carShadow" at={[0, -102]} picture={bicycleShadow} />
      <Figure name="carSpine" at={[0, -102]} rig={bicycle} />
    </Node>
    <Zone name="bicycleChain" at={spot(176, 1215)} size={[300, 130]} />

    <Node name="belt" at={hand} picture={girl.belt} />
    {/* Whatever is tied on hangs below what is there. */}
    <Layout name="escapeRope" at={spot(340, 264)} size={[10, 10]} anchor={[0.5, 1]} direction="column" gap={-22}>
      {lengths.map((art, i) => (
        <Reach name={`#${i + 1}`} at={[0, -45 * i]} touch={[40, lengthOfOne]} touchAt={[0, -lengthOfOne / 2]} picture={art} hidden />
      ))}
    </Layout>
    <Node name="escapeGirl" at={hand}>
      <Figure name="girlSpine" rig={girl.hanging} animation="animation" />
      <Node name="coatGirl" at={[-2, -250]} />
      <Node name="socksGirl" at={[2, -368]} />
      <Node name="herClothes" at={[-2, -280]} size={[140, 170]} />
      <Zone name="girlConnector" at={[25, -196]} size={[330, 570]} />
      <Zone name="ponytail" at={[106, -84]} size={[88, 116]} />
    </Node>
    <Item
      name="coat"
      at={spot(338, 526)}
      touch={[272, 272]}
      touchAt={[0, 60]}
      picture={things.coat}
      components={[coatOutline]}
      opacity={0}
    />
    <Item name="socks" at={spot(342, 644)} touch={[160, 92]} picture={things.stockings} opacity={0} />

    <Item name="chain" at={spot(112, 1156)} touch={[140, 100]} picture={things.chain} components={[pops()]} hidden />
    <Node name="shopping" at={spot(390, 1276)} picture={street.shopping} hidden />
    <Item name="bag" at={spot(378, 1272)} scale={0.84} picture={things.bag} />
    <Item name="lightningRod" at={spot(834, 512)} touch={[110, 270]} touchAt={[0, 100]} picture={things.lightningRod} />
    <Item name="umbrella" at={spot(838, 1130)} touch={[174, 190]} picture={things.umbrella} />

    <Node name="tooLate" at={spot(690, 1226)} components={[pops()]} hidden>
      <Figure name="sheepish" rig={neighbours.sheepish} animation="animation" />
      <Node name="openChest" at={[10, -76]} picture={neighbours.openChest} />
    </Node>
    <Node name="dog" at={spot(508, 1286)} picture={neighbours.dogShadow}>
      <Figure name="dogSpine" rig={neighbours.dog} animation="animation" flip />
    </Node>
    <Item name="rope" at={spot(502, 1210)} scale={0.84} picture={things.leash} />
    <Speaker name="girlAll" at={spot(450, 900)} leans="right" hidden>
      <Node name="herShadow" at={[-110, -356]} picture={girl.herShadow} />
      <Figure name="savedGirl" at={[-110, -356]} rig={girl.down} animation="animation" />
    </Speaker>
  </Level>
);
export default level;

/**
 * Nothing is hidden, shown or played differently here, so the cover has the level as it starts.
 */
export const cover = photo(level, { at: spot(372, 440), tall: 520 });

const used = ['sheet', 'clerk', 'spectator', 'wire', 'flower', '#slt2', 'bag', 'rope', 'umbrella', 'escapeGirl', 'brigade', 'car'];
/**
 * "#1" to "#13", counted from the same list as the nodes of the rope, so a length added in
 * rope.tsx is in the photo too.
 */
const tied = lengths.map((_, i) => `#${i + 1}`);
/**
 * Mirrors every second length, so the things stick out to both sides in turn: "#1" is scaled 1, 1
 * and "#2" is scaled -1, 1. The dog plays its cheering animation instead of the frightened one.
 */
export const end = photo(level, {
  at: spot(383, 980),
  tall: 680,
  hide: used,
  show: ['bee', 'jet', 'shopping', 'tooLate', 'girlAll', ...tied],
  scaled: Object.fromEntries(tied.map((name, i) => [name, [i % 2 ? -1 : 1, 1] as const])),
  plays: { dogSpine: 'animation2' },
});
