import { breathes, Choice, Figure, Layout, Level, Node, photo, pops, Replies, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { effect, inside, place, shadow } from 'art';
import * as people from './people';
import { proofs } from './proofs';

const floor = 890;
const wardAndPalace = place('hospital-room') + inside('M375 -200H925V1534H375Z', place('palace'));

const vein = { art: effect('anger', { scale: 0.28 }), name: 'vein' };
const steam = { art: effect('smoke', { scale: 0.3 }), name: 'steam' };
const veins = [
  [-76, 64],
  [-34, 126],
  [36, 122],
  [74, 60],
] as const;

/** Four veins and two puffs, around a face. */
const temper = (name: string, x: number, y: number) => (
  <Node name={name} at={spot(x, y)} hidden>
    {veins.map((at, i) => (
      <Node name={`${name}_vein${i}`} at={at} picture={vein} />
    ))}
    {[-1, 1].map((side, i) => (
      <Node name={`${name}_steam${i}`} at={[side * 84, -10]} picture={steam} />
    ))}
  </Node>
);

const lastAnswers = (
  <Layout name="lastAnswers" size={[640, 234]} edges={{ bottom: 120 }} direction="column" gap={10} components={[pops()]} hidden>
    <Choice name="lastAnswers_0" say="level7005.text1" />
    <Choice name="lastAnswers_1" say="level7005.text2" />
  </Layout>
);

const level = (
  <Level name="LevelRaver70_7005" place={wardAndPalace} clock={false} front={[<Replies />, lastAnswers]}>
    <Node name="doctorFeet" at={spot(108, floor)} picture={shadow(80)}>
      <Figure name="doctor" rig={people.doctor} animation="idle" />
    </Node>
    <Node name="courtierFeet" at={spot(646, floor)} picture={shadow(80)}>
      <Figure name="courtier" rig={people.courtier} animation="idle" />
    </Node>

    <Node name="#b1" at={spot(272, floor + 10)} picture={shadow(80) + people.discharged} components={[pops()]} hidden />
    <Node name="#b2" at={spot(478, floor + 10)} picture={shadow(80) + people.crowned} components={[pops()]} hidden />
    <Node name="patient" at={spot(375, floor + 10)} components={[breathes()]}>
      <Node name="#r1-L" picture={people.left.body} />
      <Node name="#r1-R" picture={people.right.body} />
      <Node name="#r-1-2" picture={people.left.head} />
      <Node name="#r-1-1" picture={people.right.head} />
      <Node name="sayNode" picture={people.mouth} hidden />
    </Node>
    <Zone name="manLeftTouchNode" at={spot(305, 680)} size={[140, 450]} hidden />
    <Zone name="manRightTouchNode" at={spot(445, 680)} size={[140, 450]} hidden />

    <Node name="proofs">
      {proofs.map((pair, i) => (
        <Node name={`proof_${i}`} hidden>
          {pair.map((art, side) => (
            <Node
              name={`proof_${i}_${side}`}
              at={spot(70 + (i % 3) * 122 + side * 366, 1010 + Math.floor(i / 3) * 150)}
              picture={art}
              components={[pops()]}
            />
          ))}
        </Node>
      ))}
    </Node>

    {temper('angryFace2', 108, 540)}
    {temper('angryFace1', 646, 620)}

    <Speaker name="doctorNode" at={spot(108, 370)} figure="doctor" />
    <Speaker name="questioner" at={spot(646, 506)} figure="courtier" widest={440} />
    <Speaker name="answerer" at={spot(375, 450)} mouth="sayNode" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 670), tall: 520 });
export const end = photo(level, {
  at: spot(375, 758),
  tall: 680,
  hide: ['patient'],
  show: ['#b1', '#b2', 'proof_0', 'proof_1', 'proof_2'],
  plays: { doctor: 'glad', courtier: 'glad' },
});
