/** A head or a bust alone: for photos, windows, cards and whoever sits behind something. */
import type { RigData } from 'jsx';
import { curve, painted, tidy } from './ink';
import type { Figure } from './person';

/** Shoulders and upper arms in one piece, cut off at the chest. */
function storeBust({ m, layers, view, skin, outfit: { top } }: Figure, low: number) {
  const [wide, high] = [m.shoulder + m.armWidth * 1.7, -m.torso];
  const outline = tidy(
    `M${-wide} ${low}C${-wide} ${high + 14} ${-wide * 0.8} ${high} ${-wide * 0.3} ${high}H${wide * 0.3}` +
      `C${wide * 0.8} ${high} ${wide} ${high + 14} ${wide} ${low}Z`,
  );
  const seams = curve(tidy(`M${-wide * 0.66} ${low}v-26M${wide * 0.66} ${low}v-26`), 4);
  const paint = (view === 'back' ? top.back : top.paint) ?? '';
  layers.store('torso', painted(outline, top.body ?? top.colour ?? skin, paint + seams));
}

/** The figure without the rest of its body. All bones stay, so that it can still talk and nod. */
export function cropped(figure: Figure, rig: RigData): RigData {
  const { person, m } = figure;
  const bust = person.crop === 'bust';
  const low = Math.round(-m.torso * 0.46);
  if (bust) storeBust(figure, low);
  const [root, hips, ...rest] = rig.bones;
  const neck = rest.find(({ name }) => name === 'head')!;
  const origin = hips.y + (bust ? low : neck.y - 92 * m.head);
  const slots = rig.slots.filter(({ name, bone }) => bone === 'head' || bone === 'face' || (bust && (name === 'torso' || name === 'neck')));
  return { ...rig, bones: [{ ...root, y: -origin }, hips, ...rest], slots };
}
