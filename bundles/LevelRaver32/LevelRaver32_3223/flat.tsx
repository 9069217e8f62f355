/** His flat and its furniture. Doors and furniture stand on their 0, 0. */
import { both, box, clear, colours, dot, fill, inked, limb, puff, put, shadow, shape, solid, star, stroke, thing, wash } from 'art';
import { halo, motes, slab, times, vignette } from 'art/places/brush';
import { rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

const arch = (half: number, tall: number) => `M${-half} 0V${half - tall}A${half} ${half} 0 0 1 ${half} ${half - tall}V0Z`;
const cream = '#FFF3DC';

const fairyLights = times(15, (i) => {
  const [x, y] = [i * 74 - 143, 226 + 16 * Math.abs(Math.sin((i * Math.PI) / 4))];
  return halo(x, y, 30, '#FFE9A0', 0.8) + dot(x, y, 7, '#FFF6D0');
});
export const evening = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#7C9FEA', pattern: 'panels', horizon: 704, floorColour: '#EBBE86' })}
    {fairyLights}
    {slab(404, 284, 96, 100, '#A9C2F5', { round: 3 })}
    {dot(452, 274, 5, '#4A5A9C')}
    <ellipse cx="400" cy="1100" rx="400" ry="205" fill="#3F58A8" />
    <ellipse cx="400" cy="1100" rx="372" ry="182" fill="none" stroke="#F7E2B8" stroke-width="7" stroke-dasharray="22 14" />
    <ellipse cx="400" cy="1100" rx="320" ry="146" fill="#4C69BE" />
    {rug(628, 738, 200, '#E8806B')}
    {vignette()}
  </>
));
export const romance = painted('day', 'indoors', () => (
  <>
    <rect x="-175" y="-200" width="1100" height="1734" fill={clear('#FF5C9A', 0.42)} />
    {halo(360, 880, 520, '#FFF0C8', 0.95)}
    {motes(24, { colour: '#FFF0F6', size: 12, from: 250, to: 1250 })}
  </>
));

// ---------------------------------------------------------------- the front door; its leaf lies around its middle

export const porch = (
  <>
    {shape(arch(108, 432), cream, 5)}
    <path d={arch(94, 418)} {...inked(wash(['#27306E', '#6A55A8']), 5)} />
    {put(fill(star(4, 9, 0.4), '#FFF3B0'), { x: -58, y: -340 })}
    {put(fill(star(4, 7, 0.4), '#FFF3B0'), { x: 50, y: -372 })}
  </>
);
const porthole = 'M-76 -92a76 84 0 1 0 152 0a76 84 0 1 0 -152 0Z';
export const door = (
  <>
    <path d={`M-92 208V-116A92 92 0 0 1 92 -116V208Z${porthole}`} fill-rule="evenodd" {...inked('#F0694F')} />
    {fill(porthole, '#CFEFFF', 0.14)}
    {stroke(porthole, 15)}
    {stroke(porthole, 6, colours.yellow)}
    {stroke('M-56 -122Q-48 -146 -28 -156', 6, clear('#FFFFFF', 0.7))}
    {solid(box(-60, 96, 120, 86, 8), '#DA5644', '', 5)}
    {shape(box(-28, 42, 68, 22, 6), colours.yellow, 5)}
    {stroke('M-14 53H26', 4)}
    <circle cx="-66" cy="40" r="12" {...inked(colours.yellow, 5)} />
  </>
);
export const kickedDoor = (
  <>
    {solid('M94 -350L140 -392L150 34L94 0Z', '#F0694F', stroke('M100 -150L122 -124L108 -104L140 -70', 5))}
    {[-130, -84, 40].map((x, i) => put(shape('M-20 -6L22 -9L10 7L-14 8Z', '#F0694F', 4), { x, y: 22 + i * 7, turn: i * 40 - 30 }))}
  </>
);

// ---------------------------------------------------------------- the bathroom

