/*
 * Plays a small rig on a node in the stage's scene and drives the engine's clock by hand, so that
 * time passes only where a test says so. The tests count completions, hide and show the figure,
 * and check which wins on a slot or bone: script, skin or animation. Each test gets a reset engine
 * and a fresh node, on which it puts its own skeleton.
 */
import type { RigData } from 'jsx';
import { beforeEach, describe, expect, it } from 'vitest';
import { RigAsset } from '../assets/assets';
import { engine } from '../clock/clock';
import { log } from '../log/log';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { Skeleton } from './skeleton';

/**
 * A key that changes nothing: the pose adds its place and rotation to the bone's and multiplies
 * the scales.
 */
const key = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const bone = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };

/** An arm with a hand on it, and a mouth that talks. */
const rig: RigData = {
  bones: [
    { ...bone, name: 'arm', y: -10 },
    { ...bone, name: 'hand', parent: 'arm', x: 20 },
  ],
  slots: [
    { name: 'sleeve', bone: 'arm', attachment: 'red' },
    { name: '嘴/mouth', bone: 'hand', attachment: 'shut' },
  ],
  attachments: { red: { x: 0, y: 0 }, blue: { x: 0, y: 0 }, shut: { x: 0, y: 0 }, open: { x: 0, y: 0 } },
  skins: { rich: { sleeve: 'blue' }, plain: {} },
  animations: {
    wave: {
      duration: 1,
      playTimes: 2,
      bones: {
        arm: [
          { ...key, time: 0 },
          { ...key, time: 1, rotation: 90 },
        ],
      },
      slots: {},
    },
    talk: { duration: 0.5, playTimes: 0, bones: {}, slots: { '嘴/mouth': [{ time: 0.2, attachment: 'open' }] } },
  },
};

let node: Node;
/**
 * Works on the node of the moment, so a test that wants another figure must replace the node
 * first.
 */
const player = (properties: Partial<Skeleton> = {}) => {
  const skeleton = node.addComponent(Skeleton, { rig: new RigAsset('rig', rig), ...properties });
  return skeleton;
};
/**
 * Whole frames of a sixtieth of a second: 0.9 seconds are 54 of them.
 */
const run = (seconds: number) => {
  for (let frame = 0; frame < Math.round(seconds * 60); frame++) engine.advance(1 / 60);
};

beforeEach(() => {
  engine.reset();
  log.print = undefined;
  node = new Node('figure');
  stage.scene!.addChild(node);
});

describe('completions', () => {
  it('come once for every loop, several in one long frame', () => {
    const skeleton = player();
    const heard: string[] = [];
    skeleton.setCompleteListener(({ animation, loops }) => heard.push(`${animation} ${loops}`));
    const track = skeleton.setAnimation('wave');
    track.onComplete = ({ loops }) => heard.push(`own ${loops}`);
    run(1);
    expect(heard).toEqual(['own 1', 'wave 1']);
    engine.advance(3.5);
    // 1 + 3.5 seconds pass the ends of loops 2, 3 and 4 within a single frame, and none may be
    // lost or merged.
    expect(heard.filter((line) => line.startsWith('wave'))).toEqual(['wave 1', 'wave 2', 'wave 3', 'wave 4']);
  });

  it('keep the pace of frames: ten seconds are ten loops', () => {
    const skeleton = player({ animation: 'wave' });
    let loops = 0;
    skeleton.setCompleteListener(() => loops++);
    run(10);
    // 600 steps of 1/60 don't add up exactly, yet the tenth loop must neither be missed nor come
    // twice.
    expect(loops).toBe(10);
  });

  it('stop where a listener starts another animation, pauses or hides the figure', () => {
    for (const end of [
      (skeleton: Skeleton) => void skeleton.setAnimation('talk'),
      (skeleton: Skeleton) => void (skeleton.paused = true),
      (skeleton: Skeleton) => void (skeleton.node.active = false),
      (skeleton: Skeleton) => skeleton.node.destroy(),
    ]) {
      // The cases leave their figure paused, hidden or destroyed, so each needs its own.
      node = new Node('figure');
      stage.scene!.addChild(node);
      const skeleton = player({ animation: 'wave' });
      let heard = 0;
      skeleton.setCompleteListener(() => {
        heard++;
        end(skeleton);
      });
      // Five loops would fit into this frame; what the listener does after the first must hold
      // back the other four.
      engine.advance(5);
      expect(heard).toBe(1);
    }
  });

  it('tell how often a figure plays: as told, as stored, or once', () => {
    const skeleton = player();
    const heard: string[] = [];
    skeleton.addListener('LOOP_COMPLETE', () => heard.push('loop'));
    skeleton.addListener('COMPLETE', () => heard.push('end'));
    skeleton.playTimes('wave', 3);
    run(5);
    skeleton.playTimes('wave');
    run(5);
    skeleton.setAnimation('wave', false);
    run(5);
    // The last loop of a run sends the end and no loop: three times give loop, loop, end; the
    // stored two give loop, end; a single run gives just the end.
    expect(heard).toEqual(['loop', 'loop', 'end', 'loop', 'end', 'end']);
    skeleton.removeListeners('COMPLETE');
    skeleton.setAnimation('wave', false);
    run(2);
    expect(heard).toHaveLength(6);
  });

  it('need time: at time scale 0 none comes, at 2 twice as many', () => {
    const skeleton = player({ animation: 'wave', timeScale: 0 });
    let loops = 0;
    skeleton.setCompleteListener(() => loops++);
    run(3);
    expect(loops).toBe(0);
    skeleton.timeScale = 2;
    run(3);
    // Three seconds at double speed are six loops of one second.
    expect(loops).toBe(6);
  });

  it('come for a name that the figure lacks, after a second, with an error', () => {
    const skeleton = player();
    let done = 0;
    skeleton.setCompleteListener(() => done++);
    skeleton.setAnimation('Wave', false);
    run(0.9);
    expect(done).toBe(0);
    run(0.2);
    expect(done).toBe(1);
    expect(log.texts('error')).toEqual([expect.stringContaining('"Wave"')]);
    expect(skeleton.hasAnimation('Wave')).toBe(false);
  });
});

