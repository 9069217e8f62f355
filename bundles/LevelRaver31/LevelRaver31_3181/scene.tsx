/*
 * Lays out the level as a tree of named nodes and takes two still pictures from it, the cover and
 * the end. The names are the link to the level class, which shows, hides, drags and animates the
 * nodes by them, so a node renamed here must be renamed there. What turns up later in play is
 * already in the tree, hidden or at opacity 0. Spots shared by several nodes keep the picture
 * steady when one is swapped for another.
 */
import {
  breathes,
  Figure,
  faceIn,
  Head,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Subtitle,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { animal, bold, shadow, thing } from 'art';
import { showerHead } from 'art/things/hardware';
import * as flat from './flat';
import * as men from './men';
import * as things from './things';

/**
 * Shared by the toilet, the spray and the rocket, so that they can replace each other without a
 * shift. manSit adds onSeat to it, an offset that is already drawn into the seated pictures of the
 * other two.
 */
const throne = spot(252, 1090);
/**
 * Plain numbers and not a spot, because the flatmate's drag area, his targets and the phone are
 * worked out from them before the conversion.
 */
const [doorX, doorY] = [610, 1070];
/**
 * The middle of the glass in flat: 150 + 105 and 300 + 105. The apparition and its drop target
 * share it.
 */
const windowPane = spot(255, 405);
const shower = spot(84, 440);
/**
 * The hole and the eyes are drawn from the same foot point, so the eyes stay within the opening.
 */
const hole = spot(58, 932);
/**
 * One picture serves both drag items and the phone that ends up in his hair.
 */
const phone = { art: things.phone, name: 'phone' };

/** A thing where it lies, and the same in the hand. */
const Lying = ({ name, art, at }: { name: string; art: string; at: readonly [number, number] }) => [
  <Node name={`${name}0`} at={at} picture={{ art, name: `${name}Picture` }} />,
  <Item name={`${name}Drag`} at={at} picture={{ art, name: `${name}Picture` }} opacity={0} />,
];

/**
 * blockEvent covers the whole 750 by 1334 screen while an action is staged. It is more than a
 * shield: takesActions reads its visibility to refuse further actions.
 */
const front = [
  // The window is where subtitles usually are.
  <Subtitle edges={{ bottom: 90 }} />,
  <Node name="blockEvent" size={[750, 1334]} edges="fill" blocks hidden />,
];

/**
 * Order is depth, with later children over earlier ones. #guandeng follows the bathroom figures
 * and so darkens them, while #zz follows #guandeng and shines in the dark. windowConnector starts
 * hidden and comes with the dark, so the flatmate has no target there in the light. The phone
 * items have opacity 0, since the phone seen at first is the one drawn in qiaomenSp; allPhone is
 * placed by men.hip to lie exactly over it.
 */
const level = (
  <Level name="LevelRaver31_3181" place={flat.flat} counter front={front}>
    <Node name="hole" at={spot(0, 0)} picture={flat.hole} hidden />
    <Node name="lightSwitch" at={spot(376, 600)} picture={flat.lightSwitch} />
    <Node name="tape" at={spot(376, 600)} picture={flat.tape} components={[pops()]} hidden />
    <Node name="showerHead" at={shower} picture={showerHead} />
    <Node name="mouseHole" at={hole} picture={flat.mouseHole} />
    <Node name="mouseEyes" at={hole} picture={flat.mouseEyes} components={[breathes(1.08, 0.8)]} />
    <Node name="emptyBottle" at={spot(80, 690)} picture={things.emptyBottle} hidden />
    <Node name="skidMarks" at={spot(610, 1236)} picture={things.skidMarks} hidden />
    <Node name="partition" at={spot(0, 0)} picture={flat.partition} />
    <Node name="emptyCarton" at={spot(564, 372)} picture={things.emptyCarton} hidden />
    <Lying name="ksl" at={spot(86, 690)} art={bold(things.medicine, 1.08)} />
    <Node name="hanger" at={spot(666, 292)} picture={things.hanger} />

    <Node name="#matong" at={throne} picture={flat.toilet} />
    <Node name="manSit" at={[throne[0] + men.onSeat[0], throne[1] + men.onSeat[1]]} components={[breathes(1.025, 0.5)]}>
      <Node name="robe" picture={men.straining} />
      <Head name="#bianmi" of={men.sitter} look={{ face: 'furious', eyes: 'tight', mouth: 'grit', extra: 'sweat' }} />
      <Head name="#liukoushui" of={men.sitter} look={{ face: 'love', extra: 'none', turn: 0.6 }} hidden>
        <Node name="drool" picture={men.drool} />
      </Head>
      <Head name="#jingxia" of={men.sitter} look={{ face: 'scared' }} hidden />
      <Node name="helmet" picture={men.helmet} hidden />
    </Node>
    <Figure name="pensheSp" at={throne} rig={men.spray} animation="animation" without={['helmet']} hidden />
    <Figure name="motuoSp" at={spot(250, 1090)} rig={men.ride} animation="animation" hidden />
    <Node name="rocket" at={throne} hidden>
      <Node name="flame" at={[-24, 4]} picture={flat.flame} components={[breathes(1.15, 0.12)]} />
      <Node name="astronaut" picture={men.astronaut} components={[rocks(2, 0.2)]} />
    </Node>
    <Node name="launchClouds" at={spot(230, 1090)} picture={flat.launchClouds} components={[pops()]} hidden />
    <Node name="aixinAnim" at={spot(390, 720)} picture={men.hearts} components={[pops(), rocks(8, 0.4)]} hidden />
    <Node name="#shui" at={shower} picture={{ art: flat.water, density: 0.6 }} hidden />
    <Node name="rain" at={shower} picture={flat.drops} components={[rocks(1.5, 0.07)]} opacity={0} />

    <Node
      name="mouse"
      at={spot(54, 950)}
      picture={animal('mouse', { pose: 'cheer', face: 'laugh', scale: 0.62 })}
      components={[pops()]}
      hidden
    />
    <Node name="robbedMouse" at={spot(56, 960)} picture={animal('mouse', { pose: 'upright', face: 'crying', scale: 0.62 })} hidden />
    <Node name="stool" at={spot(104, 1244)} picture={things.stool} />
    <Node name="bones" at={spot(300, 1226)} picture={things.bones} components={[pops()]} hidden />
    <Node name="puddle" at={spot(440, 1290)} picture={things.puddle} components={[pops()]} hidden />
    <Node name="#guandeng" at={spot(0, 0)} picture={scenery(flat.darkness, 0.7)} hidden />
    <Node name="#zz" at={windowPane} picture={men.apparition} opacity={0} hidden />

    <Zone name="huasaClickNode" at={spot(90, 420)} size={[110, 130]} />
    <Zone name="kgClickNode" at={spot(376, 600)} size={[96, 110]} />
    <Zone name="flushTouch" at={spot(140, 816)} size={[90, 100]} />
    <Zone name="stoolTouch" at={spot(104, 1246)} size={[130, 110]} />
    <Zone name="dongClickNode" at={spot(70, 900)} size={[120, 120]} />
    <Item name="nailao" at={spot(92, 1000)} picture={thing('cheese', { size: 92 })} components={[pops()]} hidden />
    <Item name="ximeizhi" at={spot(562, 372)} picture={things.juice} touch={[90, 130]} touchAt={[0, 64]} />
    <Lying name="nvzhuang" at={spot(666, 364)} art={bold(things.dress, 0.54)} />

    <Node name="shiyou" at={spot(doorX, doorY)} picture={shadow(84)}>
      <Node name="jiggle" components={[rocks(1.2, 0.22)]}>
        <Head name="desperate" of={men.flatmate} look={{ face: 'scared', tint: 'none', mouth: 'grit', turn: -0.6 }} zIndex={1} />
        <Head name="aghast" of={men.flatmate} look={{ face: 'sobbing', turn: -0.3 }} zIndex={1} hidden />
        <Node name="cherry" picture={men.cherry} zIndex={1} hidden />
        <Node name="phoneInCurls" at={men.curls} picture={phone} turn={20} hidden />
        <Figure name="qiaomenSp" rig={men.knocking} animation="animation4" without={['console']} />
      </Node>
    </Node>
    <Item name="shiyouDrag" at={spot(doorX, 780)} size={[190, 520]} movesNode="shiyou" hidden />

    <Item
      name="youxiji"
      at={spot(104, 1174)}
      picture={bold(things.gamesConsole, { turn: -8, y: -4 })}
      touch={[130, 100]}
      touchAt={[0, 36]}
    />
    <Lying name="hls" at={spot(254, 1244)} art={things.chicken} />
    <Lying name="che" at={spot(600, 1250)} art={things.parked} />
    <Lying name="rhy" at={spot(408, 1274)} art={bold(things.oilCan, 0.86)} />
    <Node name="allPhone" at={spot(doorX + men.hip[0], doorY - men.hip[1])}>
      <Node name="phone1TouchNode" size={[96, 100]}>
        <Item name="phone1Drag" picture={phone} touch={[96, 100]} opacity={0} />
      </Node>
      <Node name="phone2TouchNode" size={[96, 100]} hidden>
        <Item name="phone2Drag" picture={phone} touch={[96, 100]} opacity={0} />
      </Node>
    </Node>

    <Zone name="manSitConnector" at={spot(255, 830)} size={[320, 520]} />
    <Zone name="shiyouConnector" at={spot(doorX, 784)} size={[260, 604]} />
    {/* Up to his ear: that is where a phone goes. */}
    <Zone name="shiyouHandConnector" at={spot(doorX, 680)} size={[290, 410]} />
    <Zone name="windowConnector" at={windowPane} size={[290, 290]} hidden />
    <Speaker name="leftManSay" at={spot(244, 490)} figure={['#bianmi', '#jingxia'].map(faceIn)} />
    <Speaker name="rightManSay" at={spot(560, 510)} figure={faceIn('desperate')} leans="left" />
  </Level>
);
export default level;

/**
 * Taken without lists of nodes to hide or show, so it pictures the opening state.
 */
export const cover = photo(level, { at: spot(390, 790), tall: 620 });

/**
 * What is gone once the level is won: the things handed over and whatever the lift-off replaces.
 * Of the pocket phones only qm_6 is listed, because the end plays animation3, in which qm_11 is
 * not worn.
 */
const used = [
  'hls0',
  'che0',
  'rhy0',
  'ksl0',
  'nvzhuang0',
  'ximeizhi',
  'youxiji',
  'manSit',
  '#matong',
  'mouseEyes',
  'desperate',
  'qiaomenSp.qm_6',
];
/**
 * Repeats by hand what showNodeArr and the stagings in the level class leave in view, so a new
 * trace there needs an entry here too.
 */
const left = [
  'bones',
  'skidMarks',
  'puddle',
  'emptyBottle',
  'emptyCarton',
  'robbedMouse',
  'tape',
  'cherry',
  'phoneInCurls',
  'qiaomenSp.console',
];
/**
 * Rebuilds the closing moment: the rocket is moved by 0, 290, just as far as blastOff lifts it,
 * and animation3 has the flatmate knocking in the dress.
 */
export const end = photo(level, {
  at: spot(375, 557),
  tall: 688,
  hide: used,
  show: [...left, 'hole', 'rocket', 'launchClouds', 'aghast'],
  moved: { rocket: [0, 290] },
  plays: { qiaomenSp: 'animation3' },
});
