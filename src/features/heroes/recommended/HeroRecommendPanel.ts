import { ItemConst } from '../../../data/ItemConst';
import { RichText } from '../../../engine/text/RichText';
import { DataHero } from '../../../gamekit/cells/GridData';
import { showReward } from '../../../gamekit/dialogs/reward';
import type { HeroRecommendInfo } from '../../../net/records';
import { gain, ink } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { BasePanel, Global, Lang, Msg, only, type ReceivedFields, set } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { stack } from '../../../uikit/places';
import { showPrice } from '../../../uikit/rewards';
import { HeroBookPanel } from '../book/HeroBookPanel';
import { HeroRecommendPanelScene } from './HeroRecommendPanel.scene';
import { BELOW_WORDS, CHEST, COLLAPSED, WORDS } from './sizes';

const State = { MISSING: 0, READY: 1, TAKEN: 2 } as const;

/** Line-ups that the game recommends, and rewards for having their heroes. */
export class HeroRecommendPanel extends BasePanel<typeof HeroRecommendPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroRecommendPanelScene;
  private list: readonly HeroRecommendInfo[] = [];
  /** The one whose details are shown. */
  private opened = 0;
  /** Tells how high a description is before there is a row for it. */
  private readonly measure = set(new RichText(), WORDS);

  protected override query() {
    this.opened = 0;
    return Msg.CG_ZHENRONGTUIJIAN_QUERY();
  }
  GC_ZHENRONGTUIJIAN_QUERY({ lineups }: ReceivedFields['GC_ZHENRONGTUIJIAN_QUERY']) {
    this.list = lineups.toSorted((a, b) => a.id - b.id);
    this.answered();
  }
  GC_ZHENRONGTUIJIAN_GET({ id }: ReceivedFields['GC_ZHENRONGTUIJIAN_GET']) {
    for (const lineup of this.list) if (lineup.id === id) lineup.flag = State.TAKEN;
    this.refresh();
  }

  private hasChest({ buyItem }: HeroRecommendInfo) {
    return buyItem.length > 0 && !Global.noCharge;
  }
  private wordsOf({ desc }: HeroRecommendInfo) {
    this.measure.text = desc;
    return this.measure.textHeight;
  }
  private heightOf(lineup: HeroRecommendInfo) {
    if (lineup.id !== this.opened) return COLLAPSED;
    return COLLAPSED + this.wordsOf(lineup) + BELOW_WORDS + (this.hasChest(lineup) ? CHEST : 0);
  }

  override onShow() {
    const { list } = this.ui;
    list.sizeOf = (i) => this.heightOf(this.list[i]);
    list.show(this.list, (row, lineup) => {
      const isOpen = lineup.id === this.opened;
      const isReady = lineup.flag === State.READY;
      row.ground.height = this.heightOf(lineup);
      row.txtName.text = lineup.name;
      row.btnView.label = isOpen ? '收起' : '查看';
      row.dot.visible = isReady && !isOpen;
      this.press(row.btnView, () => {
        this.opened = isOpen ? 0 : lineup.id;
        this.refresh();
      });
      const heroes = lineup.heroList.map((hero) => new DataHero(hero));
      row.heroes.show(heroes, ({ hero: cell }, hero) => {
        cell.setData(hero);
        cell.setName(hero.name, ink);
        cell.setGray(!hero.isget);
        cell.setClick(() => HeroBookPanel.instance.show(hero, heroes));
      });
      row.boxDetail.visible = isOpen;
      if (!isOpen) return;
      row.txtDesc.text = lineup.desc;
      const counted = font(`${lineup.curProcess}/${lineup.maxProcess}`, gain, 24);
      row.txtProgress.text = Lang.getLang('收集进度：') + counted;
      showPrice(row.reward, `+${lineup.needItem.cnt}`, itemPicture(ItemConst.ITEM_ZUANSHI));
      row.reward.visible = lineup.flag !== State.TAKEN;
      row.taken.visible = !row.reward.visible;
      row.reward.press.disabled = !isReady;
      row.dotReward.visible = isReady;
      this.ask(row.reward.press, () => isReady && Msg.CG_ZHENRONGTUIJIAN_GET(lineup.id));
      row.boxChest.visible = this.hasChest(lineup);
      showReward(row.chest, lineup.item);
      stack([row.boxReward, row.boxChest], 8 + this.wordsOf(lineup) + 10);
    });
  }
}
