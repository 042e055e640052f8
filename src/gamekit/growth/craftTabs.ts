import { type BasePanel, entries } from '../../uikit/panel';

/** What can be made out of lesser things. */
export const CraftTab = { EQUIP: 0, FUWEN: 1, GEM: 2 } as const;
export type CraftTab = (typeof CraftTab)[keyof typeof CraftTab];

/** `craftPage.fill({ [CraftTab.FUWEN]: () => SFuwenPanel.instance })` */
export const craftPage = entries((_tab: CraftTab): BasePanel | undefined => undefined);
