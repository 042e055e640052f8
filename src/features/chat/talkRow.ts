/*
 * Measures and fills the rows of player talk. height() tells how much room a line needs, and
 * fill() puts the same line into a row; both get the bubble's size from bubbleOf, so the room and
 * the drawing agree. supportIn decides between two forms, a plain text or a card that asks for
 * help, and each has a gauge of its own. Own messages are mirrored within LINE_WIDTH.
 */
import { Channel } from '../../data/Channel';
import type { ViewOf } from '../../engine/scene';
import { plainContent, showContent } from '../../gamekit/chatText';
import { ink } from '../../uikit/kit/colours';
import { type ChatMsgInfo, RoleData, set } from '../../uikit/panel';
import type { ChatPanelScene } from './ChatPanel.scene';
import type { ChatLine } from './chatLines';
import { leadsOn } from './chatLinks';
import { Gauge } from './Gauge';
import { CARD_TEXT, LINE_WIDTH, TALK_TEXT } from './sizes';
import { getSupportStatusText, type SupportCard, supportIn } from './supportCard';

type TalkRow = ReturnType<ViewOf<typeof ChatPanelScene>['panel']['makeRow']>;

const TIME = 38;
/** The bubble hangs below the name, beside the head. */
const HEAD = 88;
const BESIDE_HEAD = 108;
const BELOW_NAME = 34;
const GAP = 14;
const LEAST_BUBBLE = 56;
const CARD_WIDTH = CARD_TEXT + 122;
const LEAST_CARD = 110;
/** Of the title's badge, at half its size. */
const TITLE_WIDTH = 100;
/** It is higher than a name. */
const ABOVE_TITLE = 14;
const LINK = '#2f6fb0';
/**
 * Indexed by a card's status, in step with statusTexts in supportCard.
 */
const statusColours = [ink, '#e30a23', '#42b272'];

/** What a talk begins with: its time, and room for a title. */
const above = ({ message, time }: ChatLine) => (time ? TIME : 0) + (message.roleBase.chenghao ? ABOVE_TITLE : 0);

const talk = () => new Gauge({ width: TALK_TEXT, fontSize: 22, leading: 5 });
const card = () => new Gauge({ width: CARD_TEXT, fontSize: 20, leading: 3 });

/** Lays out what players say: heads, names and bubbles, the player's own ones the other way round. */
export class TalkRows {
  private readonly talk = talk();
  private readonly card = card();

  height(line: ChatLine) {
    // A text 27 high under a time, without a title: the bubble is 57, with the name 91, and 38 +
    // 91 + 14 gives 143.
    return above(line) + Math.max(HEAD, BELOW_NAME + this.bubbleOf(line.message).height) + GAP;
  }

  private bubbleOf(message: ChatMsgInfo) {
    // The card's content plus its margins, so a bubble with a card is at least 110 + 34 = 144
    // high.
    if (supportIn(message)) return { width: CARD_WIDTH + 30, height: this.cardHeight(message) + 34 };
    const { width, height } = this.talk.of(message);
    return { width: width + 40, height: Math.max(LEAST_BUBBLE, height + 30) };
  }
  private cardHeight(message: ChatMsgInfo) {
    return Math.max(LEAST_CARD, this.card.of(message).height + 66);
  }

  fill(row: TalkRow, line: ChatLine) {
    const { message, time } = line;
    const { timeText, said } = row;
    const { roleBase, vipLv, msg_type } = message;
    const isOwn = roleBase.uuid === RoleData.uuid;
    timeText.rawText = time;
    // The same offset that height() counts, or the row would run into the next one.
    said.y = above(line);
    said.head.setRole(roleBase);
    said.head.x = isOwn ? LINE_WIDTH - HEAD : 0;
    said.txtName.rawText = roleBase.name;
    said.official.visible = msg_type === Channel.NOTICE;
    said.boxVip.visible = vipLv > 0;
    said.boxVip.label = `V${vipLv}`;
    said.title.setData(roleBase.chenghao, 1, 0.5);
    // Comes after the texts and visible flags are set, because the places depend on them.
    this.placeNames(said, isOwn);
    this.fillBubble(said, message, isOwn);
  }

  /** From the head on: office, privileges, name, title. */
  private placeNames({ official, boxVip, txtName, title }: TalkRow['said'], isOwn: boolean) {
    let from = BESIDE_HEAD;
    // Hands out places one after another and moves on by the width and 6. A first sign 40 wide
    // stands at 108, or for an own message at 592 - 108 - 40 = 444; the next one starts from 154.
    const place = (width: number) => {
      const x = isOwn ? LINE_WIDTH - from - width : from;
      from += width + 6;
      return x;
    };
    // A hidden sign takes no room, so the name moves up to the head.
    for (const sign of [official, boxVip]) if (sign.visible) sign.x = place(sign.width);
    txtName.x = place(txtName.textWidth);
    set(title, { x: place(TITLE_WIDTH), y: -22 });
  }

  private fillBubble({ bg }: TalkRow['said'], message: ChatMsgInfo, isOwn: boolean) {
    const { ground, bubble, txtContent, boxSupport } = bg;
    const { width, height } = this.bubbleOf(message);
    const support = supportIn(message);
    // An own bubble keeps its right edge at 592 - 108 = 484, however wide it is.
    set(bg, { x: isOwn ? LINE_WIDTH - BESIDE_HEAD - width : BESIDE_HEAD, width, height });
    ground.skin = isOwn ? 'common/row_on.png' : 'common/row.png';
    bubble.skin = isOwn ? 'chat/tail_own.png' : 'chat/tail.png';
    bubble.x = isOwn ? width - 4 : -12;
    // What leads nowhere does not answer to a finger.
    bg.ghost = !support && !leadsOn(message);
    // Both are set on every fill, so a row that held the other form before changes over.
    txtContent.visible = !support;
    boxSupport.visible = !!support;
    if (support) this.fillCard(boxSupport, message, support);
    else {
      const isLink = leadsOn(message);
      set(txtContent, { color: isLink ? LINK : ink, underline: isLink });
      showContent(txtContent, message);
    }
  }

  private fillCard(box: TalkRow['said']['bg']['boxSupport'], message: ChatMsgInfo, support: SupportCard) {
    const { thing, picture, title, name, status } = support;
    // Measured from the card's lower edge: the least card of 110 puts name and status at 80 and
    // the line at 74.
    const end = this.cardHeight(message) - 30;
    box.monster.skin = picture;
    box.support.visible = !picture;
    // With a picture the item is emptied as well as hidden.
    box.support.setItemData(picture ? undefined : thing);
    box.support.grey = box.monster.grey = status > 0;
    box.txtSuppTitle.rawText = title;
    box.txtSuppContent.rawText = plainContent(message);
    box.txtSuppName.rawText = name;
    // An unknown status falls back to the plain ink.
    set(box.txtSuppStatu, { text: getSupportStatusText(status), color: statusColours[status] ?? ink, y: end });
    box.txtSuppName.y = end;
    box.line.y = end - 6;
  }
}
