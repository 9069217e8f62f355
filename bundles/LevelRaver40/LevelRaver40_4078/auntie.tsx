/** Auntie in four figures and four outfits, with every head of hair that she may end up with. */
import { both, effect, fill, type Motion, type Person, puppet, put, shape, star, stroke, thing, unlined } from 'art';
import { inParts } from 'art/people/parts';
import { oval } from 'art/places/brush';
import type { RigData } from 'jsx';

const auntie: Person = {
  who: 'kim',
  stature: 'middle',
  hair: 'perm',
  marks: ['mole', 'hoops'],
  scale: 1.1,
  pose: {
    arms: [
      [24, -10],
      [24, -10],
    ],
  },
};
/**
 * Heads, hair and faces are cut from this one figure and shared by all builds; only bodies, limbs
 * and the rose are made for each build.
 */
const her = inParts(auntie);

/** As she is; after the slaps, the hoop and the rolling pin. */
const builds = ['plump', 'big', 'strong', 'slim'] as const;
/**
 * `top` and `bottom` are laid over Auntie by `body`. The two dresses widen the skirt they are
 * given, and leave it out if there is none.
 */
const outfits = {
  home: { top: { kind: 'striped', colour: '#FFE9A0', second: '#F2608A' }, bottom: { kind: 'shorts', colour: '#7A5FD8' } },
  frilly: { top: { kind: 'dress', colour: '#FF8FB1', altered: (_, { skirt }) => ({ skirt: skirt && { ...skirt, flare: 70 } }) } },
  apron: { top: { kind: 'apron', colour: '#F2A33B', second: '#FFF3DC' }, bottom: { kind: 'shorts', colour: '#7A5FD8' } },
  long: {
    top: { kind: 'dress', colour: '#E5344F', altered: (_, { skirt }) => ({ skirt: skirt && { ...skirt, length: 1.08, flare: 56 } }) },
  },
} satisfies Record<string, Person>;
type Outfit = keyof typeof outfits;

/** What each of her resting movements shows. */
const looks: Record<string, [build: (typeof builds)[number], outfit: Outfit]> = { animation0: ['plump', 'home'] };
// `i` is the level's `figure`: 0 is big, 1 strong, 2 slim. The outfits come in blocks of three, so
// the long dress (k = 2) on the slim figure (i = 2) is 3 * 2 + 2 + 1, "animation9".
// `clothesConfig` in the level relies on these numbers.
for (const [i, build] of builds.slice(1).entries()) {
  looks[`animation0_${i}`] = [build, 'home'];
  for (const [k, outfit] of (['frilly', 'apron', 'long'] as const).entries()) looks[`animation${3 * k + i + 1}`] = [build, outfit];
}

const built = (build: Person['build']) => inParts({ ...auntie, build });
/**
 * Everything but the head. The head has parts of its own, so that hair, skin and face can change
 * without a new body.
 */
const body = (build: Person['build'], outfit: Outfit) =>
  built(build).only(/^(arm|hand|leg|foot|torso|pelvis|skirt|neck|crook|coat)/, outfits[outfit]);
/** On both arms or legs of each figure. */
const onLimbs = (limb: string, svg: string) =>
  Object.fromEntries(builds.map((build) => [build, ['Left', 'Right'].map((side) => built(build).on(`${limb}${side}4`, svg)).join('')]));
/**
 * Drawn around 0, 0, since `onLimbs` sets it on a point of each arm or leg.
 */
const fuzz = stroke('M-8 0l-16 -8M8 8l16 -8M-8 20l-16 -6M8 28l16 -6M0 2v8M-2 22v8', 4);
const sore = unlined(fill('M-11 -4h22v13h-22ZM-11 17h22v13h-22Z', '#F2545B', 0.8));

/**
 * Cuts out only the named hair slots, so that the same style can give a part behind the body and
 * one in front.
 */
const hair = (slots: RegExp, style: Person['hair'], hairColour = '#33283A') => her.only(slots, { hair: style, hairColour });
const features = (look: Person) => her.only(/^(mouth|nose|eyes|brows|wrinkles)$/, look);
const skull = (look?: Person) => her.only(/^skull$/, look);
const glow =
  her.on('face', unlined(both(fill(oval(58, 34, 20, 13), '#FF8FB1', 0.8)))) +
  her.on('face', put(shape(star(4, 18, 0.35), '#FFFFFF', 3), { x: -66, y: 54 }));
/**
 * The hand sits elsewhere in each build, so a rose made for one doesn't fit another.
 */
const rose = (build: Person['build']) => built(build).on('heldRight', thing('rose', { size: 130, y: -30, turn: 16 }));

/**
 * Builds a movement for one entry of `looks` and chooses the drawing that each part shows in it;
 * `more` is spread last and can override these. Limb parts take the drawing of the same build, or
 * fuzz and sores would float beside the arms.
 */
