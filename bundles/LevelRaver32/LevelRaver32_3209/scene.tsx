import { breathes, Figure, Level, Node, photo, placeSize, pops, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as people from './people';
import * as things from './things';
import * as wagon from './wagon';

const corner = spot(0, 0);
const porch = spot(88, 1130);
const bunk = spot(590, 486);
const window = spot(654, 644);
const table = spot(664, 1182);
const mouth = { at: spot(472, 888), size: [150, 96] } as const;
const stoveDoor = { at: spot(660, 900), size: [160, 140] } as const;

const level = (
  <Level name="LevelRaver32_3209" place={wagon.graveyard} clock={false}>
    <Node name="wall1" at={corner} picture={wagon.posters} />
    <Node name="wall2" at={corner} picture={{ art: wagon.dungeon, density: 1 }} hidden />
    <Node name="land2" at={corner} picture={{ art: wagon.crypt, density: 1 }} hidden />

    <Node name="bunk" at={bunk} picture={things.bunk} />
    <Node name="bed1" at={bunk} picture={things.bed} />
    <Node name="bed2" at={bunk} picture={things.coffin} components={[pops()]} hidden />
    <Node name="window1" at={window} picture={things.window} />
    <Node name="window2" at={window} picture={things.hauntedWindow} components={[pops()]} hidden />
    <Node name="deng1" at={spot(356, 256)} picture={things.lamp} components={[rocks(3, 1.2)]} />
    <Node name="deng2" at={spot(356, 256)} picture={things.lantern} components={[pops(), rocks(7, 0.9)]} hidden />

    <Node name="stove" at={spot(668, 984)} picture={things.stove}>
      <Node name="fire1" at={[0, 46]} picture={things.fire} components={[breathes(1.12, 0.2)]} />
      <Node name="closeKuang" at={[0, 83]} picture={{ art: things.hatch, name: 'hatch' }} />
      <Node name="openKuang" at={[-92, 83]} picture={{ art: things.hatch, name: 'hatch' }} hidden />
      <Node name="fire2" at={[0, 44]} components={[pops()]} hidden>
        <Node name="wisps" picture={things.ghostFire} components={[breathes(1.1, 0.3)]} />
      </Node>
    </Node>

    <Node name="doorway" at={corner} picture={wagon.doorway} />
    <Node name="doorOpen" at={corner} picture={wagon.openDoor} hidden />
    <Node name="#zz" at={corner} picture={{ art: wagon.doorLight, density: 0.4 }} hidden />
    <Node name="door" at={corner}>
      <Node name="door1" picture={wagon.door} />
      <Node name="door2" picture={wagon.hauntedDoor} hidden />
    </Node>
    <Node name="saoba1" at={spot(340, 972)} turn={2} picture={things.broom} />
    <Node name="saoba2" at={spot(340, 972)} picture={things.scythe} components={[pops()]} hidden />
    <Node name="roof" at={corner} picture={{ art: wagon.roof, density: 1 }} />
    <Node name="chassis" at={corner} picture={wagon.chassis} />

    <Node name="table1" at={table} picture={things.table} />
    <Node name="table2" at={table} picture={things.altar} components={[pops()]} hidden />
    <Node name="book1" at={spot(664, 1080)} picture={things.book} />
    <Node name="book2" at={spot(664, 1072)} picture={things.doomBook} components={[pops(), rocks(5, 0.5)]} hidden />

    <Node name="clerk" at={spot(84, 676)} picture={people.checking} components={[rocks(3, 1.3)]} />
    <Figure name="hwcSp" at={porch} rig={people.knocking} animation="animation" />
    <Figure name="leftWuchang" at={porch} rig={people.entering} animation="animation" hidden />

    <Node name="#js" at={corner} picture={scenery(wagon.party, 0.3)} hidden>
      <Node name="gladClerk" at={[150, -790]} picture={people.cheering} components={[rocks(7, 0.4)]} />
      <Figure name="admirer" at={[256, -1160]} rig={people.admiring} animation="animation" />
      <Node name="spook" at={[70, -1000]} picture={things.spooks[0]} components={[rocks(10, 0.35)]} />
      <Node name="smallSpook" at={[100, -1150]} picture={things.spooks[1]} components={[rocks(12, 0.45)]} />
    </Node>

    <Node name="girl" at={spot(472, 1156)} picture={shadow(90)}>
      <Node name="breath" components={[breathes(1.015, 0.8)]}>
        <Figure name="woman1" rig={people.body} animation="idle" />
        <Node name="woman2" hidden>
          <Figure name="ghostBody" rig={people.ghostBody} animation="idle" />
        </Node>
        <Figure name="rosyFace" rig={people.rosyFace} animation="idle" />
        <Figure name="womanFace" rig={people.ghostFace} animation="idle" hidden />
        <Node name="hair1" picture={people.hair} />
        <Node name="hair2" picture={people.lankHair} hidden />
        <Node name="zuiOpen" picture={people.openMouth} hidden />
        <Node name="shetou" picture={people.tongue} hidden />
        <Node name="tallHat" picture={people.herHat} hidden />
      </Node>
    </Node>

    <Zone name="womanConnector" at={spot(472, 1050)} size={[200, 230]} />
    <Zone name="womanMouthConnector" {...mouth} hidden />
    <Zone name="saobaConnector" at={spot(346, 826)} size={[92, 310]} />
    <Zone name="bookConnector" at={spot(664, 1086)} size={[170, 190]} />
    <Zone name="womanFaceConnector" at={spot(472, 822)} size={[200, 228]} />
    <Zone name="windowConnector" at={window} size={[180, 190]} />
    <Zone name="dengConnector" at={spot(356, 356)} size={[140, 170]} />
    <Zone name="bedConnector" at={spot(590, 426)} size={[310, 170]} />
    <Zone name="fireConnector" {...stoveDoor} hidden />
    <Zone name="doorConnector" at={spot(232, 880)} size={[116, 540]} />
    <Zone name="wallConnector" at={spot(465, 470)} size={[570, 450]} />
    <Zone name="womanMouthTouchNode" {...mouth} />
    <Zone name="kuangTouchNode" {...stoveDoor} />
    <Zone name="teapot" at={spot(656, 776)} size={[110, 90]} />
    <Zone name="bailiffs" at={spot(80, 700)} size={[150, 780]} />

    <Node name="#1" at={corner} picture={scenery(wagon.caught, 0.1)} hidden>
      <Node name="lead" at={[350, -890]} picture={people.lead} />
      <Figure name="captor" at={[170, -1120]} rig={people.gloating} animation="animation" />
      <Figure name="captive" at={[560, -1120]} rig={people.arrested} animation="animation" />
    </Node>
    <Stack name="moneyOneTouchNode" at={spot(150, 1216)} size={[170, 150]} piece={things.sticker} count={11} rise={4} />
    <Node name="#b" size={placeSize} picture={wagon.flash} opacity={0} />
    <Speaker name="womanSay" at={spot(472, 704)} leans="left" figure={['rosyFace', 'womanFace']} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(350, 900), tall: 540, hide: ['moneyOneTouchNode'] });

const changed = ['wall', 'bed', 'window', 'deng', 'fire', 'saoba', 'table', 'book', 'woman', 'hair'];
export const end = photo(level, {
  at: spot(375, 846),
  tall: 688,
  hide: [
    ...changed.map((name) => `${name}1`),
    'door1',
    'closeKuang',
    'rosyFace',
    'hwcSp',
    'clerk',
    'bunk',
    'moneyOneTouchNode',
    'womanFace.mouth',
  ],
  show: [...changed.map((name) => `${name}2`), 'land2', 'openKuang', 'doorOpen', '#zz', '#js', 'womanFace', 'shetou', 'tallHat'],
  plays: { ghostBody: 'dance', womanFace: 'cheer' },
  moved: { bed2: [-600, -640], deng2: [-50, -220], gladClerk: [-40, -70], spook: [-150, 200], smallSpook: [-190, 170] },
  scaled: { bed2: [0.9, 0.9] },
});
