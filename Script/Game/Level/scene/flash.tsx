import { Node } from 'engine/scene';
import type { NodeData } from 'jsx';
import { placeSize } from './place';

/** A camera's flash, last on the stage: `snap` of a photo level sets it off. */
export const Flash = (): NodeData => (
  <Node name="light" size={placeSize} picture={<rect x={-4} y={-4} width={8} height={8} fill="#FFFFFF" />} hidden />
);
