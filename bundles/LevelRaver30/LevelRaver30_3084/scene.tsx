import { breathes, Figure, Level, Mirror, Node, Priced, Prices, photo, pops, rocks, Speaker, scenery, spot } from 'Script/Game/Level/scene';
import { put, shadow, stroke, thing } from 'art';
import { belongings } from './belongings';
import * as flat from './flat';
import * as people from './people';
import * as things from './things';

type Box = readonly [x: number, y: number, wide: number, tall: number];

/** From back to front. No two boxes overlap: a tap on the table must not take the hotpot. */
const boxes: Record<string, Box> = {
  light: [420, 340, 170, 150],
  dai: [88, 345, 124, 140],
  draw: [250, 376, 170, 150],
  book: [236, 530, 116, 110],
  cabinet: [98, 548, 150, 214],
  bed: [612, 560, 252, 184],
  sofa: [160, 756, 264, 170],
  man: [386, 686, 180, 380],
  grandma: [596, 810, 180, 310],
  rug: [636, 1034, 210, 124],
  table2: [376, 1040, 296, 112],
  food: [322, 932, 134, 100],
  cola: [442, 932, 100, 100],
};
const feetOf = (group: string) => [0, -boxes[group][3] / 2] as const;
const standing = (group: string, art: string) => put(art, { y: boxes[group][3] / 2 });

const forms: Record<string, things.Forms> = {
  ...things.furniture,
  man: { sham: standing('man', shadow(84)), truth: standing('man', people.tycoonStill) },
  grandma: { sham: standing('grandma', shadow(70) + people.granny), truth: standing('grandma', people.girlfriend) },
};
const all = Object.entries(boxes).map(([group, [x, y, wide, tall]]) => {
  const [name, belonging] = Object.entries(belongings).find(([, one]) => one.group === group)!;
  return { ...belonging, name: name as `answer${string}`, at: spot(x, y), size: [wide, tall] as const, art: forms[group] };
});

/** People do more than stand there when they are found out. They don't pop up: around the glass, head and legs would be missing. */
const alive: Record<string, { sham?: unknown; truth: unknown }> = {
  man: {
    sham: <Figure name="pauper" at={feetOf('man')} rig={people.pauper} animation="idle" />,
    truth: [
      <Figure name="tycoon" at={feetOf('man')} rig={people.tycoon} animation="idle" />,
      <Figure name="cleanedOut" at={feetOf('man')} rig={people.cleanedOut} animation="cry" hidden />,
    ],
  },
  grandma: {
    truth: [
      <Node name="girlfriend" at={feetOf('grandma')} picture={people.girlfriend} components={[breathes(1.02, 0.8)]} />,
      <Node name="leaving" at={[30, -155]} picture={people.leaving} components={[rocks(2, 0.3)]} hidden />,
    ],
  },
};

/** It is the jewellery that has a price, not whoever wears it. */
const jewels: Record<string, string> = { man: thing('coin', { size: 54, y: 44 }), grandma: thing('gem', { size: 50, y: -156 }) };

const penthouse = { ...scenery(flat.penthouse, 0.8), name: 'penthouse' };
const fittings = (
  <>
    <Node name="cord" at={spot(420, 340)} picture={{ art: things.cord, name: 'cord' }} />
    <Node name="shelf" at={spot(236, 578)} picture={{ art: things.shelf, name: 'shelf' }} />
  </>
);
const door = spot(84, 1124);
const coin = (colour: string) => stroke('M-17 0a17 17 0 1 0 34 0a17 17 0 1 0-34 0M-6-6H6V6H-6Z', 4, colour);

const level = (
  <Level name="LevelRaver30_3084" front={<Prices count={12} mark={coin} say="ui.LevelRaver30_3084.text1" />}>
    <Node name="scene1">
      <Node name="penthouse" at={spot(0, 0)} picture={penthouse} hidden />
      <Node name="cardboard" at={spot(0, 0)} picture={scenery(flat.cardboard)} />
      {fittings}
      {all.map(({ group, sham, truth, at, art }) => (
        <Node name={group} at={at}>
          <Node name={sham} picture={art.sham} components={group === 'grandma' ? [rocks(1, 0.9)] : []}>
            {alive[group]?.sham}
          </Node>
          <Node
            name={truth}
            picture={alive[group] ? standing(group, shadow(76)) : art.truth}
            components={alive[group] ? [] : [pops()]}
            hidden
          >
            {alive[group]?.truth}
          </Node>
        </Node>
      ))}
      <Node name="claimants" at={door}>
        <Figure name="mother" rig={people.mother} animation="idle" />
        <Figure name="son" at={[100, 16]} rig={people.son} animation="idle" />
      </Node>
      <Node name="paid" at={spot(130, 1104)} picture={things.heap} components={[pops()]} hidden>
        <Figure name="gladMother" at={[-30, 62]} rig={people.gladMother} animation="cheer" />
        <Figure name="gladSon" at={[90, 40]} rig={people.gladSon} animation="cheer" />
      </Node>
      <Node name="shower" at={spot(375, 470)} picture={{ art: things.notesInTheAir, density: 1 }} components={[rocks(3, 0.6)]} hidden />

      <Mirror at={spot(566, 486)} radius={108}>
        <Node name="trueWalls" at={spot(0, 0)} picture={penthouse} />
        <Node name="goldenWindow" at={spot(630, 352)} size={[170, 215]} />
        {fittings}
        {all.flatMap(({ group, at, art }) => (jewels[group] ? <Node name={`${group}Unmasked`} at={at} picture={art.truth} /> : []))}
        {all.map(({ name, group, text, worth, at, size, art }) => (
          <Priced
            name={name}
            at={at}
            touch={size}
            picture={jewels[group] ?? art.truth}
            say={`level3084.answerText${text}`}
            price={-worth}
            line={`level3084.sound${text + 3}`}
            speaker="manSay"
            answer={{ priceNumAbs: true }}
            inMirror
          />
        ))}
        <Node name="sameAsEver" at={door} picture={people.bothStill} />
      </Mirror>
    </Node>
    <Speaker name="manSay" at={spot(440, 516)} leans="right" widest={400} figure={['pauper', 'tycoon']} />
  </Level>
);
export default level;

export const cover = photo(level, {
  at: spot(400, 660),
  tall: 520,
  hide: ['claimants'],
  moved: { perspectiveMirror: [-170, -150], view: [170, 150] },
});

const luxuries = all.filter(({ tipIndex }) => tipIndex !== undefined);
export const end = photo(level, {
  at: spot(375, 737),
  tall: 688,
  show: ['penthouse', 'cleanedOut', 'paid', 'leaving', 'shower', ...luxuries.map(({ truth }) => truth)],
  hide: ['cardboard', 'perspectiveMirror', 'tycoon', 'claimants', 'girlfriend', ...luxuries.map(({ sham }) => sham)],
});
