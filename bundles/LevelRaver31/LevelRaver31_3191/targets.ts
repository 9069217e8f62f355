/** Which of the sixteen things can be put on whom. */
import type { MateMoveRule } from 'Script/Game/Level/matching/LevelMate8';

export const agents = ['right', 'middle', 'left'] as const;
export type Agent = (typeof agents)[number];

export interface Piece {
  item: number;
  owner: Agent;
  /** Of a kind one wears one piece only; trinkets add up. */
  kind: 'Hair' | 'Cloth' | 'shoes' | 'prop' | 'trinket';
  /** What is seen once it is worn. */
  addNode: string;
  /** Where that goes, on targets 1, 2 and 3. */
  parents: readonly [string, string, string];
}

export const [dress, redHeels, hammer, bomb] = [7, 8, 10, 16];

export const pieces: readonly Piece[] = [
  { item: 1, owner: 'right', kind: 'Hair', addNode: '$r2-6', parents: ['rightHair2', 'rightHairM2', 'rightHairL2'] },
  { item: 2, owner: 'right', kind: 'Cloth', addNode: '$r2-3', parents: ['rightCloth2', 'rightClothM2', 'rightClothL2'] },
  { item: 3, owner: 'right', kind: 'shoes', addNode: 'siwaOne', parents: ['rightShoe', 'rightShoeM', 'rightShoeL'] },
  { item: 4, owner: 'right', kind: 'prop', addNode: '$r2-7', parents: ['pibian', 'pibianM', 'pibianL'] },
  { item: 5, owner: 'right', kind: 'trinket', addNode: 'kuaizi0', parents: ['kuaizi', 'kuaiziM', 'kuaiziL'] },
  { item: 6, owner: 'middle', kind: 'Hair', addNode: '$r1-13', parents: ['middleHair2', 'middleHairL2', 'middleHairR2'] },
  { item: 7, owner: 'middle', kind: 'Cloth', addNode: '$r1-9', parents: ['middleCloth2', 'middleClothL2', 'middleClothR2'] },
  { item: 8, owner: 'middle', kind: 'shoes', addNode: '$r1-14', parents: ['middleShoe', 'middleShoeL', 'middleShoeR'] },
  { item: 9, owner: 'middle', kind: 'prop', addNode: '$r1-15', parents: ['cup', 'cupL', 'cupR'] },
  { item: 11, owner: 'left', kind: 'Hair', addNode: '$r3-3', parents: ['leftHair2', 'leftHairR2', 'leftHairM2'] },
  { item: 12, owner: 'left', kind: 'Cloth', addNode: '$r3-5', parents: ['leftCloth2', 'leftClothR2', 'leftClothM2'] },
  { item: 13, owner: 'left', kind: 'shoes', addNode: '$r3-4', parents: ['leftShoe', 'leftShoeR', 'leftShoeM'] },
  { item: 14, owner: 'left', kind: 'prop', addNode: '$r3-6', parents: ['wine', 'wineR', 'wineM'] },
  { item: 15, owner: 'left', kind: 'trinket', addNode: '$r3-7', parents: ['pen', 'penR', 'penM'] },
  { item: 16, owner: 'middle', kind: 'trinket', addNode: '', parents: ['xiong2', 'xiongL2', 'xiongR2'] },
];

/** A piece's targets count from its owner, leftwards and round: 0 is the first. */
export const placeOf = ({ owner }: Piece, agent: Agent) => (agents.indexOf(agent) - agents.indexOf(owner) + 3) % 3;
export const connectorOf = (piece: Piece, agent: Agent) => `${placeOf(piece, agent) + 1}_${piece.item}Connector`;

/** What she wore there before, and her targets for the other pieces of that kind. */
function closedBy(piece: Piece, agent: Agent): string[] {
  const { kind, item } = piece;
  if (kind === 'trinket') return [];
  const closed = pieces.filter((other) => other.kind === kind && other !== piece).map((other) => connectorOf(other, agent));
  if (kind === 'Hair' || kind === 'Cloth') closed.push(`${agent}${kind}1`);
  if (item === redHeels) closed.push(`${agent}foot`);
  return closed;
}

export const rules: MateMoveRule[] = [
  ...pieces.map((piece) => ({
    moveName: `1_${piece.item}`,
    addNode: piece.addNode,
    connectors: piece.parents.map((parentNode, place) => {
      const agent = agents[(agents.indexOf(piece.owner) + place) % 3];
      return { name: connectorOf(piece, agent), parentNode, closeNode: closedBy(piece, agent), tips: place ? 0 : 1 };
    }),
  })),
  { moveName: `1_${hammer}`, addNode: '', connectors: [{ name: '1_10Connector', parentNode: '', closeNode: [], tips: 1 }] },
];
