import { Question } from '../../uikit/Question';
import type { Subject } from '../../uikit/Subject';
import type { EventTab } from './EventGroups';

/** The event that a message names. Some name none. */
export interface Named {
  panelId?: number;
  activityId?: number;
  /** Of its pictures, where the server chooses them. */
  ad?: number;
}

/** Which event a page has asked about, and which one a message means. One page may stand under several tabs. */
export class EventTopic {
  /** The one that the message is about which the page takes at the moment. */
  heard?: EventTab;
  private readonly question: Question<EventTab>;
  private hasAsked = false;

  constructor(
    private readonly subject: Subject<EventTab | undefined>,
    ask: (tab: EventTab) => boolean,
  ) {
    this.question = new Question(ask);
  }

  ask(tab: EventTab) {
    this.hasAsked = true;
    return this.question.ask(tab);
  }

  /** Some messages say which event they mean. Others are about the one that was asked for last. */
  meant({ panelId, activityId }: Named) {
    const { wanted, shown } = this.subject;
    const isNamed = panelId !== undefined || activityId !== undefined;
    const isIt = (event?: EventTab) => (panelId === undefined ? event?.id === activityId : event?.panelID === panelId);
    const isAnswer = this.hasAsked && (!isNamed || isIt(this.question.open));
    const asked = isAnswer ? this.question.answered() : wanted;
    if (isNamed) return [wanted, shown].find(isIt);
    return asked && this.isKnown(asked) ? asked : undefined;
  }

  private isKnown({ id }: EventTab) {
    const { wanted, shown } = this.subject;
    return id === wanted?.id || id === shown?.id;
  }

  /** Takes a message about an event, unless the player has gone on to another tab. */
  hear(event: EventTab, take: () => void) {
    if (!this.isKnown(event)) return;
    this.heard = event;
    try {
      take();
    } finally {
      this.heard = undefined;
    }
  }

  /** What comes is news of the event that is shown, while another one is on its way. */
  get isAboutShown() {
    return !!this.heard && this.heard.id !== this.subject.wanted?.id;
  }

  /** Some pages take answers by themselves. */
  settle() {
    if (!this.heard && this.question.open) this.question.answered();
  }
}
