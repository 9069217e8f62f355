/*
 * Builds the picture of a flat as a tree of named nodes: a girl in the middle, her parents at the
 * window, a man at the door. Items are there to be dragged, zones to be dropped on or tapped, and
 * many nodes start hidden because they belong to a later state of the room. The constants at the
 * top let the pictures of one thing share a place. The finished tree is then photographed twice,
 * once as it stands and once with lists of names to hide and show, so those lists must keep to the
 * names used in the tree.
 */
import { breathes, Figure, Item, Level, Mask, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { shadow, thing } from 'art';
import { tape } from 'art/things/hardware';
import * as flat from './flat';
import * as girl from './girl';
import * as things from './things';

/**
 * The whole figure hangs from this point, and offsets inside a node count upwards: her head at [0,
 * 530] comes out at 1204 - 530 = 674 on the wall.
 */
const feet = spot(366, 1204);
/**
 * The man's figure is placed at [0, 206] from here, so at height 804 - 206 = 598. Door, knocks and
 * man all move together when this changes.
 */
const threshold = spot(646, 804);
/**
 * The appalled parents and the sheen on the glass both sit here, and the sheen comes later in the
 * tree so that it lies over them. The sobbing man hangs from the same node at [250, -390], which
 * puts him at 637, 930.
 */
const sill = spot(387, 540);
/**
 * The middle of the cabinet, not its foot. The shut picture, the open one and the zone of 150 by
 * 154 all use it; if one of them moved alone, the cabinet would jump on opening.
 */
const whiteCabinet = spot(122, 340);
/**
 * The foot of the cabinet. cabinetNode_2 has its anchor at [0.5, 0], so its 240 units of height
 * reach up from here to 1070 - 240 = 830.
 */
const woodenCabinet = spot(126, 1070);

/**
 * Counted from the middle, 340 up and 340 down: from 540 to 1220, which still takes in her feet at
 * 1204. Three zones spread this into their props, and `as const` keeps the size a pair.
 */
const allOfHer = { at: spot(366, 880), size: [340, 680] } as const;
/**
 * Reaches from 470 to 810. The three zones that use it cover the same area and differ only in
 * name, so a drop has to be matched by the zone's name and not by its place.
 */
const herHead = { at: spot(366, 640), size: [300, 340] } as const;

// Pictures that several nodes show.
const sparkles = { art: flat.sparkles, name: 'sparkles' };
/**
 * Both shoulders show this one drawing; the one at x = -56 is flipped, so a change to the arm
 * shows on both sides.
 */
const raisedArm = { art: girl.raisedArm, name: 'raisedArm' };
const stain = { art: things.stain, name: 'stain' };
/**
 * The index ties everything together: picture i lies at litterLies[i] as `litter_i` and sticks out
 * of the bin at litterSticksOut[i] as `binned_i`. A new piece needs an entry in both lists below,
 * in the same position.
 */
const litter = things.litter.map((art, i) => ({ art, name: `litter${i}` }));
/**
 * Used twice, for the stain and for the piece on top of it. All stains are laid down before the
 * first piece, so no stain can cover a neighbouring piece.
 */
const litterLies = [spot(560, 900), spot(668, 962), spot(590, 1030), spot(240, 1232)];
/**
 * Each row is x, y and turn, with y counted downwards as in the drawings and negated when the node
 * is placed. The peel's -146 becomes 146, which is 24 above the bin's rim, drawn at -122.
 */
const litterSticksOut = [
  [-24, -146, -10],
  [28, -138, 50],
  [-2, -156, -76],
  [4, -122, 0],
];

/**
 * Among siblings the later one lies in front, so the order carries meaning. The binned pieces
 * stand between the bin's inside and its front wall, which covers their lower ends; rope and tape
 * come before the cabinet doors and are therefore behind them. `behindHead` precedes the body and
 * `head` follows it, so long hair can fall on both sides of her. The needle is counted from
 * `besideHer`: 586 - 408 = 178 across and 880 - 354 = 526 in height.
 */
const level = (
  <Level name="LevelRaver41_4107" place={flat.walls} counter="heart">
    <Mask name="outside" at={spot(387, 430)} size={[290, 220]}>
      <Node name="renAll" at={[0, -110]}>
        <Node name="peepers">
          <Figure name="father" at={[-56, 0]} rig={flat.waitingFather} animation="animation" />
          <Figure name="mother" at={[52, 0]} rig={flat.waitingMother} animation="animation" />
        </Node>
      </Node>
    </Mask>
    <Node name="doorway" at={threshold} picture={flat.doorway}>
      <Figure name="manSpine" at={[0, 206]} rig={flat.waitingMan} animation="animation" />
      <Node name="doorOff" picture={flat.shutDoor}>
        <Node name="knocks" picture={flat.knocks} />
      </Node>
      <Node name="doorOn" picture={flat.openDoor} hidden />
    </Node>
    <Node name="failNode" at={sill} picture={flat.appalledParents} hidden>
      <Node name="manFailShadow" at={[250, -390]} picture={shadow(80)} />
      <Node name="manFail" at={[250, -390]} picture={flat.sobbingMan} components={[rocks(1.5, 0.15)]} />
    </Node>
    <Node name="glass" at={sill} picture={flat.sheen} />
    <Node name="flowerFail" at={spot(560, 740)} turn={60} picture={flat.bouquet} hidden />
    <Item name="curtains" at={spot(387, 438)} picture={things.curtains} />
    <Item name="quantao" at={spot(640, 314)} picture={things.gloves} />

    <Node name="#s-jj-cabinet-2" at={whiteCabinet} picture={things.whiteCabinet} />
    <Node name="#473-s-jj-cabinet-1" at={whiteCabinet} picture={things.whiteCabinetOpen} hidden />
    <Zone name="cabinetNode_1" at={whiteCabinet} size={[150, 154]} />
    <Item name="molt" at={spot(122, 346)} picture={things.cream} touch={[110, 120]} hidden />
    <Item name="shampoo" at={spot(84, 526)} picture={things.shampoo} touch={[88, 116]} />

    <Node name="#473-s-jj-cabinet-yellow1" at={woodenCabinet} picture={things.woodenCabinetOpen} hidden />
    <Item name="tape" at={spot(120, 906)} picture={tape} touch={[130, 90]} hidden />
    <Item name="rope" at={spot(126, 998)} picture={things.rope} touch={[130, 90]} />
    <Node name="cabinetNode_2" at={woodenCabinet} size={[196, 240]} anchor={[0.5, 0]}>
      <Node name="doors" picture={things.woodenCabinet} />
    </Node>
    <Node name="wigStand" at={spot(106, 832)} picture={things.wigStand} />
    <Item name="wig" at={spot(106, 752)} picture={things.wig} />

    <Node name="radiance" at={spot(366, 880)} components={[pops(0.6)]} hidden>
      <Node name="beams" picture={{ art: girl.halo, density: 0.5 }} components={[rocks(5, 2)]} />
    </Node>
    <Node name="renWin" at={spot(104, 1250)} components={[pops()]} hidden>
      <Node name="fondMother" at={[8, 116]} picture={flat.charmedMother} components={[rocks(1.5, 0.8)]} />
      <Node name="proudFather" at={[-4, 0]} picture={flat.charmedFather} components={[rocks(1.5, 0.3)]} />
    </Node>
    <Node name="manWin" at={spot(626, 1090)} picture={shadow(90)} components={[pops()]} hidden>
      <Figure name="smitten" rig={flat.smittenMan} animation="animation" />
    </Node>

    <Node name="girl" at={feet} picture={shadow(124)}>
      <Node name="herself" components={[breathes(1.012)]}>
        <Node name="behindHead" at={[0, 530]}>
          <Node name="#473-r-f-m-duanfa-2" picture={girl.washedHairBehind} hidden />
          <Node name="#473-r-f-m-juanfa-2" picture={girl.wigBehind} components={[pops()]} hidden />
        </Node>
        <Node name="legs" picture={girl.legs} />
        <Node name="#473-r-f-m-tuimao-1" picture={girl.legHair} />
        <Node name="#473-r-f-m-tuimao-2" picture={girl.legHair} flip />
        <Node name="#473-r-f-m-Whitestockings-1" picture={girl.stocking} hidden />
        <Node name="#473-r-f-m-Whitestockings-2" picture={girl.stocking} flip hidden />
        <Node name="slippers" picture={girl.slippers} />
        <Node name="neck" picture={girl.neck} />
        <Node name="arms">
          {[-56, 56].map((x) => (
            <Node name="shoulder" at={[x, 396]} flip={x < 0}>
              <Node name="flailing" picture={raisedArm} components={[rocks(4, 0.22)]} />
            </Node>
          ))}
        </Node>
        <Node name="body_1" picture={girl.tummy} />
        <Node name="bady_2" picture={girl.waist} hidden />
        <Node name="#473-r-f-Camisoleskirt-1" picture={girl.camisole} />
        <Node name="#473-r-f-Camisoleskirt-2" picture={girl.skirt} />
        <Node name="#473-r-f-m-yemao" picture={girl.armpitHair} />
        <Node name="#473-r-f-m-Dress-2" picture={girl.gownSkirt} hidden />
        <Node name="armsOnHips" picture={girl.armsOnHips} hidden />
        <Node name="#473-r-f-m-Dress-1" picture={girl.gownTop} hidden />
        <Figure name="ropeSpine" at={[0, 290]} rig={girl.tightening} hidden />
        <Node name="head" at={[0, 530]}>
          <Figure name="head_1" rig={girl.sleepyHead} animation="animation" />
          <Figure name="head_2" rig={girl.liftedHead} animation="animation" hidden />
          <Node name="#473-r-f-m-youtou" picture={girl.greasyHair} />
          <Node name="#473-r-f-m-duanfa" picture={girl.washedHair} hidden />
          <Node name="#473-r-f-m-juanfa-1" picture={girl.wig} components={[pops()]} hidden />
          <Node name="#bqlz-1" picture={girl.blackEye} components={[pops()]} hidden />
          <Node name="#bqlz-2" picture={girl.swollenCheek} components={[pops()]} hidden />
          <Figure name="girlSpine" rig={girl.ordeals} animation="animation" without={['root1', 'root2']} />
        </Node>
        <Node name="#lihe" picture={girl.giftInHands} hidden />
      </Node>
    </Node>

    <Node name="binInside" at={spot(110, 1262)} picture={things.binInside}>
      {litterSticksOut.map(([x, y, turn], i) => (
        <Node name={`binned_${i}`} at={[x, -y]} turn={turn} picture={litter[i]} components={[pops()]} hidden />
      ))}
      <Node name="bin" picture={things.bin} />
    </Node>
    <Node name="table" at={spot(612, 1290)} picture={things.table} />
    {litterLies.map((at, i) => (
      <Node name={`stain_${i}`} at={at} picture={stain} />
    ))}
    {litterLies.map((at, i) => (
      <Item name={`litter_${i}`} at={at} picture={litter[i]} touch={[108, 88]} />
    ))}
    <Item name="cheese" at={spot(554, 1170)} picture={things.cheese} touch={[96, 110]} />
    <Item name="giftbox" at={spot(658, 1158)} picture={thing('present', { size: 104 })} />
    {/* The needle's places are counted from here. */}
    <Node name="besideHer" at={spot(586, 880)}>
      <Item name="needle" at={[-408, 354]} picture={things.needle} touch={[96, 110]} />
    </Node>
    <Node name="glitter" picture={sparkles} components={[rocks(10, 0.2)]} opacity={0} />
    <Node name="sparkles" at={spot(366, 880)} hidden>
      <Node name="left" at={[-130, 410]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[170, -60]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
    </Node>

    <Zone name="comb" at={spot(450, 544)} size={[88, 88]} />
    <Zone name="girlConnector_1" at={spot(366, 920)} size={[280, 290]} />
    <Zone name="girlConnector_2" {...herHead} />
    {/* There is hair on her legs too. The cream is used up before it gets there. */}
    <Zone name="girlConnector_3" at={spot(366, 830)} size={[340, 460]} anchor={[0.5, 0.78]} />
    <Zone name="girlConnector_4" {...allOfHer} />
    <Zone name="girlConnector_5" {...herHead} />
    <Zone name="girlConnector_6" at={spot(366, 1096)} size={[260, 250]} />
    <Zone name="girlConnector_7" {...herHead} />
    <Zone name="girlConnector_9" {...allOfHer} />
    <Zone name="girlConnector_11" {...allOfHer} />
    <Zone name="trashcanConnector" at={spot(104, 1180)} size={[160, 210]} />
    <TryAgain at={spot(402, 1280)} size={[196, 88]} />
    <Speaker name="girlSay" at={spot(366, 528)} figure={['head_1', 'head_2']} />
    <Speaker name="manSay" at={spot(640, 396)} figure="manSpine" />
    <Speaker name="manWinAll" at={spot(626, 566)} hidden />
    <Speaker name="renSay" at={spot(450, 380)} />
  </Level>
);
export default level;

/**
 * Nothing is hidden or shown here, so this is the room in its opening state.
 */
export const cover = photo(level, { at: spot(375, 570), tall: 470 });

/**
 * Her looks at the start. Head and arms are among them because `head_2` and `#lihe` take their
 * places in the last picture; left in, she would have two of each.
 */
const before = ['body_1', 'head_1', 'arms', '#473-r-f-m-youtou', '#473-r-f-m-yemao', '#473-r-f-m-tuimao-1', '#473-r-f-m-tuimao-2'];
/**
 * Things used up on the way, together with the clothes the gown replaces. `molt` and `tape`
 * needn't be named, as they start hidden, while the gloves and the cheese play no part in the
 * winning run and stay where they are.
 */
const used = [
  'curtains',
  'shampoo',
  'wig',
  'rope',
  'needle',
  'giftbox',
  'cabinetNode_2',
  '#473-r-f-Camisoleskirt-1',
  '#473-r-f-Camisoleskirt-2',
];
/**
 * Gives litter_0, stain_0, litter_1, stain_1 and so on, eight names for four pieces, and grows
 * along with the litter.
 */
const swept = litter.flatMap((_, i) => [`litter_${i}`, `stain_${i}`]);
/**
 * Two nodes for each part, six names in all. For hair and gown they are two different layers, for
 * the stockings the two legs, so one without the other would leave her half dressed.
 */
const worn = ['juanfa', 'Dress', 'Whitestockings'].flatMap((part) => [`#473-r-f-m-${part}-1`, `#473-r-f-m-${part}-2`]);
/**
 * Hiding a node takes its children along: `binInside` removes the bin with its contents, which
 * clears the corner where `renWin` stands. `renAll` and `manSpine` go because parents and man
 * appear again in `renWin` and `manWin`. `head_2` would otherwise play the "animation" it is given
 * in the tree.
 */
export const end = photo(level, {
  at: spot(375, 770),
  tall: 600,
  hide: [...before, ...used, ...swept, 'renAll', 'manSpine', 'doorOff', 'binInside', 'wigStand'],
  show: [...worn, 'head_2', '#lihe', '#473-s-jj-cabinet-yellow1', 'renWin', 'manWin', 'doorOn', 'radiance', 'sparkles'],
  plays: { head_2: 'glad' },
});
