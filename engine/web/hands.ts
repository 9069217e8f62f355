import type { Point } from '../node/geometry';
import { stage } from '../stage/stage';
import { system } from '../system/system';
import { input } from '../touch/input';

/** From the page's points to the world. */
export function worldPoint({ clientX, clientY }: { clientX: number; clientY: number }): Point {
  const units = stage.visibleSize.height / system.window.height;
  return { x: clientX * units - stage.margin, y: (system.window.height - clientY) * units };
}

/** And back. */
export function pagePoint({ x, y }: Point): Point {
  const units = stage.visibleSize.height / system.window.height;
  return { x: (x + stage.margin) / units, y: system.window.height - y / units };
}

/** Reports fingers, the mouse and its wheel. */
export function listenToHands(canvas: HTMLCanvasElement) {
  const down = new Set<number>();

  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId);
    down.add(event.pointerId);
    input.press(event.pointerId, worldPoint(event));
  });
  canvas.addEventListener('pointermove', (event) => {
    if (down.has(event.pointerId)) input.move(event.pointerId, worldPoint(event));
  });
  canvas.addEventListener('pointerup', (event) => {
    if (down.delete(event.pointerId)) input.lift(event.pointerId, worldPoint(event));
  });
  const cancel = (finger: number) => {
    if (down.delete(finger)) input.cancel(finger);
  };
  canvas.addEventListener('pointercancel', ({ pointerId }) => cancel(pointerId));
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) for (const finger of down) cancel(finger);
  });

  canvas.addEventListener('wheel', (event) => {
    event.preventDefault();
    input.wheel(worldPoint(event), -event.deltaY);
  });
  // The page itself neither zooms nor offers to save the picture.
  for (const type of ['contextmenu', 'gesturestart', 'dblclick']) canvas.addEventListener(type, (event) => event.preventDefault());
}
