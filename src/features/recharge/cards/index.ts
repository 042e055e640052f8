import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel, type ReceivedFields } from '../../../uikit/panel';
import {
  CaoyunPanel,
  HappyFishPrivilegePanel,
  InfinitealCallPanel,
  LifeCardPanel,
  SdtequanPanel,
  TianxuanPanel,
} from './lifetimeCards';
import { MonthCard1Panel, MonthCard2Panel } from './monthCards';

const home = Panel.PRIVILEGES;
/** By the type of a card. */
const monthCards = [undefined, Panel.SUPREME_CARD, Panel.HONOUR_CARD];
const monthCard = {
  answers: ['GC_TEQUAN_CARD_QUERY'],
  panelOf: ({ card }: ReceivedFields['GC_TEQUAN_CARD_QUERY']) => monthCards[card.type] ?? 0,
  home,
} as const;
const dailyCard = { answers: ['GC_LIFE_QUERY', 'GC_ABS_ACT_GET'], home } as const;
const onceCard = { answers: ['GC_LIFE_QUERY'], home } as const;

eventPage(() => MonthCard2Panel.instance, { ids: [Panel.SUPREME_CARD], ...monthCard });
eventPage(() => MonthCard1Panel.instance, { ids: [Panel.HONOUR_CARD], ...monthCard });
eventPage(() => LifeCardPanel.instance, { ids: [Panel.LIFE_CARD], ...dailyCard });
eventPage(() => InfinitealCallPanel.instance, { ids: [Panel.ENDLESS_SUMMONS], ...dailyCard });
eventPage(() => TianxuanPanel.instance, { ids: [Panel.CHOSEN_PRIVILEGE], ...dailyCard });
eventPage(() => SdtequanPanel.instance, { ids: [Panel.SWEEP_PRIVILEGE], ...onceCard });
eventPage(() => CaoyunPanel.instance, { ids: [Panel.GRAIN_PRIVILEGE], ...onceCard });
eventPage(() => HappyFishPrivilegePanel.instance, { ids: [Panel.FISHING_PRIVILEGE], ...onceCard });
