/*
 * Builds the level as one tree of named nodes and takes two still pictures of it, a cover and an
 * end. The art comes from cake and party; the names are what the level class uses to hide, show,
 * drag and test drops. Where an action swaps pictures, both are in the tree from the start, the
 * later one hidden. Later siblings lie over earlier ones, so the order of nodes decides who stands
 * behind whom. The end picture is the same tree with lists of what to hide, show and move.
 */
import {
  breathes,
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
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, put, shadow } from 'art';
import * as cake from './cake';
import * as party from './party';

/** The couple stand a tier higher than their friends. */
const [upper, lower] = [996, 1150];
/**
 * Each person's x. The loose items for eyes, corsages, veil and bouquet are placed from these too,
 * so that moving somebody here takes them along. The couple's places also figure in the end
 * picture.
 */
const [bestManX, brideX, groomX, maidX] = [128, 286, 460, 622];

// Pictures that several nodes show.
const rosette = { art: party.rosette, name: 'xionghua1' };
/**
 * One picture for the worn daisy, the one that is dragged and the one that appears on the best
 * man, so the flower does not change between hands.
 */
const daisy = { art: party.daisy, name: 'xionghua3' };
const bouquet = { art: party.bouquet, name: 'hua' };
const plaque = { art: cake.plaque, name: 'plaque' };
const fountain = { art: cake.fountain, name: 'fountain' };
const hearts = { art: effect('hearts'), name: 'hearts' };

/**
 * Tags 1 and 4 hang below the feet of a friend and belong to that person's node; 2 and 3 are given
 * places on the stage and stay put when the couple change sides.
 */
const NameTag = ({ line, at = [0, -28] }: { line: number; at?: readonly [number, number] }) => (
  <Reach name={`tag${line}`} at={at} picture={plaque} touch={[150, 88]}>
    <Words name={`txt${line}`} say={`level3013.txt${line}`} size={[132, 34]} />
  </Reach>
);

/**
 * The cake lies 323 below the middle and the stage 323 above the cake, so places inside match
 * those outside, and a speaker can take a person's x. Speakers stay outside the cake, or they
 * would shrink with it. The couple come before the best man, or his arm could not lie over the
 * bride. Items with opacity 0 lie over a picture that somebody wears, which shows in their stead.
 * hisEyes and hisLapel are empty markers that travel with the groom.
 */
