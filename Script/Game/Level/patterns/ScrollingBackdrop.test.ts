import { engine } from 'engine';
import { rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { LevelDramaBase, level, ScrollingBackdrop } from '..';

@level('LevelRaver12_1234')
class Race extends LevelDramaBase {
  land = new ScrollingBackdrop(this, ['hills', 'road'], { speeds: [100, 200, 0] });
  sky = new ScrollingBackdrop(this, ['clouds'], { seconds: [10], toRight: true });
}

const strip = (name: string, width: number) => thing(name, 0, 0, { children: ['a', 'b'].map((half) => thing(half, 0, 0, { width })) });

afterEach(() => engine.reset());

test('strips keep their own widths through every pace, and stand still at the last', async () => {
  const { level, player } = await rehearse<Race>('LevelRaver12_1234', [strip('hills', 1000), strip('road', 300), strip('clouds', 1000)]);
  const [hills, road, clouds] = level.bg.children;
  const [start, cloudStart] = [hills.x, clouds.x];
  level.land.next();
  level.sky.next();
  await player.wait(2);
  level.land.next();
  level.land.next();
  await player.wait(1);
  const off = [hills.x - (start - 400), road.x - (start - 100), clouds.x - (cloudStart + 300)];
  expect(Math.max(...off.map(Math.abs))).toBeLessThan(15);
  expect(clouds.children[1].x).toBe(-1000);
});
