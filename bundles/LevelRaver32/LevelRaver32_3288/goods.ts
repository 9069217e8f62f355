/** Something unpaid. It is tapped at "sugarClickNode" and ends up at "sugarClue". */
export interface Good {
  name: string;
  customer: number;
  excuse: string;
  /** In plain sight. It shows in the glass too, where "sugarLensNode" takes the tap. */
  seen?: boolean;
  hides: readonly string[];
}

export const goods: readonly Good[] = [
  { name: 'sugar', customer: 1, excuse: 'level3288.sound7', seen: true, hides: ['sugar', 'sugar2'] },
  { name: 'huanggua', customer: 1, excuse: 'level3288.sound8', hides: ['huangguaBao', 'huangguaAll'] },
  { name: 'baozi', customer: 1, excuse: 'level3288.sound9', hides: ['baozi', 'steam'] },
  { name: 'bean', customer: 2, excuse: 'level3288.sound10', seen: true, hides: ['bean1', 'bean2'] },
  { name: 'meat', customer: 2, excuse: 'level3288.sound11', hides: ['meat'] },
  { name: 'pangxie', customer: 2, excuse: 'level3288.sound12', hides: ['pangxie', 'pinch'] },
  { name: 'drink', customer: 2, excuse: 'level3288.sound13', hides: ['drink', 'straw'] },
  { name: 'cat', customer: 3, excuse: 'level3288.sound15', seen: true, hides: ['cat1', 'cat2'] },
  { name: 'cake', customer: 3, excuse: 'level3288.sound16', hides: ['cake1', 'cake2'] },
  { name: 'liulian', customer: 3, excuse: 'level3288.sound14', hides: ['liulian', 'spikes'] },
  { name: 'wig', customer: 4, excuse: 'level3288.sound17', seen: true, hides: ['wig', 'wig2'] },
  { name: 'teeche', customer: 4, excuse: 'level3288.sound19', seen: true, hides: ['teeche', 'teeche2'] },
  { name: 'pao', customer: 4, excuse: 'level3288.sound18', hides: ['pao'] },
];

export const goodsOf = (customer: number) => goods.filter((good) => good.customer === customer);

/** The false teeth come out by a swipe. */
export const touchNodeOf = ({ name }: Good) => (name === 'teeche' ? 'teecheTouchNode' : `${name}ClickNode`);

/** How large a good is on the rack. */
export const shelved = 0.66;
