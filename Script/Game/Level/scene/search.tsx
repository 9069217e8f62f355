import { colours, type Shot } from 'art';
import { Node, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';

/** Something to find in a large picture. */
export interface Find {
  /** Where a finger finds it: the middle and the size. */
  spot: readonly [x: number, y: number, wide: number, tall: number];
  /** What flies into the strip: a drawing around 0, 0, some 120 units large. Empty where there is no strip. */
  likeness: string;
  /** Can't be found until the script shows its spot. */
  hidden?: boolean;
}

/** The picture of a `LevelFindFaultBase`, which covers this box. Places in it count as it is drawn, y downwards. */
export function searchPicture(left: number, top: number, width: number, height: number) {
  const on = (x: number, y: number) => [x - left - width / 2, top + height / 2 - y] as const;
  /** What `drawn` makes of the picture's nodes, back in the places where it was drawn. */
  const inPlace = (art: string) => <g transform={`translate(${left + width / 2} ${top + height / 2})`}>{art}</g>;

  /** A drawing that is painted in its place; what reaches over the edge is cut off. */
  const Layer = ({ name, art, density, hidden }: { name: string; art: string; density?: number; hidden?: boolean }): NodeData => (
    <Node name={name} at={on(0, 0)} picture={{ art, density, seen: [left, top, width, height] }} hidden={hidden} />
  );

  /**
   * A painted ground for zooming into. It is drawn large and shown small, since a density above 1 would cost it its soft colours;
   * and in two halves, since many phones show no picture of more than 2048 pixels a side.
   */
  const FineGround = ({ name, art }: { name: string; art: string }): NodeData => {
    const larger = 1.8;
    const half = (from: number) => ({
      art: <g transform={`scale(${larger})`}>{art}</g>,
      density: 1,
      seen: [left * larger, from * larger, width * larger, (height / 2 + 4) * larger] as const,
    });
    return (
      <Node name={name} at={on(0, 0)} scale={1 / larger} picture={half(top)}>
        <Node name="lowerHalf" picture={half(top + height / 2 - 4)} />
      </Node>
    );
  };

  /** The spots "1", "2" …: children of the level, on top of the picture. */
  const spots = (finds: readonly Find[]): NodeData[] =>
    finds.map(({ spot: [x, y, wide, tall], likeness, hidden }, i) => (
      <Node name={String(i + 1)} at={on(x, y)} size={[wide, tall]} opacity={0} hidden={hidden}>
        <Sprite name="circle" size={[wide * 1.15 + 20, tall * 1.15 + 20]} />
        {likeness ? <Node name="likeness" picture={{ art: likeness, name: String(i + 1) }} hidden /> : []}
      </Node>
    ));

  /** The answer picture: all turns pale but the finds, each in its ring. */
  function ringed(art: string, finds: readonly Find[], cut: Shot['cut']): Shot {
    const rings = finds.map(({ spot: [x, y, wide, tall] }) => {
      const [rx, ry] = [wide / 2 + 8, tall / 2 + 8];
      return `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
    });
    const veil = `M${left - width} ${top}h${3 * width}v${height}h${-3 * width}Z${rings.join('')}`;
    return {
      art: (
        <g>
          {inPlace(art)}
          <path d={veil} fill="#FFFFFF" fill-opacity={0.6} />
          <path d={rings.join('')} fill="none" stroke={colours.red} stroke-width={cut[2] / 130} />
        </g>
      ),
      cut,
    };
  }

  return { size: [width, height] as const, on, Layer, FineGround, spots, ringed };
}
