/** Their living room, and the day cut in two: the office on the left, home on the right. */
import { fill, inside, stroke } from 'art';
import { halo, slab, vignette } from 'art/places/brush';
import { picture, plant, rug } from 'art/places/furniture';
import { painted } from 'art/places/light';
import { hangingLamp, pane, room } from 'art/places/rooms';

/**
 * The list is painted from back to front: the rug has to follow the floor, and the vignette comes
 * last so that it tones everything.
 */
export const livingRoom = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#E79A9A', pattern: 'dots', horizon: 980, floorColour: '#B9784A' })}
    {pane(40, 380, 200, 260, { curtain: '#5CBFA8' })}
    {hangingLamp(375, 250, { colour: '#FFD34E', size: 70, on: true })}
    {picture(770, 440, 120, 150, { tilt: 6 })}
    {plant(-70, 1000, 340)}
    {rug(375, 1190, 820, '#4FA39A')}
    {vignette()}
  </>
));

/**
 * Left open on purpose, as it serves twice: as the edge of the office's clip and as the white line
 * over the seam.
 */
const cut = 'M385 -200L365 200L388 420L366 640L388 860L362 1100L384 1534';
/**
 * Home is painted across the whole stage first, then the office is laid over its left part. The
 * clip runs down the cut, across to x -175, up to y -200 and back to the start. The white stroke
 * must follow both, as it hides the join.
 */
export const twoWorlds = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFD98A', pattern: 'tiles', horizon: 790, floor: 'tiles', floorColour: '#F2B9A0' })}
    {pane(420, 400, 130, 150, { bars: 0 })}
    {stroke('M388 366Q480 390 596 362', 4, '#96603F')}
    {stroke('M404 730q20 -70 34 -20t24 -40t16 40M410 640a18 18 0 1 1 14 22a10 10 0 1 1 -4 -16', 6, '#E8505B')}
    {inside(
      `${cut}H-175V-200Z`,
      room({ wall: '#8FB4E8', pattern: 'panels', horizon: 790, floor: 'carpet', floorColour: '#7480B8' }),
      slab(30, 250, 150, 104, '#FFFFFF'),
      stroke('M46 270l30 26l24 -14l30 36l32 20', 7, '#E8505B'),
      halo(190, 150, 260, '#FFFFFF', 0.6),
      fill('M-175 120H300V140H-175Z', '#F4FAFF'),
    )}
    {stroke(cut, 12, '#FFFFFF')}
    {vignette()}
  </>
));
