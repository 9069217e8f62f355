/** The doors stand one behind the other up the hill, each smaller by this much. All of them shrink towards one point. */
export const shrinking = 0.92;
export const doorCount = 10;
