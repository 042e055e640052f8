import { heroWord } from '../../uikit/edition';
import { BasePanel, type ItemInfo, Lang, Msg, only, type ReceivedFields } from '../../uikit/panel';
import { Question } from '../../uikit/Question';
import { DEMONS_AND_IMMORTALS } from './camps';
import { OriginRewardPanelScene } from './OriginRewardPanel.scene';

/** Chances of those with five stars, and of those with four. */
const RATES = {
  rare: ['(5星{1}概率8.6%，5星碎片19.6%)', '(4星{1}概率32.2%，4星碎片39.6%)'],
  usual: ['(5星{1}概率21%，5星碎片20%)', '(4星{1}概率59%)'],
};

/** Who can come to whoever prays to a camp, and how likely that is. */
export class OriginRewardPanel extends BasePanel<typeof OriginRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OriginRewardPanelScene;
  private camp = 0;
  private items: readonly ItemInfo[] = [];
  private readonly asked = new Question((camp: number) => Msg.CG_XIANZHI_DETAIL(camp));

  /** By the number of the choice, from 1. */
  show(camp: number) {
    this.camp = camp;
    this.present();
  }

  protected override query() {
    return this.asked.ask(this.camp);
  }

  GC_XIANZHI_DETAIL({ items }: ReceivedFields['GC_XIANZHI_DETAIL']) {
    if (this.asked.answered() !== this.camp) return;
    this.items = items;
    this.answered();
  }

  override onShow() {
    const { txtRate1, txtRate2, list1, list2 } = this.ui;
    const [five, four] = this.camp === DEMONS_AND_IMMORTALS ? RATES.rare : RATES.usual;
    txtRate1.text = Lang.getLangArg(five, [heroWord()]);
    txtRate2.text = Lang.getLangArg(four, [heroWord()]);
    for (const [list, star] of [
      [list1, 5],
      [list2, 4],
    ] as const) {
      const items = this.items.filter(({ suipian }) => suipian[0]?.star === star);
      list.show(
        items,
        ({ cell }, item) => {
          cell.setItemData(item);
          cell.setCount(0);
        },
        'top',
      );
    }
  }
}
