/** The ward, late in the evening. */
import { clear, wash } from 'art';
import { band, halo, motes, slab, spotlight, vignette } from 'art/places/brush';

import { painted } from 'art/places/light';
import { drape, pane, room } from 'art/places/rooms';

export const ward = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#B7B0EC', horizon: 880, floor: 'tiles', floorColour: '#BFE6E0', skirting: '#6FB6C9' })}
    {band(640, 214, wash([clear('#7FD0D0', 0.9), clear('#5FA8C0', 0.9)]))}
    {slab(-175, 626, 1100, 22, '#FFF3DC', { round: 0 })}
    {painted('night', 'indoors', () => pane(40, 280, 220, 250))}
    {slab(-175, 120, 1100, 12, '#E4E9F7', { round: 0 })}
    {drape(-175, 130, 190, 760, '#8FDCCB')}
    {drape(742, 130, 190, 760, '#8FDCCB')}

    {vignette()}
  </>
));

export const romance = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, clear('#FF6FA5', 0.45))}
    {halo(375, 640, 520, '#FFF0B8', 0.85)}
    {spotlight(700, -100, 190, 1130, 220)}
    {spotlight(50, -100, 560, 1000, 200)}
    {motes(30, { colour: '#FFFFFF', size: 12, to: 1300 })}
  </>
));
