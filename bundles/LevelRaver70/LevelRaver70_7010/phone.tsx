/** The middle rower follows the race on the live stream. */
import { box, dot, fill, inside, put, shape, solid, stroke, wash } from 'art';
import { digits } from 'art/things/digits';

const factor = (value: number, colour: string) =>
  digits(value, { x: -20, scale: 1.3, colour }) + stroke('M14 -8l24 26M38 -8l-24 26', 8, colour);
export const button = (value: number, colour: string) => solid(box(-80, -48, 160, 96, 30), colour, '', 5) + factor(value, '#2E2A55');

export const phone = (stream: string) => (
  <>
    {solid(box(-340, -230, 680, 460, 50), '#2E2A55')}
    {inside(
      box(-300, -204, 612, 408, 26),
      fill('M-300 -210H320V210H-300Z', wash(['#2E1F6B', ['#B0448A', 0.4], ['#0E7A70', 0.42], '#06323F'])),
      put(stream, { x: -40, y: 20, scale: 0.56 }),
      fill('M-300 96H320V210H-300Z', '#15123F', 0.8),
    )}
    {dot(-320, 0, 8, '#6A6394') + dot(-262, -168, 13, '#FF4A3C')}
    {fill('M-270 126h13v48h-13ZM-246 126h13v48h-13Z', '#FFFFFF')}
    {stroke('M-200 150H110', 10, '#6A6394') + stroke('M-200 150H-160', 10, '#FF4A3C') + dot(-160, 150, 14, '#FFFFFF')}
  </>
);

export const menu = shape(box(-96, -62, 192, 124, 34), '#FFFFFF', 5) + shape('M-16 62L0 80L16 62', '#FFFFFF', 5) + button(2, '#FFD34E');
export const doubled = button(2, '#FFD34E') + shape('M-330 -220l80 56l-80 56ZM-246 -220l80 56l-80 56Z', '#FFFFFF');
