/*
 * Gives out the page with which the sliding-block game begins.
 */
import { HRDLoadPanel } from './HRDLoadPanel';

export const firstPage = () => HRDLoadPanel.instance;
