import './bagMessages';
import './itemInfoMessages';
