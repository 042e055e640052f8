import './hosted';
import { loginRoads } from '../loginRoads';
import { LoginPanel } from './LoginPanel';

loginRoads.debug = { open: () => LoginPanel.instance.open() };
