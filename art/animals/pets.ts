/** Dogs and cats by their breed, so that not every level keeps the same one. */
import type { Kind } from './kinds';

const cat = { ears: 'pointed', snout: 'small', tail: 'long', extra: 'whiskers' } as const;

// biome-ignore format: a table
export const dogs = {
  dachshund: { colour: '#A8552F', light: '#EDB27A', dark: '#6B3226', ears: 'hanging', snout: 'long', tail: 'wag', head: [50, 52], long: 1.42, raised: -22, size: 0.88 },
  bulldog: { colour: '#D9C3A8', light: '#FFF8EC', dark: '#9A7358', ears: 'rose', snout: 'jowls', tail: 'puff', mark: 'blaze', extra: 'collar', head: [74, 54], raised: -12, stout: 1.2, face: 'smug' },
  poodle: { colour: '#FFE3EA', light: '#FFF8F4', dark: '#F7B3C8', ears: 'pompom', snout: 'muzzle', tail: 'pompom', extra: 'topknot', head: [48, 52], raised: 22, woolly: true, size: 0.92 },
  shiba: { colour: '#E8923F', light: '#FFF6E6', dark: '#B8652F', ears: 'pricked', snout: 'muzzle', tail: 'ring', mark: 'pips', head: [66, 54] },
  dalmatian: { colour: '#FFFBF4', light: '#FFFBF4', dark: '#43344D', ears: 'floppy', snout: 'long', tail: 'wag', mark: 'dots', extra: 'collar', head: [54, 56], raised: 26 },
  husky: { colour: '#66708F', light: '#FBFAFF', dark: '#3F4560', ears: 'pricked', snout: 'muzzle', tail: 'brush', mark: 'mask', raised: 12, size: 1.06, face: 'silly' },
  pug: { colour: '#EBCB9A', light: '#8A6A66', dark: '#57404F', ears: 'rose', snout: 'muzzle', tail: 'curl', mark: 'furrows', head: [66, 56], raised: -12, long: 0.88, stout: 1.1, size: 0.8 },
} satisfies Record<string, Kind>;

// biome-ignore format: a table
export const cats = {
  tomcat: { ...cat, colour: '#F7A04A', light: '#FFF0D2', dark: '#CF6A2A', ears: 'pricked', mark: 'tabby', head: [74, 52], raised: -12, stout: 1.3, face: 'smug' },
  tuxedo: { ...cat, colour: '#4F4763', light: '#FFFBF4', dark: '#352E47', mark: 'blaze', head: [58, 50], size: 0.88 },
  siamese: { ...cat, colour: '#F6E6CF', light: '#B08A78', dark: '#6E4D4A', mark: 'points', legs: '#7E5B55', head: [52, 50], raised: 18, stout: 0.86, size: 0.88, face: 'smug' },
  calico: { ...cat, colour: '#FFFBF4', light: '#FFFBF4', dark: '#57485F', tail: 'hook', mark: 'calico', size: 0.86 },
  persian: { ...cat, colour: '#F4F0FA', light: '#FFFFFF', dark: '#D9D0EA', ears: 'pricked', tail: 'brush', extra: 'fluff', head: [64, 50], raised: -12, woolly: true, size: 0.9, face: 'smug' },
  kitten: { ...cat, colour: '#C9B8A8', light: '#FFF6EC', dark: '#8F7868', tail: 'wag', mark: 'tabby', head: [66, 58], long: 0.74, raised: -14, stout: 0.82, size: 0.62 },
} satisfies Record<string, Kind>;
