// The rune shop stands among the events of the month. What it sells is told like that of any other shop.
import { cityIcons, events, Panel } from '../kit';

cityIcons({ [Panel.MONTHLY_EVENTS]: { name: '月度活动', order: 8 } });
events({ [Panel.RUNE_SHOP]: { name: '兵符商店', show() {} } });
