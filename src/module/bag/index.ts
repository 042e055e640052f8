import './itemInfoMessages';
import './itemMessages';
