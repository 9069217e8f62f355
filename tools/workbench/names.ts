/** Whether everything that a level's script names is there. */

import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import type { NodeData, SceneData } from 'jsx';
import { type Meant, unlessMeant } from './meant';
import { handlerEnd, type Script } from './script';

/** One line for each fault. `isBuiltIn` tells which methods come from the level's base. */
export function checkNames(scripts: Script[], scene: SceneData, isBuiltIn: (method: string) => boolean, meant: Meant = {}): string[] {
  const nodes = new Set(everyNode(scene.nodes).map(({ name }) => name ?? ''));
  const own = scripts.flatMap((script) => [...script.own]);
  const known = new Set([...nodes, ...partsOf(scene), ...own, ...(meant.names ?? [])]);
  const mentioned = new Set([...scripts.flatMap(({ texts, called }) => [...texts, ...called]), ...(meant.names ?? [])]);
  const { phrases, clips } = { phrases: PolyglotManager.getInstance(), clips: scene.clips };
  const id = scene.name.split('_')[1];

  const faults: string[] = [];
  for (const { file, names, handlers } of scripts) {
    const where = (line: number) => `${file.split('/').pop()}:${line}`;
    for (const { text, line, isSpoken } of names) {
      if (!text || meant.names?.includes(text)) continue;
      const key = /^level\d{4}\./.test(text) || phrases.has(text) ? text : `level${id}.${text}`;
      if (phrases.has(key)) {
        const isMute = isSpoken && /\.sound\d*$/.test(key) && !clips[phrases.t_CN(key) ?? ''] && !known.has(text);
        if (isMute) faults.push(`${where(line)}: "${text}" is a line without a sound: put it among the "lines" of texts.json.`);
      } else if (text === key) faults.push(`${where(line)}: "${text}" is no text: add it to texts.json. ${unlessMeant('names', text)}`);
      else if (text.startsWith('~') && !clips[text])
        faults.push(`${where(line)}: "${text}" is no sound: find one with \`npx tsx tools/gallery/list.ts ${text.slice(1)}\`.`);
      else if (!known.has(text) && !text.split(/[/.]/).every((part) => known.has(part))) {
        const what = 'no node, picture, text, sound, animation, skin, slot or bone of this level';
        faults.push(`${where(line)}: "${text}" is ${what}: mend the name, or add it. ${unlessMeant('names', text)}`);
      }
    }
    for (const { text, line } of handlers) {
      const node = text.replace(handlerEnd, '');
      if (isBuiltIn(text) || mentioned.has(text) || [node, `#${node}`, `$${node}`].some((name) => nodes.has(name))) continue;
      faults.push(
        `${where(line)}: ${text} waits for a node "${node}", which is not there, and nobody calls it. ${unlessMeant('names', text)}`,
      );
    }
  }
  return [...faults, ...unwrittenLabels(scene), ...strangeFaces(scene)];
}

function unwrittenLabels({ nodes }: SceneData): string[] {
  const keys = everyNode(nodes).flatMap(({ components = [] }) => components.flatMap(({ dataID }) => (dataID as string) || []));
  const unwritten = [...new Set(keys)].filter((key) => !PolyglotManager.getInstance().has(key));
  return unwritten.map((key) => `scene.tsx: "${key}" is shown, but is no text: add it to texts.json.`);
}

/** A level gives the picture of "#hat" to every picture node whose name is "hat" but for its first letter. */
function strangeFaces({ nodes }: SceneData): string[] {
  const all = everyNode(nodes);
  const asked = new Set(all.flatMap(({ name = '' }) => (name.startsWith('#') ? name.slice(1) : [])));
  const isStrange = ({ name = '', components = [] }: NodeData) =>
    !/^[#$]/.test(name) && asked.has(name.slice(1)) && components.some(({ type }) => type === 'Sprite');
  return all.filter(isStrange).map(({ name = '' }) => `"${name}" would show the picture of "#${name.slice(1)}": give it another name.`);
}

export const everyNode = (nodes: readonly NodeData[]): NodeData[] => nodes.flatMap((node) => [node, ...everyNode(node.children ?? [])]);

const partsOf = ({ pictures, clips, rigs }: SceneData): string[] => [
  ...Object.keys(pictures),
  ...Object.keys(clips),
  ...Object.values(rigs).flatMap((rig) => [
    ...[...rig.bones, ...rig.slots].map(({ name }) => name),
    ...[rig.animations, rig.attachments, rig.skins ?? {}].flatMap(Object.keys),
  ]),
];
