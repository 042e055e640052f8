import { widget } from '../../engine/scene';
import type { AttrItem } from './AttrItem';
import type { Chenghao } from './Chenghao';
import type { CsDianItem } from './CsDianItem';
import type { ExchangeShopItem } from './ExchangeShopItem';
import type { HeroRankItem } from './HeroRankItem';
import type { LineGrids } from './LineGrids';
import type { NumberStepper } from './NumberStepper';
import type { NumberStepper1 } from './NumberStepper1';
import type { NumberStepperDrag } from './NumberStepperDrag';

/** One dot for each page; that of the page in sight is lit: `dot.ui.imgBright.visible = true`. 26 by 26. */
export const pageDot = widget<CsDianItem>('module/component/CsDianItem', 'yuying/caishen/task/CsDianItem');

/** A row of cells: `lineGrids({ name: 'rewards', x: 40, y: 90, type: GridPreset.ITEM1 })`, `ui.rewards.setDatas(items)`. */
export const lineGrids = widget<LineGrids>('module/component/LineGrids');

/** Chooses a number by buttons, or by typing it. 474 by 60. */
export const numberStepper = widget<NumberStepper>('module/component/NumberStepper', 'component/NumberStepper');
/** By a slider, or by typing. 420 by 100, like the next. */
export const numberStepper1 = widget<NumberStepper1>('module/component/NumberStepper1', 'component/NumberStepper1');
/** By a slider alone. */
export const numberStepperDrag = widget<NumberStepperDrag>(
  'module/component/NumberStepperDrag',
  'component/NumberStepperDrag',
);

/** An attribute with its picture and its value, 260 by 40. */
export const attrItem = widget<AttrItem>('module/component/AttrItem', 'component/AttrItem');
/** The badge of a title, 200 wide. */
export const chenghao = widget<Chenghao>('module/component/Chenghao', 'component/Chenghao');
/** A hero's cell with its place among all heroes of the server. */
export const heroRankItem = widget<HeroRankItem>('module/grid/HeroRankItem', 'grid/HeroRankItem');
/** A tab of the exchange shop. */
export const exchangeShopItem = widget<ExchangeShopItem>(
  'module/commonpanel/ExchangeShopItem',
  'commonpanel/ExchangeShopItem',
);
