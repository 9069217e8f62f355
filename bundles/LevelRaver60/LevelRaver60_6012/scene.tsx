import { appears, Figure, Level, Node, photo, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { put, shadow } from 'art';
import * as door from './door';
import * as family from './family';
import * as home from './home';

const pane = spot(160, 424);
const threshold = spot(646, 862);
const granny = spot(104, 920);
const mum = spot(284, 970);
const dad = spot(456, 970);
const wrist = spot(456, 800);
const sofa = spot(120, 1120);
const table = spot(372, 1166);
const recycling = spot(110, 1266);
const boy = spot(636, 1270);

const phone = { art: home.phone, name: 'phone' };
const treasures = [
  { art: door.coin, name: 'coin' },
  { art: door.gem, name: 'gem' },
];
const underfoot = (name: string) => ({ art: shadow(80), name });

const level = (
  <Level name="LevelRaver60_6012" counter="search" front={<Node name="myClick" size={[1100, 1734]} blocks />}>
    <Node name="#bj" at={spot(0, 0)} picture={scenery(home.shack)} />
    <Node name="#bj1" at={spot(0, 0)} picture={scenery(home.mansion)} hidden />
    <Node name="#chuang1" at={spot(452, 410)} picture={home.sackHammock} />
    <Node name="#chuang" at={spot(452, 410)} picture={home.silkHammock} hidden />
    <Node name="#fj" at={spot(698, 366)} picture={home.garlic} />
    <Node name="#fj1" at={spot(698, 366)} picture={home.pearls} hidden />

    <Node name="#chuanghu1" at={pane} picture={home.windowFrame} />
    <Node name="#chuanghu1-2" at={pane} picture={home.lane} hidden>
      <Node name="#cw1" picture={home.cart} />
      <Node name="#lvche" picture={home.donkey} />
      <Node name="#cw2" picture={home.sportsCar} {...appears} />
    </Node>
    <Node name="#chuanghu1-3" at={pane} picture={home.openShutters} hidden />
    <Node name="#chuanghu1-1" at={pane} picture={home.shutters} components={[rocks(0.7, 0.5)]} />

    <Node name="leak" at={threshold} picture={{ art: door.leak, density: 0.5 }} />
    <Node name="#menkuang" at={threshold} picture={door.oldFrame} />
    <Node name="#men2" at={threshold} picture={door.oldDoor} />
    <Node name="#menkuang1" at={threshold} picture={door.goldFrame} hidden />
    <Node name="#men1" at={threshold} picture={door.goldDoor} hidden />
    <Node name="#men1-1" at={threshold} picture={{ art: door.butlers, density: 2 }} hidden />
    <Node name="carpet" at={threshold} picture={door.carpet} {...appears} />

    <Node name="#r2" at={granny} picture={family.poorGranny} />
    <Node name="nainai" at={granny} picture={family.massageChair} hidden>
      <Figure name="richGranny" rig={family.richGranny} animation="idle" />
    </Node>
    <Node name="#r3" at={mum} picture={underfoot('r3')}>
      <Figure name="poorMum" rig={family.poorMum} animation="idle" />
    </Node>
    <Node name="#r3-1" at={mum} picture={underfoot('r3-1')} {...appears}>
      <Figure name="richMum" rig={family.richMum} animation="idle" />
    </Node>
    <Node name="#r4-2" at={dad} picture={underfoot('r4-2')}>
      <Figure name="poorDad" rig={family.poorDad} animation="idle" />
    </Node>
    <Node name="suit" at={dad} picture={shadow(80)} hidden>
      <Figure name="richDad" rig={family.richDad} animation="idle" />
    </Node>
    <Node name="#r4-3" at={wrist} picture={family.sleeveDown} hidden>
      <Zone name="sleeve" at={[10, 10]} size={[200, 130]} />
    </Node>
    <Node name="#r4-1" at={wrist} picture={family.sleeveUp} hidden>
      <Node name="#r4-1-2" picture={family.biroWatch} />
      <Node name="#r4-1-1" picture={family.diamondWatch} {...appears} />
      <Zone name="connector7" at={[10, 0]} size={[180, 170]} />
    </Node>

    <Node name="#shafa" at={sofa} picture={shadow(116) + home.hayBale} />
    <Node name="#shafa1" at={sofa} picture={home.velvetSofa} hidden />
    <Node name="shu" at={spot(80, 1004)} turn={8} picture={home.book('#4C7FC4')} />
    <Node name="shu2" at={spot(160, 1004)} turn={-10} picture={home.book('#C4574C')} />
    <Node name="shouji1" at={spot(80, 1008)} turn={8} picture={phone} {...appears} />
    <Node name="shouji2" at={spot(160, 1008)} turn={-10} picture={phone} {...appears} />
    <Node name="#zhuo" at={table} picture={shadow(104) + home.bunTable} />
    <Node name="#zhuo1" at={table} picture={shadow(104) + home.feast} {...appears} />
    <Node name="#pz" at={recycling} picture={shadow(80) + home.bottles} />
    <Node name="#jinzhuan" at={recycling} picture={shadow(80) + home.ingots} {...appears} />

    <Node name="r1" at={boy}>
      <Figure name="doubter" rig={family.doubter} animation="idle" />
      <Node name="#wenhao" at={[-96, 330]} picture={family.question} />
      {/* Beside him: above him is the door that he talks about. */}
      <Speaker name="#r1" at={[-128, 266]} picture={put(shadow(70), { x: 128, y: 266 })} figure="doubter" leans="left" widest={330} />
    </Node>
    <Node name="r1-1" at={boy} picture={shadow(70)} hidden>
      <Node name="#r1-2" picture={family.cape} />
      <Figure name="heir" rig={family.heir} animation="cheer" />
      <Speaker name="#r1-3" at={[0, 350]} picture={family.tear} widest={330} />
    </Node>
    <Node name="riches" at={spot(0, 0)} hidden>
      {Array.from({ length: 14 }, (_, i) => (
        <Node name="treasure" at={[i * 54 + 24, 250]} turn={i * 40} picture={treasures[i % 3 ? 0 : 1]} />
      ))}
    </Node>
    <Stack name="fdj" at={spot(372, 1226)} piece={home.magnifier} count={10} rise={3} />

    <Zone name="connector1" at={spot(120, 1020)} size={[210, 160]} />
    <Zone name="connector2" at={pane} size={[276, 236]} hidden />
    <Zone name="connector3" at={spot(104, 775)} size={[196, 310]} />
    <Zone name="connector4" at={spot(460, 750)} size={[184, 450]} />
    <Zone name="connector5" at={spot(284, 750)} size={[168, 450]} />
    <Zone name="connector6" at={spot(525, 330)} size={[450, 250]}>
      <Zone name="wallOnTheLeft" at={[-375, 80]} size={[300, 100]} />
      <Zone name="floorBeforeTheDoor" at={[20, -800]} size={[120, 320]} />
      <Zone name="floorInFront" at={[-225, -925]} size={[180, 160]} />
    </Zone>
    <Zone name="connector8" at={spot(110, 1214)} size={[200, 160]} />
    <Zone name="connector9" at={spot(372, 1070)} size={[220, 190]} />
    <Zone name="connector10" at={spot(654, 664)} size={[170, 396]} />
    <Zone name="himself" at={spot(660, 1100)} size={[170, 340]} />
    <Speaker name="wowen" at={spot(330, 520)} leans="right" widest={340} figure={['poorMum', 'richMum']} />
    <Speaker name="#r4" at={spot(456, 530)} picture={family.flies} figure="poorDad" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 810), tall: 680, moved: { r1: [110, 130] } });

const poor = ['#bj', '#chuang1', '#fj', '#chuanghu1-1', '#cw1', '#lvche', '#menkuang', '#men2', '#r2', '#r3', '#r4', '#r4-2', '#r4-1-2'];
const onTheFloor = ['#shafa', 'shu', 'shu2', '#zhuo', '#pz', 'r1', 'fdj'];
const rich = ['#bj1', '#chuang', '#fj1', '#chuanghu1-2', '#chuanghu1-3', '#cw2', '#menkuang1', '#men1-1', 'carpet', 'nainai', '#r3-1'];
export const end = photo(level, {
  at: spot(375, 750),
  tall: 688,
  hide: [...poor, ...onTheFloor, '#r1-3'],
  show: [...rich, 'suit', '#r4-1', '#r4-1-1', '#shafa1', 'shouji1', 'shouji2', '#zhuo1', '#jinzhuan', 'r1-1'],
  moved: { 'r1-1': [150, 160], '#zhuo1': [0, 40] },
});
