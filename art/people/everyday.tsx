/** What people wear at home, at school, in the street. */
import { colours, glow, ink, shade } from '../base';
import { belt, buttons, collar, dots, lapels, open, pocket, seam, star, strap, straps, stripes, tie, v } from './cloth';
import type { Cut, Top } from './clothes';
import { curve, dot, mirrored, shape } from './ink';

export const everyday = {
  bare: ({ m, skin }: Cut): Top => {
    const dark = shade(skin, 0.4);
    const chest = m.shoulder * 0.8;
    return {
      sleeves: 0,
      body: skin,
      tucked: true,
      back: curve(`M0 ${v(m, 0.8)}V${v(m, 0.3)}`, 5, dark),
      paint: curve(`M${-chest} ${v(m, 0.6)}q14 10 28 0M${chest} ${v(m, 0.6)}q-14 10-28 0M0 ${v(m, 0.26)}v5`, 5, dark),
    };
  },
  tshirt: ({ m, d }: Cut): Top => ({ sleeves: 1, paint: star(m, d) }),
  plain: (): Top => ({ sleeves: 1 }),
  striped: ({ m, d }: Cut): Top => ({ sleeves: 1, paint: stripes(m, d), back: stripes(m, d) }),
  shirt: ({ m, c }: Cut): Top => ({
    sleeves: 4,
    tucked: true,
    paint: seam(m) + buttons(m, ink) + collar(m, glow(c, 0.6)),
    back: curve(`M-130 ${v(m, 0.78)}Q0 ${v(m, 0.7)} 130 ${v(m, 0.78)}M0 ${v(m, 0.74)}V0`, 4, shade(c, 0.35)),
  }),
  undershirt: ({ m, c, skin }: Cut): Top => ({
    sleeves: 0,
    body: skin,
    tucked: true,
    paint: straps(m, c, 0.6, 0.68),
    back: straps(m, c, 0.6, 0.8),
  }),
  hoodie: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    paint:
      shape(`M-80 ${v(m, 1.1)}Q0 ${v(m, 0.58)} 80 ${v(m, 1.1)}Z`, shade(c, 0.25), 5) +
      curve(`M-16 ${v(m, 0.82)}v26M16 ${v(m, 0.82)}v20`, 6, d) +
      shape(`M${-m.belly * 0.5} ${v(m, 0.34)}H${m.belly * 0.5}L${m.belly * 0.68} ${v(m, 0.06)}H${-m.belly * 0.68}Z`, shade(c, 0.12), 5),
    back: shape(
      `M${-m.shoulder * 0.9} ${v(m, 1.1)}C${-m.shoulder} ${v(m, 0.5)} ${m.shoulder} ${v(m, 0.5)}` + ` ${m.shoulder * 0.9} ${v(m, 1.1)}Z`,
      shade(c, 0.15),
      5,
    ),
  }),
  cardigan: ({ m, d }: Cut): Top => ({
    sleeves: 4,
    paint: open(m, d, 0.75) + buttons(m, colours.yellow, 0.48, m.belly * 0.5),
  }),
  suit: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    paint: curve(`M0 ${v(m, 0.4)}V30`, 5) + lapels(m, glow(c, 0.12)) + tie(m, d) + buttons(m, ink, 0.3, 9),
    back: curve(`M0 ${v(m, 0.3)}V30`, 5),
  }),
  /** A suit without tie; the second colour is that of the shirt. */
  jacket: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    paint:
      curve(`M0 ${v(m, 0.4)}V30`, 5) +
      lapels(m, glow(c, 0.12), d) +
      curve(`M0 ${v(m, 0.82)}V${v(m, 0.44)}`, 4) +
      mirrored(shape(`M0 ${v(m, 0.82)}L${-m.shoulder * 0.36} ${v(m, 0.74)}L${-m.shoulder * 0.5} ${v(m, 1.02)}H0Z`, glow(d, 0.5), 4)) +
      buttons(m, ink, 0.3, 9),
    back: curve(`M0 ${v(m, 0.3)}V30`, 5),
  }),
  coat: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    long: 0.5,
    back: strap(m, shade(c, 0.35)) + curve(`M0 ${v(m, 0.02)}V90`, 5),
    paint:
      seam(m, 0.5, -m.belly * 0.1) +
      curve(`M${-m.belly * 0.1} 10V90`, 4) +
      lapels(m, glow(c, 0.16), d) +
      belt(m, shade(c, 0.35)) +
      [0.46, 0.26].map((y) => dot(-m.belly * 0.42, v(m, y), 5.5, ink) + dot(m.belly * 0.24, v(m, y), 5.5, ink)).join(''),
  }),
  dress: ({ m, c, d }: Cut): Top => ({
    sleeves: 1,
    bottom: 'none',
    paint: mirrored(shape(`M0 ${v(m, 0.8)}Q${-m.shoulder} ${v(m, 0.7)} ${-m.shoulder} ${v(m, 1)}H0Z`, d, 5)),
    skirt: {
      length: 0.5,
      flare: 26,
      colour: c,
      paint: (w, hem) => [-2, -1, 0, 1, 2].map((i) => dot(i * w * 0.38, hem * 0.45 + (i % 2) * 18, 6, d)).join(''),
    },
  }),
  school: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    sleeveColour: '#FFFFFF',
    paint:
      shape(`M${-m.shoulder * 0.7} ${v(m, 1.05)}L0 ${v(m, 0.5)}L${m.shoulder * 0.7} ${v(m, 1.05)}Z`, '#fff', 5) +
      tie(m, d) +
      shape(`M-40 ${v(m, 0.36)}L0 ${v(m, 0.48)}L40 ${v(m, 0.36)}V${v(m, 0.1)}H-40Z`, c, 0) +
      collar(m, '#fff') +
      pocket(m, d),
  }),
  apron: ({ m, c, d }: Cut): Top => {
    const strings = curve(`M${-m.shoulder * 0.5} ${v(m, 1)}V${v(m, 0.7)}M${m.shoulder * 0.5} ${v(m, 1)}V${v(m, 0.7)}`, 9, c);
    return {
      sleeves: 1,
      body: d,
      sleeveColour: d,
      back:
        strings + curve(`M-130 ${v(m, 0.3)}Q0 ${v(m, 0.22)} 130 ${v(m, 0.3)}M0 ${v(m, 0.26)}l-26-14v26ZL26 ${v(m, 0.26) - 14}v26Z`, 7, c),
      paint: strings + shape(`M${-m.shoulder * 0.8} ${v(m, 0.72)}H${m.shoulder * 0.8}L${m.belly} 30H${-m.belly}Z`, c, 5),
      skirt: {
        length: 0.42,
        flare: 2,
        colour: c,
        apron: true,
        paint: (w, hem) => shape(`M${-w * 0.4} ${hem * 0.1}H${w * 0.4}V${hem * 0.5}Q0 ${hem * 0.72} ${-w * 0.4} ${hem * 0.5}Z`, glow(c), 5),
      },
    };
  },
  pyjamas: ({ m, d }: Cut): Top => ({
    sleeves: 4,
    bottom: 'pyjamas',
    paint: dots(m, d) + seam(m) + collar(m, d),
    back: dots(m, d),
  }),
  swimsuit: ({ m, c, skin }: Cut): Top => ({
    sleeves: 0,
    body: skin,
    bottom: 'briefs',
    tucked: true,
    paint: straps(m, c, 0.66, 0.62),
    back: straps(m, c, 0.66, 0.45),
  }),
};
