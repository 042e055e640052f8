import { BasePanel, only } from '../../../uikit/panel';
import { flagPicture } from '../../../uikit/pictures';
import { FamilyLogoScene } from './FamilyLogo.scene';

const FLAGS = [1, 2, 3, 4, 5];

/** The player chooses a flag for a guild: `FamilyLogo.instance.show(flag, (chosen) => ...)` */
export class FamilyLogo extends BasePanel<typeof FamilyLogoScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyLogoScene;
  private flag = FLAGS[0];
  private choose?: (flag: number) => void;

  show(flag: number, choose: (flag: number) => void) {
    this.flag = flag;
    this.choose = choose;
    this.present();
  }

  override onShow() {
    this.ui.flags.show(FLAGS, (cell, flag) => {
      cell.flag.skin = flagPicture(flag);
      cell.chosen.visible = flag === this.flag;
      this.press(cell, () => {
        this.close();
        this.choose?.(flag);
      });
    });
  }
}
