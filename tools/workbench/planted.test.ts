import { MovingDir } from 'Script/Core/Tool/MovingDir';
import type { LevelActionTable } from 'Script/Game/Level';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { log, Node, type TouchEvent } from 'engine';
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import * as sources from '../texts/sources';
import { examine } from './examine';
import { enter, runningLevel } from './game';
import type { Meant } from './meant';
import { type Solution, solutionOf } from './solutions';

/** Faults are planted in the fox girl's level, and the workbench must name each. */
const id = 4098;
type Level = LevelActionTable & Record<string, unknown>;
let script: Level;
let sound: Solution;

beforeAll(async () => {
  log.print = undefined;
  script = Object.getPrototypeOf(await enter(id));
  sound = (await solutionOf(id)) as Solution;
});
afterEach(() => vi.restoreAllMocks());

interface Planted {
  /** Done to the level when it has begun. */
  level?(level: Level): void;
  solution?: Solution['default'];
  /** Takes the place of these languages in her first line. */
  line?: Record<string, string | undefined>;
  meant?: Meant;
}

function examineWith({ level, solution = sound.default, line, meant }: Planted) {
  const { startGame } = script;
  vi.spyOn(script, 'startGame').mockImplementation(function (this: Level) {
    startGame.call(this);
    level?.(this);
  });
  if (line) {
    const texts = structuredClone(sources.textsOf(String(id)));
    Object.assign(texts.lines?.sound11 ?? {}, line);
    vi.spyOn(sources, 'textsOf').mockReturnValue(texts);
  }
  return examine(id, undefined, { solution: { default: solution, meant }, runs: 3 });
}

/** Runs before the level's own handler of a drop. */
function onDrop(level: Level, thing: string, zone: string, then: (hasHit: boolean) => void) {
  const own = level[`${thing}End`] as (drag: unknown) => void;
  level[`${thing}End`] = (drag: Parameters<Level['droppedOn']>[0]) => {
    then(level.droppedOn(drag, zone));
    own.call(level, drag);
  };
}

function addZone(level: Level, x: number, name = 'windowConnector') {
  const zone = new Node(name);
  zone.setContentSize(200, 200);
  zone.setPosition(x, 0);
  level.bg.addChild(zone);
  return zone;
}

const pinsScissors = (level: Level) => onDrop(level, 'scissors', 'scissorsConnector', (hasHit) => hasHit || level.pin('scissors'));
const longLine = { en: 'The comic convention is about to start, and where on earth are my nine tails?' };

const cases: [name: string, planted: Planted, told: RegExp, meant?: Meant][] = [
  ['a solution that loses', { level: (level) => onDrop(level, 'dog', 'dogConnector', () => level.gameFail()) }, /The solution loses/],
  ['a solution that calls the script', { solution: async () => runningLevel()?.gameVictory() }, /changes the level itself/],
  [
    'a solution that calls the script between its touches',
    {
      solution: async ({ drag }) => {
        await drag('cat', 'girlConnector');
        runningLevel()?.show('dogConnector');
        await drag('dog', 'dogConnector');
      },
    },
    /Move 1, drag.*changes the level itself/,
  ],
  ['a missing translation', { line: { ja: undefined } }, /sound11.* ja/],
  ['a line of three rows', { line: longLine }, /sound11 in en takes \d rows of its bubble/, { longLines: ['sound11'] }],
  [
    'one wrong drop pins the scissors',
    { level: pinsScissors },
    /A dead end.*locked: .*"scissors".*drops scissors beside everything/s,
    { deadEnd: ({ node }) => !node('scissors').getComponent(ToolDrag)?.isDrag },
  ],
  ['a dead end other than the meant one', { level: pinsScissors, meant: { deadEnd: ({ isShown }) => !isShown('dog') } }, /A dead end/],
  [
    'a move out of order takes a thing away',
    { level: (level) => onDrop(level, 'scissors', 'scissorsConnector', () => level.isShown('cat') && level.hide('cat')) },
    /A dead end/,
  ],
  [
    'a wrong drop leaves the mask up',
    { level: (level) => onDrop(level, 'flower', 'girlConnector', (hasHit) => hasHit || level.showMask()) },
    /the mask stays up/,
  ],
  ['a win with the counter below its total', { level: (level) => level.oneNum-- }, /won with the counter at 10\/11/, { counter: true }],
  ['a counter above its total', { level: (level) => level.oneNum++ }, /counter goes above its total of 11/, { counter: true }],
  [
    'a wrong drop counts',
    { level: (level) => onDrop(level, 'cat', 'girlConnector', (hasHit) => hasHit || level.oneNum++) },
    /counter goes above its total of 11/,
  ],
  [
    'a zone that never comes within reach',
    { level: (level) => addZone(level, 900) },
    /"windowConnector" never comes within reach/,
    { outOfReach: ['windowConnector'] },
  ],
  [
    'a thing that stays off the screen',
    { level: (level) => level.onClick(addZone(level, -900, 'bell'), () => {}) },
    /"bell" stays off the screen/,
    { outOfReach: ['bell'] },
  ],
  [
    'a thing to drag that never shows anything',
    { level: (level) => Object.assign(level, { tShirtStart: undefined }) },
    /Dragging "tShirt" shows nothing/,
    { unseen: ['tShirt'] },
  ],
  [
    'a thing that stays still under a finger',
    { level: (level) => level.nodeOf('table').on('touchstart', (event: TouchEvent) => event.stopPropagation()) },
    /Nothing answers when "table" is tapped/,
    { silent: ['table'] },
  ],
  [
    'time runs out during the ending',
    { level: (level) => Object.assign(level, { decide: () => {} }) },
    /Clock and hints go on during the ending/,
    { clock: true },
  ],
  [
    'a win that is lost by leaving during the ending',
    { level: (level) => Object.assign(level, { decide: level.decide.bind(level, false) }) },
    /Whoever leaves during the ending has not won/,
    { win: true },
  ],
  ['the clock stops too early', { level: (level) => Object.assign(level, { goesOn: false }) }, /stop before the solution's last touch/],
  ['too little time', { level: (level) => Object.assign(level, { time: 5 }) }, /runs out of time/],
];

test.each(cases)('%s', async (_, planted, told) => {
  expect(await examineWith(planted)).toEqual([expect.stringMatching(told)]);
});

test.each(cases.filter(([, , , meant]) => meant))('%s, and that is meant', async (_, planted, _told, meant) => {
  expect(await examineWith({ ...planted, meant })).toEqual([]);
});

test('a card that holds the level until it is tapped away is no dead end', async () => {
  const level = (level: Level) =>
    onDrop(level, 'flower', 'girlConnector', (hasHit) => {
      if (hasHit) return;
      const card = new Node('flowerDetail');
      card.setContentSize(400, 400);
      level.mainLayer.addChild(card);
      level.bg.pauseInput();
      level.onceClick(card, () => {
        card.destroy();
        level.bg.resumeInput();
      });
    });
  expect(await examineWith({ level })).toEqual([]);
});

test('a story that goes on by other moves after a wrong one is no dead end', async () => {
  const level = (level: Level) => {
    addZone(level, 0);
    level.nodeOf('windowConnector').y = 300;
    onDrop(level, 'scissors', 'scissorsConnector', (hasHit) => {
      if (hasHit) return;
      level.drag('scissors').isDrag = false;
      level.onSlide('windowConnector', MovingDir.LEFT, () => Object.assign(level.drag('scissors'), { isDrag: true }));
      level.nodeOf('windowConnector').zIndex = 60;
    });
  };
  expect(await examineWith({ level })).toEqual([]);
});
