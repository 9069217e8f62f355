import { clear, type Mood, mascot, type Tone, wash } from 'art';
import { type DetailedPicture, Node, Sprite } from 'engine/scene';
import type { ComponentData, NodeData } from 'jsx';
import { Board } from './board';
import { moving } from './movement';
import { RoundButton } from './round-button';
import { Words } from './words';

/** Everything important stays within this part of the screen; phones show more above and below, tablets at the sides. */
const screen = { width: 750, height: 1334 };
const boardWidth = 620;
/** What the board leaves for its content, from side to side. */
export const room = 520;

/** The whole window, with the margins beside a level. */
const wholeWindow = { left: -2000, right: -2000, top: 0, bottom: 0 };

const night = { art: <rect width={16} height={16} fill="#22103F" />, name: 'night' };
const strip: DetailedPicture = { art: <rect width={80} height={64} rx={32} fill="#22103F" />, insets: [34, 0, 34, 0], name: 'strip' };
const glow = (colour: string) => ({
  art: <circle r={470} fill={wash([clear(colour, 0.85), clear(colour, 0)], 'out')} />,
  density: 0.12,
  name: 'glow',
});

/** Breathes, and sways a little. */
const idle = moving(2.4, { angle: '0 0, .6 1.6, 1.8 -1.6, 2.4 0', scaleY: '0 1, 1.2 1.025, 2.4 1' });

interface Props {
  /** Of the popup, its class and its prefab. */
  name: string;
  /** Fields of its component. */
  fields?: Omit<ComponentData, 'type'>;
  /** Height of the board; without one there is none. */
  height?: number;
  /** Phrase key of the ribbon's text. */
  title?: string;
  tone?: Tone;
  /** The host looks over the board. */
  mood?: Mood;
  /** The light behind him. */
  light?: string;
  /** A tap beside the board closes it, as a line below says; some have a cross in the corner as well. */
  closes?: 'beside' | 'cross';
  /** What takes that tap: a node of its own, or the dimmed background. */
  closer?: 'btnClose' | 'btnCancel' | 'background';
  /** Lies on the board ("content/panel"), around its middle. */
  inside?: unknown;
  /** Lies behind the board, around its middle. */
  behind?: unknown;
  /** Lies over the board ("content"), around its middle as well. */
  children?: unknown;
  /** Lies at the screen's edges. */
  beside?: unknown;
}

/** Drawn from behind the board, so that it hides the host's lower half. */
const Host = ({ mood, y }: { mood: Mood; y: number }): NodeData => {
  // With his bulb the host is a head taller.
  const [scale, up] = mood === 'idea' ? [1.06, 88] : [1.2, 98];
  return (
    <Node name="host" at={[0, y + up]} components={[idle]}>
      <Node name="mascot" picture={mascot({ mood, scale })} />
    </Node>
  );
};

/** A board over the dimmed screen: title, host, content, and the ways to close it. */
export const Popup = ({
  name,
  fields,
  height = 0,
  title,
  tone = 'yellow',
  mood,
  light = '#FFC65A',
  closes,
  closer = 'btnClose',
  inside,
  behind,
  beside,
  children,
}: Props): NodeData => {
  // The board and what looks over it lie together in the middle, as far as there is room.
  const least = mood === 'idea' ? 400 : mood ? 340 : 150;
  const top = Math.max(least, Math.round((screen.height - height) / 2 + (mood ? 100 : 0)));
  const middle = height ? screen.height / 2 - top - height / 2 : 0;
  const edge = height / 2;
  return (
    <Node name={name} size={[750, 1334]} edges="fill" components={[{ type: name, ...fields }]}>
      <Sprite name="background" size={[750, 1334]} edges={wholeWindow} picture={night} blocks />
      {closes && (
        <Node name={closer === 'background' ? 'beside' : closer} size={[750, 1334]} edges={wholeWindow}>
          <HowToClose name="hint" y={middle - edge - 50} />
        </Node>
      )}
      <Node name="content" at={[0, middle]} size={[boardWidth, height]}>
        {mood && <Node name="light" at={[0, edge + 60]} picture={glow(light)} />}
        {behind}
        {mood && <Host mood={mood} y={edge} />}
        {height > 0 && (
          <Board name="panel" piece="panel" tone={tone} size={[boardWidth, height]} blocks>
            {inside}
          </Board>
        )}
        {title && <Ribbon say={title} y={edge - 14} tone={tone === 'red' ? 'violet' : 'red'} narrow={closes === 'cross'} />}
        {closes === 'cross' && <RoundButton name="btnCross" icon="close" tone="red" at={[boardWidth / 2 - 26, edge - 22]} face={92} />}
        {children}
      </Node>
      {beside}
    </Node>
  );
};

/** On a strip of its own, for the screen below may have words in that place. */
export const HowToClose = ({ name, y }: { name: string; y: number }): NodeData => (
  <Sprite name={name} at={[0, y]} size={[boardWidth, 64]} anchor={[0.5, 0.5]} picture={strip} sliced>
    <Words name="text" say="common.tips_close" size={[boardWidth - 40, 44]} fontSize={30} colour="#e9dcff" outline={undefined} />
  </Sprite>
);

const Ribbon = ({ say, y, tone, narrow }: { say: string; y: number; tone: Tone; narrow: boolean }) => (
  <Board name="ribbon" piece="ribbon" tone={tone} at={[0, y]} size={[narrow ? 440 : 500, 115]}>
    <Words name="title" say={say} at={[0, 13]} size={[narrow ? 260 : 320, 66]} fontSize={46} outlineWidth={6} />
  </Board>
);
