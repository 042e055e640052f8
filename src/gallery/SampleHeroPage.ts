import { BasePanel, Lang, only } from '../uikit/panel';
import { SampleHeroPageScene } from './SampleHeroPage.scene';
import { SampleListDialog } from './SampleListDialog';

/** A page that another panel hosts: it is a panel like any other. */
export class SampleHeroPage extends BasePanel<typeof SampleHeroPageScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleHeroPageScene;
  private readonly heroes = ['赵云', '关羽', '诸葛亮', '吕布', '貂蝉', '曹操', '孙权', '周瑜', '黄忠', '马超'];

  override onShow() {
    this.ui.heroes.show(this.heroes, (row, name, i) => {
      row.txtName.text = name;
      row.txtLevel.text = Lang.getLangArg('{1}级', [80 - i * 3]);
      this.press(row.btnView, () => SampleListDialog.instance.show(name));
    });
  }
}
