/*
 * Lays out the flat as a tree of named nodes, which the level's script then shows, hides, moves
 * and animates by those names. A hiding place usually combines its closed and opened pictures, a
 * numbered spot with the turtles, and a touch zone over it, all placed from one shared point.
 * Spots begin hidden unless they are marked as shown. The same tree also yields two still
 * pictures, one as the level begins and one made to look as it does at the end.
 */
import {
  breathes,
  Figure,
  Finds,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Scissors,
  Speaker,
  Subtitle,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { searchPicture } from 'Script/Game/Level/scene/search';
import { animal, colours, effect, fill, type Person, put, rigOf, shadow, shape, stranger, thing } from 'art';
import { oval } from 'art/places/brush';
import * as flat from './flat';
import * as bursts from './puppets';
import * as turtles from './turtles';
import { gear, heap, turtle } from './turtles';

/**
 * `on` takes a point of the 900 by 1600 picture, counted downwards from the top, and gives a
 * node's position, where up is positive.
 */
const { size, on, FineGround } = searchPicture(0, 0, 900, 1600);

type Place = readonly [x: number, y: number];
/**
 * One point for each piece, mostly where it stands or hangs. Whole, broken and animated versions
 * use the same one, so a swap doesn't make the piece jump, and moving an entry here moves its spot
 * and zone along with it.
 */
const at = {
  window: [150, 612],
  lamp: [450, 478],
  airConditioner: [754, 420],
  cupboard: [790, 900],
  sofa: [510, 884],
  bathtub: [166, 906],
  catHouse: [116, 1130],
  cat: [744, 1126],
  parcel: [126, 1386],
  bear: [786, 1388],
  man: [450, 1366],
} satisfies Record<string, Place>;
/**
 * Offsets are in picture terms, so a negative `down` goes up: the curtain's zone at 0, -114 is
 * centred 114 above the window's foot.
 */
const near = ([x, y]: Place, right: number, down: number) => on(x + right, y + down);

/** What the strip shows of each find, in the order of the spots. */
const few = (wears: string) => put(heap([1, 2], wears, 0.95, 2), { y: 26 });
/**
 * Looked up by a spot's number less one, so a spot can't be added or moved in the order without
 * doing the same here. Scales and shifts differ because the drawings have different sizes and
 * stand on their feet.
 */
const likenesses = [
  few(gear.shades),
  put(turtles.father, { y: 34, x: -8, scale: 0.7 }),
  few(gear.woolly),
  put(few(''), { turn: 180 }),
  put(turtles.springs, { y: 36, scale: 0.6 }),
  few(gear.fluff),
  few(''),
  put(turtles.den, { y: 6, scale: 0.7 }),
  put(turtles.blanket, { y: 50, scale: 0.44 }),
  put(turtles.mother, { y: 36, x: -8, scale: 0.52 }),
  few(gear.ring),
  few(gear.label),
];

interface SpotProps {
  /**
   * Counts from 1 and names the nodes: 7 makes `7`, which the script shows, and `#t7`, which it
   * hides when found.
   */
  number: number;
  /** Where the turtles stand, and what a finger finds above that; `below` is how much of it lies lower. */
  foot: readonly [x: number, y: number];
  /**
   * The node is centred on this area while the picture is put back onto the foot. For the cat's
   * 130 with 20 below, the centre lies 45 above the foot and the picture 45 beneath the centre.
   */
  reach: readonly [wide: number, tall: number, below?: number];
  /** None where they are part of a figure. */
  art?: string;
  /**
   * Set for the two that can be found at once, the lamp and the blanket. They also keep still,
   * while the uncovered ones breathe.
   */
  shown?: boolean;
}

/** The turtles themselves are the spot's first child. It lies in a node of its own, since spots on the background turn invisible. */
const Spot = ({ number, foot, reach: [wide, tall, below = 0], art = shadow(wide / 3, 0, 0, 0.1), shown }: SpotProps) => (
  <Node name="turtles" at={[foot[0], foot[1] + tall / 2 - below]}>
    <Node name={String(number)} size={[wide, tall]} hidden={!shown}>
      <Node name={`#t${number}`} at={[0, below - tall / 2]} picture={art} components={shown ? [] : [breathes(1.03, 0.6)]} />
      <Node name="likeness" picture={{ art: likenesses[number - 1], name: String(number) }} hidden />
    </Node>
  </Node>
);

/**
 * Everything that makes him recognisable is fixed here, so his three figures differ in mood and
 * pose alone.
 */
const owner: Person = {
  ...stranger('turtle keeper', { age: 'man' }),
  stature: 'middle',
  build: 'slim',
  skull: 'long',
  nose: 'bulb',
  skin: 'fair',
  hair: 'curly',
  hairColour: '#B5542E',
  beard: 'stubble',
  glasses: undefined,
  marks: ['bags'],
  top: { kind: 'pyjamas', colour: '#FFD34E' },
  bottom: { kind: 'pyjamas', colour: '#FFD34E' },
  shoes: 'bare',
};
/** Talking without a smile. */
const moans = {
  duration: 0.6,
  steps: [
    { at: 0, mouth: 'talk' as const },
    { at: 0.2, mouth: 'small' as const, head: 3 },
    { at: 0.4, mouth: 'frown' as const, head: -2 },
    { at: 0.6, mouth: 'talk' as const },
  ],
};
/**
 * Each pose gets its own rig. The figures are started with `animation`, which is the idle movement
 * under the name that the script's other figures use, and `talk` replaces the usual speech with
 * the moaning above.
 */
const him = (mood: Person) => rigOf({ ...owner, ...mood }, { scale: 0.78, names: { animation: 'idle', talk: moans } });

/**
 * The dark shape behind the heap fills the gaps between the turtles. It peaks 350 above its foot,
 * and the parents ride at 376 and 370, just over the top.
 */
const wave = {
  art: fill('M-200 0V-200L0-350L200-200V0Z', '#24583F') + heap([2, 3, 4, 5, 6, 6, 6, 6, 6, 6], '', 1.25, 11),
  name: 'wave',
  density: 1,
};
/**
 * The shell comes after the turtle so that it sits in front and only the upper part looks out.
 */
const hatchling =
  turtle({ y: -22, x: -6, scale: 0.7, turn: -24 }) + shape('M-26-22l9 8l8-9l9 9l9-9l8 9l9-8Q26 6 0 6T-26-22Z', '#FFF8E8', 4);

/**
 * Shell, head and two feet in a single path, so that the one colour handed in fills the whole
 * mark.
 */
const shellMark = (colour: string) => fill(`M-17 6C-17-19 13-19 13 6Z${oval(17, -1, 6)}M-14 6h8v7h-8ZM2 6h8v7h-8Z`, colour);

/**
 * Later nodes are painted over earlier ones, so order matters: the hole comes before the cat
 * house, the rolled shutter after the crockery. Spot 9 lies inside man1Touch, and its foot is
 * therefore relative to that zone and counted upwards: the zone is centred at 1366 - 200 = 1166,
 * and -214 puts the blanket's foot at 1380. The flood waits at 1900, below the picture, but its
 * side waves already reach up to 1550, which is why it is hidden as well.
 */
const level = (
  <Level name="LevelRaver70_7041" size={size} front={[<Finds count={12} mark={shellMark} />, <Subtitle edges={{ top: 228 }} />]}>
    <FineGround name="room" art={flat.room} />
    <Node
      name="lamps"
      at={on(...at.lamp)}
      picture={
        put(flat.flex(490) + flat.lamp('#6FC4B0'), { x: -104, y: -44, scale: 0.9 }) +
        flat.flex(480) +
        put(flat.flex(510) + flat.lamp('#A8C84E'), { x: 110, y: -26, scale: 0.9 })
      }
    />
    <Node name="bulb" at={on(...at.lamp)} picture={flat.bulb} hidden />
    <Spot number={2} foot={on(...at.lamp)} reach={[124, 124, 50]} art={turtles.fatherAsLamp} shown />
    <Node name="banner" at={on(450, 314)} picture={flat.banner}>
      <Words name="oath" say="level7041.sound25" at={[0, -8]} size={[550, 48]} fontSize={38} />
    </Node>
    <Node
      name="photograph"
      at={on(560, 610)}
      picture={
        flat.odds.photograph +
        turtle({ x: -17, y: 10, scale: 0.36 }) +
        turtle({ x: 18, y: 9, scale: 0.36, flip: true }) +
        thing('heart', { y: -13, size: 16 })
      }
    />
    <Node name="bowl" at={on(412, 632)} picture={flat.bowl} />

    <Node name="window" at={on(...at.window)} picture={flat.windowFrame + flat.gathered} />
    <Spot number={1} foot={near(at.window, 0, -12)} reach={[210, 210]} art={turtles.sunbathers} />
    <Node name="curtainClose" at={on(...at.window)} picture={flat.curtain} />
    <Zone name="curtainTouch" at={near(at.window, 0, -114)} size={[270, 256]} />

    <Node name="airConditioner" at={on(...at.airConditioner)} picture={flat.airConditioner} />
    <Node name="airConditionerOpen" at={on(...at.airConditioner)} picture={flat.airConditionerOpen} hidden />
    <Spot number={3} foot={near(at.airConditioner, 0, 44)} reach={[230, 120, 24]} art={turtles.skiers} />
    <Zone name="airConditionerTouch" at={near(at.airConditioner, 0, 8)} size={[240, 120]} />

    <Node name="cupboard" at={on(...at.cupboard)} picture={flat.cupboard} />
    <Node name="shutter" at={on(...at.cupboard)} picture={flat.shutter} />
    <Spot number={4} foot={near(at.cupboard, 0, -172)} reach={[170, 270, 130]} art={turtles.crockery} />
    <Node name="cabinet" at={on(...at.cupboard)} picture={flat.shutterDown} hidden />
    <Zone name="cabinetTouch" at={near(at.cupboard, 0, -176)} size={[184, 300]} />

    <Node name="sofa" at={on(...at.sofa)} picture={flat.sofa} />
    <Node name="bulges" at={on(...at.sofa)} picture={flat.bulges} components={[breathes(1.04, 0.9)]} />
    <Node name="sofaBroken" at={on(...at.sofa)} picture={flat.sofaBroken} hidden />
    <Spot number={5} foot={near(at.sofa, 0, -56)} reach={[250, 150, 20]} art={turtles.springs} />
    <Zone name="sofaTouch" at={near(at.sofa, 0, -100)} size={[316, 200]} />

    <Node name="shower" at={near(at.bathtub, -124, -84)} picture={flat.odds.shower} />
    <Node name="#yug" at={on(...at.bathtub)} picture={bursts.bathtub} />
    <Figure name="bathtubSpine" at={on(...at.bathtub)} rig={bursts.bathtubRig} hidden />
    <Spot number={11} foot={on(...at.bathtub)} reach={[230, 170, 10]} />
    <Zone name="bathtubConnector" at={near(at.bathtub, 0, -90)} size={[300, 200]} />

    <Node name="leftovers" at={on(272, 1240)} picture={flat.leftovers} />
    <Node name="leftovers" at={on(626, 1196)} picture={flat.nibbled} />
    <Node name="trapdoor" at={on(...at.catHouse)} picture={flat.trapdoor} />
    <Spot number={8} foot={near(at.catHouse, 0, -36)} reach={[170, 130, 50]} art={turtles.den} />
    <Node name="#xiaowu" at={on(...at.catHouse)} picture={shadow(90)}>
      <Node name="catHouse" picture={flat.catHouse} />
    </Node>
    <Zone name="catteryTouch" at={near(at.catHouse, 0, -84)} size={[196, 176]} />

    <Node
      name="catBreathe"
      at={near(at.cat, 84, -78)}
      picture={shadow(44) + animal('cat', { colour: bursts.ginger, pose: 'sit', face: 'smug', scale: 0.62 })}
      components={[breathes()]}
      hidden
    />
    <Node name="cat" at={on(...at.cat)} picture={bursts.fatCat} components={[breathes(1.03, 1.2)]} />
    <Figure name="catSpine" at={on(...at.cat)} rig={bursts.catRig} hidden />
    <Spot number={7} foot={on(...at.cat)} reach={[200, 130, 20]} />
    <Zone name="catTouch" at={near(at.cat, 0, -94)} size={[230, 200]} />

    <Node name="#kd11" at={on(...at.parcel)} picture={bursts.parcel} />
    <Figure name="boxSpine" at={on(...at.parcel)} rig={bursts.boxRig} hidden />
    <Spot number={12} foot={on(...at.parcel)} reach={[190, 210]} />
    <Zone name="boxConnector" at={near(at.parcel, 0, -80)} size={[200, 180]} />

    <Node name="bear" at={on(...at.bear)} picture={bursts.bear} />
    <Figure name="bearSpine" at={on(...at.bear)} rig={bursts.bearRig} hidden />
    <Node name="bearBroken" at={on(...at.bear)} picture={bursts.limpBear} hidden />
    <Spot number={6} foot={on(...at.bear)} reach={[190, 170]} art={heap([2, 2, 3, 4], gear.fluff, 0.7, 10)} />
    <Zone name="bearConnector" at={near(at.bear, 0, -118)} size={[210, 244]} />

    <Node name="manState1" at={on(...at.man)} picture={turtles.pouffe}>
      <Figure
        name="seated"
        rig={him({ pose: 'chair', eyes: 'side', brows: 'sad', mouth: 'wobble', extra: 'sweat' })}
        animation="animation"
      />
    </Node>
    <Figure
      name="manState2"
      at={near(at.man, 0, -24)}
      rig={him({ pose: 'shock', eyes: 'down', brows: 'raised', mouth: 'small' })}
      animation="animation"
      hidden
    />
    <Figure
      name="manSpine"
      at={on(...at.man)}
      rig={him({ pose: 'ground', eyes: 'sad', brows: 'sad', mouth: 'wobble', extra: 'tears' })}
      animation="animation"
      hidden
    />
    <Spot number={10} foot={near(at.man, -10, 10)} reach={[260, 140]} art={turtles.mother} />
    <Zone name="man1Touch" at={near(at.man, 0, -200)} size={[190, 400]}>
      <Spot number={9} foot={[0, -214]} reach={[270, 230]} art={turtles.blanket} shown />
    </Zone>

    <Node name="oneMore" at={near(at.man, 0, -326)} picture={hatchling} components={[pops()]} hidden />
    <Node name="flood" at={on(450, 1900)} hidden>
      <Node name="middleWave" at={[0, -190]} picture={wave} />
      <Node name="leftWave" at={[-290, 0]} picture={wave} components={[rocks(1.5, 0.4)]}>
        <Node name="father" at={[0, 376]} picture={turtles.father} />
      </Node>
      <Node name="rightWave" at={[290, 0]} flip picture={wave} components={[rocks(1.5, 0.5)]}>
        <Node
          name="mother"
          at={[-20, 370]}
          picture={put(turtles.mother, { scale: 0.85 }) + effect('hearts', { x: 90, y: -170, scale: 0.4 })}
        />
      </Node>
    </Node>

    <Item name="hammerDrag" at={on(322, 972)} picture={thing('hammer', { size: 104, turn: -20 })} touch={[116, 110]} />
    <Scissors name="scissorDrag" at={on(598, 954)} turn={-10} colour={colours.red} />
    {/* Above him it would cover the sofa and the bath. */}
    <Speaker name="manSay" at={near(at.man, 0, -222)} hangs widest={384} figure={['seated', 'manState2', 'manSpine']} />
  </Level>
);
export default level;

/**
 * Taken of the tree as it stands, before the script has changed anything, in the same frame as the
 * end picture.
 */
export const cover = photo(level, { at: on(450, 1120), tall: 560 });
/**
 * No script runs for this, so the lists repeat by hand what it would have done, and a change to a
 * swap or a distance there has to be made here too: the flood's 420 and the cat house's 150 are
 * the same numbers. Of the spots only 2 and 9 need hiding, as the others begin hidden. The bath's
 * turtles are a slot of a figure that is shown here, so they are named separately, and
 * `animation3` gives the halves lying apart.
 */
export const end = photo(level, {
  at: on(450, 1120),
  tall: 560,
  hide: [
    '#t2',
    '#t9',
    'curtainClose',
    'shutter',
    'bulges',
    '#yug',
    'cat',
    '#kd11',
    'bear',
    'manState1',
    'hammerDrag',
    'scissorDrag',
    'bathtubSpine.11',
  ],
  show: ['bulb', 'airConditionerOpen', 'cabinet', 'sofaBroken', 'bathtubSpine', 'catBreathe', 'bearBroken', 'manSpine', 'flood', 'oneMore'],
  plays: { bathtubSpine: 'animation3' },
  moved: { flood: [0, 420], '#xiaowu': [150, 0] },
});
