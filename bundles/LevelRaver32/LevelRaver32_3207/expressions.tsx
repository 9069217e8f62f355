/** What the faces do when they wake. Unlike the valley they have an ink line. */
import { both, dot, fill, inside, put, shape, stroke } from 'art';
import { halo, oval } from 'art/places/brush';

type Look = readonly [dx: number, dy: number];
const throat = '#7A1F3A';
const tongue = '#FF7F93';

export const eye = (x: number, y: number, r: number, [dx, dy]: Look) =>
  shape(oval(x, y, r, r * 1.12), '#FFFFFF', 3) +
  dot(x + dx * r * 0.4, y + dy * r * 0.4, r * 0.48) +
  dot(x + dx * r * 0.4 - r * 0.16, y + dy * r * 0.4 - r * 0.2, r * 0.15, '#FFFFFF');
export const eyes = (gap: number, y: number, r: number, look: Look) => eye(-gap, y, r, look) + eye(gap, y, r, look);
export const lidded = (x: number, y: number, r: number, look: Look, lid: string) =>
  eye(x, y, r, look) + shape(`M${x - r} ${y - 2}a${r} ${r * 1.04} 0 0 1 ${2 * r} 0Z`, lid, 3);
export const wink = (x: number, y: number) => put(stroke('M12-9L-11 1L13 6', 4.5), { x, y });
const heart = (x: number, y: number) =>
  put(shape('M0 14C-24-2-12-20 0-8C12-20 24-2 0 14Z', '#FF4F7A', 2.6) + dot(-7, -5, 2.4, '#FFFFFF'), { x, y });
export const heartEyes = (gap: number, y: number) => heart(-gap, y) + heart(gap, y);

export const cheek = (x: number, y: number) => halo(x, y, 17, '#FF5F8A', 0.8, 12);

export const laugh = (x: number, y: number, scale = 1) =>
  put(
    shape('M-24-6Q0 0 24-6Q22 20 0 20T-24-6Z', throat, 3) +
      fill('M-21-3Q0 2 21-3L20 3Q0 8-20 3Z', '#FFFFFF') +
      fill('M-11 15Q0 6 11 15Q0 21-11 15Z', tongue),
    { x, y, scale },
  );
export const tongueOut = (x: number, y: number, scale: number) =>
  put(shape('M-28-5Q0 4 28-5Q20 14 0 14T-28-5Z', throat, 3) + shape('M-9 4Q-12 26 1 26T11 4Q1 1-9 4Z', tongue, 3) + stroke('M1 6v10', 2), {
    x,
    y,
    scale,
  });
export const buckTeeth = (x: number, y: number) =>
  put(shape('M-42-8Q0 8 42-8Q34 28 0 28T-42-8Z', throat, 3) + both(shape('M0 0L15-1L14 18H0Z', '#FFFFFF', 2.4)), { x, y });
export const kiss = (x: number, y: number) =>
  put(shape('M-17 0Q-8-15 0-7Q8-15 17 0Q10 12 0 12T-17 0Z', '#FF4F7A', 2.6) + stroke('M-15 0Q0 4 15 0', 2.4), { x, y });
export const oh = (x: number, y: number, r: number) => shape(oval(x, y, r, r * 1.2), throat, 3);

/** The water keeps running out of it. */
export const yawn = (x: number, y: number) =>
  put(shape('M-34 16Q-38-16 0-16T34 16Q0 4-34 16Z', throat, 3) + both(shape('M3-15L17-13L16-3H4Z', '#FFFFFF', 2)), { x, y });

/** The open mouth of a profile that looks to the right. */
const wedge = 'M2-14Q-16-8-36-12Q-30 14 0 14Q-6 0 2-14Z';
export const sideways = (x: number, y: number, scale: number, turn = 0) =>
  put(fill(wedge, throat) + inside(wedge, stroke('M4-12Q-16-5-38-10', 8, '#FFFFFF'), dot(-14, 15, 9, tongue)) + stroke(wedge, 3), {
    x,
    y,
    scale,
    turn,
  });
