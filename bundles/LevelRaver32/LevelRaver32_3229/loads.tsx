/** All that he takes on. What lies over his head lies on its 0, 0; what goes on the bar has it in the middle. */
import { animal, animalRig, around, bold, both, box, colours, dot, fill, inked, limb, piece, put, shape, solid, star, stroke } from 'art';
import { times } from 'art/places/brush';

const steel = '#C8D0E0';
export const barbell = limb('M-330 0H330', steel, 19) + both(solid(box(138, -50, 20, 100, 8), '#4A4468', '', 4));

export const cooler = bold(piece('waterDispenser'), 0.66);
export const coolerLying = put(cooler, { x: -116, y: -36, turn: 90 });

const wheel = (x: number) =>
  <circle cx={x} cy="-28" r="27" {...inked('#3D3560')} /> + <circle cx={x} cy="-28" r="12" {...inked('#FFFFFF', 4)} />;
export const car = (
  <>
    {solid(box(-72, -118, 26, 50, 11), '#FFF3DC', '', 4) + solid(box(-24, -118, 26, 50, 11), '#FFF3DC', '', 4)}
    {stroke('M34 -80L22 -98M14 -88L30 -108', 6)}
    {shape('M66 -80L44 -124L34 -120L44 -80Z', '#BFE6F8', 5)}
    {solid(
      'M-146 -34L-152 -98L-100 -84H60Q128 -82 146 -60Q152 -44 146 -28H-140Z',
      '#FF6F9C',
      stroke('M-150 -58H150', 8, '#FFFFFF') + stroke('M-36 -84V-36H44V-84M-24 -72h16', 4),
    )}
    <ellipse cx="138" cy="-62" rx="8" ry="11" {...inked('#FFF3A0', 4)} />
    {limb('M130 -32H152M-152 -34H-134', steel, 15)}
    {wheel(-86) + wheel(90)}
  </>
);
export const parkedCar = bold(car, 0.72);

const lamp =
  stroke('M0 0V40', 5) +
  shape(box(-12, -5, 24, 10, 4), steel, 4) +
  <circle cy="68" r="13" {...inked('#FFF3A0', 4)} /> +
  solid('M-10 34H10L38 66H-38Z', colours.orange, '', 4);
/** Seen from below, around its middle; one corner has come loose. */
export const ceilingPanel =
  solid(
    'M-132 -42H132L108 46L-106 40Z',
    '#FFFDF4',
    stroke('M-112 -30H112L96 30H-94Z', 3, '#C9C2E0') + stroke('M132 -42L92 -18L98 -4L76 10', 4),
    4,
  ) + put(lamp, { y: -6 });
export const ceilingLying =
  solid(
    'M-150 -50H146L156 -36L144 -26L154 -12L146 0H-148L-158 -14L-146 -26L-158 -38Z',
    '#FFFDF4',
    fill('M-160 -52H160V-38H-160Z', '#C9C2E0') + stroke('M-60 -38V0M60 -38V0M104 -38l-8 16l10 8', 3),
    4,
  ) + put(lamp, { x: 148, y: -8, turn: -34 });

export const airConditioner = (
  <>
    {solid(box(-88, -72, 176, 72, 14), '#F7FAFF', stroke('M-70 -24H70M-70 -13H70', 4, '#8A96B8'))}
    {dot(66, -52, 5, colours.green)}
    {put(around(3, stroke('M0 -11V11', 4, colours.blue)), { x: -56, y: -50 })}
  </>
);
export const plate = (
  <>
    <circle cx="8" r="58" {...inked('#2A5CB0')} />
    <circle r="58" {...inked('#3F86E8')} />
    <circle r="43" fill="none" stroke="#2A5CB0" stroke-width="5" />
    <circle r="19" {...inked(steel, 5)} />
    {dot(0, 0, 9) + stroke('M-14 -32H14M-14 32H14', 7, '#FFFFFF')}
  </>
);
export const plateLying =
  solid('M-84 -36V-14Q0 12 84 -14V-36Z', '#2A5CB0', '', 3) +
  <ellipse cy="-36" rx="84" ry="16" {...inked('#3F86E8')} /> +
  <ellipse cy="-36" rx="24" ry="6" {...inked(steel, 4)} />;

export const durian =
  limb('M0 -44Q0 -58 10 -62', '#8A6238', 14) +
  solid(
    star(16, 52, 0.8),
    '#C2C240',
    stroke(
      times(7, (i) => `M${[-22, 4, -34, -8, 18, -20, 6][i]} ${[-16, -16, 6, 6, 6, 28, 28][i]}l8 -13l8 13`),
      4,
      '#6E7A22',
    ),
  );
export const squash = (
  <>
    {limb('M0 -32Q0 -46 10 -50', '#5A8A3C', 15)}
    {solid(
      'M0 -32C30 -48 52 -26 52 2C52 32 26 46 0 38C-26 46 -52 32 -52 2C-52 -26 -30 -48 0 -32Z',
      '#FF9A2E',
      both(stroke('M4 -32Q20 0 6 38M22 -34Q46 2 26 38', 4, '#C8621E')),
    )}
  </>
);
export const dumbbell =
  limb('M-40 0H40', steel, 19) + both(solid(box(46, -20, 16, 40, 6), '#6A6384', '', 3) + solid(box(24, -30, 24, 60, 8), '#4A4468', '', 4));

export const cat = animalRig('tomcat', { pose: 'sit', face: 'sleepy', names: { animation: 'idle' }, scale: 0.62 });
export const catOnTop = animal('tomcat', { pose: 'sit', face: 'smug', scale: 0.62 });

/** It hangs from its 0, 0. */
export const medal = (
  <>
    {limb('M-30 0L-4 56M30 0L4 56', colours.blue, 22)}
    <circle cy="84" r="34" {...inked(colours.yellow)} />
    {put(shape(star(5, 21), '#FFF3B0', 3), { y: 85 })}
  </>
);
