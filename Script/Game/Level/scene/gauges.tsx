import { box, fill, type IconName, icon, ink, inked, put, wash } from 'art';
import { Label, Node, type NodeProps, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Words } from './words';

/** The second row of the top bar: its buttons for more time and more steps stand at the right ends of these. */
const row = 118;
const tall = 104;

/** An icon, or any drawing of some 50 units around 0, 0: `thing('sushi', { size: 50 })`. */
type Mark = IconName | (string & {});
const isDrawing = (mark: Mark) => mark.startsWith('<');

export const Pill = ({ width, mark, colour = '#57407F' }: { width: number; mark?: Mark; colour?: string }) => (
  <g transform={`translate(${-width / 2} -30)`}>
    <rect x={12} y={3} width={width - 15} height={54} rx={27} {...inked(colour)} />
    <rect x={22} y={8} width={width - 34} height={12} rx={6} fill="#fff" fill-opacity={0.16} />
    {mark && (isDrawing(mark) ? put(mark, { x: 30, y: 29 }) : icon(mark as IconName, { x: 30, y: 29, size: 76 }))}
  </g>
);

const number = { fontSize: 36, colour: '#ffffff', bold: true };

/** "time" reaches further to the right than it shows: found things are counted there. */
export const Clock = (props: Partial<NodeProps>): NodeData => (
  <Node name="time" size={[346, tall]} edges={{ left: 22, top: row }} {...props}>
    <Node name="clockPill" at={[-85, 4]} picture={<Pill width={176} mark="clock" />}>
      <Node name="lastSeconds" picture={<Pill width={176} mark="clock" colour="#E8323F" />} hidden />
      <Label name="timeLabel" at={[10, 0]} size={[76, 44]} text="180" {...number} />
    </Node>
  </Node>
);

export const Steps = (props: Partial<NodeProps>): NodeData => (
  <Node name="steps" size={[160, tall]} edges={{ left: 248, top: row }} {...props}>
    <Node name="gauge" at={[-10, 4]} picture={<Pill width={150} mark="steps" />}>
      <Label name="stepLabel" at={[12, 0]} size={[60, 44]} text="20" {...number} />
    </Node>
  </Node>
);

interface GaugeProps extends Partial<NodeProps> {
  mark?: Mark;
  /** The phrase of its caption. */
  say?: string;
}

/** How many of all are done: the script sets `totalNum` and tells `addProgressNumNode`. */
export const Counter = ({ mark = 'star', say, ...props }: GaugeProps): NodeData => (
  <Node name="numProgress" size={[170, tall]} edges={{ left: 262, top: row }} {...props}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={182} mark={mark} />}>
      <Label name="oneNum" at={[18, 0]} anchor={[1, 0.5]} text="0" {...number} fontSize={32} />
      <Label name="totalNum" at={[18, 0]} anchor={[0, 0.5]} {...number} fontSize={32} />
      {say && <Words name="caption" say={say} at={[20, 38]} size={[142, 28]} />}
    </Node>
  </Node>
);

interface MeterProps extends GaugeProps {
  width?: number;
  /** The name of its number, where the meter gives one. */
  label?: string;
}

/** The number of a `LevelValueMeter`, for the level's `front`. Long ones shrink. */
export const Meter = ({ mark = 'star', say, width = 240, label = 'numLabel', ...props }: MeterProps): NodeData => (
  <Node name="meter" size={[width - 12, tall]} edges={{ left: 262, top: row }} {...props}>
    <Node name="gauge" at={[6, 4]} picture={<Pill width={width} mark={mark} />}>
      <Label name={label} at={[26, 0]} size={[width - 88, 44]} {...number} fontSize={32} />
      {say && <Words name="caption" say={say} at={[20, 38]} size={[width - 40, 28]} />}
    </Node>
  </Node>
);

const gold = (width: number) => (
  <g>
    <rect x={-width / 2} y={-13} width={width} height={26} rx={13} fill={wash(['#FFE98A', '#FFB92E'])} />
    <rect x={8 - width / 2} y={-9} width={width - 16} height={6} rx={3} fill="#fff" fill-opacity={0.55} />
  </g>
);

/** High and dark enough for a white number. */
const pink = (width: number) => fill(box(-width / 2, -19, width, 38, 19), '#FF5F7A');
const onBar = { ...number, fontSize: 30, outline: ink, outlineWidth: 4 };

interface ScoreProps extends Omit<MeterProps, 'label'> {
  /** With it the bar carries its number, "weightLabel", and this one behind a slash. */
  outOf?: number;
  /** The name of the filling, where the script has one of its own. */
  bar?: string;
}

/** How good it is already, as a bar: `addProgress` fills it, and so does an action table. */
export function Score({ say, mark = 'star', width = 182, outOf, bar = 'satisfactionProgress1', ...props }: ScoreProps): NodeData {
  const filling = { art: (outOf ? pink : gold)(width - 70), name: bar.startsWith('#') ? undefined : 'filling' };
  return (
    <Node name="score" size={[width - 12, tall]} edges={{ left: 262, top: row }} {...props}>
      <Node name="gauge" at={[6, 4]} picture={<Pill width={width} mark={mark} />}>
        <Sprite name={bar} at={[outOf ? 24 : 22, 0]} picture={filling} fill="horizontal" fillRange={0} />
        {outOf !== undefined && [
          <Label name="weightLabel" at={[16, 0]} anchor={[1, 0.5]} text="0" {...onBar} />,
          <Label name="weightText" at={[16, 0]} anchor={[0, 0.5]} text={`/${outOf}`} {...onBar} />,
        ]}
        {say && <Words name="caption" say={say} at={[24, 38]} size={[width - 32, 28]} />}
      </Node>
    </Node>
  );
}
