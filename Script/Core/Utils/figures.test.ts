/*
 * Runs the Spine, DragonBones and sprite helpers on a bare stage with real nodes and components,
 * and reads the outcome back from skeletons, sprites and the log. Before each test `openBareStage`
 * resets the engine and empties the log, so counted warnings and errors belong to one test. The
 * figures share one small rig, and `player.wait` lets animations and loading go on. The last test
 * opens a second stage, because bundles have to be handed over at opening.
 */
import { openBareStage, picture } from 'Script/Core/bare-stage';
import { log, Node, RigAsset, Skeleton, Sprite, SpriteFrame, stage, Texture } from 'engine';
import type { Player } from 'engine/driver/player';
import type { RigData } from 'jsx';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { DragonBonesUtils } from './DragonBonesUtils';
import { SpineUtils } from './SpineUtils';
import { SpriteUtils } from './SpriteUtils';

const bone = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
/**
 * The bone "head" carries two slots and "arm" one, so an action on a bone can be told from one on
 * a slot. Lists in the tests follow the slot order: hat, face, sleeve. The skin "king" changes the
 * hat alone.
 */
const rig: RigData = {
  bones: [
    { ...bone, name: 'head' },
    { ...bone, name: 'arm', rotation: 30 },
  ],
  slots: [
    { name: 'hat', bone: 'head', attachment: 'cap' },
    { name: 'face', bone: 'head', attachment: 'smile' },
    { name: 'sleeve', bone: 'arm', attachment: 'red' },
  ],
  attachments: { cap: { x: 0, y: 0 }, crown: { x: 0, y: 0 }, smile: { x: 0, y: 0 }, red: { x: 0, y: 0 } },
  skins: { king: { hat: 'crown' } },
  animations: {
    nod: { duration: 1.23456, playTimes: 1, bones: {}, slots: {} },
    wave: { duration: 0.5, playTimes: 0, bones: {}, slots: {} },
  },
};

let player: Player;
const figure = () => {
  const node = new Node('figure');
  stage.canvas!.node.addChild(node);
  return node.addComponent(Skeleton, { rig: new RigAsset('rig', rig) });
};
/**
 * What each slot shows, in slot order; null stands for a hidden part.
 */
const worn = (skeleton: Skeleton) => skeleton.slotData.map(({ name }) => skeleton.findSlot(name)!.attachment);

beforeEach(async () => {
  player = await openBareStage();
  // `SpineUtils` remembers hidden parts across calls, and opening a stage does not touch that
  // memory. Without this call a test could start with what an earlier one left.
  SpineUtils.initAttatchment();
});

