import { scene } from '../../../gamekit/kit';
import { cardPage } from './cardParts';

const look = (name: string) => ({
  ground: `tequan/${name}.jpg`,
  title: `cn/tequan/${name}.png`,
});

export const MonthCard2PanelScene = scene(
  'yuying/tequan/MonthCard2Panel',
  cardPage({ ...look('supreme'), perks: ['终身领取'], lines: ['购买立即获得', '每天登录可获得'] }),
);
export const MonthCard1PanelScene = scene(
  'yuying/tequan/MonthCard1Panel',
  cardPage({ ...look('honour'), perks: ['终身领取'], lines: ['购买立即获得', '每天登录可获得'] }),
);
export const LifeCardPanelScene = scene(
  'yuying/tequan/LifeCardPanel',
  cardPage({ ...look('life'), perks: ['永久有效'], lines: ['每天登录可获得'] }),
);
export const InfinitealCallPanelScene = scene(
  'yuying/tequan/InfinitealCallPanel',
  cardPage({ ...look('summons'), perks: ['购买一次 终身有效'], lines: ['每日领取'] }),
);
export const TianxuanPanelScene = scene(
  'yuying/tequan/TianxuanPanel',
  cardPage({ ...look('chosen'), perks: ['永久有效', '每日可以领取1张登台拜将令'], lines: ['特权礼包'] }),
);
export const SdtequanPanelScene = scene(
  'yuying/tequan/SdtequanPanel',
  cardPage({
    ...look('sweeps'),
    perks: ['升级必备特权礼包', '每天额外3次免费扫荡', '1次购买终身有效，性价比超高'],
    lines: ['激活立得好礼'],
  }),
);
export const CaoyunPanelScene = scene(
  'yuying/tequan/CaoyunPanel',
  cardPage({ ...look('grain'), perks: ['漕运大师特权', '漕运幸运特权', '漕运特权大礼包'], lines: ['立即获得'] }),
);
export const HappyFishPrivilegePanelScene = scene(
  'yuying/tequan/HappyFishPrivilegePanel',
  cardPage({
    ...look('fishing'),
    perks: ['提高鲈鱼上钩概率至35%', '提高河豚上钩概率至45%', '提高金龙鱼上钩概率至3%'],
    lines: ['特权礼包'],
  }),
);

export type CardScene = typeof LifeCardPanelScene;