function motion(name: string, parts: Motion['parts'] = { all: { tall: [1, 1.015, 1] } }, duration = 3, more = {}): Motion {
  const [build, outfit] = looks[name];
  // The long dress covers the legs, so their fuzz and sores get no drawing: for "animation9" the
  // arms use "slim" and the legs ''.
  const legs = outfit === 'long' ? '' : build;
  const worn = { body: name, ns_34: build, ns_66: build, ns_38: legs, ns_75: legs, mask: '', palms: '', calm: 'open', ...more };
  const show = Object.fromEntries(Object.entries(worn).map(([part, drawing]) => [part, { 0: drawing }]));
  // Only movements of 3 seconds or more blink: the eyes shut at 2.7 and open at 2.85. A shorter
  // one would end before that.
  return { duration, parts, show: duration < 3 ? show : { ...show, calm: { 0: 'open', 2.7: 'shut', 2.85: 'open' } } };
}
/**
 * Takes `looks` from her first figure; the mouth's change at 0.2 is added where the animations are
 * listed.
 */
const talk = motion('animation0', {}, 0.4);

/**
 * Hanging on "all" makes each part turn, shift and stretch along with the body.
 */
const onHer = (parts: Record<string, string | Record<string, string>>) =>
  Object.fromEntries(Object.entries(parts).map(([name, art]) => [name, { art, on: 'all' }]));

/**
 * The part names are the slots that the level shows and hides, so a new name has to be changed
 * there and in the scene too. Back hair is listed before the body and front hair after the skull.
 * `palms` doesn't hang on "all": in "jianfei" the hands close to 0.8 by themselves while the body
 * narrows to 0.9.
 */
const figure = puppet({
  parts: {
    all: {},
    ...onHer({
      ns_47: hair(/^hairBack$/, 'wavy'),
      ns_65: hair(/^hairBack$/, 'perm'),
      body: Object.fromEntries(Object.entries(looks).map(([name, look]) => [name, body(...look)])),
      ns_34: onLimbs('arm', fuzz),
      ns_38: onLimbs('leg', fuzz),
      ns_66: onLimbs('arm', sore),
      ns_75: onLimbs('leg', sore),
      skull: { plain: skull(), muddy: skull({ skin: '#8FB08A' }), fresh: skull() + glow },
      ns_6: hair(/^hair$/, 'perm'),
      ns_20: hair(/^hair$/, 'spiky', '#F5E62E'),
      ns_23: hair(/^hair$/, 'curtains') + effect('sweat', { x: 110, y: her.at('face')[1], scale: 0.5 }),
      calm: { open: features({}), shut: features({ eyes: 'closed' }), talking: features({ mouth: 'talk' }) },
      glad: features({ face: 'laughing', mouth: 'smile' }),
      dismayed: features({ face: 'shocked', mouth: 'wobble' }),
      ns_58: rose('slim'),
      ns_73: rose('big'),
    }),
    mask: {
      art: {
        on:
          skull({ skin: '#8FB08A' }) +
          her.on('face', both(shape(oval(36, -6, 30), '#D8F5B8') + stroke('M26 -6h20M36 -16v20', 3, '#5CC46B')) + stroke('M-16 52h32')) +
          hair(/^hair$/, 'perm'),
      },
      shows: '',
      on: 'all',
    },
    palms: {
      art: {
        on: both(effect('impact', { x: 110, y: -240, scale: 0.5 }) + put(thing('gloves', { size: 120 }), { x: 170, y: -240, turn: -60 })),
      },
      shows: '',
    },
  },
  animations: {
    ...Object.fromEntries(Object.keys(looks).map((name) => [name, motion(name)])),
    talk: { ...talk, show: { ...talk.show, calm: { 0: 'talking', 0.2: 'open' } } },
    meibai: motion('animation0', { all: { turn: [-4, 4, -4], x: [14, -14, 14] } }, 0.4),
    mianmo: motion('animation0', {}, 1, { mask: 'on' }),
    jianfei: motion('animation0', { all: { wide: [1, 0.9, 1] }, palms: { wide: [1.2, 0.8, 1.2] } }, 0.25, { palms: 'on' }),
  },
});

/**
 * A skin only exchanges the skull's drawing, so mud or glow stays through every later figure, hair
 * and outfit. Without a skin it is the plain one.
 */
export const girl: RigData = { ...figure, skins: { a1: { skull: 'skull.muddy' }, a3: { skull: 'skull.fresh' } } };

/** As she sees herself. */
export const goddess =
  hair(/^hairBack$/, 'wavy') +
  body('slim', 'long') +
  skull() +
  features({ face: 'laughing', mouth: 'smile' }) +
  hair(/^hair$/, 'perm') +
  rose('slim');

/** For the cards of the last question. */
export const garments = (['long', 'frilly', 'apron'] as const).map((outfit) =>
  inParts({ ...auntie, build: 'normal', scale: 0.52 }).body(outfits[outfit], { without: /^(legLeft|legRight|foot|neck|hairBack)/ }),
);
