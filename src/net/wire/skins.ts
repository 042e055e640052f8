// Hero skins.
import { int8, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the messages for listing, wearing, fusing, breaking down and upgrading hero skins.
 * SkinInfo describes a skin; SkinBagInfo wraps it with an index and a worn flag, and
 * SkinPreviewInfo wraps it with a weight. Wearing and upgrading address a skin by `skinIndex`, not
 * by the `id` inside SkinInfo.
 */
export const SkinInfo = record({
  id: int32,
  heroName: text,
  name: text,
  desc: text,
  head: int32,
  body: int32,
  icon: int32,
  camp: int32,
  order: int32,
  type: int8,
  upID: int32,
  attrs: list('AttrInfo'),
  fenjie: list('ItemInfo'),
  upAddExp: int32,
  upNeedExp: int32,
  ronghe: int8,
  quality: int8,
});
export const SkinBagInfo = record({ data: 'SkinInfo', ind: int32, isOn: int8 });
export const CG_SKIN_BAG = sent(424);
export const GC_SKIN_BAG = received(978, { unused: int8, skins: list('SkinBagInfo') });

export const CG_SKIN_BOOK = sent(425);
export const GC_SKIN_BOOK = received(979, { unused: int8, skins: list('SkinBagInfo') });

export const CG_SKIN_FENJIE = sent(426);
export const GC_SKIN_FENJIE = received(980, { unused: int32 });

/**
 * Selects by `heroId`, whereas CG_SKIN_ON takes a `heroIndex`; the two values must not be swapped.
 */
export const CG_SKIN_HERO = sent(427, { heroId: int32 });
export const GC_SKIN_HERO = received(981, { skins: list('SkinBagInfo') });

/**
 * Because 0 takes the skin off, it can't serve as the index of a skin to wear.
 */
export const CG_SKIN_ON = sent(428, {
  skinIndex: int32, // 0 takes it off
  heroIndex: int32,
});
export const GC_SKIN_ON = received(982, { unused: int32, unused2: int32 });

export const CG_SKIN_RONGHE = sent(429, { skinIndexes: list(int32) });
export const GC_SKIN_RONGHE = received(983, { skin: 'SkinInfo' });
export const SkinPreviewInfo = record({ data: 'SkinInfo', weight: int32 });
export const CG_SKIN_RONGHE_PREVIEW = sent(430);
export const GC_SKIN_RONGHE_PREVIEW = received(984, { skins: list('SkinPreviewInfo') });

export const CG_SKIN_SUIPIAN = sent(431);
export const GC_SKIN_SUIPIAN = received(985, { unused: int32, skins: list('SkinInfo') });
export const CG_SKIN_SUIPIAN_PREVIEW = sent(432, { itemId: int32 });
export const GC_SKIN_SUIPIAN_PREVIEW = received(986, { unused: int32, skins: list('SkinPreviewInfo') });

export const CG_SKIN_UP = sent(433, { skinIndex: int32, materialIndexes: list(int32) });
/**
 * Matches GC_SKIN_UP_QUERY field for field, so the result of an upgrade can be shown by the same
 * code as the query, under a different message number.
 */
export const GC_SKIN_UP = received(987, {
  unused: int32,
  skin: 'SkinInfo',
  nextSkin: 'SkinInfo',
  unused2: int32,
  unused3: int32,
});

/**
 * Wraps a bag entry, which itself wraps the skin, so the skin's id sits at
 * `changes[i].data.data.id` in GC_SKIN_UPDATE.
 */
export const SkinUpdateInfo = record({ data: 'SkinBagInfo', op: int8 });
export const GC_SKIN_UPDATE = received(988, { changes: list('SkinUpdateInfo') });

export const CG_SKIN_UP_QUERY = sent(434);
export const GC_SKIN_UP_QUERY = received(989, {
  unused: int32,
  skin: 'SkinInfo',
  nextSkin: 'SkinInfo',
  unused2: int32,
  unused3: int32,
});
