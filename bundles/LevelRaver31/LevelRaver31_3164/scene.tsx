/*
 * Lays out the divided flat, with the gifts scattered and hidden in it and the two bills they are
 * dragged to. Pictures come from flat.tsx, gifts.tsx and couple.tsx; the names given here are the
 * handles by which `Speaker`, the photos and the solution find a node. Whatever opens is a stack
 * at one spot: a closed picture, a hidden open one, a zone that takes the touch and the hidden
 * gift. The cover and the end picture are taken from this same level, with some nodes hidden and
 * others shown for the end.
 */
import { Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { animalRig, effect, put, shadow } from 'art';
import * as couple from './couple';
import * as flat from './flat';
import * as gifts from './gifts';

/**
 * Both of his figures stand here, and the one at the end must land here too: 375 - 135 is 240, and
 * 1000 + 40 is 1040.
 */
const him = spot(240, 1040);
const her = spot(540, 1052);
/**
 * A piece of furniture is drawn upwards from its lower edge, so these are points on the floor,
 * shared by its closed and open pictures.
 */
const kitchen = spot(104, 650);
const wardrobe = spot(612, 660);
const tv = spot(398, 664);
const lowCabinet = spot(84, 990);
const finger = [96, 96] as const;

// Pictures that several nodes show.
const flask = { art: gifts.flask, name: 'flask' };
/**
 * Shown twice at one spot: as a plain node among the furniture, and as a transparent item that is
 * dragged. Moving one without the other would make the gift jump when it is picked up.
 */
const deed = { art: gifts.deed, name: 'deed' };
const carKey = { art: gifts.carKey, name: 'carKey' };
const phone = { art: gifts.phone, name: 'phone' };
/**
 * In the open box it lies at [0, 10], and offsets inside a node count upwards: 1216 - 10 is 1206,
 * the spot of `qklDrag`.
 */
const chocolate = { art: gifts.chocolate, name: 'chocolate' };
const robot = { art: gifts.robot, name: 'robot' };
/**
 * One rig serves both the cat on the floor and the rider at the end.
 */
const cat = animalRig('siamese', { pose: 'sit', face: 'smug', names: { idle: 'idle' }, scale: 0.72 });

/**
 * `of` goes into the names of the bill and its sum, so it must be 'man' or 'woman' to match what
 * is looked up. The sum is moved 24 away from the portrait, to the right on his bill and to the
 * left on hers. All rows start hidden, in the order of the entries.
 */
const Bill = ({ of, x, paper, entries }: { of: string; x: number; paper: string; entries: Record<string, { art: string }> }) => (
  <Node name={`${of}Bill`} at={spot(x, 1072)} picture={paper}>
    <Words name={`${of}Sum`} text="¥0" at={[of === 'man' ? 24 : -24, 41]} size={[156, 40]} fontSize={30} />
    <Node name="rows" scale={1.15}>
      {Object.entries(entries).map(([name, picture]) => (
        <Node name={name} picture={picture} hidden />
      ))}
    </Node>
  </Node>
);

/**
 * Order is depth: later nodes lie over earlier ones. The pocket follows the phone so that it hides
 * its lower part, the table follows the couple, and the transparent items come late so that they
 * get the touch before the figures. The till roll comes before `settled` and passes behind him,
 * while the coils follow `repaid` and pass in front. Their offset of [-375, 1000] cancels the
 * parent's spot, so the coils keep the coordinates of the whole scene.
 */
const level = (
  <Level name="LevelRaver31_3164" place={flat.divided} counter="gift">
    <Node name="kitchen" at={kitchen} picture={flat.kitchen} />
    <Node name="#chufang-guan" at={kitchen} picture={flat.kitchenDoor} />
    <Node name="#chufang-kai" at={kitchen} picture={flat.kitchenDoorOpen} hidden />
    <Zone name="doorClickNode" at={spot(104, 482)} size={[168, 336]} />
    <Item name="weiqunDrag" at={spot(100, 448)} picture={gifts.apron} hidden />
    <Item name="saodi" at={spot(98, 606)} picture={robot} touch={[116, 96]} hidden />

    <Item name="#jinqi" at={spot(254, 400)} picture={gifts.banner} />
    <Node name="baowenbei1" at={spot(398, 338)} picture={flask} />
    <Node name="#zhi" at={spot(398, 338)} picture={gifts.sticker} />
    <Zone name="zhiTouchNode" at={spot(402, 338)} size={[110, 130]} />
    <Item name="baowenbei2" at={spot(398, 338)} picture={flask} touch={[110, 130]} opacity={0} hidden />

    <Node name="tvCabinet" at={tv} picture={flat.tvCabinet} />
    <Node name="#guizi-guan" at={tv} picture={flat.tvDoor} />
    <Node name="#guizi-kai" at={tv} picture={flat.tvDoorOpen} hidden />
    <Zone name="cabinet3TouchNode" at={spot(398, 602)} size={[156, 124]} />
    <Item name="hongjiu" at={spot(394, 604)} picture={gifts.wine} touch={[110, 110]} hidden />

    <Node name="wardrobe" at={wardrobe} picture={flat.wardrobe} />
    <Node name="#guan" at={wardrobe} picture={flat.wardrobeDoor} />
    <Node name="#kai" at={wardrobe} picture={flat.wardrobeOpen} hidden />
    <Zone name="cabinetTouchNode" at={spot(612, 476)} size={[244, 366]} />
    <Item name="huaCloth" at={spot(660, 428)} picture={gifts.jacket} touch={[100, 170]} hidden />
    <Item name="#qunzi" at={spot(558, 428)} picture={gifts.dress} touch={[104, 190]} hidden />

    <Node name="lowCabinet" at={lowCabinet} picture={flat.lowCabinet} />
    <Node name="flap" at={lowCabinet} picture={flat.flap} />
    <Node name="#guizi11" at={lowCabinet} picture={flat.lowCabinetInside} hidden />
    <Node name="fcz1" at={spot(86, 912)} picture={deed} hidden />
    <Node name="#guizizhe" at={lowCabinet} picture={flat.flapDown} hidden />
    <Zone name="cabinet2TouchNode" at={spot(86, 912)} size={[132, 150]} />
    <Item name="fczDrag" at={spot(86, 912)} picture={deed} touch={[110, 120]} opacity={0} hidden />
    <Item name="#hua" at={spot(90, 766)} picture={gifts.bouquet} />
    <Item name="#qiuxie" at={spot(396, 930)} picture={gifts.trainers} touch={[116, 100]} />
    <Node name="tillRoll" at={spot(0, 0)} picture={{ art: flat.billInTheAir, density: 1 }} hidden />
    <Node name="catShadow" at={spot(680, 982)} picture={shadow(52)}>
      <Figure name="cat" rig={cat} animation="idle" flip />
    </Node>

    <Node name="couple">
      <Node name="#ns1" at={him} picture={shadow(80)} hidden>
        <Figure name="inVest" rig={couple.inVest} animation="idle" />
      </Node>
      <Node name="#ns2" at={him} picture={shadow(80)}>
        <Figure name="inSuit" rig={couple.inSuit} animation="idle" />
      </Node>
      <Figure name="herself" at={her} rig={couple.woman} animation="idle" />
    </Node>
    <Node name="settled" at={spot(375, 1000)} components={[pops()]} hidden>
      <Figure name="repaid" at={[-135, -40]} rig={couple.repaid} animation="idle" />
      <Node name="coils" at={[-375, 1000]} picture={flat.billAroundHim} />
      <Figure name="free" at={[165, -52]} rig={couple.free} animation="idle" />
      <Node name="ride" at={[8, 38]} picture={robot} components={[rocks(5, 0.35)]}>
        <Figure name="rider" at={[0, 8]} rig={cat} animation="idle" flip />
      </Node>
      <Node name="glitter" at={[180, 56]} picture={effect('sparkles', { scale: 0.7 })} components={[rocks(8, 0.5)]} />
    </Node>
    <Node name="manYaoshi" at={spot(398, 756)} picture={carKey} components={[rocks(9, 0.5)]} />
    <Node name="phoneTip" at={spot(272, 958)} picture={put(gifts.phone, { scale: 0.7 })} />
    <Node name="phoneIn" at={spot(272, 924)} picture={phone} hidden />
    <Node name="pocket" at={spot(272, 970)} picture={flat.pocket} />

    <Node name="table" at={spot(0, 0)} picture={scenery(flat.table, 0.6)} />
    <Bill of="man" x={178} paper={flat.hisBill} entries={gifts.hisEntries} />
    <Bill of="woman" x={572} paper={flat.herBill} entries={gifts.herEntries} />
    <Zone name="manConnector" at={spot(165, 1156)} size={[290, 310]} />
    <Zone name="womanConnector" at={spot(585, 1156)} size={[290, 310]} />

    <Item name="xizhuang" at={spot(240, 866)} picture={gifts.suit} touch={[150, 130]} opacity={0} />
    <Zone name="phoneTouchNode" at={spot(276, 954)} size={[96, 90]} />
    <Item name="phoneDrag" at={spot(272, 924)} picture={phone} touch={[90, 100]} touchAt={[4, -22]} opacity={0} hidden />
    <Item name="yaoshiDrag" at={spot(398, 756)} picture={carKey} touch={[96, 120]} opacity={0} />
    <Item name="shouzhuo" at={spot(646, 756)} picture={gifts.looseBracelet} touch={[110, 110]} opacity={0} />

    <Node name="#kh2" at={spot(375, 1056)} picture={gifts.cap} />
    <Zone name="kouhongClickNode" at={spot(375, 1056)} size={[100, 110]} />
    <Item name="kouhong" at={spot(375, 1056)} picture={gifts.lipstick} touch={[100, 110]} hidden />
    <Node name="#qkl" at={spot(375, 1216)} picture={flat.heartBox} />
    <Zone name="qklClickNode" at={spot(375, 1220)} size={[120, 104]} />
    <Node name="qklOpen" at={spot(375, 1216)} picture={flat.openHeartBox} hidden>
      <Node name="qiaokeli" at={[0, 10]} picture={chocolate} />
    </Node>
    <Item name="qklDrag" at={spot(375, 1206)} picture={chocolate} touch={finger} opacity={0} hidden />

    <Speaker name="mansay" at={spot(240, 574)} figure={['inSuit', 'inVest', 'repaid']} />
    <Speaker name="womansay" at={spot(530, 560)} figure={['herself', 'free']} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(385, 805), tall: 500 });

/**
 * The pocket, the key and the phone's tip are nodes of their own beside the couple, so hiding
 * 'couple' alone would leave them hanging in the air.
 */
const gone = ['couple', 'catShadow', 'pocket', 'phoneTip', 'manYaoshi', '#hua', '#qiuxie', '#jinqi', 'baowenbei1', '#zhi', '#kh2', '#qkl'];
/**
 * Taller than the cover and centred 65 higher, to take in the bill that winds through the room.
 */
export const end = photo(level, { at: spot(385, 740), tall: 620, hide: gone, show: ['settled', 'tillRoll'] });
