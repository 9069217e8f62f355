/** For when not even the first screen came: a sign that needs no words. It loads the page anew. */
export function offerReload() {
  const sign = document.createElement('button');
  sign.textContent = '↻';
  sign.style.cssText =
    'position:fixed;inset:auto 0 20%;margin:auto;width:96px;height:96px;padding:0;border:5px solid #fff3dc;border-radius:50%;background:#2fae5f;color:#fff;font:bold 56px/1 sans-serif';
  sign.onclick = () => location.reload();
  document.body.append(sign);
}
