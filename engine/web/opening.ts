import { reach } from './scripts';
import { showPage } from './show-page';

export interface PageWords {
  /** As pages name a language. */
  language: string;
  title: string;
  /** Said when the game takes long to come. */
  slow: string;
  tooOld: string;
}

declare global {
  interface Window {
    /** The finished page's: says that this browser can't run the game. */
    tellTooOld?(): void;
  }
}

/** Milliseconds after which a player wants to know what is going on. */
const patience = 5000;
const pause = 2000;

/** What the finished page does first: it brings the game, for as long as that takes, and says so in the player's words. */
export function bringGame(wordsIn: (language: string) => PageWords) {
  const { language, title, slow, tooOld } = wordsIn(navigator.language ?? '');
  document.title = title;
  document.documentElement.lang = language;
  // Its place is gone as soon as there is something on the stage.
  const place = document.querySelector('#coming p')!;
  const waiting = setTimeout(() => place.prepend(slow), patience);
  const tellTooOld = () => {
    clearTimeout(waiting);
    place.textContent = tooOld;
    showPage();
  };
  window.tellTooOld = tellTooOld;

  /** The game's own first file, and what that needs. */
  const files = document.currentScript!.dataset.files!.split(' ').map((file) => new URL(file, document.baseURI).href);
  const open = () =>
    Promise.all(files.map((file) => reach(file)))
      .then(() => import(/* @vite-ignore */ files[0]))
      .catch((error) => ([SyntaxError, ReferenceError].some((kind) => error instanceof kind) ? tellTooOld() : setTimeout(open, pause)));
  void open();
}
