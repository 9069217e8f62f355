/** Doors, windows and what else is built. */
import { both, box, colours, dot, fill, glow, inked, limb, puff, shade, shape, solid, stroke } from '../base';
import { darkWood, gleam, knob, metal, wood } from './materials';

export const buildings = {
  door: (c: string = '#C9694A') => (
    <>
      {solid('M-174 0V-568H174V0H140V-533H-140V0Z', '#F7E6CF')}
      {solid(box(-140, -533, 280, 533, 5), c, '', 10)}
      {[
        [-106, -496],
        [16, -496],
        [-106, -259],
        [16, -259],
      ].map(([x, y]) => solid(box(x, y, 90, 198, 13), shade(c, 0.12)))}
      {knob(111, -272, 16)}
    </>
  ),
  openDoor: (c: string = '#C9694A') => (
    <>
      {solid('M-174 0V-568H174V0H140V-533H-140V0Z', '#F7E6CF')}
      {shape('M-140 0V-533H140V0Z', '#3A2A52')}
      {fill('M-136 -4L-26 -79H136V-4Z', '#6B4E74')}
      {solid('M-140 -533L-264 -578V48L-140 0Z', c)}
      {solid('M-161 -491L-240 -517V-298L-161 -290Z', shade(c, 0.14))}
      {solid('M-161 -243L-240 -246V-21L-161 -42Z', shade(c, 0.14))}
      {knob(-243, -272, 13)}
    </>
  ),
  window: (c: string = '#FFF6E8') => (
    <>
      {solid(box(-146, -307, 293, 293, 14), c)}
      {solid(
        box(-118, -278, 235, 235, 5),
        '#9ADCF5',
        <>
          {fill(puff(43, -127, 53, 22, 8), '#FFFFFF', 0.9)}
          {gleam(-96, -240, 1.56)}
        </>,
        0,
      )}
      {limb('M0 -276V-46M-115 -168H115', c, 20)}
      {solid(box(-168, -38, 336, 36, 12), c)}
    </>
  ),
  curtain: (c: string = colours.red) => (
    <>
      {both(
        <>
          {solid(
            'M14 -508H230C224 -351 240 -162 232 -11Q205 5 181 -11Q151 5 127 -11C130 -135 108 -270 14 -508Z',
            c,
            stroke('M81 -513Q157 -270 157 0M146 -513Q202 -270 197 0', 5, shade(c, 0.4)),
          )}
          {limb('M122 -202Q176 -176 238 -205', colours.yellow, 22)}
        </>,
      )}
      {limb('M-248 -518H248', wood, 27)}
      {knob(-259, -518, 20)}
      {knob(259, -518, 20)}
    </>
  ),
  stairs: (c: string = '#E2B48A') => (
    <>
      {solid('M-200 -2V-46H-120V-98H-40V-150H40V-202H120V-254H200V-2Z', c, '', 10)}
      {[0, 1, 2, 3, 4].map((i) => limb(`M${i * 80 - 200} ${-52 - i * 52}H${i * 80 - 118}`, colours.red, 19))}
    </>
  ),
  lift: (c: string = '#B9C2D8') => (
    <>
      {solid('M-185 0V-554H185V0H148V-520H-148V0Z', '#8089A8')}
      {solid(box(-148, -520, 148, 520, 4), c, gleam(-110.88, -396, 2.38))}
      {solid(box(0, -520, 148, 520, 4), c, gleam(36.96, -396, 2.38))}
      {solid(box(211, -312, 58, 111, 13), '#F1EEF7')}
      {knob(240, -280, 12, colours.yellow)}
      {knob(240, -235, 12, metal)}
    </>
  ),
  ladder: (c: string = wood) => (
    <>
      {limb([-65, -143, -221, -299, -377, -455].map((y) => `M-55 ${y}H55`).join(''), glow(c, 0.2), 20)}
      {limb('M-68 -13L-52 -520M68 -13L52 -520', c, 25)}
    </>
  ),
  fence: (c: string = '#FFF6E8') => (
    <>
      {limb('M-176 -104H176M-176 -44H176', shade(c, 0.12), 20)}
      {[-140, -84, -28, 28, 84, 140].map((x) => solid(`M${x - 21} -2V-122L${x} -150L${x + 21} -122V-2Z`, c))}
    </>
  ),
  castleGate: (c: string = '#AFA9C4') => (
    <>
      {solid(
        'M-297 -3V-580H-216V-535H-148V-580H-68V-535H68V-580H148V-535H216V-580H297V-3Z',
        c,
        stroke(
          'M-310 -446H-162M162 -446H310M-310 -310H-202M202 -310H310M-310 -162H-202M202 -162H310M-243 -446V-310M243 -446V-310M-256 -162V0' +
            'M256 -162V0M-54 -486H54',
          5,
          shade(c, 0.4),
        ),
        16,
      )}
      {solid('M-176 -3V-243Q-167 -432 0 -432Q167 -432 176 -243V-3Z', '#43335C')}
      {limb('M-113 -16V-375M-38 -16V-416M38 -16V-416M113 -16V-375M-165 -284H165M-170 -176H170M-170 -68H170', '#7D86A8', 18)}
    </>
  ),
  vendingMachine: (c: string = colours.red) => (
    <>
      {solid(box(-154, -512, 307, 507, 20), c, '', 11)}
      {solid(
        box(-128, -481, 184, 348, 10),
        '#EAF7FF',
        <>
          {[0, 1, 2, 3].map((row) => (
            <>
              {fill(`M-141 ${row * 84 - 410}H77V${row * 84 - 399}H-141Z`, '#8E97BC')}
              {[0, 1, 2].map((i) =>
                fill(
                  `M${i * 54 - 108} ${row * 84 - 463}h31v54h-31Z`,
                  [colours.orange, colours.blue, colours.green, colours.pink, colours.yellow][(row * 3 + i * 2) % 5],
                ),
              )}
            </>
          ))}
          {gleam(-51.2, -320, 2.05)}
        </>,
      )}
      {solid(box(-115, -108, 161, 59, 10), '#47304E')}
      {solid(box(79, -435, 49, 72, 8), '#BFE9C6')}
      {[
        [92, -330],
        [118, -330],
        [92, -302],
        [118, -302],
      ].map(([x, y]) => dot(x, y, 8, '#FFF3DC'))}
      {stroke('M105 -261V-236', 7)}
    </>
  ),
  blackboard: (c: string = '#3F8069') => (
    <>
      {limb('M-188 -88L-208 -12M188 -88L208 -12', darkWood, 22)}
      {solid(box(-250, -408, 500, 328, 18), wood)}
      {solid(box(-225, -382, 450, 278, 8), c, fill('M-212 -375L-25 -400L-150 -112H-212Z', '#FFF', 0.08))}
      {limb('M-232 -78H232', glow(wood, 0.15), 22)}
      {limb('M75 -95H105M130 -95H148', '#FFF', 11)}
    </>
  ),
  weddingArch: (c: string = colours.pink) => (
    <>
      {limb('M-202 -19V-372Q-192 -574 0 -583Q192 -574 202 -372V-19', '#FFF', 33)}
      {[
        [-202, -93],
        [-208, -232],
        [-192, -372],
        [-136, -502],
        [-31, -577],
        [84, -552],
        [167, -450],
        [205, -304],
        [202, -161],
      ].map(([x, y], i) => (
        <>
          {shape(puff(x + 19, y + 12, 34, 28, 6), '#7CC57A', 5)}
          {shape(puff(x, y, 33, 31, 6, i), i % 2 ? c : '#FFF6F0', 5)}
          {dot(x, y, 11, colours.yellow)}
        </>
      ))}
    </>
  ),
  cage: (c: string = '#E9B44C') => (
    <>
      {limb([-96, -58, -20, 20, 58, 96].map((x) => `M${x} -30V-210Q${x} -270 0 -290`).join(''), c, 12)}
      {limb('M-98 -206H98', c, 14)}
      {solid(box(-116, -40, 232, 38, 12), c)}
      <circle cy="-310" r="16" {...inked('none', 17)} />
      <circle cy="-310" r="16" {...inked('none', 6)} stroke={c} />
    </>
  ),
};
