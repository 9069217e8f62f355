import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import * as heads from './heads';
import * as pond from './pond';
import { cross, offers, perfectFigure } from './things';
import * as toad from './toad';
import { figures, looksOf, slotOf, unworn } from './wardrobe';

const her = spot(490, 1000);
const him = spot(160, 1000 - pond.dangle);
const pads = [-250, 0, 250];
const card = [210, 230] as const;

const bench = { art: pond.bench, name: 'bench', density: 1.2 };
const lantern = { art: pond.lantern, name: 'lantern', density: 1 };
const lilyPad = { art: pond.lilyPad, name: 'lilyPad' };
const lotus = { art: pond.lotus, name: 'lotus' };

const Pads = ({ x, y }: { x: number; y: number }) => pads.map((pad) => <Node name="pad" at={[x + pad, y]} picture={lilyPad} />);
/** They are not there during the rounds, where they would pass for offers. */
const Lotuses = ({ x, y }: { x: number; y: number }) =>
  [-125, 125].map((side, i) => <Node name="lotus" at={[x + side, y]} picture={lotus} components={[rocks(4, 1.4 + i / 3)]} />);

/** The picture of an offer, counted from 1; those of the figure round are seen several times. */
const Picture = ({ of, ...props }: { of: number; at?: [number, number]; scale?: number; turn?: number }) => (
  <Node name={`${of >= 10 && of <= 12 ? '$' : '#'}${of}`} at={[0, 24]} picture={{ art: offers[of - 1], name: String(of) }} {...props} />
);
const Caption = ({ of }: { of: number }) => (
  <Words name="caption" say={`level3222.answer${of}`} at={[0, -98]} size={[224, 44]} fontSize={30} />
);
const Cross = () => <Node name="cross" at={[0, 24]} picture={{ art: cross, name: 'cross' }} hidden />;

const Round = ({ round, caption }: { round: number; caption: number }) => (
  <Node name={`allClick${round}`} components={[pops()]} hidden>
    {pads.map((x, i) => (
      <Node name={`clickAnswer${round}_${i + 1}`} at={[x, 0]} size={card}>
        <Picture of={round * 3 - 2 + i} />
        <Caption of={caption + i} />
        <Cross />
      </Node>
    ))}
  </Node>
);

const Pair = ({ one, other, x, caption }: { one: number; other: number; x: number; caption: number }) => (
  <Item name={`answer${one}and${other}`} at={[x, 0]} size={card} components={[pops()]} hidden>
    <Picture of={9 + other} at={[8, 14]} turn={other === 2 ? 84 : 0} />
    <Picture of={9 + one} at={[-4, 34]} scale={0.9} />
    <Caption of={caption} />
    <Cross />
    <Zone name={`connector${one}${other}`} size={card} />
  </Item>
);

