/** Money, what is bought with it, and what is carried off for it. */
import { both, box, colours, dot, fill, inked, limb, piece, puff, put, shadow, shape, solid, stroke, thing } from 'art';

export const crown = solid(
  'M-54 8L-66 -58L-30 -30L0 -72L30 -30L66 -58L54 8Q0 20 -54 8Z',
  '#FFD34E',
  dot(0, -14, 10, colours.red) + both(dot(34, -8, 7, colours.blue)),
);

export const bundle = (
  <>
    {solid(box(-72, -22, 144, 60, 8), '#E9F5DC', stroke('M-72 20H72M-72 29H72', 3, '#6FA86A'), 3)}
    {piece('bankNote', { scale: 0.8, y: 26 })}
    {shape('M30 -48H52V38H30Z', colours.red, 4)}
  </>
);

export const purse = (
  <>
    {both(<circle cx="9" cy="-46" r="10" {...inked(colours.yellow, 5)} />)}
    {solid(
      'M-40 -30H40C70 10 66 46 34 46H-34C-66 46 -70 10 -40 -30Z',
      colours.red,
      dot(0, 12, 8, '#FFE9A0') +
        [0, 1, 2, 3, 4].map((i) => dot(15 * Math.sin(i * 1.257), 12 - 15 * Math.cos(i * 1.257), 7, '#FFF')).join(''),
    )}
    {limb('M-42 -30H42', colours.yellow, 12)}
  </>
);

/** Held by its heel. */
export const slipper = (
  <>
    {solid('M-24 0C-26 -40 -40 -70 -38 -110C-36 -166 38 -166 38 -110C38 -70 24 -40 24 0Q0 30 -24 0Z', '#FFE2A8')}
    {solid('M-39 -76C-50 -176 50 -176 39 -76Q0 -96 -39 -76Z', '#FF6F9C', stroke('M-36 -88Q0 -108 36 -88', 7, '#FFF3DC'))}
    {shape(puff(0, -126, 15, 15, 8), '#FFFFFF', 4)}
  </>
);

const card = (turn: number, colour: string) =>
  put(shape(box(-24, -84, 48, 72, 7), '#FFFFFF', 5) + fill('M0 -68L12 -50L0 -32L-12 -50Z', colour), { turn });
export const cards = card(-28, colours.red) + card(0, colours.night) + card(28, colours.red);

/** A house, a sack for the bride's family, and the first dice. */
export const fortune = (
  <>
    {shadow(96)}
    {solid(
      box(-62, -96, 124, 96, 4),
      '#FFF3DC',
      shape(box(-40, -58, 32, 60, 4), colours.blue, 4) + shape(box(12, -68, 32, 30, 3), '#BDE6FF', 4),
    )}
    {solid('M-82 -90L0 -156L82 -90Z', colours.red)}
    {thing('ribbon', { size: 60, y: -150 })}
    {thing('moneyBag', { size: 96, x: 50, y: -6 })}
    {thing('dice', { size: 54, x: -30, y: 22 })}
  </>
);

export const throne = (
  <>
    {shadow(124)}
    {both(limb('M92 -6V-380', '#E8A93C', 20) + <circle cx="92" cy="-388" r="18" {...inked(colours.yellow)} />)}
    {solid('M-86 -70V-340Q0 -450 86 -340V-70Z', '#D9405A', [-300, -220, -140].map((y) => both(dot(52, y, 6, '#FFD34E'))).join(''))}
    {solid(box(-116, -104, 232, 56, 22), '#D9405A')}
    {solid(box(-110, -58, 220, 26, 8), '#E8A93C')}
  </>
);

export const table = (
  <>
    {both(limb('M110 -90L122 -8', '#A8683F', 22))}
    {solid('M-156 -128V-84Q-130 -56 -104 -72Q-78 -44 -52 -64Q-26 -40 0 -60Q26 -40 52 -64Q78 -44 104 -72Q130 -56 156 -84V-128Z', '#4FB3A5')}
    <ellipse cy="-128" rx="156" ry="42" {...inked('#86D9CA')} />
    {thing('teapot', { size: 76, x: -112, y: -158 })}
  </>
);

export const rug = (
  <>
    <ellipse rx="250" ry="74" {...inked('#E8795A', 4)} />
    <ellipse rx="208" ry="55" fill="none" stroke="#FFE2A8" stroke-width="9" stroke-dasharray="22 14" />
    <ellipse rx="150" ry="34" fill="#F29A66" />
  </>
);

export const wallClock = (
  <>
    <circle r="46" {...inked('#B9784A')} />
    <circle r="34" {...inked('#FFF8EA', 4)} />
    {stroke('M0 -22V0L15 9')}
  </>
);

export const framed = (art: string) =>
  solid(box(-78, -72, 156, 144, 10), '#F2B93F') + shape(box(-62, -57, 124, 114, 4), '#FFE3EC', 4) + art;

export const steamer = (
  <>
    <ellipse cy="-58" rx="104" ry="24" {...inked('#B9844A')} />
    {[-56, 56, 0].map((x) => thing('dumpling', { size: 84, x, y: x ? -80 : -74, turn: 40 }))}
    {solid('M-104 -58Q0 -22 104 -58V-12Q0 24 -104 -12Z', '#EBC07A', stroke('M-104 -34Q0 2 104 -34', 4, '#B9844A'))}
  </>
);

export const beggingBowl =
  shadow(54) + solid('M-56 -50H8L16 -36L26 -50H56Q52 0 0 0T-56 -50Z', '#F4F0FF', stroke('M-52 -24H52', 7, colours.blue));

/** The news, with a height chart behind whoever is wanted. */
export const television = (wanted: string) => (
  <>
    {solid(box(-250, -156, 500, 312, 26), '#4A4468')}
    {solid(
      box(-228, -134, 456, 268, 12),
      '#BFE3F7',
      <>
        {stroke('M-228 -96H40M-228 -52H40M-228 -8H40M-228 36H40M-228 80H40', 4, '#86B4D6')}
        {put(wanted, { x: -94, y: 104 })}
        {fill('M40 -134H228V134H40Z', '#3F5FA0')}
        {thing('policeCar', { size: 124, x: 134, y: 42 })}
        {thing('flyingMoney', { size: 92, x: 98, y: -72 })}
        {put(cards, { x: 184, y: -34, scale: 0.7 })}
        {fill('M-228 102H228V134H-228Z', colours.red)}
        {stroke('M-200 118H-120M-96 118H20M44 118H90M114 118H200', 8, '#FFFFFF')}
      </>,
      0,
    )}
  </>
);

export const feast = (
  <>
    {solid('M-420 0Q0 -70 420 0Q520 60 520 420H-520Q-520 60 -420 0Z', '#E8505B', stroke('M-520 170Q0 230 520 170', 14, '#FFD34E'))}
    {put(steamer, { x: -200, y: 84 })}
    {put(steamer, { x: 205, y: 92 })}
    {put(steamer, { y: 132, scale: 1.15 })}
  </>
);

/** The collector has been waiting in it since autumn. */
export const dustbin =
  solid('M-72 -176H72L60 0H-60Z', '#7F8FB8', stroke('M-34 -150L-30 -20M0 -150V-20M34 -150L30 -20', 5, '#5F6C96')) +
  solid(box(-80, -190, 160, 24, 10), '#9AA8CC');
