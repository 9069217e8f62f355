/*
 * Lays out a level as one tree of named nodes and takes two photos of it. Much of the room is
 * built in pairs: a shabby thing is visible from the start and its better version waits hidden,
 * often on the very same spot, so that an improvement is one node hidden and another shown. The
 * tap areas at the end of the tree stand apart from the pictures, so a picture can change without
 * its area changing. Nodes are found by name, as in the photo lists below and in the solution, so
 * a name has to be changed everywhere at once.
 */
import { breathes, Figure, Level, Node, photo, pops, rocks, Speaker, Stack, Subtitle, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { dot, effect, shadow } from 'art';
import * as family from './family';
import * as pig from './pig';
import * as things from './things';

/**
 * Both walls and both floors hang from the top left corner. A spot counts downwards, but places
 * inside a node count upwards, so their children have negative heights: floorHole at [392, -1216]
 * lies level with the `floor` zone at spot(390, 1216).
 */
const corner = spot(0, 0);
/**
 * Shared by the carton and the sofa that replaces it; moving one alone would make the exchange
 * jump.
 */
const carton = spot(128, 800);
const bin = spot(288, 836);
/**
 * The cockroach and the car it gets start from the same place.
 */
const roach = spot(668, 900);
/**
 * The paper dog and the live one are both flipped here, so that they face the same way when
 * exchanged.
 */
const dog = spot(676, 1090);
/**
 * The chest, its closed front and the pulled-out drawer all hang here. The `drawer` zone lies 16
 * lower, at 532, and reaches from 447 to 617, which takes in the pulled front hanging under the
 * chest.
 */
const drawer = spot(400, 516);
const wife = spot(156, 1130);
/**
 * One picture for both bankbooks, the one in the poor man's pocket and the one in the rich man's.
 */
const book = { art: things.shutBook, name: 'shutBook' };
const sportsCar = { art: things.sportsCar, name: 'sportsCar' };
const sparkles = { art: effect('sparkles'), name: 'sparkles' };
/** The script brings the bankbook's tap areas here from out of reach. */
const away = -2000;

/**
 * The mask is as large as the whole 750 by 1334 scene, so it has to start hidden or it would lie
 * over everything.
 */
const front = [<Subtitle edges={{ bottom: 24 }} />, <Node name="maskNode" size={[750, 1334]} edges="fill" blocks hidden />];

/**
 * Later siblings lie over earlier ones: each pocket follows its book and covers its lower part.
 * `sitting` is one visible group, while `standing` is itself visible and its four children are
 * hidden one by one, so they can appear at different moments. kid1 has the place and size of kid
 * and starts hidden, so one can take over from the other unnoticed. The two sparkles get 0.7 + 0 /
 * 5 = 0.7 and 0.7 + 1 / 5 = 0.9, which keeps them from rocking in step.
 */
const level = (
  <Level name="LevelRaver50_5096" place={pig.night} counter="coin" front={front}>
    <Node name="#qiangb" at={corner} picture={scenery(pig.chipped)}>
      <Zone name="wallHole" at={[545, -580]} size={[180, 160]} />
    </Node>
    <Node name="#qiangbi2" at={corner} picture={scenery(pig.gilded)} hidden />
    <Node name="#diban1" at={corner} picture={{ art: pig.boards, density: 1 }}>
      <Node name="plank" at={[475, -1208]} picture={pig.plank} />
      <Zone name="floorHole" at={[392, -1216]} size={[260, 110]} />
    </Node>
    <Node name="#diban2" at={corner} picture={{ art: pig.marble, density: 1 }} hidden />
    <Node name="#laji" at={spot(556, 782)} picture={pig.drift} />
    <Figure name="spSnow" at={spot(540, 570)} rig={pig.falling(dot(0, 0, 7, '#FFFFFF'), 9, 130, 190, 2.6)} animation="animation" />

    <Node name="wallChest" at={drawer} picture={things.wallChest} hidden />
    <Node name="drawerSide" at={drawer} size={[170, 110]} hidden>
      <Node name="drawerFront" picture={things.drawerFront} components={[pops()]} />
    </Node>
    <Node name="#chouti" at={drawer} picture={things.drawerInside} hidden>
      <Node name="#chouti-sp" picture={things.treats} components={[pops()]} hidden />
      <Node name="pulledFront" picture={things.pulledFront} />
    </Node>
    <Node name="#zhixiang" at={carton} picture={things.carton} />
    <Node name="#shafa" at={carton} picture={things.sofa} components={[pops()]} hidden />
    <Node name="#lajitong" at={bin} picture={things.bin} />
    <Node name="#zhuozi" at={bin} picture={things.feast} components={[pops()]} hidden />
    <Node name="#cangying" at={spot(176, 546)} picture={things.fly} />
    <Node name="#r-guanjia" at={spot(190, 676)} picture={family.butler} components={[pops(), rocks(3, 0.9)]} hidden />
    {/* The toilet's height is counted from here. */}
    <Node name="privy" at={spot(650, 850)}>
      <Node name="#yehu" at={[0, 50]} picture={things.potty} />
      <Node name="dais" at={[0, 50]} picture={things.dais} hidden />
      <Node name="spToilet" at={[0, 50]} picture={things.throne} components={[pops()]} hidden />
    </Node>
    <Node name="#zhanglang" at={roach} picture={things.roach} components={[rocks(3, 0.3)]} />
    <Node name="#zhihegou" at={dog} picture={things.paperDog} flip />
    <Figure name="spDog" at={dog} rig={things.dog} animation="animation" components={[pops()]} flip hidden />

    <Figure name="spGirl" at={wife} rig={family.seated} animation="animation" />
    <Figure name="spGirl1" at={wife} rig={family.weeping} animation="animation" hidden />
    <Node name="#r-nv-zhan" at={spot(150, 1186)} picture={shadow(70)} components={[pops()]} hidden>
      <Figure name="lady" rig={family.standing} animation="animation" />
      <Figure name="ladyCrying" rig={family.sobbing} animation="animation" hidden />
    </Node>
    <Figure name="child" at={spot(124, 1232)} rig={family.toddler} animation="animation" />

    <Node name="sitting" at={spot(432, 1110)}>
      <Figure name="spMan" rig={family.poor} animation="animation" />
      <Node name="bubble" at={[0, 208]} turn={-30} picture={family.bubble('#BFEFFF')} components={[breathes(1.25, 1.5)]} />
      <Node name="bankbookNodeSide" at={[-75, 50]} size={[100, 120]}>
        <Node name="book" at={[20, 2]} picture={book} />
        <Node name="pocket" at={[20, -10]} picture={family.pocket('#A8B48A')} />
      </Node>
      <Zone name="bankbookNodeClick" at={[away, 70]} size={[110, 130]} />
    </Node>
    <Node name="standing" at={spot(486, 1150)}>
      <Figure name="spMan1" at={[-64, 0]} rig={family.rich} animation="xin" components={[pops()]} hidden />
      <Node name="bubble1" at={[-50, 276]} turn={-30} picture={family.bubble('#FFE27A')} components={[breathes(1.25, 1.5)]} hidden />
      <Node name="bankbookNodeSide1" at={[-115, 120]} size={[100, 120]} hidden>
        <Node name="book1" at={[26, 2]} picture={book} />
        <Node name="pocket1" at={[26, -10]} picture={family.pocket('#A585F0')} />
      </Node>
      <Zone name="bankbookNodeClick1" at={[away, 140]} size={[110, 130]} hidden />
    </Node>

    <Node name="pedestal" at={spot(570, 1200)} picture={things.pedestal} components={[pops()]} hidden />
    <Node name="parked" at={spot(390, 1256)} scale={0.8} picture={sportsCar} components={[pops()]} hidden />
    <Node name="#zhanglangche" at={roach} picture={sportsCar} hidden />
    <Node name="#cunzhe" at={spot(375, 340)} picture={things.openBook} components={[pops()]} hidden>
      <Node name="#cunzhe-ye1" picture={things.noBalance} hidden />
      <Node name="#cunzhe-ye2" picture={things.balance} hidden />
      <Node name="bankbookClick" size={[400, 230]} hidden>
        <Node name="closer" at={[174, 90]} picture={things.closer} />
      </Node>
    </Node>
    <Stack name="moneyOneTouchNode" at={spot(640, 1196)} size={[160, 150]} piece={things.note} count={12} rise={6} />
    <Node name="jackpot" hidden>
      <Figure name="coins" at={spot(375, 230)} rig={pig.falling(pig.coin, 14, 620, 760, 2)} animation="animation" />
      {[spot(80, 400), spot(670, 400)].map((at, i) => (
        <Node name="sparkle" at={at} picture={sparkles} components={[rocks(9, 0.7 + i / 5)]} />
      ))}
    </Node>

    <Zone name="bankbook" at={spot(375, 340)} size={[380, 210]} hidden />
    <Zone name="cockroach" at={spot(676, 876)} size={[140, 110]} />
    <Zone name="dog" at={spot(664, 1026)} size={[150, 150]} />
    <Zone name="fly" at={spot(166, 574)} size={[190, 170]} />
    <Zone name="trash" at={spot(288, 766)} size={[120, 160]} />
    <Zone name="urinal" at={spot(654, 746)} size={[140, 140]} />
    <Zone name="man" at={spot(436, 936)} size={[220, 400]} />
    <Zone name="floor" at={spot(390, 1216)} size={[350, 170]} />
    <Zone name="box" at={spot(128, 736)} size={[210, 140]} />
    <Zone name="kid" at={spot(124, 1156)} size={[130, 170]} />
    <Zone name="kid1" at={spot(124, 1156)} size={[130, 170]} hidden />
    <Zone name="girl" at={spot(156, 984)} size={[220, 330]} />
    <Zone name="wall" at={spot(375, 500)} size={[750, 540]} />
    <Zone name="drawer" at={spot(400, 532)} size={[200, 170]} hidden />
    {/* His bubble's later place is counted from here. */}
    <Node name="voice" at={spot(304, 1075)} zIndex={100}>
      <Speaker name="manSay" at={[110, 330]} widest={360} figure={['spMan', 'spMan1']} />
    </Node>
    <Speaker name="girlSay" at={spot(150, 830)} />
    <Speaker name="girl1Say" at={spot(150, 790)} />
  </Level>
);
export default level;

/**
 * Nothing is hidden or shown here, so the cover has the opening state of the tree. The pairs in
 * `moved` are shifts, not places: sitting goes from 1110 up by 200 to 910 and the child from 1232
 * up by 340 to 892, which brings people from the bottom of the tall scene into a picture taken
 * around 540.
 */
export const cover = photo(level, { at: spot(375, 540), tall: 688, moved: { sitting: [10, 200], spGirl: [-36, 220], child: [130, 340] } });
/**
 * The finished room. A parent shows its children only if they aren't hidden themselves: `jackpot`
 * brings its coins and sparkles along, and #r-nv-zhan brings `lady` but not `ladyCrying`.
 * `standing` needs no entry in `show`, being visible already, but its parts do. `plays` replaces
 * the animation set in the tree, so spMan1 plays xin2 here instead of xin.
 */
export const end = photo(level, {
  at: spot(375, 510),
  tall: 688,
  hide: [
    '#qiangb',
    '#diban1',
    '#laji',
    'spSnow',
    '#zhixiang',
    '#lajitong',
    '#cangying',
    '#yehu',
    '#zhanglang',
    '#zhihegou',
    'spGirl',
    'sitting',
    'moneyOneTouchNode',
  ],
  show: ['#qiangbi2', '#diban2', '#shafa', '#r-guanjia', 'spToilet', 'spDog', '#r-nv-zhan', 'spMan1', 'bubble1', 'jackpot', '#zhuozi'],
  plays: { spMan1: 'xin2', lady: 'laughing', child: 'laughing' },
  moved: { standing: [40, 240], '#r-nv-zhan': [130, 280], child: [40, 345], spDog: [-70, 200], '#r-guanjia': [-70, 0] },
});
