import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as people from './people';
import * as shack from './shack';
import * as things from './things';

const corner = spot(0, 0);
const seats = spot(456, 1050);
const pig = spot(600, 1270);
const her = { at: spot(550, 695), size: [230, 430] } as const;
const rain = { ...scenery(shack.rain(1), 0.5), name: 'm14-1-1' };
const towel = { art: things.towel, name: 'r3-2' };

const level = (
  <Level name="LevelRaver40_4041">
    <Node name="#m8-2-3" at={corner} picture={scenery(shack.storm, 0.6)} />
    <Node name="#m8-2-4" at={corner} picture={scenery(shack.sunset, 0.6)} hidden />
    <Node name="sun" at={spot(319, 486)} picture={shack.sun} components={[pops(), rocks(8, 1.2)]} hidden />
    <Node name="#m8-2-2" at={spot(319, 486)} picture={shack.cloud} components={[rocks(3, 0.8)]} />
    <Node name="#m3_4" at={corner} picture={scenery(shack.mud, 0.8)} />
    <Node name="#m3-2" at={corner} picture={scenery(shack.sand, 0.8)} hidden />
    <Node name="rain" at={corner}>
      <Node name="#m14-1-1" picture={rain} />
      <Node name="#m14-1-2" at={[37, -58]} picture={rain} opacity={0} />
    </Node>

    <Node name="#m3-3" at={corner} picture={{ art: shack.poles, density: 1 }} />
    <Node name="#m5-2" at={corner} picture={{ art: shack.planks, density: 0.8, seen: [176, 340, 572, 645] }} hidden />
    <Node name="#m7_1" at={corner} picture={{ art: shack.wallpaper, density: 0.8, seen: [176, 340, 572, 645] }} hidden />
    <Node name="#m7-1-1" at={corner} picture={shack.lights} hidden />
    <Node name="boards" at={corner} picture={shack.boards} hidden />
    <Node name="window" at={spot(319, 494)} picture={shack.window} components={[pops()]} hidden />
    <Figure name="pengSpine" at={corner} rig={shack.awning} animation="animation" without={['w1']} />
    <Node name="roof" at={corner} picture={shack.roof} hidden />

    <Node name="#m6-1" at={seats} picture={{ art: shadow(280) + things.bench, density: 1.25 }} />
    <Node name="#m6-2" at={seats} picture={{ art: shadow(280) + things.sofa, density: 1.25 }} components={[pops()]} hidden />
    <Node name="waitress" at={spot(108, 976)} picture={shadow(76)}>
      <Figure name="sisterNode1" rig={people.bored} animation="idle" />
      <Node name="sisterNode2" components={[pops()]} hidden>
        <Figure name="eager" rig={people.eager} animation="idle" />
        <Node name="#r3-2" at={[56, 76]} picture={towel} />
      </Node>
    </Node>

    <Node name="manNode1" at={spot(322, 1062)} components={[breathes()]}>
      <Node name="body1" picture={people.shabby} />
      <Node name="body2" picture={people.smart} hidden />
      <Node name="#r2-3" picture={people.hisSkull}>
        <Figure name="hopeful" rig={people.hopeful} animation="idle" />
      </Node>
      <Node name="#r2-4" picture={people.hisSkull} hidden>
        <Figure name="drenched" rig={people.drenched} animation="idle" />
        <Node name="splash" at={[0, 490]} picture={people.splash} components={[rocks(6, 0.12)]} />
      </Node>
    </Node>

    <Node name="girl" at={spot(560, 1062)} components={[breathes(1.012)]}>
      <Node name="herBody" picture={people.herBody} />
      <Figure name="furious" rig={people.furious} animation="idle" />
      <Figure name="doubtful" rig={people.doubtful} animation="idle" hidden />
      <Figure name="pleased" rig={people.pleased} animation="idle" hidden />
      <Figure name="delighted" rig={people.delighted} animation="idle" hidden />
      <Node name="#r1-1" picture={people.wetHair} />
      <Node name="#r1-2" picture={people.frizz} hidden />
      <Node name="#r1-7" picture={people.stump} hidden />
      <Node name="#r1-8" picture={people.hairdo} hidden />
      <Node name="#r1-9" picture={people.drips} />
      <Node name="#r1-4" at={[130, 194]} picture={people.canRing} />
      <Node name="#r1-5" at={[130, 194]} picture={people.diamondRing} components={[pops()]} hidden />
    </Node>
    <Node name="#r1-6" at={spot(560, 484)} picture={people.caughtHair} />
    <Node name="#zzw" at={spot(564, 372)} picture={people.knot} />

    <Node name="#m12-1" at={spot(110, 1050)} picture={things.sign} />
    <Node name="#pz" at={spot(104, 1066)} turn={6} picture={things.neon} components={[pops()]} hidden />
    <Node name="#m10-2" at={spot(110, 1276)} picture={shadow(70) + things.bin} />
    <Node name="#m10-2-1" at={spot(120, 1276)} picture={shadow(70) + things.champagne} components={[pops()]} hidden />
    <Node name="crab" at={spot(376, 1284)} picture={things.crab} components={[rocks(2, 0.4)]} />
    <Node name="sandcastle" at={spot(246, 1250)} scale={0.8} picture={things.sandcastle} components={[pops()]} hidden />
    <Node name="#m13-1" at={pig} picture={things.pig} />
    <Node name="#m13-2-1" at={pig} picture={things.padlock} />
    <Node name="#m13_2_2" at={pig} picture={things.shards} hidden />
    <Node name="patient" at={pig} picture={things.patient} components={[pops()]} hidden />
    <Node name="romance" at={spot(440, 500)} components={[pops()]} hidden>
      <Node name="hearts" picture={things.hearts} components={[rocks(8, 0.6)]} />
      <Node name="sparkles" at={[-350, 90]} picture={things.sparkles} components={[rocks(9, 0.7)]} />
    </Node>

    <Zone name="sisterConnector" at={spot(110, 756)} size={[220, 450]} />
    <Zone name="manConnector" at={spot(322, 815)} size={[200, 490]} />
    <Zone name="hairConnector" at={spot(560, 540)} size={[260, 430]} />
    <Zone name="girlConnector" {...her} />
    <Zone name="girlHeadConnector" {...her} hidden />
    <Zone name="girlHeadConnector2" {...her} hidden />
    <Zone name="stoolConnector" at={spot(456, 985)} size={[540, 150]} hidden />
    <Zone name="pengConnector" at={spot(456, 310)} size={[620, 180]} />
    <Zone name="windowConnector" at={spot(319, 494)} size={[240, 200]} hidden />
    <Zone name="wallConnector" at={spot(595, 565)} size={[310, 340]} hidden />
    <Zone name="girlHandConnector" at={spot(690, 830)} size={[130, 190]} />
    <Zone name="sandConnector" at={spot(375, 1290)} size={[1100, 460]} />
    <Zone name="cloudsConnector" at={spot(319, 494)} size={[240, 200]} hidden />

    <Stack name="moneyTouch" at={spot(600, 1170)} size={[210, 180]} piece={things.note} count={12} rise={6} hidden />
    {/* The places of scissors and towel are counted from here. */}
    <Node name="tools" at={spot(411, 740)}>
      <Item name="scissors" at={[-70, -420]} size={[170, 130]}>
        <Node name="down" picture={things.lowerBlade} />
        <Node name="up" picture={things.upperBlade} />
      </Item>
      <Item name="towel" at={[-247, -160]} picture={towel} opacity={0} hidden />
    </Node>
    <Node name="#lightning" at={corner} picture={scenery(shack.lightning, 0.6)} opacity={0} />
    <Node name="#lightning2" at={corner} picture={scenery(shack.lightning2, 0.3)} opacity={0} />
    <Node name="#peng" at={spot(600, 1170)} picture={things.burst} opacity={0} />

    <Speaker name="sisterSay" at={spot(120, 586)} figure="eager" />
    <Speaker name="manSay" at={spot(300, 430)} leans="left" figure={['hopeful', 'drenched']} />
    <Speaker name="girlSay" at={spot(470, 440)} leans="left" figure={['furious', 'doubtful', 'pleased', 'delighted']} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(400, 610), tall: 620 });

const weather = [
  '#m8-2-3',
  '#m8-2-2',
  '#m3_4',
  'rain',
  '#m3-3',
  'pengSpine',
  '#m6-1',
  '#m12-1',
  '#m10-2',
  '#m13-1',
  '#m13-2-1',
  'scissors',
];
const looks = ['sisterNode1', 'body1', 'furious', '#r1-1', '#r1-9', '#r1-4', '#r1-6', '#zzw', '#r3-2'];
const place = ['#m8-2-4', 'sun', '#m3-2', '#m7_1', '#m7-1-1', 'window', 'roof', '#m6-2', '#pz', '#m10-2-1', 'sandcastle', 'romance'];
export const end = photo(level, {
  at: spot(375, 716),
  tall: 688,
  plays: { hopeful: 'cheer' },
  // They stand below the picture, and come up beside the shack for it.
  moved: { patient: [215, 220], '#pz': [-190, 200], '#m10-2-1': [-190, 230] },
  hide: [...weather, ...looks],
  show: [...place, 'patient', 'sisterNode2', 'body2', 'delighted', '#r1-8', '#r1-5'],
});
