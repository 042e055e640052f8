import { Attr } from '../../../data/Attr';
import { burst } from '../../../gamekit/growth/celebrate';
import type { AttrInfo, ChenghaoInfo, RoleHeadInfo } from '../../../net/records';
import { gain } from '../../../uikit/kit/colours';
import { font, SPACE } from '../../../uikit/markup';
import { BasePanel, Msg, only, type ReceivedFields, RoleData, Toast } from '../../../uikit/panel';
import { setDot, showCamp } from '../../../uikit/rewards';
import { ChangeHeadScene } from './ChangeHead.scene';
import { inLookOrder, kindOf, LookKind, ofCamp } from './lookRules';
import { LIST } from './sizes';

/** The tabs. */
export const Page = { HEADS: 0, BODIES: 1, TITLES: 2, FRAMES: 3 } as const;
export type Page = (typeof Page)[keyof typeof Page];
const pages = Object.values(Page);

/** What can be worn there; titles come in a message of their own. */
const kinds: Readonly<Partial<Record<Page, LookKind>>> = {
  [Page.HEADS]: LookKind.HEADS,
  [Page.BODIES]: LookKind.BODIES,
  [Page.FRAMES]: LookKind.FRAMES,
};
const GROUND = 'roleInfo/wardrobe.jpg';
/** The light that falls on the player. */
const STARS = 8;

interface Looks {
  all: readonly RoleHeadInfo[];
  /** What the player wears now. */
  worn: number;
}

const attributeLine = (attributes: readonly AttrInfo[]) =>
  attributes
    .map((one) => font(`${Attr.getAttrName(one)} `, '', 22) + font(Attr.getGain(one), gain, 22))
    .join(SPACE.repeat(4));