describe('parts of a figure', () => {
  it('come back as they were, however often they were hidden', () => {
    const skeleton = figure();
    // The second hiding finds the slot already empty. It must not overwrite the remembered "cap"
    // with null, or showing the hat would bring nothing back.
    for (const show of [false, false]) SpineUtils.setSlotAttachment(skeleton, 'hat', show);
    expect(worn(skeleton)).toEqual([null, 'smile', 'red']);
    // "sleeve" was not hidden and "nothing" is no slot of the rig: showing either must neither
    // change a part nor throw.
    for (const slot of ['hat', 'sleeve', 'nothing']) SpineUtils.setSlotAttachment(skeleton, slot, true);
    expect(worn(skeleton)).toEqual(['cap', 'smile', 'red']);
  });

  it('are nobody else’s', () => {
    const [king, man] = [figure(), figure()];
    SpineUtils.setSkin(king.node, 'king');
    // Both hats are hidden before either is shown again. A memory kept by slot name alone would
    // hold one hat for two figures, and "crown" and "cap" could not both return.
    for (const skeleton of [king, man]) SpineUtils.setSlotAttachment(skeleton, 'hat', false);
    for (const skeleton of [king, man]) SpineUtils.setSlotAttachment(skeleton, 'hat', true);
    expect([worn(king)[0], worn(man)[0]]).toEqual(['crown', 'cap']);
  });

  it('are forgotten when a level starts', () => {
    const skeleton = figure();
    SpineUtils.setSlotAttachment(skeleton, 'hat', false);
    // The memory is dropped while the hat is still hidden, so the next call has nothing to put
    // back and the slot stays null.
    SpineUtils.initAttatchment();
    SpineUtils.setSlotAttachment(skeleton, 'hat', true);
    expect(worn(skeleton)[0]).toBeNull();
  });

  // One function is given the bone, the other a slot on it. Either way hat and face go together,
  // since both hang on "head", and the sleeve on "arm" stays.
  it.each<[string, (skeleton: Skeleton, name: string, show: boolean) => void, string]>([
    ['of a bone', SpineUtils.setBoneAttachment, 'head'],
    ['beside a slot', SpineUtils.setSlotToBoneColor, 'face'],
  ])('are taken off together: all %s', (_what, set, name) => {
    const skeleton = figure();
    set(skeleton, name, false);
    expect(worn(skeleton)).toEqual([null, null, 'red']);
    set(skeleton, name, true);
    expect(worn(skeleton)).toEqual(['cap', 'smile', 'red']);
  });

  it('turn transparent by bone', () => {
    const skeleton = figure();
    const alphas = () => skeleton.slotData.map(({ name }) => skeleton.findSlot(name)!.alpha);
    SpineUtils.setBoneColor(skeleton, 'head', false);
    // No bone has this name; the call must leave the alphas at 0, 0, 1.
    SpineUtils.setBoneColor(skeleton, 'tail', false);
    expect([alphas(), SpineUtils.getBoneColor(skeleton, 'head'), SpineUtils.getBoneColor(skeleton, 'arm')]).toEqual([
      [0, 0, 1],
      false,
      true,
    ]);
    SpineUtils.setBoneColor(skeleton, 'head', true);
    expect(alphas()).toEqual([1, 1, 1]);
  });
});

describe('movements of a figure', () => {
  it('last as long as they do, to the hundredth', () => {
    const { node } = figure();
    // 1.23456 seconds come back as 1.23; a node without a skeleton gives 0.
    expect([SpineUtils.getSpineAnimationTime(node, 'nod'), SpineUtils.getSpineAnimationTime(new Node(), 'nod')]).toEqual([1.23, 0]);
  });

  it('report each loop of the one that was asked for', async () => {
    const { node } = figure();
    const [nodded, waved] = [vi.fn(), vi.fn()];
    SpineUtils.playCallBack(node, 'nod', false, nodded);
    SpineUtils.playCallBack(node, 'wave', true, waved);
    // "wave" lasts 0.5 seconds, so loops end at 0.5, 1.0 and 1.5: three calls.
    await player.wait(1.6);
    // "nod" now runs to its end at about 1.23 seconds, yet `nodded` stays at 0: its callback went
    // when "wave" took over, and does not return with the movement.
    SpineUtils.play(node, 'nod');
    await player.wait(1.6);
    expect([nodded.mock.calls.length, waved.mock.calls.length]).toEqual([0, 3]);
  });

  it('played once they report their end; one that is missing at once', async () => {
    const { node } = figure();
    const [first, second, missing] = [vi.fn(), vi.fn(), vi.fn()];
    DragonBonesUtils.playOnce(node, 'wave', first);
    // Starting "nod" cuts "wave" off before its end, so `first` is not called, then or later.
    DragonBonesUtils.playOnceX(node, 'nod', second);
    await player.wait(1);
    expect(second).not.toHaveBeenCalled();
    await player.wait(0.5);
    // The check follows without a wait, so the callback for an unknown movement has to come within
    // the call itself.
    DragonBonesUtils.playOnce(node, 'fly', missing);
    expect([first, second, missing].map((hear) => hear.mock.calls.length)).toEqual([0, 1, 1]);
    expect(missing).toHaveBeenCalledWith();
  });

  it('a bone knows its turn; what is missing is only warned about', () => {
    const { node } = figure();
    expect([DragonBonesUtils.getBoneRotation(node, 'arm'), DragonBonesUtils.getBoneRotation(node, 'tail')]).toEqual([30, 0]);
    expect(DragonBonesUtils.getSlot(new Node('stone'), 'hat')).toBeNull();
    DragonBonesUtils.play(new Node('stone'), 'nod');
    // Counts lines, not calls: three calls above miss something, and four warnings result.
    expect(log.texts('warn')).toHaveLength(4);
  });
});

