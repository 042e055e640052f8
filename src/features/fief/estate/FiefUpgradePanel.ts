/*
 * Shows one building of the estate, its present level beside the next, with its store and the cost
 * of an upgrade, and sends the requests to upgrade, harvest or dismantle. show notes the plot as
 * wanted and presents the panel; query asks the server about that plot, and an accepted answer
 * replaces info as a whole. onShow then fills the scene from info and the shown plot. It reads
 * info without a check, so an answer has to be there before it runs.
 */
import { SoundManager } from '../../../base/SoundManager';
import { type Growth, showGrowth } from '../../../gamekit/growth/showGrowth';
import type { FiefBuildAttrInfo, FiefPlaceInfo } from '../../../net/records';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { ifSure } from '../../../uikit/ifSure';
import { gain, lack } from '../../../uikit/kit/colours';
import { numberFix, shareOf } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { centerRow, stack } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { Fief } from '../Fief';
import { Building, Plot } from '../kinds';
import { attributeText } from './attributes';
import { FiefAttributeTips } from './FiefAttributeTips';
import { FiefUpgradePanelScene } from './FiefUpgradePanel.scene';
import { showMaterials } from './showMaterials';
import { showStanding } from './showStanding';
import { VIEW } from './upgradeSizes';

const RISEN = 10410;
const GAP = 16;
const EDGE = 34;
/** For each of its pictures. */
const ROOM = { width: 220, height: 200 };

/** What the office is told of itself, line by line. */
const OFFICE = ['资源建筑数量', '鼓舞建筑数量', '征地战舫数量', '征地战舫等级', '封地军令上限'];

const icon = (name: string | number) => `fief/icon_${name}.png`;
const OTHERS = icon('qita');
/** Line by line, for the halls that have signs of their own. */
const BuildUpAttrIcon: Readonly<Record<number, readonly string[]>> = {
  [Building.GARDEN_ZHUFU_CRYSTAL]: [icon('zjcc')],
  [Building.GARDEN_VIOLET_WELL]: [OTHERS, icon(5)],
};

interface Standing {
  place: FiefPlaceInfo;
  type: Plot;
}

