/** The boy, the bully with his sidekick, and the four who help. Feet stand on 0, 0. */
import { colours, dot, figure, limb, type Person, person, put, rigOf, shape, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';

/**
 * Later pieces cover earlier ones. The notes reach from about -44 down to -10 and the purse starts
 * at -26, so only their upper edges stick out.
 */
export const wallet = (
  <>
    {put(shape('M-34 -44H30V-10H-34Z', '#8CCF86', 4), { turn: -8 })}
    {put(shape('M-24 -42H40V-10H-24Z', '#A8E29F', 4), { turn: 8 })}
    {solid('M-50 -26H50V38H-50Z', '#F2883B', stroke('M-42 -17H42V29H-42Z', 3, '#FFD9A0'))}
    {shape('M54 -6H24Q12 6 24 18H54Z', '#C9622A', 5) + dot(32, 6, 5, colours.yellow)}
  </>
);

// ---------------------------------------------------------------- the boy

const pupil: Person = {
  who: 'bo',
  hair: 'bowl',
  glasses: 'round',
  eyeShape: 'round',
  top: { kind: 'cardigan', colour: colours.blue },
  bottom: { kind: 'trousers', colour: '#3B4A80' },
};
/**
 * Cut into parts, so that the scene can change a face or an arm without redrawing the body. All
 * parts come from this one scale and therefore fit together.
 */
const boy = inParts({ ...pupil, scale: 0.96, pose: {} });
/**
 * Mirrors one hand position to both sides: arms(62, -86) puts the hands at -62 and 62, both 86
 * above the feet, since y counts downwards in the drawings.
 */
const arms = (x: number, y: number) => boy.arm('Left', [-x, y]) + boy.arm('Right', [x, y]);
/**
 * Symmetrical about 0, from the shoulders at -172 to the hem. It has to come before the body in a
 * sum, as in caped, or it would cover his back and front alike.
 */
const cape = solid('M-36 -172H36Q90 -140 106 -34Q76 -46 56 -24Q0 -44 -56 -24Q-76 -46 -106 -34Q-90 -140 -36 -172Z', colours.red);
/**
 * Pieces to be stacked on one origin: body first, then a head, then arms. The right hand of
 * clutching rests where armsDown has it, and only the left is raised, to hold the wallet. In the
 * first scene the scared and sobbing heads sit on skull, while worried and brave are used without
 * it.
 */
export const good = {
  body: boy.body(),
  caped: cape + boy.body(),
  armsDown: arms(62, -86),
  clutching: boy.arm('Left', [-66, -112], { hand: 'fist' }) + boy.arm('Right', [62, -86]),
  stop: boy.arm('Left', [-112, -168], { hand: 'open', slack: 1.05 }) + boy.arm('Right', [62, -106], { hand: 'fist', slack: 1.5 }),
  skull: boy.only(/^skull$/),
  scared: boy.head({ face: 'scared', tint: 'none', extra: 'tears', turn: -0.5 }),
  sobbing: boy.head({ face: 'sobbing' }),
  worried: boy.head({ face: 'neutral', brows: 'sad', mouth: 'frown' }),
  brave: boy.head({ face: 'happy', brows: 'angry', turn: -0.5 }),
};

// ---------------------------------------------------------------- the bully

const lout: Person = {
  age: 'teenboy',
  build: 'big',
  stature: 'middle',
  skull: 'square',
  skin: 'fair',
  nose: 'snub',
  browShape: 'thick',
  hair: 'mohawk',
  hairColour: '#7BC043',
  marks: ['plaster'],
  top: { kind: 'hoodie', colour: '#4B4468' },
  bottom: { kind: 'trousers', colour: '#7A5A3C' },
};
/**
 * The same lout is built at several sizes: 1.24 here, 0.9 at home, 1.14 the next day. Change his
 * looks in lout, so that he stays one person in all the scenes.
 */
const large = inParts({ ...lout, scale: 1.24, pose: {} });
/**
 * The left arm is part of the body, because only the right one changes. When the wallet is handed
 * over, demanding gives way to holding and glaring to gloating, in a single swap.
 */
export const atSchool = {
  body: large.body() + large.arm('Left', [-124, -230], { hand: 'fist', slack: 1.4 }),
  demanding: large.arm('Right', [178, -290], { hand: 'open', elbow: 'low' }),
  holding: large.arm('Right', [164, -392], { hand: 'fist', elbow: 'low' }),
  glaring: large.head({ face: 'angry', turn: 0.6 }),
  gloating: large.head({ face: 'evil', turn: 0.6 }),
};

/**
 * Smaller than at school, for at home he has to fit into half the width of the stage.
 */
const small = inParts({ ...lout, scale: 0.9, pose: {} });
/**
 * Names clothes only, so hair, skin and build still come from lout. The heads and arms of atHome
 * go with either outfit and need no second set.
 */
const flashy: Person = {
  top: { kind: 'hoodie', colour: '#FF6FB0' },
  bottom: { kind: 'trousers', colour: '#FFFDF5' },
  shoes: colours.yellow,
};
/** His sleeves stay as they are: what he bought has none. */
export const atHome = {
  plain: small.body(),
  flashy: small.body(flashy) + small.on('torso', limb('M-40 -128Q0 -30 40 -128', colours.yellow, 13) + thing('gem', { size: 62, y: -62 })),
  cap: small.on('head', thing('crown', { size: 120, x: -40, y: -222, turn: -20 })),
  hips: small.arm('Left', [-88, -172], { hand: 'fist', slack: 1.4 }) + small.arm('Right', [104, -230], { hand: 'thumb', elbow: 'low' }),
  leftUp: small.arm('Left', [-88, -300], { hand: 'open', elbow: 'low' }),
  rightUp: small.arm('Right', [88, -300], { hand: 'open', elbow: 'low' }),
  vein: small.on('head', put(stroke('M0 0l24 -22M8 16l32 -6M-14 -10l6 -30', 8, colours.yellow), { x: 104, y: -170 })),
  smug: small.head({ face: 'smug', mouth: 'smile' }),
  howling: small.head({ face: 'sobbing' }),
};

/** His 0, 0 lies in his middle, for he is going to spin. */
export const nextDay = rigOf(
  { ...lout, face: 'evil', turn: 0.6, pose: 'point' },
  {
    scale: 1.14,
    names: {
      idle: 'idle',
      talk: 'talk',
      cornered: { move: 'idle', face: 'shocked' },
      animation2: {
        duration: 0.5,
        once: true,
        steps: [
          { at: 0, face: 'shocked' },
          { at: 0.2, whole: -10, lift: 30 },
          { at: 0.5, whole: -6 },
        ],
      },
      animation: {
        duration: 0.4,
        steps: [
          { at: 0, face: 'sobbing', arms: [{ to: 'high' }, { to: 'high' }], hands: ['open', 'open'] },
          { at: 0.2, arms: [{ to: 'aside' }, { to: 'aside' }], head: 6 },
          { at: 0.4, arms: [{ to: 'high' }, { to: 'high' }] },
        ],
      },
    },
  },
);
/**
 * A still for the picture of the ending, where the node with the moving figure is hidden.
 */
export const flying = person({ ...lout, face: 'sobbing', pose: 'jump', scale: 0.56 });

/**
 * Both drawings of the sidekick spread this, scale included, so swapping cocky for surrendering at
 * one node changes neither his size nor his clothes.
 */
const mate: Person = { who: 'finn', hat: 'beanie', hatColour: '#8C6BE0', top: { kind: 'striped', colour: '#5A5578' }, scale: 0.82 };
export const sidekick = person({ ...mate, face: 'smug', pose: 'crossed' });
/**
 * The pole runs from 20 below 0, 0 to 150 above it, and the cloth hangs from its top to the right,
 * between x 4 and 100.
 */
const whiteFlag = limb('M0 20V-150', '#C98A58', 10) + shape('M4 -150Q50 -166 100 -146V-84Q50 -104 4 -88Z', '#FFFFFF');
export const surrendering = person({
  ...mate,
  face: 'scared',
  pose: { arms: [{ to: 'belly' }, { to: 'aside' }], hands: ['mitten', 'fist'] },
  holds: whiteFlag,
});

// ---------------------------------------------------------------- those who help

const headset = {
  name: 'headset',
  bone: 'head',
  y: -96,
  svg: limb('M-104 0C-110 -150 110 -150 104 0Q100 66 44 66', '#33385C', 12) + shape('M-120 -26h26v58h-26ZM94 -26h26v58H94Z', colours.red),
};
const monitor: Person = { who: 'nia', top: { kind: 'school' } };
/**
 * Bowl hair, round glasses and cardigan are the boy's too, which makes the family likeness
 * visible. Only the colour of the cardigan differs.
 */
const dad: Person = {
  who: 'ben',
  build: 'strong',
  hair: 'bowl',
  glasses: 'round',
  beard: 'moustache',
  top: { kind: 'cardigan', colour: '#4CA87A' },
};
const teacher: Person = { who: 'faye' };
const counsellor: Person = { who: 'dora', top: { kind: 'shirt', colour: colours.orange } };
/**
 * The look is spread last and wins over the person's own fields. The headset depends on identity,
 * not on content: a copy such as { ...counsellor } would be drawn without it.
 */
const drawn = (who: Person, look: Person) => figure({ ...who, ...look }, { worn: who === counsellor ? [headset] : [] });

/** Monitor, father, teacher, helpline. */
export const portraits = (scale: number) => [monitor, dad, teacher, counsellor].map((who) => drawn(who, { crop: 'head', turn: 0, scale }));
export const dadAtHome = person({
  ...dad,
  face: 'neutral',
  pose: 'eat',
  holds: thing('coffee', { size: 90, y: -20 }),
  scale: 0.64,
  turn: -0.5,
});
/** She takes it all down. */
export const witness = drawn(monitor, {
  face: 'smug',
  turn: -0.6,
  pose: { arms: [{ to: 'belly' }, { to: 'belly' }], hands: ['fist', 'fist'] },
  holds: { left: thing('notebook', { size: 100, y: -14 }), right: thing('pencil', { size: 70, x: 10, y: -20 }) },
  scale: 0.7,
});
/**
 * Shared by the three allies. Whatever follows the spread overrides it, so the father looks angry
 * but keeps the turn of -0.6.
 */
const stern: Person = { face: 'suspicious', turn: -0.6 };
/**
 * The father comes last and stands in front, a little lower and larger, between the counsellor on
 * the left and the teacher on the right.
 */
export const allies = (
  <>
    {drawn(counsellor, { ...stern, pose: 'hips', x: -140, scale: 0.86 })}
    {drawn(teacher, { ...stern, pose: 'crossed', x: 150, scale: 0.9 })}
    {drawn(dad, { ...stern, face: 'angry', pose: 'hips', y: 10, scale: 1.08 })}
  </>
);
