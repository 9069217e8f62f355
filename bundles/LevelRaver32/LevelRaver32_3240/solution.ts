import type { Player } from 'tools/workbench';

export default async ({ drag, slide, tap, hearOut }: Player) => {
  const tests = [
    () => drag('jianDrag', 'womanConnector'),
    () => drag('luopanDrag', 'womanConnector'),
    () => drag('yanDrag', 'womanConnector'),
    () => tap('zhuaClickNode'),
    () => slide('manClothTouchNode', 'down', 100),
    () => slide('womanLegTouchNode', 'up'),
    () => slide('shoeTouchNode', 'down'),
    () => drag('waziDrag', 'womanConnector'),
    () => slide('paiTouchNode', 'right'),
  ];
  for (const test of tests) {
    await hearOut();
    await test();
  }
};
