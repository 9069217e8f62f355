import {
  breathes,
  Choice,
  Figure,
  Layout,
  Level,
  Node,
  photo,
  pops,
  Replies,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, inside, place } from 'art';
import { blanket, headboard, soles } from './bed';
import * as people from './people';
import { proofs } from './proofs';

/** Of the man in the bed, under the blanket. */
const feet = 1100;
const wardAndPalace = place('hospital-room') + inside('M375 -200H925V1534H375Z', place('palace'));

const vein = { art: effect('anger', { scale: 0.28 }), name: 'vein' };
const steam = { art: effect('smoke', { scale: 0.3 }), name: 'steam' };
const veins = [
  [-76, 64],
  [-34, 126],
  [36, 122],
  [74, 60],
] as const;

/** An answer can be taken to them. */
const standing = { size: [216, 590], anchor: [0.5, 0] } as const;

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

/** The same place on either side of the bed's middle. */
const Proofs = ({ of }: { of: number }) => {
  const { x, y, arts } = proofs[of];
  return (
    <Node name={`proof_${of}`} hidden>
      {arts.map((art, side) => (
        <Node name={`proof_${of}_${side}`} at={spot(375 + (side ? x : -x), y)} picture={art} components={[pops()]} />
      ))}
    </Node>
  );
};

const level = (
  <Level name="LevelRaver70_7005" place={wardAndPalace} clock={false} front={[<Replies />, lastAnswers]}>
    <Node name="doctorFeet" at={spot(108, 960)} {...standing}>
      <Figure name="doctor" rig={people.doctor} animation="idle" without={['courtHat']} />
    </Node>
    <Node name="courtierFeet" at={spot(642, 960)} {...standing}>
      <Figure name="courtier" rig={people.courtier} animation="idle" without={['fever']} />
    </Node>

    <Node name="headboard" at={spot(0, 0)} picture={scenery(headboard, 1)} />
    <Node name="#b1" at={spot(282, 850)} picture={people.discharged} components={[pops()]} hidden />
    <Node name="#b2" at={spot(490, 850)} picture={people.crowned} components={[pops()]} hidden />
    <Node name="patient" at={spot(375, feet)} components={[breathes()]}>
      <Node name="#r1-L" picture={people.left.body} />
      <Node name="#r1-R" picture={people.right.body} />
      <Node name="#r-1-2" picture={people.left.head} />
      <Node name="#r-1-1" picture={people.right.head} />
      <Node name="sayNode" picture={people.mouth} hidden />
    </Node>
    <Proofs of={0} />
    <Node name="nextPatient" at={spot(375, feet)} picture={people.nextPatient} components={[pops()]} hidden />
    <Proofs of={1} />
    <Node name="blanket" at={spot(0, 0)} picture={scenery(blanket, 1)} />
    <Node name="onTheBlanket">
      {soles.map((sole, side) => (
        <Node name={`sole_${side}`} at={spot(320 + side * 110, 1206)} picture={sole} components={[rocks(5, 0.9 + side * 0.3)]} />
      ))}
      {[2, 3, 4].map((of) => (
        <Proofs of={of} />
      ))}
    </Node>
    <Zone name="manLeftTouchNode" at={spot(290, 675)} size={[170, 490]} hidden />
    <Zone name="manRightTouchNode" at={spot(460, 675)} size={[170, 490]} hidden />

    {temper('angryFace2', 108, 560)}
    {temper('angryFace1', 642, 590)}

    <Speaker name="doctorNode" at={spot(108, 372)} figure="doctor" />
    <Speaker name="questioner" at={spot(642, 476)} figure="courtier" widest={560} />
    <Speaker name="answerer" at={spot(375, 470)} mouth="sayNode" />
    <Speaker name="leaver" at={spot(375, 288)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 670), tall: 520 });
export const end = photo(level, {
  at: spot(375, 555),
  tall: 688,
  hide: ['patient', 'courtierFeet'],
  show: ['#b1', '#b2', 'nextPatient', 'doctor.courtHat', ...[1, 2, 3, 4].map((of) => `proof_${of}`)],
  plays: { doctor: 'glad' },
  moved: { '#b2': [100, 0] },
});
