/** Those who hide among the goods, on the cage, in the tree and on the square: inked like the things around them. */
import { both, dot, fill, ink, inked, shade, shape, solid, stroke, wash } from 'art';
import { softDiscs } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cheek, type Disguise, eye } from './disguise';

/** Loudspeakers on the trunk: where cicadas sit, and as loud. 0, 0 is the middle of their box. */
export const cicada: Disguise = (found) => {
  // `horn` colours the loudspeakers and later the wings, `box` the casing and later the body and
  // head.
  const [horn, rim, box] = found ? ['#CDEFE2', '#F2FFF8', '#7A9A4A'] : ['#AEB9D2', '#E3E9F2', '#7C88AC'];
  // The horn and the wing are this same outline, drawn for the right side and doubled by `both`.
  // Its root at x = 8 lies inside the body, which reaches 25, so the body drawn later hides the
  // join.
  const wing = 'M8 -40C44 -36 62 12 96 38C106 52 98 72 80 80C60 90 42 92 34 82C32 52 10 26 8 -40Z';
  // Shared by the rim and the dark opening, so they stay concentric and equally tilted. The turn
  // is about 67, 60, the ellipse's own centre; if `cx` or `cy` changes, the numbers in `rotate`
  // must follow, or the mouth swings away from the horn.
  const mouth = { cx: 67, cy: 60, transform: 'rotate(-27 67 60)' };
  // Bracket, horns and sound lines come first, then the body over their roots, and the head last
  // over the body's top edge at -46. Found, the body grows from a box ending at 62 to a point at
  // 84, while the cross lines stay where they were, 16 apart.
  return (
    <>
      {!found && stroke('M-46 6H46', 9, '#5D6786')}
      {both(
        solid(
          wing,
          horn,
          found &&
            stroke(
              'M10 -34C40 0 62 44 84 78M14 -30C50 0 74 26 98 46M22 -2C34 34 46 60 52 88M38 12L30 40M58 34L46 62M74 34L70 56',
              4,
              '#5FA58C',
            ),
        ),
      )}
      {!found &&
        both(
          <>
            <ellipse {...mouth} rx="39" ry="21" {...inked(rim, 5)} />
            <ellipse {...mouth} rx="28" ry="13" fill="#4A5276" />
            <circle cx="64" cy="56" r="8" fill={horn} />
          </>,
        )}
      {both(stroke('M112 78Q104 98 84 104M128 86Q118 112 92 120', 5, found ? ink : '#FFF3DC'))}
      {solid(
        found ? 'M-25 -46H25V20Q22 66 0 84Q-22 66 -25 20Z' : 'M-25 -46H25V52Q22 60 0 62Q-22 60 -25 52Z',
        box,
        stroke('M-30 -8Q0 2 30 -8M-30 8Q0 18 30 8M-30 24Q0 34 30 24M-30 40Q0 50 30 40M-30 56Q0 66 30 56', 5, shade(box, 0.5)),
      )}
      {solid('M-38 -52C-38 -84 38 -84 38 -52Q34 -34 0 -34Q-34 -34 -38 -52Z', box)}
      {found ? (
        <>
          {eye(-36, -62, 15, 0.2)}
          {eye(36, -62, 15, -0.2)}
          {stroke('M-10 -48Q0 -40 10 -48', 4)}
          {both(stroke('M10 -76Q14 -94 26 -96', 4))}
        </>
      ) : (
        both(<circle cx="34" cy="-58" r="9" {...inked(horn, 5)} />)
      )}
    </>
  );
};

