/*
 * Builds the search picture: children hide among the exhibits, and their teacher waits beside an
 * egg. The list of hiders goes into hideAndSeek, which hands back the means to place them, to
 * touch them and to show them all found. The picture is layered from back to front, so the order
 * of its nodes decides what covers what. The cover, the end and the answer are taken from this
 * same picture by hiding and showing nodes by name, so a renamed node has to be renamed there as
 * well.
 */
import { breathes, drawn, Level, Node, photo, pops, Reach, rocks } from 'Script/Game/Level/scene';
import { FoundGauge } from 'Script/Game/Level/scene/finds';
import { hideAndSeek } from 'Script/Game/Level/scene/hiders';
import { searchPicture } from 'Script/Game/Level/scene/search';
import { box, colours, dot, fill, inside, limb, type Person, person, put, shadow, shape, solid, stranger, stroke } from 'art';
import { oval, times } from 'art/places/brush';
import * as below from './downstairs';
import * as museum from './museum';
import { upstairs } from './upstairs';

/**
 * Width and height are those the hall is painted and clipped to; they have to change together.
 */
const search = searchPicture(0, 0, 1130, 1850);
const { size, on, Layer, FineGround, ringed } = search;

const faces = ['laughing', 'cheeky', 'happy', 'laughing'] as const;

/** The class wears yellow caps, so that nobody gets lost. */
const { finds, place, touchNode, allOut } = hideAndSeek({
  picture: search,
  hiders: [...upstairs, ...below.downstairs],
  foundPrefix: '#',
  // The order of the spreads matters: face and scale stand before who and may be replaced by a
  // child's own, while the uniform stands after it and wins over whatever the child brings. Faces
  // repeat after four, so i = 5 gives 5 % 4 = 1, cheeky.
  comeOut: (who, i) =>
    person({
      face: faces[i % faces.length],
      scale: 0.41,
      ...who,
      hat: 'cap',
      hatColour: colours.yellow,
      top: { kind: 'plain', colour: '#8FD0F0' },
      bottom: { kind: who.age === 'girl' ? 'skirt' : 'trousers', colour: '#3F5FA0' },
      shoes: colours.red,
    }),
});

const pennant = limb('M0 40V-230', '#F4E3C8', 12) + shape('M4-228L130-184L4-140Z', colours.yellow) + dot(46, -184, 16, colours.orange);
/**
 * What her three moods have in common. A mood is spread over this, so it can replace any of it.
 */
const teacher: Person = {
  ...stranger('class teacher', { age: 'woman' }),
  stature: 'short',
  build: 'plump',
  skin: 'olive',
  hair: 'flick',
  hairColour: '#4A2E3A',
  glasses: undefined,
  marks: ['folds'],
  top: { kind: 'cardigan', colour: '#F2789C' },
  bottom: { kind: 'skirt', colour: '#5B4A9A' },
  holds: pennant,
  scale: 0.66,
};
/**
 * Only the first arm and hand differ between moods. The second stays a fist at her side, so she
 * doesn't seem to shift it when one mood takes over from another.
 */
const waving = (left: 'aside' | 'chin' | 'high', hand: 'open' | 'point'): Person['pose'] => ({
  arms: [
    { to: left, x: 16 },
    { to: 'aside', y: -50 },
  ],
  hands: [hand, 'fist'],
});
/**
 * The moods are separate nodes on the same spot, and only one should be visible at a time: frantic
 * at the start, the others hidden.
 */
const Teacher = ({ name, mood, hidden }: { name: string; mood: Person; hidden?: boolean }) => (
  <Node
    name={name}
    at={on(546, 1574)}
    picture={shadow(74) + person({ ...teacher, ...mood })}
    components={[breathes(1.02, 0.7)]}
    hidden={hidden}
  />
);

const green = '#6FCF7A';
/**
 * Painted from back to front: the body covers the root of the tail, the head covers the neck, and
 * the egg cup comes last, over the feet.
 */
