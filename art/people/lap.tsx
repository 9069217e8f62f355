/** Skirts, and the laps of those who sit: what tells a sitter from a short person is the knees. */
import { glow, shade } from '../base';
import { v } from './cloth';
import type { Skirt } from './clothes';
import { both, curve, flat, painted, shape, tidy } from './ink';
import type { Figure } from './person';
import { kneeAhead, kneeAside } from './skeleton';

/** The outline of a skirt on the hips; `paint` is where its own pattern goes, `folds` lie over that. */
type Drape = { outline: string; wide: number; hem: number; x?: number; folds?: string };

const floorOf = ({ bones }: Figure) => -bones[1].y;
/** From the left end of the waist, round by `edge`, to its right end. */
function fromWaist({ m }: Figure, edge: (w: number, y: number) => string) {
  const [w, y] = [m.belly * 0.98, v(m, 0.24)];
  return tidy(`M${-w} ${y}${edge(w, y)} ${w} ${y}Q0 ${y + 12} ${-w} ${y}Z`);
}

function hanging(figure: Figure, { length, flare }: Skirt): Drape {
  const { m } = figure;
  const hem = Math.min(m.leg * length, floorOf(figure) - 6);
  const wide = m.belly + flare;
  const edge = (w: number, y: number) =>
    `C${-w - 8} ${y + 30} ${-wide} ${hem - 30} ${-wide} ${hem}Q0 ${hem + 14} ${wide} ${hem}C${wide} ${hem - 30} ${w + 8} ${y + 30}`;
  return { outline: fromWaist(figure, edge), wide, hem };
}

/** It reaches the ground and spreads there. */
function spread(figure: Figure, { length, flare, colour }: Skirt): Drape {
  const { m, pose } = figure;
  const hem = floorOf(figure) - 2;
  const wide = m.belly + flare * 0.6 + (pose.sits === 'knees' ? 18 : 14 + 26 * length);
  const edge = (w: number, y: number) =>
    `C${-w - 14} ${y + 8} ${14 - wide} ${(y + hem) / 2 - 8} ${6 - wide} ${hem - 20}C${-wide - 12} ${hem - 8} ${-wide} ${hem + 2} ${14 - wide} ${hem}` +
    `Q${-wide / 2} ${hem + 9} 0 ${hem}Q${wide / 2} ${hem + 9} ${wide - 14} ${hem}` +
    `C${wide} ${hem + 2} ${wide + 12} ${hem - 8} ${wide - 6} ${hem - 20}C${wide - 14} ${(y + hem) / 2 - 8} ${w + 14} ${y + 8}`;
  const folds = both((s) => curve(tidy(`M${s * (wide - 8)} ${hem - 19}q${-s * 10} 7 ${-s * 26} 7`), 4, shade(colour, 0.45)));
  return { outline: fromWaist(figure, edge), wide, hem, folds };
}

/** How far a skirt falls below the knees of a sitter; the feet stay free. */
const fallOf = (figure: Figure, { length }: Skirt, least: number) =>
  Math.max(least, Math.min(figure.m.leg * (length - 0.42), floorOf(figure) - figure.m.foot - 2));

/** Over knees that point at the viewer: light lies on the lap, and the cloth sags between them. */
function overKnees(figure: Figure, skirt: Skirt): Drape {
  const { m } = figure;
  const { x, y: knee } = kneeAhead(m);
  const r = m.legWidth + 7 + skirt.length * 8;
  const out = skirt.apron ? x + r * 0.2 : x + r;
  const hem = fallOf(figure, skirt, knee + r * 0.9);
  const wide = out - 6 + Math.max(0, skirt.flare - 30) * 0.6;
  const edge = (w: number, y: number) =>
    `C${-w - 12} ${y} ${-out} ${knee - r} ${-out} ${knee}Q${-out} ${knee + 12} ${-wide} ${hem}` +
    `Q${-x} ${hem + 8} ${-x * 0.4} ${hem}Q0 ${hem - 6} ${x * 0.4} ${hem}Q${x} ${hem + 8} ${wide} ${hem}` +
    `Q${out} ${knee + 12} ${out} ${knee}C${out} ${knee - r} ${w + 12} ${y}`;
  const brink = tidy(
    `M${-out} ${knee}Q${-x} ${knee + r * 0.9} ${r * 0.7 - x} ${knee + 4}Q0 ${knee + r * 1.1} ${x - r * 0.7} ${knee + 4}Q${x} ${knee + r * 0.9} ${out} ${knee}`,
  );
  const hollow = tidy(`M${r * 0.7 - x} ${knee + 4}Q0 ${knee + r * 1.1} ${x - r * 0.7} ${knee + 4}L${x * 0.4} ${hem + 9}H${-x * 0.4}Z`);
  const dark = shade(skirt.colour, 0.7);
  const folds = flat(`${brink}h40V200H${-out - 40}V${knee}Z`, dark, 0.2) + flat(hollow, dark, 0.25) + curve(brink, 4, dark);
  return { outline: fromWaist(figure, edge), wide, hem, folds };
}

