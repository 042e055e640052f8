import type { PanelId } from '../../data/PanelId';
import type { BasePanel } from '../BasePanel';

/** What came with the request to open a panel. */
export type PanelArgs = readonly unknown[];
type Place = () => BasePanel | undefined;
type Way = (args: PanelArgs, id: number) => void;

export const places = new Map<number, Place>();
export const ways = new Map<number, Way>();
export const closings: ((id: number) => boolean)[] = [];

/** The panels that ids stand for: `panels({ [PanelId.PANEL_ID_2]: () => ShopPanel.instance })` */
export const panels = (entries: Partial<Record<PanelId, Place>>) => enter(places, entries);

/**
 * How ids open, where it is not the `open()` of their panel: `opens({ [PanelId.PANEL_ID_2]: () => ZahuopuPanel.instance.show() })`
 */
export const opens = (entries: Partial<Record<PanelId, Way>>) => enter(ways, entries);

/** Says of any id whether its panel is closed, whatever else would allow it. */
export const closes = (isClosed: (id: number) => boolean) => {
  closings.push(isClosed);
};

function enter<T>(map: Map<number, T>, entries: Partial<Record<PanelId, T>>) {
  for (const [key, value] of Object.entries(entries)) {
    const id = Number(key);
    if (map.has(id)) throw new Error(`Panel id ${id} is registered twice`);
    map.set(id, value);
  }
}
