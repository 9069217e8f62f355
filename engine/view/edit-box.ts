import { Component } from '../component/component';
import { component, stored } from '../component/registry';

/** A line to type into. Its node emits "return" when the player has finished. */
@component('EditBox')
export class EditBox extends Component {
  @stored text = '';
  @stored hint = '';
  @stored size = 32;
  @stored maxLength = 20;
  @stored numeric = false;
}
