/** Who has the week off, and where they keep out of the station master's way. Each is drawn around the middle of the face. */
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
  person,
  puff,
  put,
  shadow,
  shape,
  skins,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';
import { discs, times } from 'art/places/brush';
import { commuter } from './commuters';
import {
  balloon,
  bare,
  bonnet,
  bunch,
  carved,
  clock,
  dial,
  fingers,
  inPrint,
  legs,
  melon,
  portrait,
  reader,
  rug,
  seeds,
  slice,
  sour,
  statue,
  sunflower,
} from './hiding-places';
import { brass, iron, pane, pigeon, suitcase } from './station';

/**
 * One hiding place. `art` draws everything relative to the face, neighbours and floor shadow
 * included, so moving `at` moves the whole scene around it.
 */
export interface Grinner {
  /**
   * The middle of the face in the scene. Some drawings also count on this very spot, such as the
   * cleaner's rope and the window with the blind.
   */
  at: readonly [x: number, y: number];
  /**
   * The person before hiding. `hiding` lays `bare` over it, then the grin, then `disguise`, so a
   * beard or glasses set here don't show in the hiding place.
   */
  who: Person;
  /** The head is turned by so many degrees to the left. */
  turned?: number;
  /** Where more than the face can be tapped: so far to the right. */
  reach?: number;
  /** What they look like while they hide. */
  disguise?: Person;
  /** The hiding place, with this head in it. */
  art: (head: string, found: boolean) => string;
}

/** The hiding place with its grinner, or what is left of it when they have come out. */
export const hiding = ({ who, disguise, art }: Grinner, found: boolean) =>
  art(found ? '' : person({ ...who, ...bare, eyes: 'half', brows: 'raised', mouth: 'evil', ...disguise }), found);

/**
 * One for each of the four buttons on the vending machine, which looks them up by index.
 */
const buttons = [colours.pink, colours.yellow, '#FFFFFF', colours.red];
/** What was sour beside them can't believe it. */
const gasps = (found: boolean, own: Person = {}): Person => (found ? { ...own, eyes: 'side', brows: 'raised', mouth: 'gasp' } : own);

/**
 * `own` is spread last, so the traits a hiding place depends on, such as a bald or round head,
 * beat whatever `stranger` comes up with for the word.
 */
const somebody = (word: string, age: Person['age'], own: Person = {}): Person => ({ ...stranger(word, { age }), ...own });

/**
 * Here the neighbours belong to the same drawing as the grinner, so they can react to `found`: the
 * portraits and the other statue gasp.
 */
