/** The heir's seven suits, from the outermost. */
export const suitNames = ['redCloth', 'orangeCloth', 'yellowCloth', 'greenCloth', 'qingCloth', 'blueCloth', 'purpleCloth'];
