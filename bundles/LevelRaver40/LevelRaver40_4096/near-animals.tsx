/** Those who hide in the garden, on the street, on a head and in a fist: inked like the things around them. */
import { both, dot, fill, ink, inked, limb, puff, shade, shape, solid, stroke } from 'art';
import { cheek, type Disguise, eye, spikes } from './disguise';

/** A folded shirt; its sleeves stand up. Stands on 0, 0. */
export const rabbit: Disguise = (found) => {
  // `inner` is the lining of the ears when found and the cuffs of the sleeves when hidden. `line`
  // colours the stripes of the shirt.
  const [cloth, inner, line] = found ? ['#FFF6F4', '#FFB9C6', '#F3DDE2'] : ['#A9D8F7', '#FFFFFF', '#84BFE8'];
  // Seven stripes 14 apart for the body, and false when found. They start above the body and end
  // below it, so its curved edges cut them. The sleeves have their own stripes because they lean.
  const stripes = !found && stroke('M-44 -110V10M-30 -110V10M-16 -110V10M-2 -110V10M12 -110V10M26 -110V10M40 -110V10', 3, line);
  // Sleeves and ears are the same two outlines, drawn first so that the body covers their lower
  // ends. The face keeps to the places of the shirt's details: buttons at ±20, -46 give way to
  // eyes at ±20, -56, and the small pink triangle to the nose. Keep these pairs close when moving
  // one of them, or the change looks like a jump.
  return (
    <>
      {solid(
        'M-46 -78C-66 -128 -66 -180 -42 -188C-16 -188 -6 -134 -8 -86Z',
        cloth,
        found ? (
          fill('M-36 -90C-52 -130 -50 -168 -40 -172C-26 -170 -20 -130 -20 -92Z', inner)
        ) : (
          <>
            {stroke('M-34 -80L-44 -190M-20 -80L-28 -190', 3, line)}
            {fill('M-70 -196H0V-164L-70 -160Z', inner)}
            {stroke('M-66 -160L0 -164', 4)}
          </>
        ),
      )}
      {solid(
        'M8 -86C6 -132 20 -176 46 -176C74 -176 100 -142 98 -112C92 -92 66 -96 62 -114C58 -128 50 -126 48 -108L46 -78Z',
        cloth,
        found ? (
          fill('M20 -92C20 -130 32 -160 46 -160C64 -158 82 -136 84 -116C78 -112 72 -136 52 -138C40 -136 36 -110 34 -90Z', inner)
        ) : (
          <>
            {stroke('M22 -80C22 -130 34 -160 48 -164', 3, line)}
            {fill('M54 -130L104 -134V-80H54Z', inner)}
            {stroke('M56 -128L102 -130', 4)}
          </>
        ),
      )}
      {solid('M-58 -8C-66 -58 -54 -94 0 -96C54 -94 66 -58 58 -8Q0 8 -58 -8Z', cloth, stripes)}
      {found ? (
        <>
          {eye(-20, -56, 15)}
          {eye(20, -56, 15)}
          {cheek(-38, -34)}
          {cheek(38, -34)}
          {shape('M-8 -18H8V-4Q0 0 -8 -4Z', '#FFF', 4)}
          {fill('M-8 -34Q0 -40 8 -34Q6 -24 0 -24Q-6 -24 -8 -34Z', '#E86F8A')}
        </>
      ) : (
        <>
          {shape('M-30 -94L0 -74L-24 -62Z', '#FFF', 4)}
          {shape('M30 -94L0 -74L24 -62Z', '#FFF', 4)}
          {[
            [-20, -46],
            [20, -46],
          ]
            .map(([x, y]) => (
              <>
                <circle cx={x} cy={y} r="8" {...inked('#FFF', 4)} />
                {dot(x - 2, y, 1.8)}
                {dot(x + 2, y, 1.8)}
              </>
            ))
            .join('')}
          {shape('M-9 -26H9L0 -14Z', '#FF8FB1', 4)}
        </>
      )}
    </>
  );
};

