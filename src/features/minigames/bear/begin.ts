/*
 * Hands over the bear game's page, asking for it only when called.
 */
import { BearGameMain } from './BearGameMain';

export const firstPage = () => BearGameMain.instance;
