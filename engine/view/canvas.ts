import { Component } from '../component/component';
import { component, stored } from '../component/registry';

/** The scene's frame on the screen. Setting a flag fits at once; the node then takes the visible size, centred. */
@component('Canvas')
export class Canvas extends Component {
  static readonly design = { width: 750, height: 1334 };
  @stored fitWidth = true;
  @stored fitHeight = false;
}
