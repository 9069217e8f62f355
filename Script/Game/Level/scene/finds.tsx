import { inked, put } from 'art';
import { Label, Node, ScrollView, Sprite } from 'engine/scene';
import { Pill } from './gauges';

interface FindsProps {
  /** How many things there are to find. */
  count: number;
  /** Stands for them beside the counter and in the empty slots, in this colour: up to 20 units to each side. */
  mark: (colour: string) => string;
}

/**
 * What the player has found in a large picture: the counter beside the clock, the strip at the lower edge, and the picture
 * that flies there. For the `front` of a `LevelFindFaultBase`.
 */
export const Finds = ({ count, mark }: FindsProps) => (
  <>
    <Node name="strip" size={[750, 166]} edges={{ left: 0, right: 0, bottom: 0 }} picture={{ art: shelf, name: 'shelf' }} blocks>
      <ScrollView
        name="answers"
        at={[0, 20]}
        size={[750, 112]}
        horizontal
        cancelInside={false}
        names={['view', 'answersContent']}
        content={{ direction: 'row', gap: 4, padding: { left: 12, right: 12, top: 0, bottom: 0 } }}
        components={[{ type: 'ToolAnswerScrollView' }]}
      >
        {Array.from({ length: count }, () => (
          <Slot mark={mark} />
        ))}
      </ScrollView>
    </Node>
    <Node name="foundGauge" size={[200, 104]} edges={{ left: 240, top: 118 }}>
      <Node name="pill" at={[0, 4]} picture={<Pill width={204} />} />
      <Node
        name="mark"
        at={[-78, 5]}
        scale={0.88}
        picture={
          <g>
            <circle r="30" {...inked('#FFD34E')} />
            {mark('#3B1B20')}
          </g>
        }
      />
    </Node>
    <Sprite name="picture" natural opacity={0} />
  </>
);

/** The name lies over the picture: what is below belongs to the top bar's last button. */
const Slot = ({ mark }: Pick<FindsProps, 'mark'>) => (
  <Node name="slot" size={[108, 106]}>
    <Node
      name="frame"
      picture={{
        name: 'slot',
        art: (
          <g>
            <rect x={-48} y={-47} width={96} height={94} rx={20} {...inked('#3E2B66', 5)} />
            {put(mark('#7A60A8'), { scale: 1.3 })}
          </g>
        ),
      }}
    />
    <Sprite name="image" at={[0, 6]} size={[85, 85]} />
    <Label name="text" at={[0, -38]} size={[106, 34]} fontSize={26} colour="#ffffff" bold outline="#3B1B20" outlineWidth={5} />
  </Node>
);

const shelf = (
  <g>
    <rect x={-20} y={-30} width={40} height={60} fill="#57407F" />
    <rect x={-20} y={-30} width={40} height={2} fill="#3B1B20" />
  </g>
);
