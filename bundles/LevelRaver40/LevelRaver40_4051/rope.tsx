/** What the things become: thirteen lengths of rope. Each hangs from 0, 0; its tie covers the end of the one above. */
import { bold, both, box, colours, fill, ink, inked, limb, shade, shape, solid, stroke } from 'art';

const thin = (d: string, colour: string) => shape(d, colour, 5);
const cord = (d: string, colour: string, wide = 7) => stroke(d, wide + 8) + stroke(d, wide, colour);

const tie = (colour: string) => thin('M-14 8C-15 -3 15 -3 14 8C15 19 -15 19 -14 8Z', shade(colour, 0.16));

/** Something soft, twisted and pulled. */
function soft(long: number, wide: number, colour: string, pattern = '') {
  const w = wide / 2;
  const low = long - 16;
  const left = `M-7 10C${-w} 14 ${-w} 24 ${-w} ${long * 0.45}C${-w} ${low - 6} ${-w * 0.6} ${low} -7 ${long - 4}`;
  const right = `H7C${w * 0.6} ${low} ${w} ${low - 6} ${w} ${long * 0.45}C${w} 24 ${w} 14 7 10Z`;
  return solid(left + right, colour, pattern, 5) + tie(colour);
}
/** Its ends stick out of the tie. */
const knotted = (long: number, wide: number, colour: string, pattern: string) =>
  both(thin('M6 4L34 -6L30 14L8 14Z', colour)) + soft(long, wide, colour, pattern);

const folds = (colour: string) => stroke('M-10 22Q-4 34 -10 46M6 20Q12 34 5 48', 4, colour);
const heart = (x: number, y: number) => (
  <path d="M0 9C-11 1 -11 -8 -4 -8C-1 -8 0 -6 0 -4C0 -6 1 -8 4 -8C11 -8 11 1 0 9Z" fill="#FF7FA8" transform={`translate(${x} ${y})`} />
);
const bloom = (x: number, y: number, size = 1) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    {[0, 72, 144, 216, 288].map((turn) => (
      <ellipse cy="-8" rx="6" ry="8" {...inked('#FFD93E', 3)} transform={`rotate(${turn})`} />
    ))}
    <circle r="4" fill="#F29A2E" />
  </g>
);

const curtain = knotted(74, 62, '#F2545B', folds('#B93650') + fill('M-40 42H40V51H-40Z', '#FFD34E'));
const sheet = knotted(74, 62, '#EAF4FF', heart(-13, 28) + heart(12, 32) + heart(-2, 48));

const buttons = [26, 40].map((y) => <circle cy={y} r="5" fill="#FFD34E" />).join('');
const coat = limb('M12 28L48 44', '#4FB28A', 23) + limb('M48 44L51 45', '#FFF3DC', 21) + soft(68, 54, '#4FB28A', buttons);
const stockings = limb('M-8 24C-30 22 -40 32 -38 48H-50', '#9A62C0', 19) + soft(66, 32, '#9A62C0', folds('#CFA6E6'));

const wire = (
  <>
    {cord('M12 12C46 8 44 22 40 30', '#FF9F3F', 6)}
    {limb('M35 50V55M45 50V55', '#DDE3F0', 9)}
    {thin(box(28, 30, 24, 20, 5), '#4D4A78')}
    {[-11, 11, 0].map((x) => cord(`M${x * 0.5} 8Q${x * 1.8} 32 ${x * 0.4} 58`, '#FF9F3F'))}
    {tie('#FF9F3F')}
  </>
);
const pipe = (
  <>
    {limb('M0 12V58', '#E6ECF8', 34)}
    <path d="M0 14V56" fill="none" stroke="#98A4CC" stroke-width="26" stroke-dasharray="5 7" />
    {tie('#DDE4F4')}
  </>
);
/** It used to smile. */
const bag = knotted(
  68,
  68,
  '#FFFFFF',
  <>
    {fill('M-40 14H40V19H-40ZM-40 50H40V58H-40Z', '#F2545B')}
    {both(<circle cx="11" cy="28" r="4.5" fill={ink} />)}
    <ellipse cy="39" rx="5.5" ry="6.5" fill={ink} />
  </>,
);
const leash = (
  <>
    {cord('M0 20V58', '#E0405A', 18)}
    {stroke('M0 32V52', 4, '#FFB3C0')}
    <circle cy="14" r="13" {...inked('none', 15)} />
    <circle cy="14" r="13" {...inked('none', 6)} stroke="#F2C94B" />
  </>
);
const vine = (
  <>
    {[-8, 8].map((x) => cord(`M${x * 0.5} 8Q${x * 3} 34 ${-x * 0.5} 64`, '#5FAE55'))}
    {tie('#74C060')}
    {bloom(-24, 28)}
    {bloom(23, 32, 1.1)}
    {bloom(0, 42, 1.1)}
  </>
);
const tap = limb('M0 14V58M0 32H22Q36 32 36 46', '#C3CADB', 22) + limb('M-26 13H26', colours.red, 21);
const link = (y: number) => (
  <>
    <circle cy={y} r="13" {...inked('none', 17)} />
    <circle cy={y} r="13" {...inked('none', 7)} stroke="#D5DBE8" />
  </>
);
const chain = link(12) + limb('M0 22V38', '#A5AEC8', 17) + link(48);
const rod = (
  <>
    {limb('M0 8V58', '#DDE3F0', 17)}
    <circle cy="32" r="16" {...inked('#F2B93B', 5)} />
    {stroke('M-7 28Q-6 23 0 22', 4, '#FFF3C8')}
    {tie('#8E97BC')}
  </>
);
const umbrella = (
  <>
    {limb('M0 50V66Q0 78 12 78Q22 78 22 68', '#C98A58', 13)}
    {solid('M-5 10H5L28 50Q14 42 0 52Q-14 42 -28 50Z', '#8C6BE0', stroke('M-2 14L-10 48M3 14L12 48', 4, '#5E45B0'), 5)}
    {tie('#8C6BE0')}
  </>
);

/** "#1" is the first. All of them together reach from her window to the ground. */
export const lengths = [curtain, sheet, coat, stockings, wire, pipe, bag, leash, vine, tap, chain, rod, umbrella].map((art) =>
  bold(art, 0.88),
);
