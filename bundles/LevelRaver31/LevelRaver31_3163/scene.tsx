/*
 * Lays out the cabin level as one tree of named nodes, and takes two photos of it for the cover
 * and the ending. Pictures come from the boat and from her own drawings. Things that change are
 * stacked in one place as alternatives, with the later states hidden at first, so play can go on
 * by showing and hiding names. Her body, hair and face all hang below a single node at her feet,
 * which keeps the layers aligned. Points given through spot count y downwards on the screen, while
 * the positions of nested nodes count it upwards from their parent.
 */
import { breathes, Figure, Head, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { put, shadow } from 'art';
import * as boat from './boat';
import * as her from './fishmonger';

/** Her face lies at y 570. */
const feet = spot(440, 570 + her.faceHeight);
/**
 * Shared by the closed cupboard and its hidden open picture, so that the change from one to the
 * other doesn't jump.
 */
const cupboard = spot(126, 986);
/**
 * Both the dark television and its lit screen stand here, for the same reason as the cupboard.
 */
const television = spot(126, 838);
/**
 * Offsets from the group's node, with y upwards, matched by index to the deckhands' pictures.
 * There must be a place for every deckhand, as the lookup has no fallback; another one needs
 * another pair here.
 */
const deckhandPlaces = [
  [30, 250],
  [-50, 84],
  [100, 76],
] as const;
/**
 * Spread into each Head so that all her expressions are built from the same parts. They come
 * without hair, because the hairdos are nodes of their own and would otherwise lie over the old
 * hair.
 */
const head = { of: her.parts, without: her.hairSlots };

/**
 * Names are what the rest of the level holds on to: the solution drags items by them to
 * womanConnector. Her children run from the arms and bodies through the faces to the hair, and
 * stains sit beside what they soil, except those on the dress, which are its children and vanish
 * with it. The whiff zones negate y, as the drawings count it downwards, and sit 20 higher than
 * the cloud's centre to take in the fumes. The Speaker lists each Head by its name plus Face, so a
 * renamed or added Head must be changed there as well.
 */
const level = (
  <Level name="LevelRaver31_3163" place={boat.cabin} counter>
    <Node name="porthole" at={spot(420, 318)} picture={boat.porthole} />
    <Node name="squidOutside" at={spot(664, 444)} picture={boat.squidOutside} />
    <Node name="inkPrints" at={spot(470, 1110)} picture={boat.inkPrints} />
    <Node name="cupboard" at={cupboard} picture={boat.cupboard} />
    <Zone name="cabinetClickNode" at={spot(126, 916)} size={[212, 146]} />
    <Node name="#m1" at={cupboard} picture={boat.openCupboard} hidden />
    <Item name="piaobaifen" at={spot(126, 920)} picture={boat.powder} touch={[120, 116]} hidden />
    <Zone name="fishNode" at={spot(474, 440)} size={[110, 88]} />
    <Node name="whiffs" at={feet}>
      {her.whiffs.map(([x, y], i) => (
        <Zone name={`whiff${i}`} at={[x, 20 - y]} size={[88, 110]} />
      ))}
    </Node>
    <Node name="television" at={television} picture={boat.television} />
    <Node name="tvOpen" at={television} picture={boat.screenOn} hidden />
    <Zone name="tvOpenClickNode" at={spot(126, 760)} size={[170, 116]} />

    <Item name="dress" at={spot(118, 470)} picture={her.onHanger} />
    <Item name="quantao" at={spot(268, 436)} picture={boat.gloves} />
    <Item name="shuyao" at={spot(672, 616)} picture={her.corsetOnHook} />
    <Node name="sd2" at={spot(196, 0)} picture={{ art: boat.hangingBag, density: 1 }} components={[rocks(1.6, 0.1)]} hidden />
    <Item name="sd1" at={spot(684, 980)} picture={shadow(58, 0, 102) + boat.punchbag} />

    <Node name="woman" at={feet} picture={shadow(150)}>
      <Node name="herself" components={[breathes(1.015)]}>
        <Node name="whiteHand1">
          <Node name="leftArm" {...her.arm('Left')} components={[rocks(5, 0.9)]} />
          <Node name="rightArm" {...her.arm('Right')} components={[rocks(5, 1.1)]} />
        </Node>
        <Node name="body1">
          <Node name="white1" picture={her.bundled} />
          <Node name="black1" picture={her.bundledStains} />
          <Node name="bodyCloth1" picture={{ art: her.burstDress, density: 1 }} hidden />
          <Node name="whiteDuzirou1" picture={her.wideBelt} />
        </Node>
        <Node name="body2" hidden>
          <Node name="white2" picture={her.light} />
          <Node name="black2" picture={her.lightStains} />
          <Node name="laced2" picture={her.laced} hidden />
          <Node name="bodyCloth2" picture={{ art: her.dress, density: 1.2 }} hidden>
            <Node name="blackCloth2" picture={her.dressStains} />
            <Node name="cloth2Open" picture={her.rips} hidden />
          </Node>
          <Node name="whiteDuzirou2" picture={her.lifebelt} />
        </Node>
        <Node name="laced1" picture={her.laced} hidden />
        {Object.entries(her.fists).map(([name, art]) => (
          <Node name={name} picture={art} hidden />
        ))}
        <Node name="scarf" picture={her.scarf} />
        <Node name="faces">
          <Head name="worried" {...head} look={her.plain} />
          <Head name="cheered" {...head} look={her.cheered} hidden />
          <Node name="woman2" picture={her.filtered} hidden />
          <Head name="goodFace1" {...head} look={her.madeUp} hidden />
        </Node>
        <Head name="badFace1" {...head} look={her.spoilt} hidden>
          <Node name="paint" picture={her.paint} />
        </Head>
        <Head name="cry" {...head} look={{ face: 'sobbing' }} hidden />
        <Head name="loveEye" {...head} look={{ face: 'love' }} hidden />
        <Node name="blackFace" picture={her.faceStains} />
        <Node name="bodyHair" picture={her.shortHair} />
        <Node name="hair1" picture={her.knitted} hidden />
        <Node name="hairJuan" picture={her.curls} hidden />
        <Node name="goodFace2" picture={her.glow} hidden />
        <Node name="badFace2" picture={her.drips} hidden />
      </Node>
      <Node name="chouqi" picture={{ art: her.smell, density: 0.9 }} components={[breathes(1.04, 0.9)]} />
    </Node>
    <Zone name="tugNode" at={spot(440, 850)} size={[290, 350]} />
    <Node name="spareBelt" at={spot(660, 1010)} picture={boat.spareBelt} components={[pops()]} hidden />

    <Node name="seaChest" at={spot(200, 1270)} picture={boat.seaChest} />
    <Item name="huazhuang" at={spot(96, 1112)} picture={boat.makeUp} />
    <Item name="juanfa" at={spot(218, 1100)} picture={boat.tongs} touch={[96, 150]} />
    <Item name="phone" at={spot(316, 1108)} picture={boat.phone} touch={[96, 120]} />
    <Item name="cat1" at={spot(620, 1280)} size={[190, 160]} anchor={[0.5, 0]}>
      <Node name="catShadow" picture={shadow(76)} />
      <Figure name="catzhuan" rig={boat.cat} animation="animation" flip />
    </Item>

    {/* The puffs and the wool count their places from here. */}
    <Node name="beforeHer" at={spot(330, 820)}>
      <Item name="maoxian" at={[120, -410]} picture={boat.yarn} touch={[124, 156]}>
        <Node name="zhen" picture={boat.needles} />
      </Item>
      <Node name="#peng" picture={{ art: boat.cloud, density: 4 }} hidden />
    </Node>
    <Node name="suds" at={spot(440, 820)} picture={{ art: boat.suds, density: 0.8 }} components={[pops()]} hidden />
    <Node name="catWash" at={spot(340, 830)} picture={boat.lickingCat} components={[rocks(7, 0.15)]} hidden />
    <Node name="shuazi" at={spot(440, 560)} picture={put(boat.brush, { scale: 1.8 })} components={[rocks(40, 0.1)]} hidden />
    <Node name="allMan" at={spot(126, 760)} hidden>
      {boat.deckhands.map((art, i) => (
        <Node name={`deckhand${i}`} at={deckhandPlaces[i]} picture={art} components={[rocks(4, 0.5 + i / 10)]} />
      ))}
    </Node>
    <Node name="phoneDetail" at={spot(450, 720)} picture={{ art: her.selfie, density: 1.1 }} zIndex={100} hidden>
      <Node name="magicButton" at={[0, -186]} picture={her.magicButton} components={[rocks(14, 0.3)]} />
    </Node>

    <Node name="gameEnd" at={spot(0, 0)} picture={scenery(boat.quay, 0.6)} zIndex={100} hidden>
      <Node name="leftFans" at={[116, -1010]} picture={boat.wellWishers('left')} components={[breathes(1.04, 0.4)]} />
      <Node name="rightFans" at={[640, -1010]} picture={boat.wellWishers('right')} components={[breathes(1.04, 0.5)]} />
      <Node name="squid" at={[636, -1280]} picture={boat.squidWithRoses} components={[rocks(3, 0.6)]} />
      <Figure name="winner" at={[375, -1130]} rig={her.winner} animation="animation" />
      <Node name="escort" at={[136, -1270]} picture={boat.escort} components={[breathes()]} />
      <Node name="#a2" at={[375, -800]} picture={{ art: boat.twinkles, density: 0.7 }} />
    </Node>

    {/* The fish on her hair and all that smells of it belong to her. */}
    <Zone name="womanConnector" at={spot(450, 725)} size={[470, 690]} />
    <Speaker
      name="womanSay"
      at={spot(450, 410)}
      leans="right"
      figure={['worriedFace', 'cheeredFace', 'goodFace1Face', 'badFace1Face', 'cryFace', 'loveEyeFace']}
    />
  </Level>
);
export default level;

/**
 * Shows the level as it starts, with no hidden node asked for. A height of 580 around y 660 takes
 * in 370 to 950, so her face at 570 is well inside.
 */
export const cover = photo(level, { at: spot(375, 660), tall: 580 });
/**
 * The ending is hidden by default and has to be shown by name. The two moves are offsets: the
 * squid goes from y -1280 to -1050 and the escort from -1270 to -1050, while both shift outwards,
 * away from the winner. That brings them up into a frame that ends at 720 + 344 = 1064.
 */
export const end = photo(level, { at: spot(375, 720), tall: 688, show: ['gameEnd'], moved: { squid: [190, 230], escort: [-200, 220] } });
