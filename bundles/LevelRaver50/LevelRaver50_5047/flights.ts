type Place = readonly [x: number, y: number];

export interface Flight {
  /** What the passenger does on board. */
  rides: 'cheer' | 'astride' | 'hips';
  /** Where it keeps the plane company, and where it flies once the plane has gone; both from the middle of the stage. */
  beside: Place;
  parade: Place;
  /** Where the bubble points to meanwhile. */
  words: Place;
}

/** The eight ways off the plane, from back to front. */
export const flights = {
  sp_pack: { rides: 'cheer', beside: [-295, -450], parade: [-250, -20], words: [-290, -215] },
  sp_chair: { rides: 'astride', beside: [290, 275], parade: [0, 160], words: [215, 295] },
  sp_bird: { rides: 'cheer', beside: [320, -60], parade: [265, 5], words: [310, 175] },
  sp_silk: { rides: 'cheer', beside: [-160, -625], parade: [-35, -290], words: [-160, -400] },
  sp_stewardess: { rides: 'astride', beside: [130, -600], parade: [180, -450], words: [70, -335] },
  sp_extinguisher: { rides: 'astride', beside: [-280, -595], parade: [-245, -290], words: [-280, -440] },
  sp_wing: { rides: 'hips', beside: [-20, -580], parade: [-190, -565], words: [-20, -400] },
  sp_sword: { rides: 'hips', beside: [300, -600], parade: [50, -590], words: [290, -420] },
} satisfies Record<string, Flight>;

export type FlightName = keyof typeof flights;

/** How large they are beside the plane. */
export const distant = 0.6;

/** From one place in the queue to the one before it. */
export const step = { x: 100, y: -40 };
