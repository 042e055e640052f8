// The beast and its skins.
import { int8, int32, list, received, record, sent, text } from './schema';

/**
 * `sent` and `received` default to no fields, so in this pair the message id is the whole content
 * and the answer brings no new state.
 */
export const CG_MOSHOU_NEW_CHAGE = sent(366);
export const GC_MOSHOU_NEW_CHAGE = received(926);

export const CG_MOSHOU_NEW_MAX_QUERY = sent(367);
/**
 * The unused fields stay declared because `skill` comes after them: two int32 values and a counted
 * text lie in between.
 */
export const GC_MOSHOU_NEW_MAX_QUERY = received(927, {
  unused: int32,
  unused2: int32,
  unused3: text,
  skill: 'SkillInfo',
});

/**
 * `skill` is named by a string, and `Simple` is a plain string, so TypeScript won't notice a
 * misspelt or renamed record.
 */
export const MoshouSkinInfo = record({
  id: int32,
  state: int8,
  body: int32,
  order: int32,
  kapai: text,
  attrs: list('AttrInfo'),
  skill: 'SkillInfo',
});
export const CG_MOSHOU_NEW_PIFU_QUERY = sent(368);
export const GC_MOSHOU_NEW_PIFU_QUERY = received(928, {
  unused: int32,
  unused2: int32,
  skins: list('MoshouSkinInfo'),
});

export const MoshouDescInfo = record({ desc: text });
export const CG_MOSHOU_NEW_QUERY = sent(369);
/**
 * Each list has its own count, so `attrs` and `nextAttrs` may differ in length or be empty.
 */
export const GC_MOSHOU_NEW_QUERY = received(929, {
  unused: int32,
  unused2: text,
  unused3: int32,
  unused4: int32,
  unused5: int32,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
  skill: 'SkillInfo',
  descs: list('MoshouDescInfo'),
});

export const CG_MOSHOU_NEW_UPGRADE = sent(370);
export const GC_MOSHOU_NEW_UPGRADE = received(930);
export const CG_MOSHOU_NEW_UP_LEV = sent(371);
export const GC_MOSHOU_NEW_UP_LEV = received(931);
