import { i18n, PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { SceneData } from 'jsx';
import { beforeAll, expect, test } from 'vitest';
import type { Meant } from './meant';
import { checkNames } from './names';
import { scriptsIn } from './script';

const scene: SceneData = {
  name: 'LevelRaver40_4098',
  nodes: [{ name: 'Canvas', children: [{ name: 'cat' }, { name: '#hat', components: [{ type: 'Sprite' }] }, { name: 'doorConnector' }] }],
  pictures: { hat: { region: [0, 0, 1, 1], width: 1, height: 1, anchorX: 0, anchorY: 0 } },
  rigs: { man: { bones: [], slots: [], attachments: {}, animations: { wave: { duration: 1, playTimes: 1, bones: {}, slots: {} } } } },
  clips: { 你好: { seconds: 1 }, '~puppy': { seconds: 1 } },
};

beforeAll(() => {
  i18n.languages.zh_cn = { level4098: { sound1: '你好', sound2: '再见', target: '目标' } };
  PolyglotManager.getInstance().loadChinese();
  PolyglotManager.getInstance().init('zh_cn');
});

const faultsOf = (body: string, nodes = scene.nodes, meant: Meant = {}) => {
  const folder = mkdtempSync(join(tmpdir(), 'level-'));
  writeFileSync(join(folder, 'Level.ts'), `import { x } from 'somewhere';\n@level('LevelRaver40_4098')\nexport class Level {\n${body}\n}`);
  return checkNames(scriptsIn(folder), { ...scene, nodes }, (method) => method === 'touchEnd', meant);
};

test('what is there passes', () => {
  const body = `
    table = { Hat: { item: 'cat', soundName: 'level4098.sound1' } };
    startGame() { this.finish('Hat'); this.show('#hat'); this.animate('cat', 'wave'); this.playSoundAsync('~puppy'); this.say('sound1'); }
    catEnd() {}
    hatStart = () => this.hide('cat');
    touchEnd() {}
    doorConnectorEnd() {}`;
  expect(faultsOf(body)).toEqual([]);
});

test.each([
  ['an event', "startGame() { this.regisEvent('tipsShown', () => {}); this.node.on('touchend', () => {}); }"],
  ['an easing', "startGame() { tween(this.bg).to(1, { x: 1 }, 'backOut'); this.moveTo('cat', 0, 0, 1, 'cubicOut'); }"],
  ['a colour', "startGame() { this.bg.color = '#ff0000'; }"],
  ['a path', "startGame() { this.bg.find('Canvas/cat'); }"],
  ['a unit', "startGame() { this.label.text = this.height + 'cm'; }"],
  ['a stem', "startGame() { this.show('paper' + 1); for (const part of ['door']) this.show(part + 'Connector'); }"],
  ['a pick', "startGame() { this.pick('baton'); }"],
  ['a caption with a key like a line', "answerList = ['level4098.sound2']; startGame() { this.addStepTip('level4098.sound2'); }"],
  ['a state', "mood = 'sad'; startGame() { switch (this.mood) { case 'glad': this.mood = 'tired'; } }"],
  ['a method that the script calls', 'startGame() { this.raceStart(); } raceStart() {}'],
])('%s is no missing name', (_, body) => {
  expect(faultsOf(body)).toEqual([]);
});

test('what is meant passes', () => {
  expect(faultsOf("startGame() { this.show('dog'); } mouseEnd() {}", scene.nodes, { names: ['dog', 'mouseEnd'] })).toEqual([]);
});

test.each([
  ["startGame() { this.swap('cat', ['#hat', this.isLate ? 'cat' : 'dog']); }", '"dog" is no node'],
  ["table = { Hat: { showNodeArr: ['dog'] } };", '"dog" is no node'],
  ["startGame() { this.bg.find('cat/mouth'); }", '"cat/mouth" is no node'],
  ["startGame() { this.feed('dog'); } feed(who: Named) {}", '"dog" is no node'],
  ["startGame() { this.show('dog'); }", '"dog" is no node'],
  ["startGame() { this.speak('cat', 'level4098.sound9'); }", '"level4098.sound9" is no text'],
  ["startGame() { this.speak('cat', 'level4098.sound2'); }", '"level4098.sound2" is a line without a sound'],
  ["*chat() { yield* this.talk(['cat', 'level4098.sound2']); }", '"level4098.sound2" is a line without a sound'],
  ["table = { Hat: { soundName: 'level4098.sound2' } };", '"level4098.sound2" is a line without a sound'],
  ["table = { Hat: { noises: [['~pupy', 1]] } };", '"~pupy" is no sound'],
  ["startGame() { this.animate('cat', 'jump'); }", '"jump" is no node'],
  ['dogEnd() {}', 'dogEnd waits for a node "dog"'],
])('%s', (body, fault) => {
  expect(faultsOf(body)).toEqual([expect.stringContaining(fault)]);
});

test('a label whose words nobody has written', () => {
  const label = (dataID: string) => ({ components: [{ type: 'Label' }, { type: 'LocalizedLabel', dataID }] });
  const nodes = ['level4098.target', 'level4098.name'].map(label);
  expect(faultsOf('', nodes)).toEqual([expect.stringContaining('"level4098.name" is shown, but is no text')]);
});

test('a picture that would take another’s face', () => {
  const nodes = [...scene.nodes, { name: 'what', components: [{ type: 'Sprite' }] }, { name: 'that' }];
  expect(faultsOf('', nodes)).toEqual([expect.stringContaining('"what" would show the picture of "#hat"')]);
});
