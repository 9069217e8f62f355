import type { Meant, Player } from 'tools/workbench';

const things = [
  'briefcase',
  'pillow',
  'phone',
  'coffee',
  'ufotoy',
  'laptop',
  'uniform',
  'casual',
  'salad',
  'beefchop',
  'microphone',
  'poster',
];
const treats = ['pillow', 'phone', 'ufotoy', 'casual', 'beefchop', 'microphone'];

/** Everything to whom it suits, but for the mistakes. */
export async function sort({ drag, until }: Player, mistakes: string[] = []) {
  for (const thing of things) {
    await until(`${thing}Drag`);
    await drag(`${thing}Drag`, treats.includes(thing) === mistakes.includes(thing) ? 'rightConnector' : 'leftConnector');
  }
}

export default (player: Player) => sort(player);

export const lose = (player: Player) => sort(player, ['pillow', 'laptop', 'uniform', 'casual']);

/** Only the answer tells whether the last gift was right. */
export const meant: Meant = { secondPlace: 'night', win: true };
