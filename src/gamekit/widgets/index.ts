import { defineWidgets } from '../../engine/view';
import { AttrItem } from './AttrItem';
import { Chenghao } from './Chenghao';
import { ExchangeShopItem } from './ExchangeShopItem';
import { HeroRankItem } from './HeroRankItem';
import { LineGrids } from './LineGrids';
import { NumberStepper } from './NumberStepper';
import { NumberStepper1 } from './NumberStepper1';
import { NumberStepperDrag } from './NumberStepperDrag';

defineWidgets({
  'module/component/AttrItem': AttrItem,
  'module/component/Chenghao': Chenghao,
  'module/component/LineGrids': LineGrids,
  'module/component/NumberStepper': NumberStepper,
  'module/component/NumberStepper1': NumberStepper1,
  'module/component/NumberStepperDrag': NumberStepperDrag,
  'module/commonpanel/ExchangeShopItem': ExchangeShopItem,
  'module/grid/HeroRankItem': HeroRankItem,
});
