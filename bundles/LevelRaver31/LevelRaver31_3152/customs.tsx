/** Twelve little scenes, each twice: waiting for the one thing that it lacks, and in full swing. All stand on 0, 0. */
import { Figure, Node, pops, rocks } from 'Script/Game/Level/scene';
import { between, bold, both, effect, put } from 'art';
import {
  type At,
  atWindow,
  aunt,
  Does,
  dancer,
  daredevil,
  donkey,
  ear,
  Firework,
  flash,
  granny,
  held,
  hip,
  holdingPole,
  kneading,
  lion,
  Moving,
  motherInLaw,
  niece,
  pounding,
  rascal,
  Still,
  scholar,
  scratching,
  sister,
  strongMan,
  suitor,
  sweeper,
  toTheRight,
  uncle,
  writing,
} from './actors';
import * as things from './things';

// ---------------------------------------------------------------- the scenes

interface Custom {
  /** What waits, and what is called the same with "Sp" unless told otherwise. */
  names: readonly [waiting: string, busy?: string];
  /** Where on the stage it stands. */
  at: At;
  /** Mirrored, so that no head stands before what is behind it. */
  flip?: true;
  /**
   * Shown from the start under the first name, until the match swaps it for the busy half. The
   * order is the order of painting: granny comes before her board, so the board stands in front of
   * her, and the other way round she would cover it. In a mirrored scene everything here is
   * mirrored as well; the wish for music carries a flip of its own, so that it is mirrored twice
   * and its notes read the right way round.
   */
  waiting: unknown[];
  /**
   * Takes the place of the waiting half as a whole, so whatever should seem to stay must be listed
   * here again with the same coordinates. The mortar is at [54, 0] in both halves; with another
   * place here it would jump at the moment of the match. What needs no repeating belongs in props.
   * Things that work together share their pace: the dough is squashed every 0.6, which is also the
   * length of a blow with the mallet, and changing only one of them would let the two drift apart.
   */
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

/**
 * The default steps in only when the second name is missing: ['momo'] gives "momoSp", while
 * ['dayeBreath', 'dayeSp'] gives "dayeSp" and not "dayeBreathSp". The level's class keeps its own
 * table with both names written out and swaps nodes by them, so a name changed here has to be
 * changed there as well. The end picture uses this function too, to show all the busy halves at
 * once. It can be handed straight to map, because it takes a single parameter and ignores the
 * index.
 */
export const busyName = ({ names: [waiting, busy = `${waiting}Sp`] }: Custom) => busy;

/**
 * Puts both halves and the props side by side without a node of its own, so they share the 0, 0 of
 * the corner that holds them. The busy half starts hidden and pops when it is shown. The props lie
 * outside both halves, so the swap leaves them alone, and they come last, so they are painted in
 * front: the firework box covers the lower ends of the rockets in either half. As all of it hangs
 * in one corner, turning that corner after a wrong gift shakes people and props together.
 */
export const Both = ({ custom }: { custom: Custom }) => (
  <>
    <Node name={custom.names[0]}>{custom.waiting}</Node>
    <Node name={busyName(custom)} components={[pops()]} hidden>
      {custom.busy}
    </Node>
    {custom.props}
  </>
);
