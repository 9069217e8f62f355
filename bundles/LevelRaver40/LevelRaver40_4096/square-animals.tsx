/** Those who hide on the square: round a neck, at a table, on a cage, on one leg. */
import { both, dot, fill, ink, inked, limb, shade, shape, solid, stroke } from 'art';
import { type Disguise, eye } from './disguise';

/** A lady's stole; 0, 0 is her neck. */
export const fox: Disguise = (found) => {
  // One palette for each state. Tail and head keep their outlines in both, so the stole lies
  // exactly where the fox will be; legs, body, dark ear tips and face are added on finding. The
  // nose takes the place of the yellow clasp, at almost the same point. Legs are painted before
  // the body, which covers their upper ends.
  const [fur, tip, dark] = found ? ['#F08238', '#FFF6E6', '#6B3A34'] : ['#7FB6D6', '#B4DAEC', '#5A8FB4'];
  return (
    <>
      {found && limb('M0 56V78M26 54V74', dark, 16)}
      {limb('M-84 14Q0 66 84 12', fur, 50)}
      {stroke('M-20 52Q0 60 22 50', 4, shade(fur, 0.35))}
      {solid(
        'M62 6C94 -4 112 16 112 44C116 84 112 122 82 150C64 130 56 96 58 60C58 40 54 24 62 6Z',
        fur,
        <>
          {fill('M50 108L66 98L76 110L88 98L98 110L120 96V160H50Z', tip)}
          {stroke('M74 40Q72 64 76 84M94 36Q96 60 92 80', 4, shade(fur, 0.3))}
        </>,
      )}
      {solid(
        'M-96 40L-104 -2L-70 18H-46L-14 -4L-20 40C-14 58 -26 72 -38 82L-52 104Q-58 110 -64 104L-80 82C-92 72 -102 56 -96 40Z',
        fur,
        <>
          {fill('M-108 52Q-76 50 -60 86Q-44 50 -8 52L-56 120Z', tip)}
          {found && fill('M-108 -8H-84L-100 16ZM-10 -8H-34L-16 16Z', dark)}
        </>,
      )}
      {found ? (
        <>
          {eye(-76, 44, 11)}
          {stroke('M-52 46Q-42 36 -32 46')}
          {dot(-58, 102, 8)}
          {stroke('M-58 88Q-50 92 -44 84', 4)}
        </>
      ) : (
        <circle cx="-58" cy="100" r="8" {...inked('#FFD34E', 4)} />
      )}
    </>
  );
};

/** A chair outside a café: thin legs, a spotted cushion. Stands on 0, 0. */
export const fawn: Disguise = (found) => {
  // Once found, wood and seat are the same brown, so cushion, neck and head merge into one animal.
  // As a chair they differ, and the seat colour returns in the padding of the backrest.
  const [wood, seat, leg] = found ? ['#C98450', '#C98450', '#B5713F'] : ['#F7EBD8', '#F2737A', '#E2CDB4'];
  // Drawn for one side around x = 0, so that both can make the pair; the group below then moves it
  // to the head at x = 52. For the chair it is also made smaller and lifted: the point 16, -192
  // lands near 65, -190, against 68, -192 on the fawn, so the ears hardly move.
  const ear = solid(
    'M16 -192C30 -218 62 -222 70 -208C66 -190 40 -176 20 -176Z',
    wood,
    fill('M30 -192C40 -206 54 -210 62 -206C56 -194 42 -186 30 -184Z', found ? '#FFC9B4' : leg),
  );
  // The darker pair of legs is painted first and lies behind the other. The seat covers the tops
  // of the legs, and the head covers the roots of the ears. The eight spots on the seat are the
  // same in both states; the two posts of the backrest give way to one thick neck, and four studs
  // to three small spots on the forehead.
  return (
    <>
      {limb('M-34 -86L-28 -6M62 -86L66 -6', leg, 13)}
      {limb('M-56 -86L-64 0M40 -86L36 0', wood, 13)}
      {found && stroke('M-70 -2H-60M30 -2H42M-34 -8H-24M60 -8H72', 11)}
      {found && solid('M-66 -104C-90 -118 -92 -98 -84 -92Q-76 -88 -64 -92Z', '#FFF6E6')}
      {found ? limb('M52 -98C58 -124 54 -140 54 -168', wood, 26) : limb('M40 -98V-170M66 -98V-170M40 -134H66', wood, 12)}
      {solid(
        'M-70 -86C-76 -120 -58 -126 -30 -124H46C70 -124 74 -100 68 -84C62 -70 -62 -68 -70 -86Z',
        seat,
        <>
          {found && fill('M-80 -82Q0 -96 80 -82V-60H-80Z', '#F3D3A4')}
          {[
            [-48, -108],
            [-24, -100],
            [0, -110],
            [24, -100],
            [46, -110],
            [-38, -88],
            [-8, -84],
            [14, -84],
          ]
            .map(([x, y]) => dot(x, y, 6, '#FFF'))
            .join('')}
        </>,
      )}
      <g transform={found ? 'translate(52 0)' : 'translate(52 -48) scale(0.82 0.74)'}>{both(ear)}</g>
      {solid(
        'M52 -222C80 -222 88 -202 84 -182C80 -160 70 -142 52 -142C34 -142 24 -160 20 -182C16 -202 24 -222 52 -222Z',
        wood,
        found ? fill('M52 -180C66 -180 74 -166 70 -150Q52 -132 34 -150C30 -166 38 -180 52 -180Z', '#F3D3A4') : '',
      )}
      {found ? (
        <>
          {eye(37, -188, 11)}
          {eye(67, -188, 11, -0.2)}
          {fill('M43 -166H61Q58 -154 52 -154Q46 -154 43 -166Z', ink)}
        </>
      ) : (
        shape('M52 -210C72 -210 76 -196 73 -180C70 -164 64 -154 52 -154C40 -154 34 -164 31 -180C28 -196 32 -210 52 -210Z', seat, 4)
      )}
      {(found
        ? [
            [44, -210],
            [52, -214],
            [60, -210],
          ]
        : [
            [43, -188],
            [61, -188],
            [52, -168],
            [52, -200],
          ]
      )
        .map(([x, y]) => dot(x, y, 3.5, '#FFF'))
        .join('')}
    </>
  );
};

