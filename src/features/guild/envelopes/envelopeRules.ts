import type { UnionRedbagGetterInfo, UnionRedbagInfo, UnionRedbagNormalInfo } from '../../../net/records';

const GONE = 0;
export const CAN_GRAB = 1;
export const GRABBED = 2;

/** What can be grabbed first, then the better kinds. An envelope that was told of twice is there once. */
export function inGrabOrder(envelopes: readonly UnionRedbagInfo[]): UnionRedbagInfo[] {
  return [...new Map(envelopes.map((one) => [one.id, one])).values()]
    .filter(({ state }) => state !== GONE)
    .sort((a, b) => a.state - b.state || b.redBagType - a.redBagType || a.id - b.id);
}

/** Free ones first. */
export const inSendingOrder = (envelopes: readonly UnionRedbagNormalInfo[]) =>
  envelopes.toSorted((a, b) => a.needItem.length - b.needItem.length || a.redBag.sendRedID - b.redBag.sendRedID);

/** The row of whoever was luckiest, and fastest among those; -1 where nobody has got anything. */
export function bestOf(getters: readonly Pick<UnionRedbagGetterInfo, 'getItemCnt'>[]) {
  const most = Math.max(0, ...getters.map(({ getItemCnt }) => getItemCnt));
  return most ? getters.findIndex(({ getItemCnt }) => getItemCnt === most) : -1;
}

/** The offer in front when the carousel was turned so many times: its middle one stands there first. */
export const offerInFront = (turns: number) => [1, 2, 0][turns];

/** How the button looks that sends an envelope. Grey ones can still be pressed: the server says why not. */
interface SendButton {
  label: '' | '发红包' | '已发送';
  isDisabled: boolean;
  isGrey: boolean;
}
const sent = { label: '已发送', isGrey: false } as const;

export function sendButton(state: number, isFree: boolean): SendButton {
  if (isFree) {
    if (state === 4) return { label: '已发送', isDisabled: false, isGrey: true };
    if (state === 0 || state === 1 || state === 5) return { label: '发红包', isDisabled: !state, isGrey: false };
    return { ...sent, isDisabled: state === 2 };
  }
  if (state === 0 || state === 1) return { label: '', isDisabled: !state, isGrey: false };
  return { label: '已发送', isDisabled: state === 2, isGrey: state === 4 || state === 5 };
}
