/** Against the bitter taste: one from the ward, one from the palace. Upright, the end of the stick below. */
import { dot, solid, stroke, thing, unlined } from 'art';
import { times } from 'art/places/brush';

export const lollipop = thing('lollipop', { size: 128, turn: 45 });
export const haws =
  stroke('M0 62V-84', 7, '#D9A066') +
  times(4, (i) =>
    solid(`M-21 ${18 - i * 30}a21 19 0 1 1 42 0a21 19 0 1 1 -42 0Z`, '#E8303F', unlined(dot(-7, 11 - i * 30, 5, '#FFC9C9')), 4),
  );
