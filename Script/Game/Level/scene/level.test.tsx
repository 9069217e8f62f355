import type { NodeData } from 'jsx';
import { expect, test } from 'vitest';
import { Finds, Item, Level, Node, photo, Speaker, Subtitle, spot } from '.';

const names = (node: NodeData): string[] => [node.name ?? '', ...(node.children ?? []).filter(Boolean).flatMap(names)];

test('a level brings what its classes look for, unless the scene has its own', () => {
  const usual = names(<Level name="LevelRaver40_4098" steps counter score="common.satisfaction" />);
  const wanted = ['mainLayer', 'bg', 'subtitle', 'timeLabel', 'stepLabel', 'oneNum', 'totalNum', 'satisfactionProgress1', 'black', 'mask'];
  for (const name of wanted) expect(usual).toContain(name);
  const own = names(<Level name="LevelRaver40_4098" front={<Subtitle at={[0, -300]} />} />);
  expect(own.filter((name) => name === 'subtitle')).toHaveLength(1);
});

test('a level may do without the clock, and a search without its counter', () => {
  const bare = names(<Level name="LevelRaver50_5083" clock={false} front={<Finds count={2} mark={() => ''} counter={false} />} />);
  expect(['timeLabel', 'foundGauge', 'answers'].filter((name) => bare.includes(name))).toEqual(['answers']);
});

test('a photo shows the scene at another moment', () => {
  const level = (
    <Level name="LevelRaver40_4098">
      <Node name="closed" at={spot(375, 667)} picture={<rect width={1} />} />
      <Node name="open" at={[10, 20]} scale={2} picture={<rect width={2} />} hidden>
        <Item name="cat" opacity={0} picture={<rect width={3} />} />
        <Speaker name="catSay" />
      </Node>
    </Level>
  );
  expect(photo(level)).toContain('<rect width="1"/>');
  expect(photo(level)).not.toContain('<rect width="2"/>');
  const { art, cut } = photo(level, { at: spot(375, 767), tall: 300, show: ['open', 'cat'], hide: ['closed'] }) as unknown as {
    art: string;
    cut: number[];
  };
  expect(art).toContain('translate(10 -20) scale(2 2)"><rect width="2"/><g><rect width="3"/>');
  expect([art.includes('width="1"'), cut]).toEqual([false, [0, 100, 300]]);
});
