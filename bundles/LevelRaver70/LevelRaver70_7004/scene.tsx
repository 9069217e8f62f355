import { breathes, Item, Level, Node, photo, pops, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow } from 'art';
import * as people from './people';
import * as room from './room';
import * as things from './things';

/** Somebody who stands on the floor and is alive. */
const Standing = ({
  art,
  wide = 90,
  ...props
}: {
  name: string;
  at: readonly [number, number];
  art: string;
  wide?: number;
  hidden?: boolean;
}) => <Node {...props} picture={shadow(wide) + art} components={[breathes()]} />;

const level = (
  <Level name="LevelRaver70_7004">
    <Node name="#534-s-in-bj" at={spot(0, 0)} picture={scenery(room.oldRoom)} />
    <Node name="#534-s-in-bj-2" at={spot(0, 0)} picture={scenery(room.newRoom)} hidden />

    <Node name="oldwindow" at={spot(388, 462)} picture={room.oldWindow}>
      <Node name="#534-s-in-window-1" at={[-124, 0]} picture={room.wing('left')} />
      <Node name="#534-s-in-window-2" at={[124, 0]} picture={room.wing('right')} />
    </Node>
    <Node name="#534-s-in-window" at={spot(388, 462)} picture={room.newWindow} components={[pops()]} hidden />

    <Node name="#534-g-guizi-1" at={spot(92, 912)} picture={things.oldCupboard} />
    <Node name="#534-g-guizi-2" at={spot(92, 912)} picture={things.newCupboard} components={[pops()]} hidden />

    <Node name="oldbed" at={spot(372, 922)} picture={things.oldBed}>
      <Node name="oldpillow" at={[-192, 34]}>
        <Node name="pillow" picture={things.pillow('#D9D2C4', true)} />
        <Node name="corner" at={[-16, 16]} picture={things.photoCorner} />
        <Node name="#534-g-qjf" at={[-16, 16]} picture={things.photo} hidden />
      </Node>
    </Node>
    <Node name="#534-g-jj-bed-1-1" at={spot(232, 900)} picture={things.spring} />
    <Node name="newbed" at={spot(372, 922)} picture={things.newBed} components={[pops()]} hidden>
      <Node name="newpillow" at={[-188, 34]}>
        <Node name="pillow" picture={things.pillow('#FFFFFF')} />
        <Node name="corner" at={[-16, 16]} picture={things.photoCorner} />
        <Node name="#534-g-qjf-1" at={[-16, 16]} picture={things.photo} hidden />
      </Node>
    </Node>
    <Node name="confetti" at={spot(375, 470)} components={[pops()]} hidden>
      <Node name="left" at={[-250, -40]} picture={effect('confetti')} />
      <Node name="right" at={[262, -40]} picture={effect('confetti', { turn: 70 })} />
    </Node>

    <Standing name="#534-r-r-m-nurse" at={spot(664, 1046)} art={people.nurse} hidden />
    <Node name="oldgrandma" at={spot(470, 932)}>
      <Node name="body" picture={people.coldGrandma} />
      <Node name="cold" at={[98, 284]} picture={things.tremble('right')} />
    </Node>
    <Standing name="#534-r-r-o-grandma-2" at={spot(478, 1054)} art={people.coolGrandma} hidden />
    <Node name="oldgrandpa" at={spot(308, 936)}>
      <Node name="body" picture={people.coldGrandpa} />
      <Node name="cold" at={[-112, 220]} picture={things.tremble('left')} />
    </Node>
    <Standing name="#534-r-m-o-grandpa-2" at={spot(306, 1058)} art={people.coolGrandpa} hidden />

    <Standing name="#534-r-m-m-nhg" at={spot(654, 1050)} art={people.carer} />
    <Node name="#534-g-t-gz" at={spot(546, 1066)} picture={things.crutch} />
    <Node name="#534-g-t-wheelchair" at={spot(640, 1004)} picture={things.wheelchair} components={[pops()]} hidden />
    <Node name="#534-g-table" at={spot(132, 1166)} picture={things.leftovers} />
    <Node name="#534-g-table-2" at={spot(136, 1172)} picture={things.feast} components={[pops()]} hidden />
    <Node
      name="#534-r-kid"
      at={spot(386, 1196)}
      picture={
        <>
          {shadow(56, -66)}
          <g transform="translate(-66 0)">{people.grandson}</g>
          {shadow(56, 66, 8)}
          <g transform="translate(66 8)">{people.granddaughter}</g>
        </>
      }
      components={[breathes()]}
      hidden
    />
    <Node name="#534-g-o-fire" at={spot(372, 1176)} picture={things.fire}>
      <Node name="flame" at={[0, 108]} picture={things.flame} components={[breathes(1.14, 0.13)]} />
    </Node>
    <Node name="#534-g-jd-heater" at={spot(388, 1290)} picture={things.heater} components={[pops()]} hidden />
    <Standing name="#534-r-a-mouse" at={spot(224, 1256)} art={things.rat} wide={1} />
    <Standing name="newpet" at={spot(196, 1268)} art={things.cat} wide={1} hidden />

    <Zone name="staffConnector" at={spot(566, 956)} size={[84, 220]} />
    <Zone name="grandmaConnector" at={spot(470, 800)} size={[150, 430]} />
    <Zone name="kidConnector" at={spot(176, 876)} size={[150, 120]} hidden />
    <Zone name="bed1Connector" at={spot(180, 920)} size={[140, 190]} />
    <Zone name="bed2Connector" at={spot(392, 1015)} size={[300, 50]} />
    <Zone name="windowConnector" at={spot(388, 440)} size={[400, 230]} />
    <Zone name="nightstandConnector" at={spot(92, 780)} size={[140, 270]} />
    <Zone name="heatConnector" at={spot(372, 1115)} size={[130, 160]} />
    <Zone name="petConnector" at={spot(212, 1190)} size={[170, 160]} />
    <Zone name="grandpaConnector" at={spot(315, 800)} size={[190, 450]} />
    <Zone name="caregiverConnector" at={spot(660, 850)} size={[170, 430]} />
    <Zone name="foodConnector" at={spot(132, 1080)} size={[210, 150]} />
    <Zone name="backgroundConnector" at={spot(375, 560)} size={[750, 700]} />
    <Zone name="pillowTouchNode" at={spot(176, 856)} size={[150, 140]} />

    <Item name="moneyOneTouchNode" at={spot(586, 1172)} size={[230, 190]}>
      {Array.from({ length: 12 }, (_, i) => (
        <Node
          name="note"
          at={[((i * 7) % 5) * 2 - 4, i * 9 - 48]}
          turn={(((i * 37) % 9) - 4) * 0.5}
          picture={i ? { art: things.bankNote, name: 'bankNote' } : things.shiningNote}
        />
      ))}
    </Item>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(395, 790), tall: 540, hide: ['moneyOneTouchNode'] });

const gone = [
  '#534-s-in-bj',
  'oldwindow',
  '#534-g-guizi-1',
  'oldbed',
  '#534-g-jj-bed-1-1',
  '#534-r-m-m-nhg',
  'oldgrandma',
  'oldgrandpa',
].concat('#534-g-t-gz', '#534-g-table', '#534-g-o-fire', '#534-r-a-mouse', 'moneyOneTouchNode', 'corner');
export const end = photo(level, {
  at: spot(375, 830),
  tall: 610,
  hide: gone,
  show: ['#534-s-in-bj-2', '#534-s-in-window', '#534-g-guizi-2', 'newbed', 'confetti', '#534-r-r-m-nurse', '#534-r-r-o-grandma-2'].concat(
    '#534-r-m-o-grandpa-2',
    '#534-g-t-wheelchair',
    '#534-g-table-2',
    '#534-r-kid',
    '#534-g-jd-heater',
    'newpet',
  ),
});
