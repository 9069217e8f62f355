import { DOMAdapter } from 'pixi.js';
import { setTextMeasurer, type TextMeasurer, type TextStyle } from '../view/text/measure';

/** Stands in front of the system's faces in every label, once it has been loaded. */
const own = 'Font/default';

/** The system's own faces first; the named ones fill in where it has no Chinese, Japanese or Vietnamese letters. */
const system =
  'system-ui, -apple-system, "PingFang SC", "HarmonyOS Sans SC", "Noto Sans SC", "Noto Sans CJK SC", "Microsoft YaHei", "Hiragino Sans", sans-serif';

/** Not every browser takes a slash in a name. */
export const familyOf = (path: string) => path.replaceAll('/', '-');

let familiesOf = (paths: string[]) => [...paths.map((path) => `"${familyOf(path)}"`), system].join(', ');

export const fontOf = ({ size, bold, font }: TextStyle) => `${bold ? 'bold ' : ''}${size}px ${familiesOf(font ? [font, own] : [own])}`;

/** Labels are measured and drawn anew. A shell that names its families otherwise than a browser says how. */
export function lettersChanged(families = familiesOf) {
  familiesOf = families;
  setTextMeasurer(measurer());
}

/** Widths grow evenly with the size of the letters, so one size answers for all. */
const asked = 100;

/** Measures with the letters that will be drawn. */
function measurer(): TextMeasurer {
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
