import { colours, icon } from 'art';
import { Node, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';
import { Board } from '../../resources/elements/board';
import { movable } from '../../resources/elements/movement';
import { Words } from '../../resources/elements/words';

const ray = 'M0 0L96 -16V16Z';
const Rays = () => (
  <g fill={colours.yellow}>
    {[...Array(8).keys()].map((i) => (
      <path d={ray} transform={`rotate(${i * 45})`} />
    ))}
  </g>
);

const nod = { angle: '0 0, .1 -8, .3 8, .4 0, 1.2 0' };
/** Where the gift of a small cell lies. */
const giftY = 32;

/** One day of the week: small ones have their words below the gift, the last and widest beside it. */
export const DayItem = ({ at, size = [174, 236] }: { at?: [number, number]; size?: [number, number] }): NodeData => {
  const [width, height] = size;
  const isWide = width > 300;
  const gift: [number, number] = isWide ? [-width / 2 + 92, -24] : [0, giftY];
  return (
    <Node name="SignInPopup_DayItem" at={at} size={size} components={[{ type: 'SignInPopup_DayItem' }]}>
      <Board name="coming" piece="dayCell" state="today" size={size} />
      <Node name="canReceive">
        <Board name="open" piece="dayCell" state="open" size={size} />
        <Node
          name="light_sign_in"
          at={gift}
          scale={isWide ? 0.5 : 0.72}
          opacity={150}
          picture={<Rays />}
          components={[movable(8, { angle: '0 0, 8 360' })]}
        />
      </Node>
      <Sprite
        name="img_reward"
        at={gift}
        scale={isWide ? 0.8 : 0.74}
        anchor={[0.5, 0.5]}
        natural
        components={[movable(1.2, isWide ? nod : { ...nod, y: `0 ${giftY}, .2 ${giftY + 10}, .4 ${giftY}, 1.2 ${giftY}` })]}
      />
      <Node name="received2">
        <Board name="taken" piece="dayCell" state="taken" size={size} opacity={215} />
        <Node name="check" at={gift} picture={icon('check', { size: 78 })} />
      </Node>
      <Words name="lb_day" at={[0, height / 2 - 27]} size={[width - 22, 42]} fontSize={30} outlineWidth={4} />
      <Words
        name="lb_name"
        at={isWide ? [64, -24] : [0, -height / 2 + 54]}
        size={isWide ? [width - 176, 72] : [width - 14, 96]}
        fontSize={isWide ? 34 : 26}
        lineHeight={isWide ? 40 : 30}
        outline={undefined}
      />
    </Node>
  );
};

export default <DayItem />;
