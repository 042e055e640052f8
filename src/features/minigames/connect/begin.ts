/*
 * Hands over the line-drawing game's page, asking for it only when called.
 */
import { ConnectGame } from './ConnectGame';

export const firstPage = () => ConnectGame.instance;
