import { Figure, Item, Level, Node, photo, pops, rocks, Scissors, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow } from 'art';
import * as flat from './flat';
import * as flowers from './flowers';
import * as people from './people';

const wardrobe = spot(90, 724);
const bathroom = spot(286, 706);
const frontDoor = spot(628, 706);
const hook = spot(455, 412);
const sofa = spot(106, 946);
const [manX, manY] = [624, 1262];

// Pictures that several nodes show.
const queen = { art: people.queen, name: 'queen' };
const redFlower = { art: flowers.redFlower, name: 'redFlower' };
const hearts = { art: effect('hearts'), name: 'hearts' };

const blooms = flowers.blooms.map(({ name, x, y, art }, i) => (
  <Node name={name} at={[x, -y]} picture={art} components={[pops(), rocks(3, 0.8 + (i % 4) * 0.15)]} hidden />
));

const level = (
  <Level name="LevelRaver32_3223" place={flat.evening} counter="heart">
    <Node name="porch" at={frontDoor} picture={flat.porch} />
    <Node name="doorOpen" at={frontDoor} picture={flat.kickedDoor} hidden />
    <Node name="womanOut" at={frontDoor}>
      <Figure name="womanQiaomen" at={[0, 304]} rig={people.knocking} animation="animation" />
      <Node name="timen" at={[0, -12]} picture={people.kicking} components={[pops(0.15)]} hidden />
    </Node>
    <Node name="door" at={spot(628, 497)} picture={flat.door} />

    <Node name="bathroom" at={bathroom} picture={flat.bathroom} />
    <Item name="outFlower" at={spot(296, 436)} picture={flowers.blossom} components={[pops()]} hidden />
    <Node name="curtain1" at={bathroom} picture={flat.drawnCurtain} />
    <Node name="curtain2" at={bathroom} picture={flat.gatheredCurtain} hidden />
    <Zone name="curtainTouchNode" at={spot(290, 430)} size={[190, 190]} hidden />
    <Item name="huaban" at={spot(280, 590)} picture={flowers.bathPetals} touch={[150, 100]} hidden />
    <Node name="wcDoor" at={bathroom} picture={flat.bathroomDoor} />
    <Zone name="wcDoorTouchNode" at={spot(286, 498)} size={[200, 416]} />

    <Node name="cabinet" at={wardrobe} picture={flat.wardrobe} />
    <Zone name="cabinetTouchNode" at={spot(90, 545)} size={[150, 340]} />
    <Node name="cabinetOpen" at={wardrobe} picture={flat.openWardrobe} hidden>
      <Node name="xiaohua0" at={[0, 28]} picture={queen} components={[rocks(2, 0.8)]} />
    </Node>
    <Item name="xiaohuaDrag" at={spot(90, 696)} picture={queen} opacity={0} hidden />
    <Item name="penzai" at={spot(92, 306)} picture={flowers.potPlant} />

    <Item name="photoDrag" at={spot(452, 334)} picture={flowers.photo} />
    <Node name="coat" at={hook} picture={flat.coat} />
    <Node name="bud" at={hook} picture={flat.bud} />
    <Zone name="clothTouchNode" at={spot(455, 515)} size={[120, 210]} />
    <Node name="redFlower0" at={spot(470, 518)} picture={redFlower} components={[pops()]} hidden />
    <Item name="redFlowerDrag" at={spot(470, 518)} picture={redFlower} touch={[110, 110]} opacity={0} hidden />

    <Node name="sofa" at={sofa} picture={flat.sofa} />
    <Node name="sofaOpen" at={sofa} picture={flat.gash} hidden />
    <Node name="romance" at={spot(0, 0)} picture={scenery(flat.romance, 0.4)} opacity={0} hidden />

    <Node name="manShadow" at={spot(manX, manY)} picture={shadow(90)} />
    <Figure name="manSp" at={spot(manX, manY)} rig={people.man} animation="animation" />
    <Node name="womanIn" at={spot(112, 1220)} components={[pops()]} hidden>
      <Node name="womanAngry" picture={people.angry} />
      <Figure name="womanHappy" rig={people.delighted} animation="animation" hidden />
    </Node>
    <Node name="table" at={spot(160, 1188)} picture={flat.table} />
    <Node name="bouquet" at={spot(386, 1014)} picture={flowers.stems} components={[rocks(0.8, 1.5)]}>
      {blooms.slice(0, 3)}
      <Node name="paper" picture={flowers.paper} />
      {blooms.slice(3)}
      <Node name="fingers" at={[132, -22]} picture={people.fingers} />
      <Node name="lingdai2" at={[0, -150]} picture={flowers.bowEnds} components={[pops()]} hidden />
      <Node name="lingdai1" at={[0, -150]} picture={flowers.bow} components={[pops()]} hidden />
    </Node>

    <Item name="xiong" at={spot(66, 816)} picture={flowers.teddy} />
    <Item name="mianhua" at={spot(160, 826)} picture={flowers.cotton} touch={[96, 96]} components={[pops()]} hidden />
    <Node name="pan" at={spot(206, 1146)} picture={flat.pan} />
    <Node name="egg1" at={spot(206, 1124)} picture={flowers.egg} components={[rocks(7, 0.9)]} />
    <Zone name="eggClickNode" at={spot(206, 1130)} size={[120, 100]} />
    <Item name="egg2" at={spot(206, 1140)} picture={flowers.friedEgg} touch={[120, 100]} components={[pops()]} hidden />
    <Node name="phoneOnTable" at={spot(78, 1152)} picture={flat.phone} />
    <Zone name="phoneClickNode" at={spot(80, 1146)} size={[104, 100]} />
    <Node name="phoneAll" at={spot(80, 1180)} picture={flat.bigPhone} components={[pops()]} hidden />
    <Node name="zanting" at={spot(46, 1148)} picture={flat.paused} hidden />
    <Item
      name="phoneFlower"
      at={spot(80, 1070)}
      picture={flowers.sunflower}
      touch={[128, 200]}
      touchAt={[0, -11]}
      components={[pops()]}
      locked
      hidden
    />
    <Item name="faquan" at={spot(268, 1222)} picture={flowers.scrunchie} touch={[96, 90]} />
    <Scissors name="jiandao" at={spot(146, 1232)} size={[140, 88]} colour="#4C9BE8" />
    <Item name="tieDrag" at={spot(manX, manY - people.tieHeight)} picture={people.tie} touch={[100, 140]} touchAt={[0, -58]} opacity={0} />

    <Node name="hearts" at={spot(375, 640)} components={[pops()]} hidden>
      <Node name="left" at={[-250, -10]} picture={hearts} components={[rocks(8, 0.7)]} />
      <Node name="right" at={[180, -10]} picture={hearts} flip components={[rocks(8, 0.9)]} />
    </Node>

    <Zone name="flowerConnector" at={spot(386, 970)} size={[340, 500]} />
    <Zone name="sofaConnector" at={spot(120, 852)} size={[240, 190]} />
    <Node name="noEvent" size={[1100, 1734]} blocks />
    <Speaker name="womanSay" at={spot(560, 372)} leans="left" figure="womanQiaomen" />
    <Speaker name="manSay" at={spot(630, 744)} figure="manSp" leans="right" />
    <Speaker name="woman2Say" at={spot(120, 700)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 664), tall: 688, hide: ['xiong'], show: ['flower1', 'flower6', 'flower11'] });

const used = [
  'door',
  'womanOut',
  'wcDoor',
  'curtain1',
  'penzai',
  'photoDrag',
  'bud',
  'xiong',
  'egg1',
  'phoneOnTable',
  'faquan',
  'jiandao',
  'xiaohua0',
];
const opened = ['doorOpen', 'curtain2', 'cabinetOpen', 'sofaOpen'];
export const end = photo(level, {
  at: spot(375, 950),
  tall: 660,
  hide: [...used, 'womanAngry', 'manSp.lingdai0'],
  show: [...opened, ...flowers.blooms.map(({ name }) => name), 'lingdai1', 'lingdai2', 'romance', 'womanIn', 'womanHappy'],
  plays: { manSp: 'saved' },
});
