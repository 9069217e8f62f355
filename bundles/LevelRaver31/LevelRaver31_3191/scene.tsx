import {
  breathes,
  Choice,
  Head,
  Level,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Strip,
  StripItem,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import {
  bold,
  both,
  box,
  dot,
  effect,
  fading,
  fill,
  icon,
  ink,
  limb,
  type Person,
  piece,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { inParts } from 'art/people/parts';
import type { NodeData } from 'jsx';
import * as hideouts from './hideouts';
import { alley, backstage, nightclub } from './places';
import { type Agent, agents, connectorOf, dress, type Piece, pieces, placeOf } from './targets';
import * as wardrobe from './wardrobe';

const stands: Record<Agent, number> = { right: 576, middle: 348, left: 120 };
const floor = 906;
const dark = { colour: ink, outline: undefined };

const uniform = { art: wardrobe.uniform, name: 'uniform' };
const sparkles = { art: effect('sparkles', { scale: 0.6 }), name: 'sparkles' };
const smoke = { art: effect('smoke', { scale: 0.9 }), name: 'smoke' };
const badge = { art: solid(box(-108, -34, 216, 68, 16), '#FFF3DC') + thing('identityCard', { size: 46, x: -76 }), name: 'badge' };

/** Empty places, for whatever is put on her. */
const hooks = (agent: Agent, kind: Piece['kind']) =>
  pieces.filter((piece) => piece.kind === kind).map((piece) => <Node name={piece.parents[placeOf(piece, agent)]} />);

const onHead = (name: string, art: string) => <Node name={name} picture={wardrobe.onHead(art)} />;
const [, neck] = wardrobe.people.middle.at('head');
const overHead = (x: number, y: number) => [x, y + 104 - neck] as const;

/** Undercover, as they understand it. They take it off with their hair. */
const attempts: Record<Agent, NodeData[]> = {
  left: [onHead('bush', hideouts.bush), <Node name="bird" at={overHead(4, 112)} picture={hideouts.bird} components={[rocks(7, 0.4)]} />],
  middle: [onHead('falseNose', hideouts.falseNose)],
  right: [
    onHead('bowl', hideouts.bowl),
    <Node name="water" at={overHead(0, 190)} components={[rocks(12, 1.3)]}>
      <Node name="fish" at={[0, -216]} picture={hideouts.fish} />
    </Node>,
  ],
};

const Undisguised = ({ agent }: { agent: Agent }) => {
  const she = wardrobe.people[agent];
  const blinksEvery = 3 + agents.indexOf(agent) * 0.6;
  return (
    <Node name={`${agent}Man`} at={spot(stands[agent], floor)} picture={shadow(90)}>
      <Node name="body" components={[breathes(1.012, blinksEvery / 2)]}>
        <Node name={`${agent}Skin`} picture={wardrobe.skinOf(agent)} />
        <Node name={`${agent}foot`} picture={wardrobe.feetOf(agent)} />
        {hooks(agent, 'shoes')}
        <Node name={`${agent}Cloth1`} picture={uniform} />
        {hooks(agent, 'Cloth')}
        <Head name={`${agent}Face1`} of={she} look={{ face: 'neutral' }} without={/^hair/} blinksEvery={blinksEvery} />
        <Head name={`${agent}Face2`} of={she} look={{ face: 'smug' }} without={/^hair/} blinksEvery={blinksEvery} hidden />
        <Node name={`${agent}Startled`} picture={wardrobe.headOf(agent, 'shocked')} hidden />
        <Node name={`${agent}Dazed`} picture={wardrobe.headOf(agent, 'dizzy')} hidden />
        <Node name={`${agent}Hair1`} picture={she.only(/^hair$/)}>
          {attempts[agent]}
        </Node>
        {[hooks(agent, 'Hair'), hooks(agent, 'trinket'), hooks(agent, 'prop')]}
        <Node name={`${agent}Hands`} picture={she.only(/^hand/)} />
      </Node>
      <Node name={`${agent}Smoke`} at={[0, 590]} picture={smoke} components={[rocks(8, 0.4)]} hidden />
      <Node name={`${agent}ManG`} at={[0, 250]} hidden>
        <Node name="sparkles" at={[-74, 210]} picture={sparkles} components={[rocks(8, 0.8)]} />
      </Node>
    </Node>
  );
};

const china = '#FFA8BC';
const piggyBank = [
  shadow(66),
  both(shape(box(16, -24, 20, 24, 6), china, 5)),
  shape('M20 -80L40 -100L46 -68Z', china, 5),
  thing('coin', { size: 38, x: -8, y: -94 }),
  solid('M-58 -48C-58 -98 56 -98 56 -48S-58 2 -58 -48Z', china),
  shape(box(48, -60, 22, 28, 8), '#F587A5', 5),
  stroke('M-26 -74H10', 7) + dot(34, -58, 5) + thing('bomb', { size: 34, x: -8, y: -42 }),
].join('');
const shards = [-56, -18, 22, 58].map((x, i) =>
  put(shape('M-20 0L-12 -26L2 -16L14 -30L20 0Z', china, 5), { x, y: (i % 2) * -12, turn: x / 3 }),
);

const dressingRoom = (
  <Node name="dressingRoom">
    {agents.map((agent) => (
      <Undisguised agent={agent} />
    ))}
    <Node name="wardrobe" hidden>
      {pieces
        .filter(({ addNode }) => addNode)
        .map(({ item, addNode }) => (
          <Node name={addNode} picture={wardrobe.disguises[item].worn}>
            {item === dress && [
              <Node name="$r1-10" picture={wardrobe.emptyFlower} />,
              <Node name="$r1-11" picture={wardrobe.loadedFlower} hidden />,
            ]}
          </Node>
        ))}
    </Node>
    {agents.map((agent, i) => (
      <Reach name={`pai${i + 1}ClickNode`} at={spot(stands[agent], floor + 66)} picture={badge} touch={[216, 88]}>
        <Words name="text" say={`level3191.addedCover${i + 1}`} at={[26, 0]} size={[144, 50]} {...dark} />
      </Reach>
    ))}
    <Node name="piggyBank" at={spot(170, 1116)} picture={piggyBank} components={[rocks(2, 0.12)]} />
    <Node name="#m1-1" at={spot(170, 1116)} picture={shards.join('')} hidden />
    <Node name="zhadan" at={spot(170, 1050)} picture={wardrobe.bomb(90)} hidden />
    <Node name="#chuizi" at={spot(70, 1070)} picture={thing('hammer', { size: 120, flip: true, x: 36, y: -44 })} hidden />
    {pieces.flatMap((piece) =>
      agents.map((agent) => <Zone name={connectorOf(piece, agent)} at={spot(stands[agent], floor - 270)} size={[228, 600]} />),
    )}
    <Zone name="1_10Connector" at={spot(170, 1056)} size={[220, 140]} />
  </Node>
);

// ---------------------------------------------------------------- the endings

const rope = limb('M-74 -92Q0 -72 74 -92M-76 -72Q0 -52 76 -72', '#D9A85E', 10);
const bushWithBird = hideouts.bush + put(hideouts.bird, { x: 4, y: -112 });
const bowlWithFish = hideouts.bowl + put(hideouts.fish, { x: 10, y: 26 });

/** They have found what the agents took off, and thought that it would do. */
const caught = (who: Person['who'], face: Person['face'], hidesUnder: string) => {
  const he = inParts({ who, face, scale: 0.72, pose: { sits: 'ground', behind: ['Left', 'Right'] } });
  return he.only(/^(?!hand)/) + put(rope, { scale: 0.84 }) + wardrobe.onHead(hidesUnder, he);
};
const crooks = [
  caught('felix', 'crying', bushWithBird),
  caught('arthur', 'love', hideouts.falseNose),
  caught('bruno', 'crying', bowlWithFish),
];

const poster = (agent: Agent, i: number) =>
  put(
    solid(box(-105, -150, 210, 300, 6), '#FFF3DC') +
      put(wardrobe.people[agent].only(/^(skull|hair|mouth|nose|eyes|brows)$/, { face: 'shocked' }), { y: 292, scale: 0.8 }) +
      icon('question', { y: 96 }) +
      thing('pin', { size: 44, x: 10, y: -152 }),
    { x: (1 - i) * 232, y: (i % 2) * 70, turn: 5 - i * 5 },
  );

const crate = { art: shadow(110) + piece('crate', { scale: 1.1 }), name: 'crate', density: 1 };
/** Missing, or so she hopes. */
const hiding = (agent: Agent) =>
  put(
    wardrobe.people[agent].only(/^(neck|skull|hair|mouth|nose|eyes|brows|extra)$/, { face: 'scared' }) +
      wardrobe.onHead({ left: bushWithBird, middle: hideouts.falseNose, right: bowlWithFish }[agent]),
    { y: 184 },
  );

const endings = [
  <Node name="jiudian" hidden>
    <Node name="hotel" at={spot(0, 0)} picture={scenery(nightclub, 0.7)} />
    {agents.map((agent) => (
      <Node name={`${agent}Hero`} at={spot(stands[agent], 880)} picture={wardrobe.triumphant(agent)} components={[breathes()]} />
    ))}
  </Node>,
  <Node name="fanren" hidden>
    <Node name="line" at={spot(375, 1170)} picture={limb('M-250 0Q-120 50 0 10Q120 50 250 0', '#D9A85E', 12)} />
    {crooks.map((crook, i) => (
      <Node
        name={`crook${i}`}
        at={spot([130, 375, 620][i], [1234, 1258, 1238][i])}
        picture={crook}
        components={[breathes(1.03, 0.5 + i / 8)]}
      />
    ))}
  </Node>,
  <Node name="failEnd" hidden>
    <Node name="wall" at={spot(0, 0)} picture={scenery(alley, 0.5)} />
    <Node name="posters" at={spot(375, 540)} picture={{ art: agents.map(poster).join(''), density: 1 }} />
    {agents.map((agent, i) => (
      <Node name={`${agent}Hiding`} at={spot(stands[agent] + 28, 1250)}>
        <Node name="peeping" picture={{ art: hiding(agent), density: 1 }} components={[breathes(1.03, 0.6 + i / 7)]} />
        <Node name="crate" picture={crate} />
      </Node>
    ))}
  </Node>,
];

// ---------------------------------------------------------------- files and strip

const file = {
  art: solid(box(-320, -340, 640, 680, 28), '#FFF3DC') + shape(box(-292, -240, 280, 550, 14), '#BFD8F0', 4),
  name: 'file',
  density: 1,
};
const nameOf = (item: number) => `level3191.txt${item + 1}`;
const iconOf = (item: number) => ({ art: wardrobe.disguises[item].icon, name: `icon${item}`, density: 2 });

const Card = ({ agent, number }: { agent: Agent; number: number }) => (
  <Node name={`ka${number}`} at={spot(375, 720)} picture={file} components={[pops()]} hidden>
    <Words name="title" say={`level3191.addedCover${number}`} at={[0, 288]} size={[460, 70]} fontSize={48} {...dark} />
    <Node name={`photo${number}`} at={[-166, -262]} picture={bold(wardrobe.disguised(agent), 0.88)} />
    {pieces
      .filter(({ owner }) => owner === agent)
      .map(({ item }, row) => (
        <Node name="entry" at={[48, 188 - row * 110]} picture={iconOf(item)}>
          <Words name="text" say={nameOf(item)} at={[156, 0]} size={[200, 80]} fontSize={30} {...dark} />
        </Node>
      ))}
  </Node>
);

const front = [
  <Choice name="btn" say="level3191.txt1" tone="green" at={spot(582, 1066)} size={[260, 96]} />,
  <Strip>
    {Array.from({ length: 16 }, (_, i) => (
      <StripItem pair={i + 1} say={nameOf(i + 1)} picture={iconOf(i + 1)} hidden={i === 15} />
    ))}
  </Strip>,
  <Node name="paiAllClickNode" size={[750, 1334]} edges="fill" picture={fill('M-4 -4h8v8h-8Z', '#1b0d12', 0.55)} hidden />,
  agents.map((agent, i) => <Card agent={agent} number={i + 1} />),
];

const room = backstage(Object.values(stands));
const level = (
  <Level name="LevelRaver31_3191" place={room} front={front}>
    {dressingRoom}
    <TryAgain at={spot(348, 1066)} size={[190, 88]} />
    <Node name="#guang" picture={<circle r={70} fill={fading('#FFF6C0', 0.95)} />} scale={0} />
    <Node
      name="baozhaSp"
      at={spot(375, 660)}
      picture={{ art: effect('explosion', { scale: 2.6 }), density: 1 }}
      components={[pops()]}
      hidden
    />
    {endings}
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(365, 640), tall: 540 });
export const end = photo(level, {
  at: spot(375, 594),
  tall: 688,
  hide: ['dressingRoom'],
  show: ['jiudian', 'fanren'],
  moved: { fanren: [0, 290] },
});

/** All three as they should look, and where the bomb comes from. */
export const answer = {
  art: (
    <>
      {room}
      {agents.map((agent) => put(wardrobe.disguised(agent), { x: stands[agent], y: floor }))}
      {thing('hammer', { size: 110, flip: true, x: 160, y: 990 })}
      {put(piggyBank, { x: 290, y: 1070 })}
      {icon('arrow', { x: 430, y: 1010, turn: -90 })}
      {put(wardrobe.bomb(110), { x: 560, y: 1010 })}
    </>
  ),
  cut: [375, 730, 780],
};
