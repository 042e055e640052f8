import { Attr, toPercent } from '../../../data/Attr';
import { bonusOf, countsOf, helpful, isFull } from '../../../gamekit/fights/campBonus';
import { FormationBonus } from '../../../gamekit/fights/FormationBonus';
import { getCampStr } from '../../../uikit/names';
import { type AttrInfo, BasePanel, Lang } from '../../../uikit/panel';
import { showCamp } from '../../../uikit/rewards';
import type { ZhenFaPanelScene } from './ZhenFaPanel.scene';

type Attribute = Pick<AttrInfo, 'key' | 'value'>;

/** Where the sums begin, two in a line. */
const TOTALS = 246;
const LINE = 36;
const MOST = 6;

const written = ({ key, value }: Attribute) => `+${toPercent(value)}  ${Attr.getKeyName(key)}`;

/** What the camps of one side are good for: in all, by their numbers and by themselves. */
export abstract class FormationDialog extends BasePanel<typeof ZhenFaPanelScene> {
  protected abstract readonly activeColor: string;
  protected abstract readonly idleColor: string;
  /** Of how many camps the numbers count. */
  protected abstract readonly camps: number;

  override onShow() {
    const { ui } = this;
    const { basicsAttr = [], expandAttr, shownCamps } = FormationBonus;
    ui.camps.forEach(({ sign }, i) => {
      showCamp(sign, shownCamps[i]);
    });
    const sums = bonusOf(shownCamps, basicsAttr, expandAttr);
    ui.totals.forEach((label, i) => {
      label.rawText = sums[i] ? written(sums[i]) : '';
      label.color = this.colorOf(isFull(shownCamps));
    });
    // The list takes what the sums leave.
    ui.txtByNumber.y = TOTALS + Math.ceil(Math.min(sums.length, MOST) / 2) * LINE + 8;
    ui.bonuses.top = ui.txtByNumber.y + ui.txtByNumber.height + 10;
    this.showBonuses();
  }

  private showBonuses() {
    const { basicsAttr = [], expandAttr, shownCamps } = FormationBonus;
    const counts = countsOf(shownCamps).slice(0, this.camps);
    const bonuses = [
      ...basicsAttr.map(({ num, attrs }) => ({
        name: Lang.getLangArg('{1}个同阵营武将：', [num]),
        attrs,
        isActive: counts.includes(num),
      })),
      ...expandAttr.map(({ camp, attrs }) => ({ name: getCampStr(camp), attrs, isActive: shownCamps.includes(camp) })),
    ];
    this.ui.bonuses.show(bonuses, ({ dian, at, attrs }, bonus) => {
      dian.visible = bonus.isActive;
      at.rawText = bonus.name;
      attrs.rawText = helpful(bonus.attrs).map(written).join('  ');
      at.color = attrs.color = this.colorOf(bonus.isActive);
    });
  }

  private readonly colorOf = (isActive: boolean) => (isActive ? this.activeColor : this.idleColor);
}
