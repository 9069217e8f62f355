/**
 * A popup is a dimmed level, a board with a title, something on it, and buttons:
 *
 *     popup({ title: '时间到', mood: 'shock', height: 200, inside: say('…'), buttons: [{ text: '加时间', icon: 'film' }] })
 */
import { clear, screen, wash } from '../base';
import { type PlaceName, place } from '../places';
import { type StillName, still, stillNames } from '../scenes/stills';
import { type Choice, choices, roundButton, type Tone } from './buttons';
import { type Mood, mascot } from './mascot';
import { panel } from './panels';
import { label } from './text';

/** A level with its buttons, as it waits under a popup; a place alone is calmer where a picture lies on it. */
export const level = (name: StillName | PlaceName = 'slipper') => (
  <>
    {(stillNames as string[]).includes(name) ? still(name as StillName) : place(name as PlaceName)}
    {roundButton({ x: 72, y: 150 })}
    {roundButton({ x: 678, y: 150, icon: 'settings' })}
  </>
);

/** What a popup covers, dimmed; `light` glows behind what matters, around y. */
export const behind = ({ over = level(), light = '', y = 500 } = {}) => (
  <>
    {over}
    <rect {...screen} fill="#22103F" fill-opacity={180 / 255} />
    {light && <circle cx={375} cy={y} r={470} fill={wash([clear(light, 0.85), clear(light, 0)], 'out')} />}
  </>
);

export interface Popup {
  title?: string;
  tone?: Tone;
  /** The host looks over the board. */
  mood?: Mood;
  /** A button in the corner. */
  close?: boolean;
  /** Drawn around x = 0, the middle of the board, from y = 0 down to `height`; `room` units wide. */
  inside: string;
  height: number;
  /** One below the other; those in a list of their own stand side by side. */
  buttons?: (Choice | Choice[])[];
  /** A small line below the board, such as "tap anywhere to close". */
  hint?: string;
  /** Drawn behind the board, whose upper edge is at y = 0. */
  back?: string;
  /** What it covers: a level unless told otherwise, and the light behind the host. */
  over?: string;
  light?: string;
}

export function popup({
  title = '',
  tone = 'yellow',
  mood,
  close = false,
  inside,
  height,
  buttons = [],
  hint = '',
  back = '',
  over,
  light = '#FFC65A',
}: Popup) {
  const head = title ? 92 : 62;
  const board = head + height + buttons.length * 132 + 70;
  // With his bulb the host is a head taller.
  const tall = mood === 'idea';
  const top = Math.max(tall ? 400 : mood ? 340 : 150, Math.round((screen.height - board) / 2 + (mood ? 100 : 0)));
  return (
    <>
      {behind({ over, light: mood ? light : '', y: top - 60 })}
      {back && <g transform={`translate(375 ${top})`}>{back}</g>}
      {mood && mascot({ x: 375, y: top - (tall ? 88 : 98), scale: tall ? 1.06 : 1.2, mood })}
      {panel({ x: 65, y: top, width: 620, height: board, title, tone, close })}
      <g transform={`translate(375 ${top + head})`}>{inside}</g>
      {buttons.map((row, i) => choices([row].flat(), { y: top + head + height + 14 + i * 132 }))}
      {hint && label(hint, { x: 375, y: top + board + 56, size: 30, outline: false, colour: '#E9DCFF', width: 640 })}
    </>
  );
}
