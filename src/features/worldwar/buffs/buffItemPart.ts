import { widget } from '../../../gamekit/kit';
import type { BuffItem } from './BuffItem';

/** 176 by 58: `buffItem({ name: 'buff', x: 40 })`, `ui.buff.setData(buff)`. */
export const buffItem = widget<BuffItem>('module/copy/worldwar/BuffItem', 'copy/worldwar/BuffItem');
