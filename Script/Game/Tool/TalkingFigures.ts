import { Component, component, type Node, Skeleton, stored } from 'engine';

/** On a speech bubble: while it is shown these figures talk, and afterwards they do what they did. */
@component('TalkingFigures')
export class TalkingFigures extends Component {
  @stored figures: Node[] = [];
  @stored animation = 'talk';
  private readonly before = new Map<Skeleton, string>();

  override onEnable() {
    for (const skeleton of this.figures.flatMap((figure) => figure.getComponent(Skeleton) ?? [])) {
      // A fall, or whatever else happens once, is neither cut short nor played again.
      if (!skeleton.loop || skeleton.animation === this.animation) continue;
      this.before.set(skeleton, skeleton.animation || 'idle');
      skeleton.setAnimation(this.animation);
    }
  }

  /** What the script has made one of them do meanwhile stays. */
  override onDisable() {
    for (const [skeleton, animation] of this.before) {
      if (skeleton.isValid && skeleton.animation === this.animation) skeleton.setAnimation(animation);
    }
    this.before.clear();
  }
}
