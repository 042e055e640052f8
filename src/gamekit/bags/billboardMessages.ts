import { ReceiveOrder, receive } from '../../net/receive';
import { BillboardData } from './BillboardData';

receive(
  { GC_BILLBOARD_QUERY: ({ type, ranks, isEnd }) => BillboardData.GC_BILLBOARD_QUERY(type, ranks, isEnd) },
  ReceiveOrder.STORES,
);
