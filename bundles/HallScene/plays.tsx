/*
 * Draws the pictures for the cards in the hall. A shot pairs a drawing with the cut to be taken
 * from it; cover fits that cut into a rectangle, and card puts the result on a coloured playing
 * card. The keys of plays become the names of the sprite frames in scene.tsx, and HallScene looks
 * them up by iconImg, so a key has to change together with the list of plays.
 */
import { animal, colours, cover, fill, limb, person, place, playCard, ring, type Shot, shot, type Tone, thing } from 'art';

const inner = { width: 626, height: 236, radius: 26 };
/**
 * Two halves of 307 with 12 between them fill the 626 of inner exactly; twins shifts its second
 * half by 307 + 12 = 319.
 */
const half = { ...inner, width: inner.width / 2 - 6 };

/**
 * A flat ellipse centred on y 1078, the height at which the man and the dog have their feet; a
 * figure moved up or down would leave its shadow behind.
 */
const onGrass = (x: number, wide: number) =>
  fill(`M${x - wide} 1078a${wide} 16 0 1 0 ${2 * wide} 0a${wide} 16 0 1 0 ${-2 * wide} 0Z`, '#1F5A4A', 0.3);

/** The dog takes his man for a walk. */
const walk: Shot = {
  art: (
    <>
      {place('park')}
      {onGrass(570, 130)}
      {onGrass(190, 120)}
      {person({
        x: 580,
        y: 1078,
        age: 'man',
        hair: 'side',
        hairColour: '#5A3527',
        beard: 'stubble',
        face: 'cheeky',
        top: { kind: 'striped', colour: colours.blue },
        pose: 'kneel',
        scale: 0.72,
      })}
      {animal('dog', { x: 190, y: 1078, face: 'smug', pose: 'upright', scale: 1.5 })}
      {thing('sunglasses', { x: 200, y: 846, size: 128 })}
      {limb('M262 960Q400 1070 552 934', colours.red, 15)}
      {thing('bone', { x: 420, y: 1062, size: 84, turn: 20 })}
    </>
  ),
  cut: [376, 938, 410],
};

/** One picture twice; in the second the cat has a secret. */
const twin = (second: boolean): Shot => ({
  art: (
    <>
      {place('bedroom')}
      {person({
        x: 250,
        y: 1090,
        age: 'girl',
        hair: 'pigtails',
        hairColour: '#C9542F',
        face: second ? 'shocked' : 'happy',
        top: { kind: 'dress', colour: second ? colours.green : colours.yellow },
        pose: 'stand',
        scale: 1.15,
      })}
      {animal('cat', { x: 540, y: 1090, face: 'smug', pose: 'sit', scale: 1.3 })}
      {second && (
        <>
          {thing('crown', { x: 556, y: 806, size: 110, turn: 8 })}
          {ring(170, 130, { x: 556, y: 812, colour: colours.red })}
        </>
      )}
    </>
  ),
  cut: [390, 890, 470],
});

const twins = (
  <>
    {cover(twin(false), half)}
    <g transform={`translate(${half.width + 12} 0)`}>{cover(twin(true), half)}</g>
  </>
);

/**
 * The corner at -335, -158 is half of the 670 by 316 of gameItem, so the card lies centred on the
 * node's origin.
 */
const card = (tone: Tone, inside: string) => playCard({ x: -335, y: -158, tone, inside, board: 560 });

/** A little stage for each way to play, by the name under which the list of plays knows it. */
export const plays = {
  img_rm: card('yellow', cover(shot('wedding', [376, 748, 410]), inner)),
  img_nd: card('blue', cover(walk, inner)),
  img_zc: card('green', twins),
};
