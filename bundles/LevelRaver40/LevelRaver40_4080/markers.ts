/** The question mark beside each dish, in the order of those who belong there; the last is the couple's. */
export const markers = ['#m13', '#m9', '#m10', '#m1', '#m14', '#m3', '#m11', '#m8', '#m4', '#m5', '#m2', '#m6', '#m7', '#m12'];
