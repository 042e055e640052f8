import './bagMessages';
import './itemInfoMessages';
import './itemMessages';
