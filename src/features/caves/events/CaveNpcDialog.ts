import { Image } from '../../../engine/Image';
import { tween } from '../../../engine/tweens';
import { BattleRole } from '../../../gamekit/fighters/BattleRole';
import { SLIDE } from '../../../uikit/openEffects';
import { BasePanel, type CaveTalkInfo, Global, Msg, only, type ReceivedFields, set, Toast } from '../../../uikit/panel';
import { Cave } from '../scene/Cave';
import { CaveNpcDialogScene } from './CaveNpcDialog.scene';

const DIALOGUE = 0;
const PICTURE = 1;
const LEFT = 1;
/** Above the words. */
const FOOT = 216;
const SIZE = 0.86;
const BOB = { from: 205, to: 215, time: 500 };

interface Talk {
  id: number;
  lines: readonly CaveTalkInfo[];
}

/** People of the cave speak, line by line. The server waits until they have said everything. */
export class CaveNpcDialog extends BasePanel<typeof CaveNpcDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveNpcDialogScene;
  /** The first one is being told; others wait for its end. */
  private talks: readonly Talk[] = [];

  GC_CAVE_TALK_LIST({ talkId: id, type, toastTime, talks: lines }: ReceivedFields['GC_CAVE_TALK_LIST']) {
    if (type !== DIALOGUE || !lines.length) {
      if (lines.length) Toast.show(lines[0].content, '', toastTime);
      Msg.CG_CAVE_TALK_FINISH(id);
      return;
    }
    this.talks = [...this.talks, { id, lines }];
    if (this.talks.length === 1) this.open();
  }

  /** Only as long as somebody has something to say. */
  protected override get canOpen() {
    return this.talks.length;
  }

  /** Another cave begins. */
  forget() {
    this.talks = [];
    this.close();
  }

  protected override onFirst() {
    this.setDialog(false, 0, SLIDE);
    this.press('box', () => this.next());
  }

  override onShow() {
    const { plate, txtName, txtContent, imgContinue } = this.ui;
    const line = this.talks[0]?.lines[0];
    if (!line) return;
    txtName.text = line.name;
    txtName.visible = plate.visible = !!line.name;
    txtContent.text = line.content;
    this.showSpeaker(line);
    imgContinue.y = BOB.from;
    tween(this.shown, imgContinue, { y: BOB.to }, BOB.time, { times: Number.POSITIVE_INFINITY, back: true });
  }

  private next() {
    const [{ id, lines }, ...others] = this.talks;
    this.talks = lines.length > 1 ? [{ id, lines: lines.slice(1) }, ...others] : others;
    if (lines.length === 1) Msg.CG_CAVE_TALK_FINISH(id);
    if (this.talks.length) this.onShow();
    else this.close();
  }

  /** From the side on which he stands, looking inwards. */
  private showSpeaker({ bodyType, body, position }: CaveTalkInfo) {
    const { speaker } = this.ui;
    const isLeft = position === LEFT;
    this.clearSpeaker();
    speaker.x = isLeft ? 130 : 590;
    speaker.y = Global.SIGHT_HEIGHT - FOOT;
    if (bodyType === PICTURE) {
      const skin = `ui/guide/${body}.png`;
      speaker.add(set(new Image(), { skin, anchorX: 0.5, anchorY: 1, scaleX: isLeft ? 1 : -1 }));
      return;
    }
    const role = speaker.add(BattleRole.getRole(body));
    role.setScale(SIZE);
    role.side = isLeft ? 1 : -1;
    role.body = body;
  }

  private clearSpeaker() {
    for (const child of [...this.ui.speaker.children]) {
      if (child instanceof BattleRole) child.dispose();
      else child.destroy();
    }
  }

  /** What a fight has cut off goes on when the cave is back. */
  protected override onHide(fromClose: boolean) {
    this.clearSpeaker();
    if (!fromClose) Cave.play(() => this.open());
  }
}
