/** Whether everything that a level's script names is there. */

import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { NodeData, SceneData } from 'jsx';
import ts from 'typescript';

interface Said {
  text: string;
  line: number;
}

interface Script {
  file: string;
  /** Every text in it that may name something. */
  said: Said[];
  /** Members and keys: what it names by itself. */
  own: Set<string>;
  /** Methods that are called after a node. */
  handlers: Said[];
}

/** One line for each fault. `isBuiltIn` tells which methods come from the level's base. */
export function checkNames(folder: string, scene: SceneData, isBuiltIn: (method: string) => boolean): string[] {
  const scripts = readdirSync(folder)
    .filter((file) => /(?<!\.test)\.ts$/.test(file) && file !== 'solution.ts')
    .map((file) => readScript(join(folder, file)));
  const nodes = new Set(everyNode(scene.nodes).map(({ name }) => name ?? ''));
  const known = new Set([...nodes, ...partsOf(scene), ...Object.values(AudioName), ...scripts.flatMap(({ own }) => [...own])]);
  const { phrases, clips } = { phrases: PolyglotManager.getInstance(), clips: scene.clips };
  const id = scene.name.split('_')[1];

  const faults: string[] = [];
  for (const { file, said, handlers } of scripts) {
    const where = (line: number) => `${file.split('/').pop()}:${line}`;
    for (const { text, line } of said) {
      const key = /^level\d{4}\./.test(text) ? text : `level${id}.${text}`;
      if (phrases.has(key)) {
        const sentence = phrases.t_CN(key) ?? '';
        if (/\.sound\d*$/.test(key) && !clips[sentence]) faults.push(`${where(line)}: "${text}" is a line without a sound.`);
      } else if (text === key) faults.push(`${where(line)}: "${text}" is no text.`);
      else if (text && !known.has(text))
        faults.push(`${where(line)}: "${text}" is no node, picture, text, sound, animation, skin, slot or bone of this level.`);
    }
    for (const { text, line } of handlers) {
      const node = text.replace(/(Start|Move|End|Given|Missed|Trigger|TriggerAfter)$/, '');
      if (node && !isBuiltIn(text) && ![node, `#${node}`, `$${node}`].some((name) => nodes.has(name)))
        faults.push(`${where(line)}: ${text} waits for a node "${node}", which is not there.`);
    }
  }
  return [...faults, ...strangeFaces(scene)];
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

function readScript(file: string): Script {
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true);
  const script: Script = { file, said: [], own: new Set(), handlers: [] };
  const at = (node: ts.Node) => source.getLineAndCharacterOfPosition(node.getStart()).line + 1;

  const visit = (node: ts.Node) => {
    if (ts.isImportDeclaration(node) || ts.isExportDeclaration(node) || ts.isDecorator(node) || ts.isTypeNode(node)) return;
    if (ts.isStringLiteralLike(node) && !isCompared(node)) script.said.push({ text: node.text, line: at(node) });
    const name = (ts.isClassElement(node) || ts.isPropertyAssignment(node)) && node.name;
    if (name && (ts.isIdentifier(name) || ts.isStringLiteral(name))) {
      script.own.add(name.text);
      if (ts.isClassElement(node) && /[a-z\d](Start|Move|End|Given|Missed|Trigger|TriggerAfter)$/i.test(name.text) && isMethod(node))
        script.handlers.push({ text: name.text, line: at(node) });
    }
    ts.forEachChild(node, visit);
  };
  visit(source);
  return script;
}

const isMethod = (node: ts.ClassElement) =>
  ts.isMethodDeclaration(node) || (ts.isPropertyDeclaration(node) && !!node.initializer && ts.isFunctionLike(node.initializer));

/** A kind of something, and no name. */
const isCompared = ({ parent }: ts.Node) => ts.isBinaryExpression(parent) && /^[!=]==$/.test(parent.operatorToken.getText());
