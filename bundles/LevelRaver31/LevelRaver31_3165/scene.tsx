/*
 * Lays out the level as two sets of nodes, the shop and the wedding, in which nearly everything
 * that can change is already present but hidden. Play then comes down to showing and hiding nodes
 * by name, so the names are what other code holds on to. In the shop, seven rounds of paired
 * offers share two alcoves and two tap zones. What the bride can put on exists a second time at
 * the wedding, mostly under the same name with End added. The two photos at the foot pose the same
 * tree by listing names to show and hide.
 */
import { breathes, Figure, faceIn, Head, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { both, put, shadow } from 'art';
import * as people from './people';
import * as places from './places';
import * as wardrobe from './wardrobe';

const { bride, friend, groom, onBody, onHead } = people;
/**
 * The order matters: index 0 picks the first offer of a pair, which is the left one.
 */
const sides = ['left', 'right'] as const;
/**
 * Shared by the shut alcoves, the open ones, the ticks and the tap zones, so they cannot drift
 * apart. A zone of 236 by 300 just covers an alcove of 216 by 272 with its frame.
 */
const alcoves = { left: spot(146, 416), right: spot(614, 416) };

/** What she wears both in the shop and at the wedding. */
const pieces = {
  cloth1: people.dressedIn(wardrobe.gown),
  cloth2: people.dressedIn(wardrobe.looRollGown),
  hair1: onHead(wardrobe.updo),
  hair2: onHead(wardrobe.hatchedNest),
  head1: onHead(wardrobe.tiara),
  head2: onHead(wardrobe.lampshade),
  tousha2: onHead(wardrobe.netVeil),
  pijian2: onBody(wardrobe.showerCurtain),
  flower1: people.inHands(wardrobe.roses),
  flower2: people.inHands(wardrobe.cactus),
};
/**
 * Makes hidden nodes out of pieces, in the order given, which is also the order of painting. With
 * End, hair1 becomes the node hair1End while its picture is still called hair1. A name ending in 1
 * is the bridal piece and one ending in 2 its silly counterpart.
 */
const wear = (end: '' | 'End', ...names: (keyof typeof pieces)[]) =>
  names.map((name) => <Node name={name + end} picture={{ art: pieces[name], name }} hidden />);
/**
 * Lace and veil stay out of pieces because their node names do not follow the pattern of wear: the
 * lace is pijian1 in the shop and #pijian at the wedding.
 */
const lace = { art: onBody(wardrobe.laceCape), name: 'pijian' };
const veil = { art: onHead(wardrobe.veil), name: 'veil', density: 0.8 };
const heels = { art: wardrobe.heels, name: 'heels' };

/** One arm in one place, in every sleeve: "leftClothUp1", "leftGloveUp". */
const Arm = ({ side, way }: { side: 'left' | 'right'; way: 'Up' | 'Down' }) => (
  <Node name={`${side}Hand${way}`} hidden={way === 'Up'}>
    {Object.entries(people.sleeves).map(([sleeve, look]) => (
      <Node name={side + sleeve.replace(/\d?$/, `${way}$&`)} picture={people.arm(side, way, look)} hidden={sleeve !== 'Cloth0'} />
    ))}
  </Node>
);

/**
 * Later nodes are painted over earlier ones. So both veils come before the bride's body and hang
 * behind her, the dresses go over the pyjamas, the arms over the dresses, the capes over the arms,
 * and hair and hats over the faces. The open alcoves likewise cover the shut ones. Shoes stand
 * beside her as nodes of their own and do not breathe with her.
 */
const shop = (
  <Node name="shop">
    {sides.map((side) => (
      <Node name="alcove" at={alcoves[side]} picture={{ art: places.shutAlcove, name: 'shutAlcove' }} />
    ))}
    {people.offers.map((pair, round) => (
      <Node name={`choice${round + 1}`} hidden>
        {sides.map((side, i) => (
          <Node name="alcove" at={alcoves[side]} picture={{ art: places.openAlcove, name: 'openAlcove' }}>
            <Node name={`${side}Offer${round + 1}`} picture={pair[i]} components={[pops(), rocks(2, 0.9 + i / 5)]} />
          </Node>
        ))}
      </Node>
    ))}
    {sides.map((side) => (
      <Node
        name={`${side}Tick`}
        at={[alcoves[side][0], alcoves[side][1] - 140]}
        picture={{ art: places.tick, name: 'tick' }}
        components={[pops()]}
        hidden
      />
    ))}
    <Node name="hatBoxes" at={spot(672, 1120)} picture={places.hatBoxes} />

    <Node name="bride" at={spot(395, 1186)} size={[280, 700]} anchor={[0.5, 0]} components={[breathes(1.012)]}>
      {wear('', 'tousha2')}
      <Node name="veil" picture={veil} hidden />
      <Node name="pyjamas" picture={shadow(110) + bride.body()} />
      {wear('', 'cloth1', 'cloth2')}
      {sides.flatMap((side) => [<Arm side={side} way="Down" />, <Arm side={side} way="Up" />])}
      <Node name="pijian1" picture={lace} hidden />
      {wear('', 'pijian2')}
      <Head name="faceMask" of={bride} {...people.faces.masked} />
      <Head name="face1" of={bride} {...people.faces.lovely} hidden />
      <Head name="face2" of={bride} {...people.faces.clown} hidden />
      <Node name="curlers" picture={onHead(wardrobe.curlers)} />
      {wear('', 'hair1', 'hair2', 'head1', 'head2', 'flower1', 'flower2')}
      <Node name="twinkle" picture={{ art: places.twinkle, density: 0.8 }} opacity={0} />
    </Node>
    <Node name="shoes1" at={spot(640, 1210)} picture={heels} components={[pops()]} hidden />
    <Node name="shoes2" at={spot(640, 1210)} picture={wardrobe.flippers} components={[pops()]} hidden />

    <Node name="friend" at={spot(112, 1400)} picture={shadow(90) + friend.body()} components={[breathes(1.02, 1.3)]}>
      <Node name="calmFace">
        <Head name="asking" of={friend} look={{ face: 'smug', turn: 0.6 }} />
        <Node name="calmArms" picture={people.friendsArms.calm} />
      </Node>
      <Node name="rightFace" hidden>
        <Head name="pleased" of={friend} look={{ face: 'love' }} />
        <Node name="pleasedArms" picture={people.friendsArms.pleased} />
      </Node>
      <Node name="wrongFace" hidden>
        <Head name="appalled" of={friend} look={{ face: 'sick' }} />
        <Node name="appalledArms" picture={people.friendsArms.appalled} />
      </Node>
    </Node>

    <Node name="allClick" hidden>
      <Zone name="leftBtn" at={alcoves.left} size={[236, 300]} />
      <Zone name="rightBtn" at={alcoves.right} size={[236, 300]} />
    </Node>
  </Node>
);

/**
 * Hidden as a whole until bg2 is shown. The folded arms are children of their dress, so they come
 * and go with it, and gloveEnd lies above them to cover the sleeves. The shoes stay outside
 * herself, so her feet keep still while she breathes. The groom's frightened head leaves out its
 * mouth, and the dropped jaw fills the place. Its height is the face bone's with the sign turned,
 * because art counts downwards and nodes upwards; the further 44 lowers it to the mouth.
 */
const wedding = (
  <Node name="bg2" hidden>
    <Node name="jetty" at={spot(0, 0)} picture={scenery(places.jetty, 0.8)} />
    <Node name="brideEnd" at={spot(500, 1180)} scale={0.9}>
      <Node name="shoes1End" at={[0, -14]} picture={both(put(wardrobe.toe, { x: 40 }))} hidden />
      <Node name="shoes2End" at={[0, -24]} picture={both(put(wardrobe.flipper, { x: 50, y: 14, turn: 66, scale: 1.4 }))} hidden />
      <Node name="herself" components={[breathes(1.012)]}>
        {wear('End', 'tousha2')}
        <Node name="veilEnd" picture={veil} hidden />
        {(['cloth1', 'cloth2'] as const).map((name, i) => (
          <Node name={`${name}End`} picture={{ art: pieces[name], name }} hidden>
            <Node name={`${name}Arms`} picture={people.folded(i ? people.sleeves.Cloth2 : people.sleeves.Cloth1)} />
          </Node>
        ))}
        <Node name="gloveEnd" picture={people.folded(people.sleeves.Glove)} hidden />
        <Node name="#pijian" picture={lace} hidden />
        {wear('End', 'pijian2')}
        <Head name="face1End" of={bride} {...people.faces.blissful} hidden />
        <Head name="face2End" of={bride} {...people.faces.clown} hidden />
        {wear('End', 'hair1', 'hair2', 'head1', 'head2', 'flower1', 'flower2')}
        <Node name="womanFailFace" picture={people.embarrassment} hidden />
      </Node>
    </Node>
    <Node name="groom" at={spot(222, 1170)} picture={people.groomsBody} components={[breathes(1.015, 0.9)]}>
      <Head name="groomInLove" of={groom} look={{ face: 'love', turn: 0.7 }} />
      <Head name="manFailFace" of={groom} look={{ face: 'scared', mouth: 'flat' }} without={/^mouth$/} hidden>
        <Node name="#xinlang-1-1" at={[0, -groom.at('face')[1] - 44]} picture={people.droppedJaw} />
      </Head>
    </Node>
    <Figure name="friendEnd" at={spot(100, 1420)} rig={people.bridesmaid} animation="glad" />
    <Figure name="father" at={spot(664, 1430)} rig={people.father} animation="glad" />
    <Figure name="xinSp" at={spot(375, 560)} rig={places.hearts} animation="animation" hidden />
  </Node>
);

/**
 * Each speaker is tied to Head nodes by name, so renaming a Head means changing it here too. Where
 * a figure has several faces they are listed together. The shop is the level's backdrop, while the
 * jetty is a node inside the wedding.
 */
const level = (
  <Level name="LevelRaver31_3165" place={scenery(places.shop, 0.8)} counter="gift">
    {shop}
    {wedding}
    <Speaker name="woman2say" at={spot(112, 950)} figure={['asking', 'appalled'].map(faceIn)} />
    <Speaker name="womansay" at={spot(382, 440)} figure={['faceMask', 'face1', 'face2'].map(faceIn)} />
    <Speaker name="mansay" at={spot(222, 500)} figure={faceIn('groomInLove')} />
  </Level>
);
export default level;

/**
 * x 380 is halfway between the alcoves at 146 and 614, so both dresses of the second round are in
 * the picture.
 */
export const cover = photo(level, { at: spot(380, 545), tall: 570, show: ['choice2'] });

/**
 * bg2 has to be listed because its children cannot appear while it is hidden. One of the two faces
 * is needed as well, since both of her wedding heads start hidden. The rest is the full bridal
 * set, the pieces numbered 1.
 */
const married = ['bg2', 'xinSp', 'cloth1End', '#pijian', 'face1End', 'hair1End', 'head1End', 'veilEnd', 'flower1End', 'shoes1End'];
/**
 * The shop fills the same space as the wedding, so it must be hidden. Taking away friend and
 * father leaves the couple alone.
 */
export const end = photo(level, {
  at: spot(375, 740),
  tall: 560,
  hide: ['shop', 'friendEnd', 'father'],
  show: married,
});
