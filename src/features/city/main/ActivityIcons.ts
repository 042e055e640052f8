import { PlatformManager } from '../../../boot/PlatformManager';
import type { Image } from '../../../engine/Image';
import { store } from '../../../engine/store';
import { EventBus, Panel, PanelManager, type ReceivedFields, receive } from '../../../uikit/panel';
import { showDot } from '../../../uikit/panels/newsDots';
import { type ActivityIcon, isAllowed, LEFT, listed, reddened, SPECIAL_OFFER, updated } from './activityList';

/** Events that can be a contest across servers, by the kind that the server tells. */
const contests: Readonly<Record<number, number>> = { 2: Panel.FOG_WAR, 4: Panel.FANTASY_LAND };

/** They sell, and do little else. */
const shops: readonly number[] = [
  Panel.OWN_SHOP,
  Panel.OWN_SHOP_5080,
  Panel.FESTIVAL_SHOP_511,
  Panel.TIMED_RECHARGE,
  Panel.PUSHED_GIFTS,
];

/** What runs at the moment. */
export const ActivityIcons = store(
  class ActivityIcons {
    private icons: readonly ActivityIcon[] = [];
    /** What the channel offers besides. */
    private special: readonly ActivityIcon[] = [];
    private all: readonly ActivityIcon[] = [];
    private contest = 0;
    private isKingWarSeen = false;

    isContest({ panelID }: ActivityIcon) {
      return contests[this.contest] === panelID;
    }

    /** In the order in which they stand. */
    getDatas() {
      return this.all;
    }
    getDataByPanel(panel: number) {
      return this.all.find(({ panelID }) => panelID === panel);
    }
    /** The war of kings calls everybody once. */
    isNews({ panelID, red }: ActivityIcon) {
      const calls = panelID === Panel.KING_WAR && !PlatformManager.isInCloseList(Panel.KING_WAR_PEAK);
      return red === 1 || (calls && !this.isKingWarSeen);
    }
    seeKingWar() {
      this.isKingWarSeen = true;
      this.set(this.icons);
    }

    open(icon: ActivityIcon) {
      PanelManager.open(icon.panelID, [icon]);
      // The offer has been seen.
      if (icon.icon === SPECIAL_OFFER) this.updateRed(icon.panelID, 0);
    }

    /** An icon for a service of the channel. */
    addSpecialData(panelID: Panel, icon: number, name = '') {
      if (this.getDataByPanel(panelID)) return;
      const entry = { id: panelID, icon, panelID, name, red: 0, end: 0, pos: LEFT, sortID: 0 };
      this.set(this.icons, [...this.special, entry]);
    }
    delSpecialData(panel: Panel) {
      const icon = this.icons.find(({ panelID }) => panelID === panel);
      if (!this.getDataByPanel(panel)) return;
      this.set(
        this.icons.filter((one) => one !== icon),
        this.special.filter(({ panelID }) => panelID !== panel),
      );
    }

    updateRed(panel: number, red: number) {
      this.set(reddened(this.icons, panel, red), reddened(this.special, panel, red));
    }

    GC_YUNYING_LIST({ icons }: ReceivedFields['GC_YUNYING_LIST']) {
      this.set(
        listed(
          icons.filter((icon) => isAllowed(icon, PlatformManager.isInCloseList)),
          this.special,
        ),
      );
    }
    GC_YUNYING_UPDATE({ icon }: ReceivedFields['GC_YUNYING_UPDATE']) {
      if (!isAllowed(icon, PlatformManager.isInCloseList)) return;
      this.set(updated(this.icons, icon));
    }
    GC_YUNYING_DEL({ iconId }: ReceivedFields['GC_YUNYING_DEL']) {
      this.set(this.icons.filter(({ id }) => id !== iconId));
    }

    GC_KFEXTACT_STATE_QUERY({ actType }: ReceivedFields['GC_KFEXTACT_STATE_QUERY']) {
      this.contest = actType;
      this.set(this.icons);
    }

    private set(icons: readonly ActivityIcon[], special = this.special) {
      this.icons = icons;
      this.special = special;
      this.all = [...icons, ...special];
      EventBus.event('yunying_data_change');
    }
  },
);

receive(ActivityIcons);

/** What sells has something for everybody each day, and the war of kings only calls. */
const canWait = ({ panelID, red }: ActivityIcon) => red !== 1 || shops.includes(panelID);

/** One dot for several icons. */
export function showIconNews(dot: Image, icons: readonly ActivityIcon[], isShown = true) {
  const news = icons.filter((icon) => ActivityIcons.isNews(icon));
  showDot(dot, isShown && news.length > 0, news.every(canWait));
}
