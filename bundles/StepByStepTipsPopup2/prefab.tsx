/*
 * Lays out two boards one below the other, the new hint above and the list of steps below, with a
 * heading between them. The positions are only a start: HintBoards finds the nodes by name, and
 * for a long hint it moves the lower edge of the upper board, the heading and the upper edge of
 * the list down together. The numbers and the steps are two labels in one scroll view and so
 * scroll as one.
 */
import { icon } from 'art';
import { Label, Node, ScrollView } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { moving } from '../resources/elements/movement';
import { Popup, room } from '../resources/elements/popup';
import { ScrollThumb } from '../resources/elements/scroll-thumb';
import { Ink, Words } from '../resources/elements/words';

/**
 * Shared by the numbers and the steps, since a number stays beside its step only while both have
 * rows of equal height. The 42 is also the row height in HintBoards, which cuts the list to whole
 * rows by it; change both together.
 */
const line = { fontSize: 31, lineHeight: 42, overflow: 'wrap', bold: true } as const;

/**
 * For a hint 42 too high, the new board grows from 136 to 178 and the list board shrinks from 296
 * to 254, with its lower edge still at -198. The tip button is hidden, but its nodes are needed by
 * the stored fields.
 */
export default (
  <Popup
    name="StepByStepTipsPopup2"
    title="ui.step_by_step_tips_popup.title"
    mood="wink"
    height={876}
    fields={{
      answerText: { $node: 'answerText', component: 'Label' },
      answerOldText: { $node: 'answerOldText', component: 'Label' },
      NewTipNode: { $node: 'newTip' },
      oldAnswerScrollViewNode: { $node: 'oldAnswers' },
      btnCancel: { $node: 'btnCancel' },
      btnTip: { $node: 'btnTip' },
      headTips: { $node: 'headTips' },
      promptNumText: { $node: 'promptNum', component: 'Label' },
      videoIcon: { $node: 'video' },
    }}
    inside={[
      <Words name="headTips" say="ui.step_by_step_tips_popup.new_tips" at={[0, 324]} size={[room, 52]} fontSize={42} colour="#ffc42e" />,
      <Board name="newTip" piece="row" state="fresh" at={[0, 220]} size={[room + 16, 136]}>
        <Node
          name="bulb"
          at={[-212, 4]}
          picture={icon('bulb', { size: 88 })}
          components={[moving(1.6, { angle: '0 -10, .8 8, 1.6 -10' })]}
        />
      </Board>,
      <ScrollView name="newAnswer" at={[40, 220]} size={[404, 108]}>
        <Ink name="answerText" anchor={[0.5, 1]} size={[404, 108]} fontSize={36} overflow="wrap" bold />
      </ScrollView>,
      <ScrollThumb list="newAnswer" x={248} />,
      <Ink name="completed" say="ui.step_by_step_tips_popup.completed_tips" at={[0, 122]} size={[room, 40]} fontSize={32} bold />,
      <Board name="list" piece="row" at={[0, -50]} size={[room + 16, 296]} />,
      <ScrollView name="oldAnswers" at={[0, -50]} size={[room - 14, 276]}>
        <Ink name="numbers" at={[-214, 0]} anchor={[0.5, 1]} size={[64, 40]} {...line} align="right" colour="#a8672e" />
        <Ink name="answerOldText" at={[28, 0]} anchor={[0.5, 1]} size={[404, 40]} {...line} align="left" />
      </ScrollView>,
      <ScrollThumb list="oldAnswers" x={248} />,
      <Ink name="order" say="ui.step_by_step_tips_popup.tips_1" at={[0, -220]} size={[room, 34]} fontSize={26} colour="#a8672e" bold />,
      <Node name="btnTip" hidden>
        <Node name="video" />
        <Node name="redPoint">
          <Label name="promptNum" />
        </Node>
      </Node>,
    ]}
  >
    <BigButton name="btnCancel" say="ui.step_by_step_tips_popup.btn_ok" at={[0, -310]} size={[380, 112]} />
  </Popup>
);
