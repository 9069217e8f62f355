import { DOMAdapter } from 'pixi.js';
import { log } from '../log/log';
import { setTextMeasurer, type TextMeasurer, type TextStyle } from '../view/text/measure';

/** Stands in front of the system's faces in every label, once it has been loaded. */
const own = 'Font/default';

/** The system's own faces first; the named ones fill in where it has no Chinese, Japanese or Vietnamese letters. */
const system =
  'system-ui, -apple-system, "PingFang SC", "HarmonyOS Sans SC", "Noto Sans SC", "Noto Sans CJK SC", "Microsoft YaHei", "Hiragino Sans", sans-serif';

/** Not every browser takes a slash in a name. */
const familyOf = (path: string) => path.replaceAll('/', '-');

export const fontOf = ({ size, bold, font }: TextStyle) =>
  `${bold ? 'bold ' : ''}${size}px ${font ? `"${familyOf(font)}", ` : ''}"${familyOf(own)}", ${system}`;

/** Milliseconds that anything waits for letters. */
const patience = 1500;

/** Labels are measured and drawn anew when their letters come. Until then, or if they never do, the system's are seen. */
export async function bringFont(path: string, url: string): Promise<void> {
  // One file serves all weights; the browser would smear it to make it bold.
  const face = new FontFace(familyOf(path), `url("${url}")`, { weight: '100 900' });
  const coming = face.load().then(
    () => {
      document.fonts.add(face);
      setTextMeasurer(measurer());
    },
    (error) => log.error(`The font "${path}" can't be loaded:`, error),
  );
  const isSettled = await Promise.race([coming.then(() => true), new Promise((done) => setTimeout(done, patience, false))]);
  if (!isSettled) log.warn(`The font "${path}" is still on its way.`);
}

/** Widths grow evenly with the size of the letters, so one size answers for all. */
const asked = 100;

/** Measures with the letters that will be drawn. */
export function measurer(): TextMeasurer {
  const pen = DOMAdapter.get().createCanvas(1, 1).getContext('2d') as CanvasRenderingContext2D;
  const known = new Map<string, number>();
  return (text, { size, bold, font }) => {
    const key = `${bold ? 'b' : ''}${font}|${text}`;
    let width = known.get(key);
    if (width === undefined) {
      if (known.size > 5000) known.clear();
      pen.font = fontOf({ size: asked, bold, font });
      width = pen.measureText(text).width / asked;
      known.set(key, width);
    }
    return width * size;
  };
}
