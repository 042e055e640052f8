/** The stages are the seven stars of the Dipper, and the way leads from one to the next. */
export const stars = [
  { name: '贪狼', x: 604, y: 92 },
  { name: '巨门', x: 628, y: 268 },
  { name: '禄存', x: 458, y: 322 },
  { name: '文曲', x: 424, y: 166 },
  { name: '廉贞', x: 296, y: 130 },
  { name: '武曲', x: 184, y: 214 },
  { name: '破军', x: 88, y: 342 },
] as const;
export const STAGES = stars.length;

/** From each star to the next one: where its way begins, how long it is and how it is turned. */
export const ways = stars.slice(1).map(({ x, y }, i) => {
  const from = stars[i];
  return {
    x: from.x,
    y: from.y,
    length: Math.hypot(x - from.x, y - from.y),
    rotation: (Math.atan2(y - from.y, x - from.x) * 180) / Math.PI,
  };
});

/** Of a star's name, below it. */
export const NAME_Y = 82;
