import { Component, component, stored } from 'engine';
import { AnimationType } from './AnimationType';

export enum AnswerType {
  FIND_FAULT = 0,
  /** With a price. */
  HAGGLE = 1,
}

export enum AnswerTriggerType {
  TOUCH = 0,
  /** Only through the scene's see-through mirror. */
  PERSPECTIVE = 1,
}

/** Marks a thing that can be found, and says what happens then; the level types act on it. */
@component('ToolAnswer')
export class ToolAnswer extends Component {
  @stored answerType = AnswerType.FIND_FAULT;
  /** Stands in the strip of found things. */
  @stored answerText = '';
  @stored priceNum = 0;
  /** The strip shows the price without its sign. */
  @stored priceNumAbs = false;
  @stored triggerType = AnswerTriggerType.TOUCH;
  /** A picture of details opens first, until it is tapped. */
  @stored isShowDetailInfo = false;
  /** Hidden when the thing is found. */
  @stored dramaNodeName = '';
  @stored soundNodeName = '';
  @stored soundName = '';
  /** The picture leaves the scene; its copy lives on in the strip. */
  @stored removeSpriteFrame = true;
  @stored animationType = AnimationType.NONE;
  @stored animation = '';
  @stored animationAfter = '';
  @stored showAnswerClickSound = false;
  @stored answerClickSoundName = '';
  /** Seconds to wait after that sound. */
  @stored answerClickSoundDuration = 0;
}
