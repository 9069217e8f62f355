/** The phones, each with a cabbage that wants watering. */
import { both, box, dot, fill, inked, put, shape, solid, stroke } from 'art';

const moods = {
  awake: both(dot(8, -2, 3.4)) + stroke('M-6 7Q0 13 6 7', 3),
  asleep: both(stroke('M4 -1q4 4 9 0', 3)) + dot(0, 9, 3),
  thirsty: both(stroke('M13 -6L5 -2L13 2', 3)) + <ellipse cy={10} rx={6} ry={6} fill="#8E1F4C" />,
};
type Mood = keyof typeof moods;

const cabbage = (mood: Mood) => (
  <>
    {both(shape('M0 22C-30 26 -32 -4 -24 -14Q-10 -8 0 22Z', '#3FAE54', 3))}
    <circle r={20} {...inked('#B8EC7A', 3)} />
    {stroke('M-14 -12Q-2 -6 6 -19', 2, '#3FAE54')}
    {moods[mood]}
  </>
);

/** Bought by the dozen: any of them may end up in any place. 76 × 128, around its middle. */
export const phone = (mood: Mood = 'awake') => (
  <>
    {solid(box(-38, -64, 76, 128, 14), '#FFD34E', '', 3)}
    {shape(box(-30, -54, 60, 102, 6), '#BDF0FF', 3)}
    {fill('M-28 22H28V42Q28 46 24 46H-24Q-28 46 -28 42Z', '#B9824E')}
    {stroke('M-8 -52H8', 7) + stroke('M-8 56H8', 3, '#FFFFFF')}
    {put(cabbage(mood), { y: 6 })}
    {dot(16, -34, 7, '#FFD34E')}
  </>
);

export const notification = (
  <>
    {shape('M-44 -44H44Q60 -44 60 -28V28Q60 44 44 44H-14L-44 66L-38 44Q-60 44 -60 28V-28Q-60 -44 -44 -44Z', '#FFFFFF')}
    {put(cabbage('thirsty'), { scale: 1.4, y: -2 })}
    <circle cx={54} cy={-40} r={18} {...inked('#F2303B', 4)} />
    {stroke('M54 -49V-39M54 -31v1', 5, '#FFFFFF')}
  </>
);

/** To both sides of something that vibrates. */
export const buzz = (apart: number) => both(stroke(`M${apart} -20l10 10l-10 10l10 10l-10 10M${apart + 18} -10l8 8l-8 8l8 8`, 5, '#FFF6B0'));
