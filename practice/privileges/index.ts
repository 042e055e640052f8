import './monthCards';
import './lifetime';
import './funds';
