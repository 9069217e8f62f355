type Mood = Partial<Record<'eyes' | 'brows' | 'mouth' | 'extra' | 'tint', string | null>>;

const calm = { extra: null, tint: null };
const smile = { ...calm, eyes: 'eyes.open', mouth: 'mouth.smile' };

/** How the mother looks after so many repairs, whatever she is doing: with each a little happier. Nothing is as she is drawn. */
export const moods: Mood[] = [
  {},
  { tint: null },
  calm,
  { ...calm, eyes: 'eyes.sad', brows: 'brows.sad', mouth: 'mouth.flat' },
  { ...calm, eyes: 'eyes.open', brows: 'brows.sad', mouth: 'mouth.flat' },
  { ...calm, eyes: 'eyes.open', brows: 'brows.flat', mouth: 'mouth.flat' },
  { ...calm, eyes: 'eyes.open', brows: 'brows.flat', mouth: 'mouth.smirk' },
  { ...calm, eyes: 'eyes.open', brows: 'brows.raised', mouth: 'mouth.smirk' },
  { ...smile, brows: 'brows.sad' },
  { ...smile, brows: 'brows.flat' },
  { ...smile, brows: 'brows.raised' },
  { ...smile, eyes: 'eyes.happy', brows: 'brows.flat' },
  { ...smile, eyes: 'eyes.happy', brows: 'brows.raised' },
  { ...smile, eyes: 'eyes.happy', brows: 'brows.raised', extra: 'extra.hearts' },
];
