/** The bar above every level: back, goal, settings; time and steps with a way to get more; skip and tips. */
import { inked, stroke, wash } from '../base';
import { roundButton, tones } from './buttons';
import { counter } from './gauges';
import { type IconName, icon } from './icons';
import { label } from './text';

/** The goal on a board that hangs from the flies on two ropes. */
const goalBoard = (text: string) => (
  <g transform="translate(375 154)">
    {stroke('M-180 -170V-47M180 -170V-47', 15)}
    <path d="M-180 -170V-40M180 -170V-40" stroke="#E8B26A" stroke-width={6} stroke-dasharray="11 4" />
    <rect x={-232} y={-42} width={464} height={104} rx={28} fill="#2B1247" fill-opacity={0.25} />
    <rect x={-232} y={-52} width={464} height={104} rx={28} {...inked('#E58A3C')} />
    <rect x={-221} y={-43} width={442} height={80} rx={20} fill={wash(['#FFFDF4', '#FFE7BD'])} />
    {label(text, { y: -3, size: 42, width: 418, rows: 2, colour: '#632A08', outline: false })}
  </g>
);

/** What is left and a way to get more: the green plus asks for a short video. */
const supply = (x: number, mark: IconName, text: string, alarm = false) => (
  <g transform={`translate(${x} 0)`}>
    {counter({ y: 232, width: 206, icon: mark, text, alarm, plus: true })}
    <g transform="translate(186 262)">
      <circle r={29} {...inked(tones.green[1])} />
      {stroke('M-15 -15Q0 -24 15 -15', 6, '#ffffff99')}
      {icon('plus', { size: 50 })}
      {icon('film', { x: 19, y: 21, size: 40 })}
    </g>
  </g>
);

export const levelBar = ({ goal = '', time = '02:45', steps = '8', tips = '1', alarm = false, words = { skip: '', tips: '' } } = {}) => (
  <>
    {goalBoard(goal)}
    {roundButton({ x: 66, y: 152, size: 100, icon: 'back' })}
    {roundButton({ x: 684, y: 152, size: 100, icon: 'settings' })}
    {time && supply(22, 'clock', time, alarm)}
    {steps && supply(262, 'steps', steps)}
    {roundButton({ x: 566, y: 272, size: 96, tone: 'violet', icon: 'skip', text: words.skip })}
    {roundButton({ x: 684, y: 272, size: 104, tone: 'yellow', icon: 'bulb', text: words.tips, badge: tips })}
  </>
);
