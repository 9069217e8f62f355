import { breathes, Figure, Item, Label, Level, Node, ProgressBar, photo, pops, rocks, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as people from './people';
import * as theatre from './theatre';
import * as things from './things';

const magicianFeet = spot(375, 1084);
const womanFeet = spot(134, 1092);
const manFeet = spot(616, 1092);
const tableTop = spot(375, 1008);
const binPlace = spot(375, 1128);
const herHand = spot(262, 874);
const hisHand = spot(498, 872);
const fromHisFeet = [hisHand[0] - manFeet[0], hisHand[1] - manFeet[1]] as const;

// Pictures that several nodes show.
const tie = { art: things.tie, name: 'tie' };
const hisFist = { art: people.hisFist, name: 'hisFist' };
const corner = { art: theatre.viewfinder, name: 'corner' };
const sparkles = { art: theatre.sparkles, name: 'sparkles' };

const { heartCard, spadeCard } = things;

/** Two cards in a hand. */
const fan = [
  { at: [-34, 40], turn: 16 },
  { at: [28, 46], turn: -12 },
] as const;
const Fan = ({ cards, names = ['one', 'other'] }: { cards: (typeof heartCard)[]; names?: string[] }) =>
  cards.map((card, i) => <Node name={names[i]} {...fan[i]} picture={card} />);

/** One of them, to be taken. */
const Card = ({
  name,
  hand: [x, y],
  place,
  card,
}: {
  name: string;
  hand: readonly [number, number];
  place: 0 | 1;
  card: typeof heartCard;
}) => (
  <Item
    name={name}
    at={[x + fan[place].at[0], y + fan[place].at[1]]}
    size={[92, 116]}
    anchor={[place ? 0.4 : 0.44, 0.5]}
    opacity={0}
    hidden
  >
    <Node name="card" turn={fan[place].turn} picture={card} />
  </Item>
);

const litter: [x: number, y: number, turn: number][] = [
  [84, 1150, 0],
  [192, 1182, -8],
  [104, 1236, 10],
  [292, 1234, 14],
  [408, 1236, -20],
  [512, 1236, -12],
  [572, 1150, 8],
  [656, 1216, -10],
];
/** The same in the bin, which they fill to the brim and above. */
const heap: [x: number, y: number, turn: number][] = [
  [-26, 44, 20],
  [24, 46, -30],
  [0, 52, 60],
  [-36, 58, -15],
  [34, 60, 10],
  [-14, 64, 120],
  [16, 68, -60],
  [0, 74, 15],
];

const level = (
  <Level name="LevelRaver40_4071" place={theatre.theatre}>
    <Node name="flash" at={spot(0, 0)} picture={{ art: theatre.flash, density: 0.5 }} hidden />
    <Node name="confetti" at={spot(375, 530)} picture={theatre.confetti} components={[pops()]} hidden />
    <Node name="ropes" at={spot(375, 0)} picture={theatre.ropes} />
    <Node name="heart" at={spot(152, 456)} picture={theatre.heart} />
    <Node name="spade" at={spot(288, 396)} picture={theatre.spade} />
    <Node name="#zit2" at={spot(462, 396)} picture={theatre.drumstick} />
    <Node name="#zit3" at={spot(462, 396)} picture={theatre.diamond} components={[pops()]} hidden />
    <Node name="club" at={spot(598, 456)} picture={theatre.club} />

    <Node name="magician" at={magicianFeet} components={[breathes(1.012, 1.9)]}>
      <Node name="body" picture={people.magicianBody} />
      <Figure name="magicianHead" rig={people.magicianHead} animation="animation" />
      <Node name="#yj2" picture={people.crookedGlasses} />
      <Node name="#yj" picture={people.straightGlasses} hidden />
      <Node name="magicianCheers" picture={people.magicianCheers} hidden />
      <Node name="#1lj" at={[43, 198]} picture={things.pocketSquare} />
      <Node name="pocket" at={[43, 198]} picture={things.pocket} />
      <Node name="tieMan" at={[0, 242]} hidden components={[pops()]} picture={tie} />
    </Node>

    <Node name="binShadow" at={spot(375, 1186)} picture={shadow(70)} />
    <Node name="binBelow" at={binPlace} picture={things.bin} />
    <Node name="wasteNode" at={binPlace}>
      {heap.map(([x, y, turn], i) => (
        <Node name={`$${i + 1}`} at={[x, y]} turn={turn} scale={0.5} picture={things.scrap(i)} hidden />
      ))}
    </Node>
    <Node name="trashCanNode" at={spot(375, 1110)} size={[200, 150]} hidden>
      <Node name="bin" at={[0, -18]} picture={things.bin} />
    </Node>
    <Node name="table" at={tableTop} picture={theatre.table} />
    <Node name="#hbu3" at={tableTop} picture={theatre.tablecloth} />
    <Node name="mat" at={spot(444, 1004)} picture={theatre.mat} />

    <Node name="woman" at={womanFeet} picture={shadow(90)}>
      <Node name="girl" components={[breathes(1.012, 1.6)]}>
        <Node name="#3tf2" picture={people.combedBehind} hidden />
        <Node name="body" picture={people.womanBody} />
        <Figure name="womanHead" rig={people.womanHead} animation="animation" />
        <Node name="#3ys" picture={people.lookingAway} />
        <Node name="#3tf3" picture={people.straw}>
          <Figure name="hen" at={[0, 424]} rig={people.hen} animation="animation" />
          <Node name="hair" picture={people.birdsNest} />
        </Node>
        <Node name="#3tf" picture={people.combed} hidden />
        <Node name="womanCheers" picture={people.womanCheers} hidden />
        <Node name="tieGirl" at={[0, 206]} turn={9} picture={tie} />
      </Node>
    </Node>
    <Item name="drinkMilk" at={spot(246, 846)} picture={things.milk} touch={[96, 110]} />

    <Node name="man" at={manFeet} picture={shadow(90)}>
      <Node name="trembling">
        <Node name="body" picture={people.manBody} />
        <Figure name="manHead" rig={people.manHead} animation="animation" />
        <Node name="#2bq" picture={people.scared} />
        <Node name="#2han" picture={people.sweat} />
        <Node name="manCheers" picture={people.manCheers} hidden>
          <Node name="proudHen" at={[0, 440]} picture={people.proudHen} />
        </Node>
        <Node name="pokerMan0" picture={people.hisEmptyHand} />
        <Node name="pokerMan1" hidden>
          <Node name="cards" at={fromHisFeet} components={[rocks(3, 0.5)]}>
            <Fan cards={[heartCard, spadeCard]} names={['pokerMan1_1', 'pokerMan1_2']} />
          </Node>
          <Node name="fist" picture={hisFist} />
        </Node>
        <Node name="pokerMan2" hidden>
          <Node name="pokerMan2_1" at={fromHisFeet} hidden>
            <Fan cards={[heartCard, heartCard]} />
          </Node>
          <Node name="pokerMan2_2" at={fromHisFeet} hidden>
            <Fan cards={[spadeCard, spadeCard]} />
          </Node>
          <Node name="fist" picture={hisFist} />
        </Node>
      </Node>
    </Node>

    <Node name="pokerNode" hidden>
      <Node name="milkInPlace" at={spot(444, 966)} picture={things.milk} />
      <Node name="pokerGirl1" at={herHand} components={[rocks(3, 0.5)]}>
        <Fan cards={[heartCard, spadeCard]} names={['pokerGirl1_1', 'pokerGirl1_2']} />
      </Node>
    </Node>
    <Node name="pokerGirl2" at={herHand} hidden>
      <Node name="pokerGirl2_1" hidden>
        <Fan cards={[heartCard, heartCard]} />
      </Node>
      <Node name="pokerGirl2_2" hidden>
        <Fan cards={[spadeCard, spadeCard]} />
      </Node>
    </Node>
    <Node name="herFist" at={womanFeet} picture={people.herFist} />

    <Zone name="hat" at={spot(375, 548)} size={[170, 150]} />
    <Zone name="manHeadTouch1" at={spot(375, 706)} size={[230, 130]} />
    <Zone name="manHeadTouch2" at={spot(616, 756)} size={[190, 190]} />
    <Zone name="girlHeadTouch" at={spot(134, 624)} size={[190, 162]} />
    <Zone name="girlEmoteTouch" at={spot(140, 770)} size={[180, 130]} />
    <Zone name="titleTouch" at={spot(462, 396)} size={[116, 116]} />
    <Zone name="tableclothTouch" at={spot(375, 1110)} size={[280, 160]} />

    {/* The place where the forehead is wiped is counted from here. */}
    <Node name="beforeHim" at={spot(426, 990)}>
      <Item name="scarf" at={[-8, 108]} size={[108, 104]} anchor={[0.6, 0.5]} opacity={0}>
        <Node name="silks" picture={things.silkChain} components={[rocks(5, 0.25)]} />
      </Item>
    </Node>
    <Item name="tie" at={spot(134, 886)} size={[92, 156]} anchor={[0.5, 0.86]} opacity={0}>
      <Node name="silk" turn={9} picture={tie} />
    </Item>
    <Card name="poker2_1" hand={herHand} place={0} card={heartCard} />
    <Card name="poker2_2" hand={herHand} place={1} card={spadeCard} />
    <Card name="poker3_1" hand={hisHand} place={0} card={heartCard} />
    <Card name="poker3_2" hand={hisHand} place={1} card={spadeCard} />
    <Item name="poker1" at={spot(326, 972)} picture={things.deck} />
    {litter.map(([x, y, turn], i) => (
      <Item name={`paper${i + 1}`} at={spot(x, y)} size={[100, 92]}>
        <Node name="shadow" at={[2, -30]} picture={things.scrapShadow} />
        <Node name="scrap" turn={turn} picture={things.scrap(i)} />
      </Item>
    ))}

    <Zone name="girlPokerConnector1" at={spot(238, 860)} size={[220, 230]} />
    <Zone name="girlPokerConnector2" at={spot(220, 850)} size={[260, 260]} />
    <Zone name="manPokerConnector" at={spot(530, 850)} size={[260, 260]} />
    <Zone name="tableTopConnector" at={spot(375, 985)} size={[300, 130]} />
    <Zone name="manTieConnector" at={spot(375, 880)} size={[220, 200]} />
    <Zone name="manHeadConnector" at={spot(616, 740)} size={[220, 230]} />

    <Node name="sparkles" at={spot(375, 1200)} hidden>
      <Node name="left" at={[-250, 0]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[250, 0]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
    </Node>
    <Node name="viewfinder" at={spot(375, 809)}>
      {[-1, 1].flatMap((x) => [-1, 1].map((y) => <Node name="corner" at={[x * 350, y * 459]} scale={[x, y]} picture={corner} />))}
    </Node>
    <Label
      name="satisfaction"
      at={spot(334, 1302)}
      anchor={[1, 0.5]}
      components={[{ type: 'LocalizedLabel', dataID: 'common.satisfaction' }]}
      fontSize={27}
      colour="#ffffff"
      bold
      outline="#3B1B20"
      outlineWidth={3}
    />
    <ProgressBar
      name="#progress"
      at={spot(484, 1302)}
      picture={theatre.gauge}
      bar={theatre.filling}
      barAt={[-theatre.barWidth / 2 + 6, 0]}
      totalLength={theatre.barWidth - 12}
      progress={0}
    >
      <Node name="heart" at={[-theatre.barWidth / 2, 2]} picture={theatre.gaugeHeart} />
    </ProgressBar>
    <Node name="light" size={[1100, 1734]} picture={<rect x={-4} y={-4} width={8} height={8} fill="#FFFFFF" />} hidden />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 760), tall: 490 });

const posing = ['magicianHead', '#yj', 'womanHead', '#3tf', 'manHead'];
const spoilt = ['#zit2', '#yj2', '#3ys', '#3tf3', 'tieGirl', 'drinkMilk', '#2bq', '#2han', 'pokerMan0', 'pokerGirl1', 'poker1', '#1lj'];
const scraps = litter.map((_, i) => `paper${i + 1}`);
const mended = ['#zit3', '#3tf2', 'tieMan', 'pokerNode', 'pokerGirl2', 'pokerGirl2_1', 'pokerMan2', 'pokerMan2_2'];
const cheers = ['flash', 'confetti', 'magicianCheers', 'womanCheers', 'manCheers', 'sparkles'];
export const end = photo(level, { at: spot(375, 688), tall: 688, hide: [...spoilt, ...scraps, ...posing], show: [...mended, ...cheers] });