const level = (
  <Level name="LevelRaver30_3013" place={scenery(cake.marquee, 0.7)} score="common.satisfaction">
    <Node name="finale" hidden>
      <Node name="realGroom" at={spot(160, 1180)} picture={{ art: party.realGroom, density: 1 }} components={[pops(), rocks(1, 0.9)]} />
      <Node name="realBride" at={spot(584, 1290)} picture={{ art: party.realBride, density: 1 }} components={[pops(), rocks(1.5, 0.5)]} />
    </Node>

    {/* It shrinks about its 0, 0 when the camera steps back; within it places are the stage's. */}
    <Node name="cake" at={spot(375, 990)}>
      <Node name="stage" at={[0, 990 - 667]}>
        <Node name="lowestTier" at={spot(0, 0)} picture={{ art: cake.lowestTier, density: 0.7 }} />
        <Node name="upperTiers" at={spot(0, 0)} picture={{ art: cake.upperTiers, density: 1 }} />
        <Node name="fountains" hidden>
          <Node name="fountain" at={spot(-130, 1340)} scale={1.6} picture={fountain} components={[rocks(3, 0.12)]} />
          <Node name="fountain" at={spot(880, 1340)} scale={1.6} picture={fountain} components={[rocks(3, 0.14)]} />
        </Node>

        {/* Their names tell where the couple ought to stand. */}
        <NameTag line={3} at={spot(brideX + 10, upper + 34)} />
        <NameTag line={2} at={spot(groomX - 6, upper + 34)} />
        <Item name="woman1All" at={spot(brideX, upper)} size={[190, 600]} anchor={[0.5, 0]}>
          <Node name="woman1" components={[breathes(1.01, 1.8)]}>
            <Node name="veilBehind" picture={party.brideVeil.back} hidden />
            <Node name="brideBody" picture={shadow(70) + party.brideBody} />
            <Node name="womanLeg" picture={party.hairyLegs} />
            <Node name="skirt" picture={party.skirt} />
            <Node name="emptyHands" picture={party.brideArms.idle} />
            <Node name="fullHands" picture={party.brideArms.holding} hidden />
            <Head name="yawning" of={party.bride} look={{ eyes: 'tired', mouth: 'small' }} />
            <Head name="awake" of={party.bride} blinksEvery={2.9} hidden />
            <Node name="yawn" picture={party.yawn} />
            <Node name="$tosha" picture={party.brideVeil.front} hidden />
            <Node name="$hua" at={[0, 270]} picture={bouquet} components={[pops()]} hidden />
          </Node>
          {/* Down to her chin, which is pushed up. */}
          <Zone name="woman1Mouth" at={[0, 393]} size={[130, 154]} />
          <Zone name="womanLegConnector" at={[0, 80]} size={[180, 190]} />
          <Zone name="handFlowerConnector" at={[0, 290]} size={[200, 520]} />
          <Zone name="headDressConnector" at={[0, 500]} size={[210, 320]} />
        </Item>

        <Item name="man1All" at={spot(groomX, upper)} size={[170, 520]} anchor={[0.5, 0]}>
          <Node name="man1" components={[breathes(1.012, 1.5)]}>
            <Node name="groomBody" picture={shadow(80) + party.groomBody} />
            <Head name="glancing" of={party.groom} look={{ turn: 0.8, eyes: 'side', mouth: 'small' }} />
            <Head name="ahead" of={party.groom} blinksEvery={4.1} hidden />
            <Node name="beard" picture={party.beard} />
            <Node name="#xinlang2" picture={party.newHair} hidden />
            <Node name="$xionghua3" at={[38, 252]} picture={daisy} />
            <Node name="groomsRosette" at={[38, 262]} picture={rosette} components={[pops()]} hidden />
          </Node>
          <Node name="hisEyes" at={[0, 440]} />
          <Node name="hisLapel" at={[38, 252]} />
          <Zone name="groomsChest" at={[0, 240]} size={[190, 220]} />
          <Zone name="man1BeardConnector" at={[0, 370]} size={[200, 190]} />
          <Zone name="man1HeadConnector" at={[0, 480]} size={[200, 260]} />
        </Item>

        <Node name="man2All" at={spot(bestManX, lower)} components={[breathes(1.01, 1.7)]}>
          <Node name="#banlangsho" picture={party.bestManArms.raised} />
          <Node name="#shobi1" picture={party.bestManArms.roundHer} />
          <Node name="bestManBody" picture={shadow(70) + party.bestManBody} />
          <Node name="#banlangsho2" picture={party.bestManArms.lowered} hidden />
          <Node name="#shobi2" picture={party.bestManArms.letGo} hidden />
          <Head name="bestMan" of={party.bestMan} />
          <Node name="$xionghua1" at={[10, 284]} picture={rosette} />
          <Node name="bestMansDaisy" at={[24, 284]} picture={daisy} components={[pops()]} hidden />
          <NameTag line={1} />
          <Zone name="bestMansChest" at={[0, 280]} size={[170, 220]} />
          <Zone name="bestMansHand" at={[-66, 590]} size={[120, 200]} />
          <Zone name="man2handClickNode" at={[146, 374]} size={[190, 130]} />
        </Node>

        <Node name="woman2All" at={spot(maidX, lower)} components={[breathes(1.014, 1.4)]}>
          <Node name="maidsVeilBehind" picture={party.maidVeil.back} />
          <Node name="#banliasho4" picture={party.maidArms.raised} />
          <Node name="maidBody" picture={shadow(76) + party.maid.body() + party.maidArms.left} />
          <Node name="#banliasho3" picture={party.maidArms.lowered} hidden />
          <Head name="maid" of={party.maid} blinksEvery={3.7} />
          <Node name="maidsVeil" picture={party.maidVeil.front} />
          <NameTag line={4} />
          <Zone name="maidsHand" at={[70, 490]} size={[120, 220]} />
        </Node>

        {/* Not his children: a swipe over his eyes must not drag him along. */}
        <Zone name="man1EyeClickNode" at={spot(groomX, upper - 440)} size={[180, 130]} />
        <Item name="groomIsCorsage" at={spot(groomX + 38, upper - 252)} picture={daisy} touch={[90, 90]} touchAt={[12, 6]} opacity={0} />
        <Item
          name="bestManCorsage"
          at={spot(bestManX + 10, lower - 284)}
          picture={rosette}
          touch={[110, 130]}
          touchAt={[0, -15]}
          opacity={0}
        />
        <Item
          name="bridesmaidTouSha"
          at={spot(maidX, lower - 330)}
          picture={party.veil}
          touch={[220, 296]}
          touchAt={[5, -12]}
          opacity={0}
        />
        <Item name="handFlowerTouchNode" at={spot(maidX - 26, lower - 176)} picture={bouquet} />
        <Node name="garnish" at={spot(500, 1226)} picture={cake.dollop} />
        <Item name="strawberry" at={spot(500, 1148)} picture={cake.strawberry} touch={[92, 110]} />
        <Node name="dollop" at={spot(290, 1232)} picture={put(cake.swirl(), { scale: 1.5 })} />
        <Item name="tixudao" at={spot(286, 1150)} picture={cake.shaver} />
        <Item name="womanLegFurTouchNode" at={spot(400, 1150)} picture={party.fur} touch={[150, 110]} components={[pops()]} hidden />
        <Node name="love" at={spot(375, 330)} picture={hearts} components={[pops(), rocks(6, 0.7)]} hidden />
      </Node>
    </Node>

    <Speaker name="man2Say" at={spot(bestManX, 930)} figure={faceIn('bestMan')} hangs />
    <Speaker name="woman1Say" at={spot(brideX, 385)} figure={['yawning', 'awake'].map(faceIn)} />
    <Speaker name="man1Say" at={spot(groomX, 410)} figure={['glancing', 'ahead'].map(faceIn)} />
    <Speaker name="woman2Say" at={spot(maidX, 930)} figure={faceIn('maid')} hangs />
    <Flash />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 705), tall: 688 });

