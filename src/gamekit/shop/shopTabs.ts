import { type BasePanel, entries } from '../../uikit/panel';

/** The tabs of the shop window. */
export const ShopTab = { ZAHUOPU: 0, ZHANFA: 1, QIANZHUANG: 2, HONGXIU: 3 } as const;
export type ShopTab = (typeof ShopTab)[keyof typeof ShopTab];

/** What stands under a tab: `shopPage.fill({ [ShopTab.QIANZHUANG]: () => StockPanel.instance })` */
export const shopPage = entries((_tab: ShopTab): BasePanel | undefined => undefined);
