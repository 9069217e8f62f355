import { Component, component, type Node, stored } from 'engine';
import { AnimationType } from './AnimationType';

/** What has to happen to an item before it counts. */
export enum ChangeType {
  NONE = 0,
  /** A tap. */
  CLICK = 1,
  /** A long press. */
  TOUCHE = 2,
}

/** Marks a thing that belongs to a partner; the matching level types act on it. */
@component('ToolMate')
export class ToolMate extends Component {
  /** Where things change places: the mark of the slot that it stands in. */
  connectorMark = '';
  /** It has had its tap or press. */
  changed = false;
  /** Where it has found its place. */
  connector: Node | null = null;
  @stored changeType = ChangeType.NONE;
  /** Seconds that a long press takes at least. */
  @stored touchTime = 0;
  /** What partners share; without one it is the node's name. */
  @stored mark = '';
  @stored pairIndex = 1;
  /** Without it the partner refuses the thing. */
  @stored isApply = true;
  @stored soundNodeName = '';
  @stored soundName = '';
  /** Shown after the match. */
  @stored showImageName = '';
  @stored animationType = AnimationType.NONE;
  @stored animation = '';
  @stored animationAfter = '';
}
