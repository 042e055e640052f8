import { CraftTab, craftPage } from '../../../gamekit/growth/craftTabs';
import { splitGem } from '../../../gamekit/itemInfo/itemEntries';
import { receive } from '../../../uikit/panel';
import { GemFenjiePanel } from './GemFenjiePanel';
import { SGemPanel } from './SGemPanel';

craftPage.fill({ [CraftTab.GEM]: () => SGemPanel.instance });
splitGem.fill((gem) => GemFenjiePanel.instance.show(gem));
receive(SGemPanel);
receive(GemFenjiePanel);
