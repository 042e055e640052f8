import { awaitServer, isWaiting, unlockOf } from '../../uikit/waiting';

const question = {};

/** Asks how things stand, without opening the hall for the answer: `askHall(Msg.CG_UNION_QUERY)` */
export function askHall(send: () => boolean) {
  const isAsked = send();
  if (isAsked) awaitServer(question);
  return isAsked;
}

/** Whether what has come was asked for. If not, the player is to see it wherever he is. */
export function isAnswer() {
  const isAsked = isWaiting(question);
  unlockOf(question);
  return isAsked;
}