describe('a figure in its scene', () => {
  it('plays its default when first shown, but not over what a script has chosen', () => {
    // Hidden before the skeleton is added, so the default has not started when the script chooses.
    node.active = false;
    const skeleton = player({ animation: 'wave', loop: true });
    skeleton.setAnimation('talk', false);
    node.active = true;
    expect(skeleton.animation).toBe('talk');
    expect(skeleton.loop).toBe(false);
  });

  it('stands still while hidden and begins a finished run anew', () => {
    const skeleton = player();
    let done = 0;
    skeleton.setCompleteListener(() => done++);
    skeleton.setAnimation('wave', false);
    run(0.5);
    node.active = false;
    run(2);
    expect(done).toBe(0);
    node.active = true;
    // 0.5 seconds before hiding and 0.6 after make 1.1, just past the end; the two hidden seconds
    // don't count.
    run(0.6);
    expect(done).toBe(1);
    node.active = false;
    node.active = true;
    // The run had finished, so showing the figure again starts it from 0 and brings a second
    // completion.
    run(1.1);
    expect(done).toBe(2);
  });
});

describe('what scripts set on a figure', () => {
  it('lies over the animation through loops and animation changes', () => {
    const skeleton = player({ animation: 'talk' });
    const mouth = skeleton.findSlot('嘴/mouth')!;
    run(0.3);
    // The only key comes at 0.2; before it the mouth wears its own "shut".
    expect(mouth.attachment).toBe('open');
    mouth.attachment = null;
    mouth.alpha = 0;
    skeleton.findBone('arm')!.active = false;
    // Long enough for "talk", which lasts 0.5, to pass its key at 0.2 again in later loops.
    run(1.3);
    skeleton.setAnimation('wave');
    run(0.1);
    expect([mouth.attachment, mouth.alpha]).toEqual([null, 0]);
    // Only the arm was switched off; the hand hangs on it and goes with it.
    expect([...skeleton.figure!.pose().shown]).toEqual([0, 0]);
  });

  it('gives a mouth that was put back its movement again', () => {
    const skeleton = player({ animation: 'talk' });
    const mouth = skeleton.findSlot('嘴/mouth')!;
    const worn = mouth.attachment;
    mouth.attachment = null;
    // At time 0 this is "shut", the name remembered when the slot was cleared. Putting back that
    // same name drops the script's choice instead of fixing "shut", so the key at 0.2 shows again.
    mouth.attachment = worn;
    run(0.3);
    expect(mouth.attachment).toBe('open');
  });

  it('ends where a skin dresses the slot, and skins leave the others alone', () => {
    const skeleton = player({ skin: 'rich' });
    const sleeve = skeleton.findSlot('sleeve')!;
    const mouth = skeleton.findSlot('嘴/mouth')!;
    expect(sleeve.attachment).toBe('blue');
    sleeve.attachment = null;
    mouth.attachment = null;
    skeleton.setSkin('rich');
    // "rich" names only the sleeve, so it drops the script's choice there and leaves the mouth
    // cleared.
    expect([sleeve.attachment, mouth.attachment]).toEqual(['blue', null]);
    skeleton.setSkin('plain');
    // "plain" names no slot, so the sleeve falls back to the attachment in the rig's data.
    expect(sleeve.attachment).toBe('red');
  });

  it('has no slots and bones that the figure lacks', () => {
    const skeleton = player();
    expect([skeleton.findSlot('nose'), skeleton.findBone('nose')]).toEqual([null, null]);
  });
});

it('a pose swings between keys and carries what hangs on a bone along', () => {
  const skeleton = player();
  skeleton.setAnimation('wave', false);
  run(0.5);
  const { places } = skeleton.figure!.pose();
  // Six numbers a bone with the position last: the hand is bone 1, so its x and y are at 6 + 4 and
  // 6 + 5. Half way the swing gives a share of 0.5, which turns the arm by 45 of its 90 degrees.
  const [x, y] = [places[10], places[11]];
  // Half way, the arm points down to the right: the hand is 20 from it.
  expect(x).toBeCloseTo(20 * Math.SQRT1_2, 3);
  expect(y).toBeCloseTo(-10 + 20 * Math.SQRT1_2, 3);
});
