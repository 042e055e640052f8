/*
 * Names the page on which this game begins.
 */
import { ChoLvScene } from './ChoLvScene';

export const firstPage = () => ChoLvScene.instance;
