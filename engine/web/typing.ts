import { engine } from '../clock/clock';
import { worldPoint } from '../stage/points';
import { stage } from '../stage/stage';
import { system } from '../system/system';
import { hit, takesTouches } from '../touch/hit';
import { EditBox } from '../view/edit-box';

/** One real line of text for all edit boxes: it brings the keyboard, and with it every way of writing a language. */
const line = document.createElement('input');
line.style.cssText =
  'position:fixed;border:0;margin:0;box-sizing:border-box;outline:0;background:transparent;display:none;font-family:system-ui,sans-serif;user-select:text';
let open: EditBox | null = null;

export const isTyping = () => open !== null;

export function letPlayersType(canvas: HTMLCanvasElement) {
  document.body.append(line);
  EditBox.edit = edit;
  line.addEventListener('blur', finish);
  line.addEventListener('keydown', ({ key, isComposing }) => {
    if (key === 'Enter' && !isComposing) line.blur();
  });
  // Some phones show the keyboard only from within the finger's own event, before the next frame knows of it.
  canvas.addEventListener('pointerup', (event) => {
    const box = hit(worldPoint(event), takesTouches)[0]?.getComponent(EditBox);
    if (box) edit(box);
    else line.blur();
  });
}

function edit(box: EditBox) {
  if (open === box) return;
  if (open) finish();
  open = box;
  line.value = box.text;
  line.placeholder = box.hint;
  line.maxLength = box.maxLength;
  line.inputMode = box.numeric ? 'numeric' : 'text';
  place(box);
  show(box, false);
  line.focus();
}

/** The box's own letters, which would show through. */
function show({ node }: EditBox, shown: boolean) {
  const letters = node.child('line');
  if (letters) letters.active = shown;
}

/** Over the node, in the page's points. */
function place({ node, size }: EditBox) {
  const points = system.window.height / stage.visibleSize.height;
  const [corner, right, bottom] = node.corners();
  line.style.display = 'block';
  line.style.left = `${(corner.x + stage.margin) * points}px`;
  line.style.top = `${system.window.height - corner.y * points}px`;
  line.style.width = `${(right.x - corner.x) * points}px`;
  line.style.height = `${(corner.y - bottom.y) * points}px`;
  // Below 16 the page would zoom in on some phones.
  line.style.fontSize = `${Math.max(16, size * points)}px`;
  line.style.padding = `0 ${size * 0.4 * points}px`;
  line.style.color = node.color === '#ffffff' ? '#3b1b20' : node.color;
}

function finish() {
  const box = open;
  if (!box) return;
  open = null;
  line.style.display = 'none';
  const text = line.value;
  show(box, true);
  engine.post(() => box.finish(text));
}
