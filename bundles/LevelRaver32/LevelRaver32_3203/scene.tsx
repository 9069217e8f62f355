import { breathes, drawn, Finds, Level, Node, photo, pops, rocks, Zone } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { both, dot, put, shadow, stroke } from 'art';
import { atEase, bellhop } from './bellhop';
import * as lobby from './lobby';
import { fist, flames, forcedSmile, furious, oddDogs, simmering } from './odd-dogs';

const { size, on, Layer, FineGround, spots, ringed } = searchPicture(0, -145, 750, 1624);
/** Fine enough to be zoomed into. */
const fine = (art: string, name?: string) => ({ art, name, density: 2.4 });

/** The line-up from the top down: where the middle of a row is, and who sits in it. 0 is a proper dog. */
// biome-ignore format: a table
const lineUp: [middle: number, dogs: number[]][] = [
  [375, [0, 0, 6, 0]],
  [375, [0, 3, 0, 0, 8]],
  [375, [0, 0, 0, 11, 0, 5]],
  [375, [7, 0, 1, 0, 0, 0, 0]],
  [428, [0, 0, 10, 0, 2, 0]],
  [482, [0, 0, 0, 0, 4]],
  [520, [9, 0, 12, 0]],
];
const seats = lineUp.flatMap(([middle, dogs], row) =>
  dogs.map((number, i) => ({ number, x: middle + (i - (dogs.length - 1) / 2) * 104, y: lobby.steps[row] })),
);
const seatOf = (number: number) => seats.find((seat) => seat.number === number)!;
const angry = seatOf(2);

/** The one who is about to snap trembles. */
const AngryDog = () => (
  <>
    <Node name="#fire" at={[0, 96]} picture={fine(flames)} components={[breathes(1.14, 0.16)]} hidden />
    <Node name="#jiaxiao-line" picture={fine(forcedSmile)} components={[rocks(1.6, 0.07)]}>
      <Node name="simmering" picture={fine(simmering)} hidden />
    </Node>
    <Node name="#shengqi-line" picture={fine(furious)} components={[rocks(3.5, 0.05)]} hidden />
    <Node name="before2" />
    <Node name="#r2" picture={fine(oddDogs[1](true))} components={[pops()]} hidden />
  </>
);

const OddDog = ({ number }: { number: number }) => (
  <>
    <Node name={`before${number}`} picture={fine(oddDogs[number - 1](false))} />
    <Node name={`#r${number}`} picture={fine(oddDogs[number - 1](true))} components={[pops()]} hidden />
  </>
);

const ProperDog = ({ i }: { i: number }) => (
  <>
    <Node name="onDuty" picture={fine(bellhop(), 'bellhop')} components={[breathes(1.02, 1.3 + (i % 5) / 8)]} />
    <Node
      name="offDuty"
      flip={i % 3 === 0}
      picture={fine(atEase[i % atEase.length], `atEase${i % atEase.length}`)}
      components={[rocks(6, 0.2 + (i % 4) / 30)]}
      hidden
    />
  </>
);

const picture = (
  <>
    <FineGround name="#0" art={lobby.hall + seats.map(({ x, y }) => shadow(46, x, y, 0.3)).join('') + lobby.bestEmployee + lobby.luggage} />
    {seats.map(({ number, x, y }, i) => (
      <Node name="seat" at={on(x, y)}>
        {number === 2 ? <AngryDog /> : number ? <OddDog number={number} /> : <ProperDog i={i} />}
      </Node>
    ))}
    {Object.entries(lobby.moods).map(([mood, art], i) => (
      <Node name={mood} at={on(100, 1226)} picture={fine(art)} components={[breathes(1.015, 1.8 / 2 ** i)]} hidden={i > 0} />
    ))}
    <Layer name="#m" art={lobby.desk} density={2} />
  </>
);

const finds = oddDogs.map((draw, i): Find => {
  const { x, y, number } = seatOf(i + 1);
  return { spot: [x, y - 66, 100, 126], likeness: put(number === 2 ? furious : draw(true), { y: 70 }), hidden: number === 2 };
});

const bone = (colour: string) => put(stroke('M-12 0H12', 9, colour) + both(dot(14, -5, 6, colour) + dot(14, 5, 6, colour)), { turn: -30 });

const level = (
  <Level name="LevelRaver32_3203" size={size} front={<Finds count={finds.length} mark={bone} />}>
    {picture}
    {spots(finds)}
    <Zone name="bestEmployee" at={on(66, 322)} size={[110, 130]} />
    <Zone name="dogClickNode" at={on(angry.x, angry.y - 66)} size={[100, 126]} />
    <Node
      name="#quantou2"
      at={on(angry.x + 26, angry.y - 36)}
      picture={fine(fist)}
      components={[{ type: 'ToolShake', rad1: 16, rad2: -16, duration: 0.08 }]}
      hidden
    />
  </Level>
);
export default level;

export const cover = photo(level, { at: on(340, 930), tall: 480 });
export const end = photo(level, {
  at: on(375, 832),
  tall: 680,
  hide: [...finds.map((_, i) => `before${i + 1}`), 'onDuty', 'inspecting', '#jiaxiao-line'],
  show: [...finds.map((_, i) => `#r${i + 1}`), 'offDuty', 'aghast', '#shengqi-line', '#fire'],
});
export const answer = ringed(drawn(picture), finds, [375, 710, 960]);
