import {
  breathes,
  Figure,
  faceIn,
  Head,
  Item,
  Level,
  Node,
  named,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { effect, shadow } from 'art';
import * as couple from './couple';
import * as things from './things';
import { romance, ward } from './ward';

const herFeet = spot(190, 1130);
const hisFeet = spot(562, 1030);
const allOfHer = { at: spot(186, 800), size: [310, 680] } as const;
const hisFace = -couple.patient.at('face')[1];

// Pictures that several nodes show.
const quilt = named('quilt', things.quilt);
const tongs = named('tongs', things.tongs);
const knitting = named('knitting', things.knitting);
const tonic = named('tonic', things.tonic);
const flex = named('flex', things.flex);
const shinHair = named('shinHair', couple.shinHair);
const heartEye = named('heartEye', couple.heartEye);
const icePack = named('icePack', couple.icePack);
const rosyCheeks = named('rosyCheeks', couple.rosyCheeks);
const bowTie = named('bowTie', couple.bowTie);
const hearts = named('hearts', couple.hearts);

/** She before the rope and after it: every treatment is done to both heads. Her body stands before her back hair. */
const face = (figure: 1 | 2, body: unknown) => (
  <Node name={`face${figure}`} hidden={figure === 2}>
    {couple.hair.map(({ behind }, i) => (
      <Node name={`hair${figure}_1_${i + 1}`} picture={behind} hidden={i > 0} />
    ))}
    {body}
    <Head name={`face${figure}_2`} of={couple.lady} look={couple.wrinkled} without={/^hair/} />
    <Head name={`face${figure}_1`} of={couple.lady} look={couple.smooth} without={/^hair/} hidden />
    {Object.entries(couple.spots).map(([which, picture]) => (
      <Node name={`#n-${figure}-${which}`} picture={picture} />
    ))}
    {couple.hair.map(({ before }, i) => (
      <Node name={`hair${figure}_2_${i + 1}`} picture={before} hidden={i > 0} />
    ))}
  </Node>
);

const level = (
  <Level name="LevelRaver40_4086" place={scenery(ward, 0.9)} counter="heart">
    <Node name="romance" at={spot(0, 0)} picture={scenery(romance, 0.3)} hidden />
    <Figure name="bgSpine" at={spot(598, 330)} rig={things.monitor} animation="animation2" />
    <Node name="cabinetNode2" at={spot(378, 304)} picture={things.medicine} />
    <Node name="#guizi-kai-2" at={spot(378, 304)} picture={things.medicineOpen} hidden />

    <Node name="bed" at={hisFeet} picture={{ art: things.bed, density: 1.2 }} />
    <Node name="manAll" at={hisFeet} size={[300, 600]} anchor={[0.5, 0.05]}>
      <Node name="lying" picture={couple.lying} />
      <Node name="#tuimao" at={[-34, 0]} picture={shinHair} />
      <Node name="#tuimao-1" at={[34, 0]} picture={shinHair} flip />
      <Node name="smoothLegs" picture={couple.smoothLegs} hidden />
      <Node name="manNode2" components={[breathes(1.01, 2.4)]}>
        <Node name="#laod-1" picture={couple.heads.asleep} />
        <Node name="#laod-2" picture={couple.heads.peeping} hidden />
        <Node name="#laod-1-1" picture={icePack} />
        <Node name="#laod-2-1" picture={rosyCheeks} hidden />
        <Node name="#laod-2-2" picture={bowTie} hidden />
      </Node>
      <Node name="manNode1" components={[rocks(0.7, 0.08)]} hidden>
        <Node name="#laodd-3" picture={couple.heads.startled} />
        <Node name="#laodd-4" picture={couple.heads.delighted} hidden />
        <Node name="#laodd-2-1" picture={rosyCheeks} hidden />
        <Node name="#han" picture={couple.heads.sick} hidden />
        <Node name="#laodd-1-1" picture={icePack} />
        <Node name="#laodd-2-2" picture={bowTie} hidden />
        <Node name="#laodd-1" at={[-30, hisFace + 8]} picture={heartEye} components={[pops()]} hidden />
        <Node name="#laodd-2" at={[30, hisFace + 8]} picture={heartEye} components={[pops()]} hidden />
      </Node>
    </Node>
    <Zone name="shins" at={spot(562, 976)} size={[170, 130]} />
    <Node name="#bz-2" at={spot(562, 826)} picture={quilt} opacity={0} />
    <Item name="quilt" at={spot(562, 826)} picture={quilt} />
    <Figure name="heartbeatSpine" at={spot(580, 790)} rig={couple.heartbeat} animation="animation" hidden />
    <Node name="awake" at={spot(556, 1096)} components={[pops()]} hidden>
      <Node name="shadow" picture={shadow(100)} />
      <Figure name="dancing" at={[0, 10]} turn={2} rig={couple.dancing} animation="animation" />
      <Node name="hisLove" at={[-190, 640]} picture={hearts} components={[rocks(9, 0.5)]} />
      <Node name="sparkles" at={[-460, 700]} picture={effect('sparkles')} components={[rocks(9, 0.7)]} />
    </Node>
    <Node name="soul" at={spot(660, 450)} picture={couple.soul} components={[pops(), rocks(6, 0.8)]} hidden />

    <Node name="lady" at={herFeet} picture={shadow(130)}>
      <Node name="herself" components={[breathes(1.012)]}>
        {face(1, <Node name="body1" picture={couple.body1} />)}
        {face(2, [<Node name="body2" picture={couple.body2} hidden />, <Node name="body3" picture={couple.body3} hidden />])}
        <Figure name="aghast" rig={couple.aghast} animation="idle" hidden />
        <Figure name="overjoyed" rig={couple.overjoyed} animation="idle" hidden />
        <Node name="#n-3-1" picture={couple.browSpots} />
        <Node name="lemonEarrings" picture={couple.lemonEarrings} hidden />
        <Node name="#hb" picture={couple.rash} hidden />
        <Node name="wetHair" picture={couple.lawn} hidden />
      </Node>
      <Figure name="cordSpine" at={[0, 250]} rig={things.lacing} hidden />
      <Node name="pen" at={[25, 570]} picture={things.brush} hidden />
    </Node>
    {/* Each tool's places are counted from where it works. */}
    <Node name="atHerFace" at={spot(190, 640)}>
      <Node name="ironNode" at={[30, 0]} picture={things.steamingIron} hidden />
    </Node>
    <Node name="atHerHair" at={spot(310, 850)}>
      <Node name="curlyHairStickNode" at={[0, 270]} scale={1.3} picture={tongs} hidden />
    </Node>
    <Node name="atHisLegs" at={spot(562, 810)}>
      <Node name="needleNode" at={[0, -130]} picture={knitting} hidden />
    </Node>

    <Item name="cord" at={spot(378, 304)} picture={things.cord} hidden />
    <Node name="stool" at={spot(340, 1300)} picture={things.stool} />
    <Item name="cosmetics" at={spot(340, 1182)} picture={things.makeUp} />
    <Item name="needle" at={spot(100, 1200)} picture={knitting} />
    <Node name="woolBasket" at={spot(124, 1290)} picture={things.woolBasket} />
    <Node name="cabinetNode" at={spot(582, 1222)} picture={things.bedside} />
    <Node name="#guizi-kai" at={spot(582, 1222)} picture={things.bedsideOpen} hidden />
    <Node name="#yd-2" at={spot(490, 1256)} picture={flex} hidden />
    <Node name="#jfb-1" at={spot(606, 1258)} picture={flex} hidden />
    <Item name="iron" at={spot(522, 1222)} touch={[108, 96]} picture={things.iron} hidden />
    <Item name="curlyHairStick" at={spot(642, 1222)} picture={tongs} hidden />
    <Item name="lemonade" at={spot(490, 1090)} picture={things.lemonade} />
    <Item name="pilatory" at={spot(662, 1090)} size={[96, 140]}>
      <Node name="#sfj-3" at={[0, -30]} scale={0.2} picture={things.gush} hidden />
      <Node name="#sfj-2" picture={tonic} />
      <Node name="#sfj-1" at={[10, 30]} turn={170} picture={tonic} opacity={0} />
    </Item>
    <Item name="hairMove" at={spot(562, 970)} picture={things.wig} locked hidden />

    {['iron', 'lemonade', 'hair', 'cord', 'pilatory', 'cosmetic'].map((thing) => (
      <Zone name={`${thing}Connector`} {...allOfHer} />
    ))}
    <Zone name="curlyHairStickConnector" {...allOfHer} hidden />
    <Zone name="quiltConnector" {...allOfHer} hidden />
    <TryAgain at={spot(150, 256)} size={[196, 88]} />
    <Speaker
      name="girlSay"
      at={spot(190, 484)}
      figure={['aghast', 'overjoyed', ...['face1_1', 'face1_2', 'face2_1', 'face2_2'].map(faceIn)]}
    />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 700), tall: 600 });

const used = [
  'manAll',
  'quilt',
  'body1',
  'face1',
  'face2_2',
  'hair2_1_1',
  'hair2_2_1',
  '#n-2-1',
  '#n-2-3',
  '#n-2-4',
  '#n-3-1',
  'needle',
  'lemonade',
  'pilatory',
  'cosmetics',
  ...['eyes', 'brows', 'mouth'].map((slot) => `face2_1Face.${slot}`),
];
const dazzling = [
  'overjoyed',
  'romance',
  'awake',
  'body3',
  'face2',
  'face2_1',
  'hair2_1_2',
  'hair2_2_2',
  'lemonEarrings',
  '#guizi-kai',
  '#guizi-kai-2',
];
export const end = photo(level, { at: spot(375, 692), tall: 688, hide: used, show: dazzling, plays: { bgSpine: 'animation' } });
