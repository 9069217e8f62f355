import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { engine, Label, Node, Skeleton, Sprite, type TouchEvent } from 'engine';
import { isSeen } from '../../Tool/drawn';
import { LevelVoice } from './LevelVoice';

/** Seconds between two looks at the stage. */
const glance = 0.1;
/** Seconds for which the last picture is enjoyed, and after which a tap ends that: sooner it was meant for the stage. */
const applause = 2.5;
const deaf = 1;
/** Seconds after the last line for a stage that never comes to rest. */
const longest = 8;

interface Sight {
  look?: string;
  /** Where it has been, and from which look to which it has changed. */
  known: Set<string>;
}

/**
 * The last picture of a won level. The win covers it only when the last line is read, all is as it will stay, and the player has
 * had a moment for it.
 */
export abstract class LevelFinale extends LevelVoice {
  private readonly sights = new Map<Node, Sight>();
  private changedAt = 0;

  override decide(isWon?: boolean) {
    if (!this.isDecided) {
      this.changedAt = engine.time;
      this.schedule(() => this.watch(), glance);
    }
    super.decide(isWon);
  }

  /** What has an answer for every tap would cut off the last line. */
  override onTapOrPull(named: Named, callback: (event: TouchEvent) => void, playClick?: boolean) {
    super.onTapOrPull(named, (event) => this.isDecided || callback(event), playClick);
  }

  private watch() {
    const news = [this.mainLayer, this.black].filter((layer) => layer && this.hasNews(layer));
    if (news.length || this.isTalking) this.changedAt = engine.time;
  }

  /** Whether anything is where it never was, or changes as it never did. What goes round and round is no news. */
  private hasNews(node: Node): boolean {
    const sight: Sight = this.sights.get(node) ?? { known: new Set() };
    const { size } = sight.known;
    const look = isSeen(node) ? lookOf(node) : '';
    sight.known.add(`${sight.look} > ${look}`);
    if (look) sight.known.add(placeOf(node));
    sight.look = look;
    this.sights.set(node, sight);
    const news = look ? node.children.filter((child) => this.hasNews(child)) : [];
    return sight.known.size > size || news.length > 0;
  }

  protected override whenEnjoyed(then: () => void) {
    let since = engine.time;
    let isTapped = false;
    const ask = () => {
      if (this.isTalking) since = engine.time;
      if (!isTapped && engine.time - this.changedAt < applause && engine.time - since < longest) return;
      this.unschedule(ask);
      then();
    };
    this.schedule(ask, glance);
    this.onAnyTouch(() => {
      isTapped = engine.time - this.changedAt > deaf;
    });
  }

  /** Wherever it ends on the stage, and whoever takes it there; the top bar lies above. */
  private onAnyTouch(touched: () => void) {
    const pane = new Node('pane');
    pane.setContentSize(3000, 3000);
    pane.swallowTouches = false;
    this.node.addChild(pane, 1);
    for (const layer of [pane, this.mask]) layer?.on('touchend', touched, this);
  }
}

/** Roughly: what breathes or trembles stays in its place. */
const placeOf = ({ worldPosition: { x, y } }: Node) => `${Math.round(x / 100)} ${Math.round(y / 100)}`;

function lookOf(node: Node): string {
  const figure = node.getComponent(Skeleton);
  const worn = figure?.figure?.slots.map(({ alpha }) => alpha).join('');
  // What is played once changes until its end.
  const moment = figure && !figure.loop ? figure.figure?.time.toFixed(1) : '';
  const fading = Math.ceil(node.opacity / 64);
  return [fading, node.getComponent(Sprite)?.frame?.name, node.getComponent(Label)?.text, figure?.animation, worn, moment].join();
}
