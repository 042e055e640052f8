/*
 * Connects the campaign to the rest of the game when it is imported. It settles which buttons
 * follow a campaign fight, which panel answers to which Panel id and who hears which server
 * message. Panels are handed over as functions, so that an instance is fetched when it is needed
 * and not while modules are still loading.
 */
import { condition } from '../../base/registers';
import { SessionHandler } from '../../boot/SessionHandler';
import { Combat } from '../../data/Combat';
import { fights } from '../../gamekit/fights/fights';
import { ReceiveOrder } from '../../net/receive';
import { EventBus, opens, Panel, panels, receive, receiver } from '../../uikit/panel';
import { SceneSwitcher } from '../city/SceneSwitcher';
import { ZZHasRewardPanel } from './income/ZZHasRewardPanel';
import { ZzHangPanel } from './income/ZzHangPanel';
import { ZzRewardUpPanel } from './income/ZzRewardUpPanel';
import { ZhengZhanPanel } from './page/ZhengZhanPanel';
import { ZzDropPanel } from './page/ZzDropPanel';
import { ZzSdPanel } from './sweep/ZzSdPanel';
import { ZzSdRewardPanel } from './sweep/ZzSdRewardPanel';

const GOES_ON = '0';
const CHAPTER_DONE = '2';
const READY = 1;

/** A won stage leads back to the city, not on to the next one: `isAdvanceHeld.when(() => Guide.isRunning)` */
export const isAdvanceHeld = condition();

fights({
  [Combat.CAMPAIGN]: {
    outcome({ isWon, record: { param } }) {
      // A won fight with param '0' offers the next stage and one with '2' the next chapter. A lost
      // fight, a held advance or another param offers neither.
      const goesOn = isWon && !isAdvanceHeld();
      return {
        canShare: true,
        next: goesOn && param === GOES_ON ? '下一关' : undefined,
        confirm: goesOn && param === CHAPTER_DONE ? '下一章' : undefined,
      };
    },
  },
});

panels({
  [Panel.CAMPAIGN]: () => ZhengZhanPanel.instance,
  [Panel.IDLE_INCOME]: () => ZzHangPanel.instance,
  [Panel.SWEEP]: () => ZzSdPanel.instance,
  [Panel.SWEEP_REWARDS]: () => ZzSdRewardPanel.instance,
});
// These are passing lines without a scene of their own, so the id leads to a call of open and not
// to a panel.
opens({ [Panel.IDLE_INCOME_RAISED]: () => ZzRewardUpPanel.instance.open() });

receive(ZhengZhanPanel);
receive(ZzHangPanel);
// GC_BATTLE_HANG_GET reaches this class as well as ZzHangPanel: one shows the gain, the other
// forgets that the chest was full.
receive(ZZHasRewardPanel);
receive(ZzRewardUpPanel);
receive(ZzSdPanel);
receive(ZzSdRewardPanel);
receive({
  ...receiver(() => ZzDropPanel.instance, 'GC_BATTLE_NODE_DETAIL_QUERY'),
  GC_BATTLE_TONGGUAN_REWARD_QUERY: ({ rewards }) =>
    ZhengZhanPanel.instance.TongguanRedPointHighlight(rewards.some(({ status }) => status === READY)),
  GC_LEVEL_UP: () => ZhengZhanPanel.instance.onLevelUp(),
  GC_BATTLE_GOBACK_MAIN({ panelIds }) {
    // Noted before the city is entered, so that it is in place for whatever runs on entering.
    SceneSwitcher.lastPanels = panelIds;
    SessionHandler.GC_ENTER_CITY();
  },
});
// After the panel that shows most of them.
receive(
  receiver(() => ZzDropPanel.instance, 'GC_HELP_MISC_QUERY'),
  ReceiveOrder.FEATURES + 1,
);
// The event may come while the page is away; updateXushangRed checks that itself.
EventBus.on('refresh_red', ZhengZhanPanel, () => ZhengZhanPanel.instance.updateXushangRed());
