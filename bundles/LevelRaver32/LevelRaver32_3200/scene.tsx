import { breathes, drawn, Finds, Level, Node, photo, pops, rocks } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { bold, confetti, fill, person, put, shadow, stroke, thing } from 'art';
import * as people from './commuters';
import * as hidden from './grinners';
import { onHoliday, sunburst } from './holiday';
import * as station from './station';

const { size, on, Layer, spots, ringed } = searchPicture(0, 0, 1500, 1624);
const crisp = (art: string) => ({ art, density: 1.25 });

const finds = hidden.grinners.map(
  ({ at: [x, y], who, reach = 0 }, i): Find => ({ spot: [x + reach / 2, y, 100 + reach, 104], likeness: onHoliday(who, i) }),
);

/** In hiding until found ("before3"), then on holiday ("#r3"). */
const hide = (grinners: hidden.Grinner[]) =>
  grinners.map((grinner) => {
    const number = hidden.grinners.indexOf(grinner) + 1;
    return (
      <>
        <Node name={`before${number}`} at={on(...grinner.at)} picture={crisp(hidden.hiding(grinner, false))} />
        <Node name={`#r${number}`} at={on(...grinner.at)} picture={crisp(hidden.hiding(grinner, true))} hidden>
          <Node name="outOfHiding" turn={grinner.turned} components={[pops()]}>
            <Node name="sunburst" picture={{ art: sunburst, name: 'sunburst' }} components={[rocks(14, 0.7)]} />
            <Node name="laughing" picture={{ art: finds[number - 1].likeness, name: String(number) }} components={[rocks(6, 0.3)]} />
          </Node>
        </Node>
      </>
    );
  });

/** A part of the crowd, before and after the holiday mood has caught it. */
const moods = (row: string, draw: (glad: boolean) => unknown) => (
  <>
    <Node name={`glum${row}`}>{draw(false)}</Node>
    <Node name={`glad${row}`} hidden>
      {draw(true)}
    </Node>
  </>
);

const breathing = (x: number, y: number, art: string, glad: boolean) => (
  <Node
    name="commuter"
    at={on(x, y)}
    picture={crisp(art)}
    components={[glad ? breathes(1.05, 0.25) : breathes(1.015, 1.4 + (x % 7) / 10)]}
  />
);
const waiting = (row: people.Standing[], glad: boolean) =>
  row.map(([x, y, who, own]) => breathing(x, y, shadow(46) + person(people.commuter(who, glad, own)), glad));

/** Where one sheet ends, the next begins: the shower falls by a sheet, again and again. */
const sheet = 400;
const paper = { art: put(confetti({ width: 1000, height: sheet, count: 22 }), { x: -500, y: -sheet / 2 }), density: 0.8, name: 'paper' };

const picture = (
  <>
    <Layer name="#0" art={station.hall} density={0.7} />
    {hide(hidden.onTheWall)}
    {moods('Gallery', (glad) => [<Layer name="board" art={station.board(glad)} density={1.25} />, waiting(people.onTheGallery, glad)])}
    <Layer
      name="#m"
      art={station.balustrade + station.train + station.roofLoad + station.pigeon(1330, 556) + station.pigeon(190, 556, true)}
      density={1.1}
    />
    {moods('Train', (glad) => (
      <Layer name="passengers" art={people.flock(glad) + people.passengers(glad)} density={1.25} />
    ))}
    {hide(hidden.onTheTrain)}
    {hide(hidden.onThePlatform)}
    {moods('Platform', (glad) => [
      waiting(people.onThePlatform, glad),
      breathing(760, 1262, shadow(80) + bold(people.stationMaster(glad), 0.68), glad),
    ])}
    {moods('Front', (glad) => [
      waiting(people.inFront, glad),
      glad && (
        <Node name="shower" at={on(750, 0)} components={[pops(0.6)]}>
          <Node name="confetti">
            {[0, 1, 2, 3, 4].map((i) => (
              <Node name="paper" at={[0, -i * sheet]} picture={paper} />
            ))}
          </Node>
        </Node>
      ),
    ])}
    {hide(hidden.inFront)}
    <Layer name="pigeons" art={station.pigeon(790, 1430) + thing('croissant', { x: 826, y: 1446, size: 34 })} density={1.25} />
  </>
);

const grin = (colour: string) =>
  fill('M-20-10Q0 0 20-10Q18 16 0 16T-20-10Z', colour) + stroke('M-14 1Q0 9 14 1M-7-4V12M7-4V12', 2.5, '#FFF3DC');

const level = (
  <Level name="LevelRaver32_3200" size={size} front={<Finds count={finds.length} mark={grin} />}>
    {picture}
    {spots(finds)}
  </Level>
);
export default level;

const rows = ['Gallery', 'Train', 'Platform', 'Front'];
export const cover = photo(level, { at: on(770, 990), tall: 520 });
export const end = photo(level, {
  at: on(780, 1030),
  tall: 690,
  hide: [...finds.map((_, i) => `before${i + 1}`), ...rows.map((row) => `glum${row}`)],
  show: [...finds.map((_, i) => `#r${i + 1}`), ...rows.map((row) => `glad${row}`)],
});
export const answer = ringed(drawn(picture), finds, [750, 850, 1470]);
