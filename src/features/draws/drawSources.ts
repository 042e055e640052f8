import type { PanelId } from '../../data/PanelId';
import type { ThousandDraws } from './thousandDraws';

type Again = (times: 1 | 10) => void;

const sources = new Map<number, Again>();

/** How panels draw once more: `drawsAgain({ [PanelId.PANEL_ID_1]: () => DrawcardPanel.instance.onBuyAgain() })` */
export function drawsAgain(entries: Partial<Record<PanelId, Again>>) {
  for (const [panel, again] of Object.entries(entries)) sources.set(Number(panel), again);
}
export const againOf = (panel: number) => sources.get(panel);

export const thousandDraws: {
  /** The activity says how its draws stand. */
  state?: () => ThousandDraws;
} = {};
