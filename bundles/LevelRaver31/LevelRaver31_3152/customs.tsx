/** Twelve little scenes, each twice: waiting for the one thing that it lacks, and in full swing. All stand on 0, 0. */
import { Figure, Node, pops, rocks } from 'Script/Game/Level/scene';
import { animalRig, between, bold, both, effect, type Person, puppet, put, rigOf, shadow, stranger } from 'art';
import type { Pose } from 'art/people/poses';
import type { Moves } from 'art/people/rig';
import type { Play } from 'art/rig/motion';
import * as things from './things';

const scale = 0.39;
type At = readonly [x: number, y: number];

/** One of the neighbours, who goes on doing one thing. */
const Does = ({ who, move = 'idle', at = [0, 0], ...look }: Omit<Person, 'who'> & { who: Person; move?: Moves; at?: At }) => (
  <Node name="shadow" at={at} picture={{ art: shadow(40), name: 'shadow' }}>
    <Figure name="neighbour" rig={rigOf({ ...who, ...look }, { scale, names: { animation: move } })} animation="animation" />
  </Node>
);
/** A thing in somebody's hand keeps its own size. */
const held = (art: string, y = 0, size = 0.8, turn = 0) => bold(art, { scale: size / scale, y, turn });

/** A thing that moves by itself, about its 0, 0. */
const Moving = ({ art, at = [0, 0], every = 0.8, ...play }: Play & { art: string; at?: At; every?: number }) => (
  <Figure
    name="moving"
    at={at}
    rig={puppet({ parts: { it: { art } }, animations: { animation: { duration: every, parts: { it: play } } } })}
    animation="animation"
  />
);
const Still = ({ name, art, at }: { name: string; art: string; at?: At }) => <Node name={name} at={at} picture={{ art, name }} />;
const flash = (beats: number[]) => ({ wide: beats, tall: beats });

export const Firework = ({ colour, at, every }: { colour: string; at: At; every: number }) => (
  <Moving art={things.firework(colour)} at={at} every={every} {...flash([1, 1.15, 1.2, 0.3, 1])} turn={[0, 10, 0]} />
);

// ---------------------------------------------------------------- the neighbours

const coat = (colour: string, below = '#3B4260'): Person => ({
  top: { kind: 'cardigan', colour, second: colour },
  bottom: { kind: 'trousers', colour: below },
});
const neighbour = (word: string, age: Person['age'], look: Person): Person => ({
  ...stranger(word, { age }),
  skin: word.length % 2 ? 'fair' : 'tan',
  hairColour: age === 'grandpa' || age === 'grandma' ? '#EFEDF5' : '#33283A',
  glasses: undefined,
  beard: undefined,
  stature: age === 'boy' || age === 'girl' ? 'squat' : 'short',
  ...look,
});

const rascal = neighbour('rascal', 'boy', { ...coat('#4C9BE8'), hat: 'beanie', hatColour: things.red });
const dancer = neighbour('lion', 'teenboy', { ...coat(things.red, things.gold), hair: 'spiky' });
const strongMan = neighbour('pounder', 'man', { build: 'strong', hair: 'buzz', top: { kind: 'undershirt', colour: '#FFFFFF' } });
const aunt = neighbour('aunt', 'woman', { ...coat('#3FB8A0'), hair: 'bob' });
const sweeper = neighbour('sweeper', 'grandpa', { ...coat('#5E7A4A'), hat: 'cap', hatColour: '#4D5C8C', beard: 'walrus' });
const granny = neighbour('dumplings', 'grandma', {
  hair: 'bun',
  build: 'plump',
  top: { kind: 'apron', colour: '#F2A33B', second: '#8C6BE0' },
});
const uncle = neighbour('uncle', 'man', { ...coat('#8E3B66'), build: 'big', hair: 'combover' });
const niece = neighbour('niece', 'girl', { ...coat('#FF8FB1'), hair: 'puffs' });
const sister = neighbour('sister', 'woman', { ...coat('#F2608A', '#5CC46B'), hair: 'perm' });
const suitor = neighbour('suitor', 'man', { build: 'slim', hair: 'side', top: { kind: 'suit', colour: '#4D7CC8', second: things.red } });
const motherInLaw = neighbour('mother', 'grandma', { ...coat('#8C6BE0'), hair: 'perm' });
const scholar = neighbour('scholar', 'grandpa', { top: { kind: 'robe', colour: '#6A8FC8' }, hair: 'horseshoe', beard: 'sage' });
const daredevil = neighbour('rockets', 'woman', { ...coat('#FFC93C'), hair: 'braids' });

