/*
 * Builds a snowed-in household as one tree holding both its opening state and its hidden summer
 * state, then frames two pictures of it. Art comes from three sibling modules, and shared spots
 * keep a thing's old and new node in one place. Drop zones are separate from the pictures, and
 * some start hidden because a door, a drawer or a bill has to be dealt with first. Names tie it
 * together: the solution, the speakers and the closing picture look up nodes and figures by them,
 * so a rename has to reach those too.
 */
import { appears, breathes, Figure, Level, Node, photo, pops, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow, swatch } from 'art';
import type { RigData } from 'jsx';
import * as cottage from './cottage';
import * as family from './family';
import * as things from './things';

/**
 * Backdrops, bunting and guests hang from this origin, so their own coordinates are measured from
 * the corner of the scene.
 */
const corner = spot(0, 0);
/**
 * Old and new state of a thing take the same spot, so one can replace the other without a jump. A
 * drop zone for a person sits higher, over the body: grandpa's feet are at y 1084, his zone is at
 * 910.
 */
const door = spot(136, 728);
const casement = spot(548, 470);
const portrait = spot(292, 448);
/**
 * Plain pairs on child nodes are offsets with y counted upwards. The paper at [-112, 104]
 * therefore comes to 420 - 112 = 308 and 730 - 104 = 626, and `onPaper` has to cover that place;
 * move the cabinet and both need moving.
 */
const cabinet = spot(420, 730);
const phone = spot(428, 594);
const bed = spot(606, 900);
const grandma = spot(628, 820);
const grandpa = spot(280, 1084);
const child = spot(446, 1096);
/**
 * The art for fan and heater has the middle of the head at y -140, and drawings count y downwards.
 * The loose parts, drawn around 0, 0, are therefore children at [0, 140], which is the same height
 * above the foot.
 */
const fan = spot(660, 1130);
const table = spot(206, 1232);
const pot = spot(440, 1250);
/**
 * Three zones share this rectangle: paying for the door, sliding it, and paying the man behind it.
 * Two of them start hidden, so that just the payment for the door is on offer at first.
 */
const onDoor = { at: spot(136, 584), size: [170, 310] } as const;
const onPaper = { at: spot(316, 610), size: [130, 150] } as const;

const flakes = { art: cottage.flakes, name: 'flakes', density: 0.6 };
const gust = { art: cottage.gust, name: 'gust' };
/**
 * Gives the props to spread on a gust. Each of the three gets its own time (0.25, 0.32, 0.28), so
 * they don't rock in step.
 */
const blows = (seconds: number) => ({ picture: gust, components: [rocks(10, seconds)] });
const dusk = { art: swatch('#1B0D32', 0.7), name: 'dusk' };
/**
 * The name given here is the one that the speakers' `figure` and the `plays` of the closing
 * picture refer to, not the name of the node around it. The rig must know an animation called
 * `idle`.
 */
const standing = (name: string, rig: RigData) => <Figure name={name} rig={rig} animation="idle" />;

/**
 * Fills the screen over the level, dimming it behind the enlarged paper. The tap goes to the outer
 * node, so its name is the one the solution uses, not that of the inner `bill`.
 */
const bill = (
  <Node name="paperDetailNode" size={[750, 1334]} edges="fill" picture={dusk} zIndex={110} hidden>
    <Node name="bill" at={[0, -40]} picture={things.bill} components={[pops()]} />
  </Node>
);

/**
 * The `#` is part of a name, and pairs don't use it evenly: `door1` is a parent with `#door1`
 * inside, yet the new window is `#window2` beside a plain `window1`. `child1` carries the shadow
 * and `#child1` only the figure, so hiding the inner one leaves the shadow behind. Guests at the
 * roof stand lower the further they are from x 375: at 270 the offset is -278 - 105 * 0.28 =
 * -307.4, at 130 it is -346.6, and those right of the middle are flipped.
 */
