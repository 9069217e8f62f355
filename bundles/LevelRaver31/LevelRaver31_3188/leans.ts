/** How they sleep on their feet, in degrees to the left. */
export const leans = { leftMan: -5, teacher: 6, leftWoman: -6, rightMan: 5 };
