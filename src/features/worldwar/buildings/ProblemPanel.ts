/*
 * Fetches the question of one building, shows it with its answers and sends the chosen one. `show`
 * keeps the building's id before `present`, as `query` puts it into the request. The reply is
 * stored before `answered`, because `onShow` reads it.
 */
import { Choice } from '../../../uikit/Choice';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { ProblemPanelScene } from './ProblemPanel.scene';

/** A scholar's question. What the answer was worth shows on the land. */
export class ProblemPanel extends BasePanel<typeof ProblemPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ProblemPanelScene;
  /** The building where it is asked. */
  private buildId = 0;
  private question!: ReceivedFields['GC_WORLDWAR_QUESTION_QUERY'];
  private answer!: Choice;

  show(buildId: number) {
    this.buildId = buildId;
    this.present();
  }

  protected override query() {
    return Msg.CG_WORLDWAR_QUESTION_QUERY(this.buildId);
  }
  GC_WORLDWAR_QUESTION_QUERY(question: ReceivedFields['GC_WORLDWAR_QUESTION_QUERY']) {
    this.question = question;
    this.answered();
  }
  GC_WORLDWAR_QUESTION_ANSWER() {
    if (this.isOpened) this.close();
  }

  protected override onFirst() {
    this.answer = new Choice(this.ui.answers);
    this.ask('btnAnswer', () => {
      const { questionId, answers } = this.question;
      // `chosen` is a place in the list, while the server gets the `index` of the answer found
      // there. With no answer at that place, false is returned and no message is built.
      const chosen = answers[this.answer.chosen];
      return !!chosen && Msg.CG_WORLDWAR_QUESTION_ANSWER(questionId, chosen.index);
    });
  }

  override onShow() {
    const { txtContent, scroll } = this.ui;
    txtContent.text = this.question.question;
    // The last question may have been left scrolled down.
    scroll.toTop();
    this.answer.show(this.question.answers.map(({ answer }) => answer));
  }
}