const level = (
  <Level name="LevelRaver30_3086" place={scenery(cottage.snowfield, 0.7)} front={bill}>
    <Node name="#wall1" at={corner} picture={scenery(cottage.logRoom, 1)} />
    <Node name="#wall2" at={corner} picture={scenery(cottage.beachRoom, 1)} hidden />
    <Node name="eaves" at={corner} picture={scenery(cottage.eaves, 0.8)} />
    <Node name="nearBank" at={corner} picture={scenery(cottage.nearBank, 0.8)} />
    <Node name="summer" at={corner} hidden>
      <Node name="bunting" picture={things.bunting} />
      <Node name="palms" picture={scenery(cottage.palms, 1)} />
    </Node>

    <Node name="doorway" at={door} picture={cottage.doorway} />
    <Node name="door1" at={door}>
      <Node name="#door1" at={[-70, -20]} picture={cottage.brokenDoor} />
    </Node>
    <Node name="door2" at={door} picture={cottage.rail} {...appears}>
      <Node name="#door2Close" picture={cottage.bambooDoor} components={[rocks(0.6, 0.3)]} />
      <Node name="#door2Open" at={[-146, -41]} picture={cottage.bambooDoor} hidden />
    </Node>
    <Node name="man" at={spot(136, 740)} opacity={0} hidden>
      {standing('collector', family.frozenCollector)}
    </Node>
    <Node name="waiter" at={spot(136, 740)} {...appears}>
      {standing('thawedCollector', family.waiter)}
    </Node>
    <Node name="window1" at={casement} picture={cottage.brokenWindow}>
      <Node name="#windowLeft" at={[-72, 20]} picture={cottage.leftShutter} />
      <Node name="#windowRight" at={[76, -22]} picture={cottage.rightShutter} />
    </Node>
    <Node name="#window2" at={casement} picture={cottage.newWindow} {...appears} />
    <Node name="#photo1" at={portrait} picture={cottage.oldPhoto} />
    <Node name="newPhoto" at={portrait} picture={cottage.newPhoto} {...appears} />

    <Node name="cabinet" at={cabinet} picture={things.cabinet}>
      <Node name="#cabinetClose" picture={things.shutDrawer} />
      <Node name="#paper" at={[-112, 104]} picture={things.paper} components={[rocks(5, 0.3)]} hidden />
      <Node name="medicine" at={[-112, 104]} picture={things.medicine} {...appears} />
      <Node name="#cabinetOpen" picture={things.openDrawer} hidden />
    </Node>
    <Node name="#phone1" at={phone} picture={things.oldPhone} />
    <Node name="#phone2" at={phone} picture={things.newPhone} {...appears} />
    <Node name="windAnim1" at={spot(500, 430)} flip {...blows(0.25)} />
    <Node name="windAnim2" at={spot(610, 520)} turn={-50} {...blows(0.32)} />
    <Node name="windAnim3" at={spot(170, 690)} {...blows(0.28)} />

    <Node name="#bed1" at={bed} picture={things.oldBed} />
    <Node name="#bed2" at={bed} picture={things.airBed} {...appears} />
    <Node name="grandma1" at={grandma}>
      {standing('illGrandma', family.illGrandma)}
    </Node>
    <Node name="grandma2" at={grandma} {...appears}>
      {standing('beachGrandma', family.beachGrandma)}
    </Node>
    <Node name="snowMum" at={spot(104, 1066)} picture={things.snowMum} />
    <Node name="homecoming" at={spot(116, 1076)} picture={shadow(60)} {...appears}>
      <Node name="suitcase" at={[-70, 6]} picture={things.suitcase} />
      {standing('daughter', family.homeAgain)}
    </Node>
    <Node name="child1" at={child} picture={shadow(50)}>
      <Node name="#child1">{standing('coldChild', family.coldChild)}</Node>
    </Node>
    <Node name="#child2" at={child} picture={shadow(50)} {...appears}>
      {standing('beachChild', family.beachChild)}
    </Node>
    <Node name="#grandpa1" at={grandpa} picture={shadow(60)}>
      {standing('coldGrandpa', family.coldGrandpa)}
    </Node>
    <Node name="#grandpa2" at={grandpa} picture={shadow(60)} {...appears}>
      {standing('beachGrandpa', family.beachGrandpa)}
    </Node>
    <Node name="#fan1" at={fan} picture={things.fanStand}>
      <Node name="blades" at={[0, 140]} picture={things.blades} />
      <Node name="cage" at={[0, 140]} picture={things.fanCage} />
    </Node>
    <Node name="#fan2" at={fan} picture={things.heaterStand} {...appears}>
      <Node name="rays" at={[0, 140]} picture={things.rays} components={[rocks(30, 1.4)]} />
      <Node name="sunFace" at={[0, 140]} picture={things.heaterFace} />
    </Node>
    <Node name="#table1" at={table} picture={things.oldTable} />
    <Node name="#table2" at={table} picture={things.fruitTable} {...appears} />
    <Node name="hotPot1" at={pot} picture={things.oldPot} />
    <Node name="#hotPot2" at={pot} picture={things.hotPot} {...appears}>
      <Node name="steam" at={[10, 132]} picture={things.steam} components={[breathes(1.2, 0.6)]} />
    </Node>
    <Figure name="coldFox" at={spot(462, 314)} rig={family.coldFox} animation="idle" />
    <Node name="sunbathers" at={corner} hidden>
      {[130, 270, 480, 620].map((x, i) => (
        <Figure name="guest" at={[x, -278 - Math.abs(x - 375) * 0.28]} rig={family.guests[i]} animation="dance" flip={x > 375} />
      ))}
    </Node>
    <Node name="snowAll">
      <Node name="snow1" at={[0, 500]} picture={flakes} />
      <Node name="snow2" at={[0, 260]} picture={flakes} flip />
    </Node>

    <Zone name="grandpaConnector" at={spot(280, 910)} size={[160, 350]} />
    <Zone name="childConnector" at={spot(446, 964)} size={[160, 260]} />
    <Zone name="grandmaConnector" at={spot(628, 684)} size={[170, 262]} />
    <Zone name="bedConnector" at={spot(606, 836)} size={[290, 140]} />
    <Zone name="hotPotConnector" at={spot(440, 1186)} size={[170, 150]} />
    <Zone name="windowConnector" at={casement} size={[180, 180]} />
    <Zone name="doorConnector" {...onDoor} />
    <Zone name="manConnector" {...onDoor} hidden />
    <Zone name="cabinetConnector" at={spot(370, 650)} size={[240, 170]} hidden />
    <Zone name="phoneConnector" at={spot(420, 544)} size={[110, 100]} />
    <Zone name="tableConnector" at={spot(206, 1176)} size={[200, 140]} />
    <Zone name="fanConnector" at={spot(660, 1030)} size={[150, 220]} />
    <Zone name="photoConnector" at={portrait} size={[130, 150]} />
    <Zone name="wallConnector" at={spot(375, 470)} size={[880, 350]} />
    <Node name="bareWall" at={spot(400, 390)} />
    <Zone name="roof" at={spot(375, 220)} size={[880, 150]} />
    <Zone name="doorTouchNode" {...onDoor} hidden />
    <Zone name="cabinetTouchNode" at={spot(412, 664)} size={[170, 130]} />
    <Zone name="paperClickNode" {...onPaper} hidden />

    <Stack name="moneyOneTouchNode" at={spot(630, 1222)} size={[150, 130]} piece={things.bankNote} count={13} rise={4} />
    <Speaker name="grandpaSay" at={spot(280, 966)} figure={['coldGrandpa', 'beachGrandpa']} hangs />
    <Speaker name="grandma" at={spot(628, 560)} figure="illGrandma" />
    <Speaker name="woman" at={spot(116, 966)} figure="daughter" hangs hidden />
    <Speaker name="manSay" at={spot(136, 450)} figure="collector" />
  </Level>
);
export default level;

