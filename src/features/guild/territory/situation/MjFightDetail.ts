import { after } from '../../../../engine/timers';
import { showDuel } from '../../../../gamekit/contests/showDuel';
import { showMark } from '../../../../gamekit/contests/showMark';
import { Pieces } from '../../../../net/Pieces';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { showGuilds } from '../showGuilds';
import { Territory } from '../Territory';
import { type Duel, duelsOf, isContested, newestFirst } from './fights';
import { MjFightDetailScene } from './MjFightDetail.scene';

/** As long as guilds fight on the road, there is something new now and then. */
const PAUSE = 11_000;
const WON = 1;

type Page = ReceivedFields['GC_UNION_TERR_WAR_RECORD_QUERY'];

/** The duels on one road, the newest first. Those that are over can be seen again. */
export class MjFightDetail extends BasePanel<typeof MjFightDetailScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MjFightDetailScene;
  /** From 0 on. */
  private way = 0;
  private fought = new Pieces<Duel>();
  private last?: Page;
  /** How many there were when the player has last seen them. */
  private seen = 0;

  show(way: number) {
    this.way = way;
    this.present();
  }

  protected override query() {
    return Msg.CG_UNION_TERR_WAR_RECORD_QUERY(this.way + 1);
  }

  GC_UNION_TERR_WAR_RECORD_QUERY(page: Page) {
    if (page.way !== this.way + 1) return;
    if (page.isFirst) this.fought = new Pieces();
    if (!this.fought.take(newestFirst(page.records), page.isEnd)) return;
    this.last = page;
    this.answered();
  }

  override onShow() {
    const { ui, last } = this;
    if (!last) return;
    const { ourUnion, enemyUnion, result } = last;
    const isOpen = isContested(last);
    showGuilds(ui.guilds, [ourUnion, enemyUnion]);
    ui.ownResult.visible = ui.enemyResult.visible = !isOpen;
    showMark(ui.ownResult, result === WON);
    showMark(ui.enemyResult, result !== WON);
    this.showDuels(duelsOf(this.fought.all, last));
    if (isOpen) after(this.shown, 'news', PAUSE, () => this.renew());
  }

  /** New ones come above the others: whoever reads further below goes on reading. */
  private showDuels(duels: readonly Duel[]) {
    const { scroll, empty } = this.ui;
    const grown = duels.length - this.seen;
    const place = scroll.scrollY;
    this.seen = duels.length;
    empty.visible = !duels.length;
    scroll.show(duels, (row, { ours, enemies, index }) => {
      row.txtNo.label = index === undefined ? '战斗中' : Lang.getLangArg('第{1}场', [index]);
      row.btnRecord.visible = index !== undefined;
      const sideOf = ({ roleBase, heroList, isWon }: Duel['ours']) => ({
        ...{ role: roleBase, team: heroList, isWon },
        power: roleBase.zhandouli,
      });
      showDuel(row, [sideOf(ours), sideOf(enemies)]);
      this.press(row.btnRecord, () => this.watch(index ?? 0));
    });
    if (place > 0 && grown > 0) scroll.scrollY = place + grown * (scroll.cellHeight + scroll.spacingY);
  }

  /** The server counts one further. It shows a fight of the road whose fights it has told last. */
  private watch(index: number) {
    Territory.again.see(this.way, () => Msg.CG_UNION_WAR_REPLAY_PLAY('', index + 1));
  }
}