/** The fruit stall: its awning and its board are jaws, the seller stands between. 0, 0 is the middle of its foot. */
export const crocodile: Disguise = (found) => {
  // The hidden green is the one `fruitStall` passes to `market.stall` for the counter. Change both
  // together, or the jaws stop looking like part of the stall.
  const skin = found ? '#6DBF4E' : '#5CC48A';
  // A row of triangles, `step` wide, with the tip halfway. A positive `long` points down, a
  // negative one up. The upper row starts at -158, ends at 112 and has its tips at -232 + 27 =
  // -205; the lower tips are at -112 - 25 = -137. That leaves 68 between them for the seller to
  // look through.
  const row = (from: number, count: number, step: number, y: number, long: number) =>
    Array.from({ length: count }, (_, i) => shape(`M${from + i * step} ${y}l${step / 2} ${long}l${step / 2} ${-long}Z`, '#FFF', 5)).join(
      '',
    );
  // Five stripes 30 wide and 60 apart, at the same x on both jaws so that awning and board match.
  // `y` and `t` are top and height, chosen larger than the jaw: -360 to -200 for an awning between
  // about -354 and -216. Found, it gives false and no stripes.
  const stripes = (y: number, t: number) =>
    !found && [-136, -76, -16, 44, 104].map((x) => fill(`M${x} ${y}h30v${t}h-30Z`, '#FFF6E6')).join('');
  // The upper teeth come before the upper jaw, which covers their roots at -232. Nothing is
  // painted across the gap between the rows, because the seller is drawn earlier, through
  // `around`, and would disappear behind it.
  return (
    <>
      {solid(
        'M98 -240H142C134 -196 142 -150 138 -104H112C118 -150 104 -196 98 -240Z',
        shade(skin, found ? 0.08 : 0.18),
        !found && stroke('M112 -230Q126 -180 122 -104M128 -230Q136 -180 132 -104', 4, shade(skin, 0.4)),
      )}
      {row(-158, 10, 27, -232, 27)}
      {solid(
        'M144 -226V-268C144 -300 124 -314 104 -318C98 -352 44 -354 36 -316C6 -300 -60 -296 -112 -296C-118 -318 -156 -316 -160 -290C-176 -278 -178 -244 -166 -230Q-10 -216 144 -226Z',
        skin,
        <>
          {stripes(-360, 160)}
          {found && stroke('M-100 -276Q-20 -272 30 -290M116 -290q12 6 14 20M96 -262q10 4 12 14M122 -250q8 2 10 10', 5, '#4F9A3C')}
        </>,
      )}
      {row(-158, 10, 27, -112, -25)}
      {solid(
        'M-166 -116Q-10 -104 144 -116V-92Q140 -82 128 -82H-146Q-168 -86 -166 -116Z',
        skin,
        found ? fill('M-170 -92H150V-70H-170Z', '#DDEB9A') : stripes(-120, 50),
      )}
      {found ? (
        <>
          {eye(70, -318, 20, -0.3)}
          {dot(-140, -292, 6)}
        </>
      ) : (
        <>
          <circle cx="70" cy="-318" r="17" {...inked('#FFE9A0', 5)} />
          {stroke('M53 -318H87M70 -334V-302', 4, '#E0B13F')}
          {dot(-140, -292, 5, '#3F8F66')}
        </>
      )}
    </>
  );
};