const windowPane = box(-68, -352, 136, 150, 10);
export const bathroom = (
  <>
    {shape(arch(112, 432), cream, 5)}
    {solid(
      arch(98, 418),
      '#A8E6DC',
      stroke(times(9, (i) => `M-100 ${-40 - i * 44}H100`) + times(5, (i) => `M${i * 44 - 88} -420V-40`), 3, '#D9F8F2') +
        fill('M-100 -40H100V0H-100Z', '#5FB5B4'),
      4,
    )}
    <path d={windowPane} {...inked(wash(['#27306E', '#6A55A8']))} />
    {dot(36, -322, 15, '#FFF3B0')}
    {shape(box(-78, -206, 156, 14, 5), cream, 5)}
    {limb('M-84 -360H84', '#C9A050', 12)}
    {limb('M74 -100V-150Q74 -168 54 -164', '#C8D0E0', 14)}
    {both(limb('M54 -30L62 -12', colours.yellow, 17))}
    <ellipse cy="-104" rx="86" ry="20" {...inked('#7FD0F5')} />
    {solid('M-90 -102Q0 -72 90 -102C88 -44 64 -24 40 -24H-40C-64 -24 -88 -44 -90 -102Z', '#FFFFFF')}
  </>
);
const rings = (from: number, gap: number) => times(5, (i) => <circle cx={from + i * gap} cy="-360" r="8" {...inked('none', 4)} />);
export const drawnCurtain = (
  <>
    {thing('blossom', { x: 70, y: -222, size: 44 })}
    {solid(
      'M-76 -352H72L66 -196Q48 -186 30 -196Q12 -186 -6 -196Q-24 -186 -42 -196Q-60 -186 -78 -196Z',
      '#FFD34E',
      stroke('M-42 -350V-196M-6 -350V-196M30 -350V-196', 4, '#E0A22E'),
    )}
    {rings(-68, 33)}
  </>
);
export const gatheredCurtain =
  solid('M-86 -352H-50Q-52 -280 -68 -256L-56 -196H-90Z', '#FFD34E', stroke('M-70 -350L-78 -200', 4, '#E0A22E'), 4) + rings(-82, 7);
export const bathroomDoor = (
  <>
    {solid(
      arch(98, 418),
      '#5CC9B4',
      stroke(
        times(5, (i) => `M-62 ${-138 + i * 22}H62`),
        6,
        '#3A9C90',
      ),
      10,
    )}
    <circle cy="-290" r="54" {...inked(cream, 5)} />
    {shape('M-36 -288H36Q34 -260 14 -260H-14Q-34 -260 -36 -288Z', '#7FD0F5', 5)}
    {stroke('M26 -290V-316Q24 -328 8 -322M-22 -260l-4 7M22 -260l4 7', 5)}
    {stroke('M2 -312l-5 9M-8 -318l-9 7M10 -308l-1 9', 4, colours.blue)}
    <circle cx="72" cy="-190" r="12" {...inked(colours.yellow, 5)} />
  </>
);

// ---------------------------------------------------------------- the wardrobe and the coat

const wood = '#C98A58';
const carcass =
  both(limb('M54 -14V-4', '#7A4A32', 20)) + solid(box(-74, -352, 148, 340, 8), wood) + solid(box(-80, -366, 160, 22, 8), '#A86E48');
