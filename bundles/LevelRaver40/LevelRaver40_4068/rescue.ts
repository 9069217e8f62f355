/**
 * How far each moves when help has come: the men are hauled up, the goat climbs the cliff, the doctor drifts out of the way, and she
 * speaks from where she sits.
 */
export const atTheRescue = {
  bestieAll: [0, 72],
  manAll: [0, 72],
  washing: [0, 72],
  luckyGoat: [-297, 900],
  doctorBelow: [22, -500],
  girlSay: [-116, 38],
} as const;
