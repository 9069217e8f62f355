/*
 * Looks through the plain data of a scene and gathers a line of text for each name that leads
 * nowhere and each node that breaks a rule of the game. The tree is first flattened into a list of
 * nodes with their paths; each component is then searched for references, which are looked up in
 * that list and in the scene's pictures, figures and sounds. The figures follow, each checked
 * within itself and against the pictures. A fault never ends the search, so one run reports them
 * all, nodes before figures.
 */
import type { ComponentData, NodeData, RigData, SceneData } from 'jsx';

/** Names that a game gives its nodes, and what it expects of them. */
export interface SceneRules {
  /** Covers that shield what lies below: they need an input blocker. */
  blocking?: RegExp;
  /** Places to touch or drop on: they need a size. */
  zones?: RegExp;
  /** Classes of components whose top node the game expects to be shown. */
  shownAtTop?: RegExp;
}

/** What is wrong with a scene or prefab, before anyone plays it: one line for each fault, none when all is well. */
export function checkScene(scene: SceneData, rules: SceneRules = {}): string[] {
  const faults: string[] = [];
  // Made once for the whole scene, since a component may name a node anywhere in it, also one
  // further down.
  const nodes = listNodes(scene.nodes);

  for (const { data, path } of nodes) {
    const { name = '', components = [] } = data;
    for (const component of components) {
      for (const fault of faultsOf(component, scene, nodes)) faults.push(`${path}: ${component.type} ${fault}`);
    }
    const has = (type: string) => components.some((component) => component.type === type);
    // The patterns are used again for node after node, so they must come without the flags g and
    // y: `test` would then go on from where its last match ended and miss names.
    if (rules.blocking?.test(name) && !has('InputBlocker')) faults.push(`${path}: lets touches through, it has no InputBlocker`);
    // Both sides are needed: a width of 5 without a height counts as no size, and so does a zero.
    if (rules.zones?.test(name) && !(data.width && data.height)) faults.push(`${path}: has no size`);
    // Only nodes of the top level count, found by identity, as the list holds the same objects as
    // the scene. A node that doesn't mention `active` counts as shown.
    if (data.active === false && scene.nodes.includes(data) && components.some(({ type }) => rules.shownAtTop?.test(type)))
      faults.push(`${path}: is hidden, so it never loads`);
  }
  for (const [name, rig] of Object.entries(scene.rigs))
    for (const fault of faultsOfRig(rig, scene)) faults.push(`figure "${name}": ${fault}`);
  return faults;
}

interface Listed {
  data: NodeData;
  path: string;
}

/**
 * Parents come before their children, in the order of the scene. Siblings of one name share a
 * path, and a search then finds the first.
 */
const listNodes = (nodes: readonly NodeData[], above = ''): Listed[] =>
  nodes.flatMap((data) => {
    const path = above + (data.name ?? '');
    return [{ data, path }, ...listNodes(data.children ?? [], `${path}/`)];
  });

function faultsOf(component: ComponentData, scene: SceneData, nodes: readonly Listed[]): string[] {
  const faults: string[] = [];
  // Goes down through lists and plain objects until it meets a reference, so `list: [{ at: {
  // $node: 'dog' } }]` is found three levels deep. It keeps no record of where it has been: the
  // data must not contain itself.
  const check = (value: unknown) => {
    if (typeof value !== 'object' || value === null) return;
    const reference = value as Record<string, string>;
    if ('$node' in value) {
      const { $node: path, component: type } = reference;
      // The slash makes the end of a path match by whole names: "cat" finds "Canvas/cat" but not
      // "Canvas/bobcat".
      const found = nodes.find((node) => node.path === path || node.path.endsWith(`/${path}`));
      if (!found) faults.push(`names the node "${path}", which is missing`);
      else if (type && !found.data.components?.length) faults.push(`names a ${type} on "${path}", which has no components`);
    } else if ('$frame' in value) {
      if (!(reference.$frame in scene.pictures)) faults.push(`names the picture "${reference.$frame}", which is missing`);
    } else if ('$rig' in value) {
      if (!(reference.$rig in scene.rigs)) faults.push(`names the figure "${reference.$rig}", which is missing`);
    } else if ('$clip' in value) {
      // A star is let through without a look at the clips.
      if (reference.$clip !== '*' && !(reference.$clip in scene.clips))
        faults.push(`names the sound "${reference.$clip}", which is missing`);
    } else Object.values(value).forEach(check);
  };
  const { type: _type, ...properties } = component;
  Object.values(properties).forEach(check);

  // Animation and skin are looked up in the figure under the property `rig`. If that is missing
  // from the scene, `check` has said so already, and the two are skipped: one wrong name gives one
  // line.
  const rig = scene.rigs[(properties.rig as { $rig?: string } | undefined)?.$rig ?? ''];
  if (rig) {
    const { animation, skin } = properties;
    if (animation && !(`${animation}` in rig.animations)) faults.push(`plays "${animation}", which its figure lacks`);
    // For a figure without skins, every skin that is named is a fault.
    if (skin && !(`${skin}` in (rig.skins ?? {}))) faults.push(`wears "${skin}", which its figure lacks`);
  }
  return faults;
}

function faultsOfRig({ bones, slots, attachments, skins = {}, animations }: RigData, { pictures }: SceneData): string[] {
  const faults: string[] = [];
  const known = {
    bone: new Set(bones.map(({ name }) => name)),
    slot: new Set(slots.map(({ name }) => name)),
    attachment: new Set(Object.keys(attachments)),
    picture: new Set(Object.keys(pictures)),
  };
  // No name is no fault: a bone may have no parent, and a key of an animation no attachment.
  const need = (kind: keyof typeof known, name: string | null | undefined, who: string) => {
    if (name && !known[kind].has(name)) faults.push(`${who} names the ${kind} "${name}", which is missing`);
  };
  // The sets are complete by now, so a parent may also stand after its child.
  for (const { name, parent } of bones) need('bone', parent, `bone "${name}"`);
  for (const { name, bone, attachment } of slots) {
    need('bone', bone, `slot "${name}"`);
    need('attachment', attachment, `slot "${name}"`);
  }
  for (const [name, { picture, tube }] of Object.entries(attachments)) {
    need('picture', picture, `attachment "${name}"`);
    if (typeof tube === 'object') for (const bone of tube.bones) need('bone', bone, `attachment "${name}"`);
  }
  for (const [name, worn] of Object.entries(skins)) {
    // A skin maps slots to attachments, so both the key and the value have to exist.
    for (const [slot, attachment] of Object.entries(worn)) {
      need('slot', slot, `skin "${name}"`);
      need('attachment', attachment, `skin "${name}"`);
    }
  }
  for (const [name, animation] of Object.entries(animations)) {
    for (const bone of Object.keys(animation.bones)) need('bone', bone, `animation "${name}"`);
    for (const [slot, keys] of Object.entries(animation.slots)) {
      need('slot', slot, `animation "${name}"`);
      for (const { attachment } of keys) need('attachment', attachment, `animation "${name}"`);
    }
  }
  return faults;
}
