/*
 * Lays out the valley, the pile, the tools, the figures under way and the stall as one tree of
 * named nodes, and takes two photos of it. The level code finds nodes by these names, so renaming
 * one here breaks a handler or a crossing there. Whatever belongs to a later moment starts hidden
 * and is shown when its turn comes. Places for the pile, the stools and the souvenirs come from
 * the same lists that the level code counts with.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, Zone } from 'Script/Game/Level/scene';
import { TryAgain } from 'Script/Game/Level/scene/try-again';
import { effect, put } from 'art';
import * as grannies from './grannies';
import { onHerHead, pile, stools } from './places';
import * as things from './things';
import { ripples, size, valley } from './valley';

/** The stage is seen from further off than others. */
const scale = 0.75;
/**
 * Wraps a drawing together with the density it is made at. Large pictures pass a lower value than
 * the usual 1.2, down to 0.6 for the water that covers the valley.
 */
const seen = (art: string, density = 1.2) => ({ art, density });
/**
 * The valley is drawn around (375, 667), so its left and top edges lie half its size before that
 * point: a width of 1000 would begin at -125.
 */
const place = { art: put(valley, { x: 375, y: 667 }), density: scale, seen: [375 - size[0] / 2, 667 - size[1] / 2, ...size] as const };
/**
 * One picture under one name for two nodes, the hanger that can be taken and the spent one that is
 * left on the wire.
 */
const hanger = { art: things.hanger, name: 'hanger' };
const confetti = { art: effect('confetti'), name: 'confetti' };
/**
 * The anchor puts the area around the pile without moving the node from 0, 0: it reaches from
 * about -239 to 221 across and from 50 to 650 upwards. The grannies inside can therefore use the
 * pile's coordinates as they are, and so can the touch that is turned into local ones.
 */
const thePile = { size: [460, 600], anchor: [0.52, -50 / 600] } as const;
const stall = [322, -860] as const;
/**
 * Column and row of each egg, top row first, in the order in which they go: egg1 disappears when
 * the first granny sits down. The steps are 35 across and 31 up, so the first egg, [-1, 2], lies
 * at (-107, 220) on the stall. There must be as many eggs as places in the pile.
 */
const eggs = [
  [-1, 2],
  [0, 2],
  [-1.5, 1],
  [-0.5, 1],
  [0.5, 1],
  [-2, 0],
  [-1, 0],
  [0, 0],
  [1, 0],
] as const;

/**
 * A figure that stands in for whoever is crossing. It starts as sister1 and gets its skin from the
 * level before each crossing, so its name must also be in the level's list of doubles. Without a
 * place of its own it hangs from the feet, which keeps the parent node at her middle.
 */
const Sister = ({ name, rig, at = grannies.feet }: { name: string; rig: typeof grannies.standing; at?: readonly [number, number] }) => (
  <Figure name={name} at={at} rig={rig} animation="animation" skin="sister1" />
);

/**
 * Numbers in names follow two counts: grannies, eggs and seats start at 1, souvenirs at 0 like the
 * crossings. In the pile the z-index is the index, so lower rows are drawn over upper ones. Three
 * nodes can show the same granny: her place in the pile, 'walker' on foot and 'woman' standing,
 * which has to stay active itself because only the figure in it is hidden. The speakers are scaled
 * by 1 / 0.75 to undo the smaller stage.
 */
