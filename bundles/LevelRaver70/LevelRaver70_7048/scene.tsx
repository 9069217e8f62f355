/*
 * Assembles the level as one tall picture in which the hiders stand in their disguises, three of
 * them beneath a cover that has to be opened first. hideAndSeek takes the picture and the hiders
 * and returns place, which inserts them at a chosen depth, along with the touch node, the finds
 * and the lists for everyone being out. Children of the picture are painted in order, so each
 * cover follows the hider it conceals. The cover, end and answer images come from the same tree
 * with nodes hidden or shown by name, so those names must stay in step.
 */
import { breathes, drawn, Level, Node, photo, pops, Reach, rocks, Zone } from 'Script/Game/Level/scene';
import { FoundGauge } from 'Script/Game/Level/scene/finds';
import { hideAndSeek } from 'Script/Game/Level/scene/hiders';
import { searchPicture } from 'Script/Game/Level/scene/search';
import { box, colours, confetti, dot, effect, fill, inside, limb, type Person, person, puff, put, shape, solid, stroke } from 'art';
import { times } from 'art/places/brush';
import * as clutter from './clutter';
import * as hall from './hall';
import { candles, tier, tin } from './instruments';
import * as the from './players';

/**
 * The hall's background, the bunting and the curve below all assume this width of 1130; change
 * them together.
 */
const search = searchPicture(0, 0, 1130, 1624);
const { size, on, Layer, FineGround, ringed } = search;

/**
 * The colours are picked with % 5 further down, so that number has to follow the length of this
 * list.
 */
const festive = [colours.pink, colours.mint, colours.yellow, colours.orange, colours.green];
/**
 * The order of the.players decides the index i that comeOut receives, and with it everyone's party
 * colours.
 */
const { finds, place, touchNode, allOut } = hideAndSeek({
  picture: search,
  hiders: the.players,
  foundPrefix: '#people',
  // Hat, suit and notes use offsets 3, 1 and 2, so they differ from one another: person 0 gets an
  // orange hat, a mint suit and yellow notes. Face, scale and hat stand before who and can be
  // overridden by it; top and bottom stand after it and cannot.
  comeOut: (who, i) =>
    person({
      face: 'laughing',
      scale: 0.42,
      hat: 'party',
      hatColour: festive[(i + 3) % 5],
      ...who,
      top: { kind: 'suit', colour: festive[(i + 1) % 5] },
      bottom: { kind: 'trousers', colour: hall.ebony },
    }) + hall.notes(-58, -206, festive[(i + 2) % 5], -14),
});

/**
 * The same line twice, 13 wide and then 6 in white, which leaves an outline of 3.5 on either side.
 */
const baton = stroke('M0 10L26-150', 13) + stroke('M0 10L26-150', 6, '#FFFFFF');
const maestro: Person = {
  age: 'grandpa',
  stature: 'short',
  build: 'plump',
  skull: 'pear',
  nose: 'hooked',
  skin: 'fair',
  hair: 'wild',
  hairColour: '#F4F1FA',
  browShape: 'bushy',
  beard: 'goatee',
  top: { kind: 'coat', colour: '#4B3A86' },
  bottom: { kind: 'trousers', colour: '#33304F' },
  holds: baton,
  scale: 0.7,
};
/**
 * Three of these share one place, and just one is meant to be visible at a time. The mood is
 * spread last and so beats maestro. A hat in the mood also picks the quicker breathing, which here
 * applies to "moved".
 */
const Conductor = ({ name, mood, hidden }: { name: string; mood: Person; hidden?: boolean }) => (
  <Node
    name={name}
    at={on(580, 1370)}
    picture={person({ ...maestro, ...mood })}
    components={[mood.hat ? breathes(1.04, 0.36) : breathes()]}
    hidden={hidden}
  />
);

