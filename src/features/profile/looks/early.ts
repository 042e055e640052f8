import { receive } from '../../../uikit/panel';
import { ChangeHead } from './ChangeHead';

receive(ChangeHead);
