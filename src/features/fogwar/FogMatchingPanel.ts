import type { Label } from '../../engine/text/Label';
import { after } from '../../engine/timers';
import type { Head } from '../../gamekit/cells/Head';
import { clash } from '../../gamekit/contests/clash';
import { BasePanel, HerowarRoleInfo, Msg, only, type PetInfo, type ReceivedFields } from '../../uikit/panel';
import { FogMatchingPanelScene } from './FogMatchingPanel.scene';
import { FogTeamPanel } from './FogTeamPanel';

const LASTS = 3000;
const DARK = 0.9;

/** An opponent was found: both sides face each other for a moment, before the player sees the line-ups. */
export class FogMatchingPanel extends BasePanel<typeof FogMatchingPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FogMatchingPanelScene;
  private pets: readonly PetInfo[] = [];
  private match!: ReceivedFields['GC_HEROWAR_MATCH_ROLE'];

  /** `pets` fight along. */
  show(pets: readonly PetInfo[]) {
    this.pets = pets;
    this.open();
  }

  protected override query() {
    return Msg.CG_HEROWAR_MATCH_ROLE();
  }

  GC_HEROWAR_MATCH_ROLE(match: ReceivedFields['GC_HEROWAR_MATCH_ROLE']) {
    this.match = match;
    this.answered();
  }

  protected override onFirst() {
    this.setBlackMask(DARK);
    this.press('screen', () => this.goOn());
  }

  override onShow() {
    const { ui, match } = this;
    const [own = new HerowarRoleInfo(), other = new HerowarRoleInfo()] = match.roles;
    showSide(ui.imgLeft, own);
    showSide(ui.imgRight, other);
  }

  protected override onAppear() {
    const { imgLeft, imgRight, imgVs } = this.ui;
    FogTeamPanel.instance.expect(this.match, this.pets);
    clash(this.shown, imgLeft, imgRight, imgVs);
    after(this.shown, 'over', LASTS, () => this.goOn());
  }

  private goOn() {
    FogTeamPanel.instance.open();
  }

  /** The line-ups cover it, and from them the way leads back to the battlefield. */
  protected override onHide(fromClose: boolean) {
    if (!fromClose) this.withdraw();
  }
}

function showSide(
  { head, txtName, txtServer }: { head: Head; txtName: Label; txtServer: Label },
  { role, svrName }: HerowarRoleInfo,
) {
  head.setRole(role);
  txtName.rawText = role.name;
  txtServer.rawText = svrName;
}
