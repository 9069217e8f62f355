import { Figure, Item, Level, Node, photo, pops, rocks, Score, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { bold, shadow, thing } from 'art';
import * as excuses from './excuses';
import * as gym from './gym';
import * as people from './pair';

const [matX, matY] = [336, 1086];
/** Where things are put to work, beside her. */
const beside = spot(600, 1070);
const cupboard = spot(664, 900);
const onBar = spot(574, 1140);
const onTheBar = spot(705, 1194);
const coachX = people.coachX * people.size;
const corner = spot(150, 1280);
const puddle = spot(290, 1250);
const onBars = spot(66, 508);

// Pictures that several nodes show.
const poster = { art: people.poster, name: 'poster' };
const bar = { art: gym.bar, name: 'bar' };
const blender = { art: gym.blender, name: 'blender' };
const fullVacuum = { art: excuses.fullVacuum, name: 'fullVacuum' };
const gasMask = { art: excuses.gasMask, name: 'gasMask' };
const vacuum = { art: excuses.vacuum, name: 'vacuum' };
const plunger = { art: excuses.plunger, name: 'plunger' };
const bucket = { art: excuses.bucket, name: 'bucket' };
const fizzing = { art: excuses.fizzing, name: 'fizzing' };
const knife = { art: excuses.knife, name: 'knife' };
const flesh = { art: excuses.flesh, name: 'flesh' };
const deadPlant = { art: excuses.deadPlant, name: 'deadPlant' };
const flyingSocks = { art: excuses.flyingSocks, name: 'flyingSocks' };

const Cat = ({ at, mask, hidden }: { at: readonly [number, number]; mask: string; hidden?: boolean }) => (
  <Figure name="cat" at={at} rig={gym.cat} animation="animation">
    <Node name={mask} at={[8, 88]} scale={0.9} picture={gasMask} hidden={hidden} />
  </Figure>
);

const progress = <Score name="satisfactionProgress2" say="ui.LevelRaver32_3262.text4" mark="check" edges={{ left: 262, top: 216 }} />;

const level = (
  <Level name="LevelRaver32_3291" place={gym.lesson} counter front={progress}>
    <Node name="poster" at={spot(290, 390)} turn={3} scale={0.86} picture={poster} />
    <Cat at={spot(70, 438)} mask="catMask" hidden />
    <Zone name="gymWindow" at={spot(595, 334)} size={[280, 210]} />
    <Item name="flower1" at={spot(664, 438)} picture={excuses.plant} />
    <Node name="hook" at={onBars} picture={gym.hook} />
    <Node name="faceMask0" at={onBars} picture={gasMask} />

    <Node name="cabinet" at={cupboard} picture={gym.cupboard} />
    <Zone name="cabinetTouchNode" at={spot(664, 746)} size={[150, 280]} />
    <Node name="cabinetOpen" at={cupboard} picture={gym.openCupboard} hidden>
      <Node name="saizi0" at={[0, 26]} picture={plunger} />
    </Node>

    <Node name="spill" at={puddle} picture={gym.spill} />
    <Node name="xichenqiYy" at={corner} picture={shadow(58)} />
    <Node name="xichenqi0" at={corner} picture={vacuum} />
    <Node name="fullVacuum" at={corner} picture={fullVacuum} components={[pops(), rocks(4, 0.5)]} hidden />
    <Node name="flower2" at={spot(664, 438)} picture={deadPlant} components={[pops()]} hidden />

    <Node name="ball1Yy" at={spot(672, 1046)} picture={shadow(66)} />
    <Item name="ball1" at={spot(672, 976)} picture={excuses.ball} />
    <Node name="ballCorner" at={[134, 116]}>
      <Figure name="ballSp" at={spot(466, 1076)} rig={excuses.squeaking} hidden />
    </Node>
    <Figure name="fangpiSp" at={spot(520, 910)} rig={excuses.fart} hidden />
    <Figure name="failSp" at={spot(450, 900)} rig={excuses.disaster} animation="animation" components={[pops()]} hidden />
    <Node name="shadows" at={spot(matX, matY)} picture={shadow(110, coachX) + shadow(70, people.pupilX + 30, 8)} />
    <Figure
      name="twoPeopleSp"
      at={spot(matX, matY)}
      rig={people.pair}
      animation="animation"
      without={['r-mianju', 'r-nanchi1', 'r-nanchi2', 'nanhei']}
    />
    <Item name="waziDrag" at={spot(matX + coachX, matY)} picture={bold(people.socks, people.size)} />

    <Node name="stuckPlunger" at={spot(372, 1190)} picture={excuses.stuckPlunger} components={[pops(), rocks(4, 0.4)]} hidden />
    <Figure name="flowerSp" at={beside} rig={excuses.wilting} hidden />
    <Node name="waterIn1" at={beside} picture={bucket} hidden />
    <Node name="waterIn2" at={beside} picture={fizzing} opacity={0} hidden />
    <Figure name="xichenqiSp" at={spot(690, 1040)} rig={excuses.sucking} hidden />
    <Figure name="saiziSp" at={beside} rig={excuses.plunging} hidden />
    <Figure name="waziSp" at={spot(616, 890)} rig={excuses.waving} hidden />
    <Node name="water2" at={puddle} picture={fizzing} components={[pops(), rocks(2, 0.2)]} hidden />

    <Item
      name="whistle"
      at={spot(matX + coachX + 4 * people.size, matY + people.whistleY * people.size)}
      picture={bold(people.pea, people.size)}
      touch={[90, 90]}
      opacity={0}
    />
    <Node name="bar" at={spot(570, 1216)} picture={bar} />
    <Item name="blender" at={onTheBar} picture={blender} touch={[90, 150]} touchAt={[0, 73]} />
    <Node name="liulian" at={onBar} picture={excuses.durian} />
    <Node name="liulianOpen" at={onBar} picture={excuses.husk} hidden>
      <Node name="flesh" picture={flesh} />
    </Node>
    <Item name="water1" at={puddle} picture={bucket} />
    <Item name="daoDrag" at={spot(530, 1222)} picture={knife} touch={[150, 90]} touchAt={[-42, 0]} />
    <Item name="banana" at={spot(672, 1196)} picture={thing('banana', { size: 96 })} />
    <Item name="faceMaskDrag" at={onBars} picture={gasMask} opacity={0} />
    <Item name="xichenqiDrag" at={corner} picture={vacuum} opacity={0} />
    <Item name="saiziDrag" at={spot(664, 874)} picture={plunger} opacity={0} hidden />
    <Item name="liulianDrag" at={onBar} picture={flesh} touch={[120, 120]} opacity={0} hidden />
    <Node name="daoAnim" at={spot(660, 1086)} hidden>
      <Node name="blade" picture={knife} />
    </Node>
    <Node name="waziFly" at={spot(375, 320)} picture={flyingSocks} hidden />

    <Zone name="twoPeopleConnector" at={spot(362, 780)} size={[544, 620]} />
    <Zone name="beansConnector" at={spot(474, 780)} size={[320, 620]} />
    <Zone name="offHisFeet" at={spot(190, 1120)} size={[420, 320]} />
    <Zone name="onTheSill" at={spot(70, 366)} size={[140, 170]} />
    <Zone name="jiaolianConnector" at={spot(matX + coachX, 770)} size={[240, 580]} />
    <Zone name="liulianConnector" at={onBar} size={[170, 170]} />

    <Node name="endSceen" zIndex={60} size={[1100, 1734]} blocks hidden>
      <Node name="evening" at={spot(0, 0)} picture={scenery(gym.afterwards, 0.7)} />
      <Node name="oldPoster" at={spot(290, 350)} turn={-8} picture={poster} />
      <Node name="exit" at={spot(636, 910)} picture={gym.exit}>
        <Figure name="leaving" at={[0, 4]} rig={people.leaving} animation="animation" hidden />
      </Node>
      <Cat at={spot(70, 438)} mask="keptMask" />
      <Node name="lastPlant" at={spot(664, 438)} picture={deadPlant} />
      <Figure name="coachAlone" at={spot(300, 1110)} rig={people.deflating} animation="full" />
      <Node name="lastBar" at={spot(570, 1216)} picture={bar} />
      <Node name="lastBlender" at={onTheBar} picture={blender} />
      <Node name="lastVacuum" at={corner} picture={fullVacuum} />
    </Node>
    <Speaker name="womanSay" at={spot(520, 520)} figure="twoPeopleSp" leans="left" />
    <Speaker name="manEndSay" at={spot(280, 500)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 790), tall: 660 });
export const end = photo(level, {
  at: spot(375, 660),
  tall: 688,
  show: ['endSceen', 'leaving'],
  plays: { coachAlone: 'empty' },
  moved: { coachAlone: [50, 50], oldPoster: [-240, -220] },
});
