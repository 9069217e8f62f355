import { Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as club from './club';
import { onTheBar, rises } from './heights';
import * as loads from './loads';
import * as people from './people';

const feet = spot(375, 1214);
const cabinet = spot(634, 654);
const bar = people.barHeight;

// Pictures that several nodes show.
const panel = { art: loads.ceilingPanel, name: 'panel' };
const parkedCar = { art: loads.parkedCar, name: 'parkedCar' };
const cooler = { art: loads.cooler, name: 'cooler' };
const durian = { art: loads.durian, name: 'durian' };
const squash = { art: loads.squash, name: 'squash' };
const dumbbell = { art: loads.dumbbell, name: 'dumbbell' };

/** One end of the bar. Whatever goes on one goes on both, or he would tip over. */
const End = ({ name, side, out }: { name: string; side: string; out: number }) => (
  <Node name={name} at={[0, bar]}>
    <Node name={`${side}Dumbbell`} at={[out * 256, 70]} turn={90} picture={dumbbell} components={[pops()]} hidden />
    <Node name={`${side}Squash`} at={[out * 208, 0]} picture={squash} components={[pops()]} hidden />
    <Node name={`${side}Durian`} at={[out * 304, 0]} picture={durian} components={[pops()]} hidden />
  </Node>
);

const overhead = {
  '#yinshuiji': loads.coolerLying,
  '#changpengche': loads.car,
  '#tianhuaban': loads.ceilingLying,
  '#kongtiao': loads.airConditioner,
  '#juzhonpian': loads.plateLying,
  $mao: loads.catOnTop,
};

const level = (
  <Level name="LevelRaver32_3229" place={club.garage} counter="trophy">
    <Node name="#zhe" at={spot(375, 276)} picture={panel} />
    <Item name="thbDrag" at={spot(375, 276)} picture={panel} opacity={0} />
    <Item name="kongtiaoDrag" at={spot(120, 408)} picture={loads.airConditioner} touch={[176, 92]} touchAt={[0, 36]} />
    <Node name="js0" at={spot(124, 632)} picture={parkedCar} />
    <Item name="jsDrag" at={spot(124, 632)} picture={parkedCar} opacity={0} />

    <Node name="cabinetOpen" at={cabinet} picture={club.openCabinet} hidden />
    <Item name="jinpai" at={spot(634, 494)} picture={loads.medal} touch={[110, 130]} touchAt={[0, -58]} />
    <Node name="cabinetClose" at={cabinet} picture={club.cabinet} />
    <Zone name="cabinetClickNode" at={spot(634, 558)} size={[170, 196]} />
    <Item name="catDrag" at={spot(634, 460)} size={[130, 120]} anchor={[0.5, 0]}>
      <Figure name="cat" rig={loads.cat} animation="animation" flip />
    </Item>

    <Node name="ysj0" at={spot(66, 1236)} picture={cooler} />
    <Item name="yinshuijiDrag" at={spot(66, 1236)} picture={cooler} touch={[100, 236]} touchAt={[0, 118]} opacity={0} />
    <Item name="jzpDrag" at={spot(196, 1092)} picture={loads.plate} />
    <Figure name="woman0" at={spot(648, 1150)} rig={people.watching} animation="animation" />
    <Item name="womanDrag" at={spot(648, 1150)} picture={people.grabbed} touch={[150, 300]} touchAt={[0, 150]} opacity={0} />

    <Node name="chenggong" at={spot(0, 0)} picture={scenery(club.arena, 0.8)} hidden />
    <Node name="stage" at={feet}>
      <Node name="footing" picture={shadow(130)} />
      <Node name="podium" picture={club.podium} hidden>
        <Node name="runnerUp" at={[-236, -58]} picture={people.runnerUp} components={[rocks(2, 0.5)]} />
      </Node>
      <Node name="lifter" components={[{ type: 'ToolShake', rad1: 0.9, rad2: -0.9, duration: 0.07 }]}>
        <Node name="barbell" at={[0, bar]} picture={loads.barbell} />
        <Node name="headGD" at={[0, bar + 8 - onTheBar]} components={[rocks(0.8, 1.3)]}>
          {Object.entries(overhead).map(([name, art]) => (
            <Node name={name} at={[0, onTheBar]} picture={art} components={[pops()]} hidden />
          ))}
        </Node>
        <End name="leftGD" side="left" out={-1} />
        <End name="rightGD" side="right" out={1} />
        <Node name="outGD" at={[256, bar]}>
          <Node name="#jiaolian" picture={people.hanging} components={[pops(), rocks(3, 0.6)]} hidden />
        </Node>
        <Figure name="manSp" rig={people.man} animation="animation" without={['jinpai']} />
      </Node>
    </Node>

    <Item name="woguaDtag" at={spot(192, 1226)} picture={squash} />
    <Item name="liulianDrag" at={spot(680, 1228)} picture={durian} />
    <Node name="yl0" at={spot(552, 1234)} picture={dumbbell} />
    <Item name="yalinDrag" at={spot(552, 1234)} picture={dumbbell} touch={[130, 90]} opacity={0} />
    <Figure name="confetti" at={spot(375, 620)} rig={club.confetti} animation="animation" hidden />

    <Zone name="manConnector" at={spot(375, 800)} size={[360, 860]} />
    <Zone name="barConnector" at={spot(375, 744)} size={[720, 140]} />
    <Node name="notYet" at={spot(375, 1300)} zIndex={100} picture={club.notice} components={[pops()]} hidden>
      <Words name="reason" say="level3229.added1" size={[360, 44]} fontSize={32} />
    </Node>
    <Speaker name="manSay" at={spot(236, 984)} figure="manSp" leans="left" widest={230} />
  </Level>
);
export default level;

/** The pile as the script stacks it, for a photo. */
function stacked(names: readonly string[]) {
  const heightOf = (i: number) => names.slice(0, i).reduce((sum, name) => sum + rises[name], 0);
  return Object.fromEntries(names.map((name, i) => [name, [0, heightOf(i)] as const]));
}
const onBothEnds = ['Squash', 'Durian', 'Dumbbell'].flatMap((load) => [`left${load}`, `right${load}`]);

export const cover = photo(level, { at: spot(375, 880), tall: 590, hide: ['js0'], show: ['#changpengche', 'leftSquash', 'rightSquash'] });

const pile = Object.keys(overhead);
export const end = photo(level, {
  at: spot(375, 800),
  tall: 688,
  hide: ['woguaDtag', 'liulianDrag', 'yl0'],
  show: ['chenggong', 'podium', 'confetti', 'manSp.jinpai', '#jiaolian', ...onBothEnds, ...pile],
  plays: { manSp: 'animation3' },
  moved: { ...stacked(pile), stage: [0, 84] },
  scaled: { stage: [0.62, 0.62] },
});
