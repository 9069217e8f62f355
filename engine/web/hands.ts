import { worldPoint } from '../stage/points';
import { input } from '../touch/input';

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
