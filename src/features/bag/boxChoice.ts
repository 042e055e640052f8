import type { Tabs } from '../../engine/controls/Tabs';
import type { ItemInfo } from '../../net/records';

/** The camps of what hero boxes offer, in the order of their tabs. */
export const CAMPS = [3, 2, 1, 4, 5, 6, 7];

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
