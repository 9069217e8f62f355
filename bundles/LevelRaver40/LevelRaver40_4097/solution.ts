import type { Player } from 'tools/workbench';

/** Pages every strip until the window shows this culprit's feature. */
async function compose({ node, tap, until }: Player, culprit: number) {
  await until('#anniu');
  const across = (name: string) => node(name).toWorld({ x: 0, y: 0 }).x;
  for (const strip of [0, 1, 2, 3]) {
    const pages = Math.round((across(`article_${strip}_${culprit}`) - across('blankFace')) / 370);
    for (let page = 0; page < Math.abs(pages); page++) await tap(`${pages < 0 ? 'left' : 'right'}Btn_${strip}`);
  }
  await tap('#anniu');
}

const draw = (culprits: number[]) => async (player: Player) => {
  for (const culprit of culprits) await compose(player, culprit);
};

export default draw([0, 1, 2, 3]);

/** One wrong face among four is enough. */
export const lose = draw([4, 1, 2, 3]);
