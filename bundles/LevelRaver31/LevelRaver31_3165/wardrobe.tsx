/**
 * Seven things for a bride, and seven that look a little like them. What goes on the head is drawn around the middle of the
 * skull, clothes from her feet, the rest around 0, 0.
 */
import {
  animal,
  around,
  both,
  box,
  clear,
  colours,
  dot,
  fill,
  glint,
  inked,
  limb,
  puff,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';

/**
 * Shared with people.tsx for the bride's hair colour, so the hairpieces match her.
 */
export const auburn = '#9A4A2E';
const straw = '#B07A3C';
const gold = '#FFCB3D';
/**
 * Drawn around 0, 0 with a radius of about 16 and then moved, so x and y give the middle of the
 * flower at whatever scale.
 */
const rose = (x: number, y: number, colour: string, scale = 1) =>
  put(shape(puff(0, 0, 16, 16, 6), colour, 4) + stroke('M-1 1Q6 0 3 -6Q-8 -9 -8 2Q-4 11 7 7', 3, '#A82F55'), { x, y, scale });

// ---------------------------------------------------------------- hair

const parted = 'M-98 14C-122 -70 -66 -122 0 -120C66 -122 122 -70 98 14C90 -44 72 -72 14 -90C-40 -74 -88 -62 -98 14Z';

/**
 * Each curler is first lifted to y -118 and only then turned, so it swings around the middle of
 * the skull: at 24 degrees it lands near x 48, y -108. Lifting and turning in one step would spin
 * it on the spot. The auburn strip across it is 22 of its 52 width and reads as wound hair.
 */
export const curlers = (
  <>
    {solid(parted, auburn)}
    {[-66, -24, 24, 66].map((turn, i) =>
      put(put(shape(box(-26, -17, 52, 34, 12), i % 2 ? '#6FD9C0' : colours.pink, 5) + fill('M-11 -15H11V15H-11Z', auburn), { y: -118 }), {
        turn,
      }),
    )}
  </>
);

/**
 * The bun and the side locks come before the cap of hair, which hides where they are rooted.
 */
export const updo = (
  <>
    {solid(puff(0, -138, 56, 40, 7), auburn, stroke('M-34 -130Q-20 -170 16 -160M-8 -128Q8 -152 36 -140', 4, '#C9784A'))}
    {both(limb('M94 0Q116 30 100 50Q88 70 106 88', auburn, 13))}
    {solid(parted, auburn, stroke('M-4 -102Q-56 -94 -82 -58M40 -100Q76 -82 88 -56', 5, '#C9784A'))}
    {rose(-88, -62, '#FFE3EC')}
  </>
);

const twigs = stroke(
  'M-80 -150L-20 -128M-50 -118L30 -142M10 -120L84 -150M-90 -30L-50 -96M-30 -70L10 -112M40 -100L96 -40M-70 -84L-10 -92M50 -72L84 -90',
  4,
  '#6B4226',
);
/**
 * The lodgers are painted before the bowl of the nest, so its rim cuts them off and they seem to
 * sit inside. Anything passed in should reach below the rim, which dips to about y -149 in the
 * middle, or it will float.
 */
const nestOf = (lodgers: string) => (
  <>
    {stroke('M-60 -140L-104 -166M-84 -160L-90 -180M60 -136L108 -152M96 -30L128 -44M-98 -20L-126 -4M-96 -70L-124 -86', 6, '#6B4226')}
    {lodgers}
    {solid(parted, straw, twigs)}
    {solid('M-72 -158Q0 -140 72 -158Q70 -104 0 -104T-72 -158Z', straw, twigs)}
  </>
);
/**
 * Spans y -176 to -128, so roughly the upper half shows above the rim and the lower end stays
 * hidden in the bowl.
 */
const egg = (x: number) => <ellipse cx={x} cy="-152" rx="19" ry="24" {...inked('#FFF8EC', 5)} />;
/**
 * The middle egg comes last to lie in front of the other two, which it overlaps by 4 on each side.
 * This is the nest on offer; the bride wears the hatched one.
 */
export const nestWithEggs = nestOf(egg(-34) + egg(34) + egg(0));
/**
 * The chick on the right is flipped, so the two face opposite ways. The list is joined because
 * nestOf takes one string.
 */
export const hatchedNest = nestOf([-46, 46].map((x) => animal('chick', { x, y: -128, scale: 0.72, flip: x > 0 })).join(''));

// ---------------------------------------------------------------- dresses

const bodice = 'M-52 -322Q0 -296 52 -322L58 -290Q46 -250 42 -212H-42Q-46 -250 -58 -290Z';
/**
 * Shared by both dresses. Its waist at y -220 lies 8 above the lower edge of the bodice, so no gap
 * opens between the two.
 */
const skirt = 'M-42 -220C-120 -190 -150 -90 -158 -8Q-120 16 -80 4Q-40 22 0 8Q40 22 80 4Q120 16 158 -8C150 -90 120 -190 42 -220Z';

/**
 * The pink sash covers y -228 to -210 and with it the seam of skirt and bodice. The beads follow
 * the dip of the neckline: the middle one lies at y -292, the next pair at -294.5 and the outer
 * pair at -302.
 */
export const gown = (
  <>
    {solid(
      skirt,
      '#FFFFFF',
      fill('M0 -216Q-30 -90 -110 20H110Q30 -90 0 -216Z', '#FFE3EC') +
        stroke(
          'M-44 -96Q0 -70 44 -96M-74 -44Q-36 -16 0 -40Q36 -16 74 -44M-60 -190Q-104 -130 -118 -60M60 -190Q104 -130 118 -60',
          4,
          '#E8B8D0',
        ) +
        both(stroke('M0 -216Q30 -90 104 8', 4)),
    )}
    {solid(bodice, '#FFFFFF', [-2, -1, 0, 1, 2].map((i) => dot(i * 17, -292 - i * i * 2.5, 4, '#E8B8D0')).join(''))}
    {shape(box(-46, -228, 92, 18, 8), colours.pink, 5)}
    {both(rose(60, -66, colours.pink, 0.8) + rose(98, -10, colours.pink, 0.9))}
    {glint(-104, -130, 12)}
  </>
);

/**
 * The smaller brown circle on top is the cardboard core, so x and y are the middle of the roll's
 * end.
 */
const roll = (x: number, y: number) => (
  <>
    <circle cx={x} cy={y} r="25" {...inked('#FFFFFF', 5)} />
    <circle cx={x} cy={y} r="9" {...inked('#B98A5E', 4)} />
  </>
);
/**
 * Wrapping lines that slope down and up by turns: the first goes from y -306 to -274, the second
 * from -248 to -274. They run to 170 either side, past the skirt's widest 158, so no loose end
 * shows on the cloth. Joining matters, because adding an array to a string would put commas into
 * the art.
 */
const wound = [-300, -268, -236, -190, -150, -110, -70]
  .map((y, i) => stroke(`M-170 ${y + (i % 2 ? 20 : -6)}L170 ${y + (i % 2 ? -6 : 26)}`, 3, '#A9A4BC'))
  .join('');
/**
 * The loose sheet is painted before the roll at the waist, so it seems to unwind from it. Along
 * the hem the rolls stand 52 to 54 apart and are 50 across, so they almost touch. They rise
 * towards the sides, from about y -12 at x 27 to -19 at x 132.
 */
export const looRollGown = (
  <>
    {solid(skirt, '#F7F5F0', wound + <path d="M-40 -200L-70 0M40 -200L70 0" stroke="#A9A4BC" stroke-width="3" stroke-dasharray="4 8" />)}
    {solid(bodice, '#F7F5F0', wound)}
    {shape('M50 -196Q124 -190 140 -120L130 -114L124 -102L112 -106L104 -98Q96 -160 50 -166Z', '#FFFFFF', 4)}
    {roll(48, -188)}
    {[-132, -80, -27, 27, 80, 132].map((x) => roll(x, -10 - Math.abs(x) * 0.07))}
  </>
);

// ---------------------------------------------------------------- headdresses

export const tiara = (
  <>
    {solid('M-62 -92L-68 -128L-42 -114L-30 -146L-14 -122L0 -164L14 -122L30 -146L42 -114L68 -128L62 -92Q0 -112 -62 -92Z', gold, '', 4)}
    {both(<circle cx="68" cy="-131" r="7" {...inked('#FFFFFF', 4)} /> + <circle cx="30" cy="-149" r="7" {...inked('#FFFFFF', 4)} />)}
    {shape('M0 -134L10 -121L0 -108L-10 -121Z', '#7FD8F5', 4)}
    {glint(0, -168, 14)}
  </>
);

/** Hangs behind her from the tiara. */
export const veil = (
  <g stroke="none">
    <path
      d="M-60 -128C-140 -90 -168 80 -172 220Q-144 250 -114 230Q-86 256 -56 236H56Q86 256 114 230Q144 250 172 220C168 80 140 -90 60 -128Z"
      fill={clear('#FFFFFF', 0.82)}
      stroke="#E8A0BC"
      stroke-width="5"
    />
    {both(stroke('M104 -20Q118 100 114 226M122 -10Q144 100 146 232', 4, '#F5CFE0'))}
  </g>
);

/**
 * Bulb and fringe come first and the shade covers their inner ends. The bulb's top shows above the
 * shade from y -208 to -174. The ten tassels lie at x -99 to 99 in steps of 22; the added 11 makes
 * the row even on both sides.
 */
export const lampshade = (
  <>
    <circle cy="-186" r="22" {...inked('#FFF3A0', 5)} />
    {stroke('M-8 -180L-4 -194L0 -184L4 -194L8 -180', 3, '#E08A20')}
    {stroke('M106 -76V-4', 4)}
    {shape('M106 -8L116 14H96Z', gold, 4)}
    {[-5, -4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => limb(`M${i * 22 + 11} -80v20`, colours.pink, 7))}
    {solid(
      'M-56 -174H56Q70 -110 118 -80Q0 -62 -118 -80Q-70 -110 -56 -174Z',
      '#FFE08A',
      both(stroke('M18 -174Q22 -110 36 -70M42 -174Q52 -110 86 -74', 4, '#E0A84A')),
    )}
  </>
);
/** A mosquito net, with its catch. */
const net = 'M-100 -84C-150 0 -170 120 -176 230Q0 270 176 230C170 120 150 0 100 -84Z';
/**
 * The insects come after the net to lie on it. They sit far out, at x -140 and 140, because the
 * net hangs behind the bride and her figure would cover what is near the middle.
 */
export const netVeil = (
  <>
    {shape(net, clear('#E4F5E0', 0.8), 4)}
    {both(stroke('M112 -60L130 236M124 -30L154 230M90 -20H128M90 30H146M60 80H158M60 130H166M60 180H172', 2, '#7C9A88'))}
    {animal('mosquito', { x: -140, y: 130, scale: 0.36 })}
    {animal('fly', { x: 140, y: 70, scale: 0.32 })}
  </>
);

// ---------------------------------------------------------------- capes

const cape =
  'M-26 -336Q-84 -330 -98 -258Q-80 -236 -62 -252Q-44 -234 -28 -256Q-6 -262 0 -306Q6 -262 28 -256Q44 -234 62 -252Q80 -236 98 -258Q84 -330 26 -336Q0 -316 -26 -336Z';
/**
 * The lace dots are given for the right half and mirrored. The brooch comes last, over the point
 * where the two halves of the bow meet.
 */
export const laceCape = (
  <>
    {solid(
      cape,
      '#FFD0E0',
      both(
        [
          [80, -262],
          [62, -268],
          [44, -262],
          [26, -274],
          [68, -290],
          [46, -288],
          [50, -312],
        ]
          .map(([x, y]) => dot(x, y, 4.5, '#FFFFFF'))
          .join(''),
      ),
    )}
    {both(shape('M0 -312L24 -324V-300Z', '#FFFFFF', 4))}
    <circle cy="-312" r="7" {...inked(gold, 4)} />
  </>
);
/**
 * Drawn around the middle of its body with the beak to the right, so a mirrored duck looks the
 * other way.
 */
const duck = (x: number, y: number) =>
  put(dot(0, 0, 9, '#FFC61E') + dot(6, -10, 6, '#FFC61E') + fill('M11 -13L19 -9L11 -7Z', '#F2703B') + dot(7, -11, 1.5), { x, y });
/**
 * The middle duck stays outside the mirrored part, or it would appear twice. The rings follow the
 * curve of the top edge: y -322 in the middle, about -325 and -328 further out.
 */
export const showerCurtain = (
  <>
    {solid(
      'M-30 -334Q-88 -332 -104 -236L-70 -228L-40 -240L0 -230L40 -240L70 -228L104 -236Q88 -332 30 -334Z',
      '#BFEAF7',
      both(stroke('M22 -330L40 -240M50 -326L70 -228', 3, '#7CC0DC') + duck(74, -258) + duck(46, -286)) + duck(-2, -262),
    )}
    {[-48, -24, 0, 24, 48].map((x) => (
      <circle cx={x} cy={-322 - Math.abs(x) * 0.12} r="9" {...inked('none', 4)} />
    ))}
  </>
);
/**
 * Drawn with the fingers up and the cuff at y 40. people.tsx turns it by 170 degrees, so on offer
 * it hangs fingers down.
 */
export const rubberGlove = solid(
  'M-14 40L-12 6L-26 -8Q-24 -18 -12 -8V-32Q-7 -40 -3 -32Q2 -42 7 -32Q14 -38 16 -28V6L20 40Z',
  colours.yellow,
  '',
  4,
);

// ---------------------------------------------------------------- make-up

const palette = (paints: string[]) => (
  <>
    {solid(box(-66, -84, 132, 76, 14), '#E8A0BC')}
    {shape(box(-52, -73, 104, 54, 9), '#DDF4FA', 4)}
    {stroke('M-20 -30L6 -62M4 -34L22 -56', 5, '#FFFFFF')}
    {solid(box(-72, -10, 144, 62, 14), '#E8A0BC')}
    {paints.map((paint, i) => (
      <circle cx={-42 + i * 42} cy="20" r="17" {...inked(paint, 4)} />
    ))}
  </>
);
/**
 * A palette has room for three paints, at x -42, 0 and 42. A fourth would land at 84, beyond the
 * lower half of the box, which ends at 72.
 */
export const softMakeUp = palette(['#FFD9C4', '#FFA8B0', '#D9708A']) + thing('lipstick', { size: 66, x: 56, y: 66, turn: 14 });
/**
 * The elastic is drawn before the nose, which covers the middle of it. White, blue and green are
 * the colours that turn up on her face as skin, stars and cheeks.
 */
export const clownMakeUp = (
  <>
    {palette(['#FFFFFF', '#2F7BF0', '#3FD05A'])}
    {stroke('M24 62Q50 106 84 62', 3)}
    <circle cx="54" cy="72" r="23" {...inked('#F0303C', 5)} />
    {dot(46, 64, 6, '#FFFFFF')}
  </>
);

/** On the bone of the face. */
export const clownPaint = (
  <g stroke="none">
    {both(put(fill(star(4, 50, 0.52), '#2F7BF0'), { x: 33, y: -6 }) + dot(62, 38, 13, '#3FD05A'))}
    {fill('M-52 44Q0 62 52 44Q56 86 0 88T-52 44Z', '#F0303C')}
  </g>
);
/**
 * Kept apart from the paint because the paint must go under the mouth while the nose may lie over
 * the face. The small white circle is a highlight and so comes second.
 */
export const clownNose = <circle cy="28" r="18" {...inked('#F0303C', 5)} /> + <circle cx="-6" cy="22" r="4" fill="#FFFFFF" stroke="none" />;
/**
 * The slices lie low, at y 40, about level with the clown's cheek dots, which leaves the eyes
 * free. Six seeds are spread around each.
 */
export const mud = (
  <g stroke="none">
    {fill(puff(0, 16, 68, 70, 11), '#A9D98A')}
    {both(put(<circle r="16" {...inked('#E4F7C4', 3)} /> + around(6, dot(0, -8, 2, '#6FAE55')), { x: 54, y: 40 }))}
  </g>
);

// ---------------------------------------------------------------- shoes

const heel = (
  <>
    {shape('M-46 -10L-42 40H-34L-28 0Z', gold, 5)}
    {solid('M-44 -46Q-22 -36 -8 -4Q6 14 24 10Q52 18 60 40H8Q-14 36 -22 10Q-30 -4 -48 -6Q-56 -26 -44 -46Z', '#FFD0E0', '', 5)}
    {rose(26, 14, '#FFFFFF', 0.7)}
  </>
);
/**
 * The same shoe twice, the lower one painted second so that it stands in front.
 */
export const heels = put(heel, { x: 12, y: -26 }) + put(heel, { x: -10, y: 16 }) + glint(56, -30, 12);
/** All that shows below the hem. */
export const toe = solid('M-24 -30H24Q26 4 6 18Q-22 8 -24 -30Z', '#FFD0E0', '', 5) + rose(2, -2, '#FFFFFF', 0.6);
/**
 * The blade is painted first and the foot part over it. They overlap from x -16 to 14, which hides
 * the joint. It points to the right; at the wedding the scene turns it by 66 degrees.
 */
export const flipper = (
  <>
    {solid('M-16 -16L74 -28Q66 -12 80 -2Q68 8 78 22Q66 28 68 38L-16 18Z', '#FF8FB1', stroke('M10 -6L70 -10M10 8L68 18', 4, '#D9527E'), 5)}
    {solid('M-58 0Q-58 -22 -24 -20Q14 -18 14 0T-24 22Q-58 22 -58 0Z', '#FFD0E0', '', 5)}
    <ellipse cx="-34" rx="15" ry="10" {...inked('#8A4A6A', 4)} />
    {rose(2, 0, '#FFFFFF', 0.7)}
  </>
);
/**
 * A small turn each way, -8 and 6 degrees, keeps the pair from looking like one stamp used twice.
 */
export const flippers = put(flipper, { y: -30, turn: -8 }) + put(flipper, { x: -10, y: 32, turn: 6 });

// ---------------------------------------------------------------- bouquets

const wrapped = (flowers: string) => (
  <>
    {flowers}
    {solid('M-52 -14Q0 14 52 -14L12 46L18 66H-18L-12 46Z', '#D9C8FA', '', 5)}
    {both(shape('M0 44L26 30V58Z', colours.pink, 4))}
  </>
);
/**
 * Every third rose, counting from the first, is pale: numbers 0, 3 and 6 of the list. The greenery
 * comes before the flowers, and wrapped then lays the paper over the lower ends.
 */
export const roses = wrapped(
  shape(puff(0, -30, 56, 38, 9), '#5CB86B', 5) +
    [
      [-20, -54],
      [18, -56],
      [-40, -26],
      [40, -28],
      [0, -34],
      [-18, -10],
      [20, -10],
    ]
      .map(([x, y], i) => rose(x, y, i % 3 ? '#FF7A9C' : '#FFE3EC', 1.1))
      .join(''),
);
/**
 * The spines come before the body, so their roots are hidden under its edge. The whole cactus,
 * flower included, turns around its own middle.
 */
const prickly = (x: number, y: number, turn: number) =>
  put(
    both(stroke('M18 -24L32 -30M22 -6L36 -8M20 12L34 14', 3)) +
      solid('M0 -38C30 -38 28 30 0 36C-28 30 -30 -38 0 -38Z', '#5CB86B', stroke('M0 -30V30M-11 -22V22M11 -22V22', 3, '#2F8A55'), 4) +
      rose(0, -38, '#FF7A9C', 0.75),
    { x, y, turn },
  );
/**
 * The upright one comes last and stands in front of the two that lean outwards.
 */
export const cactus = wrapped(prickly(-32, -22, -30) + prickly(32, -22, 30) + prickly(0, -34, 0));
