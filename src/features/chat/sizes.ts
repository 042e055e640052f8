/** Of a line in the chat, and of the texts in it. */
export const LINE_WIDTH = 592;
export const TALK_TEXT = 440;
export const CARD_TEXT = 300;
export const NOTICE_TEXT = 464;
