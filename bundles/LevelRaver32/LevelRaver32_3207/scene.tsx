import { breathes, drawn, Finds, Level, Node, photo, pops } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { both, box, dot, fill, inside, put, stroke } from 'art';
import * as camp from './camper';
import { faces } from './faces';
import { valley } from './valley';

const { size, on, FineGround, spots, ringed } = searchPicture(0, -145, 750, 1624);
/** Fine enough to be zoomed into. */
const fine = (art: string) => ({ art, density: 2 });
const all = Object.values(faces);

const picture = (
  <>
    <FineGround name="#beijing" art={valley} />
    {all.map(({ at, awake }, i) => (
      <Node name={`awake${i + 1}`} at={on(...at)} components={[pops()]} hidden>
        <Node name="expression" picture={fine(awake)} components={[breathes(1.05, 0.6 + (i % 4) / 6)]} />
      </Node>
    ))}
    <Node name="tent" at={on(246, 1110)} picture={fine(camp.tent)} />
    <Node name="log" at={on(372, 1150)} picture={fine(camp.log)} />
    <Node name="firewood" at={on(524, 1150)} picture={fine(camp.firewood)} />
    <Node name="fire" at={on(524, 1140)} picture={fine(camp.fire)} components={[breathes(1.12, 0.22)]} />
    {Object.entries(camp.moods).map(([mood, art], i) => (
      <Node name={mood} at={on(372, 1158)} picture={fine(art)} components={[breathes(1.02, 1.8 / 2 ** i)]} hidden={i > 0} />
    ))}
  </>
);

const tile = box(-64, -64, 128, 128, 24);
const finds = all.map(
  ({ at, size: [wide, tall], ground, asleep, awake }): Find => ({
    spot: [...at, wide, tall],
    likeness: inside(tile, fill(tile, ground), put(asleep + awake, { scale: 128 / Math.max(wide, tall) })),
  }),
);
const smile = (colour: string) => both(dot(9, -8, 5, colour)) + stroke('M-14 6Q0 20 14 6', 5, colour);

const level = (
  <Level name="LevelRaver32_3207" size={size} front={<Finds count={finds.length} mark={smile} />}>
    {picture}
    {spots(finds)}
  </Level>
);
export default level;

export const cover = photo(level, { at: on(375, 930), tall: 500 });
export const end = photo(level, {
  at: on(375, 772),
  tall: 690,
  hide: ['atPeace'],
  show: [...all.map((_, i) => `awake${i + 1}`), 'startled'],
});
export const answer = ringed(drawn(picture), finds, [375, 710, 960]);
