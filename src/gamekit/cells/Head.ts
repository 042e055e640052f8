import type { RoleBaseInfo } from '../../net/records';
import { headPicture } from '../../uikit/pictures';
import { SceneWidget } from '../../uikit/SceneWidget';
import { HeadScene } from './Head.scene';

const SIZE = 110;
/** A frame that nobody sees. */
const CLEAR_FRAME = 888001;

/** The round head of a player with its frame: `ui.head.setRoleBase(friend.roleBase)`. */
export class Head extends SceneWidget<typeof HeadScene> {
  constructor() {
    super(HeadScene);
    this.width = this.height = SIZE;
    this.ui.head.mask = this.ui.disc;
  }

  setRoleBase({ lv, head, headFrame }: RoleBaseInfo) {
    this.setLv(lv);
    this.setHead(head);
    this.setHeadBg(headFrame);
    this.setHeadGray(false);
  }

  /** With the level on a badge at the top left. */
  setRole(role: RoleBaseInfo, hasLevel = true) {
    this.setRoleBase(role);
    this.setTopLeftLv1(hasLevel ? role.lv : 0);
  }

  /** Below the face; -1 for none. */
  setLv(lv: number) {
    this.ui.txtLv.rawText = lv === -1 ? '' : lv;
  }

  setHead(id: number) {
    this.show(headPicture(id));
  }

  /** -1 for none. */
  setHeadBg(frame: number) {
    const { border } = this.ui;
    border.visible = frame !== -1 && frame !== CLEAR_FRAME;
    if (border.visible) border.skin = `headBg/${frame}.png`;
  }

  /** A picture without a ground, such as the flag of a guild. */
  setHead1byUrl(path: string, offsetY = 0) {
    this.show('', path);
    this.ui.flag.centerY = offsetY;
  }

  /** A ring of light behind it. */
  showBgQuan(on: boolean) {
    this.ui.ring.visible = on;
  }

  /** The level on a badge at the top left, instead of the one below the face. */
  setTopLeftLv(lv: number, on = true) {
    this.setLv(-1);
    this.ui.badge.visible = on;
    this.ui.txtBadge.rawText = on ? lv : '';
  }
  /** The level on a badge at the top left, and no badge for level 0. */
  setTopLeftLv1(lv: number) {
    this.setTopLeftLv(lv, lv !== 0);
  }

  get select() {
    return this.ui.imgLight.visible;
  }
  set select(on: boolean) {
    this.ui.imgLight.visible = on;
  }

  setHeadGray(on: boolean) {
    this.ui.head.grey = on;
  }

  clearData() {
    this.setTopLeftLv(0, false);
    this.show('');
  }

  private show(face: string, flag = '') {
    const { head, flag: banner, imgBg } = this.ui;
    head.skin = face;
    banner.skin = flag;
    head.visible = !!face;
    banner.visible = !!flag;
    imgBg.visible = !flag;
  }
}
