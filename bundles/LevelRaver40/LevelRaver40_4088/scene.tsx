import {
  breathes,
  Choice,
  Figure,
  Head,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Strip,
  StripItem,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { animalRig, bubble, effect, ink, put, thing } from 'art';
import * as company from './company';
import * as man from './hero';
import * as things from './things';

/** A place on the man, from his feet and downwards. */
const onHim = (x: number, y: number) => spot(346 + x, 1090 + y);

const items = Array.from({ length: 11 }, (_, i) => i + 1);
const chest = { at: onHim(0, -220), size: [340, 300] } as const;
const onTheSill = { at: spot(650, 470), size: [220, 280] } as const;

/** Where each thing belongs, if not on his chest. */
const places: Record<number, { at: readonly [number, number]; size: readonly [number, number] }> = {
  2: { at: onHim(0, -400), size: [300, 500] },
  5: onTheSill,
  7: { at: onHim(0, -580), size: [520, 380] },
  9: { at: onHim(0, -450), size: [320, 380] },
  10: onTheSill,
};

const small = (item: number) => ({ art: things.kit[item], name: `kit${item}`, density: 2.2 });
const winding = { art: man.winding, name: 'winding' };
const shackle = { art: man.shackle, name: 'shackle' };
/** The strokes of swab and gauze are meant for a greater wound. */
const Strokes = ({ name, children, at }: { name: string; at: readonly [number, number]; children: unknown }) => (
  <Node name={name} at={at} scale={0.3} hidden>
    {children}
  </Node>
);
const enlarged = (art: string) => ({ art: put(art, { scale: 1 / 0.3 }), density: 0.5 });

const front = (
  <>
    <Strip hidden>
      {items.map((item) => (
        <StripItem
          pair={item}
          cell={`item_${item}`}
          say={`level4088.answer${item}`}
          picture={small(item)}
          mate={{ isApply: [5, 6, 10].includes(item) }}
          hidden
        />
      ))}
    </Strip>
    <Choice name="goBtn" say="level4088.label1" tone="green" size={[330, 120]} edges={{ bottom: 80 }} at={[-175, 0]} hidden />
    <Choice name="noGoBtn" say="level4088.label2" size={[330, 120]} edges={{ bottom: 80 }} at={[175, 0]} hidden />
  </>
);

const level = (
  <Level name="LevelRaver40_4088" place={things.dungeon} score="common.cure" front={front}>
    <Node name="floor" at={spot(0, 0)} picture={things.onTheFloor} />
    <Node name="mouse" at={spot(130, 1272)} picture={things.mouse} />
    <Node name="nibbler" at={spot(130, 1272)} picture={company.nibbler} hidden />
    <Node name="cellmate" at={spot(640, 1020)} picture={company.cellmate} components={[rocks(2, 0.9)]} />
    <Node name="packed" at={spot(640, 1020)} picture={company.packed} components={[pops()]} hidden />
    <Node name="mirror" at={spot(300, 1250)} turn={-58} scale={0.8} picture={man.mirror} />
    <Node name="comb" at={spot(300, 1170)} turn={80} scale={0.8} picture={man.comb} />
    <Node name="candle" at={spot(56, 570)} picture={things.candle}>
      <Node name="#hb" at={[0, 4]} picture={things.flame} />
      <Node name="#hb-1" at={[0, 4]} picture={put(things.flame, { flip: true })} />
    </Node>
    {man.wrists.map(([x, y]) => (
      <Node name="chain" at={onHim(x, y)} picture={{ art: man.chain(20), name: 'chain' }} />
    ))}
    <Node name="manSpine" at={onHim(0, 0)} components={[breathes(1.008)]}>
      <Node name="armsUp" picture={man.armsUp} />
      <Node name="sleeves" picture={man.sleeves} />
      <Node name="shoubifangxialai" picture={man.armsFree} hidden />
      <Node name="body" picture={man.body} />
      <Node name="fetter" at={[72, 56]} picture={things.fetter} />
      <Node name="shirtDown" picture={man.shirtDown} hidden />
      <Node name="chenyi" picture={man.shirt} />
      <Node name="shui" picture={man.wet} hidden />
      <Node name="xue" picture={man.iodineStain} hidden />
      <Node name="bengdai" picture={man.compress} hidden />
      <Node name="shabu" picture={man.wrapped} hidden />
      <Head name="lian5" of={man.hero} look={{ eyes: 'sad', brows: 'sad', mouth: 'frown' }} />
      <Head name="lian" of={man.hero} look={{ eyes: 'tight', brows: 'sad', mouth: 'grit', extra: 'tears' }} hidden />
      <Head name="lian2" of={man.hero} look={{ face: 'smug' }} hidden />
      <Head name="lian3" of={man.hero} look={{ eyes: 'side', brows: 'raised', mouth: 'small' }} hidden />
      <Head name="lian4" of={man.hero} look={{ face: 'scared', mouth: 'wail' }} hidden />
      <Head name="chidongxi" of={man.hero} look={{ face: 'eating' }} hidden />
      <Node name="lianhong" picture={man.blush} hidden />
      <Node name="cheekScratch" picture={man.cheekScratch} />
      <Node name="chuangketie" picture={man.plaster} hidden />
    </Node>
    <Node name="leftShackle" at={onHim(...man.wrists[0])} picture={shackle} />
    <Node name="root14" at={onHim(...man.wrists[1])} picture={shackle} />
    <Figure
      name="savageBeast"
      at={spot(630, 1096)}
      rig={animalRig('kitten', { pose: 'sit', face: 'smug', names: { animation: 'idle' }, scale: 1.3 })}
      animation="animation"
      flip
    />

    {/* The places of snake and wine are counted from here. */}
    <Node name="overhead" at={spot(360, 730)}>
      <Node name="snakeNode" at={[290, 170]} components={[rocks(3, 0.6)]}>
        <Node name="#s-1" picture={things.snake('angry')} />
        <Node name="#s-2" picture={things.snake('scared')} hidden />
        <Node name="#s-3" at={[-60, 180]} picture={effect('sweat', { scale: 0.6 })} hidden />
        <Node name="tipsy" picture={things.snake('silly')} hidden />
      </Node>
      <Node name="realgarWine" at={[160, 200]} picture={things.inUse(10)} hidden>
        <Node name="#xhj-1" at={[0, 110]} scale={0} picture={things.splash('#FFD34E')} />
      </Node>
    </Node>
    <Node name="torch" at={spot(590, 640)} hidden>
      <Node name="waved" picture={things.burningTorch} components={[rocks(16, 0.18)]} />
    </Node>

    <Node name="bandage_1" at={onHim(-104, -262)} turn={-7} scale={[0, 1]} picture={winding} hidden />
    <Node name="bandage_2" at={onHim(-100, -206)} turn={6} scale={[0, 1]} picture={winding} hidden />
    <Node name="water" at={onHim(0, man.wound[1] - 110)} hidden>
      <Node name="#cxy" at={[70, 24]} picture={things.inUse(3)} />
      <Node name="#cxy-1" scale={0} picture={thing('drop', { size: 40 })} />
    </Node>
    <Strokes name="iodophor" at={onHim(-16, man.wound[1] + 10)}>
      <Node name="#df-1" picture={enlarged(put(things.swab, { scale: 1.6 }))} />
    </Strokes>
    <Strokes name="gauzeStrokes" at={onHim(-22, man.wound[1] - 16)}>
      <Node name="gauze" picture={enlarged(things.inUse(8))} />
    </Strokes>
    <Node name="alcohol" at={onHim(110, -300)} turn={110} picture={things.inUse(6)} hidden>
      <Node name="#jj-1" at={[0, 120]} scale={0} picture={things.splash('#E4F0FA')} />
    </Node>
    <Node name="food" at={onHim(-50, man.mouthAt[1] + 150)} hidden>
      <Node name="#sw-1" at={[75, -10]} picture={thing('sandwich', { size: 100 })} />
    </Node>
    <Node name="betweenTheLocks" at={onHim(29, -352)}>
      <Node name="lockKey" picture={things.kit[7]} hidden />
    </Node>

    <Zone name="manTouch" at={onHim(0, -380)} size={[260, 540]} />
    <Zone name="touchNode" at={onHim(0, -240)} size={[270, 230]} hidden>
      <Node name="pullDown" at={[-50, -14]} picture={man.pullDown} components={[pops()]} />
    </Zone>
    <Node name="medicineBox" at={spot(136, 1130)} size={[190, 170]} anchor={[0.5, 0]}>
      <Node name="#yx-2" picture={things.closedBox} />
      <Node name="#yx-3" picture={things.openBox} hidden />
    </Node>
    <Node name="outOfTheBox" at={spot(136, 1010)}>
      {items.map((item) => (
        <Node name={`moveActicle_${item}`} at={[item * 54 - 110, item % 2 ? 110 : 20]} picture={small(item)} opacity={0} />
      ))}
    </Node>
    <Node name="connectorContainer">
      {items.map((item) => (
        <Zone name={`1_${item}Connector`} {...(places[item] ?? chest)} />
      ))}
    </Node>

    <Node name="guards" hidden>
      <Node name="leftGuard" at={spot(84, 1168)} picture={things.guards[0]} components={[pops()]} />
      <Node name="rightGuard" at={spot(672, 1284)} picture={things.guards[1]} components={[pops()]} />
    </Node>
    <Node name="badSay" at={spot(378, 1134)} picture={bubble(350, 140, { tail: [210, -90] })} components={[pops()]} hidden>
      <Words name="shout" say="level4088.label3" size={[300, 110]} fontSize={38} colour={ink} outline={undefined} />
    </Node>
    <Node name="#3-jingya" at={onHim(130, -690)} picture={effect('exclamation')} hidden />

    <Node name="#jiesuan" at={spot(0, 0)} picture={scenery(things.wayHome, 0.7)} hidden>
      <Node name="pursuers" at={[200, -1040]} picture={{ art: things.pursuers, density: 1.1 }} components={[rocks(5, 0.15)]} />
      <Node name="movingOut" at={[100, -1286]} picture={company.movingOut} components={[rocks(5, 0.2)]} />
      <Node name="lightBearer" at={[640, -1270]} picture={company.lightBearer(things.burningTorch)} components={[rocks(3, 0.3)]} />
      <Node name="runners" at={[390, -1220]} picture={{ art: man.getaway, density: 1 }} components={[rocks(2, 0.18)]} />
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(400, 640), tall: 620 });
/** The win popup's little stage is wide and low: there they run closer together. */
export const end = photo(level, {
  at: spot(375, 860),
  tall: 690,
  show: ['#jiesuan'],
  scaled: { runners: [0.6, 0.6], movingOut: [0.84, 0.84], lightBearer: [0.84, 0.84] },
  moved: { runners: [30, 46], movingOut: [-20, 100], lightBearer: [20, 92], pursuers: [-36, 4] },
});
