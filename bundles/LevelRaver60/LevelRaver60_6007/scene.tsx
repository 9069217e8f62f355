import { Figure, Item, Label, Level, Node, Pill, photo, pops, Reach, rocks, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as grime from 'art/places/grime';
import * as chores from 'art/things/chores';
import * as flat from './flat';
import * as people from './people';
import * as things from './things';

const home = spot(276, 1170);
const sink = spot(134, 900);
const threshold = spot(356, 880);
const pane = spot(596, 500);
const sofa = spot(590, 990);
const bin = spot(86, 1150);

// Pictures that several nodes show.
const door = { art: flat.door, name: 'men1' };
const gleam = { art: flat.gleam, name: 'gleam' };

const number = { fontSize: 32, colour: '#ffffff', bold: true };
const counter = (
  <Node name="cleanliness" size={[170, 104]} edges={{ left: 262, top: 118 }}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={182} mark="star" />}>
      <Label name="weightLabel" at={[18, 0]} anchor={[1, 0.5]} text="0" {...number} />
      <Label name="ofAll" at={[18, 0]} anchor={[0, 0.5]} text="/8" {...number} />
      <Words name="caption" say="common.clean" at={[24, 38]} size={[150, 28]} />
    </Node>
  </Node>
);

const level = (
  <Level name="LevelRaver60_6007" place={flat.room} front={counter}>
    <Node name="dustyWall" at={spot(0, 0)} picture={scenery(grime.dustyWall, 0.7)} />
    <Node name="#db1" at={spot(0, 0)} picture={scenery(grime.dirtyFloor, 0.7)} />
    <Node name="floor" at={spot(0, 0)} picture={scenery(flat.polish, 0.5)} hidden />
    <Node name="gloom" at={spot(0, 0)} picture={scenery(flat.gloom, 0.1)} />
    <Node name="sunlight" at={spot(0, 0)} picture={scenery(flat.sunlight, 0.25)} hidden />

    <Node name="lamp" at={spot(384, 300)} picture={flat.lamp} />
    <Node name="#chuangh3" at={pane} picture={flat.dirtyWindow} />
    <Node name="#chuangh1" at={pane} picture={flat.cleanWindow} hidden />
    <Node name="#chuangh2" at={spot(616, 468)} picture={flat.sun} components={[pops(), rocks(8, 0.8)]} hidden />
    <Node name="#pmo1" at={pane} picture={flat.windowFoam} components={[pops()]} hidden />

    <Node name="rail" at={spot(316, 464)} picture={flat.rail} />
    <Node name="#men2" at={threshold} picture={flat.doorway} hidden>
      <Node name="slidAside" at={[-132, 0]} picture={door} />
    </Node>
    <Node name="#men1" at={threshold} picture={door} />
    <Zone name="door" at={spot(356, 670)} size={[150, 420]} />

    <Reach name="#sst" at={sink} picture={flat.sink} touch={[268, 500]} touchAt={[0, 250]} />
    <Item name="#wan1" at={sink} picture={flat.dirtyDishes} components={[rocks(0.8, 1.1)]} />
    <Node name="#wan2" at={sink} picture={flat.cleanDishes} hidden />
    <Node name="#pmo2" at={sink} picture={flat.sinkFoam} hidden />

    <Node name="#shaf2" at={sofa} picture={flat.sofa('#8F7F78') + flat.stains} />
    <Node name="#shaf1" at={sofa} picture={flat.sofa('#FF7FA5')} hidden />
    <Node name="#zc1" at={spot(610, 1004)} picture={shadow(70)}>
      <Figure name="dustHeap" rig={people.dustHeap} animation="animation" />
      <Figure name="owner" rig={people.found} animation="animation" hidden />
    </Node>
    <Figure name="gj" at={spot(580, 1030)} rig={people.scolding} animation="animation" flip hidden />
    <Node name="gzAngle" at={spot(680, 640)} picture={people.anger} components={[pops(), rocks(10, 0.15)]} hidden />

    <Reach name="dustbin" at={bin} picture={chores.binMouth} touch={[160, 200]} touchAt={[0, 90]}>
      {chores.binned.map((art, i) => (
        <Node name={`#ljt${i + 3}`} picture={art} hidden />
      ))}
      <Node name="binFront" picture={chores.binFront} />
    </Reach>
    <Item name="rubbish3" at={spot(666, 1056)} picture={chores.rubbish[2]} touch={[120, 96]} />
    <Node name="table" at={spot(616, 1236)} picture={things.table} />
    <Reach name="#pzi" at={spot(616, 1146)} picture={things.plate} touch={[236, 170]} />
    <Node name="fruits" at={spot(616, 1146)}>
      {[1, 0, 2].map((i) => (
        <Node name={`#sg${i + 1}`} picture={things.served[i]} components={[pops()]} hidden />
      ))}
    </Node>
    <Node name="#zl" at={spot(470, 1076)} picture={shadow(60)}>
      <Figure name="lodger" rig={things.cockroach} animation="animation" flip />
    </Node>
    <Node name="evicted" at={spot(470, 1076)} picture={things.evicted} components={[rocks(4, 0.12)]} hidden />

    <Item name="woman" at={home} size={[220, 430]} anchor={[0.5, 0]}>
      <Node name="shadow" picture={shadow(110)} />
      <Figure name="master" rig={people.maid} animation="idle" without={['buc']} />
    </Item>
    <Node name="woman2" at={home} hidden>
      <Figure name="ashamed" rig={people.ashamed} animation="animation" />
      <Node name="sweat" at={[-110, 380]} picture={people.sweat} />
    </Node>

    <Node name="pegs" at={spot(68, 344)} picture={flat.pegs} />
    <Item name="weiqun" at={spot(68, 440)} scale={0.76} picture={chores.hungApron} />
    <Item name="cloth" at={spot(66, 822)} picture={things.cloth} />
    <Item name="cleanwindowstool" at={spot(490, 570)} picture={things.glassSpray} touch={[100, 130]} />
    <Item name="jmcleantool" at={spot(480, 790)} turn={14} picture={chores.duster} touch={[130, 150]} />
    <Item name="killbug" at={spot(698, 568)} picture={chores.bugSpray} touch={[96, 140]} />
    <Item name="tuoba" at={spot(384, 650)} turn={-6} picture={chores.mop} touch={[110, 330]} touchAt={[0, -10]} hidden />
    <Item name="fruit1" at={spot(610, 702)} picture={things.fruit[0]} touch={[100, 100]} />
    <Item name="fruit2" at={spot(276, 424)} picture={things.fruit[1]} touch={[110, 100]} />
    <Item name="fruit3" at={spot(424, 410)} picture={things.fruit[2]} touch={[100, 100]} />
    <Item name="rubbish1" at={spot(452, 1226)} picture={chores.rubbish[0]} />
    <Item name="rubbish2" at={spot(214, 1240)} picture={chores.rubbish[1]} />

    {/* The places of her moves are counted from here. */}
    <Node name="moves" at={spot(345, 817)}>
      <Figure name="qjj" at={[60, -155]} rig={people.spraying} animation="animation" hidden />
      <Node name="cch" at={[190, -135]} size={[260, 660]} anchor={[0.5, 0]} hidden>
        <Figure name="wiping" rig={people.wiping} animation="animation" />
      </Node>
      <Node name="xw" at={[-150, -115]} size={[260, 430]} anchor={[0.5, 0]} hidden>
        <Figure name="washing" rig={people.washing} animation="animation" />
      </Node>
      <Figure name="jmdz" at={[-52, -266]} rig={people.dusting} animation="animation" hidden />
      <Node name="scj" at={[-110, -330]} size={[260, 430]} anchor={[0.5, 0]} hidden>
        <Figure name="gassing" rig={people.gassing} animation="animation" />
      </Node>
      <Figure name="td" at={[40, -400]} rig={people.mopping} animation="animation" flip hidden />
    </Node>
    <Node name="ch" hidden>
      <Figure name="reflection" at={spot(310, 1190)} scale={[1, -0.5]} opacity={60} rig={people.victorious} animation="animation" />
      <Figure name="crane" at={spot(310, 1190)} rig={people.victorious} animation="animation" />
      {[spot(110, 420), spot(470, 370), spot(150, 1240), spot(470, 1230), spot(690, 1060)].map((at, i) => (
        <Node name="gleam" at={at} picture={gleam} components={[pops(), rocks(9, 0.6 + i / 10)]} />
      ))}
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 860), tall: 640 });

const dirt = ['dustyWall', '#db1', 'gloom', '#wan1', '#shaf2', 'dustHeap', '#zl', 'rubbish1', 'rubbish2', 'rubbish3'];
const used = ['woman', 'weiqun', 'cloth', 'cleanwindowstool', 'jmcleantool', 'killbug', 'fruit1', 'fruit2', 'fruit3'];
const clean = ['floor', 'sunlight', '#chuangh1', '#chuangh2', '#wan2', '#shaf1', 'owner', 'ch'];
export const end = photo(level, {
  at: spot(375, 870),
  tall: 688,
  hide: [...dirt, ...used],
  show: [...clean, '#ljt3', '#ljt4', '#ljt5', '#sg1', '#sg2', '#sg3'],
  plays: { owner: 'cheer' },
});
