/** What the player wants to see, and what he sees: two things until the server has answered. `this.subject(1)` in a panel. */
export class Subject<T> {
  shown: T;

  constructor(public wanted: T) {
    this.shown = wanted;
  }

  /** The answer is there, or will not come, and all is as before. */
  settle(isAnswered: boolean) {
    if (isAnswered) this.shown = this.wanted;
    else this.wanted = this.shown;
  }
}
