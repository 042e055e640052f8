import type { Wording } from '../../../engine/text/written';
import type { FiefBuildInfo, FiefPlaceInfo } from '../../../net/records';
import { gain, inkSoft } from '../../../uikit/kit/colours';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { stack } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { Fief } from '../Fief';
import type { Plot } from '../kinds';
import { FiefCreatePanelScene } from './FiefCreatePanel.scene';
import { showMaterials } from './showMaterials';
import { showStanding } from './showStanding';

/** Between what a building is good for, and how much. */
const COLON = '：';
/** For its picture. */
const ROOM = { width: 220, height: 140 };

const IN_ROW = 2;
const GAP = 8;
const EDGE = 30;

const canHaveMore = ({ have, max }: FiefBuildInfo) => have < max;

/** What can be built on a free plot. */
export class FiefCreatePanel extends BasePanel<typeof FiefCreatePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefCreatePanelScene;
  private place!: FiefPlaceInfo;
  private type!: Plot;
  /** The answer does not say for which plot it is. */
  private readonly offers = new Question((type: Plot) => Msg.CG_GARDEN_BUILD_INFO(type));
  private builds: readonly FiefBuildInfo[] = [];
  private selected?: FiefBuildInfo;

  show(place: FiefPlaceInfo, type: Plot) {
    this.place = place;
    this.type = type;
    this.present();
  }

  protected override query() {
    return this.offers.ask(this.type);
  }
  GC_GARDEN_BUILD_INFO({ builds }: ReceivedFields['GC_GARDEN_BUILD_INFO']) {
    if (this.offers.answered() !== this.type) return;
    this.builds = builds;
    this.selected = builds.find(canHaveMore);
    this.answered();
  }

  protected override onFirst() {
    this.ask(this.ui.order.btnBuild, () => this.order());
  }

  override onShow() {
    const { ui, builds, selected } = this;
    const { order, list, box } = ui;
    list.height = Math.ceil(builds.length / IN_ROW) * (list.cellHeight + list.spacingY);
    list.show(builds, (row, offer) => {
      const isOpen = canHaveMore(offer);
      row.card.skin = `common/row${offer === selected ? '_on' : ''}.png`;
      showStanding(row.imgIcon, offer.body, ROOM);
      row.txtName.text = offer.name;
      row.txtCnt.rawText = `${offer.have}/${offer.max}`;
      row.txtCnt.color = isOpen ? gain : inkSoft;
      row.txtDesc.rawText = descriptionOf(offer.desc);
      row.grey = !isOpen;
      this.press(row, () => {
        if (!isOpen) return;
        this.selected = offer;
        this.refresh();
      });
    });
    showMaterials(order.materials, selected?.need ?? []);
    order.txtFull.visible = !selected;
    order.btnBuild.disabled = !selected;
    box.height = stack([list, order], list.y, GAP) + EDGE;
  }

  private order() {
    const { selected, type, place } = this;
    if (!selected || !Msg.CG_GARDEN_BUILD(selected.id, type, place.index)) return;
    Fief.order(type, place.index);
    this.close();
  }
}

/** "鼓舞：+1", of which the server has translated nothing. */
function descriptionOf(text: Wording) {
  const [what, ...value] = text.split(COLON);
  return value.length ? `${Lang.getLang(what)}${Lang.getLang(COLON)}${value.join(COLON)}` : what;
}
