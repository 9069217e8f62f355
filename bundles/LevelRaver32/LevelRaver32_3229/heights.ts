/** What lies over his head, and how much higher the next thing lies on it. */
export const rises: Record<string, number> = {
  '#yinshuiji': 66,
  '#changpengche': 112,
  '#tianhuaban': 50,
  '#kongtiao': 72,
  '#juzhonpian': 38,
};
/** Where the lowest lies, counted from "headGD". */
export const onTheBar = -50;
