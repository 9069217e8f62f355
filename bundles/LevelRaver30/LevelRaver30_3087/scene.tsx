/*
 * Lays out the hut as one tree of nodes and takes two photographs of it. A poor thing and its
 * sweet successor mostly share a spot, with the successor out of sight at the start, so a purchase
 * can swap them in place. Zones named after the things lie over them to receive the bank notes.
 * The names tie it all together: the lists for the closing photograph and the speakers' figures
 * refer to nodes by name, so a renamed node must be renamed there too.
 */
import { appears, breathes, Figure, Level, Node, photo, pops, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as family from './family';
import * as hut from './hut';
import * as things from './things';

/**
 * Whole-stage pictures such as walls and roofs already contain stage coordinates and therefore sit
 * at 0, 0. The other spots are where a picture's own origin lands: its foot for furniture, its
 * middle for what hangs on the wall.
 */
const corner = spot(0, 0);
/**
 * The threshold, shared by the doorway and both chocolate doors. The arch reaches 390 up to y 426,
 * which doorClickNode covers with its height of 390 around y 624. The left post stands at 104 - 84
 * = 20, so the broken door has its own spot at x 26.
 */
const door = spot(104, 816);
const casement = spot(644, 450);
const light = spot(232, 404);
/**
 * Only the constant is spelt this way. Nodes and zone say calendor, and so do the list for the end
 * photograph and the solution, which have to match them letter for letter.
 */
const calendar = spot(462, 404);
const portrait = spot(684, 650);
const bed = spot(404, 1040);
const grandpa = spot(306, 914);
/**
 * Both of her figures and both quilts hang in one node at this spot, so they move together when
 * that node is shaken. Grandpa has a separate node for each state instead.
 */
const grandma = spot(510, 904);
const stove = spot(90, 1076);
const shoes = spot(470, 1130);
const washing = spot(96, 1276);
const table = spot(290, 1290);
const broom = spot(672, 1284);

/**
 * One picture under one name serves both draughts; the second node merely flips it.
 */
const gust = { art: hut.gust, name: 'gust' };
/**
 * The place in the list also sets the picture and the timing. Sweet 5 takes picture 5 % 4 = 1,
 * pops with 0.8 and rocks with 0.65, so no two sweets share their numbers. Treating the list as
 * const keeps each entry a pair for spot.
 */
const falling = [
  [-40, 560],
  [50, 380],
  [150, 360],
  [220, 560],
  [410, 560],
  [620, 1160],
  [710, 540],
  [810, 640],
] as const;

/**
 * A child's position counts upwards, unlike the drawings: peeking at 0, 270 lands on the pane that
 * the chocolate door draws at y -270. Children go with their parent, so the crying dog stays
 * hidden as long as #door2 is. The outConnector-like order of purchase is not kept here; this tree
 * only says where things are and what is visible first.
 */
const level = (
  <Level name="LevelRaver30_3087">
    <Node name="#wall1" at={corner} picture={scenery(hut.boulders, 0.9)} />
    <Node name="#wall2" at={corner} picture={scenery(hut.gingerbread, 0.9)} hidden />
    <Node name="#roof1" at={corner} picture={scenery(hut.thatch, 1)} />
    <Node name="#roof2" at={corner} picture={scenery(hut.icedRoof, 1)} hidden />

    <Node name="doorway" at={door} picture={hut.doorway} />
    <Node name="#dog1" at={spot(116, 796)} picture={shadow(46)}>
      <Figure name="coldDog" rig={family.coldDog} animation="idle" />
    </Node>
    <Node name="#door3" at={spot(26, 816)} picture={hut.brokenDoor} />
    <Node name="#door2" at={door} picture={hut.chocolateDoor} hidden>
      <Node name="peeking" at={[0, 270]} picture={hut.peeking} components={[rocks(6, 0.3)]} />
    </Node>
    <Node name="doorOpen" at={door} picture={hut.openDoor} hidden />
    <Node name="windowHole" at={casement} picture={hut.windowHole} />
    <Node name="#window1" at={casement} picture={hut.windowPaper} />
    <Node name="#window2" at={casement} picture={hut.doughnutWindow} {...appears} />
    <Node name="#light1" at={light} picture={hut.candle} />
    <Node name="#light2" at={light} picture={hut.iceCreamLamp} {...appears} />
    <Node name="#calendor1" at={calendar} picture={hut.oldCalendar} />
    <Node name="#calendor2" at={calendar} picture={hut.chocolateCalendar} {...appears} />
    <Node name="#photo1" at={portrait} picture={hut.oldPhoto} />
    <Node name="newPhoto" at={portrait} picture={hut.biscuitPhoto} {...appears} />
    <Node name="windAnim1" at={spot(130, 600)} picture={gust} components={[rocks(10, 0.25)]} />
    <Node name="windAnim2" at={spot(640, 520)} picture={gust} flip components={[rocks(10, 0.3)]} />

    <Node name="water" at={spot(270, 1086)} picture={hut.puddle} />
    <Node name="#bed1" at={bed} picture={things.stoneBed} />
    <Node name="#bed2" at={bed} picture={things.cakeBed} {...appears} />
    <Node name="shakeGrandma" at={grandma}>
      <Figure name="coldGrandma" rig={family.coldGrandma} animation="idle" />
      <Figure name="warmGrandma" rig={family.warmGrandma} animation="idle" hidden />
      <Node name="#quilt1" picture={family.rags} />
      <Node name="#quilt2" picture={family.pancakes} {...appears} />
    </Node>
    <Node name="#grandpa1" at={grandpa} picture={shadow(80)}>
      <Figure name="hungryGrandpa" rig={family.hungryGrandpa} animation="idle" />
    </Node>
    <Node name="#grandpa2" at={grandpa} picture={shadow(80)} {...appears}>
      <Figure name="sweetGrandpa" rig={family.sweetGrandpa} animation="idle" />
    </Node>
    <Node name="#waterAll" at={spot(310, 600)} picture={hut.splash}>
      {/* The drop's fall of 700 is scaled to the way from the hole to his head. */}
      <Node name="fall" scale={0.4}>
        <Node name="#waterOne" at={[0, 400]} picture={{ art: hut.drop, density: 0.6 }} />
      </Node>
    </Node>

    <Node name="visit" at={spot(646, 1066)} picture={shadow(54)} {...appears}>
      <Figure name="visitor" rig={family.visitor} animation="idle" />
    </Node>
    <Node name="#pot1" at={stove} picture={things.clayStove} />
    <Node name="#pot2" at={stove} picture={things.chocolateStove} {...appears} />
    <Node name="#shoe1" at={shoes} picture={things.flipFlops} />
    <Node name="#shoe2" at={shoes} picture={things.loafers} {...appears} />
    <Node name="#dog2" at={spot(270, 1126)} picture={shadow(80)} {...appears}>
      <Figure name="hotDog" rig={family.hotDog} animation="idle" />
      <Node name="bun" picture={family.bun} components={[breathes()]} />
    </Node>
    <Node name="#washCloth1" at={washing} picture={things.washboard} />
    <Node name="#washCloth2" at={washing} picture={things.waffleBoard} {...appears} />
    <Node name="#table1" at={table} picture={things.bunTable} />
    <Node name="#table3" at={table} picture={things.puddingTable} {...appears} />
    <Node name="#broom1" at={broom} picture={things.baldBroom} />
    <Node name="#broom2" at={broom} picture={things.flossBroom} {...appears} />
    <Node name="sweetRain" hidden>
      {falling.map(([x, y], i) => (
        <Node name="sweet" at={spot(x, y)} picture={things.sweetRain[i % 4]} components={[pops(0.3 + i / 10), rocks(24, 0.4 + i / 20)]} />
      ))}
    </Node>

    <Zone name="grandpaConnector" at={spot(306, 756)} size={[200, 330]} />
    <Zone name="bedConnector" at={spot(404, 990)} size={[450, 90]} />
    <Zone name="quiltConnector" at={spot(514, 760)} size={[210, 380]} />
    <Zone name="shoeConnector" at={spot(470, 1092)} size={[170, 110]} />
    <Zone name="tableConnector" at={spot(290, 1226)} size={[190, 140]} />
    <Zone name="roofConnector" at={spot(375, 250)} size={[1100, 190]} />
    <Zone name="windowConnector" at={casement} size={[180, 180]} />
    <Zone name="doorConnector" at={spot(100, 545)} size={[180, 240]} />
    <Zone name="photoConnector" at={portrait} size={[124, 140]} />
    <Zone name="potConnector" at={spot(90, 990)} size={[160, 190]} />
    <Zone name="dogConnector" at={spot(106, 740)} size={[190, 170]} />
    <Zone name="lightConnector" at={light} size={[110, 130]} />
    <Zone name="calendorConnector" at={calendar} size={[124, 140]} />
    <Zone name="broomConnector" at={spot(678, 1180)} size={[130, 230]} />
    <Zone name="washClothConnector" at={spot(96, 1196)} size={[170, 180]} />
    <Zone name="wallConnector" at={spot(375, 590)} size={[1100, 490]} />
    <Node name="bareWall" at={spot(370, 510)} />
    <Zone name="doorClickNode" at={spot(104, 624)} size={[180, 390]} hidden />

    <Stack name="moneyOneTouchNode" at={spot(494, 1232)} size={[150, 130]} piece={things.bankNote} count={16} rise={3.5} />
    <Speaker name="grandpa" at={spot(306, 764)} leans="left" figure={['hungryGrandpa', 'sweetGrandpa']} hangs />
    <Speaker name="grandma" at={spot(500, 624)} leans="left" figure={['coldGrandma', 'warmGrandma']} />
    <Speaker name="girl" at={spot(640, 950)} figure="visitor" hangs hidden />
  </Level>
);
export default level;

/**
 * Taken of the level as it stands above, so whatever starts hidden stays out of the picture.
 */
export const cover = photo(level, { at: spot(375, 740), tall: 620 });

/**
 * Things whose nodes are named exactly #name1 and #name2. Door, photo and table don't follow that
 * pattern (#door3 to #door2, #photo1 to newPhoto, #table1 to #table3), so they are listed by hand
 * below. A name may join only if both of its nodes exist.
 */
const bought = ['wall', 'roof', 'window', 'light', 'calendor', 'bed', 'quilt', 'grandpa', 'pot', 'shoe', 'dog', 'washCloth', 'broom'];
/**
 * Shows the hut with everything bought. Water and wind have no successor and are just hidden, and
 * grandma's figures are switched by name because they share a node. windowHole gets the same shift
 * as #window2, otherwise the old hole would peep out from behind the doughnut.
 */
export const end = photo(level, {
  at: spot(375, 740),
  tall: 690,
  hide: [
    ...bought.map((name) => `#${name}1`),
    ...['#door3', '#photo1', '#table1', '#waterAll', 'water', 'windAnim1', 'windAnim2', 'peeking', 'coldGrandma', 'moneyOneTouchNode'],
  ],
  show: [...bought.map((name) => `#${name}2`), '#door2', '#table3', 'newPhoto', 'visit', 'warmGrandma', 'sweetRain'],
  moved: {
    '#washCloth2': [-170, 220],
    '#table3': [560, 230],
    '#broom2': [160, 400],
    '#dog2': [0, 50],
    '#shoe2': [0, 54],
    '#window2': [0, -40],
    windowHole: [0, -40],
    '#calendor2': [0, -50],
    '#light2': [0, -60],
  },
  plays: { sweetGrandpa: 'feast', warmGrandma: 'feast', visitor: 'feast' },
});
