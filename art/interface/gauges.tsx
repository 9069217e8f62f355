/** Small things that show how much there is of something, or where one is. */
import { colours, fill, ink, inked, put, shape, stroke, wash } from '../base';
import { type ThingName, thing } from '../things';
import { type Tone, tones } from './buttons';
import { type IconName, icon } from './icons';
import { label } from './text';

/** A dark pill with an icon that sticks out at its left: coins, stars, the clock, steps. `plus` adds a way to get more. */
export const counter = ({ x = 0, y = 0, width = 170, icon: mark = 'coin' as IconName, text = '', plus = false, alarm = false } = {}) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x={14} y={3} width={width - 17} height={54} rx={27} {...inked(alarm ? '#D8344F' : '#57407F')} />
    <rect x={22} y={8} width={width - 34} height={12} rx={6} fill="#fff" fill-opacity={0.16} />
    {icon(mark, { x: 30, y: 29, size: 76 })}
    {label(text, { x: (width + 58 - (plus ? 44 : 8)) / 2, y: 30, size: 32, width: width - 84 - (plus ? 36 : 0), outline: false })}
    {plus && (
      <>
        <circle cx={width - 26} cy={30} r={20} {...inked(tones.green[1], 5)} />
        {icon('plus', { x: width - 26, y: 30, size: 36 })}
      </>
    )}
  </g>
);

/** A bar that fills from the left; `share` goes from 0 to 1. */
export function progress({ x = 0, y = 0, width = 300, height = 40, share = 0.5, tone = 'green' as Tone, text = '' } = {}) {
  const full = Math.max(height - 12, (width - 12) * share);
  return (
    <g transform={`translate(${x} ${y})`}>
      <rect x={3} y={3} width={width - 6} height={height - 6} rx={height / 2 - 3} {...inked('#6B4F86')} />
      {share > 0 && (
        <>
          <rect x={6} y={6} width={full} height={height - 12} rx={height / 2 - 6} fill={wash([tones[tone][0], tones[tone][1]])} />
          <rect x={14} y={10} width={full - 16} height={height * 0.16} rx={height * 0.08} fill="#fff" fill-opacity={0.55} />
        </>
      )}
      {text && label(text, { x: width / 2, y: height / 2, size: height * 0.62 })}
    </g>
  );
}

/** Three stars, `won` of them golden; `arc` lowers the outer ones. */
export const stars = ({ x = 0, y = 0, size = 40, won = 3, arc = 0 } = {}) =>
  [-1, 0, 1]
    .map((i) =>
      icon(won > i + 1 ? 'star' : 'starEmpty', {
        x: x + i * size * 1.02,
        y: y + Math.abs(i) * arc,
        size: size * (arc && !i ? 1.25 : 1),
        turn: arc ? i * 14 : 0,
      }),
    )
    .join('');

/** Where one is among several pages. */
export const dots = ({ x = 0, y = 0, count = 4, at = 0 } = {}) =>
  Array.from({ length: count }, (_, i) => (
    <circle cx={x + (i - (count - 1) / 2) * 38} cy={y} r={i === at ? 13 : 9} {...inked(i === at ? colours.yellow : '#fff', 5)} />
  )).join('');

/** The little house that the player works for. It stands on 0, 0 and is 300 units wide. */
export const littleHouse = (
  <>
    {shape('M62 -190V-268H100V-170Z', '#D9705A', 7)}
    <rect x={54} y={-284} width={54} height={22} rx={8} {...inked('#FFE0B0', 7)} />
    {shape('M-112 0L-118 -130H118L112 0Z', wash(['#FFF8E2', '#FFD9A0']), 8)}
    {fill('M-114 -126H114V-104Q0 -84 -113 -104Z', '#E8A27C', 0.75)}
    {shape('M-152 -116L-92 -226Q0 -238 92 -226L152 -116Q0 -98 -152 -116Z', wash(['#FF8A6B', '#E0485A']), 8)}
    {stroke(
      'M-120 -148q20 18 40 3q20 18 40 3q20 18 40 2q20 18 40 0q20 16 40 -3M-98 -184q18 16 36 2M0 -182q20 18 40 0q20 16 38 -4',
      7,
      '#B92A5C',
    )}
    {shape('M24 0V-58a30 30 0 0 1 60 0V0Z', colours.mint, 7)}
    <circle cx={72} cy={-32} r={5} fill={ink} />
    <rect x={-82} y={-82} width={74} height={54} rx={8} {...inked('#FFF19A', 7)} />
    {stroke('M-45 -78V-32M-78 -55H-12', 6)}
    {stroke('M-92 -22H2', 20)}
    {stroke('M-90 -22H0', 9, colours.green)}
  </>
);

export interface Gift {
  level: string;
  thing: ThingName;
}

/** Five gifts on the way to the next home: `got` are ticked off, the next one shines. */
export function homeProgress(gifts: Gift[], { x = 375, y = 0, got = 2, text = '' } = {}) {
  const stops = [-212, -111, 0, 111, 212];
  return (
    <g transform={`translate(${x} ${y})`}>
      <rect x={-345} y={6} width={690} height={146} rx={56} fill="#2B1247" fill-opacity={0.4} />
      <rect x={-342} y={0} width={684} height={146} rx={54} {...inked('#6A4BA3')} />
      <rect x={-310} y={8} width={620} height={14} rx={7} fill="#fff" fill-opacity={0.16} />
      <g transform="translate(-72 62)">
        <rect x={-212} y={-11} width={424} height={22} {...inked('#40286F', 5)} />
        <rect x={-212} y={-8} width={stops[Math.max(0, got - 1)] + 212} height={16} fill={wash(['#A9F07C', '#4FC95C'])} />
        {gifts.map((gift, i) => (
          <g transform={`translate(${stops[i]} 0)`}>
            {i === got && <circle r={51} fill="#FFF3A6" fill-opacity={0.75} />}
            <circle r={39} {...inked(i < got ? '#BFEFA8' : i === got ? '#FFF2A8' : '#D9CCEA', 5)} />
            <g opacity={i > got ? 0.55 : 1} transform="scale(.58)">
              {thing(gift.thing, { size: 92 })}
            </g>
            {i < got && icon('check', { x: 26, y: 24, size: 50 })}
            {label(gift.level, { y: 62, size: 23, width: 104, colour: i > got ? '#D9CCEA' : '#fff' })}
          </g>
        ))}
      </g>
      <circle cx={262} cy={64} r={84} fill="#FFE58A" fill-opacity={0.35} />
      {put(littleHouse, { x: 262, y: 108, scale: 0.5 })}
      {label(text, { x: 262, y: 124, size: 30, width: 150, colour: '#FFE981' })}
    </g>
  );
}
