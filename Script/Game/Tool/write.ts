import { Label, type Node } from 'engine';

/** Sets the text of a node that has one. */
export function write(node: Node | null | undefined, text: string) {
  const label = node?.getComponent(Label);
  if (label) label.text = text;
}
