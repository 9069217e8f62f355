/*
 * Builds the level as one tree of named nodes and takes two photos of it, the cover and the end.
 * Most of what can happen is already in the tree but hidden or transparent, so playing is a matter
 * of showing, hiding and moving nodes by name. Things that replace each other, such as the
 * claimants or the closed and open cabinet, share a spot. The names are the link to the rest of
 * the game: the solution taps and drags by them, and the speech bubbles and photos look nodes up
 * by them.
 */
import {
  appears,
  breathes,
  Choice,
  Figure,
  Item,
  Level,
  Node,
  named,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, icon, ink, swatch, thing } from 'art';
import * as people from './people';
import * as station from './station';

/**
 * Indexes count from 0 while node names count from 1, so index 2 gives sfzInfo3, child3 and sfz03.
 */
const four = [0, 1, 2, 3];
/**
 * The four claimants stand here in turn. The touch zones on the mole, beard, hair and watch are
 * placed separately in scene coordinates, so they have to be moved by hand if this changes.
 */
const claimant = spot(236, 1090);
/**
 * Used for the first three claimants. The father is left at his natural size, and his watch zone
 * is measured for that.
 */
const large = 1.14;
/**
 * The closed cabinet, its touch zone, the open one and both batons share this point, so one can
 * take the other's place without a shift.
 */
const cabinet = spot(674, 836);
/**
 * In reading order: upper left, upper right, lower left, lower right. The heights 568 and 742
 * repeat two shelf boards in station.tsx, and the x values are the middles between its uprights
 * (476 to 610 gives 543), so the two files must change together.
 */
const cubbies = [spot(544, 568), spot(678, 568), spot(544, 742), spot(678, 742)];

const baton = { art: station.baton, name: 'baton' };
const anger = { art: effect('anger', { scale: 0.6 }), name: 'anger' };
const card = { art: thing('identityCard', { size: 130, turn: -8 }), name: 'card' };
/**
 * One picture for two nodes: the close-up at full size and the clock on the tower at 0.42.
 */
const watch = named('watch', people.watchFace, 1.2);
/**
 * Shared by both overlays. The negative edges push the dark sheet past the borders of its parent,
 * by 200 at the sides and 500 above and below.
 */
const dimmed = {
  // Its stretched ends are soft.
  edges: { left: -200, right: -200, top: -500, bottom: -500 },
  picture: { art: swatch('#1B0D2A', 0.5), name: 'dim' },
} as const;

/**
 * The texts go in pairs, the job on an odd key and the record on the even key after it: index 2
 * reads 5 and 6, index 3 reads 7 and 8, and the two buttons carry on with 9 and 10. A fifth person
 * would therefore collide with the buttons. The sheet is hidden, and so are the four entries on
 * both cards, so showing the sheet alone gives blank cards.
 */
