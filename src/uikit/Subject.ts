/** What the player wants to see, and what he sees: two things until the server has answered. `this.subject(1)` in a panel. */
export class Subject<T> {
  shown: T;
  private readonly first: T;

  /** A lasting one is as the player has left it when he comes again. */
  constructor(
    public wanted: T,
    private readonly isLasting = false,
  ) {
    this.shown = this.first = wanted;
  }

  /** Wants what it began with, and shows that as well if nobody sees it now. Without a first one it is said each time. */
  beginAnew(isSeen: boolean) {
    if (this.first === undefined || this.isLasting) return;
    this.wanted = this.first;
    if (!isSeen) this.shown = this.first;
  }

  /** The answer is there, or will not come, and all is as before. */
  settle(isAnswered: boolean) {
    if (isAnswered) this.shown = this.wanted;
    else this.wanted = this.shown;
  }
}
