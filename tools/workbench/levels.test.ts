import { describe, expect, test } from 'vitest';
import { levels } from './game';
import { play, solutionOf } from './solve';

describe.each(levels)('level %i', (id) => {
  test('is won by its solution', async () => {
    const { outcome, faults } = await play(id, 'default');
    expect({ outcome, faults }).toEqual({ outcome: 'won', faults: [] });
  });

  test('is lost as it tells, if it can be', async () => {
    if (!(await solutionOf(id))?.lose) return;
    const { outcome, faults } = await play(id, 'lose');
    expect({ outcome, faults }).toEqual({ outcome: 'lost', faults: [] });
  });
});
