/** The game's own names for its common sounds, and the recipe or tune behind each. Levels name a recipe itself: '~snore'. */
export const names: Record<string, string> = {
  bgm: 'main',
  bgmHorror: 'tense',
  click: 'tap',
  closeCabinet: 'cabinetClose',
  closeDoor: 'doorBang',
  countDown: 'tick',
  gameOver: 'lose',
  gameSuccess: 'win',
  knockOnDoor: 'knock',
  openCabinet: 'cabinetOpen',
  openCurtain: 'curtain',
  openDoor: 'doorOpen',
  pushBed: 'scrape',
  smashPorcelain: 'porcelain',
  smashWall: 'wallSmash',
  smashWood: 'woodSmash',
  turnPage: 'page',
  yes: 'right',
  scissorCut: 'snip',
  throwOut: 'whoosh',
  openClothes: 'cloth',
  error: 'wrong',
  keyDown: 'key',
  'Audio/Plot/building': 'building',
};

/** Heard so early and so often that they are made while the game starts. */
export const common = ['click', 'yes', 'error', 'openDoor'];
