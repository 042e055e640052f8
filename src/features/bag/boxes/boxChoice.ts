import { CAMPS } from '../../../data/camps';
import type { Tabs } from '../../../engine/controls/Tabs';
import type { ItemInfo } from '../../../net/records';

const campOf = ({ suipian: [fragment] }: ItemInfo) => fragment?.camp ?? 0;

/** Shows the camps from which there is something, and chooses the first. */
export function showCamps(tabs: Tabs, offers: readonly ItemInfo[]) {
  const offered = CAMPS.map((camp) => offers.some((offer) => campOf(offer) === camp));
  offered.forEach((isOffered, i) => {
    const tab = tabs.item(i);
    if (tab) tab.visible = isOffered;
  });
  tabs.arrange();
  tabs.selected = offered.indexOf(true);
}

/** What there is from the chosen camp, or everything. */
export const offersOf = (tabs: Tabs, offers: readonly ItemInfo[]) =>
  tabs.selected < 0 ? offers : offers.filter((offer) => campOf(offer) === CAMPS[tabs.selected]);
