/*
 * Builds the level's node tree from the painted shop, the cats, the mouse and the party, and
 * derives the places to tap from the cats' own measurements. Each cat gets two nodes, the disguise
 * and the found cat, and the mouse gets three moods of which one shows at the start. The level
 * class finds these nodes by name, as in `before1`, `#cat1`, `uneasy` or `#beijing`, so a name
 * changed here has to be changed there.
 */
import { breathes, drawn, Finds, Level, Node, photo, pops, rocks } from 'Script/Game/Level/scene';
import { type Find, searchPicture } from 'Script/Game/Level/scene/search';
import { dot, fill, stroke } from 'art';
import { bakery, flames } from './bakery';
import { cats, found, head, lyingLow } from './cats';
import { mouse, party, surprise } from './party';

const { size, on, FineGround, spots, ringed } = searchPicture(0, 0, 1120, 1624);
const fine = (art: string) => ({ art, density: 1.8 });

/**
 * `reach` is given from its upper left corner, while a spot wants its middle. For the oven cat
 * that is 226 - 170 + 170 = 226 and 690 - 180 + 130 = 640, with a size of 340 by 260.
 */
const finds = cats.map((cat, i): Find => {
  const [x, y] = cat.at;
  const [left, top, wide, tall] = cat.reach;
  return { spot: [x + left + wide / 2, y + top + tall / 2, wide, tall], likeness: head(cat, i, 0.8) };
});

const whistling = stroke('M112-128V-164l24-6v34', 5) + dot(105, -127, 9) + dot(129, -135, 9);

/**
 * Later nodes lie over earlier ones: the mouse stands on the shadow cat, and the album covers
 * everything. Breathing is on the parent and popping on the child, so the two effects work on
 * separate nodes. The second number for breathing goes round 0.6, 0.725, 0.85 and 0.975, which
 * keeps neighbouring cats out of step.
 */
const picture = (
  <>
    <FineGround name="shop" art={bakery} />
    <Node name="fire" at={on(226, 876)} picture={fine(flames)} components={[breathes(1.14, 0.35)]} />
    {cats.map((cat, i) => (
      <>
        <Node name={`before${i + 1}`} at={on(...cat.at)} picture={fine(lyingLow(cat))} />
        <Node name="purring" at={on(...cat.at)} components={[breathes(1.04, 0.6 + (i % 4) / 8)]}>
          <Node name={`#cat${i + 1}`} picture={fine(found(cat, i))} components={[pops()]} hidden />
        </Node>
      </>
    ))}
    <Node
      name="carefree"
      at={on(530, 1396)}
      picture={fine(mouse({ pose: 'upright', face: 'laugh' }) + whistling)}
      components={[rocks(3, 0.5)]}
    />
    <Node
      name="uneasy"
      at={on(530, 1396)}
      picture={fine(mouse({ pose: 'upright', face: 'sad' }))}
      components={[breathes(1.03, 0.4)]}
      hidden
    />
    <Node
      name="petrified"
      at={on(530, 1396)}
      picture={fine(mouse({ pose: 'cheer', face: 'scared' }))}
      components={[rocks(1.5, 0.06)]}
      hidden
    />
    <Node name="album" at={on(560, 920)}>
      <Node name="#beijing" picture={{ art: surprise, density: 1.1 }} components={[pops()]} hidden />
    </Node>
  </>
);

const catHead = (colour: string) => fill('M-18-2L-16-20L-5-11H5L16-20L18-2Q20 17 0 17T-18-2Z', colour);

/**
 * The count comes from the list of cats, but the level class has a 19 of its own for its answers,
 * and the two must agree.
 */
const level = (
  <Level name="LevelRaver70_7006" size={size} front={<Finds count={finds.length} mark={catHead} />}>
    {picture}
    {spots(finds)}
  </Level>
);
export default level;

export const cover = photo(level, { at: on(620, 1150), tall: 540 });
/** The popup's title lies over the top, where the guests' hats would be. */
export const end = { art: party, cut: [0, -70, 970] as const };
export const answer = ringed(drawn(picture), finds, [560, 860, 1160]);
