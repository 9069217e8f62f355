/** Materials and fittings that many pieces share. */
import { colours, ink, inked, shade, stroke } from '../base';

export const wood = '#C98A58';
export const darkWood = '#95603F';
export const metal = '#C3CADB';
export const porcelain = '#FBF6F2';

/** Lines in wood. */
export const grain = (d: string) => stroke(d, 4, shade(wood, 0.35));

/** Streaks of light on glass. */
export const gleam = (x: number, y: number, scale = 1) => (
  <path d="M0 40L30 -10H46L10 52ZM26 52L52 8H60L34 56Z" fill="#FFF" fill-opacity="0.6" transform={`translate(${x} ${y}) scale(${scale})`} />
);

export const knob = (x: number, y: number, radius = 7, colour: string = colours.yellow) => (
  <circle cx={x} cy={y} r={radius} {...inked(colour, 4.5)} />
);

/** A wheel that stands on the ground. */
export const tyre = (x: number, radius = 40) => (
  <>
    <circle cx={x} cy={-radius} r={radius - 3} {...inked('#4B4060')} />
    <circle cx={x} cy={-radius} r={radius * 0.5} {...inked('#E7E3EF', 5)} />
    <circle cx={x} cy={-radius} r={radius * 0.14} fill={ink} />
  </>
);
