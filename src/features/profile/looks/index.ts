import { receive, receiver } from '../../../uikit/panel';
import { ChangeHead } from './ChangeHead';

receive(
  receiver(
    () => ChangeHead.instance,
    'GC_CHENGHAO_QUERY',
    'GC_CHENGHAO_USE',
    'GC_ROLE_BODY_SET',
    'GC_ROLE_FRAME_SET',
    'GC_ROLE_HEAD_QUERY',
    'GC_ROLE_HEAD_SET',
  ),
);
