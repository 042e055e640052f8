// Rewards for moving to another server.
import { int8, int32, list, received, record, sent, text } from './schema';

export const CG_ABS_TRANSFER_GET = sent(1704, { value: int8 });
export const CG_ABS_TRANSFER_QUERY = sent(1705);

export const AbsTransferRewardInfo = record({ items: list('ItemInfo'), status: int8 });
export const GC_ABS_TRANSFER_QUERY = received(1708, 'ActivityHandler', {
  absTransferRewards: list('AbsTransferRewardInfo'),
  items: list('ItemInfo'),
  text: text,
  text2: text,
});

export const CG_TRANSFER_TOPUP_GET = sent(1706, { topupType: int32, entryId: int32 });
export const CG_TRANSFER_TOPUP_QUERY = sent(1707, { value: int8 });

export const TransferTopupInfo = record({ id: int8, items: list('ItemInfo'), status: int8, amount: int32 });
export const GC_TRANSFER_TOPUP_QUERY = received(1709, 'ActivityHandler', {
  transferTopups: list('TransferTopupInfo'),
  value: int8,
  value2: int32,
  value3: int32,
});
