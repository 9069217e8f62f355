/*
 * Builds the level from the stage, the strip and the drop zones, and takes the cover, the end
 * picture and the answer from the same pieces. The customs, the twelve things and the answer texts
 * are joined by position alone, so their orders must agree. The level's class finds the nodes by
 * the names made here, and a renamed node has to be renamed there too.
 */
import { drawn, Level, Node, photo, pops, rocks, Strip, StripItem, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { colours, effect, fading, inked, put } from 'art';
import { Firework } from './actors';
import { Both, busyName, customs } from './customs';
import * as things from './things';
import * as yard from './yard';

const unlit = { art: things.lantern('#7A5A7A', '#A08AA0'), name: 'unlit' };
/**
 * The glow comes first so that the lantern is painted over it. The shape is that of the unlit one,
 * which it covers exactly.
 */
const lit = { art: <circle r="46" fill={fading('#FFD070', 0.9)} /> + things.lantern('#FF4A3D', things.gold), name: 'lit' };
const confetti = { art: effect('confetti'), name: 'confetti' };

/**
 * Sorted by y, so that whoever stands nearer is painted over those behind. toSorted returns a
 * copy; sorting customs itself would break the pairing with strip and zones.
 */
const stage = (
  <>
    <Node name="warmth" at={spot(0, 0)} picture={scenery(yard.warmth, 0.25)} opacity={0} />
    {yard.lanterns.map(([x, y], i) => (
      <Node name="hook" at={spot(x, y)} picture={unlit} components={[rocks(4, 1.2 + (i % 3) / 5)]}>
        <Node name={`lantern${i + 1}`} picture={lit} components={[pops()]} hidden />
      </Node>
    ))}
    {customs
      .toSorted((one, other) => one.at[1] - other.at[1])
      .map((custom) => (
        <Node name={`${custom.names[0]}Corner`} at={spot(...custom.at)} flip={custom.flip}>
          <Both custom={custom} />
        </Node>
      ))}
    <Node name="midnight" hidden>
      <Firework colour={things.gold} at={spot(110, 250)} every={0.9} />
      <Firework colour="#7FE8F5" at={spot(280, 256)} every={1.1} />
      <Firework colour="#A8F58A" at={spot(460, 236)} every={0.8} />
      {[spot(150, 1220), spot(375, 1240), spot(600, 1220)].map((at) => (
        <Node name="confetti" at={at} picture={confetti} components={[pops(), rocks(12, 0.6)]} />
      ))}
    </Node>
  </>
);

/**
 * Pairs count from 1, and doMatch takes 1 off again to find the custom.
 */
const strip = (
  <Strip>
    {things.twelve.map((picture, i) => (
      <StripItem pair={i + 1} say={`level3152.answer${i + 1}`} picture={picture} />
    ))}
  </Strip>
);

/**
 * The zones use customs unsorted, so that number i + 1 fits the strip. They lie outside the
 * corners, and a shaken corner doesn't move them.
 */
const level = (
  <Level name="LevelRaver31_3152" place={yard.dusk} counter="flame" front={strip}>
    {stage}
    <Node name="connectorContainer">
      {customs.map(({ at: [x, y] }, i) => (
        <Zone name={`1_${i + 1}Connector`} at={spot(x, y - 98)} size={[250, 224]} />
      ))}
    </Node>
  </Level>
);
export default level;

/** Left out where the picture would show only the tops of their heads. */
const inFront = customs.filter(({ at: [, y] }) => y > 900).map(({ names }) => `${names[0]}Corner`);
export const cover = photo(level, { at: spot(375, 550), tall: 490, hide: inFront });

/** Seen with the donkey, who has the last word. */
const farther = customs.filter(({ at: [, y] }) => y < 600 || y > 1000).map(({ names }) => `${names[0]}Corner`);
/**
 * Sets by hand what twelve matches would have led to.
 */
const festive = {
  hide: [...farther, ...customs.map(({ names }) => names[0])],
  show: [...customs.map(busyName), ...yard.lanterns.map((_, i) => `lantern${i + 1}`), 'warmth', 'midnight'],
};
export const end = photo(level, { at: spot(375, 735), tall: 500, ...festive });

/** The yard as it waits, and beside everybody what they lack. */
export const answer = {
  art: (
    <>
      {yard.dusk}
      <g transform="translate(375 667)">{drawn(stage)}</g>
      {customs.map(({ at: [x, y] }, i) =>
        put(<circle r="54" {...inked('#FFF3DC', 8)} stroke={colours.red} /> + things.twelve[i], { x: x + 20, y: y - 44, scale: 0.86 }),
      )}
    </>
  ),
  cut: [375, 735, 820],
};