/**
 * Hides and shows nothing, so the picture has the state in which the level starts.
 */
export const cover = photo(level, { at: spot(400, 810), tall: 660 });

/**
 * Repeats by hand what playing the level leads to, so a new pair of nodes in the level needs its
 * old name under `hide` and its new one under `show`. A parent brings its children along: `summer`
 * covers bunting and palms, `snowAll` both layers of snow. Children with a state of their own,
 * such as `medicine` in the cabinet, are listed separately. The keys of `plays` are figure names.
 */
export const end = photo(level, {
  at: spot(375, 725),
  tall: 688,
  hide: [
    ...['#wall1', '#photo1', '#phone1', '#bed1', '#grandpa1', '#fan1', '#table1', 'door1', 'window1', 'grandma1', 'child1', 'hotPot1'],
    ...[
      '#door2Close',
      '#cabinetClose',
      '#paper',
      'windAnim1',
      'windAnim2',
      'windAnim3',
      'snowAll',
      'coldFox',
      'snowMum',
      'moneyOneTouchNode',
    ],
  ],
  show: [
    ...['#wall2', '#phone2', '#bed2', '#grandpa2', '#fan2', '#table2', 'door2', '#window2', 'grandma2', '#child2', '#hotPot2'],
    ...['#door2Open', '#cabinetOpen', 'medicine', 'newPhoto', 'homecoming', 'waiter', 'summer', 'sunbathers'],
  ],
  plays: { beachGrandpa: 'party', beachGrandma: 'party', beachChild: 'party', daughter: 'party' },
});
