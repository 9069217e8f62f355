/** Skulls. All have the same crown, so that every hair style and hat fits; they differ in jaw, width and length. */

export type Skull = {
  /** The outline by the height of the chin: an open mouth pulls it down. */
  path: (chin: number) => string;
  /** How much lower than usual the chin lies. */
  longer?: number;
  /** The whole head, with its hair, is narrower or wider by this factor. */
  width?: number;
  /** The jaw has no room for a mouth of full width. */
  narrow?: boolean;
};

const crown = 'M-95-16C-97-78-58-110 0-110S97-78 95-16';

export const skulls = {
  round: { path: (chin) => `M-96-12C-98-76-58-110 0-110S98-76 96-12C94 46 58 ${chin} 0 ${chin}S-94 46-96-12Z` },
  square: {
    path: (chin) =>
      'M-94-18C-96-80-58-110 0-110S96-80 94-18C95 14 96 36 88 54' +
      `C79 ${chin - 10} 44 ${chin} 0 ${chin}S-79 ${chin - 10}-88 54C-96 36-95 14-94-18Z`,
  },
  pointed: { path: (chin) => `M-96-14C-98-76-58-110 0-110S98-76 96-14C95 30 52 ${chin + 2} 0 ${chin + 2}S-95 30-96-14Z` },
  chubby: {
    path: (chin) =>
      'M-90-24C-92-80-54-110 0-110S92-80 90-24C106 0 112 38 92 62' +
      `C70 ${chin - 6} 34 ${chin} 0 ${chin}S-70 ${chin - 6}-92 62C-112 38-106 0-90-24Z`,
  },
  oval: { narrow: true, longer: 14, width: 0.92, path: (chin) => `${crown}C95 52 56 ${chin} 0 ${chin}S-95 52-95-16Z` },
  heart: {
    narrow: true,
    longer: 16,
    width: 0.95,
    path: (chin) => `${crown}C97 44 66 ${chin - 34} 22 ${chin - 6}Q0 ${chin + 6}-22 ${chin - 6}C-66 ${chin - 34}-97 44-95-16Z`,
  },
  long: { longer: 34, width: 0.84, path: (chin) => `${crown}C94 70 76 ${chin} 0 ${chin}S-94 70-95-16Z` },
  /** Cheekbones, and hollows under them. */
  gaunt: {
    narrow: true,
    longer: 30,
    width: 0.86,
    path: (chin) =>
      `${crown}C100 14 96 32 80 48C72 58 74 ${chin - 44} 56 ${chin - 20}Q40 ${chin} 0 ${chin}T-56 ${chin - 20}` +
      `C-74 ${chin - 44}-72 58-80 48C-96 32-100 14-95-16Z`,
  },
  /** A hero's jaw. */
  chiselled: {
    longer: 26,
    width: 0.9,
    path: (chin) =>
      `${crown}L90 ${chin - 56}Q89 ${chin - 44} 78 ${chin - 35}L42 ${chin - 6}Q34 ${chin} 22 ${chin}H-22Q-34 ${chin}-42 ${chin - 6}` +
      `L-78 ${chin - 35}Q-89 ${chin - 44}-90 ${chin - 56}Z`,
  },
  brick: {
    longer: 28,
    width: 0.94,
    path: (chin) => `${crown}L104 ${chin - 46}Q106 ${chin} 56 ${chin}H-56Q-106 ${chin}-104 ${chin - 46}Z`,
  },
  /** Jowls. */
  pear: {
    longer: 22,
    width: 0.92,
    path: (chin) => `${crown}C96 10 122 34 120 66C118 ${chin - 8} 60 ${chin} 0 ${chin}S-118 ${chin - 8}-120 66C-122 34-96 10-95-16Z`,
  },
  broad: { longer: 8, width: 1.08, path: (chin) => `${crown}C106 56 72 ${chin} 0 ${chin}S-106 56-95-16Z` },
} satisfies Record<string, Skull>;

/** How far below the middle of the head the chin lies. */
export const chinOf = (skull: Skull, jaw = 0) => 92 + (skull.longer ?? 0) + jaw;
