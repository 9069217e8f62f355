import { describe, expect, it } from 'vitest';
import { placesOf, wornAt } from '../rig/frame';
import { ages, builds, type Person, rigOf } from '.';
import { sketch } from './person';

const bodies = Object.keys(ages).flatMap((age, i) =>
  Object.keys(builds).map((build, j) => ({ age, build, stature: (i + j) % 2 ? 'squat' : 'tall' }) as Person),
);

describe('on every body', () => {
  it.each(['wave', 'cheer', 'carry', 'lift'] as const)('the raised hand of "%s" is clear of the head', (pose) => {
    for (const body of bodies) {
      const { figure, rig } = sketch({ ...body, pose });
      const { face, heldRight } = placesOf(rig);
      const far = Math.hypot(heldRight[4] - face[4], heldRight[5] - face[5]);
      expect(far / figure.m.head, JSON.stringify(body)).toBeGreaterThan(120);
    }
  });

  it.each<Person>([{ pose: 'sit' }, { pose: 'chair' }, { pose: 'chair', view: 'side' }])(
    'a sitter has both feet on the ground: %o',
    (how) => {
      for (const body of bodies) {
        const { figure, rig } = sketch({ ...body, ...how });
        const { footLeft, footRight } = placesOf(rig);
        for (const foot of [footLeft, footRight]) expect(Math.abs(foot[5] + figure.m.foot), JSON.stringify(body)).toBeLessThan(2);
      }
    },
  );
});

describe('in a movement', () => {
  const rig = rigOf(
    { holds: '<circle r="20"/>' },
    { names: { cheer: 'cheer', wave: { duration: 2, steps: [{ at: 0 }, { at: 1, arms: [{ to: 'high' }, { to: 'high' }] }, { at: 2 }] } } },
  );
  const handAt = (name: string, move: string, time: number) => wornAt(rig, rig.slots.find((slot) => slot.name === name)!, move, time);

  it('a hand that holds something does not open', () => {
    expect(handAt('handLeft', 'cheer', 0.4)).toBe(rig.attachments['hand.open.turned']);
    expect(handAt('handRight', 'cheer', 0.4)).toBe(rig.attachments['hand.grip']);
  });

  it('a hand turns over as it rises, and back', () => {
    const seen = [0, 1, 1.9].map((time) => handAt('handLeft', 'wave', time)?.picture);
    expect(seen).toEqual(['hand.mitten', 'hand.mitten.turned', 'hand.mitten'].map((name) => rig.attachments[name].picture));
  });
});
