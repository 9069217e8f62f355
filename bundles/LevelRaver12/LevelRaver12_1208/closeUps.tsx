/** The evidence from near, each about 500 units large around 0, 0. */
import { bold, box, dot, effect, fill, inside, limb, person, put, shape, solid, stroke, type ThingName, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { aotian, father, jingyan, qingcheng, ruyan } from '../cast';
import { dumpling } from '../cast/props';
import { officiantLooks } from './people';
import { gold } from './places';
import { falseBeard, head, portrait, scribbles } from './things';

/**
 * The page is centred on 0, 0, reaching 220 to either side and 270 up and down.
 */
const sheet = box(-220, -270, 440, 540, 14);
const arrow = (x: number, y: number) => put(shape('M-30-12H4V-28L36 0L4 28V12H-30Z', '#E8384F', 5), { x, y });
/**
 * The chimney comes first so that the roof covers its foot: it ends at y -14, six units below the
 * flat stretch of roof at y -20. The whole group is placed and scaled as one, which lets the
 * contract and the chat bubbles use it in different sizes.
 */
const factory = (x: number, y: number, scale = 1) =>
  bold(
    shape(box(30, -84, 26, 70, 2), '#C2693C', 5) +
      solid('M-70 46V-20L-30-46V-20L10-46V-20H70V46Z', '#1FA58A') +
      put(dumpling(), { y: 16, scale: 0.7 }),
    { x, y, scale },
  );
/**
 * The face comes after the spread, or the groom's own would win. "as const" keeps 'evil' a literal
 * type, where a plain object would widen it to string.
 */
const gleeful = { ...jingyan.groom, face: 'evil' } as const;

/**
 * The corner with the shocked face is a separate scrap, turned by -24 and laid over the lower left
 * of the portrait.
 */
export const photograph =
  portrait(2.9, true) +
  put(shape('M-70-100H60L74-60L58-20L76 30L62 100H-70Z', '#FFE2EA', 4) + head({ ...qingcheng.heiress, face: 'shocked' }, 0, 34, 0.42), {
    x: -170,
    y: 230,
    turn: -24,
  });

/**
 * The ticket is built around 0, 0 and only then moved and turned, so its parts tilt together. The
 * tear line is seven dashes at x 84, from y -56 to 88 in steps of 24; the last ends at 98, inside
 * the edge at 104.
 */
const ticket = (who: typeof jingyan.groom, y: number, turn: number) =>
  put(
    solid(box(-250, -104, 500, 208, 18), '#FFFFFF', fill('M-250-104H250V-62H-250Z', '#39A8E8') + fill(oval(-160, 22, 78), '#FFE9C2')) +
      head(who, -160, 38, 0.46) +
      thing('plane', { size: 110, x: 0, y: 16 }) +
      thing('palm', { size: 120, x: 160, y: 18 }) +
      stroke(
        times(7, (i) => `M84 ${i * 24 - 56}v10`),
        4,
      ),
    { y, turn },
  );
/**
 * At 208 units high, tickets centred on -124 and 124 leave a gap from -20 to 20 before they are
 * tilted. The heart is added last, so it lies over both.
 */
export const twoTickets =
  ticket(gleeful, -124, -5) + ticket({ ...ruyan.friend, face: 'cheeky' }, 124, 4) + thing('heart', { size: 90, x: 40 });

/**
 * Two rows share the arrow's x of -4, with a rule at y 14 between them: the factory goes to the
 * groom, the dumpling to the heiress. Signature and double-ringed stamp come last, on top of the
 * paper.
 */
export const contract = (
  <g>
    {solid(sheet, '#FFFDF2') + scribbles(-110, -230, 220, 2)}
    {factory(-130, -80) + arrow(-4, -80) + head(gleeful, 130, -76, 0.5)}
    {put(dumpling(), { x: -130, y: 110, scale: 0.6 }) + arrow(-4, 110) + head({ ...qingcheng.heiress, face: 'angry' }, 126, 126, 0.42)}
    {stroke('M-190 14H190', 3, '#B9A6A0') +
      stroke('M-180 226q20-60 30-10t24-14t26 4t50-6', 5, '#3F6FD0') +
      stroke(oval(10, 212, 32) + oval(10, 212, 20), 6, '#E8384F')}
  </g>
);

/**
 * One outline serves as the frame, the background and the rim of the view, so a new size needs
 * changing only here.
 */
const screen = box(-260, -210, 520, 420, 20);
/**
 * The rim is drawn after the contents, covering the edge where they end. The aiming ring has
 * radius 70 around 0, 124, and its four bars cross it: the upper one runs from y 34 to 78, through
 * the ring's top at 54.
 */
export const droneView = (
  <g>
    {inside(
      screen,
      fill(screen, '#BFE6D2'),
      person({
        ...father,
        face: 'suspicious',
        y: 310,
        scale: 0.86,
        pose: {
          arms: [
            { to: 'chest', x: 60 },
            { to: 'chest', x: 60 },
          ],
        },
      }),
      limb('M20 120L110 40', '#D9A05C', 16) +
        shape(oval(0, 122, 100, 26), '#F2A08C') +
        solid('M-116 122H116Q110 214 0 214T-116 122Z', '#FFFFFF', stroke('M-120 152H120', 10, '#1FA58A')),
      thing('cabbage', { size: 96, x: -190, y: 160 }),
    )}
    {stroke(`${oval(0, 124, 70)}M0 34v44M0 170v30M-96 124h50M46 124h50M-230-120v-60h60M230-120v-60h-60`, 7, '#FF3048') +
      dot(-192, -142, 17, '#FF3048') +
      effect('question', { x: 180, y: 90, scale: 0.7 })}
    {limb(screen, '#4A4468', 20)}
  </g>
);

/**
 * The art uses the bubble's own coordinates, with 0, 0 in its middle. Bubbles at x -30 leave room
 * on the right for the sender's head at 122, and the one at 44 leaves room on the left for the hat
 * at -116.
 */
const message = (x: number, y: number, colour: string, art: string) => put(shape(box(-104, -62, 208, 124, 26), colour, 4) + art, { x, y });
export const chat = (
  <g>
    {solid(box(-190, -290, 380, 580, 44), '#2E2A55') + shape(box(-168, -254, 336, 510, 18), '#E9F2EC', 4)}
    {message(-30, -172, '#9BEA7C', factory(-34, 14, 0.8) + thing('label', { size: 66, x: 62 })) + head(gleeful, 122, -166, 0.26)}
    {message(
      44,
      -12,
      '#FFFFFF',
      times(3, (i) => thing('moneyBag', { size: 84, x: i * 58 - 58 })),
    ) + thing('topHat', { size: 76, x: -116, y: -12 })}
    {message(
      -30,
      150,
      '#9BEA7C',
      thing('lorry', { size: 130, y: 8, x: -20 }) + factory(14, -20, 0.4) + thing('heart', { size: 40, x: 74, y: 20 }),
    ) + head({ ...gleeful, face: 'laughing' }, 122, 156, 0.26)}
  </g>
);

/**
 * The type is needed because a bare array of these words would be string[], which is not a list of
 * ThingName.
 */
const guesses: ThingName[] = ['banana', 'socks', 'chocolate', 'cactus'];
/**
 * The remainder of i gives the column and the halved i the row: the fourth guess, i = 3, lands at
 * 100, 160. The paper ends at y 264, so a fifth would fall to y 320, off the page.
 */
export const guessedFillings = (
  <g>
    {solid(box(-232, -262, 464, 544, 16), '#3F6FD0') +
      solid(box(-216, -262, 432, 526, 8), '#FFFDF2') +
      stroke(
        times(8, (i) => `M${i * 52 - 182}-280v40`),
        9,
      )}
    {bold(dumpling(), { x: -70, y: -160, scale: 1.7 }) +
      stroke('M30-174h44M30-150h44', 8) +
      effect('question', { x: 130, y: -164, scale: 0.8 })}
    {guesses.map((name, i) =>
      put(thing(name, { size: 130 }) + stroke('M-56-50L58 54M54-54L-52 52', 8, '#E8384F'), {
        x: (i % 2) * 200 - 100,
        y: Math.floor(i / 2) * 160,
      }),
    )}
  </g>
);

/**
 * The beard is laid over the finished person, low and tilted, so it hangs loose from the face. The
 * price tag is added after the gold rim and may therefore stick out beyond it.
 */
export const hiredEx = (
  <g>
    {inside(
      oval(0, 0, 256),
      fill(oval(0, 0, 256), '#FFE2C2'),
      person({ ...officiantLooks, pose: 'shrug', face: 'begging', extra: 'sweat', x: -20, y: 440, scale: 1.1 }),
      put(falseBeard, { x: -10, y: 130, turn: 14 }),
    )}
    {limb(oval(0, 0, 256), gold, 16)}
    {put(
      stroke('M0-60L-70-100', 4) +
        solid('M-60-30L0-70L60-30V90H-60Z', '#FFFFFF') +
        thing('stopwatch', { size: 64, y: -6 }) +
        thing('coin', { size: 48, y: 56 }),
      { x: 180, y: 170, turn: -14 },
    )}
  </g>
);
/**
 * A small version for the list of finds in scene.tsx, where the large close-up would not fit a
 * spot of 100 by 100.
 */
export const exLikeness = head({ ...aotian.tycoon, face: 'begging' }, -8, 0, 0.34) + put(falseBeard, { x: -6, y: 30, scale: 0.32 });
