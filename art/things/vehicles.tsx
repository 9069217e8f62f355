/** Vehicles. Whoever sits in the car is drawn before it and shows through the windows. */
import { box, colours, fill, inked, limb, shade, solid, stroke } from '../base';
import { darkWood, metal, tyre, wood } from './materials';

export const vehicles = {
  car: (c: string = colours.blue) => (
    <>
      {fill('M-207 -172L-161 -363H106L191 -172Z', '#CDEFFB', 0.35)}
      {limb('M-221 -172L-166 -366H106L202 -172M-25 -366V-172', c, 28)}
      {solid(
        'M-327 -129C-327 -177 -276 -184 -218 -186H198C271 -177 320 -161 324 -108V-69Q324 -46 304 -46H-306Q-327 -46 -327 -69Z',
        c,
        stroke('M-25 -189V-46M-221 -189Q-212 -103 -172 -46M189 -189Q195 -115 168 -46', 5, shade(c, 0.45)),
        14,
      )}
      {limb('M5 -147H39M-172 -147H-138', metal, 14)}
      {limb('M-334 -57H-271M271 -57H334', metal, 24)}
      <ellipse cx="301" cy="-124" rx="17" ry="23" {...inked('#FFF3A6', 5)} />
      {solid(box(-327, -147, 23, 41, 7), colours.red)}
      {tyre(-184, 60)}
      {tyre(184, 60)}
    </>
  ),
  bicycle: (c: string = colours.red) => (
    <>
      {[-130, 130].map((x) => (
        <>
          <circle cx={x} cy="-82" r="72" {...inked('none', 21)} />
          <circle cx={x} cy="-82" r="72" {...inked('none', 5)} stroke="#8E86A8" />
          {stroke(`M${x - 68} -82H${x + 68}M${x} -150V-15M${x - 48} -130L${x + 48} -35M${x + 48} -130L${x - 48} -35`, 2.5)}
        </>
      ))}
      {limb('M-130 -82L-55 -198H82L-10 -82ZM-130 -82H-10L-65 -222M130 -82L75 -245', c, 20)}
      {limb('M72 -245Q120 -262 115 -230', '#6A6384', 20)}
      {solid('M-110 -232Q-62 -250 -28 -232Q-38 -210 -70 -215Z', darkWood)}
      <circle cx="-10" cy="-82" r="19" {...inked(metal)} />
      {limb('M-10 -82L8 -42H22', metal, 11)}
    </>
  ),
  boat: (c: string = colours.red) => (
    <>
      {solid(
        'M-282 -140C-188 -105 188 -105 282 -148C270 -50 212 -8 150 -5H-162C-225 -10 -268 -62 -282 -140Z',
        c,
        fill('M-300 -70Q0 -38 300 -75V0H-300Z', '#FFF3DC'),
        15,
      )}
      {limb('M-278 -138C-188 -100 188 -100 278 -142', wood, 25)}
    </>
  ),
};
