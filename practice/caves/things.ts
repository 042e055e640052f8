import type { Thing } from './story';

/** What lies about in the campaigns, and is of use nowhere else. */
export const things = {
  hen: { id: 98_001, name: '走失的母鸡', rare: 2 },
  beam: { id: 98_002, name: '撞木', rare: 3 },
  chain: { id: 98_003, name: '铁索', rare: 3 },
  wheel: { id: 98_004, name: '车轮', rare: 3 },
  pass: { id: 98_005, name: '出关令箭', rare: 3 },
} as const satisfies Record<string, Thing>;
