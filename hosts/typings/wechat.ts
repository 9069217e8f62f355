/**
 * Compiled, never run: the typings of WeChat's maker tell whether it has all that the game calls, and takes what it is given.
 * Their global names clash with a page's, so this folder has a configuration of its own.
 */
import type { WXApi } from 'Script/Core/Platform/WX/api';
import type { MiniHost } from 'engine/mini/host';

/** TypeScript is lax about the arguments of methods and of generic functions, so all become plain functions. */
type Plain<Api> = Api extends (...values: infer Values) => infer Answer
  ? (...values: Values) => Plain<Answer>
  : { [Name in keyof Api]: Plain<Api[Name]> };

/** The typings insist on what may be left out: the kind of keyboard, `complete`, a banner's height. */
type Overstated = 'showKeyboard' | 'loadSubpackage' | 'createBannerAd';
/** Meant for Douyin: WeChat lacks the first three, which counts as a refusal, and nobody reads what its `onShow` tells. */
type Douyins = 'addShortcut' | 'showFavoriteGuide' | 'onFavoriteStateChange' | 'onShow';

interface WeChat extends Plain<typeof wx> {}
interface Shell extends Omit<Plain<MiniHost>, Overstated> {}
interface Adapter extends Omit<Plain<WXApi>, Overstated | Douyins> {}

declare const host: WeChat;
// An assignment would fail wherever the typings leave more open than can happen here.
host as Shell;
host as Adapter;
