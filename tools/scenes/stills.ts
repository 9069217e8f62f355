/** A part of a drawing: the middle (x, y) and the height of what one sees; or the drawing of a whole stage, of which one sees the middle. */
export type Still = string | { art: string; cut: readonly [x: number, y: number, height: number] };

/** Pictures that are shown outside of their level, with their size in units and the name under which they are found. */
export const stills = {
  cover: { file: 'bigCover', width: 300, height: 190 },
  end: { file: 'end', width: 590, height: 370 },
  answer: { file: 'answer', width: 520, height: 520 },
};

export type StillKind = keyof typeof stills;
export const stillKinds = Object.keys(stills) as StillKind[];

export const stillSize = (kind: StillKind) => {
  const { width, height } = stills[kind];
  return { width, height, anchorX: 0.5, anchorY: 0.5 };
};
