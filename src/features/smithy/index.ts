import { HeroBag } from '../../gamekit/bags/HeroBag';
import { opens, Panel, receive, receiver } from '../../uikit/panel';
import { strengthen } from '../bag/itemEntries';
import { SmithyPanel } from './SmithyPanel';
import { SQianghuaMasterDailog } from './SQianghuaMasterDailog';
import { SQianghuaMasterPanel } from './SQianghuaMasterPanel';
import { SQianghuaPanel } from './SQianghuaPanel';
import { SmithyTab, smithyPage } from './smithyTabs';

smithyPage.fill({ [SmithyTab.QIANGHUA]: () => SQianghuaPanel.instance });

opens({
  [Panel.SMITHY]: () => SmithyPanel.instance.show(SmithyTab.EQUIP),
  [Panel.STRENGTHENING]: () => SmithyPanel.instance.show(SmithyTab.QIANGHUA),
});
strengthen.fill((item, { index }) => {
  const hero = HeroBag.getGridDataByIndex(index);
  if (!hero) return;
  SQianghuaPanel.instance.prepare(hero, item.subType);
  SmithyPanel.instance.show(SmithyTab.QIANGHUA);
});

receive(receiver(() => SmithyPanel.instance, 'GC_ROLESYSTEM_IS_OPEN'));
receive(receiver(() => SQianghuaPanel.instance, 'GC_EQUIP_STRENGTHEN_QUERY', 'GC_EQUIP_STRENGTHEN_DO'));
receive(receiver(() => SQianghuaMasterPanel.instance, 'GC_EQUIP_STRENGTHEN_MASTER_QUERY'));
receive(receiver(() => SQianghuaMasterDailog.instance, 'GC_EQUIP_STRENGTHEN_MASTER_ACTIVE'));