const level = (
  <Level name="LevelRaver30_3035" place={place} size={size} scale={scale}>
    <Node name="waterAll">
      {[0, 1, 2].map((moment) => (
        <Node name={`#water${moment + 1}`} picture={seen(ripples(moment), 0.6)} opacity={moment ? 0 : 255} />
      ))}
    </Node>
    <Node name="twoTrees" at={[346, 224]} picture={seen(things.twoTrees)} />
    <Item name="#tanliwa" at={[346, 340]} touch={[240, 200]} picture={things.tiedSock} components={[pops()]} hidden />
    <Node name="stump" at={[-318, -30]} picture={things.stump} />
    <Node name="#shu" at={[-318, 236]} picture={seen(things.tallTree)} />
    <Item name="#gui2" at={[-330, -250]} touch={[190, 140]} picture={things.turtle} />
    <Node name="#muqiao" at={[-212, -268]} picture={seen(things.log, 1)} hidden />
    <Node name="block" at={[-216, -18]} picture={things.block} />

    <Node name="wire" picture={seen(things.wire, 1)} />
    <Node name="latecomers" at={[-8, 50]} picture={seen(grannies.grandpas, 1)} components={[pops()]} hidden />
    <Item name="oldWomanTouchNode" {...thePile} movesNode="1">
      {pile.map((at, i) => (
        <Node name={String(i + 1)} at={at} zIndex={i}>
          <Node name="sister" at={grannies.feet} picture={seen(grannies.waiting[i])} components={[breathes(1.03, 0.9 + (i % 4) / 5)]} />
        </Node>
      ))}
    </Item>

    <Item name="hanger" at={[-424, 372]} touch={[110, 110]} picture={hanger} components={[rocks(8, 0.9)]} />
    <Node name="spentHanger" at={[186, -98]} picture={hanger} components={[rocks(14, 0.4)]} hidden />

    <Item name="#yun" at={[216, 540]} touch={[190, 120]} picture={things.cloud} />
    <Item name="#qiqiu" at={[-392, 206]} touch={[130, 170]} picture={things.balloons} />
    <Node name="lostBalloons" at={[-392, 206]} picture={things.balloons} hidden />
    <Item name="#fuzi" at={[-206, 8]} touch={[120, 120]} picture={things.axe} />
    <Item name="#wazi" at={[412, 184]} touch={[120, 120]} picture={things.sock} />
    <Reach name="#caocong" at={[396, 190]} touch={[176, 140]} picture={things.bush} />
    <Item name="colaMoveNode" at={[272, 156]} touch={[120, 140]} picture={things.soda} />
    <Item name="colaTouchNode" at={[272, 156]} size={[120, 150]} hidden>
      <Node name="fizzing" picture={things.shakenSoda} components={[rocks(5, 0.06)]} />
    </Item>
    <Item name="bambooTouchNode" at={[-400, -385]} size={[130, 290]}>
      <Node name="#zhuzi1" picture={things.bamboo} />
      <Node name="#zhuzi2" picture={things.pulledBamboo} hidden />
    </Item>
    <Item name="#bag" at={[-412, 14]} touch={[130, 130]} picture={things.divingPack} />

    {/* Under way. */}
    <Node name="#guanzi" at={[30, -120]} picture={things.afloat} hidden>
      {[0, 1, 2].map((moment) => (
        <Node name={`#qi${moment + 1}`} picture={things.air(moment)} />
      ))}
    </Node>
    <Node name="#qianshuifu" turn={20} picture={grannies.diver} hidden />
    <Node name="#qiqiunainai" at={[-20, 135]} picture={put(things.balloons, { y: -296 })} hidden>
      <Sister name="floating" rig={grannies.hanging} />
    </Node>
    <Node name="#dangqiuqianzuo" at={[-430, 380]} picture={things.hanger} hidden />
    <Node name="#dangqiuqian" at={[-430, 320]} picture={put(effect('speed', { scale: 0.6, turn: 35 }), { x: -90, y: 60 })} hidden>
      <Sister name="gliding" at={[0, -296]} rig={grannies.hanging} />
    </Node>
    <Node name="colaGrandma" at={[-20, 135]} hidden>
      <Node name="inject" at={[-104, -96]} picture={things.jet} components={[rocks(5, 0.05)]} hidden />
      <Sister name="riding" rig={grannies.cheering} />
      <Node name="bottle" at={[0, -66]} picture={things.riddenSoda} />
    </Node>
    <Node name="#tanliwa2" at={[346, 340]} picture={things.sockBehind} hidden>
      <Sister name="loaded" at={[-150, -166]} rig={grannies.cheering} />
      <Node name="sling" picture={things.sockBefore} />
    </Node>
    <Node name="jump" at={[110, -40]} turn={40} picture={seen(things.vaultingPole)} hidden>
      <Sister name="vaulting" at={[0, 150]} rig={grannies.hanging} />
    </Node>
    <Node name="#gui" at={[150, 0]} picture={things.riddenTurtle} hidden />
    <Node name="walker" hidden>
      <Sister name="walk" rig={grannies.walking} />
    </Node>
    <Node name="#jindouyun" at={[-35, 100]} picture={put(things.cloud, { x: 20, y: 36 })} hidden />

    <Node name="stallBack" at={stall} picture={seen(things.stallBack, 1)}>
      <Figure name="clerk" at={[70, 14]} rig={grannies.clerk} animation="animation" />
      <Figure name="soldOut" at={[70, 14]} rig={grannies.soldOut} animation="animation" hidden />
      <Node name="stall" picture={seen(things.stall)} />
      {eggs.map(([column, row], i) => (
        <Node name={`egg${i + 1}`} at={[column * 35 - 72, row * 31 + 158]} picture={{ art: things.egg, name: 'egg' }} />
      ))}
    </Node>
    {stools.map((at, i) => (
      <Node name="stool" at={at} picture={{ art: things.stool, name: 'stool' }}>
        <Node name={`seated${i + 1}`} components={[pops()]} hidden>
          <Node name="sister" picture={seen(grannies.seated[i])} components={[breathes(1.03, 0.4 + (i % 3) / 8)]} />
        </Node>
      </Node>
    ))}
    {things.souvenirs.map((art, i) => (
      <Node name={`souvenir${i}`} at={onHerHead(stools[i])} picture={art} components={[pops()]} hidden />
    ))}
    <Node name="confetti" hidden>
      {[
        [-330, -360],
        [-20, -300],
        [300, -330],
      ].map(([x, y], i) => (
        <Node name="shower" at={[x, y]} turn={i * 50 - 40} picture={confetti} components={[rocks(4, 1)]} />
      ))}
    </Node>

    {/* Where the tree stood. */}
    <TryAgain at={[-365, 134]} />
    <Zone name="oldWomanConnector" at={[-8, 350]} size={[470, 620]} />
    <Zone name="treeConnector" at={[-330, 236]} size={[160, 570]} />
    <Zone name="coupleTreeConnector" at={[346, 376]} size={[300, 270]} />
    <Zone name="treeBridgeConnector" at={[-212, -240]} size={[480, 480]} hidden />
    <Zone name="wirePole1Connector" at={[-420, 330]} size={[190, 300]} />
    <Speaker name="clerkSay" at={[330, -500]} scale={1 / scale} figure="clerk" />
    <Node name="woman" zIndex={100}>
      <Figure name="standing" at={grannies.feet} rig={grannies.standing} animation="animation" skin="sister1" hidden />
      <Speaker name="womanSay" at={[0, 186]} scale={1 / scale} figure="standing" />
    </Node>
  </Level>
);
export default level;

/**
 * Taken of the level as it starts, with the pile in the middle.
 */
export const cover = photo(level, { at: [0, 330], tall: 690 });

/**
 * Numbered names, one for each place in the pile: 'seated' from 1 gives seated1 to seated9,
 * 'souvenir' from 0 gives souvenir0 to souvenir8.
 */
const each = (name: string, from: number) => pile.map((_, i) => `${name}${i + from}`);
/**
 * Sets up the victory without playing it: all are seated, the eggs are gone and the shocked clerk
 * has replaced the smug one. The souvenirs lie where the scene puts them, souvenir0 over the first
 * stool, while in play they follow the order of the crossings.
 */
export const end = photo(level, {
  at: [10, -630],
  tall: 640,
  show: [...each('seated', 1), ...each('souvenir', 0), 'soldOut', 'confetti'],
  hide: [...each('egg', 1), 'clerk', '#gui2', '#bag', 'bambooTouchNode'],
});
