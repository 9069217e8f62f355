import { showPage } from './show-page';

/** Milliseconds between two looks at the line. */
const pause = 3000;

/** For when not even the first screen came: a sign that needs no words. It loads the page anew, as the page does by itself once a line that has gone is back. */
export function offerReload() {
  // Nor would anything be drawn the next time.
  if (window.tellTooOld && !document.createElement('canvas').getContext('webgl')) return window.tellTooOld();
  const sign = document.createElement('button');
  sign.textContent = '↻';
  sign.style.cssText =
    'display:block;margin:16px auto;width:72px;height:72px;padding:0;border:4px solid #fff3dc;border-radius:50%;background:#2fae5f;color:#fff;font:bold 42px/1 sans-serif';
  sign.onclick = () => location.reload();
  (document.querySelector('#coming p') ?? document.body).append(sign);
  showPage();
  void reloadWithLine();
}

/** Where the line is there, something else is wrong: then the page would only load anew for ever. */
async function reloadWithLine() {
  const isThere = () =>
    fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
      () => true,
      () => false,
    );
  if (await isThere()) return;
  while (!(await isThere())) await new Promise((done) => setTimeout(done, pause));
  location.reload();
}
