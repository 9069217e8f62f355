import { Level, Node, scenery, spot } from 'Script/Game/Level/scene';
import { Pairs } from 'Script/Game/Level/scene/pairs';
import { animal, colours, effect, inked, type Person, person, place, put, stranger, stroke, thing } from 'art';

const ages = ['man', 'grandpa', 'woman', 'grandma', 'man', 'woman', 'boy', 'man', 'grandpa', 'woman', 'grandma', 'girl'] as const;
const singers = ages.map((age, i): Person => ({ ...stranger(`karaoke ${i}`, { age }), face: 'laughing' }));
const head = (singer: Person, scale: number) => person({ ...singer, crop: 'head', scale });

/** What each song is about. Faces and these let the answer do without words. */
const subjects = [
  'taxi',
  'balloon',
  'moon',
  'rose',
  'umbrella',
  'sailboat',
  'star',
  'tomato',
  'snowman',
  'butterfly',
  'rainbow',
  'panda',
] as const;
const sleeve = (subject: (typeof subjects)[number], size: number) =>
  subject === 'panda' ? animal('panda', { crop: 'head', face: 'sad', scale: size / 190 }) : thing(subject, { size });

const hall = place('stage', { light: 'night' });
const dimmed = <rect x={-175} y={-200} width={1100} height={1734} fill="#1E0F3C" opacity={0.55} />;
const phrase = (number: number) => `level3185.text${number}`;

export default (
  <Level name="LevelRaver31_3185" place={hall}>
    <Node name="dimmed" at={spot(0, 0)} picture={scenery(dimmed, 0.1)} />
    <Pairs
      at={spot(375, 750)}
      widths={[300, 270]}
      fontSize={26}
      pairs={singers.map((singer, i) => [
        { say: phrase(i + 1), sound: phrase(i + 1), picture: head(singer, 0.26) },
        { say: phrase(i + 13), picture: sleeve(subjects[i], 54) },
      ])}
    />
  </Level>
);

const microphone = thing('microphone', { size: 110 });
const soloist = person({ ...singers[0], x: 375, y: 1090, pose: { arms: [{ to: 'high' }, { to: 'chest' }], hands: ['open', 'fist'] } });
const singing = soloist + put(microphone, { x: 372, y: 818 });
const solo = place('stage') + singing + effect('notes', { x: 560, y: 680 });
export const cover = { art: solo, cut: [375, 710, 560] };

const choir = [2, 3, 1, 5].map((singer, i) =>
  person({ ...singers[singer], pose: 'cheer', scale: 0.7, x: [20, 730, 170, 580][i], y: i < 2 ? 900 : 1000 }),
);
export const end = {
  art: place('stage') + effect('confetti', { x: 375, y: 540, scale: 2 }) + choir.join('') + singing,
  cut: [375, 770, 688],
};

const joined = (singer: Person, i: number) =>
  put(
    <>
      <rect x={-160} y={-54} width={320} height={108} rx={28} {...inked(colours.cream)} />
      {stroke('M-50 0H50', 12, colours.red)}
      {put(head(singer, 0.4), { x: -96 })}
      {put(sleeve(subjects[i], 86), { x: 98 })}
    </>,
    { x: i < 6 ? 205 : 545, y: 445 + (i % 6) * 122 },
  );
export const answer = { art: hall + dimmed + singers.map(joined).join(''), cut: [375, 750, 780] };
