/*
 * Lays out the flat, the hidden cans and the girl, and makes the cover and end pictures from the
 * same level. The script finds things here by name, so a renamed node has to be renamed there as
 * well. Many nodes start hidden and come in pairs at one spot, such as the shut and the open door,
 * for the script to swap. The places of the ten stacked cans are worked out from order and the
 * saucers, and serve as a pool from which the script deals.
 */
import { Choice, Figure, Item, Level, Node, photo, pops, rocks, Speaker, spot, Words, Zone } from 'Script/Game/Level/scene';
import { put, shadow, thing } from 'art';
import { can, canHeight, flavours, fountain, froth, missingCan, saucer } from './cans';
import * as flat from './flat';
import * as people from './people';

/**
 * Used for the shut and the open fridge, which have to lie exactly on each other.
 */
const fridge = spot(122, flat.horizon + 14);
const door = spot(660, flat.horizon);
const crack = spot(630, 1250);
const whole = { size: [750, 1334], edges: 'fill' } as const;

/** Which saucer each can goes on: head, left hand, right hand, foot. */
const order = [0, 1, 2, 3, 0, 1, 2, 0, 1, 0];
/**
 * Counts in cans above the rim of a saucer, upwards: half a can is the middle of the lowest one.
 */
const onSaucer = (which: number, cans: number) => [people.saucers[which][0], people.saucers[which][1] + cans * canHeight] as const;
/**
 * Counts the earlier cans on the same saucer and adds half a can to reach the middle. Can 4 has
 * one before it on the head, so 1.5 × 84 = 126 above the rim; can 9 has three, so 294.
 */
const placeOf = (can: number) => onSaucer(order[can], order.slice(0, can).filter((which) => which === order[can]).length + 0.5);
/**
 * With four, three, two and one cans to a saucer, the fountains spring from 336, 252, 168 and 84
 * above the rims.
 */
const topOf = (which: number) => onSaucer(which, order.filter((one) => one === which).length);
/**
 * One node per entry of order. The script takes them by their index under cokeNode, so nothing
 * else may be put among them.
 */
const stacked = order.map((_, i) => `stacked${i}`);
/** She and her cans lean alike, once the script sets them off. */
const sway = { ...rocks(1.8, 0.55), playOnLoad: false };

// Pictures that several nodes show.
const cans = flavours.map((colour, i) => ({ art: can(colour), name: `can${i}` }));
const plate = { art: saucer, name: 'saucer' };
const gap = { art: missingCan, name: 'missingCan' };
const hammer = { art: thing('hammer', { size: 134, x: -52, y: -18, turn: -28 }), name: 'hammer' };
/**
 * Larger than the tin, which is 58 by 84, to be easier to catch. The two cans in the fridge are
 * only 68 apart, so their areas would overlap by 24; touchAt moves each 12 outwards and they just
 * meet.
 */
const grip = [92, 110] as const;

/**
 * In front of the whole level, and hidden until the phone is tapped. The backdrop fills the
 * screen, so a tap beside the button closes the shop.
 */
const shop = [
  <Node name="iphoneInterface" {...whole} picture={flat.dusk} opacity={170} hidden />,
  <Node name="#744-ui-pop" at={[0, -30]} picture={{ art: flat.shop, density: 1.2 }} components={[pops(0.2)]} hidden>
    <Words name="shopName" say="level5046.addedShop" at={[0, 288]} size={[340, 80]} fontSize={44} />
  </Node>,
  <Choice name="buy" say="level5046.addedBuy" tone="green" at={[0, -306]} size={[330, 104]} hidden />,
];

/**
 * cokeNode is a sibling of girl, not her child, so both get the same sway and have to be started
 * together. It follows her and its cans are drawn over her. The two drop zones overlap: cokeScope
 * covers y 680 to 1280 and cokeScope1 390 to 690, so that a can can still be dropped high up,
 * beside a tower on her head.
 */
