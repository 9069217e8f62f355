/** The fifteen: what each poses as, and what they play when the game is up. Each is drawn around the foot of the hiding place. */
import type { Hider } from 'Script/Game/Level/scene/hiders';
import {
  around,
  both,
  box,
  colours,
  dot,
  fill,
  inside,
  limb,
  type Person,
  put,
  shadow,
  shape,
  skins,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';
import { oval, times } from 'art/places/brush';
import { brass, chair, ebony, ivory, metronome, spruce, wall } from './hall';
import * as kit from './instruments';
import { fingers, legs, shoes, tin } from './instruments';

/**
 * The order of the spreads matters. The three fields in the middle overwrite what stranger
 * supplies, and own comes last, so a hider can bring one back: the banjo player passes beard
 * 'walrus' and keeps it, though beard was just cleared.
 */
const player = (word: string, age: Person['age'], own: Person): Person => ({
  ...stranger(word, { age }),
  stature: 'short',
  glasses: undefined,
  beard: undefined,
  ...own,
});
/**
 * Skin and hair share one colour unless a second is given, and lips and marks are switched off so
 * that no natural colour shows. Spread it first in a head's options; scale, eyes and mouth follow
 * it.
 */
const paintedIn = (colour: `#${string}`, hairColour: string = colour): Person => ({ skin: colour, hairColour, lips: 'none', marks: [] });
/**
 * Heights are negative upwards. The knob spans -132 to -76, so it covers the tip of the stick at
 * -90 and has to be drawn after it.
 */
const mallet = limb('M0 20V-90', spruce, 14) + shape(oval(0, -104, 28), ivory, 8);
/**
 * Shared by the gong player, the timpanist and the drummer, who spread it into out. One arm is
 * lifted 40 more than the other, so the two mallets are caught in mid-beat.
 */
const drumming: Person = {
  pose: { arms: [{ to: 'aside' }, { to: 'aside', y: -40 }], hands: ['fist', 'fist'] },
  holds: { left: mallet, right: mallet },
};
/**
 * Counterpart of drumming for instruments held across the body. The instrument arrives as a
 * finished drawing, already sized and turned by the caller, and goes over the arm while both fists
 * close around it.
 */
const playing = (instrument: string): Person => ({
  pose: {
    arms: [
      { to: 'belly', x: 24 },
      { to: 'chest', x: 70, y: 10 },
    ],
    hands: ['fist', 'fist'],
  },
  holds: { right: instrument, over: 'arm' },
});

/**
 * He stands at x 52, the gap left in the row of pipes; spot, head, shoes and out all use that same
 * x, so move them together.
 */
export const chorister: Hider = {
  at: [565, 640],
  who: player('chorister', 'man', { skull: 'long', hair: 'bald', skin: 'light', build: 'slim', nose: 'long' }),
  spot: [52, -120, 100, 230],
  // Pipe lengths shrink by 0.9 for each unit away from the middle: 390 at 0, about 343 at 52,
  // about 296 at 104 and about 250 at 156. The list leaves out 52, where the hidden singer gets a
  // pipe of the matching 343. Once he is found, a shorter pipe of 200, raised by 120, hangs there
  // instead.
  art: (head, found) => (
    <>
      {[-156, 156, -104, 104, -52, 0].map((x) => kit.pipe(x, 390 - Math.abs(x) * 0.9))}
      {!found && kit.pipe(52, 343, false)}
      {head(52, -136, { ...paintedIn(tin), scale: 0.3, eyes: 'closed', mouth: 'gasp' })}
      {!found && put(shape('M-15-7L15 7V-7L-15 7Z', ebony, 3), { x: 52, y: -86 }) + shoes(52, 4)}
      {found && put(kit.pipe(0, 200), { x: 52, y: -120 })}
    </>
  ),
  out: { x: 52, y: 4, pose: 'shrug', eyes: 'closed', mouth: 'gasp' },
};

/**
 * Her hair colour is also the ink of the notes, so the painted head and the real one agree.
 */
export const note: Hider = {
  at: [196, 640],
  who: player('crotchet', 'woman', { hair: 'bob', hairColour: '#2E2436', skin: 'light', skull: 'round' }),
  spot: [24, -84, 110, 250],
  // The legs come first so that the board covers their upper ends. The five stave lines run from
  // -226 to -106 in steps of 30. Her face is clipped to an oval on a dark ground, which leaves an
  // inky rim like the head of a note. After the find an oval in the wall's colour makes a hole in
  // the sheet.
  art: (head, found) => (
    <>
      {!found && legs(24, 38, 110, spruce)}
      {limb('M-130-70L-140 36M124-70L134 36', spruce, 12)}
      {solid(box(-164, -280, 316, 220, 10), spruce, '', 4)}
      {shape(box(-152, -268, 292, 196, 4), '#FFFDF4', 3)}
      {stroke(
        times(5, (i) => `M-146 ${i * 30 - 226}H134`),
        2.5,
        '#8B86A8',
      )}
      {stroke('M-128-92q16 10 14-14L-122-236q4-22 12-6q4 22-22 50q-18 34 12 40q24-2 16-26q-14-14-20 4', 5, '#2E2436')}
      {kit.minim(-68, -118) + kit.crotchet(-26, -226, false) + kit.minim(100, -226, false) + kit.crotchet(104, -100)}
      {found && shape(oval(24, -136, 28), wall, 3)}
      {!found && stroke('M53-136v-62', 6, '#2E2436')}
      {!found &&
        inside(
          oval(24, -134, 31, 28),
          fill(oval(24, -134, 32), '#2E2436'),
          head(24, -135, { scale: 0.27, skin: '#FFF6E8', lips: 'none', marks: [], eyes: 'closed' }),
        )}
    </>
  ),
  out: { x: 24, y: 44, ...playing(thing('violin', { size: 260, x: -50, turn: 20 })) },
};

/**
 * He is bald and round-skulled, which lets his head pass for a disc; out moves him left of the big
 * gong, so that it stays visible beside him.
 */
export const gongPlayer: Hider = {
  at: [986, 920],
  who: player('gong', 'man', { hair: 'bald', skull: 'round', build: 'big', skin: 'tan', nose: 'bulb' }),
  spot: [14, -110, 130, 230],
  // The head is handed to kit.gong as the face of the largest gong and shares its centre, 24,
  // -148. The two small gongs get no such drawing. The frame and gongs stay after the find, while
  // the legs go.
  art: (head, found) => (
    <>
      {shadow(124)}
      {!found && legs(14, -2, 100)}
      {both(limb('M112-4V-246M94-2h36', '#B8324E', 14))}
      {limb('M-126-256q10 10 30 10H96q20 0 30-10', '#B8324E', 16)}
      {kit.gong(-74, -110, 28) + kit.gong(-70, -192, 34)}
      {kit.gong(24, -148, 72, head(24, -148, { ...paintedIn(brass), scale: 0.46, line: 1, eyes: 'tight', brows: 'sad', mouth: 'wobble' }))}
    </>
  ),
  out: { x: -30, y: 8, ...drumming },
};

/**
 * Once out he holds a banjo himself, enlarged to 1.5 and turned by 64, which accounts for the one
 * that disappears from the rack.
 */
export const banjoPlayer: Hider = {
  at: [946, 462],
  who: player('banjo', 'grandpa', { hair: 'bald', skull: 'round', skin: 'fair', build: 'slim', beard: 'walrus' }),
  spot: [-4, 30, 104, 220],
  // Three banjos hang at x -104, -4 and 100. The outer two get the ordinary skin, the middle one
  // gets his head in its place. Suit and shoes are drawn before that banjo so it overlaps his
  // collar. Both hang on one condition, because + binds tighter than &&.
  art: (head, found) => (
    <>
      {limb('M-150-150H150', ivory, 14)}
      {limb('M-150 158H150M-120 160l14 24M120 160l-14 24', ivory, 12)}
      {thing('flute', { x: -100, y: 122, size: 76 }) + thing('drum', { x: 100, y: 122, size: 72 })}
      {put(kit.banjo(kit.banjoSkin), { x: -104, y: -8 }) + put(kit.banjo(kit.banjoSkin), { x: 100, y: -8 })}
      {/* His suit is the colour of the wall. */}
      {!found &&
        stroke('M-26 36Q-42 44-42 100h12V146h22V106h8v40h22V100h12Q34 44 18 36M-30 62v38M22 62v38', 3, '#6F78CF') +
          shoes(-4, 152, '#7F88D8')}
      {!found && put(kit.banjo(head(0, 2, { ...paintedIn(ivory, '#D9D6E4'), scale: 0.35 })), { x: -4, y: -8 })}
    </>
  ),
  out: { x: -4, y: 152, ...playing(put(kit.banjo(kit.banjoSkin), { x: -100, y: 44, turn: 64, scale: 1.5 })) },
};

/**
 * The middle kettle is in art while he hides and in before once he is out. Both calls use 0 and
 * 56, so the drum stays put while he rises behind it.
 */
export const timpanist: Hider = {
  at: [400, 926],
  who: player('timpani', 'man', { hair: 'horseshoe', skull: 'broad', build: 'big', skin: 'light' }),
  spot: [0, -100, 130, 130],
  // The clip ends at y -94, just below the head's centre at -108, so the crown bulges out of the
  // kettle like a drumskin and the chin is cut away. Hair is forced to bald here because his own
  // horseshoe would give him away. The fingers come last, to lie over the rim.
  art: (head, found) => (
    <>
      {kit.kettle(-96, 46, kit.kettleSkin(46))}
      {kit.kettle(92, 42, kit.kettleSkin(42))}
      {!found &&
        kit.kettle(0, 56, inside('M-70-190H70V-94H-70Z', head(0, -108, { skin: ivory, hair: 'bald', scale: 0.52, line: 1.3, eyes: 'up' })))}
      {!found && fingers(-46, -96, skins.light) + fingers(46, -96, skins.light)}
    </>
  ),
  out: { y: -26, ...drumming },
  before: kit.kettle(0, 56, ''),
};

/**
 * One tone for the silhouette and the teacup, so that they read as a single shadow.
 */
const shade = '#B9A58F';
/**
 * Nothing of her own face or hair is drawn while she hides, so her looks in who matter first when
 * she comes out.
 */
export const drummer: Hider = {
  at: [776, 920],
  who: player('bass drum', 'woman', { hair: 'ponytail', skin: 'brown' }),
  spot: [0, -100, 160, 170],
  // The head function is ignored. Ten ticks run around the rim from radius 72 to 84, between the
  // skin of 69 and the edge of the shell. The drawing on the skin is swapped, not added to:
  // silhouette while hidden, a jagged tear once found.
  art: (_, found) => (
    <>
      {shadow(84)}
      {limb('M-50-40L-66-2M50-40L66-2', tin, 10)}
      {solid(oval(0, -100, 84), '#3FA9A0', '', 4)}
      {put(around(10, stroke('M0-72v-12', 6, tin)), { y: -100 })}
      {shape(oval(0, -100, 69), ivory, 4)}
      {/* Her shadow falls on the skin, with a cup of tea. */}
      {found
        ? shape('M0-160l14 30l34-14l-14 32l28 16l-32 10l10 34l-32-18l-18 26l-8-32l-36 4l22-26l-24-26l36 0Z', '#54384A', 4)
        : fill(`${oval(-12, -132, 21)}M-30-142q-26 0-22 32q14-4 22-20ZM6-136l10 7l-10 4ZM22-122h22v8q0 10-11 10t-11-10Z`, shade) +
          stroke('M-18-102Q-34-60-10-54L22-82L36-56h10', 19, shade) +
          stroke('M-12-98L8-92L26-106', 9, shade) +
          stroke('M30-130q-5-6 0-12M38-130q-5-6 0-12', 2.5, shade)}
    </>
  ),
  out: { y: 6, ...drumming },
};

/**
 * Used for her real hair and for the painted hair, so it does not change colour when she steps
 * out.
 */
const gold = '#FFD978';
/**
 * She comes out at x -52, close to the pillar she posed as, whose head is at -62.
 */
export const harpist: Hider = {
  at: [130, 1214],
  who: player('harp', 'woman', { hair: 'long', hairColour: gold, skin: 'fair', skull: 'heart', build: 'slim' }),
  spot: [-40, -140, 130, 250],
  // String i starts at x 15i - 36, takes its top from the table and ends at -30 - 19i. String 2
  // runs from -214 to -68 at x -6. Hidden, the path waves on its way down; found, a plain V pulls
  // it straight. The table needs one entry per string. The pillar is likewise a brass body first
  // and a plain rod afterwards.
  art: (head, found) => (
    <>
      {shadow(86)}
      {stroke(
        times(
          8,
          (i) =>
            `M${i * 15 - 36} ${[-226, -222, -214, -204, -196, -192, -194, -200][i]}${found ? 'V' : `q8 30 0 50T${i * 15 - 36} `}${-30 - i * 19}`,
        ),
        4,
        '#C98A2E',
      )}
      {solid('M-50-14L82-204l16 14L-6-6Z', spruce, '', 5)}
      {limb('M-58-226C-10-250 20-170 86-202', brass, 20)}
      {found
        ? limb('M-62-14V-228', brass, 20)
        : solid(
            'M-84-176Q-62-190-40-176L-50-120L-38-14H-86L-74-120Z',
            brass,
            stroke('M-68-110l-4 90M-56-110l4 90M-76-122h28', 3, '#C98A2E'),
            4,
          )}
      {!found && limb('M-82-170L-92-140L-60-148', brass, 13)}
      {head(-62, -212, { ...paintedIn(brass, gold), scale: 0.3, eyes: 'wink', mouth: 'smirk' })}
      {solid(box(-92, -20, 108, 20, 6), brass, '', 4)}
    </>
  ),
  out: { x: -52, y: 4, pose: 'give' },
};

/**
 * The bass in before belongs to the time after the find: it stands in front of him at x 62,
 * smaller than the one he posed as.
 */
export const bassist: Hider = {
  at: [380, 1206],
  who: player('bass', 'man', { hair: 'quiff', hairColour: '#7A4A34', skin: 'olive', skull: 'gaunt', build: 'plump' }),
  spot: [10, -130, 130, 240],
  // kit.doubleBass takes the top of the neck as its argument. The real bass gets the scroll; his
  // gets an empty string, and his head takes that place. The four short strokes sit 36 either side
  // of his x of 14 and pass for tuning pegs.
  art: (head, found) => (
    <>
      {shadow(124, -30)}
      {put(stroke('M0-20V0', 6) + kit.doubleBass(kit.scroll), { x: -92, y: -10, scale: 0.86, turn: -5 })}
      {!found && legs(14, 0, 40, '#A85F34')}
      {!found && put(both(limb('M44-186L70-150L50-124', spruce, 17)) + kit.doubleBass(''), { x: 14, y: -14, scale: 0.8 })}
      {head(14, -232, { ...paintedIn(spruce, '#A85F34'), scale: 0.27, mouth: 'kiss', eyes: 'up' })}
      {!found && stroke('M-22-240h8M-22-224h8M42-240h8M42-224h8', 7)}
    </>
  ),
  out: { x: 4, y: 0, pose: 'give' },
  before: put(stroke('M0-20V0', 6) + kit.doubleBass(kit.scroll), { x: 62, y: 2, scale: 0.66, turn: -4 }),
};

/**
 * The tuba in before is mirrored and scaled down to 0.58, so he holds it in front of him instead
 * of being inside it.
 */
export const tubist: Hider = {
  at: [800, 1216],
  who: player('tuba', 'grandma', { hair: 'perm', skull: 'chubby', skin: 'light', build: 'plump' }),
  spot: [-4, -130, 140, 250],
  // The pieces are joined with +, so the found case must give an empty string; false would be
  // written out as text. The head is clipped to the bell's oval, and the whole tuba is scaled by
  // 0.9 afterwards, which moves the face from y -222 to about -200.
  art: (head, found) =>
    shadow(64) +
    (found
      ? ''
      : legs(2, 0, 44, '#C9A0DC') +
        put(kit.tuba(inside(oval(-8, -224, 46, 35), head(-8, -222, { ...paintedIn('#F0BC52', '#C98A2E'), scale: 0.38 }))), { scale: 0.9 })),
  out: { x: -22, pose: 'give', mouth: 'kiss', tint: 'red' },
  before: put(kit.tuba(''), { x: 44, y: -20, scale: 0.58, flip: true, turn: 12 }),
};

/**
 * The hands in before are drawn after the accordion so that they grip it from the front. They use
 * skins.fair and have to follow who.skin if that changes.
 */
export const accordionist: Hider = {
  at: [1016, 1212],
  who: player('accordion', 'man', { hair: 'crew', skull: 'brick', skin: 'fair', hairColour: '#C2564F' }),
  spot: [0, -116, 200, 130],
  // He lies across two chairs 88 apart, so the head is turned by -90 and sits at the left end. The
  // accordion is drawn after the head and covers his middle.
  art: (head, found) => (
    <>
      {put(chair(0, 0), { x: -44 }) + put(chair(0, 0), { x: 44 })}
      {!found && limb('M50-128h40v-12M50-100h46v-12', '#FFFFFF', 16)}
      {!found && put(head(0, 0, { skin: '#F2848B', scale: 0.31, eyes: 'tight', mouth: 'grit' }), { x: -76, y: -114, turn: -90 })}
      {!found && put(kit.accordion(colours.red), { x: 6, y: -112, scale: 0.88 })}
    </>
  ),
  out: { y: 6, pose: 'hips' },
  before: put(kit.accordion(colours.red), { y: -86, scale: 0.62, turn: -6 }) + fingers(-46, -82, skins.fair) + fingers(46, -90, skins.fair),
};

/**
 * Shared by the lid, the legs and the key shelf, which separates them from the darker case.
 */
const lacquer = '#CF6C84';
/**
 * Draws count white keys, 17 wide, starting at x, with black keys on the gaps between them. Gaps 2
 * and 6 of every seven stay empty, which gives the usual groups of two and three. For 16 keys
 * there are 15 gaps; 2, 6, 9 and 13 are skipped, leaving 11 black keys.
 */
const keys = (x: number, count: number) =>
  shape(box(x, -126, count * 17, 30, 3), '#FFFFFF', 4) +
  stroke(
    times(count - 1, (i) => `M${x + 17 + i * 17} -126v30`),
    2,
  ) +
  stroke(
    times(count - 1, (i) => ([2, 6].includes(i % 7) ? '' : `M${x + 17 + i * 17} -124v12`)),
    8,
  );
/**
 * As with the drummer, art shows no head, so the face of the instrument is built from its own
 * parts.
 */
export const pianist: Hider = {
  at: [190, 1566],
  who: player('piano', 'man', { hair: 'curtains', hairColour: '#D9822E', skin: 'light', skull: 'broad' }),
  spot: [0, -160, 190, 150],
  // The outer medallions at -96 and 96 stay; the pair at -22 and 22 exists while he hides. Their
  // pupils sit 7 to the right of each centre, so the piano glances sideways. Sixteen keys of 17
  // from -136 end at 136, inside the shelf. The smile comes after the keys because it lies over
  // them.
  art: (_, found) => (
    <>
      {shadow(160)}
      {solid(box(-140, -236, 280, 226, 8), '#B8506E', stroke(box(-120, -76, 240, 54, 6) + box(-126, -222, 252, 68, 10), 3, brass), 6)}
      {solid(box(-148, -250, 296, 18, 6), lacquer, '', 3)}
      {both(limb('M136-90V-6', lacquer, 16))}
      {times(3, (i) => shape(oval(i * 22 - 22, -10, 7, 9), brass, 3))}
      {solid(box(-150, -134, 300, 46, 6), lacquer, '', 3)}
      {keys(-136, 16)}
      {/* Two of the medallions have pupils, and the keys smile. */}
      {[-96, 96, ...(found ? [] : [-22, 22])].map((x) => shape(oval(x, -190, 19, 22), ivory, 3))}
      {both(put(around(6, stroke('M0-4v-8', 3, '#C98A2E')), { x: 96, y: -190 }))}
      {!found && dot(-15, -187, 8) + dot(29, -187, 8)}
      {!found &&
        shape('M-68-142Q0-116 68-142Q62-90 0-90T-68-142Z', '#FFFFFF', 4) +
          stroke('M-51-134v28M-34-131v36M-17-129v38M0-128v38M17-129v38M34-131v36M51-134v28', 2)}
      {metronome(-104, -250)}
      {thing('books', { x: 92, y: -274, size: 62 })}
    </>
  ),
  out: { y: 14, pose: 'cheer' },
};

/**
 * The covered hiders here are the ones the scene lays something over: a door, the top of a cake or
 * a closed bag. His cabinet is drawn without its door, which is a node of the scene.
 */
export const inCabinet: Hider = {
  at: [126, 930],
  who: player('triangle', 'man', { hair: 'twists', hairColour: ebony, skin: 'dark', skull: 'oval', build: 'strong' }),
  spot: [-10, -110, 150, 190],
  covered: true,
  // Carcass, interior, case, head, then knees, shoes and hands: the order folds him up, with his
  // hands over his knees. Everything after the interior goes when he is found, leaving an empty
  // cabinet.
  art: (head, found) => (
    <>
      {shadow(108)}
      {both(limb('M80-20V-2', '#2F7F86', 16))}
      {solid(box(-100, -220, 200, 206, 8), '#3FA9A0', '', 5) + solid(box(-108, -230, 216, 18, 5), '#2F7F86', '', 3)}
      {shape(box(-86, -204, 172, 174, 3), '#BFE8DC', 4)}
      {!found && solid(box(-74, -126, 112, 94, 30), ebony, '', 4)}
      {!found && put(head(0, 0, { eyes: 'side', mouth: 'smile' }), { x: -24, y: -152, turn: 20 })}
      {!found &&
        limb('M-50-46V-96M6-46V-96', '#55507A', 34) +
          shoes(-22, -31, colours.red) +
          fingers(-34, -88, skins.dark) +
          fingers(-10, -88, skins.dark)}
    </>
  ),
  out: {
    x: -4,
    y: 6,
    flip: true,
    pose: { arms: [{ to: 'chest' }, { to: 'aside' }], hands: ['fist', 'fist'] },
    holds: stroke('M0 0V40', 6) + limb('M-8 52L-44 120H44L4 42', tin, 18),
  },
};

/**
 * The scallops of the cloth add up to 212, exactly the way back from 106 to -106, so the outline
 * closes with a straight left side.
 */
const trolley =
  both(limb('M84-64V-14', tin, 10) + shape(oval(84, -11, 11), ebony, 4)) +
  solid('M-106-76H106V-44q-17 14-35 0q-18 14-36 0q-17 14-35 0q-18 14-36 0q-17 14-35 0q-18 14-35 0Z', '#FFFFFF', '', 4);
/**
 * Shared by art and before, so the cake's base looks the same whether she is behind it or has
 * risen out of it.
 */
const lowestTier = shadow(110) + trolley + kit.tier(-76, 88);
/**
 * Her out position is 74 higher, which lets her burst out of the cake while lowestTier hides her
 * lower half.
 */
export const soprano: Hider = {
  at: [826, 1560],
  who: player('soprano', 'woman', { hair: 'chignon', hairColour: '#B5482E', skin: 'light', skull: 'round', build: 'plump' }),
  spot: [0, -170, 150, 150],
  covered: true,
  // The head comes before the tier, so its lower part vanishes behind the cake, and the fingers
  // come last to hook over the edge. The found case is an empty string because the parts are
  // concatenated.
  art: (head, found) =>
    head(0, -166, { eyes: 'wide', mouth: 'chew', scale: 0.34 }) +
    lowestTier +
    (found ? '' : fingers(-44, -134, skins.light) + fingers(44, -134, skins.light)),
  out: { y: -74, pose: 'cheer', eyes: 'closed', mouth: 'gasp' },
  before: lowestTier,
};

/**
 * Exported because the scene draws the shut bag with the same outline; the cover then fits the
 * open bag to the edge.
 */
export const bagShape = 'M-20-290H20L26-214C62-208 62-160 54-138C84-100 84-4 40-4H-40C-84-4-84-100-54-138C-62-160-62-208-26-214Z';
/**
 * The saxophone appears with him in out; while he sleeps the bag shows a blanket and a teddy.
 */
export const inBag: Hider = {
  at: [1036, 1566],
  who: player('sleeper', 'man', { hair: 'messy', skin: 'tan', build: 'slim', skull: 'oval' }),
  spot: [0, -130, 140, 230],
  covered: true,
  // The dark lining is drawn inside the red outline and turns the bag into an open one. The
  // blanket, its stripes and the teddy share one condition, and the head is drawn last, above the
  // blanket's upper edge.
  art: (head, found) => (
    <>
      {shadow(78)}
      {solid(bagShape, '#D8434F', '', 6)}
      {shape('M0-226C52-220 44-160 40-136C66-90 56-20 0-18C-56-20-66-90-40-136C-44-160-52-220 0-226Z', '#6B2A44', 4)}
      {!found &&
        shape(box(-34, -146, 68, 120, 26), '#8FD0F0', 4) +
          stroke('M-18-138V-32M0-140V-30M18-138V-32', 5, '#FFFFFF') +
          thing('teddy', { x: 6, y: -92, size: 66, turn: 14 })}
      {head(0, -174, { eyes: 'closed', mouth: 'snore', scale: 0.32 })}
    </>
  ),
  out: { y: 2, ...playing(thing('saxophone', { size: 240, x: -30, y: 10 })) },
};

/**
 * The spot is wider than it is high, 180 by 110, because he crouches on all fours with his head
 * out at the side.
 */
export const stool: Hider = {
  at: [446, 1590],
  who: player('stool', 'man', { hair: 'slick', hairColour: ebony, skin: 'fair', skull: 'oval', build: 'slim' }),
  spot: [6, -56, 180, 110],
  // His back and limbs replace the seat and legs of a stool, so nothing but the cushion and the
  // shadow is left once he is gone. The cushion is drawn last, at -86 on his back or dropped to
  // -14 near the floor. One foot is bare and the other wears a red shoe.
  art: (head, found) => (
    <>
      {shadow(84)}
      {!found &&
        limb('M-28-56V-12h-30M26-56V-10', '#55507A', 16) +
          limb('M-44-56V-8h-30M42-56V-6', ebony, 18) +
          shape(box(-54, -78, 108, 38, 16), ebony, 5)}
      {!found && shape(oval(48, -5, 13, 7), skins.fair, 3) + shape('M-88 0v-22q14-4 16 22Z', colours.red, 3)}
      {head(72, -56, { scale: 0.28, eyes: 'tired', extra: 'sweat' })}
      {put(kit.cushion, found ? { y: -14 } : { y: -86 })}
    </>
  ),
  out: {
    y: -20,
    pose: {
      arms: [
        { to: 'aside', y: -30 },
        { to: 'aside', y: -30 },
      ],
      hands: ['fist', 'fist'],
    },
    holds: { left: put(kit.cymbal(0, 0), { scale: 2, turn: -80 }), right: put(kit.cymbal(0, 0), { scale: 2, turn: 80 }), over: 'hand' },
  },
};

// biome-ignore format: in the order of the spots
export const players = [chorister, note, gongPlayer, banjoPlayer, timpanist, drummer, harpist, bassist, tubist, accordionist, pianist, inCabinet, soprano, inBag, stool];
