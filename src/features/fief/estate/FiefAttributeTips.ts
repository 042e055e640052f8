import { BasePanel, type FiefAttrTextInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { FiefAttributeTipsScene } from './FiefAttributeTips.scene';

/** So many lines tell what all workshops yield, the others what all halls are good for. */
const OUTPUTS = 4;
const BONUSES = 3;

/** What the estate does as a whole. */
export class FiefAttributeTips extends BasePanel<typeof FiefAttributeTipsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefAttributeTipsScene;
  private lines: readonly FiefAttrTextInfo[] = [];

  protected override query() {
    return Msg.CG_GARDEN_GET_ALL_BUILD_ATTR();
  }
  GC_GARDEN_GET_ALL_BUILD_ATTR({ lines }: ReceivedFields['GC_GARDEN_GET_ALL_BUILD_ATTR']) {
    this.lines = lines;
    this.answered();
  }

  override onShow() {
    const { output, bonus } = this.ui;
    for (const [list, lines] of [
      [output, this.lines.slice(0, OUTPUTS)],
      [bonus, this.lines.slice(OUTPUTS, OUTPUTS + BONUSES)],
    ] as const) {
      list.show(lines, (row, { key, val }) => {
        row.txtKey.text = key;
        row.txtVal.rawText = inOwnNumbers(val);
      });
    }
  }
}

/** Large numbers come with Chinese units. */
const inOwnNumbers = (value: string) =>
  value.replace('万', () => Lang.getLang('万')).replace('亿', () => Lang.getLang('亿'));
