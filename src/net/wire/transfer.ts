// Rewards for moving to another server.
import { int8, int32, list, received, record, sent, text } from './schema';

export const CG_ABS_TRANSFER_GET = sent(1704, { day: int8 }); // 1 to 3

export const AbsTransferRewardInfo = record({ items: list('ItemInfo'), status: int8 });
export const CG_ABS_TRANSFER_QUERY = sent(1705);
export const GC_ABS_TRANSFER_QUERY = received(1708, {
  days: list('AbsTransferRewardInfo'),
  topRewards: list('ItemInfo'),
  content: text,
  account: text,
});

export const CG_TRANSFER_TOPUP_GET = sent(1706, { topupType: int32, entryId: int32 });

export const TransferTopupInfo = record({
  id: int8,
  items: list('ItemInfo'),
  status: int8,
  amount: int32, // money to pay, 1 for any amount on the daily list
});
export const CG_TRANSFER_TOPUP_QUERY = sent(1707, { type: int8 }); // 1 daily, 2 total
export const GC_TRANSFER_TOPUP_QUERY = received(1709, {
  rewards: list('TransferTopupInfo'),
  day: int8,
  paid: int32,
  leftTime: int32,
});