/** The padlock of the cage: now we know who opened it. Hangs from 0, 0. */
export const monkey: Disguise = (found) => {
  // The shackle has its own colour, steel while it is a lock and equal to the fur afterwards: one
  // path serves as shackle and as raised arms.
  const [fur, face, arm] = found ? ['#8A5A40', '#F8D3A6', '#8A5A40'] : ['#F2B93F', '#F9CC5E', '#C3CCE0'];
  // Tail and key come first and so lie behind the body. Ears, body and face patch have the same
  // shape in both states. The small dots of the lock at 19, 80 sit close to where the eyes open at
  // 17, 84, and the keyhole gives way to the mouth.
  return (
    <>
      {found && limb('M34 122C70 144 96 128 90 98C86 84 72 88 74 98', fur, 11)}
      {found && key}
      {limb('M-27 66V34C-27 -10 27 -10 27 34V66', arm, 17)}
      {found && both(<ellipse cx="9" cy="0" rx="11" ry="9" {...inked(face, 4)} />)}
      {both(
        <>
          <circle cx="52" cy="86" r="18" {...inked(fur)} />
          <circle cx="53" cy="86" r="8" fill={found ? face : '#D9962E'} />
        </>,
      )}
      {solid(
        'M0 46C40 46 54 66 54 92C54 122 34 138 0 138C-34 138 -54 122 -54 92C-54 66 -40 46 0 46Z',
        fur,
        fill(
          'M0 70C10 56 40 56 42 82C44 92 40 96 38 100C40 122 20 132 0 132C-20 132 -40 122 -38 100C-40 96 -44 92 -42 82C-40 56 -10 56 0 70Z',
          face,
        ),
      )}
      {found ? (
        <>
          {eye(-17, 84, 13)}
          {eye(17, 84, 13, -0.2)}
          {shape('M-24 106Q0 114 24 106Q18 128 0 128Q-18 128 -24 106Z', '#7A1F3A', 4)}
          {fill('M-18 109Q0 115 18 109L16 114Q0 119 -16 114Z', '#FFF')}
          {both(<ellipse cx="22" cy="142" rx="17" ry="9" {...inked(face, 5)} />)}
        </>
      ) : (
        <>
          {both(dot(19, 80, 5, '#B9782A'))}
          {fill('M-7 98A8 8 0 1 1 7 98L10 118H-10Z', ink)}
        </>
      )}
    </>
  );
};

/**
 * Declared after monkey, which reads it only when called; calling monkey(true) while this module
 * is still loading would throw. A stroke 13 wide lies under a yellow one 5 wide, which leaves a
 * rim of 4 on each side. The yellow stroke colour must follow the spread to win over it. The arc
 * ends 0.1 beside its start because an arc between two equal points is not drawn.
 */
const key = (
  <>
    {stroke('M84 118V160M84 156H98M84 144H94', 13)}
    <circle cx="84" cy="110" r="11" {...inked('none', 13)} />
    <path d="M84 120V160M84 156H97M84 144H93M84 99a11 11 0 1 0 0.1 0" {...inked('none', 5)} stroke="#FFD34E" />
  </>
);

/** A white umbrella in the stand; its tip, one leg, is on 0, 0. */
export const egret: Disguise = (found) => {
  // Neck and bill are also the handle of the umbrella, so these colours have to suit both
  // readings.
  const [white, fold, bill, leg] = found ? ['#FFFFFF', '#BBD3EA', '#FFB52E', '#4B4060'] : ['#FFF3F0', '#F2A9B8', '#C98B52', '#8F9BB8'];
  // The straight leg reaches up to -70 and the body down to -52, so the body, painted later, hides
  // the joint. The folded second leg and the eye appear on finding; the strap across the folds is
  // there only before.
  return (
    <>
      {limb('M2 0V-70', leg, 9)}
      {found && limb('M14 -70L30 -44L8 -34', leg, 8)}
      {limb('M4 -130V-144C14 -170 2 -186 2 -206C2 -236 -36 -240 -42 -214', white, 16)}
      {solid(
        'M2 -52C-20 -66 -36 -108 -30 -136L-16 -150L-6 -142L4 -152L14 -142L26 -148C38 -120 26 -70 2 -52Z',
        white,
        stroke('M-16 -146C-22 -110 -12 -74 2 -52M4 -150V-52M24 -146C26 -110 14 -74 2 -52', 4, fold),
      )}
      {solid('M-50 -222Q-40 -228 -32 -218L-50 -172Q-56 -196 -50 -222Z', bill)}
      {!found && stroke('M-32 -104Q0 -88 32 -104', 8, fold)}
      {found && (
        <>
          {eye(-32, -226, 9, -0.3)}
          {stroke('M-18 -236Q4 -246 20 -230', 5)}
        </>
      )}
    </>
  );
};