/** A balloon over the roofs, with two little clouds behind it; 0, 0 is its middle. */
export const tiger: Disguise = (found) => {
  // The skin is the same orange in both coats; the change lies in the marks, muzzle and nose.
  // Hidden, nose and marks share one yellow, so the face reads as a pattern on the balloon.
  const [skin, mark, pale, nose] = found ? ['#FF9F3F', '#4A2A2E', '#FFF6E6', '#F2737A'] : ['#FF9F3F', '#FFE08A', '#FFB35E', '#FFE08A'];
  // Ears and clouds take the same corners behind the head, so they must be drawn before it. The
  // nose comes last because it covers the upper end of the mouth line, which starts at 30 while
  // the nose reaches down to 38.
  return (
    <>
      {found
        ? both(
            solid(
              'M34 -72C32 -104 76 -112 84 -82C88 -62 74 -46 60 -46Z',
              skin,
              fill('M50 -76C52 -92 72 -92 74 -78C74 -66 66 -58 58 -58Z', '#FFC9B4'),
            ),
          )
        : puffs}
      {solid(
        'M0 92C-40 62 -86 34 -86 -14C-86 -64 -46 -90 0 -90C46 -90 86 -64 86 -14C86 34 40 62 0 92Z',
        skin,
        <>
          <ellipse cx="-19" cy="44" rx="25" ry="20" fill={pale} />
          <ellipse cx="19" cy="44" rx="25" ry="20" fill={pale} />
          {fill('M-30 54L0 96L30 54Z', pale)}
          {fill('M-9 -96L0 -40L9 -96Z', mark)}
          {both(
            <>
              {fill('M22 -96L24 -52L40 -90Z', mark)}
              {fill('M92 -34L46 -22L92 -14Z', mark)}
              {fill('M92 2L50 8L88 22Z', mark)}
              {fill('M82 34L48 32L62 52Z', mark)}
            </>,
          )}
        </>,
      )}
      {found && (
        <>
          {eye(-32, -8, 18)}
          {eye(32, -8, 18, -0.2)}
          {stroke('M-22 46Q-10 58 0 46Q10 58 22 46M0 30V46')}
        </>
      )}
      {fill('M-14 20H14Q10 36 0 38Q-10 36 -14 20Z', nose)}
    </>
  );
};
/**
 * Both sides are written out, with x mirrored at 62, 78 and 46; move the discs in pairs to keep
 * the clouds even. `tiger` stands above but reads this when called, after the module has loaded.
 */
const puffs = painted('day', 'outdoors', () =>
  softDiscs(
    [
      [-62, -76, 24],
      [-78, -62, 17],
      [-46, -86, 15],
      [62, -76, 24],
      [78, -62, 17],
      [46, -86, 15],
    ],
    wash(['#FFFFFF', ['#FFFFFF', 0.5], '#D6EBF8']),
    { blur: 0.12 },
  ),
);

/** A loaf among loaves, with a roll on top. Lies on 0, 0. */
export const capybara: Disguise = (found) => {
  // The hidden `crust` and `pale` are the two colours of `market.loaf`, so a change there has to
  // be repeated here. `dark` draws nostrils and mouth in both coats and turns into full ink when
  // found.
  const [crust, pale, top, dark] = found ? ['#B97F50', '#A56F45', '#FF9F3F', ink] : ['#DF9748', '#F9D793', '#EDB05F', '#B87435'];
  // The roll goes first and sinks behind the back. The sleepy look depends on order: a full eye of
  // radius 12 at -70, then a lid in crust colour down to -70 over its upper half, then the lash
  // line at -72. Hidden, one curve stands for the closed eye.
  return (
    <>
      {solid('M46 -108C38 -132 92 -136 88 -108C86 -94 50 -94 46 -108Z', top, !found && stroke('M58 -130L64 -108M72 -128L74 -110', 5, pale))}
      {found && shape('M68 -126Q76 -144 92 -136Q86 -122 68 -126Z', '#6DBB5C', 4)}
      {solid(
        'M-94 -6C-110 -54 -84 -82 -40 -86Q-4 -88 20 -92C34 -100 48 -104 66 -104H92C118 -102 126 -78 126 -52C126 -22 118 -10 106 -6Q6 8 -94 -6Z',
        crust,
        <>
          {stroke('M-70 -92Q-56 -68 -70 -42M-42 -98Q-28 -72 -42 -44M-14 -98Q0 -72 -14 -44', 9, pale)}
          {found && fill('M92 -68Q132 -74 132 -42V10H86Q80 -42 92 -68Z', '#8A5A40')}
        </>,
      )}
      {solid('M20 -84C12 -112 42 -112 42 -90Q36 -78 20 -84Z', crust)}
      {found ? (
        <>
          {eye(64, -70, 12)}
          {fill('M50 -78Q64 -86 79 -76L78 -70H50Z', crust)}
          {stroke('M50 -72H79', 4)}
          {cheek(62, -42)}
        </>
      ) : (
        stroke('M54 -68Q63 -62 72 -68', 5, dark)
      )}
      {dot(104, -58, 4, dark)}
      {dot(117, -58, 4, dark)}
      {stroke('M94 -32Q106 -26 116 -34', 4, dark)}
    </>
  );
};
