/** The player's two switches; the game connects them with his record. */
export const switches = {
  isSoundOn: () => true,
  isMusicOn: () => true,
};
