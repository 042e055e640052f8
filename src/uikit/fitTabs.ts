/*
 * Hides the tabs that are not wanted and divides the full width among the others.
 */
import type { Tabs } from '../engine/controls/Tabs';

const GAP = 6;

/** Shows some of the tabs, which share the width. */
export function fitTabs(tabs: Tabs, isShown: (tab: number) => boolean) {
  const items = Array.from({ length: tabs.count }, (_, i) => tabs.item(i)!);
  items.forEach((item, i) => {
    item.visible = isShown(i);
  });
  const seen = items.filter(({ visible }) => visible);
  // Three seen in 300 get 96 each: 3*96 + 2*6 = 300.
  for (const item of seen) item.width = (tabs.width + GAP) / seen.length - GAP;
  tabs.spacing = GAP;
  tabs.arrange();
}
