import './hosted';
import { debugLogin } from '../loginRoads';
import { LoginPanel } from './LoginPanel';

debugLogin.fill(() => LoginPanel.instance);