const level = (
  <Level name="LevelRaver32_3222" place={scenery(pond.night, 0.66)}>
    <Node name="fireflies" at={spot(375, 570)} picture={{ art: pond.fireflies, density: 0.4 }} components={[pops(0.6)]} hidden />
    <Node name="leftLantern" at={spot(62, 180)} picture={lantern} components={[rocks(2, 1.6)]} />
    <Node name="rightLantern" at={spot(688, 160)} picture={lantern} components={[rocks(2, 1.9)]} />
    <Node name="seat" at={spot(375, 1000)} picture={bench} />
    <Pads x={0} y={-545} />

    <Item name="suitor" at={him} size={[240, 480]} anchor={[0.5, 0]}>
      <Figure name="man1" rig={pond.aghast} animation="idle" />
    </Item>
    <Figure name="man2" at={him} rig={pond.charmed} animation="talk" hidden />
    <Figure name="man3" at={spot(150, 900)} rig={pond.horrified} animation="talk" hidden />
    <Node name="woman" at={her} components={[breathes(1.015)]}>
      <Figure name="hmSp" rig={toad.toadWoman} animation="idle" without={unworn.map(slotOf)} />
      <Node name="wideMouth" at={[0, -heads.headAt[1]]} picture={heads.wideMouth} hidden />
      <Node name="smallMouth" at={[0, -heads.headAt[1]]} picture={heads.smallMouth} hidden />
      <Figure name="snack" at={[0, -heads.headAt[1] - 80]} rig={toad.snack} animation="animation" hidden />
    </Node>
    {/* Her smell as well, which one may want to wipe away. */}
    <Zone name="herself" at={spot(500, 690)} size={[450, 620]} />
    <Zone name="lips" at={spot(490, 634)} size={[130, 88]} />
    <Figure name="poof" at={spot(490, 680)} rig={toad.poof} />
    <Node name="family" at={[0, -552]} components={[pops()]} hidden>
      <Lotuses x={0} y={40} />
      {pond.family.map((art, i) => (
        <Node name={`relative${i}`} at={[pads[i], 0]} picture={{ art, density: 1.25 }} components={[rocks(5, 0.4 + i / 10)]} />
      ))}
    </Node>

    <Node name="allClick" at={spot(375, 1172)}>
      <Round round={1} caption={1} />
      <Round round={2} caption={4} />
      <Round round={3} caption={7} />
      <Node name="allClick4" components={[pops()]} hidden>
        {pads.map((x, i) => [
          <Zone name={`4_${i + 1}Connector`} at={[x, 0]} size={card} />,
          <Item name={`clickAnswer4_${i + 1}`} at={[x, 0]} size={card}>
            <Picture of={10 + i} />
            <Caption of={10 + i} />
            <Cross />
          </Item>,
        ])}
        <Pair one={1} other={2} x={0} caption={13} />
        <Pair one={1} other={3} x={250} caption={14} />
        <Pair one={2} other={3} x={0} caption={15} />
        <Node name="answer123" size={card} components={[pops()]} hidden>
          <Node name="gown" at={[0, 24]} picture={perfectFigure} />
          <Caption of={16} />
        </Node>
      </Node>
      <Round round={5} caption={17} />
      <Round round={6} caption={20} />
    </Node>

    {/* A minute earlier. Inside it, places count from the stage's upper left corner. */}
    <Node name="#bj" at={spot(0, 0)} picture={scenery(pond.sunset, 0.55)}>
      <Node name="sunnySeat" at={[375, -1000]} picture={bench} />
      <Lotuses x={375} y={-1176} />
      <Pads x={375} y={-1212} />
      <Figure name="poet" at={[180, pond.dangle - 1000]} rig={pond.reciting} animation="talk" />
      <Node name="lady" at={[490, -1000]} picture={{ art: pond.lady, density: 1.05 }} components={[breathes(1.015)]} />
      <Node name="unmasked" at={[490, -1000]} picture={{ art: toad.asToad, density: 0.8 }} hidden />
    </Node>
    <Node name="yan" at={spot(490, 720)} picture={{ art: pond.smoke, density: 0.8 }} hidden />

    <Speaker name="manSay" at={spot(190, 440)} figure="man1" />
    <Speaker name="womanSay" at={spot(450, 366)} mouth="wideMouth" />
  </Level>
);
export default level;

const slots = (numbers: readonly number[]) => numbers.map((number) => `hmSp.${slotOf(number)}`);
export const cover = photo(level, { at: spot(375, 680), tall: 590, hide: ['#bj'] });

const right = [...Object.values(looksOf(true)).map(([first]) => first), figures.answer123];
const worn = [...right.flatMap(({ on = [] }) => on), 29];
const gone = right.flatMap(({ off = [] }) => off);
export const end = photo(level, {
  at: spot(375, 680),
  tall: 690,
  hide: ['#bj', 'man1', 'lotus', ...slots(gone)],
  show: ['man2', 'fireflies', 'family', ...slots(worn)],
  moved: { relative0: [-170, 212], relative1: [300, 222], relative2: [180, 212] },
});
