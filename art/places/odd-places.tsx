/** Places of another kind: under the earth, under water, among the stars, and plain patterns for puzzles. */
import { clear, mix, wash } from '../base';
import { band, beams, brushwork, contact, dabs, dice, discs, halo, motes, times, touch } from './brush';
import { frame, light, lit, shaded, tone } from './light';
import { ground, hill, rock, stars } from './nature';
import type { Look } from './place';
import { tree } from './plants';

export const oddPlaces = {
  cave: ({ wall = '#8A78B0', ground: floor = '#9A86B4', accent = '#5FE0D8' }: Look) => {
    const far = tone(wall);
    return (
      <>
        {band(frame.top, 1100, wash(light().sky))}
        {halo(330, 600, 330, '#FFF8E0', 1)}
        {hill(770, 50, '#8FCB80', { far: 0.35, seed: 4 })}
        {tree(420, 800, 170, { far: 0.25 })}
        {hollow(340, 640, 170, 230, lit(far, 0.25), 4)}
        {halo(340, 600, 420, '#FFE9B8', 0.6)}
        {hollow(350, 620, 290, 380, far, 9)}
        {halo(340, 640, 470, '#FFD9A0', 0.3)}
        {hollow(370, 600, 410, 600, shaded(far, 0.5), 14)}
        {ground(820, floor)}
        {halo(340, 880, 430, '#FFE9B8', 0.75, 74)}
        {rock(0, 900, 260, { colour: wall })}
        {rock(760, 890, 250, { colour: wall })}
        {rock(600, 872, 90, { colour: wall })}
        {crystals(130, 890, 130, accent)}
        {crystals(650, 900, 160, '#E08AF0')}
        {beams(300, 420, 900, { count: 3, turn: 66, strength: 0.4, colour: '#FFF0C4' })}
        {motes(18, { colour: '#FFF3C8', from: 400 })}
      </>
    );
  },

  'under-water': ({ ground: sand = '#FFE0AE', accent = '#FF7F8A' }: Look) => {
    const sea = tone('#1E9FC8');
    return (
      <>
        {band(frame.top, 1734, wash([lit(tone('#7FE8E4'), 0.5), [tone('#3CC4DC'), 0.22], [sea, 0.5], shaded(sea, 0.35)]))}
        {halo(200, -140, 620, '#F4FFE0', 0.9)}
        {hill(790, 210, '#57B6DC', { far: 0.4, seed: 6, step: 120 })}
        {[-40, 250, 330, 520, 800].map((x, i) => coral(x, 830, 150 + (i % 3) * 40, '#4FA9D4'))}
        {fishes(470, 560, '#D8FBFF')}
        {hill(850, 120, '#2F9CC4', { far: 0.12, seed: 11, step: 140 })}
        <path
          d="M-175 850Q100 800 375 832T925 826V1534H-175Z"
          fill={wash([lit(tone(sand), 0.5), [mix(tone(sand), '#8FD8E8', 0.24), 0.3], mix(tone(sand), sea, 0.62)])}
        />
        <path
          fill={clear('#FFFFFF', 0.2)}
          d={times(22, (i) => touch(-150 + ((i * 197) % 1060), 880 + ((i * 67) % 420), 90 + (i % 4) * 34, 7, (i % 3) * 0.12 - 0.12))}
        />
        {weed(60, 900, 430, '#3FB87A')}
        {weed(-60, 920, 380, '#4FA86A')}
        {weed(690, 890, 360, '#4FC08A')}
        {weed(790, 920, 440, '#3FA878')}
        {coral(160, 900, 150, accent)}
        {coral(600, 890, 120, '#FFB04F')}
        {rock(30, 950, 190, { colour: '#7F8FC0' })}
        {rock(730, 940, 170, { colour: '#7F8FC0' })}
        {coral(740, 880, 100, '#C98AF0')}
        {beams(120, -260, 1700, { count: 6, width: 58, strength: 0.42, colour: '#F0FFE8', spread: 8, turn: 68 })}
        {times(16, (i) => {
          const [x, y, r] = [(i * 277 + (i % 3) * 90) % 740, 100 + ((i * i * 67) % 760), 5 + (i % 4) * 5];
          return (
            <>
              <circle cx={x} cy={y} r={r} fill="#FFFFFF" fill-opacity={0.2} />
              <circle cx={x - r * 0.3} cy={y - r * 0.3} r={r * 0.3} fill="#FFFFFF" fill-opacity={0.85} />
            </>
          );
        })}
      </>
    );
  },

  'outer-space': ({ ground: dust = '#B9A6E0', accent = '#FF9F6A' }: Look) => (
    <>
      {band(frame.top, 1734, wash(['#140F3E', '#2A1C6A', '#4F2C8A', '#7A3F98']))}
      {[
        [120, 200, 420, '#5F6CFF'],
        [640, 420, 460, '#E0509A'],
        [260, 640, 440, '#8A5CF0'],
        [560, 80, 260, '#3FB0E8'],
      ].map(([x, y, r, colour]) => halo(+x, +y, +r, String(colour), 0.55, +r * 0.6))}
      {stars(150, 850)}
      {stars(60, 700, 4)}
      {planet(540, 300, 120, accent, true)}
      {planet(130, 520, 46, '#6FD9C0')}
      {planet(690, 620, 26, '#FFD34E')}
      <path d="M-175 890Q375 740 925 890V1534H-175Z" fill={wash([lit(dust, 0.5), dust, shaded(dust, 0.6)])} />
      {halo(330, 850, 560, '#E8D8FF', 0.5, 60)}
      {dabs(-150, 900, 1000, 560, [lit(dust, 0.5), shaded(dust, 0.4)], { strength: 0.35 })}
      {[
        [110, 930, 90],
        [660, 916, 70],
        [30, 1210, 130],
        [700, 1240, 120],
        [360, 868, 40],
      ].map(([x, y, r]) => crater(x, y, r, dust))}
    </>
  ),

  rays: ({ wall = '#FFC24F', accent = '#FF9A4A' }: Look) => (
    <>
      {band(frame.top, 1734, tone(accent))}
      <path
        fill={tone(wall)}
        d={times(16, (i) => {
          const [a, b] = [(i / 16) * Math.PI * 2, ((i + 0.5) / 16) * Math.PI * 2];
          return `M375 640L${375 + Math.cos(a) * 1500} ${640 + Math.sin(a) * 1500}L${375 + Math.cos(b) * 1500} ${640 + Math.sin(b) * 1500}Z`;
        })}
      />
      {halo(375, 640, 760, lit(tone(wall), 0.9), 0.95)}
      {brushwork(-170, -190, 1080, 1700, ['#FFFFFF'], { count: 12, length: 420, thick: 40, turn: -0.6, strength: 0.06 })}
      {calmFloor(tone(accent))}
    </>
  ),

  dots: ({ wall = '#8ADBD0', accent = '#FFFFFF' }: Look) => (
    <>
      {band(frame.top, 1734, wash([lit(tone(wall), 0.4), tone(wall), shaded(tone(wall), 0.2)], 'slant'))}
      <path
        fill={clear(tone(accent), 0.24)}
        d={discs(
          Array.from({ length: 150 }, (_, i) => [
            frame.left + 20 + (i % 10) * 120 + (Math.floor(i / 10) % 2) * 60,
            frame.top + 30 + Math.floor(i / 10) * 120,
            26 + (Math.floor(i / 10) / 15) * 12,
          ]),
        )}
      />
      {halo(300, 480, 700, lit(tone(wall), 0.9), 0.7)}
      {calmFloor(tone(wall))}
    </>
  ),

  squares: ({ wall = '#B7A6F2', accent = '#FFFFFF' }: Look) => (
    <>
      {band(frame.top, 1734, wash([lit(tone(wall), 0.4), tone(wall), shaded(tone(wall), 0.25)], 'slant'))}
      <path
        fill={clear(tone(accent), 0.15)}
        transform="rotate(45 375 667)"
        d={times(400, (i) =>
          ((i % 20) + Math.floor(i / 20)) % 2
            ? ''
            : `M${-725 + (i % 20) * 110 + 6} ${-433 + Math.floor(i / 20) * 110 + 6}h86q6 0 6 6v86q0 6 -6 6h-86q-6 0 -6 -6v-86q0 -6 6 -6Z`,
        )}
      />
      {halo(300, 480, 700, lit(tone(wall), 0.9), 0.75)}
      {calmFloor(tone(wall))}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;

/** A pool of light for figures to stand in where there is no ground. */
const calmFloor = (own: string) => (
  <>
    {halo(375, 1080, 520, shaded(own, 0.5), 0.34, 110)}
    {halo(375, 1050, 430, lit(own, 0.9), 0.6, 76)}
  </>
);

/** A wall of rock with a jagged hole to look through, its rim catching the light. */
const hollow = (x: number, y: number, rx: number, ry: number, colour: string, seed: number) => {
  const roll = dice(seed);
  const rim = Array.from({ length: 17 }, (_, i) => {
    const turn = (i / 17) * Math.PI * 2;
    const out = 1 + roll(-0.11, 0.11);
    return [x + Math.cos(turn) * rx * out, y + Math.sin(turn) * ry * out];
  });
  const path = (grow: number) =>
    `M${rim.map(([px, py], i) => `${(x + (px - x) * (grow + (i % 3) * (grow - 1) * 0.7)).toFixed(1)} ${(y + (py - y) * (grow + (i % 2) * (grow - 1) * 0.6)).toFixed(1)}`).join('L')}Z`;
  return (
    <>
      <path
        fill-rule="evenodd"
        d={`M-175 -200H925V1000H-175Z${path(1)}`}
        fill={wash([shaded(colour, 0.5), colour, shaded(colour, 0.15)])}
      />
      <path fill-rule="evenodd" d={path(1.1) + path(1)} fill={clear(lit(colour, 0.6), 0.4)} />
      <path
        fill={clear(shaded(colour, 0.6), 0.3)}
        d={times(16, (i) => {
          const turn = roll(0, 6.28);
          return touch(
            x + Math.cos(turn) * rx * (1.35 + (i % 3) * 0.16),
            y + Math.sin(turn) * ry * (1.28 + (i % 3) * 0.14),
            ry * 0.3,
            15,
            turn + 1.3,
          );
        })}
      />
    </>
  );
};

const crystals = (x: number, y: number, height: number, colour: string) => (
  <>
    {halo(x, y - height * 0.4, height * 1.5, colour, 0.6)}
    {[
      [-0.34, 0.62, -20],
      [0.36, 0.56, 22],
      [0, 1, 2],
    ].map(([dx, tall, tilt]) => {
      const [w, t] = [height * 0.15, height * tall];
      return (
        <g transform={`translate(${x + dx * height * 0.6} ${y}) rotate(${tilt})`}>
          <path
            d={`M${-w} 0V${-t * 0.72}L0 ${-t}L${w} ${-t * 0.72}V0Z`}
            fill={wash([mix(colour, '#FFFFFF', 0.6), colour, shaded(colour, 0.4)])}
          />
          <path d={`M${-w} 0V${-t * 0.72}L0 ${-t}L${-w * 0.1} ${-t * 0.66}V0Z`} fill="#FFFFFF" fill-opacity={0.38} />
        </g>
      );
    })}
  </>
);

/** A far shoal, all swimming one way. */
const fishes = (x: number, y: number, colour: string) => (
  <path
    fill={clear(colour, 0.5)}
    d={times(11, (i) => {
      const [px, py] = [x + ((i * 47) % 150), y + ((i * 29) % 90)];
      return touch(px, py, 24, 7) + touch(px - 13, py - 3, 10, 4, 0.8) + touch(px - 13, py + 3, 10, 4, -0.8);
    })}
  />
);

/** Kelp: three swaying stems with a leaf at every turn. */
const weed = (x: number, y: number, height: number, colour: string) =>
  [0.72, 1, 0.84]
    .map((part, stem) => {
      const own = mix(tone(colour), '#4FC8D8', 0.1 + stem * 0.08);
      const at = (up: number) => [x + (stem - 1) * 40 + Math.sin(up * 5 + stem * 2) * 22 * up, y - height * part * up];
      return (
        <path
          fill={wash([lit(own, 0.55), own, shaded(own, 0.4)])}
          d={times(15, (i) => {
            const [[px, py], [qx, qy]] = [at(i / 15), at((i + 1) / 15)];
            const size = 78 - i * 2.6;
            return (
              touch((px + qx) / 2, (py + qy) / 2, height * part * 0.1, 5, Math.atan2(qy - py, qx - px)) +
              touch(qx + (i % 2 ? 1 : -1) * size * 0.36, qy - size * 0.2, size, 13, i % 2 ? -0.6 : Math.PI + 0.6)
            );
          })}
        />
      );
    })
    .join('');

const coral = (x: number, y: number, height: number, colour: string) => {
  const own = mix(tone(colour), '#5FC8DC', 0.12);
  const arm = (fromX: number, fromY: number, turn: number, length: number, thick: number): string => {
    const [toX, toY] = [fromX + Math.cos(turn) * length, fromY + Math.sin(turn) * length];
    return (
      `<path d="M${fromX.toFixed(0)} ${fromY.toFixed(0)}L${toX.toFixed(0)} ${toY.toFixed(0)}" stroke-width="${thick.toFixed(0)}"/>` +
      (thick < 10 ? '' : arm(toX, toY, turn - 0.5, length * 0.72, thick * 0.72) + arm(toX, toY, turn + 0.45, length * 0.76, thick * 0.72))
    );
  };
  return (
    <>
      {contact(x, y, height * 0.5)}
      <g stroke={shaded(own, 0.25)} stroke-linecap="round">
        {arm(x + 5, y, -1.57, height * 0.36, height * 0.16)}
      </g>
      <g stroke={lit(own, 0.2)} stroke-linecap="round">
        {arm(x, y - 4, -1.57, height * 0.36, height * 0.12)}
      </g>
    </>
  );
};

const planet = (x: number, y: number, r: number, colour: string, ring = false) => (
  <>
    {halo(x, y, r * 2, colour, 0.5)}
    <circle cx={x} cy={y} r={r} fill={wash([mix(colour, '#FFFFFF', 0.5), colour, shaded(colour, 0.75)], 'slant')} />
    <path
      d={[-0.4, -0.05, 0.35].map((at, i) => touch(x + r * 0.05, y + r * at, r * (1.5 - i * 0.1), r * 0.13, -0.25)).join('')}
      fill="#FFFFFF"
      fill-opacity={0.22}
    />
    {ring && (
      <path
        transform={`rotate(-16 ${x} ${y})`}
        d={
          `M${x - r * 0.98} ${y - r * 0.1}Q${x - r * 1.9} ${y + r * 0.16} ${x - r * 1.2} ${y + r * 0.36}` +
          `Q${x} ${y + r * 0.66} ${x + r * 1.2} ${y + r * 0.36}Q${x + r * 1.9} ${y + r * 0.16} ${x + r * 0.98} ${y - r * 0.1}`
        }
        fill="none"
        stroke={wash(['#FFF0C8', '#F7B8D0', '#B99AF0'], 'right')}
        stroke-width={r * 0.15}
        stroke-linecap="round"
      />
    )}
  </>
);

const crater = (x: number, y: number, r: number, dust: string) => (
  <>
    <ellipse cx={x} cy={y} rx={r} ry={r * 0.3} fill={lit(dust, 0.5)} />
    <ellipse cx={x + r * 0.05} cy={y + r * 0.03} rx={r * 0.86} ry={r * 0.23} fill={wash([shaded(dust, 0.6), shaded(dust, 0.25)])} />
  </>
);
