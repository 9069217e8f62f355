/** Where she turns up with all that was to get her out of bed, and still in it. */
import { animal, piece, put, stroke, thing } from 'art';
import { oval, slab, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { pane, room } from 'art/places/rooms';
import * as bear from './bear';
import * as people from './people';
import * as bedroom from './room';

/** The rules are on the board. */
const noBeds =
  stroke('M-62 -34V34M-62 18H62V34M62 18V0Q60 -10 48 -10H-8V18', 9, '#FFFFFF') +
  stroke(oval(-34, -4, 15, 11), 8, '#FFFFFF') +
  stroke(`${oval(0, 0, 98)}M-68 -70L68 70`, 12, '#FF8FA0');
/**
 * The hour hand is already turned to 240 degrees, which is eight, and -6 takes the minute hand one
 * minute back: one minute to eight.
 */
const clock = bedroom.dial + bedroom.hourHand + put(bedroom.minuteHand, { turn: -6 });
/**
 * The clock and the sign are added after painted has returned, so they are not part of what it
 * paints. Both must fit the board, which spans 146 to 604: the clock at half size reaches from 167
 * to 357, the sign's ring from 386 to 582.
 */
export const hall =
  painted(
    'morning',
    'indoors',
    () =>
      room({ wall: '#9ADBD0', pattern: 'panels' }) +
      slab(128, 236, 494, 318, '#B97846', { round: 10 }) +
      slab(146, 254, 458, 282, '#35598F', { round: 4 }) +
      pane(-76, 280, 150, 280) +
      pane(676, 280, 150, 280) +
      vignette(),
  ) +
  put(clock, { x: 262, y: 394, scale: 0.5 }) +
  put(noBeds, { x: 484, y: 394 });

/**
 * The outer scale also shrinks what she holds, so the cooker is enlarged first: 1.2 times 0.84 is
 * about 1.01.
 */
export const warden = put(people.fed(put(bedroom.cooker, { y: 20, scale: 1.2 }), thing('sandwich', { size: 76 })), { scale: 0.84 });
export const lecturer = put(people.lecturer, { scale: 0.9 });
/** He has pushed. */
export const crush = put(people.spent(thing('rose', { size: 110, turn: -60 })), { turn: 94, scale: 0.5 });

/** Her bed stands on two skateboards and is driven by cold air. */
export const bed =
  thing('skateboard', { size: 130, x: -226, y: 18, turn: 45 }) +
  thing('skateboard', { size: 130, x: 214, y: 18, turn: 45 }) +
  piece('bed', { colour: '#CFE4FF', scale: 0.92 }) +
  put(bedroom.airConditioner + bedroom.coldAir, { x: 336, y: -96, turn: -90, scale: 0.72 });
export const roommate = put(people.asleepToo, { turn: 24, scale: 0.92 });
/**
 * This takes the trunk without its soles, and the socks are painted last to cover that end.
 */
export const quilt =
  put(bear.trunk, { scale: 1.16 }) +
  put(bedroom.examMark, { x: 96, y: -50, turn: 8, scale: 0.8 }) +
  put(bear.socks, { x: -6, y: 6, scale: 1.08 });
export const bearHead = bear.head('happy');
export const rooster = animal('rooster', { pose: 'lie', face: 'sleepy', scale: 0.62 });
