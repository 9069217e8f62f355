import { drawn, Item, Level, Node, photo, pops, rocks, Strip, StripItem, spot, Words, Zone } from 'Script/Game/Level/scene';
import { bold, box, effect, ink, put, shape } from 'art';
import { boat, couple, dishes, island } from './dishes';
import { markers } from './markers';

/** Crisp enough to be zoomed into. */
const fine = (art: string, name?: string) => ({ art, name, density: 2.4 });
const question = fine(effect('question', { scale: 0.5 }), 'question');
const sign = fine(shape(box(-106, -20, 212, 40, 14), '#FFF8EC', 4), 'sign');
const seatOf = (i: number) => (i < 13 ? `1_${i + 1}` : '#12');

const map = [
  dishes.map(({ dish, guest, x, y }, i) => (
    <Node name={`province${i + 1}`} at={spot(x, y)}>
      <Node name={markers[i]} at={[58, 6]} picture={question} components={[rocks(7, 0.8 + (i % 4) / 10)]} />
      <Node
        name={seatOf(i)}
        at={[56, 6]}
        picture={fine(guest ? bold(guest, 1.25) : put(couple('laughing', 0.34), { y: 50 }))}
        components={[pops(), rocks(4, 0.5)]}
        hidden
      />
      <Node name={`dish${i + 1}`} at={[-52, 2]} picture={fine(dish)} />
      <Node name="sign" at={[0, -64]} picture={sign}>
        <Words name="text" say={`level4080.addedDish${i + 1}`} size={[200, 36]} fontSize={24} colour={ink} outline={undefined} />
      </Node>
      <Zone name={`1_${i + 1}Connector`} size={[236, 170]} />
    </Node>
  )),
  <Item name="qinglv" at={spot(630, 1076)} picture={fine(couple('begging', 0.38))} touch={[190, 160]} touchAt={[0, 44]} />,
  <Node name="boat" at={spot(630, 1080)} picture={fine(boat)} components={[rocks(2, 1.4)]} />,
];

const strip = (
  <Strip>
    {dishes.slice(0, 13).map(({ guest }, i) => (
      <StripItem pair={i + 1} say={`level4080.answer${i + 1}`} picture={fine(guest)} />
    ))}
  </Strip>
);

const level = (
  <Level name="LevelRaver40_4080" place={island} counter front={strip}>
    {map}
  </Level>
);
export default level;

const seated = { hide: [...markers, 'qinglv', 'sign'], show: dishes.map((_, i) => seatOf(i)) };
export const cover = photo(level, { at: spot(375, 490), tall: 500, hide: ['sign'] });
export const end = photo(level, { at: spot(375, 580), tall: 680, ...seated });
export const answer = { art: island + put(drawn(map, seated), { x: 375, y: 667 }), cut: [375, 670, 920] };