/** The hair of a boy; 0, 0 is the middle of his head. */
export const hedgehog: Disguise = (found) => {
  // `skin` is the colour of snout, ear and the two locks below. Hidden, it is a brown near that of
  // the spines, so the whole reads as one head of hair.
  const [spines, skin] = found ? ['#8A5A44', '#F8D9A8'] : ['#5A3A35', '#74493B'];
  // `spikes` returns points joined by L without a first command, so the M in front is needed.
  // Thirteen spikes make 27 points, 7 degrees apart from -196 to -14, starting and ending in a
  // notch at 0.8 of the radius. The first notch is at -106.4, -10.9 and the first tip at -134.4,
  // -19.4. The curve after them closes the underside along the forehead. The last two shapes are
  // left open at the top, where they run into the hair.
  return (
    <>
      {solid(
        `M${spikes(-8, -40, 128, 132, -196, -14, 13, 0.8)}L96 -52L72 -66Q0 -82 -72 -66C-84 -54 -88 -30 -88 -2Z`,
        spines,
        stroke(
          'M-70 -96l-12 -22M-40 -118l-8 -24M-8 -128l0 -24M26 -124l10 -22M-50 -84l-10 -20M-16 -96l-4 -22M18 -94l6 -20',
          6,
          shade(spines, found ? 0.5 : -0.2),
        ),
      )}
      {solid(
        'M56 -112C86 -118 104 -96 118 -80C134 -74 150 -66 148 -54C142 -42 118 -44 100 -44C74 -40 50 -52 48 -76C46 -94 48 -108 56 -112Z',
        skin,
      )}
      {solid('M50 -112C38 -130 58 -142 70 -130C76 -122 72 -112 64 -108Z', skin)}
      {found ? (
        <>
          {eye(92, -80, 12)}
          {dot(146, -62, 9)}
          {cheek(84, -58, 8)}
          {stroke('M108 -52Q118 -50 124 -56', 4)}
        </>
      ) : (
        <>
          {dot(94, -80, 5.5)}
          {dot(145, -61, 7)}
        </>
      )}
      {[-34, 12].map((x) => shape(`M${x - 12} -74Q${x - 12} -52 ${x} -52Q${x + 12} -52 ${x + 12} -74`, skin, 5)).join('')}
    </>
  );
};

/** A watering can; the spout is the trunk. Stands on 0, 0. */
export const elephant: Disguise = (found) => {
  // Hidden, `ear` is a lighter tone of the can and fills the whole flap. Found, the flap takes the
  // skin colour and `ear` moves to a smaller patch inside it.
  const [skin, ear] = found ? ['#A9B4D0', '#F3B9C4'] : ['#7FC6C0', '#9ADAD2'];
  // Both handles and the spout are drawn before the body, which covers their ends. The small fill
  // straight after the body has no ink line of its own: it paints over the body's edge where the
  // spout leaves it, so can and trunk run together. It has to stay after the body and in the same
  // `skin`. The spout's head is yellow on the can and skin-coloured on the trunk.
  return (
    <>
      {limb('M-58 -92C-112 -96 -108 -20 -60 -26', skin, 15)}
      {limb('M-36 -104C-40 -156 36 -156 36 -104', skin, 15)}
      {limb('M44 -44C100 -16 104 -70 124 -122', skin, 27)}
      {solid('M98 -128L148 -112Q158 -122 152 -136L112 -150Q98 -142 98 -128Z', found ? skin : '#F6C75A')}
      {solid(
        'M-64 -6C-74 -62 -66 -112 0 -116C62 -112 72 -62 62 -6Q0 8 -64 -6Z',
        skin,
        !found && stroke('M-70 -22Q0 -8 70 -22', 5, shade(skin, 0.3)),
      )}
      {fill('M42 -62Q66 -44 62 -28L48 -26Z', skin)}
      {solid(
        'M-6 -100C-58 -122 -88 -84 -78 -50C-68 -22 -28 -26 -12 -46C-4 -60 0 -86 -6 -100Z',
        found ? skin : ear,
        found ? fill('M-18 -88C-50 -102 -68 -76 -62 -54C-54 -36 -32 -40 -24 -54C-16 -66 -14 -78 -18 -88Z', ear) : '',
      )}
      {found ? (
        <>
          {eye(24, -76, 15)}
          {cheek(14, -46)}
          {shape('M40 -30Q46 -6 66 -12Q58 -22 58 -34Z', '#FFF', 4)}
        </>
      ) : (
        dot(24, -74, 6.5)
      )}
    </>
  );
};

