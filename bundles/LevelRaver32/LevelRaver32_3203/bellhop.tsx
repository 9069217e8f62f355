/** The hotel's dog, in parts that can be exchanged. He sits on 0, 0; the parts of the face lie around its middle. */
import { body, both, colours, dot, fill, put, shape, stroke } from 'art';

export const ginger = '#F2A04E';
export const cream = '#FFF3DC';
export const pink = '#FF9FB0';

/** A shaded shape with the fine line of a small figure. */
export const part = (d: string, colour: string, paint = '') => body(d, colour, paint, 4, 0.18) + stroke(d, 3.6);

export const skull = 'M0-33C26-33 40-20 42 0Q47 8 42 14C36 30 18 35 0 35S-36 30-42 14Q-47 8-42 0C-40-20-26-33 0-33Z';
export const trunk = 'M-24-56H24C34-40 36-18 33-4H-33C-36-18-34-40-24-56Z';
export const ear = 'M13-30Q22-52 36-56Q44-38 38-14Z';
export const blaze = (colour = cream) => fill('M-48 12Q-20-4-7 0L-3-34H3L7 0Q20-4 48 12V40H-48Z', colour);

export const earsOf = (fur: string, inner = cream) => both(part(ear, fur) + fill('M22-31Q27-43 33-46Q37-36 35-24Z', inner));
const tailOf = (fur: string) => part('M28-12Q54-14 52-46Q36-42 28-26Z', fur, fill('M36-50h20v18Z', cream));
export const pawsOf = (fur: string, light = cream) =>
  both(part('M22 0Q20-13 32-13T42 0Z', fur)) + both(stroke('M20-34V-10M3-28V-10', 3) + shape('M1 1Q0-12 12-12T23 1Z', light, 3.4));

export const politeEyes = both(dot(18, -9, 8.6) + dot(18, -9, 6.6, '#FFFFFF') + dot(17, -9, 3.8)) + both(dot(18, -23, 3.6, cream));
export const nose = shape('M-6 1Q0-2 6 1Q5 8 0 8T-6 1Z', '#3B1B20', 2);
export const teeth = shape('M-23 11Q0 18 23 11Q19 28 0 28T-23 11Z', '#FFFFFF', 3) + stroke('M-11 15V25M0 16V27M11 15V25', 1.8);
export const joy = both(stroke('M11-7q7-10 14 0', 3.6));
export const tongue = shape('M-17 12Q0 18 17 12Q14 28 0 28T-17 12Z', '#7A1F3A', 3) + shape('M-7 21Q-8 39 1 39T9 21Z', '#FF7F93', 2.6);

export const cap = put(shape('M-13 0L-12-17Q0-21 12-17L13 0Q0 4-13 0Z', '#DB3A4E', 3.2) + stroke('M-10-5Q0-2 10-5', 3, colours.yellow), {
  y: -31,
});
export const bowTie = put(both(shape('M0 0L14-7V7Z', '#DB3A4E', 2.8)) + dot(0, 0, 3.4, colours.yellow), { y: -43 });
export const onHead = (art: string, turn = 0) => put(art, { y: -82, turn });

interface Parts {
  fur?: string;
  light?: string;
  /** Over the coat of head and trunk. */
  pattern?: string;
  tail?: string;
  ears?: string;
  /** In place of trunk and paws. */
  below?: string;
  outline?: string;
  eyes?: string;
  snout?: string;
  hat?: string;
  tilt?: number;
}

export function bellhop({ fur = ginger, light = cream, pattern = '', ...own }: Parts = {}) {
  const { tail = tailOf(fur), ears = earsOf(fur, light), outline = skull, eyes = politeEyes, snout = teeth + nose, hat = cap } = own;
  const chest = fill('M-14-56H14Q16-26 0-14Q-16-26-14-56Z', light) + put(pattern, { y: -30 });
  const { below = part(trunk, fur, chest) + pawsOf(fur, light) } = own;
  return tail + below + onHead(ears + part(outline, fur, blaze(light) + pattern) + eyes + snout + hat, own.tilt) + bowTie;
}

/** Off duty, each in his own way. */
export const atEase = [
  bellhop({ eyes: joy, snout: tongue + nose, tilt: -12, hat: put(cap, { x: 8, y: -14, turn: 24 }) }),
  bellhop({
    eyes: joy,
    tilt: 10,
    hat: '',
    snout: shape('M-24 14H24c6-15 22-2 11 6c11 8-5 21-11 6H-24c-6 15-22 2-11-6c-11-8 5-21 11-6Z', '#FFFFFF', 3) + nose,
  }),
  bellhop({
    tilt: -6,
    hat: put(cap, { x: -6, turn: -18 }),
    eyes: both(shape('M3-17H31Q31 1 18 1T3-17Z', '#2E2A48', 2.6) + stroke('M11-8l5-5', 2, '#FFFFFF')) + stroke('M-40-14H40', 3),
    snout: stroke('M-12 17Q4 26 18 12', 3.2) + nose,
  }),
  bellhop({
    tilt: 14,
    eyes: both(stroke('M11-11q7 7 14 0', 3.6)),
    snout:
      shape('M-8 21a8 10 0 1 0 16 0a8 10 0 1 0-16 0Z', '#7A1F3A', 3) +
      nose +
      dot(36, -2, 5, colours.violet) +
      stroke('M40-2V-22l9 5', 3, colours.violet),
  }),
];
