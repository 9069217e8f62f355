/** The toad's skin, and every head, hairdo and pair of eyes that she can get. */
import { both, colours, dot, fill, limb, puff, put, shape, solid, star, stroke, thing } from 'art';
import { oval } from 'art/places/brush';
import { noodle } from './things';

export const hide = '#93B84A';
export const pale = '#F2EDB0';
export const warts = (...spots: number[][]) =>
  spots.map(([x, y, r = 9]) => shape(oval(x, y, r), '#6C9238', 3) + dot(x - 2, y - 3, r / 3, '#C4DE7C')).join('');
export const mirrored = (art: string) => put(art, { flip: true });

// ---------------------------------------------------------------- heads, around their middle

export const headAt = [0, -440] as const;

export const toadHead = (
  <>
    {solid(
      'M-152 44C-158 -26 -110 -62 0 -62S158 -26 152 44C148 104 80 128 0 128S-148 104 -152 44Z',
      hide,
      fill(oval(0, 122, 128, 62), pale),
    )}
    {warts([-122, 0, 10], [-100, -20, 6], [124, 6, 8], [106, -14, 11], [0, -38, 7])}
    {both(dot(14, 8, 4) + fill(oval(112, 34, 22, 13), '#FF8FA0', 0.8))}
    {stroke('M-116 46Q0 92 116 46', 6)}
    {shape('M-40 64Q-20 42 0 56Q20 42 40 64Q24 92 0 92T-40 64Z', colours.red, 5) + stroke('M-40 64Q0 76 40 64', 4)}
  </>
);
const toadEye = (x: number, shut: boolean) => (
  <g transform={`translate(${x} -70)`}>
    {solid(oval(0, 0, 52), hide)}
    {shape(oval(0, 4, 38), '#FFE98A', 5) + fill(oval(-12, 12, 19, 13), '#3B1B20') + dot(-18, 7, 5, '#FFFFFF')}
    {shape(shut ? oval(0, 4, 38) : 'M-38 -2A38 38 0 0 1 38 -2Z', '#B98CE8', 5)}
    {shut ? stroke('M-37 10Q0 36 37 10', 5) : ''}
    {stroke(x < 0 ? 'M-38 -2l-22 -8M-36 -14l-20 -16' : 'M38 -2l22 -8M36 -14l20 -16', 5)}
  </g>
);
export const toadLook = (shut: boolean) => toadEye(-68, shut) + toadEye(68, shut) + thing('blossom', { size: 74, x: 132, y: -50 });
export const toadEyes = toadLook(false);
export const face = (
  <>
    {both(dot(40, 4, 5) + fill(oval(66, 50, 20, 12), '#FF8FA0', 0.7))}
    {stroke('M-6 40q6 7 12 0', 4)}
    {shape('M-28 72Q-14 56 0 65Q14 56 28 72Q16 94 0 94T-28 72Z', colours.red, 5) + stroke('M-28 72Q0 82 28 72', 4)}
  </>
);
const openMouth = (wide: number) => shape(oval(0, 76, wide, 24), colours.red, 5) + fill(oval(0, 76, wide - 10, 14), '#6A1A30');
export const wideMouth = openMouth(46);
export const smallMouth = openMouth(29);

const curl = (x: number, y: number, turns: number) => limb(`M${x} ${y}${'q20 13 2 26t2 26'.repeat(turns)}`, noodle, 19);
export const noodleHair = (
  <>
    {limb('M-84 -182L70 -128M84 -188L-66 -126', colours.red, 11)}
    {solid(puff(0, -146, 48, 34, 8), noodle, stroke('M-34 -146q9 -16 17 0t17 0t17 0t17 0', 4, '#D2922E'))}
    {both(curl(118, -40, 3) + curl(104, -62, 4) + curl(90, -70, 3))}
    {solid(
      'M-112 -24C-128 -110 -60 -140 0 -140S128 -110 112 -24Q92 -22 84 -48Q60 -38 48 -66Q20 -58 6 -88Q-10 -58 -42 -66Q-58 -38 -82 -48Q-92 -22 -112 -24Z',
      noodle,
      both(stroke('M10 -128q20 -4 24 12t24 10t22 16t20 22M12 -106q14 0 20 12t22 10t20 16', 4, '#D2922E')),
    )}
    {put(shape(puff(0, 0, 22, 22, 9), '#FFFFFF', 4) + stroke('M0 0q8 -2 6 6t-14 2t6 -18t14 8', 4, colours.pink), { x: 82, y: -100 })}
  </>
);
export const octopusHair = (
  <>
    {both(
      limb('M60 -90Q140 -70 122 10T150 70', '#FF8262', 28) +
        limb('M40 -90Q100 -60 98 20T104 110', '#FF8262', 26) +
        limb('M16 -90Q22 -44 52 -52', '#FF8262', 24),
    )}
    {solid('M-84 -84C-104 -206 104 -206 84 -84Q0 -62 -84 -84Z', '#FF8262')}
    {both(shape(oval(28, -122, 17), '#FFFFFF', 4) + dot(26, -116, 7)) + shape(oval(0, -94, 10), '#D8503C', 4)}
  </>
);
export const wildHair = (
  <>
    <path
      d={star(26, 178, 0.8, 0.14) + oval(0, 34, 80, 72)}
      fill="#E8843C"
      fill-rule="evenodd"
      stroke="#3B1B20"
      stroke-width="6"
      stroke-linejoin="round"
    />
    {both(limb('M4 52Q36 40 62 66', '#E8843C', 16))}
  </>
);

export const eyes = (apart: number, eye: string) => both(put(eye, { x: apart, y: 4 }));
const lashes = stroke('M-29 -6Q-4 -44 30 -12l13 -9M20 -22l10 -13M6 -27l5 -14', 6);
const grape = dot(0, 2, 21, '#5B2C8F') + fill(oval(2, 12, 14, 8), '#B07CF0') + dot(-7, -7, 7, '#FFFFFF');
export const grapeEye =
  shape(oval(0, 0, 29, 28), '#FFFFFF', 4) +
  put(grape, { y: -1 }) +
  shape('M-29 -4A29 28 0 0 1 29 -4Q0 -18 -29 -4Z', '#D9A8F4', 4) +
  lashes +
  stroke('M-18 -46Q4 -56 24 -46', 4, '#B9782E');
export const grapeLid =
  fill(oval(0, -2, 27, 22), '#D9A8F4') +
  stroke('M-29 2Q0 26 30 2l12 4M20 10l8 12M6 14l3 13', 6) +
  stroke('M-18 -42Q4 -52 24 -42', 4, '#B9782E');
export const grapeGlasses = stroke('M-20 0H20', 7) + eyes(52, shape(oval(0, 0, 38), '#DDF3FF', 8) + grape);
export const crossEye =
  shape(oval(0, 0, 33), '#FFFFFF', 5) + dot(-21, 4, 8) + shape('M-14 -32q-8 -22 6 -20q4 -14 14 -2q16 -4 8 22Z', colours.red, 4);
export const berryEye = fill(oval(0, 2, 36, 32), '#6C7AD8', 0.6) + shape(oval(0, 0, 15), '#4658C8', 4) + fill(star(5, 8), '#22265C');
