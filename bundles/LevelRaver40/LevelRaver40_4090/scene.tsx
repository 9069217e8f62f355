/*
 * Builds the node tree on which the level is played: three scenes, of which only the first is
 * visible at the start, in front of one corridor. Pictures come from people, rooms and things,
 * while names, hidden flags and zones are what the level's class works with when it shows, swaps
 * and moves nodes. Later siblings lie over earlier ones, so their order matters as much as their
 * place. The tree also yields two stills, the cover and the ending, by photographing it with
 * chosen nodes shown or hidden.
 */
import {
  breathes,
  Choice,
  Figure,
  Item,
  Level,
  Node,
  ProgressBar,
  photo,
  pops,
  rocks,
  Speaker,
  Stack,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { put, shadow } from 'art';
import * as people from './people';
import * as rooms from './rooms';
import * as things from './things';

const { atHome, atSchool, good } = people;
/**
 * Rooms are drawn in the coordinates of the stage, so their 0, 0 goes on the stage's 0, 0. That
 * keeps numbers in rooms comparable with those given to spot.
 */
const corner = spot(0, 0);

// Pictures that several nodes show.
const wallet = { art: people.wallet, name: 'wallet' };
/**
 * Shown both by #sj1 in the bag and by the item phone that is dragged, so the change from one to
 * the other cannot be seen.
 */
const phone = { art: things.phone, name: 'sj1' };
const sidekick = { art: people.sidekick, name: 'sidekick' };
/**
 * The body without arms or face, which are nodes of their own and can be swapped. All three scenes
 * use it.
 */
const boy = { art: good.body, name: '1-2-1' };
const armsDown = { art: good.armsDown, name: 'armsDown' };

/**
 * Builds the same pair for the first and the last scene. The suffix goes into the names, giving
 * callHelpStart and revoltStart or callHelpEnd and revoltEnd, and the level's class attaches
 * different results to them. Both start hidden and are shown when the bully has finished speaking.
 */
const Buttons = ({ when }: { when: 'Start' | 'End' }) => (
  <Node name={`buttons${when}`} at={spot(375, 1216)}>
    <Choice name={`callHelp${when}`} say="level4090.lebel1" tone="green" at={[-164, 0]} size={[300, 108]} components={[pops()]} hidden />
    <Choice name={`revolt${when}`} say="level4090.lebel2" at={[164, 0]} size={[300, 108]} components={[pops()]} hidden />
  </Node>
);

/**
 * Offsets inside a node count upwards, unlike spot. So walletNode_1 at -104, 110 in a parent at
 * 616, 1130 lies at 512, 1020, exactly where the draggable wallet is. Move the boy and the item
 * has to move too, or the wallet will jump when it is picked up. The speaker lists both of the
 * bully's heads, because he talks before and after they are swapped.
 */
const afterSchool = (
  <Node name="sceneNode1">
    <Node name="dusk" at={corner} picture={scenery(rooms.dusk, 0.05)} />
    <Node name="spilt" at={spot(466, 1120)} picture={things.spilt} />
    <Node name="boyStartAll" at={spot(84, 1010)} picture={sidekick} components={[breathes()]} />
    <Node name="manBadStartAll" at={spot(262, 1124)} picture={shadow(140)} components={[breathes()]}>
      <Node name="body" picture={atSchool.body} />
      <Figure name="manBadStartEmote_1" rig={atSchool.glaring} animation="idle" />
      <Figure name="manBadStartEmote_2" rig={atSchool.gloating} animation="idle" hidden />
      <Node name="#3-1" picture={atSchool.demanding} />
      <Node name="walletNode_2" at={[172, 456]} picture={wallet} hidden />
      <Node name="#3-2" picture={atSchool.holding} hidden />
    </Node>
    <Node name="manGoodStartAll" at={spot(616, 1130)} picture={shadow(86)} components={[breathes(1.02, 0.12)]}>
      <Node name="body" picture={boy} />
      <Node name="#1-d-lei" picture={good.skull}>
        <Figure name="scared" rig={good.scared} animation="idle" />
      </Node>
      <Node name="#1-d-ku" picture={good.skull} hidden>
        <Figure name="sobbing" rig={good.sobbing} animation="idle" />
      </Node>
      <Node name="arms" picture={good.clutching} />
      <Node name="walletNode_1" at={[-104, 110]} picture={wallet} />
    </Node>
    <Figure name="fightNode" at={spot(375, 880)} rig={things.scuffle} animation="animation" hidden />
    <Zone name="manBadStartConnector" at={spot(270, 820)} size={[420, 620]} />
    <Item name="wallet" at={spot(512, 1020)} touch={[130, 120]} picture={wallet} opacity={0} hidden />
    <Buttons when="Start" />
    <Speaker name="manBadStartSay" at={spot(290, 500)} figure={['manBadStartEmote_1', 'manBadStartEmote_2']} />
  </Node>
);

/**
 * Goes by index with things.shields: entry 0 belongs to shield_2_1, which the phone brings up, and
 * entry 3 to shield_2_4, from the hotline. A further shield needs a place here as well.
 */
const shieldPlaces = [spot(434, 1040), spot(436, 880), spot(686, 880), spot(690, 1030)];
/**
 * The father comes before doorNode and is covered by it until the door is opened. #sj1 sits 132
 * above the bag at 1274, so at 1142, where the item phone waits. The bully starts at 440 - 246 =
 * 194, in the middle of the zone manBadConnector, and is locked until both halves of the evening
 * are over. The boy stays in one place, as the target for the four items and at last for the bully
 * himself.
 */
const evening = (
  <Node name="sceneNode2" hidden>
    <Node name="bedrooms" at={corner} picture={scenery(rooms.bedrooms, 0.9)} />
    <Node name="monitor" at={spot(186, 456)} picture={things.monitor}>
      <Node name="#dn-2-1" picture={things.game} hidden />
      <Node name="scammer" picture={things.scammer} hidden />
    </Node>
    <Node name="#dn-1" at={spot(186, 642)} picture={things.oldGear} />
    <Node name="#dn-2" at={spot(186, 642)} picture={things.newGear} components={[pops()]} hidden />
    <Node name="windowNode" at={spot(186, 470)} hidden>
      <Node name="leftNode_2">
        <Figure name="windowSpine" rig={things.popup} animation="idle" />
      </Node>
    </Node>

    <Item name="dadAll" at={spot(654, 736)} size={[150, 360]} anchor={[0.5, 0]}>
      <Node name="dad" picture={people.dadAtHome} components={[breathes()]} />
    </Item>
    <Node name="doorNode" at={spot(654, 740)} picture={things.door} />
    <Item name="hotline" at={spot(468, 450)} picture={things.poster} />
    <Item name="nameCard" at={spot(470, 598)} picture={things.nameCard} />

    <Node name="manGoodAll" at={spot(560, 1150)} size={[230, 390]} anchor={[0.5, 0]}>
      <Node name="boy" picture={shadow(86)} components={[breathes()]}>
        <Node name="body" picture={boy} />
        <Node name="arms" picture={armsDown} />
        <Figure name="worried" rig={good.worried} animation="idle" />
        <Figure name="brave" rig={good.brave} animation="idle" hidden />
      </Node>
    </Node>
    {things.shields.map((shield, i) => (
      <Node name={`shield_2_${i + 1}`} at={shieldPlaces[i]} components={[pops()]} hidden>
        <Node name={`shieldFace_${i + 1}`} picture={shield} />
      </Node>
    ))}
    <Node name="bagNode" at={spot(664, 1274)} picture={things.bag}>
      <Node name="#bao-2" picture={things.flap} />
      <Node name="#sj1" at={[0, 132]} picture={phone} components={[pops()]} hidden />
    </Node>
    <Item name="phone" at={spot(664, 1142)} touch={[100, 124]} picture={phone} opacity={0} hidden />
    <Node name="track" at={spot(502, 1250)} scale={0.8} picture={things.track}>
      <ProgressBar name="#progress" picture={shadow(1, 0, 0, 0.01)} bar={things.bar} barAt={[-82, 0]} totalLength={180} progress={0} />
    </Node>

    {/* Where he ends up is counted from here. */}
    <Node name="bully" at={spot(440, 1176)}>
      <Item name="manBadAll" at={[-246, 0]} size={[210, 440]} anchor={[0.5, 0]} locked>
        <Node name="himself" picture={shadow(100)} components={[breathes()]}>
          <Node name="manBadNode_1" picture={atHome.plain} />
          <Node name="manBadNode_2" picture={atHome.flashy} hidden />
          <Figure name="manBadEmote_1" rig={atHome.smug} animation="idle" />
          <Figure name="manBadEmote_2" rig={atHome.howling} animation="idle" hidden />
          <Node name="cap" picture={atHome.cap} hidden />
          <Node name="manBadArm_1" picture={atHome.hips} />
          <Node name="manBadArm_2_1" picture={atHome.leftUp} hidden />
          <Node name="manBadArm_2_2" picture={atHome.rightUp} hidden />
          <Node name="#2_3-bao" picture={atHome.vein} hidden />
        </Node>
      </Item>
    </Node>
    <Node name="emptyWallet" at={spot(130, 1226)} picture={things.emptyWallet} components={[pops()]} hidden />
    <Node name="thisWay" at={spot(350, 960)} picture={things.arrow} components={[pops(), rocks(8, 0.3)]} hidden />
    <Stack name="moneyOneTouchNode" at={spot(130, 1216)} size={[180, 116]} piece={things.note} count={6} />
    <Node name="photoDetail" at={spot(560, 490)} turn={-4} picture={things.call} components={[pops()]} hidden />

    <Zone name="manBadConnector" at={spot(194, 950)} size={[260, 440]} />
    <Zone name="tableLeftConnector" at={spot(186, 650)} size={[360, 150]} />
    <Zone name="computerConnector" at={spot(186, 460)} size={[300, 220]} />
    <Zone name="computerConnector2" at={spot(186, 470)} size={[330, 270]} hidden />
    <Speaker name="manBadSay" at={spot(250, 780)} leans="right" figure={['manBadEmote_1', 'manBadEmote_2']} />
    <Speaker name="manGoodSay" at={spot(560, 786)} figure={['worried', 'brave']} />
  </Node>
);

/**
 * The bully's figure hangs 264 below manBadEndAll, so turning that node spins him about his middle
 * and not about his feet. Twinkle has the same -320, 348 to which the class sends him, and the two
 * must be changed together. The quarters are not hidden but have opacity 0, since joinShields
 * fades them in one after another. The boy's speaker names only the brave head, which is already
 * in place when he talks.
 */
const nextDay = (
  <Node name="sceneNode3" hidden>
    <Node name="shieldNode" hidden>
      <Node name="radiance" at={corner} picture={scenery(rooms.radiance, 0.2)} />
      <Node name="allies" at={spot(520, 1000)} picture={people.allies} components={[pops()]} />
      <Node name="witness" at={spot(670, 1170)} picture={shadow(60) + people.witness} components={[pops()]} />
    </Node>
    <Node name="mate" at={spot(84, 1010)} components={[breathes()]}>
      <Node name="cocky" picture={sidekick} />
      <Node name="surrendering" picture={people.surrendering} hidden />
    </Node>
    <Node name="manBadEndAll" at={spot(190, 860)}>
      <Figure name="manBadEndSpine" at={[0, -264]} rig={people.nextDay} animation="idle" />
    </Node>
    <Node name="twinkle" at={[-320, 348]} picture={things.twinkle} components={[pops(), rocks(20, 0.3)]} hidden />
    <Node name="pupil" at={spot(500, 1180)} picture={shadow(86)} components={[breathes()]}>
      <Node name="#1-2-1" picture={boy} />
      <Node name="#1-2-cy" picture={good.caped} hidden />
      <Figure name="manGoodEndEmote_1" rig={good.worried} animation="idle" />
      <Figure name="manGoodEndEmote_2" rig={good.brave} animation="idle" hidden />
      <Node name="manGoodEndArm_1" picture={armsDown} />
      <Node name="#QB3" picture={good.stop} hidden />
    </Node>
    {things.quarters.map((quarter, i) => (
      <Node name={`#dun-${i + 1}-2`} at={spot(276, 1070)} picture={quarter} opacity={0} />
    ))}
    <Buttons when="End" />
    <Speaker name="manBadEndSay" at={spot(250, 540)} figure="manBadEndSpine" />
    <Speaker name="manGoodEndSay" at={spot(510, 830)} leans="right" figure="manGoodEndEmote_2" />
  </Node>
);

/**
 * The corridor lies behind all three scenes. The evening covers it with its own bedrooms, and the
 * next day shows it in full light, because the dusk belongs to sceneNode1 and goes away with it.
 */
const level = (
  <Level name="LevelRaver40_4090" place={scenery(rooms.corridor, 0.8)}>
    {afterSchool}
    {evening}
    {nextDay}
  </Level>
);
export default level;

/**
 * Taken without any show or hide list, so it has the level as it opens, with the bully demanding
 * the wallet.
 */
export const cover = photo(level, { at: spot(375, 820), tall: 620 });

/**
 * Together with the list below it rebuilds by hand what fightNodeEnd leaves on the stage. A node
 * that is swapped in there belongs here too, or the still will differ from the played ending.
 */
const shielded = [
  'sceneNode3',
  'shieldNode',
  'surrendering',
  '#1-2-cy',
  'manGoodEndEmote_2',
  '#QB3',
  '#dun-1-2',
  '#dun-2-2',
  '#dun-3-2',
  '#dun-4-2',
];
/**
 * sceneNode1 has to be named because it is visible from the start. sceneNode2 is hidden in the
 * tree anyway.
 */
const gone = ['sceneNode1', 'cocky', 'manBadEndAll', '#1-2-1', 'manGoodEndEmote_1', 'manGoodEndArm_1'];
/**
 * The bully's own node is hidden, so a still of him in flight is laid over the photo instead. The
 * cast keeps cut a tuple of exactly three numbers, not a plain array.
 */
export const end = {
  art: photo(level, { show: shielded, hide: gone }) + put(people.flying, { x: -30, y: 830, turn: -10 }),
  cut: [375, 701, 688] as const,
};
