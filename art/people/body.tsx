/** Bodies: the measures of every age and build, and the shapes of skull, trunk and feet. */
import { shade } from '../base';
import { curve, flat, painted, shape, tidy } from './ink';
import { type Skull, skulls } from './skulls';

/** Lengths of a body. Heights count from the hips; widths are half widths; `head` is a factor. */
export type Measures = {
  head: number;
  torso: number;
  shoulder: number;
  belly: number;
  arm: number;
  armWidth: number;
  leg: number;
  legWidth: number;
  hip: number;
  foot: number;
  /** How much higher the head sits, for a neck and a long chin. */
  neck?: number;
  headWidth?: number;
};
/** `hair` and `nose` are what this age has when nothing else is said. */
export type Age = Measures & {
  skull: keyof typeof skulls;
  hair: string;
  nose: string;
  lashes?: boolean;
  old?: boolean;
};

/** A row of the table below. */
function body(...row: number[]): Measures {
  const [head, torso, shoulder, belly, arm, armWidth, leg, legWidth, hip, foot] = row;
  return { head, torso, shoulder, belly, arm, armWidth, leg, legWidth, hip, foot };
}
const looks = (skull: keyof typeof skulls, hair: string, nose: string) => ({ skull, hair, nose });
const lashes = true;
const old = true;

export const ages = {
  //               head torso shoulder belly arm width  leg width hip foot
  baby: { ...body(0.85, 70, 30, 47, 58, 14, 40, 19, 22, 15), ...looks('chubby', 'tuft', 'button') },
  boy: { ...body(0.96, 98, 35, 48, 84, 15, 62, 19, 22, 20), ...looks('round', 'messy', 'button') },
  girl: { ...body(0.96, 96, 32, 44, 82, 14, 62, 18, 21, 20), ...looks('round', 'pigtails', 'button'), lashes },
  teenboy: { ...body(1.0, 132, 44, 49, 114, 16, 106, 20, 23, 22), ...looks('round', 'quiff', 'round') },
  teengirl: { ...body(1.0, 126, 37, 42, 106, 15, 106, 19, 21, 20), ...looks('round', 'ponytail', 'button'), lashes },
  man: { ...body(1.06, 158, 56, 64, 126, 20, 100, 25, 29, 24), ...looks('square', 'short', 'big') },
  woman: { ...body(1.05, 146, 43, 50, 118, 17, 108, 22, 25, 21), ...looks('round', 'long', 'fine'), lashes },
  grandpa: { ...body(1.04, 142, 46, 68, 114, 18, 80, 23, 28, 23), ...looks('square', 'fringe', 'big'), old },
  grandma: { ...body(1.04, 132, 42, 66, 108, 18, 76, 23, 28, 21), ...looks('round', 'bun', 'round'), old, lashes },
} satisfies Record<string, Age>;

export const builds = {
  slim: { belly: 0.82, limbs: 0.86, shoulder: 0.88 },
  normal: { belly: 1, limbs: 1, shoulder: 1 },
  big: { belly: 1.62, limbs: 1.16, shoulder: 1.3 },
  plump: { belly: 1.3, limbs: 1.1, shoulder: 1.1 },
  strong: { belly: 1.04, limbs: 1.24, shoulder: 1.36 },
};

/** Factors on the measures of an age. Longer legs, a neck and a smaller head are what tells a grown-up from afar. */
export const statures = {
  squat: { head: 1, torso: 1, leg: 1, arm: 1, neck: 0 },
  short: { head: 0.86, torso: 0.98, leg: 1.04, arm: 1.02, neck: 4 },
  middle: { head: 0.82, torso: 1.04, leg: 1.4, arm: 1.14, neck: 12 },
  tall: { head: 0.8, torso: 1.12, leg: 1.7, arm: 1.26, neck: 18 },
};

export function measure(age: Age, build: keyof typeof builds, stature: keyof typeof statures = 'squat'): Age {
  const { belly, limbs, shoulder } = builds[build];
  const { head, torso, leg, arm, neck } = statures[stature];
  const { longer = 0, width }: Skull = skulls[age.skull];
  return {
    ...age,
    head: age.head * head,
    headWidth: width,
    // The stout have no neck to show.
    neck: longer * age.head * head + (belly > 1.2 ? -neck / 3 : neck),
    torso: Math.round(age.torso * torso),
    leg: Math.round(age.leg * leg),
    arm: Math.round(age.arm * arm),
    belly: age.belly * belly,
    shoulder: age.shoulder * shoulder,
    hip: (age.hip * (belly + 1)) / 2,
    armWidth: age.armWidth * limbs,
    legWidth: age.legWidth * limbs,
  };
}

/** The same body from the side: the shoulders lie behind one another, the belly stays. */
export const fromTheSide = (m: Age): Age => ({
  ...m,
  shoulder: m.shoulder * 0.46,
  belly: m.belly * 0.84,
  hip: m.hip * 0.6,
});

// ---------------------------------------------------------------- trunk

/**
 * From the shoulders to the hem; the shoulders are round like the arms that turn in them.
 * tucked: trousers cover the hem; long: how far a coat hangs over the legs; lap: how far above the hips it ends on the thighs.
 */
