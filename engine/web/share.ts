/** By the browser's own sheet; where there is none, the player has the address to paste. */
export async function sharePage(text?: string): Promise<'told' | 'copied' | 'refused'> {
  try {
    const url = location.href;
    if (navigator.share) {
      await navigator.share({ text, url });
      return 'told';
    }
    await navigator.clipboard.writeText(url);
    return 'copied';
  } catch (error) {
    // The player has put the sheet away, or it is still open.
    const isSeen = error instanceof DOMException && ['AbortError', 'InvalidStateError'].includes(error.name);
    return isSeen ? 'told' : 'refused';
  }
}
