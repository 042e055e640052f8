import { type BasePanel, entries } from '../../uikit/panel';

/** The tabs, from the left. */
export const SmithyTab = { EQUIP: 0, QIANGHUA: 1, LIANBAO: 2, PEISHI: 3 } as const;
export type SmithyTab = (typeof SmithyTab)[keyof typeof SmithyTab];

/** What stands under a tab: `smithyPage.fill({ [SmithyTab.PEISHI]: () => PeiShiPanel.instance })` */
export const smithyPage = entries((_tab: SmithyTab): BasePanel | undefined => undefined);
