/** What is repaired or bought for the home, from shabby to cosy. What has no place of its own in the scene is drawn where it stands. */
import { animal, box, colours, dot, effect, ink, inked, inside, mascot, piece, shadow, shape, solid, stroke, thing, wash } from 'art';
import { halo } from 'art/places/brush';

const plank = (x: number, y: number, length: number, turn: number) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    {solid(
      `M${-length / 2} -15 L${length / 2 - 8} -14 L${length / 2} -4 L${length / 2 - 6} 14 L${-length / 2 + 6} 15 L${-length / 2 - 4} 2Z`,
      '#D09A62',
      stroke(`M${-length / 2 + 20} 0 H${length / 2 - 30}`, 3, '#A56E42'),
    )}
    {[-1, 1].map((side) => (
      <circle cx={side * (length / 2 - 18)} cy={0} r={4} fill={ink} />
    ))}
  </g>
);

export const pictures = [
  dot(408, 226, 5),
  <g transform="translate(408 300) rotate(-3)">
    <rect x={-62} y={-70} width={124} height={140} rx={8} {...inked('#F2B93B')} />
    <rect x={-46} y={-54} width={92} height={108} {...inked('#BFE6F5', 5)} />
    {inside('M-44 -52H44V52H-44Z', mascot({ y: 18, scale: 0.4, mood: 'wink' }))}
  </g>,
];

export const lamps = [
  <>
    {stroke('M560 -200V190')}
    {thing('bulb', { x: 562, y: 222, size: 70, turn: 184 })}
    {stroke('M548 168l10 12l-8 10l12 10', 4)}
  </>,
  <>
    {stroke('M560 -200V170', 6)}
    <circle cx={560} cy={250} r={210} fill={wash(['#FFF6C0F2', '#FFE07A00'], 'out')} />
    {solid('M528 170H592L636 240H484Z', colours.orange)}
    {shape('M530 244Q560 274 590 244Z', '#FFF6C9', 5)}
  </>,
];

const brokenWindow = () => (
  <>
    <rect x={62} y={316} width={216} height={226} rx={10} {...inked('#9C8368')} transform="rotate(-3 170 430)" />
    <g transform="rotate(-3 170 430)">
      <rect x={84} y={338} width={172} height={182} {...inked('#4C5C8E')} />
      <path
        d="M84 520V430L112 458L128 418L150 474L172 452L186 520ZM256 338V420L236 396L222 424L206 372L184 384L176 338Z"
        fill="#BFE0F2"
        stroke={ink}
        stroke-width={5}
        stroke-linejoin="round"
      />
      {stroke('M170 338V520M84 426H256', 13)}
      {stroke('M170 338V520M84 426H256', 5, '#B99C7C')}
    </g>
  </>
);

export const windows = [
  <>
    {brokenWindow()}
    {effect('speed', { x: 250, y: 590, scale: 0.7, turn: 28, colour: '#DDF1FF' })}
    {[
      [300, 500],
      [230, 610],
      [330, 590],
      [282, 660],
    ].map(([x, y], i) => (
      <circle cx={x} cy={y} r={5 + (i % 3) * 2} fill="#fff" />
    ))}
  </>,
  <>
    {brokenWindow()}
    {plank(172, 388, 250, -9)}
    {plank(166, 450, 262, 7)}
    {plank(174, 504, 244, -5)}
  </>,
  <>
    {piece('window', { x: 170, y: 552, scale: 0.76 })}
    {piece('curtain', { x: 170, y: 566, scale: 0.56, colour: colours.orange })}
  </>,
];

export const doors = [
  <>
    <rect x={550} y={440} width={176} height={346} {...inked('#8A7058')} />
    <rect x={568} y={458} width={140} height={328} {...inked('#2E2247')} />
    <g transform="rotate(8 706 470)">
      {solid('M572 462H704V780H676L666 762L650 784H572Z', '#B08A66', stroke('M605 470V790M638 470V790M671 470V790', 4, '#7E5A44'))}
      {shape('M588 530L612 518L630 534L626 566L598 570ZM640 690L664 684L672 706L650 722Z', '#2E2247', 5)}
      {plank(638, 640, 150, -14)}
      <circle cx={590} cy={626} r={8} {...inked('#C3CADB', 5)} />
    </g>
    {effect('speed', { x: 520, y: 748, scale: 0.55, turn: 180, colour: '#DDF1FF' })}
  </>,
  piece('door', { x: 636, y: 788, scale: 0.6, colour: colours.mint }),
];

export const barrel = shadow(90, 404, 800) + piece('barrel', { x: 404, y: 800, scale: 0.9, colour: '#8C93B0' });
export const fireplace = piece('fireplace', { x: 304, y: 802, scale: 0.6 });
export const smoke = effect('smoke', { scale: 0.32 });
export const flame = effect('flame', { scale: 0.75 });
export const warmth = halo(0, 0, 330, '#FFC26B', 0.55, 230);

