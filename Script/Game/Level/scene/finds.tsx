import { inked, put } from 'art';
import { Label, Layout, Node, Sprite } from 'engine/scene';
import { Pill } from './gauges';
import { Frame, Shelf } from './shelf';
import { Words } from './words';

interface FindsProps {
  /** How many things there are to find. */
  count: number;
  /** Stands for them beside the counter and in the empty slots, in this colour: up to 20 units to each side. */
  mark: (colour: string) => string;
}

/**
 * What the player has found in a large picture: the counter beside the clock, the strip at the lower edge, and the picture
 * that flies there. For the `front` of a `LevelFindFaultBase`; without a clock there is no `counter` either.
 */
export const Finds = ({ count, mark, counter = true }: FindsProps & { counter?: boolean }) => (
  <>
    <Shelf names={['answers', 'answersContent']} tall={106} type="ToolAnswerScrollView">
      {Array.from({ length: count }, () => (
        <Node name="slot" size={[108, 106]}>
          <Frame mark={put(mark('#7A60A8'), { scale: 1.3 })} />
          <Sprite name="image" at={[0, 6]} size={[85, 85]} />
          <Words name="text" at={[0, -43]} size={[102, 48]} fontSize={24} />
        </Node>
      ))}
    </Shelf>
    {counter && <FoundGauge mark={mark} />}
    <Sprite name="picture" natural opacity={0} />
  </>
);

/** What the counter lies on: all that a search without a strip has in front. */
export const FoundGauge = ({ mark }: Pick<FindsProps, 'mark'>) => <Gauge name="foundGauge" width={204} mark={mark} />;

interface PricesProps extends FindsProps {
  /** What the sum is compared with, as it stands behind it: "/520". */
  goal?: string;
  /** The phrase of the sum's caption, where it needs one. */
  say?: string;
}

/**
 * What the player has found, each with its price: their sum beside the clock, the strip of the level's only scene, and the
 * picture that flies there. For the `front` of a `LevelHaggleBase` or `LevelHaggleBasePerspectiveMirror`.
 */
export const Prices = ({ count, mark, goal, say }: PricesProps) => (
  <>
    <Node name="prop" size={[750, 1334]} edges="fill">
      <Shelf names={['scene1Prop', 'content']} tall={170} type="ToolAnswerScrollView">
        {Array.from({ length: count }, () => (
          <Node name="slot" size={[124, 170]}>
            <Frame at={[0, 6]} mark={put(mark('#7A60A8'), { scale: 1.3 })} />
            <Sprite name="image" at={[0, 6]} size={[85, 85]} />
            <Words name="num" at={[0, 70]} size={[110, 32]} colour="#FFE45C" />
            <Words name="text" at={[0, -64]} size={[120, 46]} fontSize={22} />
          </Node>
        ))}
      </Shelf>
    </Node>
    <Gauge name="priceGauge" width={196} mark={mark}>
      <Layout name="sum" at={[20, 4]} size={[10, 44]} direction="row" resize>
        <Label name="priceLabel" text="0" {...sumFont(goal)} />
        {goal && <Label name="priceText" text={goal} {...sumFont(goal)} />}
      </Layout>
      {say && <Words name="priceText" say={say} at={[0, -40]} size={[196, 32]} />}
    </Gauge>
    <Sprite name="picture" opacity={0} />
  </>
);

const number = { fontSize: 28, colour: '#ffffff', bold: true };

/** The gauge ends where the help begins on hosts with a menu, so long sums are written smaller. Without a goal: nine digits. */
function sumFont(goal?: string) {
  const places = goal ? 2 * goal.length - 1 : 9;
  return { ...number, fontSize: Math.min(number.fontSize, Math.floor(224 / places)) };
}

interface GaugeProps {
  name: string;
  width: number;
  mark: FindsProps['mark'];
  children?: unknown;
}

const Gauge = ({ name, width, mark, children }: GaugeProps) => (
  <Node name={name} size={[width - 4, 104]} edges={{ left: 242, top: 118 }}>
    <Node name="pill" at={[0, 4]} picture={<Pill width={width} />} />
    <Node
      name="mark"
      at={[24 - width / 2, 5]}
      scale={0.72}
      picture={
        <g>
          <circle r="30" {...inked('#FFD34E')} />
          {mark('#3B1B20')}
        </g>
      }
    />
    {children}
  </Node>
);
