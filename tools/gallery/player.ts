/** Plays a movable figure inside an SVG element: its parts are made once, each frame only moves them. */

import { matrixOf, placesOf, tubePath, tubePen, wornAt } from 'art/rig/frame';
import type { RigData } from 'jsx';
import { once } from 'jsx';

const svgElement = (name: string, markup: string) => {
  const holder = document.createElementNS('http://www.w3.org/2000/svg', name);
  holder.innerHTML = markup;
  return holder;
};

export function player(into: SVGElement, rig: RigData, animation: string): (seconds: number) => void {
  // One group for each slot, in the order of the slots: later ones lie on top.
  const holders = rig.slots.map(() => into.appendChild(svgElement('g', '')));
  // What each slot wore last, so that markup is parsed again only when that changes.
  const shown: unknown[] = [];
  return (seconds) => {
    // With a duration of 2 played once, a round takes 3.5 seconds: at second 3 the figure still
    // holds its end, at 3.5 it starts anew.
    const { duration, playTimes } = rig.animations[animation];
    // What plays only once begins again after a rest.
    const time = playTimes ? Math.min(seconds % (duration * playTimes + 1.5), duration * playTimes) : seconds;
    const world = placesOf(rig, animation, time);
    rig.slots.forEach((slot, i) => {
      const worn = wornAt(rig, slot, animation, time);
      const tube = typeof worn?.tube === 'object' ? worn.tube : undefined;
      if (shown[i] !== worn) {
        shown[i] = worn;
        holders[i].innerHTML = tube ? `<path ${tubePen(tube)}/>` : worn?.picture && !worn.tube ? once(worn.picture) : '';
      }
      // A tube's path is computed from the placed bones in each frame, whereas a picture keeps its
      // markup and gets a new matrix.
      if (tube) holders[i].firstElementChild!.setAttribute('d', tubePath(tube, world));
      else if (worn) holders[i].setAttribute('transform', `matrix(${matrixOf(world, slot.bone, worn)})`);
    });
  };
}