const papers = (
  <Node name="outClickNode" {...dimmed} hidden>
    <Node name="sfzBg" at={spot(375, 836)} picture={{ art: station.identityCard, density: 1 }} components={[pops()]}>
      {four.map((i) => (
        <Node name={`sfzInfo${i + 1}`} hidden>
          <Node name="portrait" at={[-172, -10]} picture={{ art: people.portraits[i], name: `portrait${i}`, density: 1.1 }} />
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
    <Node name="informationBg" at={spot(375, 1136)} picture={{ art: station.record, density: 1 }} components={[pops()]}>
      {four.map((i) => (
        <Words name={`information${i + 1}`} say={`level3177.txt${2 * i + 2}`} at={[50, 0]} size={[430, 240]} fontSize={42} hidden />
      ))}
    </Node>
    <Node name="sfzOne" at={spot(668, 1272)} picture={icon('hand')} components={[rocks(10, 0.4)]} />
  </Node>
);
/**
 * Hidden twice, the sheet and the watch on it, so both have to be shown before the watch can be
 * seen.
 */
const closeUp = (
  <Node name="zhongOutClickNode" {...dimmed} hidden>
    <Node name="#zhong" picture={watch} components={[pops()]} hidden />
  </Node>
);

/**
 * The overlays are passed as front and not as children, to lie over the rest. Among the children
 * the order matters: the desk comes after the claimants and hides their lower halves, and the
 * cards, the teddy and the buttons come after the desk to lie on it. Prisoners are placed from
 * right to left. The deputies stand 220 apart, at -235, -15 and 205, with the middle one 30 lower
 * or higher than the others, and pop in after 0.3, 0.4 and 0.5.
 */
const level = (
  <Level name="LevelRaver31_3177" place={station.station} front={[papers, closeUp]}>
    <Node name="tower" at={spot(98, 930)} picture={{ art: station.tower, density: 1.1 }} {...appears}>
      <Node name="clock" at={[0, 490]} scale={0.42} picture={watch} />
    </Node>
    <Node name="door" at={spot(98, 930)} picture={{ art: station.door, density: 0.9 }} />
    <Node name="web" at={spot(224, 232)} picture={station.web} />
    <Node name="oldest" at={spot(296, 396)} picture={station.oldest} />
    <Node name="adopted" at={spot(296, 396)} picture={station.adopted} components={[rocks(3, 0.3)]} hidden />
    {people.prisoners.map((art, i) => (
      <Node name={`prisoner${i + 1}`} at={spot([676, 552, 428][i], 314)} picture={art} {...appears} />
    ))}
    <Node name="exhibits" hidden>
      {people.exhibits.map((art, i) => (
        <Node name={`exhibit${i + 1}`} at={[cubbies[i][0], cubbies[i][1] + 64]} picture={art} />
      ))}
    </Node>
    {['#xh01', '#xh2', '#xh3', '#xh4'].map((name, i) => (
      <Node name={name} at={cubbies[i]} picture={people.waitingChild(i)} components={[breathes()]} />
    ))}
    <Node name="cabinet" at={cabinet} picture={station.cabinet} />
    <Zone name="cabinetClickNode" at={cabinet} size={[140, 170]} />
    <Node name="cabinetOpen" at={cabinet} picture={station.openCabinet} hidden />
    <Node name="jingGun0" at={cabinet} picture={baton} hidden />

    <Node
      name="confetti"
      at={spot(375, 480)}
      picture={{ art: effect('confetti', { scale: 2 }), density: 0.8 }}
      components={[pops()]}
      hidden
    />
    <Node name="jingcha" at={spot(96, 1070)} scale={1.04} opacity={0}>
      <Figure name="jcAngry" rig={people.sternChief} animation="idle" />
      <Figure name="jcSmell" rig={people.gladChief} animation="idle" hidden />
    </Node>
    {four.map((i) => (
      <Figure name={`child${i + 1}`} at={spot(476, 1080)} rig={people.child(i)} animation="idle" hidden />
    ))}
    <Node name="mother" at={claimant} scale={large} hidden>
      <Figure name="motherSp" rig={people.mother} animation="idle" without={['smear']} />
      <Node name="shengqi" at={[138, 456]} picture={anger} hidden />
    </Node>
    <Node name="grandpa" at={claimant} scale={large} hidden>
      <Figure name="grandpaSp" rig={people.grandpa} animation="idle" without={['slipped']} />
      <Node name="grandpaSQ" at={[138, 456]} picture={anger} hidden />
    </Node>
    <Node name="woman" at={claimant} scale={large} hidden>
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
      <Node name="people4Angry" at={[138, 456]} picture={anger} hidden />
    </Node>
    <Zone name="womanConnector" at={spot(236, 770)} size={[340, 600]} hidden />
    <Zone name="child2ClickNode" at={spot(476, 895)} size={[180, 290]} hidden />
    <Zone name="moleTouchNode" at={spot(296, 650)} size={[120, 130]} hidden />
    <Zone name="beardTouchNode" at={spot(236, 690)} size={[190, 170]} hidden />
    <Zone name="hairTouchNode" at={spot(236, 555)} size={[250, 170]} hidden />
    <Zone name="zhongClickNode" at={spot(286, 830)} size={[160, 150]} hidden />

    <Node name="desk" at={spot(0, 0)} picture={scenery(station.desk, 0.5)} />
    <Node name="drawing" at={spot(352, 1232)} picture={{ art: station.drawing, density: 1 }} />
    <Node name="computer" at={spot(632, 1130)} picture={station.computer} />
    <Node name="computerOff" at={spot(632, 1130)} picture={station.darkScreen} />
    <Zone name="computerClickNode" at={spot(632, 1025)} size={[204, 210]} hidden />
    <Reach name="cards" at={spot(200, 1104)} touch={[150, 100]}>
      {four.map((i) => (
        <Node name={`sfz0${i + 1}`} picture={card} hidden />
      ))}
    </Reach>
    <Node name="wawaTouchNode" at={spot(430, 1076)} picture={people.teddy} hidden />
    <Node name="allBtn" at={spot(375, 1224)} components={[pops()]} hidden>
      <Choice name="btn01" say="level3177.txt9" tone="green" at={[-165, 0]} size={[300, 104]} />
      <Choice name="btn02" say="level3177.txt10" at={[165, 0]} size={[300, 104]} />
    </Node>
    <Item name="jingGun" at={cabinet} picture={baton} touch={[140, 200]} opacity={0} hidden />
    <Node name="deputies" at={spot(375, 1210)} hidden>
      {people.deputies.map((art, i) => (
        <Node
          name={`deputy${i + 1}`}
          at={[i * 220 - 235, i % 2 ? -30 : 0]}
          picture={{ art, density: 1.2 }}
          components={[pops(0.3 + i / 10)]}
        />
      ))}
    </Node>
    <Node name="#zhuahen" at={spot(280, 640)} picture={{ art: station.slashes, density: 0.45 }} scale={0} />

    <Speaker
      name="peopleSay"
      at={spot(236, 494)}
      widest={460}
      figure={['motherSp', 'grandpaSp', 'womanSweet', 'womanFierce', 'babaSp', 'jcAngry', 'jcSmell']}
    />
    <Speaker name="child2Say" at={spot(476, 940)} figure="child2" hangs />
  </Level>
);
export default level;

/**
 * The first child stands at the desk here, so her double in the cubby is hidden.
 */
export const cover = photo(level, { at: spot(375, 760), tall: 560, show: ['mother', 'child1'], hide: ['#xh01'] });
/**
 * Showing a parent is not enough: jcSmell is hidden inside jingcha and has to be named too.
 * Whatever shares a spot with something shown must go, so the door makes way for the tower, oldest
 * for adopted, and the waiting children for the exhibits in their cubbies.
 */
export const end = photo(level, {
  at: spot(375, 471),
  tall: 686,
  show: ['jingcha', 'jcSmell', 'tower', 'adopted', 'prisoner1', 'prisoner2', 'prisoner3', 'deputies', 'exhibits', 'cabinetOpen'],
  hide: ['jcAngry', 'door', 'computer', 'computerOff', 'oldest', '#xh01', '#xh2', '#xh3', '#xh4'],
  moved: { jingcha: [280, 0] },
});
