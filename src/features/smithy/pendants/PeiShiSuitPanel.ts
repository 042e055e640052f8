import { Attr } from '../../../data/Attr';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { inkSoft } from '../../../uikit/kit/colours';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type YupeiSuitInfo } from '../../../uikit/panel';
import { PeiShiSuitPanelScene } from './PeiShiSuitPanel.scene';
import { rareValue } from './pendants';

const ACTIVE = '#00aa14';
const MOST_LINES = 3;
const TOP = 74;
const GAP = 18;
const FOOT = 56;

/** What the pendants of a hero give, and which of them count together. */
export class PeiShiSuitPanel extends BasePanel<typeof PeiShiSuitPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PeiShiSuitPanelScene;
  private hero!: DataHero;
  private told!: ReceivedFields['GC_YUPEI_SUIT_QUERY'];

  show(hero: DataHero) {
    this.hero = hero;
    this.present();
  }

  protected override query() {
    return Msg.CG_YUPEI_SUIT_QUERY(this.hero.id, this.hero.index);
  }
  GC_YUPEI_SUIT_QUERY(told: ReceivedFields['GC_YUPEI_SUIT_QUERY']) {
    if (told.heroIndex !== this.hero?.index || told.heroId !== this.hero.id) return;
    this.told = told;
    this.answered();
  }

  override onShow() {
    const { ui, told } = this;
    ui.list.show(told.attrs, (row, attribute) => {
      row.txtKey.rawText = Attr.getAttrName(attribute);
      row.txtValue.rawText = Attr.getListValue(attribute);
    });
    this.showSuits(told.suits);
    this.arrange(Math.ceil(told.attrs.length / 2));
  }

  private showSuits(suits: readonly YupeiSuitInfo[]) {
    const { ui } = this;
    for (const heading of ui.headings) heading.visible = false;
    ui.suits.forEach((box, i) => {
      const suit = suits[i];
      box.visible = !!suit;
      if (!suit) return;
      const { rare, needCnt, nowCnt, suitID, attr } = suit;
      const rarity = Lang.getLang(rareValue[rare] ?? rareValue[0]);
      const heading = ui.headings[i >> 1];
      heading.visible = true;
      heading.label = Lang.getLangArg('{1}佩玉({2})', [rarity, `${nowCnt}/${needCnt}`]);
      box.txtAttr.rawText = `${Attr.getAttrName(attr)}: ${Attr.getListValue(attr)}`;
      box.txtDes.rawText = Lang.getLangArg('穿戴{1}个{2}及以上佩玉激活', [needCnt, rarity]);
      box.txtAttr.color = box.txtDes.color = suitID === this.told.activeSuitId ? ACTIVE : inkSoft;
    });
  }

  /** The dialog is as high as the attributes need, up to a few lines of them. */
  private arrange(lines: number) {
    const { ground, list, boxSuits, txtEnd, box } = this.ui;
    const height = Math.min(lines, MOST_LINES) * list.cellHeight;
    ground.visible = list.visible = lines > 0;
    list.height = height;
    ground.height = height + 24;
    boxSuits.y = lines ? TOP + height + GAP + 12 : TOP;
    txtEnd.y = boxSuits.y + boxSuits.height + 10;
    box.height = txtEnd.y + txtEnd.height + FOOT;
  }
}