/** A garden hose; the nozzle looks at you. Lies on 0, 0. */
export const snake: Disguise = (found) => {
  // Used for the tail end, the coils, the neck and the head, so that the separate pieces look like
  // one length of hose.
  const skin = found ? '#8FD14B' : '#4FA66A';
  // Hidden, it is a thin darker line along the hose; found, the broad orange bands.
  const band = found ? '#E9803F' : '#3D8C58';
  // A flat ellipse around 0, `y`, 168 wide and 48 high, starting at its left end. It needs two
  // half arcs: an SVG arc that ends where it starts draws nothing, so one full turn would be lost.
  const ring = (y: number) => `M-84 ${y}a84 24 0 1 0 168 0a84 24 0 1 0 -168 0Z`;
  // The coils go from the lowest to the highest, 20 apart and 25 thick, so that each overlaps the
  // one below by 5. Reversing the list would turn the pile upside down. The tail end lies under
  // them, the neck and head over them. The found bands are 19 wide and leave 3 of skin at either
  // edge, with dashes of 16 and gaps of 26.
  return (
    <>
      {limb('M-70 -20Q-112 -6 -126 -26', skin, 17)}
      {[-26, -46, -66]
        .map((y) => (
          <>
            {limb(ring(y), skin, 25)}
            <path d={ring(y)} fill="none" stroke={band} stroke-width={found ? 19 : 5} stroke-dasharray={found ? '16 26' : undefined} />
          </>
        ))
        .join('')}
      {limb('M62 -62C118 -62 116 -112 84 -134', skin, 25)}
      {solid('M98 -166C124 -158 122 -128 98 -118C74 -110 44 -116 28 -130C24 -138 28 -150 36 -154C54 -166 78 -172 98 -166Z', skin)}
      {found ? (
        <>
          {eye(84, -148, 13, -0.3)}
          {limb('M30 -140Q14 -140 4 -128L-6 -130M4 -128L2 -116', '#FF5D6E', 7)}
        </>
      ) : (
        <>
          {dot(84, -148, 5.5)}
          {shape('M40 -158L22 -164L16 -124L36 -124Z', '#F0BE4E', 5)}
        </>
      )}
    </>
  );
};

/** The hammer of a workman, held by the tail: 0, 0 is in his fist. */
export const woodpecker: Disguise = (found) => {
  // `shaft` is wood when hidden; found, it becomes the dark plumage of both body and head. `claw`
  // is the metal at the back of the hammer's head and later the red crest.
  const [shaft, steel, claw] = found ? ['#34304F', '#F4EFE6', '#F2454F'] : ['#C98B52', '#A9B4CC', '#8F9BB8'];
  // The handle passes through the origin, from 44 below to 108 above, because `wornBy` sets 0, 0
  // on the bone `heldRight`. Shift the drawing and the hammer leaves the hand. The workman is
  // drawn afterwards, as `before`, so he covers what lies behind his fist. The head comes last and
  // hides the joins of handle and beak.
  return (
    <>
      {solid(
        'M-9 44L-10 -10C-24 -40 -22 -78 -12 -108H14C26 -78 24 -40 10 -10L9 44Z',
        shaft,
        found ? (
          <>
            {fill('M-30 -108C-16 -80 -14 -40 -4 -6H-40Z', '#F4EFE6')}
            {stroke('M6 -70H30M4 -50H30M2 -30H30', 6, '#F4EFE6')}
          </>
        ) : (
          stroke('M-2 -90V36', 4, '#A96C3C')
        ),
      )}
      {solid('M-22 -148L-104 -128L-22 -110Z', found ? '#FFC04D' : steel)}
      {solid(
        'M-30 -104C-38 -142 -10 -158 14 -154C40 -154 62 -164 82 -182C86 -152 70 -126 42 -114C28 -98 0 -94 -30 -104Z',
        found ? shaft : steel,
        <>
          {fill('M-34 -150C0 -142 30 -132 48 -108L100 -130V-200H-34Z', claw)}
          {found && fill('M-40 -116Q-10 -116 10 -90H-40Z', '#F4EFE6')}
        </>,
      )}
      {found ? eye(-6, -128, 12, -0.25) : dot(-6, -128, 6, '#5D6786')}
    </>
  );
};