/** It runs on a rail; a coat-tail is caught in it. */
const cabinetDoor =
  solid(
    box(-88, -206, 176, 178, 4),
    '#6FCFC0',
    stroke(
      times(12, (i) => `M${i * 14 - 76} -206v180`),
      3,
      '#4FB8AC',
    ),
    5,
  ) +
  shape(box(-76, -146, 14, 60, 7), '#2B4058', 3) +
  stroke('M-14-136l20 20l-20 20M14-136l20 20l-20 20', 8, '#FFFFFF') +
  shape('M-88-76l-20 44l12-4l2 16l8-14Z', hall.ebony, 3);
/**
 * The shut door runs from -88 to 88; this strip keeps the 44 at the right end, 48 to 92, at the
 * same height and with a handle, as if the rest had slid behind the frame.
 */
const doorPushedAside = solid(box(48, -206, 44, 178, 4), '#6FCFC0', '', 4) + shape(box(60, -146, 14, 60, 7), '#2B4058', 3);

/**
 * These continue the base tier at -76 in steps of 56, so the cake looks whole until the cover is
 * removed.
 */
const upperTiers = tier(-132, 68) + tier(-188, 48) + candles(-246);
/** Two of the cherries have eyelashes. */
const cherries = [-44, -15, 15, 44]
  .map((x) =>
    Math.abs(x) < 20
      ? shape(puff(x, -160, 10, 10, 12), '#FFFFFF', 3) + dot(x - 3, -160, 5)
      : dot(x, -160, 10) + dot(x, -160, 7.5, colours.red),
  )
  .join('');
/**
 * Shown in place of the upper tiers: one tier lying tilted on the floor in front of the trolley,
 * with a splash of cream.
 */
const fallenTier = put(tier(0, 48) + candles(-58), { x: 10, y: 44, turn: -16, scale: 0.7 }) + shape(puff(14, 46, 44, 9, 9), '#FFFFFF', 3);

/**
 * The 24 teeth run from -266 to -36 in steps of 10, along the dark line of the zip.
 */
const shutBag =
  solid(the.bagShape, '#D8434F', stroke('M-70-120q-6 50 10 80M70-120q6 50-10 80', 4, '#A82F48'), 6) +
  stroke('M0-270V-30', 12) +
  stroke(
    times(24, (i) => `M-3 ${i * 10 - 266}h6`),
    4,
    tin,
  );
/**
 * Used twice: low on the closed bag, and at the top, 256 above its foot, once it is open.
 */
const zip = limb('M0 0v26', hall.brass, 18) + shape('M-20 2L0-26L20 2Z', hall.brass, 4);

/**
 * The string is a quadratic curve whose control point hangs 150 down, so at a given share its drop
 * is 300 * share * (1 - share). The flags use that formula to stay on it.
 */
const bunting = (y: number) =>
  stroke(`M0 ${y}q565 150 1130 0`, 4) +
  times(17, (i) => {
    // The half step centres the flags in their 17 sections and keeps them off both ends.
    const share = (i + 0.5) / 17;
    // The middle flag, i = 8, has share 0.5: x 565, 75 below the ends, no tilt. The tilt goes from
    // nearly 15 to nearly -15, following the slope of the string.
    return put(shape('M-22 0H22L0 46Z', festive[i % 5], 4), { x: share * 1130, y: y + 300 * share * (1 - share), turn: 15 - share * 30 });
  });

/**
 * Drawings count y downwards and on() takes such picture coordinates, but positions within a node
 * count upwards: the bag's touch area is 290 high and centred at 145, so it starts at the bag's
 * foot.
 */
