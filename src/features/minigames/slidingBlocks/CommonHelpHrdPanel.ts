import { CommonHelpPanelScene } from '../../../gamekit/tips/CommonHelpPanel.scene';
import { showHelp } from '../../../gamekit/tips/showHelp';
import { BasePanel, Lang, only } from '../../../uikit/panel';

/** In the order in which they are read: a heading, and what it is about. */
const rules = [
  ['操作方式：', '按住人物图片拖动到相邻空白区域即可进行移动。'],
  ['游戏目标：', '帮助最大的人物抵达下方的出口即可获胜。'],
] as const;

/** How the blocks are played. */
export class CommonHelpHrdPanel extends BasePanel<typeof CommonHelpPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CommonHelpPanelScene;

  protected override onFirst() {
    this.closeOnTap();
  }

  override onShow() {
    const text = rules.map(([heading, rule]) => `<b>${Lang.getLang(heading)}</b><br/>${Lang.getLang(rule)}`);
    showHelp(this.ui, '帮助', text.join('<br/><br/>'));
  }
}
