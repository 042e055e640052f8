/*
 * Hands out the map panel as the page to begin with.
 */
import { PlaneWarMapPanel } from './PlaneWarMapPanel';

export const firstPage = () => PlaneWarMapPanel.instance;
