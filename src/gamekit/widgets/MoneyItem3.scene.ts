/*
 * A picture 40 wide, with the amount beside it from x 46.
 */
import { image, scene, text } from '../../uikit/kit';

export const MoneyItem3Scene = scene(
  'component/MoneyItem3',
  image({ name: 'iconItem', width: 40, height: 40 }),
  text({ name: 'txtNeedItemCnt', x: 46, height: 40, valign: 'middle', fontSize: 24 }),
);
