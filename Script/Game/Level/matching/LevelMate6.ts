import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { t } from 'Script/Core/I18n/translate';
import { type Node, PageView } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import type { ToolMate } from '../../Tool/ToolMate';
import { ItemStrip } from './ItemStrip';
import { LevelMate5 } from './LevelMate5';
import { type Drag, mateOf } from './LevelMateBase';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** What is said when a page is complete. */
export interface MatePageSay {
  /** The text is the level's "sound" of that number; without it `soundName` is a phrase. */
  id?: number;
  soundName: string;
  /** Without one "page_" and the mark. */
  soundNodeName?: string;
}

export interface MateShowHide {
  showNodes: string[];
  hideNodes: string[];
}

const turning = 0.2;

/** The picture has pages, one for each mark; a complete one speaks and turns to the next. */
export class LevelMate6 extends LevelMate5 {
  gamePageView: PageView | null = null;
  sayConfig: Record<string, MatePageSay> = {};
  /** Things may be dropped anywhere on the page that is theirs. */
  connectorIsBg = false;
  /** The node that a match shows is called prefix, mark, joint, pair: "1_3". */
  answerShowNodePrefix = '';
  answerShowNodeJointMark = '_';
  showAndHideConfig: Record<string, MateShowHide> = {};
  /** Flashes when something is dropped on the wrong page. */
  errorNode: Node | null = null;
  _isStepTips = false;
  /** Of the last page that was complete. */
  private pageSpeaker: string | null = null;
  /** Complete pages that have not had their say yet: a quick player fills the next one meanwhile. */
  private pagesEnding = 0;

  override initGame() {
    super.initGame();
    this.gamePageView = this.mainLayer.getComponentInChildren(PageView);
    if (!this.gamePageView) return;
    this.gamePageView.node.on('scroll-began', () => this.onScrollBegan(), this);
    // Bubbles keep to the screen: that of a page that was left would lie over the next one.
    this.gamePageView.node.on('page-turning', () => this.pageSpeaker && this.speaker(this.pageSpeaker).hush(), this);
    this._isStepTips = !!this.leveData?.tipsTextList;
  }

  protected override makeStrip() {
    return new ItemStrip(this.mainLayer);
  }

  anotherMathConditon(_event: Drag, _mate: ToolMate): boolean {
    return true;
  }
  beforeMatchFinish(_mate: ToolMate) {}
  /** Answers with the seconds that the page still stays. */
  beforeScrollPage(_mate: ToolMate): number {
    return 0;
  }

  /** Far pages need not be drawn. */
  onScrollBegan() {
    const view = this.gamePageView;
    for (const [i, page] of (view?.pages ?? []).entries()) page.opacity = Math.abs(i - (view?.pageIndex ?? 0)) <= 1 ? 255 : 0;
  }

  override dragStartEvent(event: Drag) {
    if (this.gamePageView) this.gamePageView.enabled = false;
    super.dragStartEvent(event);
  }

  override dragEndEvent(event: Drag) {
    if (this.gamePageView) this.gamePageView.enabled = true;
    super.dragEndEvent(event);
  }

  protected override connectorsFor(mate: ToolMate): Node[] {
    return this.connectorIsBg ? [this.bg] : super.connectorsFor(mate);
  }

  // ---------------------------------------------------------------- judging

  checkMatch(event: Drag, mate: ToolMate, target: Node): boolean {
    const fits = this.connectorIsBg
      ? this.checkInRect(event.location, target) && this.checkError(this.keyOf(mate))
      : this.isFree(event, target);
    return fits && this.anotherMathConditon(event, mate);
  }

  override checkIsMatch(event: Drag, target: Node): boolean {
    const mate = mateOf(event);
    if (!mate) return false;
    if (!this.checkMatch(event, mate, target)) {
      // In the other mode the page has been judged already.
      if (this.errorNode && !this.connectorIsBg) this.checkError(this.keyOf(mate));
      return false;
    }
    if (!this.connectorIsBg) this.finished.add(target);
    this.settle(mate.node);
    this.strip.remove(mate.node);
    mate.connector = target;
    this.matchSuccess(mate);
    return true;
  }

  /** Whether the page that is open belongs to the mark. */
  checkError(mark: string): boolean {
    const page = (this.gamePageView?.pageIndex ?? 0) + 1;
    if (Number(mark) === page) return true;
    const { errorNode } = this;
    AudioManager.getInstance().playSound(AudioName.error, false, 0.6);
    if (errorNode) {
      errorNode.active = true;
      this.after(0.3, () => this.hide(errorNode));
    }
    return false;
  }

  matchSuccess(mate: ToolMate, isShowMatchNode = true) {
    const name = this.answerShowNodePrefix + this.keyOf(mate) + this.answerShowNodeJointMark + mate.pairIndex;
    if (isShowMatchNode) this.showMatchNode(name);
    this.playEffect(AudioName.yes);
    this.countMatch();
    const tally = this.tallyOf(mate);
    tally.count++;
    this.doMatch(mate);
    const changes = this.showAndHideConfig[name];
    if (changes) this.swap(changes.hideNodes, changes.showNodes);
    const seconds = this.say(mate);
    if (tally.count < tally.total) return;
    this.pagesEnding++;
    this.beforeMatchFinish(mate);
    this.after(seconds, () => this.pageViewEnd(mate));
  }

  showMatchNode(name: string) {
    this.reveal(this.mainLayerNodeMap[name] ?? this.mainLayerNodeMap[`#${name}`], name);
  }

  override doMatch(mate: ToolMate) {
    if (this._isStepTips) GameData.pushStepTips(mate.pairIndex - 1);
  }

  // ---------------------------------------------------------------- pages

  pageViewEnd(mate: ToolMate) {
    this.after(this.sayPage(this.keyOf(mate)), () => {
      const wait = this.beforeScrollPage(mate);
      const page = Number(this.keyOf(mate));
      if (this.gamePageView && page < this.gamePageView.pages.length) this.after(wait, () => this.turnPage(page));
      this.pagesEnding--;
      this.matchFinish(mate);
    });
  }

  private sayPage(mark: string): number {
    const line = this.sayConfig[mark];
    if (!line) return 0;
    const text = line.id === undefined ? undefined : t(`level${this._levelId}.sound${line.id}`);
    this.pageSpeaker = line.soundNodeName || `page_${mark}`;
    return this.speak(this.pageSpeaker, line.soundName, text);
  }

  /** Unless the player has left the page meanwhile. */
  private turnPage(page: number) {
    if (this.gamePageView?.pageIndex !== page - 1) return;
    this.gamePageView.scrollToPage(page, turning);
    this.onScrollBegan();
  }

  override matchFinish(_mate: ToolMate) {
    if (this.isAllMatched() && !this.pagesEnding) this.gamePass();
  }
}
