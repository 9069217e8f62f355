import { Figure, Level, Node, photo, pops, Subtitle, spot } from 'Script/Game/Level/scene';
import { Keyboard } from 'Script/Game/Level/scene/keyboard';
import { inked, place, rigOf, stranger, thing } from 'art';
import { sayings } from './sayings';

const rows = Array.from({ length: 10 }, () => Array<string>(9).fill(''));
for (const { text, places } of sayings) for (const [i, { row, column }] of places.entries()) rows[row][column] = text[i];

const mum = rigOf(
  { ...stranger('nagging', { age: 'woman' }), hair: 'perm', marks: ['folds'], top: { kind: 'apron' }, face: 'suspicious', pose: 'hips' },
  { names: { animation: 'idle', talk: 'talk', dizzy: { move: 'idle', face: 'dizzy' } }, scale: 0.72 },
);
/** Where Mum has it all from. */
const granny = rigOf(
  { ...stranger('granny knows best', { age: 'grandma' }), hair: 'bun', top: { kind: 'apron' }, face: 'angry', pose: 'scold' },
  { names: { animation: { move: 'idle', face: 'suspicious' }, talk: 'talk' }, scale: 0.74 },
);
const son = rigOf(
  { ...stranger('lie-in', { age: 'man' }), hair: 'messy', hairColour: '#3A2A28', top: { kind: 'pyjamas' }, face: 'sleepy' },
  { names: { animation: 'idle', dizzy: { move: 'idle', face: 'dizzy' } }, scale: 0.72 },
);

/** What each saying is about: it heaps up between the two. */
const topics = [
  'jeans',
  'babyBottle',
  'thermos',
  'broom',
  'phone',
  'alarmClock',
  'takeaway',
  'flyingMoney',
  'heart',
  'redEnvelope',
  'sun',
  'moon',
  'bulb',
  'rice',
] as const;
const heap = [5, 4, 3, 2].flatMap((count, tier) =>
  Array.from({ length: count }, (_, i) => spot(400 + (i - (count - 1) / 2) * 54, 490 - tier * 66)),
);

const casing = <rect x={-360} y={-392} width={720} height={784} rx={34} {...inked('#3F8F96')} />;

const level = (
  <Level name="LevelRaver50_5006" place={place('bedroom')} front={<Subtitle edges={undefined} at={spot(375, 428)} />}>
    <Node name="granny" at={spot(96, 606)} components={[pops()]} hidden>
      <Figure name="listening" rig={granny} animation="animation" flip />
    </Node>
    <Figure name="mum" at={spot(130, 622)} rig={mum} animation="animation" />
    <Figure name="son" at={spot(622, 694)} rig={son} animation="animation" flip />
    {topics.map((topic, i) => (
      <Node name={`topic${i + 1}`} at={heap[i]} picture={thing(topic, { size: 76 })} components={[pops()]} hidden />
    ))}
    <Keyboard at={spot(375, 912)} rows={rows} pitch={[77, 75]} fontSize={38}>
      <Node name="casing" picture={{ art: casing, density: 1 }} />
    </Keyboard>
  </Level>
);
export default level;

const aboveTheKeys = { at: spot(375, 330), tall: 470, show: topics.map((_, i) => `topic${i + 1}`), hide: ['keyContainer'] };
export const cover = photo(level, aboveTheKeys);
export const end = photo(level, {
  ...aboveTheKeys,
  show: [...aboveTheKeys.show, 'granny'],
  moved: { mum: [100, 0] },
  plays: { son: 'dizzy', mum: 'dizzy', listening: 'talk' },
});
