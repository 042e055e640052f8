import { endIn } from '../../../uikit/countdown';
import { Panel, type YunyingIconInfo } from '../../../uikit/panel';

/** Where an icon stands. */
const HIDDEN = 3;
export const LEFT = 1;
export const RIGHT = 2;

/** An event or an offer that runs, as the main screen shows it. */
export interface ActivityIcon extends Omit<YunyingIconInfo, 'leftTime'> {
  /** On the clock; 0 for none. */
  end: number;
}
type Icons = readonly ActivityIcon[];

const iconOf = ({ leftTime, ...icon }: YunyingIconInfo): ActivityIcon => ({
  ...icon,
  end: endIn(leftTime),
});

/** Events that go with a place which the channel may have closed: by their ids, with the panel ids of the places. */
const placeOf: Readonly<Record<number, number>> = {
  1001: Panel.FOG_WAR,
  1011: Panel.BATTLEFIELD,
  1012: Panel.FISHING,
};
export const isAllowed = ({ id }: YunyingIconInfo, isClosed: (panel: number) => boolean) =>
  !placeOf[id] || !isClosed(placeOf[id]);

/** Each of these events has an offer with an icon of its own. */
const withOffer = [103_062, 103_063, 103_064];
export const SPECIAL_OFFER = 103_200;
const specialOffer = (red: number): ActivityIcon => ({
  id: 999,
  icon: SPECIAL_OFFER,
  panelID: Panel.FESTIVAL_SHOP_511,
  pos: LEFT,
  sortID: 999,
  name: '18元特惠',
  end: 0,
  red,
});

const sorted = (icons: Icons) => icons.toSorted((a, b) => b.sortID - a.sortID);

/** All that the server names. Of several that lead to one panel, the first one stays. */
export function listed(all: readonly YunyingIconInfo[], others: Icons): Icons {
  const icons: ActivityIcon[] = [];
  for (const info of all) {
    if (info.pos === HIDDEN) continue;
    if (withOffer.includes(info.icon)) icons.push(specialOffer(info.red));
    if (![...others, ...icons].some(({ panelID }) => panelID === info.panelID)) icons.push(iconOf(info));
  }
  return sorted(icons);
}

/** One is new, or has changed. */
export function updated(before: Icons, info: YunyingIconInfo): Icons {
  if (info.pos === HIDDEN) return before;
  const icons = reddened(before, info.panelID, info.red);
  const isKnown = icons.some(({ id }) => id === info.id);
  const now = isKnown ? icons.map((icon) => (icon.id === info.id ? iconOf(info) : icon)) : [...icons, iconOf(info)];
  return sorted(now);
}

/** The first icon that leads to a panel gets its red dot, or loses it. */
export function reddened(icons: Icons, panel: number, red: number): Icons {
  const first = icons.find(({ panelID }) => panelID === panel);
  return icons.map((icon) => (icon === first ? { ...icon, red } : icon));
}
