import { Setting, SystemSettings } from '../../data/SystemSettings';
import { BasePanel, only } from '../../uikit/panel';
import { GameSetPanelScene } from './GameSetPanel.scene';

/** The player's settings. Those for sounds are ticked when they are off. */
export class GameSetPanel extends BasePanel<typeof GameSetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GameSetPanelScene;

  private get choices() {
    const { ckbMusic, ckbSound, ckbVip, ckbWorldChat, ckbGuildChat, ckbTeamInfo } = this.ui;
    return [
      { line: ckbMusic, setting: Setting.MUSIC, tickedWhen: false },
      { line: ckbSound, setting: Setting.EFFECT, tickedWhen: false },
      { line: ckbVip, setting: Setting.HIDE_VIP, tickedWhen: true },
      { line: ckbWorldChat, setting: Setting.BAN_WORLD_MSG, tickedWhen: true },
      { line: ckbGuildChat, setting: Setting.BAN_UNION_MSG, tickedWhen: true },
      { line: ckbTeamInfo, setting: Setting.BAN_RECRUIT_MSG, tickedWhen: true },
    ];
  }

  protected override onFirst() {
    for (const { line, setting } of this.choices) {
      this.press(line, () => {
        SystemSettings.flip(setting);
        this.refresh();
      });
    }
  }

  override onShow() {
    for (const { line, setting, tickedWhen } of this.choices) {
      line.tick.selected = SystemSettings.isOn(setting) === tickedWhen;
    }
  }
}
