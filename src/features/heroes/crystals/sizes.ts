/** Of one attribute. */
export const LINE = 40;

/** Of the dialogs, with crystals of four attributes. */
export const TIP_HEIGHT = 530;
export const CHANGE_HEIGHT = 734;
export const UP_HEIGHT = 854;
export const SUCCESS_HEIGHT = 574;
