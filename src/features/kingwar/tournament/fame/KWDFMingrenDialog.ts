/*
 * Shows the best players on two tabs, each with its own server message. The wanted tab decides
 * what is asked and which answer counts, and `onShow` draws the tab that is shown. The answers
 * stay in `own` and `zone`; later replies about a bow or fireworks change `own` in place and
 * redraw, without asking for the whole page again. The fireworks button only asks for their
 * rewards, and another dialog opens on that answer.
 */
import { after } from '../../../../engine/timers';
import { showHonoured } from '../../../../gamekit/contests/showHonoured';
import { playMagicOnce } from '../../../../uikit/figures/playMagic';
import { BR } from '../../../../uikit/markup';
import { numberFix } from '../../../../uikit/numbers';
import { BasePanel, type KingWarRoleInfo, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { Question } from '../../../../uikit/Question';
import { showPlace } from '../../../../uikit/rewards';
import { KWDFMingrenDialogScene } from './KWDFMingrenDialog.scene';
import { PRIZES } from './sizes';

/** As the server knows the tabs. */
const OWN = 1;
/**
 * The tab row counts from 0 and these from 1, so they are translated in `onFirst` and back in
 * `onShow`.
 */
const ZONE = 2;
const titles = ['无双战神', '万夫不当', '勇冠三军'];
/**
 * The first three stand on steps; in the zone everybody after them goes into the list.
 */
const STEPS = titles.length;
const LAST_FIREWORKS = 8;
const BURST = 10210;
/** Where the sky lights up, one after the other. */
const bursts = [
  [0, 0],
  [-200, -60],
  [190, -90],
  [-60, -150],
] as const;

/** Some have no body of their own. */
const bodyOf = ({ roleBase }: KingWarRoleInfo) => (roleBase.body === '888001' ? '305001' : roleBase.body);

/** The best of the last tournament: everybody bows to those of his own server, who may light fireworks for it. */
export class KWDFMingrenDialog extends BasePanel<typeof KWDFMingrenDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KWDFMingrenDialogScene;
  /**
   * Holds the tab asked for and the tab drawn apart, as the player can switch again before an
   * answer arrives.
   */
  private readonly tab = this.subject(OWN);
  private own?: ReceivedFields['GC_KINGWAR_MINGREN_LOGIC'];
  private zone: readonly KingWarRoleInfo[] = [];
  private readonly bow = new Question((place: number) => Msg.CG_KINGWAR_GOD_MOBAI_DO(place));

  show() {
    this.tab.wanted = OWN;
    this.present();
  }

  protected override query() {
    return Msg.CG_KINGWAR_MINGREN_QUERY(this.tab.wanted);
  }

  GC_KINGWAR_MINGREN_LOGIC(own: ReceivedFields['GC_KINGWAR_MINGREN_LOGIC']) {
    this.own = own;
    // An answer for a tab the player has left is still kept, but does not count as the answer to
    // the current query.
    if (this.tab.wanted === OWN) this.answered();
  }
  GC_KINGWAR_MINGREN_MIDDLE({ roles }: ReceivedFields['GC_KINGWAR_MINGREN_MIDDLE']) {
    this.zone = roles;
    if (this.tab.wanted === ZONE) this.answered();
  }

  GC_KINGWAR_GOD_MOBAI_DO({ news }: ReceivedFields['GC_KINGWAR_GOD_MOBAI_DO']) {
    // The place comes from the question that was asked, as the handler takes only `news` from the
    // reply.
    const place = this.bow.answered();
    const { own } = this;
    if (!own) return;
    // The entry is changed itself, not a copy. `showOwn` sorts a new array of the same entries, so
    // the redraw shows the new count.
    const one = own.mingrens.find(({ rank }) => rank === place);
    if (one) {
      one.isMobai = 1;
      one.mobaiCnt++;
    }
    own.news = news;
    this.refresh();
  }

  GC_KINGWAR_MINGREN_LIHUA_DO(told: ReceivedFields['GC_KINGWAR_MINGREN_LIHUA_DO']) {
    // Only the fields in the reply are overwritten; the rest of `own` stays as it was.
    if (this.own) Object.assign(this.own, told);
    this.refresh();
    // The data is updated even if the hall is not on stage, but the bursts need its sky.
    if (!this.inStage()) return;
    bursts.forEach(([x, y], i) => {
      // The delays grow by 350: 1, 351, 701 and 1051.
      after(this.shown, `burst${i}`, 1 + i * 350, () => playMagicOnce(this.ui.sky, x, y, BURST));
    });
  }

  protected override onFirst() {
    const { tab, best, btnFire } = this.ui;
    this.setFull();
    this.press('btnBack', () => this.close());
    tab.on('choose', this, () => {
      this.tab.wanted = tab.selected ? ZONE : OWN;
      this.present();
    });
    best.steps.forEach(({ worship }, i) => {
      // Steps count from 0 and ranks from 1: the button on the first step asks for place 1.
      this.ask(worship.btnGood, () => this.bow.ask(i + 1));
    });
    this.ask(btnFire, () => Msg.CG_KINGWAR_MINGREN_LIHUA_QUERY(1));
  }

  override onShow() {
    const { ui } = this;
    // Stays undefined on the zone tab and also while nothing has arrived for the own server;
    // either way the zone is drawn.
    const own = this.tab.shown === OWN ? this.own : undefined;
    ui.tab.selected = own ? 0 : 1;
    ui.boxOwn.visible = !!own;
    ui.boxZone.visible = !own;
    if (own) this.showOwn(own);
    else this.showZone();
    const { liHuaRank = 0, liHuaRankRed = 0 } = own ?? {};
    // Ranks 1 to 8 see the button. A missing rank counts as 0 and hides it, as does the zone tab.
    ui.btnFire.visible = liHuaRank > 0 && liHuaRank <= LAST_FIREWORKS;
    ui.btnFire.dot.visible = liHuaRankRed === 1;
  }

  private showOwn({ mingrens, prizes, news }: ReceivedFields['GC_KINGWAR_MINGREN_LOGIC']) {
    const { best, boxOwn } = this.ui;
    // `toSorted` leaves the stored answer in its order.
    const first = mingrens.toSorted((a, b) => a.rank - b.rank).slice(0, STEPS);
    showHonoured(
      best,
      titles.map((_, i) => {
        // Looked up by rank, not by index: with ranks 1 and 3 alone, the second step stays empty
        // and the third is still filled.
        const one = first.find(({ rank }) => rank === i + 1);
        return (
          one && {
            body: bodyOf(one.roleBase),
            name: one.roleBase.roleBase.name,
            value: numberFix(one.roleBase.roleBase.zhandouli),
            worship: { count: one.mobaiCnt, isDone: one.isMobai !== 0 },
          }
        );
      }),
    );
    boxOwn.txtNone.visible = !mingrens.length;
    boxOwn.scroll.visible = mingrens.length > 0;
    const content = news.map(({ desc }) => desc).join(BR);
    // Every redraw comes through here, so the text goes back to its top only when the news has
    // changed, and a reader keeps his place otherwise.
    if (boxOwn.txtContent.text !== content) {
      boxOwn.txtContent.text = content;
      boxOwn.scroll.toTop();
    }
    const { size, gap, fit, room } = PRIZES;
    // Up to five prizes are centred and cannot be scrolled. Three take 3 * 98 - 10 = 284 pixels;
    // six or more get the full 510 and scroll.
    const isLong = prizes.length > fit;
    boxOwn.prizes.width = isLong ? room : prizes.length * (size + gap) - gap;
    boxOwn.prizes.x = (boxOwn.width - boxOwn.prizes.width) / 2;
    boxOwn.prizes.locked = !isLong;
    boxOwn.prizes.show(prizes, ({ prize }, item) => prize.setItemData(item));
  }

  private showZone() {
    const { best, boxZone } = this.ui;
    showHonoured(
      best,
      titles.map((title, i) => {
        // Unlike the own server, the zone relies on the order of the answer: index 0 is first
        // place.
        const one = this.zone[i];
        return one && { title, body: bodyOf(one), name: one.roleBase.name, value: numberFix(one.roleBase.zhandouli) };
      }),
    );
    boxZone.list.show(this.zone.slice(STEPS), (row, { roleBase, svrName }, i) => {
      // The list starts after the steps, so its row 0 is place 4.
      showPlace(row.place, i + STEPS + 1);
      row.head.setRole(roleBase);
      row.txtName.rawText = roleBase.name;
      row.txtServer.rawText = svrName;
      row.txtPower.rawText = numberFix(roleBase.zhandouli);
    });
  }
}
