import { Alert, BasePanel, Lang, only, Toast } from '../uikit/panel';
import { SampleListDialogScene } from './SampleListDialog.scene';

interface Task {
  name: string;
  done: number;
  of: number;
}

/** A dialog with a list, and a question before it does something. */
export class SampleListDialog extends BasePanel<typeof SampleListDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleListDialogScene;
  private hero = '';
  private tasks: Task[] = [
    { name: '通关主线关卡', done: 8, of: 8 },
    { name: '强化装备', done: 3, of: 10 },
    { name: '竞技场获胜', done: 1, of: 3 },
    { name: '赠送好友体力', done: 0, of: 5 },
    { name: '招募武将', done: 1, of: 1 },
    { name: '挑战试炼塔', done: 2, of: 6 },
  ];

  show(hero: string) {
    this.hero = hero;
    this.present();
  }

  protected override onFirst() {
    this.press('btnLater', () => this.close());
    this.press('btnGetAll', () =>
      Alert.show('领取全部奖励？', (answer) => {
        if (answer !== Alert.CONFIRM) return;
        this.tasks = this.tasks.filter((task) => task.done < task.of);
        this.refresh();
        Toast.show('领取成功');
      }),
    );
  }

  override onShow() {
    this.ui.txtFor.text = Lang.getLangArg('{1}的任务', [this.hero]);
    this.ui.tasks.show(this.tasks, (row, { name, done, of }) => {
      row.txtTask.text = name;
      row.bar.value = done / of;
      row.txtDone.rawText = `${done}/${of}`;
      row.dot.visible = done >= of;
    });
  }
}