/** A small car from the front: lamps, grille, wheels. Stands on 0, 0. */
export const frog: Disguise = (found) => {
  // `carPaint` is declared further down, which works because it is read when the function is
  // called. The `car` drawing behind uses it for the cabin too, so bonnet and cabin match while
  // hidden.
  const paint = found ? '#7BD153' : carPaint;
  // For the grille bars and the bumper of the hidden car.
  const chrome = '#E3E9F2';
  // The bulges are drawn twice. A circle of radius 36 with ink goes behind the body; then one of
  // 32 without ink goes over it and wipes away the body's line where the two cross, so they seem
  // to grow from one piece. The 4 between them leaves the outer line standing. Lamps of 24 or eyes
  // of 25 then fit inside. Wheels and legs come first, tucked under the body.
  return (
    <>
      {both(found ? limb('M62 -12H118M70 -16L110 -24', '#5FB543', 20) : solid('M58 -44H104V-4Q82 6 58 -4Z', '#47405E'))}
      {both(<circle cx="72" cy="-128" r="36" {...inked(paint)} />)}
      {solid(
        'M-118 -46C-126 -104 -92 -134 0 -136C92 -134 126 -104 118 -46C114 -18 -114 -18 -118 -46Z',
        paint,
        <>
          {found && fill('M-70 -8Q0 -64 70 -8Z', '#E4F5A8')}
          <ellipse cx="-62" cy="-104" rx="20" ry="8" fill="#FFF" fill-opacity="0.35" transform="rotate(-24 -62 -104)" />
        </>,
      )}
      {both(<circle cx="72" cy="-128" r="32" fill={paint} />)}
      {found ? (
        <>
          {eye(-72, -130, 25)}
          {eye(72, -130, 25)}
          {cheek(-88, -72, 13)}
          {cheek(88, -72, 13)}
          {shape('M-78 -84Q0 -68 78 -84Q56 -38 0 -38Q-56 -38 -78 -84Z', '#7A1F3A')}
          {fill('M-30 -46Q0 -70 30 -46Q14 -38 0 -38Q-14 -38 -30 -46Z', '#FF7F93')}
        </>
      ) : (
        <>
          {both(
            <>
              <circle cx="72" cy="-128" r="24" {...inked('#FFF7DC')} />
              {stroke('M56 -140V-116M64 -146V-110M72 -148V-108M80 -146V-110M88 -140V-116', 3, '#DCCB96')}
            </>,
          )}
          {solid('M-50 -104H50L42 -72H-42Z', '#5D6786', stroke('M-54 -94H54M-54 -82H54', 4, chrome))}
          {solid('M-124 -56Q0 -46 124 -56V-38Q0 -28 -124 -38Z', chrome)}
          <rect x="-28" y="-60" width="56" height="24" rx="4" {...inked('#FFF', 4)} />
        </>
      )}
    </>
  );
};
/** Its cabin has the same paint. */
export const carPaint = '#F2B93F';

/** A street lamp. Stands on 0, 0. */
export const giraffe: Disguise = (found) => {
  // Hidden, the post and its fittings keep to blue greys. Found, `dark` is the brown of the mane,
  // the horn tips and the lantern's cap.
  const [iron, spot, dark] = found ? ['#FFC94F', '#C4703A', '#8A4A30'] : ['#5E6C96', '#5E6C96', '#4A5680'];
  // Seven patches climb the neck from -40 to -254, 34 to 36 apart, and step from side to side so
  // they do not form a stripe. Each is 3 taller than wide. While hidden this is false, and the
  // post stays plain.
  const spots =
    found &&
    [
      [-6, -40, 9],
      [6, -76, 10],
      [-6, -112, 9],
      [7, -148, 10],
      [-5, -184, 9],
      [5, -220, 9],
      [-6, -254, 8],
    ]
      .map(([x, y, r]) => fill(puff(x, y, r, r + 3, 6), spot))
      .join('');
  // The lantern comes first, so that the muzzle, drawn later, covers the top of its hook at -300.
  // It shines in both coats, and the foot stays grey-blue iron when found: the animal still stands
  // as a lamp. The patches lie on the neck, and the head goes over its upper end. The horn tips
  // are two dots, ink at 9 under colour at 5, which leaves a rim of 4 as an outline.
  return (
    <>
      {stroke('M92 -300V-282', 6)}
      <circle cx="92" cy="-254" r="60" fill="#FFF0A6" fill-opacity="0.28" />
      {shape('M74 -280H110L104 -232H80Z', '#FFF1B0')}
      {shape('M68 -282Q92 -304 116 -282Z', dark)}
      {stroke('M80 -232H104', 9)}
      {limb('M0 -12C-2 -120 2 -200 0 -312', iron, 27)}
      {spots}
      {found ? stroke('M-14 -60V-300', 7, dark) : stroke('M-15 -100H15M-15 -112H15M-15 -262H15', 5)}
      {solid('M-30 2V-16Q-18 -22 -16 -42H16Q18 -22 30 -16V2Z', found ? '#5E6C96' : iron)}
      {limb('M4 -346V-372M22 -348L26 -372', iron, 9)}
      {dot(4, -375, 9, ink)}
      {dot(27, -375, 9, ink)}
      {dot(4, -375, 5, dark)}
      {dot(27, -375, 5, dark)}
      {solid('M-10 -336C-34 -360 -54 -352 -54 -340C-44 -322 -26 -318 -10 -322Z', iron)}
      {solid(
        'M-16 -300C-20 -342 0 -356 26 -352C52 -346 96 -330 106 -312C110 -298 98 -292 84 -292C52 -290 34 -290 16 -282Z',
        iron,
        found && fill('M70 -345L120 -320V-280H74Z', '#FFE9B8'),
      )}
      {found ? (
        <>
          {eye(24, -326, 13)}
          {cheek(48, -308, 8)}
        </>
      ) : (
        dot(24, -326, 5.5, '#2E3655')
      )}
      {dot(94, -314, 3, found ? ink : '#2E3655')}
    </>
  );
};