export function torsoPath(m: Measures, tucked = false, long = 0, lap = 0) {
  const { shoulder: s, torso, armWidth: r, belly: b } = m;
  const y = (share: number) => -torso * share;
  const low = Math.max(b * 0.9, m.hip + m.legWidth) + long * 16;
  const end = long * m.leg;
  const hem = lap
    ? `Q${b} ${8 - lap} 0 ${8 - lap}T${-b} ${y(0.2)}`
    : tucked
      ? `L${b} ${y(0.12)}L${b * 0.8} ${y(0.02)}H${-b * 0.8}L${-b} ${y(0.12)}V${y(0.2)}`
      : `C${b} ${y(0.08)} ${low} 4 ${low} ${4 + end}Q${low} ${15 + end} ${low - 14} ${17 + end}` +
        `Q0 ${25 + end} ${14 - low} ${17 + end}Q${-low} ${15 + end} ${-low} ${4 + end}` +
        `C${-low} 4 ${-b} ${y(0.08)} ${-b} ${y(0.2)}`;
  return tidy(
    `M${-s} ${-torso}H${s}A${r} ${r} 0 0 1 ${s + r} ${r - torso}` +
      `C${s + r} ${y(0.62)} ${b * 1.04} ${y(0.46)} ${b} ${y(0.2)}` +
      `${hem}C${-b * 1.04} ${y(0.46)} ${-s - r} ${y(0.62)} ${-s - r} ${r - torso}A${r} ${r} 0 0 1 ${-s} ${-torso}Z`,
  );
}

/**
 * What trousers and pants show above the legs:
 * `back` lies behind the legs and gives the line, `front` hides where they begin.
 */
export function pelvis(
  m: Measures,
  colour: string,
  kind: 'trousers' | 'briefs' | 'boxers',
  paint?: string,
): { back?: string; front: string } {
  const { belly: b, hip, legWidth } = m;
  const top = -m.torso * 0.13;
  const low = Math.max(b * 0.88, hip + legWidth);
  const leg = hip + legWidth + 1;
  const wide = Math.max(leg + 7, b * 0.96);
  const waist = `M${-b} ${top}Q0 ${top + 10} ${b} ${top}`;
  const from = (right: string, bottom: string, left: string) =>
    tidy(`${waist}C${b} ${top / 2} ${right}${bottom}C${left} ${-b} ${top / 2} ${-b} ${top}Z`);
  if (kind === 'briefs')
    return {
      front: painted(from(`${low} 0 ${leg} 14`, `Q${hip} 14 10 32Q0 36-10 32Q${-hip} 14 ${-leg} 14`, `${-low} 0`), colour, paint),
    };
  if (kind === 'boxers') return { front: painted(from(`${wide} 10 ${wide} 44`, `H7L0 24-7 44H${-wide}`, `${-wide} 10`), colour, paint) };
  const seat = from(`${low} 0 ${leg} 8`, `Q${leg - 2} 24 ${leg - 18} 24H${18 - leg}Q${2 - leg} 24 ${-leg} 8`, `${-low} 0`);
  const edge = tidy(`M${-leg} 2C${-low} 0 ${-b} ${top / 2} ${-b} ${top}Q0 ${top + 10} ${b} ${top}C${b} ${top / 2} ${low} 0 ${leg} 2`);
  return { back: shape(seat, colour), front: flat(seat, colour) + curve(edge, 6) };
}

// ---------------------------------------------------------------- feet

export type Feet = 'foot' | 'foot.sole';

/** A foot hangs from the ankle at 0, 0, its toes to the left; `legs` is the colour where there is no shoe. */
export function feet(m: Measures, shoes: string, legs: string): Record<Feet, string> {
  const bare = shoes === 'bare';
  const f = m.foot;
  const size = m.legWidth / 22;
  // A bare ankle is as wide as the leg, so that no step shows between them.
  const a = (m.legWidth - 2) / size;
  const scaled = (svg: string) => <g transform={`scale(${size.toFixed(2)} 1)`}>{svg}</g>;
  const naked =
    shape(
      tidy(
        `M${a} -9C${a + 3} 2 ${a + 4} ${f - 3} 14 ${f - 3}H-32C-46 ${f - 3} -44 ${f * 0.35} -30 ${f * 0.1}` +
          `C${-a - 3} -2 ${-a} -5 ${-a} -9Z`,
      ),
      legs,
    ) +
    flat(tidy(`M${3 - a} -14H${a - 3}V-3H${3 - a}Z`), legs) +
    curve(`M-36 ${f * 0.5}v${f * 0.3}M-27 ${f * 0.5}v${f * 0.3}`, 4);
  const shoe =
    shape(`M20-10C23 0 24 ${f - 3} 16 ${f - 3}H-38C-50 ${f - 3}-50 ${f * 0.1}-36-2C-26-4-20-4-19-10Z`, shoes) +
    shape(`M20 ${f - 10}Q24 ${f - 3} 16 ${f - 3}H-38Q-46 ${f - 3}-47 ${f - 10}Z`, '#FFF8EC', 5);
  const sole = 'M-21 6C-24-14-32-30-27-46C-22-62 16-64 23-46C29-30 22-14 20 6Q0 16-21 6Z';
  return {
    foot: scaled(bare ? naked : shoe),
    // Who sits on the ground shows the soles.
    'foot.sole': (
      <g transform={`translate(0 ${(m.legWidth * 0.3).toFixed(1)}) scale(${Math.min(size * 0.8, m.torso / 130).toFixed(2)})`}>
        {bare
          ? shape(sole, legs) +
            flat('M-13 0C-14-8 12-8 12 0Q0 8-13 0ZM-18-34C-16-46 12-48 16-36Q0-26-18-34Z', shade(legs, 0.16)) +
            curve('M-14-52v8M-4-55v8M7-54v8M16-49v7', 4)
          : shape('M-29 10C-35-14-44-32-38-54C-31-78 25-80 34-54C41-32 33-14 29 10Q0 24-29 10Z', shoes) +
            shape(sole, '#FFF3DC', 5) +
            curve('M-19-12Q0-18 19-12M-20-34h40M-17-45h34', 5, '#E0B98E')}
      </g>
    ),
  };
}
