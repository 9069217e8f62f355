/** What becomes of a goddess: she rises out of the air fryer's steam, and her first miracle is that he does the housework. */
import { bold, box, clear, inside, person, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { halo, oval } from 'art/places/brush';
import { duster } from 'art/things/chores';
import { litLighter } from 'art/things/hardware';
import { goddess } from './auntie';
import { fryer, lemonade } from './things';

/** Around 0, 0. */
export const rays = (
  <>
    {halo(0, 0, 520, '#FFE27A', 0.9)}
    {Array.from({ length: 14 }, (_, i) => (
      <path d="M-74 -760H74L8 0H-8Z" fill={wash([clear('#FFF3B0', 0), clear('#FFF3B0', 0.75)])} transform={`rotate(${(i * 360) / 14})`} />
    ))}
    {halo(0, 0, 260, '#FFFDE8', 0.9)}
  </>
);

export const cloud = solid(puff(0, 0, 190, 50), '#FFFFFF');

/** All that it took. */
export const altar = [
  solid(puff(-44, -178, 34, 26), '#FFFFFF'),
  solid(puff(-58, -138, 24, 18), '#FFFFFF'),
  shape(box(-250, 0, 500, 30, 10), '#FFD34E'),
  solid('M-236 30H236V130H-236Z', '#D9304A'),
  stroke('M-236 108H236', 8, '#FFD34E'),
  put(lemonade, { x: -190, y: -56, scale: 0.9 }),
  put(fryer, { x: -60, y: -62 }),
  thing('rollingPin', { size: 130, x: 80, y: -34, turn: 45 }),
  bold(litLighter, { x: 196, y: -30, scale: 1 }),
].join('');

export const servant = person({
  who: 'otto',
  scale: 0.9,
  build: 'normal',
  face: 'love',
  top: { kind: 'apron', colour: '#F2A33B', second: '#FFF3DC' },
  pose: { sits: 'knees', arms: [{ to: 'knee' }, { to: 'aside', x: -8, y: -34 }], hands: ['mitten', 'fist'] },
  holds: { right: duster },
});

/** What she has been dreaming of, pinned to the shelf. */
const sheet = box(-74, -104, 148, 208, 6);
export const poster = [
  shape(sheet, '#FFF3C8'),
  inside(sheet, put(goddess, { y: 142, scale: 0.38 }) + put(cloud, { y: 82, scale: 0.44 })),
  stroke(sheet),
  shape(oval(0, -94, 8), '#F2545B', 4),
].join('');
