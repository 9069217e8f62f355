/** Reads a level's script for the texts that name something. Colours, easings, events and pieces of names are none. */

import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';

interface Said {
  text: string;
  line: number;
}

export interface Script {
  file: string;
  /** Texts that stand where a name belongs. */
  names: (Said & { isSpoken: boolean })[];
  /** All texts, as often as they are said. */
  texts: string[];
  /** Texts that stand side by side in one call, row or pair: a line, and whoever says it. */
  together: string[][];
  /** Members and keys: what it names by itself. */
  own: Set<string>;
  /** Members that it uses. */
  called: Set<string>;
  /** Methods that look as if they were called after a node. */
  handlers: Said[];
}

export const handlerEnd = /(?<=.)(Start|Move|End|Given|Missed|Trigger|TriggerAfter)$/;

const phraseKey = /^level\d{4}\.\w+$/;
const noise = /^~\w+$/;
/** Fields of tables and options that hold names. */
const namingField =
  /^(item|to|still|without|tap|doubleTap|piece|show|hide|zone|speaker|sound|animation|slots?|skin)$|(say|sound|node|connector|clip)Name$|Node(Arr|List|s)$|Connector$/i;
/** Parameters of the bases that take a name as a plain string. */
const namingParameter = /^(names?|key|sound|soundName|sayName|line|zones?|action|animation|animationAfter|slots?|bones?|skin)$/;
/** Methods, fields and constants that take what is to be heard. Elsewhere a "sound3" may be a caption. */
const speaking = /speak|say|said|subtitle|talk|utter|sound|voice|duration|lines?$/i;
/** Methods of the bases whose "name" is a word of the level's own. */
const freeWords = ['pick', 'callTarget'];
/** Methods of nodes and figures whose first parameter is a name. */
const lookUps = ['child', 'find', 'setAnimation', 'setSkin'];

/** For each method, which of its parameters take names. */
type Signatures = Map<string, boolean[]>;

export function scriptsIn(folder: string): Script[] {
  const sources = readdirSync(folder)
    .filter((file) => /(?<!\.test)\.ts$/.test(file) && file !== 'solution.ts')
    .map((file) => parse(join(folder, file)));
  const signatures = new Map([...signaturesOf(sources, false), ...ofBases()]);
  return sources.map((source) => read(source, signatures));
}

const parse = (file: string) => ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true);

let bases: Signatures | undefined;

function ofBases(): Signatures {
  const isBase = (file: string) => /(^|[\\/])(Base)?Level\w*\.ts$/.test(file);
  const files = () => (readdirSync('Script', { recursive: true }) as string[]).filter(isBase).map((file) => join('Script', file));
  bases ??= signaturesOf(files().map(parse), true);
  return bases;
}

function signaturesOf(sources: ts.SourceFile[], areBases: boolean): Signatures {
  const takesName = ({ name, type }: ts.ParameterDeclaration) => {
    const written = type?.getText() ?? 'string';
    return (
      /^(readonly )?Name[ds]\b/.test(written) || (areBases && /^(readonly )?string\b/.test(written) && namingParameter.test(name.getText()))
    );
  };
  const methods = sources
    .flatMap(({ statements }) => statements.filter(ts.isClassDeclaration))
    .flatMap(({ members }) => members.filter(ts.isMethodDeclaration));
  const signatures: Signatures = new Map();
  for (const { name, parameters } of methods) {
    // Several classes may have a method of one name.
    const others = signatures.get(name.getText()) ?? [];
    const own = parameters.map((parameter, i) => others[i] || takesName(parameter));
    signatures.set(name.getText(), [...own, ...others.slice(own.length)]);
  }
  return signatures;
}

function read(source: ts.SourceFile, signatures: Signatures): Script {
  const script: Script = { file: source.fileName, names: [], texts: [], together: [], own: new Set(), called: new Set(), handlers: [] };
  const said = (text: string, node: ts.Node) => ({ text, line: source.getLineAndCharacterOfPosition(node.getStart()).line + 1 });

  const visit = (node: ts.Node) => {
    if (ts.isImportDeclaration(node) || ts.isExportDeclaration(node) || ts.isDecorator(node) || ts.isTypeNode(node)) return;
    if (ts.isStringLiteralLike(node)) {
      script.texts.push(node.text);
      const isWholeKey = phraseKey.test(node.text) && !ts.isBinaryExpression(node.parent);
      if (isWholeKey || noise.test(node.text) || standsForName(node, signatures))
        script.names.push({ ...said(node.text, node), isSpoken: isSpoken(node) });
    }
    const together = partsOf(node).flatMap(plainTexts);
    if (together.length > 1) script.together.push(together);
    if (ts.isPropertyAccessExpression(node)) script.called.add(node.name.text);
    if (ts.isNewExpression(node) && node.expression.getText() === 'Node' && node.arguments?.length)
      script.own.add(node.arguments[0].getText().slice(1, -1));
    const name = (ts.isClassElement(node) || ts.isPropertyAssignment(node)) && node.name;
    if (name && (ts.isIdentifier(name) || ts.isStringLiteral(name))) {
      script.own.add(name.text);
      if (ts.isClassElement(node) && isMethod(node) && handlerEnd.test(name.text)) script.handlers.push(said(name.text, node));
    }
    ts.forEachChild(node, visit);
  };
  visit(source);
  return script;
}

function partsOf(node: ts.Node): readonly ts.Node[] {
  if (ts.isCallExpression(node)) return node.arguments;
  if (ts.isArrayLiteralExpression(node)) return node.elements;
  return ts.isObjectLiteralExpression(node) ? node.properties.filter(ts.isPropertyAssignment).map(({ initializer }) => initializer) : [];
}

function plainTexts(node: ts.Node): string[] {
  if (ts.isConditionalExpression(node)) return [node.whenTrue, node.whenFalse].flatMap(plainTexts);
  return ts.isStringLiteralLike(node) ? [node.text] : [];
}

function standsForName(node: ts.Node, signatures: Signatures): boolean {
  const { parent } = node;
  if (ts.isArrayLiteralExpression(parent) || ts.isConditionalExpression(parent) || ts.isAsExpression(parent))
    return standsForName(parent, signatures);
  if (ts.isPropertyAssignment(parent)) return parent.initializer === node && namingField.test(parent.name.getText());
  if (ts.isElementAccessExpression(parent)) return parent.expression.getText().endsWith('mainLayerNodeMap');
  if (!ts.isCallExpression(parent) || !ts.isPropertyAccessExpression(parent.expression)) return false;
  const { name, expression: owner } = parent.expression;
  const place = parent.arguments.indexOf(node as ts.Expression);
  if (owner.kind === ts.SyntaxKind.ThisKeyword) return !freeWords.includes(name.text) && !!signatures.get(name.text)?.[place];
  return place === 0 && lookUps.includes(name.text);
}

/** Judged by the name of the nearest call, field or constant around it. */
function isSpoken({ parent }: ts.Node): boolean {
  if (ts.isCallExpression(parent)) return speaking.test(parent.expression.getText());
  if (ts.isPropertyAssignment(parent) || ts.isPropertyDeclaration(parent) || ts.isVariableDeclaration(parent))
    return speaking.test(parent.name.getText());
  return ts.isExpression(parent) && isSpoken(parent);
}

const isMethod = (node: ts.ClassElement) =>
  ts.isMethodDeclaration(node) || (ts.isPropertyDeclaration(node) && !!node.initializer && ts.isFunctionLike(node.initializer));
