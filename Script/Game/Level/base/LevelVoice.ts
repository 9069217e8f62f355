import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { phraseKeyOf } from 'Script/Core/I18n/phraseKeys';
import { t } from 'Script/Core/I18n/translate';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { audio, engine, log, type Node } from 'engine';
import type { AnimationType } from '../../Tool/AnimationType';
import { ToolSpeak } from '../../Tool/ToolSpeak';
import { LevelClock } from './LevelClock';

const phraseKey = /level\d{4}/;
/** Of a line's end: the next one may begin a frame early. */
const breath = 0.05;

/** What is heard and said. Lines are chained by their length, which holds with sound off as well. */
export abstract class LevelVoice extends LevelClock {
  private readonly _soundPlayingMap = new Map<string, number>();
  /** The line that is heard, and those who say it. */
  private spoken = { key: '', tools: new Set<ToolSpeak>(), until: 0 };

  checkIsId(name: string) {
    return phraseKey.test(name);
  }

  /** Clips bear the Chinese text of their phrase. */
  changeCNorId(name: string): string {
    return this.checkIsId(name) ? (PolyglotManager.getInstance().t_CN(name) ?? name) : name;
  }

  // ---------------------------------------------------------------- sounds

  /** Cuts off the line or sound that played before. */
  playSound(name: string, loop = false, volume = 1) {
    this.audioComponent.stopCurrentAudio();
    this.audioComponent.playAudio(this.changeCNorId(name), loop, volume);
  }

  stopAudio(name: string) {
    this.audioComponent.stopRepeatAudioByName(this.changeCNorId(name));
  }

  /** Beside whatever plays; above 0 `stopAfter` ends it after so many seconds. */
  playSoundAsync(name: string, loop = false, volume = 1, stopAfter = 0) {
    const clip = this.changeCNorId(name);
    const id = this.audioComponent.playAudioAsync(clip, loop, volume);
    this._soundPlayingMap.set(clip, id);
    if (stopAfter > 0) this.scheduleOnce(() => audio.stop(id), stopAfter);
  }

  stopAudioAsync(name: string) {
    const id = this._soundPlayingMap.get(this.changeCNorId(name));
    if (id !== undefined) this.audioComponent.stop(id);
  }

  getDuration(name: string): number {
    const clip = this.audioComponent.getClipByName(this.changeCNorId(name));
    if (!clip) log.error(`getDuration调用失败，未找到音频：${name}`);
    return clip?.duration ?? 0;
  }

  // ---------------------------------------------------------------- speech

  /** Says a phrase in the speaker's bubble; answers with its length in seconds. */
  speak(named: Named, key: string, text?: string, type?: AnimationType, animation?: string, animationAfter?: string): number {
    const tool = this.findNode(named)?.getComponent(ToolSpeak);
    if (!tool || !key) return silent('speak调用失败，ToolSpeak组件未挂载', named);
    const seconds = this.lengthOf(key, text);
    if (!seconds) return silent(`speak调用失败，未找到音频：${key}`);
    this.takeTurn(tool, key, seconds);
    this.playSound(key);
    tool.speak(text ?? this.shownText(key), seconds, type, animation, animationAfter);
    return seconds;
  }

  subtitle(key: string, text?: string): number {
    return this.sayBelow('subtitle', key, text);
  }

  /** A subtitle with a blinking mouth. */
  subtitleAddSay(key: string, text?: string): number {
    return this.sayBelow('subtitleAddSay', key, text);
  }

  private sayBelow(form: 'subtitle' | 'subtitleAddSay', key: string, text?: string): number {
    if (!this._subtitle) return silent('subtitle调用失败，未找到subtitle节点');
    const tool = this._subtitle.getComponent(ToolSpeak);
    if (!tool) return silent('subtitle调用失败，ToolSpeak组件未挂载');
    const seconds = this.lengthOf(key, text);
    if (!seconds) return silent(`subtitle调用失败，未找到音频：${key}`);
    this.takeTurn(tool, key, seconds);
    this.playSound(key);
    tool[form](text ?? this.shownText(key), seconds);
    return seconds;
  }

  /** A line can still be read. What was hidden with its speaker is not waited for. */
  protected get isTalking(): boolean {
    const { tools, until } = this.spoken;
    return engine.time < until + 0.5 && [...tools].some((tool) => tool.isTalking);
  }

  /** Only one voice is heard: who is cut off by another line takes the words along. Several may say the same. */
  private takeTurn(tool: ToolSpeak, key: string, seconds: number) {
    const { spoken } = this;
    const joinsIn = key === spoken.key;
    const isOver = engine.time >= spoken.until;
    for (const other of spoken.tools) {
      if (joinsIn || other === tool) continue;
      if (isOver) other.makeWay();
      else this.cutShort(other);
    }
    const tools = joinsIn ? spoken.tools : new Set<ToolSpeak>();
    this.spoken = { key, tools: tools.add(tool), until: engine.time + seconds - breath };
  }

  protected cutShort(tool: ToolSpeak) {
    tool.hush();
  }

  /** The curtain doesn't fall on a line: it may say why all was lost. */
  override gameFail(delay = 0.5) {
    super.gameFail(this.isTalking ? Math.max(delay, this.spoken.until + 0.5 - engine.time) : delay);
  }

  /** With a text of its own a line's clip is named by the key itself. */
  private lengthOf(key: string, text?: string): number {
    const clip = text === undefined ? (PolyglotManager.getInstance().t_CN(key) ?? key) : key;
    return this.audioComponent.getClipByName(clip)?.duration ?? 0;
  }

  /** In the player's language, also where a level passes the Chinese sentence instead of a key. */
  protected shownText(keyOrText: string): string {
    return t(PolyglotManager.getInstance().has(keyOrText) ? keyOrText : (phraseKeyOf(keyOrText) ?? keyOrText));
  }
}

function silent(message: string, named?: Named): number {
  log.error(message, (named as Node)?.name ?? named ?? '');
  return 0;
}
