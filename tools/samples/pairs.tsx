import { Pairs } from 'Script/Game/Level/scene/pairs';

const animals = ['cat', 'dog', 'cow'];
const cries = ['miaow', 'woof', 'moo'];
const side = (word: string) => ({ say: `level1234.${word}`, sound: `level1234.${word}` });

export const pairs = {
  nodes: [<Pairs pairs={cries.map((cry, i) => [side(cry), side(animals[i])])} />],
  lines: Object.fromEntries([...animals, ...cries].map((word) => [word, 1])),
};
