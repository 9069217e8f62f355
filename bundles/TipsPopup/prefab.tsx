/*
 * Builds the tips popup: a picture that advertises the offer, a group holding the tip row and the
 * paid and share buttons, and a larger board for the answer. The script gets some nodes through
 * the fields map and finds others by path, so names and nesting both matter. It also moves the
 * whole group between two heights, which is why positions inside the group are corrected by the
 * height at which each part is shown.
 */
import { effect, icon } from 'art';
import { Label, Node, ScrollView, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { moving } from '../resources/elements/movement';
import { HowToClose, Popup, room } from '../resources/elements/popup';
import { ScrollThumb } from '../resources/elements/scroll-thumb';
import { Ink, Words } from '../resources/elements/words';

/**
 * The full height, with room for the tip's and the answer's button. The script takes off 132 where
 * a level has no tip, and 106 while a bought tip is shown.
 */
const height = 640;
/** Where the group of buttons rests; the tip and the answer are placed from the board's middle. */
const group = { tip: 53, buttons: -53 };
/**
 * The scroll window and the height of the board around it. For an answer in words the script
 * changes both by the same amount, so the 176 between them stay: 96 above the window and 80 below.
 */
const answer = { size: [room, 520] as const, board: 696 };

/** A question on either side of the bulb that answers them. */
const Offer = () => (
  <Node name="offer">
    <Node name="left" at={[-170, 116]} picture={effect('question', { scale: 0.9, turn: -14 })} />
    <Node name="right" at={[170, 116]} picture={effect('question', { scale: 0.9, turn: 14 })} />
    <Node
      name="bulb"
      at={[0, 124]}
      picture={icon('bulb', { size: 196 })}
      components={[moving(1.8, { angle: '0 -6, .9 6, 1.8 -6', scale: '0 1, .9 1.06, 1.8 1' })]}
    />
  </Node>
);

/** What the tip costs: a video, or one of the player's tokens. */
const cost = (
  <Node name="cost" size={[78, 78]}>
    <Sprite name="tipsVideo" anchor={[0.5, 0.5]} picture={icon('film', { size: 72 })} natural />
    <Node name="redPoint" picture={icon('bulb', { size: 80 })} hidden>
      <Board name="badge" piece="badge" at={[36, 28]} size={[44, 40]} />
      <Label name="promptNum" at={[36, 28]} size={[36, 34]} fontSize={25} colour="#ffffff" bold />
    </Node>
  </Node>
);

/**
 * Text and picture share one scroll view and hang from their top edges; AnswerView leaves one of
 * them active. It also looks up frame, imageTips, bg/body, bodyBg and word_close by name, so
 * renaming one of these breaks it.
 */
const Answer = () => {
  // Brings the top of this board level with the top of the popup's: 320 - 348 + 53 = 25. The
  // group's -53 is taken out again because the script rests the group there whenever the answer is
  // shown.
  const middle = height / 2 - answer.board / 2 - group.buttons;
  // Middle of the scroll window, counted from the board's middle: 348 - 96 - 260 = -8, which keeps
  // its upper edge 96 below the board's.
  const top = answer.board / 2 - 96 - answer.size[1] / 2;
  return (
    <Node name="answerContent" size={[620, answer.board]} at={[0, middle]} hidden>
      <Node name="bg" size={[620, answer.board]}>
        <Board name="body" piece="panel" size={[620, answer.board]} blocks>
          <Board name="bodyBg" piece="ribbon" tone="red" at={[0, answer.board / 2 - 14]} size={[500, 115]}>
            <Words name="title" say="ui.tips_popup.title_answer" at={[0, 13]} size={[320, 72]} fontSize={46} outlineWidth={6} />
          </Board>
          <HowToClose name="word_close" y={-answer.board / 2 - 50} />
        </Board>
      </Node>
      <ScrollView name="scrollView" at={[0, top]} size={answer.size}>
        <Ink name="answerText" anchor={[0.5, 1]} size={[room, 40]} fontSize={38} lineHeight={54} overflow="wrap" align="left" bold />
        <Sprite name="answerImage" anchor={[0.5, 1]} size={answer.size} natural />
      </ScrollView>
      <ScrollThumb list="scrollView" x={room / 2 + 10} />
      <Board name="frame" piece="frame" at={[0, top - 2]} size={[answer.size[0] + 36, answer.size[1] + 40]} hidden />
      <Ink name="imageTips" size={[room, 40]} fontSize={32} overflow="wrap" bold hidden />
    </Node>
  );
};

/**
 * The keys of fields match the stored members of the script. Its buttonStep of 132 is the distance
 * between the buttons at -13 and -145, and its groupY repeats the heights in group, so a change
 * here has to be made there too. Each share button takes the exact place of its paid twin, as the
 * script swaps them by visibility alone.
 */
export default (
  <Popup
    name="TipsPopup"
    title="ui.tips_popup.title_tips"
    mood="wink"
    closes="beside"
    closer="btnCancel"
    height={height}
    fields={{
      btnGetTips: { $node: 'btnGetTips' },
      btnGetTipsForShare: { $node: 'btnGetTipsForShare' },
      tipContent: { $node: 'tipContent' },
      btnGetAnswer: { $node: 'btnGetAnswer' },
      btnGetAnswerForShare: { $node: 'btnGetAnswerForShare' },
      answerContent: { $node: 'answerContent' },
      tipText: { $node: 'tipText', component: 'Label' },
      answerText: { $node: 'answerText', component: 'Label' },
      answerImage: { $node: 'answerImage', component: 'Sprite' },
      answerScrollViewNode: { $node: 'scrollView' },
      promptNum: { $node: 'promptNum', component: 'Label' },
      tipsVideo: { $node: 'tipsVideo' },
    }}
    inside={<Offer />}
  >
    <Node name="buttons" at={[0, group.buttons]}>
      <Board name="tipContent" piece="row" state="fresh" at={[0, 108 - group.tip]} size={[room + 16, 232]} blocks>
        <Node name="bulb" at={[-206, 0]} picture={icon('bulb', { size: 104, turn: -8 })} />
        <Ink name="tipText" at={[52, 0]} size={[392, 200]} fontSize={42} bold />
      </Board>
      <BigButton name="btnGetTips" marks={[cost]} say="ui.tips_popup.btn_get_tips" at={[0, -13]} />
      <BigButton name="btnGetTipsForShare" icon="share" tone="red" say="ui.tips_popup.btn_get_tips" at={[0, -13]} hidden />
      <BigButton name="btnGetAnswer" iconName="video" icon="film" tone="yellow" say="ui.tips_popup.btn_get_answer" at={[0, -145]} />
      <BigButton name="btnGetAnswerForShare" icon="share" tone="red" say="ui.tips_popup.btn_get_answer" at={[0, -145]} hidden />
      <Answer />
    </Node>
  </Popup>
);
