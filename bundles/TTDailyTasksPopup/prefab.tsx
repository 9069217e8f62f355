/*
 * Draws three task rows of one pattern: reward, name, progress bar and button. The popup's code
 * finds its nodes by path, so the numbered names are part of the contract between the two.
 * Whatever depends on a task's state starts hidden or empty and is filled in by the code.
 */
import { type IconName, icon, slice } from 'art';
import { Node, ProgressBar } from 'engine/scene';
import { Board } from '../resources/elements/board';
import { Popup } from '../resources/elements/popup';
import { redPoint } from '../resources/elements/prize';
import { Ink, Words } from '../resources/elements/words';

/**
 * Shared by the blue button and the two boards that cover it; a smaller cover would let blue show
 * at the edges.
 */
const button = [156, 104] as const;
/**
 * Of a full bar. It starts half of this, 108, left of the middle, and the track is 12 longer,
 * which leaves 6 at either end.
 */
const length = 216;

/** Blue while there is something to do; "btn_lq" and "btn_not" lie over it when the reward is there, or gone. */
const Receive = ({ name }: { name: string }) => (
  <Board name={name} piece="button" tone="blue" at={[182, 0]} size={button} components={[{ type: 'Button' }]}>
    <Board name="btn_lq" piece="button" tone="green" size={button} hidden />
    <Board name="btn_not" piece="button" tone="grey" size={button} hidden />
    <Words name="text" at={[0, 6]} size={[122, 60]} fontSize={36} />
    <Node name="redPoint" at={[62, 42]} picture={redPoint} hidden />
  </Board>
);

/**
 * The number goes into the row, its bar, its text and its button, as in "task2/btnReceive2", and
 * picks the phrase of the name.
 */
const Task = ({ number, y, reward, amount }: { number: number; y: number; reward: IconName; amount: string }) => (
  <Board name={`task${number}`} piece="row" at={[0, y]} size={[548, 164]}>
    <Node name="reward" at={[-208, 16]} picture={icon(reward, { size: 96 })} />
    <Words name="amount" text={amount} at={[-208, -46]} size={[100, 40]} fontSize={32} colour="#ffe981" />
    <Ink name="name" say={`hosts.tasks.task${number}`} at={[-26, 26]} size={[240, 76]} fontSize={30} bold />
    <Board name="track" piece="track" at={[-26, -40]} size={[length + 12, 40]} />
    <ProgressBar
      name={`progressBar${number}`}
      at={[-26, -40]}
      size={[length, 40]}
      bar={slice('bar')}
      barAt={[-length / 2, 0]}
      totalLength={length}
    />
    <Words name={`progressBarText${number}`} at={[-26, -40]} size={[120, 34]} fontSize={26} outlineWidth={4} />
    <Receive name={`btnReceive${number}`} />
  </Board>
);

/**
 * Rows are 164 high and 176 apart, which leaves gaps of 12.
 */
export default (
  <Popup
    name="TTDailyTasksPopup"
    title="hosts.tasks.title"
    tone="blue"
    mood="proud"
    closes="cross"
    height={670}
    inside={[
      <Task number={1} y={176} reward="key" amount="×1" />,
      <Task number={2} y={0} reward="clock" amount="24h" />,
      <Task number={3} y={-176} reward="bulb" amount="×1" />,
    ]}
  />
);
