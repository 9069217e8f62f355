/** What else there is on the street and over it. */
import { both, box, colours, figure, fill, ink, inked, limb, type Person, rigOf, shade, shape, solid, stroke } from 'art';

/** The crossing: bars that grow towards the viewer, all alike. */
export const crossing = Array.from({ length: 11 }, (_, i) => {
  const x = -284 + i * 54;
  const lean = (x + 80) * 0.1;
  return fill(`M${x} -46h31l${lean + 2} 96h-35Z`, '#F6F1F2', 0.94);
}).join('');

/** Only the head of a person, its middle on 0, 0. */
const bust = (who: Person) => {
  const y = rigOf(who)
    .bones.filter(({ name }) => ['root', 'hips', 'torso', 'head'].includes(name))
    .reduce((sum, bone) => sum + bone.y, 0);
  return (
    <g transform={`translate(0 ${((96 - y) * (who.scale ?? 1)).toFixed(1)})`}>
      {figure(who, { only: (slot) => /^(hair|hat|skull|tint|wrinkles|mouth|moustache|nose|eyes|glasses|brows|extra|beard)/.test(slot) })}
    </g>
  );
};

/** The upper half of the little car, with its driver. */
export const cabin = (driver: Person, paint: string) => (
  <>
    {solid('M-104 -120C-96 -190 -84 -236 -64 -244Q0 -256 64 -244C84 -236 96 -190 104 -120Z', paint)}
    {solid(
      'M-84 -130C-78 -186 -68 -220 -54 -226Q0 -236 54 -226C68 -220 78 -186 84 -130Z',
      '#BFE6F5',
      <g transform="translate(0 -158)">{bust(driver)}</g>,
    )}
    {both(solid('M98 -150H132Q140 -128 122 -122H100Z', paint))}
    {fill('M-66 -146L-46 -222L-24 -228L-48 -140Z', '#FFF', 0.4)}
  </>
);

/** A furled umbrella; it hangs from 0, 0. */
export const umbrella = (colour: string) => (
  <>
    {limb('M-18 12C-18 -12 12 -12 10 10V50', '#C98B52', 11)}
    {limb('M0 180V204', '#E3E9F2', 8)}
    {solid(
      'M-40 62Q-26 40 -10 44L0 52L10 44Q26 40 40 62C42 110 24 160 0 190C-24 160 -42 110 -40 62Z',
      colour,
      stroke('M0 48V190M-20 44Q-26 110 -4 180M20 44Q26 110 4 180', 5, shade(colour, 0.4)),
    )}
    <path d="M-34 104Q0 120 34 104" {...inked('none', 9)} stroke="#FFF3DC" />
  </>
);

/** An ordinary street lamp, as tall as the one that is none. */
export const lamp = (
  <>
    <circle cx="92" cy="-254" r="60" fill="#FFF0A6" fill-opacity="0.28" />
    {limb('M0 -12V-290C0 -350 92 -356 92 -306', '#5E6C96', 20)}
    {shape('M74 -280H110L104 -232H80Z', '#FFF1B0')}
    {shape('M68 -282Q92 -304 116 -282Z', '#4A5680')}
    {stroke('M80 -232H104', 9)}
    {stroke('M-12 -100H12M-12 -112H12M-12 -262H12', 5)}
    {solid('M-30 2V-16Q-18 -22 -16 -42H16Q18 -22 30 -16V2Z', '#5E6C96')}
  </>
);

/** Little flags on a string from one point to another. */
export function bunting(x: number, y: number, toX: number, toY: number, sag = 60, count = 11) {
  const at = (t: number) => [x + (toX - x) * t, y + (toY - y) * t + sag * 4 * t * (1 - t)];
  return (
    <>
      {stroke(`M${x} ${y}Q${(x + toX) / 2} ${(y + toY) / 2 + sag * 2} ${toX} ${toY}`, 4)}
      {Array.from({ length: count }, (_, i) => {
        const [px, py] = at((i + 0.5) / count);
        return shape(
          `M${px - 12} ${py}L${px + 12} ${py}L${px} ${py + 28}Z`,
          [colours.red, colours.yellow, colours.mint, colours.pink, colours.blue][i % 5],
          4,
        );
      }).join('')}
    </>
  );
}

