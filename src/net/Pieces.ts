import { disconnected } from '../base/moments';

let connections = 0;
disconnected.add(() => {
  connections++;
});

/**
 * A list that comes in several messages, of which the last one says so:
 *
 *     private readonly mails = new Pieces<MailInfo>();
 *     GC_MAIL_QUERY({ mails, isEnd }) { if (this.mails.take(mails, isEnd)) this.answered(); }
 *
 * Until the new list is whole, `all` is the one before it.
 */
export class Pieces<T> {
  all: readonly T[] = [];
  private coming: T[] = [];
  private connection = 0;

  /** Whether the list is whole now. What a lost connection has cut off does not count. */
  take(piece: readonly T[], isEnd: number) {
    if (this.connection !== connections) this.coming = [];
    this.connection = connections;
    this.coming.push(...piece);
    if (!isEnd) return false;
    this.all = this.coming;
    this.coming = [];
    return true;
  }
}
