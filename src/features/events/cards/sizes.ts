/**
 * Size of the card, shared by its drawing, scene and panel.
 */
export const CARD = { width: 660, height: 596 };
