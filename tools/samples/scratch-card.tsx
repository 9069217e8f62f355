import { Node } from 'Script/Game/Level/scene';
import { inked, put, thing } from 'art';

const card = (colour: string) => <rect x={-200} y={-200} width={400} height={400} rx={24} {...inked(colour)} />;
const scrape = { type: 'ToolScrape', maseSizeNode: { $node: 'card' }, maskNode: { $node: 'foil' } };

export const scratchCard = {
  nodes: [
    <Node name="card" size={[400, 400]} components={[scrape]}>
      <Node name="prize" picture={<g>{[card('#FFF3D6'), put(thing('star'), { scale: 2 })]}</g>} />
      <Node name="foil" components={[{ type: 'DrawnMask', inverted: true }]}>
        <Node name="silver" picture={card('#B9B4C7')} />
      </Node>
    </Node>,
  ],
};
