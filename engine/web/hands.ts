import { engine } from '../clock/clock';
import { worldPoint } from '../stage/points';
import { Hands } from '../touch/hands';
import { input } from '../touch/input';

/** Reports fingers, the mouse and its wheel. */
export function listenToHands(canvas: HTMLCanvasElement) {
  const hands = new Hands();

  canvas.addEventListener('pointerdown', (event) => {
    engine.setShown(true);
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId);
    hands.press(event.pointerId, worldPoint(event), event.isPrimary);
  });
  canvas.addEventListener('pointermove', (event) => hands.move(event.pointerId, worldPoint(event)));
  canvas.addEventListener('pointerup', (event) => hands.lift(event.pointerId, worldPoint(event)));
  canvas.addEventListener('pointercancel', (event) => hands.cancel(event.pointerId));
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) hands.cancelAll();
  });

  canvas.addEventListener('wheel', (event) => {
    event.preventDefault();
    input.wheel(worldPoint(event), -event.deltaY, -event.deltaX);
  });
  // The page itself neither zooms nor offers to save the picture.
  for (const type of ['contextmenu', 'gesturestart', 'dblclick']) canvas.addEventListener(type, (event) => event.preventDefault());
}
