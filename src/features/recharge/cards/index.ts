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
const panelOf = ({ card }: ReceivedFields['GC_TEQUAN_CARD_QUERY']) => monthCards[card.type] ?? 0;

eventPage(() => MonthCard2Panel.instance, {
  ids: [Panel.SUPREME_CARD],
  answers: ['GC_TEQUAN_CARD_QUERY'],
  panelOf,
  home,
});
eventPage(() => MonthCard1Panel.instance, {
  ids: [Panel.HONOUR_CARD],
  answers: ['GC_TEQUAN_CARD_QUERY'],
  panelOf,
  home,
});
eventPage(() => LifeCardPanel.instance, {
  ids: [Panel.LIFE_CARD],
  answers: ['GC_LIFE_QUERY', 'GC_ABS_ACT_GET'],
  home,
});
eventPage(() => TianxuanPanel.instance, {
  ids: [Panel.CHOSEN_PRIVILEGE],
  answers: ['GC_LIFE_QUERY', 'GC_ABS_ACT_GET'],
  home,
});
eventPage(() => SdtequanPanel.instance, { ids: [Panel.SWEEP_PRIVILEGE], answers: ['GC_LIFE_QUERY'], home });
eventPage(() => InfinitealCallPanel.instance, {
  ids: [Panel.ENDLESS_SUMMONS],
  answers: ['GC_LIFE_QUERY', 'GC_ABS_ACT_GET'],
  home,
});
eventPage(() => CaoyunPanel.instance, { ids: [Panel.GRAIN_PRIVILEGE], answers: ['GC_LIFE_QUERY'], home });
eventPage(() => HappyFishPrivilegePanel.instance, {
  ids: [Panel.FISHING_PRIVILEGE],
  answers: ['GC_LIFE_QUERY'],
  home,
});