/** What stands on a plot: what it does now and on the next level, what that takes, and what lies in its store. */
export class FiefUpgradePanel extends BasePanel<typeof FiefUpgradePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefUpgradePanelScene;
  /**
   * show writes wanted, while the drawing and the buttons read shown, so a press goes to the plot
   * on display even when another has been asked for.
   */
  private readonly standing = this.subject<Standing>();
  /** The answer does not name its plot. */
  private readonly details = new Question(({ place, type }: Standing) =>
    Msg.CG_GARDEN_BUILD_UP_INFO(type, place.index),
  );
  private info!: ReceivedFields['GC_GARDEN_BUILD_UP_INFO'];

  show(place: FiefPlaceInfo, type: Plot) {
    this.standing.wanted = { place, type };
    this.present();
  }

  protected override query() {
    return this.details.ask(this.standing.wanted);
  }
  GC_GARDEN_BUILD_UP_INFO(info: ReceivedFields['GC_GARDEN_BUILD_UP_INFO']) {
    // An answer that details does not accept must leave info alone, or the figures of one building
    // would stand under the name of another.
    if (!this.details.answered()) return;
    this.info = info;
    this.answered();
  }

  GC_GARDEN_LV_UP() {
    if (!this.inStage()) return;
    SoundManager.playUISound('heroUp');
    playMagicOnce(this.ui.spSuccess, 0, 0, RISEN);
    Toast.show('升级成功');
  }

  protected override onFirst() {
    const { store, deeds } = this.ui;
    // A function, because the handlers are attached once for plots that change: type and index are
    // read at the moment of the press.
    const plot = () => [this.standing.shown.type, this.standing.shown.place.index] as const;
    this.askAnew(deeds.btnUpgrade, () => Msg.CG_GARDEN_LV_UP(...plot()));
    this.askAnew(store.btnHarvest, () => Msg.CG_GARDEN_GET_OUTPUT(...plot()));
    this.press(deeds.btnDismantle, () => {
      // Taken before the question is put, so that a yes pulls down the plot that was on display at
      // the press.
      const doomed = plot();
      ifSure(['确定拆除吗？'], () => {
        if (Msg.CG_GARDEN_DEL_BULID(...doomed)) this.close();
      });
    });
    this.press('btnAttr', () => FiefAttributeTips.instance.open());
  }

  override onShow() {
    const { ui, info } = this;
    const { place, type } = this.standing.shown;
    // An empty list of materials is the sign of the highest level. The second look, the needs and
    // the upgrade button then go, and txtTop takes their place.
    const isTop = !info.materials.length;
    const isOffice = type === Plot.GARDEN_CITY;
    ui.txtTitle.text = place.name;
    this.showLooks(isTop);
    ui.btnAttr.visible = isOffice;
    this.showStore();
    showGrowth(ui.growth, this.lines(isTop));
    ui.needs.visible = !isTop;
    ui.txtTop.visible = isTop;
    showMaterials(ui.needs.materials, info.materials);
    // An equal level is enough: a need of 5 is met by a main level of 5.
    const isAllowed = info.needCityLv <= Fief.mainCtiyLv;
    ui.needs.txtNeedLv.visible = !isOffice;
    ui.needs.txtNeedLv.text = Lang.getLangArg('需要府衙等级：Lv.{1}', [info.needCityLv]);
    ui.needs.txtNeedLv.color = isAllowed ? gain : lack;
    const { btnUpgrade, btnDismantle } = ui.deeds;
    btnUpgrade.visible = !isTop;
    btnUpgrade.disabled = !isAllowed;
    btnDismantle.visible = !isOffice;
    // Neither button is left for an office at its highest level, and the row goes with them.
    ui.deeds.visible = btnUpgrade.visible || btnDismantle.visible;
    centerRow([btnDismantle, btnUpgrade], ui.deeds.width, 40);
    // Comes after the parts are filled and shown or hidden, since the height of the box follows
    // from where the last of them ends.
    const end = stack([ui.store, ui.growth, ui.needs, ui.txtTop, ui.deeds], VIEW.y + VIEW.height + GAP, GAP);
    ui.box.height = end + EDGE;
  }

  private showLooks(isTop: boolean) {
    const { looks, arrow } = this.ui;
    const { attrs, nextAttrs, body } = this.info;
    arrow.visible = looks[1].visible = !isTop;
    centerRow(looks, this.ui.box.width, 12);
    looks.forEach((look, i) => {
      look.y = VIEW.y;
      // The second look takes its level from nextAttrs; where that is empty it falls back to the
      // present level, and to 1 if there is none either.
      look.txtLv.label = `Lv.${((i ? nextAttrs[0] : undefined) ?? attrs[0])?.num ?? 1}`;
      showStanding(look.building, body, ROOM, look.terrace);
    });
  }

  private showStore() {
    const { store } = this.ui;
    const { output, maxOutput, outputId } = this.info;
    store.visible = maxOutput > 0;
    store.icon.skin = outputId ? itemPicture(outputId) : '';
    store.bar.value = shareOf(output, maxOutput);
    store.count.rawText = `${numberFix(output)}/${numberFix(maxOutput)}`;
    store.btnHarvest.disabled = !output;
  }

  /** The first one is the level itself. */
  private lines(isTop: boolean): Growth[] {
    const { attrs, nextAttrs, outputId } = this.info;
    const { place, type } = this.standing.shown;
    const worth = (one: FiefBuildAttrInfo) => attributeText(place.type, one);
    return attrs.slice(1).map((attr, i) => {
      const next = isTop ? undefined : nextAttrs[i + 1];
      return {
        name: type === Plot.GARDEN_CITY ? OFFICE[i] : attr.name,
        icon: this.iconOf(place, type, i, outputId),
        now: worth(attr),
        next: next && worth(next),
      };
    });
  }

  private iconOf({ type: kind }: FiefPlaceInfo, type: Plot, line: number, outputId: number) {
    // Lines count from 0 and the office's signs from 1, so its five lines take icon_1 to icon_5.
    if (type === Plot.GARDEN_CITY) return icon(line + 1);
    if (type === Plot.GARDEN_MINE) return outputId ? itemPicture(outputId) : icon('kong');
    return BuildUpAttrIcon[kind]?.[line] ?? OTHERS;
  }
}