/**
 * What the actions take away, by the names in actionConfig and exchange. The photo is made from
 * the tree as it starts, so a node that a new action hides must be listed here as well.
 */
const faults = ['womanLeg', 'yawning', 'yawn', 'glancing', 'beard', '$xionghua1', '$xionghua3', '#banlangsho', '#shobi1', '#banliasho4'];
const used = ['emptyHands', 'maidsVeil', 'maidsVeilBehind', 'handFlowerTouchNode', 'tixudao'];
/**
 * Hidden at the start; without awake and ahead in this list the couple would have no heads, as
 * yawning and glancing are gone.
 */
const couple = ['fullHands', 'veilBehind', '$tosha', '$hua', 'awake', 'ahead', '#xinlang2', 'groomsRosette', 'love'];
/**
 * The shifts repeat what changeSides does: he moves by 286 + 20 - 460 = -154 and she by 460 - 286
 * = 174. The cake is smaller than in play, 0.52 against 0.58, and 180 higher. The real couple,
 * whose node comes before the cake and so stands behind it, are drawn apart by 110 each way. The
 * heads told to cheer are the four left in view.
 */
export const end = photo(level, {
  at: spot(375, 600),
  tall: 688,
  hide: [...faults, ...used],
  show: [...couple, '#banlangsho2', '#shobi2', 'bestMansDaisy', '#banliasho3', 'finale', 'fountains'],
  moved: {
    man1All: [brideX + 20 - groomX, 0],
    woman1All: [groomX - brideX, 0],
    cake: [0, 180],
    realGroom: [-110, -30],
    realBride: [110, -70],
  },
  scaled: { cake: [0.52, 0.52] },
  plays: Object.fromEntries(['bestMan', 'awake', 'ahead', 'maid'].map((head) => [faceIn(head), 'cheer'])),
});
