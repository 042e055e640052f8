import { HeroBag } from '../../gamekit/bags/HeroBag';
import { opens, Panel, panels, receive, receiver } from '../../uikit/panel';
import { splitGem, strengthen } from '../bag/itemEntries';
import { improveGear } from '../lineup/result/BattleEndPanel';
import { BaoshiSelectPanel } from './BaoshiSelectPanel';
import { BaoshiZhiHun } from './BaoshiZhiHun';
import { CraftTab, craftPage } from './craftTabs';
import { EquipHechengDialog } from './EquipHechengDialog';
import { GemFenjiePanel } from './GemFenjiePanel';
import { LianBaoPanel } from './LianBaoPanel';
import { LianbaoPreview } from './LianbaoPreview';
import { LianbaoResetPanel } from './LianbaoResetPanel';
import { SEquipPanel } from './SEquipPanel';
import { SGemPanel } from './SGemPanel';
import { SHeChenPanel } from './SHeChenPanel';
import { SmithyPanel } from './SmithyPanel';
import { SQianghuaMasterDailog } from './SQianghuaMasterDailog';
import { SQianghuaMasterPanel } from './SQianghuaMasterPanel';
import { SQianghuaPanel } from './SQianghuaPanel';
import { SmithyTab, smithyPage } from './smithyTabs';

smithyPage.fill({
  [SmithyTab.EQUIP]: () => SHeChenPanel.instance,
  [SmithyTab.QIANGHUA]: () => SQianghuaPanel.instance,
  [SmithyTab.LIANBAO]: () => LianBaoPanel.instance,
});
craftPage.fill({ [CraftTab.EQUIP]: () => SEquipPanel.instance, [CraftTab.GEM]: () => SGemPanel.instance });

function craft(tab: CraftTab) {
  SHeChenPanel.instance.choose(tab);
  SmithyPanel.instance.show(SmithyTab.EQUIP);
}

panels({ [Panel.SMITHY]: () => SmithyPanel.instance });
opens({
  [Panel.SMITHY]: () => craft(CraftTab.EQUIP),
  [Panel.GEAR_SYNTHESIS]: () => craft(CraftTab.EQUIP),
  [Panel.RUNE_SYNTHESIS]: () => craft(CraftTab.FUWEN),
  [Panel.STRENGTHENING]: () => SmithyPanel.instance.show(SmithyTab.QIANGHUA),
});
strengthen.fill((item, { index }) => {
  const hero = HeroBag.getGridDataByIndex(index);
  if (!hero) return;
  SQianghuaPanel.instance.prepare(hero, item.subType);
  SmithyPanel.instance.show(SmithyTab.QIANGHUA);
});
improveGear.fill(() => SmithyPanel.instance.specialShow());
splitGem.fill((gem) => GemFenjiePanel.instance.show(gem));

receive(receiver(() => SmithyPanel.instance, 'GC_ROLESYSTEM_IS_OPEN', 'GC_EQUIP_HECHENG_QUERY'));
receive(receiver(() => SQianghuaPanel.instance, 'GC_EQUIP_STRENGTHEN_QUERY', 'GC_EQUIP_STRENGTHEN_DO'));
receive(receiver(() => SQianghuaMasterPanel.instance, 'GC_EQUIP_STRENGTHEN_MASTER_QUERY'));
receive({ GC_EQUIP_STRENGTHEN_MASTER_ACTIVE: (step) => SQianghuaMasterDailog.instance.show(step) });
receive(receiver(() => SEquipPanel.instance, 'GC_EQUIP_HECHENG_QUERY', 'GC_EQUIP_HECHENG_DO'));
receive(receiver(() => EquipHechengDialog.instance, 'GC_EQUIP_HECHENG_QUICK_QUERY', 'GC_EQUIP_HECHENG_QUICK_DO'));
receive(
  receiver(() => LianBaoPanel.instance, 'GC_LIANBAO_MAIN_QUERY', 'GC_LIANBAO_OPEN_QUERY', 'GC_LIANBAO_SOUL_SAVE'),
);
receive(
  receiver(
    () => BaoshiSelectPanel.instance,
    'GC_LIANBAO_HOLE_WEAR_QUERY',
    'GC_LIANBAO_HOLE_WEAR_DO',
    'GC_LIANBAO_HOLE_WEAR_OFF',
  ),
);
receive(
  receiver(
    () => BaoshiZhiHun.instance,
    'GC_LIANBAO_SOUL_REMAKE_QUERY',
    'GC_LIANBAO_SOUL_REMAKE',
    'GC_LIANBAO_SOUL_SAVE',
  ),
);
receive(receiver(() => LianbaoPreview.instance, 'GC_LIANBAO_SOUL_PREVIEW'));
receive(receiver(() => LianbaoResetPanel.instance, 'GC_LIANBAO_REMAKE_QUERY'));
receive(receiver(() => GemFenjiePanel.instance, 'GC_LIANBAO_GEM_FENJIE_QUERY'));
receive(
  receiver(
    () => SGemPanel.instance,
    'GC_LIANBAO_GEM_HECHENG_QUERY_BASE',
    'GC_LIANBAO_GEM_HECHENG_QUERY_ITEM',
    'GC_LIANBAO_GEM_HECHENG_DO',
  ),
);
