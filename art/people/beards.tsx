/** Beards. 0, 0 is the middle of the head. */
import { shade } from '../base';
import { curve, flat, shape } from './ink';

export const beards = {
  full: (c: string) =>
    shape('M-96-4C-90 20-76 28-60 27C-40 24-22 38 0 38S40 24 60 27C76 28 90 20 96-4' + 'C104 66 62 118 0 118S-104 66-96-4Z', c),
  goatee: (c: string) => shape('M-24 76Q0 64 24 76Q26 112 0 114T-24 76Z', c),
  stubble: (c: string) => flat('M-92 10C-70 40-40 30 0 32S70 40 92 10C92 60 60 89 0 89S-92 60-92 10Z', c, 0.28),
  sage: (c: string) =>
    shape(
      'M-95-4C-88 22-74 28-60 27C-40 24-22 38 0 38S40 24 60 27C74 28 88 22 95-4' +
        'C106 70 74 120 40 150Q20 176 6 226Q-18 186-40 150C-74 120-106 70-95-4Z',
      c,
    ) + curve('M-30 100Q-24 140-6 170M28 104Q22 130 14 150', 4, shade(c, 0.4)),
  moustache: (c: string) => shape('M2 38C-14 26-50 32-62 58C-42 64-14 60 2 50C18 60 42 64 64 58C54 32 18 26 2 38Z', c),
};
