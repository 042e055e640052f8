/** The front of the palace, and where its doors begin. */
export const PALACE = { width: 720, height: 640, doors: 114 };
/** From one door to the next, and how wide each of them is. */
export const STEP = 94;
export const DOOR = 90;
/** The wheel in the forge. */
export const WHEEL = 590;
