/** How far each moves when help has come: the men are hauled up, the goat climbs the cliff, the doctor drifts out of the way. */
export const atTheRescue = {
  bestieAll: [0, 72],
  manAll: [0, 72],
  washing: [0, 72],
  luckyGoat: [-297, 900],
  doctorBelow: [22, -500],
} as const;
