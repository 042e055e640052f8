import type { Node } from '../../engine/Node';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { keepHand } from '../../uikit/figures/keepHand';
import { GuideStepInfo, Panel, PanelManager, set } from '../../uikit/panel';
import { opened, passed, shots } from '../../uikit/shots';
import { MenuPanel } from '../city/main/MenuPanel';
import { HeroTrainPanel } from '../heroes/train/HeroTrainPanel';
import { HeroMainPanel } from '../heroes/window/HeroMainPanel';
import { ChangeName1st } from '../profile/ChangeName1st';
import { TaskMoshouPanel } from '../tasks/chapter/TaskMoshouPanel';
import { GuideGiftPanel } from './GuideGiftPanel';
import { GuideManager } from './GuideManager';

const TALK = '主公，您终于来了！黄巾四起，百姓正盼着有人挺身而出。';

const taught =
  (behavior: readonly [string, unknown], dialog = 2, content = TALK) =>
  async () => {
    const step = set(new GuideStepInfo(), { id: 1, behavior: JSON.stringify(behavior), dialog, content });
    GuideManager.GC_GUIDE_STEP({ steps: [step] });
    await passed(1500);
  };

/** A beginner's hand, without the guide. */
const pointed = (control: () => Node) => async () => {
  keepHand(GuideManager, control());
  await passed(1000);
};

shots({
  handMenu: pointed(() => MenuPanel.instance.ui.btnCity),
  async handChapter() {
    await opened(TaskMoshouPanel.instance, (panel) => panel.open(), 1000);
    await pointed(() => TaskMoshouPanel.instance.ui.tasks[0].btnGo)();
  },
  async handLevel() {
    await opened(HeroMainPanel.instance, (page) => page.show(HeroBag.getActiveHerosInHeroBag()[20]), 1500);
    await pointed(() => HeroTrainPanel.instance.ui.btnUp)();
  },
  guideTalk: taught(['showTalk', 0], 1),
  guideBuilding: taught(['cityHand', 305]),
  guideMenu: taught(['showHand', [Panel.MENU, 'btnZhengZhan']]),
  guideGift: () => opened(GuideGiftPanel.instance, (panel) => panel.open()),
  naming: () => opened(ChangeName1st.instance, (panel) => panel.showByGuide()),
  async guideTower() {
    await opened(PanelManager.getPanel(Panel.ILLUSION_TOWER)!, () => PanelManager.open(Panel.ILLUSION_TOWER), 1500);
    await taught(['tongTian', 0], 2, '点一下守将，向他挑战！')();
  },
  async guideTab() {
    await opened(PanelManager.getPanel(Panel.FRIENDS)!, () => PanelManager.open(Panel.FRIENDS), 1500);
    await taught(['showHand', [Panel.FRIENDS, 'tab.item0']], 2, '结交几位好友，互赠礼物。')();
  },
  async guideFief() {
    await opened(PanelManager.getPanel(Panel.FIEF)!, () => PanelManager.open(Panel.FIEF), 1500);
    await taught(['showHand', [Panel.FIEF, 'fields0.ground']], 2, '先开一座作坊，日后常来收取。')();
  },
  guideHand: taught(['showHand', [Panel.MAIN_SCREEN, 'btnTask']], 0, ''),
});
