/*
 * Lays out the two views that the popup's code switches between: a large label for one hint and a
 * scroll view for the whole list, both over the same sheet. The scroll view starts hidden, and its
 * label hangs from its top edge so that longer text grows downwards.
 */
import { ScrollView } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

/**
 * The keys of "fields" must match the stored fields of the class, and their nodes the names below.
 */
export default (
  <Popup
    name="StepByStepTipsPopup"
    title="ui.step_by_step_tips_popup.title"
    mood="wink"
    height={640}
    fields={{
      tipsText: { $node: 'tipsText', component: 'Label' },
      answerText: { $node: 'answerText', component: 'Label' },
      answerScrollViewNode: { $node: 'answers' },
    }}
    inside={[
      <Board name="sheet" piece="row" state="fresh" at={[0, 60]} size={[room + 16, 340]} />,
      <Ink name="tipsText" at={[0, 60]} size={[room - 40, 300]} fontSize={42} bold />,
      <ScrollView name="answers" at={[0, 60]} size={[room - 30, 316]} hidden>
        <Ink name="answerText" anchor={[0.5, 1]} size={[room - 40, 40]} fontSize={31} lineHeight={42} overflow="wrap" align="left" bold />
      </ScrollView>,
    ]}
  >
    <BigButton name="btnCancel" say="ui.step_by_step_tips_popup.btn_ok" at={[0, -194]} size={[380, 112]} />
  </Popup>
);