const babyDinosaur = (
  <>
    {limb('M20-40Q70-30 66-84', green, 22)}
    {solid(oval(0, -60, 36, 44), green, fill(oval(-6, -54, 20, 30), '#E8F5B8'), 5)}
    {limb('M-30-76l-18-14M28-76l16-16', green, 13)}
    {solid('M42-122Q46-172 2-172Q-26-172-32-150Q-66-150-64-118Q-60-90-6-92Q38-92 42-122Z', green, '', 5)}
    {shape('M-54-118Q-20-108 10-122Q4-98-22-99Q-46-100-54-118Z', '#B8324E', 3) +
      times(3, (i) => fill(`M${i * 16 - 44} -114l5 8l6-8Z`, '#FFFFFF'))}
    {stroke('M-22-140q7-12 14 0M6-140q7-12 14 0M-52-134v2M-42-136v2', 4) + dot(26, -122, 7, '#FF9FA8')}
    {shape('M-26-162Q-22-196 10-194T42-156Z', colours.yellow, 4) + shape('M-50-160Q-20-174 42-156Q-10-152-50-160Z', colours.yellow, 4)}
    {below.eggCup}
  </>
);

/**
 * Name, place and whether it is mirrored. The place is read from the child behind it, so a curtain
 * follows when that child is moved. The mirrored one is drawn to the right.
 */
const curtains = [
  ['#chuang', below.byTheFire.at, false],
  ['#chuang1', below.withTheBear.at, true],
] as const;

/**
 * The two children behind curtains come before the curtains, which must cover them. The skeleton
 * comes before the children upstairs, because one of them brings its skull and has to lie over the
 * neck. Egg and new pupil share a spot, and the nest follows both, so that its straw lies in front
 * of either.
 */
const picture = (
  <>
    <FineGround name="hall" art={inside(box(0, 0, 1130, 1850, 0), museum.hall, museum.footprints)} />
    {place(below.byTheFire, below.withTheBear)}
    {curtains.map(([name, at, flip]) => [
      <Node name="rail" at={on(...at)} picture={{ art: museum.rail, name: 'rail' }} />,
      <Node name="gathered" at={on(...at)} picture={put(museum.gathered, { flip })} />,
      <Reach name={name} at={on(...at)} picture={put(museum.curtain, { flip })} touch={[236, 256]} touchAt={[0, 140]} />,
    ])}
    <Node name="pterosaur" at={on(700, 192)} picture={museum.pterosaur} components={[rocks(1.5, 2.2)]} />
    <Layer name="backbone" art={museum.backbone} density={1.25} />
    {place(...upstairs, below.dinner)}
    <Layer name="cordon" art={museum.cordon(420, 1384, 150) + museum.cordon(570, 1384, 130)} />
    {place(below.pearl, below.mammoth, below.penguinChild, below.joey)}
    <Teacher name="frantic" mood={{ eyes: 'wide', brows: 'sad', mouth: 'small', extra: 'sweat', pose: waving('aside', 'open') }} />
    <Teacher name="counting" mood={{ face: 'thinking', pose: waving('chin', 'point') }} hidden />
    <Teacher name="relieved" mood={{ face: 'laughing', pose: waving('high', 'open') }} hidden />
    <Reach name="egg" at={on(690, 1580)} touch={[100, 120]} touchAt={[0, 50]}>
      <Node name="eggshell" picture={below.egg} components={[rocks(3, 0.5)]} />
    </Reach>
    <Node name="newPupil" at={on(690, 1580)} components={[pops()]} hidden>
      <Node name="babyDinosaur" picture={put(babyDinosaur, { scale: 1.1 })} components={[rocks(4, 0.3)]} />
    </Node>
    <Node name="nest" at={on(690, 1588)} picture={below.straw(50)} />
    {place(below.fossil, below.hatchling, below.cactusChild, below.lastOfTheLine)}
  </>
);

const cap = (colour: string) => fill('M-15 4a16 18 0 0 1 32 0ZM-23 7H17v6H-23Z', colour);

const level = (
  <Level name="LevelRaver70_7055" size={size} front={<FoundGauge mark={cap} />}>
    {picture}
    {touchNode}
  </Level>
);
export default level;

/**
 * With the curtains left in, the two children behind them would be covered in the end picture and
 * in the answer.
 */
const drawnAside = curtains.map(([name]) => name);
export const cover = photo(level, { at: on(565, 1290), tall: 620 });
/**
 * Everyone is out, the relieved teacher replaces the frantic one, and the new pupil replaces the
 * egg. Each hidden name needs its counterpart among the shown ones, or two figures would stand on
 * one spot.
 */
export const end = photo(level, {
  at: on(565, 1256),
  tall: 690,
  hide: [...drawnAside, ...allOut.hide, 'frantic', 'egg'],
  show: [...allOut.show, 'relieved', 'newPupil'],
});
/**
 * Made from the picture alone and not from the level, so the gauge is not in it.
 */
export const answer = ringed(drawn(picture, { hide: drawnAside }), finds, [565, 1070, 1540]);