export const onTheWall: Grinner[] = [
  {
    // The third of the founders has legs.
    at: [400, 436],
    who: somebody('founder', 'grandpa', { skin: 'fair', hair: 'wild' }),
    // Frames hang 145 apart, which puts them at 110, 255 and 400 in the scene. The legs come
    // before the frame, whose lower edge hides their tops, and the fingers come after it, so that
    // they grip it from outside.
    art: (head, found) => (
      <>
        {put(portrait(sour(20, gasps(found, { beard: 'walrus' })), '#4F4763'), { x: -290 })}
        {put(portrait(sour(22, gasps(found)), '#7A4A5A'), { x: -145 })}
        {legs(70, 90, '#4F6480')}
        {portrait(head, '#4F6480')}
        {fingers(56, 20)}
      </>
    ),
  },
  {
    at: [962, 462],
    who: somebody('statue', 'woman', { hair: 'chignon' }),
    disguise: carved,
    // `carved` goes through `gasps`, so the neighbour stays stone while it gasps. The pigeon sits
    // on the head at -42; with the head gone it moves up and aside to 40, -66.
    art: (head, found) =>
      put(statue(sour(24, gasps(found, carved))), { x: -424 }) + statue(head) + pigeon(found ? 40 : 0, found ? -66 : -42),
  },
  {
    // He has been ten to two all morning.
    at: [1206, 400],
    who: somebody('clock', 'man', { skin: 'light', hair: 'bald', skull: 'round' }),
    disguise: { skin: '#FFF0DC', scale: 0.33 },
    // The dials are 104 across and their centres about 117 apart, so they don't touch. The hands
    // are drawn over the head and stay when it is gone, which leaves an ordinary clock. The
    // disguise takes the dial's own `#FFF0DC` as skin, and a smaller scale to fit inside the rim.
    art: (head) =>
      clock(-114, 0, 'M-18 12L0 0V-30') +
      clock(-58, 102, 'M18-12L0 0L-26-14') +
      clock(58, 102, 'M0 22V0L28-10') +
      dial(head + stroke('M-30-8L0 9L34-16', 5) + dot(0, 9, 6, colours.red)),
  },
  {
    // Upside down it passes for a scowl.
    at: [1404, 492],
    turned: 180,
    who: somebody('cleaner', 'man', { skin: 'tan', hair: 'spiky', skull: 'round' }),
    // The rope starts at -492, which cancels the 492 in `at` and reaches the top of the scene;
    // change one and the other must follow. The head is turned here by the same 180 that `turned`
    // declares. The hands repeat the `tan` of the face.
    art: (head) => (
      <>
        {limb('M0-492V-170', '#E2B878', 9)}
        {both(limb('M11-90L24-136L4-176', '#4C7FC8', 21) + shape('M0-176q0-16 26-14l-6 18Z', '#4F4763', 4))}
        {both(limb('M22-48L52-34L58-2', '#F4E3C8', 17) + dot(58, 4, 11) + dot(58, 4, 7.5, skins.tan))}
        {solid(box(-27, -102, 54, 70, 14), '#4C7FC8', stroke('M-28-88H28', 7, brass), 5)}
        {thing('sponge', { x: 62, y: 22, size: 38 })}
        {put(head, { turn: 180 })}
      </>
    ),
  },
];

/**
 * Two of these need room left by the commuters: the perm sits in the gap of `flock`, and the blind
 * hangs in the window that `passengers` skips.
 */
export const onTheTrain: Grinner[] = [
  {
    at: [1000, 664],
    turned: 90,
    who: somebody('rug', 'teenboy', { hair: 'crew' }),
    disguise: { scale: 0.33 },
    // The blue rug shows a spiral at its end, and the head takes the place of that spiral on the
    // red one. `turned: 90` means to the left, hence -90 here. The feet start at 190, under the
    // rug's far end at 196, so they seem to come out of it.
    art: (head) => (
      <>
        {put(
          rug('#4F8FB8') + shape(discs([[24, 1, 27]]), '#8FC0DE', 5) + stroke('M24 1a5 5 0 0 1 9 3a11 11 0 0 1-21-3a16 16 0 0 1 28-10', 3),
          { x: -260, y: 2 },
        )}
        {limb('M190-6h24v-14M190 14h36v-14', '#FFFFFF', 15)}
        {put(rug('#C2564F'), { y: 2 })}
        {put(head, { turn: -90 })}
      </>
    ),
  },
  {
    at: [268, 822],
    who: somebody('perm', 'grandma', { skin: 'light', hair: 'perm', hairColour: '#FFF6E6', lips: 'none' }),
    // Fleece and ears are drawn first and remain when the head is gone. The clip cuts the fleece
    // off flat at 77, and her hair has the same `#FFF6E6`, so the two run together.
    art: (head) =>
      inside('M-60-70H60V77H-60Z', shape(puff(0, 70, 44, 40, 10), '#FFF6E6', 5)) +
      both(shape('M34-14Q60-28 66-6Q50 6 34-2Z', '#E8B9A8', 4)) +
      head,
  },
  {
    // He forgot the lower half.
    at: [890, 826],
    who: somebody('blind', 'man', { skin: 'fair', skull: 'broad' }),
    // The blind has to be drawn over the head but under the window frame, so the parts are built
    // first and stacked at the end.
    art: (head, found) => {
      // The lower edge of the blind. At 3 it ends just below the middle of the face and leaves the
      // rest to be seen; at -56 it is rolled up.
      const hem = found ? -56 : 3;
      // The slat lines are counted up from the hem: -6, -29 and -52 while he hides. Rolled up they
      // come to -65, -88 and -111, and the last two are cut away by the clip, which begins at -74.
      const blind =
        shape(`M-72-80H72V${hem}H-72Z`, '#E2B878', 4) + stroke(`M-70 ${hem - 9}H70M-70 ${hem - 32}H70M-70 ${hem - 55}H70`, 3, '#B98A4A');
      // `pane` works in scene coordinates, so -826 cancels the y of `at`, and 890 - 70 gives 820,
      // the window left out by `passengers`. These numbers only fit together.
      const glass = put(stroke(pane(-70), 6), { y: -826 });
      // Coat, head, blind, in that order, all clipped to the window; the frame goes on last,
      // unclipped, and covers the cut edge.
      return inside(box(-70, -74, 140, 124, 18), shape('M-50 60Q-46 32 0 32T50 60Z', '#66709A', 4), head, blind) + glass;
    },
  },
];

