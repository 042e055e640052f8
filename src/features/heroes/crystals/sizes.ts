/** Of one attribute. */
export const LINE = 40;

/** Of the dialogs, with crystals of four attributes. */
export const TIP_HEIGHT = 530;
export const CHANGE_HEIGHT = 720;
export const UP_HEIGHT = 840;
export const SUCCESS_HEIGHT = 574;
