import { SmithyTab, smithyPage } from '../../../gamekit/growth/smithyTabs';
import { receive } from '../../../uikit/panel';
import { BaoshiSelectPanel } from './BaoshiSelectPanel';
import { BaoshiZhiHun } from './BaoshiZhiHun';
import { LianBaoPanel } from './LianBaoPanel';
import { LianbaoPreview } from './LianbaoPreview';
import { LianbaoResetPanel } from './LianbaoResetPanel';

smithyPage.fill({ [SmithyTab.LIANBAO]: () => LianBaoPanel.instance });
receive(LianBaoPanel);
receive(BaoshiSelectPanel);
receive(BaoshiZhiHun);
receive(LianbaoPreview);
receive(LianbaoResetPanel);
