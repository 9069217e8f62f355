import { Choice, Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { effect, icon, ink, swatch, thing } from 'art';
import * as people from './people';
import * as station from './station';

const four = [0, 1, 2, 3];
const claimant = spot(250, 1080);
const cabinet = spot(646, 400);

const baton = { art: station.baton, name: 'baton' };
const anger = { art: effect('anger', { scale: 0.6 }), name: 'anger' };
const card = { art: thing('identityCard', { size: 130, turn: -8 }), name: 'card' };
const dimmed = {
  edges: 'fill',
  picture: { art: swatch('#1B0D2A', 0.6), name: 'dim' },
} as const;

const papers = (
  <Node name="outClickNode" {...dimmed} hidden>
    <Node name="sfzBg" at={spot(375, 470)} picture={station.identityCard} components={[pops()]}>
      {four.map((i) => (
        <Node name={`sfzInfo${i + 1}`} hidden>
          <Node name="portrait" at={[-172, -10]} picture={{ art: people.portraits[i], name: `portrait${i}` }} />
          <Words
            name="job"
            say={`level3177.txt${2 * i + 1}`}
            at={[100, 30]}
            size={[330, 110]}
            fontSize={46}
            colour={ink}
            outline={undefined}
          />
        </Node>
      ))}
    </Node>
    <Node name="informationBg" at={spot(375, 810)} picture={station.record} components={[pops()]}>
      {four.map((i) => (
        <Words name={`information${i + 1}`} say={`level3177.txt${2 * i + 2}`} at={[50, 0]} size={[430, 240]} fontSize={42} hidden />
      ))}
    </Node>
    <Node name="sfzOne" at={spot(375, 1080)} picture={icon('hand')} components={[rocks(10, 0.4)]} />
  </Node>
);
const closeUp = (
  <Node name="zhongOutClickNode" {...dimmed} hidden>
    <Node name="#zhong" picture={people.watchFace} components={[pops()]} hidden />
  </Node>
);

const level = (
  <Level name="LevelRaver31_3177" place={station.station} front={[papers, closeUp]}>
    <Node name="door" at={spot(180, 740)} picture={station.door} />
    {people.mugshots.map((art, i) => (
      <Node
        name={`mugshot${i + 1}`}
        at={spot(342 + i * 88, 300)}
        turn={4 - i * 4}
        scale={0.88}
        picture={art}
        components={[pops()]}
        hidden
      />
    ))}
    {['#xh01', '#xh2', '#xh3', '#xh4'].map((name, i) => (
      <Node name={name} at={spot(432 + i * 88, 758)} picture={people.waitingChild(i)} />
    ))}
    <Node name="cabinet" at={cabinet} picture={station.cabinet} />
    <Zone name="cabinetClickNode" at={cabinet} size={[150, 200]} />
    <Node name="cabinetOpen" at={cabinet} picture={station.openCabinet} hidden />
    <Node name="jingGun0" at={cabinet} picture={baton} hidden />

    <Node
      name="confetti"
      at={spot(250, 480)}
      picture={{ art: effect('confetti', { scale: 2 }), density: 0.8 }}
      components={[pops()]}
      hidden
    />
    <Node name="jingcha" at={spot(110, 1050)} opacity={0}>
      <Figure name="jcAngry" rig={people.sternChief} animation="idle" />
      <Figure name="jcSmell" rig={people.gladChief} animation="idle" hidden />
    </Node>
    {four.map((i) => (
      <Figure name={`child${i + 1}`} at={spot(450, 1074)} rig={people.child(i)} animation="idle" hidden />
    ))}
    <Node name="mother" at={claimant} hidden>
      <Figure name="motherSp" rig={people.mother} animation="idle" />
      <Node name="shengqi" at={[110, 520]} picture={anger} hidden />
    </Node>
    <Node name="grandpa" at={claimant} hidden>
      <Figure name="grandpaSp" rig={people.grandpa} animation="idle" />
      <Node name="grandpaSQ" at={[110, 520]} picture={anger} hidden />
    </Node>
    <Node name="woman" at={claimant} hidden>
      <Node name="body" picture={people.kidnapper.body} />
      <Node name="#shus" picture={people.kidnapper.emptyHand} />
      <Figure name="womanSweet" rig={people.kidnapper.sweet} animation="idle" />
      <Figure name="womanFierce" rig={people.kidnapper.fierce} animation="idle" hidden />
      <Node name="#liuh" picture={people.kidnapper.fringe} />
      <Node name="#dao3" picture={people.kidnapper.knifeLow} hidden />
      <Node name="#dao4" picture={people.kidnapper.knifeHigh} hidden />
      <Node name="#dao2" picture={people.kidnapper.raisedArm} hidden />
      <Node name="dianji" picture={{ art: people.kidnapper.zapped, density: 1.1 }} hidden />
    </Node>
    <Node name="baba" at={claimant} hidden>
      <Figure name="babaSp" rig={people.father} animation="idle" />
      <Node name="people4Angry" at={[110, 520]} picture={anger} hidden />
    </Node>
    <Zone name="womanConnector" at={spot(250, 790)} size={[300, 540]} hidden />
    <Zone name="child2ClickNode" at={spot(450, 900)} size={[170, 290]} hidden />
    <Zone name="hairTouchNode" at={spot(250, 620)} size={[210, 150]} hidden />
    <Zone name="zhongClickNode" at={spot(295, 850)} size={[150, 140]} hidden />

    <Node name="desk" at={spot(0, 0)} picture={scenery(station.desk, 0.6)} />
    <Node name="computer" at={spot(632, 1130)} picture={station.computer} />
    <Node name="computerOff" at={spot(632, 1130)} picture={station.darkScreen} />
    <Zone name="computerClickNode" at={spot(632, 1025)} size={[204, 210]} hidden />
    <Reach name="cards" at={spot(200, 1104)} touch={[150, 100]}>
      {four.map((i) => (
        <Node name={`sfz0${i + 1}`} picture={card} hidden />
      ))}
    </Reach>
    <Node name="wawaTouchNode" at={spot(430, 1076)} picture={thing('teddy', { size: 110 })} hidden />
    <Node name="allBtn" at={spot(375, 1224)} components={[pops()]} hidden>
      <Choice name="btn01" say="level3177.txt9" tone="green" at={[-165, 0]} size={[300, 104]} />
      <Choice name="btn02" say="level3177.txt10" at={[165, 0]} size={[300, 104]} />
    </Node>
    <Item name="jingGun" at={cabinet} picture={baton} touch={[140, 200]} opacity={0} hidden />
    <Node name="#zhuahen" at={spot(280, 640)} picture={{ art: station.slashes, density: 0.6 }} scale={0} />

    <Speaker
      name="peopleSay"
      at={spot(250, 520)}
      widest={460}
      figure={['motherSp', 'grandpaSp', 'womanSweet', 'womanFierce', 'babaSp', 'jcAngry', 'jcSmell']}
    />
    <Speaker name="child2Say" at={spot(450, 930)} figure="child2" hangs />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 760), tall: 560, show: ['mother', 'child1'], hide: ['#xh01'] });
export const end = photo(level, {
  at: spot(375, 570),
  tall: 680,
  show: ['jingcha', 'jcSmell', 'mugshot1', 'mugshot2', 'mugshot3'],
  hide: ['jcAngry', '#xh4'],
  moved: { jingcha: [100, 0] },
});
