/*
 * Holds two panels in the same place: one with the level's picture and the share button, and one,
 * hidden at first, with the card that is earned. The popup's code switches between them and finds
 * their nodes by path. On the award panel the card is drawn twice, pale below and full inside a
 * mask, and the mask's width tells how much of it is won.
 */
import { icon, roundButton } from 'art';
import { Button, Mask, Node, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { Popup, room } from '../resources/elements/popup';
import { Prize, PrizeName } from '../resources/elements/prize';
import { Ink, Words } from '../resources/elements/words';

/**
 * Size of the level's picture, shared by the button, the screen and the cover; the frame adds 36
 * and 40 to it and so reaches 530 by 350.
 */
const picture = [494, 310] as const;
/** More than any screen shows: a tap anywhere closes. */
const everywhere = [3000, 3000] as const;

/**
 * Used on both panels under different names, because the code shows or hides them by path.
 */
const FirstShare = ({ name, y }: { name: string; y: number }) => (
  <Board name={name} piece="row" state="fresh" at={[0, y]} size={[room, 80]}>
    <Node name="bulb" at={[-212, 4]} picture={icon('bulb', { size: 76 })} />
    <Ink name="text" say="hosts.moments.first_share" at={[28, 0]} size={[392, 60]} fontSize={32} bold />
  </Board>
);

/** The card is pale at first; each share of the day brings out a third of it, from the left. */
const card = { length: 300, art: icon('ticket', { size: 290 }) };

/**
 * The mask is anchored at its left edge, at -150, so a change of width moves only its right edge.
 * Its card sits 150 further right, exactly over the pale one; the code reads that same 150 to work
 * out the width, so the card must stay the mask's first child.
 */
export default (
  <Popup name="TTShareMomentsPopup" title="hosts.moments.title" tone="violet" mood="laugh" closes="beside" height={800}>
    <Node name="sharePanel" size={everywhere}>
      <Button name="coverMask" at={[0, 142]} size={picture} pressedScale={0.97}>
        <Board name="screen" piece="toast" size={picture} />
        <Sprite name="cover" size={picture} anchor={[0.5, 0.5]} />
        <Board name="frame" piece="frame" at={[0, -2]} size={[picture[0] + 36, picture[1] + 40]} />
        <Node name="play" picture={roundButton({ icon: 'play', tone: 'red', size: 104 })} />
      </Button>
      <Ink name="tips" say="hosts.moments.offer" at={[0, -82]} size={[room, 56]} fontSize={40} bold />
      <FirstShare name="awardTips1" y={-160} />
      <BigButton name="btnShare" icon="share" say="hosts.moments.share" at={[0, -276]} />
    </Node>
    <Node name="awardPanel" size={everywhere} hidden>
      <PrizeName say="hosts.moments.earned" at={[0, 262]} />
      <Prize y={70} picture={<g opacity={0.25}>{card.art}</g>} still />
      <Mask name="experienceCardMask" at={[-card.length / 2, 70]} anchor={[0, 0.5]} size={[card.length, 300]}>
        <Node name="card" at={[card.length / 2, 0]} picture={card.art} />
      </Mask>
      <Ink name="cardName" say="hosts.moments.card" at={[0, -94]} size={[room, 56]} fontSize={42} bold />
      <Words name="progressText" at={[0, -164]} fontSize={54} colour="#ffc42e" outlineWidth={7} />
      <FirstShare name="awardTips2" y={-276} />
    </Node>
  </Popup>
);
