import { Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { bold, shadow } from 'art';
import type { RigData } from 'jsx';
import * as palace from './palace';
import * as people from './people';

const lamp = spot(620, 330);
const casement = spot(112, 496);
const cupboard = spot(466, 650);
const corner = spot(652, 720);
const stove = spot(84, 900);
const tub = spot(104, 1120);
const seat = spot(352, 888);
const den = spot(140, 1222);

const hat = { art: bold(palace.greenHat, people.emperorScale * 1.2), name: 'hat' };
const sparkles = { art: palace.sparkles, name: 'sparkles' };
/** Five silks, and the one on top is awake. */
const layer = (i: number) => ({ art: people.lounging(i), name: `layer${i === 10 ? 'Top' : i % 5}` });

const Chore = ({ name, at, rig, children }: { name: string; at: readonly [number, number]; rig: RigData; children?: unknown }) => (
  <Node name={name} at={at} components={[pops()]} hidden>
    <Figure name={`${name}Figure`} rig={rig} animation="animation" />
    {children}
  </Node>
);

const level = (
  <Level name="LevelRaver50_5095" place={palace.hall} counter>
    <Node name="gleam" at={spot(0, 0)} picture={scenery(palace.gleam, 0.3)} opacity={0} />
    <Node name="cobwebs" at={spot(300, 354)} picture={palace.cobwebs} />
    <Chore name="sp4" at={spot(290, 376)} rig={people.dusting} />
    <Node name="cord" at={lamp} picture={palace.cord} />
    <Node name="greenLight" at={lamp} picture={{ art: palace.greenLight, density: 0.4 }} hidden />
    <Node name="#m-deng" at={lamp} picture={palace.lantern} />
    <Node name="#m-lvmaodeng" at={spot(620, 298)} picture={hat} components={[pops()]} hidden />
    <Node name="swing" at={spot(620, 452)} picture={palace.swing} hidden />
    <Chore name="sp11" at={spot(620, 452)} rig={people.shining}>
      <Node name="shade" at={[0, 134]} picture={hat} />
    </Chore>

    <Node name="view" at={casement} picture={palace.cleanWindow} />
    <Node name="grime" at={casement} picture={palace.dirtyWindow} />
    <Chore name="sp1" at={spot(168, 668)} rig={people.wiping} />
    <Node name="#m-yifu" at={spot(300, 488)} picture={palace.apron} />
    <Chore name="sp5" at={spot(280, 652)} rig={people.serving} />
    <Node name="cabinetNode" at={cupboard} picture={palace.cabinet} />
    <Node name="#m-guizikai" at={cupboard} picture={palace.openCabinet} hidden>
      <Node name="clutter" picture={palace.clutter} />
    </Node>
    <Chore name="sp9" at={spot(462, 630)} rig={people.scrubbing} />
    <Chore name="sp10" at={spot(690, 716)} rig={people.scouring} />
    <Node name="chamberPot" at={spot(622, 712)} picture={palace.chamberPot} />
    <Node name="smell" at={spot(640, 480)} picture={palace.smell} components={[rocks(8, 0.9)]} />
    <Node name="#m-pingfeng" at={corner} picture={palace.screen} />

    <Node name="couch" at={spot(352, 944)} picture={palace.couch} />
    <Chore name="sp7" at={spot(222, 950)} rig={people.pummelling} />
    <Figure name="spKing" at={seat} rig={people.idler} animation="animation" />
    <Figure name="debtor" at={seat} rig={people.debtor} animation="animation" components={[pops()]} hidden />
    <Node name="backKnockers" at={spot(228, 882)} picture={palace.backKnockers} />
    <Node name="grapeDish" at={spot(478, 880)} picture={palace.grapeDish} />
    <Chore name="sp8" at={spot(490, 950)} rig={people.feeding} />
    <Item name="cap" at={spot(352, 606)} size={[160, 110]}>
      <Node name="#m-lvmao1" at={[0, -30]} picture={hat} hidden />
    </Item>

    <Chore name="sp2" at={spot(70, 862)} rig={people.frying} />
    <Node name="stove" at={stove} picture={palace.stove} />
    <Node name="dinner" at={stove} picture={palace.dinner} hidden />
    <Chore name="sp6" at={spot(104, 1128)} rig={people.washing} />
    <Node name="socks" at={tub} picture={palace.socks} />
    <Node name="tub" at={tub} picture={palace.tub} />
    <Node name="suds" at={tub} picture={palace.suds} hidden />
    <Node name="litter" at={spot(376, 1130)} picture={palace.litter} />
    <Chore name="sp3" at={spot(360, 1280)} rig={people.sweeping} />
    <Chore name="sp12" at={spot(256, 1284)} rig={people.nursing} />

    <Reach
      name="peeping"
      at={den}
      touch={[100, 120]}
      touchAt={[94, 0]}
      picture={people.civetTail('M60 30Q116 34 108 -16')}
      components={[rocks(4, 0.5)]}
    />
    <Item name="man" at={den} size={[170, 120]} hidden>
      <Node name="#r-btyy" picture={people.curledCivet} />
      <Node name="dangling" picture={people.danglingCivet} hidden />
    </Item>
    <Node name="#m-cao" at={den} picture={palace.straw} />

    <Node name="shadow" at={spot(632, 1270)} picture={shadow(104)} />
    <Item name="moneyOneTouchNode" at={spot(632, 1270)} size={[200, 510]} anchor={[0.5, 0]}>
      {Array.from({ length: 11 }, (_, i) => (
        <Node name="consort" at={[0, 22 + i * 40]} picture={layer(i)} flip={i % 2 === 1} />
      ))}
    </Item>
    <Node name="payday" at={spot(612, 1270)} components={[pops(0.4)]} hidden>
      <Figure name="paid" at={[0, 20]} rig={people.paid} animation="animation" />
      <Node name="ingots" picture={palace.ingots} />
    </Node>
    <Node name="sparkles" hidden>
      {[spot(90, 330), spot(470, 330), spot(640, 790)].map((at, i) => (
        <Node name="sparkle" at={at} picture={sparkles} components={[rocks(9, 0.7 + i / 10)]} />
      ))}
    </Node>

    <Zone name="window" at={casement} size={[200, 200]} />
    <Zone name="pot" at={spot(88, 820)} size={[160, 180]} />
    <Zone name="apron" at={spot(300, 488)} size={[150, 180]} />
    <Zone name="basin" at={spot(104, 1060)} size={[190, 150]} />
    <Zone name="King" at={spot(264, 780)} size={[176, 340]} />
    <Zone name="King1" at={spot(440, 796)} size={[176, 300]} />
    <Zone name="floor" at={spot(370, 1130)} size={[300, 300]} />
    <Zone name="cabinet" at={spot(466, 530)} size={[180, 240]} hidden />
    <Zone name="urinal" at={spot(640, 660)} size={[190, 230]} hidden />
    <Zone name="lv" at={lamp} size={[190, 190]} />
    <Zone name="bulb" at={lamp} size={[190, 210]} hidden />
    <Zone name="ceiling" at={spot(290, 300)} size={[460, 170]} />
    <Zone name="PagumaScope" at={spot(360, 1140)} size={[220, 300]} hidden />
    <Speaker name="manSay" at={spot(352, 826)} figure={['spKing', 'debtor']} widest={400} hangs />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 840), tall: 688 });
const chores = [1, 2, 5, 6, 7, 8, 9, 10].map((number) => `sp${number}`);
export const end = photo(level, {
  at: spot(375, 680),
  tall: 688,
  hide: [
    'grime',
    '#m-yifu',
    'clutter',
    'smell',
    '#m-pingfeng',
    '#m-deng',
    'spKing',
    'socks',
    'litter',
    'backKnockers',
    'grapeDish',
    'moneyOneTouchNode',
    'shadow',
  ],
  show: [...chores, 'gleam', '#m-guizikai', 'debtor', 'dinner', 'suds', 'payday', 'sp12'],
  moved: { sp12: [-340, 440], payday: [170, 230], sp6: [-190, 90], tub: [-190, 90], suds: [-190, 90] },
});
