import { eventPage, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import {
  CaoyunPanel,
  HappyFishPrivilegePanel,
  InfinitealCallPanel,
  LifeCardPanel,
  SdtequanPanel,
  TianxuanPanel,
} from './lifetimeCards';
import { MonthCard1Panel, MonthCard2Panel } from './monthCards';

/** By the type of a card. */
const monthCards = [undefined, Panel.SUPREME_CARD, Panel.HONOUR_CARD];
const about = {
  GC_TEQUAN_CARD_QUERY: ({ card }: ReceivedFields['GC_TEQUAN_CARD_QUERY']) => ({ panelId: monthCards[card.type] ?? 0 }),
};

eventPage(MonthCard2Panel, { ids: [Panel.SUPREME_CARD], about });
eventPage(MonthCard1Panel, { ids: [Panel.HONOUR_CARD], about });
eventPage(LifeCardPanel, { ids: [Panel.LIFE_CARD] });
eventPage(TianxuanPanel, { ids: [Panel.CHOSEN_PRIVILEGE] });
eventPage(SdtequanPanel, { ids: [Panel.SWEEP_PRIVILEGE] });
eventPage(InfinitealCallPanel, { ids: [Panel.ENDLESS_SUMMONS] });
eventPage(CaoyunPanel, { ids: [Panel.GRAIN_PRIVILEGE] });
eventPage(HappyFishPrivilegePanel, { ids: [Panel.FISHING_PRIVILEGE] });
