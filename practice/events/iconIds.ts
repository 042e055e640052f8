import { Panel } from '../../src/data/Panel';

/** Icons of the city that clients know by other numbers than those of their panels. */
const ids: Partial<Record<number, number>> = {
  [Panel.FOG_WAR]: 1001,
  [Panel.BATTLEFIELD]: 1011,
  [Panel.FISHING]: 1012,
};
export const iconId = (panel: number) => ids[panel] ?? panel;
