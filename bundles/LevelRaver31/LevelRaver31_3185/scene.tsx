import { Level, Node, rocks, scenery, spot } from 'Script/Game/Level/scene';
import { Pairs } from 'Script/Game/Level/scene/pairs';
import { animal, colours, effect, inked, type Person, person, place, put, stranger, stroke, thing, wash } from 'art';
import { gala } from './gala';
import { neighbours } from './neighbours';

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
const dimmed = <rect x={-175} y={-200} width={1100} height={1734} fill={wash(['#2A1458', '#4B1F86', '#2A1458'])} opacity={0.72} />;
const phrase = (number: number) => `level3185.text${number}`;

export default (
  <Level name="LevelRaver31_3185" place={hall}>
    <Node name="dimmed" at={spot(0, 0)} picture={scenery(dimmed, 0.1)} />
    <Node name="gala" at={spot(0, 0)} picture={scenery(gala(singers), 1)} hidden />
    {neighbours.map(({ name, suffering, won, x, y }) => (
      <Node name={`neighbour_${name}`} at={spot(x, y)}>
        <Node name={`suffering_${name}`} picture={{ art: suffering, density: 1.3 }} />
        <Node name={`won_${name}`} picture={{ art: won, density: 1.3 }} components={[rocks(4, 0.4)]} hidden />
      </Node>
    ))}
    <Pairs
      at={spot(375, 700)}
      widths={[300, 270]}
      height={65}
      gap={13}
      fontSize={26}
      pairs={singers.map((singer, i) => [
        { say: phrase(i + 1), sound: phrase(i + 1), picture: head(singer, 0.25) },
        { say: phrase(i + 13), picture: sleeve(subjects[i], 46) },
      ])}
    />
  </Level>
);

const audience = (mood: 'suffering' | 'won', up = 0) => neighbours.map((one) => put(one[mood], { x: one.x, y: one.y - up })).join('');

const microphone = thing('microphone', { size: 110 });
const soloist = person({ ...singers[0], x: 375, y: 1010, pose: { arms: [{ to: 'high' }, { to: 'chest' }], hands: ['open', 'fist'] } });
const singing = soloist + put(microphone, { x: 372, y: 738 });
export const cover = {
  art: place('stage') + singing + effect('notes', { x: 560, y: 600 }) + audience('suffering', 330),
  cut: [375, 690, 600],
};
export const end = { art: place('stage') + gala(singers) + audience('won'), cut: [375, 690, 688] };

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
