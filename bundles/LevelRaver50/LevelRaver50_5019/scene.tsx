import { breathes, drawn, Head, Level, Node, photo, pops, rocks, Zone } from 'Script/Game/Level/scene';
import { searchPicture } from 'Script/Game/Level/scene/search';
import { stroke } from 'art';
import { discs } from 'art/places/brush';
import { caught, things } from './crabs';
import { harbour, table } from './harbour';
import { hideouts } from './hideouts';
import * as people from './people';

const { size, on, Layer, FineGround, ringed } = searchPicture(-175, -200, 1100, 1734);
/** Their lines are thin. */
const fine = (art: string, name?: string) => ({ art, name, density: 2 });

const round = discs([[0, 0, 31]]);
const missing = fine(stroke(round, 9, '#FFFFFF') + stroke(round, 5, '#17B84B'), 'missing');
const ticked = fine(<g opacity={0.45}>{stroke(round, 9, '#FFFFFF')}</g>, '2');

/** What wind and water move. */
const afloat = /gull|kite|vane|sailor|buoy|wave|Balloon|runaway/;

const special = [
  { x: 550, y: 844, disguise: people.bun, mark: '#545-g-f2.1' },
  { x: 352, y: 926, disguise: people.moustache, mark: '#545-g-o2' },
  { x: 140, y: 1046, disguise: people.plainCrab, mark: '#545-r-a', hidden: true },
  { x: 654, y: 972, disguise: people.plainCrab, mark: '#545-r-f-c1.3', hidden: true },
];

const picture = (
  <>
    <FineGround name="harbour" art={harbour} />
    <Node name="granny" at={on(548, 1000)} components={[breathes(1.03, 1.4)]}>
      <Node name="dozing" picture={fine(people.granny({ face: 'relieved' }))} />
      <Node name="delighted" picture={fine(people.granny({ face: 'laughing' }))} hidden />
    </Node>
    <Node name="boy" at={on(654, 1000)} picture={fine(people.boy)} components={[breathes(1.02, 0.5)]} />
    <Layer name="table" art={table} density={2} />
    <Node name="fullCheeks" at={on(654, 956)} picture={fine(people.fullCheeks)} components={[breathes(1.08, 0.5)]} />
    <Node name="#545-r-f-c1.2" at={on(654, 954)} picture={fine(people.openMouth)} components={[pops()]} hidden />
    <Zone name="mouth" at={on(650, 934)} size={[96, 130]} />

    <Node name="#545-g-o1.2" at={on(140, 1062)} picture={fine(people.fruit)} />
    <Node name="basket" at={on(140, 1066)} picture={fine(people.basket)} />
    <Node name="spiltFruit" at={on(140, 1056)} picture={fine(people.spiltFruit)} components={[pops()]} hidden />
    <Zone name="fruits" at={on(140, 1042)} size={[130, 138]} />

    <Node name="cook" at={on(352, 1176)}>
      <Node name="whites" picture={fine(people.cookBody)} />
      {Object.entries(people.looks).map(([name, look], i) => (
        <Head name={name} of={people.cook} look={look} hidden={i > 0} />
      ))}
    </Node>
    <Node name="pot" at={on(352, 1066)} picture={fine(people.emptyPot)} />

    {hideouts.map(({ kind, x, y }, i) => (
      <Node name={String(i + 1)} at={on(x, y)} size={[66, 60]}>
        <Node
          name="disguise"
          picture={fine(things[kind].crab, `${kind}Crab`)}
          flip={i % 2 === 1}
          components={afloat.test(kind) ? [rocks(6, 0.7 + (i % 4) * 0.15)] : []}
        />
        <Node name="#545-g-f1.1" picture={fine(caught, '545-g-f1.1')} components={[pops()]} hidden />
        <Node name="circle" picture={missing} hidden />
      </Node>
    ))}
    {special.map(({ x, y, disguise, mark, hidden }, i) => (
      <Node name={`crab${i + 2}`} at={on(x, y)} size={[88, 88]} hidden={hidden}>
        <Node name="disguise" picture={fine(disguise, `crab${i + 2}`)} />
        <Node name={mark} picture={fine(caught)} components={[pops()]} hidden />
      </Node>
    ))}
  </>
);

const level = (
  <Level name="LevelRaver50_5019" size={size} counter="search">
    {picture}
    <Node name="dishOfTheDay" at={on(352, 1176)} picture={people.dishOfTheDay} components={[pops(0.2)]} hidden />
    <Node name="circleTip" hidden>
      {special.map(({ x, y }, i) => (
        <Node name={`circle${i + 2}`} at={on(x, y)} picture={missing} />
      ))}
    </Node>
    <Node name="#2" picture={ticked} hidden />
  </Level>
);
export default level;

export const cover = photo(level, { at: on(375, 900), tall: 470 });
export const end = photo(level, {
  at: on(375, 900),
  tall: 690,
  hide: ['dozing', 'disguise', 'cook', 'pot', 'fullCheeks', '#545-g-o1.2'],
  show: [
    '#545-g-f1.1',
    '#545-g-f2.1',
    '#545-r-a',
    '#545-r-f-c1.3',
    '#545-r-f-c1.2',
    'crab4',
    'crab5',
    'spiltFruit',
    'dishOfTheDay',
    'delighted',
  ],
});
export const answer = ringed(
  drawn(picture),
  [...hideouts, ...special].map(({ x, y }) => ({ spot: [x, y, 42, 40], likeness: '' })),
  [375, 766, 1090],
);
