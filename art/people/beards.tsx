/** Beards and moustaches. 0, 0 is the middle of the head; `chin` is how far below it the skull ends. */
import { glow, shade } from '../base';
import { curve, dot, flat, mirrored, shape } from './ink';

const cheeks = 'M-96-4C-90 20-76 28-60 27C-40 24-22 38 0 38S40 24 60 27C76 28 90 20 96-4';

/** Lighter around the mouth, whose line would be lost in dark hair. */
const aroundMouth = (c: string) => dot(6, 64, 46, glow(c, 0.28), 21);

/** They sit under the nose and turn with the face. */
export const moustaches = {
  moustache: (c: string) => shape('M2 38C-14 26-50 32-62 58C-42 64-14 60 2 50C18 60 42 64 64 58C54 32 18 26 2 38Z', c),
  pencil: (c: string) => mirrored(shape('M6 39Q26 34 42 44Q24 46 6 44Z', c, 3)),
  walrus: (c: string) =>
    shape('M2 30C-36 22-62 44-60 72L-42 62L-34 68L-20 58L-10 63L2 56L14 63L24 58L38 68L46 62L64 72C66 44 40 22 2 30Z', c, 5),
  handlebar: (c: string) => mirrored(shape('M0 36C20 24 36 42 54 40Q68 38 66 22C84 40 68 60 44 58Q16 58 0 46Z', c, 5)),
};

const onJaw = {
  full: (c: string, chin = 92) =>
    shape(`${cheeks}C104 ${chin - 26} 62 ${chin + 26} 0 ${chin + 26}S-104 ${chin - 26}-96-4Z`, c) + aroundMouth(c),
  goatee: (c: string, chin = 92) =>
    shape(
      `M-30 ${chin - 20}Q-12 ${chin - 12} 4 ${chin - 26}Q20 ${chin - 12} 38 ${chin - 20}Q30 ${chin + 6} 4 ${chin + 20}Q-22 ${chin + 6}-30 ${chin - 20}Z`,
      c,
    ),
  /** It is cut off at the edge of the skull. */
  stubble: (c: string) => flat('M-130 0H-96C-70 44-40 30 0 32S70 44 96 0H130V180H-130Z', c, 0.28),
  sage: (c: string) =>
    shape(
      'M-95-4C-88 22-74 28-60 27C-40 24-22 38 0 38S40 24 60 27C74 28 88 22 95-4' +
        'C106 70 74 120 40 150Q20 176 6 226Q-18 186-40 150C-74 120-106 70-95-4Z',
      c,
    ) +
    curve('M-30 100Q-24 140-6 170M28 104Q22 130 14 150', 4, shade(c, 0.4)) +
    aroundMouth(c),
  /** Along the jaw, the mouth left free. */
  chinstrap: (c: string, chin = 92) =>
    shape(
      `M-96-10L-84-8C-82 56-52 ${chin - 18} 0 ${chin - 18}S82 56 84-8L96-10C108 ${chin - 24} 62 ${chin + 22} 0 ${chin + 22}S-108 ${chin - 24}-96-10Z`,
      c,
    ),
  sideburns: (c: string) => mirrored(shape('M96-22L82-20C84 14 78 34 62 50Q74 74 92 68C104 44 102 10 96-22Z', c, 5)),
};

export const beards = { ...onJaw, ...moustaches } satisfies Record<string, (colour: string, chin: number) => string>;
