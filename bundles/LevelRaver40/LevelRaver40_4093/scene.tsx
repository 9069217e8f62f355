import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as bags from './bags';
import * as flat from './flat';
import * as people from './people';

const corner = spot(0, 0);
const threshold = spot(104, 592);
const table = spot(150, 800);
const sofa = spot(502, 630);
const television = spot(286, 622);
const lamp = spot(400, 236);
const herself = { at: spot(484, 946), size: [190, 440] } as const;
const smallSack = { art: bags.sack(40, 92), name: 'smallSack' };

const level = (
  <Level name="LevelRaver40_4093">
    <Node name="#m1" at={corner} picture={scenery(flat.fine, 0.8)} />
    <Node name="#m2" at={corner} picture={scenery(flat.shabby, 0.8)} hidden />

    <Node name="#m1-mt" at={spot(102, 586)} picture={flat.toilet} />
    <Figure name="wcSpine" at={spot(102, 586)} rig={bags.privy} animation="animation" components={[pops()]} hidden />
    <Node name="rail" at={threshold} picture={flat.rail} />
    <Node name="wcDoor_1" at={threshold}>
      <Node name="#csm" picture={flat.slidingDoor} />
      <Node name="#csm1" picture={flat.slidAside('#7FC4E0')} hidden />
    </Node>
    <Node name="wcDoor_2" at={threshold} hidden>
      <Node name="#csm2" picture={flat.baggedSlidingDoor} />
      <Node name="#csm3" picture={flat.slidAside(bags.plastic)} hidden />
    </Node>
    <Zone name="wcTouch" at={spot(104, 432)} size={[160, 330]} />

    <Node name="#a7-1" at={lamp} picture={flat.chandelier} components={[rocks(0.8, 1.2)]} />
    <Node name="#a7" at={lamp} picture={bags.lamp} hidden />
    <Node name="#a5" at={television} picture={flat.stand} />
    <Node name="#a6-dianshi" at={television} picture={flat.television} />
    <Node name="#a5-1" at={television} picture={bags.television} components={[pops()]} hidden />
    <Node name="#a4" at={sofa} picture={flat.sofa} />
    <Node name="#a4-1" at={sofa} picture={bags.sofa} components={[pops()]} hidden />
    <Node name="cabinet" at={spot(690, 636)} picture={flat.cabinet}>
      <Node name="bagNode" at={[0, 140]} picture={flat.handbag} />
      <Node name="baggedBag" at={[0, 140]} picture={smallSack} components={[pops()]} hidden />
      <Node name="cabinetOpenNode" picture={flat.drawerInside} hidden>
        <Node name="#fcz" at={[0, 84]} picture={flat.deeds} />
        <Node name="baggedDeeds" at={[0, 36]} picture={smallSack} components={[pops()]} hidden />
        <Node name="front" picture={flat.drawerFront} />
      </Node>
    </Node>
    <Zone name="cabinetTouch" at={spot(688, 566)} size={[120, 150]} />
    <Node name="baggedPhoto" at={spot(566, 450)} picture={bags.picture} components={[pops()]} hidden />
    <Item name="photo" at={spot(566, 400)} picture={flat.photo} />
    <Node name="#a8" at={table} picture={flat.table} />
    <Node name="#a8-1" at={table} picture={flat.feast} />
    <Node name="#a9" at={table} picture={bags.table} components={[pops()]} hidden />
    <Node name="#a9-1" at={table} picture={bags.bun} components={[pops()]} hidden />

    <Node name="#m4-qiang" at={spot(104, 1000)} picture={flat.frontWall} />
    <Node name="doormat" at={spot(294, 1222)} picture={flat.doormat} />
    <Node name="doorNode" at={spot(294, 1010)}>
      <Node name="doorway" at={[0, -180]} picture={flat.doorway} />
      <Node name="#a13-men2" at={[0, -180]} picture={flat.door} />
      <Node name="#a12-men1" at={[0, -180]} picture={bags.door} hidden />
    </Node>
    <Node name="#r1-zhuantou" at={spot(220, 1230)} picture={bags.rubble} components={[pops()]} hidden />
    <Node name="beacons" hidden>
      <Node name="red" at={spot(120, 720)} picture={{ art: flat.beacon('#FF4D6D'), density: 0.15 }} />
      <Node name="blue" at={spot(600, 720)} picture={{ art: flat.beacon('#4DB8FF'), density: 0.15 }} />
    </Node>
    <Node name="policeAll" at={spot(190, 1066)} picture={people.police} components={[pops()]} hidden />

    <Speaker name="girlAll" at={spot(484, 726)} size={herself.size} anchor={[0.5, 1]} zIndex={0} figure={['girlNode', 'girlSpine']}>
      <Node name="feet" at={[0, -438]} picture={shadow(76)}>
        <Figure name="girlNode" rig={people.rich} animation="idle" />
        <Figure name="girlSpine" rig={people.poor} animation="idle" hidden />
      </Node>
    </Speaker>
    <Speaker name="bestieAll" at={spot(664, 726)} zIndex={0} figure={['bestieNode_1', 'bestieNode_2']} hidden>
      <Node name="feet" at={[0, -434]} picture={shadow(76)} components={[pops()]}>
        <Figure name="bestieNode_1" rig={people.ready} animation="idle" />
        <Figure name="bestieNode_2" rig={people.phoning} animation="idle" hidden />
      </Node>
    </Speaker>
    <Speaker name="brotherAll" at={spot(128, 896)} zIndex={0} figure="brotherNode_1" widest={340}>
      <Figure name="brotherDoorSpine" at={[0, -308]} rig={people.son.banging} animation="animation" />
      <Figure name="brotherEyeSpine" at={[142, -324]} rig={people.son.scanning} animation="animation" hidden />
      <Figure name="brotherNode_1" at={[70, -380]} rig={people.son.grabbing} animation="idle" hidden />
      <Node name="brotherNode_2" at={[84, -430]} picture={people.son.caught} components={[breathes(1.03, 0.2)]} hidden />
    </Speaker>
    <Speaker name="mumAll" at={spot(40, 944)} zIndex={0} figure="mumNode_1" widest={380}>
      <Figure name="mumDoorSpine" at={[42, -372]} rig={people.mother.banging} animation="animation" />
      <Figure name="mumEyeSpine" at={[58, -352]} rig={people.mother.scanning} animation="animation" hidden />
      <Figure name="mumNode_1" at={[64, -342]} rig={people.mother.grabbing} animation="idle" hidden />
      <Node name="mumNode_2" at={[-70, -404]} picture={people.mother.caught} components={[breathes(1.03, 0.24)]} hidden />
    </Speaker>
    <Speaker name="sackAll" at={spot(484, 866)} zIndex={0} leans="left" hidden>
      <Node name="feet" at={[0, -298]} picture={shadow(100)}>
        <Node name="sack" picture={people.sack} components={[pops(), rocks(2, 0.3)]} />
        <Node name="peeping" picture={people.peeping} components={[pops()]} hidden />
      </Node>
    </Speaker>

    <Zone name="tableConnector" at={spot(150, 715)} size={[240, 180]} />
    <Zone name="girlConnector" {...herself} />
    <Zone name="girlConnector_2" {...herself} hidden />
    <Zone name="sofaConnector" at={spot(502, 560)} size={[260, 160]} />
    <Zone name="bagConnector" at={spot(694, 440)} size={[112, 116]} />
    <Zone name="cabinetConnector" at={spot(690, 570)} size={[120, 144]} hidden />
    <Zone name="tvConnector" at={spot(286, 520)} size={[172, 210]} />
    <Zone name="lampConnector" at={spot(400, 310)} size={[190, 180]} />
    <Zone name="photoConnector" at={spot(566, 400)} size={[136, 104]} />
    <Zone name="wcConnector" at={spot(104, 440)} size={[160, 320]} hidden />
    <Zone name="bgConnector" size={[1100, 1734]} />
    <Zone name="friend" at={spot(664, 946)} size={[140, 440]} />
    <Zone name="landing" at={spot(105, 1172)} size={[560, 724]} />
    {/* A bag on the door ends the level: its zone keeps clear of his fist and of her. */}
    <Zone name="doorConnector" at={spot(308, 1016)} size={[116, 344]} />
    <Stack name="moneyOneTouchNode" at={spot(610, 1238)} size={[170, 140]} piece={bags.flat} count={12} rise={3} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(340, 950), tall: 620 });

const owned = [
  '#m1',
  '#m1-mt',
  'wcDoor_1',
  '#a7-1',
  '#a5',
  '#a6-dianshi',
  '#a4',
  'bagNode',
  'photo',
  '#a8',
  '#a8-1',
  '#m4-qiang',
  'doorNode',
];
const bagged = ['#m2', 'wcSpine', '#a7', '#a5-1', '#a4-1', 'baggedBag', '#a9', '#a9-1', '#r1-zhuantou', 'sackAll', 'peeping'];
export const end = photo(level, {
  at: spot(375, 900),
  tall: 688,
  moved: { mumAll: [132, 137], brotherAll: [72, 109] },
  hide: [...owned, 'girlAll', 'sack', 'bestieNode_1', 'brotherDoorSpine', 'mumDoorSpine', 'moneyOneTouchNode'],
  show: [...bagged, 'beacons', 'policeAll', 'bestieAll', 'bestieNode_2', 'brotherNode_2', 'mumNode_2'],
});
