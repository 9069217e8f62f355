import { Node } from 'engine/scene';
import { Juggling } from '../resources/elements/juggling';
import { Popup } from '../resources/elements/popup';

/** Nothing can be touched, not even to close it. */
export default (
  <Popup name="AdLoadingPopup" beside={<Node name="cancelMask" size={[750, 1334]} edges="fill" blocks />}>
    <Juggling />
  </Popup>
);
