/** Which place is painted how, and in what light. A new one is an entry in one of the two tables that come together here. */

import { vignette } from './brush';
import { indoorPlaces } from './indoor-places';
import { type LightName, lights, painted, shine } from './light';
import { outdoorPlaces } from './outdoor-places';
import type { Floor, Wall } from './rooms';

export interface Look {
  light?: LightName;
  /** Colours of the walls, of what one stands on, and of the piece that catches the eye. */
  wall?: string;
  ground?: string;
  accent?: string;
  /** In rooms: what the floor is made of, and what is on the walls. */
  floor?: Floor;
  pattern?: Wall;
}

const places: Record<string, (look: Look) => string> = { ...indoorPlaces, ...outdoorPlaces };
export type PlaceName = keyof typeof indoorPlaces | keyof typeof outdoorPlaces;
export const placeNames = Object.keys(places) as PlaceName[];

/** The light that suits a place best, where it is not plain day. */
const usualLight: Partial<Record<PlaceName, LightName>> = {
  bridge: 'evening',
  'haunted-room': 'night',
};

/** Rooms where nobody switches the ceiling light on after dark. */
const unlit: PlaceName[] = ['haunted-room', 'stage'];

export function place(name: PlaceName, look: Look = {}): string {
  const light = look.light ?? usualLight[name] ?? 'day';
  const indoors = name in indoorPlaces;
  const ceilingLight = indoors && 'dark' in lights[light] && !unlit.includes(name);
  return painted(light, indoors ? 'indoors' : 'outdoors', () => (
    <>
      {places[name](look)}
      {ceilingLight && shine(340, 420, 760, '#FFB25A', 0.75, 860)}
      {vignette()}
    </>
  ));
}
