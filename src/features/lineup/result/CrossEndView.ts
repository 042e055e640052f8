import { CityState } from '../../../boot/cityEntry';
import { SessionHandler } from '../../../boot/SessionHandler';
import { CombatFinishInfo, type ItemInfo, type RoleBaseInfo } from '../../../net/records';
import { type Panel, PanelManager, set } from '../../../uikit/panel';
import { EndView } from './EndView';
import type { Shown } from './outcome';

interface CrossResult {
  isWon: boolean;
  self: RoleBaseInfo;
  target: RoleBaseInfo;
  points: NonNullable<Shown['points']>;
  members?: Shown['members'];
  boxes: readonly ItemInfo[];
}

/** The result of a fight in the cross-server arena that nobody wants to watch. It leads back to the opponents there. */
export abstract class CrossEndView extends EndView {
  private result?: CrossResult;

  /** The arena, and what opens above it. */
  protected abstract readonly home: readonly (readonly [panel: Panel, ...args: unknown[]])[];

  /** The panel opens when the match has no fights to show, and only with a result. */
  protected take(result: CrossResult) {
    this.result = result;
    this.refresh();
  }
  override open() {
    if (this.result) super.open();
  }

  protected override onFirst() {
    this.setDialog(false, 0);
    this.setMaskEffect(false);
    this.press('btnOK', () => this.leave());
    this.closeOnTap(() => this.leave());
  }

  override onShow() {
    const { result } = this;
    if (!result) return;
    const { isWon, points, members, boxes, self, target } = result;
    const record = set(new CombatFinishInfo(), { ret: Number(isWon), self, target });
    this.fill({ shows: 'sides', looksWon: isWon, points, members, hasNoStatistics: true }, record);
    this.offer(boxes);
  }

  protected override onHide(fromClose: boolean) {
    super.onHide(fromClose);
    if (fromClose) this.result = undefined;
  }

  private leave() {
    this.close();
    if (!CityState.isInCity) SessionHandler.GC_ENTER_CITY();
    for (const [panel, ...args] of this.home) PanelManager.open(panel, args);
  }
}