export const wardrobe = (
  <>
    {carcass}
    {both(solid(box(4, -334, 62, 308, 6), '#DFA570', stroke('M18 -316H52V-210H18ZM18 -150H52V-44H18Z', 4, '#A86E48'), 4))}
    {both(<circle cx="15" cy="-180" r="7" {...inked(colours.yellow, 4)} />)}
    {/* Somebody's sash is caught in it. */}
    {shape('M0 -128L26 -104L34 -66L20 -74L12 -60L4 -100Z', colours.pink, 4)}
  </>
);
export const openWardrobe = (
  <>
    {carcass}
    {shape(box(-64, -334, 128, 308, 4), '#5A3650', 5)}
    {stroke('M-62 -312H62', 6, '#C9A050')}
    {stroke('M-20 -314v14l-30 20h60l-30 -20', 4, '#D9C8E0')}
    {both(solid('M64 -334L88 -346V-12L64 -26Z', '#DFA570', '', 3))}
  </>
);
/** It hangs from its 0, 0. */
export const coat = (
  <>
    <circle r="8" {...inked(colours.yellow, 4)} />
    {both(solid('M22 14Q50 20 54 50L58 150H38L30 60Z', '#C9955C', '', 4))}
    {solid(
      'M-24 12Q0 4 24 12L38 40L46 204H-46L-38 40Z',
      '#E0B074',
      stroke('M-10 70V204', 4) + dot(-22, 96, 4) + dot(-22, 130, 4) + dot(-22, 164, 4),
    )}
    {both(shape('M2 12L24 10L32 36L18 40L22 52L-6 74Z', '#F2CE98', 4))}
    {shape('M2 128H38V160Q20 172 2 160Z', '#C9955C', 4)}
  </>
);
export const bud = shape('M6 127Q0 106 12 108Q20 96 28 108Q42 106 35 127Z', '#E8323F', 4);

// ---------------------------------------------------------------- sofa and table

const velvet = '#2FA58C';
export const sofa = (
  <>
    {shadow(136)}
    {both(limb('M96 -20L100 -4', '#7A4A32', 18))}
    {solid(
      'M-108 -70V-150Q-108 -182 -70 -182H70Q108 -182 108 -150V-70Z',
      velvet,
      times(4, (i) => dot(i * 46 - 69, -142, 5, '#1E7568')),
    )}
    {solid(box(-112, -54, 224, 38, 10), velvet)}
    {solid(box(-100, -90, 200, 46, 16), '#56C4A8')}
    {both(solid(box(92, -116, 40, 100, 19), velvet))}
    {/* The seam has begun to go. */}
    {shape(puff(52, -112, 14, 10, 6), '#FFFFFF', 4)}
    {stroke('M18 -104H88', 4)}
    {stroke('M28 -111v14M78 -111v14', 4)}
  </>
);
export const gash = (
  <>
    {shape('M8 -110L24 -136L38 -126L54 -144L66 -128L86 -134L92 -104L76 -84L58 -94L40 -80L28 -94Z', '#3A2440', 5)}
    {stroke('M50 -100c-22 -4 22 -14 0 -16c-22 -4 22 -14 0 -16c-22 -4 22 -14 2 -18', 5, '#C8D0E0')}
  </>
);
export const table = (
  <>
    {shadow(170, 0, 134)}
    {both(limb('M116 50L128 128', '#A86E48', 22))}
    <ellipse rx="186" ry="84" cy="14" {...inked('#E0C8A4')} />
    <ellipse rx="186" ry="84" {...inked(cream)} />
  </>
);
export const pan = (
  <>
    {limb('M48 -14L96 -36', '#7A4A32', 19)}
    <ellipse rx="60" ry="34" cy="8" {...inked('#3D3560')} />
    <ellipse rx="60" ry="34" {...inked('#6A6384')} />
    <ellipse rx="47" ry="24" cy="3" fill="#4A4468" />
  </>
);
export const phone = put(
  solid(box(-30, -46, 60, 92, 10), '#3D3560', fill(box(-23, -38, 46, 74, 5), '#9BE0FF') + thing('sunflower', { size: 40 }), 3),
  { turn: -24 },
);
export const bigPhone = (
  <>
    {solid(box(-62, -196, 124, 196, 18), '#3D3560', '', 4)}
    <path d={box(-52, -182, 104, 166, 8)} fill={wash(['#8FD8FF', '#D8F5C0'])} />
    {stroke('M-16 -32H40', 5, '#FFFFFF')}
    {stroke('M-16 -32H10', 5, colours.red)}
  </>
);
export const paused = stroke('M-5 -7V7M5 -7V7', 6, '#3D3560');
