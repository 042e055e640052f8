/*
 * Names the range as the page the small game opens with.
 */
import { shejianPanel } from './shejianPanel';

export const firstPage = () => shejianPanel.instance;
