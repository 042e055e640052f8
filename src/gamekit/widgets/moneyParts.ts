import { widget } from '../../engine/scene';
import type { MoneyBarPanel } from '../dialogs/MoneyBarPanel';
import type { MoneyItem } from './MoneyItem';
import type { MoneyItem2 } from './MoneyItem2';
import type { MoneyItem3 } from './MoneyItem3';

/** What the player has of one kind of money, 170 by 60: `moneyItem({ name: 'gold', x: 300 })`, `ui.gold.setType(Money.JINBI)`. */
export const moneyItem = widget<MoneyItem>('module/component/MoneyItem', 'component/MoneyItem');
/** An amount that the panel tells of, 170 by 60: `moneyItem2({ name: 'tokens' })`, `ui.tokens.updateMoney(12)`. */
export const moneyItem2 = widget<MoneyItem2>('module/component/MoneyItem2', 'component/MoneyItem');
/** What something costs, 40 high: `costLine({ name: 'gold', x: 60 })`, `ui.gold.setCost(ItemConst.ITEM_GOLD, 300)`. */
export const costLine = widget<MoneyItem3>('module/component/MoneyItem3', 'component/MoneyItem3');
/** The player's head, name, power and money along the top of a page: `ui.bar.setMoneyTypes([Money.JINBI])`. */
export const moneyBar = widget<MoneyBarPanel>('module/commonpanel/MoneyBarPanel', 'commonpanel/MoneyBarPanel');
