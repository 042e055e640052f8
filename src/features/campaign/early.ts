/*
 * Connects the campaign to the rest of the game as soon as the module is loaded. It ties panel ids
 * to the panels that answer them, passes server messages on to their receivers and tells the end
 * of a campaign fight which buttons to offer. It also fetches the page's files ahead of time,
 * after the city has been entered.
 */
import { ResLoader } from '../../base/ResLoader';
import { cityEntered } from '../../boot/cityEntry';
import { SessionHandler } from '../../boot/SessionHandler';
import { Combat } from '../../data/Combat';
import { areOffersHeld } from '../../data/PopupQueue';
import { isAdvanceHeld } from '../../gamekit/fights/entries';
import { fights } from '../../gamekit/fights/fights';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { ReceiveOrder } from '../../net/receive';
import { EventBus, opens, Panel, panel, receive } from '../../uikit/panel';
import { resourceOf } from '../../uikit/panelFiles';
import { ZZHasRewardPanel } from './income/ZZHasRewardPanel';
import { ZzHangPanel } from './income/ZzHangPanel';
import { ZzRewardUpPanel } from './income/ZzRewardUpPanel';
import { ZhengZhanPanel } from './page/ZhengZhanPanel';
import { ZzDropPanel } from './page/ZzDropPanel';
import { ZzSdPanel } from './sweep/ZzSdPanel';
import { ZzSdRewardPanel } from './sweep/ZzSdRewardPanel';

/** Where players go most often: it comes as soon as the line has nothing else to do. */
const page = ['zhengzhan/ZhengZhanPanel.scene', 'zhengzhan', 'zhengzhan/camp.png'];
const IDLE = 5;
// Later entries into the city load nothing here, as the files were asked for on the first one.
cityEntered.add((isFirst) => {
  if (isFirst) ResLoader.load(page.map(resourceOf), { priority: IDLE });
});

const GOES_ON = '0';
const CHAPTER_DONE = '2';

fights({
  [Combat.CAMPAIGN]: {
    outcome({ isWon, record: { param } }) {
      // A lost fight, or a hold on advancing, offers neither button. Otherwise the record's param
      // decides: "0" gives the next stage, "2" the next chapter, and other values give none.
      const goesOn = isWon && !isAdvanceHeld();
      return {
        canShare: true,
        next: goesOn && param === GOES_ON ? '下一关' : undefined,
        confirm: goesOn && param === CHAPTER_DONE ? '下一章' : undefined,
      };
    },
  },
});

panel(ZhengZhanPanel, { [Panel.CAMPAIGN]: (page) => page.open() });
panel(ZzHangPanel, { [Panel.IDLE_INCOME]: (gain) => gain.open() });
panel(ZzSdPanel, { [Panel.SWEEP]: (offer) => offer.open() });
panel(ZzSdRewardPanel, { [Panel.SWEEP_REWARDS]: (gain) => gain.open() });
opens({ [Panel.IDLE_INCOME_RAISED]: () => ZzRewardUpPanel.instance.open() });
receive(ZzRewardUpPanel);
receive(ZZHasRewardPanel);
// Nothing is sold to him before he has emptied it.
areOffersHeld.when(() => ZZHasRewardPanel.instance.isFollowed);
// After the panel that shows most help texts.
receive(ZzDropPanel, ReceiveOrder.FEATURES + 1);
receive({
  GC_BATTLE_GOBACK_MAIN({ panelIds }) {
    // The panels to return to are noted before the city is entered, so they are already known when
    // that begins.
    SceneSwitcher.lastPanels = panelIds;
    SessionHandler.GC_ENTER_CITY();
  },
});
EventBus.on('refresh_red', ZhengZhanPanel, () => ZhengZhanPanel.instance.updateXushangRed());
