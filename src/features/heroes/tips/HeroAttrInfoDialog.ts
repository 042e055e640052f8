import { Attr, type Attribute } from '../../../data/Attr';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { BasePanel, type HeroDynamicInfo, only, Panel } from '../../../uikit/panel';
import { isPanelClosed } from '../../../uikit/panels/registry';
import { attributePicture } from '../../../uikit/pictures';
import { centerRow } from '../../../uikit/places';
import type { ScrollViewRoll } from '../../../uikit/scroll/ScrollViewRoll';
import { HeroAttrInfoDialogScene } from './HeroAttrInfoDialog.scene';

/** The main ones, of which the dialog shows those that the hero has. */
const MAIN = new Set<number>([
  Attr.ATK,
  Attr.HP,
  Attr.SPEED,
  Attr.SKILL_HURT_RATE,
  Attr.JINGZHUN,
  Attr.GEDANG,
  Attr.BAOJI,
  Attr.BAOJI_HURT_RATE,
  Attr.POJIA,
  Attr.MIANKONG_RATE,
  Attr.JIANSHANG_RATE,
  Attr.SHENSHENG_HURT_RATE,
  Attr.DEF_SHOW,
  Attr.JD_JIANSHANG_RATE,
  Attr.JY_GEDANG_RATE,
  Attr.ANTI_BAOJI,
  Attr.ZENGSHNAG_RATE,
  Attr.ZENGKONG_RATE,
]);

const SHORT = { list: 424, ground: 434 };
const TALL = { list: 710, ground: 720 };

/** A percentage has one decimal here, everything else none. */
const attributeText = ({ key, value }: Attribute) =>
  Attr.percentageList.has(key) ? `${(value / 100).toFixed(1)}%` : String(Math.round(value));

const byKey = (a: Attribute, b: Attribute) => a.key - b.key;

type Rows = ScrollViewRoll<Node & { icon: Image; txtKey: Label; txtValue: Label }>;

/** All attributes of a hero. */
export class HeroAttrInfoDialog extends BasePanel<typeof HeroAttrInfoDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroAttrInfoDialogScene;
  private data!: HeroDynamicInfo;

  show(data: HeroDynamicInfo) {
    this.data = data;
    this.present();
  }

  override onShow() {
    const { boxPower, iconPower, txtZdl, listAttr, groundAttr, txtWs, imgWs, list, txtNone } = this.ui;
    const { zhandouli, attrs, wsAttrs } = this.data;
    txtZdl.rawText = Math.round(zhandouli);
    centerRow([iconPower, txtZdl], boxPower.width, 6);
    const hasMore = !isPanelClosed(Panel.HERO_MORE_ATTRIBUTES);
    txtWs.visible = imgWs.visible = list.visible = hasMore;
    txtNone.visible = hasMore && !wsAttrs.length;
    listAttr.height = (hasMore ? SHORT : TALL).list;
    groundAttr.height = (hasMore ? SHORT : TALL).ground;
    this.fill(
      listAttr,
      attrs.filter(({ key }) => MAIN.has(key)),
    );
    this.fill(list, wsAttrs);
  }

  private fill(list: Rows, attributes: readonly Attribute[]) {
    const fillRow = (row: Rows['rows'][number], one: Attribute) => {
      row.icon.skin = attributePicture(one.key);
      row.txtKey.rawText = Attr.getKeyName(one.key);
      row.txtValue.rawText = attributeText(one);
    };
    list.show(attributes.toSorted(byKey), fillRow);
  }
}
