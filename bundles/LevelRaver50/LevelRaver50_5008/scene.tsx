/*
 * Lays out the raft, the flood and everybody in it as a tree of named nodes, and takes two
 * pictures of it. The script finds its nodes by these names, so renaming one means changing both
 * sides. Whatever floats with the raft hangs in ship, which bobs inside draught, which the script
 * lifts, so the two movements don't disturb each other. Many things exist twice, as a picture in
 * place and as a hidden one in the hand, and the script swaps them. Passenger builds the six
 * people from their parts, and the finders get their nodes from a table.
 */
import {
  breathes,
  Head,
  Item,
  Level,
  Meter,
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
import { effect } from 'art';
import * as burdens from './burdens';
import * as flood from './flood';
import * as people from './people';

/** The script counts heights from the raft's middle: 280 below it a thing is in the water. */
const middle = 840;
/**
 * Turns picture heights, which grow downwards, into node heights, which grow upwards: the fridge
 * at 108, 896 becomes -267, -56, still well above its water line of -150. The script compares
 * these very numbers, so an item that can sink has to hang directly in ship.
 */
const aboard = (x: number, y: number) => [x - 375, middle - y] as const;
/**
 * Where the feet stand. Both lie between the back and the front edge of their floor: 1018 within
 * the boards' 988 to 1036, 768 within the table's 756 to 786.
 */
const [deck, upperDeck] = [1018, 768];

interface PassengerProps {
  /**
   * Beginning of all the node names within, which the script puts together again.
   */
  name: string;
  who: people.Passenger;
  /**
   * The point between the feet, already counted from the raft's middle.
   */
  at: readonly [number, number];
  /** What their arms do until the rescue, if they don't just hang. */
  arms?: unknown;
  /**
   * What is worn. It comes after body, head and arms.
   */
  children?: unknown;
}
/**
 * The length of the name sets the pace, so that they don't all move in step: the clown breathes at
 * 1.3 + 1 / 5 = 1.5 and blinks at 3.25, the athlete at 1.9 and 3.75. Arms that are passed in sit
 * inside the Arms node, which then has no picture of its own. Hiding that one node at the rescue
 * therefore clears them all, whichever of them is showing.
 */
const Passenger = ({ name, who, at, arms, children }: PassengerProps) => (
  <Node name={name} at={at} components={[breathes(1.012, 1.3 + (name.length % 4) / 5)]}>
    <Node name={`${name}Body`} picture={who.parts.body()} />
    <Head name={`${name}Head`} of={who.parts} blinksEvery={2 + name.length / 4} />
    <Node name={`${name}Arms`} picture={arms ? undefined : who.arms.left + who.arms.right}>
      {arms}
    </Node>
    <Node name={`${name}Cheers`} picture={who.arms.up} hidden />
    {children}
  </Node>
);
/**
 * The same six as in the script; here they serve the closing picture.
 */
const names = ['athlete', 'granny', 'clown', 'student', 'uncle', 'worker'];

/** Where the new owners swim, or sit on the bottom. */
const below: Record<keyof typeof burdens.finders, readonly [number, number]> = {
  Goldchain: spot(370, 1176),
  gayFace: spot(664, 1180),
  book: spot(240, 1184),
  chocolate: spot(96, 1176),
  cellphone: spot(516, 1184),
  iceBox: spot(126, 1316),
  fitnessequipment: spot(246, 1316),
  work: spot(356, 1316),
  bag: spot(456, 1316),
  wa: spot(568, 1316),
  toilet: spot(676, 1316),
};
/**
 * One drawing under one name for the three onlookers.
 */
const poorCarp = { art: burdens.poorCarp, name: 'poorCarp' };
/**
 * Shared by the loose balloon and the tied one. The touch outline below counts upwards: it spans
 * -80 to 86 around the body, and only between 50 and 134 does it go down to -190, where the string
 * hangs from 70.
 */
const pig = { art: flood.pig, name: 'pig' };

/** A balloon is caught by its string. Their box would take the swipes meant for the clown. */
const pigAndString = {
  type: 'PolygonCollider',
  points: [
    { x: -132, y: 86 },
    { x: 134, y: 86 },
    { x: 134, y: -190 },
    { x: 50, y: -190 },
    { x: 50, y: -80 },
    { x: -132, y: -80 },
  ],
  limitsTouches: true,
};

/**
 * The label's name has to be the one that the script's meter writes to.
 */
const front = [
  <Meter mark="arrow" say="level5008.weightText" label="weightLabel" width={182} />,
  <Subtitle edges={undefined} at={spot(375, 1056)} />,
];

/**
 * Items without a picture lie invisibly on what is worn and must share its place: the chain is at
 * 1018 - 190 = 828, just like the item Goldchain, and the parcel at 1022 - 388 = 634, like bag.
 * The held picture is a child of the item and so follows the finger. The frog suit works likewise:
 * 648 + 120 = 768 puts it on the upper deck, over the hidden granny. The raft zones are in ship
 * too and rise with it. A new entry in finders needs a place in below, or the types don't match.
 */
const level = (
  <Level name="LevelRaver50_5008" place={flood.town} front={front}>
    <Node name="sunshine" at={spot(96, 330)} picture={{ art: flood.sunshine, density: 0.4 }} opacity={0} />
    <Node name="streetLamp" at={spot(716, 860)} picture={flood.streetLamp} />
    <Node name="weather">
      <Node name="#509_t" at={spot(0, 0)} picture={scenery(flood.rain, 0.6)} opacity={0} hidden />
    </Node>

    <Node name="draught" at={spot(375, middle)}>
      <Node name="ship">
        <Node name="#509_o" at={aboard(390, 326)} picture={{ art: flood.tiedStrings, density: 1 }} hidden>
          <Node name="tiedPig" picture={pig} components={[pops(), rocks(3, 1.2)]} />
        </Node>
        <Node name="boards" at={aboard(375, 1032)} picture={flood.boards} />
        <Node name="table" at={aboard(380, 1032)} picture={flood.table} />

        <Passenger
          name="athlete"
          who={people.athlete}
          at={aboard(206, upperDeck)}
          arms={[
            <Node name="liftingArm" picture={people.liftingArm} />,
            <Node name="#509_r_m_shou" picture={people.athlete.arms.left} hidden />,
            <Node name="otherArm" picture={people.athlete.arms.right} />,
          ]}
        >
          <Node name="tummy" at={[0, 176]} picture={people.tummy} components={[pops()]} hidden />
          <Node name="#509_r_m_m_2" at={[0, 184]} picture={people.tightShirt} />
        </Passenger>
        <Node name="#509_r_m_fitnessequipment" at={aboard(90, 410)} picture={burdens.dumbbell} />
        <Node name="#509_r_m_m" at={aboard(392, upperDeck)} picture={people.granny.parts.only(/^skull$/)} hidden>
          <Passenger name="granny" who={people.granny} at={[0, 0]} />
        </Node>
        <Passenger name="clown" who={people.clown} at={aboard(566, upperDeck)}>
          <Node name="#509_r_m_m_face" picture={people.lastOfTheMakeUp} hidden />
          <Node name="#509_r_m_m_Mask" picture={people.makeUp} />
        </Passenger>
        <Item name="wa" at={aboard(392, 648)} touch={[170, 310]} touchAt={[0, 96]}>
          <Node name="frogSuit" at={[0, -120]} picture={burdens.frogSuit} components={[breathes(1.015, 1.1)]} />
        </Item>
        <Zone name="duzi" at={aboard(206, 584)} size={[130, 130]} />
        <Zone name="face" at={aboard(566, 462)} size={[170, 180]} />
        <Item name="chocolate" at={aboard(206, 588)} touch={[110, 116]} hidden>
          <Node name="#509_f_snack" picture={burdens.chocolate} hidden />
        </Item>
        <Item name="fitnessequipment" at={aboard(90, 410)} touch={[130, 120]}>
          <Node name="#509_r_m_fitnessequipment_1" picture={burdens.dumbbell} hidden />
        </Item>

        <Item name="iceBox" at={aboard(108, 896)} picture={burdens.fridge} />
        <Passenger name="student" who={people.student} at={aboard(246, deck + 4)} />
        <Item name="toilet" at={aboard(664, 952)} picture={burdens.toilet} />
        <Passenger
          name="uncle"
          who={people.uncle}
          at={aboard(392, deck)}
          arms={[
            <Node name="phoningArm" picture={people.phoningArm} />,
            <Node name="idleArm" picture={people.uncle.arms.left} hidden />,
            <Node name="hisOtherArm" picture={people.uncle.arms.right} />,
          ]}
        >
          <Node name="#509_o_Goldchain_1" at={[0, 190]} picture={burdens.wornChain} />
        </Passenger>
        <Passenger
          name="worker"
          who={people.worker}
          at={aboard(540, deck + 4)}
          arms={<Node name="typingArms" picture={people.typingArms} />}
        >
          <Node name="#509_i_bag_1" at={[0, 388]} picture={burdens.parcel} components={[rocks(3, 0.7)]} />
        </Passenger>
        <Node name="schoolbag" at={aboard(246, 980)} picture={burdens.schoolbag} />
        <Node name="#509_t_book_" at={aboard(246, 980)} picture={burdens.flap} />
        <Zone name="bookNode" at={aboard(246, 966)} size={[130, 130]} />
        <Item name="book" at={aboard(246, 940)} picture={burdens.book} touch={[110, 120]} components={[pops()]} hidden />
        <Item name="cellphone" at={aboard(292, 668)} picture={burdens.phone} touch={[90, 140]} touchAt={[0, -4]} />
        <Item name="Goldchain" at={aboard(392, 828)} touch={[130, 130]} touchAt={[0, -16]}>
          <Node name="#509_o_Goldchain" picture={burdens.chain} hidden />
        </Item>
        <Item name="work" at={aboard(540, 886)} picture={burdens.laptop} />
        <Item name="bag" at={aboard(540, 634)} touch={[130, 104]}>
          <Node name="#509_i_bag" picture={burdens.parcel} hidden />
        </Item>
        <Zone name="raft1" at={aboard(375, 920)} size={[720, 340]} />
        <Zone name="raft2" at={aboard(380, 600)} size={[560, 300]} />
      </Node>
    </Node>

    <Node name="surface" at={spot(0, 0)} picture={scenery(flood.surface)} />
    <Node name="onlookers" at={spot(375, 1230)}>
      <Node name="one" at={[-170, 0]} picture={poorCarp} flip components={[rocks(6, 0.8)]} />
      <Node name="another" at={[40, -30]} picture={poorCarp} scale={0.8} components={[rocks(7, 0.6)]} />
      <Node name="third" at={[220, 10]} picture={poorCarp} components={[rocks(5, 0.9)]} />
    </Node>
    {Object.entries(burdens.finders).map(([burden, art], i) => (
      <Node
        name={`${burden}Finder`}
        at={below[burden as keyof typeof below]}
        picture={art}
        components={[pops(), rocks(3, 0.7 + (i % 4) / 8)]}
        hidden
      />
    ))}
    <Zone name="shallows" at={spot(375, 930)} size={[1100, 520]} />
    <Zone name="water" at={spot(375, 1250)} size={[750, 160]} />
    <Node name="splash" at={spot(375, 1050)} picture={effect('splash')} components={[pops(0.2)]} hidden />
    <Item
      name="balloon"
      at={spot(614, 296)}
      picture={pig}
      touch={[270, 280]}
      touchAt={[0, -52]}
      scale={0.86}
      components={[rocks(4, 1.3), pigAndString]}
    >
      <Node name="string" at={[70, -4]} picture={flood.looseString} />
    </Item>
    <Speaker name="police" at={spot(980, 1030)} hangs>
      <Node name="rescue" at={[34, -24]} hidden>
        <Node name="officer" picture={flood.officer} components={[breathes(1.02, 0.4)]} />
        <Node name="policeBoat" picture={flood.policeBoat} />
      </Node>
    </Speaker>
  </Level>
);
export default level;

/**
 * Shows the level as it starts, with nothing hidden or moved.
 */
export const cover = photo(level, { at: spot(375, 684), tall: 688 });

/**
 * For chain, parcel, dumbbell, shirt and mask the worn pictures are named, as their items show
 * nothing while at rest.
 */
const gone = ['wa', 'iceBox', 'toilet', 'cellphone', 'work', 'balloon', '#509_r_m_fitnessequipment', '#509_r_m_m_2', '#509_r_m_m_Mask'];
/** The new rich show themselves beside the raft. */
const leaping = { GoldchainFinder: [-400, 450], gayFaceFinder: [-690, 300] } as const;
/**
 * Repeats by hand what the script has done by the end: arms swapped for raised ones, faces
 * cheering, rain left hidden and the sun out. A change to rejoice or to the table's lists has to
 * be made here as well. The moves are offsets and count upwards, so the fish with the chain goes
 * from 1176 up to 726. Its keys feed show, moved and scaled alike, so another leaping fish needs
 * only one more entry there.
 */
export const end = photo(level, {
  at: spot(375, 582),
  tall: 688,
  hide: [...gone, '#509_o_Goldchain_1', '#509_i_bag_1', ...names.map((name) => `${name}Arms`)],
  show: [
    ...['sunshine', '#509_o', '#509_r_m_m', '#509_r_m_m_face', 'tummy', 'rescue'],
    ...names.map((name) => `${name}Cheers`),
    ...Object.keys(leaping),
  ],
  moved: { police: [-270, 120], '#509_o': [0, -30], ...leaping },
  scaled: Object.fromEntries(Object.keys(leaping).map((fish) => [fish, [1.45, 1.45] as const])),
  plays: Object.fromEntries(names.map((name) => [`${name}HeadFace`, 'cheer'])),
});
