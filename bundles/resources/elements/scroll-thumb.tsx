import { Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';

/** Tells that the scroll view called `list`, its sibling, holds more than it shows. */
export const ScrollThumb = ({ list, x }: { list: string; x: number }): NodeData => (
  <Sprite
    name="thumb"
    at={[x, 0]}
    size={[12, 40]}
    anchor={[0.5, 0.5]}
    opacity={0}
    picture={{ art: <rect width={12} height={24} rx={6} fill="#E58A3C" />, insets: [0, 8, 0, 8], name: 'thumb' }}
    sliced
    components={[{ type: 'ScrollThumb', list: { $node: list } }]}
  />
);
