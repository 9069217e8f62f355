import { colours, icon, shape } from 'art';
import { Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { moving } from '../resources/elements/movement';
import { Popup, room } from '../resources/elements/popup';
import { Prize } from '../resources/elements/prize';
import { Ink, Words } from '../resources/elements/words';

const KeyForAStar = () => (
  <g>
    {icon('star', { x: -96, y: 6, size: 190, turn: -12 })}
    {icon('key', { x: 84, size: 190 })}
  </g>
);

/** Points at WeChat's own menu. */
const Arrow = () => (
  <Node name="arrowNode" size={[120, 120]} edges={{ right: 75, top: 140 }}>
    <Node
      name="arrow"
      picture={shape('M0 -46L44 8H19V54H-19V8H-44Z', colours.yellow)}
      components={[moving(0.4, { y: '0 20, .2 40, .4 20' })]}
    />
  </Node>
);

export default (
  <Popup
    name="WXCollectionPopup"
    title="hosts.favourites.title"
    tone="green"
    mood="wink"
    closes="cross"
    closer="background"
    height={700}
    beside={<Arrow />}
    inside={[
      <Prize name="awardNode" y={144} picture={<KeyForAStar />}>
        <Words name="amount" text="×1" at={[170, -70]} fontSize={54} colour="#ffc42e" outlineWidth={7} />
      </Prize>,
      <Ink name="body" say="hosts.favourites.how" at={[0, -66]} size={[room, 150]} fontSize={36} bold />,
    ]}
  >
    <BigButton name="btnReceive" at={[0, -226]} />
  </Popup>
);
