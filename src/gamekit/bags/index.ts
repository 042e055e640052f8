import './heroMessages';
import './itemMessages';
import './runeMessages';
