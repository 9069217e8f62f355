/** Small things that no set of pictures has. Each lies around 0, 0 in a box of 110 × 110; a new one is an entry here. */
import { both, box, colours, dot, fill, glow, ink, inked, limb, shade, shape, solid, stroke } from '../base';

const wood = '#C98A52';
const steel = '#C9D1E0';

export const ownThings = {
  luckyCat: () => (
    <>
      {limb('M30 6Q50 -4 46 -34', '#FFF8EC', 18)}
      {shape('M-32 -22L-34 -50L-12 -38ZM32 -22L34 -50L12 -38Z', '#FFF8EC')}
      {solid(
        'M0 -40C28 -40 38 -24 36 -8C34 4 30 8 34 22C38 42 26 50 0 50C-26 50 -38 42 -34 22C-30 8 -34 4 -36 -8C-38 -24 -28 -40 0 -40Z',
        '#FFF8EC',
      )}
      {stroke('M-20 -16Q-13 -24 -6 -16M6 -16Q13 -24 20 -16M-6 -4Q0 2 6 -4', 4)}
      {fill('M-26 6Q0 16 26 6L28 14Q0 25 -28 14Z', colours.red)}
      <ellipse cy={33} rx={12} ry={16} {...inked(colours.yellow, 4)} />
      {stroke('M0 25V41', 4)}
    </>
  ),
  durian: () => {
    const spikes = Array.from({ length: 14 }, (_, i) => {
      const at = (turn: number, reach: number) => `${Math.round(reach * 1.12 * Math.cos(turn))} ${Math.round(8 + reach * Math.sin(turn))}`;
      return `${i ? 'L' : 'M'}${at((i * Math.PI) / 7, 44)}L${at(((i + 0.5) * Math.PI) / 7, 34)}`;
    }).join('');
    return (
      <>
        {limb('M0 -30Q-2 -42 6 -50', '#8A6A3C', 13)}
        {solid(
          `${spikes}Z`,
          '#A9B84A',
          fill(
            'M-24 -10L-16 -22L-8 -10ZM4 -14L12 -26L20 -14ZM-34 12L-26 0L-18 12ZM-10 12L-2 0L6 12ZM16 10L24 -2L32 10ZM-22 32L-14 20L-6 32ZM4 34L12 22L20 34Z',
            '#7F9136',
          ),
        )}
      </>
    );
  },
  slipper: () => (
    <g transform="rotate(28)">
      {solid(
        'M-12 -48C12 -56 30 -42 27 -12C26 4 22 10 23 24C24 44 14 52 1 52C-14 52 -23 42 -22 22C-21 8 -28 2 -30 -14C-32 -32 -26 -44 -12 -48Z',
        '#BFEAF5',
      )}
      {solid('M-35 -8C-34 -34 -14 -44 0 -44C18 -44 32 -34 32 -8L28 8C14 -6 -16 -6 -29 10Z', colours.blue, both(dot(14, -22, 5, '#FFF')))}
    </g>
  ),
  featherDuster: () => (
    <>
      {limb('M-44 44L2 -2', wood, 13)}
      {solid(
        'M-8 10C-20 -4 -10 -10 -4 -14C-10 -30 4 -32 10 -32C10 -50 30 -46 32 -44C46 -54 54 -38 48 -30C56 -18 44 -10 36 -10C38 4 24 8 18 6C12 18 0 18 -8 10Z',
        '#B5543A',
        stroke('M0 2L40 -38M6 -16L10 -4M22 -30L28 -18', 4, '#7E3430'),
      )}
    </>
  ),
  remote: () => (
    <>
      {solid(box(-21, -48, 42, 96, 12), '#4A4668')}
      {dot(0, -32, 8, colours.red)}
      {[-10, 6, 22].map((y) => [-10, 0, 10].map((x) => dot(x, y, 3.6, '#D9D6E8')))}
      {fill(box(-12, 32, 24, 7, 3), '#8C88A8')}
    </>
  ),
  fryingPan: () => (
    <>
      {limb('M22 22L46 46', colours.red, 14)}
      <circle cx={-10} cy={-10} r={38} {...inked('#5B5F7E')} />
      {dot(-10, -10, 27, '#7A80A3')}
      {stroke('M-26 -18Q-20 -28 -10 -28', 5, '#A9AFCB')}
    </>
  ),
  rollingPin: () => (
    <>
      {limb('M-44 44L44 -44', shade(wood, 0.2), 13)}
      {limb('M-24 24L24 -24', '#E8B27C', 36)}
      {stroke('M-26 12L12 -26', 5, glow('#E8B27C', 0.6))}
    </>
  ),
  spatula: () => (
    <>
      {limb('M-42 42L10 -10', wood, 13)}
      {solid('M2 -6L24 -46L48 -22L10 6Z', steel, stroke('M22 -32L12 -12M32 -24L18 -6', 4))}
    </>
  ),
  kettle: () => (
    <>
      {limb('M-24 -18C-24 -48 24 -48 24 -18', '#4A4668', 11)}
      {shape('M24 8Q38 0 40 -16L52 -14Q50 18 28 28Z', steel)}
      {solid('M0 -24C28 -24 38 2 38 24Q38 40 24 40H-24Q-38 40 -38 24C-38 2 -28 -24 0 -24Z', steel)}
      <circle cy={-27} r={6} {...inked(colours.red)} />
    </>
  ),
  thermos: () => (
    <>
      {solid(box(-22, -30, 44, 80, 10), colours.red, fill('M-30 2H30V18H-30Z', '#FFF3DC'))}
      {solid(box(-17, -50, 34, 26, 8), steel)}
      {limb('M24 -14Q42 -14 42 4T24 24', steel, 11)}
    </>
  ),
  hairDryer: () => (
    <>
      {limb('M6 10L12 44', colours.violet, 22)}
      {solid('M-48 -32L-10 -36C34 -40 46 -20 44 -8C42 14 12 12 -10 8L-48 2Z', colours.pink)}
      {fill('M-46 -28L-34 -29V0L-46 -1Z', '#4A4668')}
      <circle cx={20} cy={-13} r={10} {...inked('#FFF3DC', 4)} />
    </>
  ),
  iron: () => (
    <>
      {limb('M-20 -10C-30 -40 24 -38 30 -8', '#4A4668', 12)}
      {solid('M-50 22C-44 -8 -10 -14 20 -14H38L46 22Z', colours.blue)}
      {solid(box(-52, 20, 102, 14, 6), steel)}
    </>
  ),
  standFan: () => (
    <>
      {limb('M0 0V42M-22 46H22', steel, 11)}
      <circle cy={-14} r={36} {...inked('#EAF6FF')} />
      {[0, 120, 240].map((turn) => (
        <path d="M0 0C-16 -8 -16 -28 2 -30C14 -28 12 -10 0 0Z" {...inked(colours.mint, 4)} transform={`translate(0 -14) rotate(${turn})`} />
      ))}
      <circle cy={-14} r={7} {...inked(colours.yellow, 4)} />
    </>
  ),
  washboard: () => (
    <>
      {solid(box(-30, -48, 60, 98, 8), wood)}
      {solid(box(-20, -24, 40, 58, 5), '#E3EAF3', stroke('M-24 -14H24M-24 -3H24M-24 8H24M-24 19H24', 4, '#8A98B5'))}
      <circle cy={-36} r={4} fill={ink} />
    </>
  ),
  mop: () => (
    <>
      {limb('M30 -48L-4 14', wood, 12)}
      {limb('M-24 8L16 24', colours.blue, 13)}
      {solid(
        'M-26 12L16 28C20 44 10 50 4 44C0 54 -12 52 -14 44C-22 50 -32 44 -30 36C-42 36 -40 22 -26 12Z',
        '#FFF8EC',
        stroke('M-16 22L-22 38M-4 26L-8 44M8 28L6 42', 4, '#C9BFD0'),
      )}
    </>
  ),
  whistle: () => (
    <>
      {solid('M-48 -22H30Q46 -20 46 2C46 24 30 34 14 34C-6 34 -16 20 -18 2H-48Z', colours.yellow)}
      <circle cx={14} cy={6} r={13} {...inked('#4A4668', 5)} />
      {limb('M38 -24Q50 -40 34 -46', colours.red, 9)}
    </>
  ),
};
