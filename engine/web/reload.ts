/** Milliseconds between two looks at the line. */
const pause = 3000;

/** For when not even the first screen came: a sign that needs no words. It loads the page anew, as the page does by itself once a line that has gone is back. */
export function offerReload() {
  const sign = document.createElement('button');
  sign.textContent = '↻';
  sign.style.cssText =
    'position:fixed;inset:auto 0 20%;margin:auto;width:96px;height:96px;padding:0;border:5px solid #fff3dc;border-radius:50%;background:#2fae5f;color:#fff;font:bold 56px/1 sans-serif';
  sign.onclick = () => location.reload();
  document.body.append(sign);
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