/** What the player shows of himself: a head, a figure, a title and a frame. What is chosen can be seen before it is worn. */
export class ChangeHead extends BasePanel<typeof ChangeHeadScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChangeHeadScene;
  private readonly page = this.subject<Page>(Page.HEADS);
  private readonly looks = new Map<LookKind, Looks>();
  private titles: readonly ChenghaoInfo[] = [];
  private wornTitle = 0;
  private dots: readonly number[] = [];
  /** The id of what is chosen on this page. */
  private chosen?: number;
  /** What has been listed stays where it is while the player chooses. */
  private isListed = false;

  show(page: Page = Page.HEADS) {
    this.page.wanted = page;
    this.present();
  }

  protected override query() {
    const kind = kinds[this.page.wanted];
    return kind ? Msg.CG_ROLE_HEAD_QUERY(kind) : Msg.CG_CHENGHAO_QUERY();
  }

  GC_ROLE_HEAD_QUERY({ kind, heads, dots, currentId }: ReceivedFields['GC_ROLE_HEAD_QUERY']) {
    const told = kindOf(kind);
    this.looks.set(told, { all: inLookOrder(heads, currentId), worn: currentId });
    this.dots = dots;
    if (told === kinds[this.page.wanted]) this.turn();
  }
  GC_CHENGHAO_QUERY({ titles, currentId }: ReceivedFields['GC_CHENGHAO_QUERY']) {
    this.titles = titles.toSorted((a, b) => a.id - b.id);
    this.wornTitle = currentId;
    // Only the lists of heads tell of news; these have been seen now.
    this.dots = this.dots.map((dot, page) => (page === Page.TITLES ? 0 : dot));
    if (this.page.wanted === Page.TITLES) this.turn();
  }
  private turn() {
    if (this.page.wanted !== this.page.shown) this.chosen = undefined;
    this.isListed = false;
    this.answered();
  }

  GC_ROLE_HEAD_SET({ headId }: ReceivedFields['GC_ROLE_HEAD_SET']) {
    this.putOn(LookKind.HEADS, headId);
  }
  GC_ROLE_FRAME_SET({ frameId }: ReceivedFields['GC_ROLE_FRAME_SET']) {
    this.putOn(LookKind.FRAMES, frameId);
  }
  GC_ROLE_BODY_SET({ bodyId }: ReceivedFields['GC_ROLE_BODY_SET']) {
    const look = this.looks.get(LookKind.BODIES)?.all.find(({ body }) => Number(body) === bodyId);
    if (look) this.putOn(LookKind.BODIES, look.headID);
  }
  private putOn(kind: LookKind, worn: number) {
    const looks = this.looks.get(kind);
    if (looks) looks.worn = worn;
    if (!this.inStage()) return;
    this.refresh();
    if (kind !== LookKind.BODIES) burst(this.ui.portrait.targetHead, { isGolden: true, scale: 0.6 });
    else this.ui.heroBox.celebrate();
  }
  /** Only the list says which title is worn. */
  GC_CHENGHAO_USE({ titleId }: ReceivedFields['GC_CHENGHAO_USE']) {
    if (!this.inStage()) return;
    if (titleId) burst(this.ui.honour.title, { isGolden: true, scale: 0.6 });
    this.renew();
  }

  protected override onFirst() {
    const { tab, camps, heroBox } = this.ui;
    heroBox.ground = GROUND;
    this.press(tab, () => this.show(pages[tab.selected]));
    this.press(camps.tabAll, () => {
      camps.tabCamp.selected = -1;
      this.relist();
    });
    camps.tabCamp.on('choose', this, () => this.relist());
    this.ask('btnChange', () => this.change());
    this.ask('btnCancel', () => Msg.CG_CHENGHAO_USE(this.wornTitle));
  }

  override onShow() {
    const { ui } = this;
    const page = this.page.shown;
    ui.tab.selected = page;
    for (const one of pages) setDot(ui.tab.item(one), this.dots[one] === 1);
    const isTitles = page === Page.TITLES;
    const top = page === Page.BODIES ? LIST.underCamps : LIST.top;
    ui.camps.visible = page === Page.BODIES;
    if (page !== Page.BODIES) ui.camps.tabCamp.selected = -1;
    for (const one of [ui.ground, ui.headPanel, ui.titlePanel]) {
      one.y = top;
      one.height = LIST.bottom - top;
    }
    ui.headPanel.visible = !isTitles;
    ui.titlePanel.visible = isTitles;
    ui.btnCancel.visible = isTitles && !!this.wornTitle && this.chosen === this.wornTitle;
    ui.btnChange.visible = !ui.btnCancel.visible;
    this.showPlayer();
    if (isTitles) this.showTitles();
    else this.showLooks();
    this.isListed = true;
  }

  protected override onLeft() {
    this.chosen = undefined;
    this.isListed = false;
    this.ui.heroBox.clear();
  }

  private relist() {
    this.isListed = false;
    this.refresh();
  }

  private get listed(): Looks {
    return this.looks.get(kinds[this.page.shown] ?? LookKind.HEADS) ?? { all: [], worn: 0 };
  }

  /** As others will see the player, with what is chosen. */
  private showPlayer() {
    const { heroBox, portrait, honour } = this.ui;
    const { head, headFrame, body, chenghao, name } = RoleData.roleBase;
    const { chosen } = this;
    const page = this.page.shown;
    const look = this.listed.all.find(({ headID }) => headID === chosen);
    const title = this.titles.find(({ id }) => id === chosen);
    portrait.targetHead.setHead(page === Page.HEADS && look ? look.headID : head);
    portrait.targetHead.setHeadBg(page === Page.FRAMES && look ? look.headID : headFrame);
    portrait.txtName.rawText = name;
    heroBox.show({ body: page === Page.BODIES && look ? look.body : body, camp: 0, star: STARS });
    const honoured = page === Page.TITLES && title ? title.icon : chenghao;
    honour.title.setData(honoured);
    honour.none.visible = !honoured;
  }

  private showLooks() {
    const { headPanel, camps } = this.ui;
    const { all, worn } = this.listed;
    const isFrames = this.page.shown === Page.FRAMES;
    const filter = camps.tabCamp.selected;
    camps.tabAll.selected = filter < 0;
    headPanel.show(
      ofCamp(all, filter),
      (cell, look) => {
        const { headID, isActive, camp } = look;
        const isWorn = headID === worn;
        cell.card.skin = headID === this.chosen ? 'common/card_on.png' : 'common/card.png';
        cell.head.clearData();
        if (!isFrames) cell.head.setHead(headID);
        else if (isWorn) cell.head.setHead(RoleData.roleBase.head);
        cell.head.setHeadBg(isFrames ? headID : -1);
        cell.head.grey = !isActive;
        cell.lock.visible = !isActive;
        cell.worn.visible = isWorn;
        showCamp(cell.camp, this.page.shown === Page.BODIES ? camp : 0);
        this.press(cell, () => this.choose(headID, isActive === 1, look.desc));
      },
      this.isListed ? undefined : 'top',
    );
  }

  private showTitles() {
    this.ui.titlePanel.show(
      this.titles,
      (row, { id, icon, isActive, attrs, desc }) => {
        row.chosen.visible = id === this.chosen;
        row.title.setData(icon, isActive, 0.8);
        row.txtAttrs.text = attributeLine(attrs);
        row.txtDesc.text = desc;
        row.worn.visible = id === this.wornTitle;
        this.press(row, () => this.choose(id));
      },
      this.isListed ? undefined : 'top',
    );
  }

  private choose(id: number, isOwn = true, wayToIt = '') {
    if (id === this.chosen) return;
    if (!isOwn && wayToIt) {
      Toast.show(wayToIt);
      return;
    }
    this.chosen = id;
    this.refresh();
  }

  private change() {
    const { chosen } = this;
    const page = this.page.shown;
    if (page === Page.TITLES) return !!chosen && chosen !== this.wornTitle && Msg.CG_CHENGHAO_USE(chosen);
    const { all, worn } = this.listed;
    const look = all.find(({ headID }) => headID === chosen);
    if (!look) {
      Toast.show(page === Page.BODIES ? '请选择要更改的形象' : '请选择要更改的头像或装饰');
      return false;
    }
    if (look.headID === worn) return false;
    if (page === Page.BODIES) return Msg.CG_ROLE_BODY_SET(Number(look.body));
    return page === Page.FRAMES ? Msg.CG_ROLE_FRAME_SET(look.headID) : Msg.CG_ROLE_HEAD_SET(look.headID);
  }
}
