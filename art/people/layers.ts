/** Collects the pictures of a figure from back to front. */

import type { RigAttachment, RigSlot } from 'jsx';
import { line } from '../base';
import { inkLine } from '../rig/frame';
import { strengthen } from './ink';

export class Layers {
  slots: RigSlot[] = [];
  attachments: Record<string, RigAttachment> = {};
  /** Width of the ink line. */
  line: number;

  constructor(private strength: number) {
    this.line = +(line * strength).toFixed(1);
  }

  /** One picture on a bone; without a picture the place stays free for a game to fill. */
  add(name: string, bone: string, svg?: string, { x = 0, y = 0 } = {}) {
    if (svg) this.store(name, svg, { x, y });
    this.slots.push({ name, bone, attachment: svg ? name : undefined });
  }

  /** A picture that can be exchanged: all of them are kept, one is shown. */
  choose(name: string, bone: string, pictures: Record<string, string>, chosen?: string, { x = 0, y = 0, group = name } = {}) {
    for (const [key, svg] of Object.entries(pictures)) this.store(`${group}.${key}`, svg, { x, y });
    this.slots.push({ name, bone, attachment: chosen && `${group}.${chosen}` });
  }

  store(name: string, svg: string, rest: Omit<RigAttachment, 'picture'> = { x: 0, y: 0 }) {
    this.attachments[name] = { picture: `<g ${inkLine(this.line)}>${strengthen(svg, this.strength)}</g>`, ...rest };
  }
}
