/** The list stands below the podium; boards with a choice of camps have that above it. */
export const LIST = { top: 426, topBelowCamps: 494, bottom: 1124 };
