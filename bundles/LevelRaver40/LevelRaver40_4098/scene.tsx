import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { animalRig, shadow } from 'art';
import * as flat from './flat';
import * as girl from './girl';
import { dreamedTails, realTails } from './tails';
import * as things from './things';

/** Where she stands, and where her tails grow. */
const feet = spot(378, 1112);
const back = spot(378, 960);
const herAndHerTails = { at: spot(378, 750), size: [470, 760] } as const;
const threshold = spot(660, 944);

// Pictures that several nodes show.
const tShirt = { art: flat.tShirt, name: 'tShirt' };
const tuft = { art: things.tuft, name: 'tuft' };
const sparkles = { art: flat.sparkles, name: 'sparkles' };

const level = (
  <Level name="LevelRaver40_4098" place={flat.morning} counter>
    <Node name="dreamedTails" at={spot(378, 890)} scale={[0.82, 1]} picture={{ art: dreamedTails, density: 1 }} />
    <Node name="night" at={spot(0, 0)} picture={scenery(flat.magicNight, 0.7)} opacity={0} />

    <Item name="wicker" at={spot(112, 356)} picture={things.willow} />
    <Node name="icebox" at={spot(100, 958)} picture={flat.fridge} />
    <Zone name="iceboxTouch" at={spot(100, 822)} size={[150, 270]} />
    <Node name="#m3" at={spot(100, 958)} picture={flat.openFridge} hidden />
    <Item name="eggplant" at={spot(96, 850)} picture={things.eggplant} hidden />
    <Item name="durian" at={spot(104, 682)} picture={things.durian} />

    <Node name="smallRoom" at={threshold} picture={flat.smallRoom} />
    {/* To be grasped below the shirt. */}
    <Item name="toilet" at={spot(660, 926)} size={[136, 104]} anchor={[0.5, 0.12]}>
      <Node name="bowl" picture={flat.toilet} />
    </Item>
    <Node name="manAll_1" at={spot(660, 930)} components={[breathes()]}>
      <Node name="body" at={[0, 26]} picture={flat.sittingBody} />
      <Node name="manTShirt_1" at={[0, 94]} picture={tShirt} />
      <Node name="front" picture={flat.sittingFront} />
    </Node>
    <Item name="tShirt" at={spot(660, 836)} picture={tShirt} opacity={0} />
    <Node name="wcDoor" at={threshold} size={[136, 390]} anchor={[0.5, 0]}>
      <Node name="door" picture={flat.door} />
    </Node>
    <Node name="doorFrame" at={threshold} picture={flat.doorFrame} />
    <Item name="flower" at={spot(650, 514)} picture={things.flower} />

    <Node name="magic" at={spot(0, 0)} picture={{ art: flat.radiance, density: 0.25 }} hidden>
      <Node name="beams" at={[378, -740]} picture={{ art: flat.beams, density: 0.3 }} components={[rocks(4, 2.4)]} />
    </Node>
    <Node name="tails" at={back}>
      {realTails.map(({ name, art }, i) => (
        <Node name={name} picture={{ art, density: 1.1 }} components={[pops(), rocks(1.6, 0.9 + ((i * 4) % 9) / 10)]} hidden />
      ))}
    </Node>

    <Node name="manAll_2" at={spot(655, 1030)} picture={shadow(66)} hidden>
      <Node name="body" picture={flat.standingBody} />
      <Node name="manNode_2" at={[0, 86]}>
        <Node name="manTShirt_2" picture={tShirt} />
      </Node>
      <Node name="front" picture={flat.standingFront} />
    </Node>

    <Node name="#r1" at={feet} picture={girl.herShadow}>
      <Node name="girl" components={[breathes(1.015)]}>
        <Figure name="herself" rig={girl.body} animation="animation" />
        <Node name="girlArmpitHair_1" at={[-50, 228]} picture={tuft} />
        <Node name="girlArmpitHair_2" at={[50, 228]} picture={tuft} flip />
        <Node name="#zhuang" picture={girl.makeUp} hidden />
        <Node name="#zui" picture={girl.speaking} hidden />
        <Node name="#zhuang-1" picture={girl.speakingRed} hidden />
        <Node name="arm_1" picture={girl.leftArm} />
        <Node name="#taishou" picture={girl.rightArm} />
        <Node name="arm_2" picture={girl.armWithPuppy} hidden />
      </Node>
    </Node>
    <Figure name="girlSpine" at={feet} rig={girl.transformation} hidden />
    <Node name="#AI" at={feet} picture={girl.herShadow} hidden>
      <Figure name="fox" rig={girl.foxAlive} animation="animation" />
    </Node>

    <Node name="table" at={spot(196, 1140)} picture={things.table} />
    <Item name="tablecloth" at={spot(196, 1140)} picture={things.tablecloth} />
    <Item name="cat" at={spot(134, 1146)} size={[130, 156]} anchor={[0.5, 0]}>
      <Figure name="luckyCat" rig={things.luckyCat} animation="animation" />
    </Item>
    <Item name="cosmetic" at={spot(250, 1150)} picture={things.makeUp} />

    <Item name="armpitHair" at={spot(440, 1212)} size={[120, 100]} locked>
      <Node name="armpitHair_1" at={[-112, 328]} turn={-58} picture={tuft} opacity={0} />
      <Node name="armpitHair_2" at={[-12, 328]} turn={58} picture={tuft} flip opacity={0} />
    </Item>
    {/* The scissors' places are counted from here. */}
    <Node name="beforeHer" at={spot(413, 1034)}>
      <Item name="scissors" at={[27, -150]} size={[120, 130]}>
        <Node name="shadow" at={[0, -52]} picture={shadow(48)} />
        <Figure name="scissorsSpine" rig={things.scissors} />
      </Item>
    </Node>
    <Item name="dog" at={spot(612, 1256)} size={[160, 190]} anchor={[0.5, 0]}>
      <Node name="shadow" picture={shadow(84)} />
      <Figure
        name="puppy"
        rig={animalRig('pug', { pose: 'sit', face: 'happy', names: { animation: 'idle' }, scale: 1.15 })}
        animation="animation"
        flip
      />
    </Item>
    <Node name="sparkles" at={spot(378, 500)} hidden>
      <Node name="left" at={[-250, 60]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[256, 90]} picture={sparkles} flip components={[rocks(9, 0.9)]} />
      <Node name="below" at={[90, -700]} picture={sparkles} components={[rocks(9, 0.8)]} />
    </Node>

    <Zone name="girlConnector" {...herAndHerTails} />
    <Zone name="scissorsConnector" at={spot(378, 884)} size={[280, 190]} />
    <Zone name="dogConnector" {...herAndHerTails} hidden />
    <Speaker name="girlSay" at={spot(378, 400)} mouth="#zui" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(378, 738), tall: 490 });

const used = ['wicker', 'icebox', 'durian', 'toilet', 'manAll_1', 'manTShirt_2', 'wcDoor', 'flower', '#r1', 'tablecloth', 'cat'];
const foxes = ['night', '#m3', 'magic', 'manAll_2', '#AI', 'sparkles', ...realTails.map(({ name }) => name)];
export const end = photo(level, { at: spot(375, 694), tall: 688, hide: [...used, 'cosmetic', 'scissors', 'dog'], show: foxes });
