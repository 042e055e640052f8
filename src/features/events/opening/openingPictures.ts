import { Panel } from '../../../data/Panel';
import type { EventTab } from '../../../gamekit/events/EventGroups';

/** Where the server does not choose, each page has its own. */
const usual: Readonly<Record<number, number>> = {
  [Panel.OPENING_GOALS]: 11602,
  [Panel.OPENING_GOALS_418]: 11603,
  [Panel.OPENING_GOALS_419]: 11606,
  [Panel.OPENING_TARGETS]: 11608,
  [Panel.LEVEL_GIFTS]: 11610,
};

export function openingPictures({ panelID }: Pick<EventTab, 'panelID'>, ad: number) {
  const look = ad || usual[panelID];
  return { ground: `kaifu/bg_${look}.jpg`, imgTitle: `cn/kaifu/img_${look}.png` };
}
