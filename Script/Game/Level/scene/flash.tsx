import { swatch } from 'art';
import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { placeSize } from './place';

/** A camera's flash, last on the stage: `snap` of a photo level sets it off. */
export const Flash = (): NodeData => <Node name="light" size={placeSize} picture={swatch('#FFFFFF')} hidden />;
