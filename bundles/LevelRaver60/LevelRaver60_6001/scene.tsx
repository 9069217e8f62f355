/*
 * Builds the stage for three dancers as one tree of named nodes, and takes the cover and the
 * closing picture from it. Within a dancer, wrong and right versions of a part lie in the same
 * place with one of them hidden, and the level's script exchanges them by name. Tap areas called
 * `click` repeat from girl to girl and are told apart only by the path to them, so the nesting
 * matters as much as the names. Three hidden dancing figures stand on the same feet, ready to
 * replace the girls at the end.
 */
import { breathes, Figure, Head, Item, Level, Node, photo, pops, Reach, rocks, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as field from './field';
import * as trio from './trio';

const { first, second, third, neck } = trio;
/**
 * Left, middle and right. The middle one is 164 higher because she stands on the pedestal. Both
 * girls and final dancers take their places from here, so one replaces the other on the spot.
 */
const feet = [spot(148, 1092), spot(375, 928), spot(586, 1092)];

// Pictures that several nodes show.
const pot = { art: third.pot, name: 'r24' };
/**
 * Hangs in both of the third girl's heads, as the flowerpot does, so the hat can change before or
 * after the neck is put straight.
 */
const cap = { art: third.cap, name: 'r22' };
const pigtail = { art: third.pigtail, name: 'pigtail' };
/**
 * Shown by the item that is dragged and by the hidden brush that does the painting, so the one
 * seems to turn into the other.
 */
const brush = { art: field.brush, name: '475-g-o-brush' };
const notes = { art: field.notes, name: 'notes' };
const horn = { art: field.horn, name: 'horn' };
const pole = { art: field.pole, name: 'pole' };

/** What is drawn from the feet, inside a node that turns about the neck. */
const fromNeck = [0, -neck] as const;
/**
 * Used for the hair and for the wrong head, which must lean alike. They are straightened
 * differently: the head is exchanged for an upright one, while the hair node stays and has its
 * angle set to 0.
 */
const crooked = -23;
/** All of a dancer, whatever her picture shows. */
const allOfHer = { touch: [220, 540], touchAt: [0, 270] } as const;

/**
 * Order decides what covers what: girl2 stands at the back and so comes before the others, and her
 * dancer sp2 comes first for the same reason, hence [1, 0, 2]. The nodes hair, hand, leg and loin
 * have no picture and serve only as a step in the path to a `click`. The belly's area lies inside
 * g1-belly and goes when that is hidden. click2 reaches up to 170 above the neck and click1 begins
 * at 125, so in the overlap the later click1 is on top. `newborn` starts at 878, close to the
 * belly area's height of 1092 - 222 = 870.
 */
const level = (
  <Level name="LevelRaver60_6001" place={field.field} score="common.satisfaction">
    <Node name="pole" at={spot(22, 340)} picture={pole} />
    <Node name="pole" at={spot(728, 340)} picture={pole} />
    <Node name="sound" at={spot(375, 340)}>
      <Node name="horn" at={[-298, 0]} turn={10} picture={horn} />
      <Node name="horn" at={[298, 0]} turn={-10} picture={horn} flip />
    </Node>
    <Node name="note" at={spot(375, 440)} hidden>
      <Node name="left" at={[-186, 0]} picture={notes} />
      <Node name="right" at={[186, 0]} picture={notes} />
    </Node>
    <Figure name="jiancai" at={spot(375, 550)} rig={field.shower} animation="animation" components={[pops()]} hidden />
    <Node name="pedestal" at={feet[1]} picture={field.pedestal} />

    <Node name="girl2" at={feet[1]}>
      <Node name="body2" components={[breathes(1.012, 1.6)]}>
        <Node name="pigtails" picture={second.pigtails} />
        <Node name="legs2" picture={second.tights} />
        <Node name="g2l-right" picture={second.boots} hidden />
        <Reach name="g2b-err" picture={second.black} {...allOfHer} />
        <Node name="g2b-right" picture={second.white} hidden />
        <Node name="skirt2" picture={second.skirt} />
        <Node name="g2l-err" picture={second.wellies} />
        <Head name="head2" of={trio.two} worn={second.cap} blinksEvery={4.1} />
        <Node name="g2h-err" at={second.wrist} picture={second.swatting} components={[rocks(14, 0.3)]}>
          <Node name="fly" at={[40, 180]} picture={trio.fly} />
        </Node>
        <Node name="g2h-right" at={second.wrist} picture={second.loving} components={[pops(), rocks(7, 0.6)]} hidden />
      </Node>
      <Node name="hand">
        <Zone name="click" at={[134, 450]} size={[110, 210]} />
      </Node>
      <Node name="leg">
        <Zone name="click" at={[0, 60]} size={[190, 140]} />
      </Node>
    </Node>
    <Item name="movehair" at={spot(368, 384)} picture={second.spare} touch={[180, 130]} touchAt={[-50, 34]} />

    <Node name="girl1" at={feet[0]}>
      <Zone name="movegirl1" at={[0, 270]} size={[200, 540]} />
      <Node name="body1" components={[breathes(1.012, 1.9)]}>
        <Node name="otherPigtail" picture={first.otherPigtail} />
        <Node name="g1h-err" picture={first.knot} />
        <Node name="g1h-right" picture={first.pigtail} hidden />
        <Node name="top1" picture={first.top} />
        <Reach name="g1p-err" picture={first.trousers} {...allOfHer} />
        <Node name="g1p-right" picture={first.skirt} hidden />
        <Node name="arms1" picture={first.arms} />
        <Head name="head1" of={trio.one} look={{ turn: 1.2, eyes: 'side', flip: true }} worn={trio.capped} />
      </Node>
      <Node name="hair">
        <Zone name="click" at={[-74, 590]} size={[120, 190]} />
      </Node>
      <Node name="g1-belly" picture={first.belly}>
        <Zone name="click" at={[0, 222]} size={[150, 140]} />
      </Node>
    </Node>

    <Node name="girl3" at={feet[2]}>
      <Node name="body3" components={[breathes(1.012, 1.4)]}>
        <Node name="g3l-err" picture={third.kick} />
        <Node name="g3l-right" picture={third.legs} hidden />
        <Node name="top3" picture={third.top + third.skirt + third.arms} />
        <Node name="g3b-err" picture={third.gap} />
      </Node>
      <Node name="leftOfHead" at={[0, neck]} turn={crooked}>
        <Reach name="g3hair" at={fromNeck} picture={third.stub} touch={[290, 620]} touchAt={[0, 310]} />
        <Node name="#r8" at={fromNeck} picture={third.lent} hidden />
      </Node>
      <Node name="head" at={[0, neck]}>
        <Node name="g3h-err" turn={crooked}>
          <Node name="pigtail" at={fromNeck} picture={pigtail} />
          <Head name="wry" at={fromNeck} of={trio.three} look={{ brows: 'sad', mouth: 'smirk' }} blinksEvery={2.7} />
          <Node name="crick" at={fromNeck} picture={third.crick} />
          <Node name="#r24" at={fromNeck} picture={pot} />
          <Node name="#r22" at={fromNeck} picture={cap} hidden />
        </Node>
        <Node name="g3h-right" hidden>
          <Node name="pigtail" at={fromNeck} picture={pigtail} />
          <Head name="head3" at={fromNeck} of={trio.three} blinksEvery={2.9} />
          <Node name="#r24" at={fromNeck} picture={pot} />
          <Node name="#r22" at={fromNeck} picture={cap} hidden />
        </Node>
        <Zone name="click2" at={[40, 70]} size={[220, 200]} />
        <Zone name="click1" at={[40, 210]} size={[230, 170]} />
      </Node>
      <Node name="leg">
        <Zone name="click" at={[-120, 96]} size={[180, 110]} />
      </Node>
      <Node name="loin">
        <Zone name="click" at={[10, 214]} size={[190, 200]} />
      </Node>
    </Node>

    {[1, 0, 2].map((i) => (
      <Figure name={`sp${i + 1}`} at={feet[i]} rig={trio.dancers[i]} animation="animation" hidden />
    ))}

    <Node name="bigMelon" at={spot(140, 1226)} picture={shadow(100, 0, 66) + field.melon(98, 72)} />
    <Node name="newborn" at={spot(148, 878)} picture={field.melon(60, 52)} hidden />
    <Figure name="frog" at={spot(320, 866)} rig={field.frog} animation="animation" hidden />
    <Figure name="pig" at={spot(420, 1300)} rig={field.pig} animation="animation" flip />
    <Figure name="fan" at={spot(420, 1300)} rig={field.fan} animation="animation" hidden />
    <Node name="bucket" at={spot(630, 1290)} picture={shadow(70) + field.bucket} />
    <Item name="skirt" at={spot(140, 1196)} turn={8} picture={trio.looseSkirt} />
    <Item name="brush" at={spot(644, 1160)} picture={brush} touch={[150, 220]} touchAt={[-6, -20]} />
    <Node name="#475-g-o-brush" at={spot(375, 660)} picture={brush} hidden />
  </Level>
);
/**
 * The photos below are taken from this same tree, so a node renamed here has to be renamed in
 * their lists.
 */
export default level;

/**
 * Without lists of its own it shows the opening state, every mistake still in place.
 */
export const cover = photo(level, { at: spot(375, 640), tall: 640 });
/**
 * `movehair` has to be named separately: it hangs in the level itself, not in girl2, and would
 * otherwise float above the dancers. The pig can stay as it is, since it sits at 1300, below what
 * a picture 688 tall around 575 takes in.
 */
export const end = photo(level, {
  at: spot(375, 575),
  tall: 688,
  hide: ['girl1', 'girl2', 'girl3', 'movehair'],
  show: ['sp1', 'sp2', 'sp3', 'jiancai', 'note'],
});
