/*
 * Lays the bathroom out as a picture to search, with ten things to find, and takes two photos of
 * it. The finds become numbered spots, and the level places them among the room, the suspects and
 * the couple. Coordinates go through the helper on, so the art can stay drawn around its own 0, 0.
 * Many things stand there twice, as a shown and a hidden state, and play swaps one for the other
 * by node name. Those names are shared with the solution and with the closing photo, so a rename
 * has to reach them as well.
 */
import { breathes, Figure, Finds, Level, Mask, Node, photo, pops, Reach, rocks, Speaker, Zone } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { bold, box, shape } from 'art';
import * as room from './bathroom';
import * as couple from './couple';
import * as suspect from './suspects';
import { wig } from './wig';

/**
 * The picture starts 145 above zero and ends at -145 + 1624 = 1479, which is 145 below a height of
 * 1334, the height of maskNode. The helpers on and spots come from the same call and so share this
 * frame.
 */
const { size, on, Layer, FineGround, spots } = searchPicture(0, -145, 750, 1624);
/** Fine enough to be zoomed into. */
const density = 2;
/**
 * For pictures on a Node, which carry their density with them; a Layer takes it as a property of
 * its own.
 */
const fine = (art: string) => ({ art, density });

/**
 * The order is the numbering: the first entry is spot 1, and the solution taps by these numbers.
 * Entries 4 and 8 have the same places as the close-ups #chuandan and #sj, and allSpots singles
 * them out by number, so moving a row means changing that test too. The hidden ones, 1, 5 and 9,
 * are tapped in the solution after the lid, the diver or the door has been slid.
 */
const finds: Find[] = [
  { spot: [106, 930, 140, 150], likeness: bold(suspect.tights, { scale: 0.9, y: 38 }), hidden: true },
  { spot: [369, 738, 88, 88], likeness: shape(box(-52, -48, 104, 96, 8), '#FFF4E0') + bold(room.kiss, 1.8) },
  { spot: [76, 478, 110, 110], likeness: bold(room.vase, 1.1) },
  { spot: [518, 646, 188, 300], likeness: bold(suspect.flyer, 0.4) },
  { spot: [340, 570, 140, 180], likeness: suspect.diverFace, hidden: true },
  { spot: [682, 1104, 140, 110], likeness: bold(wig, 0.85) },
  { spot: [676, 602, 120, 300], likeness: suspect.statueFace },
  { spot: [122, 700, 188, 308], likeness: bold(suspect.selfie, 0.4) },
  { spot: [104, 732, 156, 156], likeness: suspect.writerFace, hidden: true },
  { spot: [500, 640, 88, 88], likeness: bold(room.grandDuck, { scale: 1.6, x: -8, y: 26 }) },
];
/** Those on a close-up have no size until it is open. */
const allSpots = spots(finds).map((spot) => (['4', '8'].includes(spot.name ?? '') ? { ...spot, scaleX: 0, scaleY: 0 } : spot));

/**
 * One picture under one name for duckling, drake and lastDuck, which differ in scale, flip and
 * rocking.
 */
const duck = { ...fine(room.duck), name: 'duck' };
/**
 * The outer node holds the place and the fixed tilt and pops in; the inner one rocks. Kept apart,
 * the rocking does not have to know about a tilt such as 12 or -14.
 */
const card = (x: number, y: number, turn: number) => (
  <Node name="card" at={on(x, y)} turn={turn} components={[pops()]}>
    <Node name="nought" picture={{ ...fine(suspect.nought), name: 'nought' }} components={[rocks(5, 0.4)]} />
  </Node>
);

/**
 * The children run from back to front: walls and statue, washstand and door, foam and diver, bath
 * and ducks, toilet, mop, the couple, then close-ups and bubbles. The diver stands before the bath
 * in this list so that its rim covers her, and the mask cuts off what is still under water.
 * Close-ups begin at scale 0 rather than hidden, like their spots.
 */
