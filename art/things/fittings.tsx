/** What else stands about in rooms, halls and studios: it stands on 0, 0. */
import { box, colours, dot, fill, glow, limb, shade, solid, stroke } from '../base';
import { darkWood, gleam, knob, metal, porcelain, wood } from './materials';

export const fittings = {
  bookcase: (c: string = wood) => {
    const spines = [colours.red, colours.blue, colours.yellow, colours.green, colours.violet, colours.orange];
    const books = (y: number, first: number) =>
      Array.from({ length: 8 }, (_, i) => {
        const tall = 88 + ((i * 37 + first * 13) % 34);
        return solid(
          box(-152 + i * 37, y - tall, 34, tall, 5),
          spines[(i + first) % 6],
          fill(`M${-152 + i * 37} ${y - tall + 16}h40v8h-40Z`, '#FFF3DC'),
          5,
        );
      });
    return (
      <>
        {solid(box(-188, -465, 375, 462, 15), shade(c, 0.42), '', 0)}
        {books(-332, 0)}
        {books(-182, 2)}
        {books(-32, 4)}
        {limb('M-178 -15V-452M178 -15V-452', c, 28)}
        {[-458, -320, -170, -20].map((y) => limb(`M-178 ${y}H178`, glow(c, 0.12), 28))}
      </>
    );
  },
  nightstand: (c: string = wood) => (
    <>
      {limb('M-56 -20V-8M56 -20V-8', darkWood, 22)}
      {solid(box(-74, -140, 148, 124, 12), c)}
      {solid(box(-86, -158, 172, 30, 12), glow(c, 0.12))}
      {solid(box(-58, -118, 116, 44, 8), glow(c, 0.2))}
      {solid(box(-58, -68, 116, 40, 8), glow(c, 0.2))}
      {knob(0, -96, 8)}
      {knob(0, -48, 8)}
    </>
  ),
  airConditioner: (c: string = porcelain) => (
    <>
      {solid(box(-150, -96, 300, 92, 20), c)}
      {stroke('M-124 -26H124M-124 -38H124', 5, shade(c, 0.35))}
      {dot(112, -70, 7, colours.green)}
      {stroke('M-80 10q-10 14 0 28t0 28M0 10q-10 14 0 28t0 28M80 10q-10 14 0 28t0 28', 6, '#9BE0FF')}
    </>
  ),
  waterDispenser: (c: string = porcelain) => (
    <>
      {solid(box(-52, -350, 104, 116, 24), '#8FD0F5', fill('M-60 -300H60V-230H-60Z', '#5DB3EC') + gleam(-30, -330, 1.2))}
      {solid(box(-66, -244, 132, 240, 16), c)}
      {fill(box(-44, -210, 88, 62, 8), shade(c, 0.3))}
      {limb('M-20 -200V-184', colours.red, 13)}
      {limb('M20 -200V-184', colours.blue, 13)}
      {stroke('M-44 -110H44V-34H-44Z', 4, shade(c, 0.3))}
    </>
  ),
  treadmill: (c: string = '#5B5F7E') => (
    <>
      {limb('M96 -40L124 -232M124 -232L70 -226', metal, 17)}
      {solid(box(96, -264, 72, 44, 10), c, fill('M106 -254H150V-236H106Z', '#9BE07A'))}
      {solid('M-170 -44H150Q168 -44 168 -24V-12H-170Q-186 -12 -186 -28T-170 -44Z', c)}
      {fill('M-160 -38H120V-30H-160Z', '#2E2A45')}
    </>
  ),
};
