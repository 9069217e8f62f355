import { breathes, Figure, Level, Node, photo, pops, rocks, Speaker, Strip, StripItem, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { bold, effect, shadow } from 'art';
import * as crew from './crew';
import * as materials from './materials';
import * as station from './station';
import * as valley from './valley';

const site = spot(440, 880);
const hisFeet = spot(140, 1104);
const outlet = spot(606, 992);
const peak = spot(486, 676);

const door = { art: station.door, name: 'door' };
const screw = { art: station.screw, name: 'screw' };
const fish = { art: crew.fish, name: 'fish' };
const confetti = { art: effect('confetti'), name: 'confetti' };

/** With the ground before it. */
const theSite = { at: spot(490, 715), size: [520, 690] } as const;
const siteAndSurroundings = { at: spot(375, 700), size: [750, 840] } as const;
/** Where things go that don't simply go to the site. */
const elsewhere: Record<number, { at: readonly [number, number]; size: readonly [number, number] }> = {
  1: { at: spot(150, 870), size: [300, 500] },
  10: siteAndSurroundings,
  11: siteAndSurroundings,
  13: { at: spot(600, 1100), size: [640, 330] },
};
const closed = [5, 6, 7, 8, 9, 12];

const strip = (
  <Strip>
    {materials.thirteen.map((picture, i) => (
      <StripItem pair={i + 1} say={`level3211.answer${i + 1}`} picture={picture} hidden={i + 1 === 7} />
    ))}
  </Strip>
);

const level = (
  <Level name="LevelRaver32_3211" front={strip}>
    <Node name="sky1" at={spot(0, 0)} picture={scenery(valley.blueSky, 0.7)} />
    <Node name="sky2" at={spot(0, 0)} picture={scenery(valley.smog, 0.4)} hidden />
    <Node name="glory" at={spot(460, 460)} picture={{ art: valley.glory, density: 0.2 }} components={[pops()]} hidden />
    <Node name="sun" at={spot(232, 286)} picture={valley.sun} components={[rocks(8, 2)]} />
    <Node name="shan1" at={peak} picture={{ art: valley.sleepingMountain, density: 1 }} components={[breathes(1.02, 2.4)]}>
      <Figure name="mountainFace" rig={valley.mountainFace} animation="snores" />
      <Node name="earmuffs" at={[0, 300]} picture={{ art: valley.earmuffs, density: 1 }} components={[pops()]} hidden />
    </Node>
    <Node name="shan2" at={peak} picture={{ art: valley.wokenMountain, density: 1 }} hidden />
    <Node name="meadow" at={spot(0, 0)} picture={scenery(valley.meadow, 0.85)} />
    <Node name="he1" at={spot(0, 0)} picture={scenery(valley.cleanRiver, 1)} />
    <Node name="he2" at={spot(0, 0)} picture={scenery(valley.foulRiver, 0.7)} hidden />
    <Figure name="sheep" at={spot(62, 488)} rig={crew.sheep} animation="idle" />

    <Node name="dianzhanAll" at={site}>
      <Node name="dream" picture={{ art: station.dream, density: 1 }} />
      <Node name="dianta" at={[-330, 170]} picture={station.pylon} components={[pops()]} hidden />
      <Node name="huodian2" picture={station.stacks} components={[pops(0.5)]} hidden>
        <Figure name="smoke" at={[-128, 512]} rig={station.steam} animation="animation" />
        <Figure name="vapour" at={[210, 368]} scale={1.3} rig={station.steam} animation="animation" />
      </Node>
      <Node name="pegs" picture={station.pegs} />
      <Node name="zhuang" picture={station.pit} hidden />
      <Node name="diji" picture={station.floor} components={[pops()]} hidden />
      <Node name="zhuanfang" picture={station.bricks} components={[pops()]} hidden />
      <Node name="gangjingAll" picture={station.frame} components={[pops()]} hidden />
      <Node name="shuini" picture={station.rendering} components={[pops()]} hidden />
      <Node name="youqi" picture={station.paint} hidden />
      <Node name="fangwu" picture={station.trimmings} components={[pops()]} hidden>
        <Node name="socket" picture={station.socket} />
        <Node name="door1" picture={door} flip />
        <Node name="door2" picture={door} />
      </Node>
      <Node name="dzAll" hidden>
        {station.screwHoles.map((at, i) => (
          <Node name={`screw${i + 1}`} at={at} picture={screw} components={[pops()]} hidden />
        ))}
      </Node>
      <Node name="shuiguan" at={[166, -112]} picture={station.pipe} components={[pops()]} hidden />
      <Node name="huodian" at={[232, -34]} components={[pops()]} hidden>
        <Node name="stove" picture={station.stove} components={[breathes(1.06, 0.4)]} />
      </Node>
      <Node name="cowsPlace" at={[14, 0]}>
        <Figure name="cow" rig={crew.cow} animation="chews" without={['paint']} />
        <Zone name="squatter" at={[0, 110]} size={[260, 220]} />
      </Node>
      <Node name="dianzuan" at={[0, 100]} hidden>
        <Node name="drill" at={[70, -28]} picture={bold(materials.drill, 1.6)} components={[rocks(3, 0.04)]} />
        <Node name="sparks" picture={effect('impact', { scale: 0.36 })} components={[rocks(30, 0.06)]} />
      </Node>
      <Node name="wallsMiddle" at={[0, 160]}>
        <Node name="shua" at={[-150, 30]} turn={20} picture={materials.brush} hidden />
      </Node>
    </Node>
    <Node name="fxAll" at={site} picture={station.ruins} hidden>
      <Node name="brokenPipe" at={[166, -112]} picture={station.pipe} />
      <Node name="singedCow" at={[200, 0]} turn={-10} picture={crew.singedCow} />
      <Node name="singedMan" at={[-300, -224]} picture={crew.singedMan} components={[rocks(2, 0.6)]} />
    </Node>
    <Figure name="shuiguan4" at={outlet} rig={station.warmWater} animation="animation" hidden />
    <Figure name="wushuiAnim" at={outlet} rig={station.sludge} animation="animation" hidden />
    <Node name="swimmer" at={spot(440, 1100)} components={[rocks(4, 1.1)]}>
      <Figure name="duck" rig={crew.duck} animation="idle" />
      <Node name="ripple" at={[0, 3]} picture={crew.ripple} />
    </Node>
    <Figure name="wajuejiSp" at={spot(680, 916)} rig={materials.digger} animation="animation" hidden />

    <Figure name="jiancai" at={site} rig={station.ribbonCutting} hidden />
    <Node name="power" at={site} hidden>
      <Node name="awake" picture={station.awake} />
      <Node name="lamps" picture={station.lamps} />
      <Node name="fish" at={[-30, -350]} picture={fish} components={[pops(), rocks(24, 0.3)]} />
      <Node name="otherFish" at={[190, -360]} picture={fish} flip components={[pops(), rocks(24, 0.4)]} />
      <Node name="lead" picture={station.lead} />
      {[
        [-190, 600],
        [240, 560],
      ].map(([x, y]) => (
        <Node name="confetti" at={[x, y]} picture={confetti} components={[pops(), rocks(12, 0.6)]} />
      ))}
    </Node>
    <Node name="man" at={hisFeet} picture={shadow(90)}>
      <Figure name="worker" rig={crew.man} animation="idle" without={['#toukui-1', 'charging']} />
    </Node>

    <Node name="shuinifen" at={spot(660, 970)} hidden>
      <Node name="fullSack" picture={bold(materials.fullSack, 1.4)} components={[rocks(14, 0.12)]} />
      <Node name="emptiedSack" picture={materials.emptiedSack} hidden />
    </Node>
    <Node name="shuini0" at={spot(610, 1020)} scale={0} picture={bold(materials.bucket, 1.4)} />
    <Node name="baozha" at={spot(440, 760)} picture={{ art: station.blast, density: 3 }} hidden />

    <Node name="connectorContainer">
      {materials.thirteen.map((_, i) => (
        <Zone name={`1_${i + 1}Connector`} {...(elsewhere[i + 1] ?? theSite)} hidden={closed.includes(i + 1)} />
      ))}
    </Node>
    <TryAgain at={spot(288, 1080)} size={[180, 84]} />
    <Speaker name="manSay" at={spot(140, 676)} figure="worker" widest={290} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(340, 850), tall: 480 });

const built = ['dianta', 'huodian', 'huodian2', 'diji', 'youqi', 'fangwu', 'dzAll', 'shuiguan', 'shuiguan4', 'glory', 'power'];
export const end = photo(level, {
  at: spot(375, 713),
  tall: 688,
  show: [...built, ...station.screwHoles.map((_, i) => `screw${i + 1}`), 'worker.#toukui-1', 'worker.charging', 'cow.paint', 'earmuffs'],
  hide: ['dream', 'pegs', 'fish', 'otherFish', 'worker.dying'],
  plays: { worker: 'charged', cow: 'dances', duck: 'bathes', mountainFace: 'beams' },
  moved: { cowsPlace: [0, 228], door1: [-35, 0], door2: [35, 0], swimmer: [104, 0], sheep: [-130, -430], shan1: [300, -50] },
});
