/** The host of the theatre: the tomato that the audience throws, and that came back to run the show. */
import { both, colours, fill, put, shape, stroke, type Where } from '../base';
import { type Acting, type Mood, moods } from './mascot-moods';
import { arm, hair, skin } from './mascot-parts';

export { type Mood, moods };

/** His body is 210 units wide and lies around 0, 0; his feet stand at 138, his stalk reaches -180. */
export function mascot({ mood = 'proud', ...where }: Where & { mood?: Mood } = {}): string {
  const { lean = 0, hair: mane = 'wild', back, face, front }: Acting = moods[mood];
  const leg = (
    <>
      {arm('M32 70V114')}
      {shape('M16 134V116Q32 106 46 115Q74 117 74 134Z', colours.blue)}
      {fill('M19 125H71V131H19Z', '#fff')}
    </>
  );
  return put(
    <>
      <ellipse cy={134} rx={96} ry={13} fill="#2B1247" fill-opacity={0.28} />
      {both(leg)}
      <g transform={`rotate(${lean} 0 90)`}>
        {back()}
        {shape('M0 -80C34 -96 106 -82 108 -2C108 58 64 90 0 90C-64 90 -108 58 -108 -2C-106 -82 -34 -96 0 -80Z', skin)}
        {fill('M80 -64Q105 -44 105 -2C105 56 62 87 0 87C-26 87 -50 82 -68 70C10 84 92 44 80 -64Z', '#C92C49')}
        {stroke('M-92 -8Q-92 -34 -76 -50', 10, '#FFC2AE')}
        {stroke('M-91 14V15', 10, '#FFC2AE')}
        {both(<ellipse cx={70} cy={32} rx={15} ry={10} fill="#FF9A8C" fill-opacity={0.85} />)}
        {hair(mane)}
        {face()}
        {front?.()}
      </g>
    </>,
    where,
  );
}
