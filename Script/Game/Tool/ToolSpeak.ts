import { DragonBonesUtils } from 'Script/Core/Utils/DragonBonesUtils';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { Component, component, Label, type Node, stored, type Tween, tween } from 'engine';
import { AnimationType } from './AnimationType';
import { SpeechFrame } from './SpeechFrame';

/** A text stays a little longer than its line. */
const afterglow = 0.3;
const blink = 0.2;

/** Shows what somebody says: in a bubble with a blinking mouth, with a talking figure, or as a subtitle. It makes no sound. */
@component('ToolSpeak')
export class ToolSpeak extends Component {
  @stored sayFrame: Node | null = null;
  /** The open mouth. A level may change or clear it at any time. */
  @stored sayNode: Node | null = null;
  /** Where the last line stood: a bubble, or the subtitle's own strip. */
  private lastFrame: Node | null = null;
  /** The mouth of the last line, which a new one may cut off while it is open. */
  private lastMouth: Node | null = null;
  private falling: Tween | undefined;
  /** What a talking figure has still to do when its line is over. */
  private rest: (() => void) | undefined;

  override onLoad() {
    this.sayFrame ??= this.node.child('sayFrame');
    this.sayNode ??= this.node.children[0]?.child('sayNode') ?? null;
  }

  speak(text: string, duration: number, type = AnimationType.ANIMATION, animation?: string, animationAfter?: string, override?: string) {
    if (type === AnimationType.NONE) this.subtitle(text, duration, override);
    else if (type === AnimationType.ANIMATION) this.speakForAnimation(text, duration);
    else this.speakForSkeleton(type, text, animation, animationAfter, duration);
  }

  subtitle(text: string, duration: number, override?: string) {
    this.showFor(this.node, override || text, duration);
  }

  subtitleAddSay(text: string, duration: number) {
    this.showFor(this.node, text, duration, this.sayNode);
  }

  speakForAnimation(text: string, duration: number) {
    if (this.sayFrame) this.showFor(this.sayFrame, text, duration, this.sayNode);
  }

  speakForSkeleton(type: AnimationType, text: string, animation?: string, animationAfter?: string, duration = 2) {
    const act = (name: string) => {
      if (type === AnimationType.SPINE) SpineUtils.play(this.node, name);
      else DragonBonesUtils.play(this.node, name, -1);
    };
    const frame = this.sayFrame;
    if (animation) act(animation);
    if (!frame) return;
    this.showFor(frame, text, duration);
    if (!animationAfter) return;
    const rest = () => {
      this.rest = undefined;
      act(animationAfter);
    };
    this.rest = rest;
    tween(frame).delay(duration).call(rest).start();
  }

  get isTalking() {
    return !!(this.lastFrame ?? this.sayFrame)?.active;
  }

  /** Interrupted: the text goes, and the mouth shuts. */
  hush() {
    const frame = this.lastFrame ?? this.sayFrame;
    frame?.stopTweens();
    for (const node of [frame, this.sayNode, this.lastMouth]) if (node) node.active = false;
    this.rest?.();
  }

  /** Somebody else begins when this line is over: it needn't linger for slow readers, unless it is kept. */
  makeWay() {
    if (this.falling?.running) this.hush();
  }

  /** The frame's first child carries the label. A new line ends the one before it. */
  private showFor(frame: Node, text: string, duration: number, mouth: Node | null = null) {
    frame.stopTweens();
    this.rest = undefined;
    this.lastFrame = frame;
    frame.active = true;
    const label = frame.children[0]?.getComponent(Label);
    if (label) label.text = text;
    frame.getComponent(SpeechFrame)?.fit();
    if (this.lastMouth && this.lastMouth !== mouth) this.lastMouth.active = false;
    this.lastMouth = mouth;

    const flip = () => {
      if (mouth) mouth.active = !mouth.active;
    };
    if (mouth) {
      flip();
      tween(frame).repeatForever(tween().delay(blink).call(flip)).start();
    }
    const fall = () => {
      frame.stopTweens();
      if (mouth) mouth.active = false;
      frame.active = false;
    };
    this.falling = tween(frame)
      .delay(duration + afterglow)
      .call(fall)
      .start();
  }
}
