/*
 * Gives checkScene a small scene in which every name can be found, then variants that each break
 * one thing, and compares the whole list of faults. As the list must match exactly, a row also
 * fails when one flaw brings up a second line.
 */
import type { NodeData, RigData, SceneData } from 'jsx';
import { expect, test } from 'vitest';
import { checkScene, type SceneRules } from '..';

/**
 * Bones, slots, attachments, skin and animation name each other, and the attachment names the
 * picture "pic" of the scene below. Renaming one entry here breaks the row that expects no faults.
 */
const rig: RigData = {
  bones: [{ name: 'hip', x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 }],
  slots: [{ name: 'body', bone: 'hip', attachment: 'body' }],
  attachments: { body: { picture: 'pic', x: 0, y: 0 } },
  skins: { red: { body: 'body' } },
  animations: { walk: { duration: 1, playTimes: 0, bones: { hip: [] }, slots: { body: [{ time: 0 }] } } },
};
/**
 * What is in `top` replaces whole properties: a row that gives its own `children` loses "cat", so
 * it can't refer to that node as well.
 */
const scene = (top: Partial<NodeData>, figure: Partial<RigData> = {}): SceneData => ({
  name: 'a',
  nodes: [{ name: 'Canvas', children: [{ name: 'cat' }], ...top }],
  pictures: { pic: { region: [0, 0, 1, 1], width: 1, height: 1, anchorX: 0, anchorY: 0 } },
  rigs: { man: { ...rig, ...figure } },
  clips: { hi: { seconds: 1 } },
});
const component = (properties: object) => ({ components: [{ type: 'X', ...properties }] });
/**
 * The first two patterns are held against names of nodes, the last against types of components,
 * hence "WinPopup" as a type in its row.
 */
const rules: SceneRules = { blocking: /^mask$/, zones: /Zone$/, shownAtTop: /Popup$/ };

// In the first row "Canvas/cat" is found by its full path and "cat" by the end of it.
test.each<[string, SceneData, string[]]>([
  [
    'nothing',
    scene(
      component({
        a: { $node: 'Canvas/cat' },
        b: [{ $node: 'cat' }, { $clip: 'hi' }, { $frame: 'pic' }],
        rig: { $rig: 'man' },
        animation: 'walk',
        skin: 'red',
      }),
    ),
    [],
  ],
  ['a node', scene(component({ list: [{ at: { $node: 'dog' } }] })), ['Canvas: X names the node "dog", which is missing']],
  [
    'a component',
    scene(component({ a: { $node: 'cat', component: 'Label' } })),
    ['Canvas: X names a Label on "cat", which has no components'],
  ],
  ['a picture', scene(component({ a: { $frame: 'x' } })), ['Canvas: X names the picture "x", which is missing']],
  ['a sound', scene(component({ a: { $clip: 'x' } })), ['Canvas: X names the sound "x", which is missing']],
  ['a figure', scene(component({ rig: { $rig: 'x' } })), ['Canvas: X names the figure "x", which is missing']],
  ['an animation', scene(component({ rig: { $rig: 'man' }, animation: 'fly' })), ['Canvas: X plays "fly", which its figure lacks']],
  ['a skin', scene(component({ rig: { $rig: 'man' }, skin: 'blue' })), ['Canvas: X wears "blue", which its figure lacks']],
  ['a bone', scene({}, { slots: [{ name: 'body', bone: 'x' }] }), ['figure "man": slot "body" names the bone "x", which is missing']],
  ['a blocker', scene({ children: [{ name: 'mask' }] }), ['Canvas/mask: lets touches through, it has no InputBlocker']],
  ['a size', scene({ children: [{ name: 'dropZone', width: 5 }] }), ['Canvas/dropZone: has no size']],
  ['a shown top', scene({ active: false, components: [{ type: 'WinPopup' }] }), ['Canvas: is hidden, so it never loads']],
])('a scene that lacks %s', (_name, data, faults) => expect(checkScene(data, rules)).toEqual(faults));
