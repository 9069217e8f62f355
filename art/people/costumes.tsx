/** Uniforms, hospital clothes, festive clothes and costumes. */
import { colours, glow, ink, shade } from '../base';
import { belt, buttons, collar, dots, open, pocket, seam, strap, tie, v, wraps } from './cloth';
import type { Cut, SkirtPaint, Top } from './clothes';
import { curve, dot, mirrored, shape } from './ink';

export const costumes = {
  wedding: ({ m, c, skin }: Cut): Top => {
    const bodice = shape(
      `M-130 ${v(m, 0.66)}Q${-m.shoulder * 0.5} ${v(m, 0.92)} 0 ${v(m, 0.66)}` +
        `Q${m.shoulder * 0.5} ${v(m, 0.92)} 130 ${v(m, 0.66)}V40H-130Z`,
      c,
      5,
    );
    return {
      sleeves: 0,
      body: skin,
      bottom: 'none',
      back: bodice,
      paint: bodice + [-2, -1, 0, 1, 2].map((i) => dot(i * 14, v(m, 0.88) + 6 - i * i, 5, '#fff')).join(''),
      skirt: {
        length: 1.08,
        flare: 74,
        colour: c,
        paint: (w, hem) =>
          curve(
            `M${-w} ${hem * 0.62}q${w / 4} 26 ${w / 2} 4` + `q${w / 4} 26 ${w / 2} 4q${w / 4} 22 ${w / 2}-4q${w / 4} 20 ${w / 2}-4`,
            5,
            '#E4CFE8',
          ),
      },
    };
  },
  /** For a hospital bed; it is open at the back. */
  patient: ({ m, c, d, skin }: Cut): Top => ({
    sleeves: 2,
    bottom: 'none',
    paint: dots(m, d, 8) + curve(`M${-m.shoulder * 0.7} ${v(m, 1.02)}Q0 ${v(m, 0.72)} ${m.shoulder * 0.7} ${v(m, 1.02)}`, 8, d),
    back:
      dots(m, d, 8) +
      shape(`M0 ${v(m, 0.86)}L${-m.belly * 0.4} 30H${m.belly * 0.4}Z`, skin, 5) +
      curve(`M-22 ${v(m, 0.8)}l22 8l22-8`, 6, d),
    skirt: {
      length: 0.52,
      flare: 12,
      colour: c,
      paint: (w, hem) => dots(m, d, 8) + curve(`M${-w} ${hem - 10}Q0 ${hem + 4} ${w} ${hem - 10}`, 5, d),
    },
  }),
  /** Wrapped up from neck to foot. */
  bandages: ({ m, c }: Cut): Top => ({
    sleeves: 4,
    bands: [shade(c, 0.38), 13, 4],
    bottom: 'bandages',
    paint: wraps(m, c),
    back: wraps(m, c),
  }),
  police: ({ m, c }: Cut): Top => ({
    sleeves: 4,
    paint: seam(m) + collar(m, shade(c, 0.3)) + tie(m, shade(c, 0.6)) + pocket(m, colours.yellow) + belt(m, ink),
    back: strap(m, ink),
  }),
  nurse: ({ m, c, d }: Cut): Top => ({
    sleeves: 1,
    bottom: 'none',
    paint: collar(m, '#fff') + pocket(m, '#fff', curve('M0-5v10M-5 0h10', 5, colours.red)) + buttons(m, d, 0.72),
    skirt: { length: 0.5, flare: 10, colour: c },
  }),
  doctor: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    long: 0.4,
    back: curve(`M0 ${v(m, 0.2)}V70`, 5),
    paint:
      open(m, d, 0.7) +
      curve(
        `M${-m.shoulder * 0.5} ${v(m, 0.95)}Q${-m.shoulder * 0.6} ${v(m, 0.5)} 0 ${v(m, 0.5)}` +
          `T${m.shoulder * 0.5} ${v(m, 0.95)}M0 ${v(m, 0.5)}V${v(m, 0.36)}`,
        6,
        '#4A5577',
      ) +
      <circle cx="0" cy={v(m, 0.32)} r="9" fill="#DDE5F2" stroke-width="4" /> +
      pocket(m, glow(c)),
  }),
  builder: ({ m, d }: Cut): Top => {
    const down = `M${-m.shoulder * 0.75} ${v(m, 1)}V20M${m.shoulder * 0.75} ${v(m, 1)}V20`;
    const light = '#F4F7D9';
    return {
      sleeves: 1,
      sleeveColour: d,
      back: curve(`${down}M-130 ${v(m, 0.3)}H130`, 11, light),
      paint: open(m, d, 0.42) + curve(`${down}M-130 ${v(m, 0.3)}H${-m.belly * 0.34}M130 ${v(m, 0.3)}H${m.belly * 0.34}`, 11, light),
    };
  },
  courier: ({ m, d }: Cut): Top => {
    const sling = (side: number) =>
      [ink, d].map((c, i) => curve(`M${-m.shoulder * side} ${v(m, 1)}L${m.belly * side} 10`, 15 - i * 7, c)).join('');
    return { sleeves: 1, paint: collar(m, d) + sling(1), back: sling(-1) };
  },
  cook: ({ m, d }: Cut): Top => ({
    sleeves: 4,
    paint:
      seam(m, 0.9, m.shoulder * 0.3) +
      buttons(m, ink, 0.62, -12) +
      buttons(m, ink, 0.62, 10 - m.shoulder) +
      shape(`M-40 ${v(m, 1.02)}L0 ${v(m, 0.74)}L40 ${v(m, 1.02)}Z`, d, 5),
  }),
  king: ({ m, c, d }: Cut): Top => {
    const ermine =
      shape(`M-100 ${v(m, 1.2)}V${v(m, 0.72)}Q0 ${v(m, 0.48)} 100 ${v(m, 0.72)}V${v(m, 1.2)}Z`, '#fff', 5) +
      [-2, -1, 0, 1, 2].map((i) => dot(i * 22, v(m, 0.72) + 8 - i * i * 3, 4, ink, 6)).join('');
    const border: SkirtPaint = (w, hem) => curve(`M${-w - 10} ${hem - 6}Q0 ${hem + 12} ${w + 10} ${hem - 6}`, 26, '#fff');
    const panel: SkirtPaint = (w, hem) => shape(`M${-w * 0.3}-60L${-w * 0.4} ${hem + 20}H${w * 0.4}L${w * 0.3}-60Z`, d, 5);
    return {
      sleeves: 4,
      setIn: true,
      bottom: 'none',
      paint: open(m, d, 0.5) + ermine,
      back: ermine,
      skirt: { length: 1.02, flare: 34, colour: c, paint: (w, hem) => panel(w, hem) + border(w, hem), back: border },
    };
  },
  robe: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    bottom: 'none',
    paint: curve(`M${-m.shoulder * 0.6} ${v(m, 1)}L${m.belly * 0.3} ${v(m, 0.2)}M${m.shoulder * 0.6} ${v(m, 1)}L0 ${v(m, 0.5)}`, 5),
    skirt: {
      length: 1.02,
      flare: 22,
      colour: c,
      paint: (w, hem) => curve(`M${-w * 0.3} ${hem}V${hem * 0.4}M${w * 0.4} ${hem}V${hem * 0.55}`, 5, shade(c, 0.35)),
      sash: curve(`M${-m.belly} ${v(m, 0.21)}Q0 ${v(m, 0.21) + 12} ${m.belly} ${v(m, 0.21)}M14 ${v(m, 0.16)}l8 34`, 10, d),
    },
  }),
  /** The gown of a graduate; the hat `graduate` goes with it. */
  gown: ({ m, c, d }: Cut): Top => ({
    sleeves: 4,
    bottom: 'none',
    paint:
      shape(`M${-m.shoulder * 0.55} ${v(m, 1.05)}L0 ${v(m, 0.62)}L${m.shoulder * 0.55} ${v(m, 1.05)}Z`, '#fff', 5) +
      mirrored(
        shape(
          `M${-m.shoulder * 0.5} ${v(m, 1.05)}` +
            `L${-m.shoulder * 0.1} ${v(m, 0.62)}L${-m.belly * 0.2} 40H${-m.belly * 0.56}` +
            `L${-m.shoulder * 0.95} ${v(m, 1.05)}Z`,
          d,
          5,
        ),
      ),
    back: shape(`M${-m.shoulder} ${v(m, 1.1)}L0 ${v(m, 0.3)}L${m.shoulder} ${v(m, 1.1)}Z`, d, 5),
    skirt: {
      length: 0.8,
      flare: 26,
      colour: c,
      paint: (w, hem) => curve(`M0-40V${hem + 20}M${-w * 0.55} ${hem * 0.3}V${hem}M${w * 0.6} ${hem * 0.2}V${hem}`, 5, shade(c, 0.5)),
    },
  }),
};