/**
 * The last number of each `shadow` is how far the floor lies below the face: 160 under a face at
 * 1002 makes 1162. Raise a face and that number must grow, or its hiding place floats.
 */
export const onThePlatform: Grinner[] = [
  {
    at: [1206, 822],
    who: somebody('balloon', 'boy', { skin: 'light', hair: 'tuft', skull: 'round' }),
    // The strings come first, so they pass behind everything, and run from 46 below each balloon
    // to one point at 26, 246. The last two balloons follow the boy, to cover his body. The seller
    // is called with `glad` false even when the boy is found; his gasp comes in through `own`.
    art: (head, found) => (
      <>
        {stroke(bunch.map(([x, y]) => `M${x} ${y + 46}L26 246`).join(''), 2)}
        {bunch.map(([x, y, colour]) => balloon(x, y, colour, found))}
        {legs(70, 40, colours.blue)}
        {solid(box(-20, 28, 40, 52, 12), colours.mint, '', 4)}
        {head}
        {balloon(-34, 78, '#C9B4F0', found)}
        {balloon(36, 84, '#FF9FB8', found)}
        {shadow(44, -74, 350)}
        {person(
          commuter(25, false, { x: -76, y: 350, scale: 0.43, pose: 'give', ...(found && { eyes: 'up', brows: 'raised', mouth: 'gasp' }) }),
        )}
      </>
    ),
  },
  {
    // From behind he looks like anybody else.
    at: [88, 1002],
    reach: 96,
    who: somebody('mirror', 'man', { skin: 'fair', hair: 'quiff', hairColour: '#7A4A34' }),
    // The man in front and the one in the glass must look like one person: skin, hair and the
    // `#66709A` suit are repeated by hand, so change them together. `reach` stretches the tap area
    // to the man himself, at x 98. The clip is one unit smaller than the glass all round, which
    // keeps the outline whole.
    art: (head) => (
      <>
        {shadow(110, 50, 160)}
        {limb('M-34 110l-10 46M34 110l10 46', brass, 12)}
        {solid(box(-58, -72, 116, 200, 50), brass, '', 4)}
        {shape(box(-48, -62, 96, 180, 42), '#CDEBF5', 4)}
        {inside(
          box(-47, -61, 94, 178, 42),
          shape('M-36 130V62Q-34 34 0 34T36 62V130Z', '#66709A', 4),
          stroke('M0 46V92', 8, colours.red),
          head,
          fill('M-50 0L10-64H34L-50 30ZM-50 110L50 0V24L-40 124Z', '#FFFFFF', 0.4),
        )}
        {person({
          age: 'man',
          stature: 'short',
          skin: 'fair',
          hair: 'quiff',
          hairColour: '#7A4A34',
          view: 'back',
          top: { kind: 'suit', colour: '#66709A' },
          pose: 'hips',
          scale: 0.47,
          x: 98,
          y: 176,
        })}
      </>
    ),
  },
  {
    at: [562, 1024],
    who: somebody('melon', 'man', { hair: 'bald', skull: 'round' }),
    disguise: { skin: '#A9D88A' },
    // His cap is the upper half of a melon, clipped at -2. Lowered by 16 its rim lies at -18, just
    // above the middle of the face; once he is found it flies up to -72 and tilts. The crate's
    // front comes after the melons and legs, and hides where they end.
    art: (head, found) => (
      <>
        {shadow(112, -14, 150)}
        {melon(-36, -56)}
        {melon(-72, 2)}
        {head}
        {put(inside('M-40-44H40V-2H-40Z', melon(0, 0)) + stroke('M-35-2H35', 5), { y: found ? -72 : -16, turn: found ? 14 : 0 })}
        {melon(62, 10)}
        {legs(110, 28, '#454566')}
        {limb('M-100 90v54M76 90v54', '#96623A', 14)}
        {solid(box(-116, 38, 208, 76, 8), '#DDA86C', stroke('M-116 64H92M-116 88H92', 3, '#A8743F'), 6)}
        {slice(-62, 94)}
        {slice(36, 94)}
      </>
    ),
  },
  {
    at: [992, 1040],
    who: somebody('sunflower', 'woman', { skin: 'tan', hair: 'pixie', hairColour: '#FFC83D', marks: ['freckles'], skull: 'round' }),
    disguise: { scale: 0.33 },
    // The head goes in as the heart of the front flower, where the others have seeds, so only a
    // ring of petals is left when she is gone. The tub comes last: stems end at 130 and its rim is
    // at 112.
    art: (head) => (
      <>
        {shadow(80, -10, 196)}
        {sunflower(-48, -78, seeds)}
        {sunflower(56, -70, seeds)}
        {sunflower(-74, 34, seeds)}
        {sunflower(0, 0, head)}
        {both(shape('M6 104Q14 60 60 66Q52 106 6 104Z', '#5CC46B', 4))}
        {solid('M-66 112H50L38 194H-54Z', '#8FB4C8', stroke('M-66 130H50M-60 176H44', 4, '#5F84A0'))}
      </>
    ),
  },
  {
    at: [1406, 1030],
    who: somebody('machine', 'teengirl', { hair: 'puffs' }),
    disguise: { scale: 0.33 },
    // Goods stand three to a shelf, at -34, -1 and 32, and the head has the middle shelf to
    // itself. Shelf edges and the glare are drawn after the head, which puts it behind the glass.
    // Her shoes show in the tray at the bottom.
    art: (head) => (
      <>
        {shadow(84, 12, 156)}
        {solid(box(-66, -122, 152, 276, 12), '#4C9BE8')}
        {shape(box(-54, -106, 106, 196, 6), '#E4F3FA', 4)}
        {times(3, (i) => thing((['cola', 'juice', 'can'] as const)[i], { x: i * 33 - 34, y: -74, size: 34 }))}
        {head}
        {times(3, (i) => thing((['doughnut', 'milk', 'apple'] as const)[i], { x: i * 33 - 34, y: 68, size: 32 }))}
        {stroke('M-52-52H50M-52 42H50', 5, '#7F8FB8')}
        {fill('M-52-10L20-104H44L-52 24Z', '#FFFFFF', 0.4)}
        {times(4, (i) => dot(68, i * 20 - 70, 6, buttons[i]))}
        {shape(box(-46, 106, 90, 32, 6), '#2E2A48', 4)}
        {both(shape('M4 134q0-18 14-16t14 16Z', colours.red, 3))}
      </>
    ),
  },
];

