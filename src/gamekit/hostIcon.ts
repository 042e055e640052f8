import type { Panel } from '../data/Panel';
import type { Wording } from '../engine/text/written';
import { entry } from '../uikit/entry';

export interface HostIcon {
  name: Wording;
  /** In `yunying/main/`. */
  picture: number;
  /** Something can be taken there. */
  isRed?: boolean;
}

/** The way from the city to something that the host or the channel offers; without an icon it goes away again. */
export const hostIcon = entry((_panel: Panel, _icon?: HostIcon) => {});

/** The player has seen what was red there. */
export const seenIcon = entry((_panel: Panel) => {});
