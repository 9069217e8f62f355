import { Component } from '../component/component';
import { component, stored } from '../component/registry';

/** Clips the drawing and the touches of what lies below its node. */
@component('Mask')
export class Mask extends Component {
  @stored shape: 'rectangle' | 'ellipse' = 'rectangle';
}