export const beds = [
  <>
    {shadow(190, 176, 966)}
    {[60, 292].map((x) => solid(box(x - 34, 930, 68, 32, 4), '#C8705A'))}
    {solid(box(10, 872, 336, 62, 22), '#D9C7A4', stroke('M70 860V940M130 860V940M190 860V940M250 860V940M310 860V940', 7, '#B7A27E'))}
    {stroke('M268 872q-16 -10 0 -16q16 -8 -2 -16q-14 -8 4 -16', 9)}
    {stroke('M268 872q-16 -10 0 -16q16 -8 -2 -16q-14 -8 4 -16', 3.5, '#C3CADB')}
    {solid(
      'M96 866C130 846 200 856 232 864C246 890 238 930 244 948C214 958 190 940 166 950C140 958 116 944 92 950C100 920 86 890 96 866Z',
      '#8E86A8',
      <>
        <rect x={120} y={880} width={40} height={36} fill="#D98A7A" transform="rotate(-8 140 900)" />
        <rect x={186} y={904} width={34} height={32} fill="#E3C36A" />
      </>,
    )}
  </>,
  <>
    {shadow(200, 176, 966)}
    {piece('bed', { x: 200, y: 966, scale: 0.62, colour: colours.red })}
  </>,
];

export const tables = [
  <>
    {shadow(100, 604, 934)}
    {piece('crate', { x: 604, y: 930, scale: 0.72 })}
    {thing('can', { x: 596, y: 782, size: 72, turn: -6 })}
    {animal('fly', { x: 664, y: 776, scale: 0.55 })}
  </>,
  <>
    {shadow(120, 606, 934)}
    {piece('table', { x: 606, y: 930, scale: 0.62 })}
    {thing('stew', { x: 552, y: 776, size: 74 })}
    {thing('rice', { x: 622, y: 786, size: 56 })}
    {thing('babyBottle', { x: 682, y: 770, size: 72, turn: 6 })}
  </>,
];

export const rubbish = [
  <>
    {shadow(130, 632, 1084)}
    {effect('smell', { x: 640, y: 900, scale: 0.6 })}
    {shape('M508 1084C510 1030 560 1040 566 1000C590 950 660 950 684 990C734 1000 752 1050 756 1084Z', '#7C6A8E')}
    {thing('newspaper', { x: 566, y: 1046, size: 78, turn: -18 })}
    {thing('boot', { x: 690, y: 1026, size: 84, turn: 24 })}
    {thing('bone', { x: 620, y: 1060, size: 66, turn: 30 })}
    {thing('banana', { x: 628, y: 976, size: 80, turn: -12 })}
    {thing('can', { x: 722, y: 1068, size: 60, turn: 80 })}
  </>,
  <>
    {shadow(60, 694, 1080)}
    {thing('potPlant', { x: 694, y: 1024, size: 126 })}
  </>,
];

/** A box, then a bed of her own. */
export const cribs = [
  <>
    {shadow(78)}
    {solid('M-74 -62H74L64 0H-64Z', '#D9A86C', stroke('M-30 -58V-6M24 -58V-6', 4, '#B98450'))}
    {shape('M-74 -62L-96 -84L-30 -78L-22 -62ZM74 -62L96 -82L34 -78L24 -62Z', '#E8BE86', 5)}
    {shape('M-52 -62Q-30 -84 0 -70Q30 -86 52 -62Z', '#8E86A8', 5)}
  </>,
  <>
    {shadow(92)}
    {piece('cot', { scale: 0.66 })}
    {thing('teddy', { x: 46, y: -66, size: 60 })}
  </>,
];

export const toys = [
  <>
    {shadow(60, 84, 1082)}
    <g transform="translate(84 1050)">
      {solid(box(-44, -32, 88, 44, 8), '#D9A86C', stroke('M-30 -16H30', 4, '#A56E42'))}
      {[-24, 24].map((x) => (
        <circle cx={x} cy={16} r={14} {...inked('#9AA3BE', 5)} />
      ))}
      {stroke('M44 -10Q74 -20 82 10', 4)}
    </g>
  </>,
  <>
    {shadow(90, 88, 1084)}
    {thing('teddy', { x: 70, y: 1030, size: 120 })}
    {thing('football', { x: 148, y: 1058, size: 58 })}
  </>,
];

/** The fish that the mouse had taken, back on its plate; and what buys many more. */
export const fish = (
  <>
    {shadow(66)}
    <ellipse cy={-10} rx={66} ry={14} {...inked('#fff')} />
    {animal('fish', { y: -8, scale: 0.62, face: 'dead' })}
  </>
);
export const money = (
  <>
    {shadow(66)}
    {thing('money', { x: -22, y: -38, size: 84 })}
    {thing('money', { x: 26, y: -30, size: 76, turn: 12 })}
    {effect('sparkles', { x: 10, y: -84, scale: 0.5 })}
  </>
);
