import { opened, shots } from '../../../uikit/shots';
import { GameHelpPanel, HelpPage } from './GameHelpPanel';
import { QuickPathPanel } from './QuickPathPanel';

const ANSWER = 500;
const page = (page: number) => () => opened(GameHelpPanel.instance, (panel) => panel.show(page as 0), ANSWER);

shots({
  guideArticles: page(HelpPage.GUIDE),
  effects: page(HelpPage.EFFECTS),
  battleRecords: page(HelpPage.RECORDS),
  resources: page(HelpPage.RESOURCES),
  resourceWays: () =>
    opened(QuickPathPanel.instance, (panel) =>
      panel.showRes({ id: 1, icon: 'yuanbao', title: '元宝', funlist: [{ id: 20, name: '每日任务' }] }),
    ),
});
