/** The game's own beginning, the same in every shell. */
import bundles from 'virtual:bundles';
import { assets, stage } from 'engine';
import { ToastManager } from './Core/Manager/ToastManager';
import { WaitingSign } from './Core/UI/WaitingSign';
import { connect } from './Game/connect';
import { loadLetters, loadStartTexts } from './Game/texts';

/** `open` shows the first scene. It comes after the letters: words that stood there before them would jump. */
export async function begin(open: (letters: Promise<void>) => void) {
  assets.useBundles(bundles);
  const letters = loadLetters();
  await loadStartTexts();
  connect();
  // When they are needed, nothing else comes.
  ToastManager.getInstance().preload();
  WaitingSign.preload();
  open(letters);
}

export const withLoadingScene = (failed: (error: Error) => void) => (letters: Promise<void>) =>
  assets.loadBundle('LoadingScene', async (error) => {
    if (error) return failed(error);
    await letters;
    stage.loadScene('LoadingScene', (error) => error && failed(error));
  });
