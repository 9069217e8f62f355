import { icon } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { BigButton } from './big-button';
import { moving } from './movement';
import { Popup, room } from './popup';
import { OnDesktop, Prize } from './prize';
import { Ink, Words } from './words';

const ring = moving(1.3, { angle: '0 0, .2 -30, .4 0, .6 -30, .8 0, 1.3 0' });

/** A day of open levels for a shortcut. `group` holds its phrases; the script shows one of the two buttons. */
export const DesktopGift = ({ name, group }: { name: string; group: string }): NodeData => (
  <Popup
    name={name}
    title={`hosts.${group}.title`}
    mood="proud"
    closes="cross"
    height={760}
    inside={[
      <Prize y={142} picture={<OnDesktop />} />,
      <Node name="icon_time_y" at={[116, 156]} picture={icon('clock', { size: 160 })} components={[ring]} />,
      <Words name="hours" text="24h" at={[116, 56]} fontSize={54} colour="#ffc42e" outlineWidth={7} />,
      <Ink name="addDeskText" say={`hosts.${group}.offer`} at={[0, -96]} size={[room, 160]} fontSize={36} bold />,
      <BigButton name="btnAdd" icon="plus" tone="blue" say={`hosts.${group}.add`} at={[0, -256]} hidden />,
      <BigButton name="btnOk" at={[0, -256]} hidden />,
    ]}
  />
);
