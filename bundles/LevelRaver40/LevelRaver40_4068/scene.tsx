/*
 * Lays out the cliff scene as one tree of named nodes: the things that pile up below, the goat,
 * the two men, the girl above them, and the touch zones and items laid over it all. A garment
 * usually exists three times: as worn on the man, as an item to drag that lies at the same spot
 * with opacity 0, and as a hidden copy on the washing or the goat, whose name ends in Below. The
 * cover and the end photo are taken from that same tree, so node names tie the file together, and
 * the moves at the rescue look up nodes by name too.
 */
import { Figure, Item, Level, Meter, Node, photo, pops, rocks, Speaker, Subtitle, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { bold, put } from 'art';
import * as cliff from './cliff';
import * as men from './men';
import { atTheRescue } from './rescue';
import { suitNames } from './wardrobe';

/** Places on the two men, from their necks and downwards. */
const onFriend = (x: number, y: number) => spot(202 + x, 778 + y);
/**
 * The heir's neck is 330 to the right of his friend's. A spot counts y downwards while a child
 * node counts it upwards, so what he wears at [130, -226] is touched at onHeir(130, 226), and the
 * chain at [0, -46] at onHeir(0, 46). Move one of such a pair and the other has to follow, or the
 * finger takes hold beside the thing it sees.
 */
const onHeir = (x: number, y: number) => spot(532 + x, 778 + y);
/**
 * Parent for art that is drawn straight in the coordinates of the scene. Children of such a node
 * take scene places with y negated: the strained head at [370, -362] sits 370 across and 362 down.
 */
const corner = spot(0, 0);
/**
 * Where the men hold on, measured from the neck with y downwards. The outer node is put on the
 * grip and its child shifted back by the same amount, so bestieAll at 120 below the neck, then 120
 * - gripY up, then gripY up, ends on the neck again whatever the grip is. Thus bestieNode and
 * manNode have their origin at the hand, and a turn swings the body from there. The heir uses
 * -gripX, being the mirror image.
 */
const [gripX, gripY] = men.grip;
/**
 * Picture form for the garments, at a density of 1.15. The loose suits and the loose overcoat are
 * written out with a density of 1 instead.
 */
const cloth = (art: string) => ({ art, density: 1.15 });

/** What has landed below. */
const Landed = ({ name, x, y, art, scale }: { name: string; x: number; y: number; art: string; scale: number }) => (
  <Node name={`${name}Below`} at={spot(x, y)} picture={bold(art, scale)} components={[pops(), rocks(4, 0.8 + (x % 5) / 10)]} hidden />
);

/**
 * One set of sleeves for the heir's lowered arm and one for his raised arm, since the two arms are
 * separate nodes of which one is hidden. The suits are listed from the outermost, and later
 * siblings are drawn on top, hence the reverse: red comes last and covers the rest. Names are
 * built from suitNames by index, as in redCloth_down, so that list and men.suits must keep the
 * same order and length.
 */
const Sleeves = ({ name, side }: { name: string; side: 'down' | 'up' }) => (
  <Node name={name}>{men.suits.map((suit, i) => <Node name={`${suitNames[i]}_${side}`} picture={cloth(suit[side])} />).reverse()}</Node>
);

/**
 * Order in the tree is order of drawing, so zones and items come after the men. Items that wait
 * their turn begin hidden: of the five pairs of trousers just kuzi1 can be taken at first. Their
 * art is shifted up by 266 because the item itself sits 266 below the neck, which brings it back
 * over the worn pair. Scattered things use a remainder in place of chance, so the layout is the
 * same on each run: insole 3 gets x 54 + 21 % 16 = 59, y -36 + 12 = -24 and turn 39 % 24 - 12 = 3.
 */
const level = (
  <Level
    name="LevelRaver40_4068"
    place={{ ...scenery(cliff.gorge), seen: [-175, -280, 1100, 1814] }}
    front={[<Meter mark="arrow" say="common.weight" label="textNumLabel" width={250} />, <Subtitle edges={{ top: 470 }} />]}
  >
    <Figure name="helicopter" at={spot(570, 362)} rig={cliff.helicopter} animation="animation" hidden />

    <Node name="washing">
      <Node name="perch" at={corner} picture={scenery(cliff.perch, 0.8)} />
      <Node name="softLanding" hidden>
        {men.landed.map((head, i) => (
          <Node name="bump" at={spot(212 + i * 350, 1196)} picture={head} components={[pops(0.15), rocks(7, 0.5 + i / 10)]} />
        ))}
      </Node>
      {men.trousers.map((pair, i) => (
        <Landed name={`kuzi${i + 1}`} x={136 + i * 38} y={1250 + i * i * 1.1} art={put(pair, { y: -168 })} scale={0.3} />
      ))}
      <Landed name="coat" x={50} y={1236} art={men.looseJacket} scale={0.32} />
      <Landed name="bag" x={100} y={1232} art={men.rucksack} scale={0.36} />
      <Landed name="overcoat" x={706} y={1214} art={men.overcoat.loose} scale={0.24} />
      {men.suits.map(({ loose }, i) => (
        <Landed name={suitNames[i]} x={468 + i * 31} y={1266 + (6 - i) ** 2 * 0.6} art={loose} scale={0.27} />
      ))}
    </Node>
    <Node name="luckyGoat">
      <Figure name="goat" at={spot(375, 1312)} rig={cliff.goat} animation="animation" />
      <Landed name="gold" x={375} y={1266} art={men.goldChain} scale={0.5} />
      <Landed name="sunglasses" x={375} y={1198} art={men.shades} scale={0.56} />
      <Landed name="necklace" x={344} y={1176} art={men.ironHeart} scale={0.4} />
    </Node>
    <Node name="doctorBelow" at={spot(640, 462)} components={[pops()]} hidden>
      <Node name="floating" picture={men.floatingDoctor} components={[rocks(6, 1.1)]} />
    </Node>

    <Node name="bestieAll" at={onFriend(0, 120)}>
      <Node name="bestieNode" at={[gripX, 120 - gripY]}>
        <Node name="leftManSp" at={[-gripX, gripY]}>
          <Node name="bagGoodsBestie" at={[-112, -66]}>
            {men.herThings.map((art, i) => (
              <Node
                name={`packed${i}`}
                at={[i * 18 - 30, (i % 2) * -8]}
                turn={30 - i * 18}
                scale={0.7}
                picture={{ art, name: `hers${i}` }}
              />
            ))}
          </Node>
          <Node name="#r1-9" at={[-112, -132]} picture={men.rucksack} />
          <Node name="friendsBody" picture={men.friendsBody} />
          <Node name="chainEnd" picture={men.chainEnd} />
          <Node name="kuziAll">{men.trousers.map((pair, i) => <Node name={`kuzi${i + 1}_worn`} picture={pair} />).reverse()}</Node>
          <Node name="#r1-5" picture={men.platformShoes} />
          <Node name="coatBestie" picture={men.muscleJacket} />
          <Figure name="friendsHead" at={[0, 88]} rig={men.friendsHead} animation="idle" />
          <Figure name="relievedHead" at={[0, 88]} rig={men.relievedHead} animation="idle" hidden />
        </Node>
      </Node>
    </Node>

    <Node name="manAll" at={onHeir(0, 120)}>
      <Node name="manNode" at={[-gripX, 120 - gripY]}>
        <Node name="rightManSp" at={[gripX, gripY]}>
          <Node name="armNode1" picture={men.loweredArm}>
            <Sleeves name="rightManClothHandDown" side="down" />
            <Node name="overcoatMan2" picture={cloth(men.overcoat.down)} />
          </Node>
          <Node name="armNode2" picture={men.raisedArm} hidden>
            <Sleeves name="rightManClothHandUp" side="up" />
            <Node name="overcoatMan3" picture={cloth(men.overcoat.up)} />
          </Node>
          <Node name="rightManNoClothBody" picture={men.heirsBody} />
          <Node name="#r3-12" picture={men.photoCorner} />
          <Node name="pocket" picture={men.pocket} />
          <Node name="rightManClothBody">
            {men.suits.map(({ body }, i) => <Node name={`${suitNames[i]}_body`} picture={cloth(body)} />).reverse()}
          </Node>
          <Node name="bowTie" picture={men.bowTie} />
          <Node name="photo" at={[52, -222]} picture={men.selfie} components={[pops()]} hidden />
          <Node name="#r3-3" at={[-56, -296]} picture={men.clingingDoctor} />
          <Node name="overcoatMan1" picture={cloth(men.overcoat.body)} />
          <Node name="goldMan" at={[0, -46]} picture={{ art: men.goldChain, name: 'chain' }} />
          <Node name="phoneMan" at={[130, -226]} picture={{ art: men.phone, name: 'mobile' }} />
          <Figure name="coolHead" at={[0, 88]} rig={men.coolHead} animation="idle" />
          <Figure name="sweetHead" at={[0, 88]} rig={men.sweetHead} animation="idle" hidden />
          <Node name="sunglasses" at={[0, 94]} picture={men.shades} />
        </Node>
      </Node>
    </Node>

    <Node name="girlSpine" at={corner} picture={cliff.herLegs}>
      <Node name="#r2-1" picture={cliff.herArms}>
        <Figure name="strainedHead" at={[370, -362]} rig={cliff.strainedHead} animation="idle" />
        <Figure name="easedHead" at={[370, -362]} rig={cliff.easedHead} animation="idle" hidden />
      </Node>
    </Node>
    <Node name="girlNode" at={corner} picture={cliff.ropes} hidden>
      <Node name="longArmed" at={[240, -430]} picture={cliff.longArmed} components={[pops()]}>
        <Figure name="gladHead" at={[0, 208]} rig={cliff.gladHead} animation="idle" />
      </Node>
    </Node>

    <Node name="insoleNode" at={onFriend(0, 400)} hidden>
      {Array.from({ length: 8 }, (_, i) => (
        <Node
          name="insole"
          at={[(i % 2 ? 54 : -54) + ((i * 7) % 16), -36 + Math.floor(i / 2) * 12]}
          turn={((i * 13) % 24) - 12}
          picture={{ art: men.insole, name: 'insole' }}
        />
      ))}
    </Node>
    <Node name="bagGoods" at={onFriend(-112, 66)} hidden>
      {men.herThings.map((art, i) => (
        <Node name={`falling${i}`} at={[((i * 37) % 70) - 35, 0]} turn={i * 25 - 40} picture={{ art, name: `hers${i}` }} opacity={0} />
      ))}
    </Node>

    <Zone name="socksTouch" at={onFriend(0, 388)} size={[210, 88]} />
    <Zone name="shoesTouch" at={onFriend(0, 404)} size={[210, 100]} />
    <Zone name="pocketBestieTouch" at={onFriend(10, 92)} size={[110, 110]} />
    {men.trousers.map((pair, i) => (
      <Item
        name={`kuzi${i + 1}`}
        at={onFriend(0, 266)}
        picture={cloth(put(pair, { y: -266 }))}
        touch={[160, 170]}
        opacity={0}
        hidden={i > 0}
      />
    ))}
    <Item name="coat" at={onFriend(0, 90)} picture={cloth(men.looseJacket)} touch={[216, 204]} touchAt={[3, 11]} opacity={0} />
    <Zone name="bagTouch" at={onFriend(-116, 120)} size={[104, 170]} />
    <Item name="bag" at={onFriend(-112, 132)} picture={men.rucksack} touch={[110, 150]} opacity={0} hidden />
    <Item name="necklace" at={onFriend(14, 100)} picture={men.ironHeart} touch={[110, 130]} hidden />

    <Zone name="sunglassesTouch" at={onHeir(0, -94)} size={[180, 110]} />
    <Zone name="trousersTouch" at={onHeir(-24, 280)} size={[150, 180]} />
    <Zone name="heirShoesTouch" at={onHeir(0, 400)} size={[220, 88]} />
    <Zone name="pocketManTouch" at={onHeir(44, 232)} size={[100, 124]} />
    <Zone name="photoTouch" at={onHeir(52, 222)} size={[100, 120]} hidden />
    {men.suits.map(({ loose }, i) => (
      <Item name={suitNames[i]} at={onHeir(0, 90)} picture={{ art: loose, density: 1 }} touch={[180, 200]} opacity={0} hidden />
    ))}
    <Item name="doctor" at={onHeir(-56, 296)} picture={men.clingingDoctor} touch={[120, 210]} opacity={0} hidden />
    <Item
      name="overcoat"
      at={onHeir(0, 90)}
      picture={{ art: men.overcoat.loose, density: 1 }}
      touch={[240, 370]}
      touchAt={[0, -96]}
      opacity={0}
    />
    <Item
      name="gold"
      at={onHeir(0, 46)}
      picture={{ art: men.goldChain, name: 'chain' }}
      touch={[130, 120]}
      touchAt={[0, -14]}
      opacity={0}
    />
    <Item name="phone" at={onHeir(130, 226)} picture={{ art: men.phone, name: 'mobile' }} touch={[96, 120]} opacity={0} />
    <Zone name="phoneConnector" at={onHeir(40, -80)} size={[280, 250]} />

    <Speaker name="bestieSay" at={onFriend(-10, -176)} figure="friendsHead" leans="left" />
    <Speaker name="manSay" at={onHeir(10, -176)} figure={['coolHead', 'sweetHead']} leans="right" />
    <Speaker name="girlSay" at={spot(470, 356)} leans="right" widest={410} figure={['strainedHead', 'easedHead', 'gladHead']} />
    {/* Above her there is no room until she sits up. */}
    <Speaker name="girlSneezes" at={spot(370, 434)} hangs widest={410} figure="strainedHead" />
  </Level>
);
/**
 * Kept in a constant first, because both photos below need the same element.
 */
export default level;

/**
 * The scene as it starts: nothing is moved, hidden or shown for this one.
 */
export const cover = photo(level, { at: spot(375, 590), tall: 660 });

/**
 * What the two men have shed by the end. Naming a group is enough for its children, so kuziAll
 * stands for five pairs of trousers and rightManClothBody for the seven suit bodies. The raised
 * sleeves need an entry of their own, because the end photo shows armNode2, their parent; the
 * lowered sleeves vanish along with armNode1.
 */
const worn = [
  'kuziAll',
  '#r1-5',
  '#r1-9',
  'bagGoodsBestie',
  'coatBestie',
  'armNode1',
  'rightManClothBody',
  'rightManClothHandUp',
  '#r3-3',
  'goldMan',
  'phoneMan',
];
/**
 * The rescue as a still picture. The doctor's entry must come after the spread, so that his
 * shorter drift replaces the one used in play. The goat's move takes it from 375, 1312 to 78, 412,
 * and the chain, sunglasses and necklace shown here are its children, so they ride along without
 * moves of their own. Hiding girlSpine removes her strained and eased heads as well, which is why
 * neither is listed. For the men's heads one is hidden and its counterpart shown, since both sit
 * at the same place.
 */
export const end = photo(level, {
  at: spot(375, 394),
  tall: 688,
  moved: { ...atTheRescue, doctorBelow: [170, -260] },
  hide: [...worn, 'overcoatMan1', 'overcoatMan3', 'coolHead', 'sunglasses', 'girlSpine', 'friendsHead', 'chainEnd'],
  show: ['armNode2', 'sweetHead', 'girlNode', 'doctorBelow', 'helicopter', 'relievedHead', 'goldBelow', 'sunglassesBelow', 'necklaceBelow'],
});
