import type { TransferTopupInfo } from '../../../net/records';

/** As an amount: whatever is paid counts. */
const ANY = 1;

interface Goal {
  text: string;
  args: number[];
  done?: number;
  of?: number;
  isMissed?: boolean;
}

/** What has to be paid for a reward: on its day, or in all. */
export function goalOf(
  { id, amount, status }: Pick<TransferTopupInfo, 'id' | 'amount' | 'status'>,
  isTotal: boolean,
  day: number,
  paid: number,
): Goal {
  if (isTotal) return { text: '七日累计充值{1}元', args: [amount], done: paid, of: amount };
  const text = amount === ANY ? '第{1}天充值任意金额' : '第{1}天充值{2}元';
  return { text, args: [id, amount], isMissed: !status && id < day };
}
