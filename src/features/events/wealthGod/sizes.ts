/** Of seven prizes. */
export const PAGE = { width: 636, height: 492 };
