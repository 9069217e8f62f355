import {
  breathes,
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  Subtitle,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { bold, effect, shadow } from 'art';
import * as family from './family';
import { landings, lane } from './lane';
import * as things from './things';

const [roof, third, second, first, street] = landings;
const [left, right] = [108, 644];
const finger = [110, 110] as const;

/** The tower and the man under it. It reaches far below him, for it rises as the bunks go. */
const tower = [
  [-175, 760],
  [175, 760],
  [175, -700],
  [-175, -700],
].map(([x, y]) => ({ x, y }));

const jobs = [
  ['flyer', family.flyer, left + 14, roof],
  ['lodger', family.lodger, right, roof],
  ['collector', family.collector, left - 16, third],
  ['dalanqiuSP', family.dunker, right + 2, third],
  ['clerk', family.clerk, left, second],
  ['caller', family.caller, right + 16, second],
  ['courier', family.courier, left + 6, first],
  ['jiegeSP', family.mover, right - 42, first],
  ['bat', family.bat, left - 8, street],
  ['hero', family.hero, right - 6, street + 16],
] as const;

const topUp = (
  <Node name="fullScreen" size={[750, 1334]} edges="fill" picture={things.dusk} blocks hidden>
    <Node name="bigPhone" picture={{ art: things.bigPhone, density: 1 }} components={[pops()]}>
      <Words name="empty" say="level6019.addedEmpty" at={[0, -40]} size={[330, 64]} fontSize={48} />
      <Node name="btnClick" at={[0, -180]} picture={things.button} components={[breathes(1.08, 0.5)]}>
        <Words name="topUp" say="level6019.addedTopUp" size={[250, 64]} fontSize={48} />
      </Node>
    </Node>
  </Node>
);

const level = (
  <Level name="LevelRaver60_6019" place={lane} counter front={[<Subtitle anchor={[0.5, 0]} edges={{ bottom: 66 }} />, topUp]}>
    <Node name="hoop" at={spot(646, 579)} picture={things.hoop} />
    <Node name="scooter" at={spot(70, first)} picture={things.scooter} />
    <Node name="boss" at={spot(704, first)} picture={things.removalMan(true)} components={[breathes(1.04, 0.4)]} hidden />
    <Figure name="heSP" rig={things.restless} animation="animation" />

    <Node name="shadow" at={spot(375, 1284)} picture={shadow(170)} />
    <Node name="npcs" at={spot(375, 994)} components={[rocks(0.9, 1.5)]}>
      {[4, 3, 2, 1, 0].map((i) => (
        <Node name={`bunk${i + 1}`} at={[0, i * 146]} picture={family.bunk(i)}>
          {[-1, 1].map((side, k) => (
            <Figure
              name={`npc${i * 2 + k + 1}`}
              at={[side * (i ? 70 : 104), 0]}
              rig={family.spongers[i * 2 + k]}
              animation="idle"
              flip={!k}
            />
          ))}
        </Node>
      ))}
    </Node>
    <Node name="#guaizhang" at={spot(488, 1284)} picture={family.stick} />
    <Node name="#guaizhang1" at={spot(262, 1284)} picture={family.stick} flip />
    <Figure name="laorenSP" at={spot(375, 1284)} rig={family.porter} animation="strained" />
    <Node name="#yeye" at={spot(375, 1280)} picture={family.mattresses} hidden>
      <Node name="confetti" at={[0, 560]} picture={effect('confetti', { scale: 1.3 })} components={[rocks(6, 0.8)]} />
      <Figure name="pensioner" at={[0, 204]} rig={family.pensioner} animation="idle" />
    </Node>

    <Node name="stoneAside" at={spot(222, 1262)} scale={0.6} picture={{ art: things.stone, name: 'stone' }} hidden />
    <Item name="zhuqingting" at={spot(106, 360)} touch={[140, 120]} picture={things.propeller} />
    <Item name="shouban" at={spot(104, 576)} touch={[120, 130]} picture={things.figurine} />
    <Item name="cunzhe" at={spot(104, 790)} touch={finger} picture={things.bankbook} />
    <Item name="dianping" at={spot(170, 1026)} touch={[236, 130]} touchAt={[-70, 15]} picture={bold(things.battery, 0.8)} />
    <Item name="bianfuxia" at={spot(112, 1206)} picture={things.batSuit} hidden />
    <Reach name="#shitou" at={spot(120, 1218)} touch={[170, 120]} picture={things.underStone}>
      <Node name="stone" picture={{ art: things.stone, name: 'stone' }} />
    </Reach>
    <Item name="hulu" at={spot(649, 341)} picture={things.gourd} opacity={0} />
    <Item name="lanqiu" at={spot(607, 605)} touch={finger} picture={things.ball} opacity={0} />
    <Item name="shouji" at={spot(616, 764)} touch={finger} picture={things.phone} />
    <Item name="jiege" at={spot(622, first)} touch={[150, 206]} touchAt={[3, 98]} picture={things.removalMan(false)} />
    <Item name="bianshenqi" at={spot(620, 1182)} touch={finger} picture={things.heroWand} />

    <Node name="npcSP">
      {jobs.map(([name, rig, x, y]) => (
        <Figure name={name} at={spot(x, y)} rig={rig} animation="idle" hidden />
      ))}
    </Node>
    <Node name="gourdAt" zIndex={100}>
      <Node name="huluTween" at={[-110, 70]} scale={1.4} picture={things.gourd} hidden />
    </Node>

    <Zone name="connectors" at={spot(375, 880)} size={[700, 1420]} components={[{ type: 'PolygonCollider', points: tower }]} />
    <Speaker name="laorenSay" at={spot(375, 1140)} figure="laorenSP" hangs />
    <Speaker name="yeyeSay" at={spot(375, 770)} figure="pensioner" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 1010), tall: 570 });

const lures = ['zhuqingting', 'shouban', 'cunzhe', 'dianping', '#shitou', 'shouji', 'jiege', 'bianshenqi', 'heSP', 'scooter'];
export const end = photo(level, {
  at: spot(375, 920),
  tall: 686,
  hide: [...lures, 'npcs', 'laorenSP', '#guaizhang', '#guaizhang1'],
  show: ['#yeye', 'boss', ...jobs.map(([name]) => name)],
  // The upper four come down to be in the picture.
  moved: { flyer: [-190, roof - second], lodger: [190, roof - second], collector: [-190, third - first], dalanqiuSP: [200, third - first] },
});
