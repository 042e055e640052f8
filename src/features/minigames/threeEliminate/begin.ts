/*
 * Hands out the login panel as the game's first page.
 */
import { ThreeEliminateLoginPanel } from './ThreeEliminateLoginPanel';

export const firstPage = () => ThreeEliminateLoginPanel.instance;
