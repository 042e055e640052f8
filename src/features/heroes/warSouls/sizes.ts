import { PAGE_HEIGHT } from '../window/sizes';

/** So far above the end of the page the sky begins: the tabs stand on its lower edge. */
export const SKY = PAGE_HEIGHT + 52;