/** Tracks that lead away from the cage: [x, y, turn, size] along a line. */
export const tracks = (x: number, y: number, toX: number, toY: number, kind: 'paw' | 'hoof' | 'bird', count = 6) => {
  const turn = Math.atan2(toY - y, toX - x) * 57.3 + 90;
  const print = {
    paw: 'M-7 4a7 6 0 1 0 14 0a7 6 0 1 0 -14 0ZM-11 -6a3 4 0 1 0 6 0a3 4 0 1 0 -6 0ZM-3 -10a3 4 0 1 0 6 0a3 4 0 1 0 -6 0ZM5 -6a3 4 0 1 0 6 0a3 4 0 1 0 -6 0Z',
    hoof: 'M-2 -9Q-10 0 -8 8Q-4 10 -2 6ZM2 -9Q10 0 8 8Q4 10 2 6Z',
    bird: 'M-2 8V0L-10 -8L-7 -10L-1 -4V-13H1V-4L7 -10L10 -8L2 0V8Z',
  }[kind];
  return Array.from({ length: count }, (_, i) => (
    <path
      d={print}
      fill="#8A5A74"
      fill-opacity="0.42"
      transform={`translate(${x + ((toX - x) * i) / (count - 1)} ${y + ((toY - y) * i) / (count - 1)}) rotate(${turn}) translate(${i % 2 ? 11 : -11} 0) scale(${(0.75 + (y + ((toY - y) * i) / (count - 1) - 1100) / 700).toFixed(2)})`}
    />
  )).join('');
};

/** Animals must stay outside: nailed under one. */
export const ban = (
  <>
    <circle r="38" {...inked('#FFF')} />
    <ellipse cy="9" rx="13" ry="10" fill={ink} />
    {[
      [-16, -4],
      [-6, -13],
      [6, -13],
      [16, -4],
    ]
      .map(([x, y]) => <circle cx={x} cy={y} r="5" fill={ink} />)
      .join('')}
    <circle r="31" fill="none" stroke={colours.red} stroke-width="8" />
    <path d="M-21 -21L21 21" stroke={colours.red} stroke-width="8" />
  </>
);

/** A leash with nobody in it; it starts in a hand at 0, 0. */
export const leash = (
  <>
    {limb('M0 0Q0 56 34 58', colours.red, 8)}
    <ellipse cx="50" cy="56" rx="20" ry="13" {...inked('none', 13)} />
    <ellipse cx="50" cy="56" rx="20" ry="13" fill="none" stroke={colours.blue} stroke-width="6" />
    <circle cx="52" cy="74" r="7" {...inked(colours.yellow, 4)} />
  </>
);

/** Under a balloon: somebody up there looks for them too. 0, 0 is the lower end of the balloon. */
export const gondola = (face: 'happy' | 'shocked' = 'happy') => (
  <>
    {stroke('M-14 -6L-10 28M14 -6L10 28', 3)}
    <g transform="translate(0 12)">{bust({ age: 'girl', hair: 'pigtails', hairColour: '#E9803F', face, scale: 0.26 })}</g>
    {solid(box(-19, 30, 38, 26, 6), '#B4773F')}
  </>
);
export const balloon = (
  <>
    <g transform="translate(0 72)">{gondola()}</g>
    {solid(
      'M0 72C-40 44 -62 14 -60 -18C-56 -60 -28 -78 0 -78C28 -78 56 -60 60 -18C62 14 40 44 0 72Z',
      colours.orange,
      fill('M-22 -80Q-44 0 -8 74H8Q44 0 22 -80Z', '#FFE08A'),
    )}
  </>
);