const level = (
  <Level
    name="LevelRaver50_5083"
    size={size}
    clock={false}
    front={[
      <Finds count={finds.length} mark={suspect.mark} counter={false} />,
      <Node name="maskNode" size={[750, 1334]} edges="fill" blocks />,
    ]}
  >
    <FineGround name="bathroom" art={room.bathroom + room.mat} />
    <Layer name="plinth" art={room.plinth} density={density} />
    <Figure name="statue" at={on(668, 758)} rig={suspect.statue} animation="idle" />

    <Layer name="washstand" art={room.washstand} density={density} />
    <Node name="vase" at={on(76, 476)} picture={fine(room.vase)} />
    <Node name="#ggx" at={on(100, 734)} picture={fine(suspect.atWork)} components={[breathes(1.02, 0.15)]} hidden />
    <Layer name="#kai" art={room.doorAside} density={density} hidden />
    <Node name="#guan" at={on(104, 732)} picture={fine(room.slidingDoor)} />

    <Layer name="foam" art={room.foamBehind} density={density} />
    <Mask name="aboveWater" at={on(340, 540)} size={[280, 280]}>
      <Figure name="spGirl1" at={[0, -214]} rig={suspect.surfacing} animation="idle" />
    </Mask>
    <Node name="marks" hidden>
      {card(452, 596, 12)}
      {card(508, 620, 0)}
      {card(556, 592, -14)}
    </Node>
    <Node name="duckling" at={on(454, 612)} scale={0.8} picture={duck} components={[rocks(5, 0.9)]} />
    <Node name="drake" at={on(548, 606)} scale={0.8} flip picture={duck} components={[rocks(5, 1.1)]} />
    <Layer name="bath" art={room.bath} density={density} />
    <Node name="grandDuck" at={on(494, 656)} picture={fine(room.grandDuck)} components={[rocks(4, 1)]} />
    <Node name="lastDuck" at={on(568, 660)} scale={0.7} flip picture={duck} />
    <Zone name="scubaGirl" at={on(356, 612)} size={[140, 150]} />
    <Reach name="iphone" at={on(236, 638)} touch={[88, 96]} picture={fine(suspect.phone)} />

    <Layer name="toilet" art={room.toilet} density={density} />
    <Layer name="#mt-guan" art={room.lidShut} density={density} />
    <Layer name="#mt-kai" art={room.lidOpen} density={density} hidden />
    <Figure name="spSpray" at={on(106, 1052)} rig={suspect.spray} animation="animation" hidden />
    <Node name="#siwa" at={on(106, 1000)} scale={0} picture={fine(room.foam(0, 6, 26, 10, 7))}>
      <Node name="silk" at={[0, -14]} picture={fine(suspect.tights)} />
    </Node>
    <Zone name="gai" at={on(106, 1064)} size={[176, 130]} />

    <Node name="mop" at={on(684, 1106)} picture={fine(suspect.mop)} />
    <Reach name="#chuandan1" at={on(652, 980)} touch={[100, 90]} picture={fine(suspect.droppedFlyer)} />

    <Figure name="spMan" at={on(310, 1222)} rig={couple.man} animation="idle" />
    <Figure name="spManEnd" at={on(112, 1150)} rig={couple.flushed} animation="animation" opacity={0} />
    <Figure name="spGirl" at={on(506, 1222)} rig={couple.girl} animation="ilde" />
    <Figure name="rid" at={on(440, 1222)} rig={couple.rid} animation="idle" hidden />
    <Node name="#chuandan" at={on(518, 646)} scale={0} picture={fine(suspect.flyer)} />
    <Node name="#sj" at={on(122, 700)} scale={0} picture={fine(suspect.selfie)} />
    {allSpots}
    {/* Their bubbles fit between the toilet and the mop. */}
    <Speaker name="manSay" at={on(256, 984)} figure="spMan" hangs leans="right" widest={356} />
    <Speaker name="girlSay" at={on(552, 984)} figure={['spGirl', 'rid']} hangs leans="left" widest={356} />
  </Level>
);
export default level;

/**
 * Shows the level as it starts, centred on 375, half of the width of 750.
 */
export const cover = photo(level, { at: on(375, 740), tall: 620 });
export const end = photo(level, {
  at: on(375, 712),
  tall: 688,
  hide: ['spMan', 'spGirl', '#guan', '#mt-guan', 'mop'],
  show: ['spManEnd', 'rid', 'marks', '#kai', '#ggx', '#mt-kai'],
  plays: { spGirl1: 'qilai2', statue: 'giggles' },
});
