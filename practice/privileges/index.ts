import './monthCards';
import './lifetime';
