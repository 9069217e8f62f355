/*
 * Lays out the room, the two people, the props and everything that appears later, under the names
 * by which the level class shows, hides and moves them. Most effects and the end's cloud, servant
 * and altar are placed from the start but kept out of sight until they are called for. The cards
 * of a round are pictures only, and the three choices in the same row take the taps and drags. Two
 * photos are made from the same level, one as it begins and one as it ends.
 */
import {
  appears,
  breathes,
  Choice,
  Figure,
  Item,
  Level,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  Sprite,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, ink, piece, place, shadow, thing } from 'art';
import { girl } from './auntie';
import { altar, cloud, poster, rays, servant } from './heaven';
import * as things from './things';

/**
 * Shared by her, her shadow and the foam, which are all drawn from the feet up.
 */
const feet = spot(375, 990);
const head = spot(375, 500);
/**
 * Choices and cards share this row and `cardX`, so each picture lies on the choice that picks it.
 */
const row = spot(375, 1150);
/**
 * Gives -232, 0 and 232. A choice is 216 wide, which leaves a gap of 16.
 */
const cardX = (i: number) => (i - 1) * 232;
const flame = effect('flame', { scale: 0.7 });

/**
 * `without` must list each slot that she doesn't start with: other hair, both roses, the sores and
 * the two stronger faces. Her perm, the fuzz and the calm face remain. Cards are numbered through
 * all rounds: the third of the fifth is 3 * 4 + 2 + 1, so prop15 with the text answer15. The paper
 * strips are 1 wide and anchored at their left edge, so that `wax` unrolls them to the right. The
 * neighbour's heads are nodes beside each other, and the level swaps one for another over the same
 * suit.
 */
const level = (
  <Level name="LevelRaver40_4078" place={place('living-room', { wall: '#FFD3DE', accent: '#8C6BE0' })}>
    <Node name="rays" at={spot(375, 620)} picture={{ art: rays, density: 0.25 }} components={[rocks(8, 3)]} hidden />
    <Node name="sofa" at={spot(660, 940)} picture={piece('armchair', { colour: '#6FD9C0', scale: 0.8 })} />
    <Node name="poster" at={spot(654, 462)} picture={{ art: poster, density: 1.2 }} />
    <Node name="neighbour" at={spot(112, 1010)} picture={shadow(80)}>
      <Node name="suit" picture={things.neighbour.body} components={[breathes(1.01)]} />
      <Figure name="man" rig={things.neighbour.head} animation="idle" />
      <Node name="#nr22" picture={things.neighbour.smitten} hidden />
      <Node name="#nr33" picture={things.neighbour.appalled} hidden />
    </Node>
    <Node name="herShadow" at={feet} picture={shadow(120)} />
    <Figure
      name="girlSpine"
      at={feet}
      rig={girl}
      animation="animation0"
      without={['ns_23', 'ns_20', 'ns_47', 'ns_58', 'ns_73', 'ns_66', 'ns_75', 'glad', 'dismayed']}
    />
    <Node name="cloud" at={spot(375, 990)} picture={{ art: cloud, density: 1 }} {...appears} />
    <Node name="servant" at={spot(126, 1080)} {...appears}>
      <Node name="whisk" picture={{ art: servant, density: 1 }} components={[breathes()]} />
    </Node>
    <Node name="altar" at={spot(420, 1170)} picture={{ art: altar, density: 1 }} {...appears} />
    <Figure name="paopaoSpine" at={feet} rig={things.foam} animation="animation" hidden />
    <Figure name="smokeYellow" at={head} rig={things.smoke('#F5E62E')} hidden />
    <Figure name="smokeWhite" at={head} rig={things.smoke('#FFFFFF')} hidden />
    <Node name="hoop" at={spot(375, 790)} picture={things.hoop} components={[rocks(10, 0.2)]} hidden />
    <Node name="#gunzi" picture={thing('rollingPin', { size: 240, turn: 45 })} hidden />
    <Node name="knife" picture={thing('razor', { size: 170 })} hidden />
    <Node name="#huas" at={spot(520, 350)} picture={things.shower} hidden>
      <Node name="#shui" picture={things.water} />
    </Node>
    {[spot(260, 800), spot(375, 960), spot(490, 800)].map((at, i) => (
      <Node name={`#huo${i + 1}`} at={at} picture={flame} hidden />
    ))}
    <Node name="paperNode" at={spot(258, 760)} hidden>
      {[0, 1, 2, 3].map((i) => (
        <Sprite name={`paper${i + 1}`} at={[0, -i * 56]} size={[1, 32]} anchor={[0, 0.5]} picture={things.strip} opacity={0} />
      ))}
    </Node>
    <Node name="hearts" at={spot(176, 430)} picture={effect('hearts', { scale: 1.2 })} components={[pops(), rocks(8, 0.5)]} hidden />
    <Node name="rose" at={spot(646, 826)}>
      <Item name="#hua" picture={thing('rose', { size: 130, turn: 48 })} locked>
        <Node name="gleam" at={[0, 70]} picture={effect('sparkles', { scale: 0.6 })} components={[rocks(10, 0.4)]} hidden />
      </Item>
    </Node>

    <Node name="answers" at={row} components={[pops()]} hidden>
      {[0, 1, 2].map((i) => (
        <Choice name={`answers_${i}`} at={[cardX(i), 0]} size={[216, 244]} />
      ))}
    </Node>
    {things.props.map((three, question) => (
      <Node name={`propNode${question + 1}`} at={row} components={[pops()]} hidden>
        {three.map((art, i) => (
          <Node name={`prop${3 * question + i + 1}`} at={[cardX(i), 34]} picture={art}>
            <Words
              name="caption"
              say={`level4078.answer${3 * question + i + 1}`}
              at={[0, -100]}
              size={[184, 56]}
              fontSize={32}
              colour={ink}
              outline={undefined}
            />
          </Node>
        ))}
      </Node>
    ))}

    <Zone name="suitor" at={spot(104, 730)} size={[200, 540]} />
    <Speaker name="answerer" at={spot(375, 396)} size={[320, 600]} anchor={[0.5, 1]} figure="girlSpine" />
    <Speaker name="renSay" at={spot(104, 930)} figure="man" hangs widest={520} />
    <Node name="questioner" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 690), tall: 620 });
/**
 * Sets up by hand what the right picks and `ascend` lead to, since no play has taken place: the
 * slim figure in the long dress, white-smoke hair, bare limbs, and the rose in her hand. Her 70
 * and the cloud's are the same as in `ascend`, and have to follow if that changes. The servant and
 * the altar are moved for the picture only.
 */
export const end = photo(level, {
  at: spot(375, 648),
  tall: 688,
  plays: { girlSpine: 'animation9' },
  show: ['girlSpine.ns_47', 'girlSpine.ns_58', 'girlSpine.glad', 'hearts', 'rays', 'cloud', 'servant', 'altar'],
  hide: ['girlSpine.calm', 'girlSpine.ns_34', 'girlSpine.ns_38', 'neighbour', 'herShadow', '#hua'],
  moved: { girlSpine: [0, 70], cloud: [0, 70], servant: [-120, 100], altar: [236, 245] },
});
