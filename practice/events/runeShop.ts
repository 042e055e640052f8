// The rune shop stands among the events of the month. What it sells is told like that of any other shop.
import { Panel } from '../../src/data/Panel';
import { events } from './frame';

events({ [Panel.RUNE_SHOP]: { groups: [Panel.MONTHLY_EVENTS], name: '兵符商店', show() {} } });
