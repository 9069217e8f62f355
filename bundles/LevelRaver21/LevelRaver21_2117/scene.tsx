/*
 * Builds the stage as one tree of named nodes: a stair of ten doors with a house above it, a man
 * in many poses, and the things to be dragged or tapped. The doors, the steps and the house are
 * children of one node on the vanishing point, so that scaling this node alone brings the whole
 * stair nearer. Most poses are there from the start but hidden, and their names are how other
 * code, such as solution.ts, reaches them. Two still pictures, for the beginning and the ending,
 * are taken from the same tree, so a change to a node shows in them too.
 */
import { breathes, Figure, Head, Item, Level, Node, named, photo, pops, rocks, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { animal, animalRig, bold, effect, type Person, put } from 'art';
import * as couple from './couple';
import { doors } from './doors';
import * as hill from './hill';
import { initPieceLocation, pieces, placeOf, winPieceLocation } from './slidingLock';
import { doorCount, shrinking } from './stairs';
import * as things from './things';

const feet = spot(212, 1140);
/**
 * Scaling the stair leaves this point where it is, and everything on the stair moves away from it
 * or towards it along a straight line.
 */
const vanishingPoint = spot(800, 200);
/** On the stair, which counts from the vanishing point: the foot of the first door is at 450, 1060 of the stage. */
const onStep = (i: number) => ({ at: [-350 * shrinking ** i, -860 * shrinking ** i], scale: shrinking ** i }) as const;
/** For a pose that the script moves: a parent in which his feet are at this place. */
const countedFrom = (x: number, y: number) => [feet[0] - x, feet[1] - y] as const;

// Pictures that several nodes show.
const body = named('hisBody', couple.body);
const withFlowers = named('withFlowers', couple.withFlowers);
const lovelyEyes = named('n8-1', couple.lovelyEyes);
const swollenLips = named('swollenLips', couple.swollenLips);
const phone = named('herPhone', put(things.phone, { turn: -14, scale: 0.85 }));
/**
 * Its drawing fits one value of shrinking only. The next step begins 350 × 0.08 = 28 to the right
 * and 860 × 0.08 = 68.8 higher, and is 0.92 as wide, so its front edge runs from -156 to 212: just
 * where the top edge of this drawing ends. A different factor needs a new drawing.
 */
const step = named('step', hill.step, 0.8);
const hearts = named('hearts', effect('hearts'));
/**
 * Counted from 1 in the name but from 0 in the list. Each lock is shown twice, on its door and
 * small on the bough, and both places pick it by the same index, so trophy 4 is the lock of door
 * 4.
 */
const locks = doors.map(({ lock }, i) => named(`lock${i + 1}`, lock));

/**
 * With satisfies the four names stay known to the compiler, so that a wrong look in the scene is a
 * type error. An annotation as Record would let any string through.
 */
const looks = {
  pleading: { face: 'begging', extra: 'sweat', turn: 0.7 },
  sure: { face: 'smug', turn: 0.7 },
  loud: { face: 'sobbing', extra: 'none', turn: 0.7 },
  spent: { face: 'dizzy', turn: 0.7 },
} satisfies Record<string, Person>;

interface ManProps {
  number: number;
  look: keyof typeof looks;
  arm: keyof typeof couple.arms;
  at?: readonly [number, number];
  children?: unknown;
}
/**
 * One pose of the man. The number goes into the names of the node and the head, and must be
 * unique; only number 0 is visible at first. Children come after the arms and so lie in front of
 * them, and they count from his feet, with y upwards. Without a place of its own a pose stands on
 * the common spot, so that changing from one pose to another doesn't make him jump.
 */
const Man = ({ number, look, arm, at = feet, children }: ManProps) => (
  <Node name={`man${number}`} at={at} components={[breathes()]} hidden={number > 0}>
    <Node name="body" picture={body} />
    <Head name={`head${number}`} of={couple.him} look={looks[look]} />
    <Node name="leftArm" picture={withFlowers} />
    <Node name="rightArm" picture={named(arm, couple.arms[arm])} />
    {children}
  </Node>
);

/**
 * A door is one leaf shown twice, first flipped and then as drawn, with the lock in front of both.
 * The lock's height is measured in the door's own units and shrinks along with it: the cat flap
 * hangs at 110 on door 4, which on the stage is 110 × 0.92 ** 3, about 86.
 */
const stair = doors.map(({ leaf, high }, i) => {
  const picture = named(`leaf${i + 1}`, leaf, 1.2);
  return (
    <Node name={`door${i + 1}`} {...onStep(i)}>
      <Node name="m13" picture={picture} flip />
      <Node name="m12" picture={picture} />
      <Node name="m11" at={[0, high]} picture={locks[i]} />
    </Node>
  );
});

/**
 * A tile is placed in the cell where it starts but painted with the part of the heart for the cell
 * where it ends. So #pz1 starts bottom right, at 75, -75, and shows the top left quarter.
 */
const tiles = pieces.map((name) => {
  const { x, y } = placeOf(initPieceLocation[name]);
  return <Node name={name} at={[x, y]} picture={things.tile(...winPieceLocation[name])} />;
});

/**
 * Later nodes lie in front of earlier ones, which is why steps and doors are put in backwards: the
 * lists run from near to far, and the nearest has to come last. Places on the stage given through
 * spot count downwards from the top, while a child's own place counts upwards, so the window box
 * at 520 sits on a sill drawn at -520.
 */
const level = (
  <Level name="LevelRaver21_2117" place={hill.hill} front={<Subtitle edges={{ bottom: 30 }} />}>
    <Node name="stair" at={vanishingPoint}>
      <Node name="house" {...onStep(doorCount)} picture={{ art: hill.house, density: 1 }}>
        <Node name="girl" at={[0, 520]}>
          <Figure name="sulking" rig={couple.sulking} animation="idle" />
        </Node>
        <Node name="catAtHome" at={[0, 510]} picture={animal('tomcat', { pose: 'sit', face: 'smug', scale: 0.9 })} hidden />
        <Node name="windowBox" at={[0, 520]} picture={hill.windowBox} />
        <Node name="#a2" at={[-186, 530]} picture={couple.keyRing} />
      </Node>
      {doors.map((_, i) => <Node name={`step${i + 1}`} {...onStep(i)} picture={step} />).toReversed()}
      {stair.toReversed()}
    </Node>
    <Item name="hive" at={spot(200, 408)} picture={hill.hive} touch={[90, 90]} />
    <Node name="bough" at={spot(0, 0)} picture={{ art: hill.bough, density: 1 }} />
    {/* The locks that he has beaten hang on it. */}
    {locks.map((picture, i) => (
      <Node
        name={`trophy${i + 1}`}
        at={spot(66 + i * 38, 338 - i * 13 + i * i * 0.6)}
        scale={0.27}
        picture={picture}
        components={[pops(), rocks(6, 0.8)]}
        hidden
      />
    ))}
    <Item name="answer2" at={spot(316, 466)} picture={put(things.horn, { scale: 0.9, turn: 8 })} />
    <Item name="answer6" at={spot(98, 528)} picture={bold(couple.portrait, { scale: 0.4, turn: -5 })} />
    <Node name="gatepost" at={spot(676, 1076)} picture={hill.gatepost} />
    <Item name="answer4" at={spot(666, 888)} size={[130, 160]} anchor={[0.5, 0]}>
      <Figure name="cat" rig={animalRig('tomcat', { pose: 'sit', names: { idle: 'idle' }, scale: 0.72 })} animation="idle" flip />
    </Item>
    <Node name="doormat" at={spot(446, 1100)} picture={hill.doormat} />
    <Item name="answer1" at={spot(460, 1092)} picture={things.key(40)} touch={[130, 90]} />

    <Man number={0} look="pleading" arm="scratching">
      <Node name="eyesKept" picture={lovelyEyes} hidden />
      <Node name="lipsKept" picture={swollenLips} hidden />
      <Node name="wallet" at={[36, 160]} picture={put(things.wallet, { turn: 14, scale: 0.75 })} />
      <Zone name="walletClickNode" at={[36, 160]} size={[110, 110]} />
      <Node name="#n1-1" at={[126, 496]} picture={effect('question', { scale: 0.6 })} components={[rocks(8, 0.4)]} hidden />
    </Man>
    <Man number={1} look="sure" arm="unlocking" />
    <Man number={2} look="loud" arm="shouting">
      <Node name="noise" at={[196, 376]} picture={things.noise} components={[rocks(6, 0.08)]} />
    </Man>
    <Man number={3} look="sure" arm="pointing" />
    <Man number={4} look="sure" arm="sending">
      <Node name="catsRear" at={[238, 180]} picture={couple.catsRear} components={[rocks(7, 0.2)]} />
    </Man>
    <Man number={5} look="spent" arm="scratching" />
    <Man number={6} look="sure" arm="holdingUp">
      <Node name="herFace" at={[6, 300]} picture={bold(couple.portrait, { scale: 0.74, y: -116, turn: -10 })} />
    </Man>
    <Man number={7} look="sure" arm="swiping" />
    <Man number={8} look="sure" arm="holdingUp">
      <Node name="#n8-1" picture={lovelyEyes} hidden />
      <Node name="twinkle" at={[-100, 420]} picture={effect('sparkles', { scale: 0.5 })} />
      <Node name="toScanner" at={[130, 7]}>
        <Node name="#a5" at={[-80, 430]} picture={things.lens} />
      </Node>
    </Man>
    <Node name="beforeKiss" at={countedFrom(85, 83)}>
      <Man number={9} look="pleading" arm="holdingUp" at={[85, 83]}>
        <Node name="eyes" picture={lovelyEyes} />
        <Node name="lips" picture={swollenLips} />
        <Node
          name="stinger"
          at={[-104, 310]}
          picture={animal('bee', { face: 'smug', scale: 0.7, flip: true })}
          components={[rocks(10, 0.1)]}
        />
        <Node name="kisses" at={[130, 450]} picture={hearts} scale={0.6} />
      </Man>
    </Node>
    <Node name="beforeBump" at={countedFrom(124, 172)}>
      <Node name="man10" at={[124, 172]} picture={{ art: couple.bumping, density: 1.2 }} hidden />
    </Node>
    <Node name="beforeRun" at={countedFrom(1, 333)}>
      <Node name="manRun" at={[1, 333]} picture={{ art: couple.running, density: 0.8 }} hidden />
    </Node>
    <Node name="manEnd" at={spot(440, 1090)} components={[pops()]} hidden>
      <Figure name="forgiven" at={[-126, 0]} rig={couple.forgiven} animation="idle" />
      <Figure name="forgiving" at={[100, 0]} rig={couple.forgiving} animation="idle" />
      <Node name="love" at={[200, 590]} picture={hearts} components={[rocks(8, 0.5)]} />
    </Node>
    <Node name="#a1" at={spot(450, 566)} picture={things.alarmLight} hidden />
    <Node name="leftBehind" at={feet} picture={{ art: couple.leftBehind, density: 1.2 }} hidden />
    <Node name="drilling" at={feet} hidden>
      <Node name="#n11" at={[0, 240]} picture={{ art: couple.drilling, density: 1.2 }} />
      <Node name="fire" at={[262, 312]} picture={things.sparks} components={[rocks(30, 0.06)]} />
    </Node>
    <Node
      name="explosion"
      at={spot(330, 900)}
      picture={{ art: effect('explosion', { scale: 2 }), density: 0.6 }}
      components={[pops()]}
      hidden
    />

    <Node name="toolbox" at={spot(112, 1284)} picture={hill.toolbox} />
    <Item name="drill" at={spot(104, 1178)} picture={put(things.drill, { scale: 0.85 })} />
    <Node name="lensBox" at={spot(340, 1194)} picture={things.lensBox}>
      <Node name="#o8-1" picture={things.lensBoxLid} />
    </Node>
    <Zone name="answer8ClickNode" at={spot(340, 1186)} size={[130, 130]} />
    <Item name="answer8" at={spot(340, 1160)} picture={things.contacts} touch={[140, 110]} components={[pops()]} hidden />
    <Node name="bench" at={spot(590, 1300)} picture={hill.bench} />
    <Item name="answer10" at={spot(644, 1172)} picture={put(things.peach, { scale: 0.92 })} />
    <Item name="answer7" at={spot(512, 1186)} picture={phone} touch={[104, 140]} movesNode="ghost" />
    <Node name="ghost" at={spot(512, 1186)} picture={phone} opacity={0} />
    <Zone name="firstKiss" at={spot(340, 800)} size={[400, 260]} hidden />
    <Node name="air" at={[70, 70]}>
      <Item name="answer9" at={[-200, 248]} size={[130, 130]} stays>
        <Figure name="bee" at={[0, -44]} rig={animalRig('bee', { names: { idle: 'idle' }, scale: 0.8 })} animation="idle" />
      </Item>
    </Node>

    <Zone name="manConnector" at={spot(356, 856)} size={[530, 590]} />
    <Node name="#o3" at={spot(220, 1040)} picture={{ art: things.openWallet, density: 1.2 }} components={[pops()]} hidden />
    <Node name="#o3-1" at={spot(296, 1042)} picture={bold(couple.birthday, 0.4)} hidden />
    <Node name="#o3-2(2)" at={spot(470, 560)} picture={couple.birthday} opacity={0} hidden />
    {/* Who has read the date may as well type it. */}
    <Zone name="bigPhotoClickNode" at={spot(470, 655)} size={[270, 520]} hidden />
    <Node name="klotski" at={spot(500, 760)} picture={{ art: things.lockPanel, density: 1 }} components={[pops()]} hidden>
      <Node name="piece">{tiles}</Node>
      <Node name="#an2" at={[84, -228]} picture={things.resetButton} />
    </Node>
  </Level>
);
export default level;

/**
 * Taken with nothing changed, so it shows the stage as it stands before the first move, without
 * the hidden nodes.
 */
export const cover = photo(level, { at: spot(400, 558), tall: 660 });

const each = (name: string) => doors.map((_, i) => `${name}${i + 1}`);
/**
 * Undoes the shrinking of ten steps: the house has the scale 0.92 ** 10, about 0.434, and 1 /
 * 0.434 is about 2.3. With the stair enlarged by this, the house is at full size and stands at
 * 450, 1060, where the first door was.
 */
const near = shrinking ** -doorCount;
/**
 * The ending has to be put together by hand, since no script has run for the picture: the stair is
 * brought near, doors, steps and answers are cleared away, and the couple and the cat at home take
 * the place of man0 and the girl. The couple stands at 440, 1090, just before the enlarged house.
 */
export const end = photo(level, {
  at: spot(420, 588),
  tall: 630,
  scaled: { stair: [near, near] },
  hide: [...each('door'), ...each('step'), ...each('answer'), 'man0', 'girl', '#a2'],
  show: ['manEnd', 'catAtHome'],
});