const picture = (
  <>
    <FineGround name="hall" art={inside(box(0, 0, 1130, 1624, 0), hall.hall)} />
    {[170, 960].map((x) => (
      <Node name="chandelier" at={on(x, -26)} picture={{ art: clutter.chandelier, name: 'chandelier' }} components={[rocks(1, 2)]} />
    ))}
    <Layer name="ledge" art={clutter.ledge} />
    {place(the.chorister, the.note, the.banjoPlayer)}
    <Layer name="backRow" art={clutter.backRow} density={1.3} />
    {place(the.inCabinet)}
    <Node name="cabinetOpen" at={on(...the.inCabinet.at)} picture={doorPushedAside} hidden />
    <Node name="cabinetDoor" at={on(...the.inCabinet.at)} picture={cabinetDoor} />
    <Layer name="onTheCabinet" art={clutter.onTheCabinet} />
    {place(the.timpanist, the.drummer, the.gongPlayer)}
    <Layer name="middleRow" art={clutter.middleRow} density={1.2} />
    <Layer name="litter" art={clutter.litter} density={1.2} />
    {place(the.harpist, the.bassist, the.tubist, the.accordionist)}
    <Node name="podium" at={on(580, 1370)} picture={hall.podium} />
    <Conductor name="baffled" mood={{ eyes: 'wide', brows: 'sad', mouth: 'small', extra: 'sweat', pose: 'shrug' }} />
    <Conductor
      name="suspicious"
      mood={{ face: 'suspicious', pose: { arms: [{ to: 'hip' }, { to: 'aside', y: -50 }], hands: ['fist', 'fist'] } }}
      hidden
    />
    <Conductor name="moved" mood={{ face: 'laughing', extra: 'tears', hat: 'party', pose: 'cheer' }} hidden />
    <Layer name="frontLeft" art={clutter.besideThePiano} />
    <Layer name="frontRight" art={clutter.behindTheCake} />
    {place(the.pianist, the.soprano, the.inBag, the.stool)}
    <Layer name="realStool" art={clutter.inFront} />
    <Node name="#15-b" at={on(...the.soprano.at)} picture={fallenTier} hidden />
    <Reach name="cakeTouchNode" at={on(...the.soprano.at)} picture={upperTiers + cherries} touch={[190, 250]} touchAt={[0, 170]} />
    <Node name="bagOpen" at={on(the.inBag.at[0], the.inBag.at[1] - 256)} picture={zip} hidden />
    <Reach name="bagTouchNode" at={on(...the.inBag.at)} picture={shutBag} touch={[150, 290]} touchAt={[0, 145]}>
      <Node name="zip" at={[0, 64]} picture={zip} />
      <Node name="snore" at={[-52, 250]} picture={effect('sleep', { scale: 0.4 })} components={[rocks(8, 0.9)]} />
    </Reach>
    <Zone name="cabinetTouchNode" at={on(126, 812)} size={[200, 210]} />
    <Node name="party" hidden>
      <Layer name="bunting" art={bunting(226)} density={1.1} />
      <Node
        name="confetti"
        at={on(565, 900)}
        picture={{ art: put(confetti({ width: 900, height: 900, count: 60 }), { x: -450, y: -450 }), density: 0.6 }}
        components={[pops(0.6)]}
      />
    </Node>
  </>
);

const quaver = (colour: string) => fill('M-5 6V-17Q12-14 13-2Q6-8 0-8V8a9 7 0 1 1-5-6Z', colour);

const level = (
  <Level name="LevelRaver70_7048" size={size} front={<FoundGauge mark={quaver} />}>
    {picture}
    {touchNode}
  </Level>
);
export default level;

/**
 * Pairs the three covers with what replaces them. Both end and answer use it, so a new cover has
 * to be entered here too.
 */
const opened = { hide: ['cabinetDoor', 'cakeTouchNode', 'bagTouchNode'], show: ['cabinetOpen', '#15-b', 'bagOpen'] };
export const cover = photo(level, { at: on(580, 1080), tall: 620 });
/**
 * Merges both lists for the finished state, then swaps the conductor from "baffled" to "moved" and
 * turns on the party.
 */
export const end = photo(level, {
  at: on(570, 939),
  tall: 688,
  hide: [...opened.hide, ...allOut.hide, 'baffled'],
  show: [...opened.show, ...allOut.show, 'moved', 'party'],
});
/**
 * Draws the picture instead of the level, so the gauge and the touch node stay out of it.
 */
export const answer = ringed(drawn(picture, opened), finds, [565, 990, 1260]);
