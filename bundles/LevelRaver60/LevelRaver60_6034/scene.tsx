import { breathes, drawn, Finds, Level, Node, photo, pops, rocks } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { both, dot, fill, put, stroke } from 'art';
import { times } from 'art/places/brush';
import { bathers, beaming, drawBather, tubFront } from './bathers';
import { bathhouse, door, lid } from './bathhouse';
import { bubble, foam } from './fittings';
import * as owner from './owner';

const { size, on, FineGround, spots, ringed } = searchPicture(0, 0, 1120, 1624);
const fine = (art: string) => ({ art, density: 1.8 });
const inTheTub = 17;

const finds = bathers.map((bather, i): Find => {
  const [x, y] = bather.at;
  const [left, top, wide, tall] = bather.reach ?? [-54, -54, 108, 108];
  return { spot: [x + left + wide / 2, y + top + tall / 2, wide, tall], likeness: beaming(bather, i), hidden: i >= inTheTub };
});

const lather = times(26, (i) => bubble(((i * 263) % 700) - 350, ((i * 149) % 640) - 320, 9 + (i % 4) * 5));

/** Where they all end up, from the middle of the pool: two rows around the owner and one in front of her. */
const seats = [
  ...[-268, -200, -128, 128, 200, 268].map((x) => [x, 822]),
  ...[-290, -216, -140, 150, 222, 292].map((x) => [x, 908]),
  ...[-270, -180, -90, 0, 90, 180, 270].map((x) => [x, 1000]),
];
const guests = finds.map(({ likeness }, i) => (
  <Node name={`guest${i + 1}`} at={on(560 + seats[i][0], seats[i][1])} hidden>
    <Node name="bobbing" scale={0.84} picture={{ art: likeness, name: String(i + 1) }} components={[rocks(5, 0.3 + (i % 4) / 10)]} />
  </Node>
));
const overflow = both(foam(268, -64, 52, 22) + foam(300, 22, 46, 24) + foam(280, 120, 64, 24) + foam(130, 134, 80, 22));
/** He really was holding the pipe together. */
const leak = both(stroke('M126 0Q70-4 52 84M126 0Q84 14 78 70M126 0Q50-26 22 56', 9, '#6FD8E8') + dot(48, 108, 6, '#6FD8E8'));

const picture = (
  <>
    <FineGround name="hall" art={bathhouse} />
    <Node name="lather" at={on(560, 800)} picture={{ art: lather, density: 1 }} components={[pops(0.8)]} hidden />
    <Node name="tub" at={on(126, 950)} picture={fine(tubFront)} />
    <Node name="#gaizi1" at={on(116, 866)} picture={fine(put(lid, { turn: -12 }))} components={[pops()]} hidden />
    {bathers.map((bather, i) => (
      <>
        <Node name={`before${i + 1}`} at={on(...bather.at)} picture={fine(drawBather(bather, i, false))} hidden={i === inTheTub} />
        <Node name="bathing" at={on(...bather.at)} components={[breathes(1.04, 0.5 + (i % 4) / 8)]}>
          <Node name={`#r${i + 1}`} picture={fine(drawBather(bather, i, true))} components={[pops()]} hidden />
        </Node>
      </>
    ))}
    <Node name="rattling" at={on(126, 950)} components={[rocks(2, 0.3)]}>
      <Node
        name="#gaizi"
        picture={fine(lid + bubble(84, -46, 9) + bubble(66, -78, 7) + foam(-50, 36, 24, 12, 7) + foam(-56, 64, 8, 12, 5))}
      />
    </Node>
    <Node name="#men-guan" at={on(890, 685)} picture={fine(door)} />
    <Node name="ringing" at={on(556, 1304)} picture={fine(owner.ringing)} components={[breathes(1.025, 0.6)]} />
    <Node name="fuming" at={on(556, 1304)} picture={fine(owner.fuming)} components={[breathes(1.04, 0.25)]} hidden />
    <Node name="leftBehind" at={on(560, 1200)} picture={fine(owner.leftBehind)} hidden />
    <Node name="leak" at={on(560, 392)} picture={leak} components={[pops()]} hidden />
    <Node name="overflow" at={on(560, 924)} picture={{ art: overflow, density: 1 }} components={[pops()]} hidden />
    <Node name="afloat" at={on(560, 944)} components={[pops()]} hidden>
      <Node name="bobbing" picture={fine(put(owner.afloat, { scale: 0.82, flip: true }))} components={[rocks(4, 0.6)]} />
    </Node>
    {guests}
  </>
);

const soaking = (colour: string) =>
  dot(0, -7, 9, colour) + fill('M-20 4H20Q18 20 0 20T-20 4Z', colour) + stroke('M-15-4q-4-5 0-10M15-4q4-5 0-10', 3, colour);

const level = (
  <Level name="LevelRaver60_6034" size={size} front={<Finds count={finds.length} mark={soaking} />}>
    {picture}
    {spots(finds)}
  </Level>
);
export default level;

export const cover = photo(level, { at: on(560, 1030), tall: 580 });
export const end = photo(level, {
  at: on(560, 860),
  tall: 480,
  hide: [...finds.map((_, i) => `before${i + 1}`), 'ringing', '#gaizi', '#men-guan'],
  show: [...finds.map((_, i) => `guest${i + 1}`), 'afloat', 'overflow', 'lather', '#gaizi1'],
});
export const answer = ringed(drawn(picture), finds, [560, 895, 1160]);
