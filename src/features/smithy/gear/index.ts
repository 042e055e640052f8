import { CraftTab, craftPage } from '../../../gamekit/growth/craftTabs';
import { SmithyTab, smithyPage } from '../../../gamekit/growth/smithyTabs';
import { receive } from '../../../uikit/panel';
import { EquipHechengDialog } from './EquipHechengDialog';
import { SEquipPanel } from './SEquipPanel';
import { SHeChenPanel } from './SHeChenPanel';

smithyPage.fill({ [SmithyTab.EQUIP]: () => SHeChenPanel.instance });
craftPage.fill({ [CraftTab.EQUIP]: () => SEquipPanel.instance });
receive(SEquipPanel);
receive(EquipHechengDialog);
