import type { Way } from 'Script/Core/Tool/beyond';
import { MathUtils } from 'Script/Core/Utils/MathUtils';
import { type Node, type Point, type Tween, tween } from 'engine';
import { boxAbout } from './drawn';

/** By a share of its time, 0 to 1: how far it is turned, stretched and away from its place. */
interface Pose {
  x?: number;
  y?: number;
  angle?: number;
  stretch?: number;
}

/** Units that an edge of the thing travels, be it large or small. */
const travel = 20;
/** Units that come into sight at the edge of a large picture, where more than so much lies beyond. */
const glimpse = 120;
const unseen = 80;

const wave = (share: number, times: number) => Math.sin(share * times * Math.PI);

/**
 * Small movements that answer a touch. They are only drawn: whatever the thing does meanwhile goes on, and no script finds it
 * in another place.
 */
function sway(thing: Node, seconds: number, pose: (share: number) => Pose, about = feetOf(thing)) {
  const state = {
    get share() {
      return 0;
    },
    set share(share: number) {
      const { x = 0, y = 0, angle = 0, stretch = 0 } = pose(share);
      thing.sway = share < 1 ? { x, y, angle, scaleX: 1 - stretch, scaleY: 1 + stretch, about } : null;
    },
  };
  tween(state).to(seconds, { share: 1 }).start();
}

function feetOf(thing: Node): Point {
  const { middle, bottom } = boxAbout(thing);
  return { x: middle.x, y: bottom };
}

/** It was touched: a springy little nod. */
export function wobble(thing: Node) {
  const { reach } = boxAbout(thing);
  const angle = Math.min(11, (travel / reach) * 57);
  const stretch = Math.min(0.12, travel / reach);
  sway(thing, 0.36, (share) => ({
    angle: angle * wave(share, 3) * (1 - share),
    stretch: -stretch * wave(share, 2) * (1 - share),
  }));
}

/** It would open if it were moved this way: so far, and back again. */
export function giveWay(thing: Node, { x, y }: Point) {
  sway(thing, 0.3, (share) => {
    const far = wave(share ** 0.6, 1);
    return { x: x * far, y: y * far };
  });
}

/** Not this, or not here: it shakes its head. */
export function shake(thing: Node) {
  const { reach } = boxAbout(thing);
  const angle = Math.min(4, (travel / reach) * 40);
  sway(thing, 0.4, (share) => ({ x: travel * wave(share, 5) * (1 - share), angle: angle * wave(share, 5) * (1 - share) }));
}

/** It asks to wait, and turns over and over. */
export function turnOver(hourglass: Node, place: Point) {
  hourglass.stopTweens();
  Object.assign(hourglass, { active: true, opacity: 255, scale: 0.5, angle: 0 });
  hourglass.setPosition(hourglass.parent?.toLocal(place) ?? place);
  tween(hourglass)
    .to(0.1, { scale: 1 })
    .repeatForever(tween().delay(0.5).by(0.2, { angle: 180 }))
    .start();
}

/** Slowly enough to be seen, even if the waiting ends as soon as it has begun. */
export function fadeAway(hourglass: Node) {
  hourglass.stopTweens();
  tween(hourglass).to(0.3, { scale: 1, opacity: 0 }).hide().start();
}

/**
 * A picture that goes on beyond its frame gives a glimpse of it, and comes back. It really moves, so that fingers meet what they
 * see: whoever touches it stops it there, and it keeps out of the way of whoever else moves it.
 */
export function lookAround(picture: Node, ways: { x: Way; y: Way }): Tween {
  const from = picture.position;
  let seen = from;
  const look = ({ least, most }: Way, share: number) =>
    MathUtils.clamp(least < -unseen ? least : 0, most > unseen ? most : 0, glimpse * wave(share, 2) * (1 - share / 2));
  const view = {
    get share() {
      return 0;
    },
    set share(share: number) {
      if (picture.x !== seen.x || picture.y !== seen.y) return;
      picture.setPosition(from.x + look(ways.x, share), from.y + look(ways.y, share));
      seen = picture.position;
    },
  };
  return tween(view).to(1.8, { share: 1 }).start();
}