/** Along the thighs to the right, and down from the knees. */
function alongThighs(figure: Figure, skirt: Skirt): Drape {
  const { m } = figure;
  const knee = kneeAside(m);
  const r = m.legWidth + 5;
  const [top, seat] = [knee.y - r - 4, knee.y + r];
  const hem = fallOf(figure, skirt, seat);
  const falls = hem > seat + 12;
  const front = falls ? knee.x + r + 16 : knee.x - r * 0.2;
  const back = knee.x - r - 16 - skirt.flare * 0.2;
  const below = falls
    ? `H${back - 6}Q${back + 6} ${seat} ${back} ${hem}Q${knee.x} ${hem + 10} ${front + skirt.flare * 0.3} ${hem}L${front} ${top + r}Q${front - 2} ${top} ${front - r - 8} ${top}`
    : `L${front - 12} ${seat + 6}Q${front + 10} ${knee.y} ${front + 2} ${top}`;
  const edge = (w: number, y: number) =>
    `C${-w - 14} ${y + 16} ${-w - 14} ${seat} ${18 - w} ${seat}${below}Q${w + 8} ${Math.max(top, y) + 2}`;
  const fold = `M${-m.belly * 0.3} ${knee.y}Q${knee.x * 0.4} ${knee.y - 10} ${knee.x - r * 0.7} ${knee.y - 6}`;
  const drop = falls ? `Q${knee.x} ${knee.y - 2} ${knee.x} ${hem - 4}` : '';
  const folds = curve(tidy(fold + drop), 4, shade(skirt.colour, 0.45));
  const outline = fromWaist(figure, edge);
  return falls ? { outline, wide: r + 30, hem, x: knee.x + 4, folds } : { outline, wide: m.belly + 20, hem: seat + 4, x: 14, folds };
}

function drapeOf(figure: Figure, skirt: Skirt): Drape {
  const { m, pose, view } = figure;
  if (pose.seated) return alongThighs(figure, skirt);
  if (pose.sits === 'chair') return { ...overKnees(figure, skirt), ...(view === 'back' && { folds: '' }) };
  const onTheGround = m.leg * skirt.length > floorOf(figure) - 6 && floorOf(figure) < m.leg * 0.8;
  return onTheGround && !skirt.apron ? spread(figure, skirt) : hanging(figure, skirt);
}

export function drawSkirt(figure: Figure, name: string, skirt: Skirt) {
  const { view, layers } = figure;
  if (skirt.apron && view === 'back') return;
  const { outline, wide, hem, x = 0, folds = '' } = drapeOf(figure, skirt);
  const paint = ((view === 'back' && skirt.back) || skirt.paint)?.(wide, hem) ?? '';
  const pattern = x ? <g transform={`translate(${x.toFixed(1)} 0)`}>{paint}</g> : paint;
  layers.add(name, 'hips', painted(outline, skirt.colour, pattern + folds + (skirt.sash ?? '')));
}

/** What somebody sits on, where no thigh hides it. */
export function drawBottom(figure: Figure) {
  const { m, pose, skin, layers } = figure;
  const { bottom } = figure.outfit;
  const wide = pose.sits === 'chair' ? kneeAhead(m).x + m.legWidth + 4 : m.belly * 0.98;
  const [top, low] = [v(m, 0.22), Math.min(m.legWidth * 0.7, floorOf(figure) - 3)];
  const side = (s: number) => `${s * (wide + 8)} ${low} ${s * (wide + 4)} ${top * 0.4} ${s * m.belly * 0.96} ${top}`;
  const outline = tidy(
    `M${wide - 16} ${low}C${side(1)}H${-m.belly * 0.96}C${-wide - 4} ${top * 0.4} ${-wide - 8} ${low} ${16 - wide} ${low}Z`,
  );
  layers.add('leg.seat', 'hips', shape(outline, bottom.pelvis ? bottom.colour : skin));
}

/** Thighs that point at the viewer: each runs from under the belly out to a round knee. */
export function drawLap({ m, skin, layers, outfit: { bottom, stocking } }: Figure) {
  const { x, y } = kneeAhead(m);
  const r = m.legWidth + 5;
  const colour = bottom.legs ? bottom.colour : stocking && !stocking.from ? stocking.colour : skin;
  const top = y - r - 6;
  const hip = m.belly * 0.94;
  const thigh = (s: number) =>
    tidy(
      `M0 ${top + 10}Q${s * hip * 0.6} ${top + 8} ${s * hip} ${top - 2}C${s * (hip + 10)} ${top} ${s * (x + r)} ${y - r * 0.8} ${s * (x + r)} ${y}` +
        `C${s * (x + r)} ${y + r * 1.1} ${s * (x - r * 0.7)} ${y + r * 1.15} ${s * (x - r)} ${y + r * 0.3}Q${s * 8} ${y + r * 0.2} 0 ${y + 2}`,
    );
  const light = (s: number) =>
    curve(tidy(`M${s * x - r * 0.45} ${y}q${r * 0.3} ${-r * 0.4} ${r * 0.8} ${-r * 0.25}`), 6, glow(colour, 0.35));
  const pants =
    bottom.legs || !bottom.pelvis
      ? ''
      : shape(
          tidy(
            `M${-hip} ${top - 2}Q0 ${top + 16} ${hip} ${top - 2}Q${hip * 0.4} ${y - 8} 9 ${y + 8}H-9Q${-hip * 0.4} ${y - 8} ${-hip} ${top - 2}Z`,
          ),
          bottom.colour,
          5,
        );
  layers.add('leg.lap', 'hips', shape(thigh(-1) + thigh(1), colour) + both(light) + pants);
}