/**
 * The paper and the pram take no notice of `found`, since an empty head is change enough; the bin
 * and the trunk also throw their lids up.
 */
export const inFront: Grinner[] = [
  {
    // One paper has a hole for its photograph.
    at: [224, 1266],
    who: somebody('reader', 'man', { skin: 'light', hair: 'side' }),
    disguise: { y: 4, skin: '#F2DCD0', hairColour: '#77738A' },
    // The middle reader is drawn last, because the papers with their hands are about 144 wide but
    // sit 140 apart, so they overlap a little. The head goes in where the others have a
    // photograph, and its hair has the same grey as `inPrint`.
    art: (head) => (
      <>
        {shadow(206, 0, 178)}
        {limb('M-180 40V172M180 40V172', iron, 14)}
        {limb('M-198 52H198M-198 84H198M-202 122H202', '#C98450', 24)}
        {reader(-140, '#8A7F96', sour(26, inPrint), skins.brown)}
        {reader(140, '#5F7F82', sour(28, inPrint), skins.fair)}
        {reader(0, '#4F6480', head, skins.light)}
      </>
    ),
  },
  {
    // The twins are seventy years apart.
    at: [684, 1312],
    who: somebody('pram', 'grandpa', { skin: 'fair', hair: 'tuft', skull: 'chubby' }),
    disguise: { scale: 0.33 },
    // The baby brings a bonnet of its own and the grandfather gets the same one behind his head.
    // The body of the pram follows and hides everything below 38. Three full-length strokes make
    // the six spokes of a wheel.
    art: (head) => (
      <>
        {shadow(96, -34, 138)}
        {limb('M-112 50L-134 4H-148M-84 112L-20 80M14 112L-50 80', '#8B93B5', 10)}
        {put(bonnet + person({ age: 'baby', face: 'sobbing', extra: 'tears', crop: 'head', scale: 0.36, skin: 'brown' }), {
          x: -74,
          y: 8,
          scale: 0.9,
        })}
        {bonnet + head}
        {solid('M-118 38H52Q52 100 0 100H-66Q-118 100-118 38Z', '#9C8AD8', stroke('M-118 52H52', 6, '#FFFFFF'))}
        {[-84, 16].map((x) => put(shape(discs([[0, 0, 21]]), '#FFF3DC', 6) + around(3, stroke('M0-20V20', 2)), { x, y: 114 }))}
      </>
    ),
  },
  {
    at: [902, 1290],
    who: somebody('bin', 'grandma', { skin: 'light', hair: 'bob' }),
    // The head stands behind the bin and under the lid. Hidden, the lid's edge is at -14 and the
    // bin starts at 36, so a slot of about 50 shows the face; found, the lid jumps to -76.
    art: (head, found) => (
      <>
        {shadow(64, 0, 154)}
        {head}
        {solid('M-54 36H54L46 152H-46Z', '#7FA39C', stroke('M-26 60v76M0 60v76M26 60v76', 4, '#52776F'))}
        {limb('M-56 42H56', '#9CBDB4', 14)}
        {put(
          limb('M-14-18q14-20 28 0', '#9CBDB4', 10) + solid('M-60 6Q0-42 60 6Z', '#9CBDB4', '', 4),
          found ? { y: -76, turn: 16 } : { y: -20, turn: -5 },
        )}
        {thing('socks', { x: 40, y: 58, size: 44 })}
      </>
    ),
  },
  {
    at: [1090, 1304],
    who: somebody('trunk', 'woman', { skin: 'tan', hair: 'bangs', skull: 'round' }),
    disguise: { scale: 0.33 },
    // The dark inside is drawn before the head, the front of the trunk and the lid after it. The
    // lid's lower edge at -20 and the front at 34 leave the slot she looks through. The suitcase
    // shares the lid's `put`, so it rides along when the lid opens.
    art: (head, found) => (
      <>
        {shadow(100, 4, 144)}
        {limb('M-84 112H92V8h22', brass, 11)}
        {[-56, 66].map((x) => shape(discs([[x, 128, 15]]), '#4F4763', 5))}
        {shape('M-72-30H72V40H-72Z', '#43304A', 4)}
        {head}
        {solid(box(-78, 34, 156, 70, 8), '#B9743F', stroke('M-48 30v80M48 30v80', 10, '#6E4232') + dot(0, 70, 16, colours.mint), 6)}
        {put(
          suitcase(-4, -30, 108, '#5B93DD') + solid(box(-80, -32, 160, 34, 12), '#B9743F', stroke('M-48-40v50M48-40v50', 10, '#6E4232'), 5),
          found ? { y: -58, turn: -7 } : { y: -22 },
        )}
      </>
    ),
  },
];

/**
 * Sixteen in all: four, three, five and four. `LevelRaver32_3200` has its own constant of 16 and
 * waits for that many answers before the cheering, so a new grinner means changing both.
 */
export const grinners = [...onTheWall, ...onTheTrain, ...onThePlatform, ...inFront];
