/**
 * place('park', { light: 'evening' }) paints a background of 750 × 1334, with enough around it for longer and
 * wider screens.
 *
 * A place is a function that lists its pieces from back to front; see `indoor-places` and `outdoor-places`.
 * Pieces for indoors are in `rooms`, `furniture` and `fittings`, for outdoors in `nature`, `plants`, `town` and `sights`;
 * the tools to paint a new piece are in `brush`.
 * Colours are written as they look by day: `light` changes them.
 */

export { type LightName, lights } from './light';
export { type Look, place, placeNames } from './place';
