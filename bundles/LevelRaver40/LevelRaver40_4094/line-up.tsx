/** A candidate with every pose: "body_3_5" is candidate 3 in test 5, "body_3_5_1" and "body_3_5_2" are its two stages. */
import { breathes, Figure, Node, named, pops, spot } from 'Script/Game/Level/scene';
import * as agents from './agents';
import * as tests from './tests';

/** Who fails the tests 1 to 11. */
const failing = [11, 0, 9, 3, 10, 8, 4, 1, 2, 5, 7];

/** Three rows of four, the first in front. */
const placeOf = (i: number) => spot([106, 182, 110][Math.floor(i / 4)] + (i % 4) * 160, 1300 - Math.floor(i / 4) * 152);

/**
 * One picture for all twelve, so what sets a candidate apart has to come from his own head, tie
 * and badge nodes.
 */
const uniform = named('uniform', agents.legs + agents.jacket);
const armsDown = named('atEase', tests.atEase);

/** Where its owner stood, but further back: off the faces of the row in front. */
export function LeftBehind({ i }: { i: number }) {
  // Row is i / 4 rounded down and column is i % 4. Candidate 5 is in row 1, column 1, so he stands
  // at spot(182 + 160, 1300 - 152), which is spot(342, 1148).
  const [x, y] = placeOf(i);
  // One distance for each row, front row first: candidate 5 is in the middle row and gets 10.
  // Adding to y moves the thing up the screen, which reads as further back in the hall.
  const back = [50, 10, 136][Math.floor(i / 4)];
  // `failing` is read backwards here, from candidate to test: candidate 9 is at index 2, so he
  // leaves the third picture, that of test 3. Someone who is not in the list gives -1 and has no
  // picture, so this is for losers only.
  return <Node name={`leftBehind_${i}`} at={[x, y + back]} picture={tests.leftBehind[failing.indexOf(i)]} components={[pops()]} hidden />;
}

/** How each comes back for the ceremony, by test: as it left them. */
const marks = [
  named('failed1', tests.exam.failed),
  named('failed2', tests.muscles.failed),
  named('burntLaptop', tests.hacking.laptop + tests.hacking.failed),
  armsDown,
  named('failed5', tests.picking.failed),
  named('failed6', tests.aiming.failed),
  armsDown,
  named('failed8', tests.charmed.failed),
  named('failed9', tests.tasting.failed),
  named('failed10', tests.dodging.failed),
  named('failed11', tests.scaring.failed),
];

/**
 * The caller's props are spread last, so they set the place and components and can even replace
 * the uniform. The mark is looked up through `failing`, as in LeftBehind, and lies over the head
 * and tie. The names differ from those of Candidate because both stand in the same scene at once.
 */
export const Onlooker = ({ i, ...props }: { i: number } & Partial<Parameters<typeof Node>[0]>) => (
  <Node name={`onlooker_${i}`} picture={uniform} {...props}>
    <Node name="tie" picture={named(`tie${i}`, agents.tieAndBadge(i))} />
    <Figure name={`onlookerHead_${i}`} at={[0, agents.headHeight]} rig={agents.heads[i]} animation="fails" />
    <Node name="mark" picture={marks[failing.indexOf(i)]} />
  </Node>
);

/**
 * All poses are mounted from the start, one over the other, and pose 0 is the one that is not
 * hidden. Changing a pose is therefore a matter of showing and hiding by name, and two poses shown
 * together would give him four arms.
 */
