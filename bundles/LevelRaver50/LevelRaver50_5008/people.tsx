/** The six on the raft, in parts. Everybody's feet stand on 0, 0. */
import { both, box, dot, fill, inked, type Person, shape, solid, stroke, unlined } from 'art';
import { inParts, type Parts } from 'art/people/parts';
import { times } from 'art/places/brush';

/**
 * What everybody starts from; a passenger's own looks replace single entries.
 */
const worried: Person = { brows: 'sad', mouth: 'wobble', scale: 0.7 };

/** Arms that hang, and arms that are thrown up at the rescue. */
function armsOf(who: Parts, reach = 1) {
  // Only the right shoulder is asked for. The left arm uses the same numbers with x negated, which
  // takes a figure that is even about 0.
  const [x, y] = who.at('armRight1');
  // The hand hangs 18 outside the shoulder and 82 below it, times the reach: for the granny's 0.75
  // that is 61.5, for the student's 0.6 it is 49.2.
  const hanging = (side: 'Left' | 'Right') => who.arm(side, [(side === 'Left' ? -1 : 1) * (x + 18), y + 82 * reach], { slack: 1.08 });
  // Y grows downwards, so the minus lifts the fist above the shoulder.
  const raised = (side: 'Left' | 'Right') =>
    who.arm(side, [(side === 'Left' ? -1 : 1) * (x / 2 + 62), y - 34 * reach], { hand: 'fist', slack: 1.4, elbow: 'low' });
  // The hanging arms stay apart, because the scene replaces a single one for the athlete and the
  // uncle. The raised ones are only ever shown as a pair.
  return { left: hanging('Left'), right: hanging('Right'), up: raised('Left') + raised('Right') };
}
const passenger = (looks: Person, reach?: number) => {
  // The later spread wins: the athlete keeps the sad brows but has grit for a mouth, and the uncle
  // is 0.68 in scale instead of 0.7. A reach left out arrives as undefined, and armsOf then takes
  // its default of 1.
  const parts = inParts({ ...worried, ...looks });
  return { parts, arms: armsOf(parts, reach) };
};
export type Passenger = ReturnType<typeof passenger>;

export const athlete = passenger({
  age: 'man',
  build: 'strong',
  stature: 'tall',
  skull: 'square',
  skin: 'fair',
  hair: 'flattop',
  hairColour: '#7D4E33',
  nose: 'round',
  mouth: 'grit',
  top: { kind: 'undershirt', colour: '#FFFFFF' },
  bottom: { kind: 'shorts', colour: '#3F5FA0' },
});
/**
 * The fist has to meet the dumbbell. With his feet at 206, 768 it comes to 84, 438, and the
 * dumbbell hangs at 90, 410.
 */
export const liftingArm = athlete.parts.arm('Left', [-122, -330], { hand: 'fist', slack: 1.3, elbow: 'low' });
/** Suspiciously square, and one corner is brown. Around his navel. */
export const tightShirt =
  shape(box(-40, 20, 80, 30, 5), '#6B3A24', 4) +
  solid(
    'M-56 -70L-28 -76Q0 -50 28 -76L56 -70Q58 -44 70 -30L50 36H-50L-70 -30Q-58 -44 -56 -70Z',
    '#EE4450',
    times(6, (i) => stroke(box(-32 + (i % 2) * 34, -42 + Math.floor(i / 2) * 25, 30, 21, 4), 3.5, '#8A2440')),
    6,
  );
/**
 * Lies beneath the shirt and is shown once the chocolate is gone.
 */
export const tummy = solid('M-46 -30C-84 30 -40 56 0 56S84 30 46 -30Q0 -50 -46 -30Z', '#FFFFFF', stroke('M-6 24Q0 32 6 24', 4, '#B8B0CC'));

export const granny = passenger(
  {
    age: 'grandma',
    build: 'slim',
    stature: 'short',
    skin: 'fair',
    hair: 'bun',
    glasses: 'round',
    brows: 'raised',
    mouth: 'smile',
    top: { kind: 'cardigan', colour: '#B98CE8' },
  },
  0.75,
);

export const clown = passenger({
  age: 'man',
  build: 'slim',
  stature: 'middle',
  skull: 'long',
  skin: 'tan',
  hair: 'horseshoe',
  hairColour: '#7D4E33',
  nose: 'long',
  marks: ['bags'],
  top: { kind: 'striped', colour: '#FFD83A', second: '#8C4FE0' },
  bottom: { kind: 'trousers', colour: '#2FB8B0' },
  shoes: '#EE3040',
});
const curl = (x: number, y: number, colour: string) => <circle cx={x} cy={y} r={34} {...inked(colour, 7)} />;
/**
 * Placed on the clown's own face, so it follows his skull. The curls come first, and the white
 * face covers their inner halves; eyes, mouth and nose have to come after it.
 */
export const makeUp = clown.parts.on(
  'face',
  both(curl(84, -22, '#4C9BE8') + curl(72, -72, '#FFD83A') + curl(30, -104, '#FF5F7A')) +
    shape('M0 -92C104 -92 96 112 0 112S-104 -92 0 -92Z', '#FFFFFF', 7) +
    both(
      unlined(fill('M30 -66L50 -14L30 34L10 -14Z', '#4C9BE8')) +
        <ellipse cx={30} cy={-14} rx={15} ry={18} {...inked('#FFFFFF', 5)} /> +
        dot(29, -10, 4),
    ) +
    shape('M-46 80C-46 40 46 40 46 80Q40 98 0 86Q-40 98 -46 80Z', '#EE3040', 5) +
    stroke('M-28 78Q0 58 28 78', 6) +
    <circle cy={24} r={22} {...inked('#EE3040', 6)} />,
);

export const lastOfTheMakeUp = clown.parts.on('face', unlined(both(dot(46, 30, 13, '#FF8F9A'))));

export const student = passenger(
  {
    age: 'boy',
    skin: 'brown',
    hair: 'bowl',
    hairColour: '#4F3430',
    top: { kind: 'school' },
    bottom: { kind: 'shorts', colour: '#33385C' },
  },
  0.6,
);

export const uncle = passenger({
  age: 'man',
  build: 'big',
  stature: 'middle',
  skull: 'oval',
  skin: 'light',
  hair: 'slick',
  hairColour: '#33283A',
  beard: 'pencil',
  nose: 'bulb',
  top: { kind: 'plain', colour: '#34305C' },
  bottom: { kind: 'trousers', colour: '#C4413F' },
  shoes: 'bare',
  scale: 0.68,
});
/**
 * With his feet at 392, 1018 the fist is at 292, 708, on the lower part of the phone around 292,
 * 668. When the phone is lost, his hanging left arm takes its place.
 */
export const phoningArm = uncle.parts.arm('Left', [-100, -310], { hand: 'fist', slack: 1.2, elbow: 'low' });

export const worker = passenger({
  age: 'woman',
  build: 'slim',
  stature: 'middle',
  skull: 'heart',
  skin: 'fair',
  hair: 'pixie',
  hairColour: '#C4502F',
  glasses: 'square',
  marks: ['bags'],
  top: { kind: 'suit', colour: '#3F7FD8', second: '#FFFFFF' },
  bottom: { kind: 'skirt', colour: '#33385C' },
  scale: 0.68,
});
/**
 * Both hands rest at the height of the laptop: 1022 - 126 = 896, and it lies at 886. The pair
 * replaces both hanging arms.
 */
export const typingArms = worker.parts.arm('Left', [-50, -126], { slack: 1.2 }) + worker.parts.arm('Right', [50, -126], { slack: 1.2 });
