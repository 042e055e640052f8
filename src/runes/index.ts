import { receive } from '../net/receive';
import { RuneBag } from './RuneBag';

/** The bag knows of a change before any panel. */
const FIRST = -100;

receive(
  {
    GC_FUWEN_BAG_LIST: (items) => RuneBag.GC_FUWEN_BAG_LIST(items),
    GC_FUWEN_BAG_CHANGE: (cnt, index, items) => RuneBag.GC_FUWEN_BAG_CHANGE(cnt, index, items),
  },
  FIRST,
);