const level = (
  <Level name="LevelRaver50_5046" place={flat.room} clock={false} counter="trophy" front={shop}>
    <Node name="cupboard" at={spot(146, 320)} picture={flat.cupboard} />
    <Node name="cupboardDoor" at={spot(96, 320)} picture={flat.cupboardDoor} />
    <Node name="#744-g-jj-guizi-open" at={spot(196, 320)} picture={flat.cupboardDoor} hidden />
    <Zone name="cabinet" at={spot(146, 320)} size={[224, 132]} />
    <Item name="coke6" at={spot(94, 332)} picture={cans[5]} touch={grip} hidden />

    <Node name="fridge" at={fridge} picture={flat.fridge} />
    <Node name="fridgeHandle" at={spot(180, 624)} picture={flat.fridgeHandle} />
    <Node name="#744-g-jj-bingxiang-open" at={fridge} picture={flat.openFridge} hidden />
    <Zone name="icebox" at={spot(122, 630)} size={[170, 340]} />
    <Item name="coke7" at={spot(88, 590)} picture={cans[6]} touch={grip} touchAt={[-12, 0]} hidden />
    <Item name="coke77" at={spot(156, 590)} picture={cans[7]} touch={grip} touchAt={[12, 0]} hidden />

    <Node name="tank" at={spot(612, 312)} picture={flat.tank} />
    <Item name="coke2" at={spot(694, 324)} picture={cans[1]} touch={grip} turn={-10} />
    <Node name="#744-r-a-yu" at={spot(530, 300)} picture={flat.fish} />
    <Node name="#744-g-jj-men" at={door} picture={flat.door} />
    <Node name="#744-g-jj-men-open" at={door} picture={flat.openDoor} hidden>
      <Figure name="courier" at={[0, 8]} rig={people.courier} animation="idle" />
    </Node>
    <Item name="coke9" at={spot(660, 664)} picture={cans[9]} touch={grip} components={[pops()]} hidden />

    <Node name="frame" at={spot(272, 480)} picture={flat.frame} />
    <Item name="coke3" at={spot(272, 482)} picture={cans[2]} touch={grip} />
    <Node name="sofa" at={spot(392, flat.horizon + 20)} picture={flat.sofa} />
    <Node name="iphone" at={spot(276, 672)} size={[96, 120]}>
      <Node name="ringing" picture={flat.phone} components={[rocks(4, 0.5)]} />
    </Node>

    <Node name="cactus" at={spot(690, 1084)} picture={flat.cactus} />
    <Item name="coke4" at={spot(690, 866)} picture={cans[3]} touch={grip} />
    <Node name="skateboard" at={spot(130, 1104)} picture={flat.skateboard} />
    <Item name="coke1" at={spot(130, 1054)} picture={cans[0]} touch={grip} />

    <Node name="crack" at={crack} picture={flat.crack} />
    <Node name="#744-s-in-dong" at={crack} picture={flat.hole} hidden />
    <Node name="#744-g-d-qishui" at={crack} picture={put(can(flavours[8]), { turn: 62, y: -6 })} components={[pops()]} hidden />
    <Item name="coke8" at={crack} size={[130, 110]} hidden>
      <Node name="dugUp" picture={cans[8]} hidden />
    </Item>
    <Item name="coke5" at={spot(630, 1208)} picture={cans[4]} touch={grip} />

    <Node name="act" at={spot(384, 1262)} picture={shadow(70, -20)}>
      <Node name="puddles" picture={{ art: flat.puddles, density: 0.8 }} components={[pops(0.8)]} hidden />
      <Node name="girl" components={[sway]}>
        {Object.entries(people.moods).map(([mood, rig], i) => (
          <Figure name={mood} rig={rig} animation="idle" hidden={i > 0} />
        ))}
        {people.saucers.map((at, i) => (
          <Node name={`saucer${i}`} at={at} picture={plate}>
            <Node name={`gap${i}`} at={[0, canHeight / 2]} picture={gap} />
          </Node>
        ))}
        <Node name="fountains" hidden>
          <Node name="froth" at={people.saucers[0]} picture={froth} components={[pops(0.8)]} />
          {[1.1, 0.85, 0.8, 0.5].map((strength, i) => (
            <Figure name={`fountain${i}`} at={topOf(i)} rig={fountain(strength)} animation="idle" components={[pops(0.4)]} />
          ))}
        </Node>
      </Node>
      <Node name="cokeNode" components={[sway]}>
        {stacked.map((name, i) => (
          <Node name={name} at={placeOf(i)} picture={cans[i]} components={[pops(0.2)]} hidden />
        ))}
      </Node>
    </Node>
    <Item name="hammer" at={spot(206, 1240)} picture={hammer} />
    <Node name="hammer2" at={spot(720, 1170)} picture={hammer} hidden />

    <Zone name="cokeScope" at={spot(374, 980)} size={[520, 600]} />
    <Zone name="cokeScope1" at={spot(470, 540)} size={[280, 300]} />
    <Zone name="fissureScope" at={spot(630, 1230)} size={[200, 170]} hidden />
    <Speaker name="girlSay" at={spot(432, 700)} figure={Object.keys(people.moods)} widest={260} />
    {/* Above her the fountains need the room. */}
    <Speaker name="girlShout" at={spot(360, 950)} figure={Object.keys(people.moods)} hangs widest={280} />
  </Level>
);
export default level;

/**
 * The first three places are the lowest on the head, the left hand and the right hand, so the
 * cover has one can on each.
 */
export const cover = photo(level, { at: spot(375, 930), tall: 690, show: stacked.slice(0, 3) });
/**
 * Repeats by hand what the script has done by the end: faces, doors and fridge are swapped, and
 * coke1 to coke4 are gone from the room because they are in the towers. The picture reaches from y
 * 375 to 1065, so her feet at 1262 are raised by 214 to 1048 to stay inside, and she is shrunk to
 * 0.65 to make room for the cans.
 */
export const end = photo(level, {
  at: spot(375, 720),
  tall: 690,
  hide: ['cocky', 'coke1', 'coke2', 'coke3', 'coke4', 'iphone', 'frame', 'fridge', 'fridgeHandle', '#744-g-jj-men', 'cactus', 'skateboard'],
  show: [...stacked, 'soaked', 'fountains', 'puddles', '#744-g-jj-bingxiang-open', '#744-g-jj-men-open'],
  plays: { courier: 'amazed' },
  // She is taller than the picture by now.
  moved: { act: [0, 214] },
  scaled: { act: [0.65, 0.65] },
});
