// Origin summons and hero swap.
import { int8, int32, list, received, sent } from './schema';

export const CG_XIANZHI_DETAIL = sent(547, { camp: int32 });
export const GC_XIANZHI_DETAIL = received(1087, { items: list('ItemInfo') });

/** `kind` is always 2. */
export const CG_XIANZHI_QUERY = sent(548, { kind: int32 });
export const GC_XIANZHI_QUERY = received(1088, { kind: int8, itemId: int32 });

export const CG_XIANZHI_ZHAOHUAN_DO = sent(549, {
  camp: int32,
  count: int32, // 1 or 10
});
export const GC_XIANZHI_ZHAOHUAN_DO = received(1089, {
  unused: int8,
  results: list('DrawResultInfo'),
});

export const CG_XIANZHI_ZHIHUAN_DO = sent(550, { heroId: int32, heroIndex: int32 });
export const GC_XIANZHI_ZHIHUAN_DO = received(1090, { hero: 'HeroBriefInfo' });
export const CG_XIANZHI_ZHIHUAN_PREVIEW = sent(551, { camp: int8, star: int8 });
export const GC_XIANZHI_ZHIHUAN_PREVIEW = received(1091, { heros: list('HeroBriefInfo') });

export const CG_XIANZHI_ZHIHUAN_QUERY = sent(552, { heroId: int32, heroIndex: int32 });
export const GC_XIANZHI_ZHIHUAN_QUERY = received(1092, {
  unused: int32,
  unused2: int32,
  hero: 'HeroBriefInfo',
  fixed: 'HeroStaticInfo',
});