const ear = { to: 'cheek', x: 26, y: 4, slack: 1.3 } as const;
const hip = { to: 'hip' } as const;
const scratching = between(
  0.7,
  { arms: [hip, { to: 'cheek', x: 30, y: 50, slack: 1.3 }] },
  { arms: [hip, { to: 'cheek', x: 34, y: 74, slack: 1.3 }], head: -4 },
);
const holdingPole: Pose = { arms: [ear, [40, 30]], hands: ['open', 'fist'] };
const toTheRight = (y: number): Pose => ({
  arms: [
    { to: 'elbow', x: -30, y: y - 20, slack: 1.1 },
    { to: 'hip', x: 24, y, slack: 1.2 },
  ],
  hands: ['fist', 'fist'],
});
const pounding = (y: number): Pose => ({ arms: [hip, { to: 'hip', x: 20, y, slack: 1.2 }], hands: ['fist', 'fist'] });
const atWindow = (y: number): Pose => ({ arms: [hip, { to: 'high', y }], hands: ['fist', 'open'] });
const writing = (x: number): Pose => ({ arms: [hip, { to: 'aside', x, y: -30 }], hands: ['fist', 'fist'] });
const kneading = between(
  0.5,
  { arms: [{ to: 'chest' }, { to: 'chest', y: 20 }] },
  { arms: [{ to: 'chest', y: 20 }, { to: 'chest' }], head: 5 },
);

const donkey = (face: 'sleepy' | 'sad', move: 'idle' | 'walk') => (
  <Figure
    name="donkey"
    at={[78, 0]}
    rig={animalRig('horse', { colour: '#A79FB4', face, scale: 0.5, names: { animation: move } })}
    animation="animation"
  />
);
const lion = puppet({
  parts: {
    hindLeft: { art: things.lionLeg, at: [-66, 0] },
    hindRight: { art: things.lionLeg, at: [-36, 0] },
    foreLeft: { art: things.lionLeg, at: [22, 0] },
    foreRight: { art: things.lionLeg, at: [52, 0] },
    back: { art: things.lionBack, joint: [-60, -60] },
    head: { art: bold(things.lionHead, 1.45), at: [48, -126] },
  },
  animations: {
    animation: {
      duration: 0.8,
      parts: {
        hindLeft: { y: [0, -12, 0, 0, 0] },
        foreRight: { y: [0, 0, 0, -20, 0] },
        back: { turn: [0, -6, 0] },
        head: { turn: [-12, 12, -12], y: [0, -14, 0, -14, 0] },
      },
    },
  },
});

// ---------------------------------------------------------------- the scenes

interface Custom {
  /** What waits, and what is called the same with "Sp" unless told otherwise. */
  names: readonly [waiting: string, busy?: string];
  /** Where on the stage it stands. */
  at: At;
  /** Mirrored, so that no head stands before what is behind it. */
  flip?: true;
  waiting: unknown[];
  busy: unknown[];
  /** What is there all along, before both. */
  props?: unknown[];
}

