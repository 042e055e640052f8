/*
 * Offers the panel as first page, fetched only when called.
 */
import { TowerDefencePanel } from './TowerDefencePanel';

export const firstPage = () => TowerDefencePanel.instance;
