import { system } from 'engine';

const hosts = globalThis as { tt?: unknown; wx?: unknown; ks?: unknown; qq?: unknown; qg?: object; hbs?: unknown };
const hostNames = ['tt', 'wx', 'ks', 'qq', 'qg', 'hbs'] as const;
const has = (name: keyof typeof hosts) => hosts[name] !== undefined && hosts[name] !== null;
const isQuickGame = () => has('qg') && !has('hbs');
const canShowProgress = () => 'setLoadingProgress' in Object(hosts.qg);
/** These two are looked for after the browser, and may name one. */
const isLaterHost = (): boolean => PlatformUtils.isKS() || PlatformUtils.isOppo();

/** Tells where the game runs: each mini-game host shows itself by a global object of its own. */
export class PlatformUtils {
  static isTT = () => has('tt');
  static isWechat = () => has('wx') && !has('qq') && !has('tt') && !has('ks');
  static isKS = () => has('ks');
  static isQQ = () => has('qq');
  static isOppo = () => isQuickGame() && canShowProgress();
  static isVivo = () => isQuickGame() && !canShowProgress();
  static isOV = () => isQuickGame();
  static isHW = () => has('hbs') && !has('qg');
  static isIOS = () => system.isNative && system.isMobile && system.os.toLowerCase() === 'ios';
  static isAndroid = () => !isQuickGame() && system.isNative && system.isMobile && system.os.toLowerCase() === 'android';
  /** Any browser, on a phone or a desk. A game played by a test, with no host around it, counts as one. */
  static isWebMobile = () => !system.isNative && !isLaterHost() && (system.browser !== '' || !hostNames.some(has));
}