export function Candidate({ i }: { i: number }) {
  // Tests count from 1 and the array from 0: fails(3) looks at failing[2], which is candidate 9.
  const fails = (test: number) => failing[test - 1] === i;
  const body = (pose: number | string) => `body_${i}_${pose}`;
  // The name tells the test and the outcome but not the candidate, so the art under it must be the
  // same for everybody who shares that outcome.
  const result = (test: number, { passed, failed }: { passed: string; failed: string }) =>
    fails(test) ? named(`failed${test}`, failed) : named(`passed${test}`, passed);
  // Test 7 has two pictures for either outcome, which become the stages 7_1 and 7_2. failing[6] is
  // 4, so candidate 4 gets the sagging pair.
  const lifts = fails(7) ? tests.carrying.failed : tests.carrying.passed;

  // The second number given to `breathes` depends on i % 5 and runs from 1.3 to 1.9. Candidates
  // side by side (1 apart) or in front of each other (4 apart) thus never share it, and the rows
  // do not heave as one. Arms come after the uniform and head, so that they lie over both.
  return (
    <Node name={`manAll_${i}`} at={placeOf(i)} scale={0.95}>
      <Node name={`stance_${i}`} components={[breathes(1.02, 1.3 + (i % 5) * 0.15)]}>
        <Node name={`uniform_${i}`} picture={uniform}>
          <Node name={`badge_${i}`} picture={named(`tie${i}`, agents.tieAndBadge(i))} />
        </Node>
        <Figure name={`head_${i}`} at={[0, agents.headHeight]} rig={agents.heads[i]} animation="idle" />
        {i === agents.winner && <Node name="$yj" at={[0, agents.headHeight]} picture={named('yj', agents.darkGlasses)} />}

        <Node name={body(0)} picture={armsDown} />
        <Node name={body(1)} hidden>
          <Node name={body('1_1')} picture={named('examSat', tests.exam.sat)}>
            <Node name="$r2-ks-1" at={[30, 88]} picture={named('r2-ks-1', tests.exam.pencil)} />
          </Node>
          <Node name={body('1_2')} picture={result(1, tests.exam)} hidden />
        </Node>
        <Node name={body(2)} picture={result(2, tests.muscles)} hidden />
        <Node name={body(3)} picture={named('laptop', tests.hacking.laptop)} hidden>
          <Node name="$r2-dn-3" picture={named('r2-dn-3', tests.hacking.keys[0])} />
          <Node name="$r2-dn-4" picture={named('r2-dn-4', tests.hacking.keys[1])} />
          <Node name={body('3_1')} picture={result(3, tests.hacking)} hidden />
        </Node>
        <Node name={body(4)} picture={result(4, tests.measuring)} hidden>
          {fails(4) && <Node name="#160" at={[-78, 96]} picture={tests.measuring.short} />}
          {fails(4) && <Node name="#X" at={[-70, 44]} picture={tests.measuring.cross} />}
        </Node>
        <Node name={body(5)} hidden>
          <Node name={body('5_1')} picture={named('lockHeld', tests.picking.lock)}>
            <Node name="$r2-qs-1" picture={named('r2-qs-1', tests.picking.picks[0])} />
            <Node name="$r2-qs-2" picture={named('r2-qs-2', tests.picking.picks[1])} />
          </Node>
          <Node name={body('5_2')} picture={result(5, tests.picking)} hidden />
        </Node>
        <Node name={body(6)} picture={result(6, tests.aiming)} hidden />
        <Node name={body(7)} hidden>
          {lifts.map((art, k) => (
            <Node name={body(`7_${k + 1}`)} picture={named(`${fails(7) ? 'sagging' : 'lifting'}${k}`, art)} />
          ))}
        </Node>
        <Node name={body(8)} picture={result(8, tests.charmed)} hidden />
        <Node name={body(9)} hidden>
          <Node name={body('9_1')} picture={named('toast', tests.tasting.raised)} />
          <Node name={body('9_2')} picture={result(9, tests.tasting)} hidden />
        </Node>
        <Node name={body(10)} picture={result(10, tests.dodging)} hidden />
        <Node name={body(11)} picture={result(11, tests.scaring)} hidden />

        <Node name={`rejected_${i}`} at={[58, 226]} picture={named('rejected', agents.rejected)} components={[pops()]} hidden />
      </Node>
    </Node>
  );
}
