/*
 * Serves two server messages with one dialog, a question with answers to choose from and a request
 * for an item, and sends back what the player decides. Both go through begin, which sets question
 * and search together, so one of them is filled and the other is empty. The remaining methods tell
 * the two cases apart by search. The dialog closes itself after a reply only if the send call
 * returns something truthy; otherwise it stays open.
 */
import { Choice } from '../../../uikit/Choice';
import { gain, lack } from '../../../uikit/kit/colours';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { CaveQADialogScene } from './CaveQADialog.scene';

type Question = ReceivedFields['GC_CAVE_DATI_QUERY'];
type Search = ReceivedFields['GC_CAVE_FIND_ITEM_QUERY'];

/** Somebody asks: for an answer, or for something that he has lost. */
export class CaveQADialog extends BasePanel<typeof CaveQADialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveQADialogScene;
  private question?: Question;
  private search?: Search;
  private answer!: Choice;

  GC_CAVE_DATI_QUERY(question: Question) {
    this.begin({ question });
  }

  GC_CAVE_FIND_ITEM_QUERY(search: Search) {
    this.begin({ search });
  }

  /**
   * The field that is not passed comes in as undefined and so clears what an earlier message left.
   * Without that an old search would win over a new question in onShow and behind btnOK.
   */
  private begin({ question, search }: { question?: Question; search?: Search }) {
    this.question = question;
    this.search = search;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.question ?? this.search;
  }

  protected override onFirst() {
    this.answer = new Choice(this.ui.answers);
    this.ask('btnOK', () => (this.search ? this.give(this.search) : this.reply()));
  }

  override onShow() {
    const { ui, question, search } = this;
    ui.txtTitle.text = search ? '寻找物品' : '问答事件';
    ui.btnOK.label = search ? '提交' : '确定';
    ui.txtContent.text = search?.content ?? question?.question ?? '';
    ui.scroll.toTop();
    ui.boxNeed.visible = !!search;
    // For a search there is no question, so the choice gets an empty list instead of the answers
    // of an earlier one.
    this.answer.show(question?.answers.map(({ answer }) => answer) ?? []);
    if (search) this.showNeed(search);
  }

  /**
   * Reads the first item and the first count alone; a missing count is taken as 0. With 3 held of
   * 5 wanted the text is 3/5 in the colour lack, and 5/5 already counts as gain.
   */
  private showNeed({ items: [item], counts: [held = 0] }: Search) {
    const { need, txtNeed } = this.ui;
    if (!item) return;
    need.setItemData(item);
    txtNeed.rawText = `${held}/${item.cnt}`;
    txtNeed.color = held >= item.cnt ? gain : lack;
  }

  /**
   * An index without an answer behind it yields undefined, which is treated as nothing chosen.
   * What is sent is the aid of the answer, not its position in the list.
   */
  private reply() {
    const answer = this.question?.answers[this.answer.chosen];
    if (!this.question || !answer) Toast.show('您还未选择回复');
    else if (Msg.CG_CAVE_DATI(this.question.eventId, answer.aid)) this.close();
  }

  /**
   * Uses the same comparison as showNeed, so the colour and the refusal agree: 3 of 5 ends in the
   * toast, 5 of 5 is sent. If the message names no item there is nothing to count and the request
   * goes out.
   */
  private give({ eventId, items: [item], counts: [held = 0] }: Search) {
    if (item && held < item.cnt) Toast.show(Lang.getLangArg('{1}不足', [Lang.getLang(item.name)]));
    else if (Msg.CG_CAVE_FIND_ITEM_GET(eventId)) this.close();
  }
}