/** In the order of the things on the strip. */
export const customs: Custom[] = [
  {
    names: ['fangbianpao'],
    at: [130, 770],
    waiting: [
      <Still name="pole" art={things.pole} at={[-22, 40]} />,
      <Does who={rascal} at={[-54, 0]} face="suspicious" pose={holdingPole} />,
    ],
    busy: [
      <Still name="pole" art={things.pole} at={[-22, 40]} />,
      <Does who={rascal} at={[-54, 0]} face="laughing" pose={holdingPole} move={between(0.3, {}, { lift: 16, head: -8 })} />,
      <Moving art={put(things.bangers, { y: 44 })} at={[76, 170]} every={0.3} turn={[-9, 9, -9]} />,
      <Moving art={things.burst(things.gold)} at={[60, 70]} every={0.3} {...flash([0.3, 1.2, 0.3])} />,
      <Moving art={things.burst('#FFFFFF')} at={[94, 82]} every={0.22} {...flash([1, 0.2, 1])} />,
    ],
  },
  {
    names: ['wushi'],
    at: [352, 770],
    waiting: [
      <Node name="hindLegs" at={[-50, 0]} picture={both(put(things.lionLeg, { x: 15 }))} />,
      <Node name="headlessLion" picture={put(things.lionBack, { scale: 0.8, x: -10, y: 4 })} />,
      <Does who={dancer} at={[44, 0]} face="thinking" pose="cheer" move={between(1.6, { body: -5 }, { body: 5 })} />,
    ],
    busy: [<Figure name="lion" rig={lion} animation="animation" />],
    props: [<Still name="drum" art={bold(things.drum, 0.85)} at={[-112, -16]} />],
  },
  {
    names: ['daniangao'],
    at: [132, 1114],
    flip: true,
    waiting: [
      <Still name="mortar" art={things.mortar} at={[54, 0]} />,
      <Does
        who={strongMan}
        at={[-50, 0]}
        face="suspicious"
        pose={{ arms: [hip, { to: 'aside', y: -60 }], hands: ['fist', 'fist'] }}
        holds={{ right: held(things.mallet, 0, 0.85, -56) }}
      />,
    ],
    busy: [
      <Still name="mortar" art={things.mortar} at={[54, 0]} />,
      <Moving art={things.dough} at={[54, 52]} every={0.6} tall={[1.5, 0.7, 1.5]} wide={[0.8, 1.2, 0.8]} />,
      <Does
        who={strongMan}
        at={[-50, 0]}
        face="laughing"
        pose={pounding(20)}
        holds={{ right: held(things.mallet, 0, 0.85, -14) }}
        move={between(0.6, { ...pounding(130), body: -6 }, { ...pounding(20), body: 4 })}
      />,
    ],
  },
  {
    names: ['tiechuanghua'],
    at: [132, 584],
    waiting: [<Does who={aunt} at={[-66, 0]} face="thinking" pose={atWindow(-20)} />],
    busy: [
      <Node name="paperCuts" at={[44, 140]} picture={both(put(things.paperCut, { x: 33, scale: 0.76 }))} />,
      <Does who={aunt} at={[-66, 0]} face="laughing" pose={atWindow(0)} move={between(0.6, atWindow(-40), atWindow(0))} />,
    ],
  },
  {
    names: ['dayeBreath', 'dayeSp'],
    at: [372, 1112],
    waiting: [
      <Still name="litter" art={things.litter} at={[36, 2]} />,
      <Does who={sweeper} at={[-44, 0]} face="angry" move={scratching} />,
    ],
    busy: [
      <Moving art={effect('dust', { scale: 0.4 })} at={[42, 10]} every={0.7} {...flash([0.6, 1.1, 0.6])} />,
      <Does who={sweeper} at={[-44, 0]} face="relieved" pose={toTheRight(20)} move={between(0.7, { body: -4 }, { body: 6 })} />,
      <Moving art={things.broom} at={[4, 76]} every={0.7} turn={[-8, -36, -8]} />,
    ],
    props: [<Still name="dustpan" art={things.dustpan} at={[100, 6]} />],
  },
  {
    names: ['baojiaozi'],
    at: [628, 946],
    waiting: [
      <Does who={granny} at={[0, 8]} face="begging" pose="shrug" />,
      <Still name="boardAndWrappers" art={things.table('#E0B27A') + things.wrappers} at={[0, -12]} />,
    ],
    busy: [
      <Does who={granny} at={[0, 8]} face="laughing" move={kneading} />,
      <Still
        name="boardAndDumplings"
        art={things.table('#E0B27A') + things.dumplings + bold(things.filling, { scale: 0.66, x: 52, y: -72 })}
        at={[0, -12]}
      />,
      <Moving art={things.dumpling} at={[-54, 80]} y={[0, -50, 0]} turn={[-30, 30, -30]} />,
    ],
  },
  {
    names: ['hongbao'],
    at: [610, 768],
    waiting: [
      <Does who={uncle} at={[52, 0]} face="shocked" move={scratching} turn={-0.7} />,
      <Does who={niece} at={[-52, 0]} face="begging" pose="beg" move="beg" />,
    ],
    busy: [
      <Does
        who={uncle}
        at={[52, 0]}
        face="crying"
        turn={-0.7}
        pose={{ arms: [{ to: 'chest' }, hip] }}
        holds={{ left: held(things.envelope, -30, 0.55, -20) }}
      />,
      <Does
        who={niece}
        at={[-52, 0]}
        face="laughing"
        pose={{ arms: [{ to: 'aside' }, hip] }}
        move={between(0.45, {}, { lift: 30, head: 8 })}
        holds={{ left: held(things.envelopes, -50, 0.6) }}
      />,
    ],
  },
  {
    names: ['jiejie'],
    at: [410, 944],
    flip: true,
    waiting: [
      <Does
        who={sister}
        at={[-26, 0]}
        face="sleepy"
        pose={{ arms: [[30, 10], ear], hands: ['fist', 'open'] }}
        holds={{ left: put(things.fan, { turn: -130 }) }}
      />,
      <Node name="wish" at={[72, 104]} picture={things.wishForMusic} flip components={[rocks(6, 1.4)]} />,
    ],
    busy: [
      <Does who={sister} at={[-26, 0]} face="laughing" move="dance" holds={{ left: things.fan, right: things.fan }} />,
      <Moving art={put(things.radio, { y: -30, scale: 0.85 })} at={[66, 44]} every={0.35} tall={[1, 1.14, 1]} />,
      <Moving art={effect('notes', { scale: 0.5, colour: things.gold })} at={[80, 130]} y={[0, -16, 0]} turn={[-12, 12, -12]} />,
    ],
    props: [<Still name="stool" art={things.stool} at={[66, 0]} />],
  },
  {
    names: ['songli'],
    at: [378, 580],
    waiting: [
      <Does who={motherInLaw} at={[46, 4]} face="suspicious" pose="crossed" turn={-0.8} />,
      <Does
        who={suitor}
        at={[-52, 0]}
        face="scared"
        pose={{
          arms: [
            [16, 30],
            [16, 30],
          ],
          hands: ['open', 'open'],
        }}
        turn={0.8}
      />,
    ],
    busy: [
      <Does who={motherInLaw} at={[46, 4]} face="love" pose="shock" turn={-0.8} />,
      <Does who={suitor} at={[-52, 0]} face="laughing" pose={toTheRight(10)} move={between(0.8, {}, { body: 10, head: 8 })} turn={0.8} />,
      <Moving art={bold(things.gift, 0.8)} at={[0, 76]} turn={[-6, 6, -6]} />,
    ],
  },
  {
    names: ['momo'],
    at: [118, 920],
    waiting: [donkey('sleepy', 'idle'), <Still name="millBed" art={things.millBed} at={[-26, 0]} />],
    busy: [
      donkey('sad', 'walk'),
      <Still name="millBed" art={things.millBed} at={[-26, 0]} />,
      <Node name="soyMilk" at={[-26, 0]} picture={things.soyMilk} />,
      <Moving art={things.millstone} at={[-24, 78]} every={0.5} turn={[-3, 3, -3]} x={[-2, 2, -2]} />,
    ],
  },
  {
    names: ['maobi'],
    at: [626, 584],
    waiting: [
      <Does who={scholar} at={[0, 24]} face="thinking" move={scratching} />,
      <Still name="desk" art={things.table('#8A4A3C') + things.inkAndPaper} at={[0, -4]} />,
    ],
    busy: [
      <Node name="couplets" at={[0, 214]} picture={both(put(things.couplet, { x: 88 }))} />,
      <Does
        who={scholar}
        at={[0, 24]}
        face="relieved"
        pose={writing(0)}
        holds={{ right: held(things.brush, 0, 0.9) }}
        move={between(0.8, writing(0), { ...writing(-40), head: 6 })}
      />,
      <Still name="desk" art={things.table('#8A4A3C') + things.inkAndPaper} at={[0, -4]} />,
      <Node name="writing" at={[-15, 24]} picture={[-24, 0, 24].map((x, i) => put(things.flourish, { x, turn: i * 30 - 20 })).join('')} />,
    ],
  },
  {
    names: ['xiang'],
    at: [626, 1114],
    waiting: [
      <Still name="rockets" art={things.rockets} at={[58, 0]} />,
      <Does who={daredevil} at={[-56, 0]} face="begging" pose={{ arms: [ear, [34, 0]], hands: ['open', 'point'] }} />,
    ],
    busy: [
      <Moving art={things.rockets} at={[58, 0]} every={0.3} y={[0, -10, 0]} />,
      <Does
        who={daredevil}
        at={[-62, 0]}
        face="laughing"
        pose={{ arms: [ear, [24, 0]], hands: ['open', 'fist'] }}
        holds={{ right: held(things.incense, 0, 0.6, 100) }}
      />,
      <Moving art={things.burst(things.gold)} at={[0, 36]} every={0.25} {...flash([0.3, 0.8, 0.3])} />,
      <Firework colour="#FF8FB1" at={[-20, 870]} every={1.3} />,
    ],
    props: [<Still name="fireworkBox" art={things.fireworkBox} at={[58, 0]} />],
  },
];

export const busyName = ({ names: [waiting, busy = `${waiting}Sp`] }: Custom) => busy;

export const Both = ({ custom }: { custom: Custom }) => (
  <>
    <Node name={custom.names[0]}>{custom.waiting}</Node>
    <Node name={busyName(custom)} components={[pops()]} hidden>
      {custom.busy}
    </Node>
    {custom.props}
  </>
);