describe('pictures', () => {
  const frame = () => new SpriteFrame('hat', new Texture('hat', picture));
  const photo = () => new Node('photo').addComponent(Sprite);

  it('pass from node to node, and turn grey', () => {
    const [from, to] = [photo(), photo()];
    SpriteUtils.setSpriteFrame(from.node, frame());
    SpriteUtils.setSpriteFrameBySpriteNode(to.node, from.node);
    SpriteUtils.setSpriteGray(to.node, true);
    SpriteUtils.setSpriteFrameScaleInfo(to.node, 1, 2, 3, 4);
    // The insets read back as 1, 3, 2, 4: the second and third arguments change places. Grey
    // belongs to the sprite, so `from` keeps its colour.
    expect([to.frame, to.gray, from.gray, to.frame?.insets]).toEqual([from.frame, true, false, [1, 3, 2, 4]]);
  });

  // Each row holds the text expected in the log, which also names the test, and a call that lacks
  // something it needs.
  it.each<[string, () => void]>([
    ['[SpriteUtils] node == null', () => SpriteUtils.setSpriteFrame(null, frame())],
    ['[SpriteUtils] spriteFrame == null', () => SpriteUtils.setSpriteFrame(photo().node, null)],
    ['[SpriteUtils] com == null', () => SpriteUtils.setSpriteGray(new Node(), true)],
    ['SpriteUtils setSpriteFrameBySpriteNode node2 == null', () => SpriteUtils.setSpriteFrameBySpriteNode(photo().node, null)],
    ['SpriteUtils 捕获错误:', () => SpriteUtils.setSpriteFrameBySpriteNode(photo().node, new Node())],
    [
      'SpriteUtils spriteFrame == null,需要先设置精灵帧才能设置九宫格信息',
      () => SpriteUtils.setSpriteFrameScaleInfo(photo().node, 1, 1, 1, 1),
    ],
  ])('%s', (text, act) => {
    act();
    // Exactly one error line may appear, and a helper that threw would have failed the test
    // already.
    expect(log.texts('error')).toEqual([expect.stringContaining(text)]);
  });

  it('come from a bundle; one that is missing changes nothing', async () => {
    player = await openBareStage({ Hats: { pictures: { 'Hats/hat': picture } }, resources: { pictures: { mug: picture } } });
    const done = vi.fn();
    const [hat, mug] = [photo(), photo()];
    SpriteUtils.setBundleSprite(hat.node, 'Hats', 'Hats/hat', done);
    SpriteUtils.setResourceSprite(mug.node, 'mug');
    // The hat has to arrive before the missing scarf is asked for; only then can the test show
    // that a failure leaves the old frame in place.
    await player.wait(0.1);
    SpriteUtils.setBundleSprite(hat.node, 'Hats', 'Hats/scarf', done);
    const [loaded, failed] = [vi.fn(), vi.fn()];
    SpriteUtils.loadInnerBundleSpriteFrame('Hats', 'Hats/hat', loaded);
    SpriteUtils.loadInnerBundleSpriteFrame('Hats', 'Hats/scarf', failed);
    await player.wait(0.1);
    // `done` was called once, for the hat; the failed request did not call it.
    expect([hat.frame?.name, mug.frame?.name, done.mock.calls]).toEqual(['hat', 'mug', [[hat.node, hat.frame]]]);
    const again = photo();
    SpriteUtils.setResourceSprite(again.node, 'mug');
    // No wait is needed: the mug was loaded before, so its frame is set within the call.
    expect(again.frame?.name).toBe('mug');
    // The callback takes the error first: null on success, on failure an error that names the
    // path.
    expect([loaded.mock.calls[0][0], failed.mock.calls[0][0]?.message]).toEqual([null, '加载远程 资源失败:Hats/scarf']);
  });
});
