import { opened, shots } from '../../../uikit/shots';
import { GameHelpPanel, HelpPage } from './GameHelpPanel';
import { QuickPathPanel } from './QuickPathPanel';

const ANSWER = 500;
const at = (page: HelpPage) => () => opened(GameHelpPanel.instance, (panel) => panel.show(page), ANSWER);

shots({
  guideArticles: at(HelpPage.GUIDE),
  effects: at(HelpPage.EFFECTS),
  battleRecords: at(HelpPage.RECORDS),
  resources: at(HelpPage.RESOURCES),
  resourceWays: () =>
    opened(QuickPathPanel.instance, (panel) =>
      panel.showRes({ id: 1, icon: 'yuanbao', title: '元宝', funlist: [{ id: 20, name: '每日任务' }] }),
    ),
});
