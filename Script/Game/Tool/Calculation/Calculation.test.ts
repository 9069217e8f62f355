/*
 * Tests the digit reading from the inside out: the cloud matcher alone, then the board in a
 * running level, fed by touch or straight through its recogniser. `Slate` keeps the joined symbols
 * of the last callback in `read`, and game time is moved on because some strokes are reported only
 * after a wait.
 */
import { engine, input, seedRandom } from 'engine';
import { begin, onStage } from 'tools/samples/sample';
import { writeDigit } from 'tools/samples/scribe';
import { sums } from 'tools/samples/sums';
import { describe, expect, test } from 'vitest';
import { LevelDramaBase } from '../../Level/base/LevelDramaBase';
import { pointsOf } from './digits';
import { ToolNumberGesture } from './ToolNumberGesture';
import { ToolNumberRecognizerBoard } from './ToolNumberRecognizerBoard';

describe('clouds of points', () => {
  const hook = '0,100 0,0 40,0';
  const scoreOf = (stroke: string) => {
    const gestures = new ToolNumberGesture();
    gestures.AddGesture('L', pointsOf(hook));
    return gestures.Recognize(pointsOf(stroke)).Score;
  };

  // Resampling, the unit box and centring cancel size and place. Direction drops out because
  // points are matched to their nearest, not in order, and the turning angle has no sign.
  test.each([hook, '500,300 500,100 580,100', '40,0 0,0 0,100'])('size, place and direction make no difference: %s', (stroke) => {
    expect(scoreOf(stroke)).toBeCloseTo(0, 4);
  });

  test('a mirror does', () => expect(scoreOf('0,100 0,0 -40,0')).toBeGreaterThan(3));

  test('without templates nothing is known; of equal ones the first wins', () => {
    const gestures = new ToolNumberGesture();
    expect(gestures.Recognize(pointsOf(hook))).toMatchObject({ Name: '!', Score: -1 });
    expect(['5', 'L', '5'].map((name) => gestures.AddGesture(name, pointsOf(hook)))).toEqual([1, 1, 2]);
    // Equal templates tie at 0, and only a strictly lower score replaces the best one, so the
    // first "5" stays.
    expect(gestures.Recognize(pointsOf(hook))).toMatchObject({ Name: '5', Score: 0 });
  });
});

describe('the board', () => {
  class Slate extends LevelDramaBase {
    board!: ToolNumberRecognizerBoard;
    read = '';
    // Before the board has loaded.
    override initGame() {
      super.initGame();
      this.board = this.nodeOf('recognizerBoard').getComponent(ToolNumberRecognizerBoard) as ToolNumberRecognizerBoard;
      this.board.init((symbols) => (this.read = symbols.join('')));
    }
  }
  const middle = onStage(0, -280);

  test('reads nine in ten of every digit in a hand that it has never seen', async () => {
    const { level, player } = await begin(Slate, sums);
    // The 31 rows of handwriting and ten plain digits make 41 templates, each resampled to 32
    // points.
    expect(level.board.recognizer._pdrOne.PointClouds.map(({ Points }) => Points.length)).toEqual(Array(41).fill(32));
    seedRandom(1);
    const misread: string[][] = Array.from({ length: 10 }, () => []);
    for (let i = 0; i < 400; i++) {
      level.read = '';
      level.board.clear();
      await writeDigit(player, i % 10, middle);
      if (!level.read) await player.wait(1.1);
      if (level.read !== String(i % 10)) misread[i % 10].push(level.read);
    }
    // Each digit comes up 40 times, so four misreadings at most leave nine in ten right.
    expect(misread.filter(({ length }) => length > 4)).toEqual([]);
  });

  test('the first stroke of a 4 waits for the second; a scrawl waits a second, unless it is wiped; a tap is nothing', async () => {
    const { level, player } = await begin(Slate, sums);
    const { board } = level;
    const [hook, stem] = [pointsOf('157,277 147,227 174,206 241,223'), pointsOf('215,280 210,160')];
    board.recognizer.recognize(hook);
    // A single point is no stroke, so the tap neither completes the 4 nor starts a timer.
    await player.tap(middle);
    await player.wait(5);
    expect(level.read).toBe('');
    board.recognizer.recognize(stem);
    expect(level.read).toBe('4');

    const scrawl = pointsOf('0,0 200,0 200,120 0,120 0,0');
    board.recognizer.recognize(scrawl);
    await player.wait(0.9);
    expect(level.read).toBe('4');
    await player.wait(0.2);
    expect(level.read).toHaveLength(2);
    board.recognizer.recognize(scrawl);
    board.clear();
    await player.wait(2);
    // No callback follows a wipe, so `read` still holds the earlier text; the board's own list
    // tells whether the scrawl came through.
    expect(board.drawStrArr).toEqual([]);
  });

  test('a trembling finger leaves no points', async () => {
    const { level } = await begin(Slate, sums);
    input.press(0, onStage(10, -280));
    for (const x of [12, 13, 15, 17, 30]) {
      input.move(0, onStage(x, -280));
      engine.advance(0.01);
    }
    // Distance is taken from the last point kept: 12 and 13 lie within 4 of 10, 15 does not, and
    // 17 is too near 15.
    expect(level.board.touchGraphics.getTrailPoints().map(({ x }) => x)).toEqual([10, 15, 30]);
  });
});
