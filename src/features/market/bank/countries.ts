/** In the order of their tabs. The server counts them from 1. */
export const countries = [
  { name: '魏国金券', voucher: 530 },
  { name: '蜀国金券', voucher: 531 },
  { name: '吴国金券', voucher: 532 },
] as const;
