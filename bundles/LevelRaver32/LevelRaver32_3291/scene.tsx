import { Figure, Item, Level, Node, photo, pops, rocks, Score, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { shadow, thing } from 'art';
import * as excuses from './excuses';
import * as gym from './gym';
import * as people from './pair';

const [matX, matY] = [352, 1046];
/** Where things are put to work, beside her. */
const beside = spot(622, 1030);
const cupboard = spot(656, 930);
const onCupboard = spot(656, 584);

// Pictures that several nodes show.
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

const progress = <Score name="satisfactionProgress2" say="ui.LevelRaver32_3262.text4" mark="check" edges={{ left: 226, bottom: 14 }} />;

const level = (
  <Level name="LevelRaver32_3291" place={gym.lesson} counter front={progress}>
    <Cat at={spot(96, 438)} mask="catMask" hidden />
    <Item name="flower1" at={spot(664, 438)} picture={excuses.plant} />
    <Node name="hook" at={spot(92, 580)} picture={gym.hook} />
    <Node name="faceMask0" at={spot(92, 580)} picture={gasMask} />

    <Node name="cabinet" at={cupboard} picture={gym.cupboard} />
    <Zone name="cabinetTouchNode" at={spot(656, 790)} size={[150, 280]} />
    <Node name="cabinetOpen" at={cupboard} picture={gym.openCupboard} hidden>
      <Node name="saizi0" at={[0, 26]} picture={plunger} />
    </Node>
    <Node name="liulian" at={onCupboard} picture={excuses.durian} />
    <Node name="liulianOpen" at={onCupboard} picture={excuses.husk} hidden>
      <Node name="flesh" picture={flesh} />
    </Node>

    <Node name="xichenqiYy" at={spot(170, 1256)} picture={shadow(58)} />
    <Node name="xichenqi0" at={spot(170, 1256)} picture={vacuum} />
    <Node name="fullVacuum" at={spot(170, 1250)} picture={excuses.fullVacuum} components={[pops(), rocks(4, 0.5)]} hidden />
    <Node name="flower2" at={spot(686, 1060)} picture={deadPlant} components={[pops()]} hidden />

    <Figure name="fangpiSp" at={spot(510, 890)} rig={excuses.fart} hidden />
    <Figure name="failSp" at={spot(450, 900)} rig={excuses.disaster} animation="animation" components={[pops()]} hidden />
    <Node name="shadows" at={spot(matX, matY)} picture={shadow(110, people.coachX) + shadow(120, people.pupilX, 8)} />
    <Figure
      name="twoPeopleSp"
      at={spot(matX, matY)}
      rig={people.pair}
      animation="animation"
      without={['r-mianju', 'r-nanchi1', 'r-nanchi2', 'nanhei']}
    />

    <Node name="stuckPlunger" at={spot(420, 1196)} picture={excuses.stuckPlunger} components={[pops(), rocks(4, 0.4)]} hidden />
    <Figure name="flowerSp" at={beside} rig={excuses.wilting} hidden />
    <Node name="waterIn1" at={beside} picture={bucket} hidden />
    <Node name="waterIn2" at={beside} picture={fizzing} opacity={0} hidden />
    <Figure name="xichenqiSp" at={spot(690, 1040)} rig={excuses.sucking} hidden />
    <Figure name="saiziSp" at={beside} rig={excuses.plunging} hidden />
    <Figure name="waziSp" at={spot(616, 890)} rig={excuses.waving} hidden />
    <Figure name="ballSp" at={spot(600, 950)} rig={excuses.squeaking} hidden />
    <Node name="water2" at={spot(304, 1190)} picture={fizzing} components={[pops(), rocks(2, 0.2)]} hidden />
    <Node name="bench" at={spot(570, 1246)} picture={gym.bench} />

    <Node name="ball1Yy" at={spot(98, 1046)} picture={shadow(66)} />
    <Item name="ball1" at={spot(98, 976)} picture={excuses.ball} />
    <Item name="water1" at={spot(304, 1190)} picture={bucket} />
    <Item name="daoDrag" at={spot(552, 1212)} picture={knife} touch={[150, 90]} touchAt={[-42, 0]} />
    <Item name="banana" at={spot(654, 1192)} picture={thing('banana', { size: 108 })} />
    <Item name="faceMaskDrag" at={spot(92, 580)} picture={gasMask} opacity={0} />
    <Item name="xichenqiDrag" at={spot(170, 1256)} picture={vacuum} opacity={0} />
    <Item name="waziDrag" at={spot(matX + people.coachX, matY)} picture={people.socks} opacity={0} />
    <Item name="saiziDrag" at={spot(656, 904)} picture={plunger} opacity={0} hidden />
    <Item name="liulianDrag" at={onCupboard} picture={flesh} touch={[120, 120]} opacity={0} hidden />
    <Node name="daoAnim" at={spot(716, 530)} hidden>
      <Node name="blade" picture={knife} />
    </Node>
    <Node name="waziFly" at={spot(375, 320)} picture={flyingSocks} hidden />

    <Zone name="twoPeopleConnector" at={spot(370, 780)} size={[470, 580]} />
    <Zone name="jiaolianConnector" at={spot(matX + people.coachX, 770)} size={[240, 580]} />
    <Zone name="liulianConnector" at={onCupboard} size={[170, 170]} />

    <Node name="endSceen" zIndex={60} size={[1100, 1734]} blocks hidden>
      <Node name="evening" at={spot(0, 0)} picture={scenery(gym.afterwards, 0.7)} />
      <Node name="exit" at={spot(640, 910)} picture={gym.exit}>
        <Figure name="leaving" at={[0, 4]} rig={people.leaving} animation="animation" />
      </Node>
      <Cat at={spot(80, 438)} mask="keptMask" />
      <Node name="lastPlant" at={spot(680, 438)} picture={deadPlant} />
      <Figure name="liftOff" at={spot(300, 1000)} rig={people.liftOff} animation="animation" />
      <Node name="lastSocks" at={spot(620, 1060)} picture={flyingSocks} components={[rocks(20, 1)]} />
    </Node>
    <Node name="notYet" at={spot(360, 860)} zIndex={59} picture={gym.notice} components={[pops()]} hidden>
      <Node name="hourglass" at={[-152, 0]} picture={gym.hourglass} components={[rocks(14, 0.4)]} />
      <Words name="reason" say="level3291.added1" at={[32, 0]} size={[290, 44]} fontSize={32} />
    </Node>
    <Speaker name="womanSay" at={spot(500, 510)} figure="twoPeopleSp" leans="left" />
    <Speaker name="manEndSay" at={spot(340, 410)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 760), tall: 620 });
export const end = photo(level, { at: spot(375, 740), tall: 688, show: ['endSceen'] });
