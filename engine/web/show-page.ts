/** An app's own first picture lies over the page. Its build writes down which call takes that away. */
export function showPage() {
  const call = document.getElementById('coming')?.dataset.uncover;
  if (call) window.TheatreHost?.call(...(JSON.parse(call) as [string, string, string, string]));
}
